import { Component } from '../../engine';

/** Lights that pass a lamp in a second while they run. */
const PACE = 2.2;
const GROUPS = 3;

/** The lamps on a rim, in their order: every other one twinkles, or all run round in a chase. */
export class RimLamps extends Component {
  isRunning = false;
  private time = 0;

  update(seconds: number) {
    this.time += seconds;
    const { isRunning, time } = this;
    const twinkle = 148 + 107 * Math.cos(time * 2 * Math.PI);
    for (const [i, lamp] of this.node.children.entries()) {
      const chase = Math.cos((i / GROUPS - time * PACE) * 2 * Math.PI);
      lamp.opacity = isRunning ? 255 * Math.max(0, chase) : i % 2 ? twinkle : 0;
    }
  }
}
