import { Component, type Node } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';

/** A cover that goes by itself; the first one of a run has a look of its own. */
export class loadingAnim extends Component {
  loading1!: Node;
  loading2!: Node;

  start() {
    const player = GamePersonData.Instance;
    if (player.isFirstLoading) this.loading2.active = true;
    player.isFirstLoading = false;
    this.scheduleOnce(() => this.node.destroy(), 1.5);
  }
}
