/**
 * The merge scene. The items themselves are in the bundle "common", because other scenes show them too.
 *
 * merge_back                     750 x 1800, the workshop; its middle is the screen's middle
 * merge_frame                    sliced, box 160 x 160: for a field of w x h make the box w + 28 by h + 38, 4 lower than the field
 * merge_cell1, merge_cell2       100 x 100, light and shaded, to alternate; merge_cell_dust lies under what a cobweb holds
 * merge_choose                   the chosen cell's frame
 * dustlock                       the cobweb, drawn for its place 10 below the item's middle; the item under it looks best
 *                                with grey 0.8 and the tint #EDD6F7
 * choose2, tickb_1               36 x 36: an order wants the item; a mission of the day wants it
 * merge_clock, merge_clock_fill  a producer's clock of 36 and the pie that runs in it
 * merge_bubble                   100 x 100, around a gift
 * merge_burst, merge_landing     where a merge happens, where an item lands
 * order_slot, order_slot_met     76 x 76 under a wanted item; order_next is the sign of the closed order
 * customer1 to customer8         84 x 84
 * storage_tray, storage_slot     sliced, box 120 x 88; 80 x 76
 */
import type { PictureBundle } from '../kit';
import { around, sliced } from '../ui/pictures';
import { backdrop } from './backdrop';
import * as board from './board';
import { portraits } from './customers';

export const bundle: PictureBundle = {
  name: 'combieGame',
  pictures: [
    { name: 'merge_back', view: [-375, -900, 750, 1800], density: 1, alone: true, draw: backdrop },
    sliced('merge_frame', 160, 160, [50, 52], () => board.frame(160, 160)),
    around('merge_cell1', 100, 100, () => board.cell('#FFF8EE', '#FFF1E3')),
    around('merge_cell2', 100, 100, () => board.cell('#FFEBDA', '#FFE1CC')),
    around('merge_cell_dust', 100, 100, () => board.cell('#DCCBE6', '#CDB9DB', '#8E6FA8')),
    around('merge_choose', 120, 120, board.chosen),
    around('dustlock', 110, 130, board.cobweb),
    around('choose2', 44, 46, () => board.tick('mint')),
    around('tickb_1', 46, 48, board.missionTick),
    around('merge_clock', 46, 48, board.clockFace),
    around('merge_clock_fill', 32, 32, board.clockFill),
    around('merge_bubble', 104, 104, board.bubble),
    around('merge_burst', 170, 170, board.burst),
    around('merge_landing', 130, 130, board.landing),
    around('order_slot', 80, 80, () => board.wanted('gold')),
    around('order_slot_met', 80, 80, () => board.wanted('mint')),
    around('order_next', 90, 100, board.orderToCome),
    ...portraits.map((draw, i) => around(`customer${i + 1}`, 92, 96, draw)),
    sliced('storage_tray', 120, 88, [40, 40], () => board.storageTray(120, 88)),
    around('storage_slot', 84, 80, board.storageSlot),
  ],
};
