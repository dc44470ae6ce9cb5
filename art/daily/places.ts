/** Where the friends are going. Each place hangs behind its friend in the photo booth: 750 wide, the floor 250 high. */
import {
  at,
  bloom,
  blur,
  box,
  clay,
  clip,
  curve,
  fill,
  glow,
  heart,
  lin,
  line,
  oval,
  type Point,
  pair,
  poly,
  ramp,
  random,
  soft,
  star,
  WHITE,
} from '../kit';
import { points } from '../person/points';

const FLOOR = 250;
const W = 750;

const ground = (h: number, colours: string[]) => fill(box(-10, h - FLOOR, W + 20, FLOOR + 10, 0), lin(colours));
const sky = (h: number, colours: string[]) => fill(box(0, 0, W, h, 0), lin(colours));
/** Boards or tiles whose joints run towards the eye. */
const joints = (h: number, colour: string, count = 9, opacity = 0.5) =>
  Array.from({ length: count }, (_, i) => {
    const u = (i / (count - 1)) * 2 - 1;
    return line(`M${375 + u * 420} ${h - FLOOR}L${375 + u * 820} ${h + 10}`, colour, 3, opacity);
  }).join('') + [0, 34, 84, 156].map((y) => line(`M-10 ${h - FLOOR + y}H760`, colour, 3, opacity)).join('');
/** Squares that grow towards the eye. */
const chequers = (h: number, colour: string, opacity = 1) => {
  const rows = [0, 34, 82, 150, 260];
  const cells: string[] = [];
  for (let r = 0; r < 4; r++)
    for (let c = -7; c < 7; c++) {
      if ((r + c) % 2) continue;
      const x = (k: number, y: number) => 375 + k * (62 + y * 0.3);
      const [a, b] = [rows[r], rows[r + 1]];
      cells.push(
        `M${x(c, a)} ${h - FLOOR + a}L${x(c + 1, a)} ${h - FLOOR + a}L${x(c + 1, b)} ${h - FLOOR + b}L${x(c, b)} ${h - FLOOR + b}Z`,
      );
    }
  return fill(cells.join(''), colour, opacity);
};
const sparks = (seed: number, count: number, top: number, foot: number, colours: readonly string[]) => {
  const next = random(seed);
  return Array.from({ length: count }, (_, i) =>
    fill(
      star(next() * W, top + next() * (foot - top), 5 + next() * 9, 4, 0.28, 0.1),
      colours[i % colours.length],
      0.85,
    ),
  ).join('');
};
/** A cone of light from a lamp. */
const beam = (x: number, y: number, fx: number, fy: number, width: number, colour: string, opacity = 0.4) =>
  blur(
    fill(
      poly(
        [
          [x - 8, y],
          [x + 8, y],
          [fx + width, fy],
          [fx - width, fy],
        ],
        0,
      ),
      lin([
        [colour, opacity],
        [colour, 0],
      ]),
    ),
    5,
  );
const crown = (x: number, y: number, r: number, colour: string, seed: number) => {
  const next = random(seed);
  const tone = ramp(colour);
  const balls = Array.from({ length: 11 }, (_, i): [number, number, number] => {
    const a = (i / 11) * Math.PI * 2;
    return [x + Math.cos(a) * r * 0.74, y + Math.sin(a) * r * 0.56, r * (0.34 + next() * 0.14)];
  });
  const all = balls.map(([bx, by, br]) => oval(bx, by, br)).join('') + oval(x, y, r * 0.8, r * 0.62);
  return (
    fill(balls.map(([bx, by, br]) => oval(bx + 2, by + 7, br)).join(''), tone.dark) +
    fill(all, colour) +
    balls
      .map(([bx, by, br]) => soft(oval(bx - br * 0.25, by - br * 0.3, br * 0.55, br * 0.42), tone.light, 0.6, 6))
      .join('')
  );
};

