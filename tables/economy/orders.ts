import { mergeChains } from '../config/mergeChains';
import { between, dropsOf, producers, weightsOf } from './producers';
import { starsOf } from './values';

/**
 * Something that the player draws items from. `since`: the stars after which every player can have it; `share`: how
 * much of the energy goes to it.
 */
interface Source {
  chain: string;
  since: number;
  share: number;
}

const sources: Source[] = [
  { chain: 'drop1', since: 0, share: 1 },
  { chain: 'drop3', since: 0, share: 0.9 },
  { chain: 'drop4', since: 60, share: 0.8 },
  { chain: 'drop5', since: 130, share: 0.7 },
  { chain: 'sdrop7', since: 180, share: 0.15 },
  { chain: 'drop6', since: 210, share: 0.3 },
  { chain: 'sdrop8', since: 240, share: 0.15 },
  { chain: 'drop2', since: 280, share: 0.25 },
  { chain: 'sdrop4', since: 330, share: 0.08 },
  { chain: 'drop11', since: 360, share: 0.35 },
  { chain: 'sdrop16', since: 430, share: 0.12 },
  { chain: 'drop7', since: 480, share: 0.25 },
  { chain: 'sdrop14', since: 540, share: 0.12 },
  { chain: 'tdrop1', since: 1000, share: 0.1 },
];

/** What items that turn by themselves become, with the stars after which an order may ask for it. */
const turned: Source[] = [
  { chain: 'tdrop4', since: 300, share: 0.05 },
  { chain: 'fdrop2', since: 640, share: 0.05 },
];

/** How much more a chain's first item costs where it is rare, or a machine, a container or a wait stands before it. */
const effort: Record<string, number> = {
  sdrop2: 3,
  sdrop3: 4,
  tdrop1: 6,
  tdrop2: 2,
  tdrop3: 2,
  tdrop4: 4,
  tdrop5: 3,
  tdrop6: 2,
  fdrop1: 4,
  fdrop2: 6,
};

/** The levels that orders ask for. What gives items itself is never asked for: the player would lose it. */
const askedLevels = (chain: string): [number, number] => {
  const from = producers[chain]?.from;
  return [2, from ? from - 1 : Object.keys(mergeChains[chain].levels).length];
};

/** Orders that stand fixed. */
export const fixed: Record<number, string[]> = {
  1: ['sdrop1_lv2'],
  2: ['sdrop1_lv3'],
  3: ['sdrop1_lv4'],
  4: ['sdrop1_lv4'],
  5: ['sdrop2_lv3'],
  6: ['sdrop1_lv3', 'sdrop2_lv2'],
  130: ['sdrop2_lv4', 'sdrop2_lv4'],
  200: ['sdrop5_lv6', 'sdrop5_lv5'],
  635: ['sdrop1_lv14'],
};

const ORDERS = 635;
const SINGLE_EVERY = 15;
/** First items that the player finds, or soon draws, at the very start. */
const onStartBoard = { sdrop1: 20, sdrop2: 1, sdrop5: 18, sdrop6: 14 };

/**
 * A player does the easy orders and leaves the hard ones, so those gather on show. An item therefore comes again only
 * after many orders, the more the dearer it is: so many for each first item in it.
 */
const APART_PER_ITEM = 2.2;
/** Whoever lacks the machine lacks all that it makes. So its whole chain counts as one thing, and comes again after: */
const MACHINE_MADE_APART = 30;
/** What machine-made things give in turn takes so long that its orders would still gather on show. Its chain comes after: */
const TWICE_MADE_APART = 70;
/** Cheap items come again after so many, that six orders on show ask for different things. */
const LEAST_APART = 5;
/** Orders on show at a time. */
const ON_SHOW = 6;
/** Orders on show are to keep different sources busy, so one comes again only after so many. */
const SOURCE_APART = 9;

/** How much of what can become a producer itself is merged on for that. */
const PART_FOR_MACHINES = 0.65;
/** How good the producers are that an order may count on, from the first level (0) to the top one (1). */
const OWNED_LEVEL = 0.3;

/** Some orders are quick, some take longer; in this rhythm. */
const rhythm = [0.7, 1, 1.4, 0.8, 1.1, 0.5, 1.5, 0.9];

/** First items' worth of energy that an order costs: a little more towards the end. */
const energyFor = (order: number) => rhythm[order % rhythm.length] * between([18, 26], order / ORDERS);

/**
 * Writes all orders. It keeps an account of what the player's energy brings in, chain by chain, and asks for what has
 * gathered most, so that the orders use up what the producers give and none asks for something rare.
 */
