import {
  BufferImageSource,
  type Container,
  Matrix,
  Rectangle,
  RenderTexture,
  type TextureSource,
  type WebGLRenderer,
} from 'pixi.js';
import { Frame } from './Frame';
import type { Point, Size } from './geometry';
import type { Node } from './Node';
import { screen } from './screen';

interface Pixels extends Size {
  /** Red, green, blue and alpha of each pixel, from the top left corner on, row by row. */
  pixels: Uint8ClampedArray;
}

const NOTHING: Pixels = { width: 0, height: 0, pixels: new Uint8ClampedArray() };

const taken = new WeakMap<TextureSource, Pixels>();

/**
 * Draws an area of the running scene, or of one node's space, once and keeps it as a picture. The area is given by
 * its centre and size. The picture stands upright. Without a density it has as many pixels for each unit as the screen.
 */
export function capture(area: Point & Size, node?: Node, density?: number): Frame {
  const { width, height } = area;
  const photo = draw(area, node?.container ?? screen.stage, density);
  // Kept as pixels: phones take the GPU's memory away from a page in the background.
  const source = new BufferImageSource({
    resource: new Uint8Array(photo.pixels.buffer),
    width: photo.width,
    height: photo.height,
    format: 'rgba8unorm',
    alphaMode: 'premultiplied-alpha',
    autoGarbageCollect: true,
  });
  taken.set(source, photo);
  const page = new Rectangle(0, 0, photo.width, photo.height);
  const inside = new Rectangle(0, 0, width, height);
  return new Frame('', width, height, { x: width / 2, y: height / 2 }, { source, page, inside });
}

/** Gives the GPU's memory of a captured picture back at once. Where it is still shown, it takes it again. */
export function releaseCapture(frame: Frame) {
  frame.cut.source.unload();
}

/** What a captured picture consists of. */
export const readPixels = (frame: Frame): Pixels => taken.get(frame.cut.source) ?? NOTHING;

function draw(area: Point & Size, container: Container, density?: number): Pixels {
  const { renderer } = screen;
  // Without a screen there is nothing to see, but everything goes on as usual.
  if (!renderer) return NOTHING;
  const target = renderArea(area, container, renderer, density);
  const photo = renderer.texture.getPixels(target);
  target.destroy(true);
  return photo;
}

/** @internal Draws an area, given by its centre and size, onto a texture that its user has to destroy. */
export function renderArea(
  { x, y, width, height }: Point & Size,
  container: Container,
  renderer: WebGLRenderer,
  resolution = renderer.resolution,
) {
  const target = RenderTexture.create({ width, height, resolution });
  const transform = new Matrix().translate(width / 2 - x, height / 2 + y);
  renderer.render({ container, target, transform, clearColor: [0, 0, 0, 0] });
  return target;
}
