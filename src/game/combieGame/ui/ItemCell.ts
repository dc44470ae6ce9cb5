import { Component, type Label, type Node, type Sprite } from '../../../engine';
import { CombieConfData } from '../CombieConfData';

/** An item in the lists of the information boxes. What a list does not show of it is left out. */
export class ItemCell extends Component {
  icon!: Sprite;
  /** Marks what gives other items itself. */
  produce!: Node;
  infoBtn?: Node;
  level?: Label;
  itemName?: Label;
  /** The ground of a chain's level. */
  ground?: Sprite;
  /** Diamonds that wait for having reached it. */
  diamond?: Node;
  id = '';

  show(id: string) {
    const row = CombieConfData.Instance.getCombieConfInfo(id);
    this.id = id;
    this.icon.picture = id;
    this.produce.active = !!row?.produceArr;
    if (this.level) this.level.text = CombieConfData.Instance.getCombieLevel(id);
    if (this.itemName) this.itemName.text = row?.name ?? '';
  }

  /** Hides what the player does not know yet. */
  cover() {
    this.icon.picture = '';
    this.produce.active = false;
  }
}
