import type { Sdk } from '../sdk';
import type { Colour, Drawing, Picture, Place, Size, TextLook, Touch, UiNode } from './drawing';

/** How far, squared, a finger may move while it clicks. */
const CLICK_WAY = 400;

export const SHADE = '#0000007f';

interface TouchOptions {
  /** Hears every finger, not one at a time. */
  allTouches?: boolean;
  swallow?: boolean;
  capture?: boolean;
}

/** What all views that are drawn with the game's engine have in common. */
export class MCCanvas {
  constructor(
    readonly sdk: Sdk,
    readonly drawing: Drawing,
  ) {}

  getNodeCanvas(): UiNode | undefined {
    const { hasScene, canvas } = this.drawing;
    if (!hasScene) this.sdk.log.warn('MCPanelCreator.getNodeCanvas scene not found!');
    else if (!canvas) this.sdk.log.warn('MCPanelCreator.getNodeCanvas nodeCanvas not found!');
    return canvas;
  }

  getCanvasSize(): Size {
    const { width = 0, height = 0 } = this.drawing.canvas ?? {};
    return { width, height };
  }

  /** The canvas stretched to the shape of the device's frame. */
  getCanvasOriginSize(): Size {
    const { width, height } = this.getCanvasSize();
    const frame = this.drawing.frame.width / this.drawing.frame.height;
    const canvas = width / height;
    if (frame < canvas) return { width, height: Math.floor((height * canvas) / frame) };
    return { width: Math.floor((width * frame) / canvas), height };
  }

  /** Fills the node's area with a colour as soon as there is a picture to do so with. */
  addFillerSprite(node: UiNode, colour: Colour) {
    const dot = this.drawing.loadSprite('_kxsdk_ui/white_dot');
    this.showWhenLoaded(node, dot, 'MCPanelCreator.addFillerSprite err!', { colour });
  }

  addUiSprite(node: UiNode, name: string, isSliced = false) {
    const path = `_kxsdk_ui/${name}`;
    this.showWhenLoaded(node, this.drawing.loadSprite(path), `MCPanelCreator ${path} err!`, { isSliced });
  }

  addRemoteSprite(node: UiNode, address: string) {
    this.showWhenLoaded(node, this.drawing.loadRemote(address), `MCPanelCreator ${address} err!`);
  }

  addFilled(parent: UiNode, colour: Colour, place: Place) {
    const node = parent.add(place);
    this.addFillerSprite(node, colour);
    return node;
  }

  addLabel(parent: UiNode, text: string, look: TextLook, place: Place) {
    const node = parent.add(place);
    node.write(text, look);
    return node;
  }

  registerTouchHandler(
    node: UiNode,
    handler: (touch: Touch) => void,
    { allTouches = false, swallow = true, capture = false }: TouchOptions = {},
  ) {
    const fingers = new Set<number>();
    node.onTouch((touch) => {
      if (touch.phase === 'began') {
        if (!allTouches && fingers.size) return;
        fingers.add(touch.finger);
        if (swallow) touch.stop();
      } else if (!fingers.has(touch.finger)) return;
      if (touch.phase === 'ended' || touch.phase === 'cancelled') fingers.delete(touch.finger);
      handler(touch);
    }, capture);
  }

  isTouchEventClick({ phase, start, point }: Touch) {
    const isOver = phase === 'ended' || phase === 'cancelled';
    return isOver && (point.x - start.x) ** 2 + (point.y - start.y) ** 2 <= CLICK_WAY;
  }

  onClick(node: UiNode, click: () => void) {
    this.registerTouchHandler(node, (touch) => {
      if (this.isTouchEventClick(touch)) click();
    });
  }

  /** Touches end at this node. */
  takeTouches(node: UiNode) {
    this.registerTouchHandler(node, () => {});
  }

  /** A layer above the game that darkens it and takes its touches. */
  addLayer(canvas: UiNode, { width, height, order }: Pick<Place, 'width' | 'height' | 'order'>, onClick = () => {}) {
    const root = canvas.add({ width, height, order });
    const shade = this.addFilled(root, SHADE, { width, height });
    this.onClick(shade, onClick);
    return root;
  }

  /** A view may have gone before its picture comes. */
  private showWhenLoaded(
    node: UiNode,
    loading: Promise<Picture>,
    message: string,
    look?: Parameters<UiNode['showPicture']>[1],
  ) {
    loading.then(
      (picture) => {
        if (node.isValid) node.showPicture(picture, look);
      },
      (error) => this.sdk.log.error(message, error),
    );
  }
}
