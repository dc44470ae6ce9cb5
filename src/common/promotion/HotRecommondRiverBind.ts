import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** Games that many people play. */
export class HotRecommondRiverBind extends Component {
  hotRecomIconPref!: () => Node;
  content!: Node;
  hotRecomIconPrefWidth = 240;
  iconWitdh = 240;
  btn_next!: Node;
  btn_back!: Node;

  start() {
    const { hotRecomIconPref, content, hotRecomIconPrefWidth, iconWitdh, btn_next, btn_back, node } = this;
    gameSdk()?.setHotRecommondRiver(
      hotRecomIconPref,
      content,
      hotRecomIconPrefWidth,
      iconWitdh,
      btn_back,
      btn_next,
      node,
    );
  }
}
