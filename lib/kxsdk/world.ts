import type { Drawing, StageDrawing } from './ui/drawing';

/** What the SDK needs of the page around it. A test hands in its own; a browser's is in `browserWorld.ts`. */
export interface World {
  /** Milliseconds since 1970. */
  now(): number;
  /** Uniformly drawn, from 0 up to but not including 1. */
  random(): number;
  setInterval(run: () => void, milliseconds: number): unknown;
  clearInterval(handle: unknown): void;
  fetch(address: string, init: RequestInit): Promise<Response>;
  /** The page's console object itself: the console filter replaces its functions. */
  console: PageConsole;
  /** The browser's key-value store. Left out where there is none. */
  storage?: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;
  /** Opens a WebSocket. Left out where there are none. */
  openSocket?(address: string): WebSocket;
  /** Enciphers statistics as the deployment's server expects them. Left out if it takes plain ones. */
  encipher?(text: string): string;
  /** Asks the player and waits for the answer. */
  confirm(text: string): boolean;
  alert(text: string): void;
  saveFile(name: string, text: string): void;
  /** Names of the runtimes that the SDK serves, and whether the page runs in each. */
  runtimes: Record<string, boolean>;
  /** The game's 2D engine. */
  engine?: Engine;
  /** Another 2D engine, of which only a stage with named children is known. */
  secondEngine?: SecondEngine;
  /** Tells each time, from any source, that the page is hidden or seen. Needed with the second engine only. */
  watchPage?(told: (isHidden: boolean) => void): void;
  /** A host engine that has built the page and takes texts for its objects. */
  hostEngine?: { send(object: string, method: string, text: string): void };
}

export type ConsoleOutput = 'log' | 'warn' | 'error';
export type PageConsole = Record<ConsoleOutput | 'info', (...values: unknown[]) => void>;

/** An engine that can tell what the game loads. */
interface Loads {
  /** Tells all that the game asks for, before it is loaded: a path, a list of paths, or an object with its `url`. */
  watchLoads?(told: (asked: unknown) => void): void;
}

export interface Engine extends Loads {
  /** Tells each time that the game is shown or hidden. */
  on(event: 'show' | 'hide', run: () => void): void;
  /** The engine's own log functions; the console filter replaces them. */
  console?: Record<ConsoleOutput, (...values: unknown[]) => void>;
  isEditor?: boolean;
  /** Left out where nothing is to be shown. */
  drawing?: Drawing;
}

export interface SecondEngine extends Loads {
  drawing?: StageDrawing;
}
