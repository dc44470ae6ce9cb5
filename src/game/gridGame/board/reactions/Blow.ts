import { AudioManager, type SoundName } from '../../../../common/AudioManager';
import {
  component,
  type Node,
  node,
  type ParticleEffect,
  Particles,
  type Point,
  Sprite,
  tween,
} from '../../../../engine';
import type { GridGame } from '../../GridGame';
import type { Hit } from '../../rules/Field';
import type { GridItem } from '../GridItem';

/** What an item gives, from the item's middle on. */
interface Gift {
  file?: string;
  x?: number;
  y?: number;
  /** How large it is in the item, and when it flies off. */
  scale?: number;
  grown?: number;
  /** Seconds until it comes out and until it leaves; how far and how long it rises. */
  wait?: number;
  stay?: number;
  rise?: number;
  seconds?: number;
}

/** One hit on an item, with what reactions are made of. */
export class Blow {
  constructor(
    readonly game: GridGame,
    readonly view: GridItem,
    readonly hit: Hit,
    /** Of the block that has cleared it. */
    readonly colour?: number,
  ) {}

  get left() {
    return this.hit.left;
  }

  /** What stands on the item's pad; its origin is its foot. */
  get thing(): Node {
    return this.view.content!.find('thing')!;
  }

  layer(name: string): Node {
    return this.thing.find(name)!;
  }

  /** Changes the picture of the thing. */
  look(picture: string) {
    this.layer('look').getComponent(Sprite)!.picture = picture;
  }

  sound(name = `block${this.hit.id}` as SoundName) {
    AudioManager.Instance.playSound(name);
  }

  /** The thing gives under the hit and hops. */
  squash(hop = 0) {
    const { thing } = this;
    const { y } = thing;
    tween(thing)
      .to(0.08, { scaleX: 1.18, scaleY: 0.78 }, 'quadOut')
      .to(0.14, { scaleX: 0.9, scaleY: 1.14, y: y + hop }, 'quadOut')
      .to(0.12, { scaleX: 1, scaleY: 1, y }, 'quadIn')
      .to(0.06, { scaleX: 1.08, scaleY: 0.92 }, 'quadOut')
      .to(0.1, { scaleX: 1, scaleY: 1 }, 'quadInOut')
      .start();
  }

  /** Strews particles over the board. */
  strew(effect: ParticleEffect, { x, y }: Point = { x: 0, y: 0 }) {
    const place = this.view.node;
    this.game.effects.add(
      node('bits', { x: place.x + x, y: place.y + y }, component(Particles, { effect, removesNode: true })),
    );
  }

  /** Something comes out of the item, rises and flies to the targets. */
  give({ file, x = 0, y = 0, scale = 0.6, grown = 1.1, wait = 0, stay = 0, rise = 90, seconds = 0.4 }: Gift = {}) {
    const { game, hit } = this;
    const place = this.view.node;
    const release = game.hold();
    const look = component(Sprite, { picture: file ?? `aim_block${hit.id}` });
    const gift = game.effects.add(node('gift', { x: place.x + x, y: place.y + y, scale: wait ? 0 : scale }, look));
    tween(gift)
      .wait(wait)
      .call(() => {
        gift.scale = scale;
      })
      .wait(stay)
      .to(seconds, { scale: grown, y: gift.y + rise }, 'backOut')
      .call(() => {
        game.getTarget(gift, hit.id);
        release();
      })
      .start();
    return gift;
  }

  /** The item leaves its cells: its pad shrinks, and after so many seconds nothing is left of it. */
  leave(seconds = 0.5) {
    const { node, content } = this.view;
    const pad = content?.find('pad');
    if (pad) tween(pad).to(0.25, { scale: 0 }, 'quadIn').start();
    tween(node)
      .wait(seconds)
      .call(() => node.destroy())
      .start();
  }
}
