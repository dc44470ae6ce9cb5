import { ARMS, at, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story3: ChapterDef = {
  chapter: 3,
  plan: room.plan,
  entrance,
  opening: { lines: intro, atFirstSight, pose: '4q', isKept: true },
  letter: { task: 17, writer: 2 },
  seenFromAfar: [48, 49],
  houseButtonFrom: 15,
  modelButtonFrom: 42,
  closeUps: {
    ...at(FIGURE, 70),
    ...at(ARMS, 71, 72),
    ...at(FACE, 73, 74, 75),
  },
  anchors: {
    48: ['head'],
    49: ['head'],
    70: ['shoe'],
    71: ['up'],
    72: ['bag'],
    73: ['leftearing', 'rightearing'],
    74: ['hairacc'],
    75: ['necklace'],
  },
  jewelleryCount: 15,
  firstVideo: 50031,
  videoGate: 20,
};
