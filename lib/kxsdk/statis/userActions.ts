import { KXConst } from '../const';

const actionHeader = [0, 1, 2, 6, 7, 8];
const levelHeader = [0, 1, 2, 5, 6, 7];

/** Where in a row of each type the values stand that every row has. */
const headerPositions: Record<string, readonly number[]> = {
  [KXConst.STATIS_TYPE_COMMON_EVENT]: actionHeader,
  [KXConst.STATIS_TYPE_ITEM_BUY]: actionHeader,
  [KXConst.STATIS_TYPE_BUY_ACTION]: actionHeader,
  [KXConst.STATIS_TYPE_LEVEL_START_EVENT]: levelHeader,
  [KXConst.STATIS_TYPE_VIDEO_POINT_EVENT]: levelHeader,
  [KXConst.STATIS_TYPE_COIN_CHANGE_EVENT]: [0, 1, 2, 7, 8, 9],
  [KXConst.STATIS_TYPE_LEVEL_COMPLETE_EVENT]: [0, 1, 2, 11, 12, 13, 14],
};

/** Arranges the game's values around the header. A row of an unknown type is empty. */
export function userActionRow(type: string, header: readonly string[], values: readonly unknown[]) {
  const positions = headerPositions[type];
  if (!positions) return [];
  if (type !== KXConst.STATIS_TYPE_LEVEL_COMPLETE_EVENT) return rebuildData(positions, header, values);
  // The duration, which comes last, has its place in the header.
  const timed = [...header.slice(0, 3), values.at(-1) as string, ...header.slice(3)];
  return rebuildData(positions, timed, values.slice(0, -1));
}

/** Merges two lists: the header goes to its positions, the values fill the rest, and "" where they are used up. */
function rebuildData(positions: readonly number[], header: readonly string[], values: readonly unknown[]) {
  const row: unknown[] = [];
  const rest = [...values];
  for (const [index, position] of positions.entries()) {
    while (row.length < position) row.push(rest.shift() ?? '');
    row.push(header[index]);
  }
  return [...row, ...rest];
}
