import { component, Label, type Node, node, Shape, Sprite, tween } from '../../engine';
import { PrizeShow } from '../../game/daily/PrizeShow';
import { FULL, hold, picture, TONE_INK, text, WHITE } from '../kit';

/** What `PrizeShow` shows: the prize before a burst of light, its amount, and what a tool is for. */
export function prizeShow(): { node: Node; show: PrizeShow } {
  const show = new PrizeShow();
  const [icon, amount] = [
    picture('icon', '', { y: 20, scale: 1.7 }),
    text('amount', '×10', { y: -150, size: 104, weight: 900, outlined: TONE_INK.coral }),
  ];
  const title = text('title', '锤子', { y: 222, size: 60, weight: 900, outlined: TONE_INK.lavender });
  const use = text('use', '', { y: -250, size: 34, weight: 900, colour: WHITE });
  const beams = picture('beams', 'beams', { scale: 1.25, colour: 0xffe38a });
  tween(beams)
    .forever(tween(beams).by(14, { angle: -360 }))
    .start();
  show.about = node('about', {}, title, use);
  show.prize = node('prize', {}, beams, picture('light', 'light', { colour: 0xfff0b0 }), icon, amount, show.about);
  show.veil = hold(node('veil', { colour: 0x4a2560, opacity: 0, blocksTouches: true }, component(Shape)), FULL);
  show.icon = icon.getComponent(Sprite)!;
  show.amount = amount.getComponent(Label)!;
  show.title = title.getComponent(Label)!;
  show.use = use.getComponent(Label)!;
  return { node: hold(node('prizeShow', { active: false }, show, show.veil, show.prize), FULL), show };
}
