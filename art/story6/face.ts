/** What eight months have left on the model's face. Each mark goes at its own stage of care. */
import { at, brush, clay, curve, fill, glow, oval, pair, random, soft } from '../kit';
import * as eyes from '../person/eyes';
import { onSide } from '../person/figure';
import type { Side } from '../person/measures';
import { people } from '../person/people';
import { points } from '../person/points';

export const who = people.ruohan;

/** Make-up that was put on for nobody and cried off again. */
export const criedMakeUp = () =>
  pair(
    (side) =>
      glow(side * 42, 150, 33, '#8E6CC4', 0.5, 22) +
      soft(curve(onSide('19,168 40,178 60,166 56,184 40,190 25,182', side)), '#5E4480', 0.5, 3) +
      brush(onSide('33,172 32,190 36,206 31,224', side), 4, '#54405A', 0.62, { w0: 0.8, peak: 0.2 }) +
      brush(onSide('49,171 53,187 49,205', side), 3, '#54405A', 0.56, { w0: 0.8, peak: 0.2 }) +
      glow(side * 31, 224, 3.4, '#54405A', 0.6),
  ) +
  soft(curve(points('12,205 26,200 46,189 39,205 25,215')), '#C93B5A', 0.62, 1.6) +
  soft(curve(points('-14,214 -24,214 -30,219 -20,221')), '#C93B5A', 0.45, 1.6);

/** Salt and one last piece of popcorn. */
export const popcornSalt = () => {
  const next = random(5);
  const grains = Array.from({ length: 26 }, () =>
    fill(oval(-30 + next() * 54, 219 + next() * 16, 0.8 + next() * 0.8), '#FFFFFF', 0.95),
  );
  const corn = [
    [-4, 0, 5],
    [4, -1, 5],
    [0, -5, 5],
    [1, 3, 4.4],
  ]
    .map(([x, y, r]) => clay(oval(x, y, r), '#FFF1C6', { depth: 2 }))
    .join('');
  return grains.join('') + at(-27, 222, corn + fill(oval(1, 0, 1.8), '#E7B45A'), 0.95);
};

export const redPatches = () =>
  glow(-55, 190, 24, '#E8606A', 0.42, 15) +
  glow(56, 184, 21, '#E8606A', 0.38, 14) +
  glow(8, 92, 24, '#E8606A', 0.24, 11) +
  glow(2, 184, 13, '#E8606A', 0.4, 10) +
  glow(-10, 236, 13, '#E8606A', 0.24, 7);

export const eyeRing = (side: Side) =>
  soft(curve(onSide('17,170 38,178 60,167 54,184 38,190 22,184', side)), '#9A6CA0', 0.46, 2.8) +
  brush(onSide('19,176 34,186 55,177', side), 2, who.skin.ink, 0.36);

/** Yesterday's mascara, in lumps. */
export const clottedLashes = (side: Side) =>
  eyes.lashes(side, 'wing', 'tired', who) +
  [
    [46, 138, 7],
    [56, 141, 6],
    [63, 145, 6],
  ]
    .map(([x, y, long]) =>
      brush(
        [
          [side * x, y + 3],
          [side * (x + 2), y - 2],
          [side * (x + 6), y - long],
        ],
        3.2,
        '#3A1E38',
        1,
        { w0: 0.8 },
      ),
    )
    .join('');
