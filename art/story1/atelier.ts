/** What an illustrator needs about her: paper, paint, and books with pictures. It goes with every style. */
import { at, box, clip, curve, deep, fill, heart, lin, line, mix, onWall, oval, poly, soft, star, WHITE } from '../kit';
import { form } from '../room/form';
import { pencils, slippers } from '../room/lived';
import { cottage, PENCIL, tree, whale, whaleInPencil } from './mural';

const under = (w: number) => soft(oval(5, 2, w * 0.54, 8 + w * 0.05), '#5B3A5E', 0.36, 6);

/** Brushes in a jar that once held jam. */
const brushes = () => {
  const brush = (x: number, turn: number, long: number, handle: string, hair: string) =>
    at(
      x,
      -20,
      line(`M0 0V${-long}`, handle, 6.5) +
        line(`M-1.5 -6V${-long + 6}`, WHITE, 1.8, 0.5) +
        line(`M0 ${-long}v-11`, '#D8DCE6', 8) +
        fill(`M-5 ${-long - 10}Q-8 ${-long - 26} 1 ${-long - 38}Q8 ${-long - 24} 5 ${-long - 10}Z`, hair),
      1,
      turn,
    );
  return (
    under(62) +
    brush(-10, -17, 54, '#F2B45C', '#F0607E') +
    brush(2, -2, 70, '#4FB9A4', '#FFD45E') +
    brush(10, 12, 58, '#F7A8BC', '#7C9BE0') +
    brush(14, 26, 44, '#A58BE0', '#8A5A48') +
    form('M-27 -56H27V-10Q27 0 16 0H-16Q-27 0 -27 -10Z', '#D9F1F2', 6) +
    fill('M-23 -30H23V-10Q23 -4 15 -4H-15Q-23 -4 -23 -10Z', '#8FCBE0', 0.75) +
    fill(oval(0, -30, 23, 4.5), '#C4E8EE') +
    line('M-18 -48V-12', WHITE, 5, 0.7)
  );
};

/** An open box of water colours, and where they have dripped. */
const paintBox = () => {
  const pans = ['#F0607E', '#FF9F5A', '#FFD045', '#5CC98E', '#4FB9D6', '#6C86DC', '#A982DC', '#8A5A48'];
  const across = (i: number) => -57 + (i % 4) * 38;
  return (
    fill(oval(-104, 14, 17, 6), '#F0607E', 0.5) +
    fill(oval(-122, 2, 6, 2.6), '#F0607E', 0.5) +
    fill(oval(100, 20, 13, 5), '#4FB9D6', 0.55) +
    under(176) +
    form(
      'M-74 -46L-62 -84H66L78 -46Z',
      '#FFFDF8',
      4,
      fill(oval(-24, -66, 18, 8), '#FFB3C2', 0.9) + fill(oval(22, -62, 22, 9), '#A9DDEB', 0.9),
    ) +
    form('M-74 -48H78L86 0H-84Z', '#F4F1F8', 5) +
    pans
      .map((colour, i) => {
        const y = i < 4 ? -38 : -18;
        return (
          form(box(across(i) - 15, y, 31, 14, 4), colour, 3) + line(`M${across(i) - 9} ${y + 4}h10`, WHITE, 2.4, 0.7)
        );
      })
      .join('')
  );
};

const pile = (books: readonly [colour: string, width: number, shift: number][]) =>
  under(150) +
  books
    .map(([colour, width, shift], i) =>
      at(
        shift,
        -i * 17,
        form(box(-width / 2, -17, width, 17, 4), colour, 4) +
          fill(box(-width / 2 + 9, -13, width - 12, 8, 2), '#FFFDF4') +
          line(`M${-width / 2 + 12} -9h${width - 20}`, '#D9C9C4', 1.4),
      ),
    )
    .join('');

const mug = () =>
  line('M17 -24q17 2 1 17', '#F7A8BC', 6) +
  form(box(-19, -34, 38, 34, [4, 4, 13, 13]), '#FFF3F0', 6, fill(heart(0, -16, 8), '#F0607E')) +
  fill(oval(0, -33, 17, 4.5), '#8A5A48') +
  line('M-6 -44q-7 -9 0 -17t0 -16M8 -46q-6 -8 0 -14', WHITE, 4, 0.6);

