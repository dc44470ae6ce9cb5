import { gameClock } from '../../../common/gameClock';
import { CombieConfData, CombieProduceType } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { keptFree } from './guide';

export const COLUMNS = 7;
export const ROWS = 9;
export const CELLS = COLUMNS * ROWS;

/** An item that has come onto the board. */
export interface Arrival {
  cell: number;
  item: CombieItemInfo;
}

/** The game clock in milliseconds. */
export const now = () => gameClock.getDate().getTime();

/** The record's own list of cells. */
export const board = () => CombieGameData.Instance.getCombieItems();

export const rowOf = (cell: number) => Math.floor(cell / COLUMNS);
export const columnOf = (cell: number) => cell % COLUMNS;

/** The free cell nearest to another one, or else the first free one. */
export function getEmptyPos(near?: number) {
  let best: number | undefined;
  let least = Number.POSITIVE_INFINITY;
  const kept = keptFree();
  for (let cell = 0; cell < CELLS; cell++) {
    if (board()[cell] || cell === kept) continue;
    if (near === undefined) return cell;
    const distance = Math.abs(rowOf(cell) - rowOf(near)) + Math.abs(columnOf(cell) - columnOf(near));
    if (distance >= least) continue;
    least = distance;
    best = cell;
  }
  return best;
}

/**
 * Lays the start board, or looks through the saved one. A board that has been laid reaches to its last cell: earlier
 * versions could mark one as laid without any items, and the player's few own ones stay when it gets them.
 */
export function openBoard() {
  const record = CombieGameData.Instance;
  if (record.isInit() && board().length === CELLS) return repairIds();
  if (!record.getCombieCount()) record.restartGuide();
  for (let cell = 0; cell < CELLS; cell++) {
    const id = CombieConfData.Instance.getCombieInitData(cell);
    if (id && !board()[cell]) putNew(id, cell, isOpenArea(cell) ? CombieItemType.Normal : CombieItemType.Lock);
  }
  // Never an empty one: that would be for ever.
  if (board().length === CELLS) record.setInit();
}

const isOpenArea = (cell: number) => rowOf(cell) >= 2 && rowOf(cell) <= 5 && columnOf(cell) >= 2 && columnOf(cell) <= 4;

/** Earlier versions stored the level without "lv". */
function repairIds() {
  for (const item of board()) {
    const [chain, level] = item?.id.split('_') ?? [];
    if (item && !level?.startsWith('lv')) item.id = `${chain}_lv${Number(level) || 1}`;
  }
}

/** Puts a new item into a cell: a stocked producer, a running clock. Its id counts as reached. */
export function putNew(id: string, cell: number, type = CombieItemType.Normal) {
  const item = new CombieItemInfo(id, type);
  const row = CombieConfData.Instance.getCombieConfInfo(id);
  board()[cell] = item;
  if (type === CombieItemType.Bubble) item.lastTime = now();
  if (type !== CombieItemType.Normal) return item;
  if (row?.type === CombieProduceType.TurnProduce) item.lastTime = now();
  else if (row?.type !== CombieProduceType.OpenProduce) item.produceCount = row?.produceCount ?? 0;
  if (row?.type === CombieProduceType.Produce && item.produceCount < row.maxCount!) item.lastTime = now();
  CombieGameData.Instance.setItemUnlock(id);
  return item;
}

/** Puts the oldest waiting award into the first free cell. With none free it goes on waiting. */
export function placeAward(): Arrival | undefined {
  const record = CombieGameData.Instance;
  const cell = getEmptyPos();
  const id = record.getLevelAward();
  if (!id || cell === undefined) return undefined;
  const item = putNew(id, cell);
  record.getLevelAward(true);
  return { cell, item };
}
