/*
 * Calls the rules of the merge board at random and keeps books on them. Each action returns the
 * change it claims to have made, or nothing if the holdings must stay equal. The play loop counts
 * the holdings before the action, then lets compare add the claimed change and look for any
 * difference, and checkState tests what has to hold after any action. All of this works on the
 * shared CombieGameData and GoldData instances, so what an action needs from the old state must be
 * read before it calls its rule.
 */
import { CombieConfData, CombieProduceType } from '../../../src/game/combieGame/CombieConfData';
import { CombieGameData } from '../../../src/game/combieGame/CombieGameData';
import { type CombieItemInfo, CombieItemType } from '../../../src/game/combieGame/CombieItemInfo';
import { awardOf, collect } from '../../../src/game/combieGame/rules/awards';
import { board, CELLS, placeAward } from '../../../src/game/combieGame/rules/board';
import { regenerateEnergy } from '../../../src/game/combieGame/rules/energy';
import {
  COBWEB_PRICE,
  collectNewItemDiamonds,
  freeCobweb,
  isClosed,
  openChest,
  type Sale,
  sell,
  skipClock,
  undo,
} from '../../../src/game/combieGame/rules/itemActions';
import { drop, mergePairs } from '../../../src/game/combieGame/rules/merging';
import { deliver, ownedTargets, starsFor } from '../../../src/game/combieGame/rules/orders';
import { clockOf, passClocks, produce } from '../../../src/game/combieGame/rules/producing';
import {
  buyNewOffers,
  buyOffer,
  dailyGoods,
  offer,
  payVideo,
  REFRESH_PRICE,
  renewShop,
  takeDailyItem,
} from '../../../src/game/combieGame/rules/shop';
import { buySlot, dropStored, slotPrice, store, takeOut } from '../../../src/game/combieGame/rules/storage';
import { nextLevel } from '../../../src/game/combieGame/rules/twins';
import { GoldData } from '../../../src/game/DataMgr/GoldData';
import type { Outcome, PlayOptions } from '../Bot';
import { MergeGame } from '../mergeGame';

const { AwardProduce, OpenProduce } = CombieProduceType;
const ACTIONS = 25_000;
const SHOWN_PROBLEMS = 5;

/** What is done more often than the rest. */
const often = ['tap', 'tap', 'tap', 'tap', 'merge', 'merge', 'merge', 'drag'];

/** What an action may change; everything else has to stay as it was. */
interface Change {
  /**
   * One entry for each piece: a merge of two equal items names the same id twice.
   */
  lost?: string[];
  gained?: string[];
  /**
   * Differences, negative for a price. A purse that is left out must not move.
   */
  gold?: number;
  diamonds?: number;
  stars?: number;
}

const record = () => CombieGameData.Instance;

/** Does one random thing after another on the merge board, and checks after each that nothing vanished or doubled. */
export async function play({ runs = 4, seed, onRun }: PlayOptions): Promise<Outcome> {
  const outcome: Outcome = { runs, stuck: 0, lost: 0, errors: 0 };
  for (let run = 0; run < runs; run++) {
    // With seed 100, the run printed as 3 was started with 102.
    const game = new MergeGame(seed + run);
    await game.start();
    const actions = actionsFor(game);
    // Every action stands here once and the frequent ones again, so tap has 5 of the 31 places,
    // merge 4 and drag 2.
    const names = [...Object.keys(actions), ...often];
    const complain = (kind: 'lost' | 'errors', about: string) => {
      if (++outcome[kind] <= SHOWN_PROBLEMS) console.log(`merge, run ${run + 1}: ${about}`);
    };
    for (let count = 1; count <= ACTIONS; count++) {
      const name = names[Math.floor(game.random() * names.length)];
      const before = holdings();
      try {
        const change = actions[name]() ?? {};
        // The state is only checked if the holdings agree, so an action brings one complaint at
        // most.
        const problem = compare(before, change) ?? checkState(game);
        if (problem) complain('lost', `action ${count}, ${name}: ${problem}`);
      } catch (error) {
        // After a throw the run goes on; the next action takes the holdings as it finds them.
        complain('errors', `action ${count}, ${name}: ${error}`);
      }
    }
    if (isStuck()) outcome.stuck++;
    onRun?.();
  }
  return outcome;
}

