import { bundles, director, events, type Frame, findFrame, loadPicture, type Node, system, templates } from '../engine';
import { downloads } from './downloads';

const story = (chapter: number) => `story${chapter}`;
const chapters = [1, 2, 3, 4, 5, 6, 7];

/** The bundles that each scene needs. */
export const bundleDict: Record<string, string[]> = {
  combieGame: ['mergeItems', 'combieGame'],
  gridGame: ['gridGame'],
  blockGame: ['blockGame'],
  ...Object.fromEntries(chapters.map((n) => [story(n), ['chapter', story(n)]])),
  ...Object.fromEntries(chapters.map((n) => [`${story(n)}choose`, ['chapter', story(n)]])),
};

/**
 * What is wanted soon after a chapter has opened. The begin button doesn't wait for it: it loads while the player looks at
 * the button or the intro.
 */
export const soonWanted = ['cast', 'taskThings', 'mergeItems'];

/** Bundles that stay loaded once they are; the loading scenes themselves use "start". */
const keptBundles = [
  'start',
  'common',
  ...soonWanted,
  'chapter',
  'oldHomes',
  'daily',
  'letterDress',
  ...[1, 2, 3, 4, 5, 6].map(story),
];

/** The tables that a chapter's scene reads; they are small and wait in memory. */
const chapterTables = ['SaveKey', 'LockData', ...chapters.flatMap((n) => [`Story${n}`, `Story${n}Txt`])];

/** Changes scenes, and finds pictures, templates and tables by name. */
export class ResourceManager {
  private static instance?: ResourceManager;

  /** Reads a file of the game as text; replaced where there is no network. */
  static readFile = async (path: string) => {
    const answer = await fetch(path);
    if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
    return answer.text();
  };

  private currSceneName = '';
  private loadSceneCb?: () => void;
  private readonly scenes: Record<string, () => Node> = {};
  private readonly tables = new Map<string, unknown>();

  static get Instance() {
    this.instance ??= new ResourceManager();
    return this.instance;
  }

  /** The scene last asked for; empty in the launch scene. */
  get CurrScene() {
    return this.currSceneName;
  }

  // Scenes

  /** Makes scenes known by the functions that build them. */
  registerScenes(scenes: Record<string, () => Node>) {
    Object.assign(this.scenes, scenes);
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

  /** Changes the scene by way of a loading scene. `onArrived` runs once the new scene has started. */
  loadScene(name: string, onArrived?: () => void, useLoading2 = false) {
    this.currSceneName = name;
    this.runScene(useLoading2 ? 'loading2' : 'loading');
    this.loadSceneCb = () => {
      onArrived?.();
      const canvas = director.find('Canvas') ?? director.scene;
      canvas?.events.on('capture:touchstart', () => events.emit('touch_screen'));
    };
    const needed = bundleDict[name];
    if (!needed) return;
    const isIntroAhead = useLoading2 && system.store.getItem('data_showOpen') !== '1';
    const kept = [...keptBundles, ...needed, ...(isIntroAhead ? ['openPage'] : [])];
    for (const bundle of bundles.names) if (!kept.includes(bundle)) bundles.release(bundle);
    // The chapters before stay within reach, but not in the graphics memory.
    const stories = chapters.map(story);
    if (needed.some((bundle) => stories.includes(bundle)))
      bundles.putAside(stories.filter((bundle) => !needed.includes(bundle)));
  }

  /** Called by the loading scenes one frame after the new scene has started. */
  excuteLoadSceneCb() {
    const callback = this.loadSceneCb;
    this.loadSceneCb = undefined;
    callback?.();
    console.debug('当前ab包', bundles.names);
  }

  // Bundles

  /** Loads a bundle with all that is in it. */
  loadBundle(name: string, onLoaded?: (error?: unknown) => void) {
    bundles.load(name, (error) => {
      if (error) console.warn(`加载bundle${name}失败`, error);
      onLoaded?.(error);
    });
  }

  /** Loads a bundle that the game cannot do without: asks for it until it comes. Without `onLoaded` nobody waits. */
  loadNeededBundle(name: string, onLoaded?: () => void) {
    downloads.need((done) => this.loadBundle(name, done), onLoaded);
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

  /** Some platforms fetch parts of the package on their own; this build has no such parts. */
  loadSubPacs() {
    console.debug('==============》加载分包开始');
  }

  // Tables

  /** Hands over a content table, at once if it has been loaded before. The path may end in ".json". */
  loadJson<T>(path: string, onLoaded: (table: T) => void, onFailed?: (error: unknown) => void) {
    const name = path.replace(/\.json$/, '');
    if (this.tables.has(name)) return onLoaded(this.tables.get(name) as T);
    ResourceManager.readFile(`tables/${name}.json`)
      .then((text) => this.tables.set(name, JSON.parse(text)))
      .then(
        () => {
          onLoaded(this.tables.get(name) as T);
          console.debug(`加载Json [${path}] 成功`);
        },
        (error) => {
          console.error(`加载Json [${path}] 失败`, error);
          onFailed?.(error);
        },
      )
      .catch(system.reportError);
  }

  /** A content table that has been loaded. */
  getTable<T>(path: string) {
    return this.tables.get(path) as T | undefined;
  }

  /** Loads a table that the game cannot do without: asks for it until it comes. */
  loadNeededJson<T>(path: string) {
    return new Promise<T>((resolve) => {
      let table: T;
      const load = (done: (error?: unknown) => void) =>
        this.loadJson<T>(
          path,
          (loaded) => {
            table = loaded;
            done();
          },
          done,
        );
      downloads.need(load, () => resolve(table));
    });
  }

  /** Loads every table that the chapters read, so that `loadJson` hands them over at once. */
  async loadChapterTables() {
    await Promise.all(chapterTables.map((name) => this.loadNeededJson(`Json/${name}`)));
  }
}

const namesOf = (among?: string | string[]) => (typeof among === 'string' ? [among] : among);
