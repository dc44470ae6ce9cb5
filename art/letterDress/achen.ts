/** 阿辰, nurse: from the children's ward to his sister's wedding. */
import { at, bloom, box, brush, clay, curve, fill, heart, leaf, line, oval, pair, ramp, soft, sym } from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { bodice, buttons, lapel, NECK, sided, sleeve } from './clothParts';
import { braid, bun, closeSides, curlsAt, nape, scalp } from './hairParts';
import { laces, shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'firm';
const { onFoot, trousers } = standing(STANCE);

const CURLS = '#4A2F2C';
const CARAMEL = '#C98543';

const dimples = () => pair((side) => brush(sided('38,196 43,203 40,211', side), 3, '#7A3526', 0.5));

/** Trimmed before every shift, so that the mask fits. */
const beard = () =>
  soft(sym(points('0,233! 16,231 30,221 37,212 52,207 70,190 80,160! 96,160 92,210 60,262 0,268')), CURLS, 0.42, 2.6) +
  soft(sym(points('0,203 14,200 30,206 37,214! 28,211 12,207 0,208')), CURLS, 0.4, 1.3);

export const achen: Character = {
  skin: skinOf('#B9774C'),
  iris: '#7A4A22',
  lips: '#B96A56',
  full: 0.7,
  face: [85.5, 83, 70, 39, 255],
  eyes: [0.88, 0.92, -1],
  nose: 'broad',
  brows: 'strong',
  browColour: '#3A2422',
  marks: dimples() + beard(),
  neck: 1.3,
  ...bearing.achen,
  stance: STANCE,
  tilt: -4,
  arms: ['hip', 'wave'],
  nails: '#D99A80',
};

/** Small tight curls, row above row, as round as he likes it. */
const cloud = () => {
  const rows = [
    [-32, 38, 5],
    [-8, 70, 7],
    [14, 84, 8],
    [36, 90, 9],
    [56, 84, 8],
  ];
  const places = rows.flatMap(([y, half, count]) =>
    Array.from({ length: count }, (_, i) => `${-half + (2 * half * i) / (count - 1)},${y + (i % 2) * 4}`),
  );
  return curlsAt(places.join(' '), CURLS, 14, 0.4);
};

/** The neckline of a shirt whose collar closes it at its foot. */
const OPEN = '0,328! 16,306 33,278 41,275! 56,283';
/** Straight down from the shoulders to the hip: half a jacket. */
const JACKET = '34,268 56,276 76,290 81,314 74,352 69,400 68,450 71,510 71,554 36,560! 30,490 32,430 24,396 22,340';

/** A plaster for brave people. */
const plaster = (x: number, y: number, turn: number, colour: string) =>
  at(
    x,
    y,
    clay(box(-19, -7, 38, 14, 7), colour, { depth: 2 }) +
      fill(box(-7, -6, 14, 12, 2), '#FFFFFF', 0.6) +
      fill(heart(0, 0, 4), '#F0476B'),
    1,
    turn,
  );

const bowTie = () =>
  at(
    0,
    300,
    pair((side) =>
      clay(curve(sided('3,-4 18,-15 35,-16 38,0 35,16 18,14 3,4', side)), '#2E8C86', {
        depth: 5,
        inside:
          brush(sided('6,0 18,-4 30,-6', side), 3, '#17605E', 0.6) +
          [
            [14, -7],
            [25, -8],
            [20, 5],
            [30, 4],
          ]
            .map(([x, y]) => fill(oval(side * x, y, 2), '#FFE9B8'))
            .join(''),
      }),
    ) + clay(box(-7, -8, 14, 16, 5), '#3BA59D', { depth: 3 }),
  ) +
  at(
    53,
    356,
    clay(curve(points('-2,4! 6,4! 4,30 0,32')), '#5DAA6E', { depth: 2 }) +
      clay(curve(points('0,6 -16,14 -22,2 -10,-4')), '#6CC97A', { depth: 2 }) +
      bloom(0, 0, 17, '#FFF6EC') +
      bloom(13, -12, 10, '#FFB38A'),
  );

/** A garland that the flower girls made for him. */
const garland = () =>
  Array.from({ length: 15 }, (_, i) => {
    const t = i / 14;
    const [x, y] = [-52 + t * 104, 286 + Math.sin(t * Math.PI) * 128];
    return at(
      x,
      y,
      (i % 2 ? leaf(0, 0, 24, x * 2, '#5DAA6E') : '') +
        bloom(0, 0, i % 2 ? 11 : 15, ['#FFF6EC', '#FF9DB6', '#FFC53D', '#FFB38A'][i % 4]),
    );
  }).join('');

/** Oranges over an open hand: he has never dropped one. */
const oranges = () =>
  line('M96 276Q132 190 190 262', '#FFFFFF', 4, 0.8, 'stroke-dasharray="3 12"') +
  [
    [100, 262, 0],
    [143, 214, 30],
    [187, 252, -20],
  ]
    .map(([x, y, turn]) =>
      at(
        x,
        y,
        clay(oval(0, 0, 20), '#FF9A2E', { depth: 6 }) +
          leaf(1, -17, 15, 50, '#5DAA6E') +
          fill(oval(-7, -7, 5, 3.4), '#FFFFFF', 0.85),
        1,
        turn,
      ),
    )
    .join('');

export const achenLooks: Record<'before' | 'wedding' | 'garden' | 'summer', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'tired',
        brows: 'happy',
        mouth: 'grin',
        marks: pair((side) => soft(curve(sided('18,172 38,182 58,172 38,190', side)), '#6A2F4E', 0.42, 3)),
      },
      behind: nape(CURLS, 96, 200),
      front:
        curlsAt('-88,120 88,118 -92,98 92,96', CURLS, 18, 0.4) +
        scalp(CURLS, { part: [0, 60], high: 0.96, gloss: 0.2 }) +
        // the children chose the cap
        clay(
          curve(points('-99,92! -104,56 -86,14 -44,-16 8,-24 62,-10 96,26 100,64 92,88! 52,62 0,54 -54,66')),
          '#8ED1E6',
          {
            depth: 11,
            inside: [
              [-66, 36],
              [-22, 2],
              [28, 6],
              [70, 40],
              [2, 36],
              [-88, 66],
            ]
              .map(([x, y], i) =>
                at(
                  x,
                  y,
                  fill(oval(-8, -8, 5) + oval(8, -8, 5), '#C98552') +
                    fill(oval(0, 0, 11, 10), '#D9986A') +
                    fill(oval(0, 3, 5, 4), '#FFE9CF') +
                    fill(oval(-4, -3, 1.5) + oval(4, -3, 1.5) + oval(0, 1.6, 1.7, 1.3), '#5A342E'),
                  0.9,
                  i * 23 - 40,
                ),
              )
              .join(''),
          },
        ) +
        clay(curve(points('-99,96 -56,68 0,58 54,64 93,91 95,80 54,52 0,45 -56,54 -101,82')), '#6FB9D2', { depth: 3 }) +
        curlsAt('-52,76 -34,70 44,70', CURLS, 13, 0.4),
    },
    clothes: {
      bottom: trousers('#7FB5A6', { ease: [6, 11, 17], foot: 966 }),
      body:
        bodice({
          neck: NECK.vee,
          side: '68,310 64,360 60,420 64,490 66,532 38,540 0,538',
          colour: '#8CC4B3',
          depth: 11,
          inside:
            brush(points('-64,400 -30,414 -4,404'), 8, '#4F8F80', 0.45) +
            brush(points('64,440 26,456 2,448'), 7, '#4F8F80', 0.45) +
            brush(points('-60,500 -28,494 0,506'), 7, '#4F8F80', 0.4) +
            brush(points('56,384 34,392 18,386'), 6, '#4F8F80', 0.4) +
            soft(curve(points('-44,440 -20,432 -12,452 -34,462')), '#E58A4E', 0.7, 1.6),
        }) +
        line(
          curve(sided('0,346! 16,318 33,285 41,275', 1), false) +
            curve(sided('0,346! 16,318 33,285 41,275', -1), false),
          '#6BA898',
          6,
        ) +
        clay(curve(points('18,370! 54,368! 53,404 36,410 20,404')), '#7DB7A6', { depth: 3 }) +
        clay('M26 346H31V378H26Z', '#FF7A9C', { depth: 1.4 }) +
        clay('M36 340H41V378H36Z', '#6E9BE0', { depth: 1.4 }) +
        clay('M45 350H50V378H45Z', '#FFC53D', { depth: 1.4 }) +
        plaster(-34, 380, -24, '#FFB38A') +
        plaster(28, 500, 16, '#FFD45E') +
        plaster(-30, 512, 34, '#FF9DB6'),
      sleeve: sleeve('#8CC4B3', { to: 0.42, loose: 9 }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#F1ECE6', {
          top: 12,
          toe: 1.04,
          sole: '#C9C2BC',
          inside: [
            [-8, 34],
            [0, 29],
            [8, 34],
            [-5, 43],
            [5, 43],
          ]
            .map(([x, y]) => fill(oval(x, y, 2.4), '#A79A98'))
            .join(''),
        }) + fill(heart(side * 4, 22, 5), side < 0 ? '#F0476B' : '#6E9BE0'),
      ),
  },
  wedding: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', blush: '#CF6A4C' },
      behind: nape(CURLS, 84, 150),
      front:
        closeSides(CURLS) +
        clay(curve(points('-76,74 -82,40 -58,4 0,-14 58,2 84,40 76,74 40,60 0,56 -40,60')), ramp(CURLS).dark) +
        curlsAt('-70,40 -58,14 -32,-6 0,-13 32,-8 58,12 72,38', CURLS, 18, 0.6) +
        curlsAt('-44,30 -16,14 16,12 44,28 0,32', CURLS, 18, 0.6) +
        curlsAt('-64,62 -42,54 -18,50 8,48 32,52 56,58', CURLS, 16, 0.6),
    },
    clothes: {
      bottom: trousers('#B97638', { ease: [5, 9, 13], foot: 962 }),
      body:
        bodice({ neck: NECK.round, colour: '#FFFBF2', side: '62,308 58,350 52,390 48,426 50,446 0,450' }) +
        pair((side) => clay(curve(sided('0,306! 14,292 30,266 42,272 36,300 20,326', side)), '#FFFFFF', { depth: 3 })) +
        buttons(0, [352, 378], '#E9D9C6', 3) +
        clay(curve(points('-46,392! 0,438! 46,392! 52,430 54,466 26,470 0,484! -26,470 -54,466 -52,430')), '#F6DDB4', {
          depth: 6,
          inside: line(
            'M-60 400L60 500M-60 430L40 510M-20 400L70 470M60 400L-60 500M60 430L-40 510M20 400L-70 470',
            '#E0B27C',
            2,
            0.7,
          ),
        }) +
        buttons(0, [446, 464], '#7A4A22', 3.4),
      over:
        pair(
          (side) =>
            clay(curve(sided(JACKET, side)), CARAMEL, {
              depth: 10,
              inside:
                brush(sided('66,410 46,420 32,416', side), 5, '#8F5526', 0.4) +
                brush(sided('50,470 54,510 50,548', side), 6, '#8F5526', 0.3),
            }) +
            lapel(side, '#D99A5A', 414) +
            clay(curve(sided('38,488! 63,484! 65,496 40,501', side)), '#B97638', { depth: 2 }),
        ) + buttons(42, [430], '#7A4A22', 4.4),
      sleeve: sleeve(CARAMEL, { to: 0.95, loose: 6, cuff: '#FFFBF2' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#7A4428', {
          top: 8,
          toe: 0.96,
          sole: '#4F2A1E',
          thick: 6,
          inside: line('M-20 38Q0 30 20 38', '#5A2E1C', 3) + fill(oval(-7, 46, 6, 3), '#FFFFFF', 0.6),
        }) + laces([16, 23], '#4F2A1E', 7),
      ),
    accessory: { body: bowTie() },
  },
  garden: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', blush: '#CF6A4C' },
      // plaited close to the head and tied at the crown
      behind: nape(CURLS, 84, 150),
      front:
        closeSides(CURLS) +
        bun(0, -13, 23, CURLS, 0.5) +
        clay(curve(points('-72,76 -74,44 -46,12 0,0 46,12 74,44 72,76 40,62 0,58 -40,62')), ramp(CURLS).dark) +
        [-58, -39, -20, 0, 20, 39, 58]
          .map((x) => braid(`${x * 1.1},${62 + Math.abs(x) * 0.2} ${x},34 ${x * 0.6},12 ${x * 0.2},-2`, CURLS, 11, 8))
          .join('') +
        clay(oval(0, 3, 19, 7), '#5DAA6E', { depth: 3 }),
    },
    clothes: {
      bottom: trousers('#2A6B58', { ease: [5, 9, 13], foot: 962 }),
      body:
        bodice({
          neck: OPEN,
          colour: '#FFF3E4',
          side: '62,308 58,350 52,390 48,426 50,456 0,460',
          inside: [
            [-26, 350],
            [20, 364],
            [-8, 392],
            [28, 410],
            [-30, 424],
            [2, 436],
          ]
            .map(([x, y], i) => bloom(x, y, 10, ['#FF9DB6', '#FFB38A', '#A98BE8'][i % 3]))
            .join(''),
        }) +
        pair((side) => clay(curve(sided('0,330! 14,300 30,266 44,272 40,306 18,346', side)), '#FFF9EF', { depth: 3 })),
      over:
        pair(
          (side) =>
            clay(curve(sided(JACKET, side)), '#34806A', {
              depth: 11,
              inside:
                brush(sided('50,300 58,360 50,420', side), 14, '#5FB598', 0.45) +
                brush(sided('70,416 46,428 30,424', side), 6, '#174A3C', 0.45),
            }) +
            clay(curve(sided('33,266 52,272 68,304 50,340 24,420! 12,392 20,330 28,296', side)), '#1F5A49', {
              depth: 5,
            }),
        ) + buttons(42, [440], '#FFC53D', 5),
      sleeve: sleeve('#34806A', { to: 0.95, loose: 6, cuff: '#FFF3E4' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#1F4A40', {
          top: 10,
          toe: 0.97,
          sole: '#12332C',
          thick: 6,
          inside: line('M-22 34Q0 25 22 34', '#12332C', 7) + fill(oval(-8, 46, 6, 3), '#FFFFFF', 0.5),
        }) + clay(box(-7, 25, 14, 8, 3), '#FFC53D', { depth: 2 }),
      ),
    accessory: { body: garland() },
  },
  summer: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', blush: '#CF6A4C' },
      behind: nape(CURLS, 84, 150),
      front:
        closeSides(CURLS) +
        clay(
          curve(points('-78,82 -98,70 -98,20 -66,-26 0,-42 66,-26 98,20 98,70 78,82 62,64 0,58 -62,64')),
          ramp(CURLS).dark,
        ) +
        cloud(),
    },
    clothes: {
      bottom: trousers('#5F8CC2', { ease: [5, 9, 13], foot: 950, hem: '#9DBFE3' }),
      body:
        bodice({ neck: OPEN, colour: '#FFFDF8', side: '74,290 79,314 72,356 68,420 68,500 70,532 0,540' }) +
        clay(sym(points('0,404! 24,352 34,300 44,286 58,284! 66,320 68,370 66,430 68,506 36,512 0,528!')), '#D99A5A', {
          depth: 8,
          inside: brush(points('-60,452 -40,460 -20,456'), 5, '#8F5526', 0.4),
        }) +
        pair(
          (side) =>
            clay(curve(sided('0,330! 14,300 30,266 45,272 42,306 18,346', side)), '#FFFFFF', { depth: 4 }) +
            clay(curve(sided('28,474! 56,470! 57,480 30,485', side)), '#B97638', { depth: 2 }),
        ) +
        buttons(0, [420, 446, 472, 498], '#7A4A22', 4),
      sleeve: sleeve('#FFFDF8', { to: 0.62, loose: 8, cuff: '#FFFFFF' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#D99A5A', {
          top: 20,
          toe: 0.98,
          sole: '#FFF3DF',
          thick: 8,
          inside: line('M-16 30Q0 22 16 30', '#A9653A', 4),
        }),
      ),
    accessory: { body: oranges() },
  },
};