function actionsFor(game: MergeGame): Record<string, () => Change | undefined> {
  // A whole number from 0 to count - 1. For an empty list it gives 0, and the lookup then finds
  // undefined.
  const any = (count: number) => Math.floor(game.random() * count);
  /** Mostly a cell that the action is meant for, but now and then any. */
  const cell = (isMeant: (item: CombieItemInfo) => boolean = () => true) => {
    const meant = board().flatMap((item, place) => (item && isMeant(item) ? [place] : []));
    // One time in five, or if no item fits, any cell is taken, even an empty one, so the rules
    // also meet input they have to refuse.
    return meant.length && any(5) ? meant[any(meant.length)] : any(CELLS);
  };
  // May be one past the last slot: with 6 slots it gives 0 to 6.
  const slot = () => any(record().getStorageCount() + 1);
  const idAt = (place: number) => board()[place]?.id ?? '';
  // The last sale that went through. An undo does not clear it, so the same sale can be offered
  // for undoing again.
  let sale: Sale | undefined;

  const drag = (from: number, to: number): Change | undefined => {
    // Read first, because the drop changes what stands in the cell.
    const id = idAt(from);
    const dropped = drop(from, to);
    // A drop that merges nothing may move items about, but the player must own the same as before.
    if (dropped.kind !== 'merged') return undefined;
    const { item, extras } = dropped.merge;
    return { lost: [id, id], gained: [item.id, ...extras.map((extra) => extra.item.id)] };
  };

  return {
    drag: () => drag(cell(), any(CELLS)),
    merge: () => {
      const pairs = mergePairs();
      const [from, to] = pairs[any(pairs.length)] ?? [];
      return from === undefined ? undefined : drag(from, to);
    },
    tap: () => {
      const place = cell((item) => item.produceCount > 0);
      const id = idAt(place);
      const { made, bonus, isGone } = produce(place, true);
      return {
        lost: isGone ? [id] : [],
        gained: [made, bonus].flatMap((arrival) => arrival?.item.id ?? []),
      };
    },
    collect: () => {
      const place = cell(({ id }) => CombieConfData.Instance.getCombieConfInfo(id)?.type === AwardProduce);
      const id = idAt(place);
      const award = collect(place);
      if (!award) return undefined;
      const { kind, amount } = awardOf(id);
      // An award of another kind claims nothing for either purse, and a change there would be
      // reported.
      return { lost: [id], gold: kind === 'drop9' ? amount : 0, diamonds: kind === 'drop10' ? amount : 0 };
    },
    // The result is thrown away, so no change is claimed: an opened chest must still count under
    // the same id.
    open: () => void openChest(cell(isClosed)),
    sell: () => {
      // Rarely, or the board would soon be empty.
      const sold = any(4) ? undefined : sell(cell());
      sale = sold ?? sale;
      return sold && { lost: [sold.item.id], gold: sold.price };
    },
    undo: () => {
      const isDone = sale && undo(sale) !== undefined;
      return isDone ? { gained: [sale!.item.id], gold: -sale!.price } : undefined;
    },
    // Board and storage are counted together, so moving an item between them must change no count.
    store: () => void store(cell(), slot()),
    takeOut: () => void takeOut(slot()),
    dropStored: () => {
      const from = slot();
      const id = record().getStorageItems()[from]?.id;
      return dropStored(from, cell()) === 'merged' ? { lost: [id, id], gained: [nextLevel(id)!] } : undefined;
    },
    deliver: () => {
      const order = record()
        .getMissionIds()
        .find((each) => ownedTargets(each).every(Boolean));
      if (order === undefined) return undefined;
      const { target } = CombieConfData.Instance.getCombieMission(order)!;
      // For an order of a and a with one a owned, the filter keeps the first (1 > 0) and drops the
      // second (1 > 1), so one a is lost. With two owned, both are.
      const owned = holdings(false).items;
      // An order that names an item twice is content with one.
      const lost = target.filter(
        (id, index) => (owned.get(id) ?? 0) > target.slice(0, index).filter((o) => o === id).length,
      );
      const stars = starsFor(order);
      deliver(order);
      return { lost, stars };
    },
    // Claims no change, since awards that still wait are already counted among the holdings.
    placeAward: () => void placeAward(),
    buy: () => {
      const number = 1 + any(6);
      const item = offer(number);
      if (buyOffer(number) !== 'bought') return undefined;
      return { gained: [item!.id], gold: -item!.gold, diamonds: -item!.diamond };
    },
    takeDailyItem: () => {
      const number = 1 + any(dailyGoods.length);
      return takeDailyItem(number) ? { gained: [dailyGoods[number - 1]] } : undefined;
    },
    newOffers: () => (!any(20) && buyNewOffers() ? { diamonds: -REFRESH_PRICE } : undefined),
    video: () => {
      payVideo();
      return { diamonds: 10 };
    },
    buySlot: () => {
      // Asked before buying, as the price belongs to the slot that is bought now.
      const price = slotPrice();
      return buySlot() ? { gold: -price! } : undefined;
    },
    skip: () => {
      const place = cell((item) => !!clockOf(item)?.price);
      const item = board()[place];
      const price = item && clockOf(item)?.price;
      return skipClock(place) ? { diamonds: -price! } : undefined;
    },
    freeCobweb: () =>
      freeCobweb(cell(({ type }) => type === CombieItemType.Lock)) ? { diamonds: -COBWEB_PRICE } : undefined,
    // The rule's own answer is the claim, so this only proves that the purse moved by the amount
    // it named.
    newItemDiamonds: () => ({ diamonds: collectNewItemDiamonds(idAt(cell())) }),
    levelUp: () => {
      record().setEx(5);
      // The new awards count as gained at once, whether they wait or already stand on the board.
      return { gained: record().upgrade() };
    },
    wait: () => {
      // Up to 29 minutes pass. Clocks, energy and shop may change, but nothing in the holdings.
      game.now += any(30) * 60 * 1000;
      passClocks();
      regenerateEnergy();
      renewShop();
      return undefined;
    },
    reload: () => {
      sale = undefined;
      // Who has spent all begins anew with a little.
      const money = GoldData.Instance;
      // Read before the reload: with 0 gold and 7 diamonds, 10 gold and no diamonds are expected
      // on top.
      const change = { gold: money.GetGoldNum() ? 0 : 10, diamonds: money.GetDiamondNum() ? 0 : 3 };
      game.reload();
      return change;
    },
  };
}

