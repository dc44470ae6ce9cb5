import { AudioManager } from '../../common/AudioManager';
import { assign, BoxCollider, Component, type Node, type Skeleton, Sprite, stopTweens, tween } from '../../engine';
import { DragItem } from '../../tools/DragItem';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { play, type Stage } from './acts';
import type { ChapterDress } from './ChapterDress';
import { FunTrigger } from './care/FunTrigger';
import type { Work } from './care/gestures';
import type { MakeUpTool } from './care/makeUpTools';

/** A care tool: its node's name, and what it does once it has touched her head. */
export type Tool = readonly [name: string, work: () => void];

const BANNER_SLOT = 6;
/** From where the hint's second move starts. */
const HINT_START = { x: 53, y: -303 };

/** Where she is while somebody talks on the left: with new hair inside the picture. */
const ASIDE = { x: 124, y: -24, scale: 0.8, angle: 0 };

/** The close-up of her head, with the tools that care for it. */
export abstract class ChapterMake extends Component implements Stage {
  personNode!: ChapterDress;
  /** Holds the tools and what they leave behind, by their names. */
  funNode!: Node;
  headSK!: Skeleton;
  /** She herself, without tools and table. */
  figureNode!: Node;
  /** A point on her head. */
  headPosNode!: Node;
  /** A point on the hair above her forehead. */
  hairPosNode!: Node;
  /** Her hair behind the body, and between body and head. */
  backHair!: Node;
  middleHair!: Node;
  /** Shows how the first tool is brought to her head. */
  tipNode!: Node;
  /** The work of the tool that was laid out last. */
  tempCb?: () => void;
  private rest?: typeof ASIDE;

  /** By the tasks that need them. */
  abstract readonly tools: Readonly<Record<number, Tool>>;
  /** What puts on a confirmed choice, by its task. */
  abstract readonly makeUpTools: Readonly<Record<number, MakeUpTool>>;
  /** The slots of her body that show hair behind it, and between it and her head. */
  protected readonly hairSlots: readonly string[] = ['hairb', 'hairz'];

  get props() {
    return this.funNode;
  }

  start() {
    // She has put on what is tried on before her hair is asked for.
    this.listen('ChangePersonDress', this.ChangeHair);
    this.personNode.InitPerson();
    this.RefreshPerson();
  }

  RefreshPerson() {
    this.personNode.RefreshDress();
    this.RefreshHair();
  }

  /** The hair layers look like her body's own hair. */
  RefreshHair() {
    const { bodySK } = this.personNode;
    [this.backHair, this.middleHair].forEach((layer, i) => {
      const slot = this.hairSlots[i];
      if (!slot) return;
      const [sprite, frame] = [layer.getComponent(Sprite)!, bodySK.getPicture(slot)];
      if (sprite.frame !== frame) sprite.frame = frame;
      layer.colour = bodySK.getColour(slot);
    });
  }

  /** Something is tried on. */
  ChangeHair() {
    this.RefreshHair();
  }

  /** She has taken back a choice. */
  BackSelect(_task: number) {
    this.RefreshHair();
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
    const [box, head] = [tool, this.headSK.node].map((node) => node.getComponent(BoxCollider)!);
    const putBack = () => {
      // On a slow phone a quick finger brings it there and lets go within one frame.
      if (box.isTouching(head)) tool.events.emit('contact', head);
      if (trigger.isEnter) return;
      assign(tool, rest);
      invite(tool);
    };
    drag.setTouchEndCb(putBack);
    // The phone may take the finger away, and no release follows.
    tool.events.on('touchcancel', putBack);
  }

  /** Puts on the chosen option of a make-up task by hand. Without a tool for it nothing happens: it is on already. */
  ShowTaskAnim(task: number, onEnd?: () => void) {
    const tool = this.makeUpTools[task];
    const putOn = () => {
      this.personNode.ChangeDress(task, this.personNode.GetChooseDict(task));
      this.RefreshHair();
      AudioManager.Instance.playSound(tool?.heard ?? 'change');
      onEnd?.();
    };
    if (tool) this.work(tool.work(task), putOn);
    else putOn();
  }

  /** A tool's work, for the table of tools. */
  protected does(acts: Work) {
    return () => this.work(acts);
  }

  private work(acts: Work, onEnd?: () => void) {
    GameData.Instance.ShowBanner(BANNER_SLOT);
    play<ChapterMake>(this, acts, () => {
      GameData.Instance.HideBanner();
      onEnd?.();
    });
  }

  /** She makes room for those who talk about her: nobody may stand before the face that is being praised. */
  StepAside(isAside: boolean) {
    const { figureNode } = this;
    this.rest ??= { x: figureNode.x, y: figureNode.y, scale: figureNode.scale, angle: 0 };
    stopTweens(figureNode);
    tween(figureNode)
      .to(0.35, isAside ? ASIDE : this.rest, 'quadInOut')
      .start();
  }

  private showHint() {
    const { tipNode, headPosNode } = this;
    tipNode.opacity = 255;
    tween(tipNode)
      .to(1, { y: headPosNode.y }, 'quadInOut')
      .call(() => assign(tipNode, HINT_START))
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
