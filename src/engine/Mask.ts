import { type Container, Graphics } from 'pixi.js';
import { frameToShow } from './bundles';
import type { Frame } from './Frame';
import { PlainView } from './pictureViews';
import { Renderer } from './Renderer';

/** Shows only what lies on the node's area, or on the opaque parts of a picture. */
export class Mask extends Renderer {
  #look = { radius: 0, picture: '' };

  /** Of the area's corners. */
  get radius() {
    return this.#look.radius;
  }
  set radius(radius: number) {
    this.#look.radius = radius;
    this.redraw();
  }
  /** Stretched over the node's area. Much slower to draw than a plain area. */
  get picture() {
    return this.#look.picture;
  }
  set picture(picture: string) {
    this.#look.picture = picture;
    this.redraw();
  }

  override copyLook(original: this) {
    this.#look = { ...original.#look };
    this.redraw();
  }

  override onLoad() {
    this.redraw();
  }

  protected override draw() {
    const frame = this.node.isLive ? frameToShow(this.#look.picture) : undefined;
    const view = frame ? this.#drawPicture(frame) : this.#drawArea();
    if (view !== this.view) this.#use(undefined);
    this.show(view);
    this.#use(this.enabled ? view : undefined);
  }

  #drawPicture(frame: Frame) {
    const view = this.view instanceof PlainView ? this.view : new PlainView();
    view.fill(frame, this.node);
    return view;
  }

  #drawArea() {
    const { width, height, anchorX, anchorY } = this.node;
    const view = this.view instanceof Graphics ? this.view : new Graphics();
    return view
      .clear()
      .roundRect(-anchorX * width, (anchorY - 1) * height, width, height, this.#look.radius)
      .fill(0xffffff);
  }

  #use(mask: Container | undefined) {
    const { node } = this;
    node.clips = !!mask;
    if (mask) node.container.setMask({ mask, channel: 'alpha' });
    else node.container.mask = null;
  }
}
