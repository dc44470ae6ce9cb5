import { at, blur, box, clay, curve, fill, glow, lin, line, oval, poly, random, soft, WHITE } from '../../kit';
import { points } from '../../person/points';
import { beam, FLOOR, ground, joints, sky, sparks, W } from './parts';

/** The lighthouse at dusk: somebody has put a lamp in the window. */
export function lighthouse(h: number): string {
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
