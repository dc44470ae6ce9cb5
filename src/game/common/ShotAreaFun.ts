import { Component, type Frame } from '../../engine';
import type { ShotFun } from './ShotFun';

/** Takes photos as large as its own node. */
export class ShotAreaFun extends Component {
  shotFun!: ShotFun;

  shot(onTaken: (photo: Frame) => void) {
    this.shotFun.ShotArea(this.node, onTaken);
  }
}
