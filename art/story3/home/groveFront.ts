/** The bamboo grove's house front. Pieces stand on 0,0. */
import { at, box, brush, clay, curve, deep, fill, glow, line, mix, num, oval, pair, random, soft } from '../../kit';
import { afternoon, blade, bush, group, tuft } from '../../room/gardenPlants';
import { cane, GOLD, JADE, MOSS, mossStone, paperLamp, STONE, STRAW } from './grove';
import { doorstep } from './shell';

/** Wet boulders that somebody strong laid into a stair. */
export function steps(): string {
  const rows = [0, 1, 2, 3, 4].reverse().map((i) => {
    const [w, y] = [214 - i * 15, -i * 35];
    const cuts = [[0.58, 0.42], [0.36, 0.64], [0.66, 0.34], [0.44, 0.56], [1]][i];
    let left = -w / 2 + (i % 2 ? 5 : -3);
    return cuts
      .map((share, k) => {
        const own = w * share;
        const x = left + own / 2;
        left += own;
        const tone = mix(STONE, ['#FFFFEE', '#DCEBC8', '#F8EED2'][(i + k) % 3], 0.8);
        return (
          clay(box(x - own / 2 + 1, y - 26, own - 2, 28, [8, 8, 12, 12]), mix(tone, '#7F9C86', 0.5), {
            depth: 5,
            line: 0.3,
          }) +
          clay(
            curve([
              [x - own / 2 - 2, y - 27],
              [x - own * 0.4, y - 39],
              [x, y - 41],
              [x + own * 0.4, y - 38],
              [x + own / 2 + 2, y - 28],
              [x + own * 0.3, y - 20],
              [x - own * 0.3, y - 21],
            ]),
            tone,
            { depth: 4, line: 0.25, dark: 0.35 },
          )
        );
      })
      .join('');
  });
  const moss = [
    [-98, -4, 40],
    [94, -38, 34],
    [-84, -72, 32],
    [80, -108, 30],
    [-70, -142, 26],
    [104, -2, 30],
  ]
    .map(([x, y, w], i) => at(x, y, bush(w, w * 0.6, i % 2 ? '#7DB558' : MOSS, { leaf: 8, seed: 300 + i })))
    .join('');
  return (
    afternoon(220, 12) +
    rows.join('') +
    moss +
    at(-92, -6, tuft(9, 38, '#5FA86A', { spread: 60, width: 0.1 })) +
    group([90, -66, paperLamp(0, -14, 22, 24, false)], [30, -24, mossStone(18, 10, '#EAF0DC', 3, false)])
  );
}

/** Wisteria that hangs from the terrace; its upper end is 106 above 0,0. */
export const greenery = () => {
  const next = random(44);
  const cluster = (x: number, y: number, l: number) =>
    at(
      x,
      y,
      ['#8E78D8', '#B39CF0', '#DCCBFF']
        .map((colour, layer) =>
          fill(
            Array.from({ length: Math.round(l / 2.6) }, () => {
              const t = next();
              const w = (1 - t) ** 0.7 * 14;
              return oval((next() * 2 - 1) * w - layer * 1.2, t * l - layer, 4.4 - layer * 0.8 - t * 1.4);
            }).join(''),
            colour,
          ),
        )
        .join(''),
    );
  return at(
    0,
    -104,
    at(6, 10, soft(oval(0, 34, 40, 40), '#5A5068', 0.28, 8)) +
      brush(
        [
          [-54, -2],
          [-20, 8],
          [16, -2],
          [54, 6],
        ],
        7,
        '#8A6242',
        1,
        { w0: 1, w1: 0.5 },
      ) +
      at(0, 2, bush(104, 26, '#6DB56C', { hanging: true, leaf: 13, seed: 331 })) +
      cluster(-36, 12, 62) +
      cluster(34, 12, 72) +
      cluster(-2, 14, 94) +
      cluster(-19, 10, 48) +
      cluster(17, 10, 52) +
      at(0, 12, bush(110, 24, '#86C670', { leaf: 12, seed: 332 })),
  );
};

/** A lamp on a hook of cane. */
export const wallLamps = () =>
  clay(box(-22, -92, 8, 40, 4), STRAW, { depth: 2.4, line: 0.35 }) +
  line('M-18 -86Q4 -98 8 -76', deep(STRAW, 0.8), 5) +
  line('M8 -78V-66', '#9C7A3C', 2) +
  paperLamp(6, -42, 38, 46);

