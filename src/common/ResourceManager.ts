import { CHAPTERS } from '../../tables/chapterNumbers';
import {
  assign,
  bundles,
  type Clip,
  director,
  events,
  type Frame,
  fetchText,
  findFrame,
  loadPicture,
  type Node,
  readJson,
  type SkeletonData,
  system,
  templates,
} from '../engine';
import { miniGame } from '../host/miniGames';
import { downloads } from './downloads';
import { PlatformTool } from './PlatformTool';

const story = (chapter: number) => `story${chapter}`;

/** The bundles that each scene needs. */
export const bundleDict: Record<string, string[]> = {
  combieGame: ['mergeItems', 'combieGame'],
  gridGame: ['gridGame'],
  blockGame: ['blockGame'],
  ...Object.fromEntries(CHAPTERS.map((n) => [story(n), ['chapter', story(n)]])),
  ...Object.fromEntries(CHAPTERS.map((n) => [`${story(n)}choose`, ['chapter', story(n)]])),
};

/** The bundles that a page needs beside "common". */
export const pageBundles: Record<string, string[] | undefined> = {
  ...Object.fromEntries(['dailyPage', 'signBox', 'turntable', 'Lottery'].map((page) => [page, ['daily']])),
  handbookPage: ['cast', 'oldHomes'],
  dailyMissionBox: ['cast', 'mergeItems', 'daily'],
  ...Object.fromEntries(
    ['letterPage', 'firstletter', 'choosefriend', 'changePage'].map((page) => [page, ['daily', 'letterDress']]),
  ),
};

/**
 * What is wanted after a chapter has opened, the soonest first. The begin button doesn't wait for it: it loads while the
 * player looks at the button or the intro.
 */
export const soonWanted = ['cast', 'taskThings', 'mergeItems', 'oldHomes', 'daily', 'letterDress'];

/** The way that is taken most from a chapter is the one to the merge game: it is to be short. */
export const nextWanted = 'combieGame';

/**
 * Bundles that stay loaded once they are; the loading scenes themselves use "start". Chapters are among them because the
 * player must find back from a game without a network.
 */
const whiteList = ['start', 'common', ...soonWanted, 'chapter', ...CHAPTERS.map(story)];

/** Changes scenes, and finds pictures, templates and tables by name. */
export class ResourceManager {
  private static instance?: ResourceManager;

  /** Reads a file of the game as text; replaced where there is no network. */
  static readFile: (path: string, cache?: RequestCache) => Promise<string> = fetchText;

  private currSceneName = '';
  private sceneBefore = '';
  private loadSceneCb?: () => void;
  /** This build has none. */
  readonly subPackages: string[] = [];
  private readonly scenes: Record<string, () => Node> = {};
  /** All content tables by path; they are small and wait in memory. */
  private tables?: Record<string, unknown>;

  static get Instance() {
    this.instance ??= new ResourceManager();
    return this.instance;
  }

  /** The scene last asked for; empty in the launch scene. */
  get CurrScene() {
    return this.currSceneName;
  }

  /** The chapter from which the player is on the way to a game, if everything for it is still there. */
  get wayBack() {
    const isChapter = (scene: string) => !!bundleDict[scene]?.includes('chapter');
    const { sceneBefore, currSceneName } = this;
    const isOpen = isChapter(sceneBefore) && !isChapter(currSceneName);
    return isOpen && bundleDict[sceneBefore].every(bundles.isLoaded) ? sceneBefore : undefined;
  }

  // Scenes

  /** Makes scenes known by the functions that build them. */
  registerScenes(scenes: Record<string, () => Node>) {
    assign(this.scenes, scenes);
  }

  /** Buttons to a scene that is not built yet stay hidden. */
  hasScene(name: string) {
    return name in this.scenes;
  }

  /** Builds a scene and changes to it at once. For the loading scenes; everybody else calls `loadScene`. */
  runScene(name: string) {
    const build = this.scenes[name];
    if (!build) throw new Error(`There is no scene "${name}"`);
    director.run(build());
  }

  /** The player is new: the intro will lie over the first chapter. */
  get isIntroAhead() {
    return system.store.getItem('data_showOpen') !== '1';
  }

  /** Changes the scene by way of a loading scene. `onArrived` runs once the new scene has started. */
  loadScene(name: string, onArrived?: () => void, useLoading2 = false) {
    this.sceneBefore = this.currSceneName;
    this.currSceneName = name;
    events.emit('onLeaveScene');
    this.runScene(useLoading2 ? 'loading2' : 'loading');
    this.loadSceneCb = () => {
      onArrived?.();
      const canvas = director.find('Canvas') ?? director.scene;
      canvas?.events.on('capture:touchstart', () => events.emit('touch_screen'));
    };
    const needed = bundleDict[name];
    if (!needed) return;
    const kept = [...whiteList, ...needed, ...(useLoading2 && this.isIntroAhead ? ['openPage'] : [])];
    for (const bundle of bundles.loadBundleArr) if (!kept.includes(bundle)) bundles.release(bundle);
    // The chapters before stay within reach, but not in the graphics memory. Beside a game that has no room for the last
    // one either, which is the largest.
    const stories = CHAPTERS.map(story);
    const isChapter = needed.some((bundle) => stories.includes(bundle));
    bundles.putAside((isChapter ? stories : stories.slice(-1)).filter((bundle) => !needed.includes(bundle)));
  }

