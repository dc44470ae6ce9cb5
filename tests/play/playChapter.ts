import { LocalStorgeManager } from '../../src/common/LocalStorgeManager';
import { director } from '../../src/engine';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import type { ChapterPlayer } from './ChapterPlayer';
import { wrongLook } from './chapterFaults';
import type { Problem } from './TilePlayer';

/** A player who has not reached the next chapter after so many touches is stuck. */
const MOST_TOUCHES = 5000;

/** Plays to the door of the next chapter, and watches that nothing is lost on the way. */
export async function playChapter(player: ChapterPlayer, chapter: number): Promise<Problem | undefined> {
  for (let touches = 0; !player.isDone; touches++) {
    if (touches === MOST_TOUCHES) return { kind: 'stuck', text: 'stuck' };
    const before = owned(chapter);
    const text = (await player.act()) ?? unfair(before, owned(chapter), player.log.at(-1)!) ?? unseen();
    if (text) return { kind: 'lost', text };
  }
  return undefined;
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

/** At rest, what is stored is what is seen, and nothing that was played is still to come. */
function unseen() {
  const shown = ui();
  if (!shown?.gameBtn.isLive) return undefined;
  const owed = TaskData.Instance.stepOwed();
  return owed ? `task ${owed} would begin again` : wrongLook(shown.gameCon);
}
