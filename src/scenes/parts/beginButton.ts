import { type Button, Label, type Node } from '../../engine';
import { picture, type TextButton, TONE_INK, text, textButton } from '../kit';

/** The button that begins a task, with its price in stars. */
export function beginButton(
  props: TextButton & { tone: 'coral' | 'mint' },
  onClick: (button: Button) => void,
): { button: Node; price: Label } {
  const button = textButton('beginBtn', '开始', { width: 224, ...props }, onClick);
  button.find('label')!.x = 50;
  const price = text('price', '', {
    x: -28,
    y: 5,
    width: 46,
    height: 60,
    size: 36,
    weight: 900,
    outlined: TONE_INK[props.tone],
  });
  button.add(picture('star', 'icon_star', { x: -79, y: 6, scale: 0.47 }));
  button.add(price);
  return { button, price: price.getComponent(Label)! };
}
