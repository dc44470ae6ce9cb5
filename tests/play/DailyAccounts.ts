import { CloudManager } from '../../src/cloud/CloudManager';
import { Label, type Node, Sprite, Toggle } from '../../src/engine';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { GridGameData } from '../../src/game/gridGame/GridGameData';
import type { WholeGame } from './WholeGame';

/** What the player has: balances, merge items that wait for the board ("award:…") and those in storage ("item:…"). */
type Amounts = Record<string, number>;

/** What may rightly happen to the balances now: one of these changes, and nothing else. */
type Deal = { changes: Amounts[]; onPaid?: () => void };

const HOUR = 60 * 60 * 1000;
const NOTHING: Deal = { changes: [{}] };

const SIGN_IN: Amounts[] = [
  { energy: 15 },
  { diamonds: 20 },
  { gold: 50 },
  { energy: 30 },
  { diamonds: 30 },
  { gold: 100 },
  { hammers: 3 },
  { bombs: 3 },
];
const SECTORS: Amounts[] = [
  { hammers: 1 },
  { diamonds: 10 },
  { gold: 20 },
  { bombs: 2 },
  { diamonds: 5 },
  { gold: 30 },
  { diamonds: 15 },
  { gold: 15 },
];
const DRAW = { oneBtn: 15, tenBtn: 100 };
const OPTION_PRICE = 100;
const GIFT = 30;
const MISSIONS = 6;
const CHEST = 'boxdrop10_lv1';
/** By the pictures that stand for them; everything else is a merge item. */
const CURRENCIES: Record<string, string> = {
  drop8_lv1: 'energy',
  drop9_lv1: 'gold',
  drop10_lv1: 'diamonds',
  icon_star: 'stars',
};

const dayOf = (time: number) => new Date(time).setHours(0, 0, 0, 0);
const seek = (node: Node, name: string) => [...node.walk()].find((each) => each.name === name);
const pictureIn = (node?: Node) => node?.getComponent(Sprite)?.picture ?? '';
const count = (ids: string[], kind: string) => {
  const counted: Amounts = {};
  for (const id of ids) counted[`${kind}:${id}`] = (counted[`${kind}:${id}`] ?? 0) + 1;
  return counted;
};

function owned(): Amounts {
  const [merge, money, grid] = [CombieGameData.Instance, GoldData.Instance, GridGameData.Instance];
  // The queue can only be read as it is stored.
  const { levelAwards } = Reflect.get(merge, 'record').data as { levelAwards: string[] };
  return {
    gold: money.GetGoldNum(),
    diamonds: money.GetDiamondNum(),
    stars: merge.getStarCount(),
    energy: merge.getEnergy(),
    hammers: grid.getToolCount(1),
    bombs: grid.getToolCount(2),
    ...count(levelAwards, 'award'),
    ...count(
      merge.getStorageItems().map(({ id }) => id),
      'item',
    ),
  };
}

function sumOf(...all: Amounts[]) {
  const sum: Amounts = {};
  for (const amounts of all) for (const [key, amount] of Object.entries(amounts)) sum[key] = (sum[key] ?? 0) + amount;
  for (const key of Object.keys(sum)) if (!sum[key]) delete sum[key];
  return sum;
}
const times = (amounts: Amounts, factor: number) =>
  Object.fromEntries(Object.entries(amounts).map(([key, amount]) => [key, amount * factor]));
const isSame = (one: Amounts, other: Amounts) => !Object.keys(sumOf(one, times(other, -1))).length;

/**
 * Keeps books of its own on the daily pages: from what is shown and pressed it knows what must be paid, and compares
 * the balances.
 */
export class DailyAccounts {
  /** The pages that have paid something. */
  readonly payers = new Set<string>();
  private before = owned();
  /** What the video that plays will bring. */
  private video?: (isSeen: boolean) => Deal;

  // Sign-in
  private signDays = 0;
  private lastSignIn = Number.NEGATIVE_INFINITY;
  /** The clock has been before the last sign-in's day: what counts as that day is the game's own affair. */
  private isBeforeSignIn = false;
  // Turntable, on the game clock
  private lastSpin = Number.NEGATIVE_INFINITY;
  private isVideoSpinUsed = false;
  private freeSpins = 0;
  // Lottery, on the device clock
  private prizesSince = Number.NEGATIVE_INFINITY;
  private drawn = 0;
  // Once in a lifetime
  private readonly letters = new Set<string>();
  private readonly friends = new Set<string>();
  // Missions
  private readonly missions = new Set<string>();
  private hasChest = false;
  private missionsSince: number;

