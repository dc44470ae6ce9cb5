/** x, y, width, height in drawing units; y grows downwards as in SVG. */
export type Box = [x: number, y: number, width: number, height: number];

/** One sprite of a bundle, drawn by code. */
export interface Picture {
  /** The name by which the game asks for it; unique over all bundles. */
  name: string;
  /** The window of the drawing that the sprite shows. The drawing's 0,0 becomes the sprite's origin,
   *  so parts drawn on one common canvas fit together without any further numbers. */
  view: Box;
  /** SVG markup in drawing units, without the outer svg element. */
  draw(): string;
  /** Pixels per drawing unit; 1.5 keeps a picture sharp that is shown at one design unit per drawing unit. */
  density?: number;
  /** Insets from the view's edges (left, top, right, bottom) that a nine-sliced sprite does not stretch. */
  slice?: [number, number, number, number];
  /** Large full-bleed pictures get a file of their own instead of a place in an atlas page. */
  alone?: boolean;
}

/** Pictures that are loaded and released together. */
export interface PictureBundle {
  name: string;
  pictures: Picture[];
}
