// npm run bench: measures the engine beside bare PixiJS, and the start of the built game.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from 'playwright-core';
import { build, createServer, preview } from 'vite';
import type { BenchResult } from '../tests/bench/bench';
import type { ChapterResult } from '../tests/bench/chapter';
import type { BoardResult } from '../tests/bench/mergeBoard';
import { findChromium } from '../tests/browser/page';

interface Row {
  name: string;
  value: number;
  limit: number;
  unit: string;
  note?: string;
}

/** What the built page loads before its first scene shows. */
async function start(browser: Browser): Promise<Row> {
  await build({ logLevel: 'error' });
  const server = await preview({ preview: { port: 5393 } });
  const address = server.resolvedUrls!.local[0];
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 3 });
  await page.goto(address);
  const isShown = () => performance.getEntriesByName('scene').length > 0;
  await page.waitForFunction(isShown, undefined, { timeout: 30_000 });
  const { time, files } = await page.evaluate(() => {
    const [scene] = performance.getEntriesByName('scene');
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const before = loaded.filter(({ responseEnd }) => responseEnd <= scene.startTime);
    return { time: scene.startTime, files: ['/index.html', ...before.map(({ name }) => new URL(name).pathname)] };
  });
  await server.close();
  const sizes = files.map((file) => gzipSync(readFileSync(`dist${file}`)).length);
  const bytes = sizes.reduce((sum, size) => sum + size, 0);
  const note = `${files.length} files, ${Math.round(time)} ms`;
  return { name: 'loaded before the first scene shows', value: bytes / 2 ** 20, limit: 1.5, unit: 'MB', note };
}

/** Opens a page that measures, and takes what it has found. */
async function measure<Result>(browser: Browser, file: string, name: string): Promise<Result> {
  // A page that is cut off from others gets the browser's fine clock.
  const headers = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };
  const server = await createServer({ server: { port: 5392, headers, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  // Small, because software draws the pixels here, while only the script is measured.
  const page = await browser.newPage({ viewport: { width: 75, height: 133 } });
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${server.resolvedUrls!.local[0]}tests/bench/${file}`);
  await page.waitForFunction((key) => key in globalThis, name, { timeout: 180_000 });
  const result = await page.evaluate((key) => (globalThis as unknown as Record<string, Result>)[key], name);
  await page.close();
  await server.close();
  return result;
}

async function engine(browser: Browser): Promise<Row[]> {
  const { frame, swaps, clone } = await measure<BenchResult>(browser, 'bench.html', 'result');
  const both = `${frame.ours.toFixed(2)} ms, bare PixiJS ${frame.bare.toFixed(2)} ms`;
  return [
    { name: 'frame of 600 sprites, 10 tweens', value: frame.ours / frame.bare, limit: 1.3, unit: 'x', note: both },
    { name: '1,200 slot swaps', value: swaps, limit: 5, unit: 'ms' },
    { name: 'copy of a room and a person', value: clone, limit: 10, unit: 'ms' },
  ];
}

const besideBare = (name: string, { ours, bare }: BoardResult): Row => ({
  name: `frame of ${name}`,
  value: ours / bare,
  limit: 1.3,
  unit: 'x',
  note: `${ours.toFixed(2)} ms, bare PixiJS ${bare.toFixed(2)} ms`,
});

async function mergeBoard(browser: Browser): Promise<Row> {
  return besideBare('the busy merge board', await measure<BoardResult>(browser, 'mergeBoard.html', 'boardResult'));
}

async function chapter(browser: Browser): Promise<Row[]> {
  const views = await measure<ChapterResult>(browser, 'chapter.html', 'chapterResult');
  return Object.entries(views).map(([view, times]) => besideBare(`the chapter's ${view}`, times));
}

const browser = await chromium.launch({ executablePath: findChromium() });
const rows = [...(await engine(browser)), await mergeBoard(browser), ...(await chapter(browser)), await start(browser)];
await browser.close();
const isWithin = ({ value, limit }: Row) => value <= limit;
for (const row of rows) {
  const { name, value, limit, unit, note = '' } = row;
  const measured = `${value.toFixed(2)} ${unit}`.padStart(9);
  console.log(`${isWithin(row) ? 'ok  ' : 'OVER'} ${name.padEnd(38)}${measured}  (at most ${limit} ${unit})  ${note}`);
}
console.log(`bench: ${rows.filter(isWithin).length} of ${rows.length} within target`);
