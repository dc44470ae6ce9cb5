/** What covers the walls and the ground until the makeover. */
import {
  at,
  box,
  clay,
  clip,
  crack,
  curve,
  deep,
  fill,
  glow,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  poly,
  random,
  rect,
  soft,
  text,
  web,
} from '../../kit';
import { afternoon, blade, bush, tuft } from '../../room/gardenPlants';
import { EXTENT, GROUND_LINE, PANEL } from '../roomLayout';
import { seal } from '../seal';
import { litter, MOSS } from './beforeGarden';
import { doorstep } from './shell';
import { WIDTH } from './view';

/** Cracked plaster, boarded windows, and somebody who watches through the curtain. */
export function oldWall(): string {
  const [h, top] = [PANEL.height, -PANEL.height / 2];
  const next = random(17);
  const plaster = '#CFC3AA';
  const bricks = (x: number, y: number, w: number, hh: number, seed: number) => {
    const n = random(seed);
    const shape = curve(
      Array.from(
        { length: 9 },
        (_, i): Point => [
          x + Math.cos(i * 0.698) * w * (0.8 + n() * 0.3),
          y + Math.sin(i * 0.698) * hh * (0.8 + n() * 0.3),
        ],
      ),
    );
    const row = Array.from({ length: 60 }, (_, i) =>
      clay(
        box(
          x - w * 1.1 + (i % 6) * 40 + (Math.floor(i / 6) % 2) * 20,
          y - hh * 1.1 + Math.floor(i / 6) * 20,
          37,
          17,
          3,
        ),
        ['#BC8266', '#A9705A', '#C9937A'][i % 3],
        { depth: 3 },
      ),
    ).join('');
    return line(shape, '#EADFC8', 7) + fill(shape, '#8F7468') + clip(shape, row + line(shape, '#5A3A3C', 8, 0.35));
  };
  const stains = Array.from({ length: 26 }, () =>
    soft(
      oval(EXTENT.left + next() * WIDTH, top + next() * h, 30 + next() * 60, 14 + next() * 30),
      next() > 0.5 ? '#A9A27A' : '#E3D9C2',
      0.4,
      12,
    ),
  ).join('');
  const pane = (x: number, lit: boolean) => {
    const frame = box(x - 56, top + 76, 112, 150, 8);
    const plank = (y: number, turn: number) =>
      at(
        x,
        y,
        clay(box(-84, -10, 168, 20, 4), '#9C8467', {
          depth: 4,
          line: 0.4,
          inside: fill(oval(-72, 0, 3) + oval(72, 0, 3), '#5A4A4A'),
        }),
        1,
        turn,
      );
    const peep =
      fill(frame, lin(['#FFE9A8', '#F4BE72'])) +
      clip(
        frame,
        glow(x, top + 130, 80, '#FFF8D6', 0.9) +
          at(x + 6, top + 176, seal({ worn: true }), 0.66) +
          pair((s) =>
            clay(
              curve([
                [x + s * 62, top + 70],
                [x + s * 16, top + 74],
                [x + s * 30, top + 130],
                [x + s * 34, top + 230],
                [x + s * 70, top + 230],
              ]),
              '#B7A6A8',
              { depth: 6 },
            ),
          ),
      );
    return (
      line(frame, '#9A8A78', 16) +
      (lit
        ? peep
        : fill(frame, lin(['#8E98A0', '#6F7684'])) +
          web(x - 54, top + 78, 62) +
          plank(top + 118, -8) +
          plank(top + 176, 6))
    );
  };
  const ivy = [-880, -640, 250, 560, 900]
    .map((x, i) =>
      at(
        x,
        top + 4,
        bush(150, 90 + (i % 3) * 50, '#8E9A5C', {
          hanging: true,
          leaf: 17,
          seed: 50 + i,
          shape: (k) => 0.25 + 0.75 * Math.abs(Math.sin(k * 4 + i)),
        }),
      ),
    )
    .join('');
  const weeds = Array.from({ length: 22 }, (_, i) =>
    at(
      EXTENT.left + 50 + i * 98,
      h / 2 + 4,
      tuft(9, 34 + next() * 34, i % 2 ? MOSS : '#A5A45F', { spread: 50, width: 0.1, seed: i + 2 }),
    ),
  ).join('');
  return (
    fill(rect(EXTENT.left, top, WIDTH, h), lin(['#D9CDB4', plaster, '#B3A68E'])) +
    stains +
    bricks(98, -30, 84, 56, 5) +
    bricks(-640, 60, 70, 44, 6) +
    bricks(560, 70, 76, 50, 9) +
    crack(30, -140, 1.5) +
    crack(300, 20, 1.2, 40) +
    crack(-430, 80, 1.1, -20) +
    pane(396, true) +
    pane(-520, false) +
    pane(-776, false) +
    pane(720, false) +
    clay(rect(EXTENT.left - 20, top, WIDTH + 40, 19), '#B9AE9A', { depth: 4 }) +
    ivy +
    weeds
  );
}

