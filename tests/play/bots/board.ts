import { ResourceManager } from '../../../src/common/ResourceManager';
import { Button, director, type Node, type Point, Sprite, screen } from '../../../src/engine';
import { CombieGame } from '../../../src/game/combieGame/CombieGame';
import { CombieGameData } from '../../../src/game/combieGame/CombieGameData';
import { mergePairs } from '../../../src/game/combieGame/rules/merging';
import { OrderCard } from '../../../src/game/combieGame/ui/OrderCard';
import { GoldData } from '../../../src/game/DataMgr/GoldData';
import { TopInfo } from '../../../src/game/UI/TopInfo';
import { drag, tap } from '../../press';
import type { Outcome, PlayOptions } from '../Bot';
import { WholeGame } from '../WholeGame';
import { canGoOn } from './pages';

const TOUCHES_A_RUN = 1500;
/** Longer than anything moves on its own. */
const REST = 12;
const SHOWN_PROBLEMS = 5;

const record = () => CombieGameData.Instance;
const scene = () => director.scene!.findComponent(CombieGame)!;

/** Touches whatever there is in the merge scene, at any moment. Each run is a visit; a new player's guide comes first. */
export async function play({ runs = 6, seed, onRun }: PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  await game.start();
  game.errors.length = 0;
  for (let run = 1; run <= runs; run++) {
    await enter(game);
    for (let count = 0; count < TOUCHES_A_RUN; count++) {
      act(game);
      game.step(game.random() ** 3 * 2);
      // The house, or a task, has led away.
      if (director.scene!.name !== 'combieGame' || ResourceManager.Instance.CurrScene !== 'combieGame') {
        await game.arrive();
        await enter(game);
      }
    }
    game.step(REST);
    let problem = difference(game.store.getItem('CombieGame_data')!);
    // A bubble may have opened just now.
    if (problem) game.step(REST);
    problem &&= difference(game.store.getItem('CombieGame_data')!);
    if (problem && ++outcome.lost <= SHOWN_PROBLEMS) process.stdout.write(`board, run ${run}: ${problem}\n`);
    if (!canGoOn()) outcome.stuck++;
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}

async function enter(game: WholeGame) {
  ResourceManager.Instance.loadScene('combieGame');
  await game.arrive();
}

function act(game: WholeGame) {
  const { views, items, combieUI } = scene();
  const any = <T>(list: T[]) => list[Math.floor(game.random() * list.length)];
  const placeOf = (node: Node) => node.toWorld();
  const cell = () => placeOf(any(views).node);
  const chance = game.random();
  const buttons = [...director.scene!.walk()].filter(
    (node) => node.isLive && node.getComponent(Button) && isOnScreen(node),
  );
  // Who has opened a page closes it again before long.
  const close = buttons.findLast(({ name }) => name === 'closeBtn' || name === 'quit');
  if (close && game.random() < 0.6) return tap(close);
  const { mask, mask2, finger } = combieUI.guide.guideTool;
  if (mask.isLive && chance < 0.5) {
    if (mask2.width) drag(placeOf(mask), placeOf(mask2));
    else tap(finger.active ? finger : mask);
  } else if (chance < 0.1) tap(any(views).node);
  else if (chance < 0.25) {
    // Selects it first, if need be.
    const producer = any(views.filter((view) => view.produceEff.isLive))?.node;
    for (let taps = any([1, 2, 3]); producer?.isLive && taps; taps--) tap(producer);
  } else if (chance < 0.32) drag(cell(), between(cell(), cell()), cell());
  else if (chance < 0.55) {
    const pair = any(mergePairs());
    if (pair) drag(placeOf(views[pair[0]].node), items.toWorld(views[pair[1]].home));
  } else if (chance < 0.6) drag(cell(), placeOf(scene().storageRange));
  else if (chance < 0.65) {
    const entry = any(combieUI.storage.scroll.content.children);
    if (entry) drag(placeOf(entry), cell());
  } else if (chance < 0.68) drag(anywhere(game), anywhere(game));
  else if (chance < 0.7) money(game);
  else {
    // Leaving is for the end of a run, mostly.
    const button = any(buttons);
    if (button && (button.name !== 'quitBtn' || game.random() < 0.1)) tap(button);
  }
}

const between = (a: Point, b: Point) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** Keeps the board going. */
function money(game: WholeGame) {
  if (record().getEnergy() < 20) record().setEnergy(50);
  if (game.random() < 0.2) record().setEx(5);
}

function isOnScreen(node: Node) {
  for (let parent: Node | null = node; parent; parent = parent.parent) if (!parent.scale) return false;
  const { x, y } = node.toWorld();
  return Math.abs(x) < screen.size.width / 2 && Math.abs(y) < screen.size.height / 2;
}

function anywhere(game: WholeGame): Point {
  const { width, height } = screen.size;
  return { x: (game.random() - 0.5) * width, y: (game.random() - 0.5) * height };
}

/** What is shown when all has come to rest, against what is stored. */
function difference(text: string) {
  const stored = JSON.parse(text);
  const { views, combieUI } = scene();
  for (const [cell, view] of views.entries()) {
    const item = stored.combieItems[cell];
    const shown = view.node.active ? view.icon.picture : undefined;
    if (shown !== item?.id) return `cell ${cell} shows ${shown} instead of ${item?.id}`;
    const { x, y } = view.home;
    if (item && (view.cell !== cell || view.isAway || Math.hypot(view.node.x - x, view.node.y - y) > 20))
      return `${shown} does not stand in cell ${cell}`;
  }
  const ids = (list: { id: string }[]) => list.map(({ id }) => id).join();
  const strip = combieUI.storage.scroll.content.children.map(
    (entry) => entry.find('icon')!.getComponent(Sprite)!.picture,
  );
  if (strip.join() !== ids(stored.storageItems))
    return `the storage shows ${strip} instead of ${ids(stored.storageItems)}`;
  const cards = combieUI.orders.missionSV.content.children.flatMap((card) => card.getComponent(OrderCard)?.order ?? []);
  if (
    [...cards].sort((a, b) => a - b).join() !== [...stored.currMissionIds].sort((a: number, b: number) => a - b).join()
  )
    return `orders ${cards} are shown instead of ${stored.currMissionIds}`;
  if (combieUI.orders.starCount.text !== String(stored.startCount))
    return `${combieUI.orders.starCount.text} stars are shown`;
  const bar = TopInfo.Instance!;
  if (bar.goldCount.text !== String(GoldData.Instance.GetGoldNum())) return `${bar.goldCount.text} gold is shown`;
  if (bar.diamondCount.text !== String(GoldData.Instance.GetDiamondNum()))
    return `${bar.diamondCount.text} diamonds are shown`;
  return undefined;
}
