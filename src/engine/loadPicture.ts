import { ImageSource, Rectangle } from 'pixi.js';
import { Frame } from './Frame';
import { noteFile } from './files';

/** Fetches one picture from any address, also from one that holds the picture itself. */
export async function loadPicture(address: string) {
  if (!address.startsWith('data:')) noteFile(address);
  const image = new Image();
  // Without this the browser keeps pictures of other servers away from the canvas.
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  const { width, height } = image;
  const whole = new Rectangle(0, 0, width, height);
  const cut = { source: new ImageSource({ resource: image }), page: whole, inside: whole };
  return new Frame('', width, height, { x: width / 2, y: height / 2 }, cut);
}
