import { move, put, wait } from '../chapter/acts';
import { DARK, type Entrance, HER, thing } from '../chapter/Entrance';

const sun = thing('far', 'sun');
const halo = thing('far', 'halo');

/** He sleepwalks through a dark room and gets no farther than its middle. The sun rises on him: late again, he runs. */
export const entrance: Entrance = {
  dark: 185,
  leaves: [
    { to: 0.17, seconds: 1.2, ease: 'sineInOut' },
    { to: 0.17, seconds: 1.7, moves: 'story5Doze' },
    { to: 1, seconds: 0.9, ease: 'quadIn' },
  ],
  things: {
    far: {
      halo: { picture: 'light', y: -60, scale: 0.3, opacity: 0, colour: 0xffd08a },
      sun: { picture: 'light', y: -70, scale: 0.1, opacity: 0, colour: 0xfffbe6 },
    },
  },
  tracks: [
    [wait(1.6), put(halo, { active: true }), move(halo, 3.2, { y: 60, scale: 1.12, opacity: 255 }, 'sineInOut')],
    [wait(1.6), put(sun, { active: true }), move(sun, 3.4, { y: 60, scale: 0.6, opacity: 255 }, 'sineInOut')],
    [wait(1.4), move(DARK, 3.6, { opacity: 0 }, 'sineIn')],
    [wait(1.4), move(HER, 0.6, { angle: -3 }, 'sineInOut'), move(HER, 0.6, { angle: 0 }, 'sineInOut')],
    [wait(4.3), move(HER, 0.4, { angle: -7 }, 'quadOut')],
  ],
};
