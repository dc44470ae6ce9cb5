import { ARMS, at, CHEST, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story2: ChapterDef = {
  chapter: 2,
  plan: room.plan,
  entrance,
  opening: { heard: 'thud', seen: 's2_thud', lines: intro, atFirstSight, pose: '4q', isKept: true },
  letter: { task: 17, writer: 1 },
  seenFromAfar: [42, 43],
  houseButtonFrom: 17,
  modelButtonFrom: 36,
  closeUps: {
    ...at(CHEST, 57),
    ...at(FIGURE, 58, 59),
    ...at(ARMS, 60),
    ...at(FACE, 61, 62),
  },
  anchors: {
    42: ['head'],
    43: ['head'],
    57: ['up'],
    58: ['down'],
    59: ['shoe'],
    60: ['bag'],
    61: ['leftearing', 'rightearing'],
    62: ['necklace'],
  },
  jewelleryCount: 15,
  firstVideo: 50021,
  videoGate: 17,
};
