import { now } from '../chapter/acts';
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
  undress,
} from '../chapter/recipes';
import { emit, end, refreshMake, say, talk } from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import * as lines from './lines';
import type { Story3Game } from './Story3Game';

const { DressUp, MakeUp } = TalkScale;

// How the sections close

const toTheGarden = leadOn(lines.toTheGarden, DressUp);
const toHairCare = leadOn(lines.toHairCare, DressUp);
const toTheGround = leadOn(lines.toTheGround, DressUp);
const toSkinCare = leadOn(lines.toSkinCare, DressUp);
const toTheDoor = leadOn(lines.toTheDoor, DressUp);
const toMakeUp = leadOn(lines.toMakeUp, DressUp);
const toTheTerrace = leadOn(lines.toTheTerrace, DressUp);
const toTheOutfit = leadOn(lines.toTheOutfit, DressUp, emit('onRefreshHandTip'));

/** What each task of chapter 3 does. */
export const steps: Record<number, Step<Story3Game>> = {
  // What she hides in
  1: { prepare: [meet] },
  2: undress(talk, toTheGarden),
  3: undress(talk, toTheGarden),
  4: undress(talk, toTheGarden),

  // Three years of autumn
  5: clearAway(talk, ...end, emit('onRefreshHandTip')),
  6: clearAway(toHairCare),
  7: clearAway(talk, toHairCare),
  8: clearAway(toHairCare),
  9: clearAway(toHairCare),
  10: clearAway(toHairCare),

  // Hair
  11: bare(...end),
  12: hairCare(...end),
  13: hairCare(talk, refreshMake, toTheGround),

  // The house front
  14: furnish(...end),
  15: furnish(toSkinCare),
  16: furnish(...end),
  17: furnish(...end, letter),
  18: furnish(talk, ...end),
  19: furnish(...end),
  20: furnish(talk, ...end),
  21: furnish(talk, ...end),
  22: furnish(...end),
  23: furnish(toSkinCare),

  // Skin
  24: care(talk, say(lines.afterSusan, MakeUp), ...end),
  25: care(...end),
  26: care(talk, ...end),
  27: care(...end),
  28: care(talk, toTheDoor),

  // The deck by the door
  29: furnish(toMakeUp),
  30: furnish(talk, toMakeUp),
  31: furnish(toMakeUp),
  32: furnish(toMakeUp),
  33: furnish(toMakeUp),
  34: furnish(toMakeUp),
  35: furnish(toMakeUp),
  36: furnish(toMakeUp),
  37: furnish(talk, toMakeUp),
  38: furnish(...end, halfTimeGift),
  39: furnish(toMakeUp),
  40: furnish(talk, toMakeUp),

  // Make-up, hairstyle and dye
  41: makeUp(toTheTerrace),
  42: makeUp(toTheTerrace),
  43: makeUp(toTheTerrace),
  44: makeUp(toTheTerrace),
  45: makeUp(talk, ...end),
  46: makeUp(toTheTerrace),
  47: makeUp(talk, ...end),
  48: makeUp(talk, ...end),
  49: makeUp(toTheTerrace),

  // The terrace on the roof
  50: furnish(...end),
  51: clearAway(...end),
  52: clearAway(...end),
  53: clearAway(...end),
  54: furnish(toTheOutfit),
  55: furnish(toTheOutfit),
  56: furnish(talk, ...end),
  57: furnish(toTheOutfit),
  58: furnish(toTheOutfit),
  59: furnish(talk, ...end),
  60: furnish(toTheOutfit),
  61: furnish(toTheOutfit),
  62: furnish(talk, ...end),
  63: furnish(toTheOutfit),
  64: furnish(toTheOutfit),
  65: furnish(talk, ...end),
  66: furnish(toTheOutfit),
  67: furnish(toTheOutfit),
  68: furnish(talk, ...end),
  69: furnish(toTheOutfit),

  // The outfit
  70: dress(...end),
  71: dress(talk, ...end),
  72: dress(...end),
  73: dress(talk, ...end),
  74: dress(...end),
  75: dress(...end, emit('onRefreshHandTip'), beforeAndAfter),
  76: {
    prepare: [
      now<Story3Game>(({ houseDress }) => houseDress.welcomeAudience()),
      ...finalShow({
        wipeEnd: { x: -598, y: -136 },
        onStage: { y: 65, scale: 0.66 },
        inRoom: { x: -130, y: -15, scale: 0.5 },
        // She reads in the middle of her garden, and those who listen sit before her.
        photo: { home: { x: 102, y: 55, scale: 1 }, at: -16, feet: -415, top: 250 },
        wholeHome: { x: 12, y: 0, scale: 0.66 },
        cheer: '6end_happy',
        cheerAtHome: 'reading',
      }),
    ],
  },
};
