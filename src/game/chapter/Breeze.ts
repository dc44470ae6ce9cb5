import { Component, Sprite } from '../../engine';

/** What the wind moves: leaves from the foot up, what hangs from its lower end, a ring that floats as a whole. */
export type Stirred = 'standing' | 'hanging' | 'floating';

const ROWS = 6;
/** A gust needs so many seconds for the way from the left to the right of a phone. */
const CROSSING = 1.6;
const PHONE = 750;

/** How far an edge of a row gives way to the wind, and the sine and cosine of how late the wave comes to it. */
type Row = Readonly<{ give: number; sine: number; cosine: number }>;

/** Many things stir alike and share their rows, which keeps them at hand in a frame. */
const known = new Map<string, readonly Row[]>();

function rowsOf(stirred: Stirred, firm: number) {
  const key = `${stirred} ${firm}`;
  const rows =
    known.get(key) ??
    Array.from({ length: ROWS + 1 }, (_, i) => {
      const free = Math.max(0, (stirred === 'hanging' ? i / ROWS : 1 - i / ROWS) - firm) / (1 - firm);
      return { give: free ** 1.6, sine: Math.sin(free * 0.9), cosine: Math.cos(free * 0.9) };
    });
  known.set(key, rows);
  return rows;
}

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
  #sprite?: Sprite;
  #rows: readonly Row[] = [];
  readonly #ways = Array.from({ length: ROWS + 1 }, () => ({ x: 0, y: 0 }));

  onLoad() {
    this.#sprite = this.getComponent(Sprite);
    this.#rows = rowsOf(this.stirred, this.firm);
  }

  update(seconds: number) {
    this.#time += seconds;
    const sprite = this.#sprite;
    if (!this.node.isSeen || !sprite?.picture) return;
    const at = this.#time - (this.place / PHONE) * CROSSING;
    if (this.stirred === 'floating') this.float(at);
    else this.blow(at);
    sprite.pushed = this.#ways;
  }

  /** The wind comes and goes, and leaves tremble in it. */
  private blow(at: number) {
    const gust = this.strength * (0.35 + 0.65 * Math.sin(at * 0.7) ** 2);
    const [sine, cosine] = [Math.sin(at * 2.1), Math.cos(at * 2.1)];
    for (let i = 0; i <= ROWS; i++) {
      const row = this.#rows[i];
      // The sine of the wave less the row's delay.
      this.#ways[i].x = gust * row.give * (0.35 + sine * row.cosine - cosine * row.sine);
    }
  }

  private float(at: number) {
    const [tilt, lift] = [Math.sin(at * 1.3) * this.strength, Math.sin(at * 1.9) * this.strength * 0.6];
    for (let i = 0; i <= ROWS; i++) {
      this.#ways[i].x = tilt * (0.5 - i / ROWS);
      this.#ways[i].y = lift;
    }
  }
}
