import { ResourceManager } from '../../src/common/ResourceManager';
import { director, events, Label, type Node, screen, useSystem } from '../../src/engine';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { CombieConfData } from '../../src/game/combieGame/CombieConfData';
import { CombieGame } from '../../src/game/combieGame/CombieGame';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { CombieItemType } from '../../src/game/combieGame/CombieItemInfo';
import { board } from '../../src/game/combieGame/rules/board';
import { mergePairs } from '../../src/game/combieGame/rules/merging';
import { ownedTargets, wantedItems } from '../../src/game/combieGame/rules/orders';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { seededRandom } from '../play/seededRandom';
import { drag, tap } from '../press';
import { pass, passUntil } from './pages';

/*
 * Runs in the browser, beside the game: plays the merge game.
 */

export { draw, enter, pass } from './pages';

const record = () => CombieGameData.Instance;
const scene = () => director.scene!.findComponent(CombieGame)!;

export async function enterScene(name: string) {
  ResourceManager.Instance.loadScene(name);
  await arrive(name);
}

export async function arrive(name: string) {
  await passUntil(() => director.scene!.name === name);
  // The same luck each time, however long the files took.
  useSystem({ random: seededRandom(1) });
  pass(2);
}

const onPage = (node: Node) => {
  const { anchorX, anchorY, width, height } = node;
  return screen.toPage(node.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height }));
};

/** Whether it is to be seen and has this name, or this text. */
export const shows = (node: Node, name: string) =>
  [node.name, node.getComponent(Label)?.text].includes(name) && node.isLive && !!node.scale;

/** Where a node stands on the page: the first one that is to be seen. */
export function placeOf(name: string) {
  for (const node of director.scene!.walk()) if (shows(node, name)) return onPage(node);
  throw new Error(`There is no "${name}"`);
}

/** What the guide asks for: a place to tap, or two to drag between. */
export function guided() {
  const { mask, mask2, finger } = scene().combieUI.guide.guideTool;
  if (!mask.active) return [];
  return mask2.width ? [onPage(mask), onPage(mask2)] : [onPage(finger.active ? finger : mask)];
}

/** The player's state, as it is stored. */
export function state() {
  const { level, guideProgress, startCount } = JSON.parse(localStorage.getItem('CombieGame_data')!);
  return { level, guide: guideProgress, stars: startCount, tasks: TaskData.Instance.GetTaskID() - 1 };
}

/** Plays until there are so many stars. Returns how often the board was touched. */
export function earn(stars: number) {
  let touched = 0;
  for (; record().getStarCount() < stars; touched++) {
    if (touched > 2000 || !playOn()) throw new Error(`Only ${record().getStarCount()} stars after ${touched} touches`);
    pass(0.3);
  }
  pass(3);
  return touched;
}

/**
 * Hands in an order, or else merges, or else takes something new out of a toolbox or a cart. On a full board where nothing
 * fits together it sells something that nobody has ordered.
 */
function playOn() {
  const { views, combieUI, items, currSelectPos } = scene();
  const { mask } = combieUI.guide.guideTool;
  if (mask.active) {
    // The first heart has come, and nothing else can be touched.
    tap(mask);
    return true;
  }
  const order = record()
    .getMissionIds()
    .find((each) => ownedTargets(each).every(Boolean));
  if (order) {
    combieUI.orders.missionSV.scrollTo({ x: 0 });
    pass(0.6);
    tap(combieUI.orders.find(order)!.node);
    return true;
  }
  // On a full board anything is merged, also what an order wants.
  const isFull = board().every(Boolean);
  const wanted = isFull ? new Set() : wantedItems();
  const pair = mergePairs().find(([from, to]) => {
    const { id } = board()[from]!;
    const used = board()[to]!.type === CombieItemType.Lock ? 1 : 2;
    return record().searchNormalCombieItem(id).length - used >= (wanted.has(id) ? 1 : 0);
  });
  if (pair) {
    const [from, to] = pair.map((cell) => items.toWorld(views[cell].home));
    drag(from, to);
    return true;
  }
  if (isFull) {
    const ordered = wantedItems();
    const spare = views.find(({ item }) => {
      if (item?.type !== CombieItemType.Normal || ordered.has(item.id) || !/^sdrop/.test(item.id)) return false;
      return !!CombieConfData.Instance.getCombieConfInfo(item.id)?.price;
    });
    if (!spare) return false;
    scene().chooseItem(spare.cell);
    return scene().soldItem();
  }
  const producer = views.find(({ item }) => /^drop[13]_/.test(item?.id ?? '') && item!.produceCount > 0);
  if (!producer || !record().getEnergy()) return false;
  tap(producer.node);
  if (currSelectPos !== producer.cell) tap(producer.node);
  return true;
}

/** Pays for the next task of the chapter, in its scene. The one paid before counts as played. */
export function payTask() {
  TaskData.Instance.SetStepOver();
  ResourceManager.Instance.runScene('story1');
  pass(1);
  events.emit('onTaskPageBeginTask', TaskData.Instance.GetTaskID());
  pass(1);
  tap(director.scene!.findComponent(IconMgr)!.beginBtn);
  pass(5);
}
