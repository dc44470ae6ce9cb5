import { AdsManager } from '../../common/AdsManager';
import { BIManager, MoneyType } from '../../common/BIManager';
import type { Node } from '../../engine';
import { GoldData } from '../DataMgr/GoldData';
import { GameData } from '../GameData';
import { PopUpPage } from './PopUpPage';
import { TopInfo, TopInfoType } from './TopInfo';

const VIDEO = '50078';
const BANNER = 19;
const GOLD = 100;

/** Gold for a video, for players who are short of it. */
export class ADGoldPageUI extends PopUpPage {
  /** The gold flies from here. */
  ADBtn!: Node;

  override start() {
    super.start();
    BIManager.Instance.BIVideoEvent(VIDEO);
    GameData.Instance.ShowBanner(BANNER);
  }

  ADBtnClick() {
    BIManager.Instance.BICommonEvent('43033');
    AdsManager.Instance?.playAd(VIDEO, () => {
      GoldData.Instance.SetGoldNum(GOLD);
      BIManager.Instance.BICoinData(MoneyType.Gold, ['1', String(GOLD), '28', '0']);
      if (!this.isValid) return;
      TopInfo.Instance?.getAward(TopInfoType.Gold, this.ADBtn.toWorld(), 1, 10);
      this.close();
    });
  }

  CloseBtnClick() {
    BIManager.Instance.BICommonEvent('43032');
    this.close();
  }

  private close() {
    GameData.Instance.HideBanner();
    this.node.destroy();
  }
}
