import { CloudManager } from '../../cloud/CloudManager';
import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { PlatformTool } from '../../common/PlatformTool';
import { ResourceManager } from '../../common/ResourceManager';
import {
  Button,
  Component,
  director,
  distance,
  events,
  instantiate,
  type Label,
  Node,
  type Point,
  type Sprite,
  Stretch,
  tween,
} from '../../engine';
import { flyIcons } from '../../tools/flyIcons';
import { DateFormat, Tools } from '../../tools/Tools';
import { CombieConfData } from '../combieGame/CombieConfData';
import { CombieGameBtn } from '../combieGame/CombieGameBtn';
import { CombieGameData, maxEnergy } from '../combieGame/CombieGameData';
import { CombieMissionBtn } from '../combieGame/CombieMissionBtn';
import { addEnergyTime, regenerateEnergy } from '../combieGame/rules/energy';
import { GoldData } from '../DataMgr/GoldData';
import { TaskData } from '../DataMgr/TaskData';
import { GridGameData } from '../gridGame/GridGameData';
import { PageMgr } from './PageMgr';
import { TopInfoType } from './TopInfoType';

export { TopInfoType };

/** Seconds without a touch before the finger shows that a new level can be had. */
const HINT_DELAY = 3;

type Unlimited = TopInfoType.Energy | TopInfoType.Heart;

const HOLDABLE = [TopInfoType.Gold, TopInfoType.Diamond, TopInfoType.Energy] as const;
type Holdable = (typeof HOLDABLE)[number];

function balanceOf(type: Holdable) {
  if (type === TopInfoType.Energy) return CombieGameData.Instance.getEnergy();
  return type === TopInfoType.Gold ? GoldData.Instance.GetGoldNum() : GoldData.Instance.GetDiamondNum();
}

const gameTime = () => CloudManager.Instance.getDate().getTime();
const secondsSince = (time: number) => (gameTime() - time) / 1000;
const clockText = (seconds: number) => (seconds > 0 ? Tools.toDateFormat(seconds, DateFormat.MS) : '');

/**
 * The currency bar, in the scenes that have one: balances, the merge level, energy that grows back, and the flight of
 * every reward to its place. Whoever pays a reward changes the balance first and then calls `getAward`.
 */
export class TopInfo extends Component {
  /** The bar of the current scene. */
  static Instance?: TopInfo;

  energyCount!: Label;
  goldCount!: Label;
  diamondCount!: Label;
  heartCount!: Label;
  level!: Label;
  exProgress!: Sprite;
  /** The level badge; its children "tip1" and "tip2" show that the next level can be had. */
  exNode!: Node;
  energyCounter!: Label;
  heartCounter?: Label;
  /** Take the place of a number while there is no limit. */
  infinityIcon!: Node;
  gridInfinityIcon!: Node;
  /** Points at the level badge. */
  finger?: Node;

  // The slots, which open the boxes where there is more to be had
  energyIcon!: Node;
  goldIcon!: Node;
  diamondIcon!: Node;
  heartIcon!: Node;

  // Originals of the flying icons
  energyEff!: Node;
  goldEff!: Node;
  diamondEff!: Node;
  starEff!: Node;
  heartEff!: Node;
  exEff!: Node;

  private readonly unlimited: Record<Unlimited, boolean> = { [TopInfoType.Energy]: false, [TopInfoType.Heart]: false };
  private canTipEx = true;
  /** The experience for the next level is there. */
  private isTipEx = false;
  private canShowEx = true;
  /** What the bar goes on showing while prizes that are paid already are still a secret. */
  private held?: Partial<Record<TopInfoType, number>>;

  onLoad() {
    TopInfo.Instance = this;
    this.exNode.events.on('click', this.openLevelBox, this);
    this.listen('touch_screen', this.waitWithHint);
    this.listen('onShowTaskTip', this.waitWithHint);
    this.listen('onBalanceChange', this.refreshTopInfo);
    const slots: [Node, () => void][] = [
      [this.energyIcon, () => PageMgr.Instance.ShowEnergyBox(true)],
      [this.goldIcon, () => PageMgr.Instance.ShowADGoldPage(true)],
      [this.diamondIcon, () => PageMgr.Instance.ShowCombieStoreBox(true)],
      [this.heartIcon, () => events.emit('show_heartBox')],
    ];
    for (const [slot, open] of slots) {
      const plus = slot.find('jia');
      if (!AdsManager.Instance?.TestAd) slot.events.on('click', open, this);
      else if (plus) plus.opacity = 0;
    }
  }

