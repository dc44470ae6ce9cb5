import type { Button, Label, Node } from '../../engine';
import { amountOn, priceTag, type TextButton, TONE_INK, textButton } from '../kit';

/** The button that begins a task, with its price in stars. */
export function beginButton(
  props: TextButton & { tone: 'coral' | 'mint' },
  onClick: (button: Button) => void,
): { button: Node; price: Label } {
  const button = textButton('beginBtn', '开始', { width: 224, ...props }, onClick);
  button.find('label')!.x = 50;
  const price = button.add(priceTag('price', 'star', '', { x: -54, y: 5, outlined: TONE_INK[props.tone] }));
  return { button, price: amountOn(price) };
}
