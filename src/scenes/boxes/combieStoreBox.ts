/*
 * Builds the shop as one scrolling column of three sections: diamonds for videos, timed offers and
 * daily goods. Each section builder returns its node with a known height and, on the way, pushes
 * its labels, icons and buttons into arrays on the CombieStore page. The order of building is
 * therefore the order the page sees. Positions in those arrays count from 0, while the data
 * strings on the buttons count from 1.
 */
import { assign, Button, component, Label, type Node, node, ScrollView, Sprite } from '../../engine';
import { CombieStore, type Goods, type Offer } from '../../game/combieGame/CombieStore';
import { REFRESH_PRICE, videoRows } from '../../game/combieGame/rules/shop';
import {
  amountOn,
  card,
  closeButton,
  list,
  panel,
  picture,
  priceTag,
  SOFT_INK,
  surface,
  TONE_INK,
  type Tone,
  text,
  textButton,
  videoButton,
} from '../kit';
import { popUp } from './popUp';

const WIDTH = 690;
const CONTENT = 620;
/** Its ribbon stays under the currency bar. */
const HEIGHT = 1000;
const ROW = 112;
/**
 * Offers and daily goods share this card size, and the section heights and columns are worked out
 * from it.
 */
const GOODS = { width: 196, height: 232 };
const GAP = 16;
const HEAD = 64;

const labelOf = (made: Node) => made.getComponent(Label)!;

/** The merge game's shop. */
export function combieStoreBox(): Node {
  const page = new CombieStore();
  const { view, content } = list('storeSV', { width: CONTENT + 20, height: HEIGHT - 150, y: -34 });
  page.storeSV = view.getComponent(ScrollView)!;
  // Starts hidden and is placed after the list in the panel, so it shows over the goods.
  page.lackDiamond = node(
    'lackDiamond',
    { active: false },
    text('txt', '宝石不足', { size: 40, weight: 900, outlined: TONE_INK.coral }),
  );
  // The order matters twice: it is the order on screen, and since offers and daily each push a
  // counter, storeCounters[0] belongs to the offers and storeCounters[1] to the daily goods.
  const sections = [diamonds(page), offers(page), daily(page)];
  // A gap is counted after the last section too: 406 + 656 + 312 and three gaps of 16 make 1422,
  // more than the view's 850, so the list scrolls.
  const height = sections.reduce((sum, section) => sum + section.height + GAP, 0);
  assign(content, { width: CONTENT + 20, height, anchorY: 1 });
  let y = 0;
  for (const section of sections) {
    // Sections have their origin in the middle, while y follows the upper edge of the next one.
    // The first, 406 high, is centred at -203; the second starts at -422 and is centred at -750.
    content.add(section).y = y - section.height / 2;
    y -= section.height + GAP;
  }
  const box = panel(
    'box',
    { width: WIDTH, height: HEIGHT, y: -30, tone: 'gold', title: '商店' },
    view,
    page.lackDiamond,
    closeButton({ x: WIDTH / 2 - 14, y: HEIGHT / 2 - 14 }, () => page.onClick_closeStore()),
  );
  return popUp('combieStoreBox', page, box);
}

/** Diamonds for videos. */
function diamonds(page: CombieStore): Node {
  const hint = text('hint', '累计广告视频免费领取更多宝石', { size: 25, weight: 900, colour: SOFT_INK });
  // Room for the hint and exactly three rows; a change in the length of videoRows has to be
  // matched here. The height is 406 and the rows are centred at 102, -20 and -142.
  const height = 40 + 3 * (ROW + 10);
  hint.y = height / 2 - 20;
  const rows = videoRows.map(({ diamonds: amount }, i) => {
    const icon = picture('icon', 'icon_diamond', { x: -240, scale: 0.72 });
    const progress = text('progress', '', { x: 20, width: 130, height: 40, size: 30, weight: 900 });
    // Just the first row offers a video; the others are for collecting.
    const isVideo = i === 0;
    const style = { tone: isVideo ? 'lavender' : 'mint', sign: isVideo ? 'glyph_video' : undefined } as const;
    const btn = textButton(
      'btn',
      isVideo ? '免费' : '领取',
      { ...style, data: `${i + 1}`, x: 208, scale: 0.8 },
      (button) => page.onClick_storeVideoDiamond(button),
    );
    // Pushed in row order, so the row whose button carries data "2" is storeDiamondItems[1].
    page.storeDiamondItems.push({ icon, progress: labelOf(progress), btn: btn.getComponent(Button)! });
    return card(
      String(i + 1),
      { width: CONTENT, height: ROW, y: height / 2 - 40 - (i + 0.5) * (ROW + 10) },
      icon,
      text('amount', `×${amount}`, { x: -190, size: 38, weight: 900, align: 'left', colour: TONE_INK.lavender }),
      progress,
      btn,
    );
  });
  return node('storeDiamondItems', { width: CONTENT, height }, hint, ...rows);
}

