import { AudioManager } from '../../common/AudioManager';
import { Component, type Label, type Node, Sprite } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { PageMgr } from './PageMgr';

/** The room that the photo has at most. */
const WIDTH = 500;
const HEIGHT = 670;
/** How far the frame's picture reaches beyond the photo. */
const BORDER = 38;
/** What every finished makeover wins. */
export const LIKES = 9999;

/** Shows the photo of a finished makeover while its likes run up. Leads on to the ranking. */
export class HeartPageUI extends Component {
  /** Shows the photo, and a picture of the page's own where none was taken. */
  mainNode!: Node;
  /** Lies around the photo. */
  frame!: Node;
  heartlabel!: Label;
  yesBtn!: Node;
  private num = 1000;
  private isEnd = false;

  ShowPage() {
    const photo = GamePersonData.Instance.tempHeartSprite;
    if (!photo) return;
    const scale = Math.min(WIDTH / photo.width, HEIGHT / photo.height);
    this.mainNode.getComponent(Sprite)!.frame = photo;
    this.mainNode.scale = scale;
    this.frame.setSize(photo.width * scale + 2 * BORDER, photo.height * scale + 2 * BORDER);
  }

  update(seconds: number) {
    if (this.isEnd) return;
    this.num = Math.min(this.num + Math.floor(10000 * seconds), LIKES);
    this.heartlabel.text = this.num;
    if (this.num < LIKES) return;
    this.isEnd = true;
    this.yesBtn.active = true;
  }

  CheckBtnclick() {
    AudioManager.Instance.playSound('button');
    this.node.destroy();
    PageMgr.Instance.ShowRankPage();
  }
}
