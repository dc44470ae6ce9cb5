// npm run art [bundle...]: turns the pictures of all or some bundles into atlas pages under generated/art.
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { bundles } from '../../art/bundles';
import { type RequiredPictures, required } from '../../art/required';
import { checkNames } from './checkNames';
import { type Drawing, drawBundle, hash } from './drawBundle';
import { isPacked, packBundle } from './packBundle';
import { CACHE, renderPictures } from './renderPictures';

/** Bundles that are packed at the same time; the pages of each are compressed beside each other. */
const LANES = 3;

async function build(names: string[], needed: RequiredPictures[]): Promise<Drawing[]> {
  const start = performance.now();
  const drawn = new Map<string, Drawing[]>();
  for (const name of names) drawn.set(name, await drawBundle(name));
  checkNames(new Map([...drawn].map(([name, drawings]) => [name, drawings.map((drawing) => drawing.name)])), needed);

  const all = [...drawn.values()].flat();
  const rendered = await renderPictures(all);
  let pages = 0;
  const queue = [...drawn];
  const pack = async () => {
    for (let next = queue.pop(); next; next = queue.pop()) {
      const written = await packBundle(...next);
      pages += written;
    }
  };
  await Promise.all(Array.from({ length: LANES }, pack));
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
    const written = statSync(`${CACHE}/${file}`, { throwIfNoEntry: false });
    if (written && written.mtimeMs < weekAgo) rmSync(`${CACHE}/${file}`, { force: true });
  }
}

/** Names the state of everything that pictures are made from. */
function sourceKey(): string {
  const folders = ['art', 'tables', 'src/engine', 'tools/art', 'tools/fonts'];
  const files = folders.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
  );
  const texts = [...files.filter((file) => file.endsWith('.ts')).sort(), 'package-lock.json'].map(
    (file) => file + readFileSync(file, 'utf8'),
  );
  return hash(texts.join('\0'));
}

/** Builds everything, unless no source has changed since the last time. */
async function buildAll(): Promise<void> {
  const stamp = `${CACHE}/sources.stamp`;
  const key = sourceKey();
  const names = Object.keys(bundles);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === key && names.every(isPacked)) return;
  tidyUp(await build(names, required));
  writeFileSync(stamp, key);
}

const chosen = process.argv.slice(2);
const needed = required.filter(({ bundle }) => chosen.includes(bundle));
try {
  await (chosen.length > 0 ? build(chosen, needed) : buildAll());
} catch (error) {
  const { message, cause } = error as Error;
  console.error(message, cause ?? '');
  process.exitCode = 1;
}
