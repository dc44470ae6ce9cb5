/** The pictures on the option panel. */

import { at, type Box, type Picture, pair } from '../kit';
import * as body from '../person/body';
import { DYES } from '../person/dyes';
import * as head from '../person/face';
import { broad } from '../person/figure';
import { mouth } from '../person/mouth';
import { faceCards, thingCards } from '../person/optionCards';
import * as face from './face';
import { who } from './face';
import * as hair from './hair';
import { OUTFITS } from './outfits';
import { bare } from './person';

const GROUNDS = ['#BFE6F2', '#FFE9A3', '#BFE8CF'];
const EYE_PART: Box = [2, 106, 82, 82];
const OPTIONS = [0, 1, 2];
const onFace = faceCards(() => head.head(who), GROUNDS);
const onCard = thingCards(GROUNDS);

export const personCards: Picture[] = [
  ...onFace('s3_ui_eyebrowr_', OPTIONS, [10, 88, 64, 64], (i) => face.eyeLook(1, {}) + face.brow(1, face.BROWS[i])),
  ...onFace('s3_ui_eyer_', OPTIONS, [8, 122, 64, 64], (i) => face.eyeLook(1, { lens: i })),
  ...onFace('s3_ui_eyecolour_', OPTIONS, EYE_PART, (i) => face.eyeLook(1, { shadow: i })),
  ...onFace('s3_ui_eyexr_', OPTIONS, EYE_PART, (i) => face.eyeLook(1, { liner: i })),
  ...onFace('s3_ui_eyelashr_', OPTIONS, EYE_PART, (i) => face.eyeLook(1, { lashes: i })),
  ...onFace('s3_ui_blusher_', OPTIONS, [-4, 126, 94, 94], (i) => face.BLUSHERS[i](1) + face.eyeLook(1, {})),
  ...onFace('s3_ui_lip_', OPTIONS, [-32, 176, 64, 64], (i) => mouth(face.MOUTHS[i])),
  ...onCard(
    's3_ui_hair',
    [
      [-135, -8, 270, 340],
      [-128, -12, 256, 340],
      [-148, -8, 296, 300],
    ],
    (i) => {
      const style = hair.worn(OUTFITS[i].cut);
      const dye = DYES[0];
      const look = pair((side) => face.eyeLook(side, { lens: i, lashes: 1 }) + face.brow(side, face.BROWS[i]));
      return (
        style.back?.(dye) +
        broad(who, body.chest(bare)) +
        style.middle?.(dye) +
        head.head(who) +
        look +
        mouth({ mood: 'calm', colour: '#FF8FA3' }) +
        style.front(dye)
      );
    },
  ),
  ...onCard(
    'ui_s3_suit',
    [
      [-112, 262, 224, 330],
      [-125, 256, 250, 340],
      [-142, 262, 250, 360],
    ],
    (i) => {
      const { dress } = OUTFITS[i];
      return (
        dress.lining() +
        dress.skirt() +
        dress.body() +
        pair(
          (side) =>
            (i === 2 && side < 0 ? dress.lowerSleeve(side) : '') + dress.upperSleeve(side) + dress.shoulder(side),
        )
      );
    },
  ),
  ...onCard(
    'ui_s3_shoes',
    [
      [-48, 962, 128, 88],
      [-48, 912, 128, 140],
      [-48, 962, 128, 88],
    ],
    (i) => pair((side) => at(side * -16, 0, OUTFITS[i].shoe(side))),
  ),
  ...onCard('ui_s3_bag', [54, 552, 100, 136], (i) => OUTFITS[i].bag()),
  ...onCard(
    'ui_s3_hairacc',
    [
      [-106, 16, 90, 80],
      [-4, -16, 116, 90],
      [-104, -54, 208, 120],
    ],
    (i) => OUTFITS[i].ornament(),
  ),
];