/** A moon gate of jade, with a paper lamp. */
export function door(): string {
  const bamboo = (x: number) =>
    clay(box(x - 8, -300, 16, 298, 6), '#D9B562', {
      depth: 4,
      line: 0.35,
      inside: [0, 1, 2, 3, 4, 5].map((i) => fill(`M${x - 10} ${-46 - i * 46}h20v4h-20Z`, '#9C7A3C', 0.8)).join(''),
    });
  const door = `M-64 0V-120C-96 -190 -60 -262 0 -262C60 -262 96 -190 64 -120V0Z`;
  const scales = Array.from(
    { length: 88 },
    (_, i) => `M${-90 + (i % 8) * 24 + (Math.floor(i / 8) % 2) * 12} ${-262 + Math.floor(i / 8) * 26}q12 20 24 0`,
  ).join('');
  return (
    at(9, 4, soft(box(-88, -306, 176, 306, 10), '#5A5068', 0.32, 9)) +
    clay(box(-84, -284, 168, 284, 6), '#F6FBEA', { depth: 5, line: 0.3 }) +
    line(door, '#D9B562', 15) +
    line(door, '#F2D68E', 6) +
    clay(door, JADE, {
      depth: 8,
      line: 0.4,
      inside: line(scales, '#8FD6A0', 3, 0.45) + at(0, 4, line(scales, deep(JADE, 1), 2.4, 0.4)),
    }) +
    line('M0 -262V0', deep(JADE, 1), 4, 0.7) +
    // so low that nobody who stands before it seems to wear it as an earring
    clay(oval(0, -84, 21), '#F2B544', { depth: 5, line: 0.4 }) +
    line('M0 -105V-63', deep('#F2B544', 1), 3, 0.7) +
    pair((s) => line(`M${s * 7} -84a4.4 4.4 0 1 0 ${s * 0.1} 0`, '#A9642E', 3)) +
    bamboo(-88) +
    bamboo(88) +
    clay(
      curve([
        [-118, -296],
        [-96, -300],
        [0, -318],
        [96, -300],
        [118, -296],
        [106, -330],
        [60, -340],
        [0, -352],
        [-60, -340],
        [-106, -330],
      ]),
      '#4FA97E',
      {
        depth: 8,
        line: 0.4,
        inside: Array.from({ length: 15 }, (_, i) =>
          line(`M${-112 + i * 16} -296L${(-112 + i * 16) * 0.86} -350`, deep(JADE, 1), 3, 0.35),
        ).join(''),
      },
    ) +
    // higher than anybody's head
    line('M0 -300v22', '#9C7A3C', 2.4) +
    paperLamp(0, -256, 42, 44) +
    doorstep('#C9D3BE')
  );
}

/** A corner of green tiles with a wind bell, over the grove's round window. */
export const eaves = () => {
  const roof = curve([
    [-128, 8],
    [-104, 10],
    [-60, 4],
    [0, 2],
    [60, 4],
    [104, 10],
    [128, 8],
    [112, -20],
    [70, -32],
    [0, -36],
    [-70, -32],
    [-112, -20],
  ]);
  const rows = Array.from({ length: 15 }, (_, i) =>
    line(`M${-112 + i * 16} 12Q${-106 + i * 15} -14 ${-92 + i * 13.2} -36`, deep(JADE, 1), 3, 0.35),
  );
  return (
    soft('M-100 10H108V34H-96Z', '#4A5A56', 0.35, 8) +
    clay(roof, '#4FA97E', { depth: 7, line: 0.4, inside: rows.join('') }) +
    Array.from({ length: 13 }, (_, i) => clay(oval(-96 + i * 16, 7, 7, 5), '#7CC79A', { depth: 2 })).join('') +
    line('M-116 10V26', '#9C7A3C', 2.4) +
    clay(
      curve([
        [-125, 40],
        [-122, 28],
        [-116, 24],
        [-110, 28],
        [-107, 40],
      ]),
      '#F2B544',
      { depth: 3, line: 0.3 },
    ) +
    line('M-116 40V50', '#E4572E', 3)
  );
};

