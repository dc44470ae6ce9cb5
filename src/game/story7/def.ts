import { at, type ChapterDef } from '../chapter/ChapterDef';
import { atFirstSight, intro } from './lines';
import { room } from './room';

export const story7: ChapterDef = {
  chapter: 7,
  plan: room.plan,
  opening: { lines: intro, atFirstSight, pose: '4q', isKept: true },
  letter: { task: 11, writer: 6 },
  seenFromAfar: [70, 71],
  houseButtonFrom: 18,
  modelButtonFrom: 62,
  closeUps: {
    ...at({ y: -100, scale: 1.4 }, 103),
    ...at({ y: 140, scale: 1.4 }, 104),
    ...at({ y: 400, scale: 1.4 }, 105),
    ...at({ y: -250, scale: 1.4 }, 106, 107, 108),
    ...at({ y: 60, scale: 1 }, 109),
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
