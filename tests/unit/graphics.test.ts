import { Mesh, type MeshGeometry, Rectangle, TextureSource } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  Animation,
  type BundleContent,
  bundles,
  type Clip,
  component,
  director,
  drawnTop,
  findFrame,
  instantiate,
  Label,
  Node,
  node,
  Particles,
  RichText,
  Skeleton,
  type SkeletonData,
  Sprite,
  screen,
  templates,
} from '../../src/engine';
import { bandShape, fanShape, slicedShape, type Triangles } from '../../src/engine/shapes';
import { Breeze } from '../../src/game/chapter/Breeze';
import { SpineTool } from '../../src/tools/SpineTool';

/** Pictures of 20 x 10 units, by the page on which they stand. */
function bundle(name: string, ...pages: string[][]): BundleContent {
  const sprites = Object.fromEntries(
    pages.flatMap((names, page) => {
      const entry = { page, frame: [0, 0, 40, 20], trim: [0, 0], size: [20, 10], origin: [10, 5], density: 2 };
      return names.map((picture) => [picture, entry]);
    }),
  );
  return {
    manifest: { name, pages: pages.map((_, i) => `${i}.webp`), sprites } as BundleContent['manifest'],
    pages: pages.map(() => new TextureSource({ width: 64, height: 64 })),
  };
}

const stock: Record<string, BundleContent> = {
  first: bundle('first', ['hat', 'shared', 'coat'], ['alone']),
  second: bundle('second', ['shared', 'alone'], ['hat']),
};

const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  bundles.useLoader((name, done) => (stock[name] ? done(undefined, stock[name]) : done(new Error(name))));
  for (const name of ['first', 'second']) bundles.load(name);
  director.run(new Node());
  warnings.mockClear();
});

test('pictures of their own win over shared pages, and of equals the bundle loaded first', () => {
  const from = (name: string) => stock.first.pages.includes(findFrame(name)!.cut.source) && 'first';
  expect(findFrame('hat')!.cut.source).toBe(stock.second.pages[1]);
  expect([from('shared'), from('alone')]).toEqual(['first', 'first']);
  expect(findFrame('shared', ['second'])!.cut.source).toBe(stock.second.pages[0]);
  bundles.release('first');
  expect([findFrame('coat'), bundles.loadBundleArr]).toEqual([undefined, ['second']]);
});

test('a bundle that cannot be loaded tells so and leaves no trace; templates live with their bundle', () => {
  const done = vi.fn();
  bundles.load('none', done);
  expect([done.mock.calls[0][0], bundles.isLoaded('none')]).toEqual([expect.any(Error), false]);
  templates.register('first', 'box', () => new Node('box'));
  expect(templates.find('box')!().name).toBe('box');
  bundles.release('first');
  expect(templates.find('box')).toBeUndefined();
});

test('the drawn top is that of what can be seen: neither empty edges nor hidden pictures count', () => {
  // Of its 20 units in height, the upper 8 are empty.
  stock.third = bundle('third', ['hair']);
  Object.assign(stock.third.manifest.sprites.hair, { frame: [0, 0, 20, 12], trim: [0, 8], size: [20, 20], density: 1 });
  stock.third.manifest.sprites.hair.origin = [10, 10];
  bundles.load('third');
  const hair = (props: Partial<Node>) => node('hair', props, component(Sprite, { picture: 'hair' }));
  const her = node('her', { y: 70, scale: 3 }, hair({ y: 30, scale: 2 }));
  her.add(hair({ y: 90, opacity: 0 }));
  her.add(hair({ y: 90, active: false }));
  director.scene!.add(her);
  expect(drawnTop(her)).toBe(34);
});

test('a sprite gives its node the size of the picture, or fills the node', () => {
  const plain = node('n', {}, component(Sprite, { picture: 'hat' }));
  const sliced = node('n', { width: 90, height: 70 }, component(Sprite, { picture: 'hat', kind: 'sliced' }));
  expect([plain.width, plain.height, sliced.width, sliced.height]).toEqual([20, 10, 90, 70]);
  const copy = instantiate(plain);
  expect(copy.getComponent(Sprite)!.picture).toBe('hat');
});

