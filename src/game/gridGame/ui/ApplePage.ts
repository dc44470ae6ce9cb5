import { AudioManager } from '../../../common/AudioManager';
import { assign, Component, instantiate, Label, type Node, type Point, Sprite, tween } from '../../../engine';
import { curvedPath } from '../../../tools/curvedPath';
import { Tools } from '../../../tools/Tools';
import { Hurry } from '../../common/Hurry';
import { ActivityAwardType, ActivityData } from '../../DataMgr/ActivityData';
import { type AppleMission, countApples, currentMission, payMinutesDue, rewardOf } from '../appleMissions';
import { stepUp } from '../board/scale';
import type { GridGame } from '../GridGame';

/** Seconds from one apple to the next, and those that each flies. */
const GAP = 0.3;
const FLIGHT = 0.4;
const GLOOM = 150;
/** Before anything appears on the page. */
const DARKENING = 0.3;

/** After a won level its apples fly into the bar of the apple mission, which pays when it is full. */
export class ApplePage extends Component {
  gridGame!: GridGame;
  /** The currency bar. */
  info!: Node;
  /** Holds the veil "bg", the big "apple" and the "progressBar" with "apple" and "target". */
  activityPage!: Node;
  progress!: { share: number };
  progressTxt!: Label;
  /** Where each award belongs, in the order of `ActivityAwardType`. */
  targetPosNodes: Node[] = [];
  private missionCount = 1;
  private appleCount = 0;
  private caught = 0;

  get MissionCount() {
    return this.missionCount;
  }
  set MissionCount(count: number) {
    this.missionCount = count;
    this.refreshActivityProgress();
  }

  get AppleCount() {
    return this.appleCount;
  }
  set AppleCount(count: number) {
    this.appleCount = count;
    this.refreshActivityProgress();
  }

  onLoad() {
    payMinutesDue();
  }

  /** The player may go before the award has landed. */
  onDestroy() {
    payMinutesDue();
  }

  /** Counts the level's apples at once and then shows it. */
  showActivityPage(onDone: () => void) {
    const apples = this.gridGame.getAppleCount();
    const mission = currentMission();
    if (!mission || apples <= 0) return onDone();
    const held = ActivityData.Instance.getAppleCount();
    const isComplete = countApples(apples, mission);
    const end = () => {
      this.activityPage.active = false;
      onDone();
    };
    this.caught = 0;
    this.showMission(mission, held);
    this.flyApples(apples, () => {
      tween<ApplePage>(this)
        .to(0.8, { AppleCount: isComplete ? mission.missionCount : held + apples })
        .wait(0.5)
        .call(() => (isComplete ? this.flyAward(mission, end) : end()))
        .start();
    });
  }

  private refreshActivityProgress() {
    this.progress.share = this.appleCount / this.missionCount;
    this.progressTxt.text = `${Math.floor(this.appleCount)}/${Math.floor(this.missionCount)}`;
  }

  private showMission({ missionCount, awardType, award }: AppleMission, apples: number) {
    const target = this.part('progressBar/target');
    target.active = true;
    target.find('icon')!.getComponent(Sprite)!.picture = `big_${ActivityAwardType[awardType]}`;
    target.find('label')!.getComponent(Label)!.text =
      awardType === ActivityAwardType.infinite ? `${award}分钟` : String(award);
    this.MissionCount = missionCount;
    this.AppleCount = apples;
  }

  /** One after the other they hop from the middle into the basket, the big one last. */
  private flyApples(count: number, onLanded: () => void) {
    const [page, bg, apple] = [this.activityPage, this.part('bg'), this.part('apple')];
    page.active = true;
    page.getComponent(Hurry)!.begin();
    bg.opacity = 0;
    tween(bg).to(0.5, { opacity: GLOOM }).start();
    const basket = Tools.convertNodeToNode(this.part('progressBar/apple'), page);
    const bar = this.part('progressBar');
    bar.scale = 0;
    tween(bar).wait(DARKENING).to(0.35, { scale: 1 }, 'backOut').start();
    assign(apple, { x: 0, y: 0, scale: 0, opacity: 255 });
    const fly = (flyer: Node) =>
      tween(flyer)
        .drive(FLIGHT, arc(basket))
        .call(() => this.catchApple());
    tween(apple)
      .wait(DARKENING)
      .to(0.4, { scale: 1.2 }, 'quadOut')
      .to(0.2, { scale: 1 }, 'quadInOut')
      .wait(0.3)
      .call(() => {
        for (let i = 0; i < count - 1; i++) {
          const copy = page.add(instantiate(apple.find('icon')!));
          tween(copy)
            .wait(GAP * i)
            .together(fly(copy), tween(copy).to(FLIGHT, { scale: 0.5 }))
            .call(() => copy.destroy())
            .start();
        }
      })
      .wait(GAP * (count - 1))
      .together(fly(apple), tween(apple).to(FLIGHT, { scale: 0.5 }))
      .to(0.2, { opacity: 0 })
      .call(onLanded)
      .start();
  }

  private catchApple() {
    AudioManager.Instance.playSound('target', false, 1, stepUp(this.caught++));
    const basket = this.part('progressBar/apple');
    tween(basket).to(0.06, { scaleX: 1.18, scaleY: 0.86 }).to(0.12, { scaleX: 1, scaleY: 1 }, 'backOut').start();
  }

  /** The award swells in the middle and flies to its place, while the bar goes on to the next mission. */
  private flyAward(mission: AppleMission, onDone: () => void) {
    const layer = this.node.parent!;
    const target = this.part('progressBar/target');
    const award = instantiate(target);
    assign(award, Tools.convertNodeToNode(target, layer));
    layer.add(award);
    const place = Tools.convertNodeToNode(this.targetPosNodes[mission.awardType - 1], layer);
    tween(award.find('light')!).to(0.5, { opacity: 255 }).start();
    tween(this.info).to(0.3, { opacity: 255 }).start();
    this.showNextMission();
    tween(award)
      .to(0.5, { x: 0, y: 0, scale: 1 }, 'quadInOut')
      .call(() => AudioManager.Instance.playSound('star'))
      .to(0.15, { scale: 1.4 }, 'quadIn')
      .to(0.15, { scale: 1 }, 'quadOut')
      .wait(0.5)
      .to(0.5, { ...place, scale: 0.2 })
      .call(() => {
        award.opacity = 0;
        this.showReceived(mission);
      })
      .wait(0.3)
      .call(() => {
        award.destroy();
        onDone();
      })
      .start();
  }

  /** The currency bar follows its balances by itself. */
  private showReceived(mission: AppleMission) {
    payMinutesDue();
    const reward = rewardOf(mission);
    if (reward.kind === 'tool') this.gridGame.refreshTool(reward.id);
  }

  private showNextMission() {
    const next = currentMission();
    if (!next) {
      this.part('progressBar/target').active = false;
      return;
    }
    this.showMission(next, 0);
    tween<ApplePage>(this).wait(0.3).to(0.5, { AppleCount: ActivityData.Instance.getAppleCount() }).start();
  }

  private part(path: string) {
    return this.activityPage.find(path)!;
  }
}

/** From where the flyer is, over a hill, to a point of its parent. */
function arc(to: Point) {
  let path: ((share: number) => Point) | undefined;
  return (share: number, flyer: Node) => {
    path ??= curvedPath({ x: flyer.x, y: flyer.y }, { x: to.x / 2 - 160, y: to.y + 60 }, to);
    assign(flyer, path(share));
  };
}
