import { CHEST, TALL, withinHome } from '../../../art/room/layout';
import { CloudManager } from '../../cloud/CloudManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, Component, clamp, type Node, type Point, screen, tween, type Values } from '../../engine';
import { DragFun } from '../../tools/DragFun';
import { Tools } from '../../tools/Tools';
import { HouseDrag } from '../common/HouseDrag';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { type TalkInfo, TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import { takePortrait } from '../UI/portraits';
import { TopInfo } from '../UI/TopInfo';
import { type ChapterDef, type CloseUp, cameraFor, choicesAnew, FACE as FACE_VIEW, sightOf } from './ChapterDef';
import type { ChapterDress } from './ChapterDress';
import type { ChapterHouse } from './ChapterHouse';
import type { ChoosePanel } from './ChoosePanel';
import { hasThreeSlots, viewOf } from './chapterTasks';
import { RemouldType } from './RemouldType';
import { restingView, type View } from './restingView';
import { drawnAreas, TALK_BOX, TALK_NEAREST, talkSight } from './talkSight';
import { FLIGHT } from './throwAway';

/** The outfit's view without a close-up. */
const WHOLE = { y: 0, scale: 1 };
const PAN_SECONDS = 0.2;
const ZOOM_SECONDS = 0.5;
/** When the option panel has gone, the view of the room comes so much nearer, and so far down into its place. */
const ADMIRED = { growth: 1.05, down: 160 };
/** So much less near than for its task the camera shows what is left, and so high above the screen's foot her feet. */
const AROUND = 0.85;
const FEET_UP = 0.11;
/** So far from her middle are her hands when she throws her arms wide, at scale 1. */
const ARMS = 390;
/** Where she stands while people talk: right of the screen's middle. */
const BESIDE = 150;
/** How much of the height above that box she fills, from head to feet, so that no screen shows mostly ceiling. */
const TALK_SHARE = 0.54;

/** A task on offer, and where its thing is at home. */
interface Offered extends Point {
  task: number;
}

/** From brows to chin, as seen from somebody's chest. */
const FACE = { x: 0, y: 180, width: 190, height: 170 };

/** Each view's page in the statistics. */
const PAGE_IDS = { [RemouldType.House]: '2002', [RemouldType.MakeUP]: '2009', [RemouldType.DressUP]: '2001' };

/**
 * Room and person of a chapter, of which one is visible at a time, with the bars by which finished choices can be made
 * anew. Both the chapter's scene and the scene for choosing again are built on it.
 */
export abstract class ChapterViews extends Component {
  houseNode!: Node;
  houseDress!: ChapterHouse;
  dressNode!: Node;
  dressPerson!: ChapterDress;
  dressBGNode!: Node;
  /** Buttons named by their task. */
  houseChoose!: Node;
  dressChoose!: Node;
  cmouldType = RemouldType.Other;

  abstract get def(): ChapterDef;
  abstract gameUI: ChoosePanel;

  onLoad() {
    this.listen('onPlayPart', this.PlayPart);
    this.listen('onSavePerson', this.SavePerson);
    this.listen('onChangeNode', this.changeNode);
    this.listen('onMoveHouse', this.MoveHouse);
    this.listen('onRefreshIcon', this.keepPortrait);
  }

  start() {
    AudioManager.Instance.playBg('bgm_main', this.def.chapter === 1 ? 0.5 : 0.2);
    this.dressPerson.InitPerson();
    this.dressPerson.RefreshDress();
    // While a chapter runs, its opening comes first.
    if (this.def.chapter < TaskData.Instance.cStoryID) this.keepPortrait();
  }

  /** For the album and the task list. */
  private keepPortrait() {
    takePortrait(this.dressPerson);
  }

  // Views

  changeNode(view: RemouldType) {
    if (view === RemouldType.House) this.ShowHouse();
    if (view === RemouldType.DressUP) this.ShowDress();
  }

  ShowHouse() {
    if (!this.turnTo(RemouldType.House)) return;
    this.houseDress.RefreshPerson();
    assign(this.houseNode, { x: 0, y: 0, scale: this.def.plan.scale ?? 1 });
  }

  ShowDress() {
    if (!this.turnTo(RemouldType.DressUP)) return;
    this.dressPerson.RefreshDress();
    this.dressPerson.node.opacity = 255;
    this.dressPerson.PlayAnim(this.dressPerson.idle, true);
  }

  /** Makes a view the visible one; false if it is already. */
  protected turnTo(view: keyof typeof PAGE_IDS) {
    const before = this.cmouldType;
    if (view === before) return false;
    const report = (type: PointType, page: keyof typeof PAGE_IDS) =>
      BIManager.Instance.BILeveldata(type, PAGE_IDS[page], false);
    if (view === RemouldType.House) {
      if (before !== RemouldType.Other) report(PointType.levelComplete, before);
      report(PointType.levelStart, view);
    } else {
      report(PointType.levelStart, view);
      report(PointType.levelComplete, RemouldType.House);
    }
    this.cmouldType = view;
    for (const { type, root, ground } of this.views) {
      root.opacity = type === view ? 255 : 0;
      if (ground) ground.active = type === view;
    }
    return true;
  }

  protected get views(): { type: RemouldType; root: Node; ground?: Node }[] {
    return [
      { type: RemouldType.House, root: this.houseNode },
      { type: RemouldType.DressUP, root: this.dressNode, ground: this.dressBGNode },
    ];
  }

  // The camera

  /** Shows a task's place in the room. */
  MoveHouse(task: number, onArrived?: () => void) {
    const spot = sightOf(this.def, task);
    if (spot) glide(this.houseNode, PAN_SECONDS, spot, onArrived);
  }

  /** What has been chosen comes to the middle of the whole screen. */
  admire(task: number) {
    const spot = sightOf(this.def, task);
    if (!spot || viewOf(this.def.chapter, task) !== RemouldType.House) return;
    const { growth, down } = ADMIRED;
    const [x, y, scale] = [spot.x, spot.y, spot.scale].map((value) => value * growth);
    glide(this.houseNode, ZOOM_SECONDS, this.withArms({ x, y: y - down, scale }, this.houseDress.piecesOf(task)));
  }

  /** Something has flown out: what is left fills the screen, from her feet upwards, instead of the bare floor. */
  lookAround(task: number) {
    const sight = sightOf(this.def, task);
    if (!sight) return;
    const { place, modelNode } = this.houseDress;
    const { width, height } = screen.size;
    const scale = Math.max(this.def.plan.scale ?? 1, sight.scale * AROUND);
    const share = scale / sight.scale;
    // What comes into the picture lies towards the home's middle, not beyond its walls.
    const inwards = (width / 2) * Math.max(0, 1 - share);
    const x = sight.x * share - clamp(sight.x * share, -inwards, inwards);
    const feet = (place.y - CHEST * modelNode.node.scale) * scale;
    // Over the upper storey there is nothing but sky.
    const highest = -this.houseNode.getComponent(HouseDrag)!.reachAt(scale);
    const y = Math.max((FEET_UP - 0.5) * height - feet, highest);
    const view = this.withArms({ x, y, scale });
    tween(this.houseNode).wait(FLIGHT).to(ZOOM_SECONDS, view, 'quadInOut').start();
  }

  /**
   * The same view of the home, moved and drawn back so far that she can cheer in it with both arms, and pieces stay as
   * visible as they were. If she isn't in it, she stays out.
   */
  private withArms(view: View, pieces: readonly Node[] = []): View {
    const { place, modelNode, node } = this.houseDress;
    const { plan } = this.def;
    const { width, height } = screen.size;
    const { x, y, scale } = withinHome(plan, view, screen.size);
    const isSeen = Math.abs(x + place.x * scale) < width / 2 && Math.abs(y + place.y * scale) < height / 2;
    if (!isSeen) return { x, y, scale };
    const drawn = pieces.flatMap((piece) => drawnAreas(piece, node));
    const seen = (at: number) => clamp(at, (-width / 2 - x) / scale, (width / 2 - x) / scale);
    const arms = ARMS * modelNode.node.scale;
    const left = Math.min(place.x - arms, ...drawn.map((area) => seen(area.left)));
    const right = Math.max(place.x + arms, ...drawn.map((area) => seen(area.right)));
    const share = Math.min(1, width / (right - left) / scale);
    const size = scale * share;
    const across = clamp(x * share, -width / 2 - left * size, width / 2 - right * size);
    return withinHome(plan, { x: across, y: y * share, scale: size }, screen.size);
  }

  /** The whole home again. */
  drawBack() {
    glide(this.houseNode, ZOOM_SECONDS, this.rest);
  }

  /** How the home lies before the player between two steps. */
  protected get rest() {
    return this.restAmong([]).view;
  }

  /** The home shows what the next tasks are about, and she stands where all of her is seen. */
  offer(tasks: readonly Offered[], seconds: number): View {
    const { view, stand } = this.restAmong(tasks);
    if (stand) this.houseDress.waitAt(stand);
    glide(this.houseNode, seconds, view);
    return view;
  }

  private restAmong(offered: readonly Offered[]) {
    const drag = this.houseNode.getComponent(HouseDrag)!;
    const { rests, scale = 1 } = this.def.plan;
    const next = TaskData.Instance.GetTaskID();
    const { x, y } = rests?.find(({ tasks }) => !tasks || tasks.includes(next)) ?? { x: 0, y: 0 };
    return restingView({
      screen: screen.size,
      things: offered,
      stands: this.houseDress.standsFor(offered.map(({ task }) => task)),
      rest: { x, y, scale },
      minScale: drag.minScale,
      reachAt: (scale) => drag.reachAt(scale),
    });
  }

  /** While people talk, the home shows what they talk about. */
  protected lookWhereTheyTalkOf(lines: readonly TalkInfo[] = []) {
    const { about } = lines[0] ?? {};
    const topic = about && this.houseDress.topic(about);
    if (!topic) return this.standBeside();
    if (topic.watcher) this.houseDress.stepAside(about, topic.watcher);
    else this.houseDress.stepBack();
    glide(this.houseNode, ZOOM_SECONDS, talkSight(topic, lines, this.def.plan, screen.size));
  }

  /** People talk on the left, over the foot of the screen: she stands free beside them. */
  private standBeside() {
    const { modelNode, place } = this.houseDress;
    if (!modelNode.node.opacity) return;
    const { plan } = this.def;
    const { height } = screen.size;
    const filling = ((height - TALK_BOX) * TALK_SHARE) / (TALL * modelNode.node.scale);
    const scale = clamp(filling, plan.scale ?? 1, TALK_NEAREST);
    const feet = place.y - CHEST * modelNode.node.scale;
    const view = { x: BESIDE - place.x * scale, y: TALK_BOX - height / 2 - feet * scale, scale };
    glide(this.houseNode, ZOOM_SECONDS, withinHome(plan, view, screen.size));
  }

  /** Shows what a task dresses. */
  protected zoomIn(task: number) {
    const closeUp = this.def.closeUps[task];
    if (!closeUp) return;
    this.showBar(false);
    this.lookAtHer(closeUp);
  }

  zoomOut() {
    this.lookAtHer(undefined, () => this.showBar(true));
  }

  /** All of her is seen with what she has put on, and then it sparkles. */
  showOutfit(task: number) {
    this.lookAtHer(undefined, () => this.sparkle(task));
  }

  private lookAtHer(closeUp?: CloseUp, onArrived?: () => void) {
    this.dressPerson.isNear = closeUp === FACE_VIEW;
    glide(this.dressNode, ZOOM_SECONDS, closeUp ? cameraFor(closeUp, screen.size) : WHOLE, onArrived);
  }

  /** The currencies lie over her head. */
  showBar(isShown: boolean) {
    if (TopInfo.Instance) TopInfo.Instance.node.opacity = isShown ? 255 : 0;
  }

  // Effects

  PlayPart(effect: number | undefined, place: Node) {
    const make = ResourceManager.Instance.getPrefab(`part${effect ?? 1}`);
    if (!make) return;
    const particles = this.node.add(make());
    assign(particles, { ...Tools.convertNodeToNode(place, this.node), scale: 1, active: true });
  }

  /** Where a task's choice is worn, it sparkles. */
  sparkle(task: number) {
    const anchors = this.def.anchors[task] ?? [];
    const isGolden = anchors.length > 1 || this.def.golden?.includes(task);
    for (const name of anchors) this.PlayPart(isGolden ? 5 : 3, this.anchor(name));
  }

  anchor(name: string) {
    return this.dressNode.find(`partPoint/${name}`)!;
  }

  // Choosing anew

  /** Brings the camera to a task; the chapter's own scene also prepares its step. */
  abstract OnTaskTalkEnd(task: number): void;

  // The buttons of the bars; a task belongs to the view in which its button stands.

  HouseBtnClick(task: string) {
    this.chooseAnew(Number(task));
    this.houseNode.getComponent(DragFun)!.canDrag = false;
  }

  DressChooseClick(task: string) {
    this.chooseAnew(Number(task));
  }

  MakeChooseClick(task: string) {
    this.chooseAnew(Number(task));
  }

  protected chooseAnew(task: number) {
    AudioManager.Instance.playSound('button');
    TaskData.Instance.cTaskID = task;
    this.OnTaskTalkEnd(task);
    this.gameUI.ShowChangeItem(task, hasThreeSlots(this.def.chapter, task), true);
    GamePersonData.Instance.isInTask = false;
    this.barOf(this.cmouldType).active = false;
  }

  /** The choice is confirmed: it is stored, shown off, and the bar comes back. */
  SavePerson() {
    const task = TaskData.Instance.cTaskID;
    GamePersonData.Instance.PlayChangeSound();
    this.dressPerson.SaveDressData();
    this.houseDress.SaveHouseData();
    this.keepPortrait();
    PageMgr.Instance.ShowLockNode(0.6);
    this.showOff(task);
    CloudManager.Instance.SaveData();
  }

  protected showOff(task: number) {
    const showBars = () => {
      this.showBar(true);
      this.barOf(this.cmouldType).active = true;
      this.showButtons();
    };
    if (this.cmouldType === RemouldType.House) {
      this.admire(task);
      this.houseDress.PlayHousePart();
      PageMgr.Instance.ShowLockNode(2, () => {
        this.houseNode.getComponent(DragFun)!.canDrag = true;
        this.houseDress.stepBack();
        this.drawBack();
        showBars();
      });
    } else {
      this.showOutfit(task);
      PageMgr.Instance.ShowLockNode(2.5, showBars);
    }
  }

  /** The buttons that were hidden while the player chose. */
  abstract showButtons(): void;

  /** The choice is cancelled. Everybody in the scene has tried it on, so everybody takes it back. */
  BackDress() {
    const task = TaskData.Instance.cTaskID;
    if (viewOf(this.def.chapter, task) === RemouldType.House) this.houseDress.BackSelect(task);
    else for (const person of this.persons) person.BackSelect(task);
  }

  protected get persons() {
    return [this.dressPerson, this.houseDress.modelNode];
  }

  /** The face of whoever the visible view shows. */
  get shownFace() {
    const person = this.persons.find(({ node }) => node.isSeen)?.node;
    if (!person) return undefined;
    const [middle, corner] = [FACE, { x: FACE.width / 2, y: FACE.y + FACE.height / 2 }].map((at) => person.toWorld(at));
    return { ...middle, width: 2 * (corner.x - middle.x), height: 2 * (corner.y - middle.y) };
  }

  // Bars

  /** Shows the buttons of finished tasks; one that was there stays. */
  protected showFinished(bar: Node, view: RemouldType) {
    const finished = TaskData.Instance.GetFinishTaskArray(this.def.chapter);
    const tasks = choicesAnew(this.def, view).filter((task) => finished.includes(task));
    for (const button of bar.walk()) if (tasks.includes(Number(button.name))) button.active = true;
  }

  protected barOf(view: RemouldType) {
    return view === RemouldType.House ? this.houseChoose : this.dressChoose;
  }

  /** Shows or hides the bar of the visible view. */
  showChooseItem(isShown: boolean) {
    this.barOf(this.cmouldType).active = isShown;
    if (this.cmouldType === RemouldType.DressUP) this.zoomOut();
  }

  ShowHouseItem(isShown: boolean) {
    this.houseChoose.active = isShown;
  }

  ShowModelItem(isShown: boolean) {
    this.dressChoose.active = isShown;
    this.zoomOut();
  }
}

function glide(view: Node, seconds: number, sight: Values<Node>, onArrived?: () => void) {
  const way = tween(view).to(seconds, sight, 'quadInOut');
  if (onArrived) way.call(onArrived);
  way.start();
}
