import { ResourceManager } from '../../src/common/ResourceManager';
import { director, type Point, screen } from '../../src/engine';
import { BlockGame } from '../../src/game/blockGame/BlockGame';
import { boardPlace } from '../../src/game/blockGame/board/places';
import { SLOTS, tripleOf } from '../../src/game/blockGame/rules/tray';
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

/** Where a clever player taps next, a tile or a tool; nothing when the level is over. */
export function next(): Point | undefined {
  const { round, layers, tray, tools } = scene();
  if (round.isEnd) return undefined;
  const outside = round.outside.map((loose) => ({ ...round.tiles[0], isOn: true, topArr: [], id: loose.id }));
  const tiles = [...round.tiles, ...outside];
  if (!tiles.some(({ isOn }) => isOn) || !round.hasRoom) return undefined;
  const chosen = player.choose(tiles, round.readyIds);
  const isLastPlace = round.ready.length === SLOTS - 1 && !tripleOf([...round.readyIds, chosen.id], chosen.id).length;
  const tool = isLastPlace && (['outCount', 'refreshCount'] as const).find((each) => round[each] > 0);
  if (tool) return screen.toPage(tools.buttons[tool].node.toWorld());
  const index = outside.indexOf(chosen as (typeof outside)[0]);
  const world = index < 0 ? layers.toWorld(boardPlace(chosen.blockData)) : tray.outItems.children[index].toWorld();
  return screen.toPage(world);
}

/** The buttons that lead on where the level is over. */
const WAYS = ['succBlock', 'restartBtn', 'returnBtn', 'beginBtn'];

export function state() {
  const { round, levelNum, levelEnd } = scene();
  // After three revives the level begins anew, by way of the challenge's page.
  const pages = [levelEnd.succPage, levelEnd.failBox.node, director.find('Canvas/UI/ChallengePage')];
  const buttons = pages.flatMap((page) => (page?.isLive ? [...page.walk()] : []));
  const way = buttons.find((node) => WAYS.includes(node.name) && node.isLive && node.scale === 1);
  return { level: levelNum, left: round.targetCount, way: way && screen.toPage(way.toWorld()) };
}
