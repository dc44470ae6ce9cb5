/** 小满, courier: from the rain cape to the rooftop festival. */
import {
  at,
  bow,
  box,
  brush,
  clay,
  curve,
  fill,
  heart,
  line,
  oval,
  type Point,
  pair,
  ramp,
  random,
  soft,
  star,
  sym,
} from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, buttons, flared, scattered, seam, sided, sleeve } from './clothParts';
import { curl, fringe, locks, nape, scalp } from './hairParts';
import { laces, shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'relaxed';
const { onFoot, sock, trousers } = standing(STANCE);

const freckles = () => {
  const next = random(4);
  return Array.from({ length: 30 }, (_, i) =>
    fill(oval((i % 2 ? 1 : -1) * (20 + next() * 44), 174 + next() * 20, 1 + next() * 1.1), '#B4623C', 0.5),
  ).join('');
};

export const xiaoman: Character = {
  skin: skinOf('#F8C398'),
  iris: '#8A5A2B',
  lips: '#EE7C6B',
  face: [87, 83, 60, 25, 239],
  eyes: [1, 1, 1],
  nose: 'button',
  brows: 'soft',
  browColour: '#8A4526',
  marks: freckles(),
  ...bearing.xiaoman,
  stance: STANCE,
  tilt: -5,
  arms: ['hold', 'hip'],
};

const COPPER = '#C25E2E';
const YELLOW = '#FFC53D';

/** A parcel on its string that has seen all of the weather. */
const parcel = () =>
  brush(points('-26,44 -6,8 0,-2 7,8 28,42'), 3, '#8A5A3C', 1, { w0: 1, w1: 1 }) +
  at(
    0,
    66,
    clay(curve(points('-45,-24! 0,-28 46,-22! 42,6 46,30! 4,34 -42,31! -46,4')), '#D6A26A', {
      depth: 7,
      line: 0.3,
      inside:
        fill('M-9 -40H9V50H-9Z', '#F3E0BC', 0.9) +
        soft(curve(points('20,10 50,6 50,40 14,40')), '#8A5A3C', 0.45, 4) +
        line('M18 -14V2M24 -14V2M30 -14V2M18 -14L24 -20L30 -14', '#8A5A3C', 2.4, 0.8),
    }) + clay(heart(-26, 10, 8), '#F0637A', { depth: 2 }),
    1,
    -7,
  );

/** Candy floss like a sunset cloud. */
const candyFloss = () => {
  const puffs: [number, number, number, string][] = [
    [0, -60, 44, '#FFB3CE'],
    [-32, -56, 28, '#FFC3D8'],
    [32, -62, 29, '#FF9FC4'],
    [-18, -92, 30, '#FFD3B8'],
    [16, -98, 31, '#FFC0CF'],
    [0, -122, 22, '#FFE3B8'],
    [0, -36, 27, '#F08BBE'],
  ];
  return (
    clay(curve(points('-5,-46! 5,-46! 3,44! -3,44!')), '#FFF3DF', { depth: 2 }) +
    puffs
      .map(([x, y, r, colour]) =>
        clay(oval(x, y, r, r * 0.9), colour, {
          depth: r * 0.25,
          dark: 0.35,
          inside: brush(
            Array.from(
              { length: 9 },
              (_, i): Point => [
                x + Math.cos(i * 0.8 + r) * r * (0.75 - i * 0.06),
                y + Math.sin(i * 0.8 + r) * r * (0.7 - i * 0.06),
              ],
            ),
            5,
            '#FFFFFF',
            0.5,
          ),
        }),
      )
      .join('') +
    [
      [-20, -78],
      [22, -52],
      [4, -110],
      [-4, -54],
      [30, -84],
    ]
      .map(([x, y], i) => fill(star(x, y, 5), ['#FFD45E', '#7FDCD0', '#FFFFFF'][i % 3]))
      .join('')
  );
};

const sunflower = (r: number) =>
  Array.from({ length: 12 }, (_, i) =>
    at(0, 0, fill(oval(0, -r * 0.7, r * 0.2, r * 0.42), i % 2 ? '#FFD84A' : '#FFC21F'), 1, i * 30),
  ).join('') +
  clay(oval(0, 0, r * 0.46), '#8A4F2A', { depth: r * 0.14, inside: fill(oval(0, 0, r * 0.2), '#6A3820', 0.7) });

/** A paper windmill: on a roof there is always wind. */
const pinwheel = () =>
  clay(curve(points('-3.5,-90! 3.5,-90! 3,58! -3,58!')), '#FFF3DF', { depth: 2 }) +
  at(
    0,
    -92,
    ['#FF7A9C', '#FFC53D', '#3CC7B8', '#8C7BE0', '#FF8F6B', '#6EC0F0']
      .map((colour, i) =>
        at(
          0,
          0,
          clay(curve(points('0,0! 0,-56! 30,-44 34,-24 16,-8')), colour, { depth: 4 }) +
            clay(curve(points('0,0! 0,-56! 10,-34 8,-14')), ramp(colour).light, { depth: 2 }),
          1,
          i * 60 + 12,
        ),
      )
      .join('') + clay(oval(0, 0, 8), '#FFF6EC', { depth: 2 }),
  );

/** A balloon that lights up like a star. */
const balloon = () =>
  brush(points('0,34 3,0 -3,-50 0,-98'), 2.4, '#C9A6F5', 1, { w0: 1, w1: 1 }) +
  soft(star(0, -128, 66), '#FFE36B', 0.5, 14) +
  clay(star(0, -128, 58, 5, 0.62, 0.45), '#FFD84A', {
    depth: 11,
    inside: soft(oval(-18, -148, 16, 9), '#FFFFFF', 0.8, 4),
  }) +
  fill(oval(-14, -124, 4, 5.4) + oval(12, -124, 4, 5.4), '#8A4F2A') +
  line('M-8 -112Q-1 -104 6 -112', '#8A4F2A', 3.4) +
  fill(oval(-23, -114, 6, 4) + oval(21, -114, 6, 4), '#FF8F6B', 0.7);

export const xiaomanLooks: Record<'before' | 'festival' | 'sunflower' | 'neon', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'tired',
        brows: 'worried',
        mouth: 'doubtful',
        marks: pair((side) => soft(curve(sided('18,174 38,183 58,174 38,190', side)), '#A0607E', 0.35, 3)),
      },
      behind: nape('#9A6248', 98, 236),
      front:
        scalp('#9A6248', { part: [8, 62], high: 0.94, gloss: 0.35, ear: 160 }) +
        // the helmet has left its edge
        brush(points('-101,104 -70,66 -20,48 30,48 74,68 102,104'), 9, ramp('#9A6248').deep, 0.55) +
        brush(points('-98,95 -66,58 -18,40 30,40 70,60 99,95'), 5, ramp('#9A6248').light, 0.5) +
        fringe(
          [
            [-62, -26, 118],
            [-30, 4, 108],
            [34, 70, 116],
          ],
          '#9A6248',
          0.3,
          20,
          8,
        ) +
        locks(
          [
            '84,120 92,160 98,196 128,214|96,116 112,156 116,186 128,214',
            '88,150 90,190 88,216 110,242|100,150 108,186 104,212 110,242',
          ],
          '#9A6248',
          0.3,
        ) +
        locks(
          [
            '84,120 92,160 98,196 132,206|96,116 112,156 116,182 132,206',
            '88,150 90,190 88,216 114,236|100,150 108,186 104,212 114,236',
          ],
          '#9A6248',
          0.3,
          5,
          -1,
        ),
    },
    clothes: {
      bottom: trousers('#7C89A6', {
        ease: [5, 7, 13],
        foot: 972,
        inside: soft(oval(-22, 930, 26, 30), '#7A6248', 0.6, 7) + soft(oval(54, 950, 26, 24), '#7A6248', 0.6, 7),
      }),
      body:
        clay(sym(points('0,290 24,284 40,268 58,276 84,304 104,372 122,470 134,590 84,612 30,604 0,616')), '#F3BE3B', {
          depth: 13,
          inside:
            fill('M-150 520Q0 552 150 520L150 546Q0 580 -150 546Z', '#E9EEF2') +
            fill('M-150 528Q0 560 150 528L150 532Q0 566 -150 532Z', '#FFFFFF') +
            [
              [-64, 330, -92, 590],
              [-26, 350, -38, 600],
              [30, 340, 42, 596],
              [66, 330, 96, 590],
            ]
              .map(([x, y, fx, fy]) =>
                brush(
                  [
                    [x, y],
                    [(x + fx) / 2 + 4, (y + fy) / 2],
                    [fx, fy],
                  ],
                  10,
                  '#C9822A',
                  0.4,
                ),
              )
              .join('') +
            [
              [-70, 420],
              [-40, 470],
              [20, 430],
              [74, 452],
              [50, 500],
              [-90, 500],
              [6, 380],
              [-20, 590],
              [88, 570],
            ]
              .map(([x, y]) => fill(oval(x, y, 3.4, 4.6), '#DDF3FF', 0.9) + fill(oval(x - 1, y - 1.6, 1.2), '#FFFFFF'))
              .join(''),
        }) +
        clay(curve(points('-44,270 -26,290 0,299 26,290 44,270 56,282 36,312 0,324 -36,312 -56,282')), '#E0A12C', {
          depth: 5,
        }) +
        buttons(0, [344, 386, 428], '#7A5A3C', 5) +
        at(
          48,
          400,
          clay(box(-18, -13, 36, 26, 5), '#FFFDF6', { depth: 2 }) + line('M-10 -4H10M-10 3H4', '#F0637A', 3),
          1,
          6,
        ),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#8D93A8', {
          sole: '#D8CCBC',
          inside: soft(curve(points('-26,40 0,34 26,42 26,62 -26,62')), '#7A5A3C', 0.75, 3),
        }) +
          laces([12, 20], '#F1E9DC') +
          (side < 0 ? brush(points('4,20 16,28 14,40 24,50'), 2.6, '#F1E9DC', 1, { w0: 1, w1: 1 }) : ''),
      ),
    accessory: { held: parcel() },
  },
  festival: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'doll',
        lid: '#FFA66B',
        glitter: 14,
        blush: '#FF7F6B',
        lips: '#FF6A5E',
      },
      behind:
        pair((side) =>
          locks(
            [
              '92,44 112,52 116,96 104,150 118,206 96,262|104,30 150,20 182,70 166,140 178,204 96,262',
              '110,60 134,92 126,150 146,206 134,250|128,50 166,84 156,146 180,200 134,250',
              '96,60 96,110 88,160 100,220|112,70 116,120 108,170 100,220',
            ],
            COPPER,
            0.95,
            9,
            side,
          ),
        ) + nape(COPPER, 92, 214),
      front:
        scalp(COPPER, { part: [-6, 48], high: 1.02 }) +
        fringe(
          [
            [-84, -46, 122],
            [46, 84, 122],
            [-58, -20, 110],
            [20, 58, 110],
            [-28, 12, 104],
            [-4, 34, 103],
          ],
          COPPER,
          0.9,
        ) +
        locks(['82,116 90,146 84,178 92,208|92,112 102,146 96,182 92,208'], COPPER, 0.8, 3) +
        locks(['82,116 90,146 84,178 92,208|92,112 102,146 96,182 92,208'], COPPER, 0.8, 3, -1) +
        pair((side) => curl(side * 104, 66, 20, COPPER, side)) +
        bow(-100, 54, 0.95, '#3CC7B8') +
        bow(100, 54, 0.95, '#FF7A9C') +
        [
          [-44, 30],
          [-16, 20],
          [14, 20],
          [42, 30],
        ]
          .map(([x, y], i) => clay(star(x, y, 8), ['#FFD45E', '#FFFFFF'][i % 2], { depth: 2 }))
          .join(''),
    },
    clothes: {
      bottom: flared('#5E97DC', {
        foot: 690,
        hem: 122,
        sag: 20,
        waves: 5,
        inside:
          seam('-118,668 -60,684 0,690 60,684 118,668', '#FFE9B8', 2) +
          at(
            -56,
            600,
            clay(curve(points('-24,-22! 24,-22! 22,18 0,26 -22,18')), '#FF8F6B', {
              depth: 4,
              inside: fill(star(0, 2, 12), '#FFE08A'),
            }),
            1,
            9,
          ) +
          at(
            58,
            590,
            clay(curve(points('-24,-22! 24,-22! 22,18 0,26 -22,18')), '#FFD45E', {
              depth: 4,
              inside: fill(heart(0, 0, 10), '#FF6F8F'),
            }),
            1,
            -9,
          ),
      }),
      body:
        bodice({
          colour: '#FFF6EC',
          inside: ['#FF7A9C', '#FFB84A', '#3CC7B8', '#8C7BE0', '#FF7A9C', '#FFB84A', '#3CC7B8']
            .map((colour, i) =>
              brush(
                [
                  [-80, 312 + i * 17],
                  [0, 320 + i * 17],
                  [80, 312 + i * 17],
                ],
                8,
                colour,
                1,
                { w0: 1, w1: 1 },
              ),
            )
            .join(''),
        }) +
        pair((side) => brush(sided('32,366 40,320 44,276', side), 13, '#5E97DC', 1, { w0: 1, w1: 1 })) +
        clay(curve(points('-38,362! 0,368 38,362! 42,400 45,438 0,442 -45,438 -42,400')), '#5E97DC', {
          depth: 7,
          inside: seam('-33,369 0,374 33,369', '#FFE9B8') + seam('-36,430 0,434 36,430', '#FFE9B8'),
        }) +
        clay(curve(points('-22,392! 0,395 22,392! 22,414 0,426 -22,414')), '#7FB0EC', {
          depth: 3,
          inside: scattered('0,407,8', '#FFD45E'),
        }) +
        belt('#4A80C6', 430, 15, 46),
      over: pair(
        (side) => buttons(side * 34, [372], YELLOW, 6) + bow(side * 44, 292, 0.5, side < 0 ? '#FF7A9C' : '#3CC7B8'),
      ),
      sleeve: sleeve('#FFF6EC', {
        to: 0.33,
        loose: 8,
        cuff: '#FF7A9C',
        inside: (joints) =>
          joints
            .slice(1, 4)
            .map(([x, y], i) =>
              brush(
                [
                  [x - 30, y + 6],
                  [x + 30, y - 6],
                ],
                8,
                ['#FFB84A', '#3CC7B8', '#8C7BE0'][i],
                1,
                { w0: 1, w1: 1 },
              ),
            )
            .join(''),
      }),
    },
    shoes: (side) =>
      sock(side, '#FFF6EC', 74, ['#FF7A9C', '#3CC7B8']) +
      onFoot(
        side,
        shoe('#FF8F6B', { thick: 17, sole: '#FFE9B8', toe: 1.06 }) +
          laces([10, 18, 26], '#FFFFFF', 9) +
          fill(star(0, 39, 7), '#FFFFFF'),
      ),
    accessory: { held: candyFloss() },
  },
  sunflower: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', lashes: 'soft', lid: '#FFC86B', blush: '#FF8A5E', lips: '#F4705A' },
      behind:
        nape(COPPER, 108, 250) +
        pair((side) =>
          locks(
            [
              '80,120 110,190 96,250 120,300 92,352|60,120 66,200 60,260 76,310 92,352',
              '92,130 128,190 120,250 144,290 130,330|90,140 108,200 100,250 116,290 130,330',
            ],
            COPPER,
            0.95,
            8,
            side,
          ),
        ),
      front:
        scalp(COPPER, { part: [22, 56], gloss: 0.95 }) +
        locks(
          [
            '22,56 -14,74 -50,100 -72,150|12,38 -44,54 -80,90 -72,150',
            '80,104 94,150 84,196 104,244|94,100 112,150 104,200 104,244',
          ],
          COPPER,
          0.95,
          4,
        ) +
        locks(['82,110 94,150 84,196 104,244|94,100 112,150 104,200 104,244'], COPPER, 0.95, 4, -1) +
        // a straw hat as large as a sun
        clay(
          curve(points('-160,70 -120,44 -60,50 0,40 60,48 120,36 164,54 140,82 84,74 0,72 -84,84 -136,92')),
          '#F3CF86',
          {
            depth: 9,
            inside: line('M-150 70Q0 30 158 56M-140 80Q0 46 148 68', '#C98E42', 2.6, 0.5),
          },
        ) +
        clay(curve(points('-84,58! -82,6 -54,-36 0,-48 54,-40 82,2 86,52! 0,50')), '#F8DA98', {
          depth: 13,
          inside: line('M-80 -6Q0 -26 80 -10M-72 -22Q0 -42 72 -26M-84 12Q0 -8 84 8', '#C98E42', 2.6, 0.45),
        }) +
        clay(curve(points('-86,56! -85,26! 0,16 86,20! 88,50! 0,48')), '#3CC7B8', { depth: 4 }) +
        at(-58, 34, sunflower(25)),
    },
    clothes: {
      bottom: flared('#FFB52E', {
        foot: 850,
        hem: 146,
        waves: 6,
        sag: 26,
        drop: 9,
        inside: [
          [-60, 560, 15],
          [34, 610, 17],
          [-20, 690, 18],
          [74, 720, 18],
          [-92, 760, 19],
          [10, 800, 19],
          [-46, 480, 11],
          [38, 510, 12],
        ]
          .map(([x, y, r]) => at(x, y, sunflower(r)))
          .join(''),
      }),
      body:
        bodice({ neck: '0,322 22,318 42,308 58,316', colour: '#FFFDF6' }) +
        clay(
          curve(
            points(
              '-92,326 -70,306 -40,318 0,330 40,318 70,306 92,326 88,352 70,346 54,362 36,350 18,366 0,354 -18,366 -36,350 -54,362 -70,346 -88,352',
            ),
          ),
          '#FFF6E4',
          {
            depth: 7,
            inside: line('M-84 336Q0 368 84 336', '#3CC7B8', 4),
          },
        ) +
        belt('#3CC7B8', 424, 16, 46) +
        bow(-30, 434, 0.6, '#3CC7B8'),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#E7B36B', { top: 24, thick: 22, sole: '#C98E52' }) +
          [0, 10].map((y) => brush(points(`-14,${y} 0,${y + 8} 14,${y}`), 4, '#3CC7B8', 1, { w0: 1, w1: 1 })).join('') +
          at(0, 38, sunflower(9)),
      ),
    accessory: { held: pinwheel() },
  },
  neon: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'wing',
        lid: '#8FE3F0',
        glitter: 24,
        liner: { width: 4, wing: [6, 5], accent: '#3CE0D0' },
        blush: '#FF8FC0',
        lips: '#F0559A',
      },
      behind: at(
        -16,
        20,
        locks(
          [
            '30,-10 100,-50 150,20 138,110 164,200 130,290|20,0 90,-90 196,0 186,120 206,210 130,290',
            '60,-20 120,-10 128,70 118,150 136,230|90,-30 150,0 156,80 146,160 136,230',
          ],
          COPPER,
          1,
          10,
        ) +
          locks(['60,-30 130,-30 158,60 148,150 168,240|70,-40 142,-40 172,60 162,150 168,240'], '#FF7AC0', 1, 4) +
          locks(['66,-50 150,-40 182,50 172,140 190,214|74,-60 162,-50 196,50 184,140 190,214'], '#5FDCE8', 1, 4),
      ),
      front:
        scalp(COPPER, { part: [0, 52], high: 0.98, gloss: 1 }) +
        fringe(
          [
            [-80, -40, 118],
            [40, 80, 118],
          ],
          COPPER,
          1,
          14,
        ) +
        locks(['82,116 92,150 84,196 96,240|92,112 104,150 98,200 96,240'], COPPER, 0.9, 3) +
        locks(['82,116 92,150 84,196 96,240|92,112 104,150 98,200 96,240'], '#FF7AC0', 0.9, 3, -1) +
        at(36, 8, clay(oval(0, 0, 27, 15), '#5FDCE8', { depth: 5 }), 1, 24) +
        [
          [-56, 40],
          [-34, 26],
          [-12, 18],
        ]
          .map(([x, y], i) => clay(heart(x, y, 9), ['#5FDCE8', '#FF7AC0', '#FFE36B'][i], { depth: 2 }))
          .join(''),
    },
    clothes: {
      bottom: flared('#C9A6F5', {
        foot: 610,
        hem: 112,
        waves: 7,
        sag: 16,
        inside: line('M-130 586Q0 616 130 586', '#5FDCE8', 8) + line('M-130 570Q0 600 130 570', '#FFE36B', 5),
      }),
      body: bodice({ colour: '#FFFDF8', inside: fill(heart(0, 372, 24), '#FF7AC0') }) + belt('#8C6BD8', 426, 16, 46),
      over: pair(
        (side) =>
          clay(
            curve(sided('34,268 56,276 72,302 74,350 70,396 66,418 34,422! 30,370 36,320 30,290', side)),
            '#8FE3E4',
            {
              depth: 10,
              inside:
                brush(sided('50,290 60,340 52,410', side), 12, '#F7C4EE', 0.75) +
                brush(sided('42,300 44,350 40,400', side), 6, '#FFFFFF', 0.6),
            },
          ) + clay(curve(sided('68,408! 65,427! 33,430! 34,412!', side)), '#8C6BD8', { depth: 3 }),
      ),
      sleeve: sleeve('#8FE3E4', {
        to: 0.9,
        loose: 11,
        cuff: '#8C6BD8',
        inside: (joints) =>
          brush(
            joints.map(([x, y]): Point => [x - 5, y]),
            9,
            '#F7C4EE',
            0.8,
            { w0: 0.6, w1: 0.6 },
          ),
      }),
    },
    shoes: (side) =>
      sock(side, '#FFFDF8', 96, ['#FF7AC0']) +
      onFoot(
        side,
        shoe('#FFFDF8', {
          top: -8,
          thick: 20,
          sole: '#5FDCE8',
          inside: fill(oval(-24, 30, 10, 18), '#C9A6F5') + fill(oval(24, 30, 10, 18), '#C9A6F5'),
        }) + laces([0, 9, 18, 27], '#FF7AC0', 10),
      ),
    accessory: { held: balloon() },
  },
};
