import { director } from '../../../src/engine';
import { ChapterUI } from '../../../src/game/chapter/ChapterUI';
import { CombieGameData } from '../../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../../src/game/DataMgr/GoldData';
import { TaskData } from '../../../src/game/DataMgr/TaskData';
import { LocalStorgeManager } from '../../../src/game/LocalStorgeManager';
import type { Outcome, PlayOptions } from '../Bot';
import { ChapterPlayer } from '../ChapterPlayer';
import { wrongLook } from '../chapterFaults';
import { inParallel, type Share } from '../inParallel';
import { WholeGame } from '../WholeGame';

/** A player who has not reached the next chapter after so many touches is stuck. */
const MOST_TOUCHES = 5000;
const SHOWN_PROBLEMS = 5;

/** Plays a chapter from its opening to the door of the next one, with whims and reloads. */
export function play({ runs = 4, seed, chapter = 1, onRun }: PlayOptions) {
  return inParallel(import.meta.url, { runs, seed, chapter, onRun });
}

/** The same, within one game. */
export async function playShare({ runs, seed, chapter, onRun }: Omit<Share, 'bot'> & PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  const tell = (run: number, text: string, { log }: ChapterPlayer) =>
    process.stdout.write(
      `chapter ${chapter}, run ${run}: ${text}; task ${TaskData.Instance.GetTaskID()} after ${log.slice(-6)}\n`,
    );
  await game.start();
  game.errors.length = 0;
  for (let run = 1; run <= runs; run++) {
    const player = new ChapterPlayer(game, chapter);
    await player.begin();
    let touches = 0;
    for (; !player.isDone && touches < MOST_TOUCHES; touches++) {
      const before = owned(chapter);
      await player.act();
      const problem = unfair(before, owned(chapter), player.log.at(-1)!) ?? unseen();
      if (problem && ++outcome.lost <= SHOWN_PROBLEMS) tell(run, problem, player);
      if (problem) break;
    }
    if (touches === MOST_TOUCHES && ++outcome.stuck <= SHOWN_PROBLEMS) tell(run, 'stuck', player);
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}

const ui = () => director.find('Canvas/UI')?.getComponent(ChapterUI);

/** What the player has, and what has been paid for. */
function owned(chapter: number) {
  const store = LocalStorgeManager.Instance;
  const jewellery = ['EarAD', 'EarGold', 'NecAD', 'NecGold'].map((list) => store.GetIntArray(`Story${chapter}${list}`));
  return {
    isChoosing: !!ui()?.chooseNode,
    tasks: TaskData.Instance.GetFinishTaskArray(chapter),
    stars: CombieGameData.Instance.getStarCount(),
    gold: GoldData.Instance.GetGoldNum(),
    diamonds: GoldData.Instance.GetDiamondNum(),
    unlocked: JSON.stringify([store.GetStrArray('LockStrArray'), jewellery]),
  };
}

type Owned = ReturnType<typeof owned>;

/** Every star buys a task, every coin opens an option; nothing that was bought goes away. */
function unfair(before: Owned, after: Owned, pressed: string) {
  const bought = after.tasks.filter((task) => !before.tasks.includes(task));
  const price = bought.reduce((sum, task) => sum + TaskData.Instance.GetTaskInfo(task).price, 0);
  const spent = before.stars - after.stars;
  if (new Set(after.tasks).size !== before.tasks.length + bought.length)
    return `tasks ${after.tasks} after ${before.tasks}`;
  if (spent > 0 && spent !== price) return `${spent} stars for tasks ${bought}`;
  const isPaid = after.gold < before.gold || after.diamonds < before.diamonds;
  const isOption = before.isChoosing && /^\d+$/.test(pressed);
  if (isOption && isPaid && after.unlocked === before.unlocked) return 'money is gone for nothing';
  return undefined;
}

/** At rest, what is stored is what is seen. */
function unseen() {
  const shown = ui();
  return shown?.gameBtn.isLive ? wrongLook(shown.gameCon) : undefined;
}
