/** Shoes seen from the front: 0,0 is the ankle, toes point down and a little outwards. */
import { brush, type Colour, clay, curve, fill, line, oval, type Point, ramp, soft } from '../kit';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import { legSpan, legsOf, type StanceName, toesOf } from './legs';

/** Puts a drawing on one foot. */
export const onFoot = (stance: StanceName, side: Side, drawing: string, turn = 1) => {
  const [x, y] = legsOf(stance)[side][7];
  return `<g transform="translate(${x} ${y - 4}) rotate(${toesOf(side, stance) * turn}) scale(${side * 1.2} 1.12)">${drawing}</g>`;
};

export interface Shoe {
  sole?: Colour;
  /** Height of the sole. */
  thick?: number;
  /** How wide the toe is. */
  toe?: number;
  inside?: string;
  /** Where the shoe begins: below 0 it covers the ankle. */
  top?: number;
}

/** A closed shoe with its sole. */
export function shoe(
  colour: Colour,
  { sole = '#FFFDFB', thick = 9, toe = 1, inside = '', top = 4 }: Shoe = {},
): string {
  const shape = (grow: number, dy: number) =>
    curve(
      points(`-13,${top} 0,${top + 5} 13,${top} 18,20 22,36 20,50 10,56 0,57 -10,56 -20,50 -22,36 -18,20`).map(
        ([x, y]): Point => [x * (y > 15 ? toe : 1) + Math.sign(x) * grow, y + (y > 30 ? dy : 0)],
      ),
    );
  return (
    clay(shape(2, thick * 0.55), sole, { depth: 3 }) +
    clay(shape(0, -thick * 0.4), colour, { depth: 6, inside }) +
    soft(oval(0, top + 6, 10, 3), ramp(colour).ink, 0.4, 1.6)
  );
}

export const laces = (list: readonly number[], colour: string, half = 9) =>
  list
    .map((y) =>
      brush(
        [
          [-half, y],
          [0, y + 3],
          [half, y],
        ],
        3.4,
        colour,
        1,
        { w0: 1, w1: 1 },
      ),
    )
    .join('');

/** A boot: its shaft follows the shin up to `top`, in units of the canvas above the ankle. */
export function boot(
  stance: StanceName,
  side: Side,
  colour: Colour,
  {
    top = 90,
    wide = 20,
    inside = '',
    sole = colour,
    thick = 8,
    cuff,
  }: { top?: number; wide?: number; inside?: string; sole?: Colour; thick?: number; cuff?: Colour } = {},
): string {
  const shaft = curve(
    points(
      `${-wide - 3},${-top}! 0,${-top + 5} ${wide + 3},${-top}! ${wide},-30 16,0 19,18 23,38 20,52 0,58 -20,52 -23,38 -19,18 -16,0 ${-wide},-30`,
    ),
  );
  const under = curve(
    points('-24,38 -21,56 0,62 21,56 24,38 0,44').map(([x, y]): Point => [x * 1.04, y + thick * 0.4]),
  );
  return onFoot(
    stance,
    side,
    clay(under, sole, { depth: 3 }) +
      clay(shaft, colour, {
        depth: 8,
        inside:
          brush(
            [
              [-9, -top + 16],
              [-8, -20],
              [-9, 20],
            ],
            6,
            '#FFFFFF',
            0.35,
          ) + inside,
      }) +
      (cuff
        ? clay(
            curve(
              points(
                `${-wide - 5},${-top - 4} 0,${-top + 2} ${wide + 5},${-top - 4} ${wide + 5},${-top + 9} 0,${-top + 15} ${-wide - 5},${-top + 9}`,
              ),
            ),
            cuff,
            { depth: 3 },
          )
        : ''),
    0.4,
  );
}

/** A sock that reaches `top` units above the ankle. */
export function sock(stance: StanceName, side: Side, colour: Colour, top = 60, bands: readonly string[] = []): string {
  const [, foot] = legsOf(stance)[side][7];
  const rows = [0, 0.3, 0.65, 1].map((share) => foot - top + (top + 14) * share);
  const edge = (out: number, grow = 2.4) =>
    rows.map((y, i): Point => {
      const [x, r] = legSpan(side, y, stance);
      return [x + out * (r + grow), y, i === 0 || i === 3];
    });
  const across = (y: number, width: number, stripe: string) => {
    const [x] = legSpan(side, y, stance);
    return line(`M${x - 40} ${y}Q${x} ${y + 5} ${x + 40} ${y}`, stripe, width);
  };
  return clay(curve([...edge(1), ...edge(-1).reverse()]), colour, {
    depth: 5,
    inside: bands.map((stripe, i) => across(rows[0] + 14 + i * 11, 6, stripe)).join(''),
  });
}

/** A roller skate: boot, plate and four wheels, of which three show. */
export const skate = (stance: StanceName, side: Side, colour: Colour, wheels: string, trim: string) =>
  onFoot(
    stance,
    side,
    [-15, 15].map((x) => clay(oval(x, 66, 10, 11), wheels, { depth: 4 }) + fill(oval(x, 66, 3.6), '#FFF6EC')).join('') +
      clay('M-20 50H20V60H-20Z', '#FFC53D', { depth: 3 }) +
      clay(
        curve(points('-16,-44! 0,-40 16,-44! 16,-14 15,2 20,22 23,40 19,53 0,56 -19,53 -23,40 -20,22 -15,2 -16,-14')),
        colour,
        {
          depth: 7,
          inside: line('M-24 48Q0 54 24 48', trim, 5) + brush(points('-10,-34 -9,-8 -11,26'), 4.4, '#FFFFFF', 0.5),
        },
      ) +
      laces([-32, -20, -8, 4, 16], trim, 8) +
      clay(curve(points('-18,-49 0,-45 18,-49 18,-38 0,-33 -18,-38')), trim, { depth: 3 }),
    0.5,
  );
