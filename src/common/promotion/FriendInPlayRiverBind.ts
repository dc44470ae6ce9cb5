import { Component, type Node } from '../../engine';
import { gameSdk } from '../../host/gameSdk';

/** Games that friends are playing. */
export class FriendInPlayRiverBind extends Component {
  friendInPlayIconPref!: () => Node;
  content!: Node;
  friendInPlayIconPrefWidth = 240;
  iconWitdh = 240;
  btn_next!: Node;

  start() {
    const { friendInPlayIconPref, content, friendInPlayIconPrefWidth, iconWitdh, btn_next, node } = this;
    gameSdk()?.setFriendInPlayRiver(
      friendInPlayIconPref,
      content,
      friendInPlayIconPrefWidth,
      iconWitdh,
      btn_next,
      node,
    );
  }
}
