import type { Act } from '../chapter/acts';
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
import { emit, end, say, sectionEnd, showMakeBar, talk } from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import * as lines from './lines';
import type { Story5Game } from './Story5Game';

const { DressUp, House, MakeUp } = TalkScale;

// How the sections close

const toTheRoom = leadOn(lines.toTheRoom, DressUp);
const toHairCare = leadOn(lines.toHairCare, House);
const toSkinCare = leadOn(lines.toSkinCare, DressUp);
const toTheLivingRoom = leadOn(lines.toTheLivingRoom, DressUp);
const toTheBrows = leadOn(lines.toTheBrows, House);
const toTheOutfit = leadOn(lines.toTheOutfit, House, emit('onRefreshHandTip'));

/** His portrait wears the haircut that he has just been given. */
const praiseHaircut: Act<Story5Game> = (game, next) =>
  say(lines.underTheNewHaircut(game.makePerson.GetChooseDict(45)), MakeUp)(game, next);

/** What each task of chapter 5 does. */
export const steps: Record<number, Step<Story5Game>> = {
  // After the night shift
  1: { prepare: [meet] },
  2: undress(talk, toTheRoom),
  3: undress(toTheRoom),
  4: undress(toTheRoom),

  // A bed beside a dead stove
  5: clearAway(...end, emit('onRefreshHandTip')),
  6: clearAway(toHairCare),
  7: clearAway(toHairCare),
  8: clearAway(talk, toHairCare),
  9: clearAway(toHairCare),
  10: clearAway(talk, toHairCare),
  11: clearAway(toHairCare),
  12: clearAway(toHairCare),

  // Hair
  13: bare(...end),
  14: hairCare(...end),
  15: hairCare(...end),
  16: hairCare(talk, say(lines.praiseForHisHair, DressUp), say(lines.toTheKitchen, DressUp), ...sectionEnd),

  // The kitchen
  17: furnish(talk, ...end, letter),
  18: furnish(toSkinCare),
  19: furnish(toSkinCare),
  20: furnish(toSkinCare),
  21: furnish(toSkinCare),
  22: furnish(talk, toSkinCare),
  23: furnish(toSkinCare),
  24: furnish(toSkinCare),
  25: furnish(talk, toSkinCare),
  26: furnish(toSkinCare),
  27: furnish(toSkinCare),
  28: furnish(talk, toSkinCare),

  // Skin and beard
  29: care(talk, say(lines.afterSusan, DressUp), ...end),
  30: care(talk, ...end, halfTimeGift),
  31: care(...end),
  32: care(...end),
  33: care(talk, ...end),
  34: care(...end),
  35: care(talk, toTheLivingRoom),

  // The living room
  36: furnish(...end),
  37: furnish(talk, ...end),
  38: furnish(...end),
  39: furnish(...end),
  40: furnish(...end),
  41: furnish(talk, toTheBrows),
  42: furnish(toTheBrows),
  43: furnish(talk, toTheBrows),

  // Brows and hairstyle
  44: care(...end, showMakeBar),
  45: makeUp(praiseHaircut, say(lines.toTheBedroom, MakeUp), ...sectionEnd),

  // Where he will sleep
  46: furnish(toTheOutfit),
  47: furnish(talk, toTheOutfit),
  48: furnish(toTheOutfit),
  49: furnish(toTheOutfit),
  50: furnish(toTheOutfit),
  51: furnish(toTheOutfit),
  52: furnish(talk, toTheOutfit),
  53: furnish(toTheOutfit),
  54: furnish(toTheOutfit),
  55: furnish(talk, toTheOutfit),

  // The outfit
  56: dress(...end),
  57: dress(talk, ...end),
  58: dress(...end),
  59: dress(...end, emit('onRefreshHandTip'), beforeAndAfter),
  60: {
    prepare: finalShow({
      wipeEnd: { x: -505, y: -123 },
      onStage: { y: 68, scale: 0.66 },
      inRoom: { x: -100, y: -20, scale: 0.5 },
      // He stands beside his window: behind his head it would look like a halo.
      photo: { home: { x: 375, y: 20, scale: 0.85 }, at: -55 },
      wholeHome: { x: 215, y: -50, scale: 0.85 },
      cheer: '4_pose',
      walk: '1_walk',
    }),
  },
};
