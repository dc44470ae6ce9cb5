import { assign, Button, component, Label, type Node, node, ScrollView, Sprite, tween } from '../../engine';
import { CombieGameBtn } from '../../game/combieGame/CombieGameBtn';
import { CombieMissionBtn } from '../../game/combieGame/CombieMissionBtn';
import { OrderCard, type OrderTarget } from '../../game/combieGame/ui/OrderCard';
import { OrderList } from '../../game/combieGame/ui/OrderList';
import { card, hold, picture, stretched, surface, TONE_INK, text } from '../kit';

export const ORDERS_HEIGHT = 156;
const CARD = { width: 232, height: 150 };

const labelOf = (made: Node) => made.getComponent(Label)!;

/** The row of orders over the board. */
export function orderList(): OrderList {
  const list = new OrderList();
  list.missionBtn = taskButton(list);
  list.exAward = awardButton(list);
  list.lockCard = surface(
    '-1',
    'card_grey',
    { width: 120, height: CARD.height },
    picture('lock', 'order_next', { y: 2 }),
  );
  list.missionItemPref = orderCard();
  const content = node(
    'content',
    { anchorX: 0, height: ORDERS_HEIGHT },
    // Awards fly here also while no other one waits.
    node('awardPlace', { x: 240 }, component(CombieGameBtn)),
    list.missionBtn,
    list.exAward,
    list.lockCard,
  );
  list.missionSV = component(ScrollView, { content, horizontal: true, vertical: false });
  const view = node('missionScroll', { height: ORDERS_HEIGHT }, list, list.missionSV, content, list.missionItemPref);
  hold(view, { left: 0, right: 0 });
  return list;
}

/** Leads to the tasks and carries the stars. */
function taskButton(list: OrderList): Node {
  const count = text('count', '0', { x: 18, width: 62, height: 36, size: 28, weight: 900 });
  list.starCount = labelOf(count);
  list.missionTip = picture('missionTip', 'red_dot', { x: 52, y: 56, active: false });
  const icon = picture('icon', 'finger1', { x: -10, y: -60, scale: 0.6 });
  tween(icon)
    .forever(tween(icon).to(0.3, { y: -25 }, 'quadInOut').to(0.3, { y: -60 }, 'quadInOut'))
    .start();
  // From the side, so that the stars are to be seen; it must not reach the board.
  list.missionFinger = node('missionFinger', { x: 48, y: 54, active: false }, icon);
  return node(
    'missionBtn',
    { width: 146, height: CARD.height },
    component(Button, { onClick: () => list.onClick_missionBtn() }),
    component(CombieMissionBtn),
    picture('disc', 'main_task', { y: 14, scale: 0.76 }),
    text('name', '任务', { y: -12, size: 30, weight: 900, outlined: TONE_INK.coral }),
    surface(
      'stars',
      'pill',
      { y: -53, width: 124, height: 46 },
      picture('star', 'icon_star', { x: -36, scale: 0.46 }),
      count,
    ),
    list.missionTip,
    list.missionFinger,
  );
}

/** Waits with what a merge level has paid. */
function awardButton(list: OrderList): Node {
  const icon = picture('icon', '', { y: 4 });
  list.exAwardIcon = icon.getComponent(Sprite)!;
  const hop = tween(icon).wait(1.2).to(0.18, { y: 20 }, 'quadOut').to(0.18, { y: 4 }, 'quadIn');
  tween(icon)
    .forever(hop.to(0.12, { y: 12 }, 'quadOut').to(0.12, { y: 4 }, 'quadIn'))
    .start();
  const face = surface(
    'exAward',
    'card_gold',
    { width: 134, height: CARD.height, active: false },
    picture('light', 'light', { scale: 0.36, colour: 0xfff0b0 }),
    icon,
    picture('dot', 'red_dot', { x: 52, y: 58 }),
  );
  face.addComponent(Button, { onClick: () => list.onClick_exAward() });
  return face;
}

function orderCard(): Node {
  const order = new OrderCard();
  order.customer = picture('customer', 'customer1', { x: -70, y: 24 }).getComponent(Sprite)!;
  order.targets = [target('1', 7), target('2', 76)];
  const stars = (name: string, props: object, colour: object) => {
    const count = text('count', '', { x: 8, size: 31, weight: 900, align: 'left', ...colour });
    order.counts.push(labelOf(count));
    return node(name, props, picture('star', 'icon_star', { x: -20, scale: 0.44 }), count);
  };
  const open = stars('open', { x: -4, y: -46 }, { colour: 0x9a4e0c });
  order.star = open;
  const button = assign(stretched('button', 'button_mint', 320, 100), { y: -43, scale: 0.62 });
  const outlined = { outlined: TONE_INK.mint };
  button.add(text('label', '交付', { x: -76, y: 6, size: 44, weight: 900, ...outlined }));
  button.add(stars('pays', { x: 46, y: 6, scale: 1.25 }, outlined));
  order.check = node('check', { active: false }, surface('ready', 'card_mint', CARD), button);
  const made = card(
    'missionItemPref',
    { ...CARD, active: false },
    open,
    order.check,
    order.customer.node,
    ...order.targets.map(({ node }) => node),
  );
  made.attach(order);
  made.addComponent(Button);
  return made;
}

function target(name: string, x: number): OrderTarget {
  const icon = picture('icon', '', { scale: 0.66 });
  const check = picture('check', 'choose2', { x: 24, y: -26, scale: 0.9 });
  const check2 = picture('check2', 'order_slot_met', { scale: 0.88 });
  const infoBtn = node(
    'infoBtn',
    { width: 70, height: 88 },
    component(Button),
    picture('sign', 'round_info', { x: 24, y: -26, scale: 0.34 }),
  );
  const ground = picture('unCheck', 'order_slot', { scale: 0.88 });
  const made = node(name, { x, y: 24 }, ground, check2, icon, check, infoBtn);
  return { node: made, icon: icon.getComponent(Sprite)!, check, check2, infoBtn };
}
