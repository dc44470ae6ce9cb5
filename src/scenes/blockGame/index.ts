import { assign, component, Label, type Node, node, type ParticleEffect, Sprite } from '../../engine';
import { BlockGame } from '../../game/blockGame/BlockGame';
import { TileTouch } from '../../game/blockGame/board/TileTouch';
import { TileTray } from '../../game/blockGame/board/TileTray';
import { TileView } from '../../game/blockGame/board/TileView';
import { BlockFit } from '../../game/blockGame/ui/BlockFit';
import { canvasScene } from '../canvas';
import { Cover, hold, picture, pictureButton, ribbon } from '../kit';
import { effectPool } from '../parts/effectPool';
import { slidingTip } from '../parts/slidingTip';
import { levelEnd } from './levelEnd';
import { TOOLS_HEIGHT, toolButtons } from './tools';

/** The cloth with all that lies on it, seen from the middle of the board. */
const CLOTH = { y: -116, height: 980 };
const OUTSIDE_Y = -424;
const TRAY_Y = -552;
/** The seven places begin here. */
const TRAY_LEFT = -315;
const TITLE_HEIGHT = 112;
/** From the title's middle, which lies over the cloth's edge, to that of the board, and on to that of the tools. */
const TITLE_Y = CLOTH.y + CLOTH.height / 2 + 46;
const TOOLS_Y = TRAY_Y - 69 - 22 - TOOLS_HEIGHT / 2;
const NEEDED = TITLE_Y + TITLE_HEIGHT / 2 - TOOLS_Y + TOOLS_HEIGHT / 2 + 12;

/** The tile challenge: the board on its cloth, the tray and the tools below it. */
export function blockGame(): Node {
  const game = new BlockGame();
  const tools = toolButtons(game);
  const end = levelEnd(game);
  const tip = slidingTip();
  const title = ribbon('title', '', 'coral', 330);
  const table = tileTable(game);
  game.levelTxt = title.find('label')!.getComponent(Label)!;
  game.tools = tools.component;
  game.levelEnd = end.component;
  game.tip = tip;
  const back = pictureButton('returnBtn', 'round_back', { scale: 1.15 }, () => game.onClick_return());
  const fit = component(BlockFit, {
    leastHeight: NEEDED,
    placeParts: (height) => {
      const spare = height - NEEDED;
      const top = height / 2 - spare * 0.4;
      title.y = top - TITLE_HEIGHT / 2;
      back.y = title.y - 4;
      tip.adapt(title.y - TITLE_HEIGHT / 2 - tip.node.height - 12, height);
      table.y = title.y - TITLE_Y;
      tools.node.y = table.y + TOOLS_Y - spare * 0.25;
    },
  });
  const scene = canvasScene(
    'blockGame',
    [table],
    [tip.node, title, hold(back, { left: 18 }), tools.node, ...end.layers],
  );
  scene.add(picture('back', 'tile_back'), 0).addComponent(Cover);
  const layer = scene.find('Canvas/UI')!;
  for (const part of [game, tools.component, end.component, fit]) layer.attach(part);
  return scene;
}

function tileTable(game: BlockGame): Node {
  game.layers = node('layers');
  game.itemPref = tile();
  const tray = component(TileTray, {
    readyItems: node('readyItems', { x: TRAY_LEFT, y: TRAY_Y }),
    outItems: node('outItems', { y: OUTSIDE_Y }),
    alarm: picture('alarm', 'tile_alarm', { y: TRAY_Y, active: false }),
    burst: effectPool('burst', 0.9, ...burst),
  });
  game.tray = tray;
  return node(
    'table',
    { width: 1000, height: 2000, severalFingers: true },
    component(TileTouch, { game }),
    tray,
    picture('cloth', 'tile_cloth', { y: CLOTH.y }),
    picture('tray', 'tile_tray', { y: TRAY_Y }),
    tray.alarm,
    game.layers,
    tray.outItems,
    tray.readyItems,
    assign(tray.burst.node, { x: TRAY_LEFT, y: TRAY_Y }),
  );
}

function tile(): Node {
  const icon = picture('icon', '', { y: 5 });
  const item = picture('item', 'tile', { active: false }, icon);
  item.addComponent(TileView, { icon: icon.getComponent(Sprite)! });
  return item;
}

const burst: ParticleEffect[] = [
  {
    pictures: ['bit_ring'],
    colours: [0xfff3c4],
    burst: 1,
    life: 0.35,
    size: 0.6,
    endSize: 2.6,
    fadeIn: 0.3,
    fadeOut: 0.7,
  },
  {
    pictures: ['bit_glow'],
    // Dim at first: the tiles below are to be seen as they go.
    colours: [0x806425],
    burst: 1,
    life: 0.4,
    size: 1.5,
    endSize: 1.4,
    fadeIn: 0.35,
    fadeOut: 0.65,
    isGlowing: true,
  },
  {
    pictures: ['bit_sparkle', 'bit_star', 'bit_heart'],
    colours: [0xffffff, 0xfff3c4, 0xffd1e0],
    burst: 9,
    life: [0.45, 0.9],
    area: [60, 60],
    speed: [180, 480],
    drag: 0.8,
    gravity: 420,
    size: [0.35, 0.75],
    endSize: 0.3,
    spin: [-200, 200],
  },
];
