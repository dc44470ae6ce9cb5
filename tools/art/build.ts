// npm run art [bundle...]: turns the pictures of all or some bundles into atlas pages under generated/art.
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { bundles } from '../../art/bundles';
import { required } from '../../art/required';
import { progress } from '../progress';
import { checkNames } from './checkNames';
import { type Drawn, hash, loadBundle } from './drawPicture';
import { isPacked, packBundle } from './packBundle';
import { CACHE, makePictures } from './renderPictures';
import { anyFree } from './workers';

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

const key = sourceKey();
const stampOf = (bundle: string) => `${CACHE}/${bundle}.sources.stamp`;
/** Tells whether no source has changed since a bundle was built. */
const isBuilt = (bundle: string) =>
  existsSync(stampOf(bundle)) && readFileSync(stampOf(bundle), 'utf8') === key && isPacked(bundle);

const namesIn = async (bundle: string) => (await loadBundle(bundle)).pictures.map(({ name }) => name);

async function checkBundles(bundles: string[]): Promise<void> {
  const drawn = new Map<string, string[]>();
  for (const bundle of bundles) drawn.set(bundle, await namesIn(bundle));
  checkNames(
    drawn,
    required.filter(({ bundle }) => drawn.has(bundle)),
  );
}

/**
 * Builds the bundles of a queue, from which it takes them, and calls a bundle built only once all names are checked. One
 * that fails does not keep the others from being built.
 */
async function build(queue: string[], check: Promise<void>, onEnd: typeof report): Promise<Drawn[]> {
  const start = performance.now();
  const tell = progress('Art bundles', queue.length);
  const all: Drawn[] = [];
  let pages = 0;
  const finish = async (bundle: string, pictures: Promise<Drawn[]>) => {
    const drawings = await pictures;
    all.push(...drawings);
    const written = await packBundle(bundle, drawings);
    // The icon shows what the first scene shows. Its drawing takes time to load, also where nothing has changed.
    if (bundle === 'start') await (await import('./writeIcons')).writeIcons();
    pages += written;
    await check;
    writeFileSync(stampOf(bundle), key);
    tell();
    onEnd(bundle, true);
  };
  const finished: Promise<void>[] = [];
  for (let bundle = queue.shift(); bundle; bundle = queue.shift()) {
    const name = bundle;
    const fail = (error: Error) => {
      complain(error);
      onEnd(name, false);
    };
    try {
      finished.push(finish(name, makePictures(name, await namesIn(name))).catch(fail));
    } catch (error) {
      fail(error as Error);
    }
    // Until then another bundle can be asked for.
    await anyFree();
  }
  await Promise.all(finished);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`Art: ${all.length} pictures, ${pages} pages written in ${seconds} s`);
  return all;
}

/** Removes bundles that are no longer listed, and cached pictures that nothing has used for a week. */
function tidyUp(drawings: Drawn[]): void {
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

const faults = new Set<string>();

/** Names a fault once, however many bundles it keeps from being built. */
function complain({ message, cause }: Error): void {
  if (!faults.has(message)) console.error(message, cause ?? '');
  faults.add(message);
  process.exitCode = 1;
}

/** What another process hears that waits for bundles: it can ask for one to come next. */
export interface Report {
  bundle: string;
  isBuilt: boolean;
}

const report = (bundle: string, isBuilt: boolean) => process.send?.({ bundle, isBuilt } satisfies Report);

const chosen = process.argv.slice(2);
const names = chosen.length > 0 ? chosen : Object.keys(bundles);
const queue = names.filter((name) => !isBuilt(name));
for (const name of names) if (!queue.includes(name)) report(name, true);
process.on('message', (wanted: string) => {
  const place = queue.indexOf(wanted);
  if (place > 0) queue.unshift(...queue.splice(place, 1));
});
process.on('disconnect', () => process.exit());
process.channel?.unref();

try {
  if (queue.length > 0) {
    const isWhole = queue.length === Object.keys(bundles).length;
    const check = checkBundles(names);
    check.catch(complain);
    const drawings = await build(queue, check, report);
    if (isWhole && !faults.size) tidyUp(drawings);
  }
} catch (error) {
  complain(error as Error);
}
