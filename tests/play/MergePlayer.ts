import { CombieConfData, CombieProduceType } from '../../src/game/combieGame/CombieConfData';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { CombieAwardType, type CombieItemInfo, CombieItemType } from '../../src/game/combieGame/CombieItemInfo';
import { collect } from '../../src/game/combieGame/rules/awards';
import { board, CELLS, placeAward } from '../../src/game/combieGame/rules/board';
import { regenerateEnergy, unlimitedEnergyLeft } from '../../src/game/combieGame/rules/energy';
import {
  COBWEB_PRICE,
  collectNewItemDiamonds,
  freeCobweb,
  hasNewItemDiamonds,
  isClosed,
  openChest,
  sell,
} from '../../src/game/combieGame/rules/itemActions';
import { drop, mergePairs } from '../../src/game/combieGame/rules/merging';
import { deliver, ownedTargets, wantedItems } from '../../src/game/combieGame/rules/orders';
import { passClocks, produce } from '../../src/game/combieGame/rules/producing';
import { buyOffer, offer, renewShop } from '../../src/game/combieGame/rules/shop';
import { buySlot, dropStored, isStorageFull, store, takeOut } from '../../src/game/combieGame/rules/storage';
import { nextLevel } from '../../src/game/combieGame/rules/twins';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import type { MergeGame } from './mergeGame';

const { Produce, TurnProduce, AwardProduce } = CombieProduceType;

/** A touch of the board, with a look at it. */
const SECONDS_A_TAP = 1.3;
/** How often a careless player looks at the orders before turning to another producer. */
const GLANCES = 1 / 3;
/** Gold that is kept for the next things that the player falls in love with. */
const SAVINGS = 400;
/** From here on gold is there to be spent. */
const RICH = 1500;
const OFFERS = [1, 2, 3, 4, 5, 6];
/** The player makes room when fewer cells are free. */
const ROOM = 4;

const conf = () => CombieConfData.Instance;
const record = () => CombieGameData.Instance;
const rowOf = (id: string) => conf().getCombieConfInfo(id)!;

/** Chain and level of each id: a player looks at the whole board before every touch. */
const parts = new Map<string, [string, number]>();

function split(id: string) {
  const known = parts.get(id) ?? [conf().getCombieVariety(id), conf().getCombieLevel(id)];
  parts.set(id, known);
  return known;
}

/** How many first items an item still needs, with the lower levels of its chain that stand on the board. */
function restOf(id: string, standing: [string, number][]) {
  const [chain, level] = split(id);
  const lower = standing.filter(([other, otherLevel]) => other === chain && otherLevel < level);
  return lower.reduce((rest, [, otherLevel]) => rest - 2 ** (otherLevel - 1), 2 ** (level - 1));
}

/** How a player goes about it. */
export interface Manner {
  /** The most diamonds given for 100 energy. */
  dearestEnergy: number;
  /** Taps any stocked producer, and only now and then one that an order needs. */
  isCareless?: boolean;
}

/**
 * Plays the merge game as a sensible player does who watches no videos: hands in what is ready, merges what no order
 * waits for, and taps what brings the cheapest missing item.
 */
export class MergePlayer {
  taps = 0;
  energySpent = 0;
  /** Whole chains that the player has found no way to yet. */
  private missing = new Set<string>();
  private inHand?: CombieItemInfo;

  constructor(
    private readonly game: Pick<MergeGame, 'now' | 'random'>,
    private readonly manner: Manner,
  ) {}

  /** Plays until nothing more can be done or the seconds are over. `onStars` may spend what has been earned. */
  play(seconds: number, onStars: () => void) {
    const end = this.game.now + seconds * 1000;
    while (this.game.now < end) {
      passClocks();
      regenerateEnergy();
      this.buyEnergy();
      this.buyShortcut();
      if (this.handIn()) onStars();
      else if (!(this.collectAwards() || this.merge() || this.mergeStored() || this.makeRoom() || this.work())) return;
      this.taps++;
      this.game.now += SECONDS_A_TAP * 1000;
    }
  }

  /** Spends gold that is to spare, and diamonds that are not kept for a cobweb while energy is cheap. */
  private buyEnergy() {
    if (record().getEnergy() || unlimitedEnergyLeft() || this.buyForGold(CombieAwardType.Energy)) return;
    if (GoldData.Instance.GetGoldNum() >= RICH && this.buyForGold(CombieAwardType.InfinityEnergy)) return;
    const price = record().getDiamondEnergyPrice();
    if (price > this.manner.dearestEnergy) return;
    if (GoldData.Instance.GetDiamondNum() < price + 2 * COBWEB_PRICE) return;
    record().addDiamondEnergyCount();
    GoldData.Instance.SetDiamondNum(-price);
    record().setEnergy(100);
  }

