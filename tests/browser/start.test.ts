import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { openBrowser, PHONE, shot, TABLET } from './page';

/** Notes that the game leaves in the browser's console. */
const BEGIN_BUTTON = '初始化数据完成';
const INTRO = 'levelStart, 1001';
const CHAPTER = 'levelStart, 102,';
/** The first player's way through the first chapter. */
const OPENING = 'levelStart, 1002';
const ASKS_HOST = '开始同步系统时间';

/** Buttons, as points of the scene. */
const begin = { x: 0, y: -317 };
const skip = { x: 265, y: -390 };
const reconnect = { x: 0, y: -95 };
const goOnHere = { x: 0, y: -105 };

let browser: Awaited<ReturnType<typeof openBrowser>>;
let page: Page;
let notes: string[];
let errors: string[];

beforeAll(async () => {
  browser = await openBrowser();
});
afterEach(() => page.context().close());
afterAll(() => browser.close());

/** Opens the game on a device that holds these texts from earlier. */
async function open(texts: Record<string, string> = {}, query = '', device = PHONE, from = browser) {
  ({ page, notes, errors } = await from.open(device, query, texts));
}

const stored = (key: string) => page.evaluate((key) => localStorage.getItem(key), key);
const hasNoted = (note: string) => notes.some((text) => text.includes(note));
const noted = (note: string) => expect.poll(() => hasNoted(note)).toBe(true);

/** Taps a button, again and again, until the game notes what it leads to. */
async function tapUntil({ x, y }: typeof begin, note: string) {
  const { width, height } = page.viewportSize()!;
  const scale = height / 1334;
  const tap = async () => {
    await page.touchscreen.tap(width / 2 + x * scale, height / 2 - y * scale);
    return hasNoted(note);
  };
  await expect.poll(tap, { interval: 400 }).toBe(true);
}

test('a new player comes through the intro into the first chapter, and a reload leads back there at once', async () => {
  await open();
  await noted(BEGIN_BUTTON);
  await tapUntil(begin, INTRO);
  await page.waitForTimeout(1500);
  await shot(page, 'start-intro');
  expect(hasNoted(OPENING)).toBe(false);
  await tapUntil(skip, OPENING);
  await page.waitForTimeout(1000);
  await shot(page, 'start-chapter');

  notes.splice(0);
  await page.reload();
  await tapUntil(begin, OPENING);
  expect(hasNoted(INTRO)).toBe(false);
  expect(errors).toEqual([]);
});

test('a start that is cut off at any moment loses nothing', async () => {
  const progress = { data_showOpen: '1', FinishStoryTask1: '[1,2,3]', GoldNum: '77', PersonName: '小"美"' };
  await open(progress);
  for (const delay of [0, 150, 400, 900, 1800]) {
    await page.waitForTimeout(delay);
    await page.reload({ waitUntil: 'commit' });
  }
  await tapUntil(begin, CHAPTER);
  for (const [key, text] of Object.entries(progress)) expect(await stored(key)).toBe(text);
});

test('a host that does not answer can be asked again', async () => {
  await open({ data_showOpen: '1' }, '?checkTimeChange=silent,ok', TABLET);
  await noted(ASKS_HOST);
  notes.splice(0);
  // For the picture alone: the box may take longer to open.
  await page.waitForTimeout(7000);
  await shot(page, 'start-reconnect');
  expect(hasNoted(BEGIN_BUTTON)).toBe(false);
  await tapUntil(reconnect, ASKS_HOST);
  await noted(BEGIN_BUTTON);
  await page.waitForTimeout(500);
  await shot(page, 'start-begin');
});

