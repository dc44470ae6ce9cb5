import { assign, component, Label, node, Stretch } from '../../engine';
import { TargetBar } from '../../game/gridGame/ui/TargetBar';
import { BLEED, card, hold, pictureButton, ribbon } from '../kit';
import { advertButton } from '../pages/nativeAdverts';
import { goalPanel } from './goals';

/** Without the room for the phone's own menu button. */
const HEIGHT = 120;
const CARD = { width: 440, height: 142 };
/** The card is as wide as its content, but the level's ribbon stays on it. */
const MARGIN = 26;
const NARROWEST = 250;
const ROOM = 478;

/** The level and its targets, over the board. */
export function targetBar(onQuit: () => void): TargetBar {
  const bar = component(TargetBar, { goal: goalPanel({ y: -21, room: ROOM }) });
  const level = assign(ribbon('level', ' ', 'coral', 300), { y: 65, scale: 0.7 });
  bar.levelTxt = level.find('label')!.getComponent(Label)!;
  const targets = card('targets', { ...CARD, y: CARD.height / 2 - 2 }, bar.goal.node, level);
  bar.setWidth = (width) => {
    targets.width = Math.max(NARROWEST, width + 2 * MARGIN);
    targets.find('ground')!.width = targets.width + 2 * BLEED;
  };
  const quit = pictureButton('quitBtn', 'round_back', { y: 66, scale: 1.12 }, onQuit);
  // Small enough for its place beside the widest card.
  const advert = advertButton({ y: 66, width: 172, scale: 0.56 });
  advert.find('label')!.width = 150;
  const left = hold(node('left', {}, quit), { left: 64 });
  const right = hold(node('right', {}, advert), { right: 55 });
  const top = node('top', { height: HEIGHT, anchorY: 0 }, bar, targets, left, right);
  hold(top, { left: 0, right: 0, top: 0 });
  bar.margin = top.getComponent(Stretch)!;
  return bar;
}
