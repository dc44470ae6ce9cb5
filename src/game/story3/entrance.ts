import { move, show, wait } from '../chapter/acts';
import { type Entrance, HER, thing } from '../chapter/Entrance';

const scout = thing('left', 'seal');
const lookout = thing('right', 'seal');
const HIDDEN = { y: -10, x: 90, angle: 8 };

/** The seal looks first whether anybody is there. Then she sidles in behind it, and out again; it has the last look. */
export const entrance: Entrance = {
  from: 'outside',
  things: {
    left: { seal: { picture: 's3_seal', x: -90, y: -10, angle: -8 } },
    right: { seal: { picture: 's3_seal', ...HIDDEN } },
  },
  tracks: [
    [
      show(scout),
      move(scout, 0.28, { x: 46, angle: -24 }, 'backOut'),
      wait(0.22),
      move(scout, 0.16, { x: -90 }, 'quadIn'),
    ],
    [wait(0.55), move(HER, 0.7, { x: -190 }, 'sineOut')],
    [
      wait(4.7),
      show(lookout),
      move(lookout, 0.25, { x: -46, angle: 24 }, 'backOut'),
      wait(0.5),
      move(lookout, 0.2, HIDDEN, 'quadIn'),
    ],
  ],
};
