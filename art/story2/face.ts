/** 晚晴, who has written three hundred makeovers and had none: her face, what deadlines did to it, and what suits it. */
import { brush, fill, glow, line, oval, random, soft } from '../kit';
import type * as eyes from '../person/eyes';
import { type Mouth, mouth } from '../person/mouth';
import { people } from '../person/people';
import { points } from '../person/points';

export const who = people.wanqing;

/** The mole that no makeover may touch. */
export const mole = () => fill(oval(34, 189, 2.4), '#5A2A22') + fill(oval(33.3, 188.2, 0.8), '#FFFFFF', 0.5);

/** Her lips are wider than other people's; laughing they are wide enough. */
export const lips = (look: Mouth) =>
  `<g transform="translate(0 208) scale(${look.mood === 'laugh' ? 1.03 : 1.14} 1.06) translate(0 -208)">${mouth(look)}</g>`;

export const BROW = '#4A2A22';
export const OWN_IRIS = '#7B4526';

// ---- what the care takes away, one after the other ----

/** Where the glass door was. */
export const bump = () =>
  glow(-30, 93, 24, '#D9505E', 0.75, 18) +
  fill(oval(-31, 92, 13, 10), '#E08A6C', 0.9) +
  soft(oval(-34, 88, 6, 3.8), '#FFE3C9', 0.95, 1.3) +
  brush(points('-44,99 -32,104 -19,98'), 2.2, '#9A3A3E', 0.5);

/** Ink from a column that wrote itself on her cheek while she slept, where the foam will cover it. */
export const inkCheek = () =>
  line('M-39 180q7 -5 13 -1q4 4 -3 5M-36 189q8 -3 14 1M-31 195q5 -2 8 1', '#3E4F9A', 2.3, 0.85) +
  soft(oval(-25, 184, 8, 5), '#3E4F9A', 0.35, 2) +
  fill(oval(-16, 178, 1.6), '#3E4F9A', 0.8);

/** Red patches of too much coffee. */
export const blotches = () =>
  [
    [-58, 190, 20, 12],
    [14, 92, 20, 9],
    [-12, 224, 12, 6],
    [64, 172, 13, 9],
  ]
    .map(([x, y, r, ry]) => glow(x, y, r, '#C4453E', 0.5, ry))
    .join('');

/** Spots and uneven colour, which only foundation covers. */
export function unevenSkin(): string {
  const next = random(23);
  const spots = Array.from({ length: 30 }, (_, i) => {
    const side = i % 2 ? 1 : -1;
    return fill(oval(side * (22 + next() * 44), 176 + next() * 26, 0.9 + next() * 1.1), '#7A3F22', 0.55);
  });
  return (
    soft(oval(-56, 200, 15, 8), '#8F4E2C', 0.34, 4) +
    soft(oval(44, 98, 17, 7), '#8F4E2C', 0.3, 4) +
    soft(oval(0, 228, 15, 5), '#8F4E2C', 0.3, 3) +
    spots.join('')
  );
}

// ---- make-up ----

interface MakeUp {
  lens: { iris: string; pattern: eyes.Eye['pattern'] };
  shadow: eyes.Shadow;
  lid: { colour: string; glitter: number };
  liner: eyes.Liner;
  lashes: readonly [style: eyes.LashStyle, lower: number];
  blush: readonly [colour: string, shape: 'round' | 'lifted' | 'sunny'];
  mouth: Mouth;
  brows: readonly [style: eyes.BrowStyle, colour: string];
}

/** One direction each; every part must also suit the other two. */
export const MAKE_UP: readonly MakeUp[] = [
  // the front page: apricot, honey, coral
  {
    lens: { iris: '#F0B83C', pattern: 'rays' },
    shadow: ['#FFAA6E', '#E0683E', '#FFE7B8'],
    lid: { colour: '#F08A52', glitter: 0 },
    liner: { width: 4.2, wing: [3, 2] },
    lashes: ['soft', 3],
    blush: ['#FF6A55', 'round'],
    mouth: { mood: 'laugh', colour: '#FF6E5C' },
    brows: ['soft', '#7A4B2E'],
  },
  // the street: a teal line, green, brick
  {
    lens: { iris: '#4E9A58', pattern: 'flower' },
    shadow: ['#7FD0C4', '#1F8C92', '#E2FFF0'],
    lid: { colour: '#3FAFAE', glitter: 0 },
    liner: { width: 5, wing: [9, 8], accent: '#35D6D0' },
    lashes: ['wing', 4],
    blush: ['#F2803C', 'sunny'],
    mouth: { mood: 'smile', colour: '#D4472E', full: 1.2 },
    brows: ['straight', '#33202A'],
  },
  // the evening: gold dust, amber, red
  {
    lens: { iris: '#A5552A', pattern: 'stars' },
    shadow: ['#FFC94E', '#A8562C', '#FFF3C0'],
    lid: { colour: '#F2B838', glitter: 30 },
    liner: { width: 4.6, wing: [5, 3], accent: '#FFC93F' },
    lashes: ['doll', 4],
    blush: ['#E23A66', 'lifted'],
    mouth: { mood: 'smile', colour: '#DB2440' },
    brows: ['round', '#5E3628'],
  },
];
