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
  wrapUp,
} from '../chapter/recipes';
import { emit, end, linesOf, talk } from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import * as lines from './lines';
import { lowLight, runway } from './runway';
import type { Story6Game } from './Story6Game';

const { DressUp, House, MakeUp } = TalkScale;

// How the sections close

const toTheRoom = leadOn(lines.toTheRoom, DressUp);
const toHairCare = leadOn(lines.toHairCare, DressUp);
const toTheWardrobe = leadOn(lines.toTheWardrobe, DressUp);
const toSkinCare = leadOn(lines.toSkinCare, DressUp);
const toTheBathroom = leadOn(lines.toTheBathroom, DressUp);
const toMakeUp = leadOn(lines.toMakeUp, House);
const toTheCinema = leadOn(lines.toTheCinema, MakeUp);
const toTheOutfit = leadOn(lines.toTheOutfit, House, emit('onRefreshHandTip'));

/** The mirror has shown her its back all the time. Now she turns it round. */
const turnMirror: Act<Story6Game> = (game, next) => game.turnMirror(next);

/** For one line she is alone with herself. */
const greetHerself: Act<Story6Game> = (game, next) => {
  game.reflect(true);
  linesOf(1, 2)(game, () => {
    game.reflect(false);
    next();
  });
};

/** What each task of chapter 6 does. */
export const steps: Record<number, Step<Story6Game>> = {
  // Eight months in a bathrobe
  1: { prepare: [meet] },
  2: undress(...end),
  3: undress(talk, toTheRoom),

  // Everything faces the wall
  4: clearAway(...end, emit('onRefreshHandTip')),
  5: clearAway(...end),
  6: clearAway(...end),
  7: clearAway(...end),
  8: clearAway(talk, ...end),
  9: clearAway(...end),
  10: furnish(...end),
  11: furnish(...end),
  12: furnish(talk, toHairCare, letter),

  // Hair
  13: bare(...end),
  14: hairCare(...end),
  15: hairCare(talk, ...wrapUp, toTheWardrobe),

  // The wardrobe
  16: furnish(talk, ...end),
  17: furnish(...end),
  18: furnish(...end),
  19: furnish(...end),
  20: furnish(talk, ...end),
  21: furnish(...end),
  22: furnish(...end),
  23: furnish(talk, ...end),
  24: furnish(...end),
  25: furnish(...end),
  26: furnish(...end),
  27: furnish(talk, ...end),
  28: furnish(...end),
  29: furnish(...end),
  30: furnish(talk, toSkinCare),

  // Skin
  31: care(talk, ...end),
  32: care(...end),
  33: care(talk, ...end),
  34: care(...end),
  35: care(linesOf(0, 1), turnMirror, greetHerself, linesOf(2), toTheBathroom, halfTimeGift),

  // The bathroom in which she has hidden
  36: clearAway(...end),
  37: clearAway(talk, ...end),
  38: clearAway(...end),
  // in any order
  39: clearAway(talk, toMakeUp),
  40: clearAway(toMakeUp),
  41: clearAway(talk, toMakeUp),

  // Make-up and hairstyle
  42: makeUp(...end),
  43: makeUp(talk, ...end),
  44: makeUp(...end),
  45: makeUp(talk, ...end),
  46: makeUp(...end),
  47: makeUp(...end),
  48: makeUp(...end),
  49: makeUp(toTheCinema),

  // The cinema
  50: furnish(talk, ...end),
  51: furnish(...end),
  52: furnish(...end),
  53: furnish(talk, ...end),
  54: furnish(...end),
  55: furnish(...end),
  56: furnish(...end),
  57: furnish(talk, ...end),
  58: furnish(...end),
  59: furnish(...end),
  60: furnish(...end),
  61: furnish(...end),
  62: furnish(...end),
  63: furnish(talk, ...end),
  64: furnish(toTheOutfit),

  // The outfit
  65: dress(...end),
  66: dress(talk, ...end),
  67: dress(...end),
  68: dress(...end, emit('onRefreshHandTip'), beforeAndAfter),
  69: {
    prepare: finalShow({
      wipeEnd: { x: -455, y: -98 },
      onStage: { y: 65, scale: 0.66 },
      inRoom: { x: 120, y: -47, scale: 0.3 },
      // before the window, with none of her show-cases behind her head
      photo: { home: { x: -120, y: 270, scale: 1.08 }, at: 0 },
      behindStage: lowLight,
      way: runway,
      cheer: '6end_happy',
    }),
  },
};
