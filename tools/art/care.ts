// npm run art:care -- chapter task... [--tablet] [--option 2] [--every 0.2]: film strips of the care and make-up tools at work
// in the running game. To look at, under sheets.
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser, PHONE, TABLET } from '../../tests/browser/page';
import { saveStrip } from './filmStrip';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    tablet: { type: 'boolean' },
    option: { type: 'string', default: '1' },
    every: { type: 'string', default: '0.4' },
  },
});
const [chapter, ...tasks] = positionals;
const device = values.tablet ? TABLET : PHONE;
/** How large a frame is on the strip, and how many stand in a row. */
const WIDTH = 250;
const COLUMNS = 8;
/** Frames after the tool has done its work. */
const AFTERWARDS = 3;

const browser = await openBrowser('source');
const { page, errors } = await browser.open(device, '?platform=Dev', { data_showOpen: '1', PersonName: '"小满"' });
const run = <T>(call: string) =>
  page.evaluate(`import('/tests/browser/care.ts').then((care) => care.${call})`) as Promise<T>;
await run('enter()');
for (const task of tasks) {
  await run(`begin(${chapter}, ${task}, ${values.option})`);
  const frames: Buffer[] = [];
  for (let rest = AFTERWARDS; rest; ) {
    if (!(await run<boolean>(`goOn(${values.every})`))) rest--;
    await run('draw()');
    frames.push(
      await sharp(await page.screenshot())
        .resize(WIDTH)
        .toBuffer(),
    );
  }
  const height = Math.round((WIDTH * device.height) / device.width);
  const name = `care${chapter}-${task}${values.tablet ? '-tablet' : ''}`;
  await saveStrip(name, frames, { width: WIDTH, height, columns: COLUMNS });
}
for (const error of new Set(errors)) console.log(error);
await browser.close();
