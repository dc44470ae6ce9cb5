// npm run art [bundle...]: turns the pictures of all or some bundles into atlas pages under generated/art.
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { bundles } from '../../art/bundles';
import { required } from '../../art/required';
import { checkNames } from './checkNames';
import { type Drawing, drawBundle } from './drawBundle';
import { packBundle } from './packBundle';
import { renderPictures } from './renderPictures';

async function build(chosen: string[]): Promise<void> {
  const start = performance.now();
  const drawn = new Map<string, Drawing[]>();
  for (const name of chosen) drawn.set(name, await drawBundle(name));
  checkNames(new Map([...drawn].map(([name, drawings]) => [name, drawings.map((drawing) => drawing.name)])), required);

  const all = [...drawn.values()].flat();
  const rendered = await renderPictures(all);
  let pages = 0;
  for (const [name, drawings] of drawn) pages += await packBundle(name, drawings);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`Art: ${all.length} pictures, ${rendered} rendered, ${pages} pages written in ${seconds} s`);
}

function removeOldBundles(): void {
  if (!existsSync('generated/art')) return;
  for (const folder of readdirSync('generated/art')) {
    if (!bundles[folder]) rmSync(`generated/art/${folder}`, { recursive: true });
  }
}

const chosen = process.argv.slice(2);
try {
  if (chosen.length === 0) removeOldBundles();
  await build(chosen.length > 0 ? chosen : Object.keys(bundles));
} catch (error) {
  const { message, cause } = error as Error;
  console.error(message, cause ?? '');
  process.exitCode = 1;
}
