/** Does the heavy work on pictures in a process of its own; workers.ts gives it one task at a time. */
import sharp from 'sharp';
import { type Drawn, drawPicture, loadBundle } from './drawPicture';
import { renderPicture } from './renderPicture';
import { isRendered } from './renderPictures';
import { writePage } from './writePage';

sharp.concurrency(1); // the processes share the cores already

/** Draws a picture, and renders it if the cache doesn't hold it. */
async function makePicture({ bundle, name }: { bundle: string; name: string }): Promise<Drawn> {
  const { pictures } = await loadBundle(bundle);
  const drawing = drawPicture(pictures.find((picture) => picture.name === name)!);
  if (!isRendered(drawing)) await renderPicture(drawing);
  const { document, ...drawn } = drawing;
  return drawn;
}

export const tasks = { makePicture, renderPicture, writePage };
export interface Order {
  task: keyof typeof tasks;
  job: never;
}
export interface Answer {
  result?: unknown;
  error?: string;
}

process.on('message', ({ task, job }: Order) => {
  tasks[task](job).then(
    (result) => process.send?.({ result } satisfies Answer),
    ({ message, cause }) => process.send?.({ error: cause ? `${message}: ${cause.stack}` : message } satisfies Answer),
  );
});