/** Everything that the player owns. Without `all`, only what an order can take. */
function holdings(all = true) {
  const items = new Map<string, number>();
  // Without the waiting awards, one that is later placed on the board would seem to come from
  // nowhere.
  const waiting = all ? (Reflect.get(record(), 'data').levelAwards as string[]) : [];
  const standing = board().filter((item) => item && (all || item.type === CombieItemType.Normal));
  for (const id of [...standing, ...record().getStorageItems()].map((item) => item!.id).concat(waiting))
    items.set(id, (items.get(id) ?? 0) + 1);
  const money = GoldData.Instance;
  return { items, gold: money.GetGoldNum(), diamonds: money.GetDiamondNum(), stars: record().getStarCount() };
}

/** What differs from the state that the change should have led to. */
function compare(before: ReturnType<typeof holdings>, change: Change) {
  const after = holdings();
  const { items } = before;
  // Turns the counts from before into the expected ones. With two a, losing a and a and gaining b
  // leads to 0 a and 1 b; losing what was not there leads to -1, which no count can match.
  for (const id of change.lost ?? []) items.set(id, (items.get(id) ?? 0) - 1);
  for (const id of change.gained ?? []) items.set(id, (items.get(id) ?? 0) + 1);
  // Ids from both sides, so that an item nobody expected is found as well as one that vanished.
  for (const id of new Set([...items.keys(), ...after.items.keys()])) {
    const [expected, found] = [items.get(id) ?? 0, after.items.get(id) ?? 0];
    if (expected !== found) return `${found} ${id} instead of ${expected}`;
  }
  for (const purse of ['gold', 'diamonds', 'stars'] as const) {
    const expected = before[purse] + (change[purse] ?? 0);
    // A purse below 0 is reported even if the claim agrees with it.
    if (after[purse] !== expected || expected < 0) return `${after[purse]} ${purse} instead of ${expected}`;
  }
  return undefined;
}

/** What no action may ever break. */
function checkState(game: MergeGame) {
  const data = Reflect.get(record(), 'data');
  // Compared as text, so each action must have saved its last change by the time it returns.
  if (game.store.getItem('CombieGame_data') !== JSON.stringify(data)) return 'the stored record is another one';
  const items = [...board(), ...record().getStorageItems()].filter(Boolean);
  // The set compares objects, not ids: two equal items are fine, one object in two places is not.
  if (new Set(items).size !== items.length) return 'an item stands in two places';
  if (board().length > CELLS) return 'an item stands beside the board';
  if (record().getStorageItems().length > record().getStorageCount()) return 'the storage holds more than its slots';
  if (items.some((item) => item!.produceCount < 0) || record().getEnergy() < 0)
    return 'a stock or the energy is below 0';
  return undefined;
}

/** A full board on which nothing can be merged, stored, sold, tapped or collected. */
function isStuck() {
  // One empty cell or one possible merge is enough to go on.
  if (board().filter(Boolean).length < CELLS || mergePairs().length) return false;
  // Every item has to be a dead end: locked, or without a price and of neither producing type
  // named here. An item without a row counts as one too, unlocked or not.
  return board().every((item) => {
    const row = CombieConfData.Instance.getCombieConfInfo(item!.id);
    return (
      item!.type === CombieItemType.Lock || (!row?.price && row?.type !== AwardProduce && row?.type !== OpenProduce)
    );
  });
}
