import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** A row of other games along the bottom of a scene. */
export class BottomRiverBind extends Component {
  bottomPrefab!: () => Node;
  bottomItemWidth = 138;
  bottomItemStep = 15;
  content!: Node;

  start() {
    const { content, bottomPrefab, bottomItemWidth, bottomItemStep, node } = this;
    gameSdk()?.setBottomRiver(content, bottomPrefab, bottomItemWidth, bottomItemStep, node);
  }
}
