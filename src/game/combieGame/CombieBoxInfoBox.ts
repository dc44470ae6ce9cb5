import { BIManager } from '../../common/BIManager';
import { instantiate, type Label, type Node, type Sprite } from '../../engine';
import { PopUpPage } from '../UI/PopUpPage';
import { CombieConfData } from './CombieConfData';
import { ItemCell } from './ui/ItemCell';

/** What a gift box may hold. The box stays, unseen, until it is shown again. */
export class CombieBoxInfoBox extends PopUpPage {
  icon!: Sprite;
  title!: Label;
  items!: Node;
  infoItemPref!: Node;

  /** `showItemInfo` opens the window each time. */
  override start() {}

  showItemInfo(id: string) {
    const conf = CombieConfData.Instance;
    this.title.text = conf.getVarietyName(conf.getCombieVariety(id)) ?? '';
    this.icon.picture = id;
    this.items.destroyChildren();
    for (const drop of conf.getCombieConfInfo(id)?.produceArr ?? []) {
      const made = this.items.add(instantiate(this.infoItemPref));
      made.active = true;
      made.getComponent(ItemCell)!.show(drop);
    }
    super.start();
  }

  onClick_hideInfoBox() {
    BIManager.Instance.BICommonEvent('42016');
    this.shrink(() => {
      this.node.active = false;
    });
  }
}
