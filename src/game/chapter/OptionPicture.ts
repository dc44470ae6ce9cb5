import { Component, Sprite, stopTweens, tween } from '../../engine';

/** Names the picture that a piece of a room shows: "#" stands for the chosen option, "@" for that of the walls. */
export class OptionPicture extends Component {
  pattern = '';

  show(option: number, wall: number) {
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.picture = this.pattern.replace('#', `${option}`).replace('@', `${wall}`);
  }

  get matchesWalls() {
    return this.pattern.includes('@');
  }

  /** A little spring, as something new stands here. Leaves the node's own movements to the game. */
  pop() {
    stopTweens(this);
    this.squeeze = 0.92;
    tween<OptionPicture>(this).to(0.35, { squeeze: 1 }, 'backOut').start();
  }

  /** A gleam, after a moment; over many pictures it runs like a wave. */
  shine(delay: number) {
    const sprite = this.getComponent(Sprite);
    if (!sprite) return;
    stopTweens(sprite);
    sprite.flash = 0;
    tween(sprite).wait(delay).to(0.08, { flash: 0.55 }).to(0.4, { flash: 0 }, 'quadOut').start();
  }

  get squeeze() {
    return this.node.squeeze;
  }
  set squeeze(value: number) {
    this.node.squeeze = value;
  }
}
