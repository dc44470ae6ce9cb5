/** The lucky audience: from behind they are hair and secrets; the chosen one turns round in the seat. */
import {
  at,
  box,
  clay,
  clip,
  curve,
  define,
  fill,
  glow,
  heart,
  inner,
  lin,
  line,
  oval,
  pair,
  poly,
  shadow,
  soft,
  star,
  WHITE,
} from '../kit';
import { friends } from '../letterDress';
import { dressed } from '../letterDress/character';
import { points } from '../person/points';

export const SEAT = { width: 164, height: 316 };
const FACE = box(-SEAT.width / 2, -SEAT.height / 2, SEAT.width, SEAT.height, 24);

/** Any drawing in one flat colour. */
export const silhouette = (markup: string, [r, g, b]: readonly [number, number, number]) => {
  const filter = define(
    `<filter id="@" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} 0 0 0 1 0"/></filter>`,
  );
  return `<g filter="url(#${filter})">${markup}</g>`;
};

const velvet = (y: number) =>
  clay(
    curve(points(`-74,${y + 92}! -76,${y + 22} -62,${y + 4} 0,${y - 4} 62,${y + 4} 76,${y + 22} 74,${y + 92}!`)),
    '#D8405F',
    {
      depth: 10,
      inside: [-44, 0, 44]
        .map((x) => fill(oval(x, y + 40, 5), '#9A2144') + soft(oval(x, y + 40, 15, 10), '#9A2144', 0.4, 4))
        .join(''),
    },
  ) + line(`M-60 ${y + 16}Q0 ${y + 4} 60 ${y + 16}`, '#FFC53D', 5);

/** A card's back: somebody seen from behind, holding up a light board. */
export function seatBack(friend: number): string {
  const { who, looks } = friends[friend - 1];
  const size = 0.47;
  const back = at(
    0,
    -44,
    at(
      0,
      -130,
      (looks[0].hair.behind ?? '') +
        looks[0].hair.front +
        fill(
          oval(0, 130, 90, 112) + box(-30, 200, 60, 120, 10) + box(-100 * who.build, 280, 200 * who.build, 200, 70),
          '#000000',
        ),
    ),
    size,
  );
  return (
    shadow(FACE, 6, 5, 0.35) +
    fill(FACE, lin(['#6E4FA8', '#47307C'])) +
    clip(
      FACE,
      fill(
        poly(
          [
            [-20, -150],
            [20, -150],
            [92, 140],
            [-92, 140],
          ],
          2,
        ),
        '#FFF0C0',
        0.16,
      ) +
        glow(0, -40, 96, '#FFD9A0', 0.55) +
        at(-2.5, -3, silhouette(back, [1, 0.78, 0.62])) +
        silhouette(back, [0.2, 0.12, 0.36]) +
        velvet(62) +
        inner(FACE, 0, 4, 6, '#2A1650', 0.5),
    ) +
    at(0, 112, clay(heart(0, 0, 27), '#FFE36B', { depth: 6 }) + glow(0, 0, 44, '#FFE36B', 0.5)) +
    line(box(-SEAT.width / 2 + 3, -SEAT.height / 2 + 3, SEAT.width - 6, SEAT.height - 6, 22), '#C9A6F5', 4)
  );
}

/** The card's face: the friend as the letter describes them, or in a new look. */
export function seatFace(friend: number, look = 0): string {
  const { who, looks, colour } = friends[friend - 1];
  const size = 0.47;
  return (
    shadow(FACE, 6, 5, 0.35) +
    fill(FACE, lin([WHITE, colour])) +
    clip(
      FACE,
      glow(0, -40, 90, WHITE, 0.95) + at(0, -44, at(0, -130 - (1 - who.height) * 905, dressed(who, looks[look])), size),
    ) +
    seatFrame()
  );
}

/** Lies over whoever is on a card, with light behind the name. */
export const seatFrame = () =>
  clip(
    FACE,
    fill(
      box(-90, 100, 180, 70, 0),
      lin([
        ['#FFFFFF', 0],
        ['#FFFFFF', 0.9, 0.4],
        ['#FFFFFF', 1],
      ]),
    ),
  ) + line(box(-SEAT.width / 2 + 3, -SEAT.height / 2 + 3, SEAT.width - 6, SEAT.height - 6, 22), '#FFC93F', 6);

/** The theatre: dark red rows and a curtain of light. */
export const theatre = (w: number, h: number) =>
  fill(box(0, 0, w, h, 0), lin(['#7A4FB5', '#4B2E86', '#35205F'])) +
  [90, 375, 660]
    .map((x) =>
      fill(
        poly(
          [
            [x - 24, -20],
            [x + 24, -20],
            [x + 190, h],
            [x - 190, h],
          ],
          2,
        ),
        lin([
          ['#FFF3C0', 0.34],
          ['#FFF3C0', 0],
        ]),
      ),
    )
    .join('') +
  [
    [60, 300],
    [700, 260],
    [40, 900],
    [716, 860],
    [380, 1180],
    [90, 1120],
    [650, 1140],
  ]
    .map(([x, y], i) => fill(star(x, y, 7 + (i % 3) * 3, 4, 0.3, 0.1), '#FFE9A8', 0.7))
    .join('') +
  pair((s) =>
    at(
      w / 2,
      0,
      clay(
        curve(points('420,-30! 300,-30! 316,160 340,420 352,700 344,960 420,980!').map(([x, y]) => [x * s, y])),
        '#D8405F',
        {
          depth: 18,
          inside: [330, 356]
            .map((x) => line(`M${x * s} -30Q${(x + 14) * s} 460 ${(x + 12) * s} 980`, '#9A2144', 11, 0.5))
            .join(''),
        },
      ),
    ),
  ) +
  clay(
    `M-20 -20H${w + 20}V120${Array.from({ length: 6 }, () => `q${-(w + 40) / 12} 70 ${-(w + 40) / 6} 0`).join('')}Z`,
    '#E8506E',
    {
      depth: 14,
      inside: Array.from({ length: 13 }, (_, i) =>
        line(`M${i * 66 - 20} -20Q${i * 66 - 26} 70 ${i * 66 - 20} 190`, '#A92A58', 9, 0.4),
      ).join(''),
    },
  ) +
  line(
    `M${w + 20} 116${Array.from({ length: 6 }, () => `q${-(w + 40) / 12} 70 ${-(w + 40) / 6} 0`).join('')}`,
    '#FFC53D',
    7,
  );

/** The edge of the stage with its lamps. */
export const stageRail = () =>
  fill(`M-10 1210Q375 1140 760 1210V1344H-10Z`, lin(['#E59A5E', '#B9683C'])) +
  line('M-10 1210Q375 1140 760 1210', '#FFD98A', 12) +
  Array.from({ length: 9 }, (_, i) => {
    const t = (i + 0.5) / 9;
    const yy = 1234 - 140 * t * (1 - t);
    return glow(t * 750, yy, 44, '#FFF0A0', 0.9) + fill(oval(t * 750, yy, 12), '#FFFDF0');
  }).join('');

/** The beam that finds somebody; 0,0 is the middle of the seat. */
export const spotlight = () =>
  fill(
    `M-40 -640H40L150 180Q0 240 -150 180z`,
    lin([
      ['#FFF6D0', 0],
      ['#FFF6D0', 0.42],
    ]),
  ) + glow(0, 10, 200, '#FFF0B0', 0.85);
