import { bundles, Component, director, type Node, system, tween } from '../engine';
import { wechat } from '../host/miniGames';
import { renewDownloads } from '../host/page';
import { bundleDict, ResourceManager, soonWanted } from './ResourceManager';

const FADE = 0.35;

/** What both loading scenes do: load the scene that the game has asked for, and enter it. */
export abstract class LoadingScene extends Component {
  /** What is seen of this scene. It stays for a moment over the next one and fades away. */
  veil!: Node;

  /** Fetches the game's files anew, for the case that one has come in a broken state. */
  async ClearBtnClick() {
    await renewDownloads();
    wechat()?.restart();
  }

  /** Loads the target's bundles one after the other. */
  protected loadTarget(onLoaded: () => void) {
    this.loadBundles(this.targetBundles, onLoaded);
  }

  /** Makes the target's pictures ready, so that it does not begin with a standstill. */
  protected prepareTarget(onReady = () => {}) {
    const isChapter = this.targetBundles.includes('chapter');
    const isIntroNext = isChapter && system.store.getItem('data_showOpen') !== '1';
    const next = isIntroNext ? ['openPage'] : isChapter ? soonWanted : [];
    // Meanwhile the game may have asked for another scene, which has a loading scene of its own.
    const prepare = () => bundles.prepare(['common', ...this.targetBundles, ...next], () => this.isValid && onReady());
    if (isIntroNext) for (const name of soonWanted) ResourceManager.Instance.loadNeededBundle(name, () => {});
    this.loadBundles(isIntroNext ? [] : next, prepare);
  }

  private get targetBundles() {
    return bundleDict[ResourceManager.Instance.CurrScene] ?? [];
  }

  /** Changes to the target. What its caller wants to do there runs one frame later. */
  protected enter() {
    const { veil } = this;
    director.keep(veil);
    ResourceManager.Instance.runScene(ResourceManager.Instance.CurrScene);
    tween(veil)
      .to(FADE, { opacity: 0 })
      .call(() => veil.destroy())
      .start();
    const { scene } = director;
    tween({})
      .wait(0)
      .call(() => director.scene === scene && ResourceManager.Instance.excuteLoadSceneCb())
      .start();
  }

  private loadBundles([name, ...others]: string[], onLoaded: () => void) {
    if (!name) return onLoaded();
    console.debug(`start load bundle[${name}]`);
    const begin = system.now();
    ResourceManager.Instance.loadNeededBundle(name, () => {
      if (!this.isValid) return;
      console.debug(`load bundle[${name}] in ${(system.now() - begin) / 1000}s`);
      this.loadBundles(others, onLoaded);
    });
  }
}
