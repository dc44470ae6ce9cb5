import { director, events, type Node, PAGE_HIDDEN, PAGE_SHOWN } from '../../../src/engine';
import { tasksOf } from '../../../src/game/chapter/chapterTasks';
import { CombieGameData } from '../../../src/game/combieGame/CombieGameData';
import { CombieItemInfo } from '../../../src/game/combieGame/CombieItemInfo';
import { GoldData } from '../../../src/game/DataMgr/GoldData';
import { TaskData } from '../../../src/game/DataMgr/TaskData';
import { DailyMissionData, MISSIONS } from '../../../src/game/daily/DailyMissionData';
import { tap } from '../../press';
import type { Outcome, PlayOptions } from '../Bot';
import { canPress, shownButtons } from '../buttons';
import { DailyAccounts } from '../DailyAccounts';
import { inParallel, type Share } from '../inParallel';
import { WholeGame } from '../WholeGame';

const DAYS = 60;
const HOUR = 60 * 60 * 1000;
const TOUCHES_A_VISIT = 25;
/** A player who cannot get back to the chapter with so many touches is stuck. */
const MOST_TOUCHES_HOME = 500;
/** For so long the screen is locked after a video, and then it pays. */
const VIDEO_LOCK = 1.5;
const SHOWN_PROBLEMS = 5;

/** The pages that are played, by the buttons that lead to them from the chapter. */
const DOORS = ['signBtn', 'rotBtn', 'letterBtn', 'friendBtn', 'btn'];
const PAGES = [
  'dailyPage',
  'signBox',
  'turntable',
  'Lottery',
  'letterPage',
  'firstletter',
  'choosefriend',
  'changePage',
  'dailyMissionBox',
];
const PAYING = ['signBox', 'turntable', 'Lottery', 'letterPage', 'changePage', 'dailyMissionBox'];
/** Lead out of a page; from one that is no daily page nothing else is pressed. */
const WAYS_OUT = /^(close|quit|return|confirm)/i;
const LETTERS = [1, 2, 3, 4, 5, 6];

/** Lives sixty days with the daily pages: clocks are changed, videos fail or answer late, the game is closed anywhere. */
export function play({ runs = 4, seed, onRun }: PlayOptions) {
  return inParallel(import.meta.url, { runs, seed, chapter: 1, onRun });
}

/** The same, within one game. */
export async function playShare({ runs, seed, onRun }: Omit<Share, 'bot'> & PlayOptions): Promise<Outcome> {
  const videos = new Videos();
  const game = new WholeGame(seed, (onEnd) => videos.begin(onEnd));
  const outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  await game.start();
  game.errors.length = 0;
  const payers = new Set<string>();
  for (let run = 1; run <= runs; run++) {
    const life = new DailyLife(game, videos);
    const problem = await life.live();
    if (problem && ++outcome[problem.kind] <= SHOWN_PROBLEMS)
      process.stdout.write(
        `daily, run ${run} of seed ${seed}: ${problem.text}\n  after ${life.log.slice(-8).join(', ')}\n  stored ${life.stored}\n`,
      );
    for (const payer of life.payers) payers.add(payer);
    onRun?.();
  }
  // Whoever never gets to a page cannot find its faults.
  for (const page of PAYING.filter((name) => !payers.has(name))) {
    outcome.stuck++;
    process.stdout.write(`daily, seed ${seed}: ${page} has never paid\n`);
  }
  outcome.errors = game.errors.length;
  for (const error of game.errors.slice(0, SHOWN_PROBLEMS))
    process.stdout.write(`${error instanceof Error ? error.stack : error}\n`);
  return outcome;
}

/** A host whose videos end when the bot wants. */
class Videos {
  end?: (isSeen: boolean) => void;

  begin(onEnd: (isSeen: boolean) => void) {
    this.end = onEnd;
  }
}

interface Problem {
  kind: 'stuck' | 'lost';
  text: string;
}

class DailyLife {
  readonly log: string[] = [];
  private accounts!: DailyAccounts;

  constructor(
    private readonly game: WholeGame,
    private readonly videos: Videos,
  ) {}

  /** The pages that have paid something. */
  get payers() {
    return this.accounts.payers;
  }

  get stored() {
    return JSON.stringify(Object.fromEntries(this.game.store.texts));
  }

  async live(): Promise<Problem | undefined> {
    await this.begin();
    for (let day = 0; day < DAYS; day++) {
      const text = (await this.comeBack(day)) ?? (await this.visit());
      if (text) return { kind: 'lost', text };
      const way = await this.goHome();
      if (way) return way;
    }
    return undefined;
  }

  /** A player in the middle of the second chapter, to whom everything is open. */
  private async begin() {
    const { store, random } = this.game;
    const stored = {
      data_showOpen: '1',
      GameInit: '1',
      Story1Init: '1',
      Story2Init: '1',
      isShowDiamondTip: '1',
      StoryID: '2',
      FinishStoryTask1: JSON.stringify(tasksOf(1)),
      FinishStoryTask2: JSON.stringify(tasksOf(2).slice(0, 20)),
      GetLetterPerson: JSON.stringify(LETTERS.slice(0, 1 + Math.floor(random() * LETTERS.length))),
      // All prices and prizes count in fives: no balance ever comes to 0, with which the next start would begin anew.
      GoldNum: '2003',
      DiamondNum: '2003',
      // More than grows back by itself
      CombieGame_data: JSON.stringify({ isInit: true, guideProgress: 8, level: 7, energyCount: 500, storageCount: 6 }),
    };
    store.texts.clear();
    for (const [key, text] of Object.entries(stored)) store.setItem(key, text);
    this.videos.end = undefined;
    await this.reopen();
    this.accounts = new DailyAccounts(this.game);
  }

