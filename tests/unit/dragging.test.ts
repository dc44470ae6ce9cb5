import { expect, test } from 'vitest';
import { BoxCollider, Button, component, director, type Node, node, touches } from '../../src/engine';
import { FunTrigger } from '../../src/game/chapter/care/FunTrigger';
import { HouseDrag } from '../../src/game/common/HouseDrag';
import { NodeTouch } from '../../src/game/common/NodeTouch';
import { DragFun } from '../../src/tools/DragFun';
import { DragItem } from '../../src/tools/DragItem';
import { drag } from '../press';

function run(...nodes: Node[]) {
  director.run(node('scene', {}, ...nodes));
  director.step(0);
}

const fingers = (...places: number[]) => places.map((x, id) => ({ id, x, y: 0 }));

function room(settings: Partial<DragFun> = {}) {
  const pan = component(DragFun, settings);
  const house = node('house', { width: 1000, height: 1000 }, pan);
  return { house, pan };
}

test.each<[Partial<DragFun>, number[], number]>([
  [{}, [150, 20], 1],
  [{ xMove: false }, [0, 20], 1],
  [{ xMove: false, yMove: false }, [0, 0], 0],
  [{ xLimit: true, xLimitVal: [-100, 100] }, [100, 20], 1],
  [{ canDrag: false }, [0, 0], 0],
])('a room with %o pans', (settings, place, calls) => {
  const { house, pan } = room(settings);
  run(house);
  let called = 0;
  pan.dragCb = () => called++;
  drag({ x: 0, y: 0 }, { x: 150, y: 20 });
  expect([[house.x, house.y], called]).toEqual([place, calls]);
});

test.each([
  [15, false, 1],
  [120, true, 0],
])(
  'a finger that goes %i units on a button in a room moves the room: %s, and clicks %i times',
  (way, isMoved, clicks) => {
    const { house } = room();
    let clicked = 0;
    house.add(node('button', { width: 300, height: 300 }, component(Button, { onClick: () => clicked++ })));
    run(house);
    drag({ x: 0, y: 0 }, { x: way / 6, y: 0 }, { x: way / 2, y: 0 }, { x: way, y: 0 });
    expect([house.x > 0, clicked]).toEqual([isMoved, clicks]);
  },
);

test('a room reports how two fingers spread, and starts again without a jump', () => {
  const { house, pan } = room();
  const changes: number[] = [];
  pan.twoFingerDragCb = (change) => changes.push(change);
  run(house);
  touches.start(fingers(0, 100));
  touches.move(fingers(0, 110));
  touches.move(fingers(0, 130));
  touches.end(fingers(0).concat({ id: 1, x: 130, y: 0 }));
  touches.start(fingers(0, 300));
  touches.move(fingers(0, 310));
  touches.end(fingers(0, 310));
  expect(changes.filter(Boolean)).toEqual([20]);
  expect(house.x).toBe(0);
});

test('a room zooms between its limits; switched off it still follows the wheel', () => {
  const { house, pan } = room({ xLimit: true, yLimit: true });
  house.attach(component(HouseDrag, { HouseNode: pan }));
  run(house);
  const zoom = house.getComponent(HouseDrag)!;
  house.x = 100;
  pan.twoFingerDragCb!(150);
  expect([house.scale, house.x, pan.xLimitVal]).toEqual([1.25, 125, [-281.25, 281.25]]);
  zoom.SetHouse(false);
  pan.twoFingerDragCb!(-300);
  expect(house.scale).toBe(1.25);
  touches.wheel({ x: 0, y: 0 }, 0, -500);
  expect(house.scale).toBe(0.66);
  expect(house.x).toBeCloseTo(60);
});

