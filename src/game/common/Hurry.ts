import { Component, director } from '../../engine';

const PACE = 8;

/**
 * Belongs on a page that plays something to look at. A tap anywhere on it lets the rest of that pass quickly; nothing is
 * left out, so whatever it does on its way is done.
 */
export class Hurry extends Component {
  private isPlaying = false;
  private isHurried = false;

  onLoad() {
    this.node.events.on('capture:touchend', this.onTouchEnd, this);
  }

  update() {
    if (this.isHurried) director.pace = PACE;
  }

  /** Something to look at begins, at its own pace. It ends with the page, if not before. */
  begin() {
    this.isPlaying = true;
    this.isHurried = false;
  }

  /** It is the player's turn. */
  end() {
    this.isPlaying = this.isHurried = false;
  }

  private onTouchEnd() {
    this.isHurried = this.isPlaying;
  }
}
