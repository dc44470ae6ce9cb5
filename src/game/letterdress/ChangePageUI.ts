import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { Component, events, instantiate, type Node, Sprite, Toggle } from '../../engine';
import { Reason, spendGold } from '../combieGame/rules/money';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { LockData } from '../DataMgr/LockData';
import { payReward } from '../DataMgr/rewards';
import { flyReward } from '../UI/giveReward';
import { PageMgr } from '../UI/PageMgr';
import { TopInfo } from '../UI/TopInfo';
import { takeFriendPhoto } from './friendPhotos';
import { LetterDress } from './LetterDress';
import type { PhotoBooth } from './PhotoBooth';

/** Hair, clothes, shoes, and what is held or worn beside. */
export const STEPS = [1, 2, 3, 4] as const;
export type Step = (typeof STEPS)[number];
const OPTIONS = [1, 2, 3];
/** The steps lie side by side. */
const PAGE_WIDTH = 750;
const ROW_Y = -543;
/** Of an option, in gold. */
export const PRICE = 100;
/** A friend's size on the photos. */
const ON_PHOTO = 0.7;
/** The rewarded videos by step. */
const VIDEOS = ['50075', '50074', '50076', '53003'];
/** Pages whose opening is reported as an offer of videos. */
const OFFERS: Record<number, string> = { 2: '50075', 4: '50076' };
/** For a friend's first makeover. */
export const REWARD = { kind: 'diamond', amount: 30 } as const;
const REWARD_REASON = 24;

const optionCard = (friend: number, step: number, option: number) => `ui_s${friend}_change${step}_${option}`;
const send = (event: string) => BIManager.Instance.BICommonEvent(event);
const playButton = () => AudioManager.Instance.playSound('button');

/** The dress-up of a letter friend: four pages of three options each, then a photo of before and after. */
export class ChangePageUI extends Component {
  /** The friends' figures. */
  allperson: LetterDress[] = [];
  /** The options of each step, side by side in the friend's order. */
  chooseParent!: Node;
  leftBtn!: Node;
  rightBtn!: Node;
  confirmBtn!: Node;
  bg5!: Node;
  /** Light round the finished photo. */
  partNode!: Node;
  /** The photos, with the reward "diamond" and the button "close". */
  getPage!: Node;
  booth!: PhotoBooth;

  personNum = 1;
  cDress!: LetterDress;
  /** The page on show. */
  cStep = 1;
  /** The steps of each friend as pages. */
  ChangeOrder = [
    [1, 2, 4, 3],
    [1, 2, 3, 4],
    [1, 2, 3, 4],
    [1, 2, 3, 4],
    [2, 1, 3, 4],
    [1, 2, 3, 4],
    [1, 2, 3, 4],
    [1, 2, 3, 4],
  ];
  finalcb?: () => void;
  /** What is worn, by step. */
  private readonly chosen = new Map<number, Toggle>();
  private isConfirmed = false;

  start() {
    BIManager.Instance.BIVideoEvent('50074');
  }

  onDestroy() {
    TopInfo.Instance?.holdBalances(false);
  }

  ShowPage(friend: number, callback?: () => void) {
    this.finalcb = callback;
    this.personNum = friend;
    this.allperson.forEach((figure, i) => {
      figure.node.active = i + 1 === friend;
    });
    this.cDress = this.allperson[friend - 1];
    this.cDress.InitializedPerson(friend);
    this.showBefore(friend);
    const profile = GamePersonData.Instance;
    for (const step of STEPS) {
      const [gold, video] = [profile.CheckGoldLock(friend, step), profile.CheckADLock(friend, step)];
      for (const option of OPTIONS) {
        const card = this.option(step, option);
        card.find('main')!.getComponent(Sprite)!.picture = optionCard(friend, step, option);
        const isOpen = LockData.Instance.isMakeoverPaid(friend, `${step}_${option}`);
        card.find('gold')!.active = gold === option && !isOpen;
        card.find('ad')!.active = video === option && !isOpen;
      }
    }
    this.order.forEach((step, i) => {
      this.chooseParent.find(`${step}`)!.x = PAGE_WIDTH * i;
    });
    this.booth.open(friend);
    this.resume();
    this.showStep();
  }

  // Choosing

  Step1ToggleChanged(toggle: Toggle) {
    this.choose(1, toggle);
  }

  Step2ToggleChanged(toggle: Toggle) {
    this.choose(2, toggle);
  }

  Step3ToggleChanged(toggle: Toggle) {
    this.choose(3, toggle);
  }

  Step4ToggleChanged(toggle: Toggle) {
    this.choose(4, toggle);
  }

  // Turning the pages

  LeftBtnClick() {
    this.cStep--;
    this.CheckLeftBtn();
    send('43048');
  }

  RightBtnClick() {
    send('43047');
    this.cStep++;
    this.CheckLeftBtn();
    this.reportOffer();
  }

  /** A frame of the film leads to its page. */
  FrameClick(page: number) {
    if (this.isConfirmed || page === this.cStep) return;
    this.cStep = page;
    this.CheckLeftBtn();
    this.reportOffer();
  }

  CheckLeftBtn() {
    this.showStep();
    playButton();
  }

  // The photo

