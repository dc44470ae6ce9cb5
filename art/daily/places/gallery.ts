import { at, box, clay, clip, curve, fill, glow, lin, line, oval, pair, poly, soft } from '../../kit';
import { points } from '../../person/points';
import { beam, FLOOR, ground, joints, sky, W } from './parts';

/** The evening before the opening: all light is on the photographs. */
export function gallery(h: number): string {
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
