import { CloudManager } from '../../cloud/CloudManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, bundles, director, events, instantiate, type Node, Skeleton, screen, tween } from '../../engine';
import { Tools } from '../../tools/Tools';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { type TalkInfo, TalkScale, TaskData } from '../DataMgr/TaskData';
import { bringLetter, LETTER_COMES } from '../letterdress/bringLetter';
import { PageMgr } from '../UI/PageMgr';
import { TopBtnMgr } from '../UI/TopBtnMgr';
import { TopInfo } from '../UI/TopInfo';
import { type Act, play, type Stage } from './acts';
import { FARTHEST, SMALL, sightOf } from './ChapterDef';
import type { ChapterDress } from './ChapterDress';
import type { ChapterMake } from './ChapterMake';
import type { ChapterUI } from './ChapterUI';
import { ChapterViews } from './ChapterViews';
import { firstOutfitTask, isChoice, viewOf } from './chapterTasks';
import { HER, HOLDERS, type Leg, WORLD_BEHIND_CLOTHES } from './Entrance';
import { RemouldType } from './RemouldType';
import { BAR, drawnAreas, isIn, TALK_BOX } from './talkSight';

/** What a task does once it is paid and its opening lines are over. */
export interface Step<Game> {
  /** Brings the player what the step needs. */
  prepare?: readonly Act<Game>[];
  /** Plays when the player has done it: the change, and how the step ends. */
  perform?: readonly Act<Game>[];
}

/** Where the person stands in the outfit's view. */
const STANDING = { x: 0, y: 196 };
/** How far down her shoes reach there. */
const SOLES = -440;

/** Seconds from the person's first step until the rival comes. */
const RIVAL_COMES = 4;
const WALKS_OFF: readonly Leg[] = [{ to: 1, seconds: 3.4 }];
const HALF_HER_WIDTH = 190;

/** Who writes the first letter of all. */
const FIRST_WRITER = 1;

/** Runs a chapter: its three views, and the steps of its tasks. */
export abstract class ChapterGame extends ChapterViews implements Stage {
  gameUI!: ChapterUI;
  makeNode!: ChapterMake;
  makePerson!: ChapterDress;
  makeBGNode!: Node;
  makeChoose!: Node;
  /** What the player taps to do a step. */
  taskClickNode!: Node;
  /** Where it lies on the person, by the tasks' numbers. */
  clickPosNodes!: Node;
  /** The figure that walks through the opening. */
  firstPerson!: Node;
  /** Lies on the dressing room's walls while only her world is lit. */
  dark!: Node;
  /** Shows what happens to her outside. */
  noise!: Node;

  /** Plays what a task does. */
  protected abstract playStep(task: number, part: keyof Step<ChapterGame>): void;

  get props() {
    return this.node;
  }

  override onLoad() {
    super.onLoad();
    // A scene for choosing anew may have left another chapter's tasks, whichever way the player took from there.
    TaskData.Instance.ResetTaskJson(this.def.chapter);
    this.listen('onTaskTalkEnd', this.OnTaskTalkEnd);
    this.listen('onTaskPageBeginTask', this.prepareView);
    this.listen('onBeginTask', this.OnBeginTask);
    this.listen('OnTaskBtnCLick', this.OnTaskBtnCLick);
    this.listen('onScaleNode', this.ScaleNode);
    this.listen('onTalkOnRight', this.makeRoomFor);
  }

  /** The intro plays over the chapter: meanwhile that makes ready what is seen next. */
  prepareOpening() {
    bundles.prepare(['common', `story${this.def.chapter}`], () => screen.prepare(this.dressNode));
  }

  InitGame() {
    if (TaskData.Instance.isShowOwed) return this.repeatShow();
    const task = TaskData.Instance.GetTaskID();
    this.prepareView(task);
    if (TaskData.Instance.isOpening) return this.playIntro();
    this.clearStage();
    this.showNextView();
    const finished = TaskData.Instance.GetFinishTaskArray(this.def.chapter);
    if (this.def.opening?.isKept === true && !finished.includes(2)) this.strikePose();
    // The game may have been closed before the letter came.
    if (this.def.letter && finished.includes(this.def.letter.task)) this.receiveLetter();
    const owed = TaskData.Instance.stepOwed();
    if (owed) this.playAgain(owed);
    else if (task) events.emit('onRefreshIcon');
  }

  /** A task is paid, but the game was closed before the player had done what it asks for. */
  private playAgain(task: number) {
    events.emit('onShowTaskBtn', false);
    this.showBar(false);
    events.emit('onPlayTask', task);
  }

