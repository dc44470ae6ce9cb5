/** What props and tools let loose over the board. Drawn around 0,0. */
import { body, P } from '../items/parts';
import { at, box, clip, fill, glow, heart, lin, line, oval, poly, ramp, star, stripes, WHITE } from '../kit';
import { hammer } from './items';

/** One half of a rocket on its way to the right. */
export function flyingRocket(): string {
  const tip = poly(
    [
      [8, -28],
      [40, 0],
      [8, 28],
    ],
    8,
  );
  const barrel = box(-32, -17, 46, 34, 10);
  const fin = (side: 1 | -1) =>
    body(`M-34 ${side * 8}L-42 ${side * 28}Q-22 ${side * 28} -10 ${side * 14}Z`, P.coral) +
    line(`M-36 ${side * 22}L-24 ${side * 19}`, WHITE, 2.6, 0.7);
  return (
    fin(1) +
    fin(-1) +
    line(barrel, ramp(P.violet).deep, 3) +
    body(barrel, P.violet, { inside: stripes(box(-40, -30, 70, 60, 0), '#FF9DBD', 7, 35) }) +
    line(tip, ramp(P.orange).deep, 3) +
    body(tip, P.yellow) +
    line('M17 -11L28 -1', WHITE, 4, 0.95) +
    fill(oval(-10, 0, 9.5), P.white) +
    fill(heart(-10, 0.5, 6), P.red)
  );
}

/** The tail of what flies to the right, to tint: bright at its head, gone at its end. */
export const trail = () =>
  fill(
    'M-80 0Q-30 -20 62 -20Q80 -20 80 0Q80 20 62 20Q-30 20 -80 0Z',
    lin(
      [
        [WHITE, 0],
        [WHITE, 0.45, 0.5],
        [WHITE, 1],
      ],
      [0, 0, 1, 0],
    ),
  );

/** The hammer as it lies on what it has struck: the head is at 0,0, the handle leads to the right. */
export const strikingHammer = () => at(44, 0, hammer(), 1.6, -122);

/** The blow itself. */
export function impact(): string {
  const rays = star(0, 0, 118, 12, 0.62, 0.06);
  const core = star(0, 0, 82, 12, 0.64, 0.08);
  return (
    glow(0, 0, 128, '#FFF0B8', 0.9) +
    fill(rays, lin(['#FFB02E', '#FF7A5C'])) +
    clip(rays, line(rays, '#FFE38A', 9)) +
    fill(core, lin(['#FFF6C9', '#FFDC5E'])) +
    fill(oval(0, 0, 34), WHITE, 0.9)
  );
}

/** A whirling star that takes the colour of what it strikes. */
export const whirl = () => glow(0, 0, 46, WHITE, 0.8) + fill(star(0, 0, 46, 5, 0.36, 0.12), WHITE);
