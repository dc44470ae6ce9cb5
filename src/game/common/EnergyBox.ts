import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager, MoneyType } from '../../common/BIManager';
import { Component, type Label } from '../../engine';
import type { BoxModel } from '../../tools/BoxModel';
import { CombieGameData, maxEnergy } from '../combieGame/CombieGameData';
import { GoldData } from '../DataMgr/GoldData';
import { PageMgr } from '../UI/PageMgr';
import { TopInfo, TopInfoType } from '../UI/TopInfo';

const VIDEO = '50016';
/** What it gives for diamonds and for a video. */
export const REFILLS = { diamonds: 100, video: 20 };

/** Refills the merge board's energy, for diamonds or for a video. */
export class EnergyBox extends Component {
  energyBox!: BoxModel;
  /** What the next refill costs. */
  price!: Label;
  progressTxt!: Label;
  progress!: { share: number };
  private isUsed = false;

  showEnergyBox() {
    this.node.active = true;
    this.energyBox.popBox();
    this.refreshEnergyProgress();
    BIManager.Instance.BIVideoEvent(VIDEO);
  }

  refreshEnergyProgress() {
    const energy = CombieGameData.Instance.getEnergy();
    this.price.text = String(CombieGameData.Instance.getDiamondEnergyPrice());
    this.progressTxt.text = `${energy}/${maxEnergy}`;
    this.progress.share = energy / maxEnergy;
  }

  onClick_diamondEnergy() {
    AudioManager.Instance.playSound('button');
    if (this.isUsed) return;
    const record = CombieGameData.Instance;
    const price = record.getDiamondEnergyPrice();
    if (GoldData.Instance.GetDiamondNum() < price) {
      this.node.destroy();
      PageMgr.Instance.ShowCombieStoreBox();
      return;
    }
    record.addDiamondEnergyCount();
    GoldData.Instance.SetDiamondNum(-price);
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Diamond);
    this.refill(REFILLS.diamonds);
    BIManager.Instance.BICoinData(MoneyType.Diamond, ['0', String(price), '1', '0']);
  }

  onClick_videoEnergy() {
    AudioManager.Instance.playSound('button');
    if (!this.isUsed) AdsManager.Instance?.playAd(VIDEO, () => this.refill(REFILLS.video));
  }

  onClick_closeEnergyBox() {
    AudioManager.Instance.playSound('button');
    this.close();
  }

  /** The energy counts even if the box has gone meanwhile. */
  private refill(amount: number) {
    this.isUsed = true;
    CombieGameData.Instance.setEnergy(amount);
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Energy);
    if (!this.isValid) return;
    this.refreshEnergyProgress();
    this.close();
  }

  private close() {
    this.isUsed = true;
    this.energyBox.shrikBox(() => this.node.destroy());
  }
}