  /** The chapter's last task is paid, but the game was closed before its show was over. */
  private repeatShow() {
    const show = TaskData.Instance.GetFinishTaskArray(this.def.chapter).length;
    if (TopInfo.Instance) TopInfo.Instance.node.opacity = 0;
    this.clearStage();
    this.OnBeginTask(show);
    ResourceManager.Instance.loadNeededBundle('oldHomes', () => this.isValid && this.OnTaskTalkEnd(show));
  }

  /** Where the story goes on; after its end the room is shown. */
  showNextView() {
    const task = TaskData.Instance.GetTaskID();
    this.changeNode(task ? viewOf(this.def.chapter, task) : RemouldType.House);
  }

  /** The outfit is being chosen, or everything is finished. */
  get isAtOutfit() {
    const next = TaskData.Instance.GetTaskID();
    return !next || next >= firstOutfitTask(this.def.chapter);
  }

  // The opening

  /** The person says hello and walks away; then the rival has something to say. */
  protected playIntro(walk = `story${this.def.chapter}Walk`) {
    const { gameUI, firstPerson } = this;
    const { leaves = WALKS_OFF } = this.def.entrance;
    const walker = firstPerson.findComponent(Skeleton)!;
    this.ShowDress();
    gameUI.topUI.active = false;
    this.dressPerson.node.opacity = 0;
    firstPerson.opacity = 255;
    // Her skin is the same as when she stands there.
    firstPerson.find('figure/head')!.add(instantiate(this.dressPerson.cleanNode));
    walker.play(`story${this.def.chapter}hi`);
    gameUI.lockNode.active = true;
    this.setStage();
    this.prepareTalk(this.def.opening?.lines);
    tween(this.node)
      .wait(1.4)
      .call(() => {
        const way = this.dressNode.find(HER)!;
        const leaving = tween(firstPerson);
        for (const { to, seconds, ease = 'sineIn', moves = walk } of leaves)
          leaving
            .call(() => walker.play(moves, moves === walk))
            .to(seconds, { x: to * (screen.size.width / 2 + HALF_HER_WIDTH) - way.x }, ease);
        leaving
          .call(() => this.hearOutside())
          .wait(RIVAL_COMES - leaves.reduce((sum, { seconds }) => sum + seconds, 0))
          .call(() => {
            gameUI.lockNode.active = false;
            firstPerson.active = false;
            this.lightUp();
            this.meetRival();
          })
          .start();
      })
      .start();
  }

  private get world() {
    return this.dressBGNode.find('world')!;
  }

  private setStage() {
    const { dressNode, def } = this;
    const { dark = 0, from, tracks } = def.entrance;
    const way = dressNode.find(HER)!;
    if (from === 'outside') way.x = -screen.size.width / 2 - HALF_HER_WIDTH;
    else Object.assign(way, from);
    this.dark.opacity = dark;
    this.world.opacity = 255;
    for (const acts of tracks) play({ node: this.node, props: dressNode }, acts);
  }

  /** The room is an ordinary dressing room again. */
  private lightUp() {
    tween(this.dark).to(0.5, { opacity: 0 }).start();
    tween(this.world).to(0.8, { opacity: WORLD_BEHIND_CLOTHES }).start();
    tween(this.dressNode).to(0.3, { x: 0, y: 0 }, 'quadOut').start();
  }

  /** What happens there makes the walls shake. */
  private hearOutside() {
    const { heard, seen } = this.def.opening ?? {};
    if (!heard) return;
    AudioManager.Instance.playSound(heard);
    const { scale } = this.dressBGNode;
    tween(this.dressBGNode)
      .to(0.05, { scale: scale * 1.03 })
      .to(0.2, { scale }, 'backOut')
      .start();
    if (!seen) return;
    const edge = screen.size.width / 2;
    assign(this.noise, { active: true, x: edge, scale: 0.2 });
    tween(this.noise)
      .to(0.18, { x: edge - 130, scale: 1 }, 'backOut')
      .to(0.9, { angle: -7, scale: 1.06 }, 'quadOut')
      .to(0.2, { opacity: 0 })
      .call(() => this.noise.destroy())
      .start();
  }

  /** Takes the entrance's things away. */
  private clearStage() {
    for (const holder of Object.values(HOLDERS)) {
      const things = this.dressNode.find(holder);
      if (things)
        tween(things)
          .to(0.4, { opacity: 0 })
          .call(() => things.destroy())
          .start();
    }
  }

