import { move, wait } from '../chapter/acts';
import { type Entrance, HER, thing } from '../chapter/Entrance';

const beam = thing('behind', 'beam');
const pool = thing('behind', 'pool');

/** One spotlight. She comes out of the arch as if the floor were long. */
export const entrance: Entrance = {
  dark: 205,
  from: { scale: 0.74 },
  things: {
    behind: {
      beam: { picture: 'show_beam', y: 700, scale: 1.25, active: true, colour: 0xfff0fa },
      pool: { picture: 'light', y: -330, scaleX: 0.9, scaleY: 0.2, active: true, colour: 0xfff0fa },
    },
    before: {
      flashes: {
        y: -40,
        active: true,
        effect: {
          pictures: ['bit_sparkle'],
          rate: 6,
          life: [0.14, 0.26],
          area: [760, 900],
          size: [0.8, 1.9],
          endSize: 0.3,
          isGlowing: true,
        },
      },
    },
  },
  tracks: [
    [wait(1.4), move(HER, 2.2, { scale: 1.08 }, 'sineInOut')],
    // The light follows her, and looks for her when she has gone.
    [
      wait(1.4),
      move(beam, 2.4, { angle: 17 }, 'sineIn'),
      wait(1),
      move(beam, 0.35, { angle: -14 }, 'sineInOut'),
      move(beam, 0.35, { angle: 12 }, 'sineInOut'),
      move(beam, 0.4, { opacity: 0 }),
    ],
    [
      wait(1.4),
      move(pool, 2.4, { x: 345 }, 'sineIn'),
      wait(1),
      move(pool, 0.35, { x: -280 }, 'sineInOut'),
      move(pool, 0.35, { x: 240 }, 'sineInOut'),
      move(pool, 0.4, { opacity: 0 }),
    ],
    [wait(1.4), move(pool, 1.8, { y: -430, scaleX: 1.2 }, 'sineInOut')],
  ],
};
