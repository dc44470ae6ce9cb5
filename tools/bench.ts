// npm run bench [-- CHAPTER]: measures the engine beside bare PixiJS, and the start of the built game. With a chapter it
// measures that one's scene alone; otherwise chapter 1's is among the rest.
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, preview } from 'vite';
import type { BenchResult } from '../tests/bench/bench';
import type { ChapterResult } from '../tests/bench/chapter';
import type { Steps } from '../tests/bench/memory';
import type { BoardResult } from '../tests/bench/mergeBoard';
import { findChromium, PHONE } from '../tests/browser/page';
import { progress } from './progress';

interface Row {
  name: string;
  value: number;
  limit: number;
  unit: string;
  note?: string;
}

/** A phone's network and processor. */
const MEGABIT = 1e6 / 8;
const NETWORK = { offline: false, latency: 40, downloadThroughput: 10 * MEGABIT, uploadThroughput: 10 * MEGABIT };
const CPU_SLOWED = 4;
const STARTS = 5;

/** Notes that the game leaves in the browser's console when its begin button shows, and when the intro covers chapter 1. */
const BEGIN_BUTTON = '初始化数据完成';
const INTRO = 'levelStart, 1001';

/** A new player opens the built game and taps its begin button as soon as it shows. */
async function startOnce(browser: Browser, address: string) {
  // Small, because software draws the pixels here, which is quick work for a phone.
  const context = await browser.newContext({ viewport: { width: 75, height: 133 }, hasTouch: true });
  const page = await context.newPage();
  const phone = await context.newCDPSession(page);
  await phone.send('Network.enable');
  await phone.send('Network.emulateNetworkConditions', NETWORK);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWED });
  let bytes = 0;
  phone.on('Network.dataReceived', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  const noted = (note: string) =>
    page.waitForEvent('console', { predicate: (message) => message.text().includes(note), timeout: 60_000 });
  const opened = performance.now();
  const button = noted(BEGIN_BUTTON);
  await page.goto(address, { waitUntil: 'commit' });
  await button;
  const begin = performance.now();
  const megabytes = bytes / 1e6;
  const intro = noted(INTRO);
  await page.touchscreen.tap(37, 98);
  await intro;
  const seconds = [begin - opened, performance.now() - begin].map((time) => time / 1000);
  await context.close();
  return { toButton: seconds[0], toChapter: seconds[1], megabytes };
}

async function start(browser: Browser): Promise<Row[]> {
  const server = await preview({ preview: { port: 5393 } });
  const runs: Awaited<ReturnType<typeof startOnce>>[] = [];
  for (let run = 0; run < STARTS; run++) runs.push(await startOnce(browser, server.resolvedUrls!.local[0]));
  await server.close();
  const row = (name: string, key: keyof (typeof runs)[0], limit: number, unit: string): Row => {
    const values = runs.map((run) => run[key]).sort((a, b) => a - b);
    const note = `${values[0].toFixed(2)} to ${values[STARTS - 1].toFixed(2)}`;
    return { name, value: values[Math.floor(STARTS / 2)], limit, unit, note };
  };
  return [
    row('new player, to the begin button', 'toButton', 4, 's'),
    row('loaded until then', 'megabytes', 4, 'MB'),
    row('from its press to the chapter', 'toChapter', 2, 's'),
  ];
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

const besideBare = (name: string, { ours, moving, bare }: BoardResult): Row => ({
  name: `frame of ${name}`,
  value: ours / bare,
  limit: 1.3,
  unit: 'x',
  // PixiJS alone is told what has moved; the game has to find out.
  note: `${ours.toFixed(2)} ms, ${moving.toFixed(2)} of them to move things; bare PixiJS ${bare.toFixed(2)} ms`,
});

async function boards(browser: Browser): Promise<Row[]> {
  return [
    besideBare('the busy merge board', await measure<BoardResult>(browser, 'mergeBoard.html', 'boardResult')),
    besideBare('a chain on the full puzzle', await measure<BoardResult>(browser, 'gridBoard.html', 'gridResult')),
  ];
}

async function chapter(browser: Browser): Promise<Row[]> {
  const views = await measure<ChapterResult>(browser, `chapter.html${query}`, 'chapterResult');
  return Object.entries(views).map(([view, times]) => besideBare(`the chapter's ${view}`, times));
}

interface Moves {
  steps: Record<string, () => Promise<number>>;
}

/** The game itself on a phone four times slower than this machine. */
async function memory(browser: Browser): Promise<Row[]> {
  const server = await createServer({ server: { port: 5394, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: 1 });
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${server.resolvedUrls!.local[0]}tests/bench/memory.html${query}`);
  await page.waitForFunction(() => 'steps' in globalThis, undefined, { timeout: 180_000 });
  const take = (step: keyof Steps) =>
    page.evaluate<number, string>((name) => (globalThis as unknown as Moves).steps[name](), step);
  const textures = await take('lookAround');
  const session = await page.context().newCDPSession(page);
  const frames: number[] = [];
  for (let round = 0; round < 3; round++) {
    await take('waitQuietly');
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    frames.push(await longestFrame(browser, page, () => take('talk')));
    await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  }
  const left = await take('changeChapter');
  await page.close();
  await server.close();
  return [
    { name: "textures in a chapter's scene", value: textures, limit: 120, unit: 'MB' },
    { name: 'textures left of the chapter before', value: left, limit: 0, unit: 'MB' },
    {
      name: 'frame of a dialogue after a quiet minute',
      value: [...frames].sort((a, b) => a - b)[1],
      limit: 50,
      unit: 'ms',
    },
  ];
}

/**
 * Milliseconds that the game's thread works on a frame at most: script, and pictures that it unpacks itself. Time in which
 * the machine does something else, such as drawing by software, doesn't count.
 */
async function longestFrame(browser: Browser, page: Page, act: () => Promise<unknown>) {
  await browser.startTracing(page, { categories: ['devtools.timeline'] });
  await act();
  const trace: { traceEvents: { name: string; tdur?: number }[] } = JSON.parse(`${await browser.stopTracing()}`);
  const frames = trace.traceEvents.filter(({ name }) => name === 'FireAnimationFrame');
  return Math.max(...frames.map(({ tdur = 0 }) => tdur / 1000));
}

const [onlyChapter] = process.argv.slice(2);
const query = onlyChapter ? `?chapter=${onlyChapter}` : '';
const browser = await chromium.launch({ executablePath: findChromium() });
const parts = onlyChapter ? [chapter, memory] : [engine, boards, chapter, memory, start];
const onMeasured = progress('Parts measured', parts.length);
const rows: Row[] = [];
for (const part of parts) {
  rows.push(...(await part(browser)));
  onMeasured();
}
await browser.close();
const isWithin = ({ value, limit }: Row) => value <= limit;
for (const row of rows) {
  const { name, value, limit, unit, note = '' } = row;
  const measured = `${value.toFixed(2)} ${unit}`.padStart(9);
  console.log(`${isWithin(row) ? 'ok  ' : 'OVER'} ${name.padEnd(38)}${measured}  (at most ${limit} ${unit})  ${note}`);
}
console.log(`bench: ${rows.filter(isWithin).length} of ${rows.length} within target`);