test('a missing picture shows nothing and is told once', () => {
  const sprite = director.scene!.add(node('n', {}, component(Sprite, { picture: 'lost' }))).getComponent(Sprite)!;
  sprite.picture = 'hat';
  sprite.picture = 'lost';
  expect([sprite.frame, warnings.mock.calls.length]).toEqual([undefined, 1]);
});

test('a picture of a bundle that is loaded later is not told as missing before all of those have come', () => {
  const [cap, glove] = ['cap', 'glove'].map((picture) => component(Sprite, { picture }));
  bundles.announce(['next', 'last']);
  for (const sprite of [cap, glove]) director.scene!.add(node('n', {}, sprite));
  stock.next = bundle('next', ['cap']);
  bundles.load('next');
  expect([cap.frame?.name, warnings.mock.calls]).toEqual(['cap', []]);
  stock.last = bundle('last', ['scarf']);
  bundles.load('last');
  expect(warnings.mock.calls).toEqual([['There is no picture "glove"']]);
});

test('texts wrap, shrink and read marks only when they should', () => {
  const wrapped = node('t', { width: 100 }, component(Label, { text: '一二三四五，六七', size: 20, fit: 'wrap' }));
  // The comma may not begin a line, so the fifth letter goes down with it.
  expect(wrapped.height).toBeCloseTo(2 * 20 * 1.35);
  const box = node('t', { width: 60, height: 30 }, component(Label, { text: '一二三四五六七八', fit: 'shrink' }));
  expect([box.width, box.height]).toEqual([60, 30]);
  const rich = (isPlain: boolean) =>
    node('t', {}, component(RichText, { text: '<size=60>一</size><br/>二', size: 30, isPlain })).width;
  expect(rich(false)).toBe(60);
  expect(rich(true)).toBeGreaterThan(300);
});

test('a text with room below takes a line more rather than tear a word', () => {
  const words = node('t', { width: 100 }, component(Label, { text: '我是说插画师工具箱', size: 20, fit: 'wrap' }));
  expect(words.height).toBeCloseTo(3 * 20 * 1.35);
});

test.each([
  // Lines are equally long, and no letter stands alone, with or without punctuation.
  ['猫狗鸡鸭鱼虾', ['猫狗鸡', '鸭鱼虾']],
  ['猫狗鸡鸭鱼虾。\n猫狗鸡鸭鱼虾', ['猫狗鸡', '鸭鱼虾。', '猫狗鸡', '鸭鱼虾']],
  ['一二三四 ok', ['一二三四', 'ok']],
  // Words and what leans on them stay whole.
  ['两个新工具箱', ['两个新', '工具箱']],
  ['我的工具箱吧', ['我的', '工具箱吧']],
  // They would rather break at a pause.
  ['谢谢，我们走吧', ['谢谢，', '我们走吧']],
  // A long paragraph fills its lines, but for a last letter.
  ['一二三四五'.repeat(4) + '六', [...Array(3).fill('一二三四五'), '一二三四', '五六']],
])('%j breaks into %j', async (text, expected) => {
  const { firstLetters, layOut } = await import('../../src/engine/textLayout');
  const lines = layOut([{ text, size: 20, weight: 700 }], 100);
  const texts = (of: typeof lines) => of.map(({ runs }) => runs.map((run) => run.text).join(''));
  expect(texts(lines)).toEqual(expected);
  // While it is written, every letter stands where it will stay.
  expect(texts(firstLetters(lines, 5))).toEqual([
    expected[0],
    expected[1].slice(0, 5 - expected[0].length),
    ...expected.slice(2).map(() => ''),
  ]);
});

