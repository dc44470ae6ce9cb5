import { kindOf } from '../../src/game/gridGame/rules/kinds';
import { hasApples, introductions } from '../../tables/levels/introductions';
import { seededRandom } from '../../tests/play/seededRandom';
import type { Parts } from './compose';
import { pictures } from './pictures';

/** What a level is about, before its numbers are tuned. */
export interface Plan {
  level: number;
  /** Items to collect; none on levels that ask for a score. */
  targets: number[];
  /** Special items on the board. */
  parts: Parts;
  /** What the board may show; some pictures make some levels too hard. */
  choice?: string[];
  /** The share of games that an ordinary player should win. */
  wins: number;
  /** Blocks that a won game should take at most. */
  longest: number;
}

const COLLECTABLES = [6, 7, 8, 9, 10];
const OBSTACLES = [11, 12, 13, 14, 17, 18];
/** Boards on which small items overlap large ones. */
const WITH_BOXES = [211, 230];
/** How many of an item lie on a board: a few at first, more later on. */
const AMOUNTS: Record<number, number[]> = {
  11: [4, 6, 8],
  12: [4, 4, 6],
  13: [4, 6, 8],
  14: [4, 4, 6],
  17: [2, 4, 4],
  18: [2],
  19: [2, 2, 4],
  20: [2, 2, 4],
  21: [2, 2, 4],
  22: [2, 2, 4],
  23: [1, 2],
  24: [2, 1, 4],
  25: [4, 4, 6],
  26: [2, 1, 4],
  27: [2, 1, 4],
  28: [2, 4],
};
/** Each ten levels breathe: they rise to a hard one and then give way. */
const BREATH = [0.97, 0.93, 0.88, 0.92, 0.84, 0.9, 0.82, 0.88, 0.78, 0.68];

/** So do their lengths: after two long levels at most comes a shorter one. */
const LENGTHS = [28, 36, 44, 32, 50, 32, 50, 34, 54, 62];
const longestOf = (level: number) => Math.min(LENGTHS[(level - 1) % 10], 20 + level * 1.5);

const winsOf = (level: number) =>
  level <= 10 ? 0.98 - level * 0.005 : BREATH[(level - 1) % 10] - 0.1 * Math.min(1, level / 250);

export function planLevels(count: number): Plan[] {
  const random = seededRandom(20);
  const lastUse = new Map<number, number>();
  const gallery = Object.keys(pictures).sort(() => random() - 0.5);

  /** The next pictures that have a place for each special item; large items fit into none. */
  function nextPictures(parts: Parts) {
    if (parts.length > 2 || parts.some(([id]) => kindOf(id).width * kindOf(id).height > 1)) return undefined;
    const fitting = gallery.filter((name) => parts.every((_, i) => pictures[name].includes('*+'[i])));
    gallery.splice(gallery.indexOf(fitting[0]), 1);
    gallery.push(fitting[0]);
    return [0, 7, 14].map((i) => fitting[i % fitting.length]);
  }

  /** The known item that has been away longest, more or less. */
  const pick = (ids: number[], level: number) => {
    const known = ids.filter((id) => (introductions[id] ?? 1) < level && (lastUse.get(id) ?? -9) < level);
    const wish = (id: number) => (level - (lastUse.get(id) ?? -9)) * (0.6 + random());
    const id = known.map((one) => [wish(one), one]).sort(([a], [b]) => b - a)[0]?.[1];
    if (id !== undefined) lastUse.set(id, level);
    return id;
  };

  return Array.from({ length: count }, (_, i): Plan => {
    const level = i + 1;
    const fresh = Object.keys(introductions)
      .map(Number)
      .filter((id) => id > 5 && introductions[id] === level);
    for (const id of fresh) lastUse.set(id, level);
    // Two of five boards are pictures; these hold small items only.
    const painted = level > 2 && level !== 7 && level % 5 < 2;
    const targets = fresh.filter((id) => id < 11 || id > 18);
    // 0 stands for the score, 6 for whatever blocks carry.
    const families = painted ? [0, 6, 24, 25, 26, 27, 28] : [0, 6, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28];
    const wanted = level > 130 && level % 5 === 0 ? 3 : level > 25 && level % 2 ? 2 : 1;
    while (targets.length < wanted) {
      const family = pick(families, level);
      // Nothing else is known yet, or this is a level for the score.
      if (family === undefined || (family === 0 && targets.length === 0)) break;
      if (family === 6) {
        const more = pick(COLLECTABLES, level) ?? 6;
        if (!targets.includes(more)) targets.push(more);
      } else if (family) targets.push(family);
    }
    const size = Math.min(2, Math.floor(level / 60));
    const amount = (id: number) =>
      AMOUNTS[id][targets.length > 1 || obstacles.includes(18) ? 0 : Math.min(size, AMOUNTS[id].length - 1)];
    const obstacles = fresh.filter((id) => OBSTACLES.includes(id));
    if (WITH_BOXES.includes(level)) obstacles.push(18);
    else if (obstacles.length === 0 && targets.length < 3 && level > 8 && random() < 0.75) {
      const id = pick(painted ? OBSTACLES.filter((one) => one !== 18) : OBSTACLES, level);
      if (id) obstacles.push(id);
    }
    const parts = [...targets.filter((id) => id > 18), ...obstacles].map((id): Parts[number] => [id, amount(id)]);
    // Blocks bring the collectables; on the board they lie where they are new, or where little else is.
    for (const id of targets.filter((one) => one < 11))
      if (introductions[id] === level || parts.length === 0) parts.push([id, targets.length > 1 ? 2 : 4]);
    if (hasApples(level) && (parts.length < 2 || !painted || introductions[16] === level)) parts.push([16, 2]);
    const choice = painted ? nextPictures(parts) : undefined;
    return { level, targets, parts, choice, wins: winsOf(level), longest: longestOf(level) };
  });
}
