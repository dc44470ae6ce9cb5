import { Container, Matrix } from 'pixi.js';
import { findFrame, frameToShow } from './bundles';
import type { Frame } from './Frame';
import type { Point } from './geometry';
import type { Track } from './keys';
import { LimpView } from './LimpView';
import type { Node } from './Node';
import { BentView, BoneView } from './pictureViews';
import { type Motion, type Placed, Rig } from './poses';
import { Renderer } from './Renderer';
import type { SkeletonData, SlotData } from './skeletonData';
import { guarded } from './system';
import { warnOnce } from './warn';

/** What one figure wears in a slot. */
interface Slot {
  view: BoneView | BentView | LimpView;
  bone: number;
  /** Opacity while no animation moves it. */
  opacity: number;
  frame?: Frame;
  /** The resting picture, as long as its bundle was not loaded and nothing else was put on. */
  awaited?: string;
  /** Pictures that come or go over the slot's own, with their share of its opacity. */
  passing?: Map<Frame, { view: BoneView; share: number }>;
}

/** Seconds in which a new animation takes over from the pose before. */
const TAKE_OVER = 0.12;

/**
 * A figure of pictures on bones. What it wears is its own: other figures of the same skeleton keep their clothes.
 * Names that the skeleton does not have are told once and change nothing.
 */
export class Skeleton extends Renderer {
  /** Played in a loop from the beginning. */
  idle = 'None';
  /** Nodes that move as if they were drawn on a bone. Their own 0,0 is that of the drawing. To be set by the scene. */
  followers: Record<string, Node> = {};

  #rig?: Rig;
  #slots = new Map<string, Slot>();
  /** Those that can be seen: a frame goes only through them. Found anew after one was shown or hidden. */
  #shown?: Slot[];
  #limp: LimpView[] = [];
  /** Those with passing pictures. */
  readonly #changing = new Set<Slot>();
  #placed: Placed = { pose: new Float32Array(), matrices: [], hasMoved: [] };
  #pose = new Float32Array();
  #poseBefore?: Float32Array;
  #motion?: Motion;
  #held: readonly (readonly [index: number, value: number])[] = [];
  /** The animation that the slots' opacity belongs to, and the pictures that it fades. */
  #fading?: Motion;
  #faded: { view: Slot['view']; track: Track }[] = [];
  #time = 0;
  #played = 0;
  #isLooping = false;
  #isOver = false;
  #isStale = true;
  #listener = { name: '', callback: undefined as (() => void) | undefined };

  get data(): SkeletonData | undefined {
    return this.#rig?.data;
  }
  set data(data: SkeletonData | undefined) {
    this.#rig = data && Rig.of(data);
    this.#motion = undefined;
    this.#fading = undefined;
    this.#faded = [];
    this.#slots.clear();
    this.#changing.clear();
    this.redraw();
  }

  /**
   * Starts an animation in the place of the one before. The callback is called at its end, or after each loop,
   * until `play` is called again. "None" is the resting pose.
   */
  play(name: string, isLooping = false, callback?: () => void) {
    this.#listener = { name, callback };
    const motion = this.#rig?.motions.get(name);
    if (!motion) return warnOnce(`${this.data?.name} has no animation "${name}"`);
    this.#poseBefore = this.#motion && this.#pose.slice();
    this.#motion = motion;
    this.#time = 0;
    this.#played = 0;
    this.#isLooping = isLooping;
    this.#isOver = false;
  }

  /** From the next animation on these bones, and all that hangs on them, stay as in "None". */
  hold(bones: readonly string[]) {
    this.#held = this.#rig?.restingOf(bones) ?? [];
  }

  /** The name of the animation that plays. */
  get movement() {
    return this.#motion?.name;
  }

  /** Puts a picture into a slot, in the slot's colour. Without a picture the slot is hidden. */
  setPicture(name: string, frame: Frame | undefined) {
    const slot = this.#slot(name);
    if (!slot) return;
    slot.awaited = undefined;
    if (frame && frame !== slot.frame) {
      slot.frame = frame;
      slot.view.setFrame(frame);
    }
    this.#setShown(slot, !!frame);
  }

