import { assign, component, Label, type Node, node, Sprite } from '../../engine';
import { TalkFigure } from '../../game/UI/TalkFigure';
import { type TalkPage, TalkPageUI } from '../../game/UI/TalkPageUI';
import { blocker, hold, panel, picture, surface, TONE_INK, text } from '../kit';

const BOX = { width: 702, height: 296 };
/** Between the box and the screen's lower edge. */
const FOOT = 30;
const PLUM = 0x5a2a6a;
/** Where the layouts of the two sides place the foot of a figure that is to end behind the box. */
const GROUNDS = { left: 610, right: -35 };

/** The figures' lower edge, hidden by the box and by the shade beside it. */
const LINE = 90;
/** The pictures' own size is that of a small screen. */
const SIZE = 1.36;

/** One side's figures, which stand on their lower edge. */
function figure(name: string, side: number) {
  const face = node('face', { anchorY: 0 }, component(Sprite));
  const figure = component(TalkFigure, { face, side, size: SIZE });
  node(name, { opacity: 0 }, figure, node('size', { scale: SIZE }, face));
  return figure;
}

function nameBox(name: string, tone: 'coral' | 'lavender', x: number) {
  const label = text('name', '', { size: 34, weight: 900, width: 170, height: 50, y: 2, outlined: TONE_INK[tone] });
  return surface(name, `name_${tone}`, { width: 200, height: 68, x, y: BOX.height / 2 - 2 }, label);
}

/** A shade over an edge of the screen; the bar slides within its place. */
function edgeBar(name: string, file: string, height: number, edge: 'top' | 'bottom', opacity: number) {
  const bar = hold(
    node(name, { height, colour: PLUM, opacity }, component(Sprite, { picture: file, stretched: true })),
    { left: 0, right: 0 },
  );
  const place = hold(node(`${name}Place`, { height }, bar), { left: 0, right: 0, [edge]: 0 });
  return { bar, place };
}

/** A dialogue in front of the scene. */
export const talkPage = () => dialogue('talkPage', new TalkPageUI());

export function dialogue(name: string, talk: TalkPage): Node {
  const [left, right] = [figure('left', -1), figure('right', 1)];
  const figures = node(
    'figures',
    {},
    node('rightNode', { y: LINE - GROUNDS.right }, right.node),
    node('leftNode', { y: LINE - GROUNDS.left }, left.node),
  );
  const up = edgeBar('upNode', 'shade_top', 280, 'top', 150);
  // It ends below the listener's face.
  const down = edgeBar('downNode', 'shade_foot', 420, 'bottom', 255);
  const leftName = nameBox('leftName', 'coral', -225);
  const rightName = nameBox('rightName', 'lavender', 225);
  const words = text('Txtlabel', '', { x: -300, y: 92, size: 34, width: 600, align: 'left', anchorY: 1 });
  const tip = picture('tip', 'tip_coral', { x: -85, angle: 180 });
  const arrowNode = node('arrowNode', { y: BOX.height / 2 + 7 }, tip);
  const boxNode = panel('boxNode', BOX, arrowNode, words, leftName, rightName);
  const next = picture('next', 'glyph_next', { colour: 0xff6f95, x: 300, scale: 1.2 });
  const clickNode = assign(blocker('clickNode', hold(next, { bottom: FOOT + 24 })), { takesEveryTap: true });
  const page = blocker(
    name,
    up.place,
    hold(figures, { bottom: 0 }),
    down.place,
    hold(node('boxPlace', { height: BOX.height }, boxNode), { bottom: FOOT }),
    clickNode,
  );
  const parts = { cleftPerson: left, crightPerson: right, leftName, rightName, arrowNode, boxNode, clickNode };
  const Txtlabel = words.getComponent(Label)!;
  page.attach(assign(talk, { ...parts, Txtlabel, upNode: up.bar, downNode: down.bar }));
  return page;
}
