import type { Point } from '../../src/engine';
import { liftOf } from '../../src/game/gridGame/board/BlockItem';
import { getGridPos } from '../../src/game/gridGame/board/places';
import type { GridGame } from '../../src/game/gridGame/GridGame';
import type { Place } from '../../src/game/gridGame/rules/blocks';

/** The finger's way in the scene that lays a waiting block there. It ends below the place: a held block floats above. */
export function wayTo(
  { readyBlocks: blocks, items }: GridGame,
  slot: number,
  { corner }: Place,
): [from: Point, to: Point] {
  const block = blocks[slot];
  const { mat: rows } = block.ready!.shape;
  const { x, y } = getGridPos(corner, rows[0].length, rows.length);
  return [block.node.toWorld(), items.toWorld({ x, y: y - liftOf(block.ready!) })];
}
