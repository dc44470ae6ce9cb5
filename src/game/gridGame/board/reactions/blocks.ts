import { type ParticleEffect, tween } from '../../../../engine';
import { FlashGrid } from '../FlashGrid';
import { blockColours } from '../GridItem';
import type { Blow } from './Blow';

const STONE = 0x9d95ad;

/** A clear throws the splinters of up to 81 blocks, so they share one effect. */
export const splinters: ParticleEffect = {
  pictures: ['tx2'],
  life: [0.7, 1],
  area: [60, 60],
  speed: [60, 220],
  gravity: 900,
  size: [0.4, 0.6],
  endSize: 0.3,
  spin: [-700, -300],
  fadeOut: 0.25,
};

function burst({ game, view, hit: { id }, colour = id > 5 && id <= 10 ? id - 5 : id }: Blow) {
  const { node } = view;
  view.getComponent(FlashGrid)?.flash(0.5);
  game.splinters.scatter(node, 5, [blockColours[colour] ?? STONE]);
  tween(node)
    .to(0.5, { scale: 0, angle: -180 }, 'quadIn')
    .call(() => node.destroy())
    .start();
}

/** What a block has carried leaves it, if the level asks for it. */
function release(blow: Blow) {
  const { game, view, hit, colour = hit.id - 5 } = blow;
  burst(blow);
  if (!game.round.goal.targets?.[hit.id]) return;
  view.sprite!.picture = `block${colour}`;
  blow.give({ rise: 40 });
}

export const blocks = {
  ...Object.fromEntries([0, 1, 2, 3, 4, 5, 17].map((id) => [id, burst])),
  ...Object.fromEntries([6, 7, 8, 9, 10].map((id) => [id, release])),
};
