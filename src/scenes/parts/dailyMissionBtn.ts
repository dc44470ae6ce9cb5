import { assign, type Node, node } from '../../engine';
import { CombieDailyMissionBtn } from '../../game/combieGame/CombieDailyMissionBtn';
import { sideButton, sideCount } from '../kit';

/** The way to the day's missions, beside the other buttons of a chapter. */
export function dailyMissionBtn(): Node {
  const page = new CombieDailyMissionBtn();
  const btn = sideButton('btn', 'missions', '订单', {}, () => page.onClick_btn());
  // Beside the count, which it would cover where other buttons have it.
  const tip = assign(btn.find('dot')!, { x: 48, y: 4 });
  assign(page, { btn, tip, counter: sideCount(btn) });
  return node('dailyMissionBtn', { width: 124, height: 124 }, page, btn);
}
