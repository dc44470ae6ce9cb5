import { assign, component, Label, type Node } from '../../engine';
import { EnergyBox, REFILLS } from '../../game/common/EnergyBox';
import { BoxModel } from '../../tools/BoxModel';
import {
  amountOn,
  Bar,
  bar,
  blocker,
  card,
  closeButton,
  dim,
  panel,
  picture,
  priceTag,
  TONE_INK,
  text,
  textButton,
  videoButton,
} from '../kit';

/** What the merge board may give for the energy. */
const ITEMS = ['sdrop1_lv4', 'sdrop2_lv4', 'sdrop3_lv4', 'drop9_lv3'];

const labelOf = (made: Node) => made.getComponent(Label)!;

/** Refills the energy for diamonds, or a little of it for a video. */
export function energyBox(): Node {
  const model = component(BoxModel);
  const page = component(EnergyBox, { energyBox: model });
  const energy = text('progressTxt', '0/100', { size: 26, weight: 900, outlined: TONE_INK.mint });
  const progress = bar('progress', { width: 380, x: 20, y: 210 }, energy);

  const buy = textButton('diamondBtn', '', { tone: 'gold', width: 210, y: -95 }, () => page.onClick_diamondEnergy());
  const price = buy.add(priceTag('price', 'diamond', '', { y: 5, size: 38, outlined: TONE_INK.gold }));
  const watch = videoButton('videoBtn', '免 费', { width: 210, y: -95 }, () => page.onClick_videoEnergy());

  const offer = (name: string, x: number, amount: number, button: Node) =>
    card(
      name,
      { x, y: -10, width: 240, height: 300 },
      picture('icon', 'icon_energy', { y: 65, scale: 1.25 }),
      text('amount', amount, { x: 50, y: 20, size: 44, weight: 900, outlined: TONE_INK.coral }),
      button,
    );
  const box = panel(
    'box',
    { width: 600, height: 760, tone: 'mint', title: '购买能量' },
    text('hint', '补充能量继续玩吧！', { y: 275, size: 32 }),
    progress,
    picture('energy', 'icon_energy', { x: -190, y: 212, scale: 0.7 }),
    offer('diamondOffer', -135, REFILLS.diamonds, buy),
    offer('videoOffer', 135, REFILLS.video, watch),
    text('items', '可能掉落以上道具', { y: -325, size: 24 }),
    ...ITEMS.map((item, i) => picture('item', item, { x: (i - 1.5) * 120, y: -245, scale: 0.8 })),
    closeButton({ x: 280, y: 350 }, () => page.onClick_closeEnergyBox()),
  );
  model.box = box;
  assign(page, { price: amountOn(price), progressTxt: labelOf(energy), progress: progress.getComponent(Bar)! });
  const made = blocker('energyBox', dim(), box);
  made.attach(model);
  made.attach(page);
  return made;
}
