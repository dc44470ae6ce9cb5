import { move, put, show, wait } from '../chapter/acts';
import { appear, type Entrance, thing } from '../chapter/Entrance';

const notes = thing('before', 'notes');
const office = thing('behind', 'office');

/** Her telephone calls her back to the one lit window; the suitcase runs first, and her notes can't keep up. */
export const entrance: Entrance = {
  dark: 165,
  leavesIn: 2.3,
  things: {
    behind: { office: { picture: 'light', x: 153, y: 139, scale: 0.25, opacity: 0, colour: 0xffd56a } },
    before: {
      buzz: {
        x: 96,
        y: 60,
        effect: {
          pictures: ['bit_ring'],
          colours: [0xffffff, 0xffe27a],
          rate: 7,
          life: 0.5,
          size: 0.5,
          endSize: 3,
        },
      },
      notes: {
        y: -60,
        effect: {
          pictures: ['bit_strip'],
          colours: [0xffe36b, 0xff9db8, 0x8fe6d6, 0xffc078],
          rate: 18,
          duration: 1.5,
          life: [2.4, 3.4],
          area: [130, 260],
          speed: [160, 420],
          direction: [75, 165],
          drag: 0.75,
          gravity: 150,
          size: [1, 1.7],
          spin: [-160, 160],
        },
      },
    },
  },
  tracks: [
    appear(thing('before', 'buzz'), 0.55, 0.9),
    [wait(1.9), show(notes), move(notes, 1.5, { x: 380 }, 'sineIn')],
    [
      wait(2.4),
      put(office, { active: true }),
      move(office, 0.5, { opacity: 255, scale: 0.7 }, 'sineOut'),
      move(office, 0.35, { opacity: 90, scale: 0.45 }, 'sineInOut'),
      move(office, 0.5, { opacity: 255, scale: 0.8 }, 'sineInOut'),
      move(office, 0.5, { opacity: 90, scale: 0.45 }, 'sineInOut'),
      move(office, 0.6, { opacity: 0 }),
    ],
  ],
};
