import { CombieGameData } from '../combieGame/CombieGameData';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { GameData } from '../GameData';
import { LotteryData, SLOTS } from '../lottery/LotteryData';
import { TurnTableData } from './TurnTableData';

const LEVEL_FOR_LOTTERY = 4;

/*
 * What waits behind the daily page. A red dot counts only what the player can open.
 */

export const isTurntableOpen = () =>
  GamePersonData.Instance.isShowRotBtn && GameData.Instance.GetCopConfig().isshowRotbtn;

export const canSpin = () => isTurntableOpen() && TurnTableData.Instance.getRemainTime() <= 0;

export const isLotteryOpen = () => CombieGameData.Instance.getLevel() >= LEVEL_FOR_LOTTERY;

export const canDraw = () => isLotteryOpen() && LotteryData.Instance.getGotIds().length < SLOTS;
