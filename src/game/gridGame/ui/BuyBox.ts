import { AudioManager } from '../../../common/AudioManager';
import { BIManager } from '../../../common/BIManager';
import { Component, type Label, type Node } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { Reason, spendGold } from '../../combieGame/rules/money';
import { pressed } from '../../common/pressed';
import { ConfigManager } from '../../DataMgr/ConfigManager';
import { GoldData } from '../../DataMgr/GoldData';
import { PageMgr } from '../../UI/PageMgr';
import { TopInfoType } from '../../UI/TopInfoType';
import { GridGameData } from '../GridGameData';
import type { GridUI } from '../GridUI';

const PROP_PRICE = 120;
const TOOL_PRICES = [150, 150, 100, 120];
export const PIECES = 3;
const PRICE = { enough: 0xffffff, short: 0xff3b4e };

/** Sells more of a start prop or a tool when the last one has been used. */
export class BuyBox extends Component {
  gridUI!: GridUI;
  lackPropBox!: BoxModel;
  /** What is offered: in each group the child that is named by its number. */
  props!: Node;
  tools!: Node;
  /** What it does. */
  intro!: Label;
  price!: Label;
  isBuyProp = false;
  /** The prop or tool, or 0 before the first offer. */
  buyPropId = 0;

  onLoad() {
    this.listen('refresh_topInfo', this.onRefreshTop);
  }

  showLackProp(isProp: boolean, id: number) {
    this.isBuyProp = isProp;
    this.buyPropId = id;
    this.gridUI.showInfo(true);
    this.lackPropBox.popBox();
    this.props.active = isProp;
    this.tools.active = !isProp;
    for (const child of (isProp ? this.props : this.tools).children) child.active = child.name === String(id);
    this.intro.text = ConfigManager.Instance.getGridIntro(`${isProp ? 'qtool' : 'tool'}${id}`) ?? '';
    this.price.text = this.getPropPrice();
    this.refreshPropPrice();
  }

  getPropPrice() {
    return this.isBuyProp ? PROP_PRICE : TOOL_PRICES[this.buyPropId - 1];
  }

  /** The price is red while there is too little gold. */
  refreshPropPrice() {
    if (!this.buyPropId) return;
    const isEnough = GoldData.Instance.GetGoldNum() >= this.getPropPrice();
    this.price.node.colour = isEnough ? PRICE.enough : PRICE.short;
  }

  onRefreshTop(type: TopInfoType) {
    if (type === TopInfoType.Gold) this.refreshPropPrice();
  }

  /** The gold goes and the pieces come in one go, so that they are saved together. */
  onClick_buyProp() {
    if (!this.lackPropBox.isOpen) return;
    pressed();
    if (!spendGold(this.getPropPrice(), Reason.GridPieces)) return PageMgr.Instance.ShowADGoldPage();
    const { buyPropId: id, gridUI } = this;
    if (this.isBuyProp) {
      GridGameData.Instance.setPropCount(id, PIECES);
      gridUI.startBox.refreshPropCount(id);
    } else {
      GridGameData.Instance.setToolCount(id, PIECES);
      gridUI.gridGame.refreshTool(id);
    }
    AudioManager.Instance.playSound('coin');
    BIManager.Instance.BICommonEvent('42013');
    this.close();
  }

  onClick_closeLackProp() {
    if (!this.lackPropBox.isOpen) return;
    pressed();
    this.close();
  }

  /** The start box still needs the currency bar. */
  private close() {
    this.lackPropBox.shrikBox();
    if (!this.isBuyProp) this.gridUI.showInfo(false);
  }
}
