import { type Animation, Component, director, events, type Label, type Node, screen, system, tween } from '../engine';
import { AudioManager } from './AudioManager';
import { BIManager, PointType } from './BIManager';

const TURN = 0.3;
const WIDTH = 750;

/** The intro: seven pages that turn by themselves, or sooner by the skip button. */
export class OpenPage extends Component {
  /** The strip that holds the pages, one beside the other. */
  scenes!: Node;
  /** One for each page; its clip is called "play". */
  pages!: Animation[];
  txt!: Label;
  skipBtn!: Node;
  /** Takes the skip button's place on the last page. */
  startBtn!: Node;
  /** Is seen while there is a caption. */
  caption!: Node;
  /** Seconds for which each page stays. */
  animTime = [4, 5, 3, 3.5, 3.4, 3.5, 2];
  pageCount = 7;
  currPage = 1;
  /** Not while a page turns. */
  canSkip = true;
  /** What each page says, one after the other. */
  strs: string[][] = [];
  private unsaid: string[] = [];

  /** The scene under the intro. */
  private covered?: Node;

  start() {
    this.covered = director.find('Canvas');
    if (this.covered) this.covered.isDrawn = false;
    system.store.setItem('data_showOpen', '1');
    this.play();
    BIManager.Instance.BILeveldata(PointType.levelStart, '1001', true);
  }

  onDestroy() {
    if (this.covered) this.covered.isDrawn = true;
  }

  onClick_skip() {
    AudioManager.Instance.playSound('button');
    this.turn();
  }

  private readonly turn = () => {
    if (!this.canSkip) return;
    if (this.currPage === this.pageCount) {
      this.node.destroy();
      events.emit('openShowEnd');
      return;
    }
    this.unschedule(this.turn);
    const last = this.pages[this.currPage - 1];
    this.currPage++;
    this.canSkip = false;
    const next = this.pages[this.currPage - 1];
    next.node.opacity = 255;
    next.node.active = true;
    // It waits in its first pose while it comes in.
    next.play('play');
    next.stop();
    this.move(next.node)
      .call(() => {
        this.canSkip = true;
        last.node.opacity = 0;
        last.node.active = false;
        this.play();
      })
      .start();
  };

  /** The last page comes from above over the one before, all others from the side. */
  private move(page: Node) {
    if (this.currPage < this.pageCount)
      return tween(this.scenes).to(TURN, { x: -WIDTH / 2 - WIDTH * (this.currPage - 1) }, 'quadInOut');
    BIManager.Instance.BILeveldata(PointType.levelComplete, '1001', true);
    return tween(page).to(TURN, { y: 0 }, 'quadInOut');
  }

  private play() {
    this.pages[this.currPage - 1].play('play');
    // So that it can come without a standstill.
    const next = this.pages[this.currPage];
    if (next) screen.prepare(next.node);
    if (this.currPage < this.pageCount) this.scheduleOnce(this.turn, this.animTime[this.currPage - 1]);
    else this.callForSkip();
    this.unschedule(this.sayNext);
    this.unsaid = [...this.strs[this.currPage - 1]];
    this.caption.active = false;
    if (this.currPage === 1) this.schedule(this.sayNext, 1, this.unsaid.length);
    else this.sayNext();
  }

  /** Only the player ends the last page, by the button or a tap anywhere. */
  private callForSkip() {
    const { node, skipBtn, startBtn } = this;
    skipBtn.destroy();
    startBtn.active = true;
    node.events.on('touchend', this.onClick_skip, this);
    const { scale } = startBtn;
    const beat = tween(startBtn)
      .to(0.4, { scale: scale * 1.08 }, 'sineInOut')
      .to(0.4, { scale }, 'sineInOut');
    startBtn.scale = 0;
    tween(startBtn)
      .to(0.3, { scale }, 'backOut')
      .call(() => tween(startBtn).forever(beat).start())
      .start();
  }

  private readonly sayNext = () => {
    this.txt.text = this.unsaid.shift() ?? '';
    this.caption.active = true;
  };
}
