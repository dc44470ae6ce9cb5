import { type Container, Matrix, Rectangle, RenderTexture, TextureSource } from 'pixi.js';
import { Frame } from './Frame';
import type { Point, Size } from './geometry';
import type { Node } from './Node';
import { screen } from './screen';

/**
 * Draws an area of the running scene, or of one node's space, once and keeps it as a picture. The area is given by
 * its centre and size. The picture stands upright. It stays in the GPU's memory until it is released.
 */
export function capture({ x, y, width, height }: Point & Size, node?: Node): Frame {
  const { renderer, stage } = screen;
  const container: Container = node?.container ?? stage;
  const inside = new Rectangle(0, 0, width, height);
  // Without a screen there is nothing to see, but everything goes on as usual.
  let source = new TextureSource({ width, height });
  if (renderer) {
    const target = RenderTexture.create({ width, height, resolution: renderer.resolution });
    const transform = new Matrix().translate(width / 2 - x, height / 2 + y);
    renderer.render({ container, target, transform, clearColor: [0, 0, 0, 0] });
    source = target.source;
  }
  const page = new Rectangle(0, 0, source.width, source.height);
  return new Frame('', width, height, { x: width / 2, y: height / 2 }, { source, page, inside });
}

/** Gives back the memory of a captured picture. What still shows it becomes empty. */
export function releaseCapture(frame: Frame) {
  frame.cut.source.unload();
}

/** Red, green, blue and alpha of each pixel, from the top left corner on, row by row. */
export function readPixels(frame: Frame): Size & { pixels: Uint8ClampedArray } {
  const { renderer } = screen;
  if (!renderer) return { width: 0, height: 0, pixels: new Uint8ClampedArray() };
  return renderer.texture.getPixels(frame.texture);
}
