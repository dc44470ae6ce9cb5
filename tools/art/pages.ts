// npm run art:pages [page...]: pages as the running game shows them, by their names in tests/openers.ts; without one the
// daily pages. To look at, under sheets.
import { mkdirSync } from 'node:fs';
import { openBrowser, PHONE, wealthy } from '../../tests/browser/page';

const DAILY = 'dailyPage signBox turntable Lottery dailyMissionBox letterPage firstletter choosefriend changePage';

const chosen = process.argv.slice(2);
const browser = await openBrowser('source');
const { page, errors } = await browser.open(PHONE, '?platform=Dev', wealthy);
const run = (call: string) => page.evaluate(`import('/tests/browser/pages.ts').then((pages) => pages.${call})`);
await run('enter()');
mkdirSync('sheets', { recursive: true });
for (const name of chosen.length ? chosen : DAILY.split(' ')) {
  await run(`show('${name}')`);
  await run('draw()');
  const path = `sheets/${name}.jpg`;
  await page.screenshot({ path, quality: 88 });
  console.log(path);
}
for (const error of new Set(errors)) console.log(error);
await browser.close();
