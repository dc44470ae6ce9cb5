import { CHAPTERS, type PerChapter } from '../../tables/chapterNumbers';
import { DENSITY, type Picture, type PictureBundle } from '../kit';
import { drawHome, type Home } from '../room/home';
import { alone, around } from '../room/pictures';
import { showPictures } from '../show';
import { home as home1 } from '../story1/room';
import { home as home2 } from '../story2/room';
import { home as home3 } from '../story3/room';
import { home as home4 } from '../story4/room';
import { home as home5 } from '../story5/room';
import { home as home6 } from '../story6/room';
import { home as home7 } from '../story7/room';

const HOMES: PerChapter<Home> = [home1, home2, home3, home4, home5, home6, home7];

/** A home before its makeover. The final show wipes it away; the handbook shows those of all chapters. */
function asItWas(home: Home, i: number): Picture {
  return alone(`room${i + 1}_before`, home.old ?? around(1280, 2060), () => drawHome(home), DENSITY.oldRoom);
}

/** What a chapter's last evening needs: long after its beginning, so that no player has to wait for it. */
export const bundle: PictureBundle = {
  name: 'oldHomes',
  pictures: [...HOMES.map(asItWas), ...CHAPTERS.flatMap(showPictures)],
};
