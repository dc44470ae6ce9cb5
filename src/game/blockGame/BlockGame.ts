import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { ConfigManager } from '../../common/ConfigManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, instantiate, isOver, type Label, Node, type Point, system, tween } from '../../engine';
import type { EffectPool } from '../combieGame/board/EffectPool';
import { TaskData } from '../DataMgr/TaskData';
import { GamePersonData } from '../UI/GamePersonData';
import { PageMgr } from '../UI/PageMgr';
import { boardPlace, outsidePlace, slotPlace } from './board/places';
import type { Press } from './board/TileTouch';
import { TileView } from './board/TileView';
import { type BlockTileState, canTake, isBuried, tileAt } from './rules/board';
import { type LooseTile, TileRound } from './rules/TileRound';
import { SLOTS } from './rules/tray';
import type { BlockTools } from './ui/BlockTools';
import type { LevelEnd } from './ui/LevelEnd';

const LAYERS = 28;
/** The levels' numbers in statistics begin after this one. */
const STATISTICS = 5000;
/** Tiles in the tray are a little smaller than its places. */
const IN_TRAY = 0.92;
const SLIDE_SECONDS = 0.15;
/** Triples that follow each other this quickly climb the scale. */
const STREAK_SECONDS = 5;
const HIGHEST_NOTE = 10;
/** Seconds in which a page pops up. */
const PAGE_OPENS = 0.5;

const sound = (name: string) => AudioManager.Instance.playSound(name);

/**
 * The tile challenge. The rules of a round decide at once what lies where and what may be done; this component then
 * shows what has become of it.
 */
export class BlockGame extends Component {
  /** Gets a node for each layer, the higher ones on top. */
  layers!: Node;
  itemPref!: Node;
  /** The tray's tiles, and those that were moved out of it. Both lie over the board. */
  readyItems!: Node;
  outItems!: Node;
  levelTxt!: Label;
  /** Frames the tray while it has only one place left. */
  alarm!: Node;
  burst!: EffectPool;
  tools!: BlockTools;
  levelEnd!: LevelEnd;

  levelNum = 0;
  round!: TileRound;
  private readonly views = new Map<BlockTileState | LooseTile, TileView>();
  private streak = 0;
  private sinceTriple = STREAK_SECONDS;
  private isLeaving = false;
  private challengePage?: Node;

  onLoad() {
    this.listen('onChallengeClose', this.goHome);
    for (let layer = 1; layer <= LAYERS; layer++) this.layers.add(new Node(String(layer)));
  }

  start() {
    this.initLevel(GamePersonData.Instance.GetBlockLevel() + 1);
    BIManager.Instance.BILeveldata(PointType.levelStart, this.pageId, false);
  }

  update(seconds: number) {
    this.sinceTriple += seconds;
  }

  onDestroy() {
    PageMgr.Instance.DestroyAllObj();
    BIManager.Instance.BILeveldata(PointType.levelComplete, this.pageId, false);
  }

  private get pageId() {
    return String(STATISTICS + this.levelNum);
  }

  private initLevel(level: number) {
    const tables = ConfigManager.Instance;
    this.levelNum = level;
    this.levelTxt.text = `关卡-${level}`;
    this.round = new TileRound(tables.getBlockGameLevelData(level), tables.getBlockLevelConf(level), system.random);
    for (const tile of this.round.tiles) this.showTile(tile);
    this.tools.refreshTool();
    this.refreshBoard();
    this.layers.children.forEach(dropIn);
  }

  private showTile(tile: BlockTileState) {
    const node = instantiate(this.itemPref);
    const view = node.getComponent(TileView)!;
    node.active = true;
    view.id = tile.id;
    this.views.set(tile, view);
    this.putOnBoard(tile, view);
  }

  /** Within a layer the lower tiles stand in front, so that they hide the edges of those behind and never a picture. */
  private putOnBoard({ blockData }: BlockTileState, view: TileView) {
    const { level, layerType, x, y } = blockData;
    const layer = this.layers.children[level - 1];
    const place = boardPlace(blockData);
    view.node.name = [level, layerType, x, y].join('_');
    layer.add(view.node, layer.children.filter((other) => other.y >= place.y).length);
    view.node.setPosition(place.x, place.y);
  }

  /** Colours the tiles of the board; only what has changed is drawn anew. */
  private colourBoard() {
    for (const tile of this.round.tiles) if (tile.isOn) this.views.get(tile)!.shade(canTake(tile));
  }

  /** Colours the board, and draws only those tiles of which something is to be seen. */
  private refreshBoard() {
    this.colourBoard();
    for (const tile of this.round.tiles) {
      if (!tile.isOn) continue;
      const { node } = this.views.get(tile)!;
      const isDrawn = !isBuried(tile);
      if (node.isDrawn !== isDrawn) node.isDrawn = isDrawn;
    }
  }

  // Taking tiles

  /** What a finger at this point of the scene means. */
  tileUnder(point: Point): Press | undefined {
    const { round, views } = this;
    const loose = round.outside.findLast((each) => isOver(views.get(each)!.node, point));
    if (loose) return { view: views.get(loose)!, isFree: round.hasRoom, take: () => this.takeBack(loose) };
    const tile = tileAt(round.tiles, this.layers.toLocal(point));
    const isFree = !!tile && round.hasRoom && canTake(tile);
    return tile && { view: views.get(tile)!, isFree, take: () => this.take(tile) };
  }

