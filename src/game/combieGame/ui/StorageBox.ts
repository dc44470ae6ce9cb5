import { type Button, Component, instantiate, type Label, Layout, type Node, type ScrollView } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { pressed } from '../../common/pressed';
import { GameData } from '../../GameData';
import { PageMgr } from '../../UI/PageMgr';
import { TopInfo, TopInfoType } from '../../UI/TopInfo';
import type { CombieGame } from '../CombieGame';
import { CombieGameData } from '../CombieGameData';
import { buySlot, slotPrice } from '../rules/storage';
import { StorageSlot } from './StorageSlot';
import type { StorageStrip } from './StorageStrip';

const BANNER = 18;

/** All slots of the storage, with the next one to be bought. */
export class StorageBox extends Component {
  combieGame!: CombieGame;
  strip!: StorageStrip;
  storageBox!: BoxModel;
  /** The slots; its last child sells the next one, as long as there is one. */
  storageContent!: Node;
  /** Shows some rows of them. */
  scroll!: ScrollView;
  storagePrice!: Label;
  storageItemPref!: Node;

  onClick_showStorage() {
    pressed('42047');
    this.strip.cancelDragStorageSv();
    this.refreshStorage();
    this.refreshStoragePrice();
    this.scroll.scrollTo({ y: 0 });
    this.storageBox.popBox();
    GameData.Instance.ShowBanner(BANNER);
  }

  onClick_hideStorage() {
    pressed('42048');
    this.storageBox.shrikBox();
    GameData.Instance.HideBanner();
  }

  refreshStorage() {
    const record = CombieGameData.Instance;
    const { slots, storageContent } = this;
    for (let missing = record.getStorageCount() - slots.length; missing > 0; missing--) {
      const slot = storageContent.add(instantiate(this.storageItemPref), 0);
      slot.active = true;
    }
    this.slots.forEach((slot, i) => {
      slot.show(record.getStorageItems()[i]?.id);
    });
  }

  refreshStoragePrice() {
    const price = slotPrice();
    this.storageContent.children.at(-1)!.active = price !== undefined;
    if (price !== undefined) this.storagePrice.text = price;
  }

  /** Buys a slot. At the end of the prices there is none. */
  onClick_addStorageBtm() {
    pressed('42049');
    if (slotPrice() === undefined) return;
    if (!buySlot()) return PageMgr.Instance.ShowADGoldPage();
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Gold);
    this.refreshStorage();
    this.refreshStoragePrice();
    // The next one to be had stays in sight.
    this.storageContent.getComponent(Layout)!.apply();
    this.scroll.scrollTo({ y: 1 }, 0.3);
  }

  /** Takes the item of a slot out to the first free cell. */
  onClick_storageItem({ node }: Button) {
    const slot = node.siblingIndex;
    if (!CombieGameData.Instance.getStorageItems()[slot]) return;
    pressed('42050');
    if (!this.combieGame.storageOut(slot)) return;
    this.strip.storageSvItemOut(slot);
    this.refreshStorage();
  }

  onClick_storageInfo({ node }: Button) {
    const item = CombieGameData.Instance.getStorageItems()[node.parent!.siblingIndex];
    pressed(item && '42051');
    if (item) PageMgr.Instance.ShowCombieInfoBox(item.id);
  }

  private get slots() {
    return this.storageContent.children.flatMap((child) => child.getComponent(StorageSlot) ?? []);
  }
}
