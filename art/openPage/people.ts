/** The people of the intro, standing on 0,0. */
import { at, C, curve, HAIR, IRIS, LIPS, mix, pair } from '../kit';
import { type Bag, heartBag, oldTote } from '../person/bags';
import * as body from '../person/body';
import { pleated, tornJeans, tulle, wideJeans } from '../person/bottoms';
import * as eyes from '../person/eyes';
import * as face from '../person/face';
import { glasses } from '../person/glasses';
import { bob, type Hairstyle, messy, plaits, waves } from '../person/hair';
import { earring, hairPiece } from '../person/jewellery';
import { elbow, GROUND, type Side } from '../person/measures';
import { type MouthMood, mouth } from '../person/mouth';
import { points } from '../person/points';
import { sandal, slipper, sneaker, strapShoe } from '../person/shoes';
import { flow, mass } from '../person/strands';
import { blouse, jacket, oldJumper, satin, type Top } from '../person/tops';

interface Person {
  hair: Hairstyle;
  hairColour?: string;
  top: Top;
  topColour?: string;
  bottom: string;
  shoe(side: Side): string;
  iris: string;
  lips: string;
  mood?: eyes.EyeMood;
  mouth?: MouthMood;
  brows?: eyes.BrowStyle;
  lashes?: eyes.LashStyle;
  jaw?: number;
  /** What lies over the face and hair: glasses, ornaments, earrings. */
  extras?: string;
  /** What the hand holds. */
  held?: string;
  /** The arm that is raised to greet, and how far, in degrees. */
  greets?: [side: Side, turn: number];
}

function head(person: Person): string {
  const { hair, hairColour, iris, mood = 'calm', lips, brows = 'soft', lashes, jaw = 0, extras = '' } = person;
  const browColour = mix(hairColour ?? HAIR.chestnut, '#4A2430', 0.45);
  const look = pair(
    (side) =>
      eyes.eye(side, { iris, mood }) +
      eyes.lid(side) +
      eyes.liner(side) +
      (lashes ? eyes.lashes(side, lashes, mood) : '') +
      eyes.brow(side, brows, browColour, mood),
  );
  return (
    face.head({ jaw }) + look + mouth({ mood: person.mouth ?? 'calm', colour: lips }) + hair.front(hairColour) + extras
  );
}

/** An arm; the greeting one is lifted at the elbow. */
function arm(side: Side, [greeting, turn]: [Side, number] = [1, 0]): string {
  const forearm = body.forearm(side);
  if (side !== greeting || !turn) return forearm + body.upperArm(side);
  const [x, y] = elbow(side);
  return body.upperArm(side) + at(x, y, at(-x, -y, forearm), 1, turn);
}

export function person(look: Person): string {
  const { hair, hairColour, top, topColour, bottom, shoe, held = '' } = look;
  const figure =
    (hair.back?.(hairColour) ?? '') +
    pair((side) => body.shin(side) + body.thigh(side)) +
    body.trunk() +
    pair(shoe) +
    bottom +
    held +
    pair((side) => arm(side, look.greets)) +
    body.chest() +
    pair((side) => top.sleeve(side, topColour)) +
    top.body(topColour) +
    (hair.middle?.(hairColour) ?? '') +
    head(look);
  return at(0, -GROUND, figure);
}

const DARK = '#5A3A44';
/** A young man's short hair, brushed to one side. */
const quiff: Hairstyle = {
  front(colour = DARK) {
    const outline = curve(
      points(
        '-89,150! -97,126 -104,88 -90,42 -50,8 6,-6 60,4 94,40 104,86 98,126 89,150! 84,118 74,92 44,84 2,74 -40,52! -60,76 -76,102 -82,126',
      ),
    );
    const inside =
      flow(['-40,52 0,72 44,82 74,92 88,130', '-66,14 -10,-10 56,2 96,46 100,120'], colour, {
        count: 10,
        shine: [0.3, 0.55],
      }) +
      flow(['-40,52 -60,76 -78,104 -88,140', '-66,14 -92,44 -102,92 -98,130'], colour, {
        count: 5,
        shine: [0.2, 0.45],
      });
    return mass(outline, colour, inside);
  },
};

const bagOf = (bag: Bag) => bag.bag() + bag.charm();
const earrings = (option: number) => pair((side) => earring(side, option));

/** The heroine before her makeover: the old jumper covers both arms. */
const jumper: Top = {
  sleeve: (side) => oldJumper.lowerSleeve(side) + oldJumper.upperSleeve(side),
  body: () => oldJumper.body() + oldJumper.collar(),
};

export const people = {
  /** The model of the team. */
  mia: () =>
    person({
      hair: waves,
      hairColour: HAIR.chestnut,
      top: satin,
      topColour: C.coral,
      bottom: pleated.lace() + pleated.skirt(C.cream, C.coral),
      shoe: (side) => strapShoe(side),
      iris: IRIS.hazel,
      lips: LIPS[1],
      mood: 'happy',
      mouth: 'laugh',
      brows: 'arch',
      lashes: 'wing',
      greets: [-1, 150],
      extras: earrings(3) + hairPiece.stars(),
    }),
  /** The interior designer of the team. */
  kevin: () =>
    person({
      hair: quiff,
      top: jacket,
      topColour: C.mint,
      bottom: wideJeans(),
      shoe: (side) => sneaker(side),
      iris: IRIS.cocoa,
      lips: '#E08A7C',
      mood: 'happy',
      mouth: 'laugh',
      brows: 'plain',
      jaw: 1,
      greets: [1, -150],
    }),
  before: () =>
    person({
      hair: messy(0),
      top: jumper,
      bottom: tornJeans(),
      shoe: (side) => slipper(side),
      iris: IRIS.cocoa,
      lips: LIPS[0],
      mood: 'tired',
      mouth: 'tired',
      brows: 'bushy',
      extras: glasses('taped'),
      held: oldTote(),
    }),
  after: () =>
    person({
      hair: plaits,
      top: blouse,
      bottom: tulle.lower('#FF9DB6') + tulle.upper('#FF9DB6'),
      shoe: (side) => sandal(side),
      iris: IRIS.teal,
      lips: LIPS[3],
      mood: 'happy',
      mouth: 'laugh',
      lashes: 'doll',
      extras: hairPiece.pearls() + earrings(1),
      held: bagOf(heartBag),
    }),
  /** The rival. */
  susan: () =>
    person({
      hair: bob,
      hairColour: HAIR.berry,
      top: satin,
      topColour: '#7B5BB8',
      bottom: tulle.upper('#7B5BB8'),
      shoe: (side) => strapShoe(side, '#7B5BB8'),
      iris: IRIS.violet,
      lips: LIPS[3],
      mood: 'confident',
      mouth: 'confident',
      brows: 'arch',
      lashes: 'wing',
      extras: earrings(10),
    }),
};