  start() {
    const { Diamond, Energy, Gold, Heart, Ex } = TopInfoType;
    for (const type of [Diamond, Energy, Gold, Heart, Ex]) this.refreshTopInfo(type);
    // Hearts are to be had only where they are needed. Elsewhere their number may spread over half of the plus's place.
    if (!events.has('show_heartBox')) {
      const plus = this.heartIcon.find('jia')!;
      const room = (plus.width * plus.scale) / 2;
      this.heartIcon.getComponent(Button)!.enabled = false;
      plus.active = false;
      this.heartCount.node.width += room;
      for (const shown of [this.heartCount.node, this.gridInfinityIcon]) shown.x += room / 2;
    }
    const icon = this.finger?.find('icon');
    if (icon) {
      icon.setPosition(50, -50);
      const tap = tween(icon).to(0.3, { x: 0, y: 0 }, 'quadInOut').to(0.3, { x: 50, y: -50 }, 'quadInOut');
      tween(icon).forever(tap).start();
    }
    const margin = this.getComponent(Stretch);
    if (!margin || PlatformTool.IsPad) return;
    margin.top = Math.max(0, Tools.getWxMenuButtonTop(2) - 30);
    margin.apply();
  }

  onDestroy() {
    if (TopInfo.Instance === this) TopInfo.Instance = undefined;
  }

  /** Nothing is lost while the clock stands still: everything counts from stored times. */
  update() {
    if (CloudManager.Instance.IsSyncingTime) return;
    this.countUnlimited(TopInfoType.Energy, CombieGameData.Instance, this.energyCounter);
    this.countUnlimited(TopInfoType.Heart, GridGameData.Instance, this.heartCounter);
    this.growEnergy();
  }

  /** Opens the share box also where nobody can be shared with. */
  onClick_testShare() {
    PageMgr.Instance.ShowShareBox(undefined, true);
  }

  // Balances

  /** Shows the present balance of one kind, or the one that is held. */
  refreshTopInfo(type: TopInfoType) {
    if (type === TopInfoType.Gold) this.goldCount.text = this.countOf(type);
    if (type === TopInfoType.Diamond) this.diamondCount.text = this.countOf(type);
    if (type === TopInfoType.Energy) {
      this.infinityIcon.active = this.getInfinityMode();
      this.energyCount.text = this.getInfinityMode() ? '' : this.countOf(type);
    }
    if (type === TopInfoType.Heart) {
      this.gridInfinityIcon.active = this.getGridInfinity();
      this.heartCount.text = this.getGridInfinity() ? '' : String(GridGameData.Instance.getHeartCount());
      if (!this.getGridInfinity()) write(this.heartCounter, '');
    }
    if (type === TopInfoType.Ex) this.showLevel();
    events.emit('refresh_topInfo', type);
  }

  /** Keeps gold, diamonds and energy as they are shown, while prizes that are paid already are still a secret. */
  holdBalances(isHeld: boolean) {
    if (isHeld === !!this.held) return;
    this.held = isHeld ? Object.fromEntries(HOLDABLE.map((type) => [type, balanceOf(type)])) : undefined;
    if (!isHeld) for (const type of HOLDABLE) this.refreshTopInfo(type);
  }

  /** A prize has been seen: it joins the balance that is held. */
  countPrize(type: TopInfoType, amount: number) {
    const shown = this.held?.[type];
    if (shown === undefined) return;
    this.held![type] = shown + amount;
    this.refreshTopInfo(type);
  }

  private countOf(type: Holdable) {
    return String(this.held?.[type] ?? balanceOf(type));
  }

  /** The merge game takes no energy. */
  getInfinityMode() {
    return this.unlimited[TopInfoType.Energy];
  }

  /** The grid puzzle takes no heart. */
  getGridInfinity() {
    return this.unlimited[TopInfoType.Heart];
  }

  // The merge level

  getExNode() {
    return this.exNode;
  }

  /** Whether the level badge opens the level-up box. */
  setExBtn(canShow: boolean) {
    this.canShowEx = canShow;
  }

  /** Allows the finger that points at a full level badge. */
  setCanTipEx(canTip: boolean) {
    this.canTipEx = canTip;
    this.waitWithHint();
  }

  /** A task hides the bar while it plays. Then a message tells of what has come, as nobody sees it fly. */
  tellIfHidden(text: string) {
    if (!this.node.opacity) Tools.showMessage(text);
  }

  // Flights

  /**
   * Flies icons from a node or a point of the scene to the slot that they fill; with `isForward` off they fly from the
   * slot to there, as a payment. A node flies itself and is gone afterwards. `onArrived` runs when the last has landed,
   * or at once if nothing can fly.
   */
  getAward(type: TopInfoType, source?: Node | Point, scale = 1, count = 1, isForward = true, onArrived?: () => void) {
    const target = this.placeOf(type);
    const arrive = () => {
      this.refreshTopInfo(type);
      onArrived?.();
    };
    if (!source || !target?.isValid) return arrive();
    const { node } = this;
    const isNode = source instanceof Node;
    const there = node.toLocal(isNode ? source.toWorld() : source);
    const slot = Tools.convertNodeToNode(target, node);
    slot.x += 35 - target.width / 2;
    const last = isNode ? source : instantiate(this.originalOf(type));
    const icons = Array.from({ length: count }, (_, i) => (i === count - 1 ? last : instantiate(last)));
    for (const icon of icons) node.add(icon).scale = isForward ? scale : 1;
    if (isForward) flyIcons(icons, there, slot, 1, arrive);
    else flyIcons(icons, slot, there, scale, arrive);
  }

