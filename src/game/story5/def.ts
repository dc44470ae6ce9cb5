import { at, CHEST, type ChapterDef, FACE, FIGURE } from '../chapter/ChapterDef';
import { entrance } from './entrance';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story5: ChapterDef = {
  chapter: 5,
  plan: room.plan,
  entrance,
  opening: { lines: intro, atFirstSight, pose: 'pose' },
  letter: { task: 17, writer: 4 },
  seenFromAfar: [45],
  houseButtonFrom: 18,
  modelButtonFrom: 46,
  closeUps: {
    ...at(CHEST, 56),
    ...at(FIGURE, 57, 58),
    ...at(FACE, 59),
  },
  anchors: { 45: ['head'], 56: ['up'], 57: ['down'], 58: ['shoe'], 59: ['head'] },
  jewelleryCount: 0,
  firstVideo: 50051,
  videoGate: 26,
};
