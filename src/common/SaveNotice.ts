import { Component, director, type Node, type StoreTrouble, system } from '../engine';
import { reloadPage } from '../host/page';

/** Tells the player, in every scene, when progress cannot be saved. */
export class SaveNotice extends Component {
  /** There is no room, or the browser allows no storage: told once, then the player may go on. */
  fullBox!: Node;
  /** The game was opened in another tab. This one stands still until the player calls the game back to it. */
  otherTabBox!: Node;
  private told?: StoreTrouble;

  onLoad() {
    director.keep(this.node);
  }

  update() {
    const { trouble } = system.store;
    if (!trouble || trouble === this.told || this.told === 'otherTab') return;
    this.told = trouble;
    this.fullBox.active = trouble === 'full';
    this.otherTabBox.active = trouble === 'otherTab';
    this.node.toTop();
  }

  onClick_understood() {
    this.fullBox.active = false;
  }

  /** Begins anew with what the other tab has saved; that one then stands still. */
  onClick_goOnHere() {
    reloadPage();
  }
}
