import type { Outcome, PlayOptions } from '../Bot';
import { inParallel, type Share } from '../inParallel';
import { TilePlayer } from '../TilePlayer';
import { WholeGame } from '../WholeGame';

const SHOWN_PROBLEMS = 5;

/** Plays the tile challenge by touch, from a level of the day until the player goes home or has done them all. */
export function play({ runs = 40, seed, onRun }: PlayOptions) {
  return inParallel(import.meta.url, { runs, seed, chapter: 1, onRun });
}

/** The same, within one game. */
export async function playShare({ runs, seed, onRun }: Omit<Share, 'bot'> & PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  await game.start();
  game.errors.length = 0;
  for (let run = 1; run <= runs; run++) {
    const visit = new TilePlayer(game);
    visit.begin();
    const problem = await visit.play();
    if (problem && ++outcome[problem.kind] <= SHOWN_PROBLEMS)
      process.stdout.write(`tiles, run ${run} of seed ${seed}: ${problem.text} after ${visit.log.slice(-8)}\n`);
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}
