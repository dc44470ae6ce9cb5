import { assign, component, type Node, node, type ParticleEffect, Particles } from '../../engine';
import { BlockItem } from '../../game/gridGame/board/BlockItem';
import { ComboMark } from '../../game/gridGame/board/ComboMark';
import { Impact } from '../../game/gridGame/board/Impact';
import { Landing } from '../../game/gridGame/board/Landing';
import { BOARD, getGridPos } from '../../game/gridGame/board/places';
import { dust, sparkles } from '../../game/gridGame/board/reactions/bits';
import { splinters } from '../../game/gridGame/board/reactions/blocks';
import type { GridGame } from '../../game/gridGame/GridGame';
import { FirstGuide } from '../../game/gridGame/guide/FirstGuide';
import { blocker, picture, surface } from '../kit';
import { effectPool } from '../parts/effectPool';
import { propsAndTools } from './tools';

/** How far the board's frame reaches beyond the cells. */
const FRAME = 19;
export const TRAY = { width: 700, height: 212 };
/** From one waiting block to the next. */
const APART = 220;

const shadowPref = () => picture('shadow', 'block_shadow', { colour: 0x6b3fa0 });

/**
 * The board and the blocks that wait below it, both around their own middle. `front` belongs over everything else that is
 * played with; it has to stand where the board stands, as large as that.
 */
export function gridBoard(game: GridGame): { board: Node; front: Node; readys: Node } {
  const cells = Array.from({ length: 81 }, (_, cell) => getGridPos(cell));
  const lights = cells.map((place) => picture('light', 'grid_landing', { ...place, active: false }));
  game.landing = component(Landing, { lights });
  game.combo = component(ComboMark);
  game.box = node('box', { width: BOARD + 2 * FRAME, height: BOARD + 2 * FRAME }, picture('ground', 'grid_board'));
  game.items = node('items', { width: BOARD, height: BOARD });
  game.covers = node('covers');
  game.effects = node('effectNode');
  game.firstGuide = component(FirstGuide, { game });
  game.splinters = component(Particles, { effect: splinters });
  game.touchBlock = assign(blocker('touchBlock'), { active: false });
  const flying = component(Particles, {
    effect: { ...dust, colours: [0xf2b3c6, 0xffd9cf], burst: 0, area: [60, 8], size: [0.5, 0.9] },
  });
  const glints = effectPool('glints', 1, ...glad);
  const party = effectPool('party', 2.4, ...cheering);
  const ground = node('ground', {}, game.box, node('dust', {}, flying), game.items);
  game.impact = component(Impact, { ground, dust: flying, glints, party });
  ground.add(node('lightGrid', {}, game.landing, ...lights));
  ground.add(game.covers);
  const board = node('board', {}, ground, node('impact', {}, game.impact));
  const hand = node('hand');
  const front = node(
    'front',
    {},
    node('guideAreaNode', {}, game.firstGuide),
    node('splinters', {}, game.splinters),
    game.effects,
    propsAndTools(game),
    glints.node,
    party.node,
    node('declineTxt', {}, game.combo),
    hand,
  );
  game.readyBlocks = [0, 1, 2].map((slot) => component(BlockItem, { slot, holder: game, front: hand, shadowPref }));
  const places = game.readyBlocks.map((block, slot) =>
    node(`ready${slot}`, { x: APART * (slot - 1), width: APART, height: TRAY.height }, block),
  );
  return { board, front, readys: surface('readys', 'grid_tray', TRAY, ...places) };
}

/** It brightens what lies under it, and must not hide it. */
const flash = (size: number): ParticleEffect => ({
  pictures: ['bit_glow'],
  colours: [0x6b5836],
  burst: 1,
  life: 0.5,
  size,
  endSize: 2,
  fadeIn: 0.15,
  fadeOut: 0.8,
  isGlowing: true,
});

/** Two lines at once. */
const glad = [sparkles(26, 300), flash(3)];

const thrown: ParticleEffect = {
  pictures: ['bit_strip', 'bit_curl'],
  colours: [0xff7fa6, 0xffc84a, 0x5fdccb, 0xa37beb, 0xffffff],
  burst: 46,
  life: [1.2, 2.2],
  area: [80, 80],
  speed: [500, 1100],
  direction: [30, 150],
  gravity: 1100,
  drag: 0.55,
  size: [0.5, 1],
  angle: [0, 360],
  spin: [-400, 400],
  fadeOut: 0.25,
};

/** Three and more. */
const cheering: ParticleEffect[] = [
  thrown,
  { ...thrown, pictures: ['bit_star', 'bit_heart'], colours: undefined, burst: 14, direction: [0, 360] },
  { pictures: ['bit_ring'], burst: 1, life: 0.55, size: 1, endSize: 12, fadeOut: 0.9 },
  flash(7),
  ...glad,
];
