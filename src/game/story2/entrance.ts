import { move, wait } from '../chapter/acts';
import { appear, CAMERA, type Entrance, thing } from '../chapter/Entrance';

/** She reads while she walks. The camera sees the glass coming. */
export const entrance: Entrance = {
  things: {
    right: {
      proofs: {
        y: 260,
        effect: {
          pictures: ['bit_strip'],
          colours: [0xffffff, 0xfff3dc, 0xffd9e2],
          burst: 14,
          life: [1.4, 2.4],
          area: [40, 260],
          speed: [260, 620],
          direction: [130, 200],
          drag: 0.6,
          gravity: 420,
          size: [1.4, 2.6],
          spin: [-200, 200],
        },
      },
    },
  },
  tracks: [
    [wait(1.4), move(CAMERA, 3.2, { x: -64, scale: 1.14 }, 'sineIn')],
    appear(thing('right', 'proofs'), 4.82, 3),
  ],
};
