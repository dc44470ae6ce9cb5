/**
 * What all three attics have in common: how high the gallery lies, where its rail stands, and the bed under every bed.
 */
import { blur, box, deep, type Eye, fill, grain, lin, line, pair, poly, type Theme } from '../../kit';
import { form } from '../../room/form';
import { EXTENT, GALLERY, PLACES } from '../roomLayout';

/** How high the gallery lies over the foot of the stairs. */
export const RISE = GALLERY.edge - PLACES.stairs.foot;
/** Where the roof comes down to the rail. */
export const RAIL_START = -616;
/** Where the stairs arrive. */
export const GAP = [PLACES.stairs.x - 58, PLACES.stairs.x + 58] as const;
/** The rail stands on both sides of the gap. */
export const RAILS = [
  [RAIL_START, GAP[0]],
  [GAP[1], EXTENT.x],
] as const;

/** All beds stand with their long side to the room and share one mattress. */
export const BED = { half: 154, depth: 104, top: -92 };

/** How much lower than the floor behind the bed its head begins: the mattress hides it. */
export const HEAD = 30;

export const shadeDown = (colour: string, from: number, to: number) =>
  fill(
    `M-220 ${from}H220V${to}H-220Z`,
    lin([
      [deep(colour, 1), 0],
      [deep(colour, 1), 0.55],
    ]),
  );

/** Base and mattress. */
export function bedFrame({ wood, linen }: Theme, eye: Eye): string {
  const { half, depth, top } = BED;
  const [b1, b2] = [eye.back([-half + 4, top], depth - 6), eye.back([half - 4, top], depth - 6)];
  const mattress = poly(
    [
      [...b1, 14],
      [...b2, 14],
      [half - 2, top + 8],
      [half - 4, -42],
      [-half + 4, -42],
      [-half + 2, top + 8],
    ],
    16,
  );
  const front = box(-half - 4, -58, half * 2 + 8, 44, 12);
  return (
    pair((side) => form(box(side * (half - 24) - 9, -26, 18, 26, 6), deep(wood, 0.2), 4)) +
    form(
      mattress,
      linen,
      8,
      fill(
        `M-200 ${top + 10}H200V-30H-200Z`,
        lin([
          ['#9DB6F2', 0.1],
          ['#8FA3E2', 0.5],
        ]),
      ) + blur(line(`M${-half + 12} ${top + 8}H${half - 12}`, '#FFFFFF', 8), 3, 0.9),
    ) +
    form(front, wood, 7, grain(-half, -56, half * 2, 40, wood, 3))
  );
}
