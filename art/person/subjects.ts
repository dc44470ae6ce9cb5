/** The seven people whom the chapters make over: how each looks at first and in the end. */
import { bloom, bow, C, curve, fill, glow, HAIR, IRIS, LIPS, leaf, oval, pair, random, SKIN, soft } from '../kit';
import type { Look } from './actor';
import { pleated, tornJeans, tulle, wideJeans } from './bottoms';
import { pinafore, puffSleeve, shortSleeve } from './clothes';
import * as face from './face';
import { glasses } from './glasses';
import { messy, towel, waves, wet } from './hair';
import { earring, hairPiece, necklace } from './jewellery';
import { heroine } from './measures';
import { curls, curtain, knot, longStraight, ponytail, wisps } from './moreHair';
import { broadMan } from './people';
import { points } from './points';
import { quiff, shaggy } from './shortHair';
import { lock } from './strands';
import { blouse, satin } from './tops';
import { coat, earth, hoodie, lanyard, robe, stethoscope, wornJumper } from './wardrobe';

const earrings = (option: number) => pair((side) => earring(side, option));
const rings = (skin = SKIN.peach) => pair((side) => face.eyeRing(side, skin));
const stubble = () => {
  const next = random(7);
  const hairs = Array.from({ length: 110 }, () => {
    const angle = Math.PI * (0.1 + next() * 0.8);
    const reach = 0.72 + next() * 0.26;
    return fill(oval(Math.cos(angle) * 74 * reach, 166 + Math.sin(angle) * 76 * reach, 0.85), '#4A3440', 0.32);
  });
  return (
    soft(
      curve(points('-76,176 -50,206 -26,196 0,192 26,196 50,206 76,176 62,220 34,244 0,252 -34,244 -62,220')),
      '#7A5A66',
      0.2,
      5,
    ) + hairs.join('')
  );
};
/** Mascara after a long night. */
const smeared = () => pair((side) => glow(side * 42, 176, 24, '#5B4468', 0.5, 15));
const blossoms = (list: [x: number, y: number, r: number, colour: string][]) =>
  list
    .map(
      ([x, y, r, colour]) =>
        leaf(x, y, r * 1.9, x * 0.7 - 40, '#6CC97A') +
        leaf(x, y, r * 1.9, x * 0.7 + 50, '#6CC97A') +
        bloom(x, y, r, colour),
    )
    .join('');

export interface Subject {
  before: Look;
  after: Look;
  /** Colours of the bathrobe and the towel. */
  bath: readonly [robe: string, towel: string];
}

/** An illustrator who forgot the mirror. */
const first: Subject = {
  bath: ['#9FDCD2', C.rose],
  before: {
    hair: messy(0),
    iris: IRIS.cocoa,
    lips: LIPS[0],
    brows: 'bushy',
    marks: face.freckles() + rings(),
    extras: glasses('taped'),
    clothes: { ...wornJumper(), bottom: tornJeans() },
  },
  // What most players choose for her: the first option everywhere.
  after: {
    hair: waves,
    hairColour: HAIR.caramel,
    iris: IRIS.hazel,
    lips: LIPS[1],
    brows: 'soft',
    browColour: '#A87048',
    shadow: ['#FF9C7E', '#E9705F', '#FFE0B0'],
    lashes: 'soft',
    blush: '#FF7F8C',
    extras: earrings(1) + hairPiece.bow() + glasses('round'),
    clothes: { body: blouse.body(), sleeve: shortSleeve(blouse), bottom: pleated.skirt(), over: necklace(1) },
  },
};

/** A fashion editor who has no time for fashion. */
const second: Subject = {
  bath: ['#FFE0A3', '#FF9F8A'],
  before: {
    who: { ...heroine, skin: SKIN.honey },
    hair: curls(false),
    hairColour: '#6A4A3C',
    iris: IRIS.cocoa,
    lips: '#B5694F',
    brows: 'bushy',
    browColour: '#4A2A22',
    marks: rings(SKIN.honey),
    clothes: { ...coat('#A8A07E', { shirt: '#D8CFC0', worn: true, hem: 540 }), bottom: tornJeans('#8E97A5') },
  },
  after: {
    who: { ...heroine, skin: SKIN.honey },
    hair: curls(true),
    hairColour: HAIR.cocoa,
    iris: IRIS.cocoa,
    lips: '#D9415F',
    brows: 'arch',
    browColour: '#4A2A22',
    lashes: 'wing',
    extras: earrings(2),
    clothes: { ...coat(C.gold, { shirt: C.white }), bottom: wideJeans(C.denim), over: necklace(3) },
  },
};

/** She has not left her house for a long time. */
const third: Subject = {
  bath: ['#D9CBFA', '#9FDCD2'],
  before: {
    hair: curtain,
    hairColour: '#5F5468',
    iris: IRIS.violet,
    lips: LIPS[0],
    brows: 'plain',
    marks: rings(),
    clothes: { ...hoodie('#9C94AE'), bottom: wideJeans('#8E97A5') },
  },
  after: {
    hair: longStraight,
    hairColour: HAIR.ink,
    iris: IRIS.violet,
    lips: LIPS[1],
    lashes: 'doll',
    blush: '#FF9DB6',
    extras: bow(-78, 44, 0.95, C.lavender),
    clothes: { ...coat(C.lavender, { shirt: '#FFF3FA', hem: 470 }), bottom: tulle.upper('#FFB3C4') },
  },
};

