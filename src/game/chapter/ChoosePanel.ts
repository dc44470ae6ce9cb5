import { DYE_LISTS } from '../../../art/person/dyes';
import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager, MoneyType } from '../../common/BIManager';
import { Component, events, type Toggle } from '../../engine';
import { DragFun } from '../../tools/DragFun';
import { GoldData } from '../DataMgr/GoldData';
import { LockData } from '../DataMgr/LockData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import type { ChapterViews } from './ChapterViews';
import { longListOf, viewOf } from './chapterTasks';
import { storedChoices } from './choices';
import type { LockKind, Option, OptionPanel } from './OptionPanel';
import { RemouldType } from './RemouldType';

const BANNER = 15;
const INTERSTITIAL = 2;

/** A list of jewellery: where its locks are kept. */
interface Jewellery {
  picture: string;
  video(chapter: number): number[];
  gold(chapter: number): number[];
  open(chapter: number, lock: LockKind, option: number): void;
  /** Why gold was spent, for the statistics. */
  reason: string;
}

const locks = () => LockData.Instance;

const EARRINGS: Jewellery = {
  picture: 'ui_earring_',
  video: (chapter) => locks().GetEarringADLock(chapter),
  gold: (chapter) => locks().GetEarringGoldLock(chapter),
  open(chapter, lock, option) {
    if (lock === 'video') locks().SetUnLockEarringAD(chapter, option);
    else locks().SetUnLockEarringGoldAD(chapter, option);
  },
  reason: '26',
};

const NECKLACES: Jewellery = {
  picture: 'ui_necklace_',
  video: (chapter) => locks().GetNeckLaceADLock(chapter),
  gold: (chapter) => locks().GetNecklaceGoldLock(chapter),
  open(chapter, lock, option) {
    if (lock === 'video') locks().SetUnLockNecklaceAD(chapter, option);
    else locks().SetUnLockNecklaceGoldAD(chapter, option);
  },
  reason: '27',
};

/** Each view has a placement of its own. */
const VIDEO_ORDER = [RemouldType.House, RemouldType.MakeUP, RemouldType.DressUP];

/** What opens an option for good, by the kind of its lock. */
export const PRICE = { gold: 100, diamond: 20, jewellery: 120 };

/** Lets the player choose an option: each pick is tried on at once, a locked one is paid for first. */
export abstract class ChoosePanel extends Component {
  /** The long list, also for make-up. */
  chooseDressNode!: OptionPanel;
  /** Three options side by side. */
  chooseHouseNode!: OptionPanel;
  /** The panel that is open, its task and its options. */
  chooseNode?: OptionPanel;
  private chooseTask = 0;
  private options: Option[] = [];
  /** The option that is tried on; 0 while nothing has been picked. */
  chooseID = 0;

  abstract gameCon: ChapterViews;

  get def() {
    return this.gameCon.def;
  }

  /** Opens the panel for a task; with a close button if the player may leave everything as it was. */
  ShowChangeItem(task: number, hasThreeSlots: boolean, canClose: boolean) {
    this.ShowChoose(task, hasThreeSlots);
    this.chooseNode!.closeBtn.active = canClose;
    if (!canClose) return;
    const { chapter } = this.def;
    const owner = viewOf(chapter, task) === RemouldType.House ? 'House' : 'Dress';
    this.chooseNode!.framePresent(storedChoices(chapter, owner)[task]);
    PageMgr.Instance.awaitDoubleTap();
  }

  ShowChoose(task: number, hasThreeSlots: boolean) {
    GameData.Instance.ShowBanner(BANNER);
    this.chooseNode = hasThreeSlots ? this.chooseHouseNode : this.chooseDressNode;
    this.chooseNode.closeBtn.active = false;
    this.chooseTask = task;
    this.chooseID = 0;
    this.options = this.optionsOf(task);
    this.chooseNode.open(this.options);
    if (viewOf(this.def.chapter, task) === RemouldType.House) this.gameCon.houseDress.stepAside(task);
  }

  /** The player has tapped an option. */
  ChooseToggleChange(toggle: Toggle) {
    if (!toggle.isOn) return;
    AudioManager.Instance.playSound('button');
    const option = Number(toggle.node.name);
    const { lock } = this.options[option - 1];
    // Until it is paid for, the option before it stays the picked one.
    if (lock) this.chooseNode?.select(this.chooseID);
    if (!lock) this.pick(option);
    else if (lock === 'video') this.watchFor(option);
    else this.payFor(option, lock);
  }

  ChooseConfirmBtnClick() {
    this.closePanel();
    GameData.Instance.ShowInterstitialAD(INTERSTITIAL);
    this.confirm();
  }

  protected abstract confirm(): void;

