import { BIManager, PointType } from '../../common/BIManager';
import { events, Skeleton, tween } from '../../engine';
import { play } from '../chapter/acts';
import { ChapterGame } from '../chapter/ChapterGame';
import { TalkScale } from '../DataMgr/TaskData';
import { SaveMgr } from '../SaveMgr';
import { GamePersonData } from '../UI/GamePersonData';
import { PageMgr } from '../UI/PageMgr';
import type { Story1UI } from '../UI/Story1UI';
import { TopInfo } from '../UI/TopInfo';
import { story1 } from './def';
import * as lines from './lines';
import type { Story1House } from './Story1House';
import type { Story1Make } from './Story1Make';
import { steps } from './steps';

export { RemouldType } from '../chapter/RemouldType';

/** Where the heroine stands while the player is asked for a name. */
const STANDING = { x: 0, y: 196 };

/** Runs chapter 1, with the opening that new players see. */
export class Story1Game extends ChapterGame {
  declare gameUI: Story1UI;
  declare houseDress: Story1House;
  declare makeNode: Story1Make;

  get def() {
    return story1;
  }

  protected playStep(task: number, part: 'prepare' | 'perform') {
    play<Story1Game>(this, steps[task]?.[part] ?? []);
  }

  override onLoad() {
    super.onLoad();
    this.listen('ShowPerson', this.showPerson);
  }

  /** The heroine says hello and walks away; the rival mocks the team; then the player is asked for a name. */
  protected playIntro() {
    const { gameUI, firstPerson } = this;
    const walker = firstPerson.findComponent(Skeleton)!;
    GamePersonData.Instance.isInitEnd = false;
    this.ShowDress();
    gameUI.topUI.active = false;
    this.dressPerson.node.opacity = 0;
    firstPerson.opacity = 255;
    walker.play('story1hi');
    gameUI.lockNode.active = true;
    tween(this.node)
      .wait(1.4)
      .call(() => {
        walker.play('walk1', true);
        tween(firstPerson)
          // She sets off slowly, so that the stage is not empty for long.
          .to(4, { x: 750 }, 'sineIn')
          .call(() => this.meetRival())
          .start();
      })
      .start();
  }

  private meetRival() {
    this.gameUI.lockNode.active = false;
    this.ScaleDressNode(true);
    this.firstPerson.active = false;
    PageMgr.Instance.talkPageNode = undefined;
    PageMgr.Instance.ShowLockNode(0.3, () => {
      BIManager.Instance.BILeveldata(PointType.levelStart, '1002', true);
      PageMgr.Instance.ShowTalkPage(lines.intro, TalkScale.DressUp, () => {
        BIManager.Instance.BILeveldata(PointType.levelComplete, '1002', true);
        PageMgr.Instance.ShowInputPage();
        this.ScaleDressNode(false);
      });
    });
  }

  showPerson(isShown: boolean) {
    this.dressPerson.node.opacity = isShown ? 255 : 0;
    if (!isShown) return;
    Object.assign(this.dressPerson.node, STANDING);
    this.ScaleDressNode(true);
  }

  /** The first task is only talk. After it the player knows how tasks begin. */
  endOfOpening() {
    events.emit('onShowTaskBtn', true);
    events.emit('onRefreshIcon');
    this.dressPerson.node.opacity = 255;
    this.gameUI.showTip(5);
    events.emit('onRefreshHandTip');
    if (TopInfo.Instance) TopInfo.Instance.node.opacity = 255;
    BIManager.Instance.BILeveldata(PointType.levelComplete, '1008', true);
    BIManager.Instance.BILeveldata(PointType.levelStart, '1009', true);
    BIManager.Instance.BICommonEvent(31001, ['1', '0', '0']);
    SaveMgr.Instance.SaveData();
  }
}
