import { CloudManager } from '../cloud/CloudManager';
import { AudioManager } from '../common/AudioManager';
import { BIManager, PointType } from '../common/BIManager';
import { copConfig } from '../common/CopConfig';
import { LoadingScene } from '../common/LoadingScene';
import { ResourceManager } from '../common/ResourceManager';
import { waitingShare } from '../common/waitingShare';
import { director, type Label, type Node, tween } from '../engine';
import { DataManager } from './DataMgr/DataManager';

/** The loading scene at the start of the game: the player enters by a button. */
export class Loading2 extends LoadingScene {
  progressSpt!: { share: number };
  progressTxt!: Label;
  /** The bar with its texts; the begin button takes its place. */
  progressBox!: Node;
  /** The health advice and the rights notice. */
  t1!: Node;
  t3!: Node;
  age!: Node;
  ageBox!: Node;
  logo0!: Node;
  logo1!: Node;
  beginBtn!: Node;
  /** The target can be entered. */
  loadedScene = false;
  private loadCb?: () => void;
  private waited = 0;

  /** From 0 to 1. */
  get Progress() {
    return this.progressSpt.share;
  }
  set Progress(value: number) {
    this.progressSpt.share = value;
    this.progressTxt.text = `${Math.floor(value * 100)}%`;
  }

  start() {
    const { isshowhealthtip, isshowworktip, isshowagetip, isotherLogo } = copConfig;
    this.t1.active = isshowhealthtip;
    this.t3.active = isshowworktip;
    this.age.active = isshowagetip;
    this.logo0.active = isotherLogo;
    this.logo1.active = !isotherLogo;
    if (!ResourceManager.Instance.CurrScene) return;
    const statistics = BIManager.Instance;
    statistics.BILeveldata(PointType.levelStart, '100', false);
    this.loadTarget(() => {
      statistics.BILeveldata(PointType.levelComplete, '100', false);
      statistics.BILeveldata(PointType.levelStart, '101', false);
      this.loadedScene = true;
      this.loadIntro();
      // The chapter then shows as soon as those pictures are ready that are seen.
      this.loadCb = () => this.loadIntro(() => this.enter());
      statistics.BILeveldata(PointType.levelComplete, '101', false);
    });
  }

  update(seconds: number) {
    this.waited += seconds;
    if (!this.beginBtn.active) this.Progress = waitingShare(this.waited);
    if (this.beginBtn.active || !this.loadedScene || !this.loadCb || CloudManager.Instance.IsSyncingTime) return;
    // The button first: whatever the records hold, the player gets into the game.
    this.progressBox.active = false;
    this.beginBtn.active = true;
    DataManager.Instance.init();
    // While the player looks at the button, which is to be seen first.
    this.scheduleOnce(this.prepare, 0.1);
  }

  protected override enter() {
    super.enter();
    if (!ResourceManager.Instance.isIntroAhead) return;
    // The intro comes at once and covers the chapter, which makes its pictures ready while that plays.
    director.find('Canvas')!.isDrawn = false;
  }

  private prepare() {
    AudioManager.Instance.prepareBg('bgm_main');
    // Under the intro the chapter has time for it.
    if (ResourceManager.Instance.isIntroAhead) this.loadIntro();
    else this.prepareTarget();
  }

  BeginBtnClick() {
    const { loadCb } = this;
    if (!loadCb) return;
    this.loadCb = undefined;
    this.unschedule(this.prepare);
    // The press is answered at once, and a frame shows it before the work begins.
    this.waited = 0;
    this.beginBtn.active = false;
    this.progressBox.active = true;
    const nextFrame = (work: () => void) => tween(this.node).wait(0).call(work).start();
    nextFrame(() => nextFrame(loadCb));
  }

  AgeBtnClick() {
    this.ageBox.active = true;
  }

  CloseBtnCLick() {
    this.ageBox.active = false;
  }
}
