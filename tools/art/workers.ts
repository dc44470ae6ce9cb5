import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Answer, tasks } from './worker';

type Tasks = typeof tasks;

const free: ChildProcess[] = [];
const waiting: ((worker: ChildProcess) => void)[] = [];
let count = 0;

function start(): ChildProcess {
  count++;
  return fork(fileURLToPath(new URL('./worker.ts', import.meta.url)), {
    execArgv: ['--import', 'tsx'],
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
}

function nextFree(): ChildProcess | Promise<ChildProcess> {
  const worker = free.pop() ?? (count < availableParallelism() ? start() : undefined);
  return worker ?? new Promise((resolve) => waiting.push(resolve));
}

/** A worker without work keeps no tool from ending, and ends with it. */
function release(worker: ChildProcess): void {
  const next = waiting.shift();
  if (next) next(worker);
  else {
    worker.unref();
    worker.channel?.unref();
    free.push(worker);
  }
}

/** Waits until a process has nothing to do. */
export async function anyFree(): Promise<void> {
  release(await nextFree());
}

/** Has a task done in the next free process; there is one for each core. */
export async function inWorker<T extends keyof Tasks>(
  task: T,
  job: Parameters<Tasks[T]>[0],
): Promise<Awaited<ReturnType<Tasks[T]>>> {
  const worker = await nextFree();
  worker.ref();
  worker.channel?.ref();
  const { result, error } = await new Promise<Answer>((resolve) => {
    worker.once('message', (answer) => resolve(answer as Answer));
    worker.once('exit', () => resolve({ error: 'its process has ended' }));
    worker.send({ task, job });
  });
  worker.removeAllListeners();
  const hasEnded = worker.exitCode !== null || worker.signalCode !== null;
  if (hasEnded) count--;
  if (!hasEnded) release(worker);
  else if (waiting.length > 0) release(start());
  if (error) throw new Error(error);
  return result as Awaited<ReturnType<Tasks[T]>>;
}