export function writeOrders() {
  const gathered: Record<string, number> = { ...onStartBoard };
  const orders: string[][] = [];
  let stars = 0;
  for (let order = 1; order <= ORDERS; order++) {
    gather(gathered, stars, energyFor(order));
    const targets = fixed[order] ?? choose(gathered, orders, order % SINGLE_EVERY === 0 ? 1 : 2, energyFor(order));
    for (const id of targets) {
      const [chain, level] = split(id);
      gathered[chain] = (gathered[chain] ?? 0) - worth(level);
      stars += starsOf(chain, level);
    }
    orders.push(targets);
  }
  return orders;
}

const split = (id: string): [string, number] => {
  const [chain, level] = id.split('_lv');
  return [chain, Number(level)];
};

/** How many first items are merged to this level. */
const worth = (level: number) => 2 ** (level - 1);

/** First items that an item costs, in the energy of a plain one. */
export function costOf(id: string) {
  const [chain, level] = split(id);
  return worth(level) * (effort[chain] ?? 1);
}

/** The chain whose items give this item. */
const sourceOf = (id: string) => {
  const [chain] = split(id);
  return sourceOfChain[chain] ?? chain;
};
const sourceOfChain: Record<string, string> = {};
// The first source that gives a chain counts.
for (const { chain } of [...sources].reverse())
  for (const drop of producers[chain].drops) sourceOfChain[split(drop)[0]] = chain;

function gather(gathered: Record<string, number>, stars: number, energy: number) {
  const open = [...sources, ...turned].filter(({ since }) => since <= stars);
  const total = open.reduce((sum, { share }) => sum + share, 0);
  for (const { chain, share } of open) {
    const spent = (energy * share) / total;
    if (!producers[chain]) {
      gathered[chain] = (gathered[chain] ?? 0) + spent / effort[chain];
      continue;
    }
    const top = Object.keys(mergeChains[chain].levels).length;
    const level = Math.round(between([producers[chain].from, top], Math.min(OWNED_LEVEL, stars / 3000)));
    const weights = weightsOf(chain, level, top);
    dropsOf(chain, level).forEach((id, index) => {
      const [product, productLevel] = split(id);
      const left = producers[product] ? 1 - PART_FOR_MACHINES : 1;
      gathered[product] = (gathered[product] ?? 0) + spent * weights[index] * worth(productLevel) * left;
    });
  }
}

/**
 * The items of an order: well supplied, near the energy that the order is to cost, and not asked for just before. Both
 * come from one source if they can, so that whatever the player taps soon serves some order.
 */
function choose(gathered: Record<string, number>, orders: string[][], count: number, energy: number) {
  const chosen: string[] = [];
  const ordersSince = (isMeant: (id: string) => boolean) =>
    orders.length - orders.findLastIndex((targets) => targets.some(isMeant));
  const fitness = (id: string) => {
    const [chain, level] = split(id);
    // Of two items one is the larger.
    const part = count === 1 ? 1 : chosen.length ? 0.3 : 0.7;
    const tooDear = level - 1 - Math.log2((energy * part) / (effort[chain] ?? 1));
    const supply = Math.log2(Math.max(gathered[chain], 0.5) / worth(level));
    const isMachineMade = /^[tf]/.test(chain);
    const leastApart = chain.startsWith('f') ? TWICE_MADE_APART : isMachineMade ? MACHINE_MADE_APART : LEAST_APART;
    const apart = Math.max(leastApart, APART_PER_ITEM * costOf(id));
    const nearness = 1 - ordersSince((other) => (isMachineMade ? split(other)[0] === chain : other === id)) / apart;
    const source = sourceOf(id);
    const sourceNearness = 1 - ordersSince((other) => sourceOf(other) === source) / SOURCE_APART;
    const isAlike = orders.slice(1 - ON_SHOW).some((targets) => targets.join() === [...chosen, id].join());
    const isFromSame = chosen.some((other) => sourceOf(other) === source);
    return (
      (supply < 0 ? 4 * supply : Math.min(supply, 1.5)) -
      (tooDear > 0 ? 2.5 * tooDear : -tooDear) -
      (nearness > 0 ? 3 + 8 * nearness : 0) -
      (chosen.some((other) => split(other)[0] === chain) ? 4 : 0) -
      (isAlike ? 10 : 0) +
      (isFromSame ? 1 : -3 * Math.max(0, sourceNearness))
    );
  };
  const items = Object.keys(gathered).flatMap((chain) => {
    const [lowest, highest] = askedLevels(chain);
    return Array.from({ length: highest - lowest + 1 }, (_, index) => `${chain}_lv${lowest + index}`);
  });
  while (chosen.length < count) {
    const left = items.filter((id) => !chosen.includes(id)).map((id) => ({ id, fitness: fitness(id) }));
    chosen.push(left.reduce((best, item) => (item.fitness > best.fitness ? item : best)).id);
  }
  return chosen;
}
