/** The florist's earrings and necklaces, 16 to 18 of everybody's lists. */
import { at, brush, clay, fill, line, mix, oval, sample } from '../kit';
import { blade, flower, petals } from '../room/flowers';
import { points } from './points';

const GOLD = '#F0BC48';
const BLUE = '#3F62A8';
const stud = clay(oval(0, 0, 2.6), GOLD, { depth: 1 });

const tulip = () =>
  blade(-1, 5, 12, -150, '#7CCB7E', 0.5) +
  blade(1, 5, 12, 150, '#57B36A', 0.5) +
  clay('M-7 4Q0 -1 7 4Q10 14 6 23L2.6 17L0 24L-2.6 17L-6 23Q-10 14 -7 4Z', '#F4719B', {
    depth: 2.4,
    inside: brush(points('-2,5 -4,12 -3,18'), 2.4, '#FFC3D4', 0.9),
  });

/** White and blue, like her grandmother's tea set. */
const tile = (r = 10) =>
  clay(oval(0, r, r), '#FFFDF8', { depth: 2 }) +
  line(oval(0, r, r - 0.6), GOLD, 1.8) +
  at(
    0,
    r,
    petals({ count: 5, reach: r * 0.72, wide: 0.95 }, mix(BLUE, '#9FC0F0', 0.4), BLUE) +
      fill(oval(0, 0, r * 0.16), GOLD),
  );

/** A watering can with its drop. */
const can = () =>
  line('M-7 9Q-13 9 -12 15Q-11 19 -6 19', '#C98A1E', 2.4) +
  clay('M5 17L13 7L15.5 9L7 21Z', GOLD, { depth: 1.4 }) +
  clay('M-7 6H7L8 21Q8 22.5 6.5 22.5H-6.5Q-8 22.5 -8 21Z', GOLD, { depth: 2.4 }) +
  fill(oval(-3.4, 11, 1.6, 3), '#FFFFFF', 0.8) +
  clay('M15 12Q18.6 17 15 19.6Q11.4 17 15 12Z', '#7FC8F4', { depth: 1 });

export const flowerEarrings = [
  () => at(0, 1, tulip()) + stud,
  () => at(0, 3, tile()) + stud,
  () => stud + at(-1, 0, can(), 1.05),
];

const CHAIN = '-30,270 -20,293 0,304 20,293 30,270';
const string = (count: number, bead: (share: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => {
    const [x, y] = sample(points(CHAIN), 2, i / (count - 0.999), 1)[0];
    return at(x, y, bead(1 - Math.abs((2 * i) / (count - 1) - 1), i));
  }).join('');
const chain = () => brush(points(CHAIN), 2, '#E2A21C', 1, { w0: 1, w1: 1, count: 20 });

export const flowerNecklaces = [
  () =>
    string(15, (_, i) => blade(0, 0, 10, i % 2 ? 30 : 190, i % 2 ? '#57B36A' : '#7CCB7E', 0.5)) +
    string(9, (big, i) => flower('daisy', 0, 0, 4.6 + big * 3.6, i % 2 ? '#FFC3D4' : undefined)),
  () =>
    string(11, (big, i) =>
      i % 2
        ? clay(oval(0, 0, 3 + big * 1.6), BLUE, { depth: 1.6 }) + fill(oval(-1, -1.4, 1), '#FFFFFF', 0.9)
        : clay(oval(0, 0, 3.4 + big * 2.6), '#FFFDF8', { depth: 1.8 }) +
          petals({ count: 5, reach: 2 + big * 2.4, wide: 0.95 }, '#7FA0E4', BLUE),
    ),
  () => chain() + at(0, 299, can(), 0.95) + at(-13, 299, flower('peony', 0, 0, 5, '#F4719B')),
];
