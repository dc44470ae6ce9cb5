/** What the art build writes for each bundle and the engine reads: where every sprite stands. */
export interface BundleManifest {
  name: string;
  /** Image files, relative to the manifest. Each lies there as WebP, as named here, and as AVIF. */
  pages: string[];
  /** Pages that need smaller copies, since their pictures are also shown small. */
  smallToo?: number[];
  /** Pages that are seen as soon as the bundle's scene opens. */
  first?: number[];
  /** Pages that a new player's first minutes don't need, with their width and height in pixels. */
  later?: Record<number, [number, number]>;
  sprites: Record<string, SpriteEntry>;
}

/** A page's other form, which is half as large. */
export const inAvif = (page: string) => page.replace('.webp', '.avif');

export interface SpriteEntry {
  page: number;
  /** The trimmed picture on its page: x, y, width, height in pixels. */
  frame: [number, number, number, number];
  /** Where the trimmed picture starts inside the untrimmed one, in pixels. */
  trim: [number, number];
  /** Untrimmed size in design units. */
  size: [number, number];
  /** The drawing's 0,0, measured from the untrimmed picture's top left corner in design units. */
  origin: [number, number];
  /** Pixels per design unit. */
  density: number;
  /** Nine-slice insets in design units: left, top, right, bottom. */
  slice?: [number, number, number, number];
}
