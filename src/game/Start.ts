import { bundleDict, ResourceManager } from '../common/ResourceManager';
import { waitingShare } from '../common/waitingShare';
import { bundles, Component, director, events, type Label, system } from '../engine';
import { i18nMgr } from '../i18n/i18nMgr';
import { ConfigManager } from './DataMgr/ConfigManager';
import { LockData } from './DataMgr/LockData';
import { TaskData } from './DataMgr/TaskData';
import { GameData } from './GameData';
import { shareLink } from './ShareLink';
import { PageMgr } from './UI/PageMgr';

/** The launch scene: loads what every scene needs and opens the chapter when the host has answered. */
export class Start extends Component {
  /** Loads the pages and the pictures that all scenes share. */
  useCommonBundle = false;
  /** The bar. */
  fill!: { share: number };
  progressTxt!: Label;
  private progress = 0;
  private waited = 0;
  /** The host has answered. */
  private isCalled = false;
  /** The tables are loaded. */
  private isReady = false;

  /** From 0 to 1. */
  get Progress() {
    return this.progress;
  }
  set Progress(value: number) {
    this.progress = value;
    this.fill.share = value;
    this.progressTxt.text = `${Math.floor(value * 100)}%`;
  }

  onLoad() {
    this.listen('onLoadScene', this.LoadScene);
    this.listen('onShareLinkSetUp', this.InitWxEvent);
  }

  update(seconds: number) {
    this.waited += seconds;
    this.Progress = waitingShare(this.waited);
  }

  async start() {
    if (this.useCommonBundle) this.loadCommon();
    ResourceManager.Instance.loadSubPacs();
    await ConfigManager.Instance.initConfigs();
    i18nMgr.init(ConfigManager.Instance.getI18nConf());
    this.isReady = true;
    this.leave();
  }

  /** The host has answered, and the progress is the player's own. */
  LoadScene() {
    if (this.isCalled) return;
    this.isCalled = true;
    this.InitJson();
    // What comes next loads while the rest is still on its way.
    for (const bundle of bundleDict[TaskData.Instance.GetSceneName()]) ResourceManager.Instance.loadBundle(bundle);
    this.leave();
  }

  /** Creates what reads the chapter's progress and tables. */
  InitJson() {
    LockData.Instance.Init();
    TaskData.Instance.Init();
  }

  InitWxEvent() {
    shareLink.setUp();
  }

  /** The next scene waits for it. */
  private loadCommon() {
    console.debug('load common');
    ResourceManager.Instance.loadNeededBundle('common', () => {
      // The page with buttons and cards, while the chapter is still on its way: the begin button's press needs it.
      bundles.preparePictures(['card']);
      if (GameData.Instance.GetCopConfig().isShowGiftShare) PageMgr.Instance.loadShareBox();
    });
  }

  private leave() {
    if (!this.isCalled || !this.isReady) return;
    const resources = ResourceManager.Instance;
    const onArrived = resources.isIntroAhead ? showIntro : () => shareLink.launchCallback?.();
    resources.loadScene(TaskData.Instance.GetSceneName(), onArrived, true);
  }
}

/** The first chapter waits for the intro's end. Where there can be none, the chapter begins without it. */
function showIntro() {
  try {
    director.scene!.add(ResourceManager.Instance.getPrefab('openPage')!());
  } catch (error) {
    system.reportError(error);
    system.store.setItem('data_showOpen', '1');
    director.find('Canvas')!.isDrawn = true;
    events.emit('openShowEnd');
  }
}
