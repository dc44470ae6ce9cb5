import type { Plan, Sight } from '../../../art/room/layout';
import type { Node, Values } from '../../engine';
import { choicesIn } from './chapterTasks';
import { RemouldType } from './RemouldType';

/** What a chapter adds to its tables: what only its home, its person and its story can tell. */
export interface ChapterDef {
  chapter: number;
  /** The home's lay-out: what each task changes, and what the camera shows for it. */
  plan: Plan;
  /** What the outfit's view shows while a task dresses her. */
  closeUps: Record<number, Values<Node>>;
  /** Where an effect starts when an outfit is chosen anew: children of "partPoint". */
  anchors: Record<number, string[]>;
  /** Choices of the make-up view that are seen from afar: they can be made anew beside the outfit too. */
  seenFromAfar: readonly number[];
  /** The last paid tasks from which on room and person can be changed again. */
  houseButtonFrom: number;
  modelButtonFrom: number;
  /** How many earrings and necklaces there are. */
  jewelleryCount: number;
  /** Placement of the video that opens furniture; make-up and outfit have the next two. */
  firstVideo: number;
  /** The draw that decides whether videos lock options this time. */
  videoGate: number;
}

/** Tasks whose choice can be made anew in a view: each has a button in the view's bar. */
export function choicesAnew({ chapter, seenFromAfar }: ChapterDef, view: RemouldType) {
  const own = choicesIn(chapter, view);
  return view === RemouldType.DressUP ? [...seenFromAfar, ...own] : own;
}

/** The same sight for several tasks. */
export const at = (values: Values<Node>, ...tasks: number[]) => Object.fromEntries(tasks.map((task) => [task, values]));

/** What the room's view shows for a task. */
export function sightOf({ plan }: ChapterDef, task: number): Pick<Sight, 'x' | 'y' | 'scale'> | undefined {
  const sight = plan.sights.find(({ tasks }) => tasks.includes(task));
  if (!sight) return undefined;
  const { x, y, scale } = sight;
  return scale ? { x, y, scale } : { x, y };
}
