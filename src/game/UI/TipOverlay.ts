import { Component, clamp, type Label, type Node, screen, tween } from '../../engine';
import { PageMgr } from './PageMgr';

/** What a tip points at. */
export interface Tip {
  text?: string;
  /** Gets a frame, which is larger by so much. */
  frame?: Node;
  margin?: { width: number; height: number };
  /** Is tapped by a finger. */
  finger?: Node;
  /** Nothing is said before this has gone. */
  after?: Node;
}

const GAP = 24;
/** Room that the frame's picture leaves around what it frames. */
const FRAME_SHADOW = 48;
const BUBBLE_ALONE = -330;

/** How dark everything else becomes, and the hand's size. */
const SHADE = 120;
const HAND = 0.74;
const HAND_WIDTH = 170;
const AT_FOOT = 200;

/** Leads a new player: a frame, a speech bubble and a finger over the darkened scene, which let every touch through. */
export class TipOverlay extends Component {
  shade!: Node;
  /** What stays bright. */
  hole!: Node;
  frame!: Node;
  bubble!: Node;
  label!: Label;
  finger!: Node;
  private tip: Tip = {};

  onLoad() {
    this.listen('onLeaveScene', this.hide);
  }

  start() {
    const { frame, finger } = this;
    const pulse = (node: Node, size: number) =>
      tween(node)
        .forever(tween(node).to(0.45, { squeeze: size }, 'sineInOut').to(0.45, { squeeze: 1 }, 'sineInOut'))
        .start();
    pulse(frame, 1.05);
    pulse(finger, 0.88);
  }

  /** Shows this tip and nothing of the one before. */
  show(tip: Tip) {
    this.tip = tip;
    if (!this.hole.isLive) {
      this.shade.opacity = 0;
      tween(this.shade).to(0.25, { opacity: SHADE }).start();
    }
    this.node.active = true;
    this.node.toTop();
    this.frame.active = this.hole.active = !!tip.frame;
    this.bubble.active = !!tip.text;
    this.finger.active = !!tip.finger;
    this.label.text = tip.text ?? '';
    this.update();
  }

  hide() {
    this.node.active = false;
  }

  update() {
    // It rests while a page lies over what it speaks of.
    const { frame, finger, after } = this.tip;
    const isEarly = after?.isLive === true;
    this.node.opacity = isEarly || PageMgr.Instance.isCovered(frame ?? finger) ? 0 : 255;
    this.follow();
  }

  /** What is pointed at may still be moving. */
  private follow() {
    const { frame, margin, finger } = this.tip;
    if (finger?.isValid) {
      const { x, y } = this.middleOf(finger);
      // Buttons at the foot have their names below: there the hand comes from above.
      const isAtFoot = y < AT_FOOT - screen.size.height / 2;
      this.finger.setPosition(x, y + (isAtFoot ? 26 : -10));
      // At the screen's right edge the hand comes from the left.
      const isAtEdge = x > screen.size.width / 2 - HAND_WIDTH;
      this.finger.scaleX = isAtEdge ? -HAND : HAND;
      this.finger.scaleY = HAND;
      this.finger.angle = isAtFoot ? (isAtEdge ? -100 : 100) : 0;
    }
    if (!frame) return this.bubble.setPosition(0, BUBBLE_ALONE);
    // A tip ends with what it points at.
    if (!frame.isLive) return this.hide();
    const { x, y } = this.middleOf(frame);
    this.frame.setPosition(x, y);
    // Its four corners stay on the screen.
    this.frame.setSize(
      Math.min(frame.width + (margin?.width ?? 0) + FRAME_SHADOW, screen.size.width - 2 * Math.abs(x)),
      Math.min(frame.height + (margin?.height ?? 0) + FRAME_SHADOW, screen.size.height - 2 * Math.abs(y)),
    );
    this.hole.setPosition(x, y);
    this.hole.setSize(this.frame.width - FRAME_SHADOW, this.frame.height - FRAME_SHADOW);
    const away = (this.frame.height + this.bubble.height) / 2 + GAP;
    const edge = (screen.size.width - this.bubble.width) / 2 - GAP;
    const lowest = (this.bubble.height - screen.size.height) / 2 + GAP;
    this.bubble.setPosition(clamp(x, -edge, edge), y - away < lowest ? y + away : y - away);
  }

  private middleOf(node: Node) {
    const { anchorX, anchorY, width, height } = node;
    return this.node.toLocal(node.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height }));
  }
}
