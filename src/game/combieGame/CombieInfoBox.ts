import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { instantiate, Label, Layout, type Node, type ScrollView } from '../../engine';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import { PopUpPage } from '../UI/PopUpPage';
import { TopInfo, TopInfoType } from '../UI/TopInfo';
import { CombieConfData } from './CombieConfData';
import { CombieGameData } from './CombieGameData';
import { collectNewItemDiamonds, hasNewItemDiamonds } from './rules/itemActions';
import { floatUp } from './ui/floatUp';
import { ItemCell } from './ui/ItemCell';

const BANNER = 9;
const REACHED = 'fl_di1';
const UNKNOWN = 'fl_di2';
const SHOWN = 'fl_di4';

/**
 * Where a merge item comes from, what it gives, and its whole chain. Diamonds wait at levels that the player has
 * reached. The box stays, unseen, until it is shown again.
 */
export class CombieInfoBox extends PopUpPage {
  title!: Label;
  producerContent!: ScrollView;
  productContent!: ScrollView;
  upgradeContent!: ScrollView;
  normalItemPref!: Node;
  levelItemPref!: Node;
  /** Shows how many diamonds have come. */
  awardEff!: Node;
  /** Arranges the parts that have something to show. */
  fitParts!: (hasProducers: boolean, hasProducts: boolean, levels: number) => void;
  private isShowBanner = true;

  /** `showItemInfo` opens the window each time. */
  override start() {}

  /** With `showsItself` the item is uncovered even if the player has never had it. */
  showItemInfo(id: string, showsItself = false, isShowBanner = true) {
    const conf = CombieConfData.Instance;
    this.isShowBanner = isShowBanner;
    if (isShowBanner) GameData.Instance.ShowBanner(BANNER);
    this.title.text = conf.getVarietyName(conf.getCombieVariety(id)) ?? '';
    const producers = conf.getProducerArr(id) ?? [];
    const products = conf.getCombieConfInfo(id)?.produceArr ?? [];
    const levels = conf.getMaxLevel(conf.getCombieVariety(id)) ?? 0;
    this.fitParts(producers.length > 0, products.length > 0, levels);
    this.fillRow(this.producerContent, producers, true);
    this.fillRow(this.productContent, products, false);
    this.fillChain(id, showsItself);
    super.start();
  }

  /** Collects what waits at a level. */
  onClick_infoDiamond(cell: ItemCell) {
    AudioManager.Instance.playSound('button');
    const amount = collectNewItemDiamonds(cell.id);
    if (amount) {
      AudioManager.Instance.playSound('coin');
      const badge = cell.diamond!;
      badge.active = false;
      const place = badge.toWorld();
      TopInfo.Instance?.getAward(TopInfoType.Diamond, place);
      floatUp(this.awardEff, place, 1, { y: 100 }).findComponent(Label)!.text = `+${amount}`;
    }
    BIManager.Instance.BICommonEvent('42022');
  }

  onClick_producerInfo({ id }: ItemCell) {
    AudioManager.Instance.playSound('button');
    PageMgr.Instance.ShowCombieInfoBox(id, true, this.isShowBanner);
    BIManager.Instance.BICommonEvent('42023');
  }

  onClick_hideInfoBox() {
    BIManager.Instance.BICommonEvent('42021');
    this.shrink(() => {
      this.node.active = false;
      if (this.isShowBanner) GameData.Instance.HideBanner();
    });
  }

  /** A short row stands in the middle, a long one begins at the left and scrolls. */
  private fillRow(row: ScrollView, ids: string[], hasInfo: boolean) {
    const { content } = row;
    for (const cell of this.renew(content, ids, this.normalItemPref)) {
      cell.infoBtn!.active = hasInfo;
      if (hasInfo) cell.infoBtn!.events.on('click', () => this.onClick_producerInfo(cell), this);
    }
    content.getComponent(Layout)!.apply();
    row.enabled = content.width > row.node.width;
    if (row.enabled) row.scrollTo({ x: 0 });
    else content.x = 0;
  }

  private fillChain(shownId: string, showsItself: boolean) {
    const conf = CombieConfData.Instance;
    const chain = conf.getCombieVariety(shownId);
    const ids = Array.from({ length: conf.getMaxLevel(chain) ?? 0 }, (_, i) => `${chain}_lv${i + 1}`);
    for (const cell of this.renew(this.upgradeContent.content, ids, this.levelItemPref)) {
      const isShown = cell.id === shownId;
      const isKnown = CombieGameData.Instance.itemUnlock(cell.id) || (isShown && showsItself);
      cell.ground!.picture = isKnown ? (isShown ? SHOWN : REACHED) : UNKNOWN;
      cell.diamond!.active = hasNewItemDiamonds(cell.id);
      cell.diamond!.events.on('click', () => this.onClick_infoDiamond(cell), this);
      if (!isKnown) cell.cover();
    }
    this.upgradeContent.scrollTo({ y: 0 });
  }

  private renew(content: Node, ids: string[], original: Node) {
    content.destroyChildren();
    return ids.map((id) => {
      const made = content.add(instantiate(original));
      made.active = true;
      const cell = made.getComponent(ItemCell)!;
      cell.show(id);
      return cell;
    });
  }
}
