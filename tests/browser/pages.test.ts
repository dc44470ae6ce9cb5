import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, shot, TABLET } from './page';

/** One pixel for each unit of the design. */
const PHONE = { width: 750, height: 1334, deviceScaleFactor: 1 };
const SHAPES = { phone: PHONE, tablet: TABLET };

let browser: Awaited<ReturnType<typeof openBrowser>>;

beforeAll(async () => {
  browser = await openBrowser('source');
});

afterAll(() => browser.close());

/** A player with a long name and much of everything, in the middle of chapter 1. */
const player = {
  data_showOpen: '1',
  PersonName: '亚历山德拉姐',
  GoldNum: '88888',
  DiamondNum: '12345',
  FinishStoryTask1: JSON.stringify(Array.from({ length: 30 }, (_, i) => i + 1)),
  GameInit: '1',
  Story1Init: '1',
  isShowDiamondTip: '1',
  isFirstRotBtn: '1',
  CombieGame_data: '{"level":18,"startCount":123,"energyCount":999}',
};

test('every page opens without an error and takes its picture on a phone and on a tablet', async () => {
  const { page, errors } = await browser.open(PHONE, 'art/start/manifest.json');
  await page.evaluate((texts) => {
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
  }, player);
  await page.goto(`${browser.address}?platform=Dev`, { waitUntil: 'commit' });
  const run = (call: string) => page.evaluate(`import('/tests/browser/pages.ts').then((pages) => pages.${call})`);
  const names = (await run('enter()')) as string[];
  errors.length = 0;
  for (const name of names) {
    await run(`show('${name}')`);
    for (const [shape, size] of Object.entries(SHAPES)) {
      await page.setViewportSize(size);
      await run('draw()');
      await shot(page, `page-${name}-${shape}`);
    }
    expect(errors, name).toEqual([]);
  }
}, 300_000);
