/** What the star map repeats in its pieces. */
import { at, blur, fill } from '../../kit';

/** Night blue and the white of moonlight, which all pieces of the star map share. */
export const NIGHT = '#5159C4';
export const MOON = '#FFE68E';

export const thrown = (d: string) => at(4, 8, blur(fill(d, '#4A3F8A'), 5, 0.3));

/** The half of an orbit that lies before its planet, or the one behind. */
export const half = (rx: number, ry: number, front: boolean) => `M${-rx} 0A${rx} ${ry} 0 0 ${front ? 0 : 1} ${rx} 0`;
