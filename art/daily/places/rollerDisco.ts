import { at, blur, box, clay, clip, fill, glow, heart, line, oval, pair, random, soft, star, WHITE } from '../../kit';
import { beam, chequers, FLOOR, ground, sky, W } from './parts';

/** The roller disco: a rainbow to skate through and a ball that throws stars. */
export function rollerDisco(h: number): string {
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
