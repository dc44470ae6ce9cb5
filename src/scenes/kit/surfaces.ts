import { component, Mask, Node, type NodeProps, node, ScrollView, Shape, Sprite, Stretch } from '../../engine';
import { TONE_INK, text } from './texts';

/** Room that sliced pictures leave on each side for their shadow. */
export const BLEED = 24;

/** A picture in its own size. */
export const picture = (name: string, file: string, props: NodeProps = {}, ...content: Node[]): Node =>
  node(name, props, component(Sprite, { picture: file }), ...content);

/** An area of the given size on a stretched picture. */
export function surface(name: string, file: string, props: NodeProps, ...content: Node[]): Node {
  const { width = 0, height = 0, anchorX = 0.5, anchorY = 0.5 } = props;
  const ground = stretched('ground', file, width, height);
  ground.setPosition((0.5 - anchorX) * width, (0.5 - anchorY) * height);
  return node(name, props, ground, ...content);
}

/** A sliced picture whose visible edge has the given size. */
export const stretched = (name: string, file: string, width: number, height: number, ...content: Node[]): Node =>
  node(
    name,
    { width: width + 2 * BLEED, height: height + 2 * BLEED },
    component(Sprite, { picture: file, kind: 'sliced' }),
    ...content,
  );

export type PanelTone = 'coral' | 'mint' | 'lavender' | 'gold';

/** The ground of a window, with its title on a ribbon over the top edge. */
export function panel(
  name: string,
  { title = '', tone = 'coral' as PanelTone, ...props }: NodeProps & { title?: string; tone?: PanelTone },
  ...content: Node[]
): Node {
  const made = surface(name, `panel_${tone}`, { blocksTouches: true, ...props }, ...content);
  if (title) {
    const anchorY = props.anchorY ?? 0.5;
    const head = ribbon('title', title, tone, Math.min((props.width ?? 600) - 130, 470));
    head.y = (1 - anchorY) * (props.height ?? 0);
    made.add(head);
  }
  return made;
}

/** Makes a panel with its anchor at the top as high as its content needs, and keeps it in the middle. */
export function fitPanel(box: Node, height: number) {
  const ground = box.find('ground')!;
  box.height = height;
  box.y = height / 2;
  ground.height = height + 2 * BLEED;
  ground.y = -height / 2;
}

export const ribbon = (name: string, title: string, tone: PanelTone, width = 400): Node =>
  surface(
    name,
    `ribbon_${tone}`,
    { width, height: 112 },
    text('label', title, { y: 10, size: 46, weight: 900, width: width - 150, height: 70, outlined: TONE_INK[tone] }),
  );

export const card = (name: string, props: NodeProps, ...content: Node[]): Node =>
  surface(name, 'card', props, ...content);

/** Holds a node at the edges of the visible screen, or stretches it between them. */
export function hold(held: Node, edges: Partial<Pick<Stretch, 'left' | 'right' | 'top' | 'bottom'>>): Node {
  held.addComponent(Stretch, edges);
  return held;
}

/** Covers the whole screen and keeps every touch from what lies below. */
export const blocker = (name: string, ...content: Node[]): Node =>
  hold(node(name, { blocksTouches: true }, ...content), FULL);

/** Darkens the whole screen behind a window and takes the touches. */
export const dim = (name = 'dim', opacity = 170): Node =>
  hold(node(name, { colour: 0x3d2444, opacity, blocksTouches: true }, component(Shape)), FULL);

/** Edges for `hold` that stretch a node over all of its parent. */
export const FULL = { left: 0, right: 0, top: 0, bottom: 0 };

/** A list under the finger: items go into the returned `content`, whose size says how far it scrolls. */
export function list(name: string, { horizontal = false, ...props }: NodeProps & { horizontal?: boolean }) {
  const content = new Node('content');
  const view = node(
    name,
    props,
    component(Mask, { radius: 20 }),
    component(ScrollView, { content, horizontal, vertical: !horizontal }),
    content,
  );
  return { view, content };
}

/** A text of many lines under the finger. */
export function longText(name: string, content: string, { width = 0, height = 0, ...props }: NodeProps): Node {
  const made = list(name, { width, height, ...props });
  const lines = text('txt', content, { width: width - 20, size: 25, align: 'left', anchorX: 0.5, anchorY: 1 });
  made.content.setSize(width, lines.height);
  lines.y = lines.height / 2;
  made.content.y = (height - lines.height) / 2;
  made.content.add(lines);
  return made.view;
}
