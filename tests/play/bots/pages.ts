import { ResourceManager } from '../../../src/common/ResourceManager';
import { Button, director, type Node, type Point, screen } from '../../../src/engine';
import { nodeAt } from '../../../src/engine/hitTest';
import { CombieGameData } from '../../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../../src/game/DataMgr/GoldData';
import { TaskData } from '../../../src/game/DataMgr/TaskData';
import { GridGameData } from '../../../src/game/gridGame/GridGameData';
import { TopInfo } from '../../../src/game/UI/TopInfo';
import { openers } from '../../openers';
import { drag, tap } from '../../press';
import type { Outcome, PlayOptions } from '../Bot';
import { WholeGame } from '../WholeGame';

const TAPS_A_RUN = 1000;
/** Longer than any page moves or locks the screen on its own. */
const REST = 12;

/** Presses whatever there is over a chapter's scene: buttons, bare places, the back key. Each run is a visit. */
export async function play({ runs = 10, seed, onRun }: PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  await game.start();
  // Only what goes wrong while playing counts here.
  game.errors.length = 0;
  for (let run = 0; run < runs; run++) {
    CombieGameData.Instance.setStarCount(20);
    for (let count = 0; count < TAPS_A_RUN; count++) {
      await act(game);
      if (!isSound(game)) outcome.lost++;
    }
    game.step(REST);
    // A page may have led on to the next scene.
    await game.arrive();
    if (!canGoOn()) outcome.stuck++;
    if (!isShown()) outcome.lost++;
    ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
    await game.arrive();
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, 5))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}

async function act(game: WholeGame) {
  const chance = game.random();
  if (chance < 0.02) any(game, Object.values(openers))();
  else if (chance < 0.03) game.host.tell('lifeCycle', { lifeCycle: 'onBackPressed' });
  else if (chance < 0.1) drag(anywhere(game), anywhere(game), anywhere(game));
  else if (chance < 0.3) drag(anywhere(game));
  else {
    const buttons = [...director.scene!.walk()].filter((node) => node.isLive && node.getComponent(Button));
    if (buttons.length) tap(any(game, buttons));
  }
  game.step(game.random());
  // Another scene is on its way; those beside the chapter's have bots of their own.
  const { CurrScene } = ResourceManager.Instance;
  if (director.scene!.name !== CurrScene) await game.arrive();
  if (CurrScene === TaskData.Instance.GetSceneName()) return;
  ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
  await game.arrive();
}

const any = <T>(game: WholeGame, list: T[]) => list[Math.floor(game.random() * list.length)];

function anywhere(game: WholeGame): Point {
  const { width, height } = screen.size;
  return { x: (game.random() - 0.5) * width, y: (game.random() - 0.5) * height };
}

/** Everything that the player owns is a whole number, none is below nothing, and gold and diamonds are saved. */
function isSound(game: WholeGame) {
  const [merge, money] = [CombieGameData.Instance, GoldData.Instance];
  const [gold, diamonds] = [money.GetGoldNum(), money.GetDiamondNum()];
  const owned = [gold, diamonds, merge.getStarCount(), merge.getEnergy(), GridGameData.Instance.getHeartCount()];
  const isSaved = (key: string, amount: number) => Number(game.store.getItem(key) ?? amount) === amount;
  return (
    owned.every((amount) => Number.isInteger(amount) && amount >= 0) &&
    isSaved('GoldNum', gold) &&
    isSaved('DiamondNum', diamonds)
  );
}

/** The currency bar tells the truth. */
function isShown() {
  const bar = TopInfo.Instance!;
  const [gold, diamonds] = [GoldData.Instance.GetGoldNum(), GoldData.Instance.GetDiamondNum()];
  return bar.goldCount.text === String(gold) && bar.diamondCount.text === String(diamonds);
}

/** No lock is left, and somewhere on the screen a finger is heard. */
export function canGoOn() {
  const { scene } = director;
  const { width, height } = screen.size;
  if (scene!.find('Canvas/UI/lockNode')) return false;
  for (let x = -width / 2; x < width / 2; x += 25)
    for (let y = -height / 2; y < height / 2; y += 25) if (hearsTouch(nodeAt(scene!, { x, y }))) return true;
  return false;
}

function hearsTouch(touched?: Node) {
  for (let node: Node | null | undefined = touched; node; node = node.parent) {
    if (node.events.has('touchstart') || node.events.has('touchend')) return true;
    if (node.blocksTouches) return false;
  }
  return false;
}
