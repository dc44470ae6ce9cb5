import { Component } from '../../engine';
import { GameData } from '../GameData';

/** Shows a page's give-up button only where the host asks for one. */
export class GiveupBtn extends Component {
  onLoad() {
    this.node.active = GameData.Instance.GetCopConfig().ShowByteDance;
  }
}
