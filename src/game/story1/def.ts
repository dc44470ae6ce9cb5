import { at, type ChapterDef, SHOES } from '../chapter/ChapterDef';
import { room } from './room';

export const story1: ChapterDef = {
  chapter: 1,
  plan: room.plan,
  seenFromAfar: [39],
  houseButtonFrom: 14,
  modelButtonFrom: 32,
  closeUps: {
    ...at({ y: -170, scale: 1.4 }, 47),
    ...at(SHOES, 49),
    ...at({ y: -120, scale: 1.4 }, 50),
    ...at({ y: -350, scale: 1.4 }, 51, 52, 53, 54),
  },
  anchors: {
    39: ['head'],
    47: ['up'],
    48: ['down'],
    49: ['shoe'],
    50: ['bag'],
    51: ['hairacc'],
    52: ['leftearing', 'rightearing'],
    53: ['necklace'],
    54: ['head'],
  },
  jewelleryCount: 15,
  firstVideo: 50071,
  videoGate: 14,
};
