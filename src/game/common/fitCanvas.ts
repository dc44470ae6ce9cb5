import { type Node, Stretch, screen } from '../../engine';

/** Makes a scene's canvas so large, or small, that the screen shows this height of it. */
export function fitCanvas(canvas: Node, height: number) {
  canvas.scale = screen.size.height / height;
  stretchAnew(canvas);
}

/** Fits everything in a tree to the size that its place has now. */
export function stretchAnew(root: Node) {
  for (const part of root.walk()) part.getComponent(Stretch)?.apply();
}
