import { AdIcon } from '../../common/AdIcon';
import { assign, Button, component, Label, type Node, node, Sprite } from '../../engine';
import { COBWEB_PRICE } from '../../game/combieGame/rules/itemActions';
import { ItemBar, TEXT_WIDTH } from '../../game/combieGame/ui/ItemBar';
import { BoxModel } from '../../tools/BoxModel';
import {
  amountOn,
  card,
  panel,
  picture,
  priceTag,
  SOFT_INK,
  surface,
  TONE_INK,
  type Tone,
  text,
  textButton,
} from '../kit';
import { advertButton } from '../pages/nativeAdverts';
import { sceneBox } from '../parts/sceneBox';

export const BAR = { width: 734, height: 96 };
const LEFT = -262;
const TITLE_WIDTH = 290;
/** The buttons, from the right. */
const PLACES = [308, 194, 80];

const labelOf = (made: Node) => made.getComponent(Label)!;

/** Tells about the selected item. */
export function itemBar(): ItemBar {
  const bar = new ItemBar();
  const line = { x: LEFT, align: 'left' } as const;
  const title = text('title', '', { ...line, y: 23, width: TITLE_WIDTH, height: 36, size: 27, weight: 900 });
  const txt = text('txt', '', { ...line, width: TEXT_WIDTH, height: 52, size: 21, colour: SOFT_INK });
  bar.title = labelOf(title);
  bar.txt = labelOf(txt);
  const icon = picture('icon', '', { scale: 0.84 });
  bar.icon = icon.getComponent(Sprite)!;
  bar.infoBtn = node(
    'infoBtn',
    { x: -314, width: 92, height: 92 },
    component(Button, { onClick: () => bar.onClick_infoBtn() }),
    icon,
    picture('sign', 'round_info', { x: 30, y: -26, scale: 0.42 }),
  );
  const made = picture('icon', '', { x: 34, scale: 0.7 });
  bar.nextIcon = made.getComponent(Sprite)!;
  bar.next = node(
    'next',
    { x: 186 },
    picture('arrow', 'glyph_next', { x: -18, angle: 90, scale: 0.7, colour: 0xb79bd8 }),
    made,
  );

  const sold = action('soldBtn', '出售', 'gold', PLACES[0], () => bar.onClick_soldBtn(), 'gold');
  const open = action('openBtn', '打开', 'mint', PLACES[0], () => bar.onClick_openBtn());
  const unlock = action('unlockBtn', '解锁', 'lavender', PLACES[0], () => bar.onClick_unlockBtn(), 'diamond');
  const undo = action('revocation', '撤销', 'coral', PLACES[0], () => bar.onClick_revocation());
  const skip = action('infoAccBtn', '加速', 'mint', PLACES[1], () => bar.onClick_accBtn(), 'diamond');
  const watch = action('videoAccBtn', '加速', 'lavender', PLACES[2], () => bar.onClick_videoAccBtn(), 'video');
  watch.sign!.addComponent(AdIcon);
  unlock.price!.text = COBWEB_PRICE;
  assign(bar, {
    soldBtn: sold.face,
    soldPrice: sold.price!,
    openBtn: open.face,
    unlockBtn: unlock.face,
    revocationBtn: undo.face,
    infoAccBtn: skip.face,
    accPrice: skip.price!,
    videoAccBtn: watch.face,
  });
  const time = text('cdCounter', '', { size: 22, weight: 900 });
  const clock = surface('clock', 'pill', { x: 137, y: 61, width: 130, height: 32 }, time);
  bar.cdCounter = labelOf(time);
  bar.clock = clock;
  bar.advertBtn = advertButton({ x: 170, scale: 0.64 });
  const buttons = [sold, open, unlock, undo, skip, watch].map(({ face }) => face);
  card('itemInfo', BAR, bar.infoBtn, title, txt, bar.next, bar.advertBtn, node('btns', {}, ...buttons), clock).attach(
    bar,
  );
  return bar;
}

/** A small button with a word and what it costs. */
function action(
  name: string,
  word: string,
  tone: Tone,
  x: number,
  onClick: () => void,
  cost?: 'gold' | 'diamond' | 'video',
) {
  const face = textButton(name, word, { tone, width: 124, x, scale: 0.88 }, onClick);
  const label = face.find('label')!;
  if (!cost) return { face };
  assign(label, { y: 21, scale: 0.84 });
  if (cost === 'video') return { face, sign: face.add(picture('sign', 'glyph_video', { y: -15 })) };
  const price = face.add(priceTag('price', cost, '', { y: -15, size: 32, outlined: TONE_INK[tone] }));
  return { face, price: amountOn(price) };
}

/** Asks before something precious is sold. */
export function soldBox(bar: ItemBar): Node {
  const model = component(BoxModel);
  const icon = picture('icon', '', { y: 40, scale: 1.3 });
  bar.soldBox = model;
  bar.boxIcon = icon.getComponent(Sprite)!;
  const confirm = textButton('confirmBtn', '出 售', { tone: 'gold', x: 135, y: -130 }, () => bar.onClick_confirmSold());
  assign(confirm.find('label')!, { x: -52, width: 100 });
  bar.boxPrice = amountOn(confirm.add(priceTag('price', 'gold', '', { x: 50, y: 5, outlined: TONE_INK.gold })));
  return sceneBox(
    'soldBox',
    model,
    panel(
      'box',
      { width: 580, height: 450, tone: 'gold' },
      text('question', '确定要出售？', { y: 150, size: 38, weight: 900 }),
      picture('light', 'light', { y: 40, scale: 0.6, colour: 0xffe3a8 }),
      icon,
      textButton('cancelBtn', '取 消', { tone: 'cream', x: -135, y: -130 }, () => bar.onClick_cancelSold()),
      confirm,
    ),
  );
}
