import { move, put, show, wait } from '../chapter/acts';
import { appear, CAMERA, type Entrance, thing } from '../chapter/Entrance';

const notes = thing('before', 'notes');
const office = thing('far', 'office');
const eyes = thing('far', 'eyes');

/**
 * Her telephone calls her back to the one lit window; the suitcase runs first, and her notes can't keep up. On the office's
 * roof somebody has waited for her the whole time, and looks after her.
 */
export const entrance: Entrance = {
  dark: 165,
  leaves: [{ to: 1, seconds: 1.9 }],
  things: {
    far: {
      office: { picture: 'light', x: 153, y: 139, scale: 0.25, opacity: 0, colour: 0xffd56a },
      eyes: { picture: 's4_cateyes', x: 189, y: 301, scaleY: 0.1 },
    },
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
      wait(2),
      put(office, { active: true }),
      move(office, 0.4, { opacity: 255, scale: 0.7 }, 'sineOut'),
      move(office, 0.3, { opacity: 90, scale: 0.45 }, 'sineInOut'),
      move(office, 0.4, { opacity: 255, scale: 0.8 }, 'sineInOut'),
      move(office, 0.6, { opacity: 0 }),
    ],
    [wait(2.7), move(CAMERA, 1.3, { x: -170, y: -420, scale: 1.6 }, 'sineInOut')],
    [
      wait(3.8),
      show(eyes),
      move(eyes, 0.16, { scaleY: 1 }, 'backOut'),
      wait(0.4),
      // Slowly: that is how a cat says that it likes somebody.
      move(eyes, 0.22, { scaleY: 0.1 }, 'sineIn'),
      move(eyes, 0.26, { scaleY: 1 }, 'sineOut'),
    ],
  ],
};