const DOLL: SkeletonData = {
  name: 'doll',
  bones: [
    { name: 'root', x: 0, y: 0 },
    { name: 'neck', parent: 'root', x: 0, y: -100 },
  ],
  slots: [
    { name: 'coat', bone: 'root', picture: 'coat' },
    { name: 'hat', bone: 'neck' },
  ],
  animations: {
    nod: {
      duration: 1,
      bones: {
        root: {
          x: [
            [0, 0],
            [1, 50],
          ],
        },
        neck: {
          angle: [
            [0, 0],
            [1, 90],
          ],
        },
      },
    },
  },
};

function doll() {
  const head = node('head');
  const made = node('doll', {}, component(Skeleton, { data: DOLL, followers: { neck: head } }), head);
  return { made: director.scene!.add(made), skeleton: made.getComponent(Skeleton)!, head };
}

test.each([
  { name: 'on its way', attempts: 1 },
  { name: 'asked for again after a failure', attempts: 2 },
])('a picture whose bundle is $name appears with it', ({ attempts }) => {
  bundles.release('second');
  bundles.release('first');
  let answer: (content?: BundleContent) => void = () => {};
  bundles.useLoader((_, done) => {
    answer = (content) => done(content ? undefined : new Error('lost'), content);
  });
  bundles.load('first');
  const shown = component(Sprite, { picture: 'coat' });
  director.scene!.add(node('late', {}, shown));
  for (let attempt = 1; attempt < attempts; attempt++) {
    answer();
    bundles.load('first');
  }
  expect([shown.frame, warnings.mock.calls.length]).toEqual([undefined, 0]);
  answer(stock.first);
  expect(shown.frame).toBe(findFrame('coat'));
});

test('slots swap, hide and dye apart from each other, and each figure has its own', () => {
  const { skeleton, made } = doll();
  const other = doll().skeleton;
  skeleton.setPicture('coat', findFrame('shared'));
  skeleton.setPicture('hat', findFrame('hat'));
  skeleton.hideSlot('coat');
  expect(skeleton.getPicture('coat')).toBeUndefined();
  skeleton.showSlot('coat');
  skeleton.setPicture('hat', undefined);
  const copy = instantiate(made).getComponent(Skeleton)!;
  for (const figure of [skeleton, copy])
    expect([figure.getPicture('coat'), figure.getPicture('hat')]).toEqual([findFrame('shared'), undefined]);
  expect(other.getPicture('coat')).toBe(findFrame('coat'));
  skeleton.setPicture('tail', findFrame('hat'));
  skeleton.play('fly');
  expect(warnings).toHaveBeenCalledTimes(2);
});

test('a picture bends between bones, and stays where they stay', () => {
  const coat = {
    name: 'coat',
    bone: 'root',
    picture: 'coat',
    bends: (x: number) => ({ [x > 0 ? 'root' : 'ground']: 1 }),
  };
  const data = { ...DOLL, bones: [...DOLL.bones, { name: 'ground', x: 0, y: 0 }], slots: [coat] };
  const skeleton = component(Skeleton, { data });
  const { container } = director.scene!.add(node('bent', {}, skeleton));
  const { left, right } = container.getLocalBounds().clone();
  skeleton.play('nod');
  director.step(1);
  const after = container.getLocalBounds();
  expect([after.left, after.right]).toEqual([left, right + 50]);
});

test('long hair comes after the head, and hangs straight again when that is still', () => {
  const [root, neck] = DOLL.bones;
  const maned = { ...DOLL, name: 'maned', bones: [root, { ...neck, limpBelow: -5 }] };
  const skeleton = component(Skeleton, { data: maned });
  const made = director.scene!.add(node('maned', {}, skeleton));
  skeleton.setPicture('hat', findFrame('hat'));
  const hair = made.container.children.flatMap(({ children }) => children).find((part) => part instanceof Mesh)!;
  /** How far the ends are left of where the head would have them. */
  const behind = () => {
    const { positions } = hair.geometry as MeshGeometry;
    return positions[0] - positions[positions.length - 4];
  };
  const steps = (seconds: number) => {
    for (let time = 0; time < seconds; time += 0.05) director.step(0.05);
  };
  steps(0.2);
  expect(behind()).toBeCloseTo(0);
  skeleton.play('nod');
  steps(0.4);
  const swung = behind();
  expect(Math.abs(swung)).toBeGreaterThan(1);
  skeleton.play('None');
  steps(3);
  expect(behind()).toBeCloseTo(0, 1);
});

