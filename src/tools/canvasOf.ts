import { assign, type Frame, readPixels } from '../engine';
import { miniGame } from '../host/miniGames';

/** A captured picture on a canvas of its own; nothing without a screen. */
export function canvasOf(photo: Frame) {
  const { width, height, pixels } = readPixels(photo);
  if (!width) return undefined;
  const canvas = miniGame()?.createCanvas() ?? document.createElement('canvas');
  assign(canvas, { width, height });
  const image = new ImageData(new Uint8ClampedArray(pixels), width, height);
  const { data } = image;
  // Soft edges come darkened by their transparency, which a canvas adds itself.
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha && alpha < 255) for (let c = i; c < i + 3; c++) data[c] = (data[c] * 255) / alpha;
  }
  canvas.getContext('2d')!.putImageData(image, 0, 0);
  return canvas;
}
