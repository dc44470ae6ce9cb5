import { component, Label, Layout, type Node, node } from '../../engine';
import { picture } from './surfaces';
import { type TextStyle, text } from './texts';

/** An icon of 1 would be this much larger than letters of its height. */
const ICON = 0.0135;

/** What something costs or brings: an icon and a number, together in the middle of the node. */
export function priceTag(
  name: string,
  currency: 'gold' | 'diamond' | 'star' | 'energy',
  amount: number | string = '',
  { size = 36, weight = 900, outlined, ...props }: TextStyle = {},
): Node {
  return node(
    name,
    props,
    component(Layout, { fits: true, countsScale: true, spacingX: size / 10 }),
    picture('icon', `icon_${currency}`, { scale: size * ICON }),
    text('amount', amount, { size, weight, outlined }),
  );
}

/** The number on a price tag, or on what bears one. */
export const amountOn = (tag: Node): Label => tag.findComponent(Label)!;
