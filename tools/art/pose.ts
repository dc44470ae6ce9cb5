// npm run art:pose [looks] [animation...]: film strips of the heroine's animations, and her looks side by side.
// To look at, under sheets. Pictures come from the art build's cache, so a strip takes seconds.
import { mkdirSync, readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Picture } from '../../art/kit';
import { story1Body, story1Head } from '../../art/person/skeletons';
import { personPictures } from '../../art/story1/person';
import { valueAt } from '../../src/engine/keys';
import type { BoneChannel, Key, SkeletonData } from '../../src/engine/skeletonData';
import { drawPicture } from './drawBundle';
import { story1Looks } from './looks';
import { frameOf, pictureFile, renderPictures } from './renderPictures';

/** Pictures that replace the resting ones, by slot; an empty name clears the slot. */
export type Look = Record<string, string>;

const moved = (keys: readonly Key[] | undefined, time: number, rest: number) => (keys ? valueAt(keys, time) : rest);

/** SVG transforms by bone. */
function bonesAt(skeleton: SkeletonData, animation: string, time: number): Map<string, string> {
  const moves = skeleton.animations[animation].bones;
  const transforms = new Map<string, string>();
  for (const { name, parent, x, y } of skeleton.bones) {
    const value = (channel: BoneChannel, rest = 0) => moved(moves[name]?.[channel], time, rest);
    const own =
      `translate(${x + value('x')} ${y - value('y')}) rotate(${-value('angle')}) ` +
      `scale(${value('scaleX', 1)} ${value('scaleY', 1)}) translate(${-x} ${-y})`;
    transforms.set(name, `${(parent && transforms.get(parent)) ?? ''} ${own}`);
  }
  return transforms;
}

function drawPose(skeleton: SkeletonData, animation: string, time: number, look: Look, images: Map<string, string>) {
  const bones = bonesAt(skeleton, animation, time);
  const parts = skeleton.slots.map(({ name, bone, picture, opacity = 1 }) => {
    const image = images.get(look[name] ?? picture ?? '');
    const seen = moved(skeleton.animations[animation].slots?.[name], time, opacity);
    return image && seen > 0 ? `<g transform="${bones.get(bone)}" opacity="${seen}">${image}</g>` : '';
  });
  return { markup: parts.join(''), head: bones.get('head') ?? '' };
}

/** Body and head together, as the game joins them. */
function person(bodyMove: string, headMove: string, time: number, look: Look, images: Map<string, string>): string {
  const body = drawPose(story1Body, bodyMove, time, look, images);
  const head = drawPose(story1Head, headMove, time, look, images);
  return `${body.markup}<g transform="${body.head}">${head.markup}</g>`;
}

async function loadImages(pictures: readonly Picture[]): Promise<Map<string, string>> {
  const drawings = pictures.map(drawPicture);
  await renderPictures(drawings);
  return new Map(
    drawings.map((drawing) => {
      const [left, top, width, height] = frameOf(drawing).map((pixels) => pixels / drawing.density);
      const data = readFileSync(pictureFile(drawing)).toString('base64');
      const place = `x="${drawing.view[0] + left}" y="${drawing.view[1] + top}" width="${width}" height="${height}"`;
      return [drawing.name, `<image ${place} href="data:image/png;base64,${data}"/>`];
    }),
  );
}

const CELL = { x: -260, y: -110, width: 520, height: 1180 };

async function strip(file: string, figures: string[], zoom = 0.45, cell = CELL): Promise<void> {
  const [width, height] = [Math.round(cell.width * zoom), Math.round(cell.height * zoom)];
  const columns = Math.min(figures.length, Math.max(1, Math.floor(1900 / width)));
  // drawn twice as large, because the renderer shrinks pictures roughly
  const tiles = figures.map(async (markup, i) => {
    const document = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="${cell.x} ${cell.y} ${cell.width} ${cell.height}">${markup}</svg>`;
    const input = await sharp(new Resvg(document).render().asPng()).resize(width, height).toBuffer();
    return { input, left: (i % columns) * width, top: Math.floor(i / columns) * height };
  });
  const sheet = { width: columns * width, height: Math.ceil(figures.length / columns) * height };
  mkdirSync('sheets', { recursive: true });
  await sharp({ create: { ...sheet, channels: 3, background: '#F6E6E6' } })
    .composite(await Promise.all(tiles))
    .png()
    .toFile(`sheets/${file}.png`);
  console.log(`sheets/${file}.png`);
}

const wanted = process.argv.slice(2);
const images = await loadImages(personPictures.filter(({ name }) => !/ui_/.test(name)));

if (wanted.length === 0 || wanted.includes('looks')) {
  const figures = Object.values(story1Looks).map((look) => person('None', 'None', 0, look, images));
  await strip('looks', figures, 0.9, { ...CELL, x: -170, width: 340 });
  await strip('faces', figures, 1.9, { x: -125, y: -45, width: 250, height: 310 });
}
const moving = story1Looks.mix1;
const frames = (duration: number, from = 0) =>
  Array.from({ length: 12 }, (_, i) => from + ((duration - from) * i) / 12);
for (const [name, { duration }] of Object.entries(story1Body.animations)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  const figures = frames(duration).map((time) => person(name, 'None', time, moving, images));
  await strip(`pose-${name}`, figures, 0.3);
}
for (const [name, { duration }] of Object.entries(story1Head.animations)) {
  if (name === 'None' || (wanted.length > 0 && !wanted.includes(name))) continue;
  const figures = frames(duration).map((time) => person('None', name, time, moving, images));
  await strip(`head-${name}`, figures, 1.2, { x: -100, y: 90, width: 200, height: 120 });
}
