import { BIManager, PointType } from '../../common/BIManager';
import { events, type GlobalEvents, type Node } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { type TalkInfo, TalkScale, TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import { type Act, meanwhile, now, wait } from './acts';
import type { ChapterGame } from './ChapterGame';

/** What the steps of all chapters are made of. */
type StepAct = Act<ChapterGame>;
export type Place = (game: ChapterGame) => Node;

const task = () => TaskData.Instance.cTaskID;

// What the player is asked for

/** A tap on the spot that is named by the task. */
export const tapSpot = now<ChapterGame>((game) => game.askForTap(game.clickPosNodes.find(`${task()}`)!));
/** A tap on what the task removes from the room, or on a part of it. */
export const tapPiece = (part?: string) =>
  now<ChapterGame>((game) => {
    const [piece] = game.houseDress.piecesOf(task());
    game.askForTap(part ? piece.find(part)! : piece, piece);
  });
export const useTool = now<ChapterGame>(({ makeNode }) => makeNode.ShowTool());

/** Where that was. */
export const atTap: Place = ({ taskClickNode }) => taskClickNode;

// What changes

/** Old things fly away from where the player has tapped them. */
export const changeDress = now<ChapterGame>((game) => game.dressPerson.CastOff(task(), atTap(game).toWorld()));
export const changeMake = now<ChapterGame>((game) => game.makePerson.CastOff(task(), atTap(game).toWorld()));
export const removeJunk = now<ChapterGame>((game) => {
  game.houseDress.ChangeHouse(task(), 0, true);
  game.lookAround(task());
});
export const storeDress = now<ChapterGame>(({ dressPerson }) => dressPerson.SaveDressData());
export const storeMake = now<ChapterGame>(({ makePerson }) => makePerson.SaveDressData());
export const storeHouse = now<ChapterGame>(({ houseDress }) => houseDress.SaveHouseData());

/** She shows everything that is finished. */
export const refreshMake = now<ChapterGame>(({ makeNode }) => makeNode.RefreshPerson());

// How it looks and sounds

export const atHead: Place = ({ makeNode }) => makeNode.headPosNode;
export const atHair: Place = ({ makeNode }) => makeNode.hairPosNode;
export const effect = (number: number, place: Place) => now<ChapterGame>((game) => game.PlayPart(number, place(game)));
export const happy = now<ChapterGame>(({ dressPerson }) => dressPerson.PlayRandomAnim());
/** She opens her eyes wide at the mirror, and laughs. */
export const marvel = now<ChapterGame>(({ makePerson }) => makePerson.Marvel());
/** She is glad about her room. */
export const cheer = now<ChapterGame>(({ houseDress }) => houseDress.modelNode.PlayRandomAnim());
export const putDown = now<ChapterGame>(({ houseDress }) => houseDress.PlayHousePart());
/** The chosen make-up comes onto her face by hand. */
export const putOn: StepAct = ({ makeNode }, next) => makeNode.ShowTaskAnim(task(), next);
/** The rubbish is swept together. */
export const sweepTogether: StepAct = ({ houseDress }, next) => houseDress.ShowBesom(next);
export const showOutfit = now<ChapterGame>((game) => game.showOutfit(task()));
export const changeSound = now(() => GamePersonData.Instance.PlayChangeSound());
/** The currencies come back when she has been looked at, while everything else goes on. */
export const showBarLater: StepAct = meanwhile<ChapterGame>(
  wait(2.5),
  now((game) => game.showBar(true)),
);

// Waiting and talking

/** Keeps the player's fingers away for a time. */
export const lock =
  (seconds: number): StepAct =>
  (_, next) =>
    PageMgr.Instance.ShowLockNode(seconds, next);

/** The same for as long as something moves. */
export const locked =
  (movement: StepAct): StepAct =>
  (game, next) => {
    const { lockNode } = game.gameUI;
    lockNode.active = true;
    movement(game, () => {
      lockNode.active = false;
      next();
    });
  };

/** People talk; the view behind them makes room. */
export const say =
  (lines: TalkInfo[], layout: TalkScale): StepAct =>
  (game, next) => {
    game.ScaleNode(true, lines);
    PageMgr.Instance.ShowTalkPage(lines, layout, () => {
      game.ScaleNode(false);
      next();
    });
  };

/** Some of the task's own lines, for tasks that have them after the step. */
export const linesOf =
  (from: number, to?: number): StepAct =>
  (game, next) => {
    const tasks = TaskData.Instance;
    const lines = tasks.GetTalkArray(task())?.slice(from, to);
    if (lines) say(lines, tasks.GetTaskSceneType(task()) ?? TalkScale.Normal)(game, next);
    else next();
  };

/** All of them. */
export const talk = linesOf(0);

// How a step ends

export const emit = <Name extends keyof GlobalEvents>(name: Name, ...args: GlobalEvents[Name]) =>
  now(() => events.emit(name, ...args));

const over = now(() => TaskData.Instance.SetStepOver());
/** The buttons come back, and the next tasks are offered. */
export const end: StepAct[] = [over, emit('onShowTaskBtn', true), emit('onRefreshIcon')];
/** The next tasks play in another view: the task button leads there. */
export const sectionEnd: StepAct[] = [over, emit('onShowTaskBtn', true), emit('onShowTaskTip', true)];
export const openRoom = now<ChapterGame>((game) => game.ShowHousePerson());
export const showMakeBar = now<ChapterGame>((game) => game.RefreshMakeChoose());
export const showDressBar = now<ChapterGame>((game) => game.RefreshDressChoose());

// Statistics of the first steps, which go out even during the opening

export const begins = (page: string) => now(() => BIManager.Instance.BILeveldata(PointType.levelStart, page, true));
export const ends = (page: string) => now(() => BIManager.Instance.BILeveldata(PointType.levelComplete, page, true));
