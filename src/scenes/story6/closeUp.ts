import { HEAD } from '../../../art/story6/skeletons';
import { Story6Dress } from '../../game/story6/Story6Dress';
import { Story6Make } from '../../game/story6/Story6Make';
import * as chapter from '../chapter/closeUp';
import { person } from './person';

const CARE =
  'hairshampoo hairbubble1 hairbubble2 hairbubble3 hairbubble4 hairbubble5 strand1 strand2 shower dryer biore biore2 facial facialb facialperson foundation cover sponge concealer';
const MAKE_UP = 'task42 task44 task45 task46 task47 task49';

/** The model of chapter 6 before the mirror. All her tools come from backstage. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story6Make(),
    dress: new Story6Dress(),
    person,
    head: HEAD,
    hair: [0xd9b77a, 0xfaebcf],
    own: `${CARE} ${MAKE_UP}`,
  });
