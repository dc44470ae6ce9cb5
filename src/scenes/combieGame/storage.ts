import { assign, Button, component, Layout, Mask, type Node, node, ScrollView, Sprite } from '../../engine';
import type { CombieGame } from '../../game/combieGame/CombieGame';
import { StorageBox } from '../../game/combieGame/ui/StorageBox';
import { StorageSlot } from '../../game/combieGame/ui/StorageSlot';
import { STORAGE_STEP, StorageStrip } from '../../game/combieGame/ui/StorageStrip';
import { BoxModel } from '../../tools/BoxModel';
import { amountOn, card, closeButton, list, panel, picture, priceTag, surface, text } from '../kit';
import { sceneBox } from '../parts/sceneBox';

export const TRAY = { width: 734, height: 104 };
const STRIP = { x: -40, width: 444, height: 92 };
const SLOTS_IN_SIGHT = [0, 1, 2, 3, 4];

/** The stored items in the tray under the board. */
export function storageStrip(game: CombieGame): { strip: StorageStrip; view: Node; range: Node } {
  const strip = new StorageStrip();
  const { view, content } = list('storageSV', { ...STRIP, horizontal: true });
  assign(content, { anchorX: 0, height: STRIP.height });
  content.addComponent(Layout, { kind: 'row', fits: true, countsScale: true, spacingX: 1.6, left: 2, right: 2 });
  strip.combieGame = game;
  strip.scroll = view.getComponent(ScrollView)!;
  strip.mask = view.getComponent(Mask)!;
  strip.entryPref = () => card('entry', { width: 135, height: 125 }, picture('icon', '', { scale: 1.2 }));
  strip.storageIcon = picture('storageIcon', '', { active: false, scale: 1.14 });
  strip.fullTip = surface(
    'fullTip',
    'toast',
    { y: 118, width: 330, height: 72, active: false },
    text('txt', '仓库已满', { size: 30, colour: 0xffffff }),
  );
  const grounds = SLOTS_IN_SIGHT.map((slot) =>
    picture('slot', 'storage_slot', { x: STRIP.x + (slot + 0.5) * STORAGE_STEP - STRIP.width / 2 }),
  );
  view.attach(strip);
  const range = node('storageRange', { x: -92, width: 550, height: 120 });
  return { strip, view: node('strip', {}, range, ...grounds, view), range };
}

/** All slots, with the next one to be bought. */
export function storageBox(game: CombieGame, strip: StorageStrip): { box: StorageBox; page: Node } {
  const model = component(BoxModel);
  const box = component(StorageBox, { combieGame: game, strip, storageBox: model });
  const { view, content } = list('slots', { width: 560, height: 440, y: -24 });
  assign(content, { width: 560, anchorY: 1 });
  content.addComponent(Layout, { kind: 'grid', fits: true, spacingX: 12, spacingY: 12, top: 6, bottom: 6 });
  const price = priceTag('storagePrice', 'gold', '', { y: -36, size: 30 });
  const buy = surface(
    'buy',
    'card_gold',
    { width: 130, height: 130 },
    text('label', '买一个槽', { y: 36, size: 24, weight: 900, colour: 0x9a4e0c }),
    picture('plus', 'round_plus', { scale: 0.55 }),
    price,
  );
  buy.addComponent(Button, { onClick: () => box.onClick_addStorageBtm() });
  box.storageContent = content;
  box.scroll = view.getComponent(ScrollView)!;
  box.storagePrice = amountOn(price);
  box.storageItemPref = slot(box);
  content.add(buy);
  const page = sceneBox(
    'storageBox',
    model,
    panel(
      'box',
      { width: 660, height: 590, tone: 'mint', title: '仓库' },
      view,
      box.storageItemPref,
      closeButton({ x: 314, y: 280 }, () => box.onClick_hideStorage()),
    ),
  );
  page.attach(box);
  return { box, page };
}

function slot(box: StorageBox): Node {
  const icon = picture('icon', '');
  const info = node(
    'info',
    { x: 40, y: -40, width: 70, height: 70 },
    component(Button, { onClick: (button) => box.onClick_storageInfo(button) }),
    picture('sign', 'round_info', { scale: 0.5 }),
  );
  const made = surface('storageItemPref', 'slot', { width: 130, height: 130, active: false }, icon, info);
  made.attach(component(StorageSlot, { icon: icon.getComponent(Sprite)!, info }));
  made.addComponent(Button, { onClick: (button) => box.onClick_storageItem(button) });
  return made;
}
