/** 米粒, intern: from six coffees to her first launch party. */
import { at, box, brush, clay, clip, curve, fill, line, oval, pair, ramp, soft, star, sym } from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, buttons, flared, NECK, puffed, scattered, sided, sleeve } from './clothParts';
import { bun, fringe, locks, nape, scalp } from './hairParts';
import { laces, shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'shy';
const { onFoot, sock, trousers } = standing(STANCE);

export const mili: Character = {
  skin: skinOf('#FFDCCB'),
  iris: '#5A4FA8',
  lips: '#F08C93',
  face: [83, 70, 42, 14, 241],
  eyes: [1.1, 1, -1],
  nose: 'button',
  brows: 'plain',
  browColour: '#4B3557',
  ...bearing.mili,
  stance: STANCE,
  tilt: 5,
  arms: [undefined, 'hold'],
};

const PLUM = '#574067';
const NIGHT = '#3E4FA3';

/** Round glasses that are too large for her. */
const glasses = (rim: string) =>
  pair((side) => {
    const lens = oval(side * 41, 156, 34, 32);
    return (
      fill(lens, '#E6F4FF', 0.16) +
      clip(
        lens,
        fill(`M${side * 41 - 18} 192L${side * 41 + 4} 118L${side * 41 + 16} 118L${side * 41 - 6} 192Z`, '#FFFFFF', 0.2),
      ) +
      at(1, 3, line(lens, '#8A3F4E', 5, 0.25)) +
      line(lens, ramp(rim).dark, 5.6) +
      at(-0.6, -1, line(lens, ramp(rim).base, 3.2)) +
      brush(sided('74,146 84,143 93,148', side), 5, ramp(rim).dark, 1, { w0: 1, w1: 0.8 })
    );
  }) + brush(points('-8,150 0,145 8,150'), 5, ramp(rim).dark, 1, { w0: 1, w1: 1 });

const cup = (x: number, y: number, colour: string, turn = 0) =>
  at(
    x,
    y,
    clay(curve(points('-14,-38! 14,-38! 10,2 0,4 -10,2')), '#FFFBF2', {
      depth: 4,
      inside: fill('M-20 -26H20V-10H-20Z', colour),
    }) + clay(box(-16, -44, 32, 9, 4), '#6B4A44', { depth: 2 }),
    1,
    turn,
  );

/** Six cups in a tower on one small tray. */
const coffees = () =>
  at(
    0,
    -16,
    clay(curve(points('-50,0 50,0 46,12 0,16 -46,12')), '#C99A6B', { depth: 4 }) +
      cup(-31, 1, '#3CC7B8') +
      cup(0, 3, '#FF7A9C') +
      cup(31, 1, '#FFC53D') +
      cup(-16, -42, '#B79CED', -4) +
      cup(17, -41, '#FF8F6B', 5) +
      cup(3, -86, '#6E9BE0', 9) +
      brush(points('6,-136 -2,-148 8,-160 0,-174'), 5, '#FFFFFF', 0.75),
  );

/** A clutch like a falling star. */
const starBag = () =>
  at(
    0,
    34,
    brush(points('-2,-38 -16,-10 -14,14'), 2.6, '#E2A21C', 1, { w0: 1, w1: 1 }) +
      brush(points('2,-38 18,-10 16,14'), 2.6, '#E2A21C', 1, { w0: 1, w1: 1 }) +
      clay(star(0, 30, 50), '#FFC93F', {
        depth: 9,
        inside:
          scattered('-14,14,4 16,26,5 -4,44,4 8,4,3 -24,28,3 26,44,3', '#FFF6D0') +
          line('M-40 18Q0 34 40 18', '#E08A1C', 2.6, 0.7),
      }) +
      clay(oval(0, 27, 6.5), '#FFFDF6', { depth: 2 }) +
      fill(oval(-14, 8, 7, 3), '#FFFFFF', 0.9, 'transform="rotate(-35 -14 8)"'),
  );

/** The microphone with which she reads out the winner. */
const microphone = () =>
  clay(curve(points('-9,-28! 9,-28! 6,54! -6,54!')), '#F0476B', { depth: 4 }) +
  clay(box(-14, -38, 28, 14, 5), '#FFC93F', { depth: 3 }) +
  clay(oval(0, -60, 25, 27), '#C9C2DA', {
    depth: 7,
    inside: line('M-30 -74H30M-30 -62H30M-30 -50H30M-14 -90V-30M0 -90V-30M14 -90V-30', '#8E86A8', 2.4, 0.7),
  }) +
  fill(oval(-9, -70, 6, 4), '#FFFFFF', 0.9);

/** Confetti for everybody who stayed up late. */
const popper = () =>
  at(
    0,
    -8,
    clay(curve(points('-25,-44! 25,-44! 5,46 -5,46')), '#8C7BE0', {
      depth: 6,
      inside: line('M-40 -20L40 -36M-40 2L40 -14M-40 24L40 8', '#FFE36B', 8),
    }) +
      clay(oval(0, -44, 26, 8), '#FFC93F', { depth: 3 }) +
      [
        [-52, -104, 20, 0],
        [-28, -130, 60, 1],
        [2, -112, 10, 2],
        [26, -140, -30, 3],
        [50, -104, 40, 0],
        [-8, -84, 70, 1],
        [22, -88, -20, 2],
        [-36, -82, -50, 3],
        [62, -132, 10, 1],
        [-64, -140, -10, 2],
      ]
        .map(([x, y, turn, c]) =>
          at(
            x,
            y,
            clay(box(-7, -4, 14, 8, 2), ['#FF7A9C', '#FFC93F', '#3CC7B8', '#7FB8F5'][c], { depth: 1.6 }),
            1,
            turn,
          ),
        )
        .join('') +
      brush(points('-14,-50 -26,-78 -10,-96 -22,-122'), 5, '#FF7A9C') +
      brush(points('12,-50 30,-70 16,-96 40,-120'), 5, '#3CC7B8'),
  );

export const miliLooks: Record<'before' | 'party' | 'headline' | 'silver', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'surprised',
        brows: 'worried',
        mouth: 'wobbly',
        marks: '',
      },
      behind: nape('#6E5A66', 92, 210),
      front:
        [
          [-34, -26, -34, '#FFC53D'],
          [36, -30, 30, '#3CC7B8'],
          [10, -52, 6, '#FF7A9C'],
        ]
          .map(([x, y, turn, colour]) =>
            at(
              x as number,
              y as number,
              clay('M-4 -40H4V30H-4Z', colour as string, { depth: 2 }) +
                fill('M-4 -40L0 -52L4 -40Z', '#FFE3C2') +
                fill('M-1.6 -47L0 -52L1.6 -47Z', '#4B3540'),
              1,
              turn as number,
            ),
          )
          .join('') +
        bun(2, -16, 40, '#6E5A66', 0.35) +
        scalp('#6E5A66', { part: [14, 54], gloss: 0.35 }) +
        locks(
          [
            '20,52 -14,70 -40,100 -50,142|4,38 -44,56 -70,96 -50,142',
            '70,86 84,116 80,150 94,186|82,88 98,118 96,154 94,186',
            '-84,110 -92,150 -84,186 -100,222|-94,106 -108,150 -102,190 -100,222',
          ],
          '#6E5A66',
          0.3,
          4,
        ) +
        // ink from the printer that only she can mend
        soft(curve(points('-8,172 6,168 14,178 6,188 -8,186')), '#3A3F8F', 0.85, 1) +
        fill(oval(20, 184, 2.6), '#3A3F8F', 0.8) +
        brush(points('44,196 56,190 66,192'), 4, '#3A3F8F', 0.7) +
        glasses('#7C6A72'),
    },
    clothes: {
      bottom: trousers('#A79A8C', { ease: [6, 10, 16], foot: 930, hem: '#978A7C' }),
      body:
        clay(sym(points('0,306 22,296 38,272 58,280 74,304 76,380 80,470 84,548 50,562 20,540 0,546')), '#E3E8EE', {
          depth: 10,
          inside:
            line(
              'M-70 330L-60 548M-44 310L-38 556M44 310L38 556M70 330L60 548M-18 320V540M18 320V540',
              '#B9C7DC',
              3,
              0.8,
            ) +
            soft(curve(points('22,440 48,434 58,456 44,476 24,466')), '#3A3F8F', 0.7, 1.4) +
            soft(curve(points('-60,486 -36,480 -30,500 -52,512')), '#8A5A3C', 0.55, 2) +
            brush(points('2,320 6,420 -2,546'), 4, '#93A3BC', 0.7, { w0: 1, w1: 1 }),
        }) +
        buttons(0, [350, 398, 446, 500], '#8E97A5', 4) +
        pair((side) =>
          clay(
            curve(
              sided(
                side < 0 ? '2,312! 18,296 34,268 46,274 44,306 26,332' : '2,318! 18,300 34,268 46,274 50,314 30,342',
                side,
              ),
            ),
            '#F3F6FA',
            { depth: 3 },
          ),
        ),
      over:
        brush(points('-28,282 -30,350 -14,418'), 4.4, '#FF7A9C', 1, { w0: 1, w1: 1 }) +
        brush(points('28,282 16,350 -10,418'), 4.4, '#FF7A9C', 1, { w0: 1, w1: 1 }) +
        at(
          -12,
          440,
          clay(box(-20, -24, 40, 50, 6), '#FFFDF6', { depth: 3 }) +
            fill(oval(0, -6, 9), '#F2C9B8') +
            line('M-11 12H11M-8 18H8', '#B9AFC4', 2.6),
          1,
          5,
        ),
      sleeve: sleeve('#E3E8EE', { to: 0.86, loose: 9, cuff: '#F3F6FA' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        side < 0
          ? shoe('#7A4E44', { top: 12, inside: line('M-12 26H12', '#5A342E', 5) })
          : shoe('#3F4A63', { top: 12, inside: fill(oval(0, 26, 7, 4), '#E5C46A') }),
      ),
    accessory: { held: coffees() },
  },
  party: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'wing',
        lid: '#8C7BE0',
        glitter: 26,
        liner: { width: 3.6, wing: [5, 4] },
        blush: '#FF8FA6',
        lips: '#F0476B',
      },
      behind: nape(PLUM, 112, 248),
      front:
        pair((side) => bun(side * 62, 6, 32, PLUM, 1)) +
        locks(
          [
            '80,100 92,150 92,200 70,244|94,92 116,150 122,206 70,244',
            '92,130 104,176 108,214 92,250|100,130 122,176 128,216 92,250',
          ],
          PLUM,
          1,
          6,
        ) +
        locks(
          [
            '80,100 92,150 92,200 70,244|94,92 116,150 122,206 70,244',
            '92,130 104,176 108,214 92,250|100,130 122,176 128,216 92,250',
          ],
          PLUM,
          1,
          6,
          -1,
        ) +
        scalp(PLUM, { part: [0, 46], gloss: 1 }) +
        fringe(
          [
            [-82, -44, 118],
            [44, 82, 118],
            [-56, -18, 112],
            [18, 56, 112],
            [-20, 20, 110],
          ],
          PLUM,
          1,
        ) +
        pair(
          (side) =>
            clay(star(side * 62, 34, 13), '#FFC93F', { depth: 3 }) +
            clay(star(side * 86, 58, 8), '#FFF3C4', { depth: 2 }),
        ) +
        glasses('#F0B73A'),
    },
    clothes: {
      bottom: trousers(NIGHT, {
        ease: [4, 6, 30],
        foot: 974,
        inside:
          scattered(
            '-44,560,9 24,540,7 58,600,10 -18,610,6 -36,690,11 36,700,8 -10,740,7 60,760,10 -50,800,8 -18,850,11 30,860,8 62,900,11 -44,920,9 -8,945,7 34,950,7 -26,500,6 44,500,6',
            '#FFD45E',
          ) + scattered('-6,650,4 50,660,4 -28,770,4 44,810,4 -52,870,4 76,850,4 14,590,4 -60,620,4', '#FFFFFF'),
      }),
      body:
        bodice({
          neck: NECK.heart,
          colour: NIGHT,
          inside:
            scattered('-34,352,7 30,346,6 0,372,8 -30,400,6 36,396,7 6,418,5', '#FFD45E') +
            scattered('-12,346,3 18,394,3 -44,380,3 -14,398,3', '#FFFFFF'),
        }) +
        clay(sym(points('0,334! 14,318 32,312 50,316 60,324 60,334 48,326 32,323 16,330 0,346!')), '#FFC93F', {
          depth: 3,
        }) +
        belt('#FFC93F', 426, 18) +
        clay(star(0, 433, 15), '#FFF3C4', { depth: 3.4 }),
      over: pair((side) => brush(sided('40,320 42,296 43,277', side), 6, '#FFC93F', 1, { w0: 1, w1: 1 })),
      sleeve: puffed('#7F8EDB', { band: '#FFC93F', size: 1.05 }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#FFC93F', { top: 12, thick: 18, sole: '#FFF3C4', inside: scattered('-8,34,4 8,42,4 6,26,3', '#FFFFFF') }),
      ),
    accessory: { held: starBag() },
  },
  headline: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', lashes: 'doll', lid: '#FF9F86', blush: '#FF8F7C', lips: '#F2555A' },
      behind: locks(
        [
          '-20,-10 -70,-40 -120,20 -108,100 -136,180 -104,250|-4,0 -60,-84 -166,0 -156,110 -178,200 -104,250',
          '-60,-30 -124,0 -132,90 -116,160 -150,226|-80,-44 -154,0 -160,100 -148,170 -150,226',
        ],
        PLUM,
        1,
        9,
      ),
      front:
        scalp(PLUM, { part: [26, 52], gloss: 1 }) +
        locks(
          [
            '26,52 -10,72 -46,100 -66,148|16,36 -40,54 -76,92 -66,148',
            '82,112 92,150 84,190 94,226|92,108 104,150 98,192 94,226',
          ],
          PLUM,
          1,
          4,
        ) +
        // a bow folded from her first printed page
        at(
          -34,
          -4,
          pair((s) =>
            clay(curve(sided('2,0 22,-30 58,-36 66,-4 56,26 22,20', s)), '#FFFBF0', {
              depth: 6,
              inside: line(
                `M${s * 18} -16L${s * 54} -22M${s * 16} -6L${s * 58} -10M${s * 16} 4L${s * 58} 2M${s * 20} 13L${s * 52} 14`,
                '#8E86A0',
                3,
                0.7,
              ),
            }),
          ) + clay(box(-10, -12, 20, 25, 7), '#F2555A', { depth: 4 }),
          1,
          -12,
        ) +
        glasses('#F2555A'),
    },
    clothes: {
      bottom: [0, 1, 2]
        .map((i) =>
          flared(['#F2555A', '#FF7A6B', '#FF9F86'][i], {
            foot: 690 - i * 72,
            hem: 132 - i * 20,
            waves: 7,
            drop: 10,
            sag: 18,
          }),
        )
        .join(''),
      body:
        bodice({
          neck: NECK.straight,
          colour: '#FFFBF0',
          inside: [344, 356, 368, 380, 392, 404, 416]
            .map((y, i) =>
              line(`M${-40 + (i % 3) * 5} ${y}H${-6 - (i % 2) * 6}M6 ${y}H${40 - (i % 3) * 7}`, '#8E86A0', 3, 0.65),
            )
            .join(''),
        }) +
        belt('#4B3557', 424, 18) +
        at(
          0,
          434,
          pair((s) => clay(curve(sided('2,0 20,-16 44,-14 44,14 20,14', s)), '#4B3557', { depth: 4 })) +
            clay(box(-8, -9, 16, 18, 5), '#6A4F7A', { depth: 3 }),
        ),
      over: pair((side) => brush(sided('40,322 42,296 43,277', side), 7, '#4B3557', 1, { w0: 1, w1: 1 })),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#F2555A', { top: 20, toe: 0.94, thick: 12, sole: '#FFFBF0' }) +
          brush(points('-14,6 0,15 14,6'), 5, '#F2555A', 1, { w0: 1, w1: 1 }) +
          fill(star(0, 38, 7), '#FFFBF0'),
      ),
    accessory: { held: microphone() },
  },
  silver: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'wing',
        lid: '#9FB8F0',
        glitter: 24,
        liner: { width: 3.6, wing: [5, 5] },
        blush: '#FF9DB6',
        lips: '#E0559A',
      },
      behind:
        nape(PLUM, 108, 236) +
        pair((s) => locks(['70,130 112,180 104,240 128,290 96,336|50,140 70,200 66,260 80,310 96,336'], PLUM, 1, 8, s)),
      front:
        scalp(PLUM, { part: [-48, 64], high: 1.03, gloss: 1 }) +
        locks(
          [
            '-48,64 10,66 60,96 84,140 76,190 96,236|-40,20 60,20 108,84 112,150 102,200 96,236',
            '-50,66 -72,98 -84,140 -74,190 -92,236|-64,50 -96,92 -108,142 -98,194 -92,236',
          ],
          PLUM,
          1,
          6,
        ) +
        [
          [-6, 32],
          [22, 36],
          [48, 50],
          [70, 74],
        ]
          .map(([x, y], i) => clay(star(x, y, 12 - i * 1.4), '#E9EEFA', { depth: 3 }))
          .join('') +
        glasses('#A9B4DC'),
    },
    clothes: {
      bottom: trousers('#C3CCE9', {
        foot: 660,
        ease: [4, 6, 12],
        hem: '#A9B4DC',
        inside: scattered('-44,520,5 40,540,6 -50,600,6 54,610,5 -26,560,4 20,500,4', '#FFFFFF'),
      }),
      body: bodice({ neck: NECK.vee, colour: '#8C7BE0' }) + fill(star(0, 386, 13), '#FFE36B'),
      over:
        pair(
          (side) =>
            clay(
              curve(
                sided('34,268 54,278 68,302 62,350 56,400 60,440 70,486 66,502 32,506! 26,470 28,420 20,350', side),
              ),
              '#D5DCF3',
              { depth: 10, inside: scattered('40,440,4 54,470,5 50,380,4 -40,440,4 -54,470,5 -50,380,4', '#FFFFFF') },
            ) +
            clay(curve(sided('33,268 48,274 60,302 48,316 52,324 26,410! 14,380 24,320', side)), '#8FA0D8', {
              depth: 4,
            }),
        ) + buttons(27, [430], '#FFC93F', 5),
      sleeve: sleeve('#D5DCF3', { to: 0.76, loose: 6, cuff: '#8FA0D8' }),
    },
    shoes: (side) =>
      sock(side, '#8C7BE0', 70, ['#FFE36B']) +
      onFoot(side, shoe('#E3E8F7', { top: 4, thick: 18, sole: '#8FA0D8' }) + laces([14, 22], '#8C7BE0', 8)),
    accessory: { held: popper() },
  },
};
