import { AudioManager, type SoundName } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { KXInterface } from '../../common/KXInterface';
import { Component, type Node, type Particles, type Point, tween } from '../../engine';
import { GameData } from '../GameData';
import { hasApples } from './appleMissions';
import type { BlockHolder, BlockItem } from './board/BlockItem';
import type { ComboMark } from './board/ComboMark';
import { createGridNode, type GridItem } from './board/GridItem';
import type { Impact } from './board/Impact';
import type { Landing } from './board/Landing';
import type { Props } from './board/Props';
import { getGridPos, placeAt } from './board/places';
import { react } from './board/reactions';
import { stepUp } from './board/scale';
import type { GridUI } from './GridUI';
import type { FirstGuide } from './guide/FirstGuide';
import { showLevelGuide } from './guide/LevelGuides';
import { noteWin } from './levelAward';
import { fits, type Place } from './rules/blocks';
import type { Item } from './rules/Field';
import { GirdType } from './rules/kinds';
import { openLevel } from './rules/levels';
import type { Blast, Round } from './rules/Round';
import type { ToolBar } from './ui/ToolBar';

const PAGE = '2010';
/** The host records for five minutes. */
const RECORDING = 298;
/** Between two hits of one clear. */
const WAVE = 0.02;
/** Suds lie over what is beside them. */
const ON_TOP = 14;

const sound = (name: SoundName) => AudioManager.Instance.playSound(name);

/**
 * The board of the block puzzle and the blocks below it. The rules decide at once what happens; this component then
 * shows it. The level's end waits until nothing moves any more.
 */
export class GridGame extends Component implements BlockHolder {
  gridUI!: GridUI;
  /** The board's ground. */
  box!: Node;
  /** The items; above them those that lie over their neighbours. */
  items!: Node;
  covers!: Node;
  /** Above the board: what leaves it, and what travels over it. */
  effects!: Node;
  /** Of all blocks that burst. */
  splinters!: Particles;
  /** Takes all touches while it is there. */
  touchBlock!: Node;
  landing!: Landing;
  impact!: Impact;
  combo!: ComboMark;
  firstGuide!: FirstGuide;
  props!: Props;
  tools!: ToolBar;
  readyBlocks: BlockItem[] = [];

  /** The level that is being played. */
  round!: Round;
  currLevel = 0;
  /** What the player has been shown to be missing; the rules count ahead of it. */
  private shownLeft: Record<number, number> = {};
  /** A lesson can be neither won nor lost. */
  isFirstGuide = false;
  /** The level has begun and isn't over. */
  private canDrag = false;
  private currSelectBlock?: BlockItem;
  private readonly views = new Map<Item, GridItem>();
  /** What still moves and must end before the level can. */
  private propEffectCount = 0;
  /** How much of what the last blow gave has reached the targets. */
  private arrived = 0;

  start() {
    if (GameData.Instance.GetSupportShare()) {
      KXInterface.StartRecord();
      this.scheduleOnce(KXInterface.StopRecord, RECORDING);
    }
    AudioManager.Instance.playBg('bgm_game1', 0.2);
    BIManager.Instance.BILeveldata(PointType.levelStart, PAGE, false);
  }

  /** Lays a level and begins it. */
  initLevel(level: number) {
    this.currLevel = level;
    this.begin(openLevel(level));
    const { targetScore, targets } = this.round.goal;
    this.gridUI.initLevel(level, targetScore ?? targets!);
    BIManager.Instance.BILeveldata(PointType.levelStart, String(4000 + level), false);
  }

  begin(round: Round) {
    this.round = round;
    this.shownLeft = { ...round.targetRemainDict };
    this.propEffectCount = 0;
    this.canDrag = true;
    this.currSelectBlock = undefined;
    this.touchBlock.active = false;
    this.landing.hide();
    this.refreshGrid();
    for (const item of round.field.all) this.createGridNode(item);
    this.showReady();
  }

  /** Leaves nothing on the board and over it. */
  private refreshGrid() {
    for (const layer of [this.items, this.covers, this.effects, this.props.node]) layer.destroyChildren();
    this.views.clear();
  }

