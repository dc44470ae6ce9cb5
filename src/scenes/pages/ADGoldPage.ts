import { type Node, node, tween } from '../../engine';
import { ADGoldPageUI, GOLD } from '../../game/UI/ADGoldPageUI';
import { GiveupBtn } from '../../game/UI/GiveupBtn';
import { popUp } from '../boxes/popUp';
import { closeButton, panel, picture, TONE_INK, text, textButton, videoButton } from '../kit';

/** The heap, from the back to the front: place and size of each coin. */
const HEAP = [
  [-62, 66, 1],
  [66, 70, 1.05],
  [4, 96, 1.1],
  [-112, 12, 1.15],
  [112, 14, 1.1],
  [-44, 4, 1.3],
  [52, -4, 1.35],
];

/** Gold for a video. */
export function ADGoldPage(): Node {
  const page = new ADGoldPageUI();
  const beams = picture('beams', 'beams', { y: 60, scale: 0.66, colour: 0xffcf70, opacity: 150 });
  tween(beams)
    .forever(tween(beams).by(24, { angle: -360 }))
    .start();
  page.ADBtn = videoButton('ADBtn', '免费获得', { width: 330, y: -190 }, () => page.ADBtnClick());
  const giveUp = textButton('giveupBtn', '放弃', { tone: 'cream', y: -345, width: 200 }, () => page.CloseBtnClick());
  giveUp.addComponent(GiveupBtn);
  const box = panel(
    'box',
    { width: 580, height: 560, tone: 'gold', title: '大量金币' },
    beams,
    node('heap', { y: 70 }, ...HEAP.map(([x, y, scale]) => picture('gold', 'icon_gold', { x, y, scale }))),
    text('amount', `+${GOLD}`, { y: -70, size: 72, weight: 900, outlined: TONE_INK.gold }),
    page.ADBtn,
    closeButton({ x: 278, y: 268 }, () => page.CloseBtnClick()),
    giveUp,
  );
  return popUp('ADGoldPage', page, box);
}
