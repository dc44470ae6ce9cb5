import type { Point, Size } from './drawing';

export const BUTTON_WIDTH = 150;
export const BUTTON_HEIGHT = 40;
export const NEW_LINE_HEIGHT = 20;
export const FONT_SIZE = 20;
/** The panel's margin. */
export const PENDING = 10;
/** Between items and between rows. */
export const GAP = 4;

/**
 * Places items in rows, like words of a text. Gives the centre of each, from the top left corner down, and the height of
 * them all with the margins.
 */
export function flow(items: readonly Size[], panelWidth: number) {
  const centres: Point[] = [];
  let x = PENDING;
  let top = PENDING;
  let height = 0;
  let row: Point[] = [];
  const closeRow = () => {
    for (const centre of row) centre.y = top + height / 2;
    row = [];
  };
  for (const item of items) {
    if (x + item.width > panelWidth - 2 * PENDING) {
      closeRow();
      x = PENDING;
      top += height + GAP;
      height = 0;
    }
    height = Math.max(height, item.height);
    const centre = { x: x + item.width / 2, y: 0 };
    row.push(centre);
    centres.push(centre);
    x += item.width + GAP;
  }
  closeRow();
  return { centres, height: top + height + PENDING };
}
