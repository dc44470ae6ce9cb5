import { BIManager, PointType } from '../../common/BIManager';
import { Component } from '../../engine';
import { GameData } from '../GameData';

/** Tells statistics how long a page was open, and keeps a banner under it. Stands beside the page's own component. */
export class PageReport extends Component {
  /** The page's number among the level points. */
  point?: string;
  /** The banner's slot. */
  banner?: number;

  start() {
    if (this.point) BIManager.Instance.BILeveldata(PointType.levelStart, this.point, false);
    if (this.banner) GameData.Instance.ShowBanner(this.banner);
  }

  onDestroy() {
    if (this.point) BIManager.Instance.BILeveldata(PointType.levelComplete, this.point, false);
    if (this.banner) GameData.Instance.HideBanner();
  }
}
