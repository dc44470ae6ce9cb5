import { Component, distance, type Node, type NodeTouchEvent, stopTweens, tween } from '../../../engine';
import type { CombieGame } from '../CombieGame';
import { type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { board } from '../rules/board';
import { allowsMerge } from '../rules/guide';
import { canMerge } from '../rules/twins';
import type { ItemView } from './ItemView';
import { getPosByPosId, getPosIdByPos } from './places';

/** A finger that travels less taps; the item already gives way to it. */
const DRAG_WAY = 50;
/** How far twins lean towards the item in the player's hand, and from how far away they feel it. */
const LEAN = 12;
const REACH = 450;
const FREE_CELL = 0xb9f5e6;
const TWIN_CELL = 0xffe08a;

/** The finger on the board: takes up an item, lets its twins answer, and tells the game where it was put down. */
export class BoardTouch extends Component {
  game!: CombieGame;
  /** Lights up the cell under a dragged item. */
  hover!: Node;
  private from?: number;
  private item?: CombieItemInfo;
  private isDrag = false;
  private twins: ItemView[] = [];
  private target?: number;

  onLoad() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
  }

  /** Lets go of an item that has left its cell by itself. */
  drop(cell: number) {
    if (this.from === cell) this.release();
  }

  private onTouchStart({ finger }: NodeTouchEvent) {
    const { game } = this;
    const cell = getPosIdByPos(this.node.toLocal(finger));
    const item = cell !== undefined && board()[cell];
    if (!game.canDrag || this.from !== undefined || cell === undefined || !item) return;
    // An item may be carried beyond the board.
    finger.isKept = true;
    game.hints.onStopTip();
    this.from = cell;
    this.item = item;
    this.isDrag = false;
    if (item.type === CombieItemType.Lock) return;
    game.views[cell].lift();
    this.twins = game.views.filter(
      (view) => canMerge(item, board()[view.cell]) && view.cell !== cell && allowsMerge(cell, view.cell),
    );
    for (const { glow } of this.twins) light(glow);
  }

  private onTouchMove({ finger }: NodeTouchEvent) {
    const { from, item, game } = this;
    if (from === undefined || item?.type === CombieItemType.Lock) return;
    const way = distance(finger, finger.start);
    if (!this.isDrag && way >= DRAG_WAY) {
      this.isDrag = true;
      if (game.currSelectPos !== from) game.chooseItem(from);
    }
    const view = game.views[from];
    const pull = this.isDrag ? 1 : way / DRAG_WAY;
    const { home } = view;
    const { x, y } = this.node.toLocal(finger);
    view.node.setPosition(home.x + (x - home.x) * pull, home.y + (y - home.y) * pull);
    this.lean(view.node);
    this.showTarget(this.isDrag ? getPosIdByPos({ x, y }) : undefined);
  }

  private onTouchEnd(event: NodeTouchEvent) {
    const { finger } = event;
    // A quick finger may have gone on since it was last heard of.
    this.onTouchMove(event);
    const { from, isDrag, game } = this;
    if (from === undefined) return;
    this.release();
    const cell = getPosIdByPos(this.node.toLocal(finger));
    if (!isDrag) game.tapItem(from);
    else if (cell === undefined) game.dropOutside(from, finger);
    else game.dropItem(from, cell);
  }

  /** The device has taken the finger for a gesture of its own. */
  private onTouchCancel(event: NodeTouchEvent) {
    const { from } = this;
    if (from === undefined || !event.finger.isKept) return;
    this.release();
    this.game.returnItem(from);
  }

  private release() {
    for (const view of this.twins) {
      stopTweens(view.glow);
      view.glow.active = false;
      if (!view.isAway) view.settle();
    }
    this.twins = [];
    this.showTarget(undefined);
    this.from = undefined;
    this.item = undefined;
  }

  private lean({ x, y }: Node) {
    for (const { node, home, isAway } of this.twins) {
      if (isAway) continue;
      const way = Math.hypot(x - home.x, y - home.y) || 1;
      const part = (LEAN * Math.max(0, 1 - way / REACH)) / way;
      node.setPosition(home.x + (x - home.x) * part, home.y + (y - home.y) * part);
    }
  }

  private showTarget(cell?: number) {
    const { hover, target, from, twins } = this;
    if (cell === target) return;
    this.target = cell;
    const left = twins.find((view) => view.cell === target);
    if (left) tween(left.node).to(0.12, { scale: 1 }, 'quadOut').start();
    const twin = twins.find((view) => view.cell === cell);
    if (twin) tween(twin.node).to(0.18, { scale: 1.18 }, 'backOut').start();
    const isTaken = cell === undefined || cell === from || board()[cell]?.type === CombieItemType.Lock;
    hover.active = !!twin || !isTaken;
    if (!hover.active) return;
    const { x, y } = getPosByPosId(cell!);
    hover.setPosition(x, y);
    hover.colour = twin ? TWIN_CELL : FREE_CELL;
    hover.scale = 0.9;
    tween(hover).to(0.12, { scale: 1 }, 'backOut').start();
  }
}

function light(glow: Node) {
  glow.active = true;
  glow.opacity = 0;
  const breath = tween(glow).to(0.35, { opacity: 255 }, 'sineInOut').to(0.35, { opacity: 130 }, 'sineInOut');
  tween(glow).forever(breath).start();
}
