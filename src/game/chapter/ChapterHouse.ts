import { CHEST, type Plan, range, type Sight } from '../../../art/room/layout';
import { AudioManager, type SoundName } from '../../common/AudioManager';
import { assign, Component, events, instantiate, type Node, type Point, type Tween, tween } from '../../engine';
import { CommonFun } from '../../tools/CommonFun';
import { TaskData } from '../DataMgr/TaskData';
import type { ChapterDress } from './ChapterDress';
import { isChoice } from './chapterTasks';
import { type Choices, defaultOption, noChoices, replay, storeChoices, storedChoices } from './choices';
import { OptionPicture } from './OptionPicture';
import type { View } from './restingView';
import { type Sweeping, sweep } from './sweeping';
import {
  type Area,
  canWatch,
  drawnAreas,
  emptyPlace,
  figureAt,
  nearTo,
  type Standing,
  seenIn,
  standsAt,
  type Topic,
  union,
} from './talkSight';
import { throwAway } from './throwAway';

/** What is special about a choice; most furniture needs none of it. */
export interface RoomChoice {
  /** Part of the building: it neither pulses while it is chosen nor hops when it is. */
  isFixed?: boolean;
  /** The worn covers that go when there is a choice. */
  covers?: string[];
  /** A second picture of the piece, which pulses and hops with it. */
  tail?: string;
  /** What lies on the piece hops along. */
  carries?: string[];
  sound?: SoundName;
  /** The child from which the effect starts. */
  effectAt?: string;
  /** What else the option changes. */
  also?(house: ChapterHouse, option: number): void;
}

export interface RoomDef {
  chapter: number;
  /** Tells the pieces that each task removes or lets the player choose. */
  plan: Plan;
  /** The rubbish that a broom sweeps together first, and the part of it from which the smoke then rises. */
  swept?: { task: number; smokeAt: string; way: Sweeping };
  special: Record<number, RoomChoice>;
  /** The task that chooses the walls; other pictures may go with them. */
  walls: number;
  /** From this task on a chosen piece sparkles in another way. */
  laterEffect: number;
}

/** Light, water or steam that comes with a piece. */
export const alive = (name: string): RoomChoice => ({
  also(house) {
    for (const part of house.part(name).walk()) if (part.name === 'life') part.active = true;
  },
});

/** A place for her: her own one, or another. */
interface Stand extends View {
  isElsewhere?: boolean;
}

/** Units that a gleam travels in a second. */
const WAVE_SPEED = 4000;
const STEP_SECONDS = 0.3;
const WHITE = 0xffffff;
/** Farther up or down than this is another storey. */
const STOREY = 200;

/** The room that a chapter makes over. */
export abstract class ChapterHouse extends Component {
  /** The pieces that tasks change, in the tasks' order. */
  allNodes: Node[] = [];
  /** She stands in the room. */
  modelNode!: ChapterDress;
  /** Copied to where something vanishes. */
  smokeNode!: Node;
  /** Pulse while the player chooses. */
  private pulsing: Node[] = [];
  /** The options as the room shows them, also those that are only tried out. */
  houseData: Choices = {};
  /** Where she stands, while she has stepped aside. */
  private standing?: Point;
  /** Where she is stepping to. */
  private goal?: Point;
  private steps?: Tween<Node>;

  abstract get def(): RoomDef;

  get cStoryID() {
    return this.def.chapter;
  }

  onLoad() {
    this.houseData = noChoices(this.def.chapter, 'House');
    this.listen('ChangeHouse', this.ChangeHouse);
  }

  start() {
    this.InitHouse();
  }

  /** What a task changes, the largest piece first. */
  piecesOf(task: number): Node[] {
    const names = this.def.plan.pieces[task] ?? [];
    return names.map((name) => this.allNodes.find((node) => node.name === name)!);
  }

  /** Does a task's change. Animated, rubbish vanishes in smoke and a chosen piece pulses. */
  ChangeHouse(task: number, option = 0, isAnimated = false) {
    if (isChoice(this.def.chapter, task)) this.choose(task, option, isAnimated);
    else for (const piece of this.piecesOf(task)) this.removeJunk(task, piece, isAnimated);
  }

  /** Shows everything that is finished. */
  InitHouse() {
    this.houseData = storedChoices(this.def.chapter, 'House');
    replay(this, this.cStoryID, this.houseData, (task, option) => this.ChangeHouse(task, option));
    this.SaveHouseData();
  }

  SaveHouseData() {
    storeChoices(this.def.chapter, 'House', this.houseData);
  }

  /** Takes back what was only tried out. */
  BackSelect(task: number) {
    this.ChangeHouse(task, storedChoices(this.def.chapter, 'House')[task] || this.GetDefaultDress(task));
  }

  GetDefaultDress(task: number) {
    return defaultOption(this.cStoryID, task);
  }

  RefreshPerson() {
    this.modelNode.RefreshDress();
  }

