import { Animation, Component, events, type Point, tween } from '../../engine';

/** A person who plays clips one after the other and walks among the furniture. */
export class PersonControl extends Component {
  /** Begins the names of the person's clips. */
  npcName = 'npc';
  /** Numbers of the clips to play, beginning with the present one. */
  private animArray: number[] = [];

  start() {
    this.animation?.events.on('finished', this.playNext, this);
  }

  PlayAnimations(clips: number[] = []) {
    this.animArray = [...clips];
    this.play();
  }

  Move({ x, y }: Point, seconds = 0.5, onArrived?: () => void) {
    tween(this.node)
      .to(seconds, { x, y })
      .call(() => {
        onArrived?.();
        this.RefreshZindex();
      })
      .start();
  }

  SetPosition({ x, y }: Point) {
    this.node.setPosition(x, y);
    this.RefreshZindex();
  }

  RefreshZindex() {
    events.emit('onrefreshPersonZindex', this.node);
  }

  private get animation() {
    return this.getComponent(Animation);
  }

  private playNext() {
    this.animArray.shift();
    this.play();
  }

  private play() {
    if (this.animArray.length) this.animation?.play(this.npcName + this.animArray[0]);
  }
}
