import { combieItem } from '../config/combieItem';
import { combieLevelInfo } from '../config/combieLevelInfo';

/** Experience for each star spent on a task. */
const EX_PER_STAR = 3;

/** What a producer gives: ids with their chances. */
const dropsOf = (id: string) => {
  const weights = String(combieItem[id].propArr).split(',').map(Number);
  return combieItem[id].produceArr.split(',').map((drop, index): [string, number] => [drop, weights[index]]);
};

const chainOf = (id: string) => id.split('_')[0];

/** The chains that the player has to own for a chain, up to one that comes out of a chest. */
function rootOf(chain: string): string {
  const makers = Object.keys(combieItem).filter((id) => {
    const { produceArr, turnId } = combieItem[id];
    return !id.startsWith('box') && [...produceArr.split(','), turnId].some((drop) => chainOf(drop) === chain);
  });
  return makers.length ? rootOf(chainOf(makers[0])) : chain;
}

/** The chests that reaching the merge levels has paid to a player who has spent so many stars. */
function chestsFor(stars: number) {
  let ex = EX_PER_STAR * stars;
  return Object.values(combieLevelInfo).flatMap((row) => {
    ex -= row.ex;
    return ex < 0 ? [] : row.award.split(',').filter((award) => award.startsWith('box2'));
  });
}

/** The same chests after the player has merged whatever could be merged. */
function merged(chests: string[]) {
  const left: string[] = [];
  for (let chest of chests) {
    for (let twin = left.indexOf(chest); twin >= 0; twin = left.indexOf(chest)) {
      const better = `box2_lv${Number(chest.slice(-1)) + 1}`;
      if (!combieItem[better]) break;
      left.splice(twin, 1);
      chest = better;
    }
    left.push(chest);
  }
  return left;
}

/**
 * The chance that a player who has spent so many stars still has no piece of what a chain comes from, although the
 * chests of all merge levels have been emptied, one by one or merged before. 0 for what the start board gives.
 */
export function chanceWithout(chain: string, stars: number, isMerged = false) {
  const first = `${rootOf(chain)}_lv1`;
  if (!dropsOf('box2_lv1').some(([drop]) => drop === first)) return 0;
  const chests = chestsFor(stars);
  return (isMerged ? merged(chests) : chests).reduce((chance, id) => {
    const share = dropsOf(id).find(([drop]) => drop === first)?.[1] ?? 0;
    return chance * (1 - share) ** Number(combieItem[id].produceCount);
  }, 1);
}
