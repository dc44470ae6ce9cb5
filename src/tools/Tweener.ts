import { Component, type Ease, type Node, type Tween, tween } from '../engine';

export enum TweenType {
  Scale = 0,
  XMove = 1,
  YMove = 2,
  Angle = 3,
  Opacity = 4,
}

export enum VariationType {
  /** The values are what the property reaches. */
  To = 0,
  /** The values are changes. */
  By = 1,
}

export enum RepeatType {
  Normal = 0,
  /** There and back. */
  Yoyo = 1,
}

export enum EasingType {
  liner = 0,
  sineIn = 1,
  sineOut = 2,
  cubicIn = 3,
  cubicOut = 4,
  quintIn = 5,
  quintOut = 6,
  circIn = 7,
  circOut = 8,
}

const properties = {
  [TweenType.Scale]: 'scale',
  [TweenType.XMove]: 'x',
  [TweenType.YMove]: 'y',
  [TweenType.Angle]: 'angle',
  [TweenType.Opacity]: 'opacity',
} as const;

/** Moves one property of its node, from the first frame on. */
export class Tweener extends Component {
  tweenType = TweenType.Scale;
  variationType = VariationType.To;
  repeatType = RepeatType.Normal;
  easing = EasingType.liner;
  startVal = 0;
  endVal = 0;
  /** Seconds of one way. */
  duaring = 0;
  /** Below 0 without end. */
  repeatCount = 1;
  /** Seconds before each round. */
  delay = 0;
  /** Seconds between the way there and the way back. */
  interval = 0;
  private currTween?: Tween<Node>;

  start() {
    this.executeTween();
  }

  executeTween() {
    this.stopTween();
    const times = this.repeatCount < 0 ? Number.POSITIVE_INFINITY : Math.max(1, this.repeatCount);
    this.currTween = tween(this.node).repeat(times, this.round()).start();
  }

  startTween() {
    this.executeTween();
  }

  /** Leaves the property where it is. */
  stopTween() {
    this.currTween?.stop();
  }

  private round() {
    const { node, startVal, endVal, duaring, delay, interval } = this;
    const property = properties[this.tweenType];
    const isChange = this.variationType === VariationType.By;
    const first = startVal + (isChange ? node[property] : 0);
    const last = isChange ? first + endVal : endVal;
    const round = tween(node)
      .call(() => {
        node[property] = first;
      })
      .wait(delay)
      .to(duaring, { [property]: last }, easingOf(this.easing));
    if (this.repeatType === RepeatType.Yoyo)
      round.wait(interval).to(duaring, { [property]: first }, easingOf(opposite(this.easing)));
    return round;
  }
}

const easingOf = (easing: EasingType) => (easing === EasingType.liner ? 'linear' : (EasingType[easing] as Ease));

/** The way back uses the other one of a pair: in and out stand side by side. */
function opposite(easing: EasingType): EasingType {
  if (easing === EasingType.liner) return easing;
  return easing % 2 ? easing + 1 : easing - 1;
}