/** The launch of a new lipstick: a curtain of stars, the thing itself as large as a tree, and everybody's cameras. */
function launchParty(h: number): string {
  const foot = h - FLOOR;
  const curtain = Array.from({ length: 16 }, (_, i) =>
    fill(box(i * 48 - 8, 0, 30, foot, 0), lin(['#8C86F0', '#B7AEFA']), 0.55),
  ).join('');
  const lipstick = (x: number, size: number, colour: string) =>
    at(
      x,
      foot + 6,
      clay(box(-52, -120, 104, 120, 12), '#4B429E', { depth: 12 }) +
        clay(box(-42, -190, 84, 76, 8), '#FFC95C', { depth: 10 }) +
        clay(curve(points('-34,-188! -34,-290 -20,-330 34,-356! 34,-188!')), colour, { depth: 13 }) +
        soft(oval(-16, -260, 6, 46), WHITE, 0.6, 4) +
        fill(star(0, -60, 24), '#FFE08A'),
      size,
    );
  const balloon = (x: number, y: number, r: number, colour: string) =>
    line(`M${x} ${y + r}q10 60 -6 130`, '#FFFFFF', 2.4, 0.6) +
    clay(oval(x, y, r * 0.88, r), colour, { depth: 10 }) +
    soft(oval(x - r * 0.32, y - r * 0.4, r * 0.2, r * 0.28), WHITE, 0.8, 3);
  return (
    sky(h, ['#6B62D9', '#9A8CF2', '#D9C6FF']) +
    curtain +
    sparks(5, 46, 60, foot - 60, ['#FFF3B8', '#FFFFFF', '#FFD9F0']) +
    blur(
      fill(oval(375, 500, 246), '#FFE9A8') +
        fill(oval(375, 500, 226), lin(['#FFFDF4', '#FFE1EE', '#E6D6FF'])) +
        fill(star(375, 500, 150), '#FFFFFF', 0.55),
      1.6,
    ) +
    Array.from({ length: 24 }, (_, i) => {
      const a = (i / 24) * Math.PI * 2;
      const [x, y] = [375 + Math.cos(a) * 236, 500 + Math.sin(a) * 236];
      return glow(x, y, 17, '#FFF6C8', 0.9) + fill(oval(x, y, 6), WHITE);
    }).join('') +
    blur(
      lipstick(96, 0.98, '#F0507E') +
        lipstick(668, 0.8, '#FF8A5C') +
        balloon(52, 330, 42, '#FF9DC4') +
        balloon(134, 262, 36, '#FFD36B') +
        balloon(694, 380, 40, '#7FDCD2') +
        balloon(622, 300, 30, '#FF9DC4'),
      1.4,
    ) +
    ground(h, ['#A892F0', '#C9B4FA', '#E6D3FF']) +
    chequers(h, '#FFFFFF', 0.18) +
    soft(oval(375, foot + 120, 330, 90), '#FFF3FA', 0.7, 24) +
    fill(box(-10, foot - 8, 770, 14, 0), lin(['#FFE9A8', '#E9AE44'])) +
    beam(150, 30, 330, foot + 120, 150, '#FFF6D8', 0.5) +
    beam(600, 30, 420, foot + 120, 150, '#FFD9F4', 0.5)
  );
}

