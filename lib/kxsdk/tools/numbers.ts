import { textOf } from './text';

export const clampf = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** Where a value stands between `a` and `b`, as the same place between `c` and `d`. Beyond the ends it is an end. */
export const scaleInRange = (value: number, a: number, b: number, c: number, d: number) =>
  ((clampf(value, Math.min(a, b), Math.max(a, b)) - a) / (b - a)) * (d - c) + c;

/** The whole number that a value begins with, or 0. */
export const wholeNumberOf = (value: unknown) => Number.parseInt(textOf(value), 10) || 0;

/** Whether a time is less than a span ago. One that lies ahead is not: the clock was set back since. */
export const isRecent = (time: number, now: number, span: number) => time <= now && now - time < span;
