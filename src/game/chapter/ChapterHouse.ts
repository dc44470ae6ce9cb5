import { AudioManager } from '../../common/AudioManager';
import { Component, events, instantiate, type Node, tween } from '../../engine';
import { CommonFun } from '../../tools/CommonFun';
import { TaskData } from '../DataMgr/TaskData';
import { LocalStorgeManager } from '../LocalStorgeManager';
import type { ChapterDress } from './ChapterDress';
import { type ChoiceRecord, type Choices, defaultOption, noChoices, replay, storedChoices } from './choices';
import { OptionPicture } from './OptionPicture';

/** Rubbish that a task removes. */
export interface Junk {
  piece: string;
  sound?: string;
  /** The part of it from which the smoke rises. */
  smokeAt?: string;
}

/** A piece that a task lets the player choose. */
export interface RoomChoice {
  piece: string;
  /** Part of the building: it neither pulses while it is chosen nor hops when it is. */
  isFixed?: boolean;
  /** The worn cover that goes when there is a choice. */
  covers?: string;
  /** A second picture of the piece, which pulses and hops with it. */
  tail?: string;
  /** What lies on the piece hops along. */
  carries?: string[];
  sound?: string;
  /** The child from which the effect starts. */
  effectAt?: string;
  /** What else the option changes. */
  also?(house: ChapterHouse, option: number): void;
}

export interface RoomDef extends ChoiceRecord {
  junk: Record<number, Junk>;
  choices: Record<number, RoomChoice>;
  /** The task that chooses the walls; other pictures may go with them. */
  walls: number;
  /** From this task on a chosen piece sparkles in another way. */
  laterEffect: number;
}

/** Units that a gleam travels in a second. */
const WAVE_SPEED = 4000;

/** The room that a chapter makes over. */
export abstract class ChapterHouse extends Component {
  /** The pieces that tasks change. */
  allNodes: Node[] = [];
  /** She stands in the room. */
  modelNode!: ChapterDress;
  /** Copied to where something vanishes. */
  smokeNode!: Node;
  /** Pulses while the player chooses. */
  chooseNode?: Node;
  /** The options as the room shows them, also those that are only tried out. */
  houseData: Choices = {};

  abstract get def(): RoomDef;

  get cStoryID() {
    return this.def.chapter;
  }

  onLoad() {
    this.houseData = noChoices(this.def);
    this.listen('ChangeHouse', this.ChangeHouse);
  }

  start() {
    this.InitHouse();
  }

  piece(name: string): Node {
    const found = this.allNodes.find((node) => node.name === name);
    if (!found) throw new Error(`The room has no piece "${name}"`);
    return found;
  }

  /** Does a task's change. Animated, rubbish vanishes in smoke and a chosen piece pulses. */
  ChangeHouse(task: number, option = 0, isAnimated = false) {
    const { junk, choices } = this.def;
    if (junk[task]) this.removeJunk(junk[task], isAnimated);
    if (choices[task]) this.choose(task, option, isAnimated);
  }

  /** Shows everything that is finished. */
  InitHouse() {
    this.houseData = storedChoices(this.def);
    replay(this, this.cStoryID, this.houseData, (task, option) => this.ChangeHouse(task, option));
    this.SaveHouseData();
  }

  SaveHouseData() {
    LocalStorgeManager.Instance.SaveDict(this.def.key, this.houseData);
  }

  /** Takes back what was only tried out. */
  BackSelect(task: number) {
    this.ChangeHouse(task, storedChoices(this.def)[task] || this.GetDefaultDress(task));
  }

  GetDefaultDress(task: number) {
    return defaultOption(this.cStoryID, task);
  }

  RefreshPerson() {
    this.modelNode.RefreshDress();
  }

  /** The piece of the played task is put down for good, with a hop and an effect. */
  PlayHousePart() {
    const task = TaskData.Instance.cTaskID;
    const choice = this.def.choices[task];
    if (!choice) return;
    const { piece, isFixed, carries, sound, effectAt } = choice;
    const node = this.piece(piece);
    if (sound) AudioManager.Instance.playSound(sound);
    this.StopFadeTween();
    CommonFun.Instance.StopTweenByNode(node);
    if (carries) {
      for (const each of [...this.withTail(node), ...carries.map((name) => this.part(name))])
        CommonFun.Instance.JumpBed(each);
    } else if (!isFixed) CommonFun.Instance.JumpNode(node);
    const effect = task < this.def.laterEffect ? 1 : 6;
    events.emit('onPlayPart', effect, effectAt ? node.find(effectAt)! : node);
  }

  /** Ends the pulse of the piece that was being chosen. */
  StopFadeTween() {
    if (this.chooseNode) for (const node of this.withTail(this.chooseNode)) CommonFun.Instance.StopTweenByNode(node);
  }

  /** A cloud that rises where something vanishes. */
  smokeOn(node: Node) {
    const smoke = node.add(instantiate(this.smokeNode));
    Object.assign(smoke, { x: 0, y: 0, scale: 0.5, opacity: 255, active: true });
    tween(smoke)
      .to(0.25, { scale: 1.1 }, 'quadOut')
      .to(0.6, { scale: 1.45, y: 40, opacity: 0 })
      .call(() => smoke.destroy())
      .start();
  }

  /** Any node of the room's own layer. */
  part(name: string): Node {
    const found = this.node.find(name);
    if (!found) throw new Error(`The room has no part "${name}"`);
    return found;
  }

  private removeJunk({ piece, sound, smokeAt }: Junk, isAnimated: boolean) {
    const node = this.piece(piece);
    if (!isAnimated) {
      node.opacity = 0;
      return;
    }
    if (sound) AudioManager.Instance.playSound(sound);
    CommonFun.Instance.JumpHideNode(node);
    this.smokeOn(smokeAt ? node.find(smokeAt)! : node);
  }

  private choose(task: number, option: number, isAnimated: boolean) {
    const { piece, covers, isFixed, also } = this.def.choices[task];
    const node = this.piece(piece);
    this.houseData[task] = option;
    showOption(node, option, this.wall);
    if (task === this.def.walls) this.matchWalls();
    if (covers) this.piece(covers).opacity = 0;
    also?.(this, option);
    if (!isAnimated) return;
    this.StopFadeTween();
    this.chooseNode = isFixed ? undefined : node;
    if (isFixed) return gleam(node);
    for (const each of this.withTail(node)) CommonFun.Instance.PlayFadeTweenByNode(each);
    node.getComponent(OptionPicture)?.pop();
  }

  /** The option of the walls, as the other pictures show them. */
  private get wall() {
    return this.houseData[this.def.walls] || 1;
  }

  /** Some pieces take a part of the walls' colour. */
  private matchWalls() {
    for (const [task, { piece }] of Object.entries(this.def.choices)) {
      const [node, option] = [this.piece(piece), this.houseData[Number(task)]];
      if (option && node.getComponent(OptionPicture)?.matchesWalls) showOption(node, option, this.wall);
    }
  }

  private withTail(node: Node) {
    const tail = Object.values(this.def.choices).find(({ piece }) => piece === node.name)?.tail;
    return tail ? [node, this.part(tail)] : [node];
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