  /** Shows an item that lies on the board. */
  createGridNode(item: Item) {
    const view = createGridNode(item);
    this.views.set(item, view);
    (item.type === GirdType.Normal && item.id === ON_TOP ? this.covers : this.items).add(view.node);
    if (item.type === GirdType.Prop) this.props.show(view);
    return view;
  }

  /** The view of an item on the board. A prop that its chest has not shown yet is shown now. */
  viewOf(item: Item) {
    return this.views.get(item) ?? this.createGridNode(item);
  }

  /** The view of an item that has left the board. It goes its own way now. */
  takeView(item: Item) {
    const view = this.viewOf(item);
    this.views.delete(item);
    return view;
  }

  /** The player may take a block, a prop or a tool now: one thing at a time, and nothing once the level is won. */
  get canAct() {
    return this.canDrag && !this.currSelectBlock && !this.round.levelPass;
  }

  // What the level asks for, and how far the player is

  getTotalScore() {
    return this.round.goal.targetScore;
  }

  getCurrScore() {
    return this.round.currScore;
  }

  getRemainDict() {
    return this.round.targetRemainDict;
  }

  getAppleCount() {
    return this.round.field.appleCount;
  }

  /** The upper edge of the board in the space of this component. */
  getBoxTop() {
    return this.node.toLocal(this.box.toWorld({ x: 0, y: this.box.height / 2 })).y;
  }

  // The blocks below the board

  /** Shows the three blocks that wait. */
  showReady() {
    this.readyBlocks.forEach((block, slot) => {
      block.show(this.round.ready[slot], true);
    });
    this.refreshReadyState();
  }

  /** Greys the blocks that fit nowhere. Where others wait in vain for room, the last one that fits is a warning. */
  refreshReadyState() {
    const waiting = this.readyBlocks.filter(({ ready }) => ready);
    const fitting = waiting.filter(({ ready }) => this.round.blockCanPut(ready!));
    for (const block of waiting) block.setFits(fitting.includes(block));
    this.tools.setReminder(waiting.length > 1 && fitting.length === 1 && !this.round.levelPass);
  }

  takeBlock(block: BlockItem) {
    if (!this.canAct) return false;
    if (this.isFirstGuide && !this.firstGuide.onTake()) return false;
    this.currSelectBlock = block;
    sound('blocktap');
    return true;
  }

  moveBlock(block: BlockItem) {
    const { round, landing } = this;
    landing.show(
      this.judgeBlockFeat(block),
      block.ready!.blockColor,
      (found) => round.preview(block.slot, found),
      (item) => this.viewOf(item),
    );
  }

  /** Where a block that is held would lie now, if it fits there. */
  private judgeBlockFeat(block: BlockItem) {
    const corner = block.cornerIn(this.items);
    const place = (this.isFirstGuide && this.firstGuide.catch(corner)) || placeAt(block.ready!.shape, corner);
    return place && fits(this.round.field.gridMat, place) ? place : undefined;
  }

  dropBlock(block: BlockItem, isTaken: boolean) {
    const { round, landing } = this;
    const { place } = landing;
    landing.hide();
    this.currSelectBlock = undefined;
    if (isTaken || !place || !this.canDrag || !this.allowsDrop(block.slot, place)) {
      if (this.isFirstGuide) this.firstGuide.onWrongDrop();
      return block.blockBack(0.1);
    }
    sound('blockput');
    const { blockColor } = block.ready!;
    const laid = round.put(block.slot, place);
    for (const item of laid) this.createGridNode(item);
    block.show();
    if (round.ready.every((ready) => ready)) this.showReady();
    this.judgeClean(blockColor, laid[0].coord);
    this.impact.land(laid, this.views.values());
    if (this.isFirstGuide) this.firstGuide.onRightDrop();
  }

  private allowsDrop(slot: number, place: Place) {
    return !this.isFirstGuide || this.firstGuide.isRight(slot, place);
  }

  // What goes

