import { expect, test } from 'vitest';
import {
  Button,
  component,
  DimHoles,
  director,
  EditBox,
  instantiate,
  Label,
  Layout,
  type Node,
  node,
  ScrollView,
  Stretch,
  screen,
  Toggle,
  ToggleGroup,
  touches,
} from '../../src/engine';
import { drag, tap } from '../press';

const square = (name: string, ...parts: Parameters<typeof node>[2][]) =>
  node(name, { width: 100, height: 100 }, ...parts);

function run(...nodes: Node[]) {
  director.run(node('scene', {}, ...nodes));
  director.step(0);
}

test('a button clicks once a touch, alone, and only when the finger is lifted on it', () => {
  const clicks: string[] = [];
  const onClick = (button: Button) => clicks.push(button.data);
  const inner = square('inner', component(Button, { data: 'inner', onClick }));
  const outer = node('outer', { width: 300, height: 100 }, component(Button, { data: 'outer', onClick }), inner);
  run(outer);
  tap(inner);
  drag({ x: 0, y: 0 }, { x: 100, y: 0 });
  drag({ x: 100, y: 0 }, { x: 0, y: 99 }, { x: 0, y: 0 });
  inner.getComponent(Button)!.interactable = false;
  tap(inner);
  expect(clicks).toEqual(['inner', 'outer']);
});

test('a pressed button gives for the eye and springs back, whatever the game does with its scale', () => {
  const button = square('button', component(Button));
  run(button);
  touches.start([{ id: 0, x: 0, y: 0 }]);
  director.step(0.1);
  button.scale = 2;
  expect(button.squeeze).toBeLessThan(1);
  expect(button.container.scale.x).toBeCloseTo(2 * button.squeeze);
  touches.end([{ id: 0, x: 0, y: 0 }]);
  director.step(1);
  expect([button.squeeze, button.scale]).toEqual([1, 2]);
});

test('of a group of toggles one is on; only the player is reported', () => {
  for (const allowsNone of [false, true]) {
    const log: string[] = [];
    const onChange = (toggle: Toggle) => log.push(`${toggle.node.name} ${toggle.isOn}`);
    const [a, b] = ['a', 'b'].map((name, i) => node(name, { width: 50, height: 50, x: 60 * i }, component(Toggle)));
    run(node('row', {}, component(ToggleGroup, { allowsNone, onChange }), a, b));
    a.getComponent(Toggle)!.isOn = true;
    tap(b);
    tap(b);
    expect(a.getComponent(Toggle)!.isOn).toBe(false);
    expect(b.getComponent(Toggle)!.isOn).toBe(!allowsNone);
    expect(log).toEqual(allowsNone ? ['b true', 'b false'] : ['b true']);
  }
});

function list() {
  let taps = 0;
  const item = node('item', { width: 100, height: 100, y: 250 }, component(Button, { onClick: () => taps++ }));
  const content = node('content', { width: 100, height: 600, y: -200 }, item);
  const view = node('list', { width: 100, height: 200 }, component(ScrollView, { content }), content);
  run(view);
  return { view, content, item, scroll: view.getComponent(ScrollView)!, taps: () => taps };
}

test('a list lets its items be tapped, but not when the finger travels', () => {
  const { content, item, taps } = list();
  tap(item);
  drag({ x: 0, y: 50 }, { x: 0, y: 58 });
  expect(taps()).toBe(2);
  drag({ x: 0, y: 50 }, { x: 0, y: 70 }, { x: 0, y: 90 });
  expect([taps(), content.y]).toEqual([2, -160]);
  // A slow phone tells of a quick swipe in one step.
  drag({ x: 0, y: 50 }, { x: 0, y: 90 });
  expect([taps(), content.y]).toEqual([2, -120]);
});

