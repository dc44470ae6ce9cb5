import type { Balance } from '../DataMgr/rewards';

/** What each level pays. */
export const levelRewards: { kind: Balance; amount: number }[][] = [
  [{ kind: 'gold', amount: 20 }],
  [{ kind: 'diamond', amount: 10 }],
  [
    { kind: 'star', amount: 5 },
    { kind: 'diamond', amount: 15 },
  ],
  [
    { kind: 'star', amount: 10 },
    { kind: 'diamond', amount: 20 },
  ],
];
