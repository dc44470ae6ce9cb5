import type { Node } from '../../engine';
import { LastTipPageUI } from '../../game/UI/LastTipPageUI';
import { blocker, closeButton, dim, panel, picture, SOFT_INK, text } from '../kit';

/** Shown in the place of the task list when all chapters are finished. */
export function lastpersontipPage(): Node {
  const close = closeButton({ x: 270, y: 210 }, () => tip.CloseBtnClick());
  const box = panel(
    'box',
    { width: 580, height: 460, tone: 'gold' },
    picture('light', 'light', { y: 60, scale: 0.9, colour: 0xffd98a }),
    picture('villa', 'trophy_villa', { y: 78 }),
    text('title', '新改造对象海选中', { y: -75, size: 44, weight: 900, width: 500, height: 70 }),
    text('hint', '敬请期待', { y: -130, size: 34, colour: SOFT_INK }),
    text('homes', '图鉴里的每个家，随时可以再换新', { y: -182, size: 28, colour: SOFT_INK, width: 500, height: 44 }),
    close,
  );
  const page = blocker('lastpersontipPage', dim(), box);
  const tip = page.addComponent(LastTipPageUI);
  return page;
}
