import { expect, test, vi } from 'vitest';
import { Animation, component, director, events, type Node, node, touches } from '../../src/engine';
import { CheckRenderItem } from '../../src/game/House/CheckRenderItem';
import { HouseGame } from '../../src/game/House/HouseGame';
import { HouseTaskMgr } from '../../src/game/House/HouseTaskMgr';
import { HouseUI } from '../../src/game/House/HouseUI';
import { MapControl } from '../../src/game/House/MapControl';
import { PersonControl } from '../../src/game/House/PersonControl';
import { Room1Mgr } from '../../src/game/House/Room1Mgr';
import { drag, tap } from '../press';

function step(seconds: number) {
  for (let i = 0; i < Math.round(seconds * 20); i++) director.step(0.05);
}

/** A map four views wide, with a room at each end. */
function openHouse() {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const log: string[] = [];
  const room = (name: string, x: number) => {
    const view = component(CheckRenderItem, {
      onEnterRenderEvents: [() => log.push(`${name} comes`)],
      onExitRenderEvents: [() => log.push(`${name} goes`)],
    });
    return node(name, { x, width: 300, height: 300 }, view, node('New Label'));
  };
  const rooms = [room('left', -650), room('right', 650)];
  const map = node('map', { width: 1600, height: 800 }, ...rooms);
  const control = component(MapControl, { map });
  const game = node(
    'game',
    { width: 400, height: 400 },
    component(HouseGame, { allRoomMgr: rooms }),
    component(HouseTaskMgr, { mapCon: control }),
    node('mapContainer', { width: 400, height: 400 }, control, map),
  );
  const ui = component(HouseUI, { gameNode: game });
  director.run(node('scene', {}, ui, game));
  step(0.05);
  return { control, log, map, ui };
}

test('the map glides to a room as far as its edge allows, and rooms learn on the way that they are seen', () => {
  const { control, log, map, ui } = openHouse();
  ui.LocationBtnClick('1');
  step(0.4);
  expect(log).toEqual(['left comes']);
  drag({ x: 0, y: 0 }, { x: -100, y: 0 });
  step(0.2);
  expect([map.scale, map.x, control.locked]).toEqual([1, 600, false]);
  ui.LocationBtnClick('2');
  step(0.6);
  expect([map.x, log]).toEqual([-600, ['left comes', 'left goes', 'right comes']]);
});

test('fingers and the wheel tap, pan and zoom a map that always covers its frame', () => {
  const { control, map } = openHouse();
  const taps = vi.fn();
  control.singleTouchCb = taps;
  tap(map);
  drag({ x: 0, y: 0 }, { x: 50, y: 20 });
  expect([taps.mock.calls, map.x, map.y]).toEqual([[[{ x: 0, y: 0 }]], 50, 20]);
  drag({ x: 0, y: 0 }, { x: 0, y: 500 });
  expect(map.y).toBe(20);
  const spread = (x: number) => [
    { id: 0, x: -x, y: 0 },
    { id: 1, x, y: 0 },
  ];
  touches.start(spread(50));
  touches.move(spread(60));
  const before = map.scale;
  touches.move(spread(90));
  expect(map.scale / before).toBeCloseTo(1.5);
  touches.move(spread(190));
  expect(map.scale).toBe(3);
  touches.end(spread(190));
  touches.wheel({ x: 0, y: 0 }, 0, -10000);
  expect([map.scale, taps.mock.calls.length]).toEqual([1, 1]);
  control.dealScalePos({ x: 5000, y: -5000 }, map);
  expect([map.x, map.y]).toEqual([600, -200]);
});

test.each([
  [350, ['high', 'person', 'middle', 'low']],
  [250, ['high', 'middle', 'person', 'low']],
  [50, ['person', 'high', 'middle', 'low']],
])('a person at the height %d stands among the furniture', (y, expected) => {
  const furniture = Object.entries({ low: 100, high: 300, middle: 200 }).map(([name, y]) => node(name, { y }));
  const control = new PersonControl();
  const room: Node = node('room', {}, component(Room1Mgr, { refreshNodes: furniture }), ...furniture);
  room.add(node('person', {}, control));
  director.run(room);
  step(0.05);
  control.SetPosition({ x: 0, y });
  expect(room.children.map(({ name }) => name)).toEqual(expected);
});

test('each person plays the own clips one after the other', () => {
  const clip = (x: number) => ({ duration: 0.2, nodes: { '': { x: [[0, x]] as [number, number][] } } });
  const persons = ['npc', 'npc1'].map((npcName) => {
    const clips = { [`${npcName}2`]: clip(2), [`${npcName}5`]: clip(5) };
    return node(npcName, {}, component(PersonControl, { npcName }), component(Animation, { clips }));
  });
  const npcCons = persons.map((person) => person.getComponent(PersonControl)!);
  director.run(node('scene', {}, component(HouseTaskMgr, { npcCons }), ...persons));
  step(0.05);
  events.emit('onPlayNpcAnim', 'npc1', [2, 5]);
  events.emit('onPlayNpcAnim', 'somebody', [2]);
  const places = [0.1, 0.2, 0.5].map((seconds) => {
    step(seconds);
    return persons.map(({ x }) => x);
  });
  expect(places).toEqual([
    [0, 2],
    [0, 5],
    [0, 5],
  ]);
});
