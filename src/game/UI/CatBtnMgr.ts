import { BIManager } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Node } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { GameData } from '../GameData';
import { PageMgr } from './PageMgr';

const LEVELS = 4;

/** The button of the daily challenge. */
export class CatBtnMgr extends Component {
  /** There are tries left, and levels to clear. */
  tip!: Node;

  /** Whether there is a challenge to play. */
  static get isOpen() {
    return GameData.Instance.GetCopConfig().isShowCatBtn && ResourceManager.Instance.hasScene('blockGame');
  }

  start() {
    const profile = GamePersonData.Instance;
    if (!CatBtnMgr.isOpen) this.node.active = false;
    this.tip.active = profile.GetBlockTimes() > 0 && profile.GetBlockLevel() < LEVELS;
  }

  CatBtnClick() {
    BIManager.Instance.BICommonEvent('43063');
    PageMgr.Instance.ShowChallengePage();
  }
}
