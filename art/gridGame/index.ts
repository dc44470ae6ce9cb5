/**
 * The block puzzle. Cells are 74 units with 3 between them; names are those that the board asks for.
 *
 * block1 to block5                 coloured blocks; block6 to block10 carry what aim_block6 to aim_block10 show
 * block_tool3, block17             the tool's single block, the stone
 * block_shadow                     white, to tint
 * aim_block6 ... aim_block28       100 x 100, what a level collects
 * grid11 ... grid28                the items by number; `_2`, `_3`, `_4` are their later stages
 * grid19_2 to grid19_4             bottles of the rack; its first one is aim_block19
 * grid20_piece                     a strawberry for the cake
 * grid21_full, grid21_top          the filled flacon, and the heart that closes it
 * grid22_drink                     the soda, on the bottle's canvas
 * grid24_piece                     the pearl, on the shell's canvas
 * grid_pad, _tall, _large          lie under all items that are no blocks
 * prop1, prop2, qtool3             row blast, column blast, colour bomb
 * lx_1 to lx_8                     2 to 9 lines in a row; tx2 is a splinter to tint
 * tool1 to tool4                   100 x 100
 * grid_landing, grid_light         white: where a block would land, what runs along a full line
 * grid_stroke1, grid_stroke2       840 x 230, painted from the left; grid_brush1, grid_brush2 hold their hairs at 0,0
 * grid_hanger                      18 wide, the band on which the start box hangs
 * big_<award>                      200 x 200, what apple missions pay: infinite diamand gold bomb hammer
 * apple_big, apple_basket          fly and are caught
 * award_dial, award_needle         half a wheel of four fields; both turn around 0,0
 * fx_rocket, fx_hammer, fx_impact  a rocket's half that flies to the right, the hammer on what it strikes, its blow
 * fx_trail, fx_whirl               white, to tint: the tail of what flies, the star that it ends in
 */
import { P } from '../items/parts';
import { at, DENSITY, type PictureBundle } from '../kit';
import { around, sliced } from '../ui/pictures';
import { awards, basket, bigApple, dial, needle } from './awards';
import * as blocks from './blocks';
import * as scene from './board';
import { combo, splinter } from './effects';
import * as ui from './interface';
import * as items from './items';
import * as things from './things';
import * as toolEffects from './toolEffects';

const carried = [things.lipstick, things.sunglasses, things.handMirror, things.heel, things.ribbonBow];

/** What each level can ask for, by the item that gives it. */
export const targets: Record<number, () => string> = {
  ...Object.fromEntries(carried.map((draw, i) => [i + 6, draw])),
  19: things.nailPolish,
  20: () => things.cake(4),
  21: () => things.perfume(3, true),
  22: things.sodaCup,
  23: things.rose,
  24: things.pearl,
  25: things.chick,
  26: things.lotionDrop,
  27: things.photo,
  28: things.butterfly,
};

const single = (name: string, draw: () => string) => around(name, 84, 84, draw);
const tall = (name: string, draw: () => string) => around(name, 84, 160, draw);
const large = (name: string, draw: () => string) => around(name, 164, 200, draw);
const refresh = () =>
  items.newBlocks(
    at(-9, -7, blocks.block(1), 0.36) + at(13, -2, blocks.block(4), 0.36) + at(-2, 16, blocks.block(2), 0.36),
  );