/** The lighthouse at dusk: somebody has put a lamp in the window. */
function lighthouse(h: number): string {
  const foot = h - FLOOR;
  const sea = 560;
  const tower = curve(points('540,300! 640,300! 668,700! 512,700!'));
  const bands = [0, 2, 4].map((i) => fill(box(480, 300 + i * 80, 220, 80, 0), lin(['#F2614E', '#D9463F']))).join('');
  const gull = (x: number, y: number, s: number) => at(x, y, line('M-26 -8Q-12 -18 0 0Q12 -18 26 -8', WHITE, 6), s);
  const next = random(8);
  return (
    sky(h, ['#3F6FC4', '#7FA8E8', '#FFC7B8', '#FFE3B8', '#FFE9C8']) +
    sparks(9, 18, 60, 300, ['#FFF6D0']) +
    glow(190, sea - 20, 210, '#FFF3B8', 0.95) +
    fill(oval(190, sea - 16, 62), '#FFF3C8') +
    at(110, 300, blur(fill(oval(-40, 6, 46, 15) + oval(16, -5, 54, 23) + oval(70, 8, 40, 13), '#FFE9EE'), 3, 0.75)) +
    at(380, 420, blur(fill(oval(-40, 6, 46, 12) + oval(16, -3, 54, 17) + oval(70, 8, 40, 10), '#FFE9EE'), 3, 0.7)) +
    fill(box(0, sea, W, h - sea, 0), lin(['#7FC6E0', '#2E8FBC', '#236F9E'])) +
    // the sun's way over the water
    Array.from({ length: 13 }, (_, i) =>
      soft(oval(190 + (i % 2 ? 12 : -12), sea + 10 + i * i * 1.6, 34 + i * 6, 3 + i * 0.6), '#FFF3C0', 0.85, 2),
    ).join('') +
    Array.from({ length: 46 }, () => {
      const y = sea + 8 + next() ** 1.4 * (foot - sea);
      return line(`M${next() * W} ${y}q18 -6 36 0t36 0`, '#E3F8FF', 2 + (y - sea) / 90, 0.5);
    }).join('') +
    beam(590, 250, -120, 150, 90, '#FFF6C0', 0) +
    blur(
      fill(
        poly(
          [
            [580, 244],
            [580, 262],
            [-20, 380],
            [-20, 120],
          ],
          0,
        ),
        lin(
          [
            ['#FFF6C0', 0.1],
            ['#FFF6C0', 0.85],
          ],
          [0, 0, 1, 0],
        ),
      ),
      8,
    ) +
    blur(
      clay(tower, '#FFF8EC', { depth: 20, inside: bands + soft(box(628, 280, 60, 460, 0), '#8A3A5E', 0.35, 14) }) +
        clay(box(526, 284, 128, 22, 6), '#3F4F86', { depth: 6 }) +
        glow(590, 250, 90, '#FFF0A0', 1) +
        fill(box(556, 214, 68, 72, 6), lin(['#FFFBE0', '#FFE07A'])) +
        line('M572 214V286M590 214V286M608 214V286', '#3F4F86', 4) +
        clay(curve(points('540,216! 590,162! 640,216!')), '#F2614E', { depth: 8 }) +
        fill(oval(590, 160, 7), '#FFD45E') +
        [440, 590]
          .map((y) => fill(box(577, y, 26, 40, 13), '#FFE48A') + line(box(577, y, 26, 40, 13), '#3F4F86', 4))
          .join('') +
        clay(curve(points('420,720! 452,660 500,640 560,668 620,640 700,650 780,620! 780,780! 400,780!')), '#7A6F9A', {
          depth: 16,
        }),
      1.2,
    ) +
    gull(330, 250, 1) +
    gull(266, 300, 0.7) +
    gull(420, 330, 0.55) +
    ground(h, ['#C98F6A', '#DDA77C', '#E9BC90']) +
    joints(h, '#96603F', 11) +
    fill(box(-10, foot - 8, 770, 14, 4), '#F3CFA4') +
    [44, 706]
      .map(
        (x) =>
          clay(box(x - 20, foot - 110, 40, 150, 10), '#A8704C', { depth: 9 }) +
          [0, 12, 24].map((y) => line(`M${x - 21} ${foot - 70 + y}q21 9 42 0`, '#FFF0D4', 8)).join(''),
      )
      .join('') +
    line(`M64 ${foot - 52}Q375 ${foot + 16} 686 ${foot - 52}`, '#FFF0D4', 9) +
    line(`M64 ${foot - 49}Q375 ${foot + 19} 686 ${foot - 49}`, '#D9AE82', 3)
  );
}

