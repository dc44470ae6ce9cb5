import { Component, clamp, type Node, type NodeProps, node } from '../../engine';
import { BLEED, stretched, surface } from './surfaces';

const TRACK = 36;
const FILL = 26;

/** A progress bar; its `share` may be tweened. */
export class Bar extends Component {
  fill!: Node;
  private value = 0;

  /** From 0, empty, to 1, full. */
  get share() {
    return this.value;
  }
  set share(value: number) {
    this.value = clamp(value, 0, 1);
    this.show();
  }

  onLoad() {
    this.show();
  }

  private show() {
    const full = (this.node?.width ?? 0) - (TRACK - FILL);
    const width = full * this.value;
    this.fill.active = width > 0;
    // Shorter than it is high, the round end would turn inside out.
    this.fill.width = Math.max(width, FILL) + 2 * BLEED;
    this.fill.x = (Math.max(width, FILL) - full) / 2;
  }
}

/** `tone` colours the part that is done. What else lies on the bar, such as its figure, comes after it. */
export function bar(
  name: string,
  { tone = 'mint', share = 0, width = 300, ...props }: NodeProps & { tone?: 'mint' | 'coral' | 'gold'; share?: number },
  ...content: Node[]
): Node {
  const fill = stretched('fill', `bar_${tone}`, width, FILL);
  const made = surface(name, 'bar_track', { ...props, width, height: TRACK }, fill, node('marks', {}, ...content));
  made.addComponent(Bar, { fill }).share = share;
  return made;
}
