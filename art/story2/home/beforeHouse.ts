/** The loft's worn windows, stairs and railing, and the bulb where a lamp should be. */
import {
  at,
  box,
  clip,
  crack,
  curve,
  deep,
  dust,
  fill,
  line,
  num,
  onWall,
  oval,
  poly,
  rect,
  soft,
  type Theme,
  web,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { newsprint, proof, title } from '../print';
import { RED } from './beforePaper';
import type { Piece } from './motifs';
import { city } from './view';

/** It hangs where a lamp should be. */
export const bulb = () =>
  line('M0 -190V-20', '#6F6470', 3.5) +
  fill(oval(0, 8, 46), '#F3E3B4', 0.2) +
  form(box(-8, -24, 16, 18, 3), '#6F6470', 3) +
  form(curve(points('-8,-8! -10,2 -18,14 -12,30 0,35 12,30 18,14 10,2 8,-8!')), '#EFDFA8', 4) +
  line('M-5 12l3 -8l3 8l3 -8l3 8', '#A9744E', 1.6);

/** Curtains cost money; newspapers come by themselves. */
export function oldFrenchWindow({ metal }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 20, -height + 16, width - 40, height - 22];
  const frame = box(x - 7, y - 7, w + 14, h + 13, 5);
  const glass = rect(x, y, w, h);
  const sheet = (sx: number, sy: number, sw: number, sh: number, turn: number, tone = '#E6D8BF') => {
    const d = rect(-sw / 2, -sh / 2, sw, sh);
    const tape = [-1, 1]
      .map((s) => at((s * sw) / 2, -sh / 2, fill(rect(-11, -4, 22, 8), '#C9A67E', 0.9), 1, s * 40))
      .join('');
    return at(
      sx,
      sy,
      fill(d, tone) + newsprint(d, 24, 0, '#8A7C92', 0.6) + line(d, deep(tone, 1), 1.6, 0.6) + tape,
      1,
      turn,
    );
  };
  const bars = `M0 ${y}v${h}M${x} ${num(y + h / 4)}h${w}M${x} ${num(y + h / 2)}h${w}M${x} ${num(y + h * 0.75)}h${w}`;
  return (
    onWall(frame, 6, 8, 0.24) +
    form(frame, metal, 5) +
    clip(
      glass,
      city(x, y, w, h, { clear: false }) +
        line(bars, metal, 6) +
        dust(0, -20, w, 60) +
        sheet(x + w * 0.26, y + h * 0.22, 118, 92, -4) +
        sheet(x + w * 0.74, y + h * 0.16, 112, 76, 5, '#DCCDB2') +
        sheet(x + w * 0.2, y + h * 0.6, 96, 100, 6, '#DCCDB2') +
        sheet(x + w * 0.6, y + h * 0.5, 120, 90, -7) +
        sheet(x + w * 0.84, y + h * 0.82, 90, 84, 8),
    ) +
    crack(x + w * 0.4, y + h * 0.74, 0.7, 10, '#FFFFFF') +
    web(x - 4, y - 4, 66)
  );
}

export function oldWindow({ metal, wood }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 10, -height + 6, width - 20, height - 34];
  const frame = box(x - 7, y - 7, w + 14, h + 14, 5);
  const cover = rect(-46, -62, 92, 124);
  return (
    onWall(frame, 6, 9, 0.22) +
    form(frame, metal, 5) +
    clip(rect(x, y, w, h), city(x, y, w, h, { clear: false }) + dust(0, -40, w, 40)) +
    line(`M0 ${y}v${h}M${x} ${num(y + h / 2)}h${w}`, metal, 6) +
    at(
      -10,
      y + h / 2,
      fill(cover, '#C9A050') +
        fill(oval(0, 6, 26), '#E3D0A2') +
        title(0, -48, '春季号', 17, '#F6EBDA') +
        line('M-30 46h60M-30 54h38', '#F6EBDA', 3, 0.8) +
        line(cover, '#8A6A3A', 2, 0.5),
      1,
      -7,
    ) +
    form(box(-width / 2, -28, width, 18, 5), wood, 4) +
    at(
      44,
      -28,
      form('M-13 -20H13L9 0H-9Z', '#A9744E', 3) +
        line('M0 -20Q-4 -40 -18 -38M0 -20Q6 -42 18 -30M0 -20V-34', '#96945E', 4),
    ) +
    web(x, y, 44)
  );
}

/** The way up: a ladder whose missing rungs have been replaced from the desk. */
export const oldStairs: Piece = ({ wood }, eye, _, height) => {
  const [foot, top] = [58, 44];
  const x = (y: number) => foot + ((top - foot) * -y) / height;
  const rungs = Array.from({ length: 10 }, (_, i) => {
    const y = -36 - i * 48;
    const w = x(y);
    if (i === 3)
      return at(
        0,
        y,
        form(
          box(-w - 8, -7, w * 2 + 16, 12, 1),
          '#E3BE62',
          2,
          line(Array.from({ length: 15 }, (__, t) => `M${-w + t * 7} -7v${t % 5 ? 4 : 8}`).join(''), '#6B5A55', 1.6),
        ),
        1,
        -3,
      );
    if (i === 6)
      return at(
        0,
        y,
        form(box(-w - 6, -4, w * 2 + 12, 8, 3), RED, 2) + form(`M${w + 6} -4l12 4l-12 4Z`, '#E9C79E', 1),
        1,
        4,
      );
    if (i === 7)
      return form(
        poly(
          [
            [-w, y - 5],
            [-w * 0.3, y - 3],
            [-w * 0.36, y + 1],
            [-w * 0.26, y + 5],
            [-w, y + 5],
          ],
          1,
        ),
        wood,
        2,
      );
    return form(box(-w, y - 5, w * 2, 10, 4), wood, 3);
  });
  return (
    eye.ground(120, 30, 0.3) +
    soft(`M${-foot + 14} 0L${-top + 20} ${-height}H${top + 22}L${foot + 24} 0Z`, '#6A3350', 0.14, 8) +
    rungs.join('') +
    [-1, 1]
      .map((side) =>
        form(
          poly(
            [
              [side * foot - 6, 0],
              [side * foot + 6, 0],
              [side * top + 5, -height],
              [side * top - 5, -height],
            ],
            3,
          ),
          deep(wood, 0.1),
          4,
        ),
      )
      .join('') +
    at(
      0,
      -84,
      line('M-34 -10L0 -22L34 -10', '#8A7A78', 2) +
        form(box(-36, -12, 72, 26, 3), '#E6D8BF', 3) +
        title(0, 1, '小心！', 15, RED),
      1,
      -4,
    )
  );
};

/** A washing line keeps her from falling, more or less. */
export const oldRailing: Piece = ({ wood }, _, width, height) => {
  const half = width / 2;
  const peg = (x: number, y: number) => form(box(x - 2.5, y - 5, 5, 12, 1.5), '#C9A050', 1.5);
  const post = (x: number) => form(box(x, -height + 4, 8, height - 4, 2), wood, 3);
  return (
    // The second post is also the next length's first: the line ends at one beside the stairs, too.
    post(-half) +
    post(half) +
    line(`M${-half + 4} ${-height + 12}Q0 ${-height + 32} ${half + 4} ${-height + 12}`, '#B9A07E', 4) +
    proof(-26, -30, 30, 3, 2, '#EFE2CE') +
    peg(-26, -50) +
    at(30, -48, form('M-8 0H8V22Q8 32 18 32V40H-2Q-8 38 -8 30Z', '#8FA09A', 3, fill(rect(-9, 3, 20, 5), '#D9CDB8'))) +
    peg(30, -49)
  );
};
