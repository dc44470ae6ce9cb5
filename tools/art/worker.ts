/** Does the heavy work on pictures in a process of its own; workers.ts gives it one task at a time. */
import sharp from 'sharp';
import { renderPicture } from './renderPicture';
import { writePage } from './writePage';

sharp.concurrency(1); // the processes share the cores already

export const tasks = { renderPicture, writePage };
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
    (error) => process.send?.({ error: String(error) } satisfies Answer),
  );
});
