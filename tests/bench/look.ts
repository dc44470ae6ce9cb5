// Everything that the engine draws, on one page, to be looked at. Opened by tools/look.ts.
import { story1Body, story1Head } from '../../art/story1/skeletons';
import {
  Animation,
  bundles,
  capture,
  component,
  director,
  Label,
  loadFonts,
  Mask,
  MotionStreak,
  type Node,
  type NodeProps,
  node,
  type ParticleEffect,
  Particles,
  RichText,
  readPixels,
  Shape,
  Skeleton,
  Sprite,
  screen,
  tween,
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
  sprite('sign_gift', { x: 60, y: 580 }),
  sprite('sign_gift', { x: 180, y: 580 }, { grey: 1 }),
  sprite('sign_gift', { x: 300, y: 580 }, { flash: 0.6 }),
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
    sprite('sign_people', { scale: 2 }),
  ),
  node(
    'picture',
    { x: 0, y: -80, width: 180, height: 180 },
    component(Mask, { picture: 'bit_heart' }),
    sprite('main_merge'),
  ),
  node('ellipse', { x: 230, y: -80, width: 180, height: 90, colour: 0x88ccbb }, component(Shape, { kind: 'ellipse' })),
];

const sparkle: ParticleEffect = {
  pictures: ['bit_star', 'bit_heart', 'bit_sparkle'],
  colours: [0xffd257, 0xff7f9f, 0x9be3d2],
  rate: 40,
  life: [0.8, 1.4],
  speed: [60, 200],
  gravity: 120,
  size: [0.4, 1],
  endSize: 0.4,
  spin: [-200, 200],
};

const moving = () => {
  const streak = node(
    'streak',
    { x: 100, y: -420 },
    component(MotionStreak, { picture: 'bit_glow', width: 60, life: 0.6 }),
  );
  const round = tween(streak).drive(1.2, (share) =>
    streak.setPosition(240 + 110 * Math.cos(share * 2 * Math.PI), -430 + 110 * Math.sin(share * 2 * Math.PI)),
  );
  tween(streak).forever(round).start();
  const figure = sprite('sign_cat', { x: 320, y: -250 });
  figure.addComponent(Animation, {
    clips: {
      nod: {
        duration: 1,
        isLooping: true,
        nodes: {
          '': {
            angle: [
              [0, -15],
              [0.5, 15],
              [1, -15],
            ],
          },
        },
      },
    },
    first: 'nod',
  });
  return [node('particles', { x: -220, y: -400 }, component(Particles, { effect: sparkle })), streak, figure];
};

/** Body and head are two skeletons; the head moves with the body. */
function person() {
  const head = node('head', {}, component(Skeleton, { data: story1Head, idle: '1' }));
  const body = component(Skeleton, { data: story1Body, idle: 't_4huanz', followers: { head } });
  return node('person', { x: 0, y: -230, scale: 0.4 }, body, head);
}

/** A photo of the part above, smaller and turned. */
function photo() {
  const frame = capture({ x: 0, y: 300, width: 750, height: 700 });
  const { pixels, width } = readPixels(frame);
  console.log('photo', width, [...pixels.slice(0, 4)].join());
  return node('photo', { x: -220, y: -640, scale: 0.3, angle: 5 }, component(Sprite, { frame }));
}

function build(): Node {
  const { width, height } = screen.size;
  return node(
    'scene',
    {},
    node('back', { width, height, colour: 0xf3e3ea }, component(Shape)),
    ...sprites(),
    ...texts(),
    ...masks(),
    ...moving(),
    person(),
  );
}

await loadFonts('/fonts');
await screen.open();
bundles.useLoader(webLoader('/art'));
await Promise.all(['common', 'story1'].map((name) => new Promise((done) => bundles.load(name, done))));
director.run(build());
setTimeout(() => director.scene?.add(photo()), 500);
setTimeout(() => document.body.setAttribute('data-ready', ''), 1000);
