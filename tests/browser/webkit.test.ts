import { mkdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { SHOTS, serveBuild } from './page';
import { missingForWebKit, openWebKit } from './webkit';

/** Collects what the game writes to the console, which the driver does not tell. */
const LISTEN = `
  window.notes = [];
  window.faults = [];
  const { debug, error } = console;
  console.debug = (...words) => { notes.push(words.join()); debug(...words); };
  console.error = (...words) => { faults.push(words.join()); error(...words); };
  for (const name of ['error', 'unhandledrejection'])
    addEventListener(name, (event) => faults.push(String(event.message ?? event.reason)));`;

/** What the first chapter notes when it opens. */
const OPENING = 'levelStart,1002';
const BEGIN = -317;

test('the game starts in WebKit, and its first chapter opens', async ({ skip }) => {
  const missing = missingForWebKit().join(' and ');
  if (missing) console.warn(`The game is not tried in WebKit: ${missing} is missing on this machine.`);
  skip(Boolean(missing), `needs ${missing}`);

  mkdirSync(SHOTS, { recursive: true });
  const server = await serveBuild();
  const page = await openWebKit();
  try {
    const address = server.resolvedUrls!.local[0];
    await page.open(`${address}NOTICES.md`);
    await page.run(`localStorage.setItem('data_showOpen', '1')`);
    await page.open(address);
    await page.run(LISTEN);
    const [width, height] = await page.run('return [innerWidth, innerHeight]');
    const pressBegin = async () => {
      await page.press(width / 2, height / 2 - (BEGIN * width) / 750);
      return page.run('return notes.join(" / ")');
    };
    await expect.poll(pressBegin, { interval: 1000 }).toContain(OPENING);
    await new Promise((resolve) => setTimeout(resolve, 3000));
    await page.shot('webkit-chapter');
    expect(await page.run('return faults')).toEqual([]);
  } finally {
    await page.close();
    await server.close();
  }
});
