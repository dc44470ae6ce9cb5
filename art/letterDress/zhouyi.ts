/** 周姨, cleaner: from the grey overall to the square-dance final. */
import { at, blur, box, brush, clay, curve, fill, line, oval, type Point, pair, ramp, soft } from '../kit';
import { points } from '../person/points';
import { bearing } from './bearing';
import type { Character, Look } from './character';
import { skinOf } from './character';
import { belt, bodice, buttons, flared, NECK, scattered, sided, sleeve } from './clothParts';
import { bun, curlsAt, fringe, locks, nape, scalp } from './hairParts';
import { shoe } from './shoeParts';
import { standing } from './standing';

const STANCE = 'poised';
const { onFoot, trousers } = standing(STANCE);

/** Lines of somebody who has laughed a lot. */
const laughLines = () =>
  pair(
    (side) =>
      brush(sided('24,190 33,199 35,212', side), 2.6, '#B8614E', 0.5) +
      brush(sided('70,146 78,141 84,139', side), 2, '#B8614E', 0.45) +
      brush(sided('71,153 79,152 85,153', side), 2, '#B8614E', 0.45) +
      brush(sided('69,160 76,164 82,168', side), 2, '#B8614E', 0.4),
  );

export const zhouyi: Character = {
  skin: skinOf('#F9CBAA'),
  iris: '#6B4330',
  lips: '#DB7468',
  full: 0.8,
  face: [89, 90, 71, 34, 243],
  eyes: [0.86, 0.9, -2],
  nose: 'broad',
  brows: 'plain',
  browColour: '#6A4A48',
  marks: laughLines(),
  ...bearing.zhouyi,
  stance: STANCE,
  tilt: 4,
  arms: ['hip', 'hold'],
};

const RED = '#E8383F';
const BURGUNDY = '#8A2F3E';

/** A feather duster with an opinion. */
const duster = () =>
  clay('M-4 -60H4V56H-4Z', '#B8703C', { depth: 2 }) +
  [-70, 70, -52, 52, -34, 34, -17, 17, 0]
    .map((turn, i) => {
      const colour = ['#8F8497', '#B7A6A0', '#A3949A'][i % 3];
      const feather = curve(points('0,4! -15,-34 -19,-70 -9,-104 2,-112 13,-98 18,-66 13,-32'));
      const barbs = [-30, -50, -70, -88].map((y) => `M0 ${y}L-16 ${y - 10}M0 ${y}L15 ${y - 11}`).join('');
      return at(
        0,
        -44,
        clay(feather, colour, {
          depth: 5,
          inside: line(barbs, '#6F6278', 2.2, 0.4) + line('M0 0V-104', '#F1E6E2', 2.4, 0.8),
        }),
        1,
        turn,
      );
    })
    .join('') +
  clay(box(-9, -56, 18, 20, 6), '#FFC53D', { depth: 3 });

/** A silk fan with a gold rim and a long fringe. */
function silkFan(): string {
  const rim = (r: number, count: number, wave = 0) =>
    Array.from({ length: count }, (_, i): Point => {
      const a = ((-78 + (156 * i) / (count - 1) - 90) * Math.PI) / 180;
      const reach = r + (i % 2 ? wave : 0);
      return [Math.cos(a) * reach, Math.sin(a) * reach];
    });
  const sector = (r: number, count: number, wave?: number) => `${curve(rim(r, count, wave), false)}L0 6Z`;
  const pleats = rim(108, 19);
  return at(
    0,
    -4,
    clay(sector(122, 39, 7), '#FFC53D', { depth: 5 }) +
      clay(sector(108, 19), RED, {
        depth: 7,
        inside:
          pleats
            .slice(1)
            .map(([x, y], i) => (i % 2 ? fill(`M0 6L${x} ${y}L${pleats[i][0]} ${pleats[i][1]}Z`, '#B31F3C', 0.34) : ''))
            .join('') +
          [-46, 0, 46]
            .map((a) =>
              at(
                0,
                0,
                at(
                  0,
                  -78,
                  [0, 60, 120, 180, 240, 300]
                    .map((p) => at(0, 0, fill(oval(0, -9, 6.4, 9), '#FFE3B0'), 1, p))
                    .join('') + fill(oval(0, 0, 5), RED),
                ),
                1,
                a,
              ),
            )
            .join(''),
      }) +
      clay(sector(40, 11), '#FFC53D', { depth: 3 }) +
      brush(points('0,8 -5,34 2,58'), 3, RED, 1, { w0: 1, w1: 1 }) +
      clay(curve(points('-4,56! 8,56! 12,94! -8,94!')), '#FFC53D', { depth: 2 }),
    0.84,
    32,
  );
}

