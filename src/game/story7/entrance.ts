import { move, show, wait } from '../chapter/acts';
import { appear, type Entrance, HER, thing } from '../chapter/Entrance';

const plant = thing('behind', 'plant');
const flower = thing('behind', 'flower');

/**
 * She drifts in like a cool draught, waters the studio's plastic plant, which has waited for that all its life, and is gone
 * before she reaches the door. The plant flowers.
 */
export const entrance: Entrance = {
  from: { x: -150, opacity: 0 },
  leaves: [{ to: 0.3, seconds: 1.9, ease: 'sineInOut' }],
  things: {
    behind: {
      flower: { picture: 's7_flower', x: 268, y: -318, scale: 0 },
      plant: { picture: 's7_plant', x: 262, y: -392, scaleX: 1.06, scaleY: 0.72, angle: -13, active: true },
    },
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
      wait(1.1),
      // It strains …
      move(plant, 0.3, { scaleX: 1.08, scaleY: 0.9 }, 'sineInOut'),
      move(plant, 0.3, { scaleX: 1, scaleY: 1.04 }, 'backOut'),
      move(plant, 0.3, { scaleY: 1 }, 'sineInOut'),
    ],
    // … and this one is real.
    [
      wait(3.2),
      show(flower),
      move(flower, 0.5, { scale: 1 }, 'backOut'),
      wait(0.3),
      move(flower, 0.4, { angle: 9 }, 'sineInOut'),
      move(flower, 0.5, { angle: -3 }, 'sineInOut'),
    ],
    [wait(2.1), move(HER, 1.1, { opacity: 0 }, 'sineInOut')],
    appear(thing('before', 'petals'), 2.4, 5),
  ],
};
