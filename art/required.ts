import { chapters } from '../tables/chapters';
import { mergeItems } from '../tables/config/mergeChains';

/** Pictures that the game asks for by a name from its tables. The art build fails when one is not drawn. */
export interface RequiredPictures {
  bundle: string;
  names: string[];
}

const figuresOf = ({ talk }: (typeof chapters)[number]) =>
  Object.values(talk).flatMap(({ show, hide }) => [show, hide].filter((name) => name));
const isInEveryChapter = (figure: string) => figure.startsWith('npc');

export const required: RequiredPictures[] = [
  { bundle: 'mergeItems', names: mergeItems.map(({ id }) => id) },
  { bundle: 'cast', names: [...new Set(chapters.flatMap(figuresOf).filter(isInEveryChapter))] },
  ...chapters.map((chapter, i) => {
    const own = new Set(figuresOf(chapter).filter((name) => !isInEveryChapter(name)));
    const cards = Object.values(chapter.locks).flatMap(({ uiname }) => [1, 2, 3].map((option) => `${uiname}${option}`));
    return { bundle: `story${i + 1}`, names: [...own, ...new Set(cards)] };
  }),
];
