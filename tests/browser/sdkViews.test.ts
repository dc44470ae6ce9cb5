import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, PHONE, shot } from './page';

let browser: Awaited<ReturnType<typeof openBrowser>>;
let page: Page;
let errors: string[];

beforeAll(async () => {
  browser = await openBrowser('source');
  ({ page, errors } = await browser.open(PHONE, 'tests/browser/sdkViews.html'));
  await page.waitForSelector('[data-ready]', { state: 'attached' });
});

afterAll(() => browser.close());

/** Presses the node with this text, wherever it stands. */
async function press(text: string) {
  const { x, y } = await page.evaluate<{ x: number; y: number }>(`pageOf(${JSON.stringify(text)})`);
  await page.touchscreen.tap(x, y);
}

test('the panel opens by taps in a corner, scrolls, takes typed text and opens its dialogs', async () => {
  for (let i = 0; i < 8; i++) await page.touchscreen.tap(PHONE.width - 20, 40);
  await press('<<输入框>>');
  await page.keyboard.insertText('101');
  await press('切换开关');
  expect(await page.evaluate(`checker.getItemText('inputCopTemplate')`)).toBe('101');
  await shot(page, 'sdk-panel');

  const place = () => page.evaluate<{ y: number }>(`pageOf('策略选择')`);
  const before = await place();
  await page.mouse.move(180, 500);
  await page.mouse.down();
  await page.mouse.move(180, 380, { steps: 8 });
  await page.mouse.up();
  expect((await place()).y).toBeLessThan(before.y - 80);

  await page.evaluate(`checker.closePanel(); checker.alertPrompt('title', 'content', 'close')`);
  await shot(page, 'sdk-prompt');
  await press('close');
  expect(await page.evaluate(`pageOf('close')`)).toBeUndefined();
  expect(errors.filter((error) => !error.includes('requestServerCop'))).toEqual([]);
});

test("the readme's start works in a page beside the library", async () => {
  const [, body] = /```html\n(.*?)```/s.exec(readFileSync('lib/kxsdk/README.md', 'utf8'))!;
  const start = await page.context().newPage();
  const address = `${browser.address}lib/start.html`;
  await start.route(address, (route) => route.fulfill({ body, contentType: 'text/html' }));
  await start.goto(address);
  const said = async () => (await start.textContent('#said'))!.match(/\/c\/\w+/g);
  await expect.poll(said).toEqual(['/c/channelInfoResult', '/c/shareResult']);
});
