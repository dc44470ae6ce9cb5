/*
 * Plays one chapter again and again in a seeded game and counts how the runs end. The share starts
 * its game once and gives each run a new player on it, so runs follow one another on the same
 * game. Problems are tallied by kind as they come, while errors gather in the game and are counted
 * at the end.
 */
import { TaskData } from '../../../src/game/DataMgr/TaskData';
import type { Outcome, PlayOptions } from '../Bot';
import { ChapterPlayer } from '../ChapterPlayer';
import { inParallel, type Share } from '../inParallel';
import { playChapter } from '../playChapter';
import { WholeGame } from '../WholeGame';

const SHOWN_PROBLEMS = 5;

/** Plays a chapter from its opening to the door of the next one, with whims and reloads. */
export function play({ runs = 4, seed, chapter = 1, onRun }: PlayOptions) {
  return inParallel(import.meta.url, { runs, seed, chapter, onRun });
}

/** The same, within one game. */
export async function playShare({ runs, seed, chapter, onRun }: Omit<Share, 'bot'> & PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  const tell = (run: number, text: string, { log }: ChapterPlayer) =>
    process.stdout.write(
      `chapter ${chapter}, run ${run}: ${text}; task ${TaskData.Instance.GetTaskID()} after ${log.slice(-6)}\n`,
    );
  await game.start();
  // Errors from starting up are dropped, so that only those of the runs count.
  game.errors.length = 0;
  for (let run = 1; run <= runs; run++) {
    const player = new ChapterPlayer(game, chapter);
    await player.begin();
    const problem = await playChapter(player, chapter);
    if (problem && ++outcome[problem.kind] <= SHOWN_PROBLEMS) tell(run, problem.text, player);
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}
