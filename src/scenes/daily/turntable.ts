import { sectors } from '../../../tables/wheel';
import { AdIcon } from '../../common/AdIcon';
import { assign, component, type Node, node, type ParticleEffect, Particles, Shape, tween } from '../../engine';
import { RimLamps } from '../../game/daily/RimLamps';
import { TurnTable } from '../../game/daily/TurnTable';
import { TurnTableData } from '../../game/daily/TurnTableData';
import { PageReport } from '../../game/UI/PageReport';
import {
  blocker,
  closeButton,
  Fit,
  FULL,
  hold,
  hoursLeft,
  picture,
  ribbon,
  surface,
  TONE_INK,
  text,
  textButton,
} from '../kit';
import { prizeShow } from './prizeShow';
import { strewn } from './strewn';

const GROUND = 0xb07ad6;
const WHEEL = { y: -133 };
/** The lid turns on it. */
const HINGE = { y: 30 };
/** How far from the wheel's middle its prizes and their amounts are. */
const PRIZE = 198;
const AMOUNT = 142;

const CLOUD: ParticleEffect = {
  pictures: ['bit_puff', 'bit_puff', 'bit_dot', 'bit_sparkle'],
  life: [0.7, 1.5],
  area: [130, 90],
  speed: [60, 320],
  drag: 0.85,
  gravity: -40,
  size: [0.5, 1.5],
  endSize: 1.8,
  angle: [0, 360],
  spin: [-50, 50],
  fadeOut: 0.8,
};

/** A point clockwise from the wheel's top, and upright as seen from its middle. */
function around(angle: number, radius: number) {
  const turn = (angle * Math.PI) / 180;
  return { x: radius * Math.sin(turn), y: radius * Math.cos(turn), angle: -angle };
}

/** The light of each lamp on the rim. */
const lamps = () =>
  Array.from({ length: 24 }, (_, i) =>
    picture('lamp', 'bit_glow', { ...around(7.5 + 15 * i, 312), scale: 0.8, colour: 0xfff3b0 }),
  );

/** A powder compact snaps open: its pans are the wheel, a lipstick points at the prize. */
export function turntable(): Node {
  const page = new TurnTable();
  const angles = sectors.map((_, i) => (360 / sectors.length) * i);
  const amounts = sectors.map(({ prize }, i) =>
    text('amount', `×${prize.amount}`, {
      ...around(angles[i], AMOUNT),
      size: 30,
      weight: 900,
      outlined: TONE_INK.coral,
    }),
  );
  page.pos = node('pos', {}, ...angles.map((angle, i) => node(`${i + 1}`, around(angle, PRIZE))));
  page.circle = picture('circle', 'wheel_pans', {}, ...amounts, page.pos);
  // It hangs by its upper end.
  page.pointer = node('pointer', { y: 249 }, picture('lipstick', 'wheel_pointer', { y: -130 }));
  const powder = node('powder');
  page.powder = powder.addComponent(Particles, { effect: CLOUD });
  page.lamps = component(RimLamps);
  const prize = prizeShow();
  page.prizeShow = prize.show;

  const { label, parts } = hoursLeft(16, 30);
  page.timeLabel = label;
  page.timeRemain = surface('timeRemain', 'toast', { y: 284, width: 196, height: 46, active: false }, ...parts);
  page.videoIcon = picture('videoIcon', 'glyph_video', { x: -98, y: 5, active: false });
  page.videoIcon.addComponent(AdIcon);
  const hidden = { y: -555, active: false };
  page.freeBtn = textButton('freeBtn', '免费', { ...hidden, tone: 'mint', width: 320 }, () => page.onClick_free());
  page.freeBtn.add(page.videoIcon);
  const giveUp = { ...hidden, tone: 'cream', x: -264, width: 200, scale: 0.7 } as const;
  page.abandonBtn = textButton('abandonBtn', '放弃', giveUp, () => page.onClick_close());

  const words = (content: string, y: number) => text('hint', content, { y, size: 34, colour: 0x8a4f8e });
  const lid = node(
    'lid',
    { ...HINGE, scaleY: 0.05 },
    picture('mirror', 'wheel_lid', { y: 233 }),
    words(`每${TurnTableData.Instance.cdTime / 3600}小时可`, 380),
    words('免费抽奖一次', 334),
    page.timeRemain,
  );
  tween(lid).wait(0.4).to(0.35, { scaleY: 1 }, 'backOut').start();
  page.box = node(
    'box',
    {},
    lid,
    node(
      'wheel',
      WHEEL,
      picture('rim', 'wheel_rim'),
      node('lamps', {}, page.lamps, ...lamps()),
      page.circle,
      picture('puff', 'wheel_puff'),
    ),
    page.pointer,
    powder,
  );
  const content = node(
    'content',
    { y: 16 },
    strewn(['icon_gold', 'icon_diamond', 'sign_hammer', 'icon_gold', 'sign_bomb', 'icon_diamond']),
    page.box,
    assign(ribbon('title', '幸运转盘', 'coral', 440), { y: 517 }),
    closeButton({ x: 311, y: 517 }, () => page.onClick_close()),
    page.freeBtn,
    page.abandonBtn,
  );
  const made = blocker(
    'turntable',
    hold(node('ground', { colour: GROUND, blocksTouches: true }, component(Shape)), FULL),
    picture('beams', 'beams', { y: 43, scale: 3, colour: 0xffc4e2, opacity: 130 }),
    picture('light', 'light', { y: 43, scale: 3, colour: 0xffe9f4, opacity: 150 }),
    node('fit', { width: 750, height: 1190 }, component(Fit, { top: 90, bottom: 54 }), content),
    prize.node,
  );
  made.attach(page);
  made.attach(component(PageReport, { point: '2013', banner: 11 }));
  return made;
}
