import { mergeItems } from '../tables/config/mergeChains';
import { story1 } from '../tables/story1';
import { story2 } from '../tables/story2';
import { story3 } from '../tables/story3';
import { story4 } from '../tables/story4';
import { story5 } from '../tables/story5';
import { story6 } from '../tables/story6';
import { story7 } from '../tables/story7';

/** Pictures that the game asks for by a name from its tables. The art build fails when one is not drawn. */
export interface RequiredPictures {
  bundle: string;
  names: string[];
}

const chapters = [story1, story2, story3, story4, story5, story6, story7];
const figures = chapters.flatMap(({ talk }) => Object.values(talk).flatMap(({ show, hide }) => [show, hide]));
/** Everybody but the chapters' own persons, who are in their chapters' bundles. */
const team = figures.filter((name) => name && !name.startsWith('story'));

export const required: RequiredPictures[] = [
  { bundle: 'common', names: [...mergeItems.map(({ id }) => id), ...new Set(team)] },
  ...chapters.map(({ locks }, i) => {
    const own = new Set(figures.filter((name) => name.startsWith(`story${i + 1}`)));
    const cards = Object.values(locks).flatMap(({ uiname }) => [1, 2, 3].map((option) => `${uiname}${option}`));
    return { bundle: `story${i + 1}`, names: [...own, ...new Set(cards)] };
  }),
];
