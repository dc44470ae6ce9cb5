/** Stars for an item that an order asks for, by level from the first. */
const plain = [1, 1, 1, 2, 2, 4, 4, 5, 5, 5, 5, 6, 6, 6];
/** For chains that cost a machine, a wait or much patience. */
const precious = [2, 2, 3, 4, 5, 6, 6];
const slow = [1, 2, 2, 3, 4, 5, 6];

const starsByLevel: Record<string, number[]> = {
  sdrop2: slow,
  sdrop3: slow,
  sdrop4: [1, 1, 2, 1, 2],
  sdrop5: [1, 1, 1, 2, 2, 2, 2, 3, 4],
  fdrop1: precious,
  fdrop2: precious,
  tdrop1: precious,
  tdrop2: precious,
  tdrop3: precious,
  tdrop4: precious,
  tdrop5: precious,
  tdrop6: precious,
};

/** Stars that an order pays for the item. */
export function starsOf(chain: string, level: number) {
  if (chain === 'box1' || chain.startsWith('boxdrop')) return 0;
  // Things that no order asks for.
  if (/^(box|drop|edrop|hdrop)/.test(chain)) return 1 + Math.floor((level - 1) / 4);
  return (starsByLevel[chain] ?? plain)[level - 1];
}

/** A chain's price at level 1, and how much each level multiplies it. */
const prices: Record<string, [number, number]> = {
  drop1: [1.343, 1.647],
  sdrop1: [1, 1.509],
  sdrop4: [1, 2.2895],
  sdrop5: [1, 1.9194],
  sdrop7: [1, 1.9597],
  sdrop8: [1, 1.9597],
};

/**
 * Gold for a sold item. Everything that can fill the board has a price, so that a way on can always be sold free. What
 * cannot be sold are awards, and the cabinet, which brings back every other chain.
 */
export function priceOf(chain: string, level: number) {
  if (/^(box.*|edrop1|hdrop1|drop8|drop9|drop10)$/.test(chain)) return 0;
  const [first, growth] = prices[chain] ?? (/^[tf]/.test(chain) ? [3, 1.8] : [1, 1.7]);
  return Math.max(1, Math.round(first * growth ** (level - 1)));
}

/** Diamonds for the first time that an item stands on the board. */
export function unlockDiamondsOf(level: number, top: number) {
  if (level > 10) return 3;
  return top > 1 && level / top >= 0.6 ? 2 : 1;
}
