/** The pictures on the option panel. */

import { at, type Box, clip, type Picture, pair } from '../kit';
import * as body from '../person/body';
import * as eyes from '../person/eyes';
import { head } from '../person/face';
import { broad } from '../person/figure';
import { mouth } from '../person/mouth';
import { faceCards, thingCards } from '../person/optionCards';
import { OUTFITS } from './clothes';
import { who } from './face';
import { BLUSHERS, BROWS, bare, HAIRSTYLES, LASHES, LENSES, LINERS, MOUTHS, ownIris, SHADOWS, WAIST } from './person';

const GROUNDS = ['#FBE0AE', '#BFEBD8', '#CFD6FA'];
const EYE_PART: Box = [4, 108, 76, 76];
const plainEye = () => eyes.eye(1, ownIris) + eyes.liner(1, {}, 'calm', who);
const onFace = faceCards(() => head(who));
const onCard = thingCards(GROUNDS);

export const personCards: Picture[] = [
  ...onFace(
    's6_ui_eyebrowr_',
    BROWS,
    [4, 90, 76, 76],
    ([style, colour]) => plainEye() + eyes.lid(1, { who }) + eyes.brow(1, style, colour),
  ),
  ...onFace(
    's6_ui_eyer_',
    LENSES,
    [11, 124, 58, 58],
    (lens) => eyes.eye(1, { ...lens, who }) + eyes.lid(1, { who }) + eyes.liner(1, {}, 'calm', who),
  ),
  ...onFace(
    's6_ui_eyecolour_',
    SHADOWS,
    EYE_PART,
    ([cloud, outer, light, glitter]) =>
      eyes.eyeShadow(1, cloud, outer, light, 'calm', who) + eyes.lid(1, { who, colour: outer, glitter }) + plainEye(),
  ),
  ...onFace(
    's6_ui_eyexr_',
    LINERS,
    EYE_PART,
    (liner) => plainEye() + eyes.lid(1, { who }) + eyes.liner(1, liner, 'calm', who),
  ),
  ...onFace(
    's6_ui_eyelashr_',
    LASHES,
    EYE_PART,
    ([style, lowerCount]) =>
      plainEye() + eyes.lid(1, { who }) + eyes.lowerLashes(1, lowerCount, who) + eyes.lashes(1, style, 'calm', who),
  ),
  ...onFace(
    's6_ui_blusher_',
    BLUSHERS,
    [-12, 136, 78, 78],
    ([colour, shape]) => eyes.blusher(1, colour, shape) + plainEye() + eyes.lid(1, { who }),
  ),
  ...onFace('s6_ui_lip_', MOUTHS, [-32, 176, 64, 64], (look) => mouth(look)),
  ...onCard(
    's6_ui_hair',
    [
      [-135, -10, 270, 330],
      [-138, -14, 276, 320],
      [-120, -24, 240, 290],
    ],
    (i) => {
      const { front, middle, back } = HAIRSTYLES[i];
      const look =
        pair(
          (side) =>
            eyes.eye(side, { ...LENSES[i], who }) +
            eyes.lid(side, { who }) +
            eyes.liner(side, LINERS[0], 'calm', who) +
            eyes.brow(side, BROWS[i][0], BROWS[i][1]),
        ) + mouth(MOUTHS[0]);
      return back!() + broad(who, body.chest(bare)) + (middle?.() ?? '') + head(who) + look + front();
    },
  ),
  ...onCard(
    'ui_s6_suit',
    [
      [-95, 292, 210, 466],
      [-95, 270, 190, 460],
      [-115, 260, 230, 460],
    ],
    (i) => {
      const { top, over, skirt, hem, back, upperSleeve, lowerSleeve } = OUTFITS[i];
      // long skirts are shortened, or the card would show a thin line
      const shorter = (markup = '') => at(0, WAIST, `<g transform="scale(1 0.58)">${at(0, -WAIST, markup)}</g>`);
      const sleeves =
        i === 2
          ? clip(
              'M-200 250H200V524H-200Z',
              pair((side) => lowerSleeve(side) + upperSleeve(side)),
            )
          : '';
      return shorter((back?.() ?? '') + hem() + skirt()) + sleeves + top() + (over?.() ?? '');
    },
    { room: 5 },
  ),
  ...onCard(
    'ui_s6_shoes',
    [1, 2, 3].map((): Box => [-49, 966, 130, 78]),
    (i) => pair((side) => at(side * -9, 0, OUTFITS[i].shoe(side, false))),
  ),
];