/** The final of the square dances: fans like a rising sun, lanterns, a golden stage. */
function danceStage(h: number): string {
  const foot = h - FLOOR;
  const fan = (x: number, y: number, r: number, colour: string, rib: string) => {
    const count = 17;
    const ring = (reach: number) =>
      Array.from({ length: count + 1 }, (_, i): Point => {
        const a = Math.PI * (1 + i / count);
        const wave = reach * (i % 2 ? 0.975 : 1);
        return [x + Math.cos(a) * wave, y + Math.sin(a) * wave, true];
      });
    const shape = curve([...ring(r), [x + 10, y, true], [x - 10, y, true]]);
    const ribs = ring(r)
      .map(([rx, ry], i) => line(`M${x} ${y}L${rx} ${ry}`, i % 2 ? ramp(colour).dark : rib, i % 2 ? 7 : 3, 0.55))
      .join('');
    return (
      clay(shape, colour, {
        depth: 12,
        inside: ribs + line(oval(x, y, r * 0.9), '#FFD978', 9) + line(oval(x, y, r * 0.56), '#FFD978', 5),
      }) +
      [30, 60, 90, 120, 150]
        .map((d) => {
          const a = Math.PI + (d * Math.PI) / 180;
          return bloom(x + Math.cos(a) * r * 0.73, y + Math.sin(a) * r * 0.73, r * 0.1, '#FFF0E0');
        })
        .join('')
    );
  };
  const lantern = (x: number, y: number, s: number) =>
    line(`M${x} 0V${y - 44 * s}`, '#B9372E', 3) +
    glow(x, y, 100 * s, '#FFD98A', 0.75) +
    at(
      x,
      y,
      clay(oval(0, 0, 50, 42), '#F2483C', {
        depth: 12,
        inside:
          [14, 32].map((r) => line(oval(0, 0, r, 42), '#FFB25E', 3, 0.7)).join('') + glow(-4, 4, 34, '#FFE08A', 0.8),
      }) +
        clay(box(-20, -50, 40, 12, 4), '#FFC53D', { depth: 3 }) +
        clay(box(-20, 38, 40, 12, 4), '#FFC53D', { depth: 3 }) +
        [-10, 0, 10].map((d) => line(`M${d} 50v34`, '#FFC53D', 4)).join(''),
      s,
    );
  return (
    sky(h, ['#C9304A', '#F2655A', '#FFA07A', '#FFD3A0']) +
    Array.from({ length: 13 }, (_, i) => {
      const a = Math.PI * (1 + (i + 0.25) / 13);
      const b = Math.PI * (1 + (i + 0.75) / 13);
      return fill(
        `M375 ${foot}L${375 + Math.cos(a) * 1100} ${foot + Math.sin(a) * 1100}L${375 + Math.cos(b) * 1100} ${foot + Math.sin(b) * 1100}Z`,
        '#FFE3A8',
        0.22,
      );
    }).join('') +
    blur(
      fan(120, foot + 10, 250, '#FF8FA0', '#FFE3DC') +
        fan(630, foot + 10, 250, '#FF8FA0', '#FFE3DC') +
        fan(375, foot + 14, 352, '#2FA391', '#BFEFD9'),
      1.5,
    ) +
    lantern(82, 232, 1) +
    lantern(208, 168, 0.74) +
    lantern(668, 238, 1) +
    lantern(548, 164, 0.74) +
    ground(h, ['#E98A4E', '#F7B06A', '#FFCB8A']) +
    joints(h, '#C9603A', 11, 0.45) +
    soft(oval(375, foot + 128, 300, 74), '#FFF6D0', 0.85, 22) +
    clay(box(-10, foot - 14, 770, 26, 6), '#FFC53D', { depth: 8 }) +
    Array.from(
      { length: 13 },
      (_, i) => glow(i * 62, foot, 24, '#FFFBD8', 0.9) + fill(oval(i * 62, foot, 7), WHITE),
    ).join('') +
    sparks(21, 22, 120, foot, ['#FFF3C0', '#FFFFFF'])
  );
}

