import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, PHONE, shot } from './page';

let browser: Awaited<ReturnType<typeof openBrowser>>;

beforeAll(async () => {
  browser = await openBrowser('source');
});

afterAll(() => browser.close());

/** A player who has spent her first three stars on the first task. */
const player = {
  data_showOpen: '1',
  PersonName: '奥莉',
  FinishStoryTask1: '[1]',
  GameInit: '1',
  Story1Init: '1',
  CombieGame_data: '{"startCount":0,"ex":9}',
};

type Place = { x: number; y: number };

/** A finger on the page, as the browser reports it to the game. */
async function touch(page: Page, [from, to]: Place[]) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  if (to) await page.mouse.move(to.x, to.y, { steps: 8 });
  await page.mouse.up();
}

test('a new player goes from the first merge to the third level', async () => {
  const { page, errors } = await browser.open(PHONE, 'index.html?platform=Dev');
  await page.evaluate((texts) => Object.assign(localStorage, texts), player);
  await page.reload();
  const run = <T>(call: string) =>
    page.evaluate(`import('/tests/browser/merge.ts').then((merge) => merge.${call})`) as Promise<T>;
  const state = () => run<{ level: number; guide: number; stars: number; tasks: number }>('state()');
  const press = async (name: string) => touch(page, [await run<Place>(`placeOf('${name}')`)]);
  const look = async (name: string) => {
    await run('draw()');
    await shot(page, `merge-${name}`);
  };
  /** Does what the guide's finger shows, until that has led so far. */
  const follow = async (step: number) => {
    for (let touches = 0; (await state()).guide < step; touches++) {
      expect(touches, `the guide's step ${(await state()).guide}`).toBeLessThan(12);
      const places = await run<Place[]>('guided()');
      if (places.length) {
        await look(`guide${(await state()).guide}-${touches}`);
        await touch(page, places);
      }
      await run('pass(2)');
    }
  };

  await run('enter()');
  errors.length = 0;
  // Before its first frame a scene takes no touches.
  await run('pass(0.1)');
  await press('gameBtn');
  await run("arrive('combieGame')");
  await follow(5);
  await look('tasks');
  expect(await state()).toMatchObject({ guide: 5, stars: 1 });

  // The task that was chosen there is paid in its chapter.
  await touch(page, await run<Place[]>('guided()'));
  await run("arrive('story1')");
  await look('payment');
  await press('beginBtn');
  await run('pass(5)');
  expect(await state()).toMatchObject({ stars: 0, tasks: 2 });

  // Now she needs more, and has reached the second level.
  await run("enterScene('combieGame')");
  await follow(7);
  await look('award');
  await run('earn(10)');
  await look('earned');
  const { stars } = await state();
  for (let task = 3; task <= 12; task++) await run('payTask()');
  expect(await state()).toMatchObject({ stars: stars - 10, tasks: 12 });

  await run("enterScene('combieGame')");
  await press('exNode');
  await run('pass(2)');
  await look('level3');
  await press('upgradeBtn');
  await run('pass(3)');
  expect((await state()).level).toBe(3);
  expect(errors).toEqual([]);
});
