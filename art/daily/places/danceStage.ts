import { at, bloom, blur, box, clay, curve, fill, glow, line, oval, type Point, ramp, soft, WHITE } from '../../kit';
import { FLOOR, ground, joints, sky, sparks } from './parts';

/** The final of the square dances: fans like a rising sun, lanterns, a golden stage. */
export function danceStage(h: number): string {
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
