import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { MergePlayer } from './MergePlayer';
import { MergeGame } from './mergeGame';

export const CHAPTERS = 7;
const HOUR = 60 * 60 * 1000;
/** Days without a star after which the player counts as stuck. */
const PATIENCE = 4;

/** When a player opens the game, and for how many minutes at most. */
export interface Habit {
  visits: { hour: number; minutes: number }[];
  /** The most diamonds given for 100 energy. */
  dearestEnergy: number;
}

export const habits = {
  casual: {
    visits: [
      { hour: 8, minutes: 10 },
      { hour: 13, minutes: 8 },
      { hour: 21, minutes: 15 },
    ],
    dearestEnergy: 0,
  },
  eager: {
    visits: [
      { hour: 8, minutes: 15 },
      { hour: 12.5, minutes: 15 },
      { hour: 18.5, minutes: 20 },
      { hour: 21.5, minutes: 20 },
    ],
    dearestEnergy: 20,
  },
} satisfies Record<string, Habit>;

/** What a chapter took, and what the player had at its end. */
export interface ChapterReport {
  stars: number;
  days: number;
  taps: number;
  energy: number;
  level: number;
  orders: number;
  gold: number;
  diamonds: number;
}

/** A simulated player earns the stars of the story and spends them. A story cut short ended in being stuck. */
export async function playStory(habit: Habit, seed: number, chapters = CHAPTERS) {
  const game = new MergeGame(seed);
  await game.start();
  const player = new MergePlayer(game, habit.dearestEnergy);
  const begin = game.now;
  const reports: ChapterReport[] = [];
  let lastStar = begin;
  const spend = () => {
    lastStar = game.now;
    payTasks();
    if (reports.length === chapters || TaskData.Instance.GetTaskID()) return;
    reports.push(report(reports, (game.now - begin) / HOUR / 24, player));
    TaskData.Instance.SetStory();
    TaskData.Instance.RefreshTaskData();
  };
  for (let day = 0; reports.length < chapters && game.now - lastStar < PATIENCE * 24 * HOUR; day++) {
    for (const { hour, minutes } of habit.visits) {
      game.now = Math.max(game.now, new Date(begin).setHours(24 * day, hour * 60));
      player.play(minutes * 60, spend);
    }
  }
  return reports;
}

/** Pays for the lowest open task as long as the stars suffice, with all that it brings. */
function payTasks() {
  const [record, tasks] = [CombieGameData.Instance, TaskData.Instance];
  for (let task = tasks.GetTaskID(); task; task = tasks.GetTaskID()) {
    const { price, rewardType2 } = tasks.GetTaskInfo(task);
    if (record.getStarCount() < price) return;
    record.setStarCount(-price);
    record.setEx(3 * price);
    const amount = price * (tasks.GetRewardTimes(rewardType2) ?? 0);
    if (rewardType2 === 'gold') GoldData.Instance.SetGoldNum(amount);
    if (rewardType2 === 'diamand') GoldData.Instance.SetDiamondNum(amount);
    if (rewardType2 === 'power') record.setEnergy(amount);
    tasks.SetTaskFinish(task);
  }
}

function report(earlier: ChapterReport[], days: number, player: MergePlayer): ChapterReport {
  const since = (field: 'days' | 'taps' | 'energy', total: number) =>
    earlier.reduce((rest, chapter) => rest - chapter[field], total);
  return {
    stars: Object.values(TaskData.Instance.taskJson).reduce((sum, { price }) => sum + price, 0),
    days: since('days', days),
    taps: since('taps', player.taps),
    energy: since('energy', player.energySpent),
    level: CombieGameData.Instance.getLevel(),
    orders: CombieGameData.Instance.getNextMission() - 1 - CombieGameData.Instance.getMissionIds().length,
    gold: GoldData.Instance.GetGoldNum(),
    diamonds: GoldData.Instance.GetDiamondNum(),
  };
}
