import { susan } from '../../../tables/talk';
import { AudioManager } from '../../common/AudioManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Node, type ScrollView, tween } from '../../engine';
import { CommonFun } from '../../tools/CommonFun';
import { Tools } from '../../tools/Tools';
import { TaskData } from '../DataMgr/TaskData';
import { GamePersonData } from './GamePersonData';
import { nicknames } from './nicknames';
import { PageMgr } from './PageMgr';
import type { RankRow } from './RankRow';

export const ROWS = 40;
const ROW_HEIGHT = 105;
/** Likes that lie between one place and the next. */
const STEP = 50;

/**
 * The ranking after a chapter: the player climbs one place, and after the last chapter to the top. Then the next
 * chapter begins, if there is one.
 */
export class RankPageUI extends Component {
  Rect!: ScrollView;
  ContentNode!: Node;
  /** From the first place to the last. */
  rows: RankRow[] = [];

  ShowPage() {
    const { rows } = this;
    // The chapter that has just ended is no longer the current one.
    const place = ROWS + 1 - TaskData.Instance.cStoryID;
    const drawn = Tools.randomArrFromProperty(Array(nicknames.length).fill(1), ROWS - 2);
    const names = [susan(1, '').name, ...drawn.map((index) => nicknames[index])];
    names.splice(place, 0, GamePersonData.Instance.PerosnName);
    rows.forEach((row, i) => {
      row.nameLabel.text = names[i];
      row.likes = CommonFun.Instance.GetRandNum(STEP * (ROWS - i), STEP * (ROWS - i + 1));
      row.rank = i + 1;
      row.node.y = this.heightOf(i);
    });
    const own = rows[Math.min(place, ROWS - 1)];
    own.isOwn = true;
    own.node.toTop();
    this.Rect.scrollTo({ y: 1 }, 0.2);
    AudioManager.Instance.playSound('pop2');
    tween(this.node)
      .wait(0.5)
      .call(() => this.PlayUpRank(own))
      .start();
  }

  private PlayUpRank(own: RankRow) {
    const { cStoryID, ChapterCount, MaxLevel } = TaskData.Instance;
    const isStoryOver = cStoryID > ChapterCount;
    const place = this.rows.indexOf(own);
    tween(own.node)
      .to(1, { scale: 1.2 }, 'quadInOut')
      .call(() => this.climb(own, isStoryOver ? 0 : place - 1, isStoryOver ? 1 : 0.3))
      .wait(isStoryOver ? 1 : 0.3)
      .to(0.5, { scale: 1 }, 'quadInOut')
      .wait(2)
      .call(() => {
        if (cStoryID > MaxLevel) {
          PageMgr.Instance.ShowLastTipPage();
          this.node.destroy();
        } else ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
      })
      .start();
  }

  /** Everybody whom the player overtakes goes one place down. */
  private climb(own: RankRow, place: number, seconds: number) {
    const { rows } = this;
    own.likes = rows[place].likes + CommonFun.Instance.GetRandNum(1, 5);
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
