import type { Matrix } from 'pixi.js';
import { Track } from './keys';
import type { AnimationData, BoneChannel, SkeletonData } from './skeletonData';

const CHANNELS: BoneChannel[] = ['x', 'y', 'angle', 'scaleX', 'scaleY'];
const RESTING = [0, 0, 0, 1, 1];

/** An animation with its names looked up. */
export interface Motion {
  name: string;
  duration: number;
  /** Places in the pose and what moves there. */
  bones: { index: number; track: Track }[];
  slots: { name: string; track: Track }[];
}

/** Where a figure's bones are. */
export interface Placed {
  /** The pose that they are in. */
  pose: Float32Array;
  matrices: Matrix[];
  /** Which of them were moved by the last change of the pose. */
  hasMoved: boolean[];
}

/** A skeleton's data made ready for its figures, which share it. */
export class Rig {
  private static readonly known = new WeakMap<SkeletonData, Rig>();
  private readonly indices = new Map<string, number>();
  readonly parents: number[];
  /** Each bone's turning point, side by side. */
  private readonly joints: Float32Array;
  readonly restingPose: Float32Array;
  readonly motions = new Map<string, Motion>();

  static of(data: SkeletonData) {
    let rig = Rig.known.get(data);
    if (!rig) {
      rig = new Rig(data);
      Rig.known.set(data, rig);
    }
    return rig;
  }

  private constructor(readonly data: SkeletonData) {
    for (const [i, { name }] of data.bones.entries()) this.indices.set(name, i);
    this.parents = data.bones.map(({ parent }) => this.boneIndex(parent));
    this.joints = Float32Array.from(data.bones.flatMap(({ x, y }) => [x, y]));
    this.restingPose = Float32Array.from(data.bones.flatMap(() => RESTING));
    for (const [name, animation] of Object.entries(data.animations))
      this.motions.set(name, this.prepare(name, animation));
    if (!this.motions.has('None')) this.motions.set('None', { name: 'None', duration: 0, bones: [], slots: [] });
  }

  boneIndex(name: string | undefined) {
    return this.indices.get(name ?? '') ?? -1;
  }

  /** Where "None" has these bones and all that hangs on them: places in the pose and their values. */
  restingOf(bones: readonly string[]) {
    const pose = this.restingPose.slice();
    for (const { index, track } of this.motions.get('None')!.bones) pose[index] = track.at(0);
    const hangs = (bone: number): boolean =>
      bone >= 0 && (bones.includes(this.data.bones[bone].name) || hangs(this.parents[bone]));
    return [...pose.entries()].filter(([index]) => hangs(Math.floor(index / CHANNELS.length)));
  }

  private prepare(name: string, { duration, bones, slots = {} }: AnimationData): Motion {
    const tracks = Object.entries(bones).flatMap(([bone, channels]) =>
      Object.entries(channels).map(([channel, keys]) => ({
        index: this.boneIndex(bone) * CHANNELS.length + CHANNELS.indexOf(channel as BoneChannel),
        keys,
      })),
    );
    const hasSlot = (slot: string) => this.data.slots.some((each) => each.name === slot);
    return {
      name,
      duration,
      bones: tracks
        .filter(({ index, keys }) => index >= 0 && keys.length)
        .map(({ index, keys }) => ({ index, track: new Track(keys) })),
      slots: Object.entries(slots)
        .filter(([name, keys]) => hasSlot(name) && keys.length)
        .map(([name, keys]) => ({ name, track: new Track(keys) })),
    };
  }

  /** Works out how the bones move the drawing, from the pose's distances to rest; only for those that have moved. */
  place(pose: Float32Array, placed: Placed) {
    const { matrices, hasMoved, pose: before } = placed;
    const { joints, parents } = this;
    for (let i = 0; i < matrices.length; i++) {
      const at = i * CHANNELS.length;
      const parent = parents[i];
      let isMoving = parent >= 0 && hasMoved[parent];
      for (let channel = at; !isMoving && channel < at + CHANNELS.length; channel++)
        isMoving = before[channel] !== pose[channel];
      hasMoved[i] = isMoving;
      if (!isMoving) continue;
      const [x, y] = [joints[2 * i], joints[2 * i + 1]];
      const turn = (-pose[at + 2] * Math.PI) / 180;
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      const [a, b] = [cos * pose[at + 3], sin * pose[at + 3]];
      const [c, d] = [-sin * pose[at + 4], cos * pose[at + 4]];
      // Turns and scales about the bone's turning point.
      const [tx, ty] = [x + pose[at] - a * x - c * y, y - pose[at + 1] - b * x - d * y];
      const matrix = matrices[i].set(a, b, c, d, tx, ty);
      if (parent >= 0) matrix.prepend(matrices[parent]);
    }
    placed.pose.set(pose);
  }
}
