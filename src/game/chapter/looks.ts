/** What the chapters' lists of looks are written with. */
import type { Node } from '../../engine';
import type { Look } from './ChapterDress';

/** The same for both sides: `l` or `r` stands where `%` does, in the slot's name and in the picture's. */
export const pair = (slot: string, picture: string): Look =>
  Object.fromEntries(['l', 'r'].map((side) => [slot.replaceAll('%', side), picture.replaceAll('%', side)]));

/** Slots that are taken off. */
export const none = (...slots: string[]): Look => Object.fromEntries(slots.map((slot) => [slot, '']));

/** Shows one state of every blemish: `step1` is ripe, `step2` open, `step3` healing. */
export function showBlemishes(all: Node, shown: string) {
  for (const state of all.children.flatMap((blemish) => blemish.children)) state.active = state.name === shown;
}
