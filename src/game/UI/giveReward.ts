import { events, type Point } from '../../engine';
import { itemNode } from '../combieGame/board/flight';
import { type Balance, payReward, type Reason, type Reward } from '../DataMgr/rewards';
import { TopInfo, TopInfoType } from './TopInfo';

interface Flight {
  /** A point of the scene. Without one nothing flies, and the bar only shows what there is now. */
  from?: Point;
  /** How many icons fly, and how large they are at first. */
  count?: number;
  scale?: number;
  /** Runs when the last icon has landed, or at once if none can fly. */
  onArrived?: () => void;
}

const slots: Record<Balance, TopInfoType> = {
  gold: TopInfoType.Gold,
  diamond: TopInfoType.Diamond,
  star: TopInfoType.Star,
  energy: TopInfoType.Energy,
  ex: TopInfoType.Ex,
  heart: TopInfoType.Heart,
  unlimitedEnergy: TopInfoType.Energy,
  unlimitedHearts: TopInfoType.Heart,
};

/** Pays a reward and flies it to its place. */
export function giveReward(reward: Reward, { reason, ...flight }: Flight & { reason?: Reason } = {}) {
  payReward(reward, reason);
  flyReward(reward, flight);
}

/** Shows a reward that has been paid. */
export function flyReward(reward: Reward, { from, count = 1, scale = 1, onArrived }: Flight = {}) {
  const bar = TopInfo.Instance;
  if (reward.kind === 'item') {
    const land = () => {
      events.emit('refresh_levelAward');
      onArrived?.();
    };
    if (bar && from) bar.getCombieAward(itemNode(reward.id, from), from, undefined, land);
    else land();
  } else if (reward.kind === 'tool' || reward.kind === 'prop') {
    if (reward.kind === 'tool' && from) events.emit('onGotGridTool', reward.id, from);
    onArrived?.();
  } else if (bar) {
    const slot = slots[reward.kind];
    bar.getAward(slot, from, scale, count, true, () => {
      bar.countPrize(slot, reward.amount);
      onArrived?.();
    });
  } else onArrived?.();
}