/** The old door; groceries come through the flap. */
export function oldDoor(): string {
  const wood = '#8F8878';
  const arch = 'M-62 0V-236C-62 -272 -38 -296 0 -296C38 -296 62 -272 62 -236V0Z';
  return (
    line(arch, '#A79A86', 26) +
    clay(arch, wood, {
      depth: 8,
      line: 0.4,
      inside:
        [-42, -21, 0, 21, 42].map((x) => line(`M${x} 0V-300`, deep(wood, 1), 3, 0.6)).join('') +
        soft(oval(-20, -60, 34, 60), '#6F7A5A', 0.4, 10) +
        soft(oval(30, -220, 26, 34), '#C9BFA8', 0.5, 8),
    }) +
    clay(oval(0, -206, 20), '#7A7684', { depth: 4, line: 0.4 }) +
    fill(oval(0, -206, 13), '#5A5668') +
    fill(oval(-5, -206, 3.4, 4) + oval(5, -206, 3.4, 4), '#FFFFFF') +
    fill(oval(-4, -205, 1.8) + oval(6, -205, 1.8), '#3A2E3C') +
    at(
      0,
      -142,
      clay(box(-46, -17, 92, 34, 4), '#F3E6CC', { depth: 3, line: 0.3 }) +
        text(0, 0, '请放门口', { size: 19, colour: '#7A5A5C' }),
      1,
      -5,
    ) +
    clay(box(-28, -78, 56, 26, 4), '#6F6A74', { depth: 3, line: 0.4 }) +
    line('M-20 -58H20', '#4A4450', 3) +
    clay(oval(46, -112, 6.5), '#B39A62', { depth: 2 }) +
    web(-60, -250, 52) +
    doorstep('#A79F98') +
    crack(40, -8, 0.3) +
    at(
      -62,
      12,
      clay('M-20 -44H20L23 0H-23Z', '#D9B98A', { depth: 5, line: 0.35 }) +
        fill(blade(-6, -40, 30, -16) + blade(4, -42, 28, 20), '#8FB05A') +
        clay(oval(10, -46, 8), '#D9694F', { depth: 2.4 }) +
        line('M-9 -44q9 -18 18 0', '#B08A5A', 3),
    )
  );
}

/** Two crates are steps, if one believes in them. */
export const oldSteps = () => {
  const crate = (x: number, y: number, w: number, colour: string) =>
    clay(box(x - w / 2, y - 56, w, 56, 5), colour, {
      depth: 5,
      line: 0.4,
      inside: [-40, -24, -8].map((dy) => fill(rect(x - w / 2 + 10, y + dy, w - 20, 6), deep(colour, 1), 0.5)).join(''),
    }) +
    clay(
      poly(
        [
          [x - w / 2, y - 54],
          [x + w / 2, y - 54],
          [x + w / 2 - 8, y - 70],
          [x - w / 2 + 8, y - 70],
        ],
        4,
      ),
      mix(colour, '#FFFFFF', 0.2),
      { depth: 3, line: 0.3 },
    );
  return (
    afternoon(180, 12) +
    crate(8, -58, 128, '#A58FA0') +
    crate(-6, 0, 160, '#8FA0A8') +
    litter(-90, -70, 170, 10, 12, 51) +
    at(70, 2, tuft(9, 44, MOSS, { spread: 50, width: 0.1 }))
  );
};

