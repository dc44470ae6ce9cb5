import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, PHONE, shot, TABLET } from './page';

let browser: Awaited<ReturnType<typeof openBrowser>>;

beforeAll(async () => {
  browser = await openBrowser('source');
});

afterAll(() => browser.close());

/** A player in the middle of the first chapter. */
const player = {
  data_showOpen: '1',
  PersonName: '奥莉',
  FinishStoryTask1: '[1,2,3,4,5,6,7,8]',
  GameInit: '1',
  Story1Init: '1',
  isShowDiamondTip: '1',
  isFirstRotBtn: '1',
};

/** Each level is played on another screen. */
const screens = [PHONE, { width: 320, height: 568 }, TABLET, { width: 390, height: 844 }];

type Place = { x: number; y: number };

test("a player clears the day's four levels by touch", async () => {
  const { page, errors } = await browser.open(PHONE, 'index.html?platform=Dev', player);
  const run = <T>(call: string) =>
    page.evaluate(`import('/tests/browser/tiles.ts').then((tiles) => tiles.${call})`) as Promise<T>;
  const touch = ({ x, y }: Place) => page.touchscreen.tap(x, y);
  const press = async (name: string) => touch(await run<Place>(`placeOf('${name}')`));
  const look = async (name: string) => {
    await run('draw()');
    await shot(page, `tiles-${name}`);
  };

  await run('enter()');
  await run('pass(2)');
  errors.length = 0;
  await press('catBtn');
  await run('pass(2)');
  await press('beginBtn');
  for (const [index, { width, height }] of screens.entries()) {
    await run('arrive()');
    await page.setViewportSize({ width, height });
    await look(`${index + 1}-begin`);
    const state = () => run<{ level: number; left: number; way?: Place }>('state()');
    const { level, ...begun } = await state();
    let { left, way } = begun;
    expect(level).toBe(index + 1);
    const half = left / 2;
    for (let touches = 0; left || !way; touches++) {
      expect(touches, `touches on level ${level}`).toBeLessThan(1000);
      const tile = await run<Place | undefined>('next()');
      if (tile ?? way) await touch((tile ?? way)!);
      await run(tile ? 'pass(0.3)' : 'arrive()');
      const before = left;
      ({ left, way } = await state());
      if (before > half && left <= half) await look(`${level}-half`);
    }
    await look(`${level}-won`);
    await touch(way);
  }
  await run('pass(2)');
  await look('done');
  const stored = await page.evaluate(() => ({ ...localStorage }) as Record<string, string>);
  expect([stored.BlockLevel, stored.GoldNum, stored.DiamondNum]).toEqual(['4', '30', '48']);
  expect(JSON.parse(stored.CombieGame_data).startCount).toBe(3 + 15);
  expect(errors).toEqual([]);
});
