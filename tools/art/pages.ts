// npm run art:pages [page...] [--tall|--tablet]: pages as the running game shows them, by their names in tests/openers.ts;
// without one the daily pages, with `all` every page. Several also stand side by side. To look at, under sheets.
// --chapter 5 opens them before chapter 5's last task, with --option 231 as in art:story.
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser, PHONE, TABLET, TALL, wealthy } from '../../tests/browser/page';
import { saveStrip } from './filmStrip';

const DAILY = 'dailyPage signBox turntable Lottery dailyMissionBox letterPage firstletter choosefriend changePage';
const WIDTH = 360;

const { values, positionals } = parseArgs({
  options: {
    tall: { type: 'boolean' },
    tablet: { type: 'boolean' },
    chapter: { type: 'string' },
    option: { type: 'string', default: '1' },
  },
  allowPositionals: true,
});
const [device, shape] = values.tall ? [TALL, '-tall'] : values.tablet ? [TABLET, '-tablet'] : [PHONE, ''];
const kind = [values.chapter && `-${values.chapter}-${values.option}`, shape].filter(Boolean).join('');
const browser = await openBrowser('source');
const { page, errors } = await browser.open(device, '?platform=Dev', wealthy);
const run = <T>(call: string) =>
  page.evaluate(`import('/tests/browser/pages.ts').then((pages) => pages.${call})`) as Promise<T>;
const all = await run<string[]>('enter()');
if (values.chapter) {
  const [chapter, option] = [Number(values.chapter), Number(values.option)];
  await page.evaluate(`import('/tests/browser/story.ts').then((story) => story.comeToEnd(${chapter}, ${option}))`);
}
const chosen = positionals[0] === 'all' ? all : positionals.length ? positionals : DAILY.split(' ');
const unknown = chosen.filter((name) => !all.includes(name));
if (unknown.length) {
  console.error(`There is no ${unknown.join(', ')}. The pages are: ${all.join(' ')}`);
  process.exit(1);
}
mkdirSync('sheets', { recursive: true });
const frames: Buffer[] = [];
for (const name of chosen) {
  await run(`show('${name}')`);
  await run('draw()');
  const path = `sheets/${name}${kind}.jpg`;
  frames.push(
    await sharp(await page.screenshot({ path, quality: 88 }))
      .resize(WIDTH)
      .toBuffer(),
  );
  console.log(path);
}
const height = Math.round((WIDTH * device.height) / device.width);
if (frames.length > 1) await saveStrip(`pages${kind}`, frames, { width: WIDTH, height, columns: 6 });
for (const error of new Set(errors)) console.log(error);
await browser.close();
