import { Component } from '../engine';
import { AdsManager } from './AdsManager';

/** The mark on buttons that play a video. It is not to be seen when no video will play. */
export class AdIcon extends Component {
  start() {
    if (AdsManager.Instance?.TestAd) this.node.opacity = 0;
  }
}
