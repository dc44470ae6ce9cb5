import { BIManager } from '../../common/BIManager';
import { Component, type Node } from '../../engine';
import { GameData } from '../GameData';
import { GamePersonData } from './GamePersonData';
import { PageMgr } from './PageMgr';

const LEVELS = 4;

/** The button of the daily challenge. */
export class CatBtnMgr extends Component {
  /** There are tries left, and levels to clear. */
  tip!: Node;

  start() {
    const profile = GamePersonData.Instance;
    if (!GameData.Instance.GetCopConfig().isShowCatBtn) this.node.active = false;
    this.tip.active = profile.GetBlockTimes() > 0 && profile.GetBlockLevel() < LEVELS;
  }

  CatBtnClick() {
    BIManager.Instance.BICommonEvent('43063');
    PageMgr.Instance.ShowChallengePage();
  }
}
