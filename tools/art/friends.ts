// npm run art:friends [look [friend...]]: the letter friends before and after, as the photo booth of the running game shows
// them, then their photos in the audience and in their letters. The look is 1 to 3, or a number of four figures with an option for each step. To look at, under sheets.
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { openBrowser, PHONE, wealthy } from '../../tests/browser/page';
import { saveStrip } from './filmStrip';

const [look = '1', ...chosen] = process.argv.slice(2);
const options = look.length === 4 ? look : look.repeat(4);
const friends = chosen.length ? chosen : ['1', '2', '3', '4', '5', '6', '7', '8'];
const WIDTH = 480;

const browser = await openBrowser('source');
const { page, errors } = await browser.open(PHONE, '?platform=Dev', wealthy);
const run = <T>(call: string) =>
  page.evaluate(`import('/tests/browser/friends.ts').then((friends) => friends.${call})`) as Promise<T>;
await run('enter()');
const frames: Buffer[] = [];
for (const friend of friends) {
  await run(`open(${friend})`);
  await run(`choose([${[...options].join()}])`);
  await run('confirm()');
  await run('draw()');
  const clip = await run<NonNullable<Parameters<Page['screenshot']>[0]>['clip']>('photos()');
  frames.push(
    await sharp(await page.screenshot({ clip }))
      .resize(WIDTH)
      .toBuffer(),
  );
}
const { height } = await sharp(frames[0]).metadata();
await saveStrip(`friends-${look}`, frames, { width: WIDTH, height, columns: 4 });

const pages: Buffer[] = [];
for (const call of ['sit()', ...friends.map((friend) => `write(${friend})`)]) {
  await run(call);
  await run('draw()');
  pages.push(
    await sharp(await page.screenshot())
      .resize(WIDTH)
      .toBuffer(),
  );
}
const tall = Math.round((WIDTH * PHONE.height) / PHONE.width);
await saveStrip(`friends-${look}-photos`, pages, { width: WIDTH, height: tall, columns: 5 });
for (const error of new Set(errors)) console.log(error);
await browser.close();
