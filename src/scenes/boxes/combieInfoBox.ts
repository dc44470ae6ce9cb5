/*
 * Builds two windows: one on a merge item, with what produces it, what it drops and its upgrade
 * chain, and one on the contents of a gift box. Both give their page scroll or layout containers
 * plus inactive cells to fill them with. The item window has no fixed height; its page calls
 * fitParts, which hides empty parts, stacks the others from the top and then sizes the panel to
 * match.
 */
import { assign, Button, component, Label, Layout, type Node, node, ScrollView, Sprite } from '../../engine';
import { CombieBoxInfoBox } from '../../game/combieGame/CombieBoxInfoBox';
import { CombieInfoBox } from '../../game/combieGame/CombieInfoBox';
import { ItemCell } from '../../game/combieGame/ui/ItemCell';
import { BLEED, card, closeButton, fitPanel, list, panel, picture, surface, TONE_INK, text } from '../kit';
import { popUp } from './popUp';

const WIDTH = 660;
const ROW = 590;
const HEAD = 46;
const ITEMS = 136;
const CHAIN = 440;
const GAP = 14;
const TOP = 74;
/**
 * What one row part takes up, gap included: 46 + 136 + 14 = 196.
 */
const PART = HEAD + ITEMS + GAP;
const FOOT = 40;
/** A line of the chain, and what lies above and below the lines. */
const LINE = { levels: 4, height: 144, margin: 20 };

const labelOf = (made: Node) => made.getComponent(Label)!;

/** All about a merge item. */
export function combieInfoBox(): Node {
  const page = new CombieInfoBox();
  const producers = part('producer', '产自', ITEMS);
  const products = part('product', '掉落物品', ITEMS);
  const chain = part('upgrade', '升级路径', CHAIN);
  page.producerContent = row(producers);
  page.productContent = row(products);
  page.upgradeContent = grid(chain);
  // Both cells are inactive in the window, so they take no visible place themselves.
  page.normalItemPref = itemCell();
  page.levelItemPref = levelCell();
  page.awardEff = node(
    'awardEff',
    { active: false },
    text('txt', '', { size: 44, weight: 900, outlined: TONE_INK.lavender }),
  );
  // Height 0 is provisional until fitParts runs. With the anchor at the upper edge, children are
  // placed by negative y from the top and need not move when the height changes. The title is a
  // space, not left out, because its label is looked up below.
  const box = panel(
    'box',
    { width: WIDTH, height: 0, anchorY: 1, tone: 'lavender', title: ' ' },
    producers,
    products,
    chain,
    page.normalItemPref,
    page.levelItemPref,
    page.awardEff,
    closeButton({ x: WIDTH / 2 - 14, y: -14 }, () => page.onClick_hideInfoBox()),
  );
  page.title = labelOf(box.find('title/label')!);
  // With no producers, some products and 12 levels, room is 440 + 196 = 636 and three lines need 3
  // * 144 + 20 = 452, so the chain gets 452. Products then stand at -74, the chain at -270, and
  // the panel becomes 46 + 452 + 40 + 270 = 808 high.
  page.fitParts = (hasProducers, hasProducts, levels) => {
    producers.active = hasProducers;
    products.active = hasProducts;
    // Room for a row that has nothing to show goes to the chain, if that is long.
    const room = CHAIN + (Number(!hasProducers) + Number(!hasProducts)) * PART;
    // A part line of levels counts as a full one. A chain longer than the room is cut to it and
    // has to be scrolled: 16 levels need 596 but get 440 when both rows are shown.
    const height = Math.min(room, Math.ceil(levels / LINE.levels) * LINE.height + LINE.margin);
    chain.find('items')!.height = height;
    // The drawn ground is a node of its own inside the surface and has to be resized with the
    // list. It reaches BLEED beyond the upper and lower edges, and half the height down is its
    // middle.
    const ground = chain.find('ground/ground')!;
    ground.height = height + 2 * BLEED;
    ground.y = -height / 2;
    let y = -TOP;
    for (const [shown, size] of [
      [producers, PART],
      [products, PART],
      [chain, 0],
    ] as const) {
      // A hidden part leaves y alone, so the next one moves up into its place.
      if (!shown.active) continue;
      shown.y = y;
      y -= size;
    }
    // Must follow the loop, which has just set chain.y. That value is negative, so subtracting it
    // adds the distance from the top of the window to the chain.
    fitPanel(box, HEAD + height + FOOT - chain.y);
    // The ribbon keeps clear of the currency bar.
    box.y -= 24;
  };
  return popUp('combieInfoBox', page, box);
}

