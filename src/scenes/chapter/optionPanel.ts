import {
  assign,
  component,
  Mask,
  type Node,
  type NodeProps,
  node,
  ScrollView,
  Sprite,
  Toggle,
  ToggleGroup,
  tween,
} from '../../engine';
import type { ChoosePanel } from '../../game/chapter/ChoosePanel';
import { OptionPanel, type OptionSlot } from '../../game/chapter/OptionPanel';
import { amountOn, closeButton, hold, picture, priceTag, stretched, surface, textButton } from '../kit';

/** From one option's middle to the next; three fill the panel. */
const STEP = 218;
const CARD = 190;
const WIDTH = 3 * STEP;
const HEIGHT = 250;

/** The panel at the screen's foot on which the player chooses an option. */
export function optionPanel(name: string, ui: ChoosePanel, count: number, onClose: () => void): OptionPanel {
  const panel = component(OptionPanel, { step: STEP });
  panel.slots = Array.from({ length: count }, (_, i) => slot(i + 1));
  panel.content = node(
    'Content',
    { width: count * STEP, height: HEIGHT, anchorX: 0 },
    component(ToggleGroup, { onChange: (toggle) => ui.ChooseToggleChange(toggle) }),
    ...panel.slots.map(({ node }) => node),
  );
  panel.scroll = component(ScrollView, { content: panel.content, horizontal: true, vertical: false });
  panel.confirmBtn = textButton('confirmBtn', '确定', { tone: 'mint', width: 230, y: HEIGHT / 2 + 46 }, () =>
    ui.ChooseConfirmBtnClick(),
  );
  panel.closeBtn = closeButton({ x: WIDTH / 2 - 14, y: HEIGHT / 2 + 46 }, onClose);
  const list = node(
    'list',
    { width: WIDTH, height: HEIGHT },
    component(Mask, { radius: 26 }),
    panel.scroll,
    panel.content,
  );
  panel.more = picture('more', 'round_back', { x: WIDTH / 2 - 4, scaleX: -0.62, scaleY: 0.62, active: false });
  const beckon = tween(panel.more)
    .to(0.5, { x: WIDTH / 2 + 8 }, 'sineInOut')
    .to(0.5, { x: WIDTH / 2 - 4 }, 'sineInOut');
  tween(panel.more).forever(beckon).start();
  panel.box = surface(
    'box',
    'panel_lavender',
    { width: WIDTH + 40, height: HEIGHT + 30 },
    list,
    panel.more,
    panel.confirmBtn,
    panel.closeBtn,
  );
  const made = node(name, { width: WIDTH + 40, height: HEIGHT + 30, active: false }, panel, panel.box);
  hold(made, { bottom: 18 });
  return panel;
}

/** A card with its lock and its check mark. */
function slot(option: number): OptionSlot {
  const check = picture('check', 'round_check', { x: CARD / 2 - 22, y: CARD / 2 - 22, active: false });
  const frame = assign(stretched('frame', 'focus', CARD + 12, CARD + 12), { colour: 0x22b8a6 });
  const card = picture('main', '', { scale: CARD / 120 });
  const price = { gold: priceBadge('gold'), diamond: priceBadge('diamond') };
  const lock = node('lock', { y: -CARD / 2 + 14 }, videoBadge('video'), price.gold, price.diamond);
  const toggle = component(Toggle, { mark: frame });
  return {
    node: node(`${option}`, { width: CARD, height: CARD }, toggle, card, frame, lock, check),
    toggle,
    picture: card.getComponent(Sprite)!,
    lock,
    price: { gold: amountOn(price.gold), diamond: amountOn(price.diamond) },
    check,
  };
}

/** Lies on an option that a video opens. */
export const videoBadge = (name: string, props: NodeProps = {}): Node =>
  surface(
    name,
    'pill',
    { width: 116, height: 46, ...props },
    picture('sign', 'lock', { x: -26, scale: 0.42 }),
    picture('play', 'round_play', { x: 24, scale: 0.5 }),
  );

/** Lies on an option that has a price. */
export const priceBadge = (currency: 'gold' | 'diamond', price: number | string = '', props: NodeProps = {}): Node =>
  surface(currency, 'pill', { width: 124, height: 46, ...props }, priceTag('price', currency, price, { size: 32 }));
