import { system } from '../../../engine';
import { Tools } from '../../../tools/Tools';
import { CombieConfData, type CombieConfInfo, CombieProduceType } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { type Arrival, board, getEmptyPos, now, putNew } from './board';
import { unlimitedEnergyLeft } from './energy';
import { guideProducer, guideProduct } from './guide';

const { Produce, OnceProduce, TurnProduce, OpenProduce } = CombieProduceType;

export interface Production {
  /**
   * `noEnergy`: the energy box is due. `empty`: the clock still runs, or a chest is still closed. `full`: there is no
   * free cell. Only `made` has spent anything.
   */
  kind: 'made' | 'noEnergy' | 'empty' | 'full' | 'nothing';
  /** What came out; it stands in the producer's own cell if that was used up. */
  made?: Arrival;
  /** The producer has left the board. */
  isGone?: boolean;
  bonus?: Arrival;
  /** A bonus was drawn, so the next one has to wait for `BONUS_PAUSE` seconds. */
  isBonusDrawn?: boolean;
  /** The guide asked for this tap, and has gone on by a step. */
  isGuided?: boolean;
}

export const BONUS_PAUSE = 60;

/** The player taps the selected producer. `mayBonus`: the pause after the last bonus is over. */
export function produce(cell: number, mayBonus = false): Production {
  const record = CombieGameData.Instance;
  const item = board()[cell];
  const row = item && CombieConfData.Instance.getCombieConfInfo(item.id);
  if (
    !row ||
    item.type !== CombieItemType.Normal ||
    ![Produce, OnceProduce, TurnProduce, OpenProduce].includes(row.type)
  )
    return { kind: 'nothing' };
  const isUnlimited = unlimitedEnergyLeft() > 0;
  if (!record.getEnergy() && !isUnlimited) return { kind: 'noEnergy' };
  if (item.produceCount <= 0) return { kind: 'empty' };

  const isGone = item.produceCount === 1 && row.type !== Produce;
  const isGuided = guideProducer() === cell;
  const target = isGone ? cell : targetOf(cell, isGuided);
  const result: Production = { kind: 'full' };
  if (target !== undefined) {
    const id = isGuided ? guideProduct.id : (row.turnId ?? draw(row));
    item.produceCount--;
    Object.assign(result, { kind: 'made', made: { cell: target, item: putNew(id, target) }, isGone, isGuided });
    if (isGuided) record.addGuideProgress();
    if (!isUnlimited) record.setEnergy(-1);
  }
  if (row.type === Produce) startRefill(item, row);
  if (mayBonus && system.random() < 0.15) {
    result.isBonusDrawn = true;
    const near = getEmptyPos(cell);
    const id = system.random() > 0.65 ? 'drop10_lv1' : 'drop9_lv1';
    if (near !== undefined) result.bonus = { cell: near, item: putNew(id, near) };
  }
  record.save();
  return result;
}

function targetOf(cell: number, isGuided: boolean) {
  return isGuided && !board()[guideProduct.cell] ? guideProduct.cell : getEmptyPos(cell);
}

const draw = (row: CombieConfInfo) => row.produceArr![Tools.randomFromProperty(row.propArr!)];

/** After a tap. The clock starts with the first item that leaves a full producer. */
function startRefill(item: CombieItemInfo, row: CombieConfInfo) {
  if (item.produceCount === row.maxCount! - 1 || (item.produceCount <= 0 && !item.lastTime)) item.lastTime = now();
}

// Clocks

export interface Clock {
  /** How much of the time has passed, from 0 to 1. */
  share: number;
  secondsLeft: number;
  /** Diamonds that skip the rest; a bubble's cannot be skipped so. */
  price?: number;
}

/** The clock that an item shows: an empty producer's, an opened chest's, a turning item's or a bubble's. */
export function clockOf(item: CombieItemInfo): Clock | undefined {
  const row = CombieConfData.Instance.getCombieConfInfo(item.id);
  const isBubble = item.type === CombieItemType.Bubble;
  const total = isBubble ? (item.bubbleTime ?? 0) : (row?.cd ?? 0) * 60;
  const isCooling = item.type === CombieItemType.Normal && item.produceCount <= 0;
  if (!item.lastTime || !total || !(isBubble || isCooling)) return undefined;
  const secondsLeft = Math.min(total, Math.max(0, total - (now() - item.lastTime) / 1000));
  const price = isBubble ? undefined : Math.ceil(Math.ceil(secondsLeft / 60) * (row?.accDiamond ?? 1));
  return { share: 1 - secondsLeft / total, secondsLeft, price };
}

export interface ClockPass {
  /** A stock has grown or a bubble has opened. */
  isChanged: boolean;
  /** Bubbles that have opened: the cell that each stood in, and its item. */
  opened: (Arrival & { bubble: number })[];
}

/** Refills producers, readies chests and turning items and opens bubbles whose time is up. */
export function passClocks(): ClockPass {
  const pass: ClockPass = { isChanged: false, opened: [] };
  for (const [cell, item] of [...board().entries()]) {
    if (!item?.lastTime) continue;
    // A clock that was set back must not stop a producer for days.
    if (item.lastTime > now()) item.lastTime = now();
    if (item.type === CombieItemType.Normal) pass.isChanged = refill(item) || pass.isChanged;
    if (item.type !== CombieItemType.Bubble || now() - item.lastTime <= (item.bubbleTime ?? 0) * 1000) continue;
    board()[cell] = null;
    const free = getEmptyPos() ?? cell;
    pass.opened.push({ bubble: cell, cell: free, item: putNew(item.id, free) });
    pass.isChanged = true;
  }
  if (pass.isChanged) CombieGameData.Instance.save();
  return pass;
}

/** Credits the periods that have passed. Tells whether the stock has grown. */
function refill(item: CombieItemInfo) {
  const row = CombieConfData.Instance.getCombieConfInfo(item.id);
  if (!row?.cd) return false;
  const period = row.cd * 60 * 1000;
  const periods = Math.floor((now() - item.lastTime) / period);
  if (periods < 1) return false;
  if (row.type === TurnProduce || row.type === OpenProduce) {
    if (item.produceCount > 0) return false;
    item.produceCount = row.type === TurnProduce ? 1 : row.produceCount!;
    return true;
  }
  const room = row.type === Produce ? row.maxCount! - item.produceCount : 0;
  if (room <= 0) return false;
  const gain = Math.min(periods * row.produceCount!, room);
  item.produceCount += gain;
  item.lastTime = gain === room ? now() : item.lastTime + periods * period;
  return true;
}
