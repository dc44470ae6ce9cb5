/** The studio's mirror from behind. She has asked for it. */
import { at, clay, clip, DENSITY, fill, glow, lin, line, oval, type Picture, pair, rect, soft, text } from '../kit';

/** As large as the glass that it covers. */
const GLASS = 368;
const disc = oval(0, 0, GLASS);

const note = () =>
  clay(rect(-62, -44, 124, 92), '#FFF6DC', { depth: 3 }) +
  text(0, 20, '不急', { size: 46, weight: 900, colour: '#C9587A' }) +
  fill(rect(-24, -58, 48, 24), '#9ADBC9', 0.85);

function back(): string {
  const boards = Array.from({ length: 7 }, (_, i) => `M${(i - 3) * 104} -400V400`).join('');
  return (
    clay(disc, '#F0C9B8', {
      depth: 10,
      inside:
        fill(rect(-400, -400, 800, 800), lin(['#F8DCCB', '#EDC0B2'])) +
        line(boards, '#C98E85', 5, 0.4) +
        line('M-380 -250H380M-380 262H380', '#D9A193', 58, 0.75) +
        line('M-380 -268H380M-380 244H380', '#FFE6D6', 6, 0.6),
    }) +
    clip(disc, glow(0, -60, 330, '#FFF3E6', 0.7)) +
    pair(
      (side) =>
        clay(oval(side * 300, 0, 17), '#EDB84C', { depth: 4 }) + soft(oval(side * 300, 24, 20, 6), '#8A4A4A', 0.3, 4),
    ) +
    at(-270, -120, note(), 0.8, -9)
  );
}

export const mirrorPictures: Picture[] = [
  { name: 's6_mirrorBack', view: [-380, -380, 760, 760], draw: back, density: DENSITY.backdrop, alone: true },
];
