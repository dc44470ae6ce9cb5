import type { Outcome, PlayOptions } from '../Bot';
import { GridAccounts } from '../GridAccounts';
import { GridPlayer } from '../GridPlayer';
import { inParallel, type Share } from '../inParallel';
import { WholeGame } from '../WholeGame';

/** What a visit to the puzzle takes: a level or two. */
const TOUCHES = 100;
/** So often nothing can be done while something moves; then nothing leads on any more. */
const PATIENCE = 40;
const SHOWN_PROBLEMS = 5;

/** Plays the block puzzle, each run at another level, with tools, videos, whims and reloads. */
export function play({ runs = 40, seed, onRun }: PlayOptions) {
  return inParallel(import.meta.url, { runs, seed, chapter: 1, onRun });
}

/** The same, within one game. */
export async function playShare({ runs, seed, onRun }: Omit<Share, 'bot'> & PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome: Outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  await game.start();
  game.errors.length = 0;
  const player = new GridPlayer(game);
  for (let run = 0; run < runs; run++) {
    const tell = (kind: 'stuck' | 'lost', text: string) => {
      if (++outcome[kind] > SHOWN_PROBLEMS) return;
      process.stdout.write(`grid, seed ${seed}, run ${run + 1}: ${text} after ${player.log.slice(-8).join(', ')}\n`);
    };
    await player.begin();
    const accounts = new GridAccounts(game);
    let problem: string | undefined;
    for (let touch = 0, idle = 0; touch < TOUCHES && !problem && idle < PATIENCE; touch++) {
      idle = (await player.act()) ? 0 : idle + 1;
      problem = accounts.check(player.scene);
      if (idle === PATIENCE) tell('stuck', `level ${player.scene?.currLevel} is stuck`);
    }
    await player.reload();
    game.step(1);
    problem ??= accounts.check(player.scene) ?? accounts.close();
    if (problem) tell('lost', problem);
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}
