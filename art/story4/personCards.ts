/** The pictures of her options on the choosing panel. */
import { clip, type Picture, pair } from '../kit';
import * as body from '../person/body';
import * as eyes from '../person/eyes';
import { mouth } from '../person/mouth';
import { faceCards, thingCards } from '../person/optionCards';
import { OUTFITS } from './clothes';
import { HAZEL, head, MAKE_UP, wear, who } from './face';
import { HAIRSTYLES } from './hair';

/** Cloud, bread, night: the same ground for every part of a style. */
const GROUNDS = ['#CFE0FF', '#FFDDB8', '#D3CFF8'];

/** Long sleeves bring a hand, which no card needs. */
const ABOVE_HANDS = 'M-300 0H300V534H-300Z';

const bareEye = () => eyes.eye(1, { iris: HAZEL, who }) + eyes.liner(1, {}, 'calm', who);
const bareLid = () => eyes.lid(1, { who });
const onFace = faceCards(head);
const onCard = thingCards(GROUNDS);

/** With the face that belongs to it, so that the panel shows a person and no wig. */
const coiffed = (i: number) => {
  const { front, middle, back } = HAIRSTYLES[i];
  const look = MAKE_UP[i];
  const features = pair(
    (side) =>
      wear.iris(side, look) + eyes.lid(side, { who }) + eyes.liner(side, {}, 'calm', who) + wear.brow(side, look),
  );
  return (
    (back?.() ?? '') +
    body.chest({ who }) +
    (middle?.() ?? '') +
    head() +
    features +
    mouth({ colour: '#E8857C' }) +
    front()
  );
};

export const personCards: Picture[] = [
  ...onFace('s4_ui_eyebrowr_', MAKE_UP, [4, 92, 76, 76], (look) => bareEye() + bareLid() + wear.brow(1, look)),
  ...onFace(
    's4_ui_eyer_',
    MAKE_UP,
    [12, 126, 56, 56],
    (look) => wear.iris(1, look) + bareLid() + eyes.liner(1, {}, 'calm', who),
  ),
  ...onFace(
    's4_ui_eyecolour_',
    MAKE_UP,
    [2, 104, 78, 78],
    (look) => wear.shadow(1, look) + bareEye() + wear.lid(1, look),
  ),
  ...onFace('s4_ui_eyexr_', MAKE_UP, [4, 112, 78, 78], (look) => bareEye() + bareLid() + wear.liner(1, look)),
  ...onFace(
    's4_ui_eyelashr_',
    MAKE_UP,
    [4, 110, 78, 78],
    (look) => bareEye() + bareLid() + wear.lowerLashes(1, look) + wear.lashes(1, look),
  ),
  ...onFace('s4_ui_blusher_', MAKE_UP, [0, 128, 90, 90], (look) => wear.blush(1, look) + bareEye() + bareLid()),
  ...onFace('s4_ui_lip_', MAKE_UP, [-32, 176, 64, 64], wear.lips),
  ...onCard(
    's4_ui_hair',
    [
      [-112, -62, 322, 330],
      [-130, -44, 290, 300],
      [-152, -4, 304, 320],
    ],
    coiffed,
    { room: 4 },
  ),
  ...onCard(
    'ui_s4_suit',
    [
      [-106, 262, 212, 202],
      [-128, 258, 256, 370],
      [-122, 258, 244, 290],
    ],
    (i) =>
      pair((side) => (i ? clip(ABOVE_HANDS, OUTFITS[i].top.cuff(side)) : '') + OUTFITS[i].top.sleeve(side)) +
      OUTFITS[i].top.body(),
  ),
  ...onCard(
    'ui_s4_skirt',
    [
      [-150, 418, 300, 404],
      [-100, 418, 222, 222],
      [-120, 418, 240, 318],
    ],
    (i) => OUTFITS[i].bottom.hem() + pair(OUTFITS[i].bottom.leg) + OUTFITS[i].bottom.front(),
  ),
  ...onCard(
    'ui_s4_shoes',
    [
      [-60, 952, 156, 100],
      [-60, 958, 156, 92],
      [-60, 916, 156, 134],
    ],
    (i) => pair(OUTFITS[i].shoe),
  ),
  ...onCard(
    'ui_s4_bag',
    [
      [44, 556, 118, 140],
      [32, 556, 142, 126],
      [46, 556, 112, 120],
    ],
    (i) => OUTFITS[i].bag() + OUTFITS[i].charm(),
  ),
];
