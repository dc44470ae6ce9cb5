import { Component, distance, type Node, SCREEN_RESIZED, stopTweens, tween } from '../engine';
import { Tools } from './Tools';

const FINGER_SPEED = 500;
/** How long it takes to become dark. */
const DIMMING = 0.2;

/**
 * Teaches the player a step: everything is dimmed but one or two holes, and a finger shows what to do there.
 * The dim layer (`block_gray`) has the nodes `mask` and `mask2` as its holes and is there while the first is active.
 * While a page lies over what it shows, the guide rests: nobody could reach that page's buttons.
 */
export class GuideTool extends Component {
  mask!: Node;
  mask2!: Node;
  /** Takes every touch between two steps. */
  block_trans!: Node;
  block_gray!: Node;
  /** Its two looks are the children "1" and "2". */
  finger!: Node;
  closeBtn?: Node;
  /** Says what to do, and rests with the guide. */
  tip?: Node;
  /** Tells whether a page lies over a part of the scene. */
  isCovered = (_part: Node) => false;
  /** A guide of several steps is running. */
  isGuiding = false;
  /** Ends the step when it is touched. */
  private awaited?: Node;
  private darkness?: number;
  private isResting = false;
  private lit: { hole: Node; target: Node; factor: number }[] = [];
  /** Lets the finger begin again, from where things are now. */
  private point?: () => void;
  /** What the finger taps, and where that was when it began. */
  private tapped?: { node: Node; x: number; y: number };

  onLoad() {
    // Everything takes its new place first.
    this.listen(SCREEN_RESIZED, () => this.scheduleOnce(() => this.point?.()));
    this.listen('onLeaveScene', () => this.rest(true));
  }

  /** What is lit may move, and stands elsewhere when the screen has changed. */
  update() {
    const isResting = this.mask.active && this.lit.some(({ target }) => this.isCovered(target));
    if (isResting !== this.isResting) this.rest(isResting);
    if (this.mask.active) this.cutHoles();
    this.followTapped();
  }

  /** A button may still be sliding to its place. */
  private followTapped() {
    const { tapped } = this;
    if (!tapped?.node.isValid) return;
    if (distance(tapped, Tools.convertNodeToNode(tapped.node, this.node)) > 1) this.point?.();
  }

  /**
   * Shows a step. With a callback it ends by a touch on the target, or else on the close button; without one the
   * caller ends it. The factors widen the two holes.
   */
  guideNode(target: Node, isEndedByTarget = false, onDone?: () => void, second?: Node, factors = [1, 1]) {
    this.stopWaiting();
    this.block_trans.active = false;
    if (!this.mask.active) this.dim();
    this.mask.active = true;
    this.lit = [{ hole: this.mask, target, factor: factors[0] }];
    if (second) this.lit.push({ hole: this.mask2, target: second, factor: factors[1] });
    else this.mask2.setSize(0, 0);
    this.cutHoles();
    if (!onDone) return;
    const button = isEndedByTarget ? target : this.closeBtn;
    if (!button) return;
    if (!isEndedByTarget) button.active = true;
    this.awaited = button;
    const end = () => {
      this.guideAchieve();
      onDone();
    };
    // Before the target's own touch, which a button keeps to itself.
    button.events.on('capture:touchstart', end, this);
  }

  /** The finger points at a node. */
  fingerGuideClick(node: Node, isBouncing = false) {
    this.endFingerGuide();
    this.point = () => this.fingerGuideClick(node, isBouncing);
    const { finger } = this;
    const { x, y } = Tools.convertNodeToNode(node, this.node);
    this.tapped = { node, x, y };
    finger.active = true;
    finger.setPosition(x, y);
    if (!isBouncing) return;
    finger.y = y - 30;
    const tap = tween(finger)
      .to(0.3, { y })
      .wait(0.4)
      .call(() => {
        finger.y = y - 30;
      });
    tween(finger).forever(tap).start();
  }

  /** The finger goes from one node to another, again and again. */
  fingerGuideDrag(from: Node, to: Node) {
    this.endFingerGuide();
    this.point = () => this.fingerGuideDrag(from, to);
    const { finger } = this;
    const [start, end] = [from, to].map((node) => Tools.convertNodeToNode(node, this.node));
    finger.active = true;
    finger.setPosition(start.x, start.y);
    const way = tween(finger)
      .call(() => finger.setPosition(start.x, start.y))
      .to(distance(start, end) / FINGER_SPEED, { ...end })
      .wait(0.5);
    tween(finger).forever(way).start();
  }

  endFingerGuide() {
    this.point = undefined;
    this.tapped = undefined;
    stopTweens(this.finger);
    this.finger.active = false;
  }

  /** Ends the step. In a longer guide nothing can be touched until the next one. */
  guideAchieve() {
    this.stopWaiting();
    this.mask.active = false;
    if (this.isGuiding) this.block_trans.active = true;
    this.endFingerGuide();
  }

  setGuiding(isGuiding: boolean) {
    this.isGuiding = isGuiding;
    if (!isGuiding) this.endGuide();
  }

  endGuide() {
    this.stopWaiting();
    this.mask.active = false;
    this.block_trans.active = false;
    if (this.closeBtn) this.closeBtn.active = false;
    this.endFingerGuide();
  }

  changeFingerSkin(look: 1 | 2) {
    for (const child of this.finger.children) child.active = child.name === String(look);
  }

  private rest(isResting: boolean) {
    const { block_gray, closeBtn, node, tip } = this;
    this.isResting = isResting;
    for (const part of [node, tip]) if (part) part.opacity = isResting ? 0 : 255;
    for (const layer of [block_gray, closeBtn]) if (layer) layer.blocksTouches = !isResting;
    if (!isResting) this.dim();
  }

  private dim() {
    const { block_gray } = this;
    stopTweens(block_gray);
    this.darkness ??= block_gray.opacity;
    block_gray.opacity = 0;
    tween(block_gray).to(DIMMING, { opacity: this.darkness }).start();
  }

  private stopWaiting() {
    this.awaited?.events.offOwner(this);
    this.awaited = undefined;
  }

  private cutHoles() {
    for (const { hole, target, factor } of this.lit) if (target.isValid) Tools.lieOver(hole, target, factor);
  }
}
