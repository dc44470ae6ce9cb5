// npm run art:sheet [bundle [start of a name...]]: contact sheets of the pictures to look at, under sheets.
import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import { bundles } from '../../art/bundles';
import { at, fill, INK, line, text } from '../../art/kit';
import { box } from '../../art/kit/shapes';
import { type Drawing, type Drawn, drawPicture, loadBundle } from './drawPicture';
import { frameOf, makePictures, pictureFile, renderPictures } from './renderPictures';

const WIDTH = 1600;
const GAP = 16;
const LABEL = 44;
const PER_SHEET = 100;

/** The ground with a card and a name for every picture. */
function cards(drawings: Drawn[], columns: number, cell: number): Drawing {
  const card = box(0, 0, cell, cell, 14);
  const markup = drawings.map((drawing, i) => {
    const [, , width, height] = frameOf(drawing);
    const size = `${Math.round(width / drawing.density)} x ${Math.round(height / drawing.density)}`;
    const words = [
      text(cell / 2, cell + 12, drawing.name, { size: Math.min(14, cell / drawing.name.length / 0.62) }),
      text(cell / 2, cell + 30, size, { size: 11 }),
    ];
    const x = GAP + (i % columns) * (cell + GAP);
    const y = GAP + Math.floor(i / columns) * (cell + GAP + LABEL);
    return at(x, y, fill(card, '#E9DDE6') + line(card, INK, 1, 0.2) + words.join(''));
  });
  const height = GAP + Math.ceil(drawings.length / columns) * (cell + GAP + LABEL);
  const ground = fill(`M0 0H${WIDTH}V${height}H0Z`, '#FFF6EC');
  return drawPicture({
    name: 'sheet',
    view: [0, 0, WIDTH, height],
    density: 1,
    slice: [0, 0, 0, 0],
    draw: () => ground + markup.join(''),
  });
}

async function drawSheet(file: string, drawings: Drawn[]): Promise<void> {
  const columns = Math.max(2, Math.min(10, Math.ceil(Math.sqrt(drawings.length * 1.3))));
  const cell = Math.floor((WIDTH - GAP) / columns) - GAP;
  const ground = cards(drawings, columns, cell);
  await renderPictures([ground]);
  const pictures = drawings.map(async (drawing, i): Promise<OverlayOptions> => {
    const { data, info } = await sharp(pictureFile(drawing))
      .resize(cell - 12, cell - 12, { fit: 'inside', withoutEnlargement: true })
      .toBuffer({ resolveWithObject: true });
    return {
      input: data,
      left: GAP + (i % columns) * (cell + GAP) + Math.round((cell - info.width) / 2),
      top: GAP + Math.floor(i / columns) * (cell + GAP + LABEL) + Math.round((cell - info.height) / 2),
    };
  });
  await sharp(pictureFile(ground))
    .composite(await Promise.all(pictures))
    .toFile(file);
  console.log(`${file}: ${drawings.length} pictures`);
}

async function drawSheets(bundle: string, prefixes: string[]): Promise<void> {
  const names = (await loadBundle(bundle)).pictures
    .map((picture) => picture.name)
    .filter((name) => prefixes.length === 0 || prefixes.some((prefix) => name.startsWith(prefix)));
  if (names.length === 0) throw new Error(`Bundle "${bundle}" has no picture of that name`);
  const drawings = await makePictures(bundle, names);
  const name = `sheets/${[bundle, ...prefixes].join('-')}`;
  for (let start = 0; start < drawings.length; start += PER_SHEET) {
    const number = drawings.length > PER_SHEET ? `.${start / PER_SHEET + 1}` : '';
    await drawSheet(`${name}${number}.png`, drawings.slice(start, start + PER_SHEET));
  }
}

const [bundle, ...prefixes] = process.argv.slice(2);
mkdirSync('sheets', { recursive: true });
try {
  for (const name of bundle ? [bundle] : Object.keys(bundles)) await drawSheets(name, prefixes);
} catch (error) {
  const { message, cause } = error as Error;
  console.error(message, cause ?? '');
  process.exitCode = 1;
}