  /** Lets a merge item jump from a point of the scene to the merge game's button, or to another node. */
  getCombieAward(
    item: Node,
    from: Point,
    target = CombieGameBtn.Instance?.node,
    onArrived?: () => void,
    offset: Point = { x: 0, y: 0 },
  ) {
    if (!target?.isValid) return onArrived?.();
    const end = target.toWorld();
    const way = { x: end.x + offset.x - from.x, y: end.y + offset.y - from.y };
    const length = distance({ x: 0, y: 0 }, way);
    director.scene!.add(item).setPosition(from.x, from.y);
    tween(item)
      .drive((length / 2000) ** 0.3, (t) => {
        const arc = (length / 3) * 4 * t * (1 - t);
        item.setPosition(from.x + way.x * t, from.y + way.y * t + arc);
      })
      .call(() => {
        onArrived?.();
        item.destroy();
      })
      .start();
  }

  private placeOf(type: TopInfoType) {
    return {
      [TopInfoType.Energy]: this.energyIcon,
      [TopInfoType.Gold]: this.goldIcon,
      [TopInfoType.Diamond]: this.diamondIcon,
      [TopInfoType.Star]: CombieMissionBtn.Instance?.node,
      [TopInfoType.Heart]: this.heartIcon,
      [TopInfoType.Ex]: this.exNode,
    }[type];
  }

  private originalOf(type: TopInfoType) {
    return {
      [TopInfoType.Energy]: this.energyEff,
      [TopInfoType.Gold]: this.goldEff,
      [TopInfoType.Diamond]: this.diamondEff,
      [TopInfoType.Star]: this.starEff,
      [TopInfoType.Heart]: this.heartEff,
      [TopInfoType.Ex]: this.exEff,
    }[type];
  }

  // Frames

  private countUnlimited(type: Unlimited, record: CombieGameData | GridGameData, counter?: Label) {
    const length = record.getInfinityTime();
    const begin = length > 0 ? record.getInfinityDate() : 0;
    if (begin <= 0) return;
    const rest = length - secondsSince(begin);
    if (rest > 0) write(counter, clockText(rest));
    else {
      record.setInfinityTime(0);
      record.setInfinityDate(0);
    }
    if (this.unlimited[type] === rest > 0) return;
    this.unlimited[type] = rest > 0;
    this.refreshTopInfo(type);
  }

  private growEnergy() {
    const record = CombieGameData.Instance;
    if (regenerateEnergy()) this.refreshTopInfo(TopInfoType.Energy);
    if (this.getInfinityMode()) return;
    const isGrowing = record.getEnergy() < maxEnergy;
    write(this.energyCounter, isGrowing ? clockText(addEnergyTime - secondsSince(record.getEnergyTime())) : '');
  }

  private showLevel() {
    const record = CombieGameData.Instance;
    const next = record.isMaxLevel() ? undefined : CombieConfData.Instance.getCombieLevelInfo(record.getLevel() + 1);
    const share = next ? record.getEx() / next.ex : 1;
    this.isTipEx = !!next && share >= 1;
    for (const name of ['tip1', 'tip2']) {
      const mark = this.exNode.find(name);
      if (mark) mark.active = this.isTipEx;
    }
    this.level.text = String(record.getLevel());
    // Clockwise.
    this.exProgress.fillRange = -share;
    this.waitWithHint();
  }

  private openLevelBox() {
    if (!this.canShowEx) return;
    AudioManager.Instance.playSound('button');
    PageMgr.Instance.ShowCombieExBox();
    this.setCanTipEx(false);
    BIManager.Instance.BICommonEvent('42070');
  }

  /** The finger goes with every touch, and comes when nothing has been touched for a while. */
  private waitWithHint() {
    const { finger } = this;
    if (!finger) return;
    this.unschedule(this.showHint);
    finger.active = false;
    if (this.isTipEx && this.canTipEx && ResourceManager.Instance.CurrScene === 'combieGame')
      this.scheduleOnce(this.showHint, HINT_DELAY);
  }

  /** Only one finger points at a time: who can go on with the story is shown the way to the tasks. */
  private showHint() {
    this.finger!.active = !TaskData.Instance.canPayTask;
  }
}

/** Draws the text only if it has changed. */
function write(label: Label | undefined, text: string) {
  if (label && label.text !== text) label.text = text;
}
