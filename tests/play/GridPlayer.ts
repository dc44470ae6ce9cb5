import { ResourceManager } from '../../src/common/ResourceManager';
import { director, type Node, type Point, touches } from '../../src/engine';
import { CombieStore } from '../../src/game/combieGame/CombieStore';
import { ConfigManager } from '../../src/game/DataMgr/ConfigManager';
import { DataManager } from '../../src/game/DataMgr/DataManager';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { GridItem } from '../../src/game/gridGame/board/GridItem';
import { getGridPos } from '../../src/game/gridGame/board/places';
import { GridGame } from '../../src/game/gridGame/GridGame';
import { GridGameData } from '../../src/game/gridGame/GridGameData';
import { fits, type Place } from '../../src/game/gridGame/rules/blocks';
import { SIZE } from '../../src/game/gridGame/rules/cells';
import { GirdType } from '../../src/game/gridGame/rules/kinds';
import { ToolType } from '../../src/game/gridGame/rules/Round';
import { Tools } from '../../src/tools/Tools';
import { Player } from '../../tools/levels/Player';
import { drag, tap } from '../press';
import { canPress, shownButtons } from './buttons';
import { wayTo } from './gridMoves';
import type { WholeGame } from './WholeGame';

/** How eagerly buttons are pressed: what leads on comes first, but the player has whims. */
const APPEAL: [name: RegExp, weight: number][] = [
  [/^(startBtn|awardBtn|videoAwardBtn|restartBtn|continueBtn|buyBtn|videoBtn)$/, 6],
  [/^(propStartBtn|closeBtn|activityBtn)$/, 2],
  [/Icon$|^exNode$/, 0.1],
  [/./, 0.7],
];
/** Always there while a level is played, and no way on in it. */
const BESIDE = /^(quitBtn|[1-4])$/;

const NEW_PLAYERS = 0.08;

/** Plays the block puzzle with touches alone: mostly well, sometimes not, and with everything that there is. */
export class GridPlayer {
  /** What was done last. */
  readonly log: string[] = [];
  private readonly mind: Player;

  constructor(private readonly game: WholeGame) {
    this.mind = new Player(game.random, 0.4);
  }

  get scene() {
    return director.scene!.findComponent(GridGame);
  }

  /** Comes to the puzzle at any level, rich or poor. */
  async begin() {
    const { game } = this;
    game.store.texts.clear();
    game.store.setItem('data_showOpen', '1');
    await game.reopen(() => 'gridGame');
    const isNew = game.random() < NEW_PLAYERS;
    const any = (count: number) => Math.floor(game.random() * count);
    const record = GridGameData.Instance;
    record.setHeartCount(any(5));
    // No price brings this down to nothing, which would begin anew with a little.
    GoldData.Instance.SetGoldNum(any(4) * 100 + 7);
    for (const prop of [1, 2, 3]) record.setPropCount(prop, -any(4));
    for (const tool of [1, 2, 3, 4]) record.setToolCount(tool, -any(4));
    if (!isNew) {
      DataManager.Instance.setGuide('first_grid');
      const level = 1 + Math.floor(game.random() ** 1.5 * ConfigManager.Instance.getMaxLevel());
      GamePersonData.Instance.SetGameLevel(level);
      for (const tool of [2, 3, 4]) if (level > 4 * tool) record.setToolUnlock(tool);
    }
    this.log.length = 0;
    await this.reload();
  }

  /** Does one thing; false if there is nothing to be done at the moment. */
  async act() {
    const { game } = this;
    if (game.random() < 0.004) await this.reload();
    const isDone = this.doSomething();
    game.step(0.1 + game.random() ** 3 * 2);
    const { CurrScene } = ResourceManager.Instance;
    if (director.scene!.name !== CurrScene) await game.arrive();
    if (CurrScene === 'gridGame') return isDone;
    // Other scenes have players of their own.
    this.log.push(CurrScene);
    ResourceManager.Instance.loadScene('gridGame');
    await game.arrive();
    return true;
  }

  async reload() {
    this.log.push('reload');
    await this.game.reopen(() => 'gridGame');
  }

