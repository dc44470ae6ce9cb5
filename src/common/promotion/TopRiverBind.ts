import { Component } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** A row of other games along the top of a scene. */
export class TopRiverBind extends Component {
  start() {
    gameSdk()?.setTopRiver(this.node);
  }
}
