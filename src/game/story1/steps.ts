import { type Act, move, now, sound } from '../chapter/acts';
import type { Step } from '../chapter/ChapterGame';
import { finalShow } from '../chapter/finalShow';
import {
  atHead,
  atPart,
  atTap,
  begins,
  changeDress,
  changeMake,
  changeSound,
  cheer,
  effect,
  emit,
  end,
  ends,
  fullMake,
  happy,
  hideMakePerson,
  ifNext,
  lock,
  marvel,
  openRoom,
  putDown,
  refreshMake,
  removeJunk,
  say,
  sectionEnd,
  showDressBar,
  showMakeBar,
  showMakePerson,
  smallMake,
  storeDress,
  storeHouse,
  storeMake,
  talk,
  tapPiece,
  tapSpot,
  useTool,
  zoomOutLater,
} from '../chapter/stepActs';
import { TalkScale } from '../DataMgr/TaskData';
import { CatBtnMgr } from '../UI/CatBtnMgr';
import { GamePersonData } from '../UI/GamePersonData';
import { PageMgr } from '../UI/PageMgr';
import * as lines from './lines';
import type { Story1Game } from './Story1Game';
import type { Story1Make } from './Story1Make';

type Acts = Act<Story1Game>[];
type Story1Step = Step<Story1Game>;

const tutorial = (step: number) => now<Story1Game>(({ gameUI }) => gameUI.showTip(step));
const { Normal, House } = TalkScale;

// Steps that several tasks share; each adds how it closes

/** Old clothes come off with a tap. */
const undress = (...closing: Acts): Story1Step => ({
  prepare: [tapSpot],
  perform: [happy, effect(4, atTap), sound('success1'), changeDress, lock(3), ...closing],
});

/** Rubbish leaves the room with a tap. */
const clearAway = (...closing: Acts): Story1Step => ({
  prepare: [tapPiece()],
  perform: [effect(1, atTap), removeJunk, lock(3), openRoom, ...closing],
});

/** A care tool has done its work. */
const care = (name: string, ...closing: Acts): Story1Step => ({
  prepare: [useTool],
  perform: [effect(2, atHead), sound(name), marvel, lock(3), ...closing],
});

/** A piece of furniture has been chosen. */
const furnish = (...closing: Acts): Story1Step => ({
  perform: [storeHouse, putDown, changeSound, cheer, lock(3), ...closing],
});

/** Make-up has been chosen: a tool puts it on, which takes so many seconds. */
const makeUp = (putOn: (make: Story1Make) => void, seconds: number, rest: number, ...closing: Acts): Story1Step => ({
  perform: [
    storeMake,
    now(({ makeNode }) => putOn(makeNode)),
    lock(seconds),
    effect(2, atTap),
    marvel,
    lock(rest),
    ...closing,
  ],
});

/** A part of the outfit has been chosen. */
const dress = (effects: Acts, ...closing: Acts): Story1Step => ({
  perform: [...effects, zoomOutLater, changeSound, storeDress, lock(3), ...closing],
});

const sparkle = (...places: string[]): Acts => places.map((place) => effect(3, atPart(place)));
const glitter = (...places: string[]): Acts => places.map((place) => effect(5, atPart(place)));

// How some sections close: with a way on into the next view, or, while the section has tasks left, as usual

const afterOldClothes = ifNext(6, [lock(1), say(lines.toTheRoom, Normal), ...sectionEnd], end);
const afterOldFurniture = ifNext(10, [lock(1), say(lines.toHairCareToo, House), ...sectionEnd], end);
const afterBed = ifNext(32, [say(lines.toMakeUp, House), ...sectionEnd], end);
const afterRoom = ifNext(
  47,
  [
    say(lines.toTheOutfit, House),
    move('house', 0.2, { x: 0, y: 0, scale: 1 }),
    ...sectionEnd,
    emit('onRefreshHandTip'),
  ],
  end,
);
/** Lines between two views of her face: she makes room for those who talk. */
const talkBesideHer: Acts = [hideMakePerson, talk, showMakePerson];
const ownTalk: Acts = [smallMake, talk, fullMake];

