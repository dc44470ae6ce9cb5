/** What the colour lab repeats in its pieces. */
import { num } from '../../kit';

/** Every piece of this style takes its colours from here. */
export const SWATCHES = ['#F26A50', '#FFB52E', '#8CCB6E', '#2FA3A4', '#7A83CE'];

export const [CORAL, MARIGOLD, GREEN, TEAL, VIOLET] = SWATCHES;
export const NIGHT = '#35587A';
export const SNOW = '#FCFFFD';

/** Paint that runs down from a straight edge: `w` wide, from 0,0 to the right. */
export const drips = (w: number, drops: number[]) => {
  const step = w / drops.length;
  return `M0 0H${w}${[...drops]
    .reverse()
    .map(
      (long) =>
        `V${long}a${num(step * 0.3)} ${num(step * 0.3)} 0 0 1 ${num(-step * 0.6)} 0V${num(Math.min(...drops) * 0.4)}h${num(-step * 0.4)}`,
    )
    .join('')}Z`;
};