  /** Called by the loading scenes one frame after the new scene has started. */
  excuteLoadSceneCb() {
    const callback = this.loadSceneCb;
    this.loadSceneCb = undefined;
    callback?.();
    console.debug('当前ab包', bundles.loadBundleArr);
  }

  /** Runs at once, or while a scene loads, when it has come: a page that opens in the loading scene is gone with it. */
  whenArrived(action: () => void) {
    const before = this.loadSceneCb;
    if (!before) return action();
    this.loadSceneCb = () => {
      before();
      action();
    };
  }

  // Bundles

  /** Loads a bundle; of the first chapter's a new player gets some pictures later. */
  loadBundle(name: string, onLoaded?: (error?: unknown) => void, load = bundles.load) {
    load(name, (error) => {
      if (error) console.warn(`加载bundle${name}失败`, error);
      onLoaded?.(error);
    });
  }

  /** Loads a bundle that the game cannot do without: asks for it as `downloads.need` does. */
  loadNeededBundle(name: string, onLoaded?: () => void) {
    return downloads.need((done) => this.loadBundle(name, done), onLoaded);
  }

  /** Loads bundles with all that is in them while the game goes on, one after the other, so that the first comes soon. */
  loadInTurn(names: string[]) {
    bundles.announce(names);
    const [name, ...others] = names;
    if (!name) return;
    const load = (done: (error?: unknown) => void) => {
      const onLoaded = (error?: unknown) => {
        done(error);
        if (!error) this.loadInTurn(others);
      };
      this.loadBundle(name, onLoaded, bundles.loadWhole);
    };
    downloads.need(load);
  }

  releaseBundle(name: string) {
    bundles.release(name);
  }

  /** A picture from the loaded bundles, or from the given ones. */
  getSprite(name: string, among?: string | string[]) {
    const frame = findFrame(name, namesOf(among));
    if (!frame) console.warn(`There is no picture "${name}"`);
    return frame;
  }

  /** The function that builds a page, a box or an effect. */
  getPrefab(name: string, among?: string | string[]) {
    const make = templates.find(name, namesOf(among));
    if (!make) console.warn(`There is no template "${name}"`);
    return make;
  }

  /** Hands over a template of the resources that are always there. */
  loadPrefab(name: string, onLoaded: (make: () => Node) => void) {
    const make = this.getPrefab(`prefab/${name}`);
    if (make) onLoaded(make);
    else console.error(`加载Prefab [${name}] 失败`);
  }

  /** The same for code that waits. */
  async loadPrefabSync(name: string) {
    return this.getPrefab(`prefab/${name}`);
  }

  /** Fetches a picture from any address. */
  loadSpriteUrl(address: string, onLoaded: (picture: Frame) => void) {
    loadPicture(address).then(onLoaded, (error) => console.error('加载网络图片错误', error));
  }

  /** Fetches the parts of the package that a platform delivers on their own. The callback runs when all are there. */
  loadSubPacs(onDone?: () => void) {
    console.debug('==============》加载分包开始');
    const platform = PlatformTool.isByte ? undefined : miniGame();
    const prefix = PlatformTool.isOppo || PlatformTool.isVivo ? 'usr_' : '';
    let missing = this.subPackages.length;
    for (const name of this.subPackages) {
      platform?.loadSubpackage(prefix + name, (error) => {
        if (error) return console.warn(`加载分包[${name}]失败`, error);
        this.loadBundle(name);
        if (--missing) return;
        onDone?.();
        console.debug('==============》加载分包完毕');
      });
    }
  }

  // Tables

  /** Hands over a content table, at once if the tables have been loaded. The path may end in ".json". */
  loadJson<T>(path: string, onLoaded: (table: T) => void, onFailed?: (error: unknown) => void) {
    this.loadData(`Json [${path}]`, path, onLoaded, onFailed);
  }

  /** An animation that lies among the tables. */
  loadAnim(path: string, onLoaded: (clip: Clip) => void) {
    this.loadData(`AnimationClip [${path}]`, path, onLoaded);
  }

  /** A skeleton that lies among the tables, for code that waits. */
  loadSpineSync(name: string) {
    return new Promise<SkeletonData | undefined>((resolve) =>
      this.loadData<SkeletonData>(`Spine [${name}]`, `model/${name}`, resolve, () => resolve(undefined)),
    );
  }

  private loadData<T>(title: string, path: string, onLoaded: (data: T) => void, onFailed?: (error: unknown) => void) {
    const fail = (error: unknown) => {
      console.error(`加载${title} 失败`, error);
      onFailed?.(error);
    };
    const handOver = () => {
      const table = this.getTable<T>(path.replace(/\.json$/, ''));
      if (!table) return fail(new Error('There is no such table'));
      onLoaded(table);
      console.debug(`加载${title} 成功`);
    };
    if (this.tables) handOver();
    else this.readTables().then(handOver, fail).catch(system.reportError);
  }

  /** A content table that has been loaded. */
  getTable<T>(path: string) {
    return this.tables?.[path] as T | undefined;
  }

  /** Loads all content tables, without which there is no game; from then on `loadJson` hands them over at once. */
  loadTables() {
    const read = (done: (error?: unknown) => void) => void this.readTables().then(() => done(), done);
    return new Promise<void>((resolve) => downloads.need(read, resolve));
  }

  private async readTables() {
    this.tables ??= await readJson<Record<string, unknown>>((cache) => ResourceManager.readFile('tables.json', cache));
  }
}

const namesOf = (among?: string | string[]) => (typeof among === 'string' ? [among] : among);