  protected meetRival() {
    const { lines, atFirstSight } = this.def.opening!;
    const say = (said: TalkInfo[], next: () => void) => PageMgr.Instance.ShowTalkPage(said, TalkScale.DressUp, next);
    PageMgr.Instance.ShowLockNode(0.3, () => {
      this.ScaleDressNode(true);
      this.gameUI.showTaskBtn(false);
      say(lines, () => {
        assign(this.dressPerson.node, { ...STANDING, opacity: 255 });
        this.strikePose();
        say(atFirstSight, () => {
          this.ScaleDressNode(false);
          TaskData.Instance.SetOpeningSeen();
          events.emit('onRefreshIcon');
          this.gameUI.showTaskBtn(true);
        });
      });
    });
  }

  private strikePose() {
    const { pose, isKept } = this.def.opening!;
    if (isKept) this.dressPerson.PlayAnim(pose, true);
    else this.dressPerson.PlayAnimByNameOnce(pose);
  }

  /** The first task is only talk. After it the story can begin. */
  endOfOpening() {
    TaskData.Instance.SetStepOver();
    this.clearStage();
    events.emit('onShowTaskBtn', true);
    events.emit('onRefreshIcon');
    events.emit('onRefreshHandTip');
    if (TopInfo.Instance) TopInfo.Instance.node.opacity = 255;
    BIManager.Instance.BICommonEvent(`3${this.def.chapter}001`, ['1', '0', '0']);
  }

  // Steps

  /** A task is about to be played: its view and its dialogue are to open at once. */
  private prepareView(task: number) {
    const type = task ? viewOf(this.def.chapter, task) : RemouldType.House;
    const { root, ground } = this.views.find((view) => view.type === type)!;
    for (const part of [root, ground]) if (part) screen.prepare(part);
    const tasks = TaskData.Instance;
    bundles.preparePictures(tasks.GetTaskShowNum(task).map((offered) => tasks.GetTaskInfo(offered).picName));
    this.prepareTalk(tasks.GetTalkArray(task));
  }

  /** People are about to say something. */
  protected prepareTalk(lines: TalkInfo[] = []) {
    bundles.preparePictures(lines.flatMap(({ showPerson, hidePerson = '' }) => [showPerson, hidePerson]));
  }

  /** A task has been paid. Its view comes first, even if the player began it from another one. */
  OnBeginTask(task: number) {
    const view = viewOf(this.def.chapter, task);
    this.changeNode(view);
    if (view === RemouldType.House) events.emit('onCanHouseDrag', false);
    for (const bar of [this.houseChoose, this.makeChoose, this.dressChoose]) bar.active = false;
  }

  OnTaskTalkEnd(task: number) {
    this.scaleView(viewOf(this.def.chapter, task), 1);
    this.zoomIn(task);
    const prepare = () => this.playStep(task, 'prepare');
    if (!sightOf(this.def, task)) return prepare();
    this.houseDress.stepAside(task);
    this.MoveHouse(task, prepare);
  }

  /** The player has done what the played task asks for. */
  OnTaskBtnCLick() {
    const task = TaskData.Instance.cTaskID;
    const { chapter } = this.def;
    CloudManager.Instance.SaveData();
    this.taskClickNode.active = false;
    // In a close-up she shows first what she wears.
    if (!this.def.closeUps[task]) this.showBar(true);
    const report = (id: string, value: number) => BIManager.Instance.BICommonEvent(id, [`${value}`, '0', '0']);
    report(`${20000 + chapter}`, TaskData.Instance.GetStoryFinishValue());
    report(`3${chapter}0${`${task}`.padStart(2, '0')}`, task);
    if (isChoice(chapter, task)) this.admire(task);
    this.playStep(task, 'perform');
    TaskData.Instance.SetStepPlayed();
    this.prepareView(TaskData.Instance.GetTaskID());
  }

  /** Somebody whom an earlier chapter has made over writes. */
  receiveLetter() {
    if (this.def.letter) GamePersonData.Instance.AddLetterPerson(this.def.letter.writer);
    events.emit('onShowLetterBtn');
  }

  /** Letters open as they come. Only the first one waits, and the player is shown where to find them all. */
  deliverLetter() {
    this.receiveLetter();
    const buttons = director.find('Canvas/UI/buttons')!;
    if (this.def.letter?.writer === FIRST_WRITER) {
      const { letterBtn } = buttons.findComponent(TopBtnMgr)!;
      return bringLetter(buttons, letterBtn, () => events.emit('onShowTip', 1));
    }
    bringLetter(buttons);
    PageMgr.Instance.ShowLockNode(LETTER_COMES, () => PageMgr.Instance.ShowLetterPage());
  }

  /** Lets the player tap a thing to do the step: where the finger points, or anywhere on the whole. */
  askForTap(thing: Node, whole = thing) {
    const { taskClickNode } = this;
    assign(taskClickNode, Tools.convertNodeToNode(thing, this.node));
    const areas = drawnAreas(whole, taskClickNode);
    taskClickNode.touchArea = (point) => taskClickNode.contains(point) || areas.some((area) => isIn(area, point));
    taskClickNode.active = true;
  }

