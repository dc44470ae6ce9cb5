import { Component } from '../../engine';

/** What happens when a room comes into view and when it goes out of it. */
export class CheckRenderItem extends Component {
  onEnterRenderEvents: (() => void)[] = [];
  onExitRenderEvents: (() => void)[] = [];
  isshowing = false;

  ExecuteEnterEvent() {
    for (const call of this.onEnterRenderEvents) call();
  }

  ExecuteExitEvent() {
    for (const call of this.onExitRenderEvents) call();
  }
}
