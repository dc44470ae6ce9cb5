/** Renders pictures in a process of its own, because the renderer ends its whole process when it fails. */
import { rename, writeFile } from 'node:fs/promises';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Box } from '../../art/kit/picture';
import { type Pixels, spreadColours, straightAlpha, trim } from './pixels';
import type { RenderAnswer, RenderJob } from './renderPictures';

sharp.concurrency(1); // the processes share the cores already

/** The view, made larger in whole pixels until it holds `box`. */
function widen([x, y, w, h]: Box, density: number, box: Box): Box {
  const pixels = (units: number) => Math.max(0, Math.ceil(units * density)) / density;
  const [left, top] = [pixels(x - box[0]), pixels(y - box[1])];
  return [x - left, y - top, w + left + pixels(box[0] + box[2] - x - w), h + top + pixels(box[1] + box[3] - y - h)];
}

const resize = (document: string, [x, y, w, h]: Box, density: number) =>
  document.replace(
    /viewBox="[^"]*" width="[^"]*" height="[^"]*"/,
    `viewBox="${x} ${y} ${w} ${h}" width="${w * density}" height="${h * density}"`,
  );

/** The renderer fails at a blurred shape outside its canvas. So the canvas holds the whole drawing, and the view is cut out. */
function render({ document, view, density, room, fonts }: RenderJob): Pixels {
  const options = { font: { loadSystemFonts: false, fontFiles: fonts }, logLevel: 'off' as const };
  let resvg = new Resvg(document, options);
  const drawn = resvg.getBBox();
  const [x, y, w, h] = view;
  const spare: Box = [x - w * room, y - h * room, w * (1 + 2 * room), h * (1 + 2 * room)];
  let canvas = widen(view, density, spare);
  if (drawn) canvas = widen(canvas, density, [drawn.x, drawn.y, drawn.width, drawn.height]);
  if (canvas.some((value, i) => value !== view[i])) resvg = new Resvg(resize(document, canvas, density), options);

  const image = resvg.render();
  const [left, top] = [Math.round((x - canvas[0]) * density), Math.round((y - canvas[1]) * density)];
  const whole = { data: image.pixels, width: image.width, height: image.height };
  return straightAlpha(whole, [left, top, Math.round(w * density), Math.round(h * density)]);
}

async function answer(job: RenderJob): Promise<RenderAnswer> {
  const picture = render(job);
  const frame = job.trimmed ? trim(picture) : ([0, 0, picture.width, picture.height] as Box);
  if (!frame) return { empty: true };
  spreadColours(picture);
  const [left, top, width, height] = frame;
  const unfinished = `${job.file}.${process.pid}`;
  await sharp(picture.data, { raw: { width: picture.width, height: picture.height, channels: 4 } })
    .extract({ left, top, width, height })
    .png({ compressionLevel: 3 })
    .toFile(unfinished);
  // Another build may read or write the same picture; the frame comes last and tells that the picture is there.
  await rename(unfinished, job.file);
  await writeFile(unfinished, JSON.stringify(frame));
  await rename(unfinished, `${job.file}.json`);
  return { frame };
}

process.on('message', (job: RenderJob) => {
  answer(job).then(
    (result) => process.send?.(result),
    (error) => process.send?.({ error: String(error) } satisfies RenderAnswer),
  );
});
