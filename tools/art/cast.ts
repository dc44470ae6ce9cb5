// npm run art:cast: everybody's face, figure and home side by side, before and after, in sheets/cast.jpg, and everybody in
// all three styles in sheets/styles.jpg. Nobody should be mistaken for somebody else.
import { execFile } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import sharp, { type OverlayOptions } from 'sharp';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { saveStrip } from './filmStrip';

/** What a chapter takes of the sheet: before on the left, after on the right. */
const WIDTH = 460;
const GAP = 16;
const [FACES, FIGURES, HOMES] = [300, 650, 370];
const HEIGHT = FACES + FIGURES + HOMES;

const run = promisify(execFile);
const draw = (tool: string, ...options: string[]) =>
  run(process.execPath, ['--import', 'tsx', fileURLToPath(new URL(tool, import.meta.url)), ...options]);

async function column(chapter: number): Promise<OverlayOptions[]> {
  await draw('pose.ts', `${chapter}`, 'change', 'styles');
  await draw('room.ts', `${chapter}`, 'before', '1');
  const left = (chapter - 1) * (WIDTH + GAP);
  const place = async (file: string, x: number, top: number, width: number, height: number) => ({
    input: await sharp(`sheets/${file}.jpg`)
      .resize(width, height, { fit: 'contain', background: '#FFF6EC' })
      .toBuffer(),
    left: left + x,
    top,
  });
  return Promise.all([
    place(`person${chapter}-change-face`, 0, 0, WIDTH, FACES),
    place(`person${chapter}-change`, 0, FACES, WIDTH, FIGURES),
    place(`room${chapter}-before`, 0, FACES + FIGURES, WIDTH / 2, HOMES),
    place(`room${chapter}-1`, WIDTH / 2, FACES + FIGURES, WIDTH / 2, HOMES),
  ]);
}

const columns: OverlayOptions[] = [];
for (const chapter of CHAPTERS) columns.push(...(await column(chapter)));
const size = { width: CHAPTERS.length * (WIDTH + GAP) - GAP, height: HEIGHT };
await sharp({ create: { ...size, channels: 3, background: '#FFF6EC' } })
  .composite(columns)
  .jpeg({ quality: 88 })
  .toFile('sheets/cast.jpg');
console.log('sheets/cast.jpg');

const frames = CHAPTERS.map((chapter) => `sheets/person${chapter}-styles.jpg`);
const { width, height } = await sharp(frames[0]).metadata();
await saveStrip('styles', frames, { width, height, columns: 4 });
