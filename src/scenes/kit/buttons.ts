import { AdIcon } from '../../common/AdIcon';
import { Button, component, Label, type Node, type NodeProps, node, Sprite } from '../../engine';
import { picture, stretched, surface } from './surfaces';
import { hoursLeft, INK, TONE_INK, type Tone, text, WHITE } from './texts';

type Click = (button: Button) => void;

export interface TextButton extends NodeProps {
  tone?: Tone;
  /** A white sign before the text, such as "glyph_video". */
  sign?: string;
  data?: string;
}

/** A button with a text. Coral begins, mint takes and goes on, lavender plays a video, gold sells, cream steps back. */
export function textButton(
  name: string,
  label: string,
  { tone = 'coral', sign, data = '', width = 240, ...props }: TextButton,
  onClick?: Click,
): Node {
  const face = stretched(name, `button_${tone}`, width, 100);
  const room = width - 50 - (sign ? 50 : 0);
  const style = tone === 'cream' ? { colour: INK } : { outlined: TONE_INK[tone] };
  face.add(text('label', label, { x: sign ? 24 : 0, y: 5, size: 38, weight: 900, width: room, height: 60, ...style }));
  if (sign) {
    const drawn = face.add(picture('sign', sign, { x: -width / 2 + 52, y: 5 }));
    if (sign === 'glyph_video') drawn.addComponent(AdIcon);
  }
  face.addComponent(Button, { data, onClick, pressedPicture: `button_${tone}_pressed` });
  return Object.assign(face, props);
}

/** A button that plays a video. */
export const videoButton = (name: string, label: string, props: NodeProps & { data?: string }, onClick?: Click): Node =>
  textButton(name, label, { tone: 'lavender', sign: 'glyph_video', ...props }, onClick);

/** A picture that is a button. */
export const pictureButton = (
  name: string,
  file: string,
  { data = '', ...props }: NodeProps & { data?: string },
  onClick?: Click,
  ...content: Node[]
): Node => node(name, props, component(Sprite, { picture: file }), component(Button, { data, onClick }), ...content);

export const closeButton = (props: NodeProps, onClick: Click, name = 'closeBtn'): Node =>
  pictureButton(name, 'round_close', props, onClick);

/** A cream disc with a sign that leans a little over its upper edge. */
export const discButton = (name: string, sign: string, props: NodeProps, onClick: Click, ...content: Node[]): Node =>
  pictureButton(name, 'side_disc', props, onClick, picture('sign', `sign_${sign}`, { y: 6, scale: 0.7 }), ...content);

/** A round button at the screen's side, with its name underneath and a hidden red dot "dot". */
export const sideButton = (name: string, sign: string, label: string, props: NodeProps, onClick: Click): Node =>
  discButton(
    name,
    sign,
    props,
    onClick,
    text('label', label, { y: -48, size: 28, weight: 900, outlined: TONE_INK.lavender }),
    picture('dot', 'red_dot', { x: 34, y: 34, active: false }),
  );

/** A running time over the upper edge of a side button, clear of the name of the one above. */
export function sideCount(button: Node): Label {
  const count = text('count', '', { size: 23, weight: 900, colour: WHITE });
  pin(button, surface('counter', 'red_pill', { y: 36, width: 74, height: 30 }, count));
  return count.getComponent(Label)!;
}

/** The hours until there is something new, in the place of a side button's name: its sign stays in sight. */
export function sideTimer(button: Node): Label {
  const { label, parts } = hoursLeft(11, 20, TONE_INK.lavender);
  pin(button, surface('timer', 'pill', { y: -49, width: 112, height: 40 }, ...parts));
  return label;
}

const pin = (button: Node, badge: Node) => button.add(badge, button.find('dot')!.siblingIndex);