  /** A rich player doesn't wait for what an order asks for if the shop has some of it. */
  private buyShortcut() {
    if (GoldData.Instance.GetGoldNum() < RICH || this.free() <= ROOM || record().getLevelAward()) return;
    this.missingItems().some((id) => this.buyForGold(conf().getCombieVariety(id)));
  }

  /** What the shop has of a chain; the next storage slot comes first. It waits for its place on the board. */
  private buyForGold(chain: string) {
    renewShop();
    const slot = conf().getStoragePrice(record().getStorageCount() + 1) ?? 0;
    const spare = GoldData.Instance.GetGoldNum() - SAVINGS - slot;
    return OFFERS.some((number) => {
      const item = offer(number);
      const isWanted = !!item?.gold && item.gold <= spare && conf().getCombieVariety(item.id) === chain;
      return isWanted && buyOffer(number) === 'bought';
    });
  }

  private handIn() {
    const ready = record()
      .getMissionIds()
      .find((order) => ownedTargets(order).every(Boolean));
    return ready !== undefined && !!deliver(ready);
  }

  private free = () => CELLS - board().filter(Boolean).length;

  private collectAwards() {
    for (const id of record()
      .getCombieItems()
      .flatMap((item) => item?.id ?? []))
      if (hasNewItemDiamonds(id)) return collectNewItemDiamonds(id) > 0;
    while (record().upgrade().length);
    // Whoever has run out of energy looks at once whether some is waiting.
    if (this.free() > (record().getEnergy() ? ROOM : 1) && placeAward()) return true;
    return this.cells().some((cell) => {
      const item = board()[cell]!;
      return isClosed(item) ? openChest(cell) : rowOf(item.id).type === AwardProduce && !!collect(cell);
    });
  }

  /** Cells with free items. */
  private cells() {
    return board().flatMap((item, cell) => (item?.type === CombieItemType.Normal ? [cell] : []));
  }

  private count = (id: string) => record().searchNormalCombieItem(id).length;

  private merge() {
    const wanted = this.needs();
    const pair = mergePairs().find(([from, to]) => {
      const id = board()[from]!.id;
      const kept = wanted.get(id) ?? 0;
      return this.count(id) - (board()[to]!.type === CombieItemType.Lock ? 1 : 2) >= kept;
    });
    return !!pair && drop(pair[0], pair[1]).kind === 'merged';
  }

  /** What lies in storage twice, or has a twin on the board, only takes up slots. */
  private mergeStored() {
    const stored = record().getStorageItems();
    const twin = (id: string) => this.cells().find((cell) => board()[cell]!.id === id);
    const mergeable = stored.flatMap(({ id }, slot) => (nextLevel(id) ? [{ id, slot }] : []));
    const withTwin = mergeable.find(({ id }) => twin(id) !== undefined);
    if (withTwin) return dropStored(withTwin.slot, twin(withTwin.id)!) === 'merged';
    const double = mergeable.find(({ id, slot }) => stored.some((other, at) => at > slot && other.id === id));
    return !!double && takeOut(double.slot) !== undefined;
  }

  /** How many of each item are to be kept: what orders ask for, and first items that are to turn. */
  private needs() {
    const needs = new Map([...wantedItems()].map((id) => [id, 1]));
    for (const [turning, product] of [
      ['sdrop12_lv1', 'tdrop4'],
      ['tdrop5_lv1', 'fdrop2'],
    ])
      if (this.lacks(product)) needs.set(turning, 3);
    return needs;
  }

  private lacks(chain: string) {
    return this.missingItems().some((id) => conf().getCombieVariety(id) === chain);
  }

  private missingItems() {
    const missing = record()
      .getMissionIds()
      .flatMap((order) => {
        const owned = ownedTargets(order);
        return conf()
          .getCombieMission(order)!
          .target.filter((_, index) => !owned[index]);
      });
    const standing = this.cells().map((cell) => split(board()[cell]!.id));
    const rest = new Map(missing.map((id) => [id, restOf(id, standing)]));
    return missing.sort((a, b) => rest.get(a)! - rest.get(b)!);
  }

