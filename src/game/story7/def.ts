import { ARMS, at, CHEST, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story7: ChapterDef = {
  chapter: 7,
  plan: room.plan,
  entrance,
  opening: { lines: intro, atFirstSight, pose: '4q', isKept: true },
  letter: { task: 11, writer: 6 },
  seenFromAfar: [70, 71],
  houseButtonFrom: 18,
  modelButtonFrom: 63,
  closeUps: {
    ...at(CHEST, 103),
    ...at(FIGURE, 104, 105),
    ...at(FACE, 106, 107, 108),
    ...at(ARMS, 109),
  },
  anchors: {
    70: ['head'],
    71: ['head'],
    103: ['up'],
    104: ['down'],
    105: ['shoe'],
    106: ['hairacc'],
    107: ['leftearing', 'rightearing'],
    108: ['necklace'],
    109: ['bag'],
  },
  jewelleryCount: 18,
  firstVideo: 50071,
  videoGate: 29,
};
