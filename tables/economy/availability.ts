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

/**
 * The chance that a player who has spent so many stars still has no piece of what a chain comes from, although the
 * chests of all merge levels have been emptied. 0 for what the start board gives.
 */
export function chanceWithout(chain: string, stars: number) {
  const first = `${rootOf(chain)}_lv1`;
  if (!dropsOf('box2_lv1').some(([drop]) => drop === first)) return 0;
  let ex = EX_PER_STAR * stars;
  let chance = 1;
  for (const row of Object.values(combieLevelInfo)) {
    ex -= row.ex;
    if (ex < 0) return chance;
    for (const id of row.award.split(',').filter((award) => award.startsWith('box2'))) {
      const share = dropsOf(id).find(([drop]) => drop === first)?.[1] ?? 0;
      chance *= (1 - share) ** Number(combieItem[id].produceCount);
    }
  }
  return chance;
}
