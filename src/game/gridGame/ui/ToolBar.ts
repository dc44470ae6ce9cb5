import { AudioManager } from '../../../common/AudioManager';
import {
  assign,
  type Button,
  Component,
  type Label,
  type Node,
  type NodeTouchEvent,
  type Point,
  SCREEN_RESIZED,
  stopTweens,
  tween,
} from '../../../engine';
import { flyIcons } from '../../../tools/flyIcons';
import { Tools } from '../../../tools/Tools';
import { pressed } from '../../common/pressed';
import { getGridByPos, getGridPos } from '../board/places';
import type { ToolWork } from '../board/ToolWork';
import type { GridGame } from '../GridGame';
import { GridGameData } from '../GridGameData';
import { levelOfTool } from '../guide/LevelGuides';
import { ToolType } from '../rules/Round';
import { tipTxt } from '../tipTxt';

const { Hammer, Bow, Signle, RefreshReady } = ToolType;

/** The middle of the board. */
const MIDDLE = 40;
/** From one sway of a tool that reminds of itself to the next. */
const BECKONING = 2;

export interface ToolButton {
  /** Its name is the tool's number. */
  node: Node;
  icon: Node;
  count: Node;
  countTxt: Label;
  add: Node;
  lock: Node;
  /** Behind the button. */
  glow: Node;
}

/** The tools under the board: a press arms one, a tap on the board uses it. */
export class ToolBar extends Component {
  gridGame!: GridGame;
  work!: ToolWork;
  buttons!: ToolButton[];
  /** Flies to its button when a tool was won. */
  iconPref!: (tool: number) => Node;
  /** Darkens all but the place where the armed tool can be used and its button. */
  toolMask!: Node;
  toolTouch!: Node;
  /** Around the armed tool's button. */
  tipToolMask!: Node;
  finger!: Node;
  /** The armed tool, or 0. */
  toolId = 0;

  onLoad() {
    this.toolMask.find('mask')!.events.on('touchend', this.onClick_maskBg, this);
    this.toolTouch.events.on('touchend', this.onClick_toolTouch, this);
    this.buttons.forEach(({ icon, lock, glow }, i) => {
      lock.events.on('touchend', () => this.onClick_lock(lock, i + 1), this);
      const beckon = (share: number) => {
        glow.scale = 0.6 + 0.1 * Math.sin(share * 2 * Math.PI);
        icon.angle = 12 * Math.sin(share * 8 * Math.PI) * Math.max(0, 1 - 2 * share);
      };
      tween(glow).forever(tween(glow).drive(BECKONING, beckon)).start();
    });
    this.listen('onGotGridTool', this.onGotTool);
    this.listen(SCREEN_RESIZED, this.cancelTool);
  }

  start() {
    for (const { node } of this.buttons) this.refreshTool(Number(node.name));
  }

  /** Shows a tool's count, or its lock. */
  refreshTool(tool: number) {
    const { node, count, countTxt, add, lock } = this.buttons[tool - 1];
    const pieces = GridGameData.Instance.getToolCount(tool);
    node.active = GridGameData.Instance.isToolUnlock(tool);
    lock.active = !node.active;
    count.active = pieces > 0;
    countTxt.text = pieces;
    add.active = pieces <= 0;
  }

  /** Reminds of the tools that can be used, while the player is about to lose. */
  setReminder(isOn: boolean) {
    this.buttons.forEach(({ node, icon, glow }, i) => {
      glow.active = isOn && node.active && GridGameData.Instance.getToolCount(i + 1) > 0;
      if (!glow.active) icon.angle = 0;
    });
  }

  /** Says when a locked tool will come. */
  private onClick_lock(lock: Node, tool: number) {
    AudioManager.Instance.playSound('drop');
    stopTweens(lock);
    lock.angle = 0;
    const shake = tween(lock).to(0.05, { angle: 9 }).to(0.1, { angle: -9 }).to(0.05, { angle: 0 });
    tween(lock).repeat(2, shake).start();
    Tools.showMessage(`第${levelOfTool(tool)}关开放这个道具`);
  }

  /** A tool was won: it flies to its button. */
  private onGotTool(tool: number, from: Point) {
    const { icon } = this.buttons[tool - 1];
    const { node } = this;
    const flying = node.add(this.iconPref(tool));
    flyIcons([flying], node.toLocal(from), Tools.convertNodeToNode(icon, node), 1, () => this.refreshTool(tool));
  }

  // Arming

  onClick_tool({ node }: Button) {
    if (this.toolId) return this.putAway();
    if (!this.gridGame.canAct) return;
    const tool = Number(node.name);
    pressed(String(42005 + tool));
    if (GridGameData.Instance.getToolCount(tool) <= 0) return this.gridGame.gridUI.showLackProp(false, tool);
    this.toolId = tool;
    this.toolMask.active = true;
    const { box, readyBlocks: blocks } = this.gridGame;
    const area = tool === RefreshReady ? blocks[0].node.parent! : box;
    Tools.lieOver(this.toolTouch, area);
    Tools.lieOver(this.tipToolMask, node);
    this.point();
    this.gridGame.gridUI.setTipBox(true, tipTxt[tool]);
  }

  /** Shows for a moment where the tool can be used. */
  private point() {
    const { finger, toolId, gridGame } = this;
    const { field } = gridGame.round;
    const cell = toolId === Signle && field.gridItems[MIDDLE] ? field.getEmptyGrids()[0] : MIDDLE;
    const place =
      toolId === RefreshReady || cell === undefined
        ? this.toolTouch.toWorld()
        : gridGame.items.toWorld(getGridPos(cell));
    assign(finger, finger.parent!.toLocal(place));
    finger.active = true;
    stopTweens(finger);
    const tap = tween(finger).to(0.2, { squeeze: 0.8 }, 'quadInOut').to(0.2, { squeeze: 1 }, 'quadInOut');
    tween(finger)
      .repeat(2, tap)
      .call(() => {
        finger.active = false;
      })
      .start();
  }

  onClick_maskBg() {
    this.putAway();
  }

  private putAway() {
    pressed();
    this.cancelTool();
  }

  /** Puts an armed tool away. */
  cancelTool() {
    if (!this.toolId) return;
    this.toolId = 0;
    this.toolMask.active = false;
    this.finger.active = false;
    this.gridGame.gridUI.setTipBox(false);
  }

  // Using

  /** A piece is spent only if the tool can do its work there. */
  onClick_toolTouch({ finger }: NodeTouchEvent) {
    const { toolId: tool, gridGame } = this;
    const cell = tool === RefreshReady ? MIDDLE : getGridByPos(gridGame.items.toLocal(finger));
    if (!tool || cell === undefined) return;
    if (tool === Signle && gridGame.round.field.gridItems[cell]) return this.point();
    this.cancelTool();
    if (GridGameData.Instance.setToolCount(tool, -1) < 0) return;
    this.refreshTool(tool);
    gridGame.touchBlock.active = true;
    const { icon } = this.buttons[tool - 1];
    if (tool === Hammer) this.work.hammer(cell, icon);
    else if (tool === Bow) this.work.bow(cell, icon);
    else if (tool === Signle) this.work.single(cell);
    else this.work.refresh();
  }
}
