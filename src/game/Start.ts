import { ConfigManager } from '../common/ConfigManager';
import { bundleDict, ResourceManager } from '../common/ResourceManager';
import { waitingShare } from '../common/waitingShare';
import { Component, director, events, type Label, system } from '../engine';
import { i18nMgr } from '../i18n/i18nMgr';
import { LockData } from './DataMgr/LockData';
import { TaskData } from './DataMgr/TaskData';
import { GameData } from './GameData';
import { shareLink } from './ShareLink';
import { PageMgr } from './UI/PageMgr';

const INTRO_SEEN = 'data_showOpen';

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
  /** Everything is loaded. */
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
    const common = this.useCommonBundle ? this.loadCommon() : undefined;
    ResourceManager.Instance.loadSubPacs();
    await ConfigManager.Instance.initConfigs();
    i18nMgr.init();
    await common;
    this.isReady = true;
    this.leave();
  }

  /** The host has answered, and the progress is the player's own. */
  LoadScene() {
    if (this.isCalled) return;
    this.isCalled = true;
    this.InitJson();
    // What comes next loads while the rest is still on its way.
    const next = [...bundleDict[TaskData.Instance.GetSceneName()], ...(hasSeenIntro() ? [] : ['openPage'])];
    for (const bundle of next) ResourceManager.Instance.loadBundle(bundle);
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

  private loadCommon() {
    console.debug('load common');
    return new Promise<void>((resolve) =>
      ResourceManager.Instance.loadNeededBundle('common', () => {
        if (GameData.Instance.GetCopConfig().isShowGiftShare) PageMgr.Instance.loadShareBox();
        resolve();
      }),
    );
  }

  private leave() {
    if (!this.isCalled || !this.isReady) return;
    const openChapter = (onArrived?: () => void) =>
      ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName(), onArrived, true);
    if (hasSeenIntro()) openChapter(() => shareLink.launchCallback?.());
    else ResourceManager.Instance.loadBundle('openPage', () => openChapter(showIntro));
  }
}

const hasSeenIntro = () => system.store.getItem(INTRO_SEEN) === '1';

/** The first chapter waits for the intro's end. Where there can be none, the chapter begins without it. */
function showIntro() {
  try {
    director.scene!.add(ResourceManager.Instance.getPrefab('openPage')!());
  } catch (error) {
    system.reportError(error);
    system.store.setItem(INTRO_SEEN, '1');
    events.emit('openShowEnd');
  }
}
