import type { Box } from './picture';
import { bounds } from './shapes';

type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];
const NONE: Matrix = [1, 0, 0, 1, 0, 0];

const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

function matrixOf(transform = ''): Matrix {
  let all = NONE;
  for (const [, kind, list] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [x, y = kind === 'scale' ? x : 0, z = 0] = list
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const angle = (x * Math.PI) / 180;
    const turn: Matrix = [Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0];
    if (kind === 'translate') all = times(all, [1, 0, 0, 1, x, y]);
    else if (kind === 'scale') all = times(all, [x, 0, 0, y, 0, 0]);
    else if (kind === 'rotate') all = times(times(times(all, [1, 0, 0, 1, y, z]), turn), [1, 0, 0, 1, -y, -z]);
  }
  return all;
}

/** The box that any drawing fills, moved and turned groups included. Blurred and clipped parts do not count: they lie
 *  in or round the shape that they belong to. */
export function extent(markup: string): Box {
  const stack: (Matrix | undefined)[] = [NONE];
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const [tag, end, name] of markup.matchAll(/<(\/?)(\w+)[^>]*>/g)) {
    const outer = stack[stack.length - 1];
    const attribute = (key: string) => new RegExp(` ${key}="([^"]*)"`).exec(tag)?.[1];
    if (name === 'g') {
      if (end) stack.pop();
      else
        stack.push(
          outer && !/ (clip-path|filter)=/.test(tag) ? times(outer, matrixOf(attribute('transform'))) : undefined,
        );
    }
    const d = attribute('d');
    if (name !== 'path' || !outer || !d) continue;
    const [a, b, c, e, f, g] = times(outer, matrixOf(attribute('transform')));
    const [x, y, w, h] = bounds(d);
    for (const [px, py] of [
      [x, y],
      [x + w, y],
      [x, y + h],
      [x + w, y + h],
    ]) {
      const [qx, qy] = [a * px + c * py + f, b * px + e * py + g];
      [left, top, right, bottom] = [Math.min(left, qx), Math.min(top, qy), Math.max(right, qx), Math.max(bottom, qy)];
    }
  }
  return [left, top, right - left, bottom - top];
}
