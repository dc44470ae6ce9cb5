import { component, Label, type Node, node, type ParticleEffect, Particles, tween } from '../../engine';
import { GetBox } from '../../game/UI/GetBox';
import { GetTaskReward } from '../../game/UI/GetTaskReward';
import type { RewardBox } from '../../game/UI/RewardBox';
import { blocker, closeButton, dim, panel, picture, surface, text, textButton } from '../kit';
import { advertButton } from './nativeAdverts';

const WIDTH = 540;
/** Low enough to be seen whole while the box stands at the screen's foot. */
const HEIGHT = 350;

const SPARKS: ParticleEffect = {
  pictures: ['bit_star', 'bit_sparkle', 'bit_strip'],
  colours: [0xffd45e, 0xff8fb0, 0x6fdccb, 0xffffff],
  burst: 34,
  life: [0.8, 1.6],
  area: [380, 160],
  speed: [260, 680],
  direction: [20, 160],
  gravity: 620,
  drag: 0.6,
  size: [0.4, 0.9],
  angle: [0, 360],
  spin: [-240, 240],
  fadeOut: 0.4,
};

interface Pressed extends RewardBox {
  GetBtnClick(): void;
  CloseBtnClick(): void;
}

/** A box "恭喜获得" around its rewards. */
function rewardBox(name: string, page: Pressed, ...rewards: Node[]): Node {
  const beams = picture('beams', 'beams', { scale: 1.15, opacity: 150 });
  tween(beams)
    .forever(tween(beams).by(20, { angle: -360 }))
    .start();
  page.rewards = rewards;
  page.sparks = node('sparks', { y: 130, active: false }, component(Particles, { effect: SPARKS }));
  page.boxNode = node(
    'boxNode',
    {},
    beams,
    page.sparks,
    panel(
      'box',
      { width: WIDTH, height: HEIGHT, tone: 'gold', title: '恭喜获得' },
      ...rewards,
      textButton('getBtn', '确定', { tone: 'mint', y: -98 }, () => page.GetBtnClick()),
      closeButton({ x: WIDTH / 2 - 10, y: HEIGHT / 2 - 10 }, () => page.CloseBtnClick()),
    ),
    advertButton({ y: HEIGHT / 2 + 130 }),
  );
  const made = blocker(name, dim(), page.boxNode);
  made.attach(page);
  return made;
}

const amount = (name: string, x: number) =>
  text(name, '', { x, width: 90, height: 60, size: 40, weight: 900, align: 'left', anchorX: 0 });
const labelOf = (made: Node) => made.getComponent(Label)!;

/** An award of the merge board, once more. */
export function getBox(): Node {
  const page = new GetBox();
  const count = text('numlabel', '', { x: -10, y: 42, width: 200, height: 70, size: 50, weight: 900, align: 'left' });
  const icons = { icon1: 'gold', icon2: 'heart', icon3: 'energy' };
  page.iconNode = node(
    'iconNode',
    { x: -82, y: 42 },
    ...Object.entries(icons).map(([name, icon]) => picture(name, `icon_${icon}`, { scale: 1.15 })),
  );
  page.numlabel = labelOf(count);
  return rewardBox('getBox', page, page.iconNode, count);
}

/** What a task has paid. */
export function getTaskReward(): Node {
  const page = new GetTaskReward();
  const [first, second] = [amount('reward1', 8), amount('reward2', 8)];
  const icons = { gold: 'gold', power: 'energy', heart: 'heart', diamand: 'diamond' };
  page.reward1 = labelOf(first);
  page.reward2 = labelOf(second);
  page.reward2Type = node(
    'reward2Type',
    { x: -42 },
    ...Object.entries(icons).map(([name, icon]) => picture(name, `icon_${icon}`, { scale: 0.85 })),
  );
  const place = (name: string, x: number, ...content: Node[]) =>
    surface(name, 'slot', { x, y: 42, width: 205, height: 126 }, ...content);
  return rewardBox(
    'getTaskReward',
    page,
    place('first', -113, picture('exp', 'icon_exp', { x: -42, scale: 0.85 }), first),
    place('second', 113, page.reward2Type, second),
  );
}
