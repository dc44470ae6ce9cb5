/** What the florist wears before: an apron for every day of twenty years. */

import {
  at,
  brush,
  clay,
  crease,
  curve,
  deep,
  fill,
  limb,
  line,
  mix,
  oval,
  pair,
  part,
  sample,
  soft,
  sym,
} from '../kit';
import { robe } from '../person/clothes';
import { onSide } from '../person/figure';
import { ankle, arm, type Side } from '../person/measures';
import { points } from '../person/points';
import { creases } from '../person/tops';
import { underwear } from '../person/underwear';
import { type Held, held, ROBE, type Skirt, type Top } from './clothes';
import { who } from './face';

const DULL = '#A8A08E';
const looseSleeve = (side: Side, colour: string) => {
  const j = part(arm(side), 0, 0.78, 6);
  const folds = [0.3, 0.5, 0.7, 0.86].map((share) => {
    const [x, y] = sample(j, 2, share, 1)[0];
    return crease(
      [
        [x - side * 22, y - 6],
        [x - side * 4, y + 6],
        [x + side * 17, y],
      ],
      colour,
      5,
      0.42,
    );
  });
  return clay(
    limb(j, (t) => 7 + t * 5, 0.4),
    colour,
    { depth: 8, inside: folds.join('') },
  );
};
export const oldTop: Top = {
  sleeve: (side) => looseSleeve(side, DULL),
  body: () =>
    clay(sym(points('0,292 22,287 38,274 56,281 67,308 64,356 60,400 58,446 0,452')), DULL, {
      depth: 9,
      inside: creases('-60,334 -44,350 -20,346/62,372 44,388 22,384', DULL, 6),
    }) +
    clay(curve(points('-38,270 -22,288 0,294 22,288 38,270 44,277 26,300 0,308 -26,300 -44,277')), deep(DULL, 0.3), {
      depth: 3,
    }),
};
const under = underwear(who);
export const nightTop = under.top;
export const nightShorts = () => under.bottom('#CDE8C6');
/** What she wears at home until her outfit is chosen. */
export const bathrobe: Top = {
  sleeve: (side) => looseSleeve(side, ROBE),
  body: () => `${robe(ROBE).body}`,
};

export const dullSkirt: Skirt = {
  lower: () =>
    clay(curve(points('-60,780! 60,780! 82,840 92,898! 56,906 22,896 -12,908 -48,896 -92,902! -82,840')), '#766D62', {
      depth: 8,
      inside: creases('-50,800 -58,900/-8,800 -12,904/40,800 46,900', '#766D62', 7, 0.4),
    }),
  upper: () =>
    clay(
      curve(points('-52,430! 52,430! 70,490 84,620 92,860! 40,876 -10,870 -50,878 -92,862! -84,620 -70,490')),
      '#8F8676',
      {
        depth: 11,
        inside:
          creases(
            '-30,450 -46,640 -58,862/0,450 -6,660 -12,866/32,450 48,640 52,866/-60,560 -40,580 -20,574',
            '#8F8676',
            9,
            0.42,
          ) + soft(oval(40, 800, 26, 14), '#6B4A2E', 0.35, 5),
      },
    ),
};
/** The apron knows every flower by its stain. */
const APRON = '#9A7250';
export const apron = {
  bib: () =>
    pair((side) => brush(onSide('32,342 38,310 40,276', side), 9, deep(APRON, 0.4), 1, { w0: 1, w1: 1 })) +
    clay(sym(points('0,340 34,334! 41,384 49,430 50,438 0,444')), APRON, {
      depth: 9,
      inside: soft(oval(34, 400, 12, 9), '#5E3E26', 0.5, 3) + creases('-44,414 -26,424 -8,420', APRON, 6, 0.4),
    }) +
    line('M-30 346Q0 352 30 346', '#E0C29A', 2.2, 0.7, 'stroke-dasharray="5 4"') +
    clay(sym(points('0,428 52,424 55,438 0,443')), deep(APRON, 0.4), { depth: 3 }),
  skirt: () =>
    clay(curve(points('-50,430! 50,430! 68,500 74,640 66,716! 0,728 -66,716! -74,640 -68,500')), APRON, {
      depth: 9,
      inside:
        creases('-40,470 -50,600 -54,712/40,470 52,600 50,712/-4,470 -2,540 -6,600', APRON, 7, 0.4) +
        soft(oval(-26, 660, 22, 12), '#6E8A3E', 0.5, 4) +
        soft(oval(30, 640, 16, 10), '#5E3E26', 0.45, 4),
    }) +
    at(
      -24,
      522,
      brush(points('0,10 -4,-14 -14,-26'), 3, '#8A7A45', 1, { w0: 1 }) +
        clay(oval(-16, -29, 6, 7), '#A97B6A', { depth: 2 }),
    ) +
    at(
      22,
      520,
      line('M-5 -22L4 8M7 -22L-2 8', '#A9B2B8', 4) + line(`${oval(-8, -28, 6)}${oval(10, -28, 6)}`, '#B9505A', 4),
    ) +
    clay(curve(points('-46,520! 46,520! 48,580 36,594 -36,594 -48,580')), mix(APRON, '#C9A27E', 0.3), {
      depth: 5,
      inside: line('M0 522V594M-44 530H44', '#E0C29A', 2.2, 0.7, 'stroke-dasharray="5 4"'),
    }),
};
export const gumBoot = (side: Side) => {
  const [x, y] = ankle(side);
  return at(
    x,
    y,
    clay(
      curve(points('-23,-84! 0,-88 23,-84! 21,-30 19,-4 23,26 22,48 8,56 -8,56 -22,48 -23,26 -19,-4 -21,-30')),
      '#7E8270',
      { depth: 7, inside: fill('M-30 44H30V60H-30Z', '#5E5A4E') + soft(oval(6, 20, 16, 9), '#6B4A2E', 0.6, 3) },
    ),
    1,
    side < 0 ? 4 : -6,
  );
};
export const oldCan: Held = {
  behind: () => held(line('M-20 40Q-22 -2 2 -2Q26 -2 24 40', '#7E8A86', 7)),
  before: () =>
    held(
      brush(points('26,80 52,58 66,28'), 9, '#8A9692', 1, { w0: 1, w1: 0.7 }) +
        at(68, 22, clay('M-14 -6H14L7 8H-7Z', '#A9B2AC', { depth: 3 }), 1, 32) +
        clay('M-30 36H30L34 98Q34 102 28 102H-28Q-34 102 -34 98Z', '#95A19B', {
          depth: 7,
          inside:
            soft(oval(10, 88, 20, 10), '#A9683E', 0.5, 4) +
            soft(oval(-18, 52, 10, 7), '#A9683E', 0.45, 3) +
            fill('M-40 58H40V63H-40Z', '#7E8A86'),
        }) +
        line('M-6 102V112M-6 118V122', '#9FC6D6', 3.4, 0.9),
    ),
};
