import { type Node, Stretch, screen } from '../../engine';

/** Makes a scene's canvas so large, or small, that the screen shows this height of it. */
export function fitCanvas(canvas: Node, height: number) {
  canvas.scale = screen.size.height / height;
  for (const part of canvas.walk()) part.getComponent(Stretch)?.apply();
}
