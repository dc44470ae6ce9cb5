import { DataManager } from '../../DataMgr/DataManager';
import { CombieConfData } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { CombieItemType } from '../CombieItemInfo';
import { canMerge } from './twins';

/** The guide's first steps happen on the board; the later ones in the scene around it. */
export enum GuideStep {
  MergeToolboxes = 0,
  Produce = 1,
  MergeProducts = 2,
  Finished = 8,
}

/** What the producer gives in the guide, and where. */
export const guideProduct = { id: 'sdrop1_lv1', cell: 25 };

const pairs: Partial<Record<number, [number, number]>> = {
  [GuideStep.MergeToolboxes]: [23, 24],
  [GuideStep.MergeProducts]: [18, guideProduct.cell],
};

const items = () => CombieGameData.Instance.getCombieItems();

/**
 * The step that the board is in; the board is free from step 3 on. A step whose items are gone would lock the board for
 * ever, so it is passed over.
 */
export function guideStep(): number {
  if (DataManager.Instance.isGuideEnd()) return GuideStep.Finished;
  const record = CombieGameData.Instance;
  while (record.getGuideProgress() <= GuideStep.MergeProducts && !isPossible(record.getGuideProgress()))
    record.addGuideProgress();
  return record.getGuideProgress();
}

function isPossible(step: number) {
  const pair = pairs[step];
  return pair ? canMerge(items()[pair[0]], items()[pair[1]]) : toolbox() >= 0;
}

/** The cell of the producer that the guide begins with. */
const toolbox = () => items().findIndex((item) => item?.id === 'drop1_lv5' && item.type === CombieItemType.Normal);

/** The two cells that are to be merged now, if the guide asks for a merge. */
export function guidePair() {
  return pairs[guideStep()];
}

/** The producer that is to be tapped now: its cell. */
export const guideProducer = () => (guideStep() === GuideStep.Produce ? toolbox() : undefined);

/** Whether the guide lets the player merge these two cells now. */
export function allowsMerge(from: number, to: number) {
  const pair = guidePair();
  return pair ? pair.includes(from) && pair.includes(to) : guideStep() !== GuideStep.Produce;
}

/** Whether the guide lets the player swap and move items now. */
export const allowsMoves = () => guideStep() > GuideStep.MergeProducts;

/** Whether a tap on the selected item does something now. */
export const allowsTaps = () => !guidePair();

/** The cell that must stay free for the guide, if there is one. */
export const keptFree = () => (guideStep() <= GuideStep.Produce ? guideProduct.cell : undefined);

/** The item that the guide has the player place and open: the first one that reaching level 2 pays. */
export const guideAward = () => CombieConfData.Instance.getCombieLevelInfo(2)?.award[0];
