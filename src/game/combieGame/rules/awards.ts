import { type Balance, payReward } from '../../DataMgr/rewards';
import { CombieConfData, CombieProduceType } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { CombieAwardType, CombieItemType } from '../CombieItemInfo';
import { board } from './board';
import { Reason } from './money';

const usual = [1, 3, 7, 15];
/** By level. The speed-up counts minutes, unlimited energy seconds. */
const amounts: Record<string, number[]> = {
  [CombieAwardType.AccTime]: [12, 26, 56],
  [CombieAwardType.InfinityEnergy]: [26, 56, 128],
};

export interface Award {
  kind: CombieAwardType;
  amount: number;
}

/** What an award item pays. */
export function awardOf(id: string): Award {
  const conf = CombieConfData.Instance;
  const kind = conf.getCombieVariety(id) as CombieAwardType;
  return { kind, amount: (amounts[kind] ?? usual)[conf.getCombieLevel(id) - 1] };
}

/** Whether the player is asked first, since a video would double the award. */
export function canDouble(id: string) {
  const { kind } = awardOf(id);
  const isCommon = kind === CombieAwardType.Energy || kind === CombieAwardType.Gold;
  return isCommon && CombieConfData.Instance.getCombieLevel(id) >= 3;
}

/** Takes an award item off the board and pays it. Nothing happens if there is none any more. */
export function collect(cell: number, times: 1 | 2 = 1): Award | undefined {
  const item = board()[cell];
  const row = item && CombieConfData.Instance.getCombieConfInfo(item.id);
  if (row?.type !== CombieProduceType.AwardProduce || item?.type !== CombieItemType.Normal) return undefined;
  const { kind, amount } = awardOf(item.id);
  board()[cell] = null;
  pay({ kind, amount: amount * times });
  CombieGameData.Instance.save();
  return { kind, amount: amount * times };
}

/** What an award is outside the board. A speed-up is nothing there. */
const rewards: Partial<Record<CombieAwardType, Balance>> = {
  [CombieAwardType.Energy]: 'energy',
  [CombieAwardType.Gold]: 'gold',
  [CombieAwardType.Diamond]: 'diamond',
  [CombieAwardType.Ex]: 'ex',
  [CombieAwardType.Heart]: 'heart',
  [CombieAwardType.InfinityEnergy]: 'unlimitedEnergy',
};

function pay({ kind: award, amount }: Award) {
  const kind = rewards[award];
  if (kind) payReward({ kind, amount }, award === CombieAwardType.Gold ? Reason.GoldAward : Reason.DiamondAward);
  if (award === CombieAwardType.AccTime) accAllItem(amount);
  if (award === CombieAwardType.Heart) CombieGameData.Instance.setGotHeart();
}

/** Moves every running clock on, on the board and in storage. */
function accAllItem(minutes: number) {
  for (const item of [...board(), ...CombieGameData.Instance.getStorageItems()])
    if (item?.lastTime) item.lastTime -= minutes * 60 * 1000;
}
