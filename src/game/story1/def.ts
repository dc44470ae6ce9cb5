import { ARMS, at, CHEST, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { room } from './room';

export const story1: ChapterDef = {
  chapter: 1,
  plan: room.plan,
  entrance,
  seenFromAfar: [39],
  houseButtonFrom: 14,
  modelButtonFrom: 32,
  closeUps: {
    ...at(CHEST, 47),
    ...at(FIGURE, 48, 49),
    ...at(ARMS, 50),
    ...at(FACE, 51, 52, 53, 54),
  },
  golden: [51, 53],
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