/** Six offers, renewed once a day or sooner. */
function offers(page: CombieStore): Node {
  const foot = 96;
  const height = HEAD + 2 * (GOODS.height + GAP) + foot;
  const made = section('storeItems', '限时抢购', height, page);
  for (let i = 0; i < 6; i++) {
    const data = String(i + 1);
    const goods = goodsCard(data, 'gold', '', {
      buy: (button) => page.onClick_storeItem(button),
      look: (button) => page.onClick_storeItemInfo(button),
    });
    // Amount and currency picture are placeholders. Both are kept in the offer below so that the
    // page can set them.
    const price = goods.btn.add(priceTag('price', 'gold', '', { y: 5, outlined: TONE_INK.gold }));
    const offer: Offer = { ...goods, price: amountOn(price), currency: price.findComponent(Sprite)! };
    page.storeItems.push(offer);
    goods.node.setPosition(((i % 3) - 1) * (GOODS.width + GAP), placeOfLine(height, Math.floor(i / 3)));
    made.add(goods.node);
  }
  // Centres the two refresh buttons in the foot, 2 lower than its exact middle: 48 - 328 - 2 =
  // -282.
  const y = foot / 2 - height / 2 - 2;
  const watch = videoButton('videoRefresh', '刷 新', { x: -110, y, scale: 0.76 }, () => page.onClick_videoRefresh());
  const pay = textButton('diamondRefresh', '刷 新', { tone: 'gold', x: 110, y, scale: 0.76 }, (button) =>
    page.onClick_diamondRefresh(button),
  );
  // The label gives up the middle of the button to make room for the price on its right.
  assign(pay.find('label')!, { x: -50, width: 110 });
  pay.add(priceTag('price', 'diamond', REFRESH_PRICE, { x: 55, y: 5, outlined: TONE_INK.gold }));
  made.add(watch);
  made.add(pay);
  return made;
}

/** Goods that cost a video each; the first is free, and the last comes when it has been taken. */
function daily(page: CombieStore): Node {
  const height = HEAD + GOODS.height + GAP;
  const made = section('storeDailyItems', '每日好货', height, page);
  for (let i = 0; i < 4; i++) {
    // The tone also decides the sign: goodsCard adds the video glyph to lavender buttons, so the
    // first card goes without it.
    const goods = goodsCard(String(i + 1), i ? 'lavender' : 'mint', '免费', {
      buy: (button) => page.onClick_storeDailyItem(button),
      look: (button) => page.onClick_storeDailyItemInfo(button),
    });
    page.storeDailyItems.push(goods);
    // The column wraps after three, so the fourth card lies exactly on the first. The page has to
    // keep one of the two hidden.
    goods.node.setPosition(((i % 3) - 1) * (GOODS.width + GAP), placeOfLine(height, 0));
    made.add(goods.node);
  }
  return made;
}

const placeOfLine = (height: number, line: number) =>
  height / 2 - HEAD - GOODS.height / 2 - line * (GOODS.height + GAP);

/** A part of the shop with the time until it is renewed. */
function section(name: string, title: string, height: number, page: CombieStore): Node {
  const time = text('counter', '', { x: 40, size: 25, weight: 900 });
  page.storeCounters.push(labelOf(time));
  const y = height / 2 - HEAD / 2;
  return node(
    name,
    { width: CONTENT, height },
    text('title', title, { x: -CONTENT / 2 + 6, y, size: 34, weight: 900, align: 'left', outlined: TONE_INK.coral }),
    surface(
      'clock',
      'pill',
      { x: CONTENT / 2 - 130, y, width: 256, height: 46 },
      text('label', '刷新时间', { x: -68, size: 23, colour: SOFT_INK }),
      time,
    ),
  );
}

/**
 * Two ways to press a goods card: its small button buys, the card around it shows details.
 */
interface Clicks {
  buy(button: Button): void;
  look(button: Button): void;
}

function goodsCard(data: string, tone: Tone, label: string, { buy, look }: Clicks): Goods {
  const icon = picture('icon', '', { y: 44, scale: 1.05 });
  const remain = text('remainTxt', '', { y: -20, size: 24, colour: SOFT_INK });
  const isVideo = tone === 'lavender';
  const sign = isVideo ? 'glyph_video' : undefined;
  const btn = textButton('btn', label, { tone, sign, data, width: 200, y: -78, scale: 0.78 }, buy);
  const made = card(
    data,
    GOODS,
    picture('light', 'light', { y: 44, scale: 0.38, colour: 0xffe3a8 }),
    icon,
    remain,
    picture('info', 'round_info', { x: 70, y: 86, scale: 0.46 }),
    btn,
  );
  // Carries the same data as the buy button, so both handlers can find the goods in the same way.
  made.attach(component(Button, { data, onClick: look }));
  return { node: made, icon: icon.getComponent(Sprite)!, remainTxt: labelOf(remain), btn };
}
