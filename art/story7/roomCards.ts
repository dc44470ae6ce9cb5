/** The option panel's pictures: each option's own drawing on a card. */

import { at, type Box, type CardPicture, card, pair } from '../kit';
import * as shell from './home/house';
import * as rails from './home/rails';
import { HOME_THEMES } from './home/themes';
import { DRAWINGS, type Drawing, STYLES } from './room';
import { PART, PLACES, type PlaceName } from './roomLayout';

const GROUNDS = ['', '#C9EFC4', '#C6DBF7', '#FFD0C4'];
const placeCard = ([name, styles]: [PlaceName, Drawing[]]) => {
  const { furniture, width: w, height: h } = PLACES[name];
  const { part = [-w * 0.56, -h * 1.06, w * 1.12, h * 1.14], tall = 1 } = CARDS[name] ?? {};
  return styles.map((draw, i) =>
    card(`ui_room7_fur${furniture}_${i + 1}`, part, () => `<g transform="scale(1 ${tall})">${draw()}</g>`, {
      colour: GROUNDS[i + 1],
    }),
  );
};
/** Long and flat things show a part of themselves, or lie as if seen from above. */
const CARDS: Partial<Record<PlaceName, { part?: Box; tall?: number }>> = {
  stairs: { part: [-95, -245, 190, 250] },
  fence: { part: [-62, -70, 124, 92] },
  railFlowers: { part: [-98, -66, 196, 84] },
  vine: { part: [-12, -172, 158, 178] },
  pillow: { part: [-66, -62, 132, 72] },
  bedding: { part: [-72, -102, 144, 108] },
  chandelier: { part: [-70, -88, 140, 96] },
  rug: { part: [-155, -128, 310, 132], tall: 2.3 },
  terraceRug: { part: [-74, -82, 148, 88], tall: 2 },
  carpet: { part: [-124, -184, 248, 190], tall: 2 },
};
export const roomCards: CardPicture[] = [
  ...(Object.entries(DRAWINGS) as [PlaceName, Drawing[]][]).flatMap(placeCard),
  ...STYLES.flatMap((style) => {
    const theme = HOME_THEMES[style];
    const { rail, bedroomRail } = PLACES;
    const one = (furniture: number, part: Box, draw: () => string, full = false) =>
      card(`ui_room7_fur${furniture}_${style}`, part, draw, { colour: GROUNDS[style], full });
    const ends = (w: number, h: number) => pair((side) => at((side * w) / 2, 0, rails.railPost(style, h)));
    return [
      one(1, [-95, -105, 190, 190], () => shell.tiledFloor(style, theme, PART.workshopFloor), true),
      one(2, [-90, -35, 160, 160], () => shell.shopFloor(style, theme), true),
      one(4, [-82, 2, 164, 163], () => shell.workshopWall(style, theme), true),
      one(39, [-44, -20, 56, 56], () => shell.terraceFloor(style, theme), true),
      one(
        5,
        [-86, -84, 172, 116],
        () => rails.deckPanel(style, rail.width / 4, rail.height) + ends(rail.width / 4, rail.height),
      ),
      one(42, [-50, -112, 100, 118], () => rails.planter(style)),
      one(
        57,
        [-84, -92, 168, 100],
        () =>
          rails.railPanel(style, bedroomRail.width, bedroomRail.height - 10) +
          ends(bedroomRail.width, bedroomRail.height - 10) +
          at(-24, 10 - bedroomRail.height, rails.banisterPot(style)),
      ),
    ];
  }),
];
