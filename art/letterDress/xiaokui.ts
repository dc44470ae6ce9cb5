/** 小葵, assistant with three phones: a day off at the roller disco. */
import { at, bow, box, brush, clay, curve, fill, heart, line, oval, pair, ramp, soft, star } from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, buttons, flared, lapel, NECK, scattered, sided, sleeve } from './clothParts';
import { braid, bun, curlsAt, nape, scalp } from './hairParts';
import { shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'relaxed';
const { onFoot, skate, sock, trousers } = standing(STANCE);

export const xiaokui: Character = {
  skin: skinOf('#9C6140'),
  iris: '#8A4F1E',
  lips: '#B95A58',
  face: [86, 81, 56, 23, 242],
  eyes: [1.02, 0.98, 1],
  nose: 'broad',
  brows: 'round',
  browColour: '#2E1C22',
  ...bearing.xiaokui,
  stance: STANCE,
  tilt: -5,
  arms: [undefined, 'hold'],
  nails: '#FF9A6B',
};

const COCOA = '#4B2E33';
const VIOLET = '#7B5BB8';

const phone = (x: number, y: number, turn: number, colour: string, screen: string, sign: string) =>
  at(
    x,
    y,
    clay(box(-21, -40, 42, 80, 9), colour, { depth: 4 }) + fill(box(-16, -33, 32, 62, 4), screen) + sign,
    1,
    turn,
  );

/** All three ring, and all three are the same person. */
const phones = () =>
  phone(-30, -40, -26, '#3F4A63', '#BFE6FF', fill(oval(0, -8, 9), '#F0476B') + line('M-8 12H8', '#FFFFFF', 4)) +
  phone(32, -38, 26, '#F0637A', '#FFF0C4', fill(oval(0, -8, 9), '#7B5BB8') + line('M-8 12H8', '#FFFFFF', 4)) +
  phone(0, -52, 0, '#F6C14A', '#E9DDFF', fill(heart(0, -10, 9), '#7B5BB8') + line('M-9 12H9', '#FFFFFF', 4)) +
  [
    [-78, -84, -50],
    [0, -112, 0],
    [80, -82, 50],
  ]
    .map(([x, y, t]) => at(x, y, line('M-9 0L-13 -13M0 -2V-17M9 0L13 -13', '#FF8F6B', 4), 1, t))
    .join('');

/** A small disco ball on a wrist strap. */
const discoBall = () => {
  const r = 42;
  const cells = [-2, -1, 0, 1, 2].flatMap((row) => {
    const y = row * 15;
    const half = Math.sqrt(Math.max(0, r * r - y * y));
    return [-0.78, -0.42, 0, 0.42, 0.78].map((u, i) => {
      const colour = ['#FFFFFF', '#FFB3D9', '#9BE8F0', '#FFE36B', '#CDB7FB'][(i * 2 + row * 3 + 12) % 5];
      return fill(box(u * half - half * 0.17, y - 6, half * 0.34, 12, 2), colour, 0.95);
    });
  });
  return (
    line('M0 0V26', '#E2A21C', 4) +
    at(
      0,
      66,
      clay(oval(0, 0, r), '#A99BD9', { depth: 9, inside: cells.join('') }) +
        fill(oval(-15, -17, 8, 5), '#FFFFFF', 0.95, 'transform="rotate(-35 -15 -17)"'),
    ) +
    [
      [-56, 40, 12],
      [54, 34, 15],
      [46, 108, 10],
      [-50, 104, 9],
    ]
      .map(([x, y, s]) => fill(star(x, y, s, 4, 0.3, 0.1), '#FFF0A8'))
      .join('')
  );
};

/** One machine, no calls: it only plays songs. It stands on her hand, as it did in the days of the disco. */
const boombox = () =>
  at(
    20,
    -48,
    line('M-44 -24V-44H44V-24', '#8C7BE0', 8) +
      clay(box(-66, -28, 132, 78, 14), '#FFC53D', { depth: 9 }) +
      pair(
        (s) =>
          clay(oval(s * 38, 14, 23), '#4B3557', { depth: 5 }) + clay(oval(s * 38, 14, 11), '#FF7AC0', { depth: 3 }),
      ) +
      clay(box(-14, -4, 28, 24, 4), '#FFFDF6', { depth: 3 }) +
      fill(oval(-6, 8, 3.4) + oval(6, 8, 3.4), '#4B3557') +
      [-44, -26, -8, 10, 28]
        .map((x, i) => clay(box(x, -22, 13, 9, 3), ['#F0357A', '#2FC4C0'][i % 2], { depth: 2 }))
        .join(''),
  );

/** A lollipop as large as a traffic sign. */
const lollipop = () =>
  clay('M-4 -44H4V56H-4Z', '#FFFDF6', { depth: 2 }) +
  at(
    0,
    -88,
    clay(oval(0, 0, 48), '#FF7AC0', {
      depth: 10,
      inside: [0, 72, 144, 216, 288]
        .map((a) => at(0, 0, fill(curve(points('0,0! 16,-24 6,-54! 30,-54! 36,-20 20,-2')), '#FFF3F8'), 1, a))
        .join(''),
    }) + fill(oval(-18, -20, 10, 6), '#FFFFFF', 0.9, 'transform="rotate(-35 -18 -20)"'),
  ) +
  bow(0, -36, 0.6, '#2FC4C0');

export const xiaokuiLooks: Record<'before' | 'disco' | 'flares' | 'candy', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'surprised',
        brows: 'worried',
        mouth: 'grin',
        gaze: [4, 1],
        marks: pair((side) => soft(curve(sided('18,173 38,182 58,173 38,190', side)), '#4A1F3A', 0.42, 3)),
      },
      behind: nape(COCOA, 88, 170),
      front:
        bun(0, -8, 33, COCOA, 0.5) +
        at(
          -30,
          -22,
          clay(box(-15, -15, 30, 30, 3), '#FFE36B', { depth: 2 }) + line('M-9 -5H9M-9 3H5', '#B98A2A', 2.6),
          1,
          -16,
        ) +
        scalp(COCOA, { part: [0, 56], high: 0.93, gloss: 0.6, wide: 0.97 }) +
        curlsAt('-92,122 92,126', COCOA, 9, 0.4) +
        // the headset that she forgot to take off
        brush(points('-98,140 -100,70 -62,14 0,-2 62,14 100,70 98,140'), 8, '#8E86A0', 1, { w0: 1, w1: 1, count: 22 }) +
        clay(oval(97, 154, 13, 20), '#6A6080', { depth: 4 }) +
        brush(points('96,170 88,206 62,222 44,222'), 5, '#6A6080', 1, { w0: 1, w1: 1 }) +
        clay(oval(42, 222, 8, 6), '#4A4258', { depth: 2 }),
    },
    clothes: {
      bottom: trousers('#6B5A86', { ease: [2, 5, 10], foot: 952 }),
      body:
        bodice({ neck: NECK.vee, colour: '#F1E9F6', side: '62,308 58,350 52,390 48,426 52,470 0,476' }) +
        pair(
          (side) =>
            clay(
              curve(
                sided('32,268 56,276 74,302 72,360 68,430 76,510 80,570 44,576! 14,572! 12,470 16,420 22,350', side),
              ),
              VIOLET,
              {
                depth: 11,
                inside:
                  brush(sided('74,420 48,432 24,426', side), 7, '#4A2F86', 0.4) +
                  brush(sided('70,500 50,508 30,504', side), 6, '#4A2F86', 0.34),
              },
            ) + lapel(side, '#9474CE', 424),
        ) +
        buttons(12, [452, 500], '#E2C4F2', 5) +
        at(
          -48,
          386,
          clay(box(-17, -17, 34, 34, 3), '#9BE8C9', { depth: 2 }) + line('M-10 -6H10M-10 2H8M-10 9H2', '#3F8C72', 2.6),
          1,
          7,
        ) +
        at(
          46,
          470,
          clay(box(-17, -17, 34, 34, 3), '#FFB3C8', { depth: 2 }) + line('M-10 -6H10M-10 2H8', '#B34A6A', 2.6),
          1,
          -9,
        ),
      sleeve: sleeve(VIOLET, { to: 0.98, loose: 10 }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#4F3F72', { top: 22, toe: 0.92, sole: '#33264F', thick: 5 }) +
          (side > 0 ? at(0, 14, clay(box(-13, -5, 26, 10, 5), '#FFC9A0', { depth: 2 }), 1, 12) : ''),
      ),
    accessory: { held: phones() },
  },
  disco: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'doll',
        lid: '#2FC4C0',
        glitter: 26,
        liner: { width: 4, wing: [6, 5], accent: '#FFD45E' },
        blush: '#F0605E',
        lips: '#F0357A',
      },
      behind:
        pair((side) =>
          curlsAt(
            `${side * 118},-24 ${side * 140},10 ${side * 136},48 ${side * 108},70 ${side * 84},-30 ${side * 68},0`,
            COCOA,
            32,
          ),
        ) + nape(COCOA, 88, 170),
      front:
        pair(
          (side) =>
            curlsAt(`${side * 104},0 ${side * 112},34`, COCOA, 30) +
            curlsAt(`${side * 128},-6 ${side * 98},-26`, '#C93F86', 20),
        ) +
        scalp(COCOA, { part: [0, 50], high: 0.98, gloss: 0.9 }) +
        pair((side) =>
          clay(curve(sided('70,22 84,30 94,50 96,62 84,64 78,46 66,34', side)), side < 0 ? '#FFC53D' : '#2FC4C0', {
            depth: 4,
          }),
        ) +
        curlsAt('-60,84 62,84 -84,118 84,118', COCOA, 10) +
        pair(
          (side) =>
            line(oval(side * 92, 204, 17, 19), '#E2A21C', 6) + line(oval(side * 92 - 0.8, 203, 17, 19), '#FFE08A', 2.4),
        ),
    },
    clothes: {
      bottom: flared('#FF8A3D', {
        foot: 600,
        hem: 104,
        waves: 5,
        sag: 14,
        inside: line('M-130 574Q0 600 130 574', '#FFE36B', 9) + line('M-130 558Q0 584 130 558', '#F0357A', 6),
      }),
      body:
        bodice({
          neck: NECK.wide,
          colour: '#FFE36B',
          inside: fill(star(0, 376, 24), '#F0357A') + fill(star(0, 376, 13), '#FFF6D0'),
        }) +
        belt('#F0357A', 424, 20, 47) +
        clay(oval(0, 433, 12, 11), '#FFE9A8', { depth: 3 }),
      over: pair(
        (side) =>
          clay(
            curve(sided('36,268 56,276 70,300 66,350 60,386 58,402 36,404! 32,370 34,330 30,290', side)),
            '#2FBFC4',
            {
              depth: 9,
              inside: scattered(
                '44,310,4 56,330,4 44,352,4 54,376,4 42,398,4 60,300,3 -44,310,4 -56,330,4 -44,352,4 -54,376,4 -42,398,4',
                '#D9FFFA',
              ),
            },
          ) + clay(curve(sided('62,396! 61,410! 34,412! 34,399!', side)), '#F0357A', { depth: 2.4 }),
      ),
      sleeve: sleeve('#2FBFC4', {
        to: 0.92,
        loose: 9,
        cuff: '#F0357A',
        inside: (joints) => joints.map(([x, y], i) => fill(star(x + (i % 2 ? 6 : -5), y + 8, 4.4), '#D9FFFA')).join(''),
      }),
    },
    shoes: (side) => sock(side, '#FFFDF6', 150, ['#F0357A', '#2FBFC4', '#FFC53D']),
    skates: (side) => skate(side, '#FFFDF6', '#F0357A', '#FF8A3D'),
    accessory: { held: discoBall() },
  },
  flares: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'wing',
        lid: '#F5A04A',
        liner: { width: 4, wing: [6, 5] },
        blush: '#F0605E',
        lips: '#E8553F',
      },
      behind: curlsAt(
        '-128,60 -144,110 -134,162 -104,206 128,60 144,110 134,162 104,206 -66,226 66,226',
        ramp(COCOA).dark,
        36,
        0.5,
      ),
      front:
        curlsAt('-60,-40 0,-56 60,-40 -104,4 104,4', COCOA, 35) +
        scalp(COCOA, { part: [0, 56], gloss: 0.3 }) +
        curlsAt('-116,54 116,54 -118,100 118,100 -108,142 108,142 -84,14 84,14 -44,-8 44,-8 0,-18', COCOA, 31) +
        curlsAt('-84,58 84,58 -54,40 54,40 -20,30 20,30', COCOA, 21) +
        clay(curve(points('-104,92 -56,62 0,54 56,62 104,92 106,74 58,42 0,34 -58,42 -106,74')), '#FF8A3D', {
          depth: 5,
          inside: [-70, -36, 0, 36, 70].map((x) => fill(star(x, 48 + Math.abs(x) * 0.24, 9), '#FFF3C4')).join(''),
        }),
    },
    clothes: {
      bottom: trousers('#FFFDF6', {
        ease: [2, 4, 26],
        foot: 922,
        inside: pair((side) =>
          [
            [0, '#E8553F'],
            [12, '#FF8A3D'],
            [24, '#FFC53D'],
          ]
            .map(([d, c]) =>
              brush(
                sided(
                  side < 0
                    ? `${66 - (d as number)},470 ${68 - (d as number)},620 ${48 - (d as number) * 0.7},760 ${74 - (d as number)},975`
                    : `${66 - (d as number)},470 ${74 - (d as number)},620 ${62 - (d as number) * 0.7},760 ${104 - (d as number)},975`,
                  side,
                ),
                12,
                c as string,
                1,
                { w0: 1, w1: 1 },
              ),
            )
            .join(''),
        ),
      }),
      body:
        bodice({
          neck: NECK.deepVee,
          colour: '#FFFDF6',
          inside: pair((side) =>
            [
              [0, '#E8553F'],
              [11, '#FF8A3D'],
              [22, '#FFC53D'],
            ]
              .map(([d, c]) =>
                brush(
                  sided(`${62 - (d as number)},300 ${54 - (d as number)},370 ${48 - (d as number)},436`, side),
                  11,
                  c as string,
                  1,
                  { w0: 1, w1: 1 },
                ),
              )
              .join(''),
          ),
        }) +
        pair((side) => clay(curve(sided('12,352 26,300 34,264 56,270 72,300 40,316', side)), '#FF8A3D', { depth: 4 })) +
        belt('#FFC53D', 424, 20, 46) +
        clay(star(0, 434, 17), '#FFF3C4', { depth: 4 }),
      sleeve: sleeve('#FFFDF6', { to: 0.9, loose: 5, bell: 18, cuff: '#FF8A3D' }),
    },
    shoes: (side) => sock(side, '#FFFDF6', 60),
    skates: (side) => skate(side, '#FFC53D', '#E8553F', '#FFFDF6'),
    accessory: { held: boombox() },
  },
  candy: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'doll',
        lid: '#FF9FD0',
        glitter: 18,
        blush: '#F0605E',
        lips: '#F0559A',
      },
      behind: [-94, -70, -46, 46, 70, 94]
        .map((x, i) =>
          braid(`${x * 0.8},90 ${x * 1.12},180 ${x * 1.16},270 ${x * 1.2},${340 - (i % 3) * 16}`, COCOA, 15, 15),
        )
        .join(''),
      front:
        [-1, 1]
          .map(
            (s) =>
              braid(`${s * 90},130 ${s * 104},190 ${s * 100},250 ${s * 108},316`, COCOA, 15, 12) +
              [300, 286]
                .map((y, i) => clay(oval(s * 106, y, 10, 7), i ? '#FF7AC0' : '#FFE36B', { depth: 2.4 }))
                .join(''),
          )
          .join('') +
        scalp(COCOA, { part: [0, 52], gloss: 0.7 }) +
        [-62, -32, 32, 62]
          .map((x) =>
            braid(
              `${x * 0.1},8 ${x * 0.7},20 ${x * 1.06},${50 + Math.abs(x) * 0.3} ${x * 1.36},${96 + Math.abs(x) * 0.4}`,
              COCOA,
              13,
              9,
            ),
          )
          .join('') +
        bow(0, 2, 1.5, '#FF7AC0'),
    },
    clothes: {
      bottom: flared('#FF7AC0', {
        foot: 600,
        hem: 116,
        waves: 6,
        inside: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
          .map((i) =>
            [0, 1, 2, 3]
              .map((k) => ((i + k) % 2 ? '' : fill(box(-126 + i * 21, 452 + k * 36, 21, 36, 0), '#FFF3F8', 0.9)))
              .join(''),
          )
          .join(''),
      }),
      body:
        bodice({ neck: NECK.wide, colour: '#FF7AC0', inside: fill(heart(0, 376, 25), '#FFF3F8') }) +
        clay(
          curve(points('-58,286 -42,290 -24,310 0,316 24,310 42,290 58,286 54,310 32,334 0,342 -32,334 -54,310')),
          '#FFFDF8',
          { depth: 4 },
        ) +
        belt('#2FC4C0', 424, 18, 46),
      sleeve: sleeve('#FF7AC0', { to: 0.34, loose: 6, cuff: '#FFFDF8' }),
    },
    shoes: (side) => sock(side, '#FFF3F8', 190, ['#2FC4C0', '#FF7AC0', '#FFE36B']),
    skates: (side) => skate(side, '#2FC4C0', '#FFE36B', '#FF7AC0'),
    accessory: { held: lollipop() },
  },
};
