import { component, DimHoles, Label, node, Sprite } from '../../engine';
import { TipOverlay } from '../../game/UI/TipOverlay';
import { closeButton, FULL, hold, picture, surface, text } from '../kit';

const BUBBLE = { width: 560, height: 170 };

/** What leads a player to something new; hidden until there is something to say. */
export function tips(): TipOverlay {
  const words = text('words', '', { width: BUBBLE.width - 90, height: BUBBLE.height - 40, size: 32 });
  const overlay = component(TipOverlay, {
    hole: node('hole'),
    frame: node('box', { colour: 0xffe08a }, component(Sprite, { picture: 'focus', kind: 'sliced' })),
    finger: picture('finger', 'finger1'),
    label: words.getComponent(Label)!,
  });
  const close = closeButton(
    { x: BUBBLE.width / 2 - 6, y: BUBBLE.height / 2 - 6, scale: 0.8 },
    () => overlay.hide(),
    'close',
  );
  overlay.bubble = surface('bubble', 'card_gold', BUBBLE, words, close);
  const shade = component(DimHoles, { holes: [overlay.hole], isShade: true });
  overlay.shade = hold(node('shade', { colour: 0x3d2444 }, shade), FULL);
  const { hole, frame, bubble, finger } = overlay;
  hold(node('tipNode', { active: false }, overlay, overlay.shade, hole, frame, bubble, finger), FULL);
  return overlay;
}
