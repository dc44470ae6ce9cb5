import { beforeEach, expect, test } from 'vitest';
import { Component, component, director, type Node, type NodeProps, node, touches } from '../../src/engine';

let log: string[] = [];

class Ear extends Component {
  stops?: string;
  keeps = false;

  onLoad() {
    for (const name of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const)
      this.node.events.on(
        name,
        (event) => {
          log.push(`${this.node.name} ${name.slice(5)}`);
          if (event.name === this.stops) event.stop();
          event.finger.isKept ||= this.keeps;
        },
        this,
      );
  }
}

const ear = (name: string, props: NodeProps = {}, settings: Partial<Ear> = {}, ...children: Node[]) =>
  node(name, { width: 100, height: 100, ...props }, component(Ear, settings), ...children);
const finger = (x: number, y = 0, id = 0) => [{ id, x, y }];

const show = (...nodes: Node[]) => {
  director.run(node('scene', {}, ...nodes));
  log = [];
};

const wait = (seconds: number) => {
  for (let time = 0; time < seconds; time += 0.1) director.step(0.1);
};

beforeEach(() => {
  touches.cancel([0, 1, 2]);
  // No tap of an earlier test counts as the first half of a double tap.
  wait(0.5);
});

test.each<[string, () => Node[], string[]]>([
  ['the topmost node only', () => [ear('low'), ear('high')], ['high start']],
  ['a child, then its parents', () => [ear('box', {}, {}, ear('in'))], ['in start', 'box start']],
  ['nobody above a stop', () => [ear('box', {}, {}, ear('in', {}, { stops: 'touchstart' }))], ['in start']],
  ['not a transparent node', () => [ear('low'), node('veil', { opacity: 0 }, ear('high'))], ['low start']],
  ['not an inactive node', () => [ear('low'), ear('high', { active: false })], ['low start']],
  ['not a disabled component', () => [ear('low'), ear('high', {}, { enabled: false })], ['low start']],
  [
    'no one under a transparent blocker',
    () => [ear('low'), ear('lock', { opacity: 0, blocksTouches: true })],
    ['lock start'],
  ],
  [
    'no parent of a blocker',
    () => [ear('box', {}, {}, ear('page', { blocksTouches: true }, {}, ear('in')))],
    ['in start', 'page start'],
  ],
  [
    'not what is cut off',
    () => [ear('low'), Object.assign(node('view', { width: 9, x: 50 }, ear('high')), { clips: true })],
    ['low start'],
  ],
  ['not a node beside the finger', () => [ear('low'), ear('high', { x: 90 })], ['low start']],
])('a touch reaches %s', (_, nodes, heard) => {
  show(...nodes());
  touches.start(finger(0));
  expect(log).toEqual(heard);
});

test.each<[string, Partial<Ear>, number, string]>([
  ['lifted on its node ends', {}, 40, 'end'],
  ['lifted outside is cancelled', {}, 60, 'cancel'],
  ['kept by a dragger ends everywhere', { keeps: true }, 60, 'end'],
])('a touch %s', (_, settings, x, last) => {
  show(ear('a', {}, settings), ear('b', { x: 100 }));
  touches.start(finger(0));
  touches.move(finger(x));
  touches.end(finger(x));
  touches.end(finger(x));
  expect(log).toEqual(['a start', 'a move', `a ${last}`]);
});

test('a node follows one finger, unless it takes several', () => {
  const room = ear('room', { width: 400, severalFingers: true }, {}, ear('item'));
  show(room);
  const seen: number[] = [];
  room.events.on('touchmove', (event) => seen.push(event.fingers.length));
  touches.start([...finger(0, 0, 0), ...finger(10, 0, 1), ...finger(150, 0, 2)]);
  expect(log).toEqual(['item start', 'room start', 'room start', 'room start']);
  touches.end(finger(10, 0, 1));
  touches.move([...finger(5, 0, 0), ...finger(155, 0, 2)]);
  expect(seen).toEqual([2, 2]);
});

test('the capture phase comes first, and a parent may take the touch over', () => {
  const list = ear('list', {}, {}, ear('item'));
  show(node('canvas', {}, list));
  director.find('canvas')!.events.on('capture:touchstart', () => log.push('canvas first'));
  list.events.on('capture:touchmove', (event) => event.target !== list && touches.takeOver(event));
  touches.start(finger(0));
  touches.move(finger(1));
  touches.move(finger(2));
  touches.end(finger(2));
  expect(log).toEqual(['canvas first', 'item start', 'list start', 'item cancel', 'list move', 'list end']);
});

test('a node that goes or is switched off loses its touch, and its parents hear of it', () => {
  for (const leave of [(item: Node) => item.destroy(), (item: Node) => Object.assign(item, { active: false })]) {
    const item = ear('item');
    show(ear('box', {}, {}, item));
    touches.start(finger(0));
    leave(item);
    director.step(0.1);
    touches.end(finger(0));
    expect(log.filter((line) => line.startsWith('box'))).toEqual(['box start', 'box cancel']);
  }
});

test.each<[string, { x?: number; waits?: number; closes?: boolean }, boolean]>([
  ['a double tap that closes a page stays off what lies below', {}, false],
  ['another place is meant', { x: 45 }, true],
  ['a later touch is meant', { waits: 0.5 }, true],
  ['while the page stays, fast taps all count', { closes: false }, true],
])('%s', (_, { x = 5, waits = 0.2, closes = true }, reaches) => {
  const page = ear('page', { blocksTouches: true });
  show(ear('below'), page);
  const tap = (at: number) => {
    touches.start(finger(at));
    touches.end(finger(at));
  };
  tap(0);
  if (closes) page.destroy();
  wait(waits);
  log = [];
  tap(x);
  expect(log.length > 0).toBe(reaches);
});

test('of many fast taps none reaches what lies below the page that the first has closed, but not for ever', () => {
  const page = ear('page', { blocksTouches: true });
  show(ear('below'), page);
  const reached = Array.from({ length: 5 }, () => {
    log = [];
    touches.start(finger(0));
    touches.end(finger(0));
    if (page.isValid) page.destroy();
    wait(0.3);
    return log[0];
  });
  expect(reached).toEqual(['page start', undefined, undefined, undefined, 'below start']);
});

test('a double tap that opens a page presses nothing on it', () => {
  const button = ear('button');
  const page = node('page', { blocksTouches: true, active: false }, ear('prize'));
  show(button, page);
  button.events.on('touchend', () => Object.assign(page, { active: true }));
  const tap = () => {
    log = [];
    touches.start(finger(0));
    touches.end(finger(0));
    return log;
  };
  expect([tap(), tap()]).toEqual([['button start', 'button end'], []]);
  wait(0.5);
  expect(tap()).toEqual(['prize start', 'prize end']);
});
