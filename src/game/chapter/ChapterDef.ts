import type { Node, Values } from '../../engine';
import { RemouldType } from './RemouldType';

/** Where the camera goes over a view; what is left out stays as it is. */
export type Sight = Values<Node>;

/** Where a chapter's tasks play. */
export interface ChapterDef {
  chapter: number;
  /** All tasks by their view. */
  house: readonly number[];
  make: readonly number[];
  dress: readonly number[];
  /** Tasks whose choice can be made anew: each has a button in the bar of its view. */
  houseChoices: readonly number[];
  makeChoices: readonly number[];
  dressChoices: readonly number[];
  /** The first task that chooses clothes. */
  outfit: number;
  /** The last paid tasks from which on room and person can be changed again. */
  houseButtonFrom: number;
  modelButtonFrom: number;
  /** What the room's view and the outfit's view show for a task. */
  spots: Record<number, Sight>;
  closeUps: Record<number, Sight>;
  /** Where an effect starts when an outfit is chosen anew: a child of "partPoint". */
  anchors: Record<number, string>;
  panel: PanelDef;
}

/** What differs on the option panel. */
export interface PanelDef {
  /** The tasks that choose from a long list. */
  earrings: number;
  necklaces: number;
  jewelleryCount: number;
  /** Placement of the video that opens furniture; make-up and outfit have the next two. */
  firstVideo: number;
  /** The draw that decides whether videos lock options this time. */
  videoGate: number;
}

/** Furniture and most of the outfit have a panel with three options; make-up and jewellery share the long one. */
export const hasThreeSlots = ({ make, panel }: ChapterDef, task: number) =>
  !make.includes(task) && task !== panel.earrings && task !== panel.necklaces;

export function viewOf({ house, make, dress }: ChapterDef, task: number) {
  if (house.includes(task)) return RemouldType.House;
  if (make.includes(task)) return RemouldType.MakeUP;
  return dress.includes(task) ? RemouldType.DressUP : RemouldType.Other;
}

/** Whether a task begins a section: the one before it plays in another view. */
export const beginsSection = (def: ChapterDef, task: number) => task > 1 && viewOf(def, task) !== viewOf(def, task - 1);
