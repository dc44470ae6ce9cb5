import { system } from '../../src/engine';
import { PRICE } from '../../src/game/chapter/ChoosePanel';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { LockData } from '../../src/game/DataMgr/LockData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { DIAMONDS } from '../../src/game/letterdress/LetterPageUI';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { takeDailyGifts } from './dailyGifts';
import { type Manner, MergePlayer } from './MergePlayer';
import { MergeGame } from './mergeGame';

const HOUR = 60 * 60 * 1000;
/** Days without a star after which the player counts as stuck. */
const PATIENCE = 4;

/** When a player opens the game, and for how many minutes at most. */
export interface Habit extends Manner {
  visits: { hour: number; minutes: number }[];
  /** How far the player is followed. */
  chapters: number;
}

const threeShortVisits = [
  { hour: 8, minutes: 10 },
  { hour: 13, minutes: 8 },
  { hour: 21, minutes: 15 },
];

export const habits = {
  casual: { visits: threeShortVisits, dearestEnergy: 0, chapters: CHAPTERS.length },
  eager: {
    visits: [
      { hour: 8, minutes: 15 },
      { hour: 12.5, minutes: 15 },
      { hour: 18.5, minutes: 20 },
      { hour: 21.5, minutes: 20 },
    ],
    dearestEnergy: 20,
    chapters: CHAPTERS.length,
  },
  careless: { visits: threeShortVisits, dearestEnergy: 0, isCareless: true, chapters: CHAPTERS.length },
} satisfies Record<string, Habit>;

/** What a chapter took, and what the player had at its end. */
export interface ChapterReport {
  stars: number;
  days: number;
  /** The most visits in a row that brought no star. */
  vainVisits: number;
  taps: number;
  energy: number;
  level: number;
  orders: number;
  gold: number;
  diamonds: number;
}

/** A simulated player earns the stars of the story and spends them. A story cut short ended in being stuck. */
export async function playStory(habit: Habit, seed: number, chapters = habit.chapters, onChapter = () => {}) {
  const game = new MergeGame(seed);
  await game.start();
  const player = new MergePlayer(game, habit);
  const begin = game.now;
  const reports: ChapterReport[] = [];
  let lastStar = begin;
  let vain = 0;
  let vainVisits = 0;
  const spend = () => {
    lastStar = game.now;
    vain = 0;
    payTasks();
    if (reports.length === chapters || TaskData.Instance.GetTaskID()) return;
    reports.push({ ...report(reports, (game.now - begin) / HOUR / 24, player), vainVisits });
    vainVisits = 0;
    onChapter();
    // The home before has written a letter meanwhile.
    if (reports.length > 1) GoldData.Instance.SetDiamondNum(DIAMONDS);
    TaskData.Instance.SetStory();
    TaskData.Instance.RefreshTaskData();
  };
  for (let day = 0; reports.length < chapters && game.now - lastStar < PATIENCE * 24 * HOUR; day++) {
    for (const { hour, minutes } of habit.visits) {
      game.now = Math.max(game.now, new Date(begin).setHours(24 * day, hour * 60));
      vain++;
      takeDailyGifts();
      player.play(minutes * 60, spend);
      vainVisits = Math.max(vainVisits, vain);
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
    choose(task);
  }
}

/** Falls in love with one of three options, and buys it if it costs gold and there is enough. */
function choose(task: number) {
  const key = `${TaskData.Instance.cStoryID}_${task}`;
  const favourite = 1 + Math.floor(system.random() * 3);
  if (!LockData.Instance.GetGoldArray(key).includes(favourite) || GoldData.Instance.GetGoldNum() < PRICE.gold) return;
  GoldData.Instance.SetGoldNum(-PRICE.gold);
  LockData.Instance.AddLockStr(`${key}_${favourite}`);
}

function report(earlier: ChapterReport[], days: number, player: MergePlayer): Omit<ChapterReport, 'vainVisits'> {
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
