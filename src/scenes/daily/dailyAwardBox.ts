import { AdIcon } from '../../common/AdIcon';
import { type Node, node } from '../../engine';
import { DailyAwardBox } from '../../game/common/DailyAwardBox';
import { popUp } from '../boxes/popUp';
import { card, panel, picture, text, textButton } from '../kit';

const PRICES = [
  ['icon_energy', '20'],
  ['icon_diamond', '20'],
  ['icon_gold', '20'],
  ['sign_gift', '×1'],
];

/** Four days of free awards. */
export function dailyAwardBox(): Node {
  const page = new DailyAwardBox();
  const price = ([icon, count]: string[], i: number) =>
    card(
      String(i + 1),
      { x: (i - 1.5) * 144, width: 130, height: 170 },
      picture('icon', icon, { y: 24, scale: 0.75 }),
      text('count', count, { y: -54, size: 30, weight: 900 }),
    );
  page.prices = node('prices', { y: 50 }, ...PRICES.map(price));
  const free = { tone: 'lavender', sign: 'glyph_video', width: 320, y: -120 } as const;
  page.videoBtn = textButton('videoBtn', '免费领取', free, () => page.onClick_video());
  page.videoBtn.find('sign')!.addComponent(AdIcon);
  page.closeBtn = textButton('closeBtn', '明日再来', { tone: 'cream', width: 320, y: -120 }, () =>
    page.onClick_close(),
  );
  const look = { width: 640, height: 420, title: '每日福利', tone: 'gold' } as const;
  return popUp('dailyAwardBox', page, panel('box', look, page.prices, page.videoBtn, page.closeBtn));
}
