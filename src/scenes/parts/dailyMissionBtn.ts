import { type Node, node } from '../../engine';
import { CombieDailyMissionBtn } from '../../game/combieGame/CombieDailyMissionBtn';
import { sideButton, sideTimer } from '../kit';

/** The way to the day's missions, beside the other buttons of a chapter. */
export function dailyMissionBtn(): Node {
  const page = new CombieDailyMissionBtn();
  const btn = sideButton('btn', 'missions', '任务', {}, () => page.onClick_btn());
  Object.assign(page, { btn, tip: btn.find('dot'), counter: sideTimer(btn) });
  return node('dailyMissionBtn', { width: 124, height: 124 }, page, btn);
}
