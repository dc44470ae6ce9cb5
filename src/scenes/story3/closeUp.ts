import { HEAD } from '../../../art/story3/skeletons';
import { Story3Dress } from '../../game/story3/Story3Dress';
import { Story3Make } from '../../game/story3/Story3Make';
import * as chapter from '../chapter/closeUp';
import { person } from './person';

/** The voice actress of chapter 3 before the mirror. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story3Make(),
    dress: new Story3Dress(),
    person,
    head: HEAD,
    hair: [0x6e5c68, 0x9a8894],
  });
