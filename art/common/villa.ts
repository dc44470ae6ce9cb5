/** The first prize of the contest: a villa that is open to everybody who is tired. It stands on 0,100. */
import { at, box, clay, fill, glow, heart, lin, line, mix, oval, pair, soft, text } from '../kit';
import { bush } from '../room/pottedPlants';

const CREAM = '#FFF1DC';
const CORAL = '#FF8CA6';
const GLASS = lin(['#FFF6CF', '#FFD98A']);

const windowAt = (x: number, y: number, w: number, h: number) =>
  fill(box(x - w / 2 - 4, y - 4, w + 8, h + 8, 12), '#FFFFFF') +
  fill(box(x - w / 2, y, w, h, 10), GLASS) +
  line(`M${x} ${y}V${y + h}M${x - w / 2} ${y + h * 0.45}H${x + w / 2}`, '#FFFFFF', 3) +
  fill(box(x - w / 2 - 7, y + h + 3, w + 14, 6, 3), '#FFFFFF') +
  [-0.3, 0, 0.3].map((share) => fill(heart(x + share * w, y + h + 1, 5), CORAL)).join('');

const roof = (x: number, foot: number, w: number, h: number) =>
  clay(`M${x - w / 2} ${foot}L${x - w * 0.3} ${foot - h}H${x + w * 0.3}L${x + w / 2} ${foot}Z`, CORAL, { depth: 5 });

export const villa = () =>
  glow(0, -10, 150, '#FFE7A8', 0.8, 50) +
  soft(oval(0, 100, 150, 12), '#7A5A68', 0.35, 6) +
  // the wings, then the middle before them
  pair((side) => {
    const x = side * 92;
    return (
      clay(box(x - 46, -10, 92, 108, 6), mix(CREAM, '#FFD9C4', 0.5), { depth: 5 }) +
      roof(x, -6, 112, 40) +
      windowAt(x + side * 4, 20, 34, 44)
    );
  }) +
  clay(box(-62, -58, 124, 156, 6), CREAM, { depth: 6 }) +
  roof(0, -52, 156, 54) +
  fill(heart(0, -78, 15), '#FFFFFF') +
  pair((side) => windowAt(side * 34, -38, 26, 34)) +
  // the open door, and the light that comes out
  fill(box(-23, 38, 46, 62, 22), '#FFFFFF') +
  fill(box(-17, 44, 34, 56, 17), GLASS) +
  clay('M17 52L36 46V106L17 100Z', '#3CC7B8', { depth: 3 }) +
  fill('M-17 100H17L30 112H-30Z', '#FFE9AE', 0.9) +
  // its name
  clay(box(-80, 8, 160, 30, 12), '#FFFDF8', { depth: 3, line: 0.3 }) +
  text(0, 23, '心愿焕新屋', { size: 24, weight: 900, colour: '#D8466E' }) +
  pair((side) =>
    at(
      side * 100,
      102,
      bush(
        [
          [-18, -8, 16],
          [0, -14, 20],
          [20, -8, 15],
        ],
        '#6CC27A',
        side + 4,
      ),
    ),
  );
