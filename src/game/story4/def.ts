import { ARMS, at, CHEST, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story4: ChapterDef = {
  chapter: 4,
  plan: room.plan,
  entrance,
  opening: { lines: intro, atFirstSight, pose: '4q', isKept: 'once' },
  letter: { task: 13, writer: 3 },
  seenFromAfar: [43],
  houseButtonFrom: 14,
  modelButtonFrom: 37,
  closeUps: {
    ...at(CHEST, 53),
    ...at(FIGURE, 54, 55),
    ...at(ARMS, 56),
    ...at(FACE, 57, 58),
  },
  anchors: {
    43: ['head'],
    53: ['up'],
    54: ['down'],
    55: ['shoe'],
    56: ['bag'],
    57: ['leftearing', 'rightearing'],
    58: ['necklace'],
  },
  jewelleryCount: 15,
  firstVideo: 50041,
  videoGate: 23,
};
