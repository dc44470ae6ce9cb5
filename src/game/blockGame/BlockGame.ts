import { BIManager, PointType } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, Component, instantiate, type Label, Node, type Point, system, tween } from '../../engine';
import { pressed } from '../common/pressed';
import type { SlidingTip } from '../common/SlidingTip';
import { ConfigManager } from '../DataMgr/ConfigManager';
import { DataManager } from '../DataMgr/DataManager';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import { boardPlace } from './board/places';
import type { Press } from './board/TileTouch';
import type { TileTray } from './board/TileTray';
import { TileView } from './board/TileView';
import { type BlockTileState, canTake, isBuried, tileAt } from './rules/board';
import { type LooseTile, TileRound } from './rules/TileRound';
import type { BlockTools } from './ui/BlockTools';
import type { LevelEnd } from './ui/LevelEnd';

const LAYERS = 28;
/** The levels' numbers in statistics begin after this one. */
const STATISTICS = 5000;
/** Seconds in which a page pops up. */
const PAGE_OPENS = 0.5;
/** The flag of players who know what this is about. */
const GUIDE = 'tiles';

/**
 * The tile challenge. The rules of a round decide at once what lies where and what may be done; this component then
 * shows what has become of it.
 */
export class BlockGame extends Component {
  /** Gets a node for each layer, the higher ones on top. */
  layers!: Node;
  itemPref!: Node;
  levelTxt!: Label;
  tray!: TileTray;
  tools!: BlockTools;
  levelEnd!: LevelEnd;
  tip!: SlidingTip;

  levelNum = 0;
  round!: TileRound;
  private readonly views = new Map<BlockTileState, TileView>();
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
    assign(this.tray, { round: this.round, onLanded: (hasVanished: boolean) => this.onLanded(hasVanished) });
    for (const tile of this.round.tiles) this.showTile(tile);
    this.tools.refreshTool();
    this.refreshBoard();
    const shown = this.layers.children.filter((layer) => layer.children.some(({ isDrawn }) => isDrawn));
    shown.forEach(dropIn);
    this.explain();
  }

  /** Tells a new player the rules, until the first three tiles have vanished. */
  private explain() {
    if (this.levelNum > 1 || DataManager.Instance.isGuide(GUIDE)) return;
    DataManager.Instance.setGuide(GUIDE);
    this.scheduleOnce(() => this.tip.setTipBox(true, '三个相同即可消除，托盘放满就输啦！'), 1);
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
    const { round, tray } = this;
    const loose = tray.outsideAt(point);
    if (loose) return { view: tray.viewOf(loose), isFree: round.hasRoom, take: () => this.takeBack(loose) };
    const tile = tileAt(round.tiles, this.layers.toLocal(point));
    const isFree = !!tile && round.hasRoom && canTake(tile);
    return tile && { view: this.views.get(tile)!, isFree, take: () => this.take(tile) };
  }

  private take(tile: BlockTileState) {
    const view = this.views.get(tile);
    const loose = this.round.take(tile);
    if (!loose) return view?.refuse();
    pressed();
    this.views.delete(tile);
    this.tray.receive(loose, view!);
    this.refreshBoard();
    this.judge();
  }

  private takeBack(loose: LooseTile) {
    const view = this.tray.viewOf(loose);
    if (!this.round.takeBack(loose)) return view?.refuse();
    pressed();
    this.tray.receive(loose, view);
    this.judge();
  }

  private onLanded(hasVanished: boolean) {
    this.judge();
    if (!hasVanished) return;
    this.tip.setTipBox(false);
    if (!this.round.targetCount) this.levelEnd.showSucc();
  }

  private judge() {
    const result = this.round.judgeResult();
    if (result === 'won') this.levelEnd.payWin();
    if (result === 'lost') this.levelEnd.showFailBox();
  }

  // What the tools do; each tells whether there was anything to do

  out() {
    const moved = this.round.out();
    this.tray.moveOut(moved);
    return moved.length > 0;
  }

  withdraw() {
    const back = this.round.withdraw();
    if (!back) return false;
    const { outItems } = this.tray;
    const view = this.tray.giveBack(back.loose);
    this.views.set(back.tile, view);
    // It flies over the other tiles and joins its layer when it is there.
    view.moveUnder(outItems);
    const place = outItems.toLocal(this.layers.toWorld(boardPlace(back.tile.blockData)));
    view.fly(place, 1, () => {
      this.putOnBoard(back.tile, view);
      this.refreshBoard();
    });
    this.colourBoard();
    return true;
  }

  refresh() {
    if (!this.round.refresh()) return false;
    for (const tile of this.round.tiles) {
      const view = this.views.get(tile);
      if (!tile.isOn || !view) continue;
      if (view.node.isDrawn) view.changeTo(tile.id);
      else view.id = tile.id;
    }
    return true;
  }

  /** After a loss the player goes on with fewer tiles in the tray. */
  revive() {
    this.tray.moveOut(this.round.revive());
  }

  // Ways out of the level

  onClick_return() {
    pressed();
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
  layer.opacity = 0;
  layer.y = 70;
  tween(layer)
    .wait(0.25 + index * 0.06)
    .to(0.22, { y: 0, opacity: 255 }, 'quadOut')
    .start();
}