  /** She comes to where she sees what changes, and hides none of it. */
  stepAside(task: number, place = this.def.plan.sights.find((sight) => sight.task === task)?.person) {
    if (!place) return this.stepBack();
    this.leaveFor({ x: place.x, y: place.foot + CHEST * this.modelNode.node.scale });
  }

  /** She goes where she is seen between two tasks. */
  waitAt({ isElsewhere, x, y }: Stand) {
    if (isElsewhere) this.leaveFor({ x, y });
    else this.stepBack();
  }

  /** Until she steps back. */
  private leaveFor(place: Point) {
    const { x, y } = this.place;
    this.standing ??= { x, y };
    this.stepTo(place);
  }

  stepBack() {
    if (this.standing) this.stepTo(this.standing);
    this.standing = undefined;
  }

  /** Her own place is another one from now on. */
  moveTo({ x, y, scale }: View) {
    const { node } = this.modelNode;
    node.scale = scale;
    if (this.standing) this.standing = { x, y };
    else node.setPosition(x, y);
  }

  /** Where she can stand while some tasks are offered: at her own place, at others, or where she watches a task from. */
  standsFor(tasks: readonly number[]): Stand[] {
    const { opacity, scale } = this.modelNode.node;
    if (!opacity) return [];
    const { sights, stands = [] } = this.def.plan;
    const watching = sights.flatMap(({ task, person }) => (person && tasks.includes(task) ? [person] : []));
    const others = [...stands.map(([x, foot]) => ({ x, foot })), ...watching];
    const { x, y } = this.standing ?? this.place;
    return [
      { x, y, scale },
      ...others.map((place) => ({ x: place.x, y: place.foot + CHEST * scale, scale, isElsewhere: true })),
    ];
  }

  /** Where she stands, or will in a moment. */
  get place(): Point {
    return this.goal ?? this.modelNode.node;
  }

  /** Nobody has to see her on the stairs. */
  private stepTo(place: Point) {
    const { node } = this.modelNode;
    const isNear = Math.abs(place.y - node.y) < STOREY;
    this.goal = place;
    tween<ChapterHouse>(this)
      .wait(STEP_SECONDS)
      .call(() => {
        if (this.goal === place) this.goal = undefined;
      })
      .start();
    // She may turn round before she has begun to fade.
    this.steps?.stop();
    if (isNear) this.steps = tween(node).to(STEP_SECONDS, place, 'quadInOut').start();
    else if (!node.opacity) node.setPosition(place.x, place.y);
    else
      this.steps = tween(node)
        .to(STEP_SECONDS / 2, { opacity: 0 })
        .call(() => node.setPosition(place.x, place.y))
        .to(STEP_SECONDS / 2, { opacity: 255 })
        .start();
  }

  /** The broom sweeps up what its task removes. */
  ShowBesom(onDone: () => void) {
    const { swept } = this.def;
    if (swept) sweep(this.part('besom'), this.piecesOf(swept.task)[0], swept.way, onDone);
    else onDone();
  }

  /** The piece of the played task is put down for good, with a hop and an effect. */
  PlayHousePart() {
    const task = TaskData.Instance.cTaskID;
    const [node] = this.piecesOf(task);
    if (!node) return;
    const { isFixed, carries, sound, effectAt } = this.def.special[task] ?? {};
    if (sound) AudioManager.Instance.playSound(sound);
    this.StopFadeTween();
    const moving = this.movingWith(task);
    for (const each of moving) CommonFun.Instance.StopTweenByNode(each);
    if (!isFixed) this.dimAround(moving);
    if (carries) {
      for (const each of [...moving, ...carries.map((name) => this.part(name))]) CommonFun.Instance.JumpBed(each);
    } else if (!isFixed) for (const each of moving) CommonFun.Instance.JumpNode(each);
    const effect = task < this.def.laterEffect ? 1 : 6;
    events.emit('onPlayPart', effect, effectAt ? node.find(effectAt)! : node);
  }

  /** For a moment only the new piece, and whoever is glad about it, stand in full light. */
  private dimAround(pieces: Node[]) {
    const lit = new Set([this.modelNode.node, ...pieces].flatMap((node) => [...node.walk()]));
    const others = [...this.node.walk()].filter((node) => !lit.has(node) && node.colour === WHITE);
    const dim = (share: number) => {
      const [red, green, blue] = [64, 82, 48].map((less) => Math.round(255 - less * share));
      for (const node of others) node.colour = (red << 16) | (green << 8) | blue;
    };
    tween<ChapterHouse>(this)
      .drive(0.25, dim, 'quadOut')
      .wait(0.75)
      .drive(0.5, (share) => dim(1 - share), 'quadInOut')
      .start();
  }

  /** Ends the pulse of what was being chosen. */
  StopFadeTween() {
    for (const node of this.pulsing) CommonFun.Instance.StopTweenByNode(node);
    this.pulsing = [];
  }

