import { AudioManager } from '../../common/AudioManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, component, type Node, node, Sprite, screen, tween } from '../../engine';
import { curvedPath } from '../../tools/curvedPath';

/** Seconds until the letter is in the middle, is looked at, and has gone into its button. */
const [COMES, SEEN, GOES] = [0.9, 0.55, 0.55];
const LARGE = 2.4;
/** As signs are on the buttons. */
const SMALL = 0.7;

/** Seconds until a letter can be opened where it lies. */
export const LETTER_COMES = COMES + SEEN;

/** An envelope flutters into the middle of `layer`, and on to the button behind which the letters are. */
export function bringLetter(layer: Node, button?: Node, onArrived?: () => void) {
  const envelope = node('envelope', { opacity: 0, scale: SMALL }, component(Sprite, { picture: 'sign_letters' }));
  layer.add(envelope);
  const { width, height } = screen.size;
  const middle = { x: 0, y: 60 };
  const inward = curvedPath({ x: width / 2 + 80, y: height / 4 }, { x: -width / 3, y: height / 3 }, middle);
  if (button) button.opacity = 0;
  AudioManager.Instance.playSound('fly');
  const flight = tween(envelope)
    .drive(
      COMES,
      (t) => {
        const sway = Math.sin(t * Math.PI * 3) * (1 - t);
        assign(envelope, { ...inward(t), opacity: 255, angle: 28 * sway, scale: SMALL + (LARGE - SMALL) * t });
      },
      'sineOut',
    )
    .call(() => {
      AudioManager.Instance.playSound('pop');
      sparkle(layer, envelope, 'part2');
    })
    .to(0.12, { squeeze: 1.12 }, 'quadOut')
    .to(0.18, { squeeze: 1 }, 'quadIn')
    .wait(SEEN - 0.3);
  if (button)
    flight
      .drive(
        GOES,
        (t) => {
          // The button may still be moving to its place.
          const goal = layer.toLocal(button.toWorld());
          const { x, y } = curvedPath(middle, { x: goal.x / 2, y: goal.y + 220 }, goal)(t);
          assign(envelope, { x, y, scale: LARGE + (SMALL - LARGE) * t });
        },
        'quadIn',
      )
      .call(() => {
        AudioManager.Instance.playSound('pop2');
        sparkle(layer, envelope, 'part5');
        assign(button, { opacity: 255, squeeze: 0.6 });
        tween(button).to(0.35, { squeeze: 1 }, 'backOut').start();
      });
  flight
    .call(() => {
      envelope.destroy();
      onArrived?.();
    })
    .start();
}

/** Behind the envelope. */
function sparkle(layer: Node, { x, y, siblingIndex }: Node, effect: string) {
  const burst = ResourceManager.Instance.getPrefab(effect)?.();
  if (burst) layer.add(burst, siblingIndex).setPosition(x, y);
}