/** The first in the office and the last to leave. */
const fourth: Subject = {
  bath: ['#FFC9CF', '#FFE0A3'],
  before: {
    who: { ...heroine, skin: SKIN.warm },
    hair: knot(true),
    hairColour: '#80665A',
    iris: IRIS.hazel,
    lips: '#D08E7A',
    brows: 'straight',
    marks: rings(SKIN.warm),
    clothes: {
      ...coat('#8C8798', { shirt: '#DDD6DA', worn: true }),
      bottom: wideJeans('#7C7888'),
      over: lanyard('#7F97BE'),
    },
  },
  after: {
    who: { ...heroine, skin: SKIN.warm },
    hair: ponytail(C.coral),
    hairColour: HAIR.caramel,
    iris: IRIS.hazel,
    lips: LIPS[2],
    brows: 'arch',
    lashes: 'wing',
    extras: earrings(4),
    clothes: { ...coat(C.coral), bottom: wideJeans('#FFF1E4') },
  },
};

/** A doctor who cares for everybody else. */
const fifth: Subject = {
  bath: ['#A9D5F2', '#FFFDFB'],
  before: {
    who: { ...broadMan, skin: SKIN.warm },
    hair: shaggy,
    hairColour: '#5B4A4C',
    iris: IRIS.cocoa,
    lips: '#CF8A72',
    brows: 'bushy',
    marks: rings(SKIN.warm) + stubble(),
    extras: glasses('round'),
    clothes: {
      ...coat('#DAD4C8', { shirt: '#9DAE9E', worn: true, hem: 610 }),
      bottom: wideJeans('#7C7888'),
      over: stethoscope(),
    },
  },
  after: {
    who: { ...broadMan, skin: SKIN.warm },
    hair: quiff,
    hairColour: '#3F3348',
    iris: IRIS.cocoa,
    lips: '#DB8068',
    brows: 'straight',
    clothes: { ...coat('#FFFDFB', { shirt: '#58CFC0', hem: 610 }), bottom: wideJeans('#5C7FB8'), over: stethoscope() },
  },
};

/** A model whom the spotlight has let go. */
const sixth: Subject = {
  bath: ['#FFD3DF', '#C9B6F2'],
  before: {
    hair: wet,
    hairColour: '#C2A268',
    iris: IRIS.teal,
    lips: '#C96A72',
    brows: 'plain',
    browColour: '#9A7648',
    marks: smeared(),
    clothes: { ...robe('#C9B9CE'), bottom: '' },
  },
  after: {
    hair: waves,
    hairColour: '#F0BC4E',
    iris: IRIS.teal,
    lips: LIPS[3],
    brows: 'arch',
    browColour: '#A8743A',
    lashes: 'wing',
    extras: earrings(15),
    clothes: {
      body: satin.body('#2FB5A8'),
      sleeve: shortSleeve(satin, '#2FB5A8'),
      bottom: tulle.upper('#2FB5A8'),
      over: necklace(2),
    },
  },
};

/** A florist among withered flowers. */
const seventh: Subject = {
  bath: ['#C5E8B8', '#FFC08F'],
  before: {
    hair: messy(2),
    hairColour: '#A8583A',
    iris: '#5E9A4E',
    lips: LIPS[0],
    brows: 'bushy',
    browColour: '#7E4630',
    marks: face.freckles() + rings() + face.smudges(),
    extras: leaf(-70, 36, 30, -60, '#A3A05C') + leaf(-64, 40, 24, 10, '#8B9158'),
    clothes: {
      body: pinafore('#9AA58A', '#B59A7C', earth()),
      sleeve: puffSleeve('#9AA58A'),
      bottom: tornJeans('#9C9488'),
    },
  },
  after: {
    hair: knot(),
    hairColour: '#C8552E',
    iris: '#4FA05A',
    lips: LIPS[2],
    lashes: 'soft',
    blush: '#FF8A5E',
    extras:
      blossoms([
        [-84, 64, 16, '#FFB3C4'],
        [-56, 42, 19, '#FFFFFF'],
        [-20, 31, 17, '#FFD45E'],
        [18, 31, 19, '#FF8FA6'],
        [54, 42, 17, '#FFFFFF'],
        [84, 64, 16, '#FFD45E'],
      ]) + earrings(9),
    clothes: {
      body: pinafore('#FFE3EA', '#5DBE8C'),
      sleeve: puffSleeve('#FFD3DF'),
      bottom: pleated.skirt('#5DBE8C', C.white),
    },
  },
};

export const subjects: readonly Subject[] = [first, second, third, fourth, fifth, sixth, seventh];

const isMan = ({ who = heroine }: Look) => who.lips < 0.8;

/** On the way: bathed and cared for, with the old hair hidden under a towel. */
export const bathed = ({ before, after, bath }: Subject): Look => ({
  ...before,
  hair: {
    front: (colour = '#96755F') =>
      wisps(colour, 0.6) +
      (isMan(after)
        ? ''
        : lock(['6,84 -20,104 -50,118 -78,154', '-40,80 -62,94 -82,122 -78,154'], colour, {
            count: 4,
            gloss: 0.6,
            depth: 4,
          })) +
      towel(bath[1]),
  },
  brows: after.brows,
  lashes: after.lashes && 'soft',
  blush: isMan(after) ? undefined : '#FF9DA6',
  marks: '',
  extras: '',
  clothes: { ...robe(bath[0]), bottom: '' },
});
