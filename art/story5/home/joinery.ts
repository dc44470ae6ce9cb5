/** What much of the doctor's furniture is made of: legs, table tops, mattresses, cushions. */
import { at, blur, curve, deep, type Eye, fill, lin, line, oval, type Point, poly, puff, soft } from '../../kit';
import { form } from '../../room/form';

/** All beds here stand along the wall and share one mattress, so that every cover fits. */
export const MATTRESS = { left: -132, width: 264, depth: 92, top: -62 };
/** All tables share one top, so every chair and every bunch fits every table. */
export const TABLE = { width: 284, depth: 104, height: 92 };

/** A leg that narrows from `top` to `foot` and leans by `splay`. */
export const leg = (x: number, top: number, foot: number, colour: string, half = 6, splay = 0) =>
  form(
    poly(
      [
        [x - half, top],
        [x + half, top],
        [x + splay + half * 0.65, foot],
        [x + splay - half * 0.65, foot],
      ],
      3,
    ),
    colour,
    3,
  );

/** A table top seen from above with its front edge, `h` over the floor. */
export function slab(eye: Eye, w: number, d: number, h: number, colour: string, inside = '', r = 14, thick = 13) {
  const [a, b] = [eye.back([-w / 2, -h], d), eye.back([w / 2, -h], d)];
  return form(
    poly(
      [
        [a[0], a[1], r],
        [b[0], b[1], r],
        [w / 2 + 4, -h + 2, r],
        [w / 2 + 2, -h + thick, 8],
        [-w / 2 - 2, -h + thick, 8],
        [-w / 2 - 4, -h + 2, r],
      ],
      12,
    ),
    colour,
    6,
    inside + line(`M${-w / 2} ${-h + 3}H${w / 2}`, '#FFFFFF', 2.4, 0.6),
  );
}

export const cushion = (x: number, y: number, size: number, colour: string, turn = 0, inside = '') =>
  at(
    x,
    y,
    soft(puff(-size / 2 + 4, -size / 2 + 6, size, size * 0.86, 5), '#5A2F3A', 0.34, 5) +
      form(puff(-size / 2, -size / 2, size, size * 0.86, 5), colour, 8, inside),
    1,
    turn,
  );

export function mattress(eye: Eye, linen: string): string {
  const { left, width, depth, top } = MATTRESS;
  const sheet = poly(
    [
      [...eye.back([left, top], depth), 14],
      [...eye.back([left + width, top], depth), 14],
      [left + width + 2, top + 6, 14],
      [left + width, -30, 6],
      [left, -30, 6],
      [left - 2, top + 6, 14],
    ],
    12,
  );
  return form(
    sheet,
    linen,
    7,
    fill(
      'M-200 -40H200V0H-200Z',
      lin([
        [deep(linen, 1), 0],
        [deep(linen, 1), 0.6],
      ]),
    ) + blur(line(`M${left + 12} ${top + 6}H${left + width - 12}`, '#FFFFFF', 6), 3, 0.8),
  );
}

/** A pillow `x` from the mattress's head and `d` behind its front edge. */
export function pillow(eye: Eye, x: number, d: number, colour: string, w: number, inside = '', h = 42): string {
  const [px, py] = eye.back([MATTRESS.left + x, MATTRESS.top], d);
  return at(
    px,
    py,
    soft(puff(-w / 2 + 4, 9 - h, w, h, 5), '#5A2F3A', 0.3, 4) + form(puff(-w / 2, 4 - h, w, h, 6), colour, 8, inside),
  );
}

/** A cover that lies from `start` to the foot of the bed and hangs down in front; `hem` are its lower points. */
export function cover(eye: Eye, start: number, hem: readonly Point[]): string {
  const { left, width, depth, top } = MATTRESS;
  const right = left + width + 4;
  const back = (x: number, d: number): Point => {
    const [px, py] = eye.back([x, top - 9], d);
    return [px, py];
  };
  return curve([
    back(start, depth),
    back(start + 70, depth + 5),
    back(right - 8, depth),
    [right + 3, top - 2],
    ...hem,
    [start - 6, top - 2],
  ]);
}

/** A cup on its saucer, seen from above. */
export const cup = (x: number, y: number, colour: string, drink = '#9C5F40', size = 1) =>
  at(
    x,
    y,
    soft(oval(2, 4, 17, 5), '#5A2A24', 0.35, 2.4) +
      form(oval(0, 1, 17, 5.6), colour, 2) +
      line('M9 -11q9 0 6 7q-2 3 -7 3', colour, 3) +
      form('M-10 -14H10Q10 0 4 1H-4Q-10 0 -10 -14Z', colour, 2.6) +
      fill(oval(0, -14, 8.6, 2.6), drink),
    size,
  );