  private doSomething() {
    const { scene, game } = this;
    if (!scene) return false;
    if (director.scene!.find('advert')) return this.watch();
    const { mask, closeBtn } = scene.gridUI.guideTool;
    if (closeBtn?.isLive) return this.press(closeBtn);
    if (mask.isLive && !scene.isFirstGuide) return this.press(mask);
    // The merge game's shop and energy are sold here too, but it has a bot of its own.
    const shop = director.scene!.findComponent(CombieStore);
    if (shop?.node.isLive) return this.pressAny(shownButtons(shop.node).filter(({ name }) => name === 'closeBtn'));
    const buttons = shownButtons(director.scene!).filter((node) => node.name !== 'energyIcon' && canPress(node));
    if (scene.tools.toolId) return this.useTool(scene);
    const boxes = buttons.filter(({ name, parent }) => !BESIDE.test(name) || parent?.name === 'props');
    if (boxes.length && (!scene.isFirstGuide || game.random() < 0.02)) return this.pressAny(boxes);
    if (buttons.length && game.random() < 0.07) this.pressAny(buttons);
    return this.play(scene);
  }

  private play(scene: GridGame) {
    if (!scene.round) return false;
    if (scene.isFirstGuide && scene.firstGuide.guideProgress === 5 && canPress(scene.firstGuide.node))
      return this.press(scene.firstGuide.node);
    const { readyBlocks: blocks } = scene;
    const props = scene.items.children.filter(
      (node) => node.getComponent(GridItem)?.item.type === GirdType.Prop && canPress(node),
    );
    if (props.length && this.game.random() < 0.3) return this.press(props[0], 'prop');
    const move = this.choose(scene);
    if (!move || !canPress(blocks[move.slot].node)) return false;
    this.log.push(`block ${move.slot} to ${move.place.corner}`);
    this.carry(wayTo(scene, move.slot, move.place));
    return true;
  }

  /** A good move mostly, or any that can be made. */
  private choose(scene: GridGame): { slot: number; place: Place } | undefined {
    const { round, isFirstGuide: lesson, firstGuide } = scene;
    const isWhim = this.game.random() < 0.1;
    if (!isWhim && !lesson) return this.mind.choose(round);
    const moves = round.ready.flatMap((ready, slot) =>
      (ready?.shape.places ?? [])
        .filter((place) => fits(round.field.gridMat, place) && (isWhim || firstGuide.isRight(slot, place)))
        .map((place) => ({ slot, place })),
    );
    return moves[Math.floor(this.game.random() * moves.length)];
  }

  /** A finger may let go on the way, or be taken away. */
  private carry([from, to]: [Point, Point]) {
    const at = ({ x, y }: Point) => [{ id: 0, x, y }];
    touches.start(at(from));
    this.game.step(0.2);
    const isFar = this.game.random() < 0.95;
    touches.move(at(isFar ? to : { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 }));
    if (this.game.random() < 0.01) touches.cancel([0]);
    else touches.end(at(to));
  }

  /** Sees an advert to its end, or closes it before. */
  private watch() {
    if (this.game.random() < 0.6) this.game.step(6);
    else this.pressAny(shownButtons(director.scene!).filter((node) => node.name === 'closeBtn' && canPress(node)));
    return true;
  }

  private pressAny(buttons: Node[]) {
    if (!buttons.length) return false;
    const weights = buttons.map(({ name }) => APPEAL.find(([pattern]) => pattern.test(name))![1]);
    return this.press(buttons[Tools.randomFromProperty(weights)]);
  }

  private press(node: Node, name = node.name) {
    this.log.push(name);
    tap(node);
    return true;
  }

  /** Uses the armed tool anywhere, or puts it away. */
  private useTool({ tools, items }: GridGame) {
    if (this.game.random() < 0.1) return this.pressAny(shownButtons(tools.node).filter(canPress));
    const cell = items.toWorld(getGridPos(Math.floor(this.game.random() * SIZE * SIZE)));
    const isOnBoard = tools.toolId !== ToolType.RefreshReady;
    this.log.push(`tool ${tools.toolId}`);
    drag(isOnBoard ? cell : tools.toolTouch.toWorld());
    return true;
  }
}
