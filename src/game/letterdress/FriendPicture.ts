import { Component, type Frame, type Node, releaseCapture, type Sprite } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { findFriendPhoto } from './friendPhotos';

/** A letter friend as they wrote, and after their makeover as the player has dressed them. */
export class FriendPicture extends Component {
  /** The start of the names of the usual pictures, which have the friend's number and, after a makeover, `_happy`. */
  usual = '';
  sprite!: Sprite;
  /** Hides what of the photo has no room, with all that lies on it. */
  mount!: Node;
  photo!: Sprite;
  private friend = 0;
  private frame?: Frame;

  onLoad() {
    this.listen('onFriendDressed', (friend) => {
      if (friend === this.friend) this.show(friend);
    });
  }

  onDestroy() {
    if (this.frame) releaseCapture(this.frame);
  }

  async show(friend: number) {
    const isHappy = GamePersonData.Instance.GetChangePersonReward().includes(friend);
    this.friend = friend;
    this.sprite.picture = `${this.usual.replace('*', `${friend}`)}${isHappy ? '_happy' : ''}`;
    this.mount.active = false;
    const photo = findFriendPhoto(friend);
    this.sprite.node.active = !photo;
    try {
      const frame = await photo;
      if (frame && this.isValid && this.friend === friend) this.hang(frame);
    } catch (error) {
      console.warn('The photo of a friend cannot be shown', error);
      if (this.friend === friend) this.sprite.node.active = true;
    }
  }

  /** The photo fills the mount's width and begins at its top. */
  private hang(frame: Frame) {
    if (this.frame) releaseCapture(this.frame);
    this.frame = this.photo.frame = frame;
    const { width, height } = this.mount;
    const scale = width / frame.width;
    this.photo.node.scale = scale;
    this.photo.node.y = (height - frame.height * scale) / 2;
    this.mount.active = true;
  }
}
