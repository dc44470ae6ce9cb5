// npm run art:grid -- item... [--every 0.1] [--lasts 1.2] [--width 230]: film strips of the block puzzle's items, hit until they are gone, in the
// running game. With "drag" in place of an item a block is picked up, carried and laid; with "clear" it completes four
// lines. Every frame is shown there that follows the finger's touch and its release. To look at, under sheets.
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser, PHONE } from '../../tests/browser/page';
import { saveStrip } from './filmStrip';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    every: { type: 'string', default: '0.1' },
    lasts: { type: 'string', default: '1.2' },
    width: { type: 'string', default: '230' },
  },
});
const every = Number(values.every);
const COLUMNS = Math.round(Number(values.lasts) / every);
/** Endless sources are shown this often. */
const MOST_HITS = 4;
const WIDTH = 160;
const width = Number(values.width);
const BLOCK = { width, height: Math.round((width * PHONE.height) / PHONE.width), columns: 8 };

const browser = await openBrowser('source');
const { page, errors } = await browser.open(PHONE, '?platform=Dev', { data_showOpen: '1', PersonName: '"小满"' });
const run = <T>(call: string) =>
  page.evaluate(`import('/tests/browser/grid.ts').then((grid) => grid.${call})`) as Promise<T>;
await run('enter()');

/** Frames of a sixtieth of a second after which a picture is taken: from the touch, while it is carried, from the release. */
const HELD = [0, 1, 1, 1, 2, 2];
const LAID = {
  drag: [0, 1, 1, 1, 1, 1, 2, 2, 2, 3, 4, 6],
  clear: [0, 1, 2, 3, 3, 3, 3, 3, 3, 3, 4, 4, 6, 6, 8, 8, 12, 12],
};

async function filmBlock(scene: keyof typeof LAID) {
  const { from, to } = await run<Record<'from' | 'to', { x: number; y: number }>>(`layScene(${scene === 'clear'})`);
  const frames: Buffer[] = [];
  const { mouse } = page;
  const film = async (waits: number[]) => {
    for (const wait of waits) {
      if (wait) await run(`pass(${(wait - 0.5) / 60}, ${1 / 60})`);
      await run('draw()');
      frames.push(
        await sharp(await page.screenshot())
          .resize(BLOCK.width)
          .toBuffer(),
      );
    }
  };
  await mouse.move(from.x, from.y);
  await film([0]);
  await mouse.down();
  await film(HELD);
  for (const way of [0.5, 0.96, 1]) {
    await mouse.move(from.x + (to.x - from.x) * way, from.y + (to.y - from.y) * way);
    await film([1]);
  }
  await mouse.up();
  await film(LAID[scene]);
  await saveStrip(`grid-${scene}`, frames, BLOCK);
}

for (const item of positionals) {
  if (item === 'drag' || item === 'clear') {
    await filmBlock(item);
    continue;
  }
  await run(`layItem(${item})`);
  const clip = await run<{ x: number; y: number; width: number; height: number }>('middle()');
  const height = Math.round((WIDTH * clip.height) / clip.width);
  const frames: Buffer[] = [];
  let hits = 0;
  for (let isThere = true; isThere && hits < MOST_HITS; hits++) {
    isThere = await run('hitItem()');
    for (let i = 0; i < COLUMNS; i++) {
      await run('draw()');
      frames.push(
        await sharp(await page.screenshot({ clip }))
          .resize(WIDTH, height)
          .toBuffer(),
      );
      await run(`pass(${every}, ${every / 2})`);
    }
  }
  await saveStrip(`grid${item}`, frames, { width: WIDTH, height, columns: COLUMNS });
}
for (const error of new Set(errors)) console.log(error);
await browser.close();