  constructor(private readonly game: WholeGame) {
    this.missionsSince = this.clock;
  }

  private get clock() {
    return CloudManager.Instance.getDate().getTime();
  }

  get isAlmostMidnight() {
    return dayOf(this.clock) !== dayOf(this.clock + 3000);
  }

  /** The player has got something beside the daily pages. */
  accept() {
    this.before = owned();
  }

  /** Presses a button, and tells what is wrong with what it pays. `act` returns whether a video has begun. */
  press(page: string, button: Node, act: () => boolean) {
    const video = this.videoOf(page, button);
    const deal = this.dealOf(page, button);
    // A new video takes the place of one that still plays.
    if (act()) this.video = video;
    return this.check(deal, `${page} ${button.name}`);
  }

  /** A video has been seen or not. */
  endVideo(isSeen: boolean, act: () => void) {
    const deal = this.video?.(isSeen) ?? NOTHING;
    this.video = undefined;
    act();
    return this.check(deal, 'a video');
  }

  /** While nobody presses anything, nothing is paid. */
  pass(act: () => void) {
    act();
    this.lookAtClock();
    return this.check(NOTHING, 'nobody');
  }

  /** Also due before the game is opened, which may take it past midnight. */
  lookAtClock() {
    // A clock that was set back begins the wait anew.
    this.lastSpin = Math.min(this.lastSpin, this.clock);
    if (this.canSpin) this.isVideoSpinUsed = false;
    if (dayOf(this.clock) < dayOf(this.lastSignIn)) this.isBeforeSignIn = true;
    this.missionsSince = Math.min(this.missionsSince, this.clock);
    if (dayOf(this.clock) === dayOf(this.missionsSince)) return;
    this.missionsSince = this.clock;
    this.missions.clear();
    this.hasChest = false;
  }

  /** The game was closed and opened again: everything is as it was. */
  reopen() {
    this.video = undefined;
    this.lookAtClock();
    return this.check(NOTHING, 'the start');
  }

  private check({ changes, onPaid }: Deal, who: string) {
    this.lookAtPrizes();
    const change = sumOf(owned(), times(this.before, -1));
    this.before = owned();
    const isRight = changes.some((each) => isSame(each, change));
    const time = new Date(this.clock).toLocaleString();
    if (!isRight) return `${time}: ${who} pays ${JSON.stringify(change)} and not ${JSON.stringify(changes)}`;
    if (!isSame(change, {})) {
      this.payers.add(who.split(' ')[0]);
      onPaid?.();
    }
    return this.isStored() ? undefined : `${who}: what is stored is something else`;
  }

  private isStored() {
    const { store } = this.game;
    const { gold, diamonds } = this.before;
    const isSaved = (key: string, amount: number) => Number(store.getItem(key) ?? amount) === amount;
    return isSaved('GoldNum', gold) && isSaved('DiamondNum', diamonds);
  }

  // What a button pays at once

  private dealOf(page: string, button: Node): Deal {
    const { name } = button;
    const root = pageOf(button, page);
    if (page === 'signBox' && name === 'awardBtn') return this.signIn(1);
    if (page === 'turntable' && name === 'freeBtn' && !seek(root, 'videoIcon')?.active) return this.spin();
    if (page === 'Lottery' && (name === 'oneBtn' || name === 'tenBtn')) return this.draw(root, name);
    if (page === 'letterPage' && name === 'getBtn') return this.once(this.letters, tabOf(root));
    if (page === 'changePage' && name === 'confirmBtn') return this.once(this.friends, figureOf(root));
    if (page === 'changePage' && button.getComponent(Toggle)) return this.option(button);
    if (page === 'dailyMissionBox' && name === 'awardBtn') return this.exchange(button.parent!);
    if (page === 'dailyMissionBox' && name === 'awardDiamonBtn') return this.openChest();
    return NOTHING;
  }

  /** What the video brings that a button asks for. Its answer may come on another day. */
  private videoOf(page: string, button: Node) {
    if (page === 'signBox' && button.name === 'videoBtn')
      return (isSeen: boolean) => (isSeen ? this.signIn(2) : NOTHING);
    if (page === 'turntable' && button.name === 'freeBtn') {
      const { freeSpins } = this;
      return (isSeen: boolean) => this.spinForVideo(isSeen, freeSpins);
    }
    return undefined;
  }

