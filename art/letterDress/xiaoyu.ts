/** 小雨, who carries flowers at four in the morning: from the rain to her graduation. */
import { at, bloom, bow, box, brush, clay, curve, fill, leaf, line, oval, pair, poly, ramp, soft, sym } from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, buttons, flared, NECK, puffed, sided, sleeve } from './clothParts';
import { braid, fringe, locks, nape, scalp } from './hairParts';
import { shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'shy';
const { boot, onFoot } = standing(STANCE);

export const xiaoyu: Character = {
  skin: skinOf('#FFD2BC'),
  iris: '#4E9A62',
  lips: '#F07F86',
  face: [86, 77, 52, 20, 239],
  eyes: [1.03, 1.04, -3],
  nose: 'button',
  brows: 'soft',
  browColour: '#8A6238',
  marks: brush(sided('-12,168 0,171 12,168', 1), 9, '#FF7F74', 0.22),
  ...bearing.xiaoyu,
  stance: STANCE,
  tilt: 6,
  arms: [undefined, 'hold'],
};

const WHEAT = '#D9A050';
const RAIN = '#7FC4CF';

const tulip = (x: number, y: number, colour: string, turn: number, size = 1) =>
  at(
    x,
    y,
    line('M0 0Q2 26 0 60', '#5DAA6E', 5) +
      clay(curve(points('0,6 -15,0 -17,-20 -9,-32! 0,-22 9,-32! 17,-20 15,0')), colour, {
        depth: 4,
        inside: brush(points('0,4 -3,-10 0,-22'), 5, ramp(colour).deep, 0.45),
      }),
    size,
    turn,
  );

/** This morning's delivery in wet newspaper. */
const delivery = () =>
  at(
    0,
    -10,
    tulip(-30, -66, '#FF8F6B', -22) +
      tulip(30, -68, '#FFC53D', 22) +
      tulip(-12, -84, '#FF9DB6', -8) +
      tulip(14, -86, '#FF7A9C', 9) +
      tulip(0, -62, '#FFF3E4', 0) +
      leaf(-34, -24, 48, -42, '#6CC97A') +
      leaf(34, -24, 48, 42, '#5DBE8C') +
      clay(
        poly(
          [
            [-46, -44],
            [46, -46],
            [14, 50],
            [-14, 50],
          ],
          7,
        ),
        '#EFE7DA',
        {
          depth: 6,
          inside:
            line('M-30 -26H30M-27 -16H24M-24 -6H22M-20 4H18M-18 14H16', '#A79FAA', 3, 0.6) +
            soft(oval(18, -10, 18, 24), '#A9BCC4', 0.6, 5),
        },
      ) +
      brush(points('-20,16 0,22 20,16'), 6, '#C98A4E', 1, { w0: 1, w1: 1 }),
  );

/** The square cap, thrown so often in her mind that petals stick to it. */
const mortarboard = () =>
  at(
    26,
    -40,
    clay(curve(points('-30,2! 30,2! 28,26 0,34 -28,26')), '#3F4F8F', { depth: 5 }) +
      clay(
        poly(
          [
            [-66, -6],
            [0, -32],
            [66, -6],
            [0, 20],
          ],
          5,
        ),
        '#5468B0',
        { depth: 6 },
      ) +
      brush(points('0,-6 34,-2 52,8 54,34'), 4, '#FFC53D', 1, { w0: 1, w1: 1 }) +
      clay(curve(points('50,32! 58,32! 63,58! 45,58!')), '#FFC53D', { depth: 2 }) +
      bloom(-34, -6, 13, '#FF9DB6') +
      bloom(-16, 4, 10, '#FFFFFF') +
      bloom(-20, -15, 9, '#FFD45E') +
      [
        [-78, -42, 20],
        [76, -46, -30],
        [40, -62, 60],
        [-44, -66, -10],
      ]
        .map(([x, y, t]) => at(x, y, clay(oval(0, 0, 5, 9), '#FFB3C8', { depth: 2 }), 1, t))
        .join(''),
    1,
    -10,
  );

/** A skirt of petals, row over row. */
function petalSkirt(): string {
  const rows: [y: number, half: number, count: number, long: number, colour: string][] = [
    [640, 112, 8, 122, '#FF8FB0'],
    [560, 92, 7, 118, '#FFA6BF'],
    [488, 68, 6, 112, '#FFC2D0'],
    [430, 42, 5, 98, '#FFE0E4'],
  ];
  return rows
    .map(([y, half, count, long, colour]) => {
      const petal = (i: number) => {
        const u = (i / (count - 1)) * 2 - 1;
        const w = (half / count) * 2.1;
        const shape = curve(
          points(
            `0,-10 ${w * 0.7},10 ${w},${long * 0.55} ${w * 0.66},${long * 0.92} 0,${long} ${-w * 0.66},${long * 0.92} ${-w},${long * 0.55} ${-w * 0.7},10`,
          ),
        );
        return at(
          u * half,
          y - u * u * 14,
          clay(shape, colour, {
            depth: 8,
            dark: 0.6,
            inside:
              [-0.4, 0, 0.4]
                .map((k) =>
                  brush(
                    [
                      [k * w * 0.5, 0],
                      [k * w * 1.1, long * 0.5],
                      [k * w * 0.9, long * 0.86],
                    ],
                    4,
                    ramp(colour).deep,
                    0.34,
                  ),
                )
                .join('') + soft(oval(-w * 0.3, long * 0.68, w * 0.3, long * 0.14), '#FFFFFF', 0.5, 5),
          }),
          1,
          -u * 20,
        );
      };
      const order = Array.from({ length: count }, (_, i) => i).sort(
        (a, b) => Math.abs(b - (count - 1) / 2) - Math.abs(a - (count - 1) / 2),
      );
      return order.map(petal).join('');
    })
    .join('');
}

const drops = (list: string) =>
  points(list)
    .map(([x, y]) => fill(oval(x, y, 3.2, 4.6), '#E6F8FF', 0.95) + fill(oval(x - 1, y - 1.6, 1.2), '#FFFFFF'))
    .join('');

/** The paper that she studied for between two deliveries. */
const diploma = () =>
  at(
    0,
    -20,
    clay(box(-20, -74, 40, 128, 12), '#FFF9E8', { depth: 8 }) +
      clay(oval(0, -72, 20, 8), '#F3E0BC', { depth: 3 }) +
      line(oval(0, -72, 10, 4), '#C9A77A', 2.4) +
      clay(box(-23, -18, 46, 15, 5), '#F0637A', { depth: 3 }) +
      bow(0, -10, 0.85, '#F0637A'),
    1,
    22,
  );

/** The first bouquet that is for her. */
const ownBouquet = () =>
  at(
    0,
    -16,
    [-64, 64, -44, 44, -22, 22, 0]
      .map((turn, i) => at(0, -10, leaf(0, -50, 72, 0, i % 2 ? '#6CC97A' : '#4FA877'), 1, turn))
      .join('') +
      [
        [-46, -78, 25, '#FF9DB6'],
        [46, -80, 25, '#FFC53D'],
        [0, -112, 27, '#A98BE8'],
        [-26, -104, 20, '#FFFFFF'],
        [28, -108, 20, '#FF8F6B'],
        [-22, -62, 24, '#FFB3D0'],
        [22, -60, 24, '#FFFFFF'],
        [0, -82, 25, '#F0637A'],
      ]
        .map(([x, y, r, c]) => bloom(x as number, y as number, r as number, c as string))
        .join('') +
      clay(
        poly(
          [
            [-50, -46],
            [0, -34],
            [50, -46],
            [15, 52],
            [-15, 52],
          ],
          7,
        ),
        '#FFD3E2',
        { depth: 7, inside: line('M-30 -40L-8 50M30 -40L8 50M0 -36V50', '#F08FB0', 3, 0.6) },
      ) +
      bow(0, 12, 0.8, '#8C7BE0') +
      at(
        44,
        -26,
        clay(box(-17, -12, 34, 24, 4), '#FFFDF6', { depth: 2 }) +
          fill(curve(points('0,6! -8,-2 -4,-7 0,-3! 4,-7 8,-2')), '#F0476B'),
        1,
        14,
      ),
  );

export const xiaoyuLooks: Record<'before' | 'graduation' | 'daisy' | 'wisteria', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'sad',
        brows: 'worried',
        mouth: 'calm',
        marks:
          fill(oval(0, 178, 9, 7), '#F0686A', 0.4) +
          pair((side) => soft(curve(sided('18,173 38,182 58,173 38,190', side)), '#A0607E', 0.3, 3)),
      },
      behind: nape('#A57D4E', 96, 240),
      front:
        scalp('#A57D4E', { part: [-8, 52], high: 0.95, gloss: 0.9 }) +
        locks(
          [
            '-8,52 -34,72 -48,102 -44,146|-20,40 -50,64 -64,104 -44,146',
            '-6,52 16,74 24,96 16,126|4,44 30,68 38,96 16,126',
            '80,90 86,140 78,186 86,236|92,94 104,146 98,194 86,236',
            '-80,90 -86,140 -78,190 -88,244|-92,94 -104,146 -98,198 -88,244',
          ],
          '#A57D4E',
          0.9,
          4,
        ) +
        // the hood does what it can
        clay(
          curve(
            points(
              '-70,262! -104,240 -122,190 -126,130 -118,64 -80,4 -20,-26 44,-22 96,20 122,84 126,150 112,208 70,262! 82,222 98,150 96,98 72,56 30,34 -10,32 -56,48 -90,92 -98,150 -88,222',
            ),
          ),
          RAIN,
          {
            depth: 11,
            inside:
              brush(points('-60,10 -30,14 -10,30'), 7, '#3F8C9C', 0.45) +
              brush(points('70,10 66,30 74,54'), 7, '#3F8C9C', 0.45) +
              drops('-84,40 -50,12 4,-4 54,6 92,50 108,110 -108,100'),
          },
        ) +
        drops('-44,150 16,130 86,240'),
    },
    clothes: {
      body:
        clay(sym(points('0,286 24,280 44,272 60,284 74,320 74,380 82,460 94,560 104,664 60,680 0,684')), RAIN, {
          depth: 13,
          inside:
            [
              [-60, 340, -84, 670],
              [-26, 360, -36, 676],
              [36, 360, 48, 676],
              [66, 350, 88, 664],
            ]
              .map(([x, y, fx, fy]) =>
                brush(
                  [
                    [x, y],
                    [(x + fx) / 2 + 4, (y + fy) / 2],
                    [fx, fy],
                  ],
                  9,
                  '#3F8C9C',
                  0.38,
                ),
              )
              .join('') +
            drops('-56,380 -30,450 -70,520 -20,560 30,400 60,470 40,540 76,600 -50,630 16,640') +
            brush(points('0,300 2,480 0,684'), 5, '#3F8C9C', 0.6, { w0: 1, w1: 1 }),
        }) +
        buttons(10, [350, 410, 470, 530, 590], '#FFE36B', 5.6) +
        pair((side) => clay(curve(sided('28,534! 68,528! 74,546 30,552', side)), '#6BB3C0', { depth: 3 })) +
        clay(curve(points('-50,272 -24,290 0,296 24,290 50,272 60,288 36,314 0,324 -36,314 -60,288')), '#6BB3C0', {
          depth: 5,
        }),
      sleeve: sleeve(RAIN, { to: 0.88, loose: 9, cuff: '#6BB3C0' }),
    },
    shoes: (side) =>
      (side < 0 ? soft(oval(-30, 1044, 62, 11), '#8FCDE3', 0.8, 3) : '') +
      boot(side, '#FFC53D', {
        top: 104,
        wide: 21,
        cuff: '#FFE08A',
        sole: '#E29A22',
        inside: side < 0 ? fill(oval(6, 28, 6, 4), '#7A4A2A', 0.9) : '',
      }) +
      (side < 0
        ? onFoot(
            side,
            brush(points('7,30 16,38 18,50 20,60'), 5, '#9FDCF2', 0.95) +
              clay(curve(points('26,50! 31,60 26,66 21,60')), '#9FDCF2', { depth: 2 }),
          )
        : ''),
    accessory: { held: delivery() },
  },
  graduation: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'doll',
        lid: '#FF9DB0',
        glitter: 12,
        blush: '#FF7F98',
        lips: '#F2557A',
      },
      behind:
        nape(WHEAT, 108, 262) +
        locks(
          [
            '-90,120 -104,200 -92,280 -120,350 -92,420|-60,120 -70,200 -52,290 -66,370 -92,420',
            '-100,130 -126,200 -118,280 -150,340 -134,392|-90,130 -104,210 -98,290 -116,350 -134,392',
          ],
          WHEAT,
          0.95,
          8,
        ),
      front:
        braid('92,150 112,196 104,246 88,296 82,346 88,392', WHEAT, 25, 8) +
        clay(curve(points('78,388 98,388 104,412 92,440 80,412')), WHEAT, { depth: 4 }) +
        scalp(WHEAT, { part: [-20, 50], gloss: 1 }) +
        fringe(
          [
            [-74, -40, 116],
            [40, 82, 120],
            [-50, -22, 104],
          ],
          WHEAT,
          0.95,
          14,
          -18,
        ) +
        braid('-92,92 -74,56 -42,32 0,22 42,30 76,54 94,92', WHEAT, 17, 13) +
        [
          [-80, 66, 15, '#FF9DB6'],
          [-56, 38, 18, '#FFFFFF'],
          [-24, 24, 14, '#FFD45E'],
          [78, 62, 16, '#FFFFFF'],
          [54, 36, 14, '#FF9DB6'],
          [104, 246, 11, '#FFFFFF'],
          [84, 320, 11, '#FF9DB6'],
          [88, 392, 14, '#FFD45E'],
        ]
          .map(
            ([x, y, r, c]) =>
              leaf(x as number, y as number, (r as number) * 1.8, (x as number) - 30, '#6CC97A') +
              bloom(x as number, y as number, r as number, c as string),
          )
          .join(''),
    },
    clothes: {
      bottom: petalSkirt(),
      body:
        bodice({
          neck: NECK.heart,
          colour: '#FFE6E8',
          inside: [-30, -10, 12, 32]
            .map((x) =>
              brush(
                [
                  [x, 340],
                  [x * 0.9, 390],
                  [x * 0.76, 440],
                ],
                5,
                '#F2A6B8',
                0.4,
              ),
            )
            .join(''),
        }) +
        [
          [-52, 322],
          [-30, 318],
          [-10, 328],
          [12, 328],
          [32, 318],
          [53, 322],
        ]
          .map(([x, y], i) =>
            at(
              x,
              y,
              clay(curve(points('0,-12 13,-4 12,12 0,20 -12,12 -13,-4')), i % 2 ? '#FFC2D0' : '#FFD6DE', { depth: 4 }),
              1,
              x * -0.5,
            ),
          )
          .join('') +
        clay(sym(points('0,422 44,420 46,436 0,441')), '#7CC98A', { depth: 3 }) +
        bloom(-26, 430, 12, '#FFFFFF'),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#FF9DB3', { top: 22, toe: 0.94, sole: '#FFF6EC' }) +
          brush(points('-13,4 0,12 13,4'), 4, '#7CC98A', 1, { w0: 1, w1: 1 }) +
          bloom(0, 34, 10, '#FFF1F4'),
      ),
    accessory: { held: mortarboard() },
  },
  daisy: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', lashes: 'soft', lid: '#FFE09A', blush: '#FF8F86', lips: '#F4706A' },
      behind: nape(WHEAT, 112, 246),
      front:
        locks(
          [
            '80,100 94,150 92,196 62,238|94,92 118,150 122,204 62,238',
            '92,120 108,170 110,214 84,246|100,120 126,170 128,220 84,246',
          ],
          WHEAT,
          1,
          6,
        ) +
        locks(
          [
            '80,100 94,150 92,196 62,238|94,92 118,150 122,204 62,238',
            '92,120 108,170 110,214 84,246|100,120 126,170 128,220 84,246',
          ],
          WHEAT,
          1,
          6,
          -1,
        ) +
        scalp(WHEAT, { part: [0, 50], gloss: 1 }) +
        fringe(
          [
            [-80, -42, 120],
            [42, 80, 120],
            [-54, -16, 112],
            [16, 54, 112],
            [-18, 18, 108],
          ],
          WHEAT,
          1,
        ) +
        clay(curve(points('-100,66 -62,20 0,2 62,20 100,66 92,74 56,34 0,18 -56,34 -92,74')), '#7CC98A', { depth: 4 }) +
        [
          [-78, 38],
          [-46, 14],
          [-10, 4],
          [28, 7],
          [62, 24],
          [88, 52],
        ]
          .map(([x, y], i) => bloom(x, y, i % 2 ? 14 : 18, '#FFFFFF'))
          .join(''),
    },
    clothes: {
      bottom:
        flared('#FFF3C4', { foot: 720, hem: 124, waves: 6 }) +
        flared('#FFFDF6', {
          foot: 690,
          hem: 118,
          waves: 8,
          drop: 9,
          gleam: 0.1,
          inside: [
            [-70, 640],
            [-24, 656],
            [24, 656],
            [70, 640],
            [-46, 590],
            [0, 600],
            [46, 590],
            [-24, 540],
            [24, 540],
            [0, 490],
          ]
            .map(([x, y]) => bloom(x, y, 14, '#FFE9A0', '#F0A92C'))
            .join(''),
        }),
      body:
        bodice({
          neck: NECK.wide,
          colour: '#FFFDF6',
          inside: [
            [-26, 350],
            [0, 372],
            [26, 350],
            [-26, 396],
            [26, 396],
          ]
            .map(([x, y]) => bloom(x, y, 9, '#FFE9A0', '#F0A92C'))
            .join(''),
        }) +
        belt('#6CC97A', 424, 18, 46) +
        bow(0, 434, 0.9, '#6CC97A'),
      sleeve: puffed('#FFFDF6', { band: '#6CC97A' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#6CC97A', { top: 18, toe: 0.97, sole: '#FFFDF6' }) +
          brush(points('-13,4 0,12 13,4'), 5, '#6CC97A', 1, { w0: 1, w1: 1 }) +
          bloom(0, 36, 11, '#FFFFFF'),
      ),
    accessory: { held: diploma() },
  },
  wisteria: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'doll',
        lid: '#C9A6F5',
        glitter: 14,
        blush: '#FF8FA8',
        lips: '#E0609A',
      },
      behind: nape(WHEAT, 100, 220),
      front:
        braid('92,146 108,190 104,236 94,280 88,316', WHEAT, 23, 7) +
        braid('-92,146 -108,190 -104,236 -94,280 -88,316', WHEAT, 23, 7) +
        pair((s) => bow(s * 89, 318, 0.75, '#8C7BE0')) +
        scalp(WHEAT, { part: [0, 48], gloss: 1 }) +
        locks(['0,48 -34,66 -66,96 -84,146|-4,30 -60,44 -94,92 -84,146'], WHEAT, 1, 5) +
        locks(['0,48 -34,66 -66,96 -84,146|-4,30 -60,44 -94,92 -84,146'], WHEAT, 1, 5, -1) +
        [
          [70, 40],
          [82, 62],
          [92, 88],
          [60, 28],
        ]
          .map(([x, y], i) => bloom(x, y, 12 - i, ['#A98BE8', '#C9A6F5'][i % 2]))
          .join(''),
    },
    clothes: {
      bottom: flared('#FFFDF8', { foot: 660, hem: 100, waves: 6, gleam: 0.1 }),
      body: bodice({ neck: NECK.vee, colour: '#FFFDF8' }) + belt('#C9A6F5', 426, 14, 46),
      over: pair(
        (side) =>
          // the gown, worn open like wings
          clay(
            curve(
              sided('34,268 56,276 72,304 72,360 80,470 104,600 118,740 106,764 40,772! 38,620 30,480 24,360', side),
            ),
            '#8C7BE0',
            {
              depth: 13,
              inside:
                brush(sided('60,380 74,560 86,750', side), 11, '#5A48B0', 0.42) +
                [
                  [50, 690],
                  [66, 650],
                  [82, 690],
                  [96, 730],
                  [58, 730],
                  [76, 726],
                  [66, 610],
                  [88, 650],
                  [50, 650],
                ]
                  .map(([x, y], i) => bloom(side * x, y, 12, ['#E3D3FF', '#FFFFFF', '#C9A6F5'][i % 3]))
                  .join(''),
            },
          ) +
          clay(curve(sided('32,266 46,270 50,330 40,430 38,500! 22,480! 24,390 22,320', side)), '#FFC53D', {
            depth: 4,
          }),
      ),
      sleeve: sleeve('#8C7BE0', { to: 0.8, loose: 10, bell: 16, cuff: '#FFC53D' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#FFFDF8', { top: 8, thick: 13, sole: '#C9A6F5' }) +
          [14, 22]
            .map((y) =>
              brush(
                [
                  [-8, y],
                  [0, y + 3],
                  [8, y],
                ],
                3.4,
                '#8C7BE0',
                1,
                { w0: 1, w1: 1 },
              ),
            )
            .join(''),
      ),
    accessory: { held: ownBouquet() },
  },
};
