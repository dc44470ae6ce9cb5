/** The terrace on the shop's roof, where she washes her hands between flowers. */

import { ball, body, rod, slab, tub } from '../../items/parts';
import { at, box, clay, fill, glow, line, oval, pair } from '../../kit';
import { blade, bunch } from '../../room/flowers';
import { ground, iron, potted, vessel } from '../../room/pottedPlants';
import { HOME_THEMES } from './themes';

const { wood2, trim, metal } = HOME_THEMES[1];

/** A basin of old bricks with a brass swan for a tap. */
export const brickBasin = () =>
  ground(108) +
  body('M-50 -88V-130Q-48 -162 0 -166Q48 -162 50 -130V-88Z', trim, {
    inside: [-60, -36, -12, 12, 36, 60]
      .map((turn, i) => at(0, -84, blade(0, 0, 66, turn, ['#8FD694', '#CDEBC2'][i % 2], 0.44)))
      .join(''),
  }) +
  iron('M-50 -88V-130Q-48 -162 0 -166Q48 -162 50 -130V-88', 5) +
  rod('M0 -88V-116Q0 -132 14 -132Q24 -131 22 -118', metal, 6) +
  pair((side) => ball(side * 17, -96, 5, metal)) +
  line('M22 -112V-92', '#BFEFFF', 4, 0.95) +
  tub(0, -70, 0, 84, 76, '#E8A07E', 4, {
    inside: line(
      'M-44 -56H44M-44 -42H44M-44 -28H44M-44 -14H44M-22 -70V-56M12 -70V-56M-6 -56V-42M28 -56V-42M-30 -42V-28M8 -42V-28M-10 -28V-14M26 -28V-14M-26 -14V0M8 -14V0',
      '#FFF1E2',
      1.8,
      0.8,
    ),
  }) +
  body('M-56 -92H56Q54 -70 34 -66H-34Q-54 -70 -56 -92Z', trim) +
  fill(oval(0, -91, 50, 6), '#A9DDE8') +
  at(-36, -92, body(box(-9, -9, 18, 9, 4), '#FFB3C4')) +
  at(40, -92, at(0, -12, bunch('daisy', { w: 26, h: 22, r: 5.5, count: 4, leaves: 4 })) + vessel.clayPot(16, 14));

export const flowerSteps = () =>
  ground(90) +
  [0, 1, 2]
    .map(
      (i) =>
        slab(-i * 12, -i * 17, 90 - i * 24, 18, trim, 3, {
          inside: fill(box(-50, -i * 17 - 8, 100, 3, 0), '#8FD694'),
        }) + slab(-i * 12, -i * 17 - 14, 94 - i * 24, 6, wood2, 2),
    )
    .join('') +
  at(34, -19, potted('poppy', { in: 'clayPot', pot: [20, 15], w: 28, h: 24, r: 6.5, count: 4, leaves: 5 })) +
  at(14, -37, potted('pansy', { in: 'clayPot', pot: [18, 14], w: 26, h: 20, r: 6, count: 4, leaves: 4 }));

export const terraceRug = () =>
  glow(3, -18, 72, '#4A2334', 0.26, 20) +
  clay('M-52 -36H52L65 -2H-65Z', '#FFFDF4', {
    depth: 3,
    inside: [0, 1, 2, 3, 4, 5, 6]
      .map((i) => fill(`M${-52 + i * 15} -38h7.5L${-56 + i * 18.4} 0h-9.2Z`, i % 2 ? '#FF9FB6' : '#8FD694'))
      .join(''),
  }) +
  line(
    'M-66 0v5M-55 0v5M-44 0v5M-33 0v5M-22 0v5M-11 0v5M0 0v5M11 0v5M22 0v5M33 0v5M44 0v5M55 0v5M66 0v5',
    '#EBD9B8',
    2,
  );
