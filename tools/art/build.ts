// npm run art [bundle...]: turns the pictures of all or some bundles into atlas pages under generated/art.
import { existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import { bundles } from '../../art/bundles';
import { type RequiredPictures, required } from '../../art/required';
import { checkNames } from './checkNames';
import { type Drawing, drawBundle } from './drawBundle';
import { packBundle } from './packBundle';
import { CACHE, renderPictures } from './renderPictures';

async function build(names: string[], needed: RequiredPictures[]): Promise<Drawing[]> {
  const start = performance.now();
  const drawn = new Map<string, Drawing[]>();
  for (const name of names) drawn.set(name, await drawBundle(name));
  checkNames(new Map([...drawn].map(([name, drawings]) => [name, drawings.map((drawing) => drawing.name)])), needed);

  const all = [...drawn.values()].flat();
  const rendered = await renderPictures(all);
  let pages = 0;
  for (const [name, drawings] of drawn) pages += await packBundle(name, drawings);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`Art: ${all.length} pictures, ${rendered} rendered, ${pages} pages written in ${seconds} s`);
  return all;
}

/** Removes bundles that are no longer listed, and cached pictures that nothing has used for a week. */
function tidyUp(drawings: Drawing[]): void {
  for (const folder of existsSync('generated/art') ? readdirSync('generated/art') : []) {
    if (!bundles[folder]) rmSync(`generated/art/${folder}`, { recursive: true });
  }
  const used = new Set(drawings.map((drawing) => drawing.key));
  const weekAgo = Date.now() - 7 * 24 * 3600 * 1000;
  for (const file of readdirSync(CACHE)) {
    if (used.has(file.split('.')[0]) || file.endsWith('.stamp')) continue;
    if (statSync(`${CACHE}/${file}`).mtimeMs < weekAgo) rmSync(`${CACHE}/${file}`, { force: true });
  }
}

const chosen = process.argv.slice(2);
try {
  if (chosen.length === 0) tidyUp(await build(Object.keys(bundles), required));
  else {
    await build(
      chosen,
      required.filter(({ bundle }) => chosen.includes(bundle)),
    );
  }
} catch (error) {
  const { message, cause } = error as Error;
  console.error(message, cause ?? '');
  process.exitCode = 1;
}
