import { PARTY } from '../../../art/story7/roomLayout';
import { assign, tween } from '../../engine';
import { type Act, now } from '../chapter/acts';
import type { ChapterGame, Step } from '../chapter/ChapterGame';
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
  undress,
} from '../chapter/recipes';
import { emit, end, refreshMake, say, sectionEnd, talk } from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import * as lines from './lines';
import { AMONG_FRIENDS, IN_THE_ARCH } from './room';
import type { Story7Game } from './Story7Game';
import type { Story7House } from './Story7House';

const { DressUp, House, MakeUp } = TalkScale;

// How the sections close

const toTheShop = leadOn(lines.toTheShop, DressUp);
const toHairCare = leadOn(lines.toHairCare, DressUp);
const toTheTeeth = leadOn(lines.toTheTeeth, DressUp);
const toTheFurniture = leadOn(lines.toTheFurniture, DressUp);
const toMakeUp = leadOn(lines.toMakeUp, House, emit('onRefreshHandTip'));
const toTheCarpet = leadOn(lines.toTheCarpet, MakeUp);
const toTheOutfit = leadOn(lines.toTheOutfit, House);

/** She comes out to her friends, in a shower of light. Nobody has to see her on the steps. */
const joinFriends: Act<ChapterGame> = (game, next) => {
  const { node } = game.houseDress.modelNode;
  tween(node)
    .to(0.3, { opacity: 0 })
    .call(() => assign(node, AMONG_FRIENDS))
    .wait(0.7)
    .call(() => game.PlayPart(2, node))
    .to(0.2, { opacity: 255 })
    .call(next)
    .start();
};

/** What each task of chapter 7 does. */
export const steps: Record<number, Step<Story7Game>> = {
  // Nineteen years and 364 days
  1: { prepare: [meet] },
  2: undress(...end),
  3: undress(...end),
  // in any order
  4: undress(toTheShop),
  5: undress(toTheShop),
  6: undress(talk, toTheShop),

  // The shop that only sighs
  7: sweepUp('room7_heap2', ...end, emit('onRefreshHandTip')),
  8: clearAway(talk, ...end),
  9: clearAway(...end),
  10: clearAway(...end),
  11: clearAway(talk, toHairCare, letter),

  // Hair
  12: bare(...end),
  13: hairCare(talk, ...end),
  14: hairCare(...end),
  15: hairCare(...end),
  16: hairCare(talk, refreshMake, say(lines.toTheStairs, DressUp), ...sectionEnd),

  // Stairs, floors and walls
  17: furnish(...end),
  18: furnish(talk, ...end),
  19: furnish(...end),
  20: furnish(toTheTeeth),

  // The laugh that she has kept in, and the face around it
  21: care(...end),
  22: care(...end),
  23: care(talk, ...end),
  24: care(...end),
  25: care(...end),
  26: care(...end),
  27: care(...end),
  28: care(...end),
  29: care(talk, ...end),
  30: care(...end),
  31: care(talk, toTheFurniture),

  // Shop and pavement
  32: furnish(...end),
  33: furnish(...end),
  34: furnish(...end),
  35: furnish(talk, ...end),
  36: furnish(...end),
  37: furnish(...end),
  38: furnish(...end),
  39: furnish(...end),
  40: furnish(talk, ...end),
  41: furnish(...end),
  42: furnish(...end),
  43: furnish(...end),
  44: furnish(...end),

  // The workshop
  45: furnish(...end),
  46: furnish(talk, ...end),
  47: furnish(...end),
  48: furnish(...end),
  49: furnish(...end),
  50: furnish(...end),
  51: furnish(...end),
  52: furnish(...end),
  53: furnish(...end),
  54: furnish(...end),
  55: furnish(...end),
  56: furnish(...end),
  57: furnish(...end),
  58: furnish(...end),
  59: furnish(talk, toMakeUp, halfTimeGift),

  // Make-up and hairstyle
  60: care(...end),
  61: care(...end),
  62: care(talk, ...end),
  63: makeUp(...end),
  64: makeUp(...end),
  65: makeUp(...end),
  66: makeUp(...end),
  67: makeUp(...end),
  68: makeUp(...end),
  69: makeUp(...end),
  70: makeUp(...end),
  71: makeUp(toTheCarpet),

  // The arch in which she will stand
  72: furnish(...end),
  73: furnish(...end),
  74: furnish(...end),
  75: furnish(talk, ...end),
  76: furnish(...end),
  77: furnish(...end),

  // The terrace
  78: furnish(...end),
  79: furnish(...end),
  80: furnish(...end),
  81: furnish(...end),
  82: furnish(talk, ...end),

  // Her bedroom
  83: clearAway(...end),
  84: clearAway(...end),
  85: furnish(...end),
  86: furnish(talk, ...end),
  87: furnish(...end),
  88: furnish(...end),
  89: furnish(...end),
  90: furnish(talk, ...end),
  91: furnish(...end),
  92: furnish(...end),
  93: furnish(...end),
  94: furnish(...end),
  95: furnish(...end),
  96: furnish(...end),
  97: furnish(...end),
  98: furnish(...end),
  99: furnish(talk, ...end),
  // in any order
  100: furnish(toTheOutfit),
  101: furnish(toTheOutfit),
  102: furnish(talk, toTheOutfit),

  // The outfit
  103: dress(...end),
  104: dress(...end),
  105: dress(...end),
  106: dress(talk, ...end),
  107: dress(...end),
  108: dress(...end),
  109: dress(...end, emit('onRefreshHandTip'), beforeAndAfter),
  110: {
    prepare: [
      now((game) => game.houseDress.celebrate()),
      ...finalShow({
        wipeEnd: { x: -565, y: -238 },
        onStage: { y: 65, scale: 0.66 },
        inRoom: IN_THE_ARCH,
        // Everybody who has come, she in their middle, and her flowers
        photo: { home: { x: -PARTY * 1.25, y: 780, scale: 1.25 } },
        atHome: now(({ houseDress }) => (houseDress as Story7House).welcomeGuests()),
        wholeHome: { x: -PARTY, y: 560, scale: 1 },
        way: [joinFriends],
        cheer: '8end',
        cheerAtHome: '5happy',
      }),
    ],
  },
};
