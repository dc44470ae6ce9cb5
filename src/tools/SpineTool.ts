import { type Frame, type Point, type Skeleton, system } from '../engine';

/** A colour by hue, saturation and brightness, each from 0 to 1. */
export class HsvColor {
  constructor(
    readonly h: number,
    readonly s: number,
    readonly v: number,
    readonly a = 255,
  ) {}
}

/** Changes what a figure wears. What a skeleton does not have is passed over. */
export class SpineTool {
  /** Puts on a picture; the slot keeps its dye. Without a picture it is hidden. */
  static changeSlot(skeleton: Skeleton, slot: string, picture?: Frame) {
    skeleton.setPicture(slot, picture);
  }

  /** Dyes a slot; white takes the dye away. */
  static changeSlotColor(skeleton: Skeleton, slot: string, colour: number) {
    skeleton.setColour(slot, colour);
  }

  static changeSlotHue(skeleton: Skeleton, slot: string, { h, s, v }: HsvColor) {
    const channel = (shift: number) => {
      const place = (shift + h * 6) % 6;
      return Math.round(255 * (v - v * s * Math.max(0, Math.min(place, 4 - place, 1))));
    };
    skeleton.setColour(slot, (channel(5) << 16) | (channel(3) << 8) | channel(1));
  }

  static hideSlot(skeleton: Skeleton, slot: string) {
    skeleton.hideSlot(slot);
  }

  static showSlot(skeleton: Skeleton, slot: string) {
    skeleton.showSlot(slot);
  }

  /** Starts an animation. The callback runs at its end, or after every round, until the next call. */
  static playAnim(skeleton: Skeleton, name: string, isLooping = false, onDone?: () => void) {
    skeleton.play(name, isLooping, onDone);
  }

  /** Scales what a slot shows about a point of the picture, given in shares of its size from the lower left corner. */
  static changeAttScaler(skeleton: Skeleton, slot: string, scale: Point, anchor: Point) {
    skeleton.scalePicture(slot, scale, anchor);
  }

  /** Gives a figure a skeleton of its own. It keeps its clothes and begins its movement anew. */
  static copySkeletonData(skeleton: Skeleton) {
    const { data, movement } = skeleton;
    if (!data) return;
    const worn = data.slots.map(({ name }) => {
      const isShown = !!skeleton.getPicture(name);
      // A hidden slot keeps its picture, too.
      skeleton.showSlot(name);
      return { name, isShown, picture: skeleton.getPicture(name), colour: skeleton.getColour(name) };
    });
    skeleton.data = { ...structuredClone(data), name: `${data.name}${system.now()}_copy` };
    for (const { name, isShown, picture, colour } of worn) {
      skeleton.setPicture(name, picture);
      skeleton.setColour(name, colour);
      if (!isShown) skeleton.hideSlot(name);
    }
    if (movement) skeleton.play(movement, true);
  }
}