/** What each task of chapter 1 does. */
export const steps: Record<number, Story1Step> = {
  // Old clothes
  1: { prepare: [now((game) => game.endOfOpening())] },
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
  4: undress(afterOldClothes),
  5: undress(afterOldClothes),

  // Rubbish
  6: {
    prepare: [tapPiece('room1_trash7')],
    perform: [
      ({ houseDress }, next) => houseDress.ShowBesom(next),
      effect(1, atTap),
      removeJunk,
      lock(3),
      openRoom,
      ifNext(10, [lock(1), say(lines.toHairCare, House), ...sectionEnd, emit('onRefreshHandTip')], end),
    ],
  },
  7: clearAway(...end, now(openChallenge)),
  8: clearAway(afterOldFurniture),
  9: clearAway(afterOldFurniture),

  // Hair
  10: { prepare: [tapSpot], perform: [effect(2, atHead), changeMake, sound('success1'), lock(3), ...end] },
  11: care('change', ...end),
  12: care('change', ...end),
  13: care(
    'change',
    hideMakePerson,
    talk,
    smallMake,
    say(lines.toTheWalls, Normal),
    refreshMake,
    showMakePerson,
    ...sectionEnd,
    fullMake,
  ),

  // Window, floor and walls
  14: {
    perform: [putDown, now(({ houseDress }) => houseDress.PlayHarmerAnim()), storeHouse, lock(3), openRoom, ...end],
  },
  15: { perform: [putDown, storeHouse, cheer, lock(3), openRoom, ...end] },
  16: { perform: [putDown, storeHouse, cheer, lock(3), openRoom, ...end] },
  17: furnish(openRoom, say(lines.toSkinCare, House), ...sectionEnd),

  // Skin
  18: {
    prepare: [tapSpot],
    perform: [
      effect(2, atTap),
      changeMake,
      sound('success1'),
      lock(3),
      hideMakePerson,
      ...ownTalk,
      ...end,
      showMakePerson,
    ],
  },
  19: { prepare: [useTool], perform: [effect(2, atTap), sound('success1'), lock(3), ...ownTalk, ...end] },
  20: care('change', ...end),
  21: care('success1', ...end),
  22: care('success1', ...end),
  23: care(
    'change',
    ...end,
    now(() => void PageMgr.Instance.ShowGiftPage(1)),
  ),
  24: care('change', ...end),
  25: care('change', ...end),
  26: care('change', ...talkBesideHer, smallMake, say(lines.toTheBed, Normal), ...sectionEnd, fullMake),

  // Bed and armchair
  27: furnish(talk, openRoom, ...end),
  28: furnish(openRoom, afterBed),
  29: furnish(openRoom, afterBed),
  30: furnish(openRoom, afterBed),
  31: furnish(openRoom, afterBed),

  // Make-up and hairstyle
  32: makeUp((make) => make.ShowTask32(), 5, 3, ...end, showMakeBar),
  33: {
    // Lenses need no tool.
    perform: [storeMake, lock(1), effect(2, atTap), sound('change'), lock(3), ...end, showMakeBar],
  },
  34: makeUp((make) => make.ShowTask34(), 4, 2, ...end, showMakeBar),
  35: makeUp((make) => make.ShowTask35(), 4, 2, ...ownTalk, ...end, showMakeBar),
  36: makeUp((make) => make.ShowTask36(), 4, 3, ...end, showMakeBar),
  37: makeUp((make) => make.ShowTask37(), 4, 3, ...ownTalk, ...end, showMakeBar),
  38: makeUp((make) => make.ShowTask38(), 2, 3, ...end, showMakeBar),
  39: makeUp(
    (make) => make.ShowTask39(),
    5,
    3,
    smallMake,
    talk,
    say(lines.toTheDesk, Normal),
    ...sectionEnd,
    showMakeBar,
    fullMake,
  ),

  // The rest of the room
  40: furnish(openRoom, ...end),
  41: furnish(talk, ...end, openRoom),
  42: furnish(openRoom, ...end),
  43: furnish(talk, openRoom, ...end),
  44: furnish(openRoom, ...end),
  45: furnish(openRoom, ...end),
  46: furnish(talk, openRoom, afterRoom),

  // The outfit
  47: dress(sparkle('up'), ...end, showDressBar),
  48: dress(sparkle('down'), ...end, showDressBar),
  49: dress(sparkle('shoe'), ...end, showDressBar),
  50: dress(sparkle('bag'), talk, ...end, showDressBar),
  51: dress(glitter('hairacc'), ...end, showDressBar),
  52: dress(glitter('leftearing', 'rightearing'), ...end, showDressBar),
  53: dress(glitter('necklace'), talk, ...end, showDressBar),
  54: dress(
    sparkle('head'),
    now(({ dressPerson }) => dressPerson.OpenEye()),
    ...end,
    showDressBar,
    emit('onShowTaskTip', true),
    emit('onRefreshHandTip'),
    now(() => void PageMgr.Instance.ShowHandBookPage(true)),
  ),
  55: {
    prepare: finalShow({
      wipeEnd: { x: -570, y: -176 },
      onStage: { x: 0, y: 90, scale: 0.7 },
      inRoom: { x: -88, y: -73, scale: 0.4 },
      walkTo: 56,
      cheer: '6end_happy',
    }),
  },
};

function openChallenge() {
  if (CatBtnMgr.isOpen) PageMgr.Instance.ShowChallengePage();
}
