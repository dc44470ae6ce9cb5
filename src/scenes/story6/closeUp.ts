import { HEAD } from '../../../art/story6/skeletons';
import { Story6Dress } from '../../game/story6/Story6Dress';
import { Story6Make } from '../../game/story6/Story6Make';
import * as chapter from '../chapter/closeUp';
import { person } from './person';

/** The model of chapter 6 before the mirror. All her tools come from backstage. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story6Make(),
    dress: new Story6Dress(),
    person,
    head: HEAD,
    hair: [0xd9b77a, 0xfaebcf],
  });
