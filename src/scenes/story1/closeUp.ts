import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story1Make } from '../../game/story1/Story1Make';
import * as chapter from '../chapter/closeUp';
import { overlay } from '../chapter/figure';
import { person } from './person';

/** The heroine of chapter 1 before the mirror. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story1Make(),
    dress: new Story1Dress(),
    person,
    head: { x: 7, top: 423 },
    // The strip shows what it has pulled out.
    carried: { cleanhelt: [overlay('black1', 'tool_cleanhelt1', { opacity: 0 })] },
  });
