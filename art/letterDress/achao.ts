/** 阿潮, sound engineer: from the dark studio to the lighthouse. */
import { at, bloom, blur, box, brush, clay, curve, fill, glow, line, oval, pair, ramp, soft, star, sym } from '../kit';
import { points } from '../person/points';
import { flow, mass } from '../person/strands';
import { bearing } from './bearing';
import type { Character, Expression, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, NECK, sided, sleeve } from './clothParts';
import { closeSides, curl, fringe, locks, nape, scalp } from './hairParts';
import { shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'firm';
const { boot, onFoot, sock, trousers } = standing(STANCE);

export const achao: Character = {
  skin: skinOf('#EDB388'),
  iris: '#3F7F8C',
  lips: '#C98068',
  full: 0.6,
  face: [82.5, 76, 62, 32, 255],
  eyes: [0.86, 0.86, -1],
  nose: 'long',
  brows: 'strong',
  browColour: '#33303F',
  marks: fill(oval(46, 196, 2.2), '#7A3F34', 0.85),
  neck: 1.25,
  ...bearing.achao,
  stance: STANCE,
  tucksTrousers: true,
  tilt: 4,
  arms: [undefined, undefined],
  closed: [false, true],
  nails: '#F0B49A',
};

const INKY = '#3F4560';
const SEA = '#2E9CC4';
const CORAL = '#FF7A6B';

/** Beams, and is a little shy about it. */
const GLAD: Expression = { eyes: 'happy', brows: 'tired', blush: '#E8896C' };

/** Long hair on a close cut. */
const top = (outline: string) =>
  mass(
    curve(points(outline)),
    INKY,
    pair((side) =>
      flow(['4,54 2,30 0,0', '74,78 72,40 20,0'], INKY, { count: 9, shine: [0.3, 0.58], seed: side + 3 }, side),
    ),
  );

/** Headphones, worn round the neck because the ears need a rest. */
const headphones = () =>
  pair(
    (side) =>
      brush(sided('46,262 58,284 50,312', side), 12, '#5A4F63', 1, { w0: 1, w1: 1 }) +
      brush(sided('44,264 54,284 47,308', side), 3.6, '#B3A6BC', 0.8, { w0: 1, w1: 1 }) +
      at(
        side * 40,
        326,
        clay(oval(0, 0, 25, 31), '#4A4154', { depth: 6 }) +
          clay(oval(0, 0, 17, 22), '#FF8A6B', { depth: 4 }) +
          fill(oval(0, 0, 8, 11), '#4A4154'),
        1,
        side * -14,
      ),
  );

/** Keeps the hair out of his eyes, as far as it lets itself be kept. */
const scarf = () =>
  clay(curve(points('-92,92! -50,66 0,58 50,66 92,92! 91,66 52,42 0,34 -52,42 -91,66')), CORAL, {
    depth: 6,
    inside: points('-76,68 -42,54 0,46 42,54 76,68')
      .map(([x, y]) => bloom(x, y, 8, '#FFF3DF'))
      .join(''),
  });

/** An old cable that goes wherever he goes. */
const cable = () =>
  at(
    0,
    -14,
    [0, 8, 16]
      .map((r) => line(oval(r * 0.3, 40 + r * 0.6, 24 + r * 0.5, 32 + r * 0.3), r === 8 ? '#6A5F78' : '#4A4154', 5))
      .join('') + clay(box(20, 66, 12, 26, 4), '#D8B24A', { depth: 2 }),
  );

/** A storm lantern with a light that can be seen from the sea. */
const lantern = () =>
  blur(fill(oval(0, 72, 78), '#FFD45E'), 24, 0.5) +
  at(
    0,
    12,
    line('M-28 26Q-24 -14 0 -14Q24 -14 28 26', '#C98A1E', 5) +
      clay(curve(points('-17,18! 17,18! 24,32 -24,32')), '#E9AE34', { depth: 4 }) +
      fill(curve(points('-24,34! 24,34! 31,62 24,96! -24,96! -31,62')), '#FFF3B8') +
      glow(0, 68, 34, '#FF9A3C', 0.75) +
      clay(curve(points('0,42! 9,62 7,82 0,88 -7,82 -9,62')), '#FFE36B', { depth: 3 }) +
      line(curve(points('-24,34! 24,34! 31,62 24,96! -24,96! -31,62')), '#E9AE34', 4) +
      line('M-30 62H30M0 34V42', '#E9AE34', 3) +
      fill(oval(-16, 56, 4, 12), '#FFFFFF', 0.85) +
      clay(curve(points('-28,94! 28,94! 34,112 0,116 -34,112')), '#E9AE34', { depth: 4 }),
  );

const cape = () =>
  clay(
    curve(
      points(
        '-56,282! 0,270 56,282! 96,380 136,540 176,740 190,862! 138,884 96,862 46,890 0,868 -50,890 -98,862 -144,884 -186,846! -168,720 -132,540 -94,380',
      ),
    ),
    SEA,
    {
      depth: 16,
      inside:
        [
          [-40, -110, 14],
          [-18, -56, 9],
          [12, 20, 14],
          [30, 84, 10],
          [44, 140, 14],
        ]
          .map(([x, fx, w]) =>
            brush(
              [
                [x, 290],
                [(x + fx) / 2 + 6, 560],
                [fx, 890],
              ],
              w * 2,
              ramp(SEA).deep,
              0.5,
            ),
          )
          .join('') +
        [
          [-30, -84],
          [20, 50],
          [46, 112],
        ]
          .map(([x, fx]) =>
            brush(
              [
                [x, 300],
                [(x + fx) / 2 + 8, 560],
                [fx, 880],
              ],
              13,
              '#9BE3F5',
              0.5,
            ),
          )
          .join('') +
        line('M-200 826Q-150 858 -98 836Q-50 866 0 842Q46 866 96 836Q140 860 200 832', '#FFE9B8', 6),
    },
  );

/** A letter in a bottle, in case his voice fails. */
const bottle = () =>
  at(
    0,
    14,
    clay(box(-9, -10, 18, 18, 4), '#C98E52', { depth: 3 }) +
      clay(curve(points('-10,6! 10,6! 12,26 28,46 28,104 18,114 -18,114 -28,104 -28,46 -12,26')), '#9FE3DC', {
        depth: 8,
        dark: 0.4,
      }) +
      at(0, 76, clay(box(-13, -27, 26, 54, 8), '#FFF6E0', { depth: 4 }) + line('M-13 -4H13', '#F0637A', 6), 1, 12) +
      fill(oval(-18, 70, 4, 20), '#FFFFFF', 0.85),
  );

/** A shell that plays the sea: his favourite recording. */
const shell = () =>
  at(
    2,
    30,
    clay(curve(points('-30,-26 10,-44 44,-14 48,30 20,62! -6,40 -34,20')), '#FFD9C2', {
      depth: 9,
      inside: [0, 1, 2, 3]
        .map((i) =>
          brush(
            [
              [-34 + i * 9, 26 + i * 8],
              [6 + i * 9, -4 + i * 12],
              [36 + i * 5, -30 + i * 14],
            ],
            5,
            '#F09A82',
            0.55,
          ),
        )
        .join(''),
    }) +
      clay(curve(points('18,58! 48,28 50,4 34,-8 18,12 10,34')), '#FF8F8A', { depth: 6 }) +
      curl(-12, -14, 32, '#FFBFA2', 2) +
      line('M58 -26q12 8 12 24M72 -38q18 14 18 38', '#5FC9DC', 5, 0.9),
  );

export const achaoLooks: Record<'before' | 'lighthouse' | 'captain' | 'island', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'tired',
        brows: 'tired',
        mouth: 'tired',
        marks: pair((side) => soft(curve(sided('18,172 38,182 58,172 38,190', side)), '#8A4F74', 0.42, 3)),
      },
      behind: nape(INKY, 98, 196),
      front:
        // crushed where the headphones sit, wild everywhere else
        pair((side) =>
          locks(
            [
              '70,30 96,18 118,22 138,8|86,60 108,52 124,40 138,8',
              '84,62 108,58 126,66 146,62|94,92 114,92 130,84 146,62',
              '88,100 108,104 122,116 138,122|90,130 108,136 124,134 138,122',
            ],
            INKY,
            0.35,
            5,
            side,
          ),
        ) +
        locks(
          [
            '-6,20 -2,-8 14,-22 40,-30|22,18 30,4 34,-8 40,-30',
            '-30,20 -34,0 -26,-14 -34,-30|-6,18 -8,2 -16,-14 -34,-30',
          ],
          INKY,
          0.35,
        ) +
        scalp(INKY, { part: [-10, 56], high: 0.93, gloss: 0.35, ear: 176, wide: 1.03 }) +
        brush(points('-104,96 -92,54 -58,22 0,10 58,22 92,54 104,96'), 17, ramp(INKY).deep, 0.7, { w0: 0.7, w1: 0.7 }) +
        fringe(
          [
            [-92, -52, 142],
            [52, 90, 138],
            [-62, -18, 136],
            [20, 62, 128],
            [-24, 24, 134],
          ],
          INKY,
          0.35,
          18,
        ),
    },
    clothes: {
      bottom: trousers('#6F7488', {
        ease: [7, 11, 10],
        foot: 964,
        inside: soft(oval(-30, 750, 16, 22), '#B9BECC', 0.5, 6) + soft(oval(44, 752, 16, 22), '#B9BECC', 0.5, 6),
      }),
      body: bodice({
        flat: true,
        colour: '#4B4757',
        side: '66,310 64,360 62,420 64,500 40,512 0,516',
        depth: 11,
        inside:
          [8, 18, 30, 14, 38, 22, 34, 12, 20, 8]
            .map((h, i) => line(`M${-36 + i * 8} ${392 - h / 2}v${h}`, '#9AD8CF', 4, 0.75))
            .join('') +
          soft(oval(-30, 470, 12, 8), '#C9C2CE', 0.4, 3) +
          brush(points('-60,470 -20,480 20,470'), 6, '#2E2A3A', 0.45) +
          brush(points('60,440 30,452 10,448'), 6, '#2E2A3A', 0.45),
      }),
      sleeve: sleeve('#4B4757', { to: 0.4, loose: 9 }),
    },
    shoes: (side) =>
      sock(side, side < 0 ? '#C9BFA8' : '#9AB0B8', 16) +
      onFoot(
        side,
        clay(curve(points('-20,34 -22,50 0,60 22,50 20,34 0,38')), '#5E586A', { depth: 4 }) +
          clay(curve(points('-21,20 0,12 21,20 22,38 0,32 -22,38')), '#7C7488', {
            depth: 4,
            inside: line('M-24 28Q0 18 24 28', '#E9E1D8', 3.4),
          }),
      ),
    accessory: { body: headphones(), held: cable() },
  },
  lighthouse: {
    hair: {
      face: { ...GLAD, mouth: 'laugh' },
      behind: nape(INKY, 86, 160),
      front:
        closeSides(INKY) +
        top('-78,92! -86,62 -76,22 -40,-8 12,-16 62,0 86,40 84,92! 62,72 20,60 -42,62! -62,70') +
        // the wind comes from the sea, at last
        locks(
          [
            '-44,60 -10,14 40,-24 108,-34|-30,70 20,50 66,22 108,-34',
            '-40,62 6,30 66,10 134,14|-24,76 36,72 90,56 134,14',
            '-36,66 20,54 80,52 132,72|-20,84 40,92 92,96 132,72',
            '-40,64 4,72 44,84 76,104|-26,56 20,56 72,70 76,104',
          ],
          INKY,
          1,
          7,
        ) +
        locks(
          [
            '40,6 70,-10 96,-18 124,-14|50,16 78,8 100,2 124,-14',
            '60,50 92,50 110,60 122,84|70,66 92,72 108,78 122,84',
          ],
          '#3FA9C9',
          1,
          4,
        ),
    },
    clothes: {
      behind: cape(),
      bottom: trousers('#FFF6E8', { ease: [5, 8, 9], foot: 964 }),
      body:
        bodice({
          flat: true,
          neck: NECK.vee,
          colour: '#FFFDF6',
          side: '70,296 74,316 69,356 63,400 59,440 60,462 0,468',
          inside: [356, 378, 400, 422, 444]
            .map((y) =>
              brush(
                [
                  [-70, y],
                  [0, y + 7],
                  [70, y],
                ],
                7,
                '#3C5E9C',
                1,
                { w0: 1, w1: 1 },
              ),
            )
            .join(''),
        }) +
        belt('#B8703C', 444, 17, 59) +
        clay(box(-12, 441, 24, 20, 6), '#FFC53D', { depth: 3 }),
      sleeve: sleeve('#FFFDF6', { to: 0.95, loose: 8, cuff: '#3C5E9C' }),
      over:
        pair((side) =>
          clay(curve(sided('2,330! 22,300 36,266 60,274 92,306 78,330 50,334 24,350', side)), SEA, {
            depth: 6,
            inside: line(curve(sided('8,336 30,338 54,322 82,318', side), false), '#FFE9B8', 4),
          }),
        ) +
        clay(oval(0, 336, 14), '#FFC53D', { depth: 4 }) +
        fill(star(0, 336, 8), '#FFFDF6'),
    },
    shoes: (side) =>
      boot(side, '#A8613A', {
        top: 96,
        wide: 24,
        cuff: '#C98552',
        sole: '#6E3D2A',
        inside: line('M-30 -20H30', '#7A4228', 5) + fill(oval(0, -18, 5), '#FFC53D'),
      }),
    accessory: { held: lantern() },
  },
  captain: {
    hair: {
      face: { ...GLAD, mouth: 'laugh' },
      behind: nape(INKY, 86, 160),
      front:
        closeSides(INKY) +
        top('-82,104! -88,60 -60,16 0,0 60,16 88,60 82,104! 66,78 30,58! -20,70 -62,84') +
        locks(
          [
            '30,60 -10,74 -52,96 -78,138|20,40 -50,50 -90,90 -78,138',
            '28,62 -6,84 -34,102 -44,130|20,50 -30,66 -62,96 -44,130',
          ],
          INKY,
          0.95,
          5,
        ) +
        // a knitted cap with an anchor
        clay(
          curve(points('-102,74! -100,30 -72,-14 -26,-36 18,-38 68,-18 98,24 102,70! 50,44 0,38 -52,46')),
          '#E8553F',
          {
            depth: 13,
            inside: Array.from({ length: 11 }, (_, i) =>
              brush(
                [
                  [-4 + (i - 5) * 6, -40],
                  [(i - 5) * 18, 0],
                  [(i - 5) * 21, 60],
                ],
                5,
                '#A92F2C',
                0.4,
              ),
            ).join(''),
          },
        ) +
        clay(curve(points('-105,82 -54,54 0,46 54,52 105,78 104,50 56,24 0,18 -56,26 -104,54')), '#F5705A', {
          depth: 7,
          inside: Array.from({ length: 19 }, (_, i) => line(`M${-104 + i * 11.6} 14V92`, '#B93A34', 3, 0.35)).join(''),
        }) +
        at(38, 36, fill(oval(0, 0, 15), '#FFF6E4') + line('M0 -8V9M-8 3Q0 13 8 3M-5 -3H5', '#2F5D86', 3)),
    },
    clothes: {
      bottom: trousers('#E9DCC4', { ease: [5, 8, 10], foot: 966 }),
      body:
        bodice({
          flat: true,
          neck: NECK.high,
          colour: '#FFF3DF',
          side: '64,308 60,352 56,400 54,450 0,456',
          inside: Array.from({ length: 9 }, (_, i) => line(`M${-48 + i * 12} 270V460`, '#D9BE98', 4, 0.5)).join(''),
        }) + clay(sym(points('0,262 24,258 34,264 36,280 0,292')), '#FFF8E8', { depth: 4 }),
      over: pair(
        (side) =>
          clay(
            curve(
              sided(
                '34,266 56,276 77,290 82,316 76,360 73,420 76,500 82,620 78,664 20,672! 8,560 6,450 16,380 22,320',
                side,
              ),
            ),
            '#2F5D86',
            {
              depth: 13,
              inside:
                brush(sided('70,420 44,432 20,428', side), 7, '#173A5E', 0.45) +
                brush(sided('50,470 58,560 58,660', side), 9, '#173A5E', 0.35),
            },
          ) +
          clay(curve(sided('32,262 50,266 72,300 52,316 60,328 18,404! 10,370 24,310', side)), '#3F74A4', {
            depth: 5,
          }) +
          [428, 478, 528]
            .map(
              (y) =>
                clay(oval(side * 27, y, 7), '#FFC53D', { depth: 2.4 }) + fill(oval(side * 27 - 2, y - 2, 2), '#FFFFFF'),
            )
            .join('') +
          clay(curve(sided('42,556! 76,548! 79,566 44,575', side)), '#274F74', { depth: 3 }),
      ),
      sleeve: sleeve('#2F5D86', { to: 0.96, loose: 9, cuff: '#FFC53D' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#FFFDF6', { top: 6, thick: 12, sole: '#E8553F', inside: fill(oval(0, 46, 18, 8), '#E9EEF5') }) +
          fill(star(0, 38, 6), '#2F5D86'),
      ),
    accessory: { held: bottle() },
  },
  island: {
    hair: {
      face: { ...GLAD, mouth: 'grin' },
      behind:
        nape(INKY, 86, 160) +
        clay(curve(points('80,66! 104,72 128,98! 112,104 98,122! 84,96')), CORAL, { depth: 4, dark: 0.6 }),
      front:
        closeSides(INKY) +
        top('-82,74! -88,44 -70,12 -30,-12 14,-20 58,-8 86,28 84,74! 44,46 0,40 -44,46') +
        // dried by the sun, as the sea has left it
        locks(
          [
            '82,46 72,-8 34,-36 -14,-46|40,50 36,16 14,-12 -14,-46',
            '66,48 38,-4 -14,-28 -66,-34|24,54 4,24 -28,4 -66,-34',
            '40,50 6,14 -46,-4 -98,-6|0,56 -24,40 -62,28 -98,-6',
            '10,54 -26,34 -68,26 -108,34|-30,62 -54,62 -84,60 -108,34',
          ],
          INKY,
          0.9,
          6,
        ) +
        scarf() +
        locks(
          ['22,-6 -20,24 -50,62 -42,104|26,-6 14,44 -14,78 -42,104', '24,-6 0,36 -6,66 6,92|28,-6 34,36 22,70 6,92'],
          INKY,
          1,
          5,
        ),
    },
    clothes: {
      bottom: trousers('#F3E3C8', { ease: [7, 10, 13], foot: 890, hem: '#FFF6E4' }),
      body: bodice({ flat: true, colour: '#FFFDF6', side: '62,308 60,350 58,390 57,430 58,480 0,486' }),
      over: pair(
        (side) =>
          clay(
            curve(sided('34,268 56,276 77,290 82,316 76,360 73,420 74,500 72,534 32,538! 29,450 27,380 27,320', side)),
            CORAL,
            {
              depth: 11,
              inside:
                [
                  [44, 330, 13],
                  [56, 388, 15],
                  [38, 440, 13],
                  [56, 488, 14],
                ]
                  .map(([x, y, r]) => bloom(side * x, y, r, '#FFF3DF'))
                  .join('') +
                [
                  [58, 350],
                  [38, 386],
                  [58, 440],
                  [36, 490],
                ]
                  .map(([x, y], i) => at(side * x, y, fill(curve(points('0,-15 7,0 0,15 -7,0')), '#2FA59B'), 1, i * 50))
                  .join(''),
            },
          ) + clay(curve(sided('32,264 48,268 66,296 42,322 26,330! 28,296', side)), '#FF9A86', { depth: 4 }),
      ),
      sleeve: sleeve(CORAL, { to: 0.4, loose: 10, cuff: '#FF9A86' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        clay(curve(points('-23,44 -18,62 0,66 18,62 23,44 0,50')), '#C98E52', { depth: 4 }) +
          brush(points('-20,44 -8,26 0,18 8,26 20,44'), 8, '#2FA59B', 1, { w0: 1, w1: 1 }) +
          fill(oval(0, 20, 4), '#FFF3DF'),
      ),
    accessory: { held: shell() },
  },
};
