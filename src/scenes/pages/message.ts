import { surface, text, WHITE } from '../kit';

/** A short message over the scene; "txt" is what it says. */
export const message = () =>
  surface(
    'message',
    'toast',
    { width: 460, height: 90, y: 120 },
    text('txt', '', { size: 32, width: 410, height: 60, colour: WHITE }),
  );
