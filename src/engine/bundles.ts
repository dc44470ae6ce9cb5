import type { TextureSource } from 'pixi.js';
import { Frame } from './Frame';
import { putOnGpu } from './gpuPages';
import type { BundleManifest } from './manifest';
import type { Node } from './Node';
import { Page } from './Page';
import { screen } from './screen';
import { guarded, system } from './system';
import { warnOnce } from './warn';

/** What a loader has fetched: the manifest and its pages, in the same order. */
export interface BundleContent {
  manifest: BundleManifest;
  pages: TextureSource[];
}

/** Fetches bundles; calls back with an error or with the whole content, then or later. */
export type BundleLoader = (name: string, done: (error: unknown, content?: BundleContent) => void) => void;

interface Bundle {
  pages: TextureSource[];
  /** Pages that are seen as soon as its scene opens. */
  first: TextureSource[];
  /** Pictures that have a file of their own. */
  single: Map<string, Frame>;
  /** Pictures that share a page. */
  packed: Map<string, Frame>;
}

const loaded = new Map<string, Bundle>();
/** Who waits for the bundles that are being fetched. */
const waiting = new Map<string, ((error?: unknown) => void)[]>();
/** Those that will be asked for later. */
const announced = new Set<string>();
/** Called when the next bundle has come: what is shown but not there yet. */
const late = new Set<() => void>();
const makers = new Map<string, Map<string, () => Node>>();
let loader: BundleLoader = (name, done) => done(new Error(`No loader for the bundle ${name}`));

/** The page's file hasn't come yet. */
const comesLater = (page: TextureSource): page is Page => page instanceof Page && !page.hasCome;

/** Pictures and node templates that are loaded and released together. */
export const bundles = {
  /** Says how bundles are fetched: over the network, or from the disk where there is no screen. */
  useLoader(value: BundleLoader) {
    loader = value;
  },

  /** Tells which bundles will be loaded: what is missing now may come with them. */
  announce(names: string[]) {
    for (const name of names) if (!loaded.has(name)) announced.add(name);
  },

  /** Loads a bundle with everything in it. A loaded one is there at once. */
  load(name: string, done: (error?: unknown) => void = () => {}) {
    if (loaded.has(name)) return done();
    const others = waiting.get(name);
    if (others) return void others.push(done);
    const callbacks = [done];
    waiting.set(name, callbacks);
    loader(name, (error, content) => {
      waiting.delete(name);
      if (content) {
        loaded.set(name, unpack(content));
        announced.delete(name);
      }
      // They may ask for the next bundle, and what is not in this one may be in that.
      for (const callback of callbacks) guarded(() => callback(error));
      // Whoever needs it asks again.
      if (!content) return;
      const awaited = [...late];
      late.clear();
      for (const redraw of awaited) guarded(redraw);
    });
  },

  /** Loads also those of its pictures that come later. */
  loadWhole(name: string, done: (error?: unknown) => void) {
    bundles.load(name, (error) => {
      const missing = (loaded.get(name)?.pages ?? []).filter(comesLater);
      if (error || !missing.length) return done(error);
      Promise.all(missing.map((page) => page.load()))
        .then(() => done(), done)
        .catch(system.reportError);
    });
  },

  /** Drops the bundle's pictures. What still shows one of them keeps it until it goes itself. */
  release(name: string) {
    bundles.putAside([name]);
    loaded.delete(name);
  },

  /** Makes what loaded bundles show first ready to be drawn, so that the next scene's first frame comes at once. */
  prepare(names: string[], done: () => void = () => {}) {
    const { renderer } = screen;
    // What a new player gets later isn't seen yet.
    const pages = names.flatMap((name) => loaded.get(name)?.first ?? []).filter((page) => !comesLater(page));
    if (!renderer || !pages.length) return done();
    putOnGpu(pages, renderer).catch(system.reportError).then(done).catch(system.reportError);
  },

  /** Makes single pictures ready that are about to be shown. */
  preparePictures(names: string[]) {
    const { renderer } = screen;
    const pages = new Set(names.flatMap((name) => findFrame(name)?.cut.source ?? []));
    if (renderer) putOnGpu([...pages], renderer).catch(system.reportError);
  },

  /** Takes bundles off the GPU. They stay loaded, and what is shown of them comes back. */
  putAside(names: string[]) {
    for (const name of names) for (const page of loaded.get(name)?.pages ?? []) page.unload();
  },

  isLoaded: (name: string) => loaded.has(name),

  /** Names of the loaded bundles, the first loaded first. */
  get loadBundleArr() {
    return [...loaded.keys()];
  },
};

/**
 * A picture by its name. Pictures with a file of their own are looked for first, in all bundles in the order in
 * which they were loaded, then those that share a page.
 */
export function findFrame(name: string, among: readonly string[] = bundles.loadBundleArr): Frame | undefined {
  for (const kind of ['single', 'packed'] as const) {
    for (const bundle of among) {
      const frame = loaded.get(bundle)?.[kind].get(name);
      if (frame) return frame;
    }
  }
  return undefined;
}

/**
 * @internal The picture for something that is to show it. One that is not there may come with the next bundle: then
 * `redraw` is called. If none is on its way, that is told once.
 */
export function frameToShow(name: string, redraw?: () => void) {
  const frame = name ? findFrame(name) : undefined;
  if (!name || frame) return frame;
  if (redraw) late.add(redraw);
  if (!redraw || !(waiting.size || announced.size)) warnOnce(`There is no picture "${name}"`);
  return frame;
}

/** Functions that build pages, boxes and effects, by name. They can be used while their bundle is loaded. */
export const templates = {
  register(bundle: string, name: string, make: () => Node) {
    if (!makers.has(bundle)) makers.set(bundle, new Map());
    makers.get(bundle)!.set(name, make);
  },

  /** The building function, from the first loaded bundle that has one of the name. */
  find(name: string, among: readonly string[] = bundles.loadBundleArr): (() => Node) | undefined {
    for (const bundle of among) {
      const make = loaded.has(bundle) ? makers.get(bundle)?.get(name) : undefined;
      if (make) return make;
    }
    return undefined;
  },
};

function unpack({ manifest, pages }: BundleContent): Bundle {
  const entries = Object.entries(manifest.sprites);
  const counts = new Map<number, number>();
  for (const [, { page }] of entries) counts.set(page, (counts.get(page) ?? 0) + 1);
  const first = (manifest.first ?? []).map((page) => pages[page]);
  const bundle: Bundle = { pages, first, single: new Map(), packed: new Map() };
  for (const [name, entry] of entries) {
    const kind = counts.get(entry.page) === 1 ? bundle.single : bundle.packed;
    kind.set(name, Frame.fromEntry(name, entry, pages[entry.page]));
  }
  return bundle;
}
