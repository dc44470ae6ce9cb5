import { AdsManager } from '../../common/AdsManager';
import { BIManager } from '../../common/BIManager';
import type { Node } from '../../engine';
import { GameData } from '../GameData';
import { giveReward } from './giveReward';
import { PopUpPage } from './PopUpPage';
import { TopInfo } from './TopInfo';

const VIDEO = '50078';
const BANNER = 19;
export const GOLD = 100;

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
      const from = this.isValid ? this.ADBtn.toWorld() : undefined;
      giveReward({ kind: 'gold', amount: GOLD }, { reason: 28, from, count: 10 });
      TopInfo.Instance?.tellIfHidden(`金币+${GOLD}`);
      if (from) this.close();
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
