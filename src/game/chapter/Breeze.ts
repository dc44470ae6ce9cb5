import { Component, Sprite } from '../../engine';

/** What the wind moves: leaves from the foot up, what hangs from its lower end, a ring that floats as a whole. */
export type Stirred = 'standing' | 'hanging' | 'floating';

const ROWS = 6;
/** A gust needs so many seconds for the way from the left to the right of a phone. */
const CROSSING = 1.6;
const PHONE = 750;

/** Something outdoors that never stands quite still. Only its picture moves: the node is free to hop and to pulse. */
export class Breeze extends Component {
  stirred: Stirred = 'standing';
  /** How far the wind pushes its free end, in design units. */
  strength = 5;
  /** The share of its height that the wind can't move, such as a pot. */
  firm = 0.3;
  /** Where it stands among the others: the gusts come from the left. */
  place = 0;
  // Private to the language, so that a copy has its own.
  #time = 0;
  readonly #ways = Array.from({ length: ROWS + 1 }, () => ({ x: 0, y: 0 }));

  update(seconds: number) {
    this.#time += seconds;
    const sprite = this.getComponent(Sprite);
    if (!sprite?.picture || !this.node.shownAlpha) return;
    const at = this.#time - (this.place / PHONE) * CROSSING;
    if (this.stirred === 'floating') this.float(at);
    else this.blow(at);
    sprite.pushed = this.#ways;
  }

  /** The wind comes and goes, and leaves tremble in it. */
  private blow(at: number) {
    const { firm, stirred, strength } = this;
    const gust = strength * (0.35 + 0.65 * Math.sin(at * 0.7) ** 2);
    for (let i = 0; i <= ROWS; i++) {
      const free = Math.max(0, (stirred === 'hanging' ? i / ROWS : 1 - i / ROWS) - firm) / (1 - firm);
      this.#ways[i].x = gust * free ** 1.6 * (0.35 + Math.sin(at * 2.1 - free * 0.9));
    }
  }

  private float(at: number) {
    const [tilt, lift] = [Math.sin(at * 1.3) * this.strength, Math.sin(at * 1.9) * this.strength * 0.6];
    for (const [i, way] of this.#ways.entries()) Object.assign(way, { x: tilt * (0.5 - i / ROWS), y: lift });
  }
}
