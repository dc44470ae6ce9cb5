import { at, box, DENSITY, fill, heart, line, oval, type Picture, shadow } from '../kit';

const PENCIL = '#6A5A86';

/** How she sees herself on a good day, in pencil, with the two colours that she had at hand. */
const sketch = () => {
  const paper = box(-62, -80, 124, 160, 5);
  return (
    shadow(paper, 6, 5, 0.3) +
    fill(paper, '#FFFDF4') +
    fill(`M62 52L34 80H57Q62 80 62 75Z`, '#E9DCC8') +
    fill('M62 52L34 80L36 56Z', '#FFF6E2') +
    fill(oval(-17, 2, 8, 5) + oval(17, 2, 8, 5), '#FF9DB2', 0.7) +
    fill('M-38 62Q-34 36 0 36Q34 36 38 62Z', '#8FDCCB', 0.85) +
    line('M-30 -14C-32 26 -16 32 0 32C16 32 32 26 30 -14', PENCIL, 4) +
    line('M-30 -12C-40 -48 -14 -56 2 -54C26 -54 38 -38 30 -12C20 -16 10 -24 4 -34C-4 -22 -18 -14 -30 -12', PENCIL, 4) +
    line('M-8 -54C-20 -74 18 -76 9 -54', PENCIL, 4) +
    line('M-18 -6q6 -7 12 0M6 -6q6 -7 12 0M-9 12Q0 22 9 12', PENCIL, 4) +
    line('M-38 62Q-34 36 0 36Q34 36 38 62', PENCIL, 4) +
    at(42, -54, fill(heart(0, 0, 9), '#FF7F9C'), 1, 12)
  );
};

export const sketchPicture: Picture = {
  name: 's1_sketch',
  view: [-74, -92, 148, 190],
  density: DENSITY.body,
  draw: sketch,
};
