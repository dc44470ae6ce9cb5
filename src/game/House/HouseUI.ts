import { Component, type Node } from '../../engine';
import { HouseTaskMgr } from './HouseTaskMgr';

/** The buttons that lead to the rooms. */
export class HouseUI extends Component {
  /** Carries `HouseTaskMgr`. */
  gameNode!: Node;

  /** The first room has the number 1. */
  LocationBtnClick(number: string) {
    this.gameNode.getComponent(HouseTaskMgr)!.MoveToTarget(Number(number) - 1);
  }
}
