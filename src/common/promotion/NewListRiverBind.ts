import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** A list of other games that moves by itself. */
export class NewListRiverBind extends Component {
  newListIcon!: () => Node;
  content!: Node;
  listIcomWidth = 120;
  iconWidth = 116;
  spaceX = 50;
  spaceY = 50;

  start() {
    const { newListIcon, content, listIcomWidth, iconWidth, spaceX, spaceY, node } = this;
    gameSdk()?.setNewListRiver(newListIcon, content, listIcomWidth, iconWidth, spaceX, spaceY, node);
  }

  onDestroy() {
    gameSdk()?.resetNewListRiver();
  }
}