  /**
   * Clears the lines that are full after something was laid in a cell, in a wave from their first item on, which is seen
   * after so many seconds. False if there is none.
   */
  judgeClean(colour: number, cell: number, wait = 0) {
    const blast = this.round.clear();
    const { mulDeclineCount: combo } = this.round;
    const place = getGridPos(cell);
    const showLines = () => this.impact.clear(blast.lines, place, stepUp(combo - blast.lines.length));
    if (combo) tween(this.node).wait(wait).call(showLines).start();
    this.showBlast(blast, place, (index) => index * WAVE, colour, wait);
    // What has gone makes room at once; the level's end waits.
    if (this.propEffectCount) this.refreshReadyState();
    this.settle();
    return blast.hits.length > 0;
  }

  /**
   * Shows hits, each after its delay, which begins after so many seconds. The mark for several clears in a row appears
   * at the given place.
   */
  showBlast({ hits, props }: Blast, mark: Point, delayOf: (index: number) => number, colour?: number, wait = 0) {
    const { mulDeclineCount, currScore, goal, levelPass } = this.round;
    this.arrived = 0;
    // The player may go while this is still being shown.
    if (levelPass) noteWin(this.currLevel, hasApples(this.currLevel) ? this.getAppleCount() : 0);
    const showCount = () => {
      this.combo.show(mulDeclineCount, mark);
      if (goal.targetScore && !this.isFirstGuide) this.gridUI.setProgress(currScore / goal.targetScore, currScore);
    };
    if (hits.length || props.length) tween(this.node).wait(wait).call(showCount).start();
    hits.forEach((hit, index) => {
      const view = hit.isGone ? this.takeView(hit.item) : this.viewOf(hit.item);
      react(this, view, hit, wait + delayOf(index), colour);
    });
  }

  /** Something begins that must end before the level can: call what is returned when it has. */
  hold() {
    const { round } = this;
    this.propEffectCount++;
    let isHeld = true;
    return () => {
      if (!isHeld || round !== this.round) return;
      isHeld = false;
      this.propEnd();
    };
  }

  private propEnd() {
    this.propEffectCount--;
    this.settle();
  }

  /** What an item has given flies to the targets, and counts there. */
  getTarget(node: Node, id: number) {
    const release = this.hold();
    const { round, shownLeft } = this;
    this.gridUI.getTarget(node, id, () => {
      AudioManager.Instance.playSound('target', false, 0.7, stepUp(this.arrived++));
      if (round === this.round && shownLeft[id] > 0) this.gridUI.setTargetCount(id, --shownLeft[id]);
      release();
    });
  }

  /** Once nothing moves any more, the level may be won or lost. */
  settle() {
    if (this.propEffectCount || !this.canDrag) return;
    this.touchBlock.active = false;
    this.refreshReadyState();
    const { levelPass, noFeatBlock } = this.round;
    if (this.isFirstGuide || (!levelPass && !noFeatBlock)) return;
    this.onLevelEnd();
    if (levelPass) this.gridUI.showSuccPage();
    else this.gridUI.showFailBox();
  }

  private onLevelEnd() {
    this.canDrag = false;
    this.touchBlock.active = true;
    this.cancelTool();
    this.landing.hide();
    this.currSelectBlock?.blockBack();
    this.currSelectBlock = undefined;
  }

  /** The player goes on after a loss, with three single blocks. */
  onRestart() {
    this.round.refresh();
    this.canDrag = true;
    this.showReady();
    this.settle();
  }

  // Props, tools and guides

  /** Lays the props that the player has chosen for this level (`GridGameInfo`). */
  initProps() {
    this.props.initProps();
  }

  /** Lays a prop, in any empty cell if none is given. */
  createProp(prop: number, cell?: number) {
    this.props.createProp(prop, cell);
  }

  /** Introduces a tool or an item, the first time that a level has it. */
  guideFunc() {
    showLevelGuide(this);
  }

  /** The first lessons, from this step on, in place of a level. They end with level 1. */
  firstGuideFunc(step: number) {
    this.firstGuide.firstGuideFunc(step);
  }

  skipFirstGuide() {
    this.firstGuide.firstGuideEnd();
  }

  /** Puts an armed tool away. */
  cancelTool() {
    this.tools.cancelTool();
  }

  /** Shows a tool's count, or its lock. */
  refreshTool(tool: number) {
    this.tools.refreshTool(tool);
  }
}