/** Stone discs wind round a thick cane, and the dragon king lends his back as the rail. */
export function spiral(): string {
  // the last step lies just below the terrace
  const [count, rise, r, flat] = [13, 436, 74, 0.4];
  const place = (i: number, k = 1) => {
    const a = ((i * 29 + 150) * Math.PI) / 180;
    return { x: Math.cos(a) * r * k, z: Math.sin(a) * r * k * flat };
  };
  const height = (i: number) => -((i + 1) / count) * rise;
  const tread = (i: number) => {
    const { x, z } = place(i, 0.6);
    const y = height(i);
    return {
      z,
      draw:
        line(`M0 ${num(y + 8)}L${num(x)} ${num(y + z + 6)}`, deep(STRAW, 0.8), 8) +
        clay(oval(x, y + z + 6, 36, 14), deep(STONE, 0.7), { depth: 3, line: 0.3 }) +
        clay(oval(x, y + z, 36, 14), i % 3 ? '#E1E7D2' : '#F0F3E2', {
          depth: 4,
          line: 0.3,
          inside: fill(oval(x - 12, y + z + 5, 22, 5), MOSS, 0.75),
        }),
    };
  };
  /** One scale after the other, from the tail at the top down to the head. */
  const dragon = (behind: boolean) => {
    const tip = count + 2;
    let drawn = '';
    for (let i = tip; i > 0.2; i -= 0.075) {
      // the tail winds round the cane
      const { x, z } = place(i, Math.min(1.06, 0.08 + (count + 2 - i) * 0.24));
      if (z < 0 !== behind) continue;
      const size = 4 + 7.5 * Math.min(1, (tip - i) / 4);
      const [y, body] = [Math.max(height(i), -rise - 8) + z - 52, behind ? '#46A078' : '#58BC8E'];
      if (Math.round(i / 0.075) % 5 === 0) drawn += fill(blade(x, y - size * 0.6, size * 1.5, x * 0.4, 0.5), GOLD);
      drawn +=
        fill(oval(x + 0.8, y + 1, size + 1.2), '#2C7F60') +
        fill(oval(x, y, size), body) +
        // no light where the body turns and the next scale lies behind
        (Math.abs(z) < 7
          ? ''
          : fill(oval(x - size * 0.3, y - size * 0.45, size * 0.42, size * 0.26), '#B5EBC2', 0.75) +
            fill(oval(x, y + size * 0.62, size * 0.62, size * 0.3), '#E2F3B8', 0.95));
    }
    return drawn;
  };
  const treads = Array.from({ length: count }, (_, i) => tread(i));
  const half = (behind: boolean) =>
    treads
      .filter(({ z }) => z < 0 === behind)
      .map(({ draw }) => draw)
      .join('') + dragon(behind);
  const first = place(0.2, 1.06);
  const head = at(
    first.x - 2,
    height(0.2) + first.z - 56,
    pair((s) => line(`M${s * 9} -20q${s * 4} -14 ${s * 13} -17M${s * 14} -32l${s * 10} 3`, GOLD, 5)) +
      clay(
        curve([
          [-24, -6],
          [-17, -24],
          [0, -29],
          [17, -24],
          [24, -6],
          [16, 11],
          [0, 16],
          [-16, 11],
        ]),
        '#5CBF92',
        { depth: 6, line: 0.3 },
      ) +
      clay(oval(0, 5, 17, 10), '#D3F0BE', { depth: 3 }) +
      pair(
        (s) =>
          fill(oval(s * 9.5, -11, 5.6, 6.2), '#FFFFFF') +
          fill(oval(s * 9, -10, 3.4), '#4A2E3C') +
          fill(oval(s * 8, -11.4, 1.2), '#FFFFFF') +
          fill(oval(s * 5, 2, 1.8), '#2F7A5A') +
          glow(s * 18, 0, 7, '#FF8F7A', 0.7) +
          line(`M${s * 14} 6q${s * 14} -1 ${s * 20} 10`, GOLD, 3),
      ) +
      line('M-8 9q8 5 16 0', '#2F7A5A', 2.4),
  );
  return (
    afternoon(150, 20) +
    clay(oval(0, -2, 80, 23), STONE, { depth: 5, line: 0.3, inside: fill(oval(-30, 6, 50, 10), MOSS, 0.7) }) +
    half(true) +
    cane(0, 0, rise + 74, { w: 20, colour: '#A9C868' }) +
    half(false) +
    head
  );
}
