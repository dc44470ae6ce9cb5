import { Component, type Label, type Node, stopTweens, tween } from '../../../engine';
import type { Goal } from '../rules/Round';

/** A thing to collect. */
export interface TargetIcon {
  node: Node;
  /** How many are missing. */
  count: Label;
  /** None is. */
  check: Node;
}

const BAR_LENGTH = 250;
/** From one thing to the next. */
const GAP = 14;

/** Shows what a level asks for: a score with the way there, or things to collect. */
export class GoalPanel extends Component {
  /** Holds the two forms, and is made smaller if one is too wide. */
  content!: Node;
  room = 0;
  scoreWidth = 0;
  chipWidth = 0;
  scoreTarget!: Node;
  target!: Label;
  progress!: { share: number };
  /** Runs along the bar with the score. */
  currScore!: Node;
  currScoreTxt!: Label;
  /** Where its way ends. */
  cup!: Node;
  diamondTarget!: Node;
  makeIcon!: (id: number) => TargetIcon;
  private icons: Record<number, TargetIcon> = {};

  /** Things of which none is missing are left out. */
  setGoal({ targetScore, targets = {} }: Goal, reached = 0) {
    this.scoreTarget.active = targetScore !== undefined;
    this.diamondTarget.active = targetScore === undefined;
    this.diamondTarget.destroyChildren();
    this.icons = {};
    if (targetScore !== undefined) {
      this.target.text = targetScore;
      this.fit(this.scoreWidth);
      this.setProgress(reached / targetScore, reached);
      return;
    }
    const missing = Object.entries(targets).filter(([, count]) => count > 0);
    const step = this.chipWidth + GAP;
    this.fit(missing.length * step - GAP);
    missing.forEach(([id, count], i) => {
      const icon = this.makeIcon(Number(id));
      icon.count.text = count;
      icon.node.x = (i - (missing.length - 1) / 2) * step;
      this.icons[Number(id)] = icon;
      this.diamondTarget.add(icon.node);
    });
  }

  get width() {
    return this.content.width * this.content.scale;
  }

  private fit(width: number) {
    this.content.width = width;
    this.content.scale = Math.min(1, this.room / width);
  }

  /** What stands for an item; the score where there is none. */
  find(id: number) {
    return this.icons[id]?.node ?? (this.scoreTarget.active ? this.scoreTarget : this.diamondTarget);
  }

  /** Where something that was collected belongs. */
  placeOf(id: number) {
    const made = this.find(id);
    return made.find('icon') ?? made;
  }

  setCount(id: number, missing: number) {
    const icon = this.icons[id];
    if (!icon || icon.count.text === String(missing)) return;
    icon.count.text = missing;
    icon.count.node.active = missing > 0;
    icon.check.active = missing === 0;
    hop(icon.node);
    if (!missing) pop(icon.check, 0);
  }

  setProgress(share: number, score: number) {
    this.progress.share = share;
    this.currScore.x = BAR_LENGTH * share;
    this.currScoreTxt.text = score;
    // At the cup stands the same number.
    const isReached = share >= 1;
    if (isReached && this.currScore.active) hop(this.cup);
    this.currScore.active = !isReached;
  }

  /** Lets everything pop up, one after the other. */
  appear(delay: number) {
    const { diamondTarget, scoreTarget } = this;
    const parts = scoreTarget.active ? [scoreTarget] : diamondTarget.children;
    parts.forEach((part, i) => {
      pop(part, delay + i * 0.12);
    });
  }
}

function pop(part: Node, delay: number) {
  stopTweens(part);
  part.scale = 0;
  tween(part).wait(delay).to(0.35, { scale: 1 }, 'backOut').start();
}

function hop(part: Node) {
  stopTweens(part);
  tween(part).to(0.09, { scale: 1.22 }, 'quadOut').to(0.25, { scale: 1 }, 'backOut').start();
}
