import { Component } from './Component';
import { EventBus } from './EventBus';
import { Track } from './keys';
import type { Node } from './Node';
import { Sprite } from './Sprite';
import type { Key } from './skeletonData';
import { warnOnce } from './warn';

/** A movement of several nodes, written as data. */
export interface Clip {
  /** Seconds. */
  duration: number;
  isLooping?: boolean;
  /** What moves, by the path from the animated node; "" is that node itself. */
  nodes: Record<string, ClipTracks>;
}

export type ClipTracks = Partial<
  Record<'x' | 'y' | 'angle' | 'scale' | 'scaleX' | 'scaleY' | 'opacity' | 'width' | 'height', Key[]>
> & {
  /** Pictures that the node's sprite shows one after the other. */
  pictures?: [time: number, picture: string][];
};

/** What a clip does with one node, ready to be played. */
interface Part {
  path: string;
  tracks: { property: 'x'; track: Track }[];
  pictures: ClipTracks['pictures'];
}

/** Plays clips by their names. Its `events` send "finished" at the end of a clip that does not loop. */
export class Animation extends Component {
  clips: Record<string, Clip> = {};
  /** Played from the beginning, if set. */
  first = '';

  #events = new EventBus<{ finished: [] }>();
  #clip?: Clip;
  #parts: Part[] = [];
  #time = 0;

  get events() {
    return this.#events;
  }

  /** Starts a clip from its beginning, in the place of the one before. */
  play(name: string) {
    this.#clip = this.clips[name];
    this.#time = 0;
    if (!this.#clip) return warnOnce(`${this.node.name} has no clip "${name}"`);
    this.#parts = Object.entries(this.#clip.nodes).map(([path, { pictures, ...tracks }]) => ({
      path,
      tracks: Object.entries(tracks).map(([property, keys]) => ({ property: property as 'x', track: new Track(keys) })),
      pictures,
    }));
    this.#pose();
  }

  /** Stays in the present pose. */
  stop() {
    this.#clip = undefined;
  }

  override onLoad() {
    if (this.first && !this.#clip) this.play(this.first);
  }

  override update(seconds: number) {
    const clip = this.#clip;
    if (!clip) return;
    this.#time += seconds;
    const isEnd = this.#time >= clip.duration;
    if (isEnd && clip.isLooping) this.#time %= clip.duration;
    this.#pose();
    if (!isEnd || clip.isLooping) return;
    this.#clip = undefined;
    this.#events.emit('finished');
  }

  #pose() {
    for (const { path, tracks, pictures } of this.#parts) {
      const node = path ? this.node.find(path) : this.node;
      if (!node) {
        warnOnce(`${this.node.name} has no "${path}" to animate`);
        continue;
      }
      for (const { property, track } of tracks) node[property] = track.at(this.#time);
      if (pictures) this.#turnPages(node, pictures);
    }
  }

  #turnPages(node: Node, pictures: [number, string][]) {
    const [, picture] = pictures.findLast(([time]) => time <= this.#time) ?? pictures[0];
    const sprite = node.getComponent(Sprite);
    if (sprite && sprite.picture !== picture) sprite.picture = picture;
  }
}
