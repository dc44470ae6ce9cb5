import { component, Label, type Node, type NodeProps, node, RichText } from '../../engine';

/** Colours of texts. */
export const INK = 0x5a3a5e;
export const SOFT_INK = 0x9a7c98;
export const WHITE = 0xffffff;
export const RED_INK = 0xd63a50;

export type Tone = 'coral' | 'mint' | 'lavender' | 'gold' | 'cream' | 'grey';

/** Outlines of white texts on a coloured ground. */
export const TONE_INK: Record<Tone, number> = {
  coral: 0xa92a58,
  mint: 0x0d6b69,
  lavender: 0x55398f,
  gold: 0x9a4e0c,
  cream: 0xb98a84,
  grey: 0x7c6d7b,
};

export interface TextStyle extends NodeProps {
  size?: number;
  weight?: 700 | 900;
  align?: 'left' | 'center' | 'right';
  /** White text gets an outline in this colour. */
  outlined?: number;
}

/**
 * A text. With a width and a height it shrinks to stay inside, with a width alone it wraps, else it takes the room it
 * needs.
 */
export function text(name: string, content: string | number, style: TextStyle = {}): Node {
  return lettering(Label, name, content, style);
}

/** A text with tags for colour, size and weight inside. Never for what a player has typed. */
export function richText(name: string, content: string, style: TextStyle = {}): Node {
  return lettering(RichText, name, content, style);
}

function lettering(
  Kind: typeof Label,
  name: string,
  content: string | number,
  { size = 28, weight = 700, align = 'center', outlined, ...props }: TextStyle,
) {
  const fit = props.width ? (props.height ? 'shrink' : 'wrap') : 'free';
  const anchorX = { left: 0, center: 0.5, right: 1 }[align];
  const outline = outlined === undefined ? {} : { outline: size * 0.1, outlineColour: outlined };
  const colour = outlined === undefined ? INK : WHITE;
  return node(
    name,
    { anchorX, colour, ...props },
    component(Kind, { text: String(content), size, weight, align, fit, ...outline }),
  );
}

/**
 * Hours and minutes that are left, as in "07:59 小时", with the gap between both at `x`. The label has only the figures,
 * which alone would read like minutes.
 */
export function hoursLeft(x: number, size: number, colour = WHITE): { label: Label; parts: Node[] } {
  const time = text('time', '', { x: x - 4, size, weight: 900, align: 'right', colour });
  const unit = text('unit', '小时', { x: x + 4, size: size * 0.85, weight: 900, align: 'left', colour });
  return { label: time.getComponent(Label)!, parts: [time, unit] };
}
