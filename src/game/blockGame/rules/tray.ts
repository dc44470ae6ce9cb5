export const SLOTS = 7;

/** The slot that a new tile takes: after the first ones of its kind, otherwise at the end. */
export function slotFor(readyIds: readonly number[], id: number) {
  const last = readyIds.findIndex(
    (ready, slot) => ready === id && slot + 1 < readyIds.length && readyIds[slot + 1] !== id,
  );
  return last < 0 ? readyIds.length : last + 1;
}

export function withTile(readyIds: readonly number[], id: number) {
  const slot = slotFor(readyIds, id);
  return [...readyIds.slice(0, slot), id, ...readyIds.slice(slot)];
}

/** The slots of the first three tiles of a kind, or none. */
export function tripleOf(readyIds: readonly number[], id: number) {
  const slots = [...readyIds.keys()].filter((slot) => readyIds[slot] === id);
  return slots.length < 3 ? [] : slots.slice(0, 3);
}

export const countTriples = (readyIds: readonly number[]) =>
  [...new Set(readyIds)].reduce((sum, id) => sum + Math.floor(readyIds.filter((each) => each === id).length / 3), 0);

export const without = (readyIds: readonly number[], slots: readonly number[]) =>
  readyIds.filter((_, slot) => !slots.includes(slot));

/** A full tray loses, unless three of a kind are about to vanish. */
export const isLost = (readyIds: readonly number[]) =>
  readyIds.length >= SLOTS && !readyIds.some((id) => tripleOf(readyIds, id).length);

/** The slots that the tool "out" empties: the last three. */
export const lastOnes = (readyIds: readonly number[]) => [...readyIds.keys()].slice(-3);
