import { Component } from '../../engine';
import { GameData } from '../GameData';

/** A button that declines an advert: only some platforms ask for one. */
export class GiveupBtn extends Component {
  start() {
    this.node.active = GameData.Instance.GetCopConfig().ShowByteDance;
  }
}
