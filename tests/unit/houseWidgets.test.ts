import type { Graphics } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import {
  Button,
  component,
  director,
  Label,
  Layout,
  type Node,
  node,
  PaintedMask,
  ScrollView,
  touches,
  useSystem,
} from '../../src/engine';
import { BubbleSide, CheetBubble } from '../../src/game/House/CheetBubble';
import { DateSelect } from '../../src/game/House/DateSelect';
import { DrawCard } from '../../src/game/House/DrawCard';
import { DrawFun, DrawType } from '../../src/game/House/DrawFun';
import { DropView } from '../../src/game/House/DropView';
import { getXYData } from '../../src/game/House/getXYData';
import { LongPressTouch } from '../../src/game/House/LongPressTouch';
import { ScrollCard } from '../../src/game/House/ScrollCard';
import { drag, tap } from '../press';

afterEach(() => useSystem({ now: Date.now }));

function run(...nodes: Node[]) {
  director.run(node('scene', {}, ...nodes));
  director.step(0);
}

const none = [0, 0, 0];
const span = { disX: [0, 0], disY: [0, 0], xlist: none, ylist: none };

// A card 200 wide and 100 high.
test.each([
  ['right', [100, 50], [140, 50], { disX: [0, 120] }],
  ['left', [100, 50], [60, 50], { disX: [80, 200] }],
  ['up', [100, 20], [100, 40], { disY: [70, 100] }],
  ['down', [100, 40], [100, 20], { disY: [0, 70] }],
  // The fold goes through the middle of the way, square to it; its corners count from the card's top.
  ['up from the lower edge', [20, 0], [40, 20], { xlist: [0, 40, 0], ylist: [100, 100, 60] }],
  ['down from the right edge', [200, 80], [180, 60], { xlist: [200, 200, 160], ylist: [0, 40, 0] }],
])('a card peeled %s folds there', (_, [x, y], [endX, endY], fold) => {
  const { xlist, ylist, disX, disY } = getXYData({ x, y }, { x: endX, y: endY }, 200, 100);
  const round = (list: number[]) => list.map((value) => Math.round(value * 1000) / 1000);
  expect({ disX, disY, xlist: round(xlist), ylist: round(ylist) }).toEqual({ ...span, ...fold });
});

test('a peeled card folds from where the first move began, and lies flat when it is let go', () => {
  const [top, bottom] = [node('top', { width: 200, height: 100 }), node('bottom')];
  const card = component(DrawCard, { topNode: top, bottomNode: bottom });
  run(node('card', { x: 300, width: 200, height: 100 }, card, bottom, top));
  touches.start([{ id: 0, x: 300, y: 0 }]);
  touches.move([{ id: 0, x: 310, y: 0 }]);
  expect(card.frontMaterial.disX).toEqual([0, 0]);
  touches.move([{ id: 0, x: 340, y: 0 }]);
  expect([card.frontMaterial.disX, card.backMaterial.disXSymmetricPos]).toEqual([
    [0, 120],
    [0, 120],
  ]);
  touches.end([{ id: 0, x: 340, y: 0 }]);
  expect(card.frontMaterial).toMatchObject(span);
});

test('a finger paints a line of dots into the mask, which a change of kind clears', () => {
  const top = node('spTop', { width: 200, height: 100 });
  const mask = component(PaintedMask);
  const paint = component(DrawFun, { canDraw: true });
  run(node('scratch', {}, paint, node('spBottom'), node('mask', {}, mask, top)));
  const isPainted = (x: number, y = 0) =>
    (mask.node.container.children[0] as Graphics).containsPoint({ x, y } as never);
  drag({ x: -60, y: 0 }, { x: 0, y: 0 });
  drag({ x: 50, y: 0 }, { x: 60, y: 0 });
  expect([-60, -30, 0, 25, 55].map((x) => isPainted(x))).toEqual([true, true, true, false, true]);
  paint.setDrawType(DrawType.Mop);
  expect([isPainted(0), mask.isInverted]).toEqual([false, true]);
  paint.fullDraw();
  expect([isPainted(99, 49), isPainted(101)]).toEqual([true, false]);
});

function carousel(settings: Partial<ScrollCard> = {}) {
  const cards = ['a', 'b', 'c'].map((name) => node(name, { width: 100, height: 100 }));
  const scroll = component(ScrollCard, { item: cards, ...settings });
  run(node('carousel', { width: 450, height: 100 }, scroll, ...cards));
  return { scroll, places: () => cards.map(({ x }) => Math.round(x)), cards };
}

