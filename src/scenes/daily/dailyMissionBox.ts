/*
 * Builds the pop-up with the day's orders, a reward chest above them and a refresh offer below.
 * The nodes, labels and slip positions go into the fields of one DailyMissionBox component, and
 * the buttons call back into it. Each order becomes a slip whose parts are returned as a row, so
 * that the component can reach its pictures and buttons. The chest fills its own fields on that
 * component as a side effect.
 */
import { Button, component, Label, type Node, type NodeProps, node, Sprite, tween } from '../../engine';
import { DailyMissionBox, type MissionRow } from '../../game/daily/DailyMissionBox';
import { CHEST, MISSIONS } from '../../game/daily/DailyMissionData';
import { PageReport } from '../../game/UI/PageReport';
import { popUp } from '../boxes/popUp';
import {
  Bar,
  bar,
  closeButton,
  hoursLeft,
  panel,
  picture,
  SOFT_INK,
  surface,
  TONE_INK,
  text,
  textButton,
  videoButton,
  WHITE,
} from '../kit';

const PANEL = { y: -88, width: 690, height: 976 };
const SLIP = { width: 308, height: 218 };
const FIRST_ROW = 150;
const ROW_HEIGHT = 222;

const labelOf = (made: Node) => made.getComponent(Label)!;

/** A clipboard with the day's orders, over which those look who have sent them. */
export function dailyMissionBox(): Node {
  const page = new DailyMissionBox();
  // Slips stand in two columns, 160 to each side of the middle, and a new row starts after every
  // two. Index 3 gives x = 160 and y = 150 - 222 = -72. The slips get no position when they are
  // built, so these places are kept for the page.
  page.places = MISSIONS.map((_, i) => ({
    x: (i % 2 ? 1 : -1) * (SLIP.width / 2 + 6),
    y: FIRST_ROW - Math.floor(i / 2) * ROW_HEIGHT,
  }));
  page.rows = MISSIONS.map((mission) => order(page, mission));
  page.svContent = node('svContent', {}, ...page.rows.map((row) => row.node));
  const refresh = videoButton('refreshBtn', '刷 新', { y: -488 }, () => page.onClick_refresh());
  const hint = text('hint', '订单不合适？试试刷新吧~', { y: -420, size: 24, colour: SOFT_INK });
  page.refreshOffer = node('refresh', {}, hint, refresh);
  const box = node(
    'box',
    {},
    picture('beams', 'beams', { y: 300, scale: 1.6, colour: 0xffe3a8, opacity: 120 }),
    picture('mia', 'npc1_emo1', { x: -104, y: 446, scale: 0.5 }),
    picture('kevin', 'npc2_emo1', { x: 104, y: 446, scale: 0.5 }),
    panel('board', { ...PANEL, tone: 'gold', title: '每日订单' }, chest(page), page.svContent, page.refreshOffer),
    closeButton({ x: 325, y: 390 }, () => page.onClick_close()),
  );
  const made = popUp('dailyMissionBox', page, box);
  made.attach(component(PageReport, { banner: 22 }));
  return made;
}

/** What waits for those who have done all, and how far they are. */
function chest(page: DailyMissionBox): Node {
  const bag = picture('bag', CHEST, { scale: 1.5 });
  // The hop is only described here and lasts 1.92 seconds with its pause; the next line repeats it
  // without end and starts it.
  const hop = tween(bag).wait(1.6).to(0.16, { y: 14 }, 'quadOut').to(0.16, { y: 0 }, 'quadIn');
  tween(bag).forever(hop).start();
  page.diamond = node(
    'diamond',
    { x: -222, width: 160, height: 150 },
    picture('light', 'light', { scale: 0.7, colour: 0xd9c2ff }),
    bag,
    picture('done', 'round_check', { x: 50, y: -36, active: false }),
  );
  const count = text('progressTxt', '1/6', { size: 26, weight: 900, outlined: TONE_INK.gold });
  const progress = bar('progressSpt', { tone: 'gold', x: 5, y: 2, width: 290 }, count);
  page.progressTxt = labelOf(count);
  page.progressSpt = progress.getComponent(Bar)!;
  page.awardDiamonBtn = textButton('awardDiamonBtn', '领 取', { tone: 'coral', x: 236, width: 210, scale: 0.72 }, () =>
    page.onClick_diamondAward(),
  );
  // It stands where the claim button stands, so the two overlap unless one of them is hidden.
  page.takenMark = doneMark({ x: 236, y: 14 }, -64);
  const time = hoursLeft(72, 22);
  page.timeCounter = time.label;
  return node(
    'chest',
    { y: 354 },
    page.diamond,
    text('name', '宝石奖励', { x: 5, y: 42, size: 30, weight: 900 }),
    progress,
    surface(
      'time',
      'toast',
      { x: 5, y: -42, width: 276, height: 36 },
      picture('hourglass', 'glyph_hourglass', { x: -117, scale: 0.5 }),
      text('label', '刷新时间', { x: -54, size: 22, colour: WHITE }),
      ...time.parts,
    ),
    page.awardDiamonBtn,
    page.takenMark,
  );
}

function order(page: DailyMissionBox, mission: number): MissionRow {
  // Every button with a handler on the slip carries the mission's number as text, and the handler
  // receives the button, so one method serves all the slips.
  const data = String(mission);
  const slip = node('slip', {}, component(Sprite, { picture: 'order_open', pinned: true }));
  // Makes an icon that has no picture yet and, at the same place, a touch area with an info sign.
  // The icon's sprite is returned apart from the nodes, since the row holds the sprite while the
  // slip needs the nodes.
  const thing = (name: string, x: number, onClick: (button: Button) => void) => {
    const made = picture(name, '', { x, y: 34 });
    const info = node(
      `${name}Btn`,
      { x, y: 34, width: 124, height: 124 },
      component(Button, { data, onClick }),
      picture('sign', 'round_info', { x: 42, y: 42, scale: 0.36 }),
    );
    return { icon: made.getComponent(Sprite)!, parts: [made, info] };
  };
  const item = thing('missionIcon', -76, (button) => page.onClick_missionInfo(button));
  const award = thing('awardIcon', 76, (button) => page.onClick_awardInfo(button));
  const check = picture('check', 'round_check', { x: -116, y: 2, scale: 0.55 });
  const button = { y: -62, width: 250, scale: 0.62 };
  const awardBtn = textButton('awardBtn', '兑 换', { ...button, tone: 'mint', data }, (made) =>
    page.onClick_award(made),
  );
  // The grey twin has the same place and words as the button before it but no handler, and the
  // next line stops it from reacting to touches.
  const lockBtn = textButton('lockBtn', '兑 换', { ...button, tone: 'grey' });
  lockBtn.getComponent(Button)!.interactable = false;
  const done = doneMark({}, -62, 34);
  const made = node(data, SLIP, slip, ...item.parts, ...award.parts, check, awardBtn, lockBtn, done);
  return {
    node: made,
    slip: slip.getComponent(Sprite)!,
    missionIcon: item.icon,
    awardIcon: award.icon,
    ...{ check, awardBtn, lockBtn, doneMark: done },
  };
}

const doneMark = (place: NodeProps, label: number, stamp = 0) =>
  node(
    'doneMark',
    place,
    picture('stamp', 'stamp_done', { y: stamp, scale: 1.1 }),
    text('label', '已完成', { y: label, size: 28, weight: 900, colour: 0xd0517e }),
  );
