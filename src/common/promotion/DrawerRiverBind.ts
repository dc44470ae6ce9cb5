import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** Other games in a drawer at the side. */
export class DrawerRiverBind extends Component {
  drawerIconPrefab!: () => Node;
  nodeList: Node[] = [];

  start() {
    gameSdk()?.setDrawerRiver(this.drawerIconPrefab, this.nodeList);
  }

  onDestroy() {
    gameSdk()?.resetDrawerState();
  }
}
