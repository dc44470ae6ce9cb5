import { CHAPTERS } from '../tables/chapterNumbers';
import { chapters } from '../tables/chapters';

/**
 * Where pictures are seen. Those of one place share pages, and only what is on the screen or soon will be has its pages
 * in the graphics memory. A rule covers all chapters alike, since their pictures have the same names.
 */
export interface Place {
  /** The names of its pictures. The first place that knows a name has it. */
  pictures: RegExp;
  /** Its pictures are also shown at less than half their size and need smaller copies, which cost a third more memory. */
  isShownSmall?: boolean;
  /** Seen as soon as the scene opens, so that it is made ready beforehand. */
  isSeenFirst?: boolean;
  /** A new player doesn't wait for it, neither at the begin button nor before the intro: it comes while that plays. */
  comesLater?: boolean;
}

/** By bundle; those that are not named here are seen as a whole. */
const places: Record<string, Place[]> = {
  story: [
    { pictures: /^(s\d_)?ui_/, comesLater: true },
    { pictures: /_tool_/ },
    { pictures: /^room\d_(old|trash|tired)/, isSeenFirst: true },
    // Only the last evening has them.
    { pictures: /^room\d_guest/ },
    { pictures: /^room/, isSeenFirst: true, comesLater: true },
    { pictures: /^story\d/, isShownSmall: true, comesLater: true },
    { pictures: /^union/, comesLater: true },
    // The person, who is also in the room: what was chosen for her, the body under it, and how she came.
    { pictures: /^s\d_(?!hand|leg|lip|face)[a-z]+[123]/, isShownSmall: true, comesLater: true },
    { pictures: /^s\d_(face|head|trunk|chest|thigh|shin|hand|leg|closed)/, isShownSmall: true, isSeenFirst: true },
    { pictures: /./, isShownSmall: true, isSeenFirst: true },
  ],
  common: [
    { pictures: /^(gift|medal|trophy|beams|photo|tape|seal|stamp|star)/, isShownSmall: true },
    {
      pictures:
        /^(button|panel|ribbon|card|name|pill|bar|input|slot|toast|focus|finger|switch|main|dim|light|shade|bit)/,
      isSeenFirst: true,
    },
    { pictures: /./, isShownSmall: true, isSeenFirst: true },
  ],
  // Those of a chapter and of all before it.
  taskThings: chapters.map(({ tasks }, i) => {
    const names = Object.values(tasks).map(({ picname }) => picname);
    return { pictures: new RegExp(`^(${names.join('|')}|ui_${i + 1}_\\d+)$`) };
  }),
  // The stages of the last evenings, one at a time.
  oldHomes: [...CHAPTERS.map((n) => ({ pictures: new RegExp(`^show${n}_`) })), { pictures: /./ }],
  cast: [
    { pictures: /^npc1/ },
    { pictures: /^npc2/ },
    { pictures: /^npc3/ },
    { pictures: /_before$/ },
    { pictures: /./ },
  ],
  chapter: [
    { pictures: /^ui_/, comesLater: true },
    { pictures: /^(tool|color)_/, comesLater: true },
    { pictures: /^show_/, comesLater: true },
    { pictures: /^studio_(mirror|table)/, comesLater: true },
    // The first chapter opens among these, right after the intro.
    { pictures: /^studio_/ },
    { pictures: /^(necklace|earring)/, isShownSmall: true, comesLater: true },
    { pictures: /./, isSeenFirst: true },
  ],
  openPage: [1, 2, 3, 4, 5, 6, 7].map((page) => ({
    pictures: new RegExp(`^open${page}`),
    isSeenFirst: page === 1,
    comesLater: page > 3,
  })),
  daily: [/^(letter|s\d$)/, /^wheel/, /^(machine|capsule)/, /^(house|window|flower)/, /^seat/, /^hub/, /^booth/].map(
    (pictures) => ({
      pictures,
    }),
  ),
  letterDress: [1, 2, 3, 4, 5, 6, 7, 8].map((friend) => ({ pictures: new RegExp(`^(ui_)?s${friend}_(?!friend)`) })),
};

const everything: Place = { pictures: /./, isShownSmall: true, isSeenFirst: true };

/** The places of a bundle; every picture has one. */
export const placesOf = (bundle: string): Place[] => [
  ...(places[/^story\d$/.test(bundle) ? 'story' : bundle] ?? []),
  everything,
];