export const bundle: PictureBundle = {
  name: 'gridGame',
  pictures: [
    { name: 'grid_back', view: [-375, -900, 750, 1800], density: 1, alone: true, draw: scene.backdrop },
    around('grid_board', 760, 770, scene.board, 1),
    single('grid_landing', scene.landing),
    sliced('grid_light', 100, 100, [40, 40], scene.lineLight),
    sliced('grid_tray', 160, 120, [50, 50], () => scene.tray(160, 120)),
    around('grid_tool', 136, 136, scene.toolDisc),

    ...[1, 2, 3, 4, 5].map((colour) => single(`block${colour}`, () => blocks.block(colour))),
    ...carried.map((draw, i) => single(`block${i + 6}`, () => blocks.carrying(i + 1, draw()))),
    single('block_tool3', blocks.toolBlock),
    around('block_shadow', 100, 100, blocks.ground),
    single('block17', blocks.stone),
    ...Object.entries(targets).map(([id, draw]) => around(`aim_block${id}`, 104, 104, draw)),

    single('grid_pad', () => items.pad(1, 1)),
    tall('grid_pad_tall', () => items.pad(1, 2)),
    large('grid_pad_large', () => items.pad(2, 2)),
    single('grid11', items.pot),
    single('grid12_1', items.wallpaper),
    single('grid12_2', items.tornPaper),
    single('grid13', items.balloon),
    around('grid14', 100, 100, items.suds),
    single('grid15', items.pear),
    single('grid16', items.apple),
    ...([1, 2, 3, 4] as const).map((stage) =>
      large(stage === 1 ? 'block18' : `block18_${stage}`, () => items.toolChest(stage)),
    ),
    large('grid19', items.rack),
    ...[P.violet, P.sky, P.yellow].map((colour, i) =>
      around(`grid19_${i + 2}`, 104, 104, () => things.nailPolish(colour)),
    ),
    large('grid20', items.cakeStand),
    around('grid20_piece', 64, 64, items.strawberry),
    large('grid21', () => items.flacon(0)),
    large('grid21_full', () => items.flacon(3)),
    around('grid21_top', 50, 50, items.stopper),
    ...([3, 2, 1, 0] as const).map((left, i) => tall(`block22_${i + 1}`, () => items.soda(left))),
    tall('grid22_drink', items.sodaDrink),
    around('grid22_cup', 104, 104, () => things.sodaCup(0)),
    ...([0, 1, 2] as const).map((stage) => tall(`grid23_${stage}`, () => items.roseBush(stage))),
    single('grid24', items.shell),
    single('grid24_piece', items.pearlInShell),
    ...([0, 1] as const).map((stage) => single(`grid25_${stage}`, () => items.egg(stage))),
    single('grid26', items.lotion),
    around('block26_2', 104, 104, things.lotionDrop),
    single('block27_1', items.camera),
    ...([0, 1, 2] as const).map((stage) => single(`grid28_${stage + 1}`, () => items.chrysalis(stage))),

    ...[2, 3, 4, 5, 6, 7, 8, 9].map((lines) => around(`lx_${lines - 1}`, 350, 160, () => combo(lines))),
    around('tx2', 36, 36, splinter),

    single('prop1', () => items.rocket(false)),
    single('prop2', () => items.rocket(true)),
    single('qtool3', items.colourBall),
    around('tool1', 124, 124, items.hammer, DENSITY.currency),
    around('tool2', 110, 110, items.bowBomb, DENSITY.currency),
    around('tool3', 110, 110, () => at(0, 2, blocks.toolBlock(), 1.14), DENSITY.currency),
    around('tool4', 110, 110, refresh, DENSITY.currency),

    ...(['coral', 'lavender'] as const).flatMap((tone, i) => [
      around(`grid_stroke${i + 1}`, 880, 270, () => ui.brushStroke(tone, i + 3), DENSITY.backdrop),
      around(`grid_brush${i + 1}`, 620, 620, () => ui.paintBrush(tone), DENSITY.largeFurniture),
    ]),
    around('grid_hanger', 18, 80, ui.hanger, DENSITY.surface),
    ...Object.entries(awards).map(([name, draw]) => around(name, 210, 210, draw, DENSITY.prize)),
    around('apple_big', 210, 210, bigApple, DENSITY.prize),
    around('apple_basket', 150, 150, basket),
    { name: 'award_dial', view: [-270, -270, 540, 290], draw: dial, density: DENSITY.prize },
    { name: 'award_needle', view: [-60, -155, 120, 215], draw: needle, density: DENSITY.prize },
    around('fx_rocket', 100, 76, toolEffects.flyingRocket),
    around('fx_hammer', 270, 130, toolEffects.strikingHammer, 1.2),
    around('fx_impact', 260, 260, toolEffects.impact, 1),
    around('fx_trail', 164, 44, toolEffects.trail, 1),
    around('fx_whirl', 96, 96, toolEffects.whirl, 1.2),
  ],
};
