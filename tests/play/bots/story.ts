import { CloudManager } from '../../../src/cloud/CloudManager';
import { director, node } from '../../../src/engine';
import { CombieGameData } from '../../../src/game/combieGame/CombieGameData';
import { TaskData } from '../../../src/game/DataMgr/TaskData';
import type { Outcome, PlayOptions } from '../Bot';
import { ChapterPlayer } from '../ChapterPlayer';
import { GridAccounts } from '../GridAccounts';
import { GridPlayer } from '../GridPlayer';
import { inParallel, type Share } from '../inParallel';
import { MergePlayer } from '../MergePlayer';
import { playChapter } from '../playChapter';
import { habits } from '../playStory';
import { type Problem, TilePlayer } from '../TilePlayer';
import { WholeGame } from '../WholeGame';

const HOUR = 60 * 60 * 1000;
/** What a day at the merge board is: a few sittings, between which the energy comes back. */
const SITTINGS = 3;
const HOURS_BETWEEN = 8;
const PUZZLE_TOUCHES = 40;
/** In the finished state the player looks around for so long, and must find back from wherever that leads. */
const TOUCHES_AFTER_THE_END = 200;
/** What a day offers beside the story, by the buttons that lead there and pay. */
const OFFERS = [
  'topUI/rotBtn',
  'dailyPage/dailyBtn',
  'signBox/awardBtn',
  'dailyPage/RotBtn',
  'turntable/freeBtn',
  'dailyPage/lotBtn',
  'Lottery/oneBtn',
  'dailyMissionBtn/btn',
  'dailyMissionBox/awardBtn',
  'topUI/letterBtn',
  'letterPage/getBtn',
  'boxNode/getBtn',
];
const PUZZLES = ['buttons/clearBtn', 'topUI/catBtn'];
/** What the store holds once each of them has been used. */
const TRACES: [what: string, key: string, trace: RegExp][] = [
  ['sign-in', 'data_playerdata', /"signDays":[1-9]/],
  ['turntable', 'turnTable_date', /[1-9]/],
  ['capsules', 'Lottery_data', /"lastDate":[1-9]/],
  ['letters', 'GetLetterReward', /\d/],
  ['block puzzle', 'GameLevel', /^([2-9]|\d\d)/],
  ['tile challenge', 'BlockDay', /\d/],
];
const SHOWN_PROBLEMS = 5;

/** Plays the whole story from a new profile: chapters, merge board, puzzles, daily pages, adverts and reloads. */
export async function play({ runs = 2, seed, onRun }: PlayOptions) {
  const outcome = await inParallel(import.meta.url, { runs, seed, chapter: 1, onRun }, 1);
  process.stdout.write('story: every star was earned on the merge board, which is played by its rules, not by touch\n');
  return outcome;
}

/** The same, within one game. */
export async function playShare({ runs, seed, onRun }: Omit<Share, 'bot'> & PlayOptions): Promise<Outcome> {
  const game = new WholeGame(seed);
  const outcome: Outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  await game.start();
  game.errors.length = 0;
  for (let run = 1; run <= runs; run++) {
    const life = new Life(game);
    const problem = await life.live();
    if (problem && ++outcome[problem.kind] <= SHOWN_PROBLEMS)
      process.stdout.write(`story, run ${run} of seed ${seed}: ${problem.text}; ${life.about}\n`);
    onRun?.();
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}

/** One player's way through the story. */
class Life {
  private chapter!: ChapterPlayer;
  private readonly board: MergePlayer;
  private readonly visits: Record<string, () => Promise<string | undefined>> = {
    combieGame: () => this.earnStars(),
    gridGame: () => this.playPuzzle(),
    blockGame: async () => (await new TilePlayer(this.game).play())?.text,
  };

  constructor(private readonly game: WholeGame) {
    this.board = new MergePlayer(game, habits.casual);
  }

  get about() {
    const { cStoryID } = TaskData.Instance;
    return `chapter ${cStoryID}, task ${TaskData.Instance.GetTaskID()} after ${this.chapter.log.slice(-8)}`;
  }

  async live(): Promise<Problem | undefined> {
    const last = TaskData.Instance.MaxLevel;
    for (let chapter = 1; chapter <= last; chapter++) {
      this.chapter = new ChapterPlayer(this.game, chapter, async (scene) => this.visits[scene]?.());
      // Each later chapter begins where the one before has led.
      if (chapter === 1) await this.chapter.begin();
      const problem = await playChapter(this.chapter, chapter);
      if (problem) return problem;
    }
    for (let touches = 0; touches < TOUCHES_AFTER_THE_END; touches++) {
      const text = await this.chapter.act();
      if (text) return { kind: 'lost', text };
    }
    const problem = await playChapter(this.chapter, last);
    // Whoever never gets to a thing cannot find its faults.
    const missed = TRACES.filter(([, key, trace]) => !trace.test(this.game.store.getItem(key) ?? ''));
    return (
      problem ?? (missed.length ? { kind: 'stuck', text: `never used: ${missed.map(([what]) => what)}` } : undefined)
    );
  }

  /** A day at the board, without its scene; that has to show afterwards what the player has made. */
  private async earnStars() {
    const { game } = this;
    // The scene may have opened just now, and has still to lay out a new player's board.
    game.step(1);
    const before = CombieGameData.Instance.getStarCount();
    const isNeeded = this.chapter.lacksStars;
    director.run(node('board'));
    // The player's clock counts here; the host tells the new time afterwards.
    CloudManager.Instance.syncCloudTime = false;
    // Who has stars enough only looks in.
    for (let sitting = 0; sitting < (isNeeded ? SITTINGS : 1); sitting++) {
      this.board.play(15 * 60, () => {});
      game.now += HOURS_BETWEEN * HOUR;
    }
    const earned = CombieGameData.Instance.getStarCount();
    CloudManager.Instance.syncCloudTime = true;
    game.host.tell('checkTimeChangeResult', { serverTime: game.now });
    await game.reopen(() => 'combieGame');
    const kept = CombieGameData.Instance.getStarCount();
    if (kept !== earned) return `${kept} stars are left of ${earned}`;
    for (const offer of [...OFFERS, ...(game.random() < 0.4 ? PUZZLES : [])]) this.chapter.wishes.add(offer);
    // Stars that are not spent bring no new machines, so the orders of a player who keeps them can run dry.
    return earned > before || !isNeeded ? undefined : 'a whole day at the merge board has brought no star';
  }

  private async playPuzzle() {
    const player = new GridPlayer(this.game);
    const accounts = new GridAccounts(this.game);
    for (let touch = 0; touch < PUZZLE_TOUCHES; touch++) {
      await player.act();
      const problem = accounts.check(player.scene);
      if (problem) return problem;
    }
    return undefined;
  }
}
