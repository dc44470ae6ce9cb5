import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { BROWSER_FLAGS, findChromium, PHONE } from './page';

/** Opens the game from its sources, for a look at work in progress. `query` is such as "?platform=Dev". */
export async function openDev(device = PHONE, query = '') {
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium(), args: BROWSER_FLAGS });
  const { width, height, deviceScaleFactor } = device;
  const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor, hasTouch: true });
  const page = await context.newPage();
  page.on('pageerror', (error) => console.log('page error:', error.message));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) console.log(`page ${message.type()}:`, message.text());
  });
  // Drawing is slow work for a machine without a graphics card, and often there are several at it.
  await page.addInitScript(() => {
    const next = requestAnimationFrame;
    globalThis.requestAnimationFrame = (frame) => Number(setTimeout(() => next(frame), 70));
  });
  await page.goto(server.resolvedUrls!.local[0] + query);
  return {
    page,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
