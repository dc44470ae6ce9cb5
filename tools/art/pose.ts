// npm run art:pose [chapter [change | styles | animation...]]: a chapter's person as the game itself dresses and moves them: at first, at
// each stage of care, in every style and in mixes. To look at, under sheets.
import '../../tests/setup';
import { mkdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { type Container, Mesh, type MeshGeometry, Sprite, type Texture, TextureSource } from 'pixi.js';
import sharp from 'sharp';
import { random } from '../../art/kit';
import { bundles, component, director, node } from '../../src/engine';
import type { BundleManifest } from '../../src/engine/manifest';
import type { Person } from '../../src/scenes/chapter/figure';

const [chapter = '1', ...wanted] = process.argv.slice(2);

bundles.useLoader((name, done) => {
  const folder = `generated/art/${name}`;
  const manifest: BundleManifest = JSON.parse(readFileSync(`${folder}/manifest.json`, 'utf8'));
  const pages = manifest.pages.map(
    (page) => new TextureSource({ width: 2048, height: 2048, label: `${folder}/${page}` }),
  );
  done(undefined, { manifest, pages });
});
for (const name of ['common', 'chapter', `story${chapter}`]) bundles.load(name);

const { ChapterDress } = await import('../../src/game/chapter/ChapterDress');
const { choiceTasks } = await import('../../src/game/chapter/choices');
const { ResourceManager } = await import('../../src/common/ResourceManager');
const { embody } = await import('../../src/scenes/chapter/figure');
const { person: table } = await import(`../../src/game/story${chapter}/person`);
const { [`story${chapter}`]: def } = await import(`../../src/game/story${chapter}/def`);
/** How the person stands there at first. */
const arrival: string = def.opening?.pose ?? 'None';
const { person }: { person: Person } = await import(`../../src/scenes/story${chapter}/person`);

ResourceManager.readFile = (path) => readFile(`generated/${path}`, 'utf8');
await ResourceManager.Instance.loadTables();
const choices = choiceTasks(Number(chapter), 'Dress');

class Dress extends ChapterDress {
  isStop = true;
  get def() {
    return table;
  }
}
const scene = node('scene');
director.run(scene);
/** A figure for which the tasks up to `last` are done; without an option, choices are still open. */
function dressed(last: number, option?: (task: number) => number) {
  const place = scene.add(node('place'));
  const dress = embody(place, component(Dress, { idle: last ? 'None' : arrival }), person);
  dress.InitPerson();
  for (const task of Object.keys(table.changes).map(Number)) {
    const isChoice = choices.includes(task);
    if (task <= last && (!isChoice || option)) dress.ChangeDress(task, isChoice ? option?.(task) : 0, false);
  }
  return { place, dress };
}

// ---- what PixiJS would draw, as SVG ----

/** An image as a sprite's or mesh's tint colours it. */
function tinted(image: string, tint: number): string {
  if (tint === 0xffffff) return `${image}/>`;
  const [r, g, b] = [16, 8, 0].map((shift) => ((tint >> shift) & 255) / 255);
  const filter = `<filter id="t${tint}" color-interpolation-filters="sRGB"><feColorMatrix values="${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0"/></filter>`;
  return `${filter}${image} filter="url(#t${tint})"/>`;
}
const cuts = new Map<string, Promise<string>>();
/** A picture from its page, as the address of an image. */
function cutOut({ texture }: { texture: Texture }): Promise<string> {
  const { x, y, width, height } = texture.frame;
  const key = [texture.source.label, x, y].join();
  if (!cuts.has(key)) {
    const cut = sharp(texture.source.label).extract({ left: x, top: y, width, height }).png().toBuffer();
    cuts.set(
      key,
      cut.then((data) => `data:image/png;base64,${data.toString('base64')}`),
    );
  }
  return cuts.get(key)!;
}
async function svgOf(container: Container): Promise<string> {
  if (!container.visible || container.alpha === 0) return '';
  let own = '';
  if (container instanceof Sprite && container.texture.source.label) {
    const { texture, anchor, tint } = container;
    const { x, y, width, height } = texture.trim ?? texture.orig;
    const [left, top] = [x - anchor.x * texture.orig.width, y - anchor.y * texture.orig.height];
    const image = `<image x="${left}" y="${top}" width="${width}" height="${height}" href="${await cutOut(container)}"`;
    own = tinted(image, tint);
  }
  // Hair, as it hangs at rest
  if (container instanceof Mesh && container.texture.source.label) {
    const { positions } = container.geometry as MeshGeometry;
    const [x, y, right, foot] = [positions[0], positions[1], positions[2], positions.at(-1)!];
    const image = `<image x="${x}" y="${y}" width="${right - x}" height="${foot - y}" href="${await cutOut(container)}"`;
    own = tinted(image, container.tint);
  }
  const parts = await Promise.all(container.children.map(svgOf));
  container.updateLocalTransform();
  const { a, b, c, d, tx, ty } = container.localTransform;
  return `<g transform="matrix(${a} ${b} ${c} ${d} ${tx} ${ty})" opacity="${container.alpha}">${own}${parts.join('')}</g>`;
}

async function strip(name: string, figures: string[], zoom: number, [x, y, w, h]: number[]): Promise<void> {
  const [width, height] = [Math.round(w * zoom), Math.round(h * zoom)];
  const columns = Math.min(figures.length, Math.floor(1900 / width));
  // drawn twice as large, because the renderer shrinks pictures roughly
  const tiles = figures.map(async (figure, i) => {
    const document = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="${x} ${y} ${w} ${h}">${figure}</svg>`;
    const input = await sharp(Buffer.from(document), { unlimited: true }).resize(width, height).toBuffer();
    return { input, left: (i % columns) * width, top: Math.floor(i / columns) * height };
  });
  const size = { width: columns * width, height: Math.ceil(figures.length / columns) * height };
  const file = `sheets/person${chapter}-${name}.jpg`;
  await sharp({ create: { ...size, channels: 3, background: '#F6E6E6' } })
    .composite(await Promise.all(tiles))
    .jpeg({ quality: 88 })
    .toFile(file);
  console.log(file);
}

// ---- the sheets ----

/** Round the chest, y down. */
const WHOLE = [-220, -500, 440, 1250];
/** With arms thrown wide. */
const MOVING = [-370, -560, 740, 1310];
const FACE = [-135, -420, 270, 350];

const tasks = Object.keys(table.changes).map(Number);
/** The last task before each gap in the numbers: there one kind of care ends. */
const stages = tasks.filter((task) => !tasks.includes(task + 1) && task < choices[0]);
const mix = (seed: number) => {
  const next = random(seed);
  return () => 1 + Math.floor(next() * 3);
};
const looks = [
  dressed(0),
  ...stages.map((task) => dressed(task)),
  ...[1, 2, 3].map((k) => dressed(1000, () => k)),
  ...[4, 5, 6].map((seed) => dressed(1000, mix(seed))),
];

mkdirSync('sheets', { recursive: true });
if (wanted.length === 0) {
  const figures = await Promise.all(looks.map(({ place }) => svgOf(place.container)));
  await strip('looks', figures, 0.8, WHOLE);
  await strip('faces', figures, 1.7, FACE);
}
const FRAMES = 12;
for (const name of wanted) {
  if (name === 'styles') {
    const figures = await Promise.all(looks.slice(-6, -3).map(({ place }) => svgOf(place.container)));
    await strip('styles', figures, 0.6, WHOLE);
    continue;
  }
  if (name === 'change') {
    const figures = await Promise.all([looks[0], looks[stages.length + 1]].map(({ place }) => svgOf(place.container)));
    await strip('change', figures, 0.8, WHOLE);
    await strip('change-face', figures, 1.2, FACE);
    continue;
  }
  // Before the makeover there is one look, and afterwards all that she does has to suit three.
  const dancers = name.startsWith('story') ? looks.slice(0, 1) : looks.slice(-6, -3);
  const figures: string[] = [];
  for (const { place, dress } of dancers) {
    const { duration } = dress.bodySK.data!.animations[name];
    dress.bodySK.play(name);
    for (let i = 0; i < FRAMES; i++) {
      dress.bodySK.update(duration / FRAMES);
      figures.push(await svgOf(place.container));
    }
  }
  await strip(name, figures, 0.42, MOVING);
}
