import { assign, type Frame, type Node, Sprite, stopTweens, system, tween } from '../engine';

const WHITE = 255;
const GREY = 178;
const greyOf = (brightness: number) => Math.round(brightness) * 0x010101;

/** Where things stood that are jumping now. */
const resting = new WeakMap<Node, { y: number; scaleX: number }>();

/** Small effects and tools that the views of all chapters share. */
export class CommonFun {
  private static instance?: CommonFun;

  static get Instance() {
    this.instance ??= new CommonFun();
    return this.instance;
  }

  /** Lets a piece pulse until `StopTweenByNode`: it is being chosen. */
  PlayFadeTweenByNode(node: Node) {
    for (const part of [node, ...node.children]) {
      const fade = (from: number, to: number) => (t: number) => {
        part.colour = greyOf(from + (to - from) * t);
      };
      tween(part)
        .forever(tween(part).drive(0.5, fade(WHITE, GREY)).drive(0.5, fade(GREY, WHITE)))
        .start();
    }
  }

  /** Ends all effects here. A piece that was jumping comes down at once. */
  StopTweenByNode(node: Node) {
    for (const part of [node, ...node.children]) {
      stopTweens(part);
      assign(part, resting.get(part)!);
      resting.delete(part);
      part.colour = 0xffffff;
    }
    node.opacity = 255;
  }

  /** A hop with a squash, for a piece that has just been put down. */
  JumpNode(node?: Node) {
    if (!node) return;
    const { scaleX } = this.hop(node);
    tween(node)
      .to(0.5, { scaleX: 0.9 * scaleX }, 'cubicIn')
      .to(0.25, { scaleX: 1.05 * scaleX }, 'quadOut')
      .to(0.3, { scaleX }, 'cubicIn')
      .start();
  }

  /** A hop without the squash. */
  JumpBed(node?: Node) {
    if (node) this.hop(node);
  }

  /** Goes up and fades away, for rubbish. */
  JumpHideNode(node: Node) {
    tween(node)
      .to(0.5, { y: node.y + 50 }, 'cubicOut')
      .to(0.5, { opacity: 0 })
      .start();
  }

  /** Shows a picture by its name; nothing if no loaded bundle has it. */
  SetSprite(node: Node, name: string) {
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.picture = name;
  }

  SetSpriteBySprite(node: Node, frame?: Frame) {
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.frame = frame;
  }

  /** A whole number from `min` to `max`, both included. */
  GetRandNum(min: number, max: number) {
    return min + Math.floor(system.random() * (max - min + 1));
  }

  /** One that is jumping already begins again from where it stood before. */
  private hop(node: Node) {
    const { y, scaleX } = resting.get(node) ?? node;
    const place = { y, scaleX };
    resting.set(node, place);
    tween(node)
      .to(0.5, { y: y + 30 }, 'cubicOut')
      .to(0.5, { y }, 'cubicIn')
      // The squash ends a little later.
      .wait(0.05)
      .call(() => {
        if (resting.get(node) === place) resting.delete(node);
      })
      .start();
    return place;
  }
}
