import { component, Label, node, Sprite } from '../../engine';
import { TipOverlay } from '../../game/UI/TipOverlay';
import { closeButton, picture, surface, text } from '../kit';

const BUBBLE = { width: 560, height: 170 };

/** What leads a player to something new; hidden until there is something to say. */
export function tips(): TipOverlay {
  const words = text('words', '', { width: BUBBLE.width - 90, height: BUBBLE.height - 40, size: 32 });
  const overlay = component(TipOverlay, {
    frame: node('box', { colour: 0x12a594 }, component(Sprite, { picture: 'focus', kind: 'sliced' })),
    arrow: picture('arrow1', 'pointer'),
    finger: picture('finger', 'finger1'),
    label: words.getComponent(Label)!,
  });
  const close = closeButton(
    { x: BUBBLE.width / 2 - 6, y: BUBBLE.height / 2 - 6, scale: 0.8 },
    () => overlay.hide(),
    'close',
  );
  overlay.bubble = surface('bubble', 'card_gold', BUBBLE, words, close);
  node('tipNode', { active: false }, overlay, overlay.frame, overlay.bubble, overlay.arrow, overlay.finger);
  return overlay;
}