/** What a gift box may hold. */
export function combieBoxInfoBox(): Node {
  // Unlike the item window this one has a fixed height and a centred origin, hence the positive y
  // of its upper contents.
  const page = new CombieBoxInfoBox();
  const icon = picture('icon', '', { y: 235, scale: 1.7 });
  const items = node(
    'items',
    { width: 560, y: -130 },
    component(Layout, { kind: 'grid', fits: true, spacingX: 16, spacingY: 16 }),
  );
  page.infoItemPref = levelCell(true);
  const box = panel(
    'box',
    { width: WIDTH, height: 760, tone: 'lavender', title: ' ' },
    picture('light', 'light', { y: 235, scale: 0.9, colour: 0xffe3a8 }),
    icon,
    text('hint', '礼盒随机掉下以下物品', { y: 120, size: 30 }),
    items,
    page.infoItemPref,
    closeButton({ x: WIDTH / 2 - 14, y: 366 }, () => page.onClick_hideInfoBox()),
  );
  assign(page, { items, icon: icon.getComponent(Sprite)!, title: labelOf(box.find('title/label')!) });
  return popUp('combieBoxInfoBox', page, box);
}

/** A heading with room for items under it; its origin is the middle of the upper edge. */
function part(name: string, title: string, height: number): Node {
  return node(
    name,
    {},
    text('title', title, { x: -ROW / 2 + 10, y: -HEAD / 2, size: 28, weight: 900, align: 'left' }),
    surface('ground', 'slot', { y: -HEAD, width: ROW, height, anchorY: 1 }),
  );
}

/**
 * The view is placed by its middle, 46 + 68 = 114 below the part's origin, so that it covers the
 * ground exactly in height.
 */
function row(into: Node): ScrollView {
  const { view, content } = list('items', { width: ROW - 16, height: ITEMS, y: -HEAD - ITEMS / 2, horizontal: true });
  content.height = ITEMS;
  content.addComponent(Layout, { kind: 'row', fits: true, spacingX: 6, left: 6, right: 6 });
  into.add(view);
  return view.getComponent(ScrollView)!;
}

/**
 * Hung by the upper edge, unlike a row, so that fitParts can change the height without moving the
 * top.
 */
function grid(into: Node): ScrollView {
  const { view, content } = list('items', { width: ROW - 16, height: CHAIN, y: -HEAD, anchorY: 1 });
  assign(content, { width: ROW - 16, anchorY: 1 });
  // These numbers belong with LINE. Four cells of 132 with gaps of 6 and 12 on the left take 558
  // of the 574 wide, and a fifth would not fit. A line is 136 + 8 = 144 high, and the margin of 20
  // is both paddings of 14 less the one gap of 8 that the last line does not need.
  content.addComponent(Layout, { kind: 'grid', fits: true, spacingX: 6, spacingY: 8, left: 12, top: 14, bottom: 14 });
  into.add(view);
  return view.getComponent(ScrollView)!;
}

function itemCell(): Node {
  const icon = picture('icon', '');
  const produce = picture('produce', 'merge_gives', { x: -38, y: -36, scale: 0.9 });
  const infoBtn = node(
    'infoBtn',
    { width: 116, height: 116 },
    component(Button),
    picture('sign', 'round_info', { x: 40, y: -38, scale: 0.46 }),
  );
  const made = card('normalItemPref', { width: 116, height: 116, active: false }, icon, produce, infoBtn);
  return withCell(made, { icon: icon.getComponent(Sprite)!, produce, infoBtn });
}

/**
 * The parts are partial because the two kinds of cell differ: the plain item cell has no ground,
 * level, diamond or name.
 */
function withCell(made: Node, parts: Partial<ItemCell>): Node {
  made.addComponent(ItemCell, parts);
  return made;
}

/** A level of a chain, or with its name a thing in a gift box. */
function levelCell(hasName = false): Node {
  const ground = picture('ground', 'fl_di1');
  const icon = picture('icon', '', { y: 4 });
  const produce = picture('produce', 'merge_gives', { x: -46, y: 46, scale: 0.9 });
  const level = text('level', '', { size: 24, weight: 900 });
  const diamond = node(
    'diamond',
    { width: 132, height: 132 },
    component(Button),
    picture('icon', 'icon_diamond', { x: 44, y: 44, scale: 0.48 }),
  );
  const name = text('name', '', { y: -84, width: 160, height: 34, size: 24, weight: 900 });
  const parts = {
    ground: ground.getComponent(Sprite)!,
    icon: icon.getComponent(Sprite)!,
    produce,
    level: labelOf(level),
    diamond,
    itemName: labelOf(name),
  };
  // Diamond and name exclude each other. The parts are built in both cases, so ItemCell gets the
  // same fields either way, and the cell is larger when it has to hold the name.
  diamond.active = !hasName;
  name.active = hasName;
  const made = node(
    'levelItemPref',
    { width: hasName ? 170 : 132, height: hasName ? 190 : 136, active: false },
    ground,
    icon,
    produce,
    surface('number', 'pill', { x: 42, y: -48, width: 46, height: 34 }, level),
    diamond,
    name,
  );
  return withCell(made, parts);
}
