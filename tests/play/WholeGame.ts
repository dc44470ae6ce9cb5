import { existsSync, readFileSync } from 'node:fs';
import { setImmediate } from 'node:timers/promises';
import { TextureSource } from 'pixi.js';
import { bundleDict, ResourceManager, soonWanted } from '../../src/common/ResourceManager';
import { SDKHelper } from '../../src/common/SDKHelper';
import { type BundleLoader, bundles, director, MemoryStore, node, useSystem } from '../../src/engine';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { tasksOf } from '../../src/game/chapter/chapterTasks';
import { Loading2 } from '../../src/game/Loading2';
import { BrowserHost } from '../../src/host';
import { registerScenes } from '../../src/scenes';
import { playAdvert } from '../../src/scenes/advert';
import { registerTemplates } from '../../src/scenes/templates';
import { tap } from '../press';
import { newGame } from './newGame';
import { seededRandom } from './seededRandom';

const FRAME = 0.1;

/** The game as it runs on a page, from the launch scene on, but without a screen and on a clock of its own. */
export class WholeGame {
  readonly store = new MemoryStore();
  readonly errors: unknown[] = [];
  readonly host: BrowserHost;
  readonly random: () => number;
  /** The device clock. */
  now = new Date(2024, 4, 20, 8).getTime();
  /** No more files arrive. */
  isOffline = false;

  constructor(seed: number, playVideo = playAdvert) {
    this.random = seededRandom(seed);
    for (const method of ['debug', 'warn'] as const) console[method] = () => {};
    console.error = (...about) => this.errors.push(about);
    this.plugIn();
    this.host = new BrowserHost(playVideo);
    // The player has left the game and opens it again.
    this.host.close = () => this.plugIn();
    SDKHelper.host = this.host;
    bundles.useLoader((name, done) => (this.isOffline ? done(new Error('offline')) : diskLoader(name, done)));
    ResourceManager.readFile = async (path) => readFileSync(`generated/${path}`, 'utf8');
    const empty = (name: string) => () => node(name, {}, node('Canvas', {}, node('UI')));
    ResourceManager.Instance.registerScenes(Object.fromEntries(Object.keys(bundleDict).map((n) => [n, empty(n)])));
    registerScenes();
    registerTemplates();
  }

  /** Goes through the launch scenes into the current chapter, past the intro. */
  async start() {
    this.store.setItem('data_showOpen', '1');
    await Promise.all([
      ResourceManager.Instance.loadTables(),
      new Promise((resolve) => bundles.load('start', resolve)),
    ]);
    ResourceManager.Instance.runScene('start');
    const begin = () => director.scene?.findComponent(Loading2)?.beginBtn;
    await this.stepUntil(() => !!begin()?.active);
    tap(begin()!);
    await this.arrive();
    await this.stepUntil(() => soonWanted.every(bundles.isLoaded));
  }

  /** Closes the game in whatever frame it is, and opens it again with what is stored. */
  async reopen(sceneName: () => string) {
    const stored = [...this.store.texts];
    // What a scene does when it is left doesn't happen.
    director.run(node('closed'));
    director.find('advert')?.destroy();
    this.store.texts.clear();
    for (const [key, text] of stored) this.store.setItem(key, text);
    newGame();
    ResourceManager.Instance.loadScene(sceneName());
    await this.arrive();
  }

  /** Somebody who has done so many tasks of a chapter, and nothing else, comes into it. */
  async enterChapter(chapter: number, done: number) {
    this.store.texts.clear();
    this.store.setItem('data_showOpen', '1');
    this.store.setItem('StoryID', `${chapter}`);
    this.store.setItem(`FinishStoryTask${chapter}`, JSON.stringify(tasksOf(chapter).slice(0, done)));
    newGame();
    ResourceManager.Instance.loadScene(`story${chapter}`);
    await this.arrive();
    return director.find('Canvas/UI')!.getComponent(ChapterUI)!;
  }

  /** Waits until the scene that was asked for has opened. */
  async arrive() {
    await this.stepUntil(() => director.scene?.name === ResourceManager.Instance.CurrScene);
    this.step(1);
  }

  step(seconds: number) {
    for (let passed = 0; passed < seconds; passed += FRAME) {
      this.now += FRAME * 1000;
      director.step(FRAME);
    }
  }

  /** Also lets files arrive. */
  async stepUntil(isDone: () => boolean, seconds = 60) {
    for (let passed = 0; !isDone(); passed += FRAME) {
      if (passed > seconds) throw new Error(`Nothing more happens in the scene "${director.scene?.name}"`);
      this.step(FRAME);
      await setImmediate();
    }
  }

  private plugIn() {
    useSystem({
      store: this.store,
      now: () => this.now,
      random: this.random,
      reportError: (error) => this.errors.push(error),
    });
  }
}

/**
 * Pictures have their places and sizes, but nothing to be seen. What has no pictures yet is an empty bundle. A bundle
 * arrives after the frame that asks for it, however slow the disk is: the same seed always plays the same game.
 */
const diskLoader: BundleLoader = (name, done) => {
  const file = `generated/art/${name}/manifest.json`;
  const manifest = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : { name, pages: [], sprites: {} };
  const pages = manifest.pages.map(() => new TextureSource({ width: 2048, height: 2048 }));
  queueMicrotask(() => done(undefined, { manifest, pages }));
};
