/** Our two team-mates and their rival, as they always look. */
import { C, HAIR, IRIS, LIPS } from '../kit';
import type { Look } from './actor';
import { pleated, tulle, wideJeans } from './bottoms';
import {
  fan,
  makeUpBrushes,
  measuringTape,
  pencil,
  pinafore,
  puffSleeve,
  pushedSleeve,
  shortSleeve,
  stole,
} from './clothes';
import { bob, waves } from './hair';
import { earrings, hairPiece } from './jewellery';
import { broadMan } from './people';
import { quiff } from './shortHair';
import { jacket, satin } from './tops';

const VIOLET = '#7B5BB8';

export const team = {
  /** Make-up and clothes. */
  mia: {
    hair: waves,
    hairColour: HAIR.chestnut,
    iris: IRIS.hazel,
    lips: LIPS[1],
    brows: 'round',
    browColour: '#8A4A3A',
    lashes: 'wing',
    blush: '#FF9AA4',
    extras: earrings(3) + hairPiece.stars(),
    clothes: {
      body: pinafore(C.coral, C.cream, makeUpBrushes()),
      sleeve: puffSleeve(C.coral),
      bottom: pleated.lace() + pleated.skirt(C.cream, C.coral),
    },
  },
  /** Rooms. */
  kevin: {
    who: broadMan,
    hair: quiff,
    iris: IRIS.cocoa,
    lips: '#E08A7C',
    blush: '#FFAE9C',
    brows: 'straight',
    extras: pencil(),
    clothes: { body: jacket.body(C.mint), sleeve: pushedSleeve(C.mint), bottom: wideJeans(), over: measuringTape() },
  },
  /** The rival. */
  susan: {
    hair: bob,
    hairColour: HAIR.berry,
    iris: IRIS.violet,
    lips: LIPS[3],
    brows: 'sharp',
    lashes: 'wing',
    nails: LIPS[3],
    blush: '#F58AAE',
    extras: earrings(10),
    clothes: {
      body: satin.body(VIOLET),
      sleeve: shortSleeve(satin, VIOLET),
      bottom: tulle.upper(VIOLET),
      over: stole('#F1E4FF'),
    },
  },
} satisfies Record<string, Look>;

export const susansFan = () => fan(VIOLET);
