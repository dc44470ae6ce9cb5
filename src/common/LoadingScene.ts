import { bundles, Component, director, type Node, system, tween } from '../engine';
import { wechat } from '../host/miniGames';
import { renewDownloads } from '../host/page';
import { bundleDict, nextWanted, ResourceManager, soonWanted } from './ResourceManager';

const FADE = 0.35;

/** What both loading scenes do: load the scene that the game has asked for, and enter it. */
export abstract class LoadingScene extends Component {
  /** What is seen of this scene. It stays for a moment over the next one and fades away. */
  veil!: Node;
  /** Tells that nobody waits here any more. */
  private readonly leave: (() => void)[] = [];

  onDestroy() {
    for (const stop of this.leave) stop();
  }

  /** Fetches the game's files anew, for the case that one has come in a broken state. */
  async ClearBtnClick() {
    await renewDownloads();
    wechat()?.restart();
  }

  /** Loads what the target cannot do without, and then what it shows later, for which nobody waits. */
  protected loadTarget(onLoaded: () => void) {
    const missing = new Set(this.targetBundles);
    for (const name of this.targetBundles) {
      console.debug(`start load bundle[${name}]`);
      const begin = system.now();
      const stop = ResourceManager.Instance.loadNeededBundle(name, () => {
        if (!this.isValid) return;
        console.debug(`load bundle[${name}] in ${(system.now() - begin) / 1000}s`);
        missing.delete(name);
        if (missing.size) return;
        this.loadSoonWanted();
        onLoaded();
      });
      this.leave.push(stop);
    }
  }

  /** Makes the target's pictures ready, so that it does not begin with a standstill. */
  protected prepareTarget(onReady = () => {}) {
    // Meanwhile the game may have asked for another scene, which has a loading scene of its own.
    bundles.prepare(this.targetBundles, () => this.isValid && onReady());
  }

  /** Loads the intro if it comes next. Should it fail to come, the chapter begins without it. */
  protected loadIntro(onReady = () => {}) {
    const prepare = () => bundles.prepare(['openPage'], () => this.isValid && onReady());
    if (ResourceManager.Instance.isIntroAhead) ResourceManager.Instance.loadBundle('openPage', prepare);
    else onReady();
  }

  /** Loads what a chapter shows after its first moments. Before it comes the intro, which follows the begin button. */
  private loadSoonWanted() {
    if (!this.targetBundles.includes('chapter')) return;
    const resources = ResourceManager.Instance;
    const wanted = [...this.targetBundles, ...soonWanted, nextWanted];
    // Who comes back sees the icons of the tasks before anybody talks.
    if (!resources.isIntroAhead) return resources.loadInTurn(['taskThings', ...wanted]);
    resources.loadBundle('openPage', (error) => resources.loadInTurn(error ? wanted : ['openPage', ...wanted]));
  }

  private get targetBundles() {
    return ['common', ...(bundleDict[ResourceManager.Instance.CurrScene] ?? [])];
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
      .call(() => {
        if (director.scene !== scene) return;
        ResourceManager.Instance.excuteLoadSceneCb();
      })
      .start();
  }
}
