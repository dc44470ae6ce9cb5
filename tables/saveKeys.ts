import { CHAPTERS } from './chapterNumbers';
import type { Table } from './Table';
import type { SaveKeyRow } from './types';

/** The doctor of chapter 5 wears none. */
const jewelleryChapters = CHAPTERS.filter((chapter) => chapter !== 5);

/** Everything that travels with the player from one device to another. */
const keys = [
  'GoldNum',
  'DiamondNum',
  'LockStrArray',
  ...jewelleryChapters.flatMap((n) => ['EarAD', 'EarGold', 'NecAD', 'NecGold'].map((list) => `Story${n}${list}`)),
  'StoryID',
  'LastStoryID',
  ...CHAPTERS.map((n) => `FinishStoryTask${n}`),
  ...CHAPTERS.map((n) => `StoryReward${n}`),
  ...CHAPTERS.flatMap((n) => [`Story${n}DressData`, `Story${n}HouseData`]),
  ...`PersonName GameLevel GetLetterReward GetLetterPerson ChangeLetterPerson GameInit Story1Init Story2Init
  isFirstRotBtn isShowDiamondTip LocalVersion data_audioMgr data_playerdata data_unlockdata data_showOpen
  CombieGame_data data_dailyAward data_dailyMission activity_apple_count activity_mission_id turnTable_date
  turnTable_auto_pop turnTable_videoGot GridGame_data Lottery_data choosefriendTime chooseFriendArray
  BlockDay BlockTimes BlockLevel`.split(/\s+/),
];

export const saveKeys: Table = {
  path: 'Json/SaveKey',
  content: keys.map((Key): SaveKeyRow => ({ Key })),
  check(report) {
    if (new Set(keys).size !== keys.length) report('a key stands twice');
    if (keys.length !== 87) report(`${keys.length} keys instead of 87`);
  },
};
