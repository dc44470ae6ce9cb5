import type { Joint, Point } from '../kit';

const numbers = (text: string) => text.split(',').map(Number);

/** Points written as "x,y x,y": short enough to read a shape at a glance. A "!" after a point makes it a sharp corner. */
export const points = (text: string): Point[] =>
  text
    .trim()
    .split(/\s+/)
    .map((word) => {
      const [x, y] = numbers(word.replace('!', ''));
      return word.endsWith('!') ? [x, y, true] : [x, y];
    });

/** Joints of a limb written as "x,y,radius x,y,radius". */
export const joints = (text: string): Joint[] =>
  text
    .trim()
    .split(/\s+/)
    .map((word) => {
      const [x, y, radius] = numbers(word);
      return [x, y, radius];
    });
