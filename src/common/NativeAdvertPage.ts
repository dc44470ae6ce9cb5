import { Component, type Label, loadPicture, type Sprite, screen } from '../engine';

/** An advert as the host sends it, for the game to draw. */
export type NativeAdvert = Record<string, unknown>;

/** A page over the whole screen for such an advert. It hangs on the services' node and so outlives every scene. */
export abstract class NativeAdvertPage extends Component {
  title!: Label;
  msg!: Label;
  private address = '';

  hide() {
    this.node.active = false;
  }

  protected show(advert: NativeAdvert, text: unknown, sprite: Sprite, address: unknown) {
    console.debug('Native广告回调', advert);
    this.title.text = String(advert.title ?? '');
    this.msg.text = String(text ?? '');
    this.address = typeof address === 'string' ? address : '';
    if (this.address) this.load(sprite, this.address);
    else sprite.frame = undefined;
    const { width, height } = screen.size;
    this.node.setSize(width, height);
    this.node.parent?.toTop();
    this.node.active = true;
  }

  /** The page is there before its picture. A picture that cannot be loaded leaves the one before. */
  private load(sprite: Sprite, address: string) {
    loadPicture(address).then(
      (frame) => {
        console.debug('加载图片成功');
        if (this.address !== address) return;
        sprite.frame = frame;
        console.debug('设置图片成功');
      },
      (error) => console.warn('下载图片失败', error),
    );
  }
}
