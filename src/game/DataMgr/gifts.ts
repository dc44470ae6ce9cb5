import { CombieGameData } from '../combieGame/CombieGameData';
import { type Balance, payReward } from './rewards';
import { TaskData } from './TaskData';

/** Gifts that come some time after they were earned: a show or a page stands before them. */
export enum Gift {
  HalfChapter = 1,
  ChapterEnd = 2,
  Handbook = 3,
}

type Content = { kind: Balance; amount: number }[];

const contents: Record<Gift, Content> = {
  [Gift.HalfChapter]: [
    { kind: 'gold', amount: 15 },
    { kind: 'diamond', amount: 5 },
  ],
  [Gift.ChapterEnd]: [
    { kind: 'gold', amount: 30 },
    { kind: 'diamond', amount: 15 },
  ],
  [Gift.Handbook]: [{ kind: 'energy', amount: 10 }],
};

const names: Partial<Record<Balance, string>> = { gold: '金币', diamond: '宝石', energy: '体力' };

/** What a gift holds; a video doubles it. */
export const contentOf = (gift: Gift, times: 1 | 2 = 1): Content =>
  contents[gift].map(({ kind, amount }) => ({ kind, amount: amount * times }));

/** Whether a gift was earned but not taken. */
export const isDue = (gift: Gift) => CombieGameData.Instance.getGiftsDue().includes(gift);

/** Notes a gift, so that it is not lost if the game is closed before it is taken. A chapter's own are noted once. */
export function earnGift(gift: Gift) {
  if (gift !== Gift.Handbook && isDue(gift)) return;
  CombieGameData.Instance.setGiftsDue([...CombieGameData.Instance.getGiftsDue(), gift]);
}

/** Pays a gift, unless that has been done. */
export function payGift(gift: Gift, times: 1 | 2 = 1) {
  const due = CombieGameData.Instance.getGiftsDue();
  const place = due.indexOf(gift);
  if (place < 0) return;
  CombieGameData.Instance.setGiftsDue(due.filter((_, i) => i !== place));
  for (const reward of contentOf(gift, times)) payReward(reward, times === 1 ? 29 : 30);
}

/** Pays what was left lying when the player went. Returns what to tell about it. */
export function payLeftGifts() {
  // The final show brings its own, and so does the task in the chapter's middle when it is played again.
  const tasks = TaskData.Instance;
  const comesAgain: Partial<Record<Gift, boolean>> = {
    [Gift.HalfChapter]: tasks.stepOwed() === tasks.HalfGiftTask[tasks.cStoryID],
    [Gift.ChapterEnd]: tasks.isShowOwed,
  };
  const isLeft = (gift: Gift) => gift in contents && !comesAgain[gift];
  const due: Gift[] = CombieGameData.Instance.getGiftsDue().filter(isLeft);
  if (!due.length) return undefined;
  const sums = new Map<Balance, number>();
  for (const { kind, amount } of due.flatMap((gift) => contentOf(gift))) sums.set(kind, (sums.get(kind) ?? 0) + amount);
  for (const gift of due) payGift(gift);
  return `上次的礼物送到啦！\n${[...sums].map(([kind, amount]) => `${names[kind]}+${amount}`).join(' ')}`;
}
