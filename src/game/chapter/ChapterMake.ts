import {
  Component,
  component,
  events,
  type Frame,
  findFrame,
  type Node,
  node,
  type Skeleton,
  Sprite,
  stopTweens,
  tween,
} from '../../engine';
import { DragItem } from '../../tools/DragItem';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { FunTrigger } from '../story1/FunTrigger';
import { type Act, now, play, type Stage, sound } from './acts';
import { type ChapterDress, type Look, wear } from './ChapterDress';

/** A care tool: its node's name, and what it does once it has touched her head. */
export type Tool = [name: string, work: () => void];

export type Work = readonly Act<ChapterMake>[];

const BANNER_SLOT = 6;
/** From where the hint's second move starts. */
const HINT_START = { x: 53, y: -333 };

/** Where she is while somebody talks on the left. */
const ASIDE = { x: 164, y: -24, scale: 1 };

/** The close-up of her head, with the tools that care for it. */
export abstract class ChapterMake extends Component implements Stage {
  personNode!: ChapterDress;
  /** Holds the tools and what they leave behind, by their names. */
  funNode!: Node;
  headSK!: Skeleton;
  /** She herself, without tools and table. */
  figureNode?: Node;
  /** A point on her head. */
  headPosNode!: Node;
  /** Her hair behind the body, and between body and head. */
  backHair!: Node;
  middleHair!: Node;
  /** Shows how the first tool is brought to her head. */
  tipNode!: Node;
  /** The work of the tool that was laid out last. */
  tempCb?: () => void;
  private rest?: typeof ASIDE;

  /** By the tasks that need them. */
  protected abstract get tools(): Record<number, Tool>;

  /** What puts on a confirmed choice, by its task. It begins with her plain look. */
  protected abstract get makeUpTools(): Record<number, Work>;

  /** Sets the hair layers to what is finished. */
  abstract RefreshHair(): void;

  /** Lets the hair layers follow a hairstyle that is tried on. */
  abstract ChangeHair(task: number, option: number): void;

  get props() {
    return this.funNode;
  }

  onLoad() {
    this.listen('ChangePersonDress', this.ChangeHair);
  }

  start() {
    this.personNode.InitPerson();
    this.RefreshPerson();
  }

  RefreshPerson() {
    this.personNode.RefreshDress();
    this.RefreshHair();
  }

  /** She has taken back a choice; the hair layers follow. */
  BackSelect(task: number) {
    this.ChangeHair(task, this.personNode.GetChooseDict(task));
  }

  /** Lays out the tool of the played task. It works from its first touch with her head on. */
  ShowTool() {
    const task = TaskData.Instance.cTaskID;
    const { tools } = this;
    if (!tools[task]) return;
    const [name, work] = tools[task];
    this.tempCb = work;
    if (task === Math.min(...Object.keys(tools).map(Number))) this.showHint();
    const tool = this.funNode.find(name)!;
    const rest = { x: tool.x, y: tool.y };
    const drag = tool.getComponent(DragItem)!;
    const trigger = tool.getComponent(FunTrigger)!;
    tool.opacity = 255;
    tool.active = true;
    invite(tool);
    trigger.SetEnterCB(() => {
      pickUp(tool);
      work.call(this);
      drag.canDrag = false;
      trigger.enabled = false;
      this.hideHint();
    });
    drag.setTouchCb(() => pickUp(tool));
    drag.setTouchEndCb(() => {
      if (trigger.isEnter) return;
      Object.assign(tool, rest);
      invite(tool);
    });
  }

  /** Puts on the chosen option of a make-up task by hand. Without a tool for it nothing happens: it is on already. */
  ShowTaskAnim(task: number, onEnd?: () => void) {
    const option = this.personNode.GetChooseDict(task);
    const putOn = now<ChapterMake>(() => {
      this.personNode.ChangeDress(task, option);
      this.ChangeHair(task, option);
    });
    const work = this.makeUpTools[task];
    if (work) this.work([...work, putOn, sound('change')], onEnd);
    else onEnd?.();
  }

  /** Plays what a tool does. */
  protected work(acts: Work, onEnd?: () => void) {
    GameData.Instance.ShowBanner(BANNER_SLOT);
    play<ChapterMake>(this, acts, () => {
      GameData.Instance.HideBanner();
      onEnd?.();
    });
  }

