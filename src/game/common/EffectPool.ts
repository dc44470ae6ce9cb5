import { Component, instantiate, type Node, Particles, type Point, tween } from '../../engine';

/** Plays an effect at points of its node. Effects that have ended are used again. */
export class EffectPool extends Component {
  original!: Node;
  /** Seconds after which nothing more is to be seen. */
  duration = 1;
  private readonly idle: Node[] = [];

  play({ x, y }: Point) {
    const effect = this.idle.pop() ?? this.node.add(instantiate(this.original));
    effect.setPosition(x, y);
    effect.active = true;
    for (const part of effect.walk()) part.getComponent(Particles)?.restart();
    tween(effect)
      .wait(this.duration)
      .call(() => {
        effect.active = false;
        this.idle.push(effect);
      })
      .start();
  }
}
