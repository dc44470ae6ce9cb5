import { system } from '../../src/engine';
import { LEVEL_FOR_MISSIONS, LEVEL_FOR_TURNTABLE } from '../../src/game/chapter/ChapterUI';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { COBWEB_PRICE } from '../../src/game/combieGame/rules/itemActions';
import { wantedItems } from '../../src/game/combieGame/rules/orders';
import { DataManager } from '../../src/game/DataMgr/DataManager';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { payReward } from '../../src/game/DataMgr/rewards';
import { DailyMissionData, MISSIONS } from '../../src/game/daily/DailyMissionData';
import { SIGN_IN_REWARDS } from '../../src/game/daily/SignBox';
import { TurnTableData } from '../../src/game/daily/TurnTableData';
import { LotteryData } from '../../src/game/lottery/LotteryData';
import { choosePrizes, draw, slotsLeft } from '../../src/game/lottery/prizes';
import { sectors } from '../../tables/wheel';

const ALL_CAPSULES = 100;

/** Takes what the day gives a player who watches no videos, and buys all capsules when there are diamonds to spare. */
export function takeDailyGifts() {
  const level = CombieGameData.Instance.getLevel();
  const data = DataManager.Instance;
  if (!data.isSignedToday()) payReward(SIGN_IN_REWARDS[data.signIn() - 1]);
  if (level >= LEVEL_FOR_TURNTABLE && TurnTableData.Instance.canTurn()) {
    TurnTableData.Instance.setLastRecordTime();
    payReward(sectors[Math.floor(system.random() * sectors.length)].prize);
  }
  if (level >= LEVEL_FOR_MISSIONS) exchange();
  if (!LotteryData.Instance.getRemainTime()) choosePrizes();
  const canSpare = GoldData.Instance.GetDiamondNum() >= ALL_CAPSULES + 2 * COBWEB_PRICE;
  if (!canSpare || slotsLeft().length < MISSIONS.length) return;
  GoldData.Instance.SetDiamondNum(-ALL_CAPSULES);
  draw(true);
}

/** What an order waits for is kept. */
function exchange() {
  const missions = DailyMissionData.Instance;
  missions.lookAtDay();
  const wanted = new Set(wantedItems());
  for (const mission of MISSIONS) if (!wanted.has(missions.getMissionItem(mission))) missions.exchange(mission);
  missions.takeChest();
}
