/** The people who order things at the merge board. */
import { at, C, clip, fill, HAIR, IRIS, LIPS, lin, line, oval, SKIN, WHITE } from '../kit';
import { type Acting, actor, type Look } from '../person/actor';
import { pleated } from '../person/bottoms';
import { puffSleeve, pushedSleeve } from '../person/clothes';
import { glasses } from '../person/glasses';
import { bob, plaits } from '../person/hair';
import { earrings } from '../person/jewellery';
import { curls, knot, longStraight, ponytail } from '../person/longHair';
import { heroine } from '../person/measures';
import { youngMan } from '../person/people';
import { quiff, shaggy } from '../person/shortHair';
import { blouse, jacket } from '../person/tops';

const woman = (colour: string) => ({ body: blouse.body(colour), sleeve: puffSleeve(colour), bottom: pleated.skirt() });
const man = (colour: string) => ({ body: jacket.body(colour), sleeve: pushedSleeve(colour), bottom: pleated.skirt() });

interface Customer {
  look: Look;
  acting?: Acting;
  ground: string;
}

const customers: Customer[] = [
  {
    look: {
      hair: plaits,
      hairColour: '#E9A24B',
      iris: IRIS.teal,
      lips: LIPS[1],
      lashes: 'doll',
      blush: '#FF7F8C',
      clothes: woman(C.mint),
    },
    acting: { eyes: 'happy', mouth: 'laugh' },
    ground: '#BFF0E6',
  },
  {
    look: {
      who: { ...youngMan, skin: SKIN.honey },
      hair: quiff,
      hairColour: HAIR.ink,
      iris: IRIS.cocoa,
      lips: '#B5694F',
      brows: 'straight',
      clothes: man(C.gold),
    },
    acting: { mouth: 'laugh', tilt: 4 },
    ground: '#FFE5A6',
  },
  {
    look: {
      hair: bob,
      hairColour: '#D4544F',
      iris: IRIS.hazel,
      lips: LIPS[2],
      lashes: 'wing',
      extras: glasses('cat'),
      clothes: woman(C.lavender),
    },
    acting: { tilt: -4 },
    ground: '#E2D3FB',
  },
  {
    look: {
      who: { ...heroine, skin: SKIN.honey },
      hair: curls(true),
      hairColour: '#4B2E2A',
      iris: IRIS.cocoa,
      lips: '#D9415F',
      lashes: 'wing',
      extras: earrings(2),
      clothes: woman(C.coral),
    },
    acting: { eyes: 'closed', mouth: 'laugh' },
    ground: '#FFCBD8',
  },
  {
    look: {
      who: {
        ...youngMan,
        skin: SKIN.warm,
        face: { cheek: 85.2, lower: 79.8, jaw: 62, chin: 30.8, foot: 251.8 },
      },
      hair: shaggy,
      hairColour: '#C98548',
      iris: IRIS.teal,
      lips: '#D98A72',
      brows: 'straight',
      clothes: man(C.denim),
    },
    acting: { eyes: 'happy', mouth: 'grin', tilt: -4 },
    ground: '#CBE4FF',
  },
  {
    look: {
      hair: ponytail(C.mint),
      hairColour: HAIR.ink,
      iris: IRIS.violet,
      lips: LIPS[1],
      lashes: 'doll',
      blush: '#FF9DB6',
      clothes: woman(C.gold),
    },
    acting: { eyes: 'surprised', mouth: 'laugh' },
    ground: '#FFE9C4',
  },
  {
    look: {
      who: { ...heroine, skin: SKIN.warm },
      hair: knot(),
      hairColour: '#B9A9C6',
      iris: IRIS.cocoa,
      lips: LIPS[0],
      extras: earrings(3),
      clothes: woman(C.denim),
    },
    acting: { eyes: 'happy' },
    ground: '#D3F0D5',
  },
  {
    look: {
      hair: longStraight,
      hairColour: HAIR.berry,
      iris: IRIS.hazel,
      lips: LIPS[3],
      lashes: 'wing',
      extras: earrings(1),
      clothes: woman(C.rose),
    },
    acting: { mouth: 'confident', tilt: 4 },
    ground: '#F8D2EC',
  },
];

const FACE = oval(0, 0, 38);

function portrait({ look, acting, ground }: Customer): string {
  return (
    at(0, 3, fill(oval(0, 0, 41), '#E0A79C', 0.5)) +
    fill(oval(0, 0, 41), WHITE) +
    fill(FACE, lin([WHITE, ground])) +
    clip(FACE, at(0, -34, actor(look, acting), 0.275)) +
    line(FACE, ground, 2)
  );
}

export const portraits = customers.map((customer) => () => portrait(customer));
