import { events } from './EventBus';
import { fetchText, noteFile } from './files';

/** 700 for texts, 900 for titles, buttons and numbers. */
export type Weight = 700 | 900;

const OWN_FAMILY = 'Game';

const WEIGHTS: Weight[] = [700, 900];

/** The device's Chinese font has what players type beyond the game's own letters, and shows all until those are there. */
const DEVICE_FAMILIES = [
  'PingFang SC',
  'HarmonyOS Sans SC',
  'MiSans',
  'Noto Sans SC',
  'Noto Sans CJK SC',
  'Microsoft YaHei',
  'sans-serif',
];

const loaded = new Set<Weight>();

/** @internal Sent when letters of the game's own have come. Texts that were made before are drawn anew. */
export const FONT_LOADED = 'engine_font_loaded';

/** A list of its own for each text: PixiJS adds quotation marks to the names in it. */
export const fontFamily = (weight: Weight) => [...(loaded.has(weight) ? [OWN_FAMILY] : []), ...DEVICE_FAMILIES];

/** The game's letters as the browser itself asks for them. */
export function cssFont(weight: Weight, size: number) {
  const families = fontFamily(weight).map((family) => (family === 'sans-serif' ? family : `"${family}"`));
  return `${weight} ${size}px ${families.join()}`;
}

/** Loads those of the game's letters that are still missing, from a folder with one file a weight. */
export async function loadFonts(folder: string) {
  const load = async (weight: Weight) => {
    // By its address, not its content: that would be unpacked in the game's thread.
    const address = `${folder}/${weight}.woff2`;
    noteFile(address);
    const face = new FontFace(OWN_FAMILY, `url(${address})`, { weight: String(weight) });
    try {
      document.fonts.add(await face.load());
    } catch (error) {
      // The browser may keep something else under its address, such as a network's login page.
      await fetchText(address, 'reload');
      throw error;
    }
    loaded.add(weight);
    widths.clear();
    events.emit(FONT_LOADED);
  };
  await Promise.all(WEIGHTS.filter((weight) => !loaded.has(weight)).map(load));
}

/** Under Node there is nothing to draw texts with. */
export const canDrawText = typeof document !== 'undefined';

let context: CanvasRenderingContext2D | undefined;

/** Widths at a size of 100, by weight and text; measuring is the slow part of laying texts out. */
const widths = new Map<string, number>();

/** Whether a text consists of digits and the signs around them. Such texts are put together from single signs. */
export const isNumber = (text: string) => /^[\d,.:/%+\-×x ]+$/.test(text);

/** How wide a text is on one line. Without a canvas, as under Node, it is estimated. */
export function textWidth(text: string, size: number, weight: Weight): number {
  if (text.length > 1 && isNumber(text)) {
    let sum = 0;
    for (const sign of text) sum += textWidth(sign, size, weight);
    return sum;
  }
  const key = `${weight}${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    width = canDrawText ? measuredWidth(text, weight) : estimatedWidth(text);
    if (widths.size > 4000) widths.clear();
    widths.set(key, width);
  }
  return (width * size) / 100;
}

function measuredWidth(text: string, weight: Weight) {
  context ??= document.createElement('canvas').getContext('2d')!;
  context.font = cssFont(weight, 100);
  return context.measureText(text).width;
}

/** Chinese letters are as wide as they are high, Latin ones little more than half. */
function estimatedWidth(text: string) {
  let width = 0;
  for (const letter of text) width += letter < '\u2000' ? 57 : 100;
  return width;
}
