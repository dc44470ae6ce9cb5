import { type Plan, type Sight, withinHome } from '../../../art/room/layout';
import type { SoundName } from '../../common/AudioManager';
import { clamp, type Size, screen } from '../../engine';
import type { TalkInfo } from '../DataMgr/TaskData';
import { choicesIn } from './chapterTasks';
import type { Entrance } from './Entrance';
import { RemouldType } from './RemouldType';

/** What is said and heard once the person has said hello and walked away. */
export interface Opening {
  /** What is heard from outside when the person has walked off. */
  heard?: SoundName;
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
  entrance: Entrance;
  /** Chapter 1 has one of its own. */
  opening?: Opening;
  /** After this task somebody writes a letter. */
  letter?: { task: number; writer: number };
  /** What the outfit's view shows while a task dresses her. */
  closeUps: Record<number, CloseUp>;
  /** Where an effect starts when an outfit is chosen anew: children of "partPoint". */
  anchors: Record<number, string[]>;
  /** Tasks whose effect is golden, besides the earrings, which start two. */
  golden?: readonly number[];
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

/** A part of her, between two heights of the outfit's view: the screen's upper edge and the panel's. */
export interface CloseUp {
  top: number;
  bottom: number;
  /** So far from the middle hands stay in the picture. */
  aside?: number;
}

/** The same close-up for several tasks. */
export const at = (closeUp: CloseUp, ...tasks: number[]) => Object.fromEntries(tasks.map((task) => [task, closeUp]));

/** How far from her middle a dancing hand comes. */
const aside = 275;
// Each shows the whole head, with the highest hairstyle, or nothing of it.
export const FACE = { top: 600, bottom: 80, aside: 245 };
export const CHEST = { top: 600, bottom: -60, aside };
export const ARMS = { top: 600, bottom: -260, aside };
/** Whether a skirt or shoes suit her shows only together with her face. */
export const FIGURE = { top: 600, bottom: -450 };

/** What the option panel and its button take of the screen's height. */
const PANEL = 374;
/** Nearer than this the wardrobe would be a blur. */
const NEAREST = 1.6;
/** So small the view becomes where all of her has to stand above the panel: the wardrobe still covers every screen. */
export const FARTHEST = 0.9;
/** How far down the wardrobe reaches. */
const FLOOR = -900;

/** Where the outfit's view has to be for a close-up on this screen. */
export function cameraFor({ top, bottom, aside = 0 }: CloseUp, { width, height }: Size) {
  const scale = clamp(Math.min((height - PANEL) / (top - bottom), width / 2 / aside), FARTHEST, NEAREST);
  return { y: Math.min(height / 2 - top * scale, -FLOOR * scale - height / 2), scale };
}

/** While people talk, the view behind them is a little smaller. */
export const SMALL = 0.96;

/** How far from the middle the light starts and ends that wipes her old looks away. */
export const WIPE = 560;

/** What the room's view shows for a task. */
export function sightOf({ plan }: ChapterDef, task: number): Pick<Sight, 'x' | 'y' | 'scale'> | undefined {
  const sight = plan.sights.find((each) => each.task === task);
  return sight && withinHome(plan, { x: sight.x, y: sight.y, scale: sight.scale }, screen.size);
}
