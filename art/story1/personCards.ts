/** The pictures on the option panel. */

import { type Box, IRIS, type Picture, pair } from '../kit';
import * as body from '../person/body';
import { pleated, tulle, wideJeans } from '../person/bottoms';
import * as eyes from '../person/eyes';
import * as face from '../person/face';
import { glasses } from '../person/glasses';
import { mouth } from '../person/mouth';
import { faceCards, thingCards } from '../person/optionCards';
import {
  BAGS,
  BLUSHERS,
  BROWS,
  GLASSES,
  HAIR_PIECES,
  HAIRSTYLES,
  LASHES,
  LENSES,
  LINERS,
  MOUTHS,
  SHADOWS,
  SHOES,
  TOPS,
} from './person';

const ROSE = '#FFD3DF';
const MINT = '#C3F0E5';
const LILAC = '#E2D3FA';
const GROUNDS = [ROSE, MINT, LILAC];

/** The viewer's right eye or the whole face, with one option on it. */
const EYE_PART: Box = [4, 108, 76, 76];
const plainEye = () => eyes.eye(1, { iris: IRIS.cocoa }) + eyes.liner(1);
const onFace = faceCards(() => face.head());
const onCard = thingCards(GROUNDS);

export const personCards: Picture[] = [
  ...onFace(
    's1_ui_eyebrowr_',
    BROWS,
    [4, 92, 76, 76],
    ([style, colour]) => plainEye() + eyes.lid(1) + eyes.brow(1, style, colour),
  ),
  ...onFace('s1_ui_eyer_', LENSES, [10, 124, 60, 60], (lens) => eyes.eye(1, lens) + eyes.lid(1) + eyes.liner(1)),
  ...onFace(
    's1_ui_eyecolour_',
    SHADOWS,
    EYE_PART,
    ([cloud, outer, light, glitter]) =>
      eyes.eyeShadow(1, cloud, outer, light) + plainEye() + eyes.lid(1, { colour: outer, glitter }),
  ),
  ...onFace('s1_ui_eyexr_', LINERS, EYE_PART, (liner) => plainEye() + eyes.lid(1) + eyes.liner(1, liner)),
  ...onFace(
    's1_ui_eyelashr_',
    LASHES,
    EYE_PART,
    ([style, lower]) => plainEye() + eyes.lid(1) + eyes.lowerLashes(1, lower) + eyes.lashes(1, style),
  ),
  ...onFace(
    's1_ui_blusher_',
    BLUSHERS,
    [-2, 130, 92, 92],
    ([colour, shape]) => eyes.blusher(1, colour, shape) + plainEye() + eyes.lid(1),
  ),
  ...onFace('s1_ui_lip_', MOUTHS, [-32, 176, 64, 64], (look) => mouth(look)),
  ...onCard(
    's1_ui_hair',
    [
      [-135, -5, 270, 300],
      [-125, -5, 250, 300],
      [-130, -5, 260, 290],
    ],
    (i) => {
      const { front, middle, back } = HAIRSTYLES[i];
      const look =
        pair(
          (side) =>
            eyes.eye(side, LENSES[i]) +
            eyes.lid(side) +
            eyes.liner(side, LINERS[0]) +
            eyes.brow(side, BROWS[i][0], BROWS[i][1]),
        ) + mouth(MOUTHS[0]);
      return (back?.() ?? '') + body.chest() + (middle?.() ?? '') + face.head() + look + front();
    },
  ),
  ...onCard('ui_s1_suit', [-108, 268, 216, 208], (i) => pair((side) => TOPS[i].sleeve(side)) + TOPS[i].body()),
  ...onCard(
    'ui_s1_skirt',
    [
      [-122, 420, 244, 240],
      [-110, 426, 220, 570],
      [-135, 426, 270, 470],
    ],
    (i) => [() => pleated.lace() + pleated.skirt(), wideJeans, () => tulle.lower() + tulle.upper()][i](),
  ),
  ...onCard('ui_s1_shoes', [-60, 950, 152, 100], (i) => pair((side) => SHOES[i](side))),
  ...onCard('ui_bag_', [56, 554, 96, 108], (i) => BAGS[i].bag() + BAGS[i].charm()),
  ...onCard(
    'ui_s1_hairacc',
    [
      [-112, 6, 80, 80],
      [-106, 36, 62, 72],
      [-104, -18, 208, 100],
    ],
    (i) => HAIR_PIECES[i](),
  ),
  ...onCard('ui_s1_glasses', [-94, 112, 188, 84], (i) => glasses(GLASSES[i])),
];
