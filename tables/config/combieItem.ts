import { between, dropsOf, producers, progress, turning, weightsOf } from '../economy/producers';
import { priceOf, starsOf, unlockDiamondsOf } from '../economy/values';
import type { Report } from '../Table';
import type { GameConfig } from '../types';
import { mergeChains, mergeItems } from './mergeChains';

type Item = GameConfig['combieItem'][string];

const Type = { Produce: 1, NonProduce: 2, OnceProduce: 3, TurnProduce: 4, AwardProduce: 5, OpenProduce: 6 };

const awards = ['drop8', 'drop9', 'drop10', 'edrop1', 'hdrop1', 'box5', 'box6'];
const chests = ['box2', 'box3'];
const isOnce = (chain: string) => chain === 'sdrop4' || chain.startsWith('box');

const empty = {
  cd: '-',
  produceCount: '-',
  maxCount: '-',
  accDiamond: '-',
  turnId: '-',
  produceArr: '-',
  propArr: '-',
};

/** The items of the merge game. */
export const combieItem = Object.fromEntries(
  mergeItems.map(({ id, chain, level, name }) => {
    const top = Object.keys(mergeChains[chain].levels).length;
    const worth = {
      price: priceOf(chain, level),
      missionDiamond: starsOf(chain, level),
      unlockGold: unlockDiamondsOf(level, top),
    };
    return [id, { type: Type.NonProduce, ...empty, ...worth, ...production(id, chain, level, top), name } as Item];
  }),
);

function production(id: string, chain: string, level: number, top: number) {
  if (awards.includes(chain)) return { type: Type.AwardProduce, produceCount: 1 };
  const turn = turning[id];
  if (turn) return { type: Type.TurnProduce, cd: turn.cd, produceCount: 1, accDiamond: 1, turnId: turn.to };
  const producer = producers[chain];
  if (!producer || level < producer.from) return {};
  const { from, cd, stock, max, skip } = producer;
  const share = progress(level, from, top);
  const weights = weightsOf(chain, level, top);
  return {
    type: chests.includes(chain)
      ? Type.OpenProduce
      : chain !== 'box1' && isOnce(chain)
        ? Type.OnceProduce
        : Type.Produce,
    cd: cd ? Math.round(between(cd, share)) : '-',
    produceCount: Math.round(between(stock, share)),
    maxCount: max ? Math.round(between(max, share)) : '-',
    accDiamond: skip ?? '-',
    produceArr: dropsOf(chain, level).join(),
    propArr: weights.length === 1 ? weights[0] : weights.join(),
  };
}

export function checkCombieItem(report: Report) {
  const rows = Object.entries(combieItem);
  const counts = Object.values(Type).map((type) => rows.filter(([, row]) => row.type === type).length);
  if (counts.join() !== '63,186,17,2,26,6') report(`items by type: ${counts}`);
  for (const [id, row] of rows) {
    const drops = row.produceArr === '-' ? [] : row.produceArr.split(',');
    for (const drop of drops) if (!combieItem[drop]) report(`${id} gives ${drop}, which there is not`);
    const weights = String(row.propArr).split(',').map(Number);
    if (drops.length && weights.length !== drops.length) report(`${id} has not one weight for each drop`);
    const sum = weights.reduce((total, weight) => total + weight, 0);
    if (drops.length && Math.abs(sum - 1) > 0.005) report(`the weights of ${id} add up to ${sum}`);
    const [chain, level] = id.split('_lv');
    const before = combieItem[`${chain}_lv${Number(level) - 1}`];
    if (row.type !== Type.Produce || before?.type !== Type.Produce) continue;
    if (Number(row.cd) >= Number(before.cd)) report(`${id} refills no faster than the level before`);
    if (Number(row.maxCount) <= Number(before.maxCount)) report(`${id} holds no more than the level before`);
  }
}