  private async reopen() {
    this.log.push('reload');
    this.videos.end = undefined;
    await this.game.reopen(() => TaskData.Instance.GetSceneName());
  }

  /** The next visit: sometimes shortly before midnight, sometimes with a clock that has been set back. */
  private async comeBack(day: number) {
    const { game } = this;
    const { random } = game;
    const hour = random() < 0.3 ? 23.99 : 7 + 14 * random();
    const passed = new Date(game.now).setHours(24, 0, 0, 0) + hour * HOUR - game.now;
    game.now += random() < 0.08 ? -passed : passed;
    this.log.push(`day ${day}`);
    if (random() < 0.6) {
      // The game has been in the background.
      return this.accounts.pass(() => {
        events.emit(PAGE_HIDDEN);
        events.emit(PAGE_SHOWN);
        game.step(0.5);
      });
    }
    this.tellTime(game.now);
    this.accounts.lookAtClock();
    await this.reopen();
    return this.accounts.reopen();
  }

  private async visit() {
    if (GoldData.Instance.GetDiamondNum() < 200) GoldData.Instance.SetDiamondNum(1000);
    if (GoldData.Instance.GetGoldNum() < 200) GoldData.Instance.SetGoldNum(1000);
    // The merge game has given some of what the missions ask for, or all.
    const merge = CombieGameData.Instance;
    const isDiligent = this.game.random() < 0.3;
    const found = MISSIONS.filter(() => isDiligent || this.game.random() < 0.3);
    merge.setStorageItems(
      found.map((mission) => new CombieItemInfo(DailyMissionData.Instance.getMissionItem(mission))),
    );
    this.accounts.accept();
    for (let touches = 0; touches < TOUCHES_A_VISIT; touches++) {
      const problem = await this.act(1);
      if (problem) return problem;
    }
    return undefined;
  }

  /** Leaves every page. */
  private async goHome(): Promise<Problem | undefined> {
    for (let touches = 0; touches < MOST_TOUCHES_HOME; touches++) {
      if (!this.videos.end && !openPage()) return undefined;
      const text = await this.act(20);
      if (text) return { kind: 'lost', text };
    }
    return { kind: 'stuck', text: `no way out of ${openPage()?.name ?? 'a video'}` };
  }

  /** `haste` is how much more the player likes to close pages than to use them. */
  private async act(haste: number) {
    const { game, accounts, videos } = this;
    const { random } = game;
    const chance = random();
    if (chance < 0.004) {
      await this.reopen();
      return accounts.reopen();
    }
    if (chance < 0.02) {
      const change = (random() - 0.5) * 40 * HOUR;
      return accounts.pass(() => {
        if (random() < 0.5) game.now += change;
        else this.tellTime(game.now + change);
        game.step(0.1);
      });
    }
    const { end } = videos;
    const problem = end && random() < 0.5 ? this.endVideo(end) : this.pressSomething(haste);
    return problem ?? accounts.pass(() => game.step(random() < 0.2 ? 0.1 : 1.5 * random()));
  }

  /** What the host says counts for the game clock. */
  private tellTime(serverTime: number) {
    this.game.host.tell('checkTimeChangeResult', { serverTime });
  }

  private endVideo(end: (isSeen: boolean) => void) {
    // Its reward must not come on another day than its end.
    if (this.accounts.isAlmostMidnight) return undefined;
    const isSeen = this.game.random() < 0.7;
    this.log.push(isSeen ? 'video' : 'no video');
    this.videos.end = undefined;
    return this.accounts.endVideo(isSeen, () => {
      end(isSeen);
      this.game.step(VIDEO_LOCK);
    });
  }

  private pressSomething(haste: number) {
    const { random } = this.game;
    const buttons = shownButtons(director.scene!).filter(isWanted);
    while (buttons.length) {
      const weights = buttons.map(({ name }) => (WAYS_OUT.test(name) ? 0.4 * haste : 1));
      let rest = random() * weights.reduce((sum, weight) => sum + weight);
      const chosen = weights.findIndex((weight) => {
        rest -= weight;
        return rest < 0;
      });
      const [button] = buttons.splice(Math.max(0, chosen), 1);
      if (!canPress(button)) continue;
      const page = pageOf(button) ?? '';
      this.log.push(`${page} ${button.name}`);
      const press = () =>
        this.accounts.press(page, button, () => {
          const { end } = this.videos;
          tap(button);
          return this.videos.end !== end;
        });
      const problem = press();
      // Impatient fingers tap twice.
      return problem ?? (random() < 0.3 && button.isLive && canPress(button) ? press() : undefined);
    }
    return undefined;
  }
}

/** The daily page that a button belongs to. */
function pageOf(button: Node) {
  for (let node: Node | null = button; node; node = node.parent) if (PAGES.includes(node.name)) return node.name;
  return undefined;
}

/** The topmost page over the chapter. */
const openPage = () =>
  director.scene!.find('Canvas/UI')!.children.findLast((node) => node.active && node.blocksTouches && node.scale > 0);

function isWanted(button: Node) {
  if (pageOf(button)) return true;
  return openPage() ? WAYS_OUT.test(button.name) : DOORS.includes(button.name);
}
