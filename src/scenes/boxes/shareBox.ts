import { Button, component, Label, Layout, type Node, node } from '../../engine';
import { ShareBox, type ShareSlot } from '../../game/common/ShareBox';
import { card, closeButton, discButton, panel, picture, surface, text, textButton } from '../kit';
import { popUp } from './popUp';

const SLOTS = [1, 2, 3, 4, 5, 6];
const SLOT = { width: 178, height: 204 };

const labelOf = (made: Node) => made.getComponent(Label)!;

/** Gifts to take and to share. */
export function shareBox(): Node {
  const page = new ShareBox();
  const made = SLOTS.map((slot) => slotNode(page, slot));
  page.items = made.map(({ slot }) => slot);
  const time = text('time', '', { size: 27, weight: 900 });
  page.remainCounter = labelOf(time);
  page.diamondBtn = discButton('diamondBtn', 'gift', { x: 240, y: 335 }, () => page.onClick_diamondBtn());
  const box = panel(
    'box',
    { width: 660, height: 900, tone: 'coral', title: '米雅的礼物' },
    text('hint', '选一份喜欢的礼物，\n再把其余的分享给好友吧！', { x: -30, y: 330, size: 30 }),
    surface('clock', 'pill', { y: 245, width: 280, height: 52 }, time),
    node(
      'items',
      { y: -20, width: 3 * SLOT.width + 40, height: 2 * SLOT.height + 20 },
      component(Layout, { kind: 'grid', spacingX: 20, spacingY: 20 }),
      ...made.map(({ face }) => face),
    ),
    textButton('shareBtn', '领取并分享', { tone: 'mint', y: -345, width: 340 }, () => page.onClick_btn()),
    closeButton({ x: 318, y: 438 }, () => page.onClick_close()),
    page.diamondBtn,
  );
  return popUp('shareBox', page, box);
}

function slotNode(page: ShareBox, number: number): { face: Node; slot: ShareSlot } {
  const name = text('name', '', { y: 76, width: 150, height: 36, size: 25, weight: 900 });
  const count = text('count', '', { x: 46, y: -72, size: 30, weight: 900 });
  const icon = picture('icon', '', { y: 4 });
  const info = node(
    'infoBtn',
    { x: -52, y: -64, width: 88, height: 88 },
    component(Button, { data: String(number), onClick: (button) => page.onClick_itemInfo(button) }),
    picture('sign', 'round_info', { x: -8, y: -8, scale: 0.6 }),
  );
  const mark = surface('mark', 'card_gold', { ...SLOT, active: false });
  const face = card(String(number), SLOT, mark, name, icon, count, info);
  face.addComponent(Button, { data: String(number), onClick: (button: Button) => page.onClick_item(button) });
  return { face, slot: { icon, name: labelOf(name), count: labelOf(count), info, mark } };
}