/** The garden in which a sister is waiting for her brother's arm. */
function weddingGarden(h: number): string {
  const foot = h - FLOOR;
  const next = random(31);
  const flowers = Array.from({ length: 60 }, (_, i): string => {
    const a = Math.PI * (1 + (i + 0.5) / 60);
    const [rx, ry] = [232 + (next() - 0.5) * 44, 420 + (next() - 0.5) * 44];
    const [x, y] = [375 + Math.cos(a) * rx, 700 + Math.sin(a) * ry];
    return bloom(x, y, 15 + next() * 15, ['#FFFDF6', '#FFC4D2', '#FF9DB0', '#FFE3B0'][i % 4]);
  }).join('');
  const leaves = Array.from({ length: 40 }, (_, i) => {
    const a = Math.PI * (1 + (i + 0.5) / 40);
    const s = i % 2 ? 262 : 206;
    return fill(oval(375 + Math.cos(a) * s, 700 + Math.sin(a) * (s + 190), 26, 17), i % 3 ? '#7CC086' : '#A6D99A');
  }).join('');
  const chair = (x: number, y: number, s: number, side: number) =>
    at(
      x,
      y,
      `<g transform="scale(${side} 1)">${line('M-30 0V80M30 0V84M22 -6V70', '#E9DCCB', 7)}${clay(box(-36, -104, 72, 96, 30), '#FFFDF8', { depth: 8 })}${clay(box(-40, -14, 80, 22, 9), '#FFF3E6', { depth: 5 })}${bloom(26, -88, 16, '#FF9DB0')}</g>`,
      s,
    );
  return (
    sky(h, ['#8FD3F0', '#C9ECF6', '#FFF6DC', '#E3F5C8']) +
    glow(600, 150, 190, '#FFFBD8', 0.95) +
    blur(
      crown(60, 470, 190, '#8FCF9A', 1) +
        crown(700, 450, 200, '#8FCF9A', 2) +
        crown(230, 560, 130, '#A9DDA2', 3) +
        crown(530, 560, 130, '#A9DDA2', 4),
      4,
    ) +
    fill(`M-10 ${foot - 120}Q375 ${foot - 190} 760 ${foot - 120}V${h}H-10Z`, lin(['#B4E08F', '#7CC982'])) +
    line('M143 800V690Q143 290 375 286Q607 290 607 690V800', '#FFFDF6', 16) +
    leaves +
    flowers +
    pair((side) =>
      [0, 1, 2, 3, 4]
        .map((i) =>
          bloom(375 + side * (230 + (i % 2) * 18), 690 + i * 30, 21 - (i % 2) * 4, i % 2 ? '#FFC4D2' : '#FFFDF6'),
        )
        .join(''),
    ) +
    ground(h, ['#9AD488', '#83CB82', '#6FBF7C']) +
    fill(
      poly(
        [
          [290, foot - 40],
          [460, foot - 40],
          [690, h + 10],
          [60, h + 10],
        ],
        0,
      ),
      lin(['#FFF3EC', '#FFE0DC', '#FFF6F0']),
    ) +
    line(`M290 ${foot - 40}L60 ${h + 10}M460 ${foot - 40}L690 ${h + 10}`, '#FFC4C8', 7) +
    pair((side) => chair(375 + side * 236, foot - 20, 0.72, side) + chair(375 + side * 322, foot + 64, 1.06, side)) +
    Array.from({ length: 34 }, () =>
      fill(oval(130 + next() * 490, foot + next() * 240, 7, 4.6), next() > 0.5 ? '#FF9DB0' : '#FFC9A8', 0.9),
    ).join('')
  );
}