  /** Once a day; the ninth is the first of the next eight. */
  private signIn(factor: number): Deal {
    const isSigned = dayOf(this.clock) === dayOf(this.lastSignIn);
    if (isSigned && !this.isBeforeSignIn) return NOTHING;
    const day = this.signDays % SIGN_IN.length;
    const onPaid = () => {
      this.signDays = day + 1;
      this.lastSignIn = this.clock;
      this.isBeforeSignIn = false;
    };
    return { changes: [times(SIGN_IN[day], factor), ...(this.isBeforeSignIn ? [{}] : [])], onPaid };
  }

  private get canSpin() {
    return this.clock - this.lastSpin >= 8 * HOUR;
  }

  private spin(): Deal {
    if (!this.canSpin) return NOTHING;
    const onPaid = () => {
      this.lastSpin = this.clock;
      this.isVideoSpinUsed = false;
      this.freeSpins++;
    };
    return { changes: SECTORS, onPaid };
  }

  /** Once between two free spins. A late answer counts for the time in which the video was asked for. */
  private spinForVideo(isSeen: boolean, askedAfter: number): Deal {
    if (isSeen && askedAfter !== this.freeSpins) return { changes: SECTORS };
    if (!isSeen || this.isVideoSpinUsed) return NOTHING;
    const onPaid = () => {
      this.isVideoSpinUsed = true;
    };
    return { changes: SECTORS, onPaid };
  }

  /** One of the prizes that are still there, or all ten. */
  private draw(page: Node, button: keyof typeof DRAW): Deal {
    const price = DRAW[button];
    if (this.before.diamonds < price) return NOTHING;
    const prizes = Array.from({ length: 10 }, (_, i) => {
      const slot = seek(page, `prize${i + 1}`)!;
      return prizeOf(pictureIn(seek(slot, `${i + 1}`)), seek(slot, 'count')!);
    });
    const left = prizes.filter((_, i) => !seek(page, `prize${i + 1}`)!.find('check')!.active);
    if (left.length !== prizes.length - this.drawn) return { changes: [] };
    const changes = button === 'oneBtn' ? left : [sumOf(...prizes)];
    // Counted at once: fifteen diamonds for fifteen change no balance.
    this.drawn += button === 'oneBtn' ? 1 : prizes.length;
    return { changes: changes.map((prize) => sumOf(prize, { diamonds: -price })) };
  }

  /** New ones come every eight hours, also on a page that closes, where nobody sees them. */
  private lookAtPrizes() {
    const stored = this.game.store.getItem('Lottery_data');
    const since: number = stored ? JSON.parse(stored).lastDate : this.prizesSince;
    const waited = since - this.prizesSince;
    if (waited < 0 || waited >= 8 * HOUR) this.drawn = 0;
    this.prizesSince = since;
  }

  private once(done: Set<string>, key: string): Deal {
    if (done.has(key)) return NOTHING;
    return { changes: [{ diamonds: GIFT }], onPaid: () => void done.add(key) };
  }

  private option(toggle: Node): Deal {
    const isLocked = toggle.find('gold')!.active && !toggle.getComponent(Toggle)!.isOn;
    return isLocked && this.before.gold >= OPTION_PRICE ? { changes: [{ gold: -OPTION_PRICE }] } : NOTHING;
  }

  private exchange(row: Node): Deal {
    if (this.missions.has(row.name)) return NOTHING;
    const [item, award] = ['missionIcon', 'awardIcon'].map((icon) => pictureIn(seek(row, icon)));
    const changes = [{ [`item:${item}`]: -1, [`award:${award}`]: 1 }];
    return { changes, onPaid: () => void this.missions.add(row.name) };
  }

  private openChest(): Deal {
    if (this.hasChest || this.missions.size < MISSIONS) return NOTHING;
    const onPaid = () => {
      this.hasChest = true;
    };
    return { changes: [{ [`award:${CHEST}`]: 1 }], onPaid };
  }
}

function pageOf(button: Node, page: string) {
  let node = button;
  while (node.name !== page && node.parent) node = node.parent;
  return node;
}

function prizeOf(picture: string, shown: Node): Amounts {
  const amount = Number(shown.getComponent(Label)!.text.replace('×', ''));
  return picture in CURRENCIES ? { [CURRENCIES[picture]]: amount } : { [`award:${picture}`]: 1 };
}

/** The letter on show, by its tab. */
const tabOf = (page: Node) => [...page.walk()].find((node) => node.getComponent(Toggle)?.isOn)!.name;
/** Who stands in the photo booth. */
const figureOf = (page: Node) => seek(page, 'allperson')!.children.find(({ active }) => active)!.name;
