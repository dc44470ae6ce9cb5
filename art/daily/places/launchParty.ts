import { at, blur, box, clay, curve, fill, glow, lin, line, oval, soft, star, WHITE } from '../../kit';
import { points } from '../../person/points';
import { beam, chequers, FLOOR, ground, sky, sparks } from './parts';

/** The launch of a new lipstick: a curtain of stars, the thing itself as large as a tree, and everybody's cameras. */
export function launchParty(h: number): string {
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
