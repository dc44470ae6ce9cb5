import { beforeEach, expect, test } from 'vitest';
import {
  Component,
  component,
  director,
  EventBus,
  events,
  instantiate,
  Node,
  node,
  stopTweens,
  tween,
} from '../../src/engine';

let log: string[] = [];

class Probe extends Component {
  label = '';
  partner?: Node;
  picked = 0;

  onLoad() {
    log.push(`load ${this.label}`);
    this.picked++;
    this.listen('touch_screen', () => log.push(`ping ${this.label}`));
  }
  start() {
    log.push(`start ${this.label}`);
  }
  update() {
    log.push(`frame ${this.label}`);
  }
  onDestroy() {
    log.push(`end ${this.label}`);
  }
}

const probe = (label: string) => component(Probe, { label });
const scene = (...labels: string[]) => node('scene', {}, ...labels.map((label) => node(label, {}, probe(label))));

beforeEach(() => {
  director.run(new Node());
  log = [];
});

test('hooks run load, start, frame in tree order, and the old scene ends first', () => {
  director.run(scene('a', 'b'));
  director.step(0.1);
  expect(log).toEqual(['load a', 'load b', 'start a', 'start b', 'frame a', 'frame b']);
  log = [];
  director.run(scene('c'));
  events.emit('touch_screen');
  expect(log).toEqual(['end a', 'end b', 'load c', 'ping c']);
});

test('a node added to the running scene loads at once and starts before its first frame', () => {
  director.run(scene());
  const added = node('late', { active: false }, probe('late'));
  director.scene!.add(added);
  expect(log).toEqual([]);
  added.active = true;
  log.push('opener');
  director.step(0.1);
  expect(log).toEqual(['load late', 'opener', 'start late', 'frame late']);
});

test('a scene that comes in the middle of a frame takes no touches before it has started', () => {
  const begun: boolean[] = [];
  tween({})
    .call(() => director.run(scene('next')))
    .start();
  for (let frame = 0; frame < 2; frame++) {
    director.step(0.1);
    begun.push(director.hasBegun);
  }
  expect([begun, log]).toEqual([
    [false, true],
    ['load next', 'start next', 'frame next'],
  ]);
});

test('kept nodes pass on to the next scene without a new start', () => {
  const first = scene('kept', 'gone');
  director.run(first);
  director.keep(first.children[0]);
  director.step(0.1);
  log = [];
  director.run(scene('next'));
  director.step(0.1);
  expect(log).toEqual(['end gone', 'load next', 'start next', 'frame kept', 'frame next']);
  director.scene!.find('kept')!.destroy();
});

test('a copy points at its own nodes and starts from the settings', () => {
  const inner = node('inner');
  const original = node('box', { x: 5, scaleY: 2 }, component(Probe, { label: 'p', partner: inner }), inner);
  director.run(node('scene', {}, original));
  const copy = instantiate(original);
  director.scene!.add(copy);
  const twin = copy.getComponent(Probe)!;
  expect(twin.partner).toBe(copy.find('inner'));
  expect([copy.x, copy.scaleY, twin.picked]).toEqual([5, 2, 1]);
});

test('points convert between nodes that are moved, turned and scaled', () => {
  const a = node('a', { x: 100, y: 50, angle: 90, scaleX: 2 });
  const b = node('b', { x: -20, y: 10, angle: -30, scale: 0.5 });
  director.run(node('scene', { y: 7 }, a, b));
  expect(a.toWorld({ x: 10, y: 0 }).x).toBeCloseTo(100);
  expect(a.toWorld({ x: 10, y: 0 }).y).toBeCloseTo(77);
  const back = a.toLocal(b.toWorld(b.toLocal(a.toWorld({ x: 3, y: 4 }))));
  expect(back.x).toBeCloseTo(3);
  expect(back.y).toBeCloseTo(4);
});

test('listeners may change while an event is sent', () => {
  const bus = new EventBus<{ x: [] }>();
  const owner = {};
  const later = () => log.push('later');
  bus.on(
    'x',
    () => {
      bus.off('x', later, owner);
      bus.on('x', () => log.push('new'), owner);
    },
    owner,
  );
  bus.on('x', later, owner);
  bus.emit('x');
  expect(log).toEqual([]);
});

test('a tween carries surplus time on, and calls back in the step that ends the piece before', () => {
  const box = { x: 0, y: 0 };
  tween(box)
    .to(1, { x: 10 })
    .call(() => log.push('there'))
    .by(1, { x: 10 })
    .start();
  director.step(1.5);
  expect([box.x, log]).toEqual([15, ['there']]);
  director.step(0.5);
  expect(box.x).toBe(20);
});

test('a tween that a callback starts begins with the next frame', () => {
  const box = { x: 0 };
  tween({})
    .call(() => void tween(box).to(1, { x: 10 }).start())
    .start();
  director.step(0.5);
  expect(box.x).toBe(0);
  director.step(0.5);
  expect(box.x).toBe(5);
});

test('the later tween wins a property, the older keeps the others', () => {
  const box = { x: 0, y: 0 };
  tween(box).to(2, { x: 100, y: 100 }).start();
  director.step(0.5);
  tween(box).to(0.5, { x: 0 }).start();
  director.step(0.5);
  director.step(1);
  expect(box).toEqual({ x: 0, y: 100 });
});

test('a tween that is stopped by what it drives goes no further', () => {
  const box = { x: 0 };
  tween(box)
    .drive(2, () => ++box.x === 2 && stopTweens(box))
    .start();
  for (let frame = 0; frame < 5; frame++) director.step(0.1);
  expect(box.x).toBe(2);
});

test('tweens repeat, run side by side, stop, and end with their node', () => {
  const box = { x: 0, y: 0 };
  tween(box)
    .repeat(3, tween(box).by(1, { x: 1 }))
    .together(tween(box).to(1, { x: 0 }), tween(box).to(2, { y: 8 }))
    .start();
  director.step(3.5);
  expect(box).toEqual({ x: 1.5, y: 2 });
  stopTweens(box);
  director.step(1);
  expect(box).toEqual({ x: 1.5, y: 2 });
  const gone = director.scene!.add(new Node());
  tween(gone)
    .wait(1)
    .call(() => log.push('never'))
    .start();
  gone.destroy();
  director.step(2);
  expect(log).toEqual([]);
});

test('schedules wait, repeat, count, replace and end with their component', () => {
  const part = director.scene!.add(node('n')).addComponent(Probe);
  const tick = () => log.push('tick');
  part.schedule(tick, 9);
  part.schedule(tick, 1, 2);
  part.scheduleOnce(() => log.push('next'));
  for (let i = 0; i < 4; i++) director.step(1);
  expect(log.filter((line) => line === 'tick' || line === 'next')).toEqual(['tick', 'next', 'tick']);
  part.schedule(tick, 1);
  part.node.destroy();
  log = [];
  director.step(1);
  expect(log).toEqual([]);
});

test('a node is seen as long as neither it nor a parent is transparent, wherever it hangs', () => {
  const [shown, clear, child] = [node('shown'), node('clear', { opacity: 0 }), node('child')];
  const isSeenUnder = (parent: Node) => parent.add(child).isSeen;
  expect([shown, clear, shown].map(isSeenUnder)).toEqual([true, false, true]);
  shown.opacity = 0;
  expect(child.isSeen).toBe(false);
  child.remove();
  expect(child.isSeen).toBe(true);
});
