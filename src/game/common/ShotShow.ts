import { BIManager, PointType } from '../../common/BIManager';
import { Component, type Frame, type Node, type Sprite } from '../../engine';
import { miniGame } from '../../host/miniGames';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { GameData } from '../GameData';
import type { ShotFun } from './ShotFun';

const PAGE_ID = '2004';
const BANNER_SLOT = 7;

/** The photo page: shows a fresh photo and lets the player save or share it. */
export class ShotShow extends Component {
  shotFun!: ShotFun;
  /** The page; hidden until there is a photo. */
  content!: Node;
  shareBtn!: Node;
  saveBtn!: Node;
  photo!: Sprite;
  /** As large as the photos are to be. */
  areaNode!: Node;

  showShot() {
    const { ShowShare, isshowsaveBtn } = GameData.Instance.GetCopConfig();
    this.shareBtn.active = ShowShare;
    this.saveBtn.active = isshowsaveBtn;
    this.shotFun.ShotArea(this.areaNode, (photo) => {
      this.content.active = true;
      this.photo.frame = photo;
      BIManager.Instance.BILeveldata(PointType.levelStart, PAGE_ID, false);
    });
    GameData.Instance.ShowBanner(BANNER_SLOT);
  }

  onClick_close() {
    this.content.active = false;
    this.photo.frame = undefined;
    BIManager.Instance.BILeveldata(PointType.levelComplete, PAGE_ID, false);
    GameData.Instance.HideBanner();
  }

  /** Where the player has not allowed it yet, the platform may ask while it saves. */
  onClick_download() {
    console.debug('点击下载图片');
    const platform = miniGame();
    platform?.isGranted(platform.albumScope, (isGranted) => {
      if (!isGranted) platform.showNotice('相机权限未开启', '请在设置>隐私>相机中允许访问');
    });
    this.shotFun.SaveArea();
    BIManager.Instance.BICommonEvent(33001);
  }

  onClick_share() {
    console.debug('点击分享按钮');
    BIManager.Instance.BICommonEvent(33002);
    this.shotFun.ShareArea();
  }

  /** Takes a photo for the pages that show it later: the heart page and that of a recording. */
  GetShotSprite() {
    const profile = GamePersonData.Instance;
    // The one before has had its time.
    profile.tempHeartSprite = undefined;
    this.shotFun.ShotArea(this.areaNode, (photo) => {
      profile.tempHeartSprite = photo;
    });
  }

  SaveLocalTex(area: Node, key: string, onTaken: (photo: Frame) => void) {
    this.shotFun.SaveTexByKey(area, key, onTaken);
  }

  SaveFullScreen(key: string, onTaken: (photo: Frame) => void) {
    this.shotFun.SaveTexByKey(this.areaNode, key, onTaken);
  }
}
