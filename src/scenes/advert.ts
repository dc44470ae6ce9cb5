import { assign, component, director, Label, node, Shape, tween } from '../engine';
import { AdvertPage, type PlayAdvert } from '../host/AdvertPage';
import { Bar, bar, closeButton, hold, picture, ribbon, surface, TONE_INK, text, WHITE } from './kit';

const GROUND = 0x9a86f0;
const PRIZES = ['energy', 'gold', 'star', 'diamond', 'heart'];

/** Shows an advert over everything. */
export const playAdvert: PlayAdvert = (onEnd) => void director.scene!.add(advertPage(onEnd));

function advertPage(onEnd: AdvertPage['onEnd']) {
  const page = component(AdvertPage, { onEnd });
  const seconds = text('seconds', '', { x: 52, size: 40, weight: 900, colour: TONE_INK.coral });
  const progress = bar('bar', { tone: 'gold', width: 420, y: -400 });
  const gift = picture('gift', 'gift_grand', { scale: 1.3, y: -30 });
  const openGift = picture('openGift', 'gift_grand_open', { scale: 1.3, y: -30 });
  const prizes = PRIZES.map((name, i) =>
    picture('prize', `icon_${name}`, { x: (i - 2) * 130, y: 240 - 30 * Math.abs(i - 2), scale: 1.15 }),
  );
  const beams = picture('beams', 'beams', { scale: 2, opacity: 90 });
  assign(page, { beams, gift, openGift, prizes });
  page.countdown = seconds.getComponent(Label)!;
  page.bar = progress.getComponent(Bar)!;

  const rock = (angle: number) => tween(gift).to(0.09, { angle: -angle }).to(0.09, { angle });
  const shake = tween(gift).wait(0.5).repeat(3, rock(5)).to(0.09, { angle: 0 });
  tween(gift).forever(shake).start();

  const ground = node(
    'advert',
    { colour: GROUND, blocksTouches: true },
    component(Shape),
    page,
    beams,
    picture('light', 'light', { scale: 2.4, opacity: 160 }),
    assign(ribbon('title', '惊喜礼物', 'coral', 480), { y: 420 }),
    gift,
    openGift,
    ...prizes,
    text('hint', '看完就能领取奖励', { y: -335, size: 36, weight: 900, outlined: TONE_INK.lavender }),
    progress,
    hold(surface('left', 'pill', { width: 190, height: 54 }, text('label', '广告', { x: -34, size: 28 }), seconds), {
      left: 30,
      top: 50,
    }),
    hold(
      closeButton({ colour: WHITE }, () => page.close()),
      { right: 30, top: 40 },
    ),
  );
  return hold(ground, { left: 0, right: 0, top: 0, bottom: 0 });
}
