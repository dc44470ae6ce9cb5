import type { GameConfig } from '../types';
import { mergeChains } from './mergeChains';

/** The names of the chains. */
export const varietyName: GameConfig['varietyName'] = Object.fromEntries(
  Object.entries(mergeChains).map(([chain, { name }]) => [chain, { name }]),
);