test("the host's copy of the progress takes the place of the device's, with the records in it", async () => {
  const copy = {
    data_showOpen: '1',
    PersonName: '小"x"\\',
    LockStrArray: '["1_16_3"]',
    data_audioMgr: '{"bgSwitch":0,"soundSwitch":1}',
  };
  const device = { PersonName: '别人', GoldNum: '5', host_cloudCopy: JSON.stringify(copy) };
  // A player's page has no such copy, whatever its address says.
  await open(device, '?cloud=1');
  await noted(BEGIN_BUTTON);
  expect([await stored('PersonName'), await stored('GoldNum')]).toEqual(['别人', '5']);
  await page.context().close();

  const developed = await openBrowser('source');
  await open(device, '?cloud=1', PHONE, developed);
  await noted(BEGIN_BUTTON);
  for (const [key, text] of Object.entries(copy)) expect(await stored(key)).toBe(text);
  expect(await stored('GoldNum')).not.toBe('5');
  await developed.close();
});

test('the notice stays until the first picture takes its place', async () => {
  await open();
  await page.addInitScript(() => {
    const look = () => {
      const notice = document.getElementById('notice');
      const game = document.querySelector('canvas');
      if (!notice || notice.textContent || !game) return;
      watch.disconnect();
      const copy = new OffscreenCanvas(1, 1).getContext('2d')!;
      copy.drawImage(game, 0, 0, 1, 1);
      console.log('The notice has gone from', copy.getImageData(0, 0, 1, 1).data[3] ? 'a picture' : 'nothing');
    };
    const watch = new MutationObserver(look);
    watch.observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await noted('The notice has gone');
  expect(hasNoted('The notice has gone from a picture')).toBe(true);
});

test('a browser that cannot draw the game says so', async () => {
  await open();
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await page.reload();
  await expect.poll(() => page.textContent('#notice')).toMatch('无法显示游戏画面');
  await shot(page, 'start-no-webgl');
});

test.each(['index', 'launch'])(
  'a browser that is too old for the code of "%s" is told so after one reload',
  async (name) => {
    await open();
    const unreadable = { contentType: 'text/javascript', body: 'export const launch = () => 1 ?! 2;' };
    await page.route(`**/assets/${name}-*.js`, (route) => route.fulfill(unreadable));
    let loads = 0;
    page.on('load', () => loads++);
    await page.reload();
    await expect.poll(() => page.textContent('#notice')).toMatch('请更新浏览器');
    expect(loads).toBe(2);
    await shot(page, `start-too-old-${name}`);

    await page.unrouteAll();
    await page.reload();
    await noted(BEGIN_BUTTON);
  },
);

test.each(['index', 'launch'])(
  'a network that answers with its login page in the place of "%s" costs one reload',
  async (name) => {
    await open({ data_showOpen: '1' });
    let asked = 0;
    await page.route(`**/assets/${name}-*.js`, (route) =>
      ++asked > 6 ? route.continue() : route.fulfill({ contentType: 'text/html', body: '<p>Login</p>' }),
    );
    let loads = 0;
    page.on('load', () => loads++);
    notes.splice(0);
    await page.reload();
    await noted(BEGIN_BUTTON);
    expect(loads).toBe(2);
  },
);

test('every file may fail once', async () => {
  await open({ data_showOpen: '1' });
  const failed = new Set<string>();
  await page.route('**/*', (route) => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/' || failed.has(pathname)) return route.continue();
    failed.add(pathname);
    return route.abort();
  });
  notes.splice(0);
  await page.reload();
  await noted(BEGIN_BUTTON);
  await shot(page, 'start-after-failures');
  await tapUntil(begin, OPENING);
  for (const kind of ['.js', '.woff2', '.json', '.avif']) expect([...failed].join(' ')).toContain(kind);
});

test('a tab stands still once the game is opened in another one, until the player calls the game back', async () => {
  await open({ data_showOpen: '1', FinishStoryTask1: '[1,2,3]' });
  await noted(BEGIN_BUTTON);
  const second = await page.context().newPage();
  await second.goto(page.url());
  await page.bringToFront();
  await page.waitForTimeout(1000);
  await shot(page, 'start-other-tab');
  notes.splice(0);
  await tapUntil(goOnHere, BEGIN_BUTTON);
});
