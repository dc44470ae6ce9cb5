import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, preview } from 'vite';

/** Screenshots of the last run, to be looked at. */
export const SHOTS = 'shots';

/** A phone's worked shape, and a tablet's. */
export const PHONE = { width: 375, height: 667, deviceScaleFactor: 2 };
/** As tall as phones are. */
export const TALL = { width: 360, height: 800, deviceScaleFactor: 2 };
export const TABLET = { width: 768, height: 1024, deviceScaleFactor: 1 };

/** A player with a long name and much of everything, in the middle of chapter 1. */
export const wealthy = {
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

const BROWSER_FLAGS = [
  '--disable-gpu',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-sync',
];

/** The Chromium on this machine, if there is one. */
export function lookForChromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome'];
  return [process.env.CHROMIUM, ...names.map(onPath)].find((path) => path && existsSync(path));
}

export function findChromium() {
  const found = lookForChromium();
  if (found) return found;
  throw new Error('The browser tests need Chromium: install it, or name it in the setting CHROMIUM.');
}

export const onPath = (name: string) =>
  spawnSync('sh', ['-c', `command -v ${name}`])
    .stdout.toString()
    .trim();

/** Serves the source, for pages that are no part of the built game. */
async function serveSource() {
  // Files may change while a test runs; the page must not start anew then.
  const server = await createServer({ server: { hmr: false, watch: { ignored: ['**'] } }, logLevel: 'error' });
  return server.listen();
}

/** Many sites forbid code that is made from texts. */
const headers = { 'Content-Security-Policy': "script-src 'self' 'unsafe-inline'" };

export const serveBuild = () => preview({ preview: { port: 0, headers }, logLevel: 'error' });

/** Serves the built game, or its source, and opens browser pages on it. */
export async function openBrowser(from: 'build' | 'source' = 'build') {
  mkdirSync(SHOTS, { recursive: true });
  const server = await (from === 'source' ? serveSource() : serveBuild());
  const address = server.resolvedUrls!.local[0];
  const browser: Browser = await chromium.launch({
    executablePath: findChromium(),
    args: BROWSER_FLAGS,
  });
  return {
    address,
    /** A fresh player on a device, or one whose device holds texts from earlier. Errors of the page are collected. */
    async open(device = PHONE, query = '', stored: Record<string, string> = {}) {
      const { width, height, deviceScaleFactor } = device;
      const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor, hasTouch: true });
      await context.addInitScript((texts) => {
        if (!localStorage.length) Object.assign(localStorage, texts);
      }, stored);
      const page = await context.newPage();
      const notes: string[] = [];
      page.on('console', (message) => notes.push(message.text()));
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.message));
      page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
      await page.goto(address + query);
      return { page, notes, errors, context };
    },
    async close() {
      await browser.close();
      await server.close();
    },
  };
}

export const shot = (page: Page, name: string) => page.screenshot({ path: `${SHOTS}/${name}.png` });