test('a list runs on, gives beyond its end and comes back; it scrolls to places and rests while disabled', () => {
  const { content, scroll } = list();
  touches.start([{ id: 0, x: 0, y: 0 }]);
  for (let y = 20; y <= 100; y += 20) {
    touches.move([{ id: 0, x: 0, y }]);
    director.step(1 / 60);
  }
  touches.end([{ id: 0, x: 0, y: 100 }]);
  const released = content.y;
  director.step(0.1);
  expect(content.y).toBeGreaterThan(released + 20);
  scroll.scrollTo({ y: 1 }, 0.3);
  director.step(0.3);
  expect(content.y).toBe(200);
  drag({ x: 0, y: -50 }, { x: 0, y: 0 }, { x: 0, y: 50 });
  expect(content.y).toBeGreaterThan(210);
  for (let i = 0; i < 60; i++) director.step(1 / 30);
  expect(content.y).toBeCloseTo(200);
  scroll.enabled = false;
  drag({ x: 0, y: 50 }, { x: 0, y: 0 }, { x: 0, y: -50 });
  touches.wheel({ x: 0, y: 0 }, 0, 100);
  director.step(1);
  expect(content.y).toBeCloseTo(200);
});

test.each<[Partial<Layout>, number[][], number[]]>([
  [
    { kind: 'row', left: 10, spacingX: 5, right: 3, fits: true },
    [
      [35, 0],
      [90, 0],
      [145, 0],
    ],
    [173, 200],
  ],
  [
    { kind: 'column', top: 10, spacingY: 20, fits: true },
    [
      [0, -30],
      [0, -90],
      [0, -150],
    ],
    [120, 170],
  ],
  [
    { kind: 'grid', top: 10, spacingX: 20, spacingY: 10 },
    [
      [25, -30],
      [95, -30],
      [25, -80],
    ],
    [120, 200],
  ],
])('a layout %o places its children and closes gaps', (settings, places, size) => {
  const children = [0, 1, 2].map((i) => node(`${i}`, { width: 50, height: 40 }));
  const hidden = node('hidden', { width: 50, height: 40, active: false });
  const area = { width: 120, height: 200, anchorX: 0, anchorY: 1 };
  const box = node('box', area, component(Layout, settings), hidden, ...children);
  run(box);
  const placesOf = (nodes: Node[]) => nodes.map(({ x, y }) => [x, y]);
  expect(placesOf(children)).toEqual(places);
  expect([box.width, box.height]).toEqual(size);
  children[0].destroy();
  director.step(0);
  expect(placesOf(children.slice(1))).toEqual(places.slice(0, 2));
});

test('a stretched node follows the screen and its parent', () => {
  const bar = node('bar', { height: 80 }, component(Stretch, { left: 10, right: 20, top: 5 }));
  const canvas = node('canvas', {}, component(Stretch, { left: 0, right: 0, top: 0, bottom: 0 }), bar);
  run(canvas);
  screen.fitTo({ width: 375, height: 800 });
  expect([canvas.width, canvas.height]).toEqual([750, 1600]);
  expect([bar.x, bar.y, bar.width]).toEqual([-5, 755, 720]);
  screen.fitTo({ width: 750, height: 1334 });
  expect(bar.y).toBe(622);
});

test('a text field keeps to its length and tells what was typed', () => {
  const log: string[] = [];
  const label = component(Label);
  const field = node(
    'field',
    {},
    component(EditBox, { label, maxLength: 3, onEnd: (text) => log.push(text) }),
    node('text', {}, label),
  );
  run(field);
  field.getComponent(EditBox)!.enter('奥莉莉莉');
  expect([label.text, log]).toEqual(['奥莉莉', ['奥莉莉']]);
});

test('a dim takes every touch but those in its holes, while the first hole is there', () => {
  let taps = 0;
  const target = square('target', component(Button, { onClick: () => taps++ }));
  const holes = [node('one', { x: 500, width: 50, height: 50 }), node('two', { width: 0, height: 0 })];
  run(target, ...holes, node('dim', { width: 2000, height: 2000, opacity: 150 }, component(DimHoles, { holes })));
  tap(target);
  expect(taps).toBe(0);
  Object.assign(holes[1], { width: 60, height: 60 });
  tap(target);
  expect(taps).toBe(1);
  holes[1].width = 0;
  holes[0].active = false;
  tap(target);
  expect(taps).toBe(2);
});

test('a copied button is pressed like the first', () => {
  const clicked: string[] = [];
  const template = square('a', component(Button, { onClick: ({ node }) => clicked.push(node.name) }));
  run(template);
  const copy = instantiate(template);
  copy.name = 'b';
  director.scene!.add(copy);
  tap(copy);
  expect(clicked).toEqual(['b']);
});
