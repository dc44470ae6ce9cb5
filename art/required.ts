import { mergeItems } from '../tables/config/mergeChains';
import { story1 } from '../tables/story1';

/** Pictures that the game asks for by a name from its tables. The art build fails when one is not drawn. */
export interface RequiredPictures {
  bundle: string;
  names: string[];
}

const spoken = Object.values(story1.talk).flatMap(({ show, hide }) => [show, hide]);
const figures = [...new Set(spoken)].filter((name) => name !== '');
const ofStory = (name: string) => name.startsWith('story');

export const required: RequiredPictures[] = [
  { bundle: 'common', names: mergeItems.map(({ id }) => id) },
  { bundle: 'common', names: figures.filter((name) => !ofStory(name)) },
  { bundle: 'story1', names: figures.filter(ofStory) },
];
