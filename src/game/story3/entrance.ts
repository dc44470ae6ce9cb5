import { move, show, wait } from '../chapter/acts';
import { type Entrance, HER, thing } from '../chapter/Entrance';

const seal = thing('left', 'seal');
const HIDDEN = { x: -90, y: -10, angle: -8 };

/**
 * The seal looks first whether anybody is there. Then she sidles in behind it, finds herself in the middle of everything,
 * and is gone the way she came. It has the last look.
 */
export const entrance: Entrance = {
  from: 'outside',
  leaves: [
    { to: -0.06, seconds: 1.2, ease: 'sineInOut' },
    { to: -0.06, seconds: 0.35 },
    { to: -1, seconds: 1 },
  ],
  things: { left: { seal: { picture: 's3_seal', ...HIDDEN } } },
  tracks: [
    [show(seal), move(seal, 0.28, { x: 46, angle: -24 }, 'backOut'), wait(0.22), move(seal, 0.16, HIDDEN, 'quadIn')],
    [wait(0.55), move(HER, 0.7, { x: -190 }, 'sineOut')],
    [wait(4.15), move(seal, 0.25, { x: 46, angle: -24 }, 'backOut'), wait(0.7), move(seal, 0.2, HIDDEN, 'quadIn')],
  ],
};
