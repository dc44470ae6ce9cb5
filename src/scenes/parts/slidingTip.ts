import { component, Label } from '../../engine';
import { SlidingTip } from '../../game/common/SlidingTip';
import { surface, text } from '../kit';

const SIZE = { width: 690, height: 92 };

/** A line of help over a board. */
export function slidingTip(): SlidingTip {
  const txt = text('txt', '', { width: SIZE.width - 70, height: SIZE.height - 14, size: 30, colour: 0xffffff });
  const tip = component(SlidingTip, { txt: txt.getComponent(Label)! });
  surface('tipBox', 'toast', SIZE, txt).attach(tip);
  return tip;
}
