import { type Node, tween } from '../../../../engine';
import type { Blow } from './Blow';
import { bubbles, ring, shards, sparkles } from './bits';

const PAPER = [0xe9d2a6, 0xfff3d9, 0xb98254];
const SUDS = [0xffffff, 0xd8efff, 0xffc4e3];

/** A sheet comes off the wall and sails down over the board. */
function peel({ game, view }: Blow, sheet: Node, angle: number) {
  const { x, y } = view.node;
  game.effects.add(sheet).setPosition(x, y);
  sheet.active = true;
  tween(sheet)
    .to(0.12, { scale: 1.15, angle: angle / 3, y: y + 14 }, 'quadOut')
    .to(0.35, { y: y - 70, angle, opacity: 0 }, 'quadIn')
    .call(() => sheet.destroy())
    .start();
}

/** What hides a block, which then shines for a moment. */
export const covers = {
  /** Old wallpaper, two sheets. */
  12(blow: Blow) {
    const paper = blow.view.content!;
    const [under, over] = [paper.find('2')!, paper.find('1')!];
    blow.sound();
    blow.strew(shards(PAPER, 6));
    under.active = true;
    if (blow.left > 1) return peel(blow, over, 24);
    peel(blow, under, -24);
    paper.destroy();
    blow.view.land();
  },

  /** Suds. The block below no longer lies over its neighbours. */
  14(blow: Blow) {
    const { game, view } = blow;
    const suds = view.content!;
    blow.sound();
    blow.strew(bubbles(SUDS));
    blow.strew(ring(0xffffff));
    blow.strew(sparkles(5));
    game.items.add(view.node);
    game.effects.add(suds).setPosition(view.node.x, view.node.y);
    tween(suds)
      .to(0.22, { scale: 1.35, opacity: 0 }, 'quadOut')
      .call(() => suds.destroy())
      .start();
    view.land();
  },
};
