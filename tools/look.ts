// node --import tsx tools/look.ts [width height density]: draws what the engine can draw into .cache/look.png.
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { findChromium } from '../tests/browser/page';

const [width = 390, height = 844, density = 3] = process.argv.slice(2).map(Number);
const server = await createServer({ server: { port: 5391 }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});
const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: density });
page.on('console', (message) => console.log(message.text()));
page.on('pageerror', (error) => console.log(error));
await page.goto('http://localhost:5391/tests/bench/look.html');
await page.waitForSelector('[data-ready]', { state: 'attached', timeout: 30_000 }).catch((e) => console.log(String(e)));
mkdirSync('.cache', { recursive: true });
await page.screenshot({ path: '.cache/look.png' });
await browser.close();
await server.close();
