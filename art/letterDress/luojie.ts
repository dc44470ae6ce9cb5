/** 罗姐, photographer: from behind the camera to her own exhibition. */
import { at, box, brush, clay, clip, curve, fill, line, oval, type Point, pair, ramp, sample, soft } from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, buttons, flared, NECK, seam, sided, sleeve } from './clothParts';
import { bun, locks, nape, scalp } from './hairParts';
import { laces, shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'turned';
const { boot, onFoot, trousers } = standing(STANCE);

export const luojie: Character = {
  skin: skinOf('#E6A87C'),
  iris: '#6E8A5A',
  lips: '#C96A5E',
  full: 0.9,
  face: [81, 68, 53, 23, 252],
  eyes: [0.94, 0.9, 1],
  nose: 'long',
  brows: 'round',
  browColour: '#3A2B38',
  marks: fill(oval(-52, 188, 2.3), '#6A3434', 0.9),
  ...bearing.luojie,
  stance: STANCE,
  tilt: -5,
  arms: ['hip', undefined],
};

const RAVEN = '#453B52';
const SILVER = '#E9E3EE';

/** The camera that has seen everything and kept a secret. */
const camera = () =>
  brush(points('-36,276 -44,340 -34,398'), 8, '#7A4A36', 1, { w0: 1, w1: 1 }) +
  brush(points('36,276 46,340 36,398'), 8, '#7A4A36', 1, { w0: 1, w1: 1 }) +
  at(
    0,
    414,
    clay(box(-18, -40, 36, 20, 6), '#5A5166', { depth: 3 }) +
      clay(box(-46, -28, 92, 58, 12), '#4A4258', { depth: 6, inside: fill('M-60 -10H60V14H-60Z', '#6E4A3E') }) +
      clay(oval(0, 2, 26), '#C9C2D2', { depth: 4 }) +
      clay(oval(0, 2, 20), '#3A3348', { depth: 4 }) +
      fill(oval(0, 2, 13), '#3F6FA8') +
      fill(oval(-5, -4, 5, 4), '#FFFFFF', 0.9) +
      fill(oval(5, 8, 2.6), '#B9E3FF', 0.9) +
      clay(oval(32, -20, 5), '#F0476B', { depth: 2 }),
  );

const glasses = () =>
  pair((side) => {
    const lens = curve(sided('8,142! 16,128 46,122 78,118 76,146 64,172 38,178 16,168', side));
    return (
      fill(lens, '#FFB38A', 0.16) +
      at(1, 3, line(lens, '#7A2030', 7, 0.25)) +
      line(lens, '#B3202F', 8) +
      at(-0.7, -1.2, line(lens, '#EF4A4F', 4.6)) +
      brush(sided('76,136 86,138 94,146', side), 6, '#B3202F', 1, { w0: 1, w1: 0.8 })
    );
  }) + brush(points('-9,146 0,140 9,146'), 6, '#D63A40', 1, { w0: 1, w1: 1 });

const pocket = (x: number, y: number, w: number, h: number, colour: string) =>
  at(
    x,
    y,
    clay(box(-w / 2, -h / 2, w, h, 6), colour, { depth: 4 }) +
      clay(box(-w / 2 - 1, -h / 2 - 2, w + 2, h * 0.36, 5), ramp(colour).light, { depth: 2.4 }) +
      fill(oval(0, -h / 2 + h * 0.2, 2.4), '#6A5A3C'),
  );

/** Blades that close round a dark middle. */
const aperture = (r: number) => {
  const on = (angle: number, reach: number): Point => {
    const a = (angle * Math.PI) / 180;
    return [Math.cos(a) * r * reach, Math.sin(a) * r * reach, true];
  };
  return (
    fill(oval(0, 0, r * 1.06), '#FFF3DF') +
    clip(
      oval(0, 0, r),
      Array.from({ length: 8 }, (_, i) =>
        clay(
          curve([on(i * 45, 0.4), on(i * 45 + 45, 0.4), on(i * 45 + 100, 1.5), on(i * 45 + 50, 1.5)]),
          ['#E8553F', '#FF8F5A', '#FFC53D', '#F0637A'][i % 4],
          { depth: 6 },
        ),
      ).join(''),
    ) +
    fill(oval(-r * 0.1, -r * 0.12, r * 0.07), '#FFFFFF', 0.8)
  );
};

/** A collar like the blades of a lens. */
const apertureCollar = () =>
  at(
    0,
    316,
    Array.from({ length: 8 }, (_, i) =>
      at(
        0,
        0,
        clay(curve(points('0,-34! 26,-28 32,-6! 14,-8')), i % 2 ? '#FFC53D' : '#F0A92C', { depth: 4 }),
        1,
        i * 45,
      ),
    ).join('') +
      clay(oval(0, 0, 15), '#3F6FA8', { depth: 5 }) +
      fill(oval(-4, -5, 4), '#FFFFFF', 0.9),
  ) + pair((side) => brush(sided('18,290 28,276 30,264', side), 5, '#F0A92C', 1, { w0: 1, w1: 1 }));

/** The film of all her good pictures, worn as a scarf. */
const filmScarf = () => {
  const band = (path: string) => {
    const middle = points(path);
    const holes = sample(middle, 22).flatMap(([x, y]) =>
      [-11, 11].map((d) => fill(box(x + d - 2.2, y - 3, 4.4, 6, 1.4), '#FFE9C8')),
    );
    const frames = sample(middle, 8, 0.06, 0.94).map(([x, y], i) =>
      fill(box(x - 6.5, y - 10, 13, 20, 2), ['#FF8F5A', '#FFC53D', '#F0637A', '#7FC4F5'][i % 4]),
    );
    return brush(middle, 31, '#3A3048', 1, { w0: 1, w1: 1, count: 24 }) + holes.join('') + frames.join('');
  };
  return (
    band('-36,276 -44,340 -36,420 -50,520') + band('36,276 30,330 46,400 34,470') + band('-40,284 -18,304 8,306 38,282')
  );
};

export const luojieLooks: Record<'before' | 'exhibition' | 'aperture' | 'cobalt', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'cool',
        brows: 'tired',
        mouth: 'doubtful',
        marks: pair((side) => soft(curve(sided('18,172 38,181 58,172 38,189', side)), '#8A4A6A', 0.36, 3)),
      },
      behind: nape(RAVEN, 94, 206),
      front:
        locks(
          ['20,0 44,-30 80,-36 104,-6|40,14 56,0 76,-4 104,-6', '34,4 70,-14 100,2 108,40|40,16 66,8 84,16 108,40'],
          RAVEN,
          0.3,
        ) +
        scalp(RAVEN, { part: [-24, 54], high: 0.97, gloss: 0.3 }) +
        locks(['-24,54 -6,40 10,20 30,4|-18,58 10,54 34,34 30,4'], SILVER, 0.6, 3) +
        locks(
          [
            '-24,54 -50,72 -66,104 -72,148|-32,40 -66,60 -86,100 -72,148',
            '78,92 88,126 84,160 96,196|88,92 100,126 98,164 96,196',
          ],
          RAVEN,
          0.3,
          4,
        ) +
        locks(['-22,54 -32,78 -36,104 -30,134|-30,50 -44,78 -48,108 -30,134'], SILVER, 0.5, 3) +
        clay(box(30, -8, 22, 15, 6), '#F0637A', { depth: 3 }),
    },
    clothes: {
      bottom:
        trousers('#8A7F68', { ease: [7, 11, 14], foot: 930 }) +
        pair((side) => pocket(side < 0 ? -54 : 66, 690, 36, 50, '#95896F')),
      body:
        bodice({ neck: NECK.high, colour: '#57505F', side: '62,308 58,350 52,390 48,426 52,470 0,476' }) +
        pair(
          (side) =>
            clay(
              curve(sided('26,272! 50,278 62,298 62,350 60,420 68,500 66,546 34,550 16,546! 18,440 20,350', side)),
              '#B5A27A',
              {
                depth: 10,
                inside: seam(side < 0 ? '-24,280 -25,440 -22,540' : '24,280 25,440 22,540', '#7F6E4A', 2),
              },
            ) +
            pocket(side * 42, 344, 30, 34, '#A8956C') +
            pocket(side * 42, 432, 36, 44, '#A8956C') +
            pocket(side * 44, 508, 40, 46, '#A8956C'),
        ) +
        at(-44, 324, clay(box(-4, -26, 8, 30, 3), '#FF7A9C', { depth: 2 }), 1, -8) +
        at(
          50,
          404,
          clay(box(-11, -20, 22, 26, 3), '#4A4258', { depth: 2 }) + fill(box(-7, -16, 14, 10, 1), '#FFC53D'),
          1,
          9,
        ),
      sleeve: sleeve('#57505F', { to: 0.76, loose: 4, cuff: '#6A6274' }),
    },
    shoes: (side) =>
      boot(side, '#9A6B42', {
        top: 36,
        wide: 17,
        cuff: '#C9B892',
        sole: '#4F4238',
        thick: 12,
        inside: soft(oval(8, 46, 18, 9), '#6A5540', 0.7, 4) + laces([-16, -4, 8, 20], '#E9D9B8', 8),
      }),
    accessory: { body: camera() },
  },
  exhibition: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'wing',
        lid: '#B98A6A',
        liner: { width: 4, wing: [6, 5] },
        blush: '#E8735F',
        lips: '#D3202F',
      },
      behind: nape(RAVEN, 104, 214),
      front:
        locks(['-62,80 -88,120 -92,180 -66,214|-84,70 -112,120 -112,180 -66,214'], RAVEN, 1, 6) +
        scalp(RAVEN, { part: [-46, 62], high: 1.02, gloss: 1 }) +
        // one side long and sharp, with the streak that she used to hide
        locks(
          [
            '-46,62 20,60 70,96 84,150 80,220 74,278|-36,14 60,10 112,70 120,150 116,220 74,278',
            '-46,62 0,66 44,82 74,116 84,160 82,206|-42,46 30,44 80,76 98,120 102,170 82,206',
          ],
          RAVEN,
          1,
          7,
        ) +
        locks(['-46,62 -6,52 40,62 78,100 90,160 82,236|-44,52 6,36 58,46 92,88 104,160 82,236'], SILVER, 1, 4) +
        pair((side) =>
          side < 0
            ? line('M-93 182V206', '#E2A21C', 3) +
              clay(box(-106, 206, 26, 34, 3), '#FFC53D', { depth: 3 }) +
              fill(box(-100, 212, 14, 22, 1), '#FFF6E8')
            : '',
        ),
    },
    clothes: {
      bottom: trousers('#4A4060', { ease: [3, 6, 24], foot: 972 }),
      body:
        bodice({ neck: NECK.deepVee, colour: '#3F3650', side: '60,308 56,350 50,390 46,426 50,446 0,450' }) +
        // the right half ends at the waist, the left one sweeps down to the knee
        clay(
          curve(points('34,270 56,280 66,302 62,350 54,400 50,432 56,470! 20,462 -8,440! 10,400 24,340')),
          '#FFFDF8',
          { depth: 9 },
        ) +
        clay(
          curve(
            points(
              '-34,270 -56,280 -66,302 -62,350 -54,400 -52,436 -76,520 -98,620 -112,724! -70,700 -30,640 10,548 36,452! 12,420 -8,380 -24,330',
            ),
          ),
          '#FFFDF8',
          {
            depth: 12,
            inside:
              brush(points('-40,450 -66,560 -96,700'), 11, '#D9B9C6', 0.5) +
              brush(points('-10,450 -34,550 -62,670'), 9, '#D9B9C6', 0.45) +
              brush(points('14,450 2,510 -22,590'), 7, '#D9B9C6', 0.45),
          },
        ) +
        clay(
          curve(points('-36,268 -52,276 -64,306 -44,318 -52,334 -8,412! 34,450! 8,400 -18,330 -28,292')),
          '#3F3650',
          { depth: 5 },
        ) +
        clay(curve(points('36,268 50,274 58,300 44,314 50,326 14,400! 22,340 30,296')), '#FFF3E8', { depth: 4 }) +
        buttons(30, [444], '#E2A21C', 7),
      sleeve: sleeve('#FFFDF8', { to: 0.95, loose: 6, cuff: '#3F3650' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#D3202F', {
          top: 16,
          toe: 0.9,
          sole: '#8A1424',
          thick: 6,
          inside: fill(oval(-7, 40, 4, 8), '#FFFFFF', 0.6),
        }),
      ),
    accessory: { head: glasses() },
  },
  aperture: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'wing',
        lid: '#8E86A8',
        liner: { width: 4, wing: [5, 5] },
        blush: '#E8735F',
        lips: '#A92345',
      },
      behind: '',
      front:
        bun(14, -24, 48, RAVEN, 1) +
        locks(['-30,-20 -10,-60 30,-74 58,-50|-20,0 6,-36 34,-48 58,-50'], SILVER, 1, 5) +
        scalp(RAVEN, { part: [-30, 56], high: 1, gloss: 1 }) +
        locks(['-30,56 -10,40 4,20 10,-4|-24,62 10,54 26,26 10,-4'], SILVER, 1, 4) +
        locks(['80,110 90,150 84,190 92,230|90,104 102,150 96,194 92,230'], RAVEN, 1, 3),
    },
    clothes: {
      bottom: flared('#4A3F5C', {
        foot: 900,
        hem: 112,
        waves: 4,
        sag: 16,
        drop: 6,
        gleam: 0.16,
        print: at(0, 914, aperture(158)),
      }),
      body: bodice({ neck: '0,330 22,322 42,300 52,282 58,288', colour: '#4A3F5C' }) + belt('#E8553F', 424, 16, 46),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#E8553F', { top: 20, toe: 0.9, sole: '#8A2424', thick: 6 }) +
          brush(points('-13,6 0,14 13,6'), 4.6, '#E8553F', 1, { w0: 1, w1: 1 }),
      ),
    accessory: { body: apertureCollar() },
  },
  cobalt: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'soft',
        lid: '#6FA0F0',
        blush: '#E8735F',
        lips: '#E8553F',
      },
      behind: nape(SILVER, 88, 184),
      front:
        scalp(SILVER, { part: [44, 62], high: 1.02, gloss: 0.9, ear: 146, wide: 0.98 }) +
        locks(
          [
            '44,62 0,56 -48,74 -84,112|30,6 -40,2 -100,52 -84,112',
            '44,62 -2,66 -42,76 -76,102|36,34 -30,40 -80,66 -76,102',
            '44,62 14,66 -10,74 -34,92|40,46 -4,50 -38,66 -34,92',
            '46,60 70,78 84,104 86,142|50,30 88,58 100,100 86,142',
          ],
          SILVER,
          1,
          6,
        ),
    },
    clothes: {
      behind: clay(
        curve(
          points(
            '-58,284! 0,270 58,284! 110,420 140,600 150,800 120,842 60,852 0,836 -60,852 -120,842 -150,800 -140,600 -110,420',
          ),
        ),
        '#2A55C0',
        {
          depth: 14,
          inside: [
            [-40, -90],
            [0, 0],
            [40, 90],
          ]
            .map(([x, f]) =>
              brush(
                [
                  [x, 290],
                  [(x + f) / 2 + 6, 560],
                  [f, 850],
                ],
                18,
                '#16357F',
                0.5,
              ),
            )
            .join(''),
        },
      ),
      bottom: trousers('#3D6DE0', { ease: [4, 10, 30], foot: 968 }),
      body:
        bodice({ neck: NECK.deepVee, colour: '#3D6DE0' }) +
        pair((side) =>
          clay(curve(sided('20,382 34,310 40,270 60,282 66,310 44,372 18,424', side)), '#5F8CF5', {
            depth: 7,
            inside: brush(sided('46,290 44,340 26,400', side), 6, '#1F45A8', 0.4),
          }),
        ) +
        belt('#FFC53D', 424, 22, 46) +
        clay(oval(0, 434, 15), '#FF8F5A', { depth: 4 }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#FFC53D', {
          top: 18,
          toe: 0.92,
          sole: '#C98A1E',
          thick: 8,
          inside: fill(oval(-7, 42, 5, 8), '#FFFFFF', 0.6),
        }),
      ),
    accessory: { body: filmScarf() },
  },
};
