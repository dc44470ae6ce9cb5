import { findFrame, frameToShow } from './bundles';
import { packEffect } from './effects';
import type { Frame } from './Frame';
import { clamp, type Point } from './geometry';
import { PlainView, ShapedView } from './pictureViews';
import { Renderer } from './Renderer';
import { bandShape, fanShape, type Lying, lyingShape, slicedShape, type Triangles } from './shapes';

/**
 * - `simple`: the whole picture.
 * - `sliced`: the corners keep their size, the rest is stretched; for panels and buttons.
 * - `horizontal`, `vertical`, `radial`: the part of the picture between `fillStart` and `fillStart + fillRange`.
 */
export type SpriteKind = 'simple' | 'sliced' | 'horizontal' | 'vertical' | 'radial';

interface Look {
  picture: string;
  kind: SpriteKind;
  stretched: boolean;
  pinned: boolean;
  fillStart: number;
  fillRange: number;
  grey: number;
  flash: number;
  lying?: Lying;
  pushed?: readonly Point[];
}

/** Shows a picture on its node's area. */
export class Sprite extends Renderer {
  #look: Look = {
    picture: '',
    kind: 'simple',
    stretched: false,
    pinned: false,
    fillStart: 0,
    fillRange: 1,
    grey: 0,
    flash: 0,
  };
  #frame?: Frame;

  /** The picture's name. One that no loaded bundle has shows nothing. */
  get picture() {
    return this.#look.picture;
  }
  set picture(picture: string) {
    this.#frame = undefined;
    this.#change({ picture });
  }

  /** The picture itself; for those that no bundle has, such as a photo. */
  get frame(): Frame | undefined {
    return this.#frame;
  }
  set frame(frame: Frame | undefined) {
    this.#frame = frame;
    this.#change({ picture: frame?.name ?? '' });
  }

  get kind() {
    return this.#look.kind;
  }
  set kind(kind: SpriteKind) {
    this.#change({ kind });
  }

  /** Fills the node's area. Otherwise the node takes the picture's size. Sliced pictures always fill it. */
  get stretched() {
    return this.#look.stretched;
  }
  set stretched(stretched: boolean) {
    this.#change({ stretched });
  }

  /** The drawing's own 0,0 lies on the node's, whichever picture is shown: the node takes its anchor from it. */
  get pinned() {
    return this.#look.pinned;
  }
  set pinned(pinned: boolean) {
    this.#change({ pinned });
  }

  /** Where the shown part begins: a share of the width or height, or of the circle (0 is right, 0.25 is the top). */
  get fillStart() {
    return this.#look.fillStart;
  }
  set fillStart(fillStart: number) {
    this.#change({ fillStart });
  }

  /** How far the shown part reaches, at most 1: to the right, upwards, counter-clockwise. Below 0 the other way. */
  get fillRange() {
    return this.#look.fillRange;
  }
  set fillRange(value: number) {
    this.#change({ fillRange: clamp(value, -1, 1) });
  }

  /** The picture lies on the ground, with lines that meet in the distance. For plain pictures. */
  get lying() {
    return this.#look.lying;
  }
  set lying(lying: Lying | undefined) {
    this.#change({ lying });
  }

  /** How far wind or water pushes the picture at equal heights, from its upper edge to the lower. For plain pictures. */
  get pushed() {
    return this.#look.pushed;
  }
  set pushed(pushed: readonly Point[] | undefined) {
    const frame = this.#frame;
    // Wind pushes in every frame, and nothing else of the picture changes.
    if (pushed && this.#look.pushed && frame && this.view instanceof ShapedView) {
      this.#look.pushed = pushed;
      this.view.push(frame.cut.inside, pushed);
    } else this.#change({ pushed });
  }

  /** 0 shows the picture's colours, 1 only its greys. */
  get grey() {
    return this.#look.grey;
  }
  set grey(value: number) {
    this.#look.grey = clamp(value, 0, 1);
    this.#showEffect();
  }

  /** 0 shows the picture's colours, 1 makes it white all over. */
  get flash() {
    return this.#look.flash;
  }
  set flash(value: number) {
    this.#look.flash = clamp(value, 0, 1);
    this.#showEffect();
  }

  /** Blocks flash in every frame, and nothing else of the picture changes. */
  #showEffect() {
    const { view } = this;
    if (view instanceof PlainView || view instanceof ShapedView)
      view.setEffect(packEffect(this.#look.grey, this.#look.flash));
  }

  readonly #redrawLate = () => this.redraw();

  override onLoad() {
    // Its bundle may have been loaded after the node was built.
    if (!this.#frame) this.redraw();
  }

  override copyLook(original: this) {
    this.#frame = original.#frame;
    this.#change(original.#look);
  }

  protected override draw() {
    const { picture, kind, stretched, pinned, grey, flash, lying, pushed } = this.#look;
    this.#frame ??= this.node.isLive ? frameToShow(picture, this.#redrawLate) : findFrame(picture);
    const frame = this.#frame;
    if (!frame) return this.show(undefined);
    const { node } = this;
    if (pinned) Object.assign(node, anchorOf(frame));
    const isSized = stretched || (kind === 'sliced' && node.width > 0);
    if (!isSized && (node.width !== frame.width || node.height !== frame.height)) {
      // The new size draws the picture.
      node.setSize(frame.width, frame.height);
      return;
    }
    const view = kind === 'simple' && !lying && !pushed ? this.#drawPlain(frame) : this.#drawShaped(frame);
    view.setEffect(packEffect(grey, flash));
    this.show(view);
  }

  #change(look: Partial<Look>) {
    Object.assign(this.#look, look);
    this.redraw();
  }

  #drawPlain(frame: Frame) {
    const view = this.view instanceof PlainView ? this.view : new PlainView();
    view.fill(frame, this.node);
    return view;
  }

  #drawShaped(frame: Frame) {
    const { width, height, anchorX, anchorY } = this.node;
    const view = this.view instanceof ShapedView ? this.view : new ShapedView();
    view.texture = frame.drawnTexture;
    const { pushed } = this.#look;
    if (pushed) view.push(frame.cut.inside, pushed);
    else view.setShape(this.#shape(frame));
    if (this.kind === 'sliced') view.scale.set(1);
    else view.scale.set(width / frame.width, height / frame.height);
    view.position.set(-anchorX * width, (anchorY - 1) * height);
    return view;
  }

  #shape(frame: Frame): Triangles {
    const { kind, fillStart, fillRange, lying } = this.#look;
    const drawn = frame.cut.inside;
    if (lying) return lyingShape(frame, lying);
    if (kind === 'sliced') return slicedShape(frame, drawn, frame.slice ?? [0, 0, 0, 0], this.node);
    const from = Math.min(fillStart, fillStart + fillRange);
    const to = Math.max(fillStart, fillStart + fillRange);
    if (kind === 'radial') return fanShape(frame, drawn, from, to);
    return bandShape(frame, drawn, clamp(from, 0, 1), clamp(to, 0, 1), kind === 'vertical');
  }
}

const anchorOf = ({ origin, width, height }: Frame) => ({
  anchorX: origin.x / width,
  anchorY: 1 - origin.y / height,
});
