import { readFile } from 'node:fs/promises';
import { CloudManager } from '../../src/cloud/CloudManager';
import { ResourceManager } from '../../src/common/ResourceManager';
import { SDKHelper } from '../../src/common/SDKHelper';
import { component, director, MemoryStore, node, useSystem } from '../../src/engine';
import { openBoard } from '../../src/game/combieGame/rules/board';
import { fillOrders } from '../../src/game/combieGame/rules/orders';
import { ConfigManager } from '../../src/game/DataMgr/ConfigManager';
import { newGame } from './newGame';
import { seededRandom } from './seededRandom';

/** The merge game without a screen, on a clock that the player sets. */
export class MergeGame {
  now = new Date(2024, 4, 20, 8).getTime();
  readonly store = new MemoryStore();
  readonly random: () => number;

  constructor(seed: number) {
    this.random = seededRandom(seed);
  }

  /** Begins as a new player. */
  async start() {
    console.debug = () => {};
    useSystem({ store: this.store, now: () => this.now, random: this.random });
    SDKHelper.host = { send: () => {} };
    ResourceManager.readFile = (path) => readFile(`generated/${path}`, 'utf8');
    await ResourceManager.Instance.loadTables();
    await ConfigManager.Instance.initConfigs();
    const [block, reconnectBox] = [node('block'), node('reconnectBox')];
    director.run(node('start', {}, component(CloudManager, { syncCloudTime: false, block, reconnectBox })));
    this.reload();
  }

  /** Forgets everything that is not stored, as closing the game does, and opens the board. */
  reload() {
    newGame();
    openBoard();
    fillOrders();
  }
}
