import { Component, Sprite } from '../engine';
import { i18nMgr } from './i18nMgr';

/** Gives the sprite on its node a picture of the chosen language. */
export class i18nSprite extends Component {
  private i18n_string = '';

  /** The picture's name. */
  get string() {
    return this.i18n_string;
  }
  set string(name: string) {
    this.i18n_string = name;
    this._resetValue();
  }

  start() {
    i18nMgr._addOrDelSprite(this, true);
    this._resetValue();
  }

  onDestroy() {
    i18nMgr._addOrDelSprite(this, false);
  }

  _resetValue() {
    const sprite = this.node?.getComponent(Sprite);
    if (!sprite || !i18nMgr.Inited) return;
    i18nMgr._getSprite(this.i18n_string, (picture) => {
      sprite.frame = picture;
    });
  }
}
