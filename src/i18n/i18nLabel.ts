import { Component, Label } from '../engine';
import { i18nMgr } from './i18nMgr';

/** Gives the label on its node a text of the chosen language. */
export class i18nLabel extends Component {
  private i18n_string = '';
  private i18n_params: string[] = [];

  /** The text's key. */
  get string() {
    return this.i18n_string;
  }
  set string(key: string) {
    this.init(key, this.i18n_params);
  }

  get params() {
    return this.i18n_params;
  }
  set params(params: string[]) {
    this.init(this.i18n_string, params);
  }

  start() {
    i18nMgr._addOrDelLabel(this, true);
    this._resetValue();
  }

  onDestroy() {
    i18nMgr._addOrDelLabel(this, false);
  }

  init(key: string, params: string[]) {
    this.i18n_string = key;
    this.i18n_params = params;
    this._resetValue();
  }

  _resetValue() {
    const label = this.node?.getComponent(Label);
    if (!label || !i18nMgr.Inited) return;
    label.text = i18nMgr._getLabel(this.i18n_string, this.i18n_params);
    label.weight = i18nMgr.getFont() ?? label.weight;
  }
}
