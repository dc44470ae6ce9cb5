import { CHEST } from '../../../art/room/layout';
import { BIManager, PointType } from '../../common/BIManager';
import { clamp, events, type Node, type Point, screen, tween } from '../../engine';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { ChapterViews } from '../chapter/ChapterViews';
import { HouseDrag } from '../common/HouseDrag';
import { earnGift, Gift } from '../DataMgr/gifts';
import { type TalkInfo, TalkScale, TaskData } from '../DataMgr/TaskData';
import { GamePersonData } from '../UI/GamePersonData';
import { PageMgr } from '../UI/PageMgr';
import { TaskIcons } from '../UI/TaskIcons';

/** Icons stand so far from the screen's middle at most, between the scene's buttons. */
const REACH = { x: [-200, 200], y: [-430, 270] } as const;
/** Right of this they end higher: there lies the way to the block puzzle. */
const CORNER = { x: 50, y: -200 };

/** The room gets so much smaller at most to show who lives there, free of the buttons. */
const STEP_BACK = 0.88;
/** From the middle of somebody who stands there to the elbow. */
const HALF_BODY = 140;
/** From the chest to the top of the head. */
const CROWN = 345;
/** How much of the screen's sides the scene's buttons take, and how far down from its top. */
const BUTTONS = { width: 75, foot: 740 };
/** What the ways to the puzzle and the merge game take of the screen's lower right corner. */
const WAYS = { width: 210, height: 370 };

/** The icons of a chapter's tasks, over the room or the person. */
export class IconMgr extends TaskIcons {
  /** Where the icons hang: over the scene, or in the room so that they move with it. */
  gameNode!: Node;
  houseNode!: Node;

  override onLoad() {
    super.onLoad();
    // The scene's buttons come back when the step is done.
    this.listen('onShowTaskBtn', (isShown) => {
      this.canBegin = isShown;
    });
  }

  protected get tasks() {
    return TaskData.Instance;
  }

  protected override placeIcons(first: number) {
    if (this.tasks.GetTaskSceneType(first) === TalkScale.House) {
      this.houseNode.add(this.node);
      this.showIcons(first);
    } else {
      this.gameNode.add(this.node).setPosition(0, 0);
      this.node.scale = 1;
    }
  }

  /** The room comes to where the icons are, and gets smaller for those that lie far apart. */
  private showIcons(first: number) {
    const icons = this.iconNode.children.filter((icon) => icon.active);
    const drag = this.houseNode.getComponent(HouseDrag);
    const home = this.houseNode.findComponent(ChapterHouse);
    const fitting = (axis: 'x' | 'y', places: readonly Point[]) => {
      const all = places.map((place) => place[axis]);
      const [low, high] = REACH[axis];
      return (high - low) / (Math.max(...all) - Math.min(...all) || 1);
    };
    const smallest = drag?.minScale ?? 1;
    const own = clamp(Math.min(fitting('x', icons), fitting('y', icons)), smallest, 1);
    const withHer = home?.modelNode.node.opacity ? [...icons, home.place] : icons;
    const shared = Math.min(own, fitting('x', withHer));
    const isNear = shared >= Math.max(smallest, own * STEP_BACK);
    const scale = isNear ? shared : own;
    const edge = drag?.reachAt(scale) ?? 0;
    const rest = drag?.restFor(first) ?? { x: 0, y: 0 };
    // If they cannot all be seen, the first task's can.
    const place = (axis: 'x' | 'y', seen: readonly Point[], lowest: (icon: Point) => number) => {
      const high = REACH[axis][1];
      const middle = seen.reduceRight(
        (at, icon) => clamp(at, lowest(icon) - icon[axis] * scale, high - icon[axis] * scale),
        rest[axis],
      );
      return clamp(middle, -edge, edge);
    };
    const heightAt = (x: number) =>
      place('y', icons, (icon) => (icon.x * scale + x > CORNER.x ? CORNER.y : REACH.y[0]));
    const middle = place('x', isNear ? withHer : icons, () => REACH.x[0]);
    const x = this.uncut({ x: middle, y: heightAt(middle) }, scale, icons);
    tween(this.houseNode)
      .to(0.5, { x, y: heightAt(x), scale }, 'quadInOut')
      .start();
  }

  /** Whoever lives there stands in the picture or outside: neither its edge nor a button cuts a face, if the icons allow it. */
  private uncut({ x, y }: Point, scale: number, icons: Node[]) {
    const home = this.houseNode.findComponent(ChapterHouse);
    if (!home) return x;
    const size = home.modelNode.node.scale * scale;
    const at = home.place.x * scale + x;
    const side = Math.sign(at);
    const edge = screen.size.width / 2;
    const half = HALF_BODY * size;
    const isBeside = home.place.y * scale + y + CROWN * size > screen.size.height / 2 - BUTTONS.foot;
    const feet = home.place.y * scale + y - CHEST * size;
    const isLow = side > 0 && feet < WAYS.height - screen.size.height / 2;
    const free = edge - half - (isLow ? WAYS.width : isBeside ? BUTTONS.width : 0);
    if (side * at <= free || side * at >= edge + half) return x;
    const [low, high] = REACH.x;
    const seen = Math.min(edge - half, side * at);
    // Buttons before somebody's legs are no reason to leave the picture.
    const isFaceFree = side * at <= edge - half - (isBeside ? BUTTONS.width : 0);
    const ways = (isFaceFree ? [free, seen] : [free, edge + half, seen]).map((goal) => x + side * goal - at);
    return (
      ways.find((way) => icons.every((icon) => clamp(icon.x * scale + way, low, high) === icon.x * scale + way)) ?? x
    );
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
    if (task !== tasks.GetTotalTask()) return;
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
