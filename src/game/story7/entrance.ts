import { move, wait } from '../chapter/acts';
import { appear, type Entrance, HER, thing } from '../chapter/Entrance';

const plant = thing('behind', 'plant');

/** She drifts in like a cool draught and waters the studio's plastic plant, which has waited for that all its life. */
export const entrance: Entrance = {
  from: { x: -150, opacity: 0 },
  things: {
    behind: { plant: { picture: 's7_plant', x: 262, y: -392, scaleX: 1.06, scaleY: 0.72, angle: -13, active: true } },
    before: {
      // Where her can ends.
      water: {
        x: 274,
        y: 90,
        effect: {
          pictures: ['bit_drop'],
          colours: [0xa9e2ff, 0xd9f4ff],
          rate: 70,
          life: [0.5, 0.6],
          area: [8, 4],
          speed: [300, 360],
          direction: [265, 285],
          gravity: 1500,
          size: [0.25, 0.5],
        },
      },
      petals: {
        x: -120,
        y: 420,
        effect: {
          pictures: ['bit_petal'],
          rate: 9,
          life: [2.6, 3.6],
          area: [420, 160],
          speed: [120, 230],
          direction: [285, 325],
          size: [0.3, 0.6],
          spin: [-120, 120],
          fadeIn: 0.1,
        },
      },
    },
  },
  tracks: [
    [move(HER, 0.5, { x: 0, opacity: 255 }, 'sineOut')],
    appear(thing('before', 'water'), 0.5, 0.5),
    [
      wait(1),
      move(plant, 0.4, { scaleX: 1, scaleY: 1.08, angle: 0 }, 'backOut'),
      move(plant, 0.3, { scaleY: 1 }, 'sineInOut'),
      wait(2.3),
      // It looks after her.
      move(plant, 0.5, { angle: -12 }, 'backOut'),
      wait(0.5),
      move(plant, 0.6, { angle: 0 }, 'sineInOut'),
    ],
    appear(thing('before', 'petals'), 2.4, 5),
  ],
};