  // Views

  override changeNode(view: RemouldType) {
    if (view === RemouldType.MakeUP) this.ShowMake();
    else super.changeNode(view);
  }

  override ShowHouse() {
    super.ShowHouse();
    this.RefreshHouseChoose();
  }

  override ShowDress() {
    super.ShowDress();
    this.RefreshDressChoose();
  }

  ShowMake() {
    if (!this.turnTo(RemouldType.MakeUP)) return;
    this.makeNode.RefreshPerson();
    this.RefreshMakeChoose();
  }

  protected override get views() {
    return [...super.views, { type: RemouldType.MakeUP, root: this.makeNode.node, ground: this.makeBGNode }];
  }

  /** The view of the played task makes room for those who talk. */
  ScaleNode(isSmall = true, lines = TaskData.Instance.GetTalkArray(TaskData.Instance.cTaskID)) {
    const view = viewOf(this.def.chapter, TaskData.Instance.cTaskID);
    this.scaleView(view, isSmall ? SMALL : 1);
    if (view !== RemouldType.House) return;
    if (isSmall) return this.lookWhereTheyTalkOf(lines);
    this.houseDress.stepBack();
    this.drawBack();
  }

  /** Nobody is in the picture twice, and before the mirror there is no place for two. */
  private makeRoomFor(picture: string) {
    const isHers = picture.startsWith(`story${this.def.chapter}_`);
    for (const person of this.persons) person.giveWay(isHers || (!!picture && person === this.makePerson));
  }

  ScaleDressNode(isSmall: boolean) {
    this.scaleView(RemouldType.DressUP, isSmall ? SMALL : 1);
  }

  ScaleMakeNode(isSmall: boolean) {
    this.scaleView(RemouldType.MakeUP, isSmall ? SMALL : 1);
  }

  private scaleView(view: RemouldType, scale: number) {
    const root = { [RemouldType.DressUP]: this.dressNode, [RemouldType.MakeUP]: this.makeNode.node }[view as number];
    if (root)
      tween(root)
        .to(0.3, root === this.dressNode ? this.wholeFigure(scale) : { scale }, 'quadOut')
        .start();
    if (view === RemouldType.MakeUP) this.makeNode.StepAside(scale < 1);
  }

  /** While people talk of her outfit, she is seen above their words down to her shoes, if her hair leaves room for it. */
  private wholeFigure(scale: number) {
    if (scale === 1) return { scale, y: 0 };
    const { node, top } = this.dressPerson;
    const edge = screen.size.height / 2;
    const highest = edge - BAR - (node.y + top * node.scale) * FARTHEST;
    return { scale: FARTHEST, y: Math.max(0, Math.min(highest, TALK_BOX - edge - SOLES * FARTHEST)) };
  }

  /** The room is the player's again after a step in it. */
  ShowHousePerson() {
    events.emit('onCanHouseDrag', true);
    this.houseDress.stepBack();
    this.drawBack();
    this.RefreshHouseChoose();
  }

  // Choosing anew

  RefreshHouseChoose() {
    this.showFinished(this.houseChoose, RemouldType.House);
  }

  RefreshMakeChoose() {
    this.showFinished(this.makeChoose, RemouldType.MakeUP);
  }

  RefreshDressChoose() {
    this.showFinished(this.dressChoose, RemouldType.DressUP);
  }

  protected override chooseAnew(task: number) {
    super.chooseAnew(task);
    events.emit('onShowTaskBtn', false);
    events.emit('onHideIcon', false);
    this.gameUI.returnBtn.active = false;
  }

  protected override showOff(task: number) {
    if (this.cmouldType !== RemouldType.MakeUP) return super.showOff(task);
    this.PlayPart(2, this.makeNode.headPosNode);
    PageMgr.Instance.ShowLockNode(2, () => {
      this.RefreshMakeChoose();
      this.makeChoose.active = true;
      this.showButtons();
    });
  }

  showButtons() {
    this.gameUI.returnBtn.active = true;
  }

  protected override get persons() {
    return [...super.persons, this.makePerson];
  }

  override BackDress() {
    super.BackDress();
    this.makeNode.BackSelect(TaskData.Instance.cTaskID);
  }

  protected override barOf(view: RemouldType) {
    return view === RemouldType.MakeUP ? this.makeChoose : super.barOf(view);
  }

  /** From the outfit on the person is changed as a whole. */
  override ShowModelItem(isShown: boolean) {
    if (this.isAtOutfit) super.ShowModelItem(isShown);
    else this.makeChoose.active = isShown;
  }
}
