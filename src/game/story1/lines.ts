import { about, kevin, mia, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

/** The rival meets the team, before anything begins. */
export const intro = said(
  susan(2, '又是一个名不见经传的素人，哈哈哈，不如早点认输吧！', 'union0'),
  mia('union0', '你不要得意得太早，我们一定会帮助她改造成功的。', 'npc3_emo2'),
  kevin('union2', '对！就等着我们的新队长战胜你吧！', 'npc3_emo2'),
  susan(2, '新队长？哪里冒出来的无名之辈！！', 'union2'),
);

export const toTheRoom = said(kevin(1, 'x，现在可以跟我去看看青禾的房间吗？'));

export const toHairCare = said(
  mia(2, 'x，你们真是太棒了，房间看起来干净多了。'),
  mia(8, '现在我们去化妆间吧，青禾的头发有点棘手。'),
);

export const toTheWalls = said(
  kevin(2, '青禾，你整个人看起来有活力多了！', 'story1_emo2'),
  kevin(1, 'x，青禾的房间已经收拾干净了，是时候讨论一下改造方案了。', 'story1_emo2'),
);

export const toSkinCare = said(mia(2, '哇，房间真的完全不一样了！'), mia(4, 'x，我们要去为青禾护肤了。'));

export const toTheBed = said(kevin(6, 'x，我需要你的帮助，各种家具让我挑花眼了。'));

export const toMakeUp = said(
  about(31, mia(2, '我很喜欢这些家具的设计。')),
  mia(4, 'x，我们现在去看看哪些妆容适合青禾。'),
);

export const toTheDesk = said(
  kevin(2, '青禾，我差点没有认出你来！'),
  kevin(3, 'x，房间里需要布置装饰品，你有没有好的想法呢？'),
);

export const toTheOutfit = said(
  mia(4, '房间终于变得干净整洁了，莫名让我有些怀念大学时光，青春总是好日子多的。'),
  mia(4, 'x，我们现在去更衣间完成最后的改造吧。'),
);