  /** Leaves everything as it was before the panel opened. */
  DressCloseBtnClick() {
    this.closePanel();
    this.gameCon.showButtons();
    this.gameCon.showChooseItem(true);
    this.gameCon.BackDress();
    PageMgr.Instance.awaitDoubleTap();
  }

  HouseClosebtnClick() {
    this.DressCloseBtnClick();
    this.gameCon.houseNode.getComponent(DragFun)!.canDrag = true;
    this.gameCon.houseDress.StopFadeTween();
    this.gameCon.houseDress.stepBack();
    this.gameCon.drawBack();
  }

  /** Closes the panel; the one that is tried on stays on. */
  protected closePanel() {
    GameData.Instance.HideBanner();
    AudioManager.Instance.playSound('button');
    this.chooseNode?.close();
    this.chooseNode = undefined;
  }

  private pick(option: number) {
    this.chooseID = option;
    const task = this.chooseTask;
    if (viewOf(this.def.chapter, task) === RemouldType.House) events.emit('ChangeHouse', task, option, true);
    else events.emit('ChangePersonDress', task, option);
    this.chooseNode?.select(option);
  }

  // Locks

  private optionsOf(task: number): Option[] {
    const { chapter, jewelleryCount, videoGate } = this.def;
    if (longListOf(chapter, task) === 'dyes') return DYE_LISTS[chapter].map((dye) => ({ picture: `color_${dye}` }));
    const jewellery = this.jewelleryOf(task);
    if (jewellery) {
      const [video, gold] = [jewellery.video(chapter), jewellery.gold(chapter)];
      return Array.from({ length: jewelleryCount }, (_, i) => ({
        picture: `${jewellery.picture}${i + 1}`,
        lock: lockOf(i + 1, { video, gold }),
        price: PRICE.jewellery,
      }));
    }
    const key = `${chapter}_${task}`;
    const [video, gold, diamond] = [
      GameData.Instance.GetisShowReward(videoGate) ? locks().GetLockArray(key) : [],
      locks().GetGoldArray(key),
      locks().GetDiamondArray(key),
    ];
    return [1, 2, 3].map((option) => {
      const lock = lockOf(option, { video, gold, diamond });
      return {
        picture: `${locks().GetUIName(key)}${option}`,
        lock,
        price: lock === 'diamond' ? PRICE.diamond : PRICE.gold,
      };
    });
  }

  private jewelleryOf(task: number) {
    const list = longListOf(this.def.chapter, task);
    return list && { earrings: EARRINGS, necklace: NECKLACES, dyes: undefined }[list];
  }

  /** The video belongs to the option for which it was asked, whatever the player does meanwhile. */
  private watchFor(option: number) {
    const { chooseTask: task, chooseID: before } = this;
    const { chapter, firstVideo } = this.def;
    const placement = `${firstVideo + VIDEO_ORDER.indexOf(viewOf(chapter, task))}`;
    BIManager.Instance.BIVideoEvent(placement);
    AdsManager.Instance?.playAd(placement, () => {
      this.open(task, option, 'video');
      if (!this.isValid || !this.chooseNode || this.chooseTask !== task) return;
      this.unlock(option);
      // The player may have picked something else while waiting.
      if (this.chooseID === before) this.pick(option);
    });
  }

  private payFor(option: number, lock: 'gold' | 'diamond') {
    const { chooseTask: task } = this;
    const { price = 0 } = this.options[option - 1];
    const money = GoldData.Instance;
    const isGold = lock === 'gold';
    if ((isGold ? money.GetGoldNum() : money.GetDiamondNum()) < price) {
      if (isGold) PageMgr.Instance.ShowADGoldPage();
      else PageMgr.Instance.ShowCombieStoreBox(true);
      return;
    }
    const reason = this.jewelleryOf(task)?.reason ?? (isGold ? '31' : '32');
    BIManager.Instance.BICoinData(isGold ? MoneyType.Gold : MoneyType.Diamond, ['0', `${price}`, reason, '0']);
    if (isGold) money.SetGoldNum(-price);
    else money.SetDiamondNum(-price);
    this.open(task, option, lock);
    this.unlock(option);
    this.pick(option);
  }

  /** Opens an option for good. */
  private open(task: number, option: number, lock: LockKind) {
    const { chapter } = this.def;
    const jewellery = this.jewelleryOf(task);
    if (jewellery) jewellery.open(chapter, lock, option);
    else locks().AddLockStr(`${chapter}_${task}_${option}`);
  }

  private unlock(option: number) {
    this.options[option - 1].lock = undefined;
    this.chooseNode?.unlock(option);
  }
}

/** The first of an option's locks. */
function lockOf(option: number, lists: Partial<Record<LockKind, number[]>>) {
  return (Object.keys(lists) as LockKind[]).find((kind) => lists[kind]!.includes(option));
}
