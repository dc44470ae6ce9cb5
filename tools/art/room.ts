// npm run art:room [chapter [before | 1 | 2 | 3 | mix...]...]: a chapter's home as it was, in one style, or with options
// mixed by chance (mix1, mix2, ...). 2,15=3 is the second style with option 3 of furniture 15. To look at, under sheets.
import { mkdirSync, readFileSync } from 'node:fs';
import sharp from 'sharp';
import { type Box, define, random, svg } from '../../art/kit';
import { type Choice, drawHome, type Home } from '../../art/room/home';
import { drawPicture } from './drawPicture';
import { frameOf, pictureFile, renderPictures } from './renderPictures';

const WHOLE: Box = [-640, -1030, 1280, 2060];

function mixed(seed: number): Choice {
  // Seeds that lie close together would begin with nearly the same numbers.
  const next = random((seed + 77) ** 4);
  const options = Array.from({ length: 100 }, () => 1 + Math.floor(next() * 3));
  return (furniture) => options[furniture];
}

function choiceOf(look: string): Choice | undefined {
  if (look === 'before') return undefined;
  if (look.startsWith('mix')) return mixed(Number(look.slice(3)));
  const [style, ...others] = look.split(',');
  const chosen = new Map(others.map((other) => other.split('=').map(Number) as [number, number]));
  return (furniture) => chosen.get(furniture) ?? Number(style);
}

const [chapter = '1', ...wanted] = process.argv.slice(2);
const { home }: { home: Home } = await import(`../../art/story${chapter}/room`);
const looks = wanted.length > 0 ? wanted : ['before', '1', '2', '3', 'mix'];
const view = home.old ?? WHOLE;

// As the game does, it puts finished pictures together: the shapes of all tiles of a floor are too many for one drawing.
const drawings = home.pictures.map(drawPicture);
await renderPictures(drawings);
const pictures = drawings.map((drawing) => {
  const [x, y, width, height] = frameOf(drawing).map((pixels) => pixels / drawing.density);
  const [left, top] = drawing.view;
  const draw = () => {
    const data = readFileSync(pictureFile(drawing), 'base64');
    const place = `x="${left + x}" y="${top + y}" width="${width}" height="${height}"`;
    return `<use href="#${define(`<image id="@" ${place} href="data:image/png;base64,${data}"/>`)}"/>`;
  };
  return { ...drawing, draw };
});
mkdirSync('sheets', { recursive: true });
for (const look of looks) {
  const file = `sheets/room${chapter}-${look}.jpg`;
  const document = svg(drawHome({ ...home, pictures }, choiceOf(look)), view);
  await sharp(Buffer.from(document), { unlimited: true })
    .flatten({ background: '#FFF6EC' })
    .jpeg({ quality: 88 })
    .toFile(file);
  console.log(file);
}
