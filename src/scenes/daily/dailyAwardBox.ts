/*
 * Builds a pop-up with a card for each entry of DAILY_AWARDS, a button to claim and one to close,
 * and hands the clicks to a DailyAwardBox component that also holds these nodes.
 */
import { type Node, node } from '../../engine';
import type { Reward } from '../../game/DataMgr/rewards';
import { DailyAwardBox } from '../../game/daily/DailyAwardBox';
import { DAILY_AWARDS } from '../../game/daily/DailyAwardData';
import { popUp } from '../boxes/popUp';
import { card, panel, picture, text, textButton, videoButton } from '../kit';

/** Four days of free awards. */
export function dailyAwardBox(): Node {
  const page = new DailyAwardBox();
  // An entry without an award shows the gift sign and ×1. The offset of 1.5 centres four cards, at
  // x = -216, -72, 72 and 216.
  const price = (award: Reward | undefined, i: number) =>
    card(
      String(i + 1),
      { x: (i - 1.5) * 144, width: 130, height: 170 },
      picture('icon', award ? `icon_${award.kind}` : 'sign_gift', { y: 24, scale: 0.75 }),
      text('count', award?.amount ?? '×1', { y: -54, size: 30, weight: 900 }),
    );
  page.prices = node('prices', { y: 50 }, ...DAILY_AWARDS.map(price));
  // Both buttons lie on this same spot, so they cover each other unless one is inactive.
  const free = { width: 320, y: -120 } as const;
  page.videoBtn = videoButton('videoBtn', '免费领取', free, () => page.onClick_video());
  page.closeBtn = textButton('closeBtn', '明日再来', { tone: 'cream', width: 320, y: -120 }, () =>
    page.onClick_close(),
  );
  const look = { width: 640, height: 420, title: '每日福利', tone: 'gold' } as const;
  return popUp('dailyAwardBox', page, panel('box', look, page.prices, page.videoBtn, page.closeBtn));
}
