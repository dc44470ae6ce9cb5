import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, shot, TABLET, wealthy } from './page';

/** One pixel for each unit of the design. */
const PHONE = { width: 750, height: 1334, deviceScaleFactor: 1 };
const SHAPES = { phone: PHONE, tablet: TABLET };

let browser: Awaited<ReturnType<typeof openBrowser>>;

beforeAll(async () => {
  browser = await openBrowser('source');
});

afterAll(() => browser.close());

test("a letter friend's photo shows the player's look, also after a reload", async () => {
  const { page, errors } = await browser.open(PHONE, '?platform=Dev', wealthy);
  const run = (call: string) => page.evaluate(`import('/tests/browser/friends.ts').then((friends) => friends.${call})`);
  const photo = () => page.evaluate(() => localStorage.getItem('PictureFriend7'));
  const photos = new Set<string | null>();
  await run('enter()');
  for (const option of [1, 2]) {
    await run('open(7)');
    await run(`choose([${option}, ${option}, ${option}, ${option}])`);
    await run('confirm()');
    photos.add(await photo());
  }
  await page.reload();
  await run('enter()');
  expect([await run('write(7)'), photos.size, photos.has(await photo()), errors]).toEqual([true, 2, true, []]);
  await run('draw()');
  await shot(page, 'friend-photo');
});

test('every page opens without an error and takes its picture on a phone and on a tablet', async () => {
  const { page, errors } = await browser.open(PHONE, 'art/start/manifest.json');
  await page.evaluate((texts) => {
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
  }, wealthy);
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
});

test('who was made over before the album kept portraits has hers taken at the next visit', async () => {
  const { page, errors } = await browser.open(PHONE, '?platform=Dev', wealthy);
  const run = (call: string) => page.evaluate(`import('/tests/browser/story.ts').then((story) => story.${call})`);
  await run('enter()');
  const portrait = () => page.evaluate(() => localStorage.getItem('PicturePerson1'));
  expect(await portrait()).toBeNull();
  await run('comeBack(1)');
  expect(await portrait()).toContain('data:image/webp');
  expect(errors).toEqual([]);
});

test('the task list shows her as she is by now, also in the merge game', async () => {
  const { page, errors } = await browser.open(PHONE, '?platform=Dev', wealthy);
  const run = (call: string) => page.evaluate(`import('/tests/browser/story.ts').then((story) => story.${call})`);
  await run('enter()');
  const faces = new Set<unknown>();
  for (const done of [10, 50]) {
    await run(`comeTo(1, ${done})`);
    faces.add(await run('faceInMergeGame()'));
    await run('draw()');
    await shot(page, `task-list-face-${done}`);
  }
  expect([faces.size, faces.has(null), errors]).toEqual([2, false, []]);
});
