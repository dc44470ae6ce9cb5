import { move } from '../chapter/acts';
import type { Step } from '../chapter/ChapterGame';
import { finalShow } from '../chapter/finalShow';
import {
  bare,
  beforeAndAfter,
  care,
  clearAway,
  dress,
  furnish,
  hairCare,
  halfTimeGift,
  leadOn,
  letter,
  makeUp,
  meet,
  sweepUp,
  takeOff,
  undress,
  wrapUp,
} from '../chapter/recipes';
import { emit, end, say, talk, useTool } from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import * as lines from './lines';
import type { Story2Game } from './Story2Game';

const { DressUp, MakeUp } = TalkScale;

// How the sections close

const toTheRoom = leadOn(lines.toTheRoom, DressUp);
const toHairCare = leadOn(lines.toHairCare, DressUp);
const toTheWindows = leadOn(lines.toTheWindows, DressUp);
const toSkinCare = leadOn(lines.toSkinCare, DressUp);
const toTheStudio = leadOn(lines.toTheStudio, MakeUp);
const toMakeUp = leadOn(lines.toMakeUp, DressUp);
const toTheLivingRoom = leadOn(lines.toTheLivingRoom, DressUp);
const toTheOutfit = leadOn(lines.toTheOutfit, DressUp, emit('onRefreshHandTip'));

/** What each task of chapter 2 does. */
export const steps: Record<number, Step<Story2Game>> = {
  // Old clothes
  1: { prepare: [meet] },
  2: undress(...end),
  3: takeOff(talk, ...end),
  4: undress(talk, toTheRoom),
  5: undress(toTheRoom),
  6: undress(talk, toTheRoom),

  // Proofs, proofs, and furniture that has seen better days
  7: sweepUp('room3_trash13', talk, ...end, emit('onRefreshHandTip')),
  8: clearAway(talk, toHairCare),
  9: clearAway(...end),
  10: clearAway(talk, toHairCare),
  11: clearAway(...end),
  12: clearAway(talk, toHairCare),

  // Hair
  13: bare(talk, ...end),
  14: hairCare(toTheWindows),
  15: hairCare(...wrapUp, toTheWindows),

  // Windows, floors and walls
  16: furnish(move('house', 0.5, { x: -180, y: 0 }), ...end),
  17: furnish(...end, letter),
  18: furnish(toSkinCare),
  19: furnish(toSkinCare),

  // Skin
  20: {
    ...care(...end),
    prepare: [say(lines.beforeTheIce, MakeUp), useTool],
  },
  21: care(...end),
  22: care(talk, ...end),
  23: care(...end),
  24: care(...end),
  25: care(talk, toTheStudio),

  // The studio
  26: furnish(toMakeUp),
  27: furnish(talk, toMakeUp),
  28: furnish(toMakeUp),
  29: furnish(talk, toMakeUp),
  30: furnish(...end),
  31: furnish(talk, toMakeUp),
  32: furnish(...end, halfTimeGift),
  33: furnish(toMakeUp),
  34: furnish(talk, toMakeUp),

  // Make-up, hairstyle and dye
  35: makeUp(...end),
  36: makeUp(talk, ...end),
  37: makeUp(...end),
  38: makeUp(...end),
  39: makeUp(...end),
  40: makeUp(...end),
  41: makeUp(...end),
  42: makeUp(...end),
  43: makeUp(talk, toTheLivingRoom),

  // The living room
  44: furnish(toTheOutfit),
  45: furnish(toTheOutfit),
  46: furnish(talk, ...end),
  47: furnish(toTheOutfit),
  48: furnish(toTheOutfit),
  49: furnish(toTheOutfit),
  50: furnish(toTheOutfit),
  51: furnish(toTheOutfit),
  52: furnish(toTheOutfit),
  53: furnish(talk, ...end),
  54: furnish(toTheOutfit),
  55: furnish(toTheOutfit),
  56: furnish(talk, toTheOutfit),

  // The outfit
  57: dress(talk, ...end),
  58: dress(...end),
  59: dress(talk, ...end),
  60: dress(...end),
  61: dress(talk, ...end),
  62: dress(...end, emit('onRefreshHandTip'), beforeAndAfter),
  63: {
    prepare: finalShow({
      wipeEnd: { x: -580, y: -215 },
      // With the highest of her hairstyles she just fits on a phone.
      onStage: { y: 65, scale: 0.66 },
      inRoom: { x: -50, y: -20, scale: 0.56 },
      // The billboard behind the window has her face now: the photo shows both.
      photo: { home: { x: -60, y: 142, scale: 1.42 }, at: 85 },
      wholeHome: { y: -90, scale: 0.8 },
      cheer: '6end_happy',
    }),
  },
};
