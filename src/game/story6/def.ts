import { at, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story6: ChapterDef = {
  chapter: 6,
  plan: room.plan,
  entrance,
  opening: { heard: 'squeak', seen: 's6_squeak', lines: intro, atFirstSight, pose: '4q' },
  letter: { task: 12, writer: 5 },
  seenFromAfar: [49],
  houseButtonFrom: 11,
  modelButtonFrom: 43,
  closeUps: {
    ...at(FIGURE, 65, 66),
    ...at(FACE, 67, 68),
  },
  anchors: {
    49: ['head'],
    65: ['up'],
    66: ['shoe'],
    67: ['leftearing', 'rightearing'],
    68: ['necklace'],
  },
  jewelleryCount: 15,
  firstVideo: 50061,
  videoGate: 29,
};
