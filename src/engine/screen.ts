import { Container, WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
// Lets the game run on pages whose policy forbids code made from texts.
import 'pixi.js/unsafe-eval';
import { director, SCENE_CHANGED } from './director';
import { events } from './EventBus';
import { installEffects } from './effects';
import { clamp, type Point, type Size } from './geometry';
import { isReadyToDraw, pagesOf, putOnGpu, showsOthers } from './gpuPages';
import type { Node } from './Node';
import { forwardPointers } from './pointers';
import { guarded, system } from './system';

/** Sent when the page goes to the background and when it comes back; always in turn, beginning with the first. */
export const PAGE_HIDDEN = 'engine_page_hidden';
export const PAGE_SHOWN = 'engine_page_shown';
/** Sent when the visible part of the design space has changed. */
export const SCREEN_RESIZED = 'engine_screen_resized';
/** Sent when the browser has taken the GPU away and does not bring it back, and when it does so after all. */
export const SCREEN_LOST = 'engine_screen_lost';
/** Sent once, when the first scene is to be seen. */
export const SCREEN_FILLED = 'engine_screen_filled';

const DESIGN: Size = { width: 750, height: 1334 };
/** Scenes are drawn as far as this; a larger page shows a quiet ground around the canvas. */
const MOST: Size = { width: 1000, height: 1800 };
/** Fitted by its width, a screen that shows less than this is too flat for the game. */
const LEAST_HEIGHT = 1100;
const MAX_DENSITY = 3;
/** Milliseconds in which a phone's keyboard goes. */
const KEYBOARD_CLOSES = 500;
/** Milliseconds in which a browser brings the GPU back, if it does. */
const GPU_RETURNS = 4000;

/** The canvas on the page, and how much of the design space it shows. Where there is no page it has the design size. */
let fit = { ...DESIGN, left: 0, top: 0, scale: 1, isWide: false };
let isHidden = false;
let canvas: HTMLCanvasElement | undefined;
let renderer: WebGLRenderer | undefined;
const stage = new Container();

export const screen = {
  /** The visible part of the design space; its centre is the scene's origin. */
  get size(): Size {
    return { width: fit.width, height: fit.height };
  },

  /** A tablet or a desktop window: it is fitted by its height and shows more to the sides than a phone. */
  get isWide() {
    return fit.isWide;
  },

  /** Page pixels per design unit. */
  get scale() {
    return fit.scale;
  },

  /** @internal Pixels of the canvas per design unit. */
  get density() {
    return fit.scale * clamp(devicePixelRatio, 1, MAX_DENSITY);
  },

  /** @internal The canvas that takes the touches. */
  get canvas() {
    return canvas;
  },

  /** @internal Draws pictures of scenes. */
  get renderer() {
    return renderer;
  },

  /** @internal The picture of now is not drawn yet. */
  get isWaiting() {
    return isWaiting;
  },

  /** @internal Holds the running scene, with its origin in the middle. */
  get stage() {
    return stage;
  },

  /** Opens the game's window on the page and lets the frames run. */
  async open() {
    installEffects();
    const created = await makeRenderer();
    renderer = created;
    canvas = created.canvas as HTMLCanvasElement;
    canvas.style.position = 'fixed';
    // Phones take the GPU away from a page in the background. PixiJS brings everything back, but takes some pictures
    // for still being in their places.
    canvas.addEventListener('webglcontextlost', awaitGpu);
    canvas.addEventListener('webglcontextrestored', () => {
      clearTimeout(gpuWatch);
      events.emit(SCREEN_LOST, false);
      created.resetState();
      isWaiting = true;
    });
    document.body.append(canvas);
    forwardPointers(canvas, screen.toWorld);
    showScene();
    events.on(SCENE_CHANGED, showScene);
    resize();
    addEventListener('resize', resize);
    // While something is typed, the keyboard may make the page smaller: that is no reason to shrink the game.
    addEventListener('focusout', () => setTimeout(resize, KEYBOARD_CLOSES));
    document.addEventListener('visibilitychange', () => hide(document.hidden));
    addEventListener('pagehide', () => hide(true));
    addEventListener('pageshow', () => hide(document.hidden));
    requestAnimationFrame(frame);
  },

  /** Makes ready what a node shows or can show soon, so that nobody has to wait for it when it opens. */
  prepare(node: Node) {
    if (renderer) putOnGpu(pagesOf(node.container), renderer).catch(system.reportError);
  },

  /** @internal Draws the scene, or finds that it has to wait. */
  draw() {
    if (!renderer) return;
    if (isWaiting || showsOthers(stage)) isWaiting = !isReadyToDraw(stage, renderer);
    if (isWaiting) return;
    renderer.render(stage);
    if (!isEmpty || !director.scene) return;
    isEmpty = false;
    events.emit(SCREEN_FILLED);
  },

  /** Fits the design space to a page of this size. The open window does it by itself. */
  fitTo(page: Size) {
    const heightAtFullWidth = (DESIGN.width * page.height) / page.width;
    const isWide = heightAtFullWidth < LEAST_HEIGHT;
    const scale = isWide ? page.height / DESIGN.height : page.width / DESIGN.width;
    const width = Math.min(page.width / scale, MOST.width);
    const height = Math.min(page.height / scale, MOST.height);
    const [left, top] = [(page.width - width * scale) / 2, (page.height - height * scale) / 2];
    fit = { width, height, left, top, scale, isWide };
    events.emit(SCREEN_RESIZED);
  },

  /** The scene's point under a point of the page, such as a touch. */
  toWorld(page: Point): Point {
    const { left, top, scale, width, height } = fit;
    return { x: (page.x - left) / scale - width / 2, y: height / 2 - (page.y - top) / scale };
  },

  /** The page's point over a point of the scene, for what the browser itself puts over the canvas. */
  toPage(world: Point): Point {
    const { left, top, scale, width, height } = fit;
    return { x: left + (world.x + width / 2) * scale, y: top + (height / 2 - world.y) * scale };
  },
};

/** PixiJS with no more than the game uses. */
export async function makeRenderer() {
  const made = new WebGLRenderer();
  await made.init({
    ...DESIGN,
    // Where pixels are that small, nobody sees the steps, and smoothing them would take 50 MB.
    antialias: devicePixelRatio < MAX_DENSITY,
    backgroundAlpha: 0,
    powerPreference: 'high-performance',
    skipExtensionImports: true,
  });
  return made;
}

function showScene() {
  stage.removeChildren();
  if (!director.scene) return;
  stage.addChild(director.scene.container);
  // Building a scene takes a phone up to a second, which would be missing at its beginning.
  lastFrame = undefined;
  // Can be read in the browser's own measurements.
  performance.mark('scene');
}

function resize() {
  if (!canvas || !renderer || document.activeElement instanceof HTMLInputElement) return;
  screen.fitTo({ width: innerWidth, height: innerHeight });
  const { width, height, left, top, scale } = fit;
  stage.position.set(width / 2, height / 2);
  renderer.resize(width, height, screen.density);
  Object.assign(canvas.style, {
    left: `${left}px`,
    top: `${top}px`,
    width: `${width * scale}px`,
    height: `${height * scale}px`,
  });
}

let gpuWatch: ReturnType<typeof setTimeout> | undefined;

/** In the background nobody misses it. */
function awaitGpu() {
  gpuWatch = setTimeout(() => (isHidden ? awaitGpu() : events.emit(SCREEN_LOST, true)), GPU_RETURNS);
}

function hide(value: boolean) {
  if (value === isHidden) return;
  isHidden = value;
  lastFrame = undefined;
  events.emit(value ? PAGE_HIDDEN : PAGE_SHOWN);
}

let lastFrame: number | undefined;
/** The picture before stays on the screen, and time stands still, until the pages of the next one are there. */
let isWaiting = false;
let isEmpty = true;

/** The time in the background, of waiting or of a scene's building is no part of any frame; a slow frame counts in full. */
function frame(now: number) {
  requestAnimationFrame(frame);
  if (isHidden || !renderer) return;
  if (isWaiting && !isReadyToDraw(stage, renderer)) {
    lastFrame = now;
    return;
  }
  // The first one may have been due long before it comes.
  const begun = lastFrame === undefined ? performance.now() : now;
  const seconds = Math.max(0, begun - (lastFrame ?? begun)) / 1000;
  lastFrame = begun;
  guarded(() => director.step(seconds));
  guarded(screen.draw);
}
