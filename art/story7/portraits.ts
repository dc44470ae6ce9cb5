/** The florist in dialogues and in the album. In a dialogue she stands on the right and looks to our team on the left. */

import { type Picture, pair } from '../kit';
import type { Acting, Look } from '../person/actor';
import { longSleeve, robe } from '../person/clothes';
import { pimples } from '../person/face';
import { earrings } from '../person/jewellery';
import { type Subject, storyPortraits } from '../person/portraits';
import { signs } from '../person/signs';
import * as clothes from './clothes';
import * as face from './face';
import { who } from './face';
import * as hair from './hair';
import * as old from './oldClothes';
import { BLEMISHES } from './skeletons';

const [peony] = face.MAKE_UP;

/** Fringe or cap hide the last one. */
const spots = pimples(BLEMISHES.slice(0, 3));

/** What the care has not reached yet. */
const worn = () =>
  face.laughLines(0.5) +
  face.mouthFolds() +
  pair((side) => face.eyeBag(side) + face.eyeRing(side) + face.crowsFeet(side)) +
  [1, 2, 3].map(face.mole).join('') +
  spots;

const before: Look = {
  who,
  hair: {
    back: () => hair.thinHair.back(),
    middle: () => hair.thinHair.tail(),
    front: () => hair.thinHair.front(0),
  },
  iris: '#6E5A3E',
  lips: face.hiddenSmile.colour,
  brows: 'plain',
  browColour: '#7E6C64',
  marks: worn() + face.soil(),
  extras: hair.deadSprig(),
  clothes: {
    body: old.oldTop.body(),
    sleeve: longSleeve('#A8A08E', { loose: 8 }),
    bottom: old.dullSkirt.upper() + old.apron.skirt(),
    over: old.apron.bib(),
  },
};
/** In these she sits before the mirror; at home she puts on a robe. */
const nightwear = { body: old.nightTop(), bottom: old.nightShorts() };
const robed = { ...robe(clothes.ROBE), bottom: '' };
/** The hair is new and long; the face waits for its turn. */
const longHaired: Look = {
  ...before,
  hair: {
    back: () => hair.longHair.back(),
    front: () => hair.longHair.front() + hair.longHair.locks(),
  },
  extras: '',
  clothes: nightwear,
};
/** Cared for, under her cap of petals. Only the rings round her eyes wait for the make-up. */
const capped: Look = {
  ...longHaired,
  hair: { front: () => hair.underCap() + hair.petalCap() },
  iris: '#7A5A34',
  lips: face.firstLaugh.colour,
  browColour: '#9A7462',
  marks: face.laughLines() + pair(face.eyeRing),
  blush: '#FF8A8A',
  clothes: robed,
};
/** The same before the care has reached her face. */
const underCap: Look = {
  ...capped,
  iris: '#6E5A3E',
  blush: undefined,
  marks: longHaired.marks,
  clothes: nightwear,
};
const after: Look = {
  who,
  hair: hair.worn(hair.shoulderWaves, '#8F624C'),
  hairColour: '#8F624C',
  iris: peony.lens.iris,
  lips: peony.lips.colour,
  brows: 'soft',
  browColour: '#8A5F4C',
  shadow: peony.shadow,
  liner: peony.liner,
  lashes: peony.lashes,
  blush: peony.blush[0],
  nails: '#F4719B',
  marks: face.laughLines(),
  extras: clothes.peonyComb() + earrings(16),
  clothes: { body: clothes.peonyTop.body(), bottom: clothes.petalSkirt.lower() + clothes.petalSkirt.upper() },
};

// She always keeps a hand ready to hide her teeth.
const condoling: Acting = {
  eyes: 'tired',
  brows: 'sad',
  mouth: 'tired',
  gaze: [-3, 2],
  arms: ['clasp', 'clasp'],
  tilt: -7,
  sink: 6,
};
const wondering: Acting = { eyes: 'worried', mouth: 'doubtful', gaze: [-2, 0], arms: ['heart', undefined], tilt: -5 };
/** Nobody is to see her teeth. */
const hiding: Acting = { ...wondering, arms: ['hush', undefined] };
const laughing: Acting = {
  eyes: 'happy',
  mouth: 'laugh',
  gaze: [-2, 0],
  arms: ['cheek', undefined],
  tilt: -6,
  signs: signs.sparks(),
};

export const subject: Subject = { before, after };

export const portraits: Picture[] = storyPortraits(7, {
  emo1: [before, condoling],
  emo2: [longHaired, hiding],
  emo3: [capped, laughing],
  emo4: [underCap, laughing],
  emo5: [{ ...capped, marks: capped.marks + spots, clothes: nightwear }, wondering],
  emo6: [{ ...underCap, clothes: robed }, wondering],
});
