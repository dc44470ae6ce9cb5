import { Component, type Node, Stretch } from '../../engine';
import { boxOf } from './boxOf';
import { CheckRenderItem } from './CheckRenderItem';
import { MapControl } from './MapControl';

type Box = ReturnType<typeof boxOf>;

/** Tells the rooms on the map "mapContainer" when they come into view and when they go. */
export class HouseGame extends Component {
  /** How far the view reaches beyond this node. */
  ViewBoxoffset = { x: 100, y: 100 };
  /** In the order of the location buttons. */
  allRoomMgr: Node[] = [];
  private svBoxRect: Box = { x: 0, y: 0, width: 0, height: 0 };

  start() {
    this.getComponent(Stretch)?.apply();
    const { x, y, width, height } = boxOf(this.node);
    const margin = this.ViewBoxoffset;
    this.svBoxRect = {
      x: x - margin.x,
      y: y - margin.y,
      width: width + 2 * margin.x,
      height: height + 2 * margin.y,
    };
    console.debug('SvBoxRect', this.svBoxRect);
    this.node.find('mapContainer')!.getComponent(MapControl)!.moveCb = () => this.CheckisDrawRoom();
  }

  CheckisDrawRoom() {
    for (const room of this.allRoomMgr) {
      const item = room.getComponent(CheckRenderItem);
      if (!item) return;
      const isInView = meet(boxOf(room), this.svBoxRect);
      if (isInView === item.isshowing) continue;
      item.isshowing = isInView;
      if (isInView) item.ExecuteEnterEvent();
      else item.ExecuteExitEvent();
    }
  }
}

const meet = (a: Box, b: Box) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
