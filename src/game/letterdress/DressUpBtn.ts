import { AdsManager } from '../../common/AdsManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Node } from '../../engine';
import { LockData } from '../DataMgr/LockData';
import { PageMgr } from '../UI/PageMgr';

export const DRESS_UP_VIDEO = '50077';

/** Leads to a friend's dress-up, which most of the time costs a video. */
export class DressUpBtn extends Component {
  ad!: Node;
  label!: Node;

  showPrice(costsVideo: boolean) {
    this.ad.active = costsVideo;
    this.label.setPosition(costsVideo ? 38 : 8, 4);
  }

  /** The video's reward is the dress-up, even if the letter has been put away or the scene changes meanwhile. */
  open(friend: number, costsVideo: boolean, onOpened?: () => void) {
    const open = () => {
      PageMgr.Instance.ShowChangePage(friend);
      onOpened?.();
    };
    if (!costsVideo) return open();
    AdsManager.Instance?.playAd(DRESS_UP_VIDEO, () => {
      LockData.Instance.payMakeover(friend);
      ResourceManager.Instance.whenArrived(open);
    });
  }
}