  ConfirmBtnClick() {
    if (this.isConfirmed) return;
    this.isConfirmed = true;
    LockData.Instance.finishMakeover(this.personNum);
    send('43046');
    playButton();
    for (const part of [this.chooseParent, this.leftBtn, this.rightBtn, this.confirmBtn, this.bg5]) part.active = false;
    this.partNode.opacity = 255;
    this.cDress.node.scale = ON_PHOTO;
    if (!this.chosen.has(1)) this.cDress.smile();
    this.getPage.active = true;
    const profile = GamePersonData.Instance;
    const isFirst = !profile.GetChangePersonReward().includes(this.personNum);
    const [diamond, close] = ['diamond', 'close'].map((name) => this.getPage.find(name)!);
    diamond.active = isFirst;
    if (isFirst) {
      profile.AddChangeLetterPerson(this.personNum);
      // Paid at once: whoever leaves the game before the photo is closed has it as well. The bar shows it with its icons.
      TopInfo.Instance?.holdBalances(true);
      payReward(REWARD, REWARD_REASON);
    }
    close.active = true;
    this.booth.develop(this.cDress, this.getPage, [diamond, close]);
    takeFriendPhoto(this.cDress, this.booth.after.place);
    events.emit('onFriendDressed', this.personNum);
  }

  GetCloseBtnClick() {
    this.getPage.find('close')!.active = false;
    const diamond = this.getPage.find('diamond')!;
    if (!diamond.active) return this.node.destroy();
    send('43062');
    AudioManager.Instance.playSound('jem');
    flyReward(REWARD, { from: diamond.toWorld(), count: 10, onArrived: () => this.node.destroy() });
  }

  /** A copy of the friend stays on the old photo. */
  private showBefore(friend: number) {
    const copy = this.booth.before.place.add(instantiate(this.cDress.node)).getComponent(LetterDress)!;
    copy.node.scale = ON_PHOTO;
    copy.InitializedPerson(friend);
    copy.freeze();
  }

  /** A makeover that was broken off goes on with what the friend had on. */
  private resume() {
    for (const step of STEPS) {
      const option = LockData.Instance.wornOption(this.personNum, step);
      if (!option) continue;
      this.putOn(step, this.option(step, option).getComponent(Toggle)!);
      this.booth.keep(this.pageOf(step), optionCard(this.personNum, step, option));
    }
    if (this.chosen.size) this.cDress.hop();
  }

  private get order() {
    return this.ChangeOrder[this.personNum - 1];
  }

  private pageOf(step: Step) {
    return this.order.indexOf(step) + 1;
  }

  private option(step: number, option: number) {
    return this.chooseParent.find(`${step}/${option}`)!;
  }

  private showStep() {
    this.chooseParent.setPosition(-PAGE_WIDTH * (this.cStep - 1), ROW_Y);
    this.leftBtn.active = this.cStep > 1;
    this.rightBtn.active = this.cStep < STEPS.length;
    this.booth.turnTo(this.cStep);
    this.guide();
    // The arrows stay where they are: a double tap would leave a step out.
    PageMgr.Instance.awaitDoubleTap();
  }

  private reportOffer() {
    const offer = OFFERS[this.cStep];
    if (offer) BIManager.Instance.BIVideoEvent(offer);
  }

  /** Shows what to do next, so that nobody forgets a step. */
  private guide() {
    const empty = STEPS.filter((page) => !this.chosen.has(this.order[page - 1]));
    this.booth.guide({ page: this.cStep, step: this.order[this.cStep - 1], empty, isLast: this.confirmBtn.active });
  }

  private choose(step: Step, toggle: Toggle) {
    playButton();
    const [gold, video] = [toggle.node.find('gold')!, toggle.node.find('ad')!];
    if (gold.active) {
      if (!spendGold(PRICE, Reason.FriendOption)) {
        this.mark(step);
        PageMgr.Instance.ShowADGoldPage();
        return;
      }
      gold.active = false;
    } else if (video.active) {
      this.mark(step);
      AdsManager.Instance?.playAd(VIDEOS[step - 1], () => {
        if (this.isConfirmed) return;
        video.active = false;
        this.apply(step, toggle);
      });
      return;
    }
    this.apply(step, toggle);
  }

  private apply(step: Step, toggle: Toggle) {
    LockData.Instance.payMakeover(this.personNum, `${step}_${toggle.node.name}`);
    // A video may end after the page has gone.
    if (!this.isValid) return;
    this.putOn(step, toggle);
    this.booth.snap(this.cDress, this.pageOf(step), optionCard(this.personNum, step, Number(toggle.node.name)));
    this.guide();
  }

  private putOn(step: Step, toggle: Toggle) {
    this.chosen.set(step, toggle);
    this.mark(step);
    this.cDress[`ChangeDress${step}`](Number(toggle.node.name));
    if (step === this.order.at(-1)) this.confirmBtn.active = true;
  }

  /** Only what is worn is marked: an option that stayed locked can be tapped again. */
  private mark(step: number) {
    for (const option of OPTIONS) {
      const toggle = this.option(step, option).getComponent(Toggle)!;
      toggle.isOn = toggle === this.chosen.get(step);
    }
  }
}
