import { assign, distance, easeOutRate, type Node, type Point, tween } from '../engine';
import { curvedPath } from './curvedPath';

/** Seconds between two icons. */
const GAP = 0.1;

/**
 * Sends icons, which must hang under the same parent, one after the other along an arc between two points of that
 * parent. Each goes when it lands; after the last one `onLanded` runs.
 */
export function flyIcons(icons: Node[], from: Point, to: Point, endScale = 1, onLanded?: () => void) {
  const way = distance(from, to);
  const seconds = Math.sqrt(way) / 50;
  const path = curvedPath(from, { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 + way / 2 }, to);
  icons.forEach((icon, i) => {
    assign(icon, { ...from, active: true, opacity: 0 });
    tween(icon)
      .wait(GAP * i)
      .call(() => {
        icon.opacity = 255;
      })
      .together(
        tween(icon).drive(seconds, (t) => assign(icon, path(t)), easeOutRate(2)),
        tween(icon).to(seconds, { scale: endScale }),
      )
      .call(() => {
        icon.destroy();
        if (i === icons.length - 1) onLanded?.();
      })
      .start();
  });
}
