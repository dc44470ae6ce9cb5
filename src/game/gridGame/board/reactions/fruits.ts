import { tween } from '../../../../engine';
import type { Blow } from './Blow';
import { dust, ring, shards, sparkles, thrown } from './bits';

/** Bitten off with a crunch: the fruit jumps, juice splashes. */
const bite = (juice: number[]) => (blow: Blow) => {
  const { thing } = blow;
  blow.sound('block16');
  tween(thing)
    .to(0.08, { scaleX: 1.2, scaleY: 0.75 }, 'quadOut')
    .call(() => {
      blow.strew(thrown(['bit_dot'], 9, juice));
      blow.strew(thrown(['bit_leaf'], 2));
    })
    .to(0.2, { scaleX: 1, scaleY: 1.1, y: thing.y + 55, angle: 20 }, 'quadOut')
    .to(0.22, { scale: 0, y: thing.y + 40, angle: 60 }, 'quadIn')
    .start();
  blow.leave();
};

/** What goes at once, and the chest that may hide a prop. */
export const fruits = {
  /** An old flower pot breaks. */
  11(blow: Blow) {
    const { thing } = blow;
    blow.sound();
    tween(thing)
      .to(0.06, { scaleX: 1.2, scaleY: 0.85 }, 'quadOut')
      .call(() => {
        thing.active = false;
        blow.strew(dust);
        blow.strew(shards([0xe0703c, 0xb94f28, 0xf29a62]));
        blow.strew(thrown(['bit_leaf'], 3, [0xb7a45e]));
      })
      .start();
    blow.leave();
  },

  /** A balloon swells and pops. */
  13(blow: Blow) {
    const { thing } = blow;
    tween(thing)
      .to(0.09, { scale: 1.35 }, 'quadOut')
      .call(() => {
        thing.active = false;
        blow.sound();
        blow.strew(ring(0xffffff, 1.2));
        blow.strew(shards([0xff7fa6, 0xffb3cc, 0xf9577c], 8));
      })
      .start();
    blow.leave();
  },

  15: bite([0xd8dc3e, 0xf3f5a8]),
  16: bite([0xf2364f, 0xffd9a0]),

  /** A tool chest opens a little more with each blow. At last it leaves a prop behind. */
  18(blow: Blow) {
    const { thing, left, hit } = blow;
    blow.sound();
    blow.look(left ? `block18_${5 - left}` : 'block18_4');
    if (left) {
      blow.strew(sparkles(4 + 2 * (4 - left), 110));
      tween(thing)
        .to(0.1, { scale: 1.2 }, 'quadOut')
        .to(0.12, { scale: 0.9 }, 'quadInOut')
        .to(0.13, { scale: 1 })
        .start();
      return;
    }
    blow.strew(shards([0xf2364f, 0xff8a7a, 0xffc53d], 14));
    blow.strew(sparkles(14, 130));
    tween(thing)
      .to(0.3, { scale: 1.5, opacity: 0 }, 'quadOut')
      .call(() => hit.found && showProp(blow))
      .start();
    blow.leave();
  },
};

/** The prop comes out of the chest's middle, unless it has been set off by now. */
function showProp({ game, view, hit: { found } }: Blow) {
  if (game.round.field.gridItems[found!.coord] !== found) return;
  const prop = game.viewOf(found!).node;
  const { x, y } = prop;
  prop.setPosition(view.node.x, view.node.y);
  tween(prop).to(0.25, { x, y }, 'backOut').start();
}
