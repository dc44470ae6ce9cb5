import { director } from './director';
import type { Point } from './geometry';
import { touches } from './touches';

/** Pixels that a wheel means when it counts lines or pages. */
const WHEEL_STEPS = [1, 33, 400];

/** Hands the fingers, the mouse and the wheel on the canvas to the scene. */
export function forwardPointers(canvas: HTMLCanvasElement, toWorld: (page: Point) => Point) {
  const placeOf = (event: MouseEvent) => toWorld({ x: event.clientX, y: event.clientY });
  const touchOf = (event: PointerEvent) => [{ id: event.pointerId, ...placeOf(event) }];
  const cancel = (event: PointerEvent) => touches.cancel([event.pointerId]);
  canvas.style.touchAction = 'none';

  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    // The browser would end typing only after the touch, but its button needs the text.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    // A release outside the canvas arrives here as well.
    canvas.setPointerCapture(event.pointerId);
    if (director.hasBegun) touches.start(touchOf(event));
  });
  canvas.addEventListener('pointermove', (event) => touches.move(touchOf(event)));
  canvas.addEventListener('pointerup', (event) => touches.end(touchOf(event)));
  canvas.addEventListener('pointercancel', cancel);
  canvas.addEventListener('lostpointercapture', cancel);

  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const step = WHEEL_STEPS[event.deltaMode];
      touches.wheel(placeOf(event), event.deltaX * step, -event.deltaY * step);
    },
    { passive: false },
  );
  // Without this the browser repeats a touch as a mouse click, which would take the focus from a text field.
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault(), { passive: false });
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}
