import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { events } from '../../engine';
import { TopInfoType } from '../UI/TopInfoType';

const balance = (key: string) => Math.max(0, LocalStorgeManager.Instance.GetInt(key) ?? 0);

/** The player's gold and diamonds. Whoever spends them checks the balance first. */
export class GoldData {
  private static instance?: GoldData;

  // A balance of 0 starts anew: nobody comes back with empty hands.
  private cGoldNum = balance('GoldNum') || 10;
  private cDiamondNum = balance('DiamondNum') || 3;

  static get Instance() {
    this.instance ??= new GoldData();
    return this.instance;
  }

  GetGoldNum() {
    return this.cGoldNum;
  }

  /** Adds gold; a negative amount spends it. */
  SetGoldNum(amount: number) {
    this.cGoldNum += amount;
    LocalStorgeManager.Instance.SaveInt('GoldNum', this.cGoldNum);
    events.emit('onBalanceChange', TopInfoType.Gold);
  }

  GetDiamondNum() {
    return this.cDiamondNum;
  }

  /** Adds diamonds; a negative amount spends them. */
  SetDiamondNum(amount: number) {
    this.cDiamondNum += amount;
    LocalStorgeManager.Instance.SaveInt('DiamondNum', this.cDiamondNum);
    events.emit('onBalanceChange', TopInfoType.Diamond);
  }
}
