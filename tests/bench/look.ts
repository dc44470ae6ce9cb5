// Everything that the engine draws, on one page, to be looked at. Opened by tools/look.ts.
import {
  bundles,
  component,
  director,
  Label,
  loadFonts,
  Mask,
  type Node,
  type NodeProps,
  node,
  RichText,
  Shape,
  Sprite,
  screen,
  webLoader,
} from '../../src/engine';

const sprite = (picture: string, props: NodeProps = {}, more: Partial<Sprite> = {}) =>
  node(picture, props, component(Sprite, { picture, ...more }));
const label = (text: string, props: NodeProps, more: Partial<Label> = {}) =>
  node('label', props, component(Label, { text, ...more }));

const sprites = () => [
  sprite('panel_coral', { x: -190, y: 500, width: 340, height: 260 }, { kind: 'sliced' }),
  sprite('button_mint', { x: -190, y: 540, width: 260, height: 120 }, { kind: 'sliced' }),
  sprite('button_gold', { x: -190, y: 445, width: 160, height: 80 }, { kind: 'sliced' }),
  sprite('side_gift', { x: 60, y: 580 }),
  sprite('side_gift', { x: 180, y: 580 }, { grey: 1 }),
  sprite('side_gift', { x: 300, y: 580 }, { flash: 0.6 }),
  sprite('main_task', { x: 60, y: 430 }, { kind: 'radial', fillStart: 0.25, fillRange: -0.7 }),
  sprite('main_task', { x: 180, y: 430 }, { kind: 'horizontal', fillRange: 0.5 }),
  sprite('main_task', { x: 300, y: 430, colour: 0xffaaaa }, { kind: 'vertical', fillRange: 0.5 }),
  sprite('finger1', { x: 330, y: 480, width: 60, height: 80, angle: 30 }, { stretched: true }),
];

const texts = () => [
  node('ground', { x: -190, y: 230, width: 300, height: 200, colour: 0xfff4e6 }, component(Shape, { radius: 30 })),
  label('开始改造 Start', { x: -190, y: 290, colour: 0x7a4a5a }, { size: 40, weight: 900 }),
  label(
    '12,345',
    { x: -190, y: 230, colour: 0xffffff },
    { size: 48, weight: 900, outline: 5, outlineColour: 0xb5475f },
  ),
  label('不放大也清楚', { x: -190, y: 170, colour: 0x557766 }, { size: 22 }),
  node('box', { x: 170, y: 230, width: 360, height: 200, colour: 0xffffff }, component(Shape, { radius: 20 })),
  label(
    '目前我们暂时落后，相信你一定能带领团队赢得本次比赛的最终胜利！Good luck, everybody.',
    { x: 170, y: 230, width: 330, height: 180, colour: 0x664455 },
    { size: 34, fit: 'shrink', align: 'left' },
  ),
  node(
    'rich',
    { x: 0, y: 80, colour: 0x443344 },
    component(RichText, {
      text: '再得 <color=#ff5577><size=44>3</size></color> 颗<b>星星</b><br/>a < b <color=#2288cc>第二行</color>',
    }),
  ),
];

const masks = () => [
  node(
    'round',
    { x: -230, y: -80, width: 160, height: 160 },
    component(Mask, { radius: 80 }),
    sprite('side_people', { scale: 2 }),
  ),
  node(
    'picture',
    { x: 0, y: -80, width: 180, height: 180 },
    component(Mask, { picture: 'bit_heart' }),
    sprite('main_merge'),
  ),
  node('ellipse', { x: 230, y: -80, width: 180, height: 90, colour: 0x88ccbb }, component(Shape, { kind: 'ellipse' })),
];

function build(): Node {
  const { width, height } = screen.size;
  return node(
    'scene',
    {},
    node('back', { width, height, colour: 0xf3e3ea }, component(Shape)),
    ...sprites(),
    ...texts(),
    ...masks(),
  );
}

await loadFonts('/fonts');
await screen.open();
bundles.useLoader(webLoader('/art'));
bundles.load('common', (error) => {
  if (error) throw error;
  director.run(build());
  // Two frames: the second shows what the first one has made.
  requestAnimationFrame(() => requestAnimationFrame(() => document.body.setAttribute('data-ready', '')));
});
