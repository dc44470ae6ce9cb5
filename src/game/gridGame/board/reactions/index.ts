import { tween } from '../../../../engine';
import type { GridGame } from '../../GridGame';
import type { Hit } from '../../rules/Field';
import { type GridItem, isBlock } from '../GridItem';
import { Blow } from './Blow';
import { blocks } from './blocks';
import { covers } from './covers';
import { fruits } from './fruits';
import { givers } from './givers';
import { sources } from './sources';

/** What a hit looks and sounds like, by item. It begins with what the hit says, whatever was seen before. */
const reactions: Record<number, (blow: Blow) => void> = { ...blocks, ...covers, ...fruits, ...givers, ...sources };

/** The level does not end over what has just been hit. */
const AFTERGLOW = 0.5;

/** Shows what a hit does to an item, after so many seconds. The view of an item that goes is no longer the board's. */
export function react(game: GridGame, view: GridItem, hit: Hit, delay: number, colour?: number) {
  const reaction = reactions[hit.id];
  if (!reaction || (isBlock(hit.id) && !hit.isGone)) return;
  // A cleared block keeps the colour in which it was shown under the player's hand.
  if (hit.isGone) view.preview(colour);
  const release = game.hold();
  view.after(delay, () => {
    // What leaves lies over the board, but under all that is given.
    if (hit.isGone) game.effects.add(view.node, 0);
    if (!isBlock(hit.id)) view.renew(hit.id);
    reaction(new Blow(game, view, hit, colour));
    tween(game.node).wait(AFTERGLOW).call(release).start();
  });
}
