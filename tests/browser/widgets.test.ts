import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, PHONE, shot } from './page';

let browser: Awaited<ReturnType<typeof openBrowser>>;
let page: Page;
let errors: string[];

beforeAll(async () => {
  browser = await openBrowser('source');
  ({ page, errors } = await browser.open(PHONE, 'tests/browser/widgets.html'));
  await page.waitForSelector('[data-ready]', { state: 'attached' });
});

afterAll(() => browser.close());

/** The page's point over a point of the scene. */
const at = (x: number, y: number): [number, number] => [PHONE.width / 2 + x / 2, PHONE.height / 2 - y / 2];

/** What the page has noted since the last look. */
const happened = () => page.evaluate<string[]>('log.splice(0)');

async function drag(...points: [number, number][]) {
  await page.mouse.move(...points[0]);
  await page.mouse.down();
  for (const point of points.slice(1)) {
    await page.mouse.move(...point, { steps: 5 });
    await page.waitForTimeout(60);
  }
  await page.mouse.up();
}

test('mouse and finger press buttons and pull lists; the sound of a button is made and ends', async () => {
  await page.mouse.click(...at(-240, 400));
  await page.touchscreen.tap(...at(-240, 400));
  await page.mouse.click(...at(240, 400));
  expect(await happened()).toEqual(['click one', 'click one']);
  await drag(at(-180, -60), at(-180, 100));
  expect(await happened()).toEqual([]);
  await page.mouse.click(...at(0, 260));
  expect(await happened()).toEqual(['tab b']);
  await page.waitForFunction('sounds.length');
});

test('a tap opens the browser field, and a button pressed next finds the whole text', async () => {
  await page.touchscreen.tap(...at(170, 60));
  await page.keyboard.press('Control+A');
  await page.keyboard.insertText('小明同学abcdef');
  await shot(page, 'widgets-typing');
  await page.touchscreen.tap(...at(-240, 400));
  expect(await happened()).toEqual(['typed 小明同学ab', 'click one']);
});

test('letters of which a word is still being composed may be more than the field takes', async () => {
  // Safari before 16.4 doesn't know it.
  await page.evaluate(() => Reflect.deleteProperty(InputEvent.prototype, 'isComposing'));
  const keyboard = await page.context().newCDPSession(page);
  await page.touchscreen.tap(...at(170, 60));
  await page.keyboard.press('Control+A');
  const letters = 'xiaoming';
  for (let end = 1; end <= letters.length; end++)
    await keyboard.send('Input.imeSetComposition', {
      text: letters.slice(0, end),
      selectionStart: end,
      selectionEnd: end,
    });
  expect(await page.inputValue('input')).toBe(letters);
  await page.keyboard.insertText('小明');
  await page.touchscreen.tap(...at(-240, 400));
  expect(await happened()).toEqual(['typed 小明', 'click one']);
});

test('the Enter that confirms a word leaves the field open, the next one closes it', async () => {
  const keyboard = await page.context().newCDPSession(page);
  const pressEnter = (code: number) =>
    keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode: code });
  await page.touchscreen.tap(...at(170, 60));
  await page.keyboard.press('Control+A');
  await keyboard.send('Input.imeSetComposition', { text: 'xiaoming', selectionStart: 8, selectionEnd: 8 });
  await page.keyboard.insertText('小明');
  // In Safari the word has ended when the key arrives.
  await pressEnter(229);
  expect(await happened()).toEqual([]);
  await pressEnter(13);
  expect(await happened()).toEqual(['typed 小明']);
});

test('the game fits a phone that was turned while something was typed', async () => {
  const shownHeight = () => page.evaluate(() => document.querySelector('canvas')!.getBoundingClientRect().height);
  await page.touchscreen.tap(...at(170, 60));
  await page.setViewportSize({ width: PHONE.height, height: PHONE.width });
  await page.touchscreen.tap(5, 5);
  await expect.poll(shownHeight).toBeCloseTo(PHONE.width);
  await page.setViewportSize(PHONE);
  await expect.poll(shownHeight).toBeCloseTo(PHONE.height);
  await happened();
});

test('a tool dropped outside the window is released', async () => {
  await drag(at(60, -120), at(220, -120), [-60, 300]);
  expect(await happened()).toEqual(['tool contact', 'tool released']);
});

test('a dim lets only its holes be touched', async () => {
  await page.mouse.click(...at(0, 400));
  await page.waitForTimeout(300);
  await shot(page, 'widgets-dim');
  await page.mouse.click(...at(0, 260));
  await page.mouse.click(...at(-240, 400));
  expect(await happened()).toEqual(['click one']);
  expect(errors).toEqual([]);
});

test('a page that outlives its scene is no part of what is still seen of that', async () => {
  expect(await page.evaluate('lastSight()')).toEqual([0, 255, 0, 255]);
});

test('all that was seen comes back after the phone took the GPU away', async () => {
  const { page } = await browser.open(PHONE, 'tests/browser/widgets.html');
  await page.waitForSelector('[data-ready]', { state: 'attached' });
  await page.evaluate('showNumbers()');
  await page.waitForTimeout(500);
  const before = await shot(page, 'gpu-before');
  await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const gpu = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const lost = new Promise((resolve) => canvas.addEventListener('webglcontextlost', resolve));
    gpu.loseContext();
    await lost;
    const restored = new Promise((resolve) => canvas.addEventListener('webglcontextrestored', resolve));
    setTimeout(() => gpu.restoreContext(), 200);
    await restored;
  });
  await page.waitForTimeout(1000);
  expect((await shot(page, 'gpu-after')).equals(before)).toBe(true);
});
