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

const hasEnded = ({ connected, exitCode, signalCode }: ChildProcess) =>
  !connected || exitCode !== null || signalCode !== null;

function nextFree(): ChildProcess | Promise<ChildProcess> {
  let worker = free.pop();
  // The system may have ended it while it waited.
  for (; worker && hasEnded(worker); worker = free.pop()) count--;
  worker ??= count < availableParallelism() ? start() : undefined;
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

const ENDED = 'its process has ended';

/** Has a task done in the next free process; there is one for each core. */
export async function inWorker<T extends keyof Tasks>(
  task: T,
  job: Parameters<Tasks[T]>[0],
  isSecondTry = false,
): Promise<Awaited<ReturnType<Tasks[T]>>> {
  const worker = await nextFree();
  worker.ref();
  worker.channel?.ref();
  const { result, error } = await new Promise<Answer>((resolve) => {
    const end = () => resolve({ error: ENDED });
    worker.once('message', (answer) => resolve(answer as Answer));
    worker.once('exit', end);
    worker.send({ task, job }, (error) => error && end());
  });
  worker.removeAllListeners();
  // A process that can't be reached any more may not know yet that it has ended.
  if (error !== ENDED && !hasEnded(worker)) release(worker);
  else {
    count--;
    if (waiting.length > 0) release(start());
  }
  // The system ends processes when memory is short; that may be over.
  if (error === ENDED && !isSecondTry) return inWorker(task, job, true);
  if (error) throw new Error(error === ENDED ? `${task} "${nameOf(job)}": ${ENDED}, twice` : error);
  return result as Awaited<ReturnType<Tasks[T]>>;
}

const nameOf = (job: Parameters<Tasks[keyof Tasks]>[0]) => ('name' in job ? job.name : job.file);
