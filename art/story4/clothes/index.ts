/** What she comes in, and the three outfits: off on time, weekend, moonlight. */
import type { Side } from '../../person/measures';
import { ankleBoot, dangling, moonBag, silverTiers, velvetJacket } from './moonlight';
import { bell, buttonedSkirt, canvasShoe, catBag, catCollar } from './offOnTime';
import type { Bottom, Top } from './parts';
import { baguetteBag, clog, flaredShorts, label, toastCardigan } from './weekend';

export * from './before';
export * from './offOnTime';

export interface Outfit {
  top: Top;
  bottom: Bottom;
  shoe(side: Side): string;
  bag(): string;
  charm(): string;
}
export const OUTFITS: Outfit[] = [
  { top: catCollar, bottom: buttonedSkirt, shoe: canvasShoe, bag: catBag, charm: bell },
  { top: toastCardigan, bottom: flaredShorts, shoe: clog, bag: baguetteBag, charm: label },
  { top: velvetJacket, bottom: silverTiers, shoe: ankleBoot, bag: moonBag, charm: dangling },
];
