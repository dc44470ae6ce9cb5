import type { Node } from '../../engine';
import { LastTipPageUI } from '../../game/UI/LastTipPageUI';
import { blocker, closeButton, hold, panel, picture, SOFT_INK, text } from '../kit';
import { risingHearts } from '../parts/risingHearts';

/** Shown in the place of the task list when all chapters are finished. Those who have come to the last evening stay in view. */
export function lastpersontipPage(): Node {
  const close = closeButton({ x: 290, y: 76 }, () => tip.CloseBtnClick());
  const box = panel(
    'box',
    { width: 620, height: 190, tone: 'gold' },
    picture('villa', 'trophy_villa', { x: -215, scale: 0.56 }),
    text('title', '新改造对象海选中', { x: 80, y: 46, size: 42, weight: 900, width: 400, height: 64 }),
    text('hint', '敬请期待', { x: 80, y: -4, size: 34, colour: SOFT_INK }),
    text('homes', '图鉴里的每个家，随时可以再换新', {
      x: 80,
      y: -50,
      size: 26,
      colour: SOFT_INK,
      width: 410,
      height: 40,
    }),
    close,
  );
  const page = blocker(
    'lastpersontipPage',
    picture('light', 'light', { y: -120, scale: 3, colour: 0xffe3a6, opacity: 50 }),
    hold(risingHearts({ colours: [0xff8fb1, 0xffffff, 0xffd98a], rate: 9, life: [3, 5], area: [720, 60] }), {
      bottom: 60,
    }),
    hold(box, { top: 150 }),
  );
  const tip = page.addComponent(LastTipPageUI);
  return page;
}
