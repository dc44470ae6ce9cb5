import { AdIcon } from '../../common/AdIcon';
import { assign, component, type Node, node, type ParticleEffect, Sprite } from '../../engine';
import { BoardTouch } from '../../game/combieGame/board/BoardTouch';
import { ItemView } from '../../game/combieGame/board/ItemView';
import { MergeHints } from '../../game/combieGame/board/MergeHints';
import { BOARD, getPosByPosId } from '../../game/combieGame/board/places';
import type { CombieGame } from '../../game/combieGame/CombieGame';
import { CELLS, columnOf, rowOf } from '../../game/combieGame/rules/board';
import { picture, surface } from '../kit';
import { effectPool } from '../parts/effectPool';

/** How far the frame reaches beyond the cells, and how much lower than they its middle is. */
const BORDER = { width: 28, height: 38, drop: 4 };
export const FRAME = { width: BOARD.width + BORDER.width, height: BOARD.height + BORDER.height };

const cells = Array.from({ length: CELLS }, (_, cell) => cell);

/** The board with its items. Returns it with the layer `front`, through which items travel above everything. */
export function mergeBoard(game: CombieGame): { board: Node; front: Node } {
  const front = node('front');
  game.items = node('items', BOARD);
  game.views = cells.map((cell) => itemView(cell, game.items, front));
  for (const view of game.views) game.items.add(view.node);
  game.hints = component(MergeHints, { views: game.views });
  game.createEff = effectPool('createEff', 1, landing);
  game.upgradeEff = effectPool('upgradeEff', 1.3, ...merging);
  game.chooseIcon = picture('chooseIcon', 'merge_choose', { active: false });
  const hover = picture('hover', 'merge_cell1', { active: false });
  game.touch = component(BoardTouch, { game, hover });
  game.items.attach(game.touch);
  game.items.attach(game.hints);
  game.box = surface(
    'box',
    'merge_frame',
    FRAME,
    node('cells', { y: BORDER.drop }, ...cells.map(ground), hover),
    node('effectBottom', { y: BORDER.drop }, game.createEff.node),
    assign(game.items, { y: BORDER.drop }),
    // The flash of a merge hides how one item takes the place of two.
    node('marks', { y: BORDER.drop }, game.chooseIcon, assign(game.upgradeEff.node, { isBusy: true })),
  );
  return { board: game.box, front };
}

/** Where `front` stands over a board at this height. */
export const frontY = (boardY: number) => boardY + BORDER.drop;

const ground = (cell: number): Node =>
  picture('cell', (rowOf(cell) + columnOf(cell)) % 2 ? 'merge_cell2' : 'merge_cell1', getPosByPosId(cell));

function itemView(cell: number, items: Node, front: Node): ItemView {
  const hidden = (name: string, file: string, props = {}) => picture(name, file, { active: false, ...props });
  const view = component(ItemView, { cell, items, front });
  const icon = picture('icon', '');
  const fill = picture('fill', 'merge_clock_fill');
  assign(fill.getComponent(Sprite)!, { kind: 'radial', fillStart: 0.25, fillRange: 0 });
  view.icon = icon.getComponent(Sprite)!;
  view.counterFill = fill.getComponent(Sprite)!;
  view.dust = hidden('dust', 'merge_cell_dust');
  view.glow = hidden('glow', 'bit_glow', { scale: 2.5, colour: 0xffc53d });
  view.shadow = hidden('shadow', 'bit_glow', { y: -50, scaleX: 1.9, scaleY: 0.7, colour: 0x5a2358, opacity: 110 });
  view.web = hidden('dustlock', 'dustlock', { y: -10 });
  view.bubble = hidden('bubble', 'merge_bubble');
  view.bubble.add(picture('play', 'round_play', { x: 27, y: -27, scale: 0.5 })).addComponent(AdIcon);
  view.produceEff = hidden('produceEff', 'merge_gives', { x: -31, y: -30, scale: 0.9 });
  view.counter = node('counter', { x: 25, y: 25, active: false }, picture('ground', 'merge_clock'), fill);
  view.openLock = hidden('openLock', 'lock', { x: 25, y: 25, scale: 0.45 });
  view.missionCheck = hidden('missionCheck', 'choose2', { x: 30, y: -30 });
  view.dailyCheck = hidden('dailyCheck', 'tickb_1', { x: -30, y: 30 });
  const { dust, glow, shadow, web, bubble, produceEff, counter, openLock, missionCheck, dailyCheck } = view;
  node(
    String(cell),
    { ...getPosByPosId(cell), width: 100, height: 100, active: false },
    view,
    ...[dust, glow, shadow, icon, web, bubble, produceEff, counter, openLock, missionCheck, dailyCheck],
  );
  return view;
}

/** Dust around an item that has come down. */
const landing: ParticleEffect = {
  pictures: ['merge_landing'],
  burst: 1,
  life: 0.45,
  size: 0.6,
  endSize: 2,
  fadeOut: 0.8,
};

const merging: ParticleEffect[] = [
  { pictures: ['merge_burst'], burst: 1, life: 0.42, size: 0.7, endSize: 2, spin: 60, fadeOut: 0.8 },
  { pictures: ['bit_ring'], burst: 1, life: 0.4, size: 0.8, endSize: 4.2, fadeOut: 0.8 },
  {
    pictures: ['bit_sparkle', 'bit_star'],
    colours: [0xffffff, 0xfff3c4, 0xffd1e0],
    burst: 11,
    life: [0.45, 0.9],
    area: [50, 50],
    speed: [140, 380],
    drag: 0.85,
    gravity: 260,
    size: [0.25, 0.6],
    endSize: 0.2,
    spin: [-200, 200],
  },
];