test('a picture is scaled about a point of it, and moves with its bone', () => {
  const { skeleton, made } = doll();
  const edges = () => {
    const { x, y, width, height } = made.container.getLocalBounds();
    return [x, y, x + width, y + height].map(Math.round);
  };
  const [lowerLeft, half] = [
    { x: 0, y: 0 },
    { x: 0.5, y: 0.5 },
  ];
  expect(edges()).toEqual([-10, -5, 10, 5]);
  SpineTool.changeAttScaler(skeleton, 'coat', half, lowerLeft);
  expect(edges()).toEqual([-10, 0, 0, 5]);
  SpineTool.changeAttScaler(skeleton, 'coat', half, lowerLeft);
  expect(edges()).toEqual([-15, 3, -5, 8]);
  skeleton.play('nod');
  director.step(1);
  expect(edges()).toEqual([35, 3, 45, 8]);
});

test('a figure with a skeleton of its own keeps its clothes and goes on moving', () => {
  const { skeleton, head } = doll();
  skeleton.setPicture('coat', findFrame('shared'));
  skeleton.hideSlot('coat');
  skeleton.setPicture('hat', findFrame('hat'));
  skeleton.setColour('hat', 0xff0000);
  skeleton.play('nod');
  SpineTool.copySkeletonData(skeleton);
  expect([skeleton.data!.name, skeleton.data!.bones]).toEqual([expect.stringMatching(/^doll\d+_copy$/), DOLL.bones]);
  expect(skeleton.data!.bones).not.toBe(DOLL.bones);
  const worn = [skeleton.getPicture('coat'), skeleton.getPicture('hat'), skeleton.getColour('hat')];
  expect(worn).toEqual([undefined, findFrame('hat'), 0xff0000]);
  skeleton.showSlot('coat');
  expect(skeleton.getPicture('coat')).toBe(findFrame('shared'));
  director.step(0.5);
  expect(head.x).not.toBe(0);
});

test('an animation calls back after each loop until another begins, and moves what hangs on its bones', () => {
  const { skeleton, head } = doll();
  const first = vi.fn();
  skeleton.play('nod', true, first);
  for (let i = 0; i < 5; i++) director.step(0.5);
  expect(first).toHaveBeenCalledTimes(2);
  skeleton.play('nod');
  director.step(0.5);
  director.step(0.5);
  expect(first).toHaveBeenCalledTimes(2);
  // The drawing's 0,0 lies 100 below the neck, which is turned by 90 degrees and 50 aside.
  expect([head.x, head.y, head.angle].map(Math.round)).toEqual([150, 100, 90]);
  skeleton.play('None');
  director.step(0.5);
  expect([head.x, head.y, head.angle].map(Math.round)).toEqual([0, 0, 0]);
});

test('a burst ends its node when its last particle is gone, and can be copied before it begins', () => {
  const effect = { pictures: ['hat'], burst: 3, life: 1 };
  const template = node('burst', {}, component(Particles, { effect, removesNode: true }));
  const copy = director.scene!.add(instantiate(template));
  for (let i = 0; i < 3; i++) director.step(0.3);
  expect(copy.isValid).toBe(true);
  director.step(0.3);
  expect([copy.isValid, template.isValid]).toEqual([false, true]);
});