  /** The picture that a slot shows. */
  getPicture(name: string) {
    const slot = this.#slots.get(name);
    return slot?.view.visible ? slot.frame : undefined;
  }

  /** Dyes a slot; white gives it back its own colours. */
  setColour(name: string, colour: number) {
    const slot = this.#slot(name);
    if (slot) slot.view.tint = colour;
  }

  getColour(name: string) {
    return this.#slot(name)?.view.tint ?? 0xffffff;
  }

  /** Scales a slot's picture about a point of it, given in shares of its size from the lower left corner. */
  scalePicture(name: string, scale: Point, anchor: Point) {
    const slot = this.#slot(name);
    if (slot?.frame && slot.view instanceof BoneView) slot.view.stretch(slot.frame, scale, anchor);
  }

  showSlot(name: string) {
    const slot = this.#slot(name);
    if (slot?.frame) this.#setShown(slot, true);
  }

  hideSlot(name: string) {
    const slot = this.#slot(name);
    if (slot) this.#setShown(slot, false);
  }

  /** Shows a picture on top of a slot's own, moved like it, with a share of its opacity; 0 takes it away. */
  blend(name: string, frame: Frame, share: number) {
    const slot = this.#slot(name);
    if (!slot) return;
    slot.passing ??= new Map();
    let layer = slot.passing.get(frame);
    if (!share) {
      layer?.view.destroy();
      slot.passing.delete(frame);
      if (!slot.passing.size) this.#changing.delete(slot);
      return;
    }
    if (!layer) {
      layer = { view: new BoneView(this.#placed.matrices[slot.bone]), share };
      layer.view.setFrame(frame);
      slot.passing.set(frame, layer);
      const figure = slot.view.parent!;
      figure.addChildAt(layer.view, figure.getChildIndex(slot.view) + 1);
    }
    layer.share = share;
    this.#changing.add(slot);
    this.#placePassing(slot);
  }

  override onLoad() {
    for (const slot of this.#slots.values()) if (slot.awaited) this.#rest(slot, frameToShow(slot.awaited));
    if (!this.#motion) this.play(this.idle, true);
    this.#place();
  }

  override update(seconds: number) {
    const motion = this.#motion;
    if (!motion) return;
    this.#time += seconds;
    this.#played += seconds;
    const isEnd = !this.#isOver && this.#time >= motion.duration;
    if (isEnd && this.#isLooping && motion.duration) this.#time %= motion.duration;
    else if (isEnd) this.#isOver = true;
    this.#isStale ||= isEnd || !this.#isOver || !!this.#poseBefore;
    // Nobody sees how a hidden figure moves.
    if (this.node.isSeen) {
      if (this.#isStale) this.#place();
      // It goes on when the body has come to rest.
      for (const view of this.#limp) view.swing(seconds);
    }
    const { name, callback } = this.#listener;
    if (isEnd && callback && name === motion.name) guarded(callback);
  }

  /** The copy wears and does what the original does. Who waits for the original's animation waits for that alone. */
  override copyLook(original: this) {
    this.data = original.data;
    for (const [name, slot] of this.#slots) {
      const worn = original.#slots.get(name)!;
      slot.awaited = worn.awaited;
      slot.frame = worn.frame;
      if (worn.frame) slot.view.setFrame(worn.frame);
      slot.view.tint = worn.view.tint;
      this.#setShown(slot, worn.view.visible);
    }
    this.#motion = original.#motion;
    this.#time = original.#time;
    this.#isLooping = original.#isLooping;
    this.#isOver = original.#isOver;
    this.#place();
  }

  protected override draw() {
    if (!this.#rig) return this.show(undefined);
    if (this.#slots.size) return;
    const figure = new Container();
    const { data, restingPose } = this.#rig;
    this.#pose = restingPose.slice();
    this.#placed = {
      pose: restingPose.slice(),
      matrices: data.bones.map(() => new Matrix()),
      hasMoved: data.bones.map(() => false),
    };
    for (const { name, bone, picture, opacity = 1, bends } of data.slots) {
      const index = this.#rig.boneIndex(bone);
      const matrix = this.#placed.matrices[index];
      const { limpBelow } = data.bones[index];
      const hanging = limpBelow === undefined ? new BoneView(matrix) : new LimpView(matrix, limpBelow);
      const view = bends ? this.#bentView(bends) : hanging;
      const slot: Slot = { view, bone: index, opacity, awaited: picture };
      slot.view.alpha = opacity;
      this.#slots.set(name, slot);
      figure.addChild(slot.view);
      this.#rest(slot, picture ? findFrame(picture) : undefined);
    }
    this.show(figure);
  }

  #bentView(bends: NonNullable<SlotData['bends']>) {
    const { matrices } = this.#placed;
    return new BentView((x, y) =>
      Object.entries(bends(x, y)).map(([bone, share]) => [matrices[this.#rig!.boneIndex(bone)], share] as const),
    );
  }

  #slot(name: string) {
    const slot = this.#slots.get(name);
    if (!slot) warnOnce(`${this.data?.name} has no slot "${name}"`);
    return slot;
  }

  #setShown(slot: Slot, isShown: boolean) {
    slot.view.visible = isShown;
    this.#shown = undefined;
  }

  /** Puts on the picture that the skeleton begins with. */
  #rest(slot: Slot, frame: Frame | undefined) {
    this.#setShown(slot, !!frame);
    if (!frame) return;
    slot.awaited = undefined;
    slot.frame = frame;
    slot.view.setFrame(frame);
  }

  /** Moves the pictures and followers to where they are now. */
  #place() {
    if (!this.#rig) return;
    this.#isStale = false;
    this.#takePose(this.#rig);
    const { matrices, hasMoved } = this.#placed;
    this.#rig.place(this.#pose, this.#placed);
    if (!this.#shown) {
      this.#shown = [...this.#slots.values()].filter(({ view }) => view.visible);
      this.#limp = this.#shown.map(({ view }) => view).filter((view) => view instanceof LimpView);
    }
    for (const { view, bone } of this.#shown) if (hasMoved[bone] || view instanceof BentView) view.follow();
    this.#fade();
    for (const slot of this.#changing) this.#placePassing(slot);
    for (const bone in this.followers) {
      const node = this.followers[bone];
      const matrix = matrices[this.#rig.boneIndex(bone)];
      if (matrix) node.container.setFromMatrix(matrix);
      else warnOnce(`${this.data?.name} has no bone "${bone}"`);
    }
  }

  /** Slots that the animation doesn't fade have their own opacity. */
  #fade() {
    const motion = this.#motion;
    if (motion !== this.#fading) {
      for (const { view, opacity } of this.#slots.values()) view.alpha = opacity;
      this.#faded = (motion?.slots ?? []).map(({ name, track }) => ({ view: this.#slots.get(name)!.view, track }));
      this.#fading = motion;
    }
    for (const { view, track } of this.#faded) view.alpha = track.at(this.#time);
  }

  #placePassing({ view: own, passing }: Slot) {
    for (const { view, share } of passing!.values()) {
      view.follow();
      view.alpha = own.alpha * share;
      view.tint = own.tint;
    }
  }

  #takePose({ restingPose }: Rig) {
    const pose = this.#pose;
    pose.set(restingPose);
    if (this.#motion) for (const { index, track } of this.#motion.bones) pose[index] = track.at(this.#time);
    for (const [index, value] of this.#held) pose[index] = value;
    const before = this.#poseBefore;
    if (!before) return;
    const share = this.#played / TAKE_OVER;
    if (share >= 1) this.#poseBefore = undefined;
    else for (let i = 0; i < pose.length; i++) pose[i] = before[i] + (pose[i] - before[i]) * share;
  }
}
