import { Button, component, Label, type Node, node, Shape } from '../../engine';
import { IconMgr } from '../../game/chapter/IconMgr';
import { TAIL, TaskBubble } from '../../game/UI/TaskBubble';
import type { TaskIcons } from '../../game/UI/TaskIcons';
import type { Place, Places } from '../chapter/taskPlaces';
import { card, closeButton, panel, picture, surface, text, videoButton } from '../kit';
import { beginButton } from './beginButton';

interface Layers {
  /** Where each task's thing stands: in the room for a task of the room, else in the scene. */
  places: Places;
  /** The bar hangs under one of these. */
  gameNode: Node;
  houseNode: Node;
}

/** The icons "allicon" of a chapter's tasks, with the payment box. Add it to the game layer. */
export function iconBar({ places, gameNode, houseNode }: Layers): Node {
  const bar = component(IconMgr, { gameNode, houseNode });
  const icons = taskIcons(bar, places);
  bar.underFace = bar.iconNode.children.filter(({ name }) => places[Number(name)].isAbove);
  // The room is zoomed, but the box is not.
  gameNode.add(bar.diamondBox);
  return icons;
}

/** Icons at their places, with the box in which a task is paid. */
export function taskIcons(bar: TaskIcons, places: Places): Node {
  const icons = Object.entries(places).map(([task, place]) => taskIcon(bar, task, place));
  bar.iconNode = node('iconNode', { active: false }, ...icons);
  return node('allicon', {}, bar, bar.iconNode, paymentBox(bar));
}

/** A bubble whose tip is at the place. */
function taskIcon(bar: TaskIcons, task: string, { x, y, isAbove }: Place): Node {
  const up = isAbove ? -1 : 1;
  // It begins behind the bubble's middle, so that it belongs to it on whichever side it comes out.
  const points = [
    { x: -50, y: 0 },
    { x: 50, y: 0 },
    { x: 0, y: -TAIL },
  ];
  const tail = node('tail', { y: 76 * up, angle: isAbove ? 180 : 0 }, component(Shape, { kind: 'polygon', points }));
  return node(
    task,
    { x, y, width: 112, height: 136, anchorY: isAbove ? 1 : 0, active: false },
    component(Button, { onClick: () => bar.IconBtnClick(task) }),
    component(TaskBubble, { tail }),
    node('bubble', {}, tail, card('ground', { width: 108, height: 108, y: 76 * up })),
    picture('picture', '', { y: 77 * up, scale: 0.68 }),
    picture('tip', 'red_dot', { x: 46, y: 77 * up + 45, active: false }),
  );
}

const WIDTH = 360;
const HEIGHT = 290;

/** Shows what a task pays and takes its price. */
function paymentBox(bar: TaskIcons): Node {
  const pay = beginButton({ tone: 'mint', width: 270, y: -62 }, () => bar.DiamondBtnClick());
  bar.beginBtn = pay.button;
  bar.starLabel = pay.price;
  bar.tickNode = picture('tick', 'round_check', { opacity: 0 });
  bar.finishNode = surface('finish', 'card_mint', { y: -60, width: 270, height: 92, active: false }, bar.tickNode);
  bar.quitNode = closeButton({ x: WIDTH / 2 - 8, y: 128 }, () => bar.QuitBtnClick(), 'quit');
  const watch = { width: 230, y: -186, active: false } as const;
  bar.ADBtn = videoButton('ADBtn', '免费', watch, () => bar.ADBtnClick());
  bar.reward2Node = node(
    'reward2Node',
    { x: -32 },
    ...Object.entries({ gold: 'gold', power: 'energy', diamand: 'diamond', heart: 'heart' }).map(([kind, icon]) =>
      picture(kind, `icon_${icon}`, { scale: 0.62 }),
    ),
  );
  const reward = (name: string, x: number, icon: Node) => {
    const amount = text('amount', '', { x: 34, width: 60, height: 50, size: 34, weight: 900 });
    const made = surface(name, 'slot', { x, y: 58, width: 146, height: 92 }, icon, amount);
    return { made, label: amount.getComponent(Label)! };
  };
  const ex = reward('reward1', -80, picture('icon', 'icon_exp', { x: -32, scale: 0.62 }));
  const second = reward('reward2', 80, bar.reward2Node);
  bar.reward1Label = ex.label;
  bar.reward2Label = second.label;
  bar.diamondBox = node(
    'diamondBox',
    { width: WIDTH, height: HEIGHT, active: false },
    panel('ground', { width: WIDTH, height: HEIGHT }),
    ex.made,
    second.made,
    bar.finishNode,
    bar.beginBtn,
    bar.ADBtn,
    bar.quitNode,
  );
  return bar.diamondBox;
}
