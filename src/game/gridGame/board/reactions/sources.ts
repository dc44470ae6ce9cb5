import { type Node, tween } from '../../../../engine';
import type { Blow } from './Blow';
import { bubbles, shards, sparkles } from './bits';

const grow = (what: Node, wait = 0) => {
  what.scale = 0;
  tween(what).wait(wait).to(0.3, { scale: 1 }, 'backOut').start();
};

/** Items that never run dry. */
export const sources = {
  /** A rose: first the bud, then the bloom, which is picked. */
  23(blow: Blow) {
    blow.squash();
    if (blow.left) {
      blow.look('grid23_1');
      return blow.strew(sparkles(5, 50), { x: 0, y: 40 });
    }
    blow.sound();
    blow.look('grid23_2');
    const { thing } = blow;
    tween(thing)
      .wait(0.35)
      .call(() => blow.look('grid23_0'))
      .start();
    blow.strew(sparkles(8, 70), { x: 0, y: 45 });
    blow.give({ wait: 0.35, y: 55, scale: 0.6 });
  },

  /** A shell lets its pearl go and makes another. */
  24(blow: Blow) {
    blow.sound();
    blow.squash(30);
    blow.give({ scale: 0.52, y: -3 });
    grow(blow.layer('piece'), 0.55);
  },

  /** A press on the pump gives a drop of lotion. */
  26(blow: Blow) {
    blow.sound();
    blow.squash();
    blow.give({ file: 'block26_2', wait: 0.1, x: -16, y: 18, scale: 0.3 });
    blow.strew(bubbles([0xffc4e3, 0xffffff], 4), { x: -16, y: 18 });
  },

  /** A camera flashes, and the photo comes out. */
  27(blow: Blow) {
    blow.sound();
    blow.squash();
    blow.strew(
      { pictures: ['bit_glow'], burst: 1, life: 0.35, size: 0.8, endSize: 2.2, isGlowing: true },
      { x: 0, y: 0 },
    );
    blow.give({ wait: 0.1, y: 18, scale: 0.45, rise: 80 });
  },

  /** A chrysalis opens, and the third time a butterfly leaves it. */
  28(blow: Blow) {
    const { thing, left } = blow;
    blow.sound();
    tween(thing)
      .to(0.1, { angle: 16 }, 'quadOut')
      .to(0.16, { angle: -12 }, 'sineInOut')
      .to(0.14, { angle: 7 }, 'sineInOut')
      .to(0.12, { angle: 0 }, 'sineInOut')
      .start();
    if (left) return blow.look(`grid28_${4 - left}`);
    blow.strew(shards([0xd9d24f, 0x8fcb4c], 6));
    blow.strew(sparkles(8));
    grow(blow.layer('look'), 0.2);
    const butterfly = blow.give({ scale: 0.4, rise: 110, seconds: 0.7 });
    const flap = tween(butterfly).to(0.09, { scaleX: 0.45 }).to(0.09, { scaleX: 1 });
    tween(butterfly).repeat(4, flap).start();
  },
};
