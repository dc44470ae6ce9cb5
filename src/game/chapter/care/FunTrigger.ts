import { Component } from '../../../engine';

/** Fires once in its life, when the box collider on its node first touches another: a care tool has reached its place. */
export class FunTrigger extends Component {
  isEnter = false;
  private EnterCb?: () => void;

  onLoad() {
    this.node.events.on('contact', this.onContact, this);
  }

  SetEnterCB(callback: () => void) {
    this.EnterCb = callback;
  }

  private onContact() {
    if (this.isEnter) return;
    this.isEnter = true;
    this.EnterCb?.();
  }
}