/** The skirt opens like the fan in her hand. */
function fanSkirt(): string {
  const count = 15;
  const edge = (i: number, y: number): Point => {
    const u = (i / count) * 2 - 1;
    return y < 500 ? [u * 46, 430] : [u * 170, 742 - u * u * 84];
  };
  return Array.from({ length: count }, (_, i) => {
    const [a, b, c, d] = [edge(i, 0), edge(i + 1, 0), edge(i + 1, 700), edge(i, 700)];
    const tip: Point = [(c[0] + d[0]) / 2, (c[1] + d[1]) / 2 + 14];
    const shape = curve([
      [...a, true] as never,
      [...b, true] as never,
      [...c, true] as never,
      tip,
      [...d, true] as never,
    ]);
    const band = (share: number, width: number, colour: string) => {
      const on = (p: Point, q: Point): Point => [p[0] + (q[0] - p[0]) * share, p[1] + (q[1] - p[1]) * share];
      const [l, r] = [on(a, d), on(b, c)];
      return line(`M${l[0] - 6} ${l[1]}L${r[0] + 6} ${r[1]}`, colour, width);
    };
    return clay(shape, i % 2 ? '#F04A4A' : RED, {
      depth: 7,
      inside: band(0.94, 12, '#FFC53D') + band(0.84, 4, '#FFE3A0'),
    });
  }).join('');
}

/** A feather with an eye, from its foot at 0,0. */
const peacockFeather = (size: number) =>
  line(`M0 0V${-size}`, '#2F8C6E', size * 0.03) +
  clay(
    curve(
      points('0,-34! -15,-58 -17,-84 0,-108 17,-84 15,-58').map(
        ([x, y]): Point => [(x * size) / 100, (y * size) / 100],
      ),
    ),
    '#3DB58C',
    { depth: size * 0.05 },
  ) +
  fill(oval(0, -size * 0.84, size * 0.11, size * 0.13), '#FFC53D') +
  fill(oval(0, -size * 0.83, size * 0.075, size * 0.095), '#2A7FC0') +
  fill(oval(0, -size * 0.8, size * 0.04, size * 0.05), '#3A2F7A');
const peacockFan = () =>
  at(
    0,
    -6,
    [-78, 78, -58, 58, -39, 39, -20, 20, 0].map((turn) => at(0, 0, peacockFeather(132), 1, turn)).join('') +
      clay(`${curve(points('-34,-22 -18,-42 0,-47 18,-42 34,-22'), false)}L0 12Z`, '#FFC53D', { depth: 4 }),
    0.84,
    38,
  );

/** The loudspeaker of the whole neighbourhood, held up for everybody. */
const speaker = () =>
  at(
    6,
    -52,
    line('M-26 -20V-44H26V-20', '#FFC53D', 7) +
      clay(box(-48, -26, 96, 84, 18), '#F0559A', { depth: 9 }) +
      clay(oval(0, 20, 29), '#4B3557', { depth: 5 }) +
      clay(oval(0, 20, 15), '#C9A6F5', { depth: 4 }) +
      [-34, 34].map((x) => clay(oval(x, -12, 6), '#FFE36B', { depth: 2 })).join('') +
      line('M58 4q9 12 0 26M70 -6q16 22 0 46M-58 4q-9 12 0 26M-70 -6q-16 22 0 46', '#FFC53D', 5, 0.9),
  );

