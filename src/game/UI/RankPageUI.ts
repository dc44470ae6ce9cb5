import { susan } from '../../../tables/talk';
import { AudioManager } from '../../common/AudioManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Label, type Node, type ScrollView, tween } from '../../engine';
import { CommonFun } from '../../tools/CommonFun';
import { Tools } from '../../tools/Tools';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { lastEvening } from './evenings';
import { LIKES } from './HeartPageUI';
import { nicknames } from './nicknames';
import { PageMgr } from './PageMgr';
import type { RankRow } from './RankRow';

export const ROWS = 40;
const ROW_HEIGHT = 105;
/** Likes that lie between one place and the next. */
const STEP = 50;

/**
 * The table of the season after a chapter. It counts all likes since the first broadcast, in tens of thousands, and the
 * player's team came late: its win lifts it one place. The finale counts from zero, and there the same win leads to the
 * top. Then the next chapter begins, if there is one.
 */
export class RankPageUI extends Component {
  Rect!: ScrollView;
  ContentNode!: Node;
  /** What the player has won, and what this table counts. */
  won!: Label;
  about!: Label;
  /** Leads on, for those who want to look at the table for longer. */
  nextBtn!: Node;
  /** Who waits at the door. */
  visitor?: Node;
  /** From the first place to the last. */
  rows: RankRow[] = [];
  private isLookedAt = false;

  ShowPage() {
    const { rows } = this;
    // The chapter that has just ended is no longer the current one.
    const place = ROWS + 1 - TaskData.Instance.cStoryID;
    const { isFinale } = this;
    this.won.text = lastEvening().win;
    this.about.text = isFinale ? `决赛从零计赞，你们赢得${LIKES}个赞！` : `${LIKES}个赞计入赛季总榜（开播至今）`;
    const own = GamePersonData.Instance.PerosnName;
    // Players can have drawn their name from the same list.
    const others = nicknames.filter((name) => name !== own);
    const drawn = Tools.randomArrFromProperty(Array(others.length).fill(1), ROWS - 2);
    const names = [susan(1, '').name, ...drawn.map((index) => others[index])];
    names.splice(place, 0, own);
    rows.forEach((row, i) => {
      row.nameLabel.text = names[i];
      row.unit = isFinale ? '' : '万';
      row.likes = CommonFun.Instance.GetRandNum(STEP * (ROWS - i), STEP * (ROWS - i + 1));
      row.rank = i + 1;
      row.node.y = this.heightOf(i);
    });
    const ownRow = rows[Math.min(place, ROWS - 1)];
    // One win is worth one unit of the season, and that decides.
    if (!isFinale) ownRow.likes = rows[place - 1].likes = STEP * (ROWS - place + 1);
    ownRow.isOwn = true;
    ownRow.node.toTop();
    this.Rect.scrollTo({ y: 1 }, 0.2);
    // Who touches the table wants to look at it.
    this.Rect.node.events.on('capture:touchstart', this.stay, this);
    AudioManager.Instance.playSound('pop2');
    tween(this.node)
      .wait(0.5)
      .call(() => this.PlayUpRank(ownRow))
      .start();
  }

  private get isFinale() {
    const { cStoryID, MaxLevel } = TaskData.Instance;
    return cStoryID > MaxLevel;
  }

  private PlayUpRank(own: RankRow) {
    const { isFinale } = this;
    const place = this.rows.indexOf(own);
    tween(own.node)
      .to(1, { scale: 1.2 }, 'quadInOut')
      .call(() => this.climb(own, isFinale ? 0 : place - 1, isFinale ? 1 : 0.3))
      .wait(isFinale ? 1 : 0.3)
      .to(0.5, { scale: 1 }, 'quadInOut')
      .call(() => {
        TaskData.Instance.SetRankingSeen();
        this.nextBtn.active = true;
        this.announceVisitor();
        if (!this.isLookedAt) this.scheduleOnce(this.goOnAlone, 2);
      })
      .start();
  }

  /** Somebody looks round the table's edge. */
  private announceVisitor() {
    const { visitor } = this;
    if (!visitor) return;
    visitor.active = true;
    const { x } = visitor;
    visitor.x = x + 260;
    tween(visitor).to(0.5, { x }, 'backOut').start();
  }

  private stay() {
    this.isLookedAt = true;
    this.unschedule(this.goOnAlone);
  }

  onClick_next() {
    AudioManager.Instance.playSound('button');
    this.stay();
    this.goOn();
  }

  /** Not while the player looks at something that lies above the table. */
  private goOnAlone() {
    if (PageMgr.Instance.isCovered(this.node)) this.scheduleOnce(this.goOnAlone, 2);
    else this.goOn();
  }

  private goOn() {
    if (this.isFinale) {
      PageMgr.Instance.ShowLastTipPage();
      this.node.destroy();
      return;
    }
    // The loading bar lies over what is seen now, and would cover the last rows.
    this.node.active = false;
    ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
  }

  /** Everybody whom the player overtakes goes one place down. */
  private climb(own: RankRow, place: number, seconds: number) {
    const { rows } = this;
    own.likes = place === 0 ? LIKES : rows[place].likes + 1;
    rows.splice(rows.indexOf(own), 1);
    rows.splice(place, 0, own);
    rows.forEach((row, i) => {
      row.rank = i + 1;
      tween(row.node)
        .to(seconds, { y: this.heightOf(i) }, 'quadInOut')
        .start();
    });
    if (place === 0) this.Rect.scrollTo({ y: 0 }, seconds);
  }

  private heightOf(place: number) {
    return this.ContentNode.height / 2 - ROW_HEIGHT * (place + 0.5);
  }
}
