import type { Plan, Sight } from '../../../art/room/layout';
import type { Node, Values } from '../../engine';
import type { TalkInfo } from '../DataMgr/TaskData';
import { choicesIn } from './chapterTasks';
import { RemouldType } from './RemouldType';

/** How a chapter begins, once its person has said hello and walked away. */
export interface Opening {
  /** What is heard from outside when the person has walked off. */
  heard?: string;
  /** The picture of that sound, at the edge behind which the person has gone. */
  seen?: string;
  /** The rival meets the team. */
  lines: TalkInfo[];
  /** Then the person stands before them, in a pose of its own. */
  atFirstSight: TalkInfo[];
  pose: string;
  /** The pose is kept until something happens: also when the game is opened again, or only this once. */
  isKept?: boolean | 'once';
}

/** What a chapter adds to its tables: what only its home, its person and its story can tell. */
export interface ChapterDef {
  chapter: number;
  /** The home's lay-out: what each task changes, and what the camera shows for it. */
  plan: Plan;
  /** Chapter 1 has one of its own. */
  opening?: Opening;
  /** After this task somebody writes a letter. */
  letter?: { task: number; writer: number };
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

/** What the outfit's view shows while shoes are chosen: both feet stand clear of the panel. */
export const SHOES = { y: 350, scale: 1.4 };

/** What the room's view shows for a task. */
export function sightOf({ plan }: ChapterDef, task: number): Pick<Sight, 'x' | 'y' | 'scale'> | undefined {
  const sight = plan.sights.find(({ tasks }) => tasks.includes(task));
  if (!sight) return undefined;
  const { x, y, scale } = sight;
  return scale ? { x, y, scale } : { x, y };
}
