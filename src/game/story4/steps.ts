import { type Act, now } from '../chapter/acts';
import type { Step } from '../chapter/ChapterGame';
import { finalShow } from '../chapter/finalShow';
import {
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
  wrapUp,
} from '../chapter/recipes';
import { emit, end, marvel, say, sectionEnd, talk, useTool } from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import * as lines from './lines';
import type { Story4Game } from './Story4Game';
import type { Story4House } from './Story4House';

type Acts = Act<Story4Game>[];

const { DressUp, House, Normal } = TalkScale;

/** The first evening without a telephone: she falls asleep before the mirror, and wakes up when her attic is ready. */
const fallAsleep = now<Story4Game>(({ makePerson }) => makePerson.CloseEye());

/** She tries the new bed under its new cover. */
const miaSleeps = (isShown: boolean) =>
  now<Story4Game>(({ houseDress }) => {
    houseDress.part('mia').opacity = isShown ? 255 : 0;
  });

const toTheRoom: Acts = [
  say(lines.toTheRoom, DressUp),
  ...wrapUp,
  fallAsleep,
  say(lines.toTheRoomOnTiptoe, DressUp),
  ...sectionEnd,
];
const toSkinCare = leadOn(lines.toSkinCare, DressUp, marvel);
const toTheBed = leadOn(lines.toTheBed, DressUp);
const toMakeUp = leadOn(lines.toMakeUp, DressUp);
const toTheCat = leadOn(lines.toTheCat, DressUp);
const toTheOutfit = leadOn(lines.toTheOutfit, House, emit('onRefreshHandTip'));

/** What each task of chapter 4 does. */
export const steps: Record<number, Step<Story4Game>> = {
  // Straight from the airport
  1: { prepare: [meet] },
  2: undress(...end),
  3: undress(...end),
  4: undress(talk, ...end),
  5: undress(talk, ...end),
  6: undress(...sectionEnd),

  // Hair
  7: hairCare(...end),
  8: hairCare(...end),
  9: hairCare(...toTheRoom),

  // The attic
  10: clearAway(...end, emit('onRefreshHandTip')),
  11: clearAway(...end),
  12: clearAway(...end),
  13: furnish(talk, ...end, letter),
  14: furnish(...end),
  15: furnish(...end),
  16: furnish(talk, ...end),
  17: furnish(toSkinCare),

  // Skin
  18: {
    ...care(...end),
    prepare: [say(lines.beforeTheCream, Normal), useTool],
  },
  19: care(...end),
  20: care(...end),
  21: care(talk, ...end),
  22: care(...end),
  23: care(...end),
  24: care(talk, toTheBed),

  // Bed and desk
  25: furnish(...end),
  26: furnish(...end),
  27: furnish(miaSleeps(true), talk, miaSleeps(false), ...end),
  28: furnish(...end),
  29: furnish(...end),
  30: furnish(talk, ...end, halfTimeGift),
  31: furnish(...end),
  // in any order
  32: furnish(toMakeUp),
  33: furnish(talk, toMakeUp),
  34: furnish(toMakeUp),

  // Make-up and hairstyle
  35: care(talk, ...end),
  36: makeUp(...end),
  37: makeUp(...end),
  38: makeUp(...end),
  39: makeUp(...end),
  40: makeUp(...end),
  41: makeUp(...end),
  42: makeUp(...end),
  43: makeUp(talk, toTheCat),

  // The cat and its gallery
  44: furnish(talk, ...end),
  45: furnish(...end),
  46: furnish(...end),
  47: furnish(...end),
  48: furnish(...end),
  49: furnish(talk, ...end),
  50: furnish(...end),
  51: furnish(...end),
  52: furnish(talk, toTheOutfit),

  // The outfit
  53: dress(talk, ...end),
  54: dress(...end),
  55: dress(...end),
  56: dress(...end),
  57: dress(...end),
  58: dress(talk, ...end, emit('onRefreshHandTip'), beforeAndAfter),
  59: {
    prepare: finalShow({
      wipeEnd: { x: -530, y: -100 },
      onStage: { y: 65, scale: 0.66 },
      inRoom: { x: 0, y: 30, scale: 0.6 },
      // The cat is all that she has ever wished for.
      atHome: now(({ houseDress }) => (houseDress as Story4House).callCat()),
      // before the moon, and a little higher, as her ponytail flies up
      photo: { home: { x: -70, y: 10, scale: 0.95 }, at: 90, feet: -465 },
      wholeHome: { x: 14, y: -140, scale: 0.78 },
      cheer: '6end_happy',
    }),
  },
};
