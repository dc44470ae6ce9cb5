import { ActivityAwardType, ActivityData } from '../../src/game/DataMgr/ActivityData';
import { ConfigManager } from '../../src/game/DataMgr/ConfigManager';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import type { GridGame } from '../../src/game/gridGame/GridGame';
import { GridGameData } from '../../src/game/gridGame/GridGameData';
import type { Round } from '../../src/game/gridGame/rules/Round';
import type { WholeGame } from './WholeGame';

type Amounts = Record<string, number>;

const PROPS = ['prop1', 'prop2', 'prop3'];
const TOOLS = ['tool1', 'tool2', 'tool3', 'tool4'];
const TOOL_PRICES = [150, 150, 100, 120];
const AWARD_FACTORS = [1, 1.5, 2, 3];

/** Everything that can rightly happen to what the player has. */
const deals: Amounts[] = [
  // Starts a level, and gets the heart back if it doesn't end; a video brings one as well.
  { hearts: -1 },
  { hearts: 1 },
  { gold: 100 },
  ...PROPS.flatMap((prop) => [{ [prop]: -1 }, { [prop]: 1 }, { [prop]: 3, gold: -120 }]),
  ...TOOLS.flatMap((tool, i) => [{ [tool]: -1 }, { [tool]: 3, gold: -TOOL_PRICES[i] }]),
  ...AWARD_FACTORS.map((factor) => ({ level: 1, gold: 30 * factor, diamonds: 4 * factor })),
];

const missionOf = (id: number) => ConfigManager.Instance.getActivityMission(id)!;

function missionDeal(id: number): Amounts {
  const { awardType, award } = missionOf(id);
  const kinds = {
    [ActivityAwardType.infinite]: 'minutes',
    [ActivityAwardType.diamand]: 'diamonds',
    [ActivityAwardType.gold]: 'gold',
    [ActivityAwardType.bomb]: 'tool2',
    [ActivityAwardType.hammer]: 'tool1',
  };
  return { missions: 1, [kinds[awardType as ActivityAwardType]]: award };
}

function owned(): Amounts {
  const [record, money, activity] = [GridGameData.Instance, GoldData.Instance, ActivityData.Instance];
  const missions = activity.getMissionId();
  const spent = Array.from({ length: missions }, (_, id) => missionOf(id).missionCount);
  return {
    hearts: record.getHeartCount(),
    gold: money.GetGoldNum(),
    diamonds: money.GetDiamondNum(),
    level: GamePersonData.Instance.GetGameLevel(),
    // Won ones begin when their icon has landed.
    minutes: record.getInfinityTime() / 60 + record.getMinutesDue(),
    missions,
    apples: spent.reduce((sum, count) => sum + count, activity.getAppleCount()),
    ...Object.fromEntries(PROPS.map((prop, i) => [prop, record.getPropCount(i + 1)])),
    ...Object.fromEntries(TOOLS.map((tool, i) => [tool, record.getToolCount(i + 1)])),
  };
}

/** Watches over what the player pays and wins. */
export class GridAccounts {
  private before = owned();
  private scene?: GridGame | null;
  private round?: Round;
  private wonRound?: Round;
  /** Levels that were won and have not paid yet, and their apples. */
  private wins = 0;
  private apples = 0;
  /** Hearts that were taken for levels that have not begun. */
  private taken = 0;

  constructor(private readonly game: WholeGame) {}

  /** What is wrong since the last time. */
  check(scene?: GridGame | null): string | undefined {
    const [before, after] = [this.before, owned()];
    this.before = after;
    const change = Object.fromEntries(Object.keys(after).map((key) => [key, after[key] - before[key]]));
    this.taken -= change.hearts;
    this.follow(scene);
    this.wins -= change.level;
    this.apples -= change.apples;
    // Unlimited hearts come to their end by themselves.
    if (change.minutes < 0) change.minutes = 0;
    change.apples = 0;
    // Whoever has spent all begins anew with a little when the game is opened again.
    const gifts: Amounts[] = [...(before.gold ? [] : [{ gold: 10 }]), ...(before.diamonds ? [] : [{ diamonds: 3 }])];
    const missions = after.missions ? [missionDeal(after.missions - 1)] : [];
    if (!isExplained(change, [...deals, ...gifts, ...missions])) return `strange change: ${JSON.stringify(change)}`;
    if (this.wins < 0) return 'a level pays that was not won';
    if (this.taken > 1) return 'a level takes two hearts';
    return this.isStored() ? undefined : 'what is stored is something else';
  }

  /** After the game was opened again nothing is due any more. */
  close() {
    if (this.wins > 0) return 'a won level has not paid';
    return this.apples > 0 ? `${this.apples} apples are missing` : undefined;
  }

  private follow(scene?: GridGame | null) {
    const round = scene?.round;
    // Whoever leaves before a level begins has spent the heart.
    if (scene !== this.scene || round !== this.round) this.taken = 0;
    this.scene = scene;
    this.round = round;
    if (!round?.levelPass || scene!.isFirstGuide || round === this.wonRound) return;
    this.wonRound = round;
    this.wins++;
    const isActive = ConfigManager.Instance.getGridLevelInfo(scene!.currLevel)!.activity === 1;
    if (isActive && !ActivityData.Instance.missionOver()) this.apples += round.field.appleCount;
  }

  private isStored() {
    const { store } = this.game;
    const { data } = Reflect.get(GridGameData.Instance, 'record');
    const { gold, diamonds, level } = this.before;
    const isSaved = (key: string, amount: number) => Number(store.getItem(key) ?? amount) === amount;
    return (
      store.getItem('GridGame_data') === JSON.stringify(data) &&
      isSaved('GoldNum', gold) &&
      isSaved('DiamondNum', diamonds) &&
      isSaved('GameLevel', level)
    );
  }
}

/** Whether a few deals together make the change. */
function isExplained(change: Amounts, known: Amounts[], depth = 5): boolean {
  const open = Object.keys(change).find((key) => change[key]);
  if (!open) return true;
  if (!depth) return false;
  return known.some((deal) => {
    if (!deal[open] || Math.sign(deal[open]) !== Math.sign(change[open])) return false;
    const rest = { ...change };
    for (const [key, amount] of Object.entries(deal)) rest[key] -= amount;
    return isExplained(rest, known, depth - 1);
  });
}
