import { expect, test, vi } from 'vitest';
import { chosenPicture, type Home } from '../../art/room/home';
import type { Plan, RoomSprite } from '../../art/room/layout';
import { director, node } from '../../src/engine';
import { lyingShape } from '../../src/engine/shapes';
import { cameraFor, FIGURE } from '../../src/game/chapter/ChapterDef';
import { ShowProp } from '../../src/game/chapter/ShowProp';
import { story1 } from '../../src/game/story1/def';
import { story2 } from '../../src/game/story2/def';
import { story3 } from '../../src/game/story3/def';
import { story4 } from '../../src/game/story4/def';
import { story5 } from '../../src/game/story5/def';
import { story6 } from '../../src/game/story6/def';
import { story7 } from '../../src/game/story7/def';
import { CHAPTERS } from '../../tables/chapterNumbers';

test.each(CHAPTERS)('chapter %i: the home shows only drawn pictures, before and in every style', async (n) => {
  const { home }: { home: Home } = await import(`../../art/story${n}/room.ts`);
  const { bundle } = await import('../../art/chapter');
  const drawn = new Set([...home.pictures, ...bundle.pictures].map(({ name }) => name));
  const missing = new Set<string>();
  const check = (sprites: readonly RoomSprite[], group = '') => {
    for (const sprite of sprites) {
      const styles = [1, 2, 3].map((style) => chosenPicture(home, sprite, () => style, group || sprite.name));
      for (const name of [sprite.picture ?? '', ...styles]) if (name && !drawn.has(name)) missing.add(name);
      check(sprite.children ?? [], group || sprite.name);
    }
  };
  check(home.sprites);
  expect([...missing]).toEqual([]);
});

test.each(CHAPTERS)('chapter %i: the camera goes to whatever a task changes', async (n) => {
  const { PLAN }: { PLAN: Plan } = await import(`../../art/story${n}/roomLayout.ts`);
  expect(PLAN.sights.map(({ task }) => `${task}`)).toEqual(Object.keys(PLAN.pieces));
});

test.each([1, 2, 3, 4, 5])('chapter %i: the tiles of its floors and ceilings leave no gap', async (n) => {
  const { home }: { home: Home } = await import(`../../art/story${n}/room.ts`);
  const sizes = new Map(home.pictures.map(({ name, view }) => [name, { width: view[2], height: view[3] }]));
  /** Corners: back left, back right, front left, front right. */
  const tiles: { down: number; column: number; growth: number; corners: [x: number, y: number][] }[] = [];
  const collect = (sprites: readonly RoomSprite[], above = 0) => {
    for (const { x, y: own, scale = 1, scaleY = scale, lying, picture, options, children = [] } of sprites) {
      const y = above + own;
      collect(children, y);
      if (!lying) continue;
      const size = sizes.get(picture ?? options!.replace('#', '1'))!;
      const { positions } = lyingShape(size, lying);
      const corners = [0, 8, 40, 48].map((i): [number, number] => [
        x + scale * (positions[i] - size.width / 2),
        y - scaleY * (positions[i + 1] - size.height / 2),
      ]);
      // A ceiling comes towards us upwards.
      tiles.push({ down: -y * Math.sign(scaleY), column: lying.column, growth: lying.growth, corners });
    }
  };
  collect(home.sprites);
  expect(tiles.length).toBeGreaterThan(40);
  const apart = ([x1, y1]: [number, number], [x2, y2]: [number, number]) => Math.hypot(x1 - x2, y1 - y2);
  for (const { down, column, growth, corners } of tiles) {
    const floor = tiles.filter((tile) => tile.growth === growth);
    const right = floor.find((tile) => tile.down === down && tile.column === column + 1);
    const inFront = floor
      .filter((tile) => tile.column === column && tile.down > down)
      .sort((a, b) => a.down - b.down)[0];
    if (right) expect(apart(corners[3], right.corners[2])).toBeLessThan(4);
    if (inFront) expect(apart(corners[2], inFront.corners[0])).toBeLessThan(4);
  }
});

test.each(CHAPTERS)('chapter %i: the set of the final show is drawn, and comes to where it belongs', async (n) => {
  const { SHOWS } = await import('../../src/scenes/chapter/showSets');
  const { showSet } = await import('../../src/scenes/chapter/showSet');
  const { showPictures } = await import('../../art/show');
  const { bits } = await import('../../art/ui/effects');
  const drawn = [...showPictures(n).map(({ name }) => name), ...Object.keys(bits).map((name) => `bit_${name}`)];
  const { ground, lights, props, air } = SHOWS[n];
  const shown = [ground, lights.picture, ...props.flatMap(({ picture, becomes = ground }) => [picture, becomes])];
  const wanted = new Set([...shown, ...air.flatMap(({ effect }) => effect.pictures)]);
  expect([...wanted].filter((name) => ![...drawn, 'show_beam'].includes(name))).toEqual([]);

  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { back, front } = showSet(n);
  director.run(node('scene', {}, back, front));
  const things = [...back.walk(), ...front.walk()];
  for (const thing of things) thing.getComponent(ShowProp)?.wake();
  for (let time = 0; time < 2.4; time += 0.1) director.step(0.1);
  const places = (list: { x: number; y: number; scaleX?: number; scale?: number }[]) =>
    list.map(({ x, y, scale = 1, scaleX = scale }) => [x, y, scaleX].map((value) => Math.round(value * 100))).sort();
  // What swings is on its way again.
  const still = props.filter(({ sways }) => !sways);
  const stand = things.filter((thing) => thing.name === 'prop' && !thing.getComponent(ShowProp)!.sways);
  expect(places(stand)).toEqual(places(still));
  expect(back.find('dusk')!.opacity).toBe(0);
});

test.each([
  ['phone', 750, 1334],
  ['tall phone', 750, 1667],
  ['tablet', 1000, 1334],
])('on a %s every part of an outfit is chosen with her head in the picture', (_, width, height) => {
  const [hair, soles, button] = [560, -440, 370];
  const whole = cameraFor(FIGURE, { width, height });
  expect(whole.y + soles * whole.scale).toBeGreaterThan(button - height / 2);
  for (const { closeUps } of [story1, story2, story3, story4, story5, story6, story7])
    for (const [task, closeUp] of Object.entries(closeUps)) {
      const { y, scale } = cameraFor(closeUp, { width, height });
      expect(y + hair * scale, task).toBeLessThan(height / 2);
    }
});