test('a clip moves nodes by their paths, turns pictures and tells its end once', () => {
  const hand = node('hand', {}, component(Sprite, { picture: 'hat' }));
  const clips: Record<string, Clip> = {
    wave: {
      duration: 1,
      nodes: {
        hand: {
          x: [
            [0, 0],
            [1, 10],
          ],
          pictures: [
            [0, 'hat'],
            [0.5, 'coat'],
          ],
        },
      },
    },
  };
  const figure = director.scene!.add(node('figure', {}, component(Animation, { clips, first: 'wave' }), hand));
  const finished = vi.fn();
  figure.getComponent(Animation)!.events.on('finished', finished);
  director.step(0.4);
  expect([hand.x, hand.getComponent(Sprite)!.picture]).toEqual([4, 'hat']);
  for (let i = 0; i < 3; i++) director.step(0.4);
  expect([hand.x, hand.getComponent(Sprite)!.picture, finished.mock.calls.length]).toEqual([10, 'coat', 1]);
});

/** How much of a 100 x 100 area the triangles cover. */
function covered({ positions, indices }: Triangles) {
  let area = 0;
  for (let i = 0; i < indices.length; i += 3) {
    const [a, b, c] = [0, 1, 2].map((corner) => positions.slice(indices[i + corner] * 2, indices[i + corner] * 2 + 2));
    area += Math.abs((b[0] - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (b[1] - a[1])) / 2;
  }
  return Math.round(area) / 10000;
}

test('filled and sliced pictures cover what they should, also where their edges are empty', () => {
  const picture = { width: 100, height: 100 };
  const full = new Rectangle(0, 0, 100, 100);
  for (const [from, to, share] of [
    [0, 0.25, 0.25],
    [0.25 - 0.6, 0.25, 0.6],
    [-1, 0, 1],
    [0.3, 0.3, 0],
  ])
    expect(covered(fanShape(picture, full, from, to))).toBeCloseTo(share, 1);
  const trimmed = new Rectangle(10, 20, 80, 60);
  expect(covered(bandShape(picture, trimmed, 0, 0.5, false))).toBeCloseTo(0.4 * 0.6);
  const sliced = slicedShape(picture, trimmed, [30, 30, 30, 30], { width: 200, height: 100 });
  const xs = sliced.positions.filter((_, i) => i % 2 === 0).slice(0, 4);
  expect([xs, sliced.uvs.slice(0, 2)]).toEqual([
    [10, 30, 170, 190],
    [0, 0],
  ]);
});

test('wind moves the top of a plant, and neither its pot nor its node', () => {
  const plant = director.scene!.add(node('plant', {}, component(Sprite, { picture: 'hat' }), component(Breeze)));
  const corners = () => [...(plant.container.children[0] as Mesh<MeshGeometry>).geometry.positions];
  director.step(0.5);
  const before = corners();
  director.step(0.5);
  const moved = corners().map((place, i) => place !== before[i]);
  const [top, bottom] = [moved.slice(0, 4), moved.slice(-4)];
  expect([top, bottom]).toEqual([[true, false, true, false], Array(4).fill(false)]);
  expect([plant.x, plant.angle, plant.width]).toEqual([0, 0, 20]);
});

test('phones show the full width, tablets and windows the full height', () => {
  screen.fitTo({ width: 390, height: 844 });
  expect([screen.size.width, Math.round(screen.size.height), screen.isWide]).toEqual([750, 1623, false]);
  const corner = screen.toWorld({ x: 0, y: 0 });
  expect(screen.toPage(corner)).toEqual({ x: 0, y: 0 });
  screen.fitTo({ width: 1920, height: 1080 });
  expect([screen.size, screen.isWide]).toEqual([{ width: 1000, height: 1334 }, true]);
  expect(screen.toPage({ x: 0, y: 0 })).toEqual({ x: 960, y: 540 });
  screen.fitTo({ width: 750, height: 1100 });
  expect(screen.isWide).toBe(false);
  screen.fitTo({ width: 750, height: 1334 });
});