/** The evening before the opening: all light is on the photographs. */
function gallery(h: number): string {
  const foot = h - FLOOR;
  const photo = (x: number, y: number, w: number, tall: number, scene: string, frame = '#4A3F66') =>
    beam(x, 60, x, y + tall / 2 + 60, w * 0.75, '#FFF3C8', 0.7) +
    at(
      x,
      y,
      soft(box(-w / 2 + 6, -tall / 2 + 14, w, tall, 4), '#6A4A7E', 0.45, 10) +
        clay(box(-w / 2 - 9, -tall / 2 - 9, w + 18, tall + 18, 5), frame, { depth: 5 }) +
        fill(box(-w / 2, -tall / 2, w, tall, 2), '#FFFDF8') +
        clip(box(-w / 2 + 13, -tall / 2 + 13, w - 26, tall - 26, 1), scene),
    );
  const dusk = (a: string, b: string) => fill(box(-200, -200, 400, 400, 0), lin([a, b], [0, 0.3, 0, 0.7]));
  const runway =
    dusk('#6F5AA8', '#F2A0B8') +
    fill(
      poly(
        [
          [-20, -10],
          [20, -10],
          [70, 140],
          [-70, 140],
        ],
        0,
      ),
      '#FFF3DC',
    ) +
    fill(oval(0, -48, 11, 13) + curve(points('-12,-34! 12,-34! 9,0 26,62! -26,62! -9,0')), '#3F2F5E') +
    glow(0, -110, 90, '#FFF6D0', 0.8);
  const balloons =
    dusk('#8FD0EA', '#FFF0D0') +
    fill(oval(-24, -30, 24, 29), '#F2655A') +
    fill(oval(22, -8, 20, 24), '#FFC53D') +
    line('M-24 0Q-10 40 0 70M22 16Q10 40 0 70', '#5A4A6E', 2.4);
  const rain =
    dusk('#3F6F9E', '#9AD3D6') +
    fill('M-56 10A56 50 0 0 1 56 10Q42 0 28 10Q14 0 0 10Q-14 0 -28 10Q-42 0 -56 10Z', '#FFC53D') +
    line('M0 8V58q0 12 12 10', '#FFF6E4', 5) +
    [-60, -30, 34, 62].map((x) => line(`M${x} -70l-8 24`, '#E3F6FF', 3, 0.7)).join('');
  const smile =
    dusk('#FFB9A0', '#FFE3B8') +
    fill(oval(0, 10, 46, 50), '#FFF3DC') +
    line('M-24 4q8 -9 16 0M8 4q8 -9 16 0M-20 22q20 26 40 0', '#6A3F5E', 5);
  const city =
    dusk('#FFBFA8', '#FFF0D0') +
    [-70, -38, -4, 34, 62].map((x, i) => fill(box(x, -10 - (i % 3) * 26, 28, 170, 2), '#E9A3B0')).join('') +
    fill(oval(40, -70, 17), '#FFFDF0');
  return (
    sky(h, ['#E6DAF2', '#F6ECF4', '#FFF3EA']) +
    fill(box(0, 0, W, 70, 0), lin(['#8E7BAE', '#B3A2CC'])) +
    fill(box(0, 66, W, 9, 0), '#5F4F82') +
    photo(104, 320, 158, 210, runway) +
    photo(646, 306, 166, 190, rain) +
    photo(98, 610, 146, 150, smile, '#C9975A') +
    photo(654, 580, 154, 204, balloons, '#C9975A') +
    photo(375, 380, 232, 300, city) +
    [104, 375, 646]
      .map((x) => at(x, 78, clay(box(-15, -8, 30, 34, 8), '#4A3F66', { depth: 5 }) + glow(0, 28, 30, '#FFF6D0', 1)))
      .join('') +
    fill(box(-10, foot - 30, 770, 32, 0), lin(['#FFFDFA', '#D9C9E3'])) +
    ground(h, ['#C99A7E', '#DDB294', '#EAC6A6']) +
    joints(h, '#A87458', 11, 0.4) +
    [104, 375, 646].map((x) => soft(oval(x, foot + 46, 88, 30), '#FFF6E0', 0.75, 16)).join('') +
    pair((side) =>
      at(
        375 + side * 318,
        foot + 18,
        clay(box(-7, -96, 14, 96, 5), '#E9B54A', { depth: 4 }) +
          clay(oval(0, -98, 13), '#FFD978', { depth: 4 }) +
          clay(oval(0, 2, 28, 9), '#C98E32', { depth: 4 }),
      ),
    ) +
    line(
      `M57 ${foot - 70}Q30 ${foot - 16} -20 ${foot - 10}M693 ${foot - 70}Q720 ${foot - 16} 770 ${foot - 10}`,
      '#D9405E',
      12,
    )
  );
}