/** Flat stones, sunk into the earth at all angles; nearer ones are larger. */
const slabs = (x: number, y: number, w: number, h: number, count: number, seed: number) => {
  const next = random(seed);
  return Array.from({ length: count }, () => y + 12 + next() * (h - 20))
    .sort((a, b) => a - b)
    .map((py) => {
      const size = (44 + next() * 34) * (0.8 + ((py - y) / h) * 0.5);
      const px = x + next() * w;
      const turn = next() * 6;
      const corner = (i: number): [number, number] => {
        const a = turn + i * 1.2566;
        const r = size * (0.8 + next() * 0.3);
        return [px + Math.cos(a) * r, py + Math.sin(a) * r * 0.34];
      };
      const d = poly([0, 1, 2, 3, 4].map(corner), size * 0.2);
      const own = ['#C9BCA4', '#B5AA94', '#D3C3A6', '#BFB6A2'][Math.floor(next() * 4)];
      return (
        at(2, 5, fill(d, '#6E6048', 0.8)) +
        fill(d, lin([mix(own, '#FFF6E0', 0.35), own, deep(own, 0.3)])) +
        (next() > 0.75
          ? line(
              `M${num(px - size * 0.4)} ${num(py - 4)}l${num(size * 0.3)} 5l${num(size * 0.2)} -4l${num(size * 0.3)} 7`,
              '#6E6048',
              2,
              0.7,
            )
          : '')
      );
    })
    .join('');
};

/** Broken slabs, dry grass, and everywhere the leaves of three autumns. */
export function oldGround(): string {
  const top = -GROUND_LINE;
  const next = random(23);
  const grass = Array.from({ length: 520 }, () =>
    blade(EXTENT.left + next() * WIDTH, 480 + next() * 470, 18 + next() * 20, (next() - 0.5) * 70, 0.14),
  );
  return (
    fill(
      rect(EXTENT.left, top, WIDTH, -EXTENT.bottom - top),
      lin([
        ['#9A8A6C', 1, 0],
        ['#B39F7A', 1, 0.3],
      ]),
    ) +
    slabs(EXTENT.left, top, WIDTH, 348, 150, 9) +
    fill(
      rect(EXTENT.left, top, WIDTH, 40),
      lin([
        ['#4F4048', 0.35],
        ['#4F4048', 0],
      ]),
    ) +
    [
      [-90, 300, 130],
      [330, 372, 150],
      [-420, 400, 160],
      [640, 260, 140],
      [-800, 330, 170],
    ]
      .map(
        ([x, y, w]) =>
          fill(oval(x, y, w / 2, w * 0.15), '#7E6A50') +
          soft(oval(x - 6, y - 3, w * 0.36, w * 0.08), '#A59070', 0.8, 4) +
          at(x + w * 0.3, y + 8, tuft(9, 44, MOSS, { spread: 50, width: 0.11, seed: w })),
      )
      .join('') +
    fill(
      curve([
        ...Array.from({ length: 19 }, (_, i): Point => [EXTENT.left + (i * WIDTH) / 18, 468 + (i % 2) * 16]),
        [EXTENT.right, -EXTENT.bottom, true],
        [EXTENT.left, -EXTENT.bottom, true],
      ]),
      lin(['#B9AF72', '#A39A60', '#8C8654']),
    ) +
    fill(grass.slice(0, 300).join(''), '#8E8850') +
    fill(grass.slice(300).join(''), '#D2C684') +
    litter(EXTENT.left, top + 20, WIDTH, 620, 330, 91, 16)
  );
}
