import { CombieConfData, CombieProduceType } from '../CombieConfData';
import { CombieAwardType, type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { awardOf } from '../rules/awards';
import { isClosed } from '../rules/itemActions';

/** Around the amount that an award item pays. */
const awardTexts: Partial<Record<CombieAwardType, [verb: string, unit: string]>> = {
  [CombieAwardType.Energy]: ['获得', '个体力'],
  [CombieAwardType.Gold]: ['获得', '个金币'],
  [CombieAwardType.Diamond]: ['获得', '个宝石'],
  [CombieAwardType.Ex]: ['获得', '个经验'],
  [CombieAwardType.Heart]: ['获得', '个桃心'],
  [CombieAwardType.AccTime]: ['集体提速', '分钟'],
  [CombieAwardType.InfinityEnergy]: ['获得', '秒无限体力'],
};

/** What can be done with an item on the board. */
export function itemText(item: CombieItemInfo) {
  const { id, type, produceCount } = item;
  if (type === CombieItemType.Bubble) return '这是一个奖励，点击加速可直接获得。';
  if (type === CombieItemType.Lock) return '蜘蛛网盖住了道具。合成或用宝石可解锁。';
  const conf = CombieConfData.Instance;
  const isTop = conf.getCombieLevel(id) === conf.getMaxLevel(conf.getCombieVariety(id));
  switch (conf.getCombieConfInfo(id)?.type) {
    case CombieProduceType.OnceProduce:
      return '点击取出里面的物品';
    case CombieProduceType.OpenProduce:
      if (produceCount > 0) return '点击取出里面的物品。';
      return isClosed(item) ? '这是一个奖励，点击打开吧。' : '宝箱需要一些时间来打开~';
    case CombieProduceType.NonProduce:
      return isTop ? '无法合并。已经是最高等级' : '合并生成更高等级';
    case CombieProduceType.Produce:
      return `点击产生新物品，${isTop ? '无法合并。已经是最高等级。' : '或合并生成更高等级。'}`;
    case CombieProduceType.TurnProduce:
      return '冷却后双击获得全新道具，或合成更高等级。';
    case CombieProduceType.AwardProduce:
      return awardText(id, isTop);
    default:
      return '';
  }
}

function awardText(id: string, isTop: boolean) {
  const { kind, amount } = awardOf(id);
  const [verb, unit] = awardTexts[kind] ?? ['', ''];
  // The text has always promised two seconds more than this one gives.
  const told = id === 'box6_lv2' ? 58 : amount;
  return `点击${verb}${told}${unit}，${isTop ? '已是最高等级。' : '或合成更高等级。'}`;
}
