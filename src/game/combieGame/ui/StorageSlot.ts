import { Component, type Node, type Sprite } from '../../../engine';

/** A slot in the storage box, with its item or without. */
export class StorageSlot extends Component {
  icon!: Sprite;
  info!: Node;

  show(id = '') {
    this.icon.picture = id;
    this.icon.node.active = !!id;
    this.info.active = !!id;
  }
}