export const zhouyiLooks: Record<'before' | 'final' | 'peacock' | 'disco', Look> = {
  before: {
    hair: {
      face: {
        eyes: 'tired',
        brows: 'sad',
        mouth: 'calm',
        marks: pair((side) => soft(curve(sided('20,172 40,181 58,172 40,188', side)), '#A0607E', 0.34, 3)),
      },
      behind: nape('#8C7A78', 96, 216),
      front:
        curlsAt('-92,120 92,120 -96,92 96,92', '#8C7A78', 19, 0.3) +
        scalp('#8C7A78', { part: [20, 58], high: 0.95, gloss: 0.3 }) +
        fringe(
          [
            [-70, -36, 112],
            [-44, -8, 104],
            [40, 74, 110],
          ],
          '#8C7A78',
          0.3,
          16,
          16,
        ) +
        // a kerchief against the dust
        clay(curve(points('-98,96 -90,44 -50,4 0,-8 50,4 90,44 98,96 66,56 0,38 -66,56')), '#8FA6B0', {
          depth: 9,
          inside: [
            [-60, 44],
            [-30, 18],
            [0, 10],
            [32, 20],
            [62, 46],
            [-14, 30],
            [16, 28],
            [-78, 70],
            [78, 70],
          ]
            .map(([x, y]) => fill(oval(x, y, 4.4), '#DCE6E8', 0.85))
            .join(''),
        }) +
        at(
          54,
          12,
          clay(curve(points('0,0 18,-26 34,-22 22,2')), '#8FA6B0', { depth: 4 }) +
            clay(curve(points('0,0 34,-4 40,12 18,14')), '#7F96A0', { depth: 4 }),
        ),
    },
    clothes: {
      bottom: trousers('#77748A', { ease: [4, 8, 14], foot: 964 }),
      body:
        bodice({
          neck: NECK.vee,
          colour: '#A6A3AC',
          side: '66,308 64,360 60,426 70,500 80,600 84,668 40,680 0,682',
          depth: 12,
          inside:
            brush(points('0,350 2,500 0,680'), 4, '#7C7888', 0.7, { w0: 1, w1: 1 }) +
            brush(points('-60,470 -30,480 -6,474'), 7, '#7C7888', 0.4) +
            brush(points('60,520 34,532 12,526'), 7, '#7C7888', 0.4),
        }) +
        clay(curve(points('-32,286! 0,296 32,286! 14,322 0,346! -14,322')), '#F3D9DC', { depth: 3 }) +
        pair((side) =>
          clay(curve(sided('1,352! 16,318 32,270 46,274 54,300 40,318 26,326', side)), '#B7B4BE', { depth: 4 }),
        ) +
        buttons(8, [372, 414, 500, 560], '#E9E4E0', 4.4) +
        pair((side) => clay(curve(sided('20,536! 62,532! 64,590 40,602 20,592', side)), '#98959F', { depth: 4 })) +
        at(-44, 530, clay(box(-14, -26, 28, 40, 5), '#FFD45E', { depth: 3 }), 1, -10) +
        clay(curve(points('-64,532! -20,536! -20,592 -40,602 -64,590')), '#98959F', { depth: 4 }) +
        belt('#8C8998', 430, 16, 48),
      sleeve: sleeve('#A6A3AC', { to: 0.72, loose: 7, cuff: '#8C8998' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#5F9C8C', {
          top: 14,
          sole: '#4A7F72',
          inside: [
            [-7, 36],
            [0, 32],
            [7, 36],
            [-4, 44],
            [4, 44],
          ]
            .map(([x, y]) => fill(oval(x, y, 2.2), '#35604F'))
            .join(''),
        }),
      ),
    accessory: { held: at(6, 0, duster(), 0.86, 14), gloves: skinOf('#FFB93F') },
  },
  final: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'soft',
        lid: '#F0A03C',
        liner: { width: 3.4, wing: [4, 4] },
        blush: '#FF7A74',
        lips: '#DE2B45',
      },
      behind: curlsAt(
        '-104,96 -118,140 -112,186 -86,222 104,96 118,140 112,186 86,222 0,60',
        ramp(BURGUNDY).dark,
        34,
        0.4,
      ),
      front:
        curlsAt('-60,2 -22,-22 22,-24 62,0', BURGUNDY, 33) +
        scalp(BURGUNDY, { part: [-30, 58], gloss: 1 }) +
        curlsAt('-102,132 102,130 -100,86 101,84 -78,44 80,42 -44,22 46,20 2,12', BURGUNDY, 29) +
        curlsAt('-64,82 -30,60 8,56 44,64 74,86', BURGUNDY, 22) +
        at(
          82,
          44,
          [0, 51, 103, 154, 206, 257, 309]
            .map((a) => at(0, 0, clay(oval(0, -21, 14, 18), '#FF5A5F', { depth: 4 }), 1, a))
            .join('') +
            [20, 92, 164, 236, 308]
              .map((a) => at(0, 0, clay(oval(0, -10, 9, 12), '#FF8A7C', { depth: 3 }), 1, a))
              .join('') +
            clay(oval(0, 0, 7), '#FFD45E', { depth: 2 }),
        ) +
        pair(
          (side) =>
            clay(oval(side * 94, 188, 7, 9), '#FFC53D', { depth: 2.4 }) +
            clay(oval(side * 94, 205, 5.4, 8), RED, { depth: 2 }),
        ),
    },
    clothes: {
      bottom: blur(fill(oval(0, 700, 120, 30), '#7A1F3C'), 12, 0.2) + fanSkirt(),
      body:
        bodice({
          neck: NECK.high,
          colour: '#FFF3DC',
          side: '65,308 60,350 55,388 50,430 0,440',
          inside: [
            [-34, 380],
            [32, 360],
            [-20, 416],
            [34, 410],
          ]
            .map(([x, y]) =>
              at(
                x,
                y,
                [0, 72, 144, 216, 288].map((a) => at(0, 0, fill(oval(0, -7, 4.4, 6.4), '#F6A6A0'), 1, a)).join('') +
                  fill(oval(0, 0, 3), '#FFC53D'),
              ),
            )
            .join(''),
        }) +
        line('M-2 300Q20 318 60 330', RED, 7) +
        clay(curve(points('-28,262 0,272 28,262 30,280 0,292 -30,280')), RED, { depth: 3 }) +
        [
          [6, 300],
          [30, 318],
          [52, 328],
        ]
          .map(([x, y]) => clay(oval(x, y, 6, 5), '#FFC53D', { depth: 2 }))
          .join('') +
        belt('#FFC53D', 424, 24, 48) +
        at(0, 436, clay(curve(points('-22,0 -10,-12 0,-4 10,-12 22,0 10,12 0,4 -10,12')), RED, { depth: 3 })),
      sleeve: sleeve('#FFF3DC', { to: 0.78, loose: 7, bell: 13, cuff: RED }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe(RED, { top: 20, sole: '#FFC53D', inside: fill(oval(0, 38, 7), '#FFC53D') + fill(oval(0, 38, 3), RED) }) +
          brush(points('-14,10 0,18 14,10'), 5, RED, 1, { w0: 1, w1: 1 }),
      ),
    accessory: { held: silkFan() },
  },
  peacock: {
    hair: {
      face: {
        eyes: 'happy',
        mouth: 'laugh',
        lashes: 'soft',
        lid: '#5FC4B0',
        liner: { width: 3.4, wing: [5, 4] },
        blush: '#FF8A7C',
        lips: '#D3304A',
      },
      behind: [-44, -22, 0, 22, 44].map((turn) => at(0, 10, peacockFeather(130), 1, turn)).join(''),
      front:
        bun(0, -16, 46, '#4B3A48', 1) +
        scalp('#4B3A48', { part: [-20, 58], high: 1.04, gloss: 1 }) +
        locks(['-20,58 20,64 58,84 82,124|-10,34 56,44 98,92 82,124'], '#4B3A48', 1, 5) +
        clay(curve(points('-46,8 -24,-8 0,-12 24,-8 46,8 40,22 0,12 -40,22')), '#FFC53D', { depth: 5 }) +
        [-28, 0, 28]
          .map((x) => clay(oval(x, Math.abs(x) * 0.2 - 1, 6), x ? '#2FA58A' : '#2A7FC0', { depth: 2 }))
          .join('') +
        pair((side) => clay(oval(side * 94, 192, 6, 12), '#2FA58A', { depth: 2.4 })),
    },
    clothes: {
      bottom: flared('#1F9A80', {
        foot: 880,
        hem: 128,
        waves: 5,
        sag: 20,
        drop: 8,
        inside: [
          [-84, 866, 130, -9],
          [-42, 884, 150, -4],
          [0, 890, 170, 0],
          [42, 884, 150, 4],
          [84, 866, 130, 9],
        ]
          .map(([x, y, size, turn]) => at(x, y, at(0, 0, peacockFeather(size)), 1, turn))
          .join(''),
      }),
      body:
        bodice({
          neck: NECK.high,
          colour: '#1F9A80',
          side: '64,308 60,350 55,388 50,430 0,440',
          inside: brush(points('-40,330 -20,360 -34,396'), 8, '#6FDCC0', 0.5),
        }) +
        line('M-2 294Q18 318 60 332', '#FFC53D', 6) +
        clay(curve(points('-28,262 0,272 28,262 30,280 0,292 -30,280')), '#FFC53D', { depth: 3 }) +
        [
          [8, 302],
          [32, 320],
          [54, 330],
        ]
          .map(([x, y]) => clay(oval(x, y, 6, 5), '#2A7FC0', { depth: 2 }))
          .join('') +
        belt('#FFC53D', 424, 20, 48),
      sleeve: sleeve('#1F9A80', { to: 0.36, loose: 5, cuff: '#FFC53D' }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#2A7FC0', { top: 20, sole: '#FFC53D', inside: fill(oval(0, 38, 7), '#FFC53D') }) +
          brush(points('-14,10 0,18 14,10'), 5, '#2A7FC0', 1, { w0: 1, w1: 1 }),
      ),
    accessory: { held: peacockFan() },
  },
  disco: {
    hair: {
      face: { eyes: 'happy', mouth: 'laugh', lashes: 'soft', lid: '#C9A6F5', blush: '#FF8FA0', lips: '#E0458A' },
      behind: nape('#CFC6DA', 104, 226),
      front:
        scalp('#DDD5E6', { part: [-40, 62], high: 1.06, gloss: 1 }) +
        locks(
          [
            '-40,62 20,58 72,90 92,138 84,196 70,232|-34,14 60,8 114,74 118,150 112,206 70,232',
            '-42,64 -66,92 -84,136 -82,190 -66,222|-60,44 -96,86 -112,140 -108,196 -66,222',
            '-40,62 10,66 54,88 78,122|-34,44 34,42 80,78 78,122',
          ],
          '#DDD5E6',
          1,
          7,
        ) +
        // sunglasses for a woman who is going to be photographed
        at(
          0,
          -76,
          pair((s) => {
            const lens = curve(sided('6,130! 20,118 48,116 68,122! 66,144 50,156 28,154 12,146', s));
            return (
              clay(lens, '#8C4FC0', { depth: 6, inside: brush(sided('18,128 30,122 46,122', s), 6, '#FFFFFF', 0.7) }) +
              line(lens, '#FFC53D', 4)
            );
          }) + line('M-8 130Q0 125 8 130', '#FFC53D', 5),
        ),
    },
    clothes: {
      bottom: trousers('#8C4FC0', {
        ease: [5, 8, 28],
        foot: 964,
        inside: pair((side) =>
          brush(
            sided(side < 0 ? '60,520 70,640 54,760 60,960' : '62,520 74,640 66,760 88,960', side),
            10,
            '#FFC53D',
            1,
            { w0: 1, w1: 1 },
          ),
        ),
      }),
      body:
        bodice({
          neck: NECK.high,
          colour: '#A866DC',
          side: '68,308 66,360 62,420 64,468 0,474',
          depth: 12,
          inside: scattered(
            '-40,330,5 -20,350,4 24,340,5 46,360,5 -50,380,5 -26,400,5 10,384,4 36,410,5 -44,440,5 -8,440,4 24,452,5 52,330,4 -8,316,4 50,446,4',
            '#FFE9FF',
          ),
        }) +
        brush(points('0,280 1,380 0,470'), 6, '#FFC53D', 1, { w0: 1, w1: 1 }) +
        clay(curve(points('-68,452! 0,460 68,452! 68,472 0,482 -68,472')), '#FFC53D', { depth: 4 }) +
        clay(curve(points('-32,262 0,272 32,262 36,284 0,296 -36,284')), '#FFC53D', { depth: 4 }),
      sleeve: sleeve('#A866DC', {
        to: 0.94,
        loose: 8,
        cuff: '#FFC53D',
        inside: (joints) => joints.map(([x, y], i) => fill(oval(x + (i % 2 ? 6 : -6), y, 3), '#FFE9FF')).join(''),
      }),
    },
    shoes: (side) =>
      onFoot(
        side,
        shoe('#FFFDF8', { top: 4, thick: 15, sole: '#F0559A' }) +
          [14, 22]
            .map((y) =>
              brush(
                [
                  [-9, y],
                  [0, y + 3],
                  [9, y],
                ],
                3.6,
                '#F0559A',
                1,
                { w0: 1, w1: 1 },
              ),
            )
            .join(''),
      ),
    accessory: { held: speaker() },
  },
};