  /** A cloud that rises where something vanishes. */
  smokeOn(node: Node) {
    const smoke = node.parent!.add(instantiate(this.smokeNode));
    const { x, y } = node;
    assign(smoke, { x, y, scale: 0.5, opacity: 255, active: true });
    tween(smoke)
      .to(0.25, { scale: 1.1 }, 'quadOut')
      .to(0.6, { scale: 1.45, y: y + 40, opacity: 0 })
      .call(() => smoke.destroy())
      .start();
  }

  /** What a task has changed, or where it will, and where she watches it from. Nothing if it has been thrown out. */
  topic(task: number): Topic | undefined {
    const sight = this.def.plan.sights.find((each) => each.task === task);
    if (!sight) return undefined;
    const pieces = this.piecesOf(task);
    const drawn = pieces.flatMap((piece) => drawnAreas(piece, this.node));
    if (!drawn.length && !isChoice(this.def.chapter, task)) return undefined;
    const piece = seenIn(sight, union(drawn.length ? drawn : pieces.map((each) => this.placeFor(each, sight))));
    const { node } = this.modelNode;
    const { x, y } = this.standing ?? this.place;
    const own = { x, foot: y - CHEST * node.scale };
    // Where the task's own place is taken by now she may watch from hers, rather than be cut by the screen's edge.
    const watcher = [sight.person ?? own, own]
      .filter((place) => !!node.opacity && canWatch(figureAt(place, node.scale), piece))
      .map((place) => ({ ...place, x: nearTo(piece, place.x), size: node.scale }))
      .find((place) => !this.isTaken(place, task));
    return { piece, isBuilding: this.def.special[task]?.isFixed, watcher };
  }

  /** Where somebody watched a task from, something may stand by now. */
  private isTaken(place: Standing, task: number) {
    return range(task + 1, TaskData.Instance.cTaskID)
      .filter((later) => !this.def.special[later]?.isFixed)
      .flatMap((later) => this.piecesOf(later))
      .some((piece) => drawnAreas(piece, this.node).some((area) => standsAt(place, area)));
  }

  /** Where something will stand. Floors and rails are put together from parts, and their own node is anywhere. */
  private placeFor(piece: Node, sight: Sight): Area {
    const parts = [...piece.walk()].filter(({ children }) => !children.length);
    const places = parts.map((part) => emptyPlace(this.node.toLocal(part.toWorld())));
    const { left, right, foot, top } = seenIn(sight, union(places));
    return emptyPlace({ x: (left + right) / 2, y: (foot + top) / 2 });
  }

  /** Any node of the room's own layer. */
  part(name: string): Node {
    const found = this.node.find(name);
    if (!found) throw new Error(`The room has no part "${name}"`);
    return found;
  }

  private removeJunk(task: number, junk: Node, isAnimated: boolean) {
    if (!isAnimated) {
      junk.opacity = 0;
      return;
    }
    const { swept } = this.def;
    if (swept?.task === task) {
      CommonFun.Instance.JumpHideNode(junk);
      return this.smokeOn(junk.find(swept.smokeAt)!);
    }
    throwAway(junk);
    AudioManager.Instance.playSound('remove');
    this.smokeOn(junk);
  }

  private choose(task: number, option: number, isAnimated: boolean) {
    const { covers = [], isFixed, also } = this.def.special[task] ?? {};
    const pieces = this.piecesOf(task);
    if (task in this.houseData) this.houseData[task] = option;
    for (const piece of pieces) showOption(piece, option, this.wall);
    if (task === this.def.walls) this.matchWalls();
    for (const cover of covers) this.part(cover).opacity = 0;
    also?.(this, option);
    if (!isAnimated) return;
    this.StopFadeTween();
    if (isFixed) {
      for (const piece of pieces) gleam(piece);
      return;
    }
    this.pulsing = this.movingWith(task);
    for (const each of this.pulsing) CommonFun.Instance.PlayFadeTweenByNode(each);
    for (const piece of pieces) piece.getComponent(OptionPicture)?.pop();
  }

  /** The option of the walls, as the other pictures show them. */
  private get wall() {
    return this.houseData[this.def.walls] || 1;
  }

  /** Some pieces take a part of the walls' colour. */
  private matchWalls() {
    for (const [task, option] of Object.entries(this.houseData))
      for (const piece of this.piecesOf(Number(task)))
        if (option && piece.getComponent(OptionPicture)?.matchesWalls) showOption(piece, option, this.wall);
  }

  private movingWith(task: number) {
    const tail = this.def.special[task]?.tail;
    return tail ? [...this.piecesOf(task), this.part(tail)] : this.piecesOf(task);
  }
}

/** Light runs over walls and floors from the left. */
function gleam(piece: Node) {
  const left = Math.min(...piece.children.map(({ x }) => x));
  for (const node of piece.walk()) node.getComponent(OptionPicture)?.shine(Math.max(0, node.x - left) / WAVE_SPEED);
}

function showOption(piece: Node, option: number, wall: number) {
  for (const node of piece.walk()) node.getComponent(OptionPicture)?.show(option, wall);
}