  private take(tile: BlockTileState) {
    const view = this.views.get(tile);
    const loose = this.round.take(tile);
    if (!loose) return view?.refuse();
    this.views.delete(tile);
    this.sendToTray(loose, view!);
    this.refreshBoard();
  }

  private takeBack(loose: LooseTile) {
    const view = this.views.get(loose);
    if (this.round.takeBack(loose)) this.sendToTray(loose, view!);
    else view?.refuse();
  }

  private sendToTray(loose: LooseTile, view: TileView) {
    sound('button');
    this.views.set(loose, view);
    view.moveUnder(this.readyItems);
    this.arrangeTray();
  }

  /** Every tile of the tray goes to its slot. */
  private arrangeTray() {
    this.round.ready.forEach((loose, slot) => {
      const view = this.views.get(loose)!;
      view.node.name = String(slot);
      if (view.slot === slot) return;
      view.slot = slot;
      if (loose.hasLanded) view.go(slotPlace(slot), SLIDE_SECONDS);
      else view.fly(slotPlace(slot), IN_TRAY, () => this.land(loose));
    });
    this.showAlarm(this.round.ready.length > SLOTS - 2);
  }

  private land(loose: LooseTile) {
    const { round, views } = this;
    views.get(loose)!.land(IN_TRAY);
    const triple = round.land(loose);
    if (triple.length) this.burstTriple(triple);
    const result = round.judgeResult();
    this.arrangeTray();
    if (result === 'won') this.levelEnd.showSucc();
    if (result === 'lost') this.levelEnd.showFailBox();
  }

  private burstTriple(triple: LooseTile[]) {
    this.streak = this.sinceTriple < STREAK_SECONDS ? Math.min(this.streak + 1, HIGHEST_NOTE) : 1;
    this.sinceTriple = 0;
    sound(`combo${this.streak}`);
    for (const loose of triple) {
      const view = this.views.get(loose)!;
      this.views.delete(loose);
      this.burst.play(slotPlace(view.slot!));
      view.vanish();
    }
  }

  private showAlarm(isOn: boolean) {
    const { alarm } = this;
    if (alarm.active === isOn) return;
    alarm.active = isOn;
    alarm.opacity = 0;
    if (!isOn) return;
    const breath = tween(alarm).to(0.4, { opacity: 255 }, 'sineInOut').to(0.4, { opacity: 70 }, 'sineInOut');
    tween(alarm).forever(breath).start();
  }

  // What the tools do; each tells whether there was anything to do

  out() {
    const moved = this.round.out();
    this.moveOut(moved);
    return moved.length > 0;
  }

  withdraw() {
    const back = this.round.withdraw();
    if (!back) return false;
    const view = this.views.get(back.loose)!;
    this.views.delete(back.loose);
    this.views.set(back.tile, view);
    view.slot = undefined;
    // It flies over the other tiles and joins its layer when it is there.
    view.moveUnder(this.outItems);
    const { x, y } = boardPlace(back.tile.blockData);
    const place = this.outItems.toLocal(this.layers.toWorld({ x, y }));
    view.fly(place, 1, () => {
      this.putOnBoard(back.tile, view);
      this.refreshBoard();
    });
    this.arrangeTray();
    this.colourBoard();
    return true;
  }

  refresh() {
    if (!this.round.refresh()) return false;
    for (const tile of this.round.tiles) if (tile.isOn) this.views.get(tile)!.changeTo(tile.id);
    return true;
  }

  /** After a loss the player goes on with fewer tiles in the tray. */
  revive() {
    this.moveOut(this.round.revive());
  }

  private moveOut(moved: LooseTile[]) {
    const { round, outItems } = this;
    const before = round.outside.slice(0, -moved.length).map((loose) => this.views.get(loose)!.node);
    moved.forEach((loose, index) => {
      const view = this.views.get(loose)!;
      const { x } = outsidePlace(index, moved.length, 0);
      const below = before.filter((other) => Math.abs(other.x - x) < 80).length;
      view.node.name = String(loose.id);
      view.slot = undefined;
      view.moveUnder(outItems);
      view.fly(outsidePlace(index, moved.length, below), 1, () => {});
    });
    if (moved.length) this.arrangeTray();
  }

  // Ways out of the level

  onClick_return() {
    sound('button');
    this.goHome();
  }

  private goHome() {
    this.leaveFor(TaskData.Instance.GetSceneName());
  }

  /** Once, however often a button is pressed. */
  leaveFor(scene: string) {
    if (this.isLeaving) return;
    this.isLeaving = true;
    ResourceManager.Instance.loadScene(scene);
  }

  openChallenge() {
    if (this.challengePage?.isValid) return;
    this.challengePage = PageMgr.Instance.ShowChallengePage(this.node);
    // The second tap of an impatient finger is not meant for the page.
    PageMgr.Instance.ShowLockNode(PAGE_OPENS);
  }
}

/** The layers come down one after the other. */
function dropIn(layer: Node, index: number) {
  if (!layer.children.length) return;
  layer.opacity = 0;
  layer.y = 70;
  tween(layer)
    .wait(0.25 + index * 0.035)
    .to(0.22, { y: 0, opacity: 255 }, 'quadOut')
    .start();
}
