import { Component } from '../../../engine';
import { CombieConfData } from '../CombieConfData';
import { CombieItemType } from '../CombieItemInfo';
import { board } from '../rules/board';
import { guidePair } from '../rules/guide';
import { mergePairs } from '../rules/merging';
import type { ItemView } from './ItemView';

const PAIR_SECONDS = 1.8;
const BOX_SECONDS = 3.5;
/** Chests and boxes that wait to be opened or used. */
const BOXES = ['box2', 'box3', 'box4', 'box5', 'box6'];
/** How far the two of a pair lean towards each other. */
const LEAN = 9;

/** While the board is left alone, items that would merge draw attention in turn, and so do boxes. */
export class MergeHints extends Component {
  views!: ItemView[];
  private pairs: number[][] = [];
  private next = 0;
  private boxes: number[] = [];
  private readonly moving = new Set<ItemView>();

  onStartTip() {
    this.onStopTip();
    const pair = guidePair();
    this.pairs = pair ? [pair] : mergePairs();
    this.next = 0;
    const paired = new Set(this.pairs.flat());
    this.boxes = pair ? [] : boxCells().filter((cell) => !paired.has(cell));
    if (this.pairs.length) this.schedule(this.showPair, PAIR_SECONDS);
    if (this.boxes.length) this.schedule(this.showBoxes, BOX_SECONDS);
  }

  onStopTip() {
    this.unscheduleAll();
    for (const view of this.moving) if (!view.isAway) view.settle();
    this.moving.clear();
  }

  private showPair() {
    const [a, b] = this.pairs[this.next++ % this.pairs.length].map((cell) => this.views[cell]);
    const way = { x: b.home.x - a.home.x, y: b.home.y - a.home.y };
    const part = LEAN / Math.hypot(way.x, way.y);
    this.pulse(a, { x: way.x * part, y: way.y * part });
    this.pulse(b, { x: -way.x * part, y: -way.y * part });
  }

  private showBoxes() {
    for (const cell of this.boxes) this.pulse(this.views[cell]);
  }

  private pulse(view: ItemView, lean?: { x: number; y: number }) {
    if (view.isAway) return;
    this.moving.add(view);
    view.pulse(lean);
  }
}

function boxCells() {
  const conf = CombieConfData.Instance;
  return board().flatMap((item, cell) =>
    item?.type === CombieItemType.Normal && BOXES.includes(conf.getCombieVariety(item.id)) ? [cell] : [],
  );
}
