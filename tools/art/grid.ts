// npm run art:grid -- item... [--every 0.1] [--lasts 1.2]: film strips of the block puzzle's items, hit until they are gone, in the
// running game. To look at, under sheets.
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser, PHONE } from '../../tests/browser/page';
import { saveStrip } from './filmStrip';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { every: { type: 'string', default: '0.1' }, lasts: { type: 'string', default: '1.2' } },
});
const every = Number(values.every);
const COLUMNS = Math.round(Number(values.lasts) / every);
/** Endless sources are shown this often. */
const MOST_HITS = 4;
const WIDTH = 160;

const browser = await openBrowser('source');
const { page, errors } = await browser.open(PHONE, '?platform=Dev', { data_showOpen: '1', PersonName: '"小满"' });
const run = <T>(call: string) =>
  page.evaluate(`import('/tests/browser/grid.ts').then((grid) => grid.${call})`) as Promise<T>;
await run('enter()');
for (const item of positionals) {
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