test('cards stand in a row, larger in the middle, and come round again', () => {
  const { scroll, places, cards } = carousel();
  expect(places()).toEqual([-175, -25, 125]);
  drag({ x: 0, y: 0 }, { x: 25, y: 0 });
  expect([cards[1].scale, places()]).toEqual([1, [-150, 0, 150]]);
  scroll.itemMoveBy(-100);
  scroll.updatePos();
  expect(places()).toEqual([200, -100, 50]);
});

test.each([
  [600, 0.5],
  [0, 0],
])('a fling of 300 units in %d ms has the speed %d', (ms, speed) => {
  const { scroll } = carousel();
  let now = 1000;
  useSystem({ now: () => now });
  touches.start([{ id: 0, x: 200, y: 0 }]);
  touches.move([{ id: 0, x: -100, y: 0 }]);
  now += ms;
  touches.end([{ id: 0, x: -100, y: 0 }]);
  expect(scroll.moveSpeed).toBe(speed);
});

test.each([0, 2])('a running row stops on a card that passes the middle after %d seconds', (seconds) => {
  const { scroll, places } = carousel({ moveSpeed: 300 });
  const onStop = vi.fn();
  scroll.setStopToCardCb(onStop);
  scroll.stopToCard(seconds);
  let passed = 0;
  for (; !onStop.mock.calls.length && passed < 10; passed += 0.05) director.step(0.05);
  expect(passed).toBeGreaterThanOrEqual(seconds);
  const [card] = onStop.mock.calls[0];
  expect([scroll.moveSpeed, Math.abs(card.x) < 16]).toEqual([0, true]);
  const [a, b, c] = places().sort((one, other) => one - other);
  expect([b - a, c - b]).toEqual([150, 150]);
});

function dropView(name: string) {
  const view = new DropView();
  const entry = node('entry', { width: 100, height: 40, active: false }, node('text', {}, component(Label)));
  entry.addComponent(Button, { onClick: (button) => view.onClick_item(button) });
  const content = node('content', { width: 100 }, component(Layout, { kind: 'column', fits: true }));
  const comboBox = component(ScrollView, { content });
  const txt = component(Label);
  Object.assign(view, { txt, comboBox, item: entry });
  const list = node('list', { width: 100, height: 10 }, comboBox, content);
  return { view, content, node: node(name, {}, view, node('choice', {}, txt), entry, list) };
}

test('a month is chosen from a list that opens, and brings its days', () => {
  const [month, day] = [dropView('month'), dropView('day')];
  day.node.x = 300;
  const date = component(DateSelect, { dropMonth: month.view, dropDay: day.view });
  run(node('date', {}, date, month.node, day.node));
  month.view.onClick_drop();
  director.step(0.1);
  director.step(0.1);
  expect(month.view.comboBox.node.height).toBe(200);
  tap(month.content.find('2')!);
  expect([date.getMonth(), date.getDay(), day.content.children.length, month.view.isDrop]).toEqual([
    '2',
    '1',
    29,
    false,
  ]);
});

test('a finger that rests for more than a second fires once; a move begins the second anew', () => {
  const event = vi.fn();
  run(node('held', { width: 100, height: 100 }, component(LongPressTouch, { event })));
  const hold = (seconds: number) => {
    for (let i = 0; i < Math.round(seconds * 10); i++) director.step(0.1);
    return event.mock.calls.length;
  };
  touches.start([{ id: 0, x: 0, y: 0 }]);
  const early = hold(0.8);
  touches.move([{ id: 0, x: 1, y: 0 }]);
  expect([early, hold(0.9), hold(0.3), hold(3)]).toEqual([0, 0, 1, 1]);
});

test('a chat bubble fits its text and wraps a long one', () => {
  const txt = component(Label, { size: 30 });
  const icon = node('icon');
  const bubble = component(CheetBubble, { txt, icon });
  run(node('chat', { width: 750 }, node('bubble', {}, bubble, icon, node('txt', {}, txt))));
  const { node: shown } = bubble;
  bubble.setTxt('好'.repeat(40));
  expect([shown.width, shown.x]).toEqual([590, 375 - 30 - 295]);
  bubble.setTxt('好的');
  expect(shown.width).toBe(txt.node.width + 40);
  expect(shown.width).toBeLessThan(200);
  bubble.setTxt('好的', BubbleSide.Left);
  expect([shown.x - shown.width / 2, shown.scaleX * txt.node.scaleX]).toEqual([30 - 375, 1]);
});
