import { at, bloom, blur, box, clay, fill, glow, lin, line, oval, pair, poly, random } from '../../kit';
import { crown, FLOOR, ground, sky } from './parts';

/** The garden in which a sister is waiting for her brother's arm. */
export function weddingGarden(h: number): string {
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
