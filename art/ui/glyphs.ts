/** Flat signs of 40 x 40 units around 0,0, in one colour. */
import { box, fill, line, oval } from '../kit';

type Glyph = (colour: string) => string;

export const glyph = {
  plus: (c) => line('M-11 0H11M0 -11V11', c, 8),
  close: (c) => line('M-10 -10L10 10M10 -10L-10 10', c, 8),
  check: (c) => line('M-12 1L-3 10L13 -9', c, 8),
  back: (c) => line('M6 -13L-7 0L6 13', c, 8),
  forward: (c) => line('M-6 -13L7 0L-6 13', c, 8),
  play: (c) => fill('M-8 -13Q-8 -18 -3 -15L14 -4Q19 0 14 4L-3 15Q-8 18 -8 13Z', c),
  next: (c) => fill('M-14 -8Q-18 -8 -15 -4L-3 9Q0 12 3 9L15 -4Q18 -8 14 -8Z', c),
  info: (c) => fill(oval(0, -12, 4.5), c) + line('M0 -1V13', c, 8),
  question: (c) => line('M-8 -7C-8 -17 9 -17 9 -7C9 0 0 0 0 6', c, 7) + fill(oval(0, 15, 4.2), c),
  video: (c) => fill(box(-19, -13, 28, 26, 7), c) + fill('M12 -4L19 -10Q22 -12 22 -8V8Q22 12 19 10L12 4Z', c),
  copy: (c) => line(box(-6, -14, 19, 21, 5), c, 5) + fill(box(-14, -6, 19, 21, 5), c),
  turn: (c) => line('M11 -8A14 14 0 1 0 14 3', c, 6) + fill('M17 -17L18 -1L3 -5Z', c),
  enlarge: (c) => line('M-13 -4V-13H-4M13 4V13H4M-12 -12L-3 -3M12 12L3 3', c, 5.5),
  save: (c) => line('M0 -15V5M-8 -3L0 6L8 -3M-14 7V14H14V7', c, 6),
  hourglass: (c) =>
    line('M-12 -16H12M-12 16H12', c, 6) + fill('M-10 -14H10Q10 -5 3 0Q10 5 10 14H-10Q-10 5 -3 0Q-10 -5 -10 -14Z', c),
  speaker: (c) => fill('M-17 -6H-9L1 -14V14L-9 6H-17Z', c) + line('M7 -6Q11 0 7 6M13 -11Q20 0 13 11', c, 4.5),
  note: (c) => fill(oval(-8, 11, 6.5, 5), c) + fill(oval(11, 7, 6.5, 5), c) + line('M-3 10V-12L16 -16V6', c, 4.5),
} satisfies Record<string, Glyph>;
