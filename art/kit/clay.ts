import { type Colour, ramp } from './colour';
import { clip, fill, inner, lin, line } from './paint';

export interface Clay {
  /** How thick the volume looks, in units: about 7 % of the shape's size. */
  depth?: number;
  /** Folds, patterns and stains. They lie under the shading, so they belong to the material. */
  inside?: string;
  /** Strength of the shade at the lower right edge. */
  dark?: number;
  /** Strength of the light at the upper left edge. */
  light?: number;
  /** Strength of a thin rich outline: 0.5 for furniture, none for skin and clothes. */
  line?: number;
  /** Another outline for the shading: one that reaches further leaves no seam where two parts join. */
  edge?: string;
  /** Another paint for the body than the colour's own gradient. */
  paint?: string;
  /** No gradient, for parts that continue one another. */
  flat?: boolean;
}

/** The look of the house: any shape as a soft volume, lit from the upper left. */
export function clay(
  d: string,
  colour: Colour,
  { depth = 7, inside = '', dark = 0.55, light = 0.75, line: rim = 0, edge = d, paint, flat }: Clay = {},
): string {
  const tone = ramp(colour);
  const body = paint ?? (flat ? tone.base : lin([tone.light, [tone.base, 1, 0.42], tone.dark], [0.15, 0, 0.85, 1]));
  return (
    fill(d, body) +
    clip(
      d,
      inside +
        inner(edge, -depth * 0.55, -depth * 0.7, depth * 0.6, tone.deep, dark) +
        inner(edge, depth * 0.3, depth * 0.4, depth * 0.32, tone.hi, light) +
        (rim ? line(edge, tone.deep, 2.4, rim) : ''),
    )
  );
}

/** The quick form for small or many shapes: gradient and outline only. */
export function chip(d: string, colour: Colour, width = 1.6): string {
  const tone = ramp(colour);
  return fill(
    d,
    lin([tone.light, tone.base, tone.dark], [0.2, 0, 0.6, 1]),
    1,
    `stroke="${tone.deep}" stroke-opacity=".5" stroke-width="${width}"`,
  );
}