/** As long as the story wants to be: one end is painted, the other still in pencil. */
function longDrawing(): string {
  const sheet = poly(
    [
      [-300, -50],
      [268, -58],
      [306, 56],
      [-346, 64],
    ],
    8,
  );
  const flat = (x: number, y: number, size: number, markup: string) =>
    at(x, y, `<g transform="scale(${size} ${size * 0.62})">${markup}</g>`);
  const hills = (points: [number, number][]) => curve([[-380, 80], ...points, [340, 80]]);
  const painted = 'M-400 -80H76L60 -50L82 -24L58 4L80 34L62 80H-400Z';
  const ridge = hills([
    [-320, 26],
    [-200, 8],
    [-60, 34],
    [80, 14],
    [220, 34],
    [310, 20],
  ]);
  return (
    at(6, 12, soft(sheet, '#5B3A5E', 0.34, 7)) +
    fill(sheet, '#FFFDF6') +
    clip(
      sheet,
      clip(
        painted,
        fill('M-400 -80H400V80H-400Z', lin(['#5F93DC', '#A5CCF6', '#FFD0BC'])) +
          flat(-214, -26, 1, fill('M14 -30A31 31 0 1 0 24 20A26 26 0 1 1 14 -30Z', '#FFE08A')) +
          [-276, -150, -96, 20, 44]
            .map((x, i) => flat(x, -40 + (i % 3) * 13, 1, fill(star(0, 0, 8), '#FFF3BD')))
            .join('') +
          fill(ridge, lin(['#74C98C', '#2F9C74'])) +
          flat(-250, 38, 1, cottage()) +
          flat(-190, 34, 0.9, tree(0, 0, 1, '#4FB58C')) +
          flat(-292, 44, 1, tree(0, 0, 1, '#7CCBA2')) +
          flat(8, 42, 1, tree(0, 0, 1, '#4FB58C')),
      ) +
        flat(-70, -4, 0.62, whale()) +
        line(ridge, PENCIL, 2.4, 0.5) +
        flat(176, -8, 0.5, whaleInPencil()) +
        flat(262, -30, 1, line(star(0, 0, 10), PENCIL, 2.4, 0.6)),
    ) +
    // the rest of the roll
    at(290, -2, soft(box(-6, -58, 46, 130, 20), '#5B3A5E', 0.3, 6)) +
    at(290, -2, form(box(-22, -64, 46, 130, 22), '#FFF6E4', 9)) +
    at(290, -2, line('M2 -54Q14 -48 12 -38', '#D9BFA8', 4, 0.8))
  );
}

/** The floor before her bed, where she works best. */
export const floorOfPaper = () =>
  longDrawing() +
  at(92, 104, pencils(['#F0607E', '#35B9A6', '#FFC53D', '#7C6BD6']), 1.5) +
  at(-408, 34, slippers('#F7A8BC'), 1.05, -6) +
  at(
    392,
    -12,
    pile([
      ['#5FBFAE', 136, 0],
      ['#F6B94A', 122, 6],
      ['#F0788E', 128, -5],
      ['#8CA4E4', 106, 4],
    ]),
    1.02,
  ) +
  at(396, -81, mug(), 0.95) +
  at(408, 74, paintBox(), 0.98) +
  at(520, 44, brushes(), 1.15);

/** Finished ones wait at the wall until somebody wants them. */
export function canvases(): string {
  const canvas = (x: number, w: number, h: number, lean: number, art: string) => {
    const d = box(-w / 2, -h, w, h, 3);
    return at(
      x,
      0,
      onWall(d, 8, 6, 0.3) + form(d, '#FFFDF6', 4) + clip(box(-w / 2 + 5, -h + 5, w - 10, h - 10, 2), art),
      1,
      lean,
    );
  };
  const ground = (from: string, to: string) => fill('M-90 -200H90V0H-90Z', lin([from, to]));
  return (
    soft(oval(0, 0, 76, 9), '#5B3A5E', 0.42, 5) +
    canvas(
      16,
      84,
      136,
      3,
      ground('#6F8BDA', '#C9D3F6') +
        at(6, -92, fill('M10 -24A25 25 0 1 0 18 16A21 21 0 1 1 10 -24Z', '#FFE08A')) +
        fill('M-60 0V-40Q-20 -62 20 -38T60 -44V0Z', '#5A6FC4'),
    ) +
    canvas(
      -24,
      78,
      94,
      -5,
      ground('#FFE3C9', '#FFF6E4') +
        fill('M-60 0V-30Q-10 -46 60 -26V0Z', '#8FD6A8') +
        at(-4, -24, cottage(), 0.9) +
        at(25, -24, tree(0, 0, 0.8, '#5CC098')),
    )
  );
}

/** Her books, and the ink that is in them. What hangs above reaches down in the middle, so that the lowest stands there. */
export function ledge(): string {
  const cover = (x: number, w: number, h: number, colour: string, art: string, turn: number) => {
    const d = box(-w / 2, -h, w, h, 4);
    const back = line(`M${-w / 2 + 6} ${-h + 3}V-3`, deep(colour, 0.8), 2, 0.5);
    return at(x, -8, onWall(d, 6, 5, 0.3) + form(d, colour, 4, art + back), 1, turn);
  };
  const title = (y: number, w: number) => line(`M${-w / 2} ${y}h${w}`, '#FFFDF4', 6, 0.95);
  const board = box(-112, -10, 224, 16, 5);
  return (
    cover(
      -72,
      66,
      84,
      '#6F95D8',
      title(-70, 38) +
        fill('M-40 0V-12Q0 -22 40 -10V0Z', mix('#6F95D8', WHITE, 0.5)) +
        at(-3, -34, whale(), 0.17) +
        [-20, 4, 22].map((x, i) => fill(star(x, -50 - (i % 2) * 6, 4), '#FFE9A8')).join(''),
      -2,
    ) +
    cover(
      74,
      58,
      74,
      '#F2788C',
      title(-60, 32) + fill(oval(2, -28, 17), '#FFD9DF') + fill(heart(2, -28, 10), '#E14E70'),
      3,
    ) +
    at(
      -10,
      -9,
      onWall(oval(0, -14, 18, 14), 5, 5, 0.3) +
        form(box(-19, -28, 38, 28, 10), '#7C86D8', 5) +
        form(box(-9, -39, 18, 13, 4), '#F3D2A4', 3) +
        line('M-11 -19V-10', WHITE, 4, 0.6),
    ) +
    at(24, -8, tree(0, -4, 0.8, '#6CC79A')) +
    onWall(board, 5, 10) +
    form(board, '#F3D2A4', 5)
  );
}
