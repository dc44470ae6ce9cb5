import { component, type Node, node, Particles, tween } from '../../engine';
import { NodeTouch } from '../../game/common/NodeTouch';
import { picture } from '../kit';

/** Shows where to tap: a ring that opens again and again, and a finger. */
export function tapTarget(onTap: () => void): Node {
  const touch = component(NodeTouch);
  touch.event = onTap;
  const rings = component(Particles, {
    effect: { pictures: ['bit_ring'], rate: 1.6, life: 1.1, size: 0.8, endSize: 3.6, fadeOut: 0.7 },
  });
  const finger = picture('finger', 'finger1');
  tween(finger)
    .forever(tween(finger).to(0.35, { squeeze: 0.86 }, 'sineInOut').to(0.35, { squeeze: 1 }, 'sineInOut'))
    .start();
  return node('taskClick', { width: 260, height: 220, active: false }, touch, node('rings', {}, rings), finger);
}
