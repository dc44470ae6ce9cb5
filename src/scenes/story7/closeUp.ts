import { HEAD } from '../../../art/story7/skeletons';
import { Story7Dress } from '../../game/story7/Story7Dress';
import { Story7Make } from '../../game/story7/Story7Make';
import * as chapter from '../chapter/closeUp';
import { overlay } from '../chapter/figure';
import { prop } from '../chapter/tools';
import { person } from './person';

const MOUTH = { x: 22, y: 52 };

/** The florist of chapter 7 before the mirror. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story7Make(),
    dress: new Story7Dress(),
    person,
    head: HEAD,
    carried: {
      qxj: [overlay('part', 's7_tool_qxjpart', { x: -16, y: 34, opacity: 0 })],
      by: [overlay('part', 's7_tool_bypart', { x: -40, y: 72, active: false })],
    },
    left: [
      prop('hairj2', 's7_tool_hairj', { scaleX: -1 }),
      // To the left, where the spray aims.
      prop('kqanim', '', MOUTH, overlay('cloud', 's7_tool_kqanim', { scaleX: -1 })),
      prop('mbbg', 's7_tool_mbbg', MOUTH),
      prop('gybg', 's7_tool_gybg', MOUTH),
      prop('mbpart', 's7_tool_mbpart', MOUTH),
    ],
  });