/** The university on the day when hats fly. */
function campus(h: number): string {
  const foot = h - FLOOR;
  const pane = (x: number, y: number) =>
    fill(box(x - 20, y, 40, 66, 20), '#FFFDF6') +
    fill(box(x - 14, y + 6, 28, 56, 14), lin(['#A8DDF0', '#E6F8FC'])) +
    line(`M${x} ${y + 6}V${y + 62}M${x - 14} ${y + 34}H${x + 14}`, '#FFFDF6', 3.4);
  const cap = (x: number, y: number, s: number, turn: number) =>
    at(
      x,
      y,
      clay(curve(points('-24,2! 24,2! 22,26 0,34 -22,26')), '#33407E', { depth: 5 }) +
        clay(
          poly(
            [
              [-52, 0],
              [0, -22],
              [52, 0],
              [0, 22],
            ],
            3,
          ),
          '#4A5AA8',
          { depth: 5 },
        ) +
        line('M0 0Q34 4 40 34', '#FFC53D', 4) +
        clay(box(34, 32, 12, 20, 4), '#FFC53D', { depth: 2.4 }),
      s,
      turn,
    );
  const next = random(17);
  return (
    sky(h, ['#6FC0F0', '#B9E4F8', '#FFF0E3']) +
    [
      [130, 210, 1.2],
      [560, 170, 0.9],
      [660, 330, 0.8],
    ]
      .map(([x, y, s]) =>
        at(x, y, blur(fill(oval(-40, 6, 40, 17) + oval(10, -4, 46, 25) + oval(56, 8, 36, 15), WHITE), 2.4, 0.9), s),
      )
      .join('') +
    blur(
      clay(box(70, 470, 610, 390, 4), '#E98F76', { depth: 14 }) +
        clay(
          poly(
            [
              [50, 476],
              [110, 400],
              [640, 400],
              [700, 476],
            ],
            4,
          ),
          '#5F78B0',
          { depth: 9 },
        ) +
        clay(box(300, 270, 150, 590, 4), '#F2A488', { depth: 14 }) +
        clay(
          poly(
            [
              [282, 276],
              [375, 150],
              [468, 276],
            ],
            4,
          ),
          '#5F78B0',
          { depth: 10 },
        ) +
        line('M375 152V112', '#FFC53D', 5) +
        fill('M377 112l40 12 -40 14z', '#FF6F8B') +
        clay(oval(375, 340, 46), '#FFFDF6', { depth: 7 }) +
        line('M375 340V310M375 340L396 352', '#4A3F66', 6) +
        [0, 90, 180, 270].map((a) => at(375, 340, fill(oval(0, -36, 4), '#E0527A'), 1, a)).join('') +
        [120, 190, 256, 494, 560, 630].map((x) => pane(x, 510) + pane(x, 620)).join('') +
        pane(375, 420) +
        // Wide and pale, or it would be seen as bits between the legs of whoever stands before it.
        fill(box(312, 620, 126, 240, 60), '#FFF3E0') +
        fill(box(322, 630, 106, 230, 50), '#F5BFA0'),
      1.2,
    ) +
    pair((side) => {
      const x = 375 + side * 330;
      return (
        clay(
          curve(
            points(
              `${x - 16},${foot + 26}! ${x - 9},640 ${x - 12},540! ${x + 12},540! ${x + 9},640 ${x + 18},${foot + 26}!`,
            ),
          ),
          '#A8705E',
          { depth: 6 },
        ) +
        crown(x, 500, 140, '#FFB3C8', side + 5) +
        Array.from({ length: 16 }, () =>
          bloom(x + (next() - 0.5) * 220, 500 + (next() - 0.5) * 150, 11, '#FFE6EE'),
        ).join('')
      );
    }) +
    ground(h, ['#A6DB8A', '#83CB82', '#6FBF7C']) +
    fill(
      poly(
        [
          [318, foot],
          [432, foot],
          [640, h + 10],
          [110, h + 10],
        ],
        0,
      ),
      lin(['#FFEFD6', '#F7DDBB']),
    ) +
    [30, 76, 140].map((y) => line(`M${318 - y * 0.83} ${foot + y}H${432 + y * 0.83}`, '#DDB88E', 4, 0.6)).join('') +
    pair((side) =>
      [0, 1, 2, 3, 4]
        .map((i) => bloom(375 + side * (100 + i * 42), foot + 26 + i * 44, 13 + i * 2, i % 2 ? '#FFFDF6' : '#FFD36B'))
        .join(''),
    ) +
    cap(196, 330, 0.8, -24) +
    cap(562, 296, 0.95, 20) +
    cap(486, 214, 0.6, -12) +
    cap(262, 230, 0.56, 30) +
    Array.from({ length: 36 }, () =>
      at(next() * W, 120 + next() * 760, fill(oval(0, 0, 7, 4), '#FF9DB8', 0.9), 1, next() * 180),
    ).join('')
  );
}

