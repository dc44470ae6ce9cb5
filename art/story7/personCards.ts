/** The pictures on the option panel. */

import { type Box, type Picture, pair, tinted } from '../kit';
import * as body from '../person/body';
import * as eyes from '../person/eyes';
import { broad } from '../person/figure';
import { mouth } from '../person/mouth';
import { faceCards, thingCards } from '../person/optionCards';
import * as face from './face';
import { who } from './face';
import { HAIR_PIECES, HAIRSTYLES, HELD, SHOES, SKIRTS, TOPS } from './person';

/** What the game dyes her hair with until she has chosen. */
const BASE_TINT = '#604F47';
const GROUNDS = ['#FFD3DF', '#CFE0FF', '#FFE0B8'];

const onFace = faceCards(face.freshHead);
const plain = { iris: '#7A5A34' };
const bareEye = () => face.openEye(1, plain) + eyes.liner(1, {}, 'calm', who);
const EYE: Box = [4, 108, 76, 76];
const onCard = thingCards(GROUNDS);

export const personCards: Picture[] = [
  ...onFace('s7_ui_eyebrow', face.MAKE_UP, [4, 88, 80, 80], ({ brow }) => bareEye() + face.brow(1, brow)),
  ...onFace(
    's7_ui_eye',
    face.MAKE_UP,
    [10, 124, 60, 60],
    ({ lens }) => face.openEye(1, lens) + eyes.liner(1, {}, 'calm', who),
  ),
  ...onFace('s7_ui_eyecolou', face.MAKE_UP, EYE, (made) => face.colouredLid(1, made) + bareEye()),
  ...onFace('s7_ui_eyex', face.MAKE_UP, EYE, ({ liner }) => face.openEye(1, plain) + eyes.liner(1, liner, 'calm', who)),
  ...onFace(
    's7_ui_eyelash',
    face.MAKE_UP,
    EYE,
    ({ lashes, lower }) => bareEye() + eyes.lowerLashes(1, lower, who) + eyes.lashes(1, lashes, 'calm', who),
  ),
  ...onFace('s7_ui_blusher', face.MAKE_UP, [-2, 130, 92, 92], ({ blush }) => eyes.blusher(1, ...blush) + bareEye()),
  ...onFace('s7_ui_lip_', face.MAKE_UP, [-34, 174, 68, 68], ({ lips }) => mouth(lips)),
  ...onCard(
    's7_ui_hair',
    [
      [-150, -12, 300, 340],
      [-130, -8, 286, 300],
      [-140, -30, 280, 290],
    ],
    (i) => {
      const style = HAIRSTYLES[i];
      return (
        tinted(style.back(), BASE_TINT) +
        broad(who, body.chest({ who })) +
        tinted(style.first() + style.second(), BASE_TINT) +
        face.freshHead() +
        face.madeUp(face.MAKE_UP[i]) +
        mouth(face.MAKE_UP[i].lips) +
        tinted(style.front(), BASE_TINT) +
        style.undyed()
      );
    },
  ),
  ...onCard('ui_s7_suit', [-112, 262, 224, 204], (i) => pair((side) => TOPS[i].sleeve?.(side) ?? '') + TOPS[i].body()),
  ...onCard(
    'ui_s7_skirt',
    [
      [-112, 418, 224, 344],
      [-100, 418, 200, 376],
      [-114, 418, 228, 332],
    ],
    (i) => SKIRTS[i].lower() + SKIRTS[i].upper(),
  ),
  ...onCard(
    'ui_shoes',
    [
      [-56, 948, 146, 104],
      [-56, 974, 146, 76],
      [-62, 868, 156, 184],
    ],
    (i) => pair((side) => SHOES[i](side)),
  ),
  ...onCard(
    'ui_s7_hairacc',
    [
      [-118, 16, 96, 90],
      [70, -6, 82, 112],
      [-104, -22, 208, 120],
    ],
    (i) => HAIR_PIECES[i](),
  ),
  ...onCard(
    'ui_s7_handh',
    [
      [46, 560, 148, 142],
      [48, 560, 144, 142],
      [92, 420, 160, 180],
    ],
    (i) => HELD[i].behind() + HELD[i].before(),
  ),
];
