import { Component } from './Component';
import { isOver } from './hitTest';
import type { NodeTouchEvent } from './NodeTouchEvent';
import { Sprite } from './Sprite';
import { stopTweens, tween } from './tween';

const PRESSED_SIZE = 0.93;
const DISABLED_SHADE = 0xe2dce0;

/**
 * Makes a node a button, whatever it shows: it gives under the finger and springs back, and clicks when the finger
 * is lifted on it. A click calls `onClick` and is sent as 'click' to the node's listeners.
 */
export class Button extends Component {
  /** Runs what a finger's press does. The game puts its own in this place, to accompany every press. */
  static press = (react: () => void) => react();

  /** Called with this button. In a copy of the node it stays the same function. */
  onClick?: (button: this) => void;
  /** Tells buttons apart that share a handler. */
  data = '';
  /** Shown by the node's sprite while the button is pressed. */
  pressedPicture = '';
  private isInteractable = true;
  private wantedSize = 1;
  private restingPicture = '';

  onLoad() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
    if (!this.interactable) this.showShade();
  }

  /** Otherwise the button is shaded and takes touches without effect. */
  get interactable() {
    return this.isInteractable;
  }
  set interactable(value: boolean) {
    if (value === this.isInteractable) return;
    this.isInteractable = value;
    if (this.node) this.showShade();
  }

  /** How large the button looks at the moment, 1 at rest. Leaves the node's own scale to the game. */
  get squeeze() {
    return this.node.squeeze;
  }
  set squeeze(value: number) {
    this.node.squeeze = value;
  }

  /** Does what a tap does. */
  click() {
    this.onClick?.(this);
    this.node.events.emit('click', this);
  }

  // A button in a button, a list or a room is pressed alone: its parents do not hear the finger.

  private onTouchStart(event: NodeTouchEvent) {
    event.stop();
    if (this.interactable) this.squeezeTo(PRESSED_SIZE);
  }

  private onTouchMove(event: NodeTouchEvent) {
    event.stop();
    if (this.interactable) this.squeezeTo(isOver(this.node, event.finger) ? PRESSED_SIZE : 1);
  }

  private onTouchEnd(event: NodeTouchEvent) {
    event.stop();
    this.squeezeTo(1);
    if (this.interactable) Button.press(() => this.click());
  }

  private onTouchCancel(event: NodeTouchEvent) {
    event.stop();
    this.squeezeTo(1);
  }

  private squeezeTo(size: number) {
    if (size === this.wantedSize) return;
    this.wantedSize = size;
    stopTweens(this);
    tween<Button>(this)
      .to(size < 1 ? 0.08 : 0.3, { squeeze: size }, size < 1 ? 'quadOut' : 'backOut')
      .start();
    this.showPressed(size < 1);
  }

  private showPressed(isPressed: boolean) {
    const sprite = this.getComponent(Sprite);
    if (!sprite || !this.pressedPicture) return;
    if (isPressed) this.restingPicture = sprite.picture;
    // The game may have given the button a new picture meanwhile.
    else if (sprite.picture !== this.pressedPicture) return;
    sprite.picture = isPressed ? this.pressedPicture : this.restingPicture;
  }

  private showShade() {
    for (const node of this.node.walk()) {
      const sprite = node.getComponent(Sprite);
      if (sprite) sprite.grey = this.isInteractable ? 0 : 0.9;
    }
    // PixiJS hands this tint down to everything on the button, beside the nodes' own colours.
    this.node.container.tint = this.isInteractable ? 0xffffff : DISABLED_SHADE;
  }
}
