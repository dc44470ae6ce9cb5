import { move, show, wait } from '../chapter/acts';
import { drawBackFrom, type Entrance, thing } from '../chapter/Entrance';

const sketch = thing('before', 'sketch');

/** She waves from nearby, shy, and leaves a sketch behind that nobody was to see. */
export const entrance: Entrance = {
  things: { before: { sketch: { picture: 's1_sketch', x: 176, y: -70, scale: 0.7 } } },
  tracks: [
    drawBackFrom(0, 250, 1.3, 2.4),
    [
      wait(2.9),
      show(sketch),
      move(sketch, 0.55, { x: 60, y: -150, angle: 24, scale: 0.85 }, 'sineInOut'),
      move(sketch, 0.55, { x: 190, y: -250, angle: -20, scale: 0.95 }, 'sineInOut'),
      move(sketch, 0.6, { x: 70, y: -350, angle: 12, scale: 1 }, 'sineInOut'),
      // It lies on the carpet.
      move(sketch, 0.4, { x: 104, y: -420, angle: 9, scaleY: 0.5 }, 'sineOut'),
    ],
  ],
};
