import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Outcome, PlayOptions } from './Bot';

/** Fewer short runs are not worth a game of their own. */
const RUNS_A_CORE = 4;

/** What a process of its own plays. */
export interface Share extends Required<Omit<PlayOptions, 'onRun'>> {
  bot: string;
}

/** What such a process says after each run; at the end it sends the outcome. */
export const RUN_OVER = 'run over';

/** Shares a bot's runs among the machine's cores. Each has its own game; the seeds follow each other. */
export async function inParallel(
  bot: string,
  { onRun, ...options }: Omit<Share, 'bot'> & PlayOptions,
  runsACore = RUNS_A_CORE,
) {
  const { runs, seed, chapter } = options;
  const count = Math.max(1, Math.min(availableParallelism(), Math.floor(runs / runsACore)));
  const first = (i: number) => Math.floor((runs * i) / count);
  const outcomes = await Promise.all(
    Array.from({ length: count }, (_, i) =>
      playShare({ bot, chapter, runs: first(i + 1) - first(i), seed: seed + first(i) }, onRun),
    ),
  );
  const sum = (key: keyof Outcome) => outcomes.reduce((total, outcome) => total + outcome[key], 0);
  return { runs: sum('runs'), stuck: sum('stuck'), lost: sum('lost'), errors: sum('errors') };
}

function playShare(share: Share, onRun?: () => void) {
  return new Promise<Outcome>((resolve, reject) => {
    const child = fork(fileURLToPath(new URL('./share.ts', import.meta.url)), [JSON.stringify(share)]);
    child.on('message', (message) => (message === RUN_OVER ? onRun?.() : resolve(message as Outcome)));
    child.once('exit', (code) => reject(new Error(`A game has ended before its time (${code})`)));
  });
}