  private makeRoom() {
    if (this.free() >= 2) return this.useStorage();
    const wanted = this.needs();
    const idle = this.cells().filter((cell) => !wanted.has(board()[cell]!.id));
    const plain = idle.filter((cell) => rowOf(board()[cell]!.id).type === CombieProduceType.NonProduce);
    const keep = plain.find((cell) => board()[cell]!.id.startsWith('drop') || board()[cell]!.id.startsWith('box'));
    if (keep !== undefined && !isStorageFull()) return store(keep) !== undefined;
    if (isStorageFull() && buySlot()) return true;
    // Of what merges no further one is enough, also of what gives things. Items on the way to what an order asks for go
    // last.
    const isSpare = (cell: number) => {
      const { id } = board()[cell]!;
      return (!nextLevel(id) && this.count(id) > 1) || this.isOutdone(id);
    };
    const useful = new Set(this.missingItems().map((id) => conf().getCombieVariety(id)));
    const loss = (cell: number) => {
      const { id, price } = rowOf(board()[cell]!.id);
      if (isSpare(cell)) return 0;
      return price + (useful.has(conf().getCombieVariety(id)) ? 1000 : 0);
    };
    const surplus = new Set([...plain, ...idle.filter(isSpare)]);
    return [...surplus].sort((a, b) => loss(a) - loss(b)).some((cell) => !!sell(cell));
  }

  /** Two better ones of the same kind give enough. */
  private isOutdone(id: string) {
    const [chain, level] = split(id);
    const isBetter = (other: string) =>
      conf().getCombieVariety(other) === chain && conf().getCombieLevel(other) > level;
    return rowOf(id).type === Produce && this.cells().filter((cell) => isBetter(board()[cell]!.id)).length >= 2;
  }

  /** Brings back what has found a twin, or anything when there is much room. */
  private useStorage() {
    const slot = record()
      .getStorageItems()
      .findIndex(({ id }) => this.free() > 2 * ROOM || (this.free() > 2 && this.count(id) > 0));
    return slot >= 0 && takeOut(slot) !== undefined;
  }

  /** Taps a producer: for the nearest order if one can be served, else any that is full. */
  private work() {
    this.missing.clear();
    const useful = this.missingItems().flatMap((id) => this.producerFor(conf().getCombieVariety(id)) ?? []);
    const cell = this.chest() ?? (this.manner.isCareless ? this.anyStocked(useful) : useful[0]) ?? this.fullest();
    if (cell === undefined) return this.freeMissing();
    const before = record().getEnergy();
    const isMade = produce(cell, true).kind === 'made';
    this.energySpent += Math.max(0, before - record().getEnergy());
    return isMade;
  }

  /** A stocked producer of the chain, or of what becomes such a producer. */
  private producerFor(chain: string, seen: string[] = []): number | undefined {
    if (seen.includes(chain)) return undefined;
    const makers = new Set(conf().getProducerArr(`${chain}_lv1`));
    const owned = this.cells().filter((cell) => makers.has(board()[cell]!.id));
    const stocked = owned.find((cell) => board()[cell]!.produceCount > 0);
    if (stocked !== undefined || owned.length) return stocked;
    const chains = [...new Set([...makers].map((id) => conf().getCombieVariety(id)))].filter((id) => !/^box/.test(id));
    for (const maker of chains) {
      const cell = this.producerFor(maker, [...seen, chain]);
      if (cell !== undefined) return cell;
    }
    if (!chains.length) this.missing.add(chain);
    return undefined;
  }

  /** Chests, cats and gift boxes are emptied as soon as there is room. */
  private chest() {
    if (this.free() <= ROOM) return undefined;
    return this.cells().find((cell) => /^box[^1]/.test(board()[cell]!.id) && board()[cell]!.produceCount > 0);
  }

  private fullest() {
    const stocked = this.cells().filter((cell) => {
      const item = board()[cell]!;
      if (item.produceCount <= 0) return false;
      return rowOf(item.id).type === Produce || (rowOf(item.id).type === TurnProduce && this.needs().has(item.id));
    });
    return stocked.sort((a, b) => board()[b]!.produceCount - board()[a]!.produceCount)[0];
  }

  /** Whatever gives something, until it is empty: the selected item needs only one tap. `useful` serve some order. */
  private anyStocked(useful: number[]) {
    const stocked = this.cells().filter((cell) => board()[cell]!.produceCount > 0);
    const inHand = stocked.find((cell) => board()[cell] === this.inHand);
    const choice = useful.length && this.game.random() < GLANCES ? useful : stocked;
    const cell = inHand ?? choice[Math.floor(this.game.random() * choice.length)];
    this.inHand = cell === undefined ? undefined : board()[cell]!;
    return cell;
  }

  /** Pays for a cobweb when an order needs a chain of which nothing else has come. */
  private freeMissing() {
    if (GoldData.Instance.GetDiamondNum() < COBWEB_PRICE) return false;
    const cell = board().findIndex(
      (item) => item?.type === CombieItemType.Lock && this.missing.has(conf().getCombieVariety(item.id)),
    );
    return cell >= 0 && !!freeCobweb(cell);
  }
}
