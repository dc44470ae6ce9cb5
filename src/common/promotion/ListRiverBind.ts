import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** Other games in rows and columns. */
export class ListRiverBind extends Component {
  listIcon!: () => Node;
  content!: Node;
  itemWidth = 120;
  spaceX = 50;
  spaceY = 50;
  showColumn = 3;
  showRow = 2;

  start() {
    const { listIcon, content, itemWidth, spaceX, spaceY, showRow, showColumn } = this;
    gameSdk()?.setListRiver(listIcon, content, itemWidth, spaceX, spaceY, showRow, showColumn);
  }
}
