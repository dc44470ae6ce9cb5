import { SaveMgr } from '../../cloud/SaveMgr';
import { BIManager, PointType } from '../../common/BIManager';
import { assign, bundles } from '../../engine';
import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TalkScale } from '../DataMgr/TaskData';
import { HOSTS } from '../UI/InputPageUI';
import { PageMgr } from '../UI/PageMgr';
import { story1 } from './def';
import * as lines from './lines';
import type { Story1House } from './Story1House';
import type { Story1Make } from './Story1Make';
import type { Story1UI } from './Story1UI';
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

  protected playStep(task: number, part: keyof Step<Story1Game>) {
    play<Story1Game>(this, steps[task]?.[part] ?? []);
  }

  override onLoad() {
    super.onLoad();
    this.listen('ShowPerson', this.showPerson);
  }

  protected override playIntro() {
    GamePersonData.Instance.isInitEnd = false;
    super.playIntro('walk1');
    this.prepareTalk(lines.intro);
  }

  /** The rival mocks the team; then the player is asked for a name. */
  protected override meetRival() {
    this.ScaleDressNode(true);
    PageMgr.Instance.talkPageNode = undefined;
    PageMgr.Instance.ShowLockNode(0.3, () => {
      BIManager.Instance.BILeveldata(PointType.levelStart, '1002', true);
      bundles.preparePictures(HOSTS);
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
    assign(this.dressPerson.node, STANDING);
    this.ScaleDressNode(true);
  }

  /** After the first task the player knows how tasks begin. */
  override endOfOpening() {
    super.endOfOpening();
    this.gameUI.showTip(5);
    BIManager.Instance.BILeveldata(PointType.levelComplete, '1008', true);
    BIManager.Instance.BILeveldata(PointType.levelStart, '1009', true);
    SaveMgr.Instance.SaveData();
  }
}
