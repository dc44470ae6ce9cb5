import { BIManager } from '../../../common/BIManager';
import { system } from '../../../engine';
import { Tools } from '../../../tools/Tools';
import { GameData } from '../../GameData';
import { CombieConfData } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { type Arrival, board, getEmptyPos, putNew } from './board';
import { allowsMerge, allowsMoves, guidePair } from './guide';
import { canMerge, nextLevel } from './twins';

/** Every so many merges bring a heart. */
const MERGES_FOR_HEART = 48;
/** Up to this merge level bubbles come at more levels of a chain. */
const LAST_LOW_LEVEL = 6;

export interface Merge {
  /** The new item; it stands in the cell of the second one. */
  item: CombieItemInfo;
  /** What came with it; each flies from the new item to its cell. */
  extras: Arrival[];
  /** The first heart is among the extras, and the player has never collected one. */
  isFirstHeart: boolean;
  /** The guide asked for this merge, and has gone on by a step. */
  isGuided: boolean;
}

export type Drop =
  | { kind: 'merged'; merge: Merge }
  /** The two items have changed places. */
  | { kind: 'swapped' }
  | { kind: 'moved' }
  /** The item goes back, and the cobweb there is selected. */
  | { kind: 'cobweb' }
  /** The item goes back. */
  | { kind: 'returned' };

/** An item is dropped on another cell. */
export function drop(from: number, to: number): Drop {
  const cells = board();
  const [dragged, target] = [cells[from], cells[to]];
  if (!dragged || from === to || dragged.type === CombieItemType.Lock) return { kind: 'returned' };
  if (canMerge(dragged, target))
    return allowsMerge(from, to) ? { kind: 'merged', merge: merge(from, to) } : { kind: 'returned' };
  if (target?.type === CombieItemType.Lock) return { kind: 'cobweb' };
  if (!allowsMoves()) return { kind: 'returned' };
  cells[to] = dragged;
  cells[from] = target ?? null;
  CombieGameData.Instance.save();
  return { kind: target ? 'swapped' : 'moved' };
}

function merge(from: number, to: number): Merge {
  const record = CombieGameData.Instance;
  const conf = CombieConfData.Instance;
  const target = board()[to]!;
  const id = nextLevel(target.id)!;
  const isGuided = !!guidePair();
  const isFirstTime = !record.itemUnlock(id);
  board()[from] = null;
  const item = putNew(id, to);
  if (isGuided) record.addGuideProgress();
  const level = conf.getCombieLevel(id);
  BIManager.Instance.BICommonEvent(41000 + conf.getVarietyIdx(conf.getCombieVariety(id)), [String(level), '0', '0']);

  const extras: Arrival[] = [];
  const add = (extra: string, type?: CombieItemType) => {
    const cell = getEmptyPos(to);
    if (cell === undefined) return undefined;
    extras.push({ cell, item: putNew(extra, cell, type) });
    return extras.at(-1)!.item;
  };
  const extend = conf.getCombieExtend(id);
  if (extend && level >= extend.exMinLevel) add('drop9_lv1');
  if (extend && mayBubble(level, extend)) {
    const bubble = add(extend.bubbleAward[Tools.randomFromProperty(extend.props)], CombieItemType.Bubble);
    if (bubble) bubble.bubbleTime = extend.cd;
  }
  const isHeartDue = record.setCombieCount(1) % MERGES_FOR_HEART === 0;
  const heart = isHeartDue && add('hdrop1_lv1');
  // Without a free cell the next merge tries again.
  if (isHeartDue && !heart) record.setCombieCount(-1);
  const isLucky = target.type === CombieItemType.Lock ? system.random() > 0.5 : isFirstTime && system.random() < 0.15;
  if (isLucky) add(system.random() <= 0.65 ? 'drop9_lv1' : 'drop10_lv1');

  record.save();
  return { item, extras, isFirstHeart: !!heart && !record.isGotHeart(), isGuided };
}

function mayBubble(level: number, extend: { bubbleLevels: number[]; bubbleLevels_low: number[] }) {
  const isLow = CombieGameData.Instance.getLevel() <= LAST_LOW_LEVEL;
  const bubbles = board().filter((item) => item?.type === CombieItemType.Bubble).length;
  return (
    bubbles < GameData.Instance.GetCopConfig().combieBubbleNum &&
    (isLow ? extend.bubbleLevels_low : extend.bubbleLevels).includes(level) &&
    system.random() < 0.3
  );
}

/** Pairs of cells that would merge, each with a free item first; a free item with a cobweb comes before two free ones. */
export function mergePairs() {
  const byId = new Map<string, { free: number[]; locked: number[] }>();
  board().forEach((item, cell) => {
    if (!item || item.type === CombieItemType.Bubble || !nextLevel(item.id)) return;
    const group = byId.get(item.id) ?? { free: [], locked: [] };
    group[item.type === CombieItemType.Lock ? 'locked' : 'free'].push(cell);
    byId.set(item.id, group);
  });
  const groups = [...byId.values()].filter(({ free }) => free.length).sort((a, b) => a.free[0] - b.free[0]);
  return groups.flatMap(({ free, locked }) => [
    ...free.flatMap((cell) => locked.map((web) => [cell, web])),
    ...free.flatMap((cell, index) => free.slice(index + 1).map((other) => [cell, other])),
  ]);
}
