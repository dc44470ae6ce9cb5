import { type TalkInfo, type TalkScale, TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import { type Act, now, play, sound } from './acts';
import type { ChapterGame, Step } from './ChapterGame';
import { viewOf } from './chapterTasks';
import {
  atHair,
  atHead,
  atTap,
  changeDress,
  changeMake,
  changeSound,
  cheer,
  effect,
  end,
  happy,
  lock,
  locked,
  marvel,
  openRoom,
  type Place,
  putDown,
  putOn,
  refreshMake,
  removeJunk,
  say,
  sectionEnd,
  showBarLater,
  showDressBar,
  showMakeBar,
  showOutfit,
  storeDress,
  storeHouse,
  storeMake,
  sweepTogether,
  tapPiece,
  tapSpot,
  useTool,
} from './stepActs';

/*
 * The kinds of steps that every chapter is made of. Each adds how it closes.
 */

type Acts<Game extends ChapterGame> = Act<Game>[];

/** Old clothes come off with a tap. */
export const takeOff = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
  prepare: [tapSpot],
  perform: [effect(4, atTap), sound('success1'), changeDress, lock(3), ...closing],
});
/** The same, and she is glad to be rid of them. */
export const undress = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => {
  const { prepare, perform = [] } = takeOff(...closing);
  return { prepare, perform: [happy, ...perform] };
};

/** Something on her head comes off with a tap. */
export const bare = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
  prepare: [tapSpot],
  perform: [effect(2, atHead), sound('success1'), changeMake, marvel, lock(3), ...closing],
});

/** Rubbish leaves the room with a tap. */
export const clearAway = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
  prepare: [tapPiece()],
  perform: [effect(1, atTap), removeJunk, cheer, lock(3), openRoom, ...closing],
});

/** The first rubbish is swept together; `heap` is the part of it that the player taps. */
export const sweepUp = <Game extends ChapterGame>(heap: string, ...closing: Acts<Game>): Step<Game> => ({
  prepare: [tapPiece(heap)],
  perform: [locked(sweepTogether), effect(1, atTap), removeJunk, cheer, lock(3), openRoom, ...closing],
});

const caredFor =
  (place: Place) =>
  <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
    prepare: [useTool],
    perform: [effect(2, place), marvel, lock(3), ...closing],
  });
/** A care tool has done its work. */
export const care = caredFor(atHead);
export const hairCare = caredFor(atHair);

/** A piece of the home has been chosen. */
export const furnish = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
  perform: [storeHouse, putDown, changeSound, cheer, lock(3), openRoom, ...closing],
});

/** She has admired her clean hair. What covers it until there is a new hairstyle comes on before the player's eyes. */
export const wrapUp: Acts<ChapterGame> = [effect(2, atHair), changeSound, refreshMake, lock(1.2)];

/** Make-up has been chosen: a tool puts it on. */
export const makeUp = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
  perform: [storeMake, locked(putOn), effect(2, atHead), marvel, lock(3), ...closing, showMakeBar],
});

/** A part of the outfit has been chosen. */
export const dress = <Game extends ChapterGame>(...closing: Acts<Game>): Step<Game> => ({
  perform: [showOutfit, showBarLater, changeSound, storeDress, lock(3), ...closing, showDressBar],
});

/**
 * Closes a step. While the section has tasks left they are offered; after its last one `way` leads on to the next view,
 * where the task button goes.
 */
export const closeSection =
  (...way: Acts<ChapterGame>): Act<ChapterGame> =>
  (game, done) => {
    const { chapter } = game.def;
    const tasks = TaskData.Instance;
    const isOver = viewOf(chapter, tasks.GetTaskID()) !== viewOf(chapter, tasks.cTaskID);
    play(game, isOver ? [...way, ...sectionEnd] : end, done);
  };

/** The same where people lead on by what they say. */
export const leadOn = (lines: TalkInfo[], layout: TalkScale, ...last: Acts<ChapterGame>) =>
  closeSection(say(lines, layout), ...last);

/** Half of the chapter is done: there is a gift. */
export const halfTimeGift = now(() => void PageMgr.Instance.ShowGiftPage(1));
/** The handbook opens with the person before and after. */
export const beforeAndAfter = now(() => void PageMgr.Instance.ShowHandBookPage(true));
/** The chapter's letter comes, as `def.letter` tells. */
export const letter = now<ChapterGame>((game) => game.deliverLetter());

/** The first task is only talk: she stands there, and the story can begin. */
export const meet = now<ChapterGame>((game) => game.endOfOpening());
