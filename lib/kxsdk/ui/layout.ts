import { scaleInRange } from '../tools/numbers';
import type { Colour, Point, Size } from './drawing';
import type { BannerStyle } from './native';

// Sizes and places that hold on both engines.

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

/** How high a picker of so many rows is. */
export const pickerHeight = (rowCount: number) => scaleInRange(rowCount, 8.5, 17.5, 430, 826);

/** Where, from the middle of a prompt, one of its buttons has its own. */
export const promptButtonX = (index: number, count: number) =>
  -(160 * count + 30 * (count - 1)) / 2 + 160 * (index + 0.5) + 30 * index;

export function webViewSize({ width, height }: { width: number; height: number }) {
  const [widest, highest] = width > height ? [800, 500] : [500, 800];
  return { width: Math.min(0.8 * width, widest), height: Math.min(0.8 * height, highest) };
}

/** The room of one of the buttons: its left edge from the middle of the box, its width, and the width of the button. */
export function privacySlot(index: number, count: number) {
  const slot = 380 / count;
  return { left: (index - count / 2) * slot, slot, width: Math.min(0.8 * slot, 120) };
}

/** The first of two buttons, the third and so on: what players are less likely to want. */
export const isShownPale = (index: number, count: number) => count > 1 && index % 2 === 0;

/** Where the parts of a banner stand. Centres count from its middle, y upwards. */
export function bannerParts(canvas: Size, style: BannerStyle) {
  const width = Math.min(canvas.width, canvas.height) * style.width;
  const height = width / 3.5;
  const picture = { width: (16 / 9) * height, height };
  const strip = (width - picture.width) / 2;
  const side = 0.6 * Math.min(height, strip);
  const buttonHeight = (5 * side) / 16;
  const k = style.width;
  const left = (strip - width) / 2;
  return {
    root: { ...placed(canvas, { width, height }, style), width, height },
    picture,
    icon: { x: left, y: buttonHeight / 2, width: side, height: side },
    button: {
      x: left,
      y: ((height - side) / 2 + buttonHeight / 2 - height) / 2,
      width: side,
      height: buttonHeight,
    },
    title: { x: -left, y: (side - 36 * k) / 2, width: 0.8 * strip, height: 36 * k },
    desc: { x: -left, y: (side - 80 * k) / 2 - 36 * k, width: 0.8 * strip, height: 80 * k },
  };
}

/** The middle of something that lies at a share of the canvas's free room. */
export const placed = (canvas: Size, { width, height }: Size, { x, y }: Point) => ({
  x: (canvas.width - width) * (x - 0.5),
  y: (canvas.height - height) * (y - 0.5),
});

const cellColours: Record<string, Colour> = { ' ': '#ffffffff', '@': '#000000ff', '0': '#404040ff' };

/** The cells of a mark's picture, each 2 wide and 3 high, from its middle, y upwards. */
export function markCells(text: string) {
  const lines = text.split('\n').map((line) => [...line]);
  return lines.flatMap((line, l) =>
    line.flatMap((letter, p) => {
      if (letter === '\r') return [];
      const colour: Colour = cellColours[letter] ?? '#808080ff';
      return [{ colour, x: 2 * (p - line.length / 2), y: 3 * (lines.length / 2 - l) }];
    }),
  );
}
