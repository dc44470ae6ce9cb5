import { ResourceManager } from '../../src/common/ResourceManager';
import { Button, director, type Point, screen } from '../../src/engine';
import { BlockGame } from '../../src/game/blockGame/BlockGame';
import { boardPlace } from '../../src/game/blockGame/board/places';
import { Player } from '../../tools/tiles/Player';
import { seededRandom } from '../play/seededRandom';
import { pass, passUntil } from './pages';

/*
 * Runs in the browser, beside the game: plays the tile challenge.
 */

export { placeOf } from './merge';
export { draw, enter, pass } from './pages';

const random = seededRandom(1);
const player = new Player(random, 0);
const scene = () => director.scene!.findComponent(BlockGame)!;

/** Waits for the scene that was asked for. */
export async function arrive() {
  await passUntil(() => director.scene!.name === ResourceManager.Instance.CurrScene);
  pass(2);
}

/** Where a clever player taps next; nothing when the level is over. */
export function next(): Point | undefined {
  const { round, layers, outItems } = scene();
  if (round.isEnd) return undefined;
  const outside = round.outside.map((loose) => ({ ...round.tiles[0], isOn: true, topArr: [], id: loose.id }));
  const tiles = [...round.tiles, ...outside];
  if (!tiles.some(({ isOn }) => isOn) || !round.hasRoom) return undefined;
  const chosen = player.choose(tiles, round.readyIds);
  const index = outside.indexOf(chosen as (typeof outside)[0]);
  const world = index < 0 ? layers.toWorld(boardPlace(chosen.blockData)) : outItems.children[index].toWorld();
  return screen.toPage(world);
}

export function state() {
  const { round, levelNum } = scene();
  return { level: levelNum, isEnd: round.isEnd, left: round.targetCount, ready: round.readyIds };
}

/** Presses a button of the scene by its name, wherever it is. */
export function click(name: string) {
  for (const node of director.scene!.walk())
    if (node.name === name && node.isLive) return node.getComponent(Button)!.click();
}