  /** She makes room for those who talk about her: nobody may stand before the face that is being praised. */
  StepAside(isAside: boolean) {
    const { figureNode } = this;
    if (!figureNode) return;
    this.rest ??= { x: figureNode.x, y: figureNode.y, scale: figureNode.scale };
    stopTweens(figureNode);
    tween(figureNode)
      .to(0.35, isAside ? ASIDE : this.rest, 'quadInOut')
      .start();
  }

  setHair(back: string, middle: string) {
    this.backHair.getComponent(Sprite)!.picture = back;
    this.middleHair.getComponent(Sprite)!.picture = middle;
  }

  private showHint() {
    const { tipNode, headPosNode } = this;
    tipNode.opacity = 255;
    tween(tipNode)
      .to(1, { y: headPosNode.y }, 'quadInOut')
      .call(() => Object.assign(tipNode, HINT_START))
      .to(1, { y: headPosNode.y }, 'quadInOut')
      .call(() => this.hideHint())
      .start();
  }

  private hideHint() {
    stopTweens(this.tipNode);
    this.tipNode.opacity = 0;
  }
}

/** A tool that waits rocks a little: take me. */
function invite(tool: Node) {
  stopTweens(tool);
  tool.squeeze = 0.85;
  tween(tool).to(0.3, { squeeze: 1 }, 'backOut').start();
  const rock = tween(tool)
    .wait(1.2)
    .to(0.12, { angle: 7 })
    .to(0.2, { angle: -6 })
    .to(0.2, { angle: 4 })
    .to(0.15, { angle: 0 });
  tween(tool).forever(rock).start();
}

function pickUp(tool: Node) {
  stopTweens(tool);
  tool.angle = 0;
  tween(tool).to(0.2, { squeeze: 1.12 }, 'backOut').start();
}

// What only happens in the close-up

/** Changes her head for a moment, without a task. */
export const paint = (look: Look) => now<ChapterMake>(({ headSK }) => wear(headSK, look));

/** The same bit by bit: what she wore there fades away over the new look. */
export const melt = (seconds: number, look: Look) =>
  now<ChapterMake>(({ headSK }) => {
    const old = Object.keys(look).flatMap((slot) => headSK.getPicture(slot) ?? []);
    wear(headSK, look);
    old.forEach((frame, i) => {
      const fading = layOver(headSK, frame, i);
      tween(fading)
        .to(seconds, { opacity: 0 })
        .call(() => fading.destroy())
        .start();
    });
  });

/** Lets the chosen option of a make-up task come bit by bit until it is put on: first on the viewer's left, then right. */
export const comeOut = (task: number, seconds: number) =>
  now<ChapterMake>(({ headSK, personNode }) => {
    const option = personNode.GetChooseDict(task);
    const look = Object.entries(personNode.def.changes[task].head ?? {});
    look.forEach(([slot, name], i) => {
      // lids that are shut are only seen in a blink
      const frame = slot.startsWith('closed') ? undefined : findFrame(`${name}`.replace('#', `${option}`));
      if (!frame) return;
      const [isLeft, isRight] = [/_l(_|$)/, /_r(_|$)/].map((end) => end.test(frame.name));
      const coming = layOver(headSK, frame, i);
      coming.opacity = 0;
      tween(coming)
        .wait(isRight ? seconds / 2 : 0)
        .to(isLeft || isRight ? seconds / 2 : seconds, { opacity: 255 })
        .wait(isLeft ? seconds / 2 : 0)
        .call(() => coming.destroy())
        .start();
    });
  });

/** Shows a picture of the head over all that she wears there, but under towel and blemishes. */
const layOver = ({ node: head }: Skeleton, frame: Frame, place: number) =>
  head.add(node('layer', {}, component(Sprite, { frame, pinned: true })), place);

export const closeEyes = now<ChapterMake>(({ personNode }) => personNode.CloseEye());
export const openEyes = now<ChapterMake>(({ personNode }) => personNode.OpenEye());

/** The played task's change. */
export const changed = now<ChapterMake>(({ personNode }) => personNode.ChangeDress(TaskData.Instance.cTaskID));

/** The step is done; the story goes on from here. */
export const stepDone = now(() => events.emit('OnTaskBtnCLick'));
