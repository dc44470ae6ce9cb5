import { now, sound } from '../chapter/acts';
import type { Step } from '../chapter/ChapterGame';
import { finalShow } from '../chapter/finalShow';
import {
  bare,
  beforeAndAfter,
  care,
  clearAway,
  closeSection,
  dress,
  furnish,
  hairCare,
  halfTimeGift,
  leadOn,
  makeUp,
  meet,
  sweepUp,
  undress,
} from '../chapter/recipes';
import {
  atTap,
  begins,
  changeDress,
  cheer,
  effect,
  emit,
  end,
  ends,
  happy,
  lock,
  openRoom,
  putDown,
  refreshMake,
  say,
  sectionEnd,
  storeHouse,
  talk,
  tapSpot,
} from '../chapter/stepActs';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TalkScale } from '../DataMgr/TaskData';
import { CatBtnMgr } from '../UI/CatBtnMgr';
import { PageMgr } from '../UI/PageMgr';
import * as lines from './lines';
import type { Story1Game } from './Story1Game';

type Story1Step = Step<Story1Game>;

const tutorial = (step: number) => now<Story1Game>(({ gameUI }) => gameUI.showTip(step));
const { Normal, House } = TalkScale;

// How some sections close

// The first two times the player has a moment to see what is done.
const toTheRoom = closeSection(lock(1), say(lines.toTheRoom, Normal));
const toHairCare = closeSection(lock(1), say(lines.toHairCare, House), emit('onRefreshHandTip'));
const toMakeUp = leadOn(lines.toMakeUp, House);
const toTheOutfit = leadOn(lines.toTheOutfit, House, emit('onRefreshHandTip'));

/** What each task of chapter 1 does. */
export const steps: Record<number, Story1Step> = {
  // Old clothes
  1: { prepare: [meet] },
  2: {
    prepare: [begins('1015'), tapSpot],
    perform: [
      now(({ gameUI }) => gameUI.CloseTip()),
      changeDress,
      effect(4, atTap),
      sound('success1'),
      happy,
      lock(3),
      ends('1016'),
      begins('1017'),
      talk,
      ...end,
      tutorial(10),
      now(() => {
        GamePersonData.Instance.isInitEnd = true;
      }),
    ],
  },
  3: {
    prepare: [begins('1019'), tapSpot],
    perform: [
      happy,
      effect(4, atTap),
      sound('success1'),
      changeDress,
      begins('1103'),
      ends('1103'),
      lock(3),
      talk,
      ...end,
      emit('onShowFriendBtn'),
    ],
  },
  4: undress(toTheRoom),
  5: undress(toTheRoom),

  // Rubbish
  6: sweepUp('room1_trash7', toHairCare),
  7: clearAway(...end, now(openChallenge)),
  8: clearAway(toHairCare),
  9: clearAway(toHairCare),

  // Hair
  10: bare(...end),
  11: hairCare(...end),
  12: hairCare(...end),
  13: hairCare(talk, say(lines.toTheWalls, Normal), refreshMake, ...sectionEnd),

  // Window, floor and walls
  14: {
    perform: [putDown, now(({ houseDress }) => houseDress.PlayHarmerAnim()), storeHouse, lock(3), openRoom, ...end],
  },
  15: { perform: [putDown, storeHouse, cheer, lock(3), openRoom, ...end] },
  16: { perform: [putDown, storeHouse, cheer, lock(3), openRoom, ...end] },
  17: furnish(say(lines.toSkinCare, House), ...sectionEnd),

  // Skin
  18: bare(talk, ...end),
  19: care(talk, ...end),
  20: care(...end),
  21: care(...end),
  22: care(...end),
  23: care(...end, halfTimeGift),
  24: care(...end),
  25: care(...end),
  26: care(talk, say(lines.toTheBed, Normal), ...sectionEnd),

  // Bed and armchair
  27: furnish(talk, ...end),
  28: furnish(toMakeUp),
  29: furnish(toMakeUp),
  30: furnish(toMakeUp),
  31: furnish(toMakeUp),

  // Make-up and hairstyle
  32: makeUp(...end),
  33: makeUp(...end),
  34: makeUp(...end),
  35: makeUp(talk, ...end),
  36: makeUp(...end),
  37: makeUp(talk, ...end),
  38: makeUp(...end),
  39: makeUp(talk, say(lines.toTheDesk, Normal), ...sectionEnd),

  // The rest of the room
  40: furnish(...end),
  41: furnish(talk, ...end),
  42: furnish(...end),
  43: furnish(talk, ...end),
  44: furnish(...end),
  45: furnish(...end),
  46: furnish(talk, toTheOutfit),

  // The outfit
  47: dress(...end),
  48: dress(...end),
  49: dress(...end),
  50: dress(talk, ...end),
  51: dress(...end),
  52: dress(...end),
  53: dress(talk, ...end),
  54: dress(
    now(({ dressPerson }) => dressPerson.OpenEye()),
    ...end,
    emit('onShowTaskTip', true),
    emit('onRefreshHandTip'),
    beforeAndAfter,
  ),
  55: {
    prepare: finalShow({
      wipeEnd: { x: -570, y: -176 },
      onStage: { y: 65, scale: 0.66 },
      inRoom: { x: -120, y: -80, scale: 0.46 },
      // before her window, between her whale and what she is drawing
      photo: { home: { x: -10, y: 55, scale: 0.86 }, at: 75, feet: -370, top: 470 },
      cheer: '6end_happy',
    }),
  },
};

function openChallenge() {
  if (CatBtnMgr.isOpen) PageMgr.Instance.ShowChallengePage();
}
