import { move, put, wait } from '../chapter/acts';
import { DARK, type Entrance, HER, thing } from '../chapter/Entrance';

const sun = thing('behind', 'sun');
const halo = thing('behind', 'halo');

/** He sleepwalks through a dark room. While he is on his way, the sun rises, and nobody is there to see it. */
export const entrance: Entrance = {
  dark: 185,
  things: {
    behind: {
      halo: { picture: 'light', y: -60, scale: 0.3, opacity: 0, colour: 0xffd08a },
      sun: { picture: 'light', y: -70, scale: 0.1, opacity: 0, colour: 0xfffbe6 },
    },
  },
  tracks: [
    [wait(1.6), put(halo, { active: true }), move(halo, 3.2, { y: 60, scale: 1.12, opacity: 255 }, 'sineInOut')],
    [wait(1.6), put(sun, { active: true }), move(sun, 3.4, { y: 60, scale: 0.6, opacity: 255 }, 'sineInOut')],
    [wait(1.4), move(DARK, 3.6, { opacity: 0 }, 'sineIn')],
    [
      wait(1.4),
      move(HER, 0.7, { angle: -3 }, 'sineInOut'),
      move(HER, 0.8, { angle: 3 }, 'sineInOut'),
      move(HER, 0.8, { angle: -3 }, 'sineInOut'),
      move(HER, 0.8, { angle: 2 }, 'sineInOut'),
    ],
  ],
};
