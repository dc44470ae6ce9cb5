import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** A whole screen of other games in three lists. */
export class NewFullScreenRiverBind extends Component {
  midContentItemPref!: () => Node;
  topAndBottomContentItemPref!: () => Node;
  topContent!: Node;
  midContent!: Node;
  bottomContent!: Node;
  btnBack!: Node;

  start() {
    const { midContentItemPref, topAndBottomContentItemPref, topContent, midContent, bottomContent } = this;
    gameSdk()?.setNewFullScreenRiver(
      midContentItemPref,
      topAndBottomContentItemPref,
      topContent,
      midContent,
      bottomContent,
      this.btnBack,
      this.node,
    );
  }

  onDestroy() {
    gameSdk()?.resetNewFullScreenRiverState();
  }
}
