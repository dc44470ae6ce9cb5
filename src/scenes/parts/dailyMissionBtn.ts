import { Label, type Node, node } from '../../engine';
import { CombieDailyMissionBtn } from '../../game/combieGame/CombieDailyMissionBtn';
import { sideButton, surface, text } from '../kit';

/** The way to the day's missions, beside the other buttons of a chapter. */
export function dailyMissionBtn(): Node {
  const page = new CombieDailyMissionBtn();
  const counter = text('counter', '0/6', { size: 24, weight: 900, colour: 0xffffff });
  const btn = sideButton('btn', 'missions', '任务', {}, () => page.onClick_btn());
  btn.add(surface('count', 'red_pill', { y: 44, width: 76, height: 34 }, counter));
  Object.assign(page, { btn, tip: btn.find('dot'), counter: counter.getComponent(Label) });
  return node('dailyMissionBtn', { width: 124, height: 124 }, page, btn);
}
