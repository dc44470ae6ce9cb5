// npm run art:story -- chapter [--from 12] [--to 20] [--option 2] [--tablet | --tall]: plays a chapter's tasks in the running game and
// puts what a player sees on film strips. To look at, under sheets. --option 231 mixes: the tasks take these options in turn.
// --only before,after takes pictures of nothing but the talks. With --until 5 it plays on without a reload to the door of
// chapter 5, and --only passage shows the ways between chapters. --best takes the moments that bestMoments.ts lists.
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser, PHONE, TABLET, TALL } from '../../tests/browser/page';
import { bestMoments } from './bestMoments';
import { saveStrip } from './filmStrip';
import { filmStory, PLAYER } from './storyFilm';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    tablet: { type: 'boolean' },
    tall: { type: 'boolean' },
    from: { type: 'string', default: '1' },
    to: { type: 'string', default: '999' },
    option: { type: 'string', default: '1' },
    until: { type: 'string' },
    only: { type: 'string', default: '' },
    best: { type: 'boolean' },
  },
});
const [chapter = '1'] = positionals;
const best = values.best ? bestMoments[Number(chapter) - 1] : undefined;
const isShown = (name: string) =>
  best ? best.moments.includes(name) : values.only.split(',').some((part) => name.includes(part));
const shape = values.tablet ? 'tablet' : values.tall ? 'tall' : '';
const device = { tablet: TABLET, tall: TALL, '': PHONE }[shape];
const WIDTH = values.best ? 375 : 250;
const HEIGHT = Math.round((WIDTH * device.height) / device.width);
const COLUMNS = values.best ? 6 : 8;
/** Frames on one sheet. */
const SHEET = 24;

const browser = await openBrowser('source');
const { page, errors } = await browser.open(device, '?platform=Dev', PLAYER);
const run = (call: string) => page.evaluate(`import('/tests/browser/pages.ts').then((pages) => pages.${call})`);
await run('enter()');

let frames: Buffer[] = [];
let sheets = 0;
async function print() {
  if (!frames.length) return;
  const option = values.option === '1' ? '' : `option${values.option}`;
  const name = [`story${chapter}`, best ? 'best' : values.from, ++sheets, option, shape].filter(Boolean).join('-');
  await saveStrip(name, frames, { width: WIDTH, height: HEIGHT, columns: COLUMNS });
  frames = [];
}
const label = (text: string) =>
  Buffer.from(
    `<svg width="${WIDTH}" height="22"><rect width="${WIDTH}" height="22" fill="#000" opacity=".6"/><text x="6" y="16" font-size="15" fill="#fff">${text}</text></svg>`,
  );

const part = {
  chapter: Number(chapter),
  from: Number(values.from),
  option: best?.option ?? Number(values.option),
  until: values.until ? Number(values.until) : undefined,
};
for await (const name of filmStory(page, part)) {
  if (Number.parseInt(name, 10) > Number(values.to)) break;
  if (!isShown(name) && !name.includes('Error')) continue;
  await run('draw()');
  const shot = sharp(await page.screenshot()).resize(WIDTH, HEIGHT);
  frames.push(await shot.composite([{ input: label(name), left: 0, top: 0 }]).toBuffer());
  if (frames.length === SHEET) await print();
}
await print();
for (const error of new Set(errors)) console.log(error);
await browser.close();
