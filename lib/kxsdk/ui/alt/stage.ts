import type { Sdk } from '../../sdk';
import { KXTimer } from '../../tools/timer';
import { UI_ROOT } from '../corners';
import type { Colour, Place, Point, Size, StageDrawing, StageNode, TextLook } from '../drawing';

export const SHADE: Colour = '#0000007F';

/** The square of the way that a pointer may go while it clicks. */
const CLICK_WAY = 400;

export type Phase = 'began' | 'moved' | 'ended' | 'cancelled' | 'click';

/** Where something goes whose middle is told from its parent's middle, y upwards. */
export const fromMiddle = (parent: Size, { x = 0, y = 0, width, height }: Partial<Point> & Size): Place => ({
  x: (parent.width - width) / 2 + x,
  y: (parent.height - height) / 2 - y,
  width,
  height,
});

/** What all views on the second engine have in common. */
export class AltStage {
  constructor(
    readonly sdk: Sdk,
    readonly drawing: StageDrawing,
  ) {}

  get size(): Size {
    const { width, height } = this.drawing.stage;
    return { width, height };
  }

  getRootNode() {
    return this.drawing.find(UI_ROOT);
  }

  /** How much larger or smaller than itself the stage is seen. */
  get viewScale() {
    const { width, height } = this.size;
    const { client } = this.drawing;
    return Math.min(client.width / width, client.height / height);
  }

  /** Tries again as long as there is nothing to draw on. */
  withRoot(draw: (root: StageNode) => void) {
    const root = this.getRootNode();
    if (root) draw(root);
    else KXTimer.callLater(this.sdk, 0.1, () => this.withRoot(draw));
  }

  /** A node over the whole stage. */
  addLayer(root: StageNode, colour: Colour, order?: number) {
    const { width, height } = this.size;
    return this.addFilled(root, colour, { x: -width / 2, y: -height / 2, width, height, order });
  }

  addFilled(parent: StageNode, colour: Colour, place: Place) {
    const node = parent.add(place);
    node.fill(colour);
    return node;
  }

  addLabel(parent: StageNode, text: string, look: TextLook, place: Place) {
    const node = parent.add(place);
    node.write(text, look);
    return node;
  }

  registerTouchHander(node: StageNode, handler: (phase: Phase, point: Point) => void) {
    let start: Point | undefined;
    let isPressed = false;
    node.on('press', ({ point }) => {
      start = point;
      isPressed = true;
      handler('began', point);
    });
    const whilePressed = (phase: Phase, isEnd: boolean) => (pointer: { point: Point }) => {
      if (!isPressed) return;
      isPressed = !isEnd;
      handler(phase, pointer.point);
    };
    node.on('move', whilePressed('moved', false));
    node.on('release', whilePressed('ended', true));
    node.on('leave', whilePressed('cancelled', true));
    node.on('click', (pointer) => {
      pointer.stop();
      const { point } = pointer;
      if (start && (point.x - start.x) ** 2 + (point.y - start.y) ** 2 < CLICK_WAY) handler('click', point);
    });
  }

  onClick(node: StageNode, click = () => {}) {
    this.registerTouchHander(node, (phase) => {
      if (phase === 'click') click();
    });
  }
}
