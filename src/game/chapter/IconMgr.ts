import { BIManager, PointType } from '../../common/BIManager';
import { distance, events, type Node, screen } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { earnGift, Gift } from '../DataMgr/gifts';
import { type TalkInfo, TalkScale, TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import { TaskBubble } from '../UI/TaskBubble';
import { TaskIcons } from '../UI/TaskIcons';
import { ChapterViews } from './ChapterViews';
import { placesInSight } from './iconPlaces';

/** From one icon's middle to the next in a row. */
const APART = 120;
/** Seconds in which the room comes to the icons' view, and what is no way worth mentioning. */
const WAY = { seconds: 0.5, least: 30 };

/** The icons of a chapter's tasks, over the room or the person. */
export class IconMgr extends TaskIcons {
  /** Where the icons hang: over the scene, or in the room so that they move with it. */
  gameNode!: Node;
  houseNode!: Node;
  /** Icons that hang under her face, side by side. */
  underFace: Node[] = [];
  /** Seconds until the room is there. On the way the icons would crowd at the screen's edge. */
  private wayLeft = 0;

  override onLoad() {
    super.onLoad();
    // The scene's buttons come back when the step is done.
    this.listen('onShowTaskBtn', (isShown) => {
      this.canBegin = isShown;
    });
  }

  override update(seconds: number) {
    this.wayLeft -= seconds;
    if (this.node.parent === this.houseNode) this.keepInSight();
    super.update(seconds);
  }

  /** The room may hide what a task is about, or lie with it under the scene's buttons. */
  private keepInSight() {
    const { iconNode, bubbles } = this;
    const things = bubbles.map(({ thing }) => iconNode.toWorld(thing));
    const scale = iconNode.toWorld({ x: 1, y: 0 }).x - iconNode.toWorld().x;
    for (const [i, place] of placesInSight(things, scale, screen.size).entries())
      bubbles[i].waitAt(iconNode.toLocal(place));
  }

  protected override get isViewStill() {
    return this.wayLeft <= 0;
  }

  protected get tasks() {
    return TaskData.Instance;
  }

  protected override placeIcons(first: number) {
    if (this.tasks.GetTaskSceneType(first) === TalkScale.House) {
      this.houseNode.add(this.node);
      this.showIcons();
    } else {
      this.gameNode.add(this.node).setPosition(0, 0);
      this.node.scale = 1;
      const row = this.underFace.filter((icon) => icon.active);
      for (const [i, icon] of row.entries()) icon.x = (i - (row.length - 1) / 2) * APART;
    }
  }

  /** The room comes to where the icons are. */
  private showIcons() {
    const { houseNode } = this;
    const { x, y, scale } = houseNode;
    const offered = this.bubbles.map(({ node, thing }) => ({ task: Number(node.name), ...thing }));
    const view = this.views.offer(offered, WAY.seconds);
    if (distance({ x, y }, view) <= WAY.least && Math.abs(scale - view.scale) <= 0.05) return;
    this.wayLeft = WAY.seconds;
    this.iconNode.opacity = 0;
  }

  private get bubbles() {
    const icons = this.iconNode.children.filter(({ active }) => active);
    return icons.map((icon) => icon.getComponent(TaskBubble)!);
  }

  private get views() {
    return this.gameNode.getComponent(ChapterViews)!;
  }

  protected override get shownFace() {
    return this.gameNode.getComponent(ChapterViews)?.shownFace;
  }

  protected override talk(lines: TalkInfo[], task: number, onEnd: () => void) {
    PageMgr.Instance.ShowTalkPage(lines, this.tasks.GetTaskSceneType(task) ?? TalkScale.Normal, onEnd);
  }

  protected override onPaid(task: number) {
    const { tasks } = this;
    if (task === tasks.HalfGiftTask[tasks.cStoryID]) earnGift(Gift.HalfChapter);
    if (task !== tasks.GetTotalTask()) return tasks.OweStep(task);
    earnGift(Gift.ChapterEnd);
    tasks.OweShow();
    tasks.SetStory();
  }

  // The first tasks of a new player are guided

  protected override guideToPayment() {
    const { isInit, Story1isInit } = GamePersonData.Instance;
    if (!isInit) {
      events.emit('onShowTip', 3);
      BIManager.Instance.BILeveldata(PointType.levelComplete, '1006', true);
      BIManager.Instance.BILeveldata(PointType.levelStart, '1007', true);
      BIManager.Instance.BILeveldata(PointType.levelStart, '1008', true);
    } else if (!Story1isInit) events.emit('onShowTip', 7);
  }

  protected override guideAfterPayment() {
    const { tasks } = this;
    const profile = GamePersonData.Instance;
    if (!profile.isInit) {
      events.emit('onShowTip', 4);
      profile.SetisInit();
      BIManager.Instance.BILeveldata(PointType.levelComplete, '1007', true);
    } else if (tasks.cStoryID === 1 && tasks.GetTaskID() === 2) {
      profile.SetInitStory1();
      events.emit('onShowTip', 8);
    }
  }

  protected override canOfferVideo() {
    return this.tasks.cStoryID !== 1 || this.tasks.GetTaskID() >= 5;
  }
}