test('a room that a task has scaled and moved is dragged and zoomed from where it is', () => {
  const { house, pan } = room({ xLimit: true, yLimit: true });
  house.attach(component(HouseDrag, { HouseNode: pan }));
  run(house);
  touches.wheel({ x: 0, y: 0 }, 0, -500);
  Object.assign(house, { scale: 1, x: 150 });
  drag({ x: 0, y: 0 }, { x: 30, y: 0 });
  expect(house.x).toBe(180);
  Object.assign(house, { scale: 0.8, x: 50 });
  pan.twoFingerDragCb!(3);
  expect([house.scale, house.x]).toEqual([expect.closeTo(0.81), expect.closeTo(50.6, 1)]);
  // Nearer than fingers can bring it, and beyond every limit: it glides back.
  Object.assign(house, { scale: 1.5, x: 900 });
  pan.twoFingerDragCb!(-15);
  expect([house.scale, house.x]).toEqual([expect.closeTo(1.45), expect.closeTo(870)]);
  const way = Array.from({ length: 60 }, () => {
    const before = house.x;
    director.step(1 / 30);
    return before - house.x;
  });
  expect(Math.max(...way)).toBeLessThan(200);
  expect(house.x).toBeCloseTo((750 * (1.45 - 0.5)) / 2);
});

test('an item follows the finger in its parent, and its release counts anywhere', () => {
  const item = node('item', { width: 50, height: 50 }, component(DragItem, { canDrag: true, offset: { x: 0, y: 50 } }));
  run(node('table', { scale: 2, x: 10 }, item), node('wall', { x: 900, width: 50, height: 50 }, component(NodeTouch)));
  const log: string[] = [];
  const drags = item.getComponent(DragItem)!;
  drags.setTouchCb(() => log.push('press'));
  drags.setDragCb(() => log.push('move'));
  drags.setTouchEndCb(() => log.push('release'));
  drags.xLimit = true;
  drags.xLimitVal = [-30, 30];
  drag({ x: 20, y: 0 }, { x: 40, y: 20 }, { x: 900, y: 20 });
  expect([item.x, item.y, log]).toEqual([30, 60, ['press', 'move', 'move', 'release']]);
});

test('an item that may be dragged only later starts from where it is', () => {
  const item = node('item', { width: 50, height: 50 }, component(DragItem, { canDrag: true }));
  run(item);
  const drags = item.getComponent(DragItem)!;
  drag({ x: 0, y: 0 }, { x: 10, y: 0 });
  item.x = 0;
  drags.canDrag = false;
  touches.start(fingers(20));
  drags.canDrag = true;
  touches.move(fingers(22));
  touches.move(fingers(32));
  expect(item.x).toBe(10);
  touches.end(fingers(32));
});

test.each([
  [29, 4, 0.1, 1],
  [30, 4, 0.1, 0],
  [0, 5, 0.1, 0],
  // The device was busy, not the finger slow.
  [0, 1, 0.6, 1],
])('a touch that travels %i units in %i frames of %f s is a tap: %i', (way, frames, seconds, expected) => {
  let taps = 0;
  run(node('spot', { width: 200, height: 200 }, component(NodeTouch, { event: () => taps++ })));
  touches.start(fingers(0));
  for (let frame = 0; frame < frames; frame++) director.step(seconds);
  touches.end(fingers(way));
  expect(taps).toBe(expected);
});

test('a tool fires once, at its first contact, also in the middle of a drag', () => {
  const tool = node('tool', { x: 300, width: 50, height: 50 });
  tool.attach(component(BoxCollider, { group: 'tool' }));
  tool.attach(component(DragItem, { canDrag: true }));
  const trigger = tool.attach(new FunTrigger());
  run(node('head', { width: 100, height: 100 }, component(BoxCollider, { group: 'head' })), tool);
  const log: string[] = [];
  trigger.SetEnterCB(() => log.push('first'));
  trigger.SetEnterCB(() => log.push('second'));
  touches.start(fingers(300));
  for (const x of [10, 300, 10]) {
    touches.move(fingers(x));
    director.step(0.1);
  }
  expect([log, trigger.isEnter]).toEqual([['second'], true]);
  touches.end(fingers(10));
});
