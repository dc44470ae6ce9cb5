import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { newState, startSdkServer } from '../sdkServer';
import { openBrowser, PHONE, shot } from './page';

let browser: Awaited<ReturnType<typeof openBrowser>>;
let server: Awaited<ReturnType<typeof startSdkServer>>;

beforeAll(async () => {
  server = await startSdkServer(newState({ treatments: { statistics: ['error', 'ok'] } }));
  browser = await openBrowser('source');
});

afterAll(async () => {
  await browser.close();
  await server.close();
});

type Place = { x: number; y: number };

/** Where the SDK's interstitial is closed, and a corner of the screen. */
const advertCross = { x: 337, y: 184 };
const corner = { x: 365, y: 12 };

const progress = {
  data_showOpen: '1',
  PersonName: '奥莉',
  FinishStoryTask1: '[1]',
  GameInit: '1',
  Story1Init: '1',
  CombieGame_data: '{"startCount":2,"ex":3}',
  GoldNum: '50',
  // The developer has switched on that loaded files are recorded.
  KXResLogTracer_record_1: '{"bEnabled":true}',
};

test("the game runs through the publisher's SDK when it is asked to", async () => {
  const query = `index.html?host=kxsdk&services=${server.port}`;
  const { page, errors } = await browser.open(PHONE, query, progress);
  const run = <T>(call: string) =>
    page.evaluate(`import('/tests/browser/sdk.ts').then((game) => game.${call})`) as Promise<T>;
  const tap = ({ x, y }: Place) => page.touchscreen.tap(x, y);
  const press = async (name: string) => tap(await run<Place>(`placeOf('${name}')`));
  const look = async (name: string) => {
    await run('draw()');
    await shot(page, `sdk-${name}`);
  };
  const stored = (key: string) => page.evaluate((key) => localStorage.getItem(key), key);

  // The channel has no copy of the progress yet.
  await run('enter()');
  expect(await stored('GoldNum')).toBe('50');

  await run("show('ADGoldPage')");
  await press('ADBtn');
  await run("wait('advert')");
  await look('video');
  await run("wait('advert', false)");
  await run('pass(1)');
  expect(await stored('GoldNum')).toBe('150');

  await run("show('giftCode')");
  await press('inputBox');
  await page.keyboard.type('PARTY');
  await press('yesBtn');
  await run("wait('+100')");
  await look('gift');

  await run('interstitial()');
  await run("wait('安装')");
  await run('pass(0.5)');
  await look('interstitial');
  await tap(advertCross);
  await run("wait('安装', false)");

  for (let taps = 0; taps < 8; taps++) await tap(corner);
  const download = page.waitForEvent('download');
  await press('下载日志');
  const { res_log } = JSON.parse(readFileSync(await (await download).path(), 'utf8'));
  // Also what the page asked for before the SDK was there, and a picture from elsewhere.
  for (const file of ['tables.json', 'art/story1/manifest.json', 'fonts/700.woff2', 'sample/advert.png'])
    expect(res_log.filter((path: string) => path.endsWith(file))).toHaveLength(1);
  await press('好的');
  await press('生效cop');
  await run('pass(0.5)');
  await look('panel');
  await press('关闭');
  await run("wait('生效cop', false)");

  // The first rows came in vain and were sent again.
  const rows = () => server.state.rows.map(({ typeid, updata }) => [typeid, ...updata.slice(3)].join());
  const count = (part: string) => rows().filter((row) => row.includes(part)).length;
  await expect.poll(() => count('61-12,50078,2')).toBe(1);
  expect([count('gameStart'), count('61-8,100,')]).toEqual([1, 1]);
  expect(errors.filter((error) => !error.includes('500'))).toEqual([]);

  // The device loses its progress, and the channel gives it back.
  await page.goto(`${browser.address}tables.json`);
  await page.evaluate(() => {
    localStorage.removeItem('progressTime');
    Object.assign(localStorage, { GoldNum: '1', FinishStoryTask1: '[]' });
  });
  await page.goto(browser.address + query);
  await run('enter()');
  expect([await stored('GoldNum'), await stored('FinishStoryTask1')]).toEqual(['150', '[1]']);

  // What is played without the SDK is newer than the channel's copy.
  await page.goto(`${browser.address}index.html`);
  await expect.poll(() => stored('cloudStorage_key')).toBeNull();
});
