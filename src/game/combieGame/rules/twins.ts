import { CombieConfData } from '../CombieConfData';
import { type Cell, CombieItemType } from '../CombieItemInfo';

/** The next level of an item; nothing at the top of its chain. */
export function nextLevel(id: string) {
  const conf = CombieConfData.Instance;
  const [chain, level] = [conf.getCombieVariety(id), conf.getCombieLevel(id)];
  return level < (conf.getMaxLevel(chain) ?? 0) ? `${chain}_lv${level + 1}` : undefined;
}

/** Whether the first item, dragged onto the second, merges with it. */
export function canMerge(dragged: Cell, target: Cell) {
  return (
    !!dragged &&
    !!target &&
    dragged !== target &&
    dragged.type === CombieItemType.Normal &&
    target.type !== CombieItemType.Bubble &&
    dragged.id === target.id &&
    !!nextLevel(dragged.id)
  );
}