/** The roller disco: a rainbow to skate through and a ball that throws stars. */
function rollerDisco(h: number): string {
  const foot = h - FLOOR;
  const arches = ['#FF5C9A', '#FF9A4A', '#FFE15E', '#3FD9C4', '#5C9DFF'];
  const next = random(44);
  const spots = Array.from({ length: 54 }, (_, i) =>
    fill(
      oval(next() * W, 90 + next() * (foot - 130), 7 + next() * 11, 5 + next() * 8),
      ['#FF8AD8', '#6FF0E0', '#FFE15E'][i % 3],
      0.5,
    ),
  ).join('');
  const ball = oval(0, 0, 82);
  const facets = [-60, -40, -20, 0, 20, 40, 60]
    .map((y, r) =>
      [-75, -60, -40, -20, 0, 20, 40, 60]
        .map((x, c) =>
          fill(
            box(x - 9, y - 9, 18, 18, 3),
            ['#F3EAFF', '#C9B8F5', '#9FE8E4', '#FFC4E3', '#FFFFFF'][(r * 3 + c * 2) % 5],
          ),
        )
        .join(''),
    )
    .join('');
  return (
    sky(h, ['#3B1F78', '#7432A8', '#C9429E']) +
    spots +
    arches
      .map((colour, i) => {
        const r = 322 - i * 34;
        const d = `M${375 - r} ${foot}V${foot - 150}A${r} ${r} 0 0 1 ${375 + r} ${foot - 150}V${foot}`;
        return blur(line(d, colour, 26, 0.6), 10) + line(d, colour, 15) + line(d, '#FFFFFF', 5, 0.8);
      })
      .join('') +
    beam(375, 200, 90, foot + 90, 90, '#FFC4F0', 0.5) +
    beam(375, 200, 660, foot + 90, 90, '#B4FFF4', 0.5) +
    line('M375 0V120', '#E3D3FF', 4) +
    glow(375, 196, 170, '#FFE3FF', 0.8) +
    at(
      375,
      196,
      fill(ball, '#7A5FC4') +
        clip(
          ball,
          facets + soft(oval(38, 44, 60, 54), '#4A1F8A', 0.6, 18) + soft(oval(-30, -34, 30, 24), WHITE, 0.9, 9),
        ),
    ) +
    [
      [290, 150, 22],
      [462, 236, 18],
      [440, 128, 14],
      [300, 250, 12],
    ]
      .map(([x, y, r]) => fill(star(x, y, r, 4, 0.28, 0.1), WHITE))
      .join('') +
    pair((side) =>
      at(
        375 + side * 322,
        foot - 70,
        clay(box(-48, -130, 96, 210, 16), '#4A2A8E', { depth: 10 }) +
          [-76, 18]
            .map(
              (y, i) =>
                clay(oval(0, y, 34 + i * 6), '#2FBFC4', { depth: 7 }) +
                fill(oval(0, y, 20 + i * 4), '#2A1660') +
                fill(oval(0, y, 8), '#FF7AC0'),
            )
            .join(''),
      ),
    ) +
    ground(h, ['#FF7AB8', '#F05FA8', '#C9429E']) +
    chequers(h, '#FFE9F6', 0.9) +
    soft(oval(375, foot + 130, 320, 80), '#FFF6FF', 0.55, 26) +
    fill(box(-10, foot - 6, 770, 12, 0), '#FFE15E') +
    fill(heart(78, 300, 34), '#FF5C9A') +
    line(heart(78, 300, 34), '#FFD9EC', 5) +
    line(star(672, 300, 42), '#FFE15E', 7) +
    line(star(672, 300, 42), WHITE, 2.6)
  );
}

/** By friend, from the second on; the first goes to the roof. */
export const places = { launchParty, lighthouse, danceStage, weddingGarden, gallery, campus, rollerDisco };
