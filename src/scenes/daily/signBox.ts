import { DAYS, HOUSE, WINDOW_SCALE } from '../../../art/daily/layout';
import { assign, component, Label, type Node, node, type ParticleEffect, Particles } from '../../engine';
import type { Reward } from '../../game/DataMgr/rewards';
import { DayWindow } from '../../game/daily/DayWindow';
import { SIGN_IN_REWARDS, SignBox } from '../../game/daily/SignBox';
import { PageReport } from '../../game/UI/PageReport';
import { blocker, Fit, picture, ribbon, surface, TONE_INK, text, textButton } from '../kit';
import { prizeShow } from './prizeShow';

const RIDGE = 667 - HOUSE[1];
/** The house's picture begins a little above its ridge. */
const HOUSE_MIDDLE = RIDGE - 460;

const SMOKE: ParticleEffect = {
  pictures: ['bit_puff'],
  colours: [0xffffff, 0xffe6f0],
  rate: 1.2,
  life: [3, 4.5],
  area: [16, 4],
  speed: [34, 52],
  direction: [70, 100],
  size: [0.3, 0.45],
  endSize: 2.6,
  angle: [-12, 12],
  spin: [-12, 12],
  fadeIn: 0.2,
  fadeOut: 0.6,
};

/** Light that finds its way through the shutters. */
const GLINTS: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_star'],
  colours: [0xffe08a, 0xffffff],
  rate: 5,
  life: [0.8, 1.4],
  area: [130, 120],
  speed: [20, 60],
  direction: [70, 110],
  size: [0.25, 0.6],
  spin: [-60, 60],
  fadeIn: 0.2,
};

const iconOf = (reward: Reward) => {
  if (reward.kind === 'tool') return reward.id === 1 ? 'sign_hammer' : 'sign_bomb';
  return `icon_${reward.kind}`;
};

/** The window of a day, counted from 0. */
function dayWindow(reward: Reward, i: number): Node {
  const [x, y] = DAYS[i];
  const colour = (i % 3) + 1;
  const icon = iconOf(reward);
  const state = (name: string, window: string, ...content: Node[]) =>
    node(name, {}, picture('window', `window_${window}${colour}`), ...content);
  const closed = state(
    'closed',
    'closed',
    surface('card', 'card', { y: -4, width: 70, height: 70 }, picture('prize', icon, { y: 3, scale: 0.5 })),
  );
  const today = state('today', 'today', picture('prize', icon, { y: -6, scale: 0.9 }));
  const lit = state(
    'lit',
    'lit',
    picture('prize', icon, { y: -6, scale: 0.72 }),
    picture('flowers', `flower_box${colour}`),
  );
  const frame = node('frame', {}, closed, today, lit);
  const tip = node('tip', {}, picture('light', 'hub_ready', { scale: 1.05 }), component(Particles, { effect: GLINTS }));
  const check = node('check', { x: 44, y: 42 }, picture('sign', 'round_check', { scale: 0.55 }));
  const amount = text('amount', reward.kind === 'tool' ? `×${reward.amount}` : `${reward.amount}`, {
    x: 36,
    y: -34,
    size: 32,
    weight: 900,
    outlined: TONE_INK.coral,
  });
  const parts = { frame, closed, today, lit, tip, check, picture: icon, amount: amount.getComponent(Label)! };
  return node(
    String(i + 1),
    { x, y: RIDGE - y, scale: WINDOW_SCALE },
    component(DayWindow, parts),
    tip,
    frame,
    check,
    amount,
    surface('day', 'pill', { y: -88, width: 104, height: 36 }, text('name', `第${i + 1}天`, { size: 24, weight: 900 })),
  );
}

/** Eight days, eight windows of a house in the evening: every sign-in lights one. */
export function signBox(): Node {
  const page = new SignBox();
  const days = SIGN_IN_REWARDS.map(dayWindow);
  const prize = prizeShow();
  page.prizeShow = prize.show;
  const button = { y: -561 };
  const video = textButton(
    'videoBtn',
    '两倍领取',
    { ...button, tone: 'lavender', sign: 'glyph_video', width: 340, x: 165 },
    () => page.onClick_videoAward(),
  );
  page.awardBtn = textButton('awardBtn', '领取', { ...button, tone: 'mint', width: 284, x: -179 }, () =>
    page.onClick_award(),
  );
  page.videoBtn = video;
  page.btns = node('btns', {}, page.awardBtn, video);
  page.closeBtn = textButton('closeBtn', '明日再来', { ...button, tone: 'mint', width: 340 }, () =>
    page.onClick_close(),
  );
  page.items = days.map((day) => day.getComponent(DayWindow)!);
  page.box = node(
    'box',
    {},
    node('smoke', { x: 219, y: RIDGE + 4 }, component(Particles, { effect: SMOKE })),
    picture('house', 'house', { y: HOUSE_MIDDLE }),
    node('items', {}, ...days),
  );
  const content = node(
    'content',
    { y: 26 },
    page.box,
    assign(ribbon('title', '每日签到', 'lavender', 440), { y: 503 }),
    page.btns,
    page.closeBtn,
  );
  const made = blocker(
    'signBox',
    picture('ground', 'house_evening'),
    node('fit', { width: 750, height: 1190 }, component(Fit, { top: 90, bottom: 20, below: 0.25 }), content),
    prize.node,
  );
  made.attach(page);
  made.attach(component(PageReport, { point: '2005', banner: 8 }));
  return made;
}
