// npm run art:readme: takes the README's pictures in the running game and writes them to docs.
import sharp from 'sharp';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { openBrowser, PHONE } from '../../tests/browser/page';
import { filmStory, PLAYER } from './storyFilm';

const WIDTH = 230;
const HEIGHT = Math.round((WIDTH * PHONE.height) / PHONE.width);
const [GAP, CORNER] = [10, 18];
const MASK = Buffer.from(
  `<svg width="${WIDTH}" height="${HEIGHT}"><rect width="${WIDTH}" height="${HEIGHT}" rx="${CORNER}"/></svg>`,
);

const browser = await openBrowser('source');
const { page, errors } = await browser.open(PHONE, '?platform=Dev', PLAYER);
/** Calls what a module exports, in the page. */
const call = <T>(module: string, action: string) =>
  page.evaluate(`import('/${module}.ts').then((module) => module.${action})`) as Promise<T>;

async function photograph(): Promise<Buffer> {
  await call('tests/browser/pages', 'draw()');
  const shot = sharp(await page.screenshot())
    .resize(WIDTH, HEIGHT)
    .ensureAlpha();
  return shot
    .composite([{ input: MASK, blend: 'dest-in' }])
    .png()
    .toBuffer();
}

async function moments(chapter: number, names: readonly string[], from = 1): Promise<Buffer[]> {
  const frames: Buffer[] = [];
  for await (const name of filmStory(page, { chapter, from })) {
    if (name.includes('Error')) throw new Error(name);
    if (name !== names[frames.length]) continue;
    frames.push(await photograph());
    if (frames.length === names.length) break;
  }
  return frames;
}

async function save(name: string, rows: Buffer[][]) {
  const place = (count: number, size: number) => count * (size + GAP) - GAP;
  const size = { width: place(rows[0].length, WIDTH), height: place(rows.length, HEIGHT) };
  const frames = rows.flatMap((row, y) =>
    row.map((input, x) => ({ input, left: x * (WIDTH + GAP), top: y * (HEIGHT + GAP) })),
  );
  const file = `docs/${name}.webp`;
  await sharp({ create: { ...size, channels: 4, background: '#FFFFFF00' } })
    .composite(frames)
    .webp({ quality: 84 })
    .toFile(file);
  console.log(file);
}

await call('tests/browser/pages', 'enter()');

// First, because the story gives the player stars; without the guide, which would lie over the board.
await call('src/game/DataMgr/DataManager', 'DataManager.Instance.playerData.guideEnd = 1');
await call('tests/browser/merge', "enterScene('combieGame')");
await call('tests/browser/merge', 'earn(12)');
const merge = await photograph();

const arrivals: Buffer[] = [];
for (const chapter of CHAPTERS) arrivals.push(...(await moments(chapter, ['entrance-2'])));
const triumphs: Buffer[] = [];
for (const chapter of CHAPTERS) {
  const tasks = await call<number>('src/game/chapter/chapterTasks', `tasksOf(${chapter}).length`);
  triumphs.push(...(await moments(chapter, ['show-7'], tasks)));
}
await save('cast', [arrivals, triumphs]);

await save('story', [
  await moments(3, ['entrance-4', '12-done', '28-after-1', '38-done', '49-choose', '71-choose', 'show-13']),
]);

const [wash, armchair, hair] = await moments(1, ['12-done', '31-choose', '39-choose']);
const { from, to } = await call<Record<'from' | 'to', { x: number; y: number }>>(
  'tests/browser/grid',
  'layScene(true)',
);
await page.mouse.move(from.x, from.y);
await page.mouse.down();
await call('tests/browser/pages', 'pass(0.1)');
await page.mouse.move(to.x, to.y);
await call('tests/browser/pages', 'pass(0.1)');
await page.mouse.up();
await call('tests/browser/pages', 'pass(0.5, 1 / 60)');
const puzzle = await photograph();
await save('game', [[wash, hair, armchair, merge, puzzle]]);
for (const error of new Set(errors)) console.log(error);
await browser.close();
