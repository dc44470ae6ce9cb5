import { bow, brush, C, clay, curve, fill, heart, oval, pair, ramp, SKIN, type Skin, soft, star } from '../kit';
import { foot } from './body';
import { onSide } from './figure';
import { ankle, type Side } from './measures';
import { points } from './points';

/** Shoes are drawn for one foot: 0,0 is the ankle, the toe points down and a little outwards. */
export const onFoot = (side: Side, drawing: string, width = 1.24) => {
  const [x, y] = ankle(side);
  return `<g transform="translate(${x} ${y - 4}) rotate(${side < 0 ? 6 : -10}) scale(${side * width} 1.12)">${drawing}</g>`;
};

/** Tired bunnies; one has lost a toe. */
export function slipper(side: Side, colour = '#D3B3B6'): string {
  const shape = curve(points('-13,0 0,-4 13,0 22,22 24,42 14,55 0,57 -14,55 -23,42 -21,22'));
  const ear = (s: Side, path: string) =>
    clay(curve(onSide(path, s)), colour, { depth: 4, inside: brush(onSide('12,18 17,8 21,0', s), 4, '#E9929F', 0.85) });
  const upright = '6,20 10,4 20,-7 25,0 20,14 13,24';
  const flopped = '6,18 14,4 26,2 34,14 29,20 20,14 13,24';
  const eyes =
    fill(oval(-7, 33, 2.4, 3), '#4B3540') +
    brush(points('5,30 10,36'), 1.8, '#4B3540', 1, { w0: 1, w1: 1 }) +
    brush(points('10,30 5,36'), 1.8, '#4B3540', 1, { w0: 1, w1: 1 });
  const toe =
    side < 0 ? fill(oval(-11, 48, 6.4, 5), '#8A5F66') + clay(oval(-11, 48.6, 5, 4.2), SKIN.peach, { depth: 2 }) : '';
  return onFoot(
    side,
    clay(shape, colour, {
      depth: 8,
      inside: soft(oval(10, 46, 8, 5), '#8F7468', 0.45, 2) + fill('M-30 51L30 51L30 60L-30 60Z', '#94757E', 0.7),
    }) +
      ear(-1, upright) +
      ear(1, flopped) +
      eyes +
      fill(oval(0, 39, 3, 2.2), '#D9606F') +
      toe,
  );
}

/** Strap shoes with a heart and frilled socks. */
export const strapShoe = (side: Side, colour = C.coral) =>
  onFoot(
    side,
    clay(curve(points('-15,14 -13,-2 0,-5 13,-2 15,14')), '#FFFFFF', { depth: 4 }) +
      clay(curve(points('-16,-3 -8,-8 0,-5 8,-8 16,-3 15,5 7,2 0,6 -7,2 -15,5')), '#FFFFFF', { depth: 3 }) +
      clay(curve(points('-16,14 -10,24 0,27 10,24 16,14 21,32 19,48 10,56 -4,57 -16,50 -20,34')), colour, {
        depth: 6,
      }) +
      clay(curve(points('-16,10 0,17 16,10 17,16 0,23 -17,16')), colour, { depth: 3 }) +
      clay(oval(14, 14, 3), C.gold, { depth: 1.3 }) +
      fill(oval(-8, 38, 4.5, 2.6), '#FFFFFF', 0.85, 'transform="rotate(-28 -8 38)"') +
      clay(heart(0, 33, 5.4), C.cream, { depth: 1.5 }),
  );

/** Chunky sneakers. */
export const sneaker = (side: Side, colour = C.mint) =>
  onFoot(
    side,
    clay(curve(points('-14,-4 0,-8 14,-4 20,20 25,38 22,54 0,59 -22,54 -25,38 -20,20')), '#FFFFFF', {
      depth: 6,
      inside:
        fill('M-30 47L30 47L30 62L-30 62Z', C.coral) +
        fill('M-30 44L30 44L30 48L-30 48Z', '#FFD9DF') +
        fill(oval(-24, 22, 10, 17), colour) +
        fill(oval(24, 22, 10, 17), colour),
    }) +
      clay(curve(points('-9,-4 9,-4 11,18 7,28 -7,28 -11,18')), '#FFE6E0', { depth: 3 }) +
      [4, 11, 18]
        .map((y) =>
          brush(
            [
              [-11, y],
              [0, y + 3],
              [11, y],
            ],
            3.6,
            C.coral,
            1,
            { w0: 1, w1: 1 },
          ),
        )
        .join('') +
      bow(0, 1, 0.34, C.coral) +
      clay(star(0, 37, 5.4), C.gold, { depth: 1.6 }),
  );

/** Gold sandals with a star. */
export const sandal = (side: Side, colour = C.gold, skin: Skin = SKIN.peach) =>
  onFoot(side, clay(curve(points('-14,6 0,0 14,6 20,34 16,53 0,61 -15,55 -19,34')), ramp(colour).dark, { depth: 3 })) +
  foot(side, { skin }) +
  onFoot(
    side,
    clay(curve(points('-17,28 0,20 18,28 19,38 0,32 -17,38')), colour, { depth: 4 }) +
      clay(curve(points('-11,-7 0,-3 11,-7 12,0 0,5 -12,0')), colour, { depth: 3 }) +
      clay('M-2.5 0L2.5 0L3 25L-3 25Z', colour, { depth: 2 }) +
      clay(star(0, 27, 7.5), '#FFF3D0', { depth: 2 }) +
      pair((s) => clay(oval(s * 12, 31, 2.3), '#FFFDF8', { depth: 1 })),
  );
