import { assign, component, Label, type Node, node, type ParticleEffect, Particles, Shape, tween } from '../../engine';
import { shownChapter } from '../../game/UI/evenings';
import { GiftPageUI } from '../../game/UI/GiftPageUI';
import { GiveupBtn } from '../../game/UI/GiveupBtn';
import { blocker, card, FULL, hold, picture, ribbon, TONE_INK, text, textButton, videoButton } from '../kit';

const GROUND = 0x63358a;

/** What hangs over the open box: picture, place above its mouth, size. */
const PRIZES: [picture: string, x: number, y: number, scale: number][] = [
  ['icon_diamond', -120, 275, 0.7],
  ['icon_gold', 15, 310, 0.8],
  ['icon_diamond', 135, 245, 1.05],
  ['icon_gold', 215, 140, 0.65],
  ['icon_gold', -205, 150, 1.1],
  ['icon_gold', 100, 120, 0.9],
  ['icon_diamond', -85, 135, 0.8],
  ['icon_gold', 0, 195, 1.3],
];

const GLITTER: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_star'],
  rate: 14,
  life: [0.6, 1.1],
  area: [460, 420],
  size: [0.3, 0.7],
  spin: [-60, 60],
  fadeIn: 0.3,
};

const CONFETTI: ParticleEffect = {
  pictures: ['bit_strip', 'bit_curl', 'bit_dot', 'bit_strip'],
  colours: [0xff6f95, 0xffc93d, 0x4fd3c4, 0xb9a2f2, 0x6fc8f5],
  burst: 70,
  rate: 12,
  life: [2.4, 4],
  speed: [350, 900],
  direction: [35, 145],
  gravity: 480,
  drag: 0.55,
  size: [0.5, 0.9],
  angle: [0, 360],
  spin: [-240, 240],
};

const transparent = { opacity: 0 };
const labelOf = (made: Node) => made.getComponent(Label)!;

function amount(name: string, icon: string, x: number) {
  const number = text('num', '', { x: 35, size: 42, weight: 900 });
  const source = picture('icon', icon, { x: -62, scale: 0.8 });
  return { made: card(name, { x, y: -322, width: 230, height: 110 }, source, number), source, number: labelOf(number) };
}

function turning(name: string, scale: number, colour: number, opacity: number, seconds: number) {
  const beams = picture(name, 'beams', { scale, colour, opacity });
  tween(beams)
    .forever(tween(beams).by(seconds, { angle: -360 }))
    .start();
  return beams;
}

/** A gift box that opens. */
export function giftPage(): Node {
  const page = new GiftPageUI();
  const lastStage = picture('lastStage', `show${shownChapter()}_ground`, { opacity: 40, active: false });
  const gold = amount('gold', 'icon_gold', -125);
  const diamonds = amount('diamonds', 'icon_diamond', 125);
  const prizes = PRIZES.map(([file, x, y, scale]) => picture('prize', file, { x, y, scale }));
  const box = (name: string, file: string) => picture(name, file, { y: -520, scale: 0.2, active: false });
  const openBox = (name: string, file: string) => picture(name, file, { y: -100, active: false });
  const parts = {
    starNode: node(
      'starNode',
      transparent,
      picture('glow', 'light', { scale: 0.8, colour: 0xffdf9e }),
      picture('sparkle', 'bit_sparkle', { scale: 1.5, colour: 0xfff6d8 }),
    ),
    gift1Node: box('gift1Node', 'gift_small'),
    gift2Node: box('gift2Node', 'gift_grand'),
    light1Node: picture('light1Node', 'light', { ...transparent, scale: 1.5, colour: 0xffd1e6 }),
    light2Node: picture('light2Node', 'light', { ...transparent, y: 60, scale: 2.2, colour: 0xffdf9e }),
    light3: node('light3', { ...transparent, y: 60 }, turning('beams', 1.4, 0xffe9b0, 120, 16)),
    part1Node: node('part1Node', { active: false }, component(Particles, { effect: GLITTER })),
    part2Node: node('part2Node', { y: -60, active: false }, component(Particles, { effect: CONFETTI })),
    titleNode: assign(ribbon('titleNode', '惊喜礼物', 'coral', 520), transparent),
    reward1: openBox('reward1', 'gift_small_open'),
    reward2: openBox('reward2', 'gift_grand_open'),
    getBtn: textButton('getBtn', '单倍领取', { tone: 'mint', x: -165, y: -465, width: 290, active: false }, () =>
      page.GetBtnClick(),
    ),
    ADBtn: videoButton('ADBtn', '两倍领取', { x: 165, y: -465, width: 310, active: false }, () => page.ADBtnClick()),
  };
  const double = text('label', '×2', { size: 32, weight: 900, outlined: TONE_INK.gold });
  parts.ADBtn.add(picture('double', 'seal_gold', { x: 140, y: 52, angle: 8 }, double));
  const giveUp = textButton('giveupBtn', '放弃', { tone: 'cream', y: -575, width: 170, scale: 0.6 }, () =>
    page.GetBtnClick(),
  );
  giveUp.addComponent(GiveupBtn);

  const rewardNode = node(
    'rewardNode',
    { active: false },
    parts.reward1,
    parts.reward2,
    node('prizes', { y: -60 }, ...prizes),
    gold.made,
    diamonds.made,
    giveUp,
  );
  assign(page, { ...parts, lastStage, rewardNode, prizes, goldNode: gold.source, diamondNode: diamonds.source });
  assign(page, { goldNum: gold.number, diamondNum: diamonds.number });
  const made = blocker(
    'giftPage',
    hold(node('ground', { colour: GROUND, opacity: 240 }, component(Shape)), FULL),
    lastStage,
    turning('rays', 3, 0xc79be8, 90, 40),
    parts.light1Node,
    parts.light2Node,
    parts.light3,
    parts.part1Node,
    parts.gift1Node,
    parts.gift2Node,
    parts.starNode,
    parts.part2Node,
    rewardNode,
    // The title ends 280 above its place.
    hold(node('titlePlace', {}, parts.titleNode), { top: 460 }),
    parts.getBtn,
    parts.ADBtn,
  );
  made.attach(page);
  return made;
}
