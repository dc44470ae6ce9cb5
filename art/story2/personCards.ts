/** The pictures on the option panel. */

import { type Box, type Picture, pair } from '../kit';
import * as body from '../person/body';
import { BARE_LIGHT, HAIRCUT } from '../person/dyes';
import * as eyes from '../person/eyes';
import * as head from '../person/face';
import { broad } from '../person/figure';
import { faceCards, thingCards } from '../person/optionCards';
import * as clothes from './clothes';
import * as face from './face';
import * as hair from './hair';

const { who, MAKE_UP } = face;
const GROUNDS = ['#FFE0A3', '#FFC9BC', '#BDE6E2'];

/** The viewer's right eye, wide enough for the wing of a liner. */
const EYE: Box = [4, 108, 78, 78];
const plainEye = () => eyes.eye(1, { iris: face.OWN_IRIS, who }) + eyes.liner(1, {}, 'calm', who);
const plainLid = () => eyes.lid(1, { who });

const onFace = faceCards(() => head.head(who) + face.mole(), [GROUNDS[0]]);
const onCard = thingCards(GROUNDS);

/** A head in one of the hairstyles as it is before the dye, with a light make-up. */
function styled(index: number): string {
  const { back, middle, front, gleam, ornament } = hair.HAIRSTYLES[index];
  const colour = hair.inDye(HAIRCUT);
  const features = pair(
    (side) =>
      eyes.eye(side, { iris: face.OWN_IRIS, who }) +
      eyes.lid(side, { who }) +
      eyes.liner(side, { width: 4.2, wing: [4, 3] }, 'calm', who) +
      eyes.brow(side, 'soft', face.BROW),
  );
  const smile = face.lips({ mood: 'calm', colour: '#E8604F' });
  return (
    back(colour) +
    broad(who, body.chest({ who })) +
    middle(colour) +
    head.head(who) +
    features +
    smile +
    face.mole() +
    front(colour) +
    gleam(BARE_LIGHT) +
    ornament()
  );
}

export const personCards: Picture[] = [
  ...onFace(
    's2_ui_eyebrowr_',
    MAKE_UP,
    [6, 90, 70, 70],
    ({ brows }) => plainEye() + plainLid() + eyes.brow(1, ...brows),
  ),
  ...onFace(
    's2_ui_eyer_',
    MAKE_UP,
    [10, 124, 60, 60],
    ({ lens }) => eyes.eye(1, { ...lens, who }) + plainLid() + eyes.liner(1, {}, 'calm', who),
  ),
  ...onFace(
    's2_ui_eyecolour_',
    MAKE_UP,
    EYE,
    ({ shadow, lid }) => eyes.eyeShadow(1, ...shadow, 'calm', who) + plainEye() + eyes.lid(1, { who, ...lid }),
  ),
  ...onFace('s2_ui_eyexr_', MAKE_UP, EYE, ({ liner }) => plainEye() + plainLid() + eyes.liner(1, liner, 'calm', who)),
  ...onFace(
    's2_ui_eyelashr_',
    MAKE_UP,
    EYE,
    ({ lashes: [style, lower] }) =>
      plainEye() + plainLid() + eyes.lowerLashes(1, lower, who) + eyes.lashes(1, style, 'calm', who),
  ),
  ...onFace(
    's2_ui_blusher_',
    MAKE_UP,
    [-4, 128, 96, 96],
    ({ blush }) => eyes.blusher(1, ...blush) + plainEye() + plainLid(),
  ),
  ...onFace('s2_ui_lip_', MAKE_UP, [-35, 171, 70, 70], ({ mouth }) => face.lips(mouth)),
  ...onCard(
    's2_ui_hair',
    [
      [-170, -42, 340, 360],
      [-136, -98, 272, 392],
      [-136, -30, 272, 330],
    ],
    styled,
    { room: 5 },
  ),
  ...onCard(
    'ui_s2_suit',
    [
      [-74, 256, 148, 214],
      [-120, 258, 240, 232],
      [-136, 258, 272, 252],
    ],
    (i) => {
      const { sleeve, body: front, over } = clothes.SUITS[i];
      return (sleeve ? pair(sleeve) : '') + front() + (over?.() ?? '');
    },
  ),
  ...onCard(
    'ui_s2_skirt',
    [
      [-92, 430, 184, 336],
      [-96, 418, 192, 270],
      [-124, 414, 248, 394],
    ],
    (i) => {
      const { back, hem, upper } = clothes.SKIRTS[i];
      return (i ? back() : '') + hem() + upper();
    },
  ),
  ...onCard('ui_s2_shoes', [-62, 938, 158, 112], (i) =>
    pair((side) => body.foot(side, { who, nails: '#EF5A45' }) + clothes.SHOES[i](side)),
  ),
  ...onCard(
    'ui_s2_bag',
    [
      [46, 566, 116, 86],
      [52, 552, 102, 122],
      [60, 552, 86, 146],
    ],
    (i) => clothes.BAGS[i](),
  ),
];
