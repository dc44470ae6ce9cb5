import { Component, type Label, type Node, type Sprite } from '../../../engine';
import { CombieConfData } from '../CombieConfData';
import { starsFor } from '../rules/orders';

/** One thing that an order asks for. */
export interface OrderTarget {
  node: Node;
  icon: Sprite;
  /** The player has it: a tick, and the ground under it. */
  check: Node;
  check2: Node;
  /** Until then it can be looked up. */
  infoBtn: Node;
}

/** An order in the list. */
export class OrderCard extends Component {
  targets: OrderTarget[] = [];
  /** The stars that it pays, on the open card and on the button of a complete one. */
  counts: Label[] = [];
  /** What a complete order shows. */
  check!: Node;
  customer!: Sprite;
  star!: Node;
  order = 0;
  /** Who orders, from 1. */
  face = 0;
  private owned: boolean[] = [];

  get isComplete() {
    return this.owned.length > 0 && this.owned.every(Boolean);
  }

  get ownedCount() {
    return this.owned.filter(Boolean).length;
  }

  show(order: number, face: number) {
    this.order = order;
    this.face = face;
    this.node.name = String(order);
    this.customer.picture = `customer${face}`;
    const ids = CombieConfData.Instance.getCombieMission(order)!.target;
    const middle = (this.targets[0].node.x + this.targets[1].node.x) / 2;
    if (ids.length === 1) this.targets[0].node.x = middle;
    this.targets.forEach(({ node, icon }, i) => {
      node.active = i < ids.length;
      icon.picture = ids[i] ?? '';
    });
    for (const count of this.counts) count.text = `+${starsFor(order)}`;
  }

  /** Takes over which things the player has; tells whether that has changed. */
  setMissionCheck(owned: boolean[]) {
    const isSame = owned.length === this.owned.length && owned.every((has, i) => has === this.owned[i]);
    this.owned = owned;
    this.check.active = this.isComplete;
    this.targets.forEach(({ check, check2, infoBtn }, i) => {
      check.active = check2.active = !!owned[i];
      infoBtn.active = !owned[i];
    });
    return !isSame;
  }
}
