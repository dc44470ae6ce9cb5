import { ResourceManager } from '../../src/common/ResourceManager';
import { Button, director, type Node, screen } from '../../src/engine';
import { BlockGame } from '../../src/game/blockGame/BlockGame';
import { boardPlace } from '../../src/game/blockGame/board/places';
import { levelRewards } from '../../src/game/blockGame/levelRewards';
import type { BlockTileState } from '../../src/game/blockGame/rules/board';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { Player } from '../../tools/tiles/Player';
import { drag, tap } from '../press';
import { newGame } from './newGame';
import type { WholeGame } from './WholeGame';

const SCENE = 'blockGame';
/** Some players lose again and again; they stop after so many touches. */
const MOST_TOUCHES = 1500;
/** A player who has touched the screen so often without any effect is stuck. */
const MOST_IDLE = 100;
/** Buttons that may be pressed while tiles can be taken. */
const TOOLS = ['outBtn', 'withdrawBtn', 'refreshBtn'];
/** Those that lead on where the level is over, and for the last page how often the player leaves by it. */
const WAYS = ['succBlock', 'returnBtn', 'restartBtn', 'closeBtn', 'beginBtn', 'finishBtn'];

export interface Problem {
  kind: 'stuck' | 'lost';
  text: string;
}

const scene = () => director.find('Canvas/UI')?.getComponent(BlockGame);
const owned = () => [
  GoldData.Instance.GetGoldNum(),
  GoldData.Instance.GetDiamondNum(),
  CombieGameData.Instance.getStarCount(),
];

/** The buttons of those names that can be pressed, on the scene's pages or on another one. */
function buttons(names: string[], page = director.find('Canvas/UI')!) {
  const found: Node[] = [];
  for (const node of page.walk())
    if (names.includes(node.name) && node.isLive && node.scale > 0.9 && node.getComponent(Button)) found.push(node);
  return found;
}

/** Plays the tile challenge by touch, from one level until the player goes home or has done them all. */
export class TilePlayer {
  readonly log: string[] = [];
  private readonly player: Player;
  /** How often the player does something odd. */
  private readonly whims: number;
  private before = owned();
  private level = 0;
  private isDone = false;

  constructor(private readonly game: WholeGame) {
    const { random } = game;
    this.whims = random() < 0.5 ? 0.03 : 0.4;
    this.player = new Player(random, random());
  }

  /** A new day, on which some levels are already done. */
  begin() {
    const profile = GamePersonData.Instance;
    profile.SetBlockLevel(true);
    profile.AddBlockTimes(3, true);
    for (let done = Math.floor(this.game.random() * levelRewards.length); done > 0; done--) profile.SetBlockLevel();
  }

  async play(): Promise<Problem | undefined> {
    this.level = GamePersonData.Instance.GetBlockLevel();
    this.before = owned();
    await this.enter();
    let state = '';
    for (let touches = 0, idle = 0; touches < MOST_TOUCHES; touches++, idle++) {
      await this.act();
      const text = this.unfair() ?? missing();
      if (text) return { kind: 'lost', text };
      if (this.isDone || director.scene!.name !== SCENE) return undefined;
      if (state !== this.state()) idle = 0;
      if (idle > MOST_IDLE) return { kind: 'stuck', text: `nothing changes any more in ${state}` };
      state = this.state();
    }
    return undefined;
  }

  /** What changes whenever the player gets on. */
  private state() {
    const { tiles, ready, outside, failCount, isEnd } = scene()!.round;
    return [this.level, tiles.filter(({ isOn }) => isOn).length, ready.length, outside.length, failCount, isEnd].join();
  }

  private async enter() {
    ResourceManager.Instance.loadScene(SCENE);
    await this.game.arrive();
  }

  private async act() {
    const { game } = this;
    const { random } = game;
    const advert = director.scene!.children.find(({ name }) => name === 'advert');
    const { round } = scene()!;
    if (advert) {
      this.log.push('advert');
      if (random() < 0.4) this.press(buttons(['closeBtn'], advert));
      else game.step(6);
    } else if (random() < 0.002) {
      // The player closes the game in whatever frame it is, and comes back.
      this.log.push('reload');
      newGame();
      if (GamePersonData.Instance.GetBlockLevel() === levelRewards.length) this.isDone = true;
      else await this.enter();
      return;
    } else if (random() < this.whims) this.doAnything();
    else if (!round.isEnd && this.takeTile()) this.log.push('tile');
    else {
      const ways = buttons(round.isEnd ? WAYS : TOOLS);
      this.press(ways.length ? [ways[Math.floor(random() * ways.length)]] : []);
    }
    game.step(random() < 0.3 ? 0.1 : 0.5);
    const { CurrScene } = ResourceManager.Instance;
    if (director.scene!.name !== CurrScene) await game.arrive();
  }

  /** Taps the tile that the player would choose. */
  private takeTile() {
    const { round, layers, tray } = scene()!;
    if (!round.hasRoom) return false;
    const outside: BlockTileState[] = round.outside.map(({ id }) => ({
      ...round.tiles[0],
      isOn: true,
      topArr: [],
      id,
    }));
    const tiles = [...round.tiles, ...outside];
    if (!tiles.some(({ isOn }) => isOn)) return false;
    const chosen = this.player.choose(tiles, round.readyIds);
    const index = outside.indexOf(chosen);
    if (index < 0) drag(layers.toWorld(boardPlace(chosen.blockData)));
    else tap(tray.outItems.children[index]);
    return true;
  }

  private doAnything() {
    const { random } = this.game;
    const { width, height } = screen.size;
    const anywhere = () => ({ x: (random() - 0.5) * width, y: (random() - 0.5) * height });
    if (random() < 0.4) {
      const tools = buttons(TOOLS);
      this.press([tools[Math.floor(random() * tools.length)]]);
    } else {
      this.log.push('anywhere');
      drag(anywhere(), ...(random() < 0.3 ? [anywhere()] : []));
    }
  }

  /** Often twice, as impatient fingers do. */
  private press([button]: Node[]) {
    if (!button) return;
    this.log.push(button.name);
    tap(button);
    if (this.game.random() < 0.4) tap(button);
  }

  /** Each won level pays what it should, once. */
  private unfair() {
    const level = GamePersonData.Instance.GetBlockLevel();
    const expected = [...this.before];
    for (const { kind, amount } of levelRewards.slice(this.level, level).flat())
      expected[['gold', 'diamond', 'star'].indexOf(kind)] += amount;
    const now = owned();
    const isFair = level - this.level <= 1 && now.every((amount, i) => amount === expected[i]);
    this.level = level;
    this.before = now;
    return isFair ? undefined : `gold, diamonds and stars are ${now} instead of ${expected}`;
  }
}

/** Every tile is somewhere: on the board, in the tray or beside it. */
function missing() {
  const round = scene()?.round;
  if (!round) return undefined;
  const { tiles, ready, outside, targetCount } = round;
  const there = tiles.filter(({ isOn }) => isOn).length + ready.length + outside.length;
  return there === 3 * targetCount ? undefined : `${there} tiles are left of ${3 * targetCount}`;
}
