import { Component, Sprite, stopTweens, tween } from '../../../engine';

/** Where the drink stands in its picture, from below. */
const GROUND = 0.094;
const HEIGHT = 0.57;

/** The drink in a bottle. It sinks behind the bottle's ground. */
export class SodaShader extends Component {
  private surface = 1;
  private sprite!: Sprite;
  private fullY = 0;

  onLoad() {
    this.sprite = this.getComponent(Sprite)!;
    this.sprite.kind = 'vertical';
    this.fullY = this.node.y;
  }

  /** 1 for a full bottle, 0 for an empty one. */
  get Surface() {
    return this.surface;
  }
  set Surface(surface: number) {
    this.surface = surface;
    const depth = (1 - surface) * HEIGHT;
    this.node.y = this.fullY - depth * this.node.height;
    this.sprite.fillStart = GROUND + depth;
    this.sprite.fillRange = 1 - this.sprite.fillStart;
  }

  surfaceToTop() {
    this.flow(1);
  }

  surfaceToBottom() {
    this.flow(0);
  }

  setSurface(surface: number) {
    stopTweens(this);
    this.Surface = surface;
  }

  private flow(Surface: number) {
    stopTweens(this);
    tween<SodaShader>(this).to(0.3, { Surface }, 'sineInOut').start();
  }
}
