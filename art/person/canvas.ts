/** The parts of a person are drawn on one canvas, so that their pictures fit together without any further numbers. */
import { type Box, DENSITY, type Picture } from '../kit';
import { laughingLid } from './eyes';
import { broad } from './figure';
import { lipstick } from './lipstick';
import type { Measures, Side } from './measures';
import { type Mouth, type MouthMood, mouth } from './mouth';

export type Make = (name: string, draw: () => string, density?: number) => Picture;

const HEAD: Box = [-180, -150, 360, 480];
const BODY: Box = [-230, -150, 460, 1230];
const on =
  (view: Box, usual: number): Make =>
  (name, draw, density = usual) => ({ name, density, view, draw });

export const onHead = on(HEAD, DENSITY.features);
/** Blurred patches on the skin. */
export const softly = on(HEAD, DENSITY.softPatch);
/** Hair that hangs down beside and behind the body, and what lies round the neck: they keep everybody's width. */
export const onNeck = on(BODY, DENSITY.hairBehind);
/** The body and its clothes get a person's width. */
export const onBody =
  (who: Measures): Make =>
  (name, draw, density = DENSITY.body) => ({ name, density, view: BODY, draw: () => broad(who, draw()) });

/** The same part for the viewer's left and right; the side's letter stands between `name` and `tail`. */
export const sides = (name: string, make: Make, draw: (side: Side) => string, tail = '') => [
  make(`${name}l${tail}`, () => draw(-1)),
  make(`${name}r${tail}`, () => draw(1)),
];
/** The same for bodies on which `l` is the person's own left, the viewer's right. */
export const ownSides = (name: string, make: Make, draw: (side: Side) => string, tail = '', density?: number) => [
  make(`${name}l${tail}`, () => draw(1), density),
  make(`${name}r${tail}`, () => draw(-1), density),
];

/** Pictures for each of a choice's options, counted from 1. */
export const each = <T>(options: readonly T[], make: (option: T, number: number) => Picture[]) =>
  options.flatMap((option, i) => make(option, i + 1));

/** A pimple that is ripe, open or healing: a small picture round its own middle. */
export const spot = (name: string, draw: () => string): Picture => ({
  name,
  density: DENSITY.features,
  view: [-12, -12, 24, 24],
  draw,
});

/** Lips that are held out to a lipstick: bare, and in each of its colours. */
export const pursedLips = (name: string, ...colours: string[]) =>
  colours.map((colour, i) => onHead(`${name}${i}`, () => mouth({ mood: 'pursed', colour, gloss: i ? 0.9 : 0.4 })));

/** How lips look while their owner cheers: painted ones laugh, some always do, and bare ones smile. */
export const cheeringLips = (name: string, look: Mouth, draw = mouth, mood: MouthMood = 'laugh') =>
  look.mood === mood ? [] : [onHead(`${name}_cheer`, () => draw({ ...look, mood }))];

/** What a cheering person's eyes show. */
export const laughingLids = (name: string, who?: Measures) =>
  sides(`${name}_laugh_`, onHead, (side) => laughingLid(side, who));

/** What colours the lips. Its tip lies on 0,0. */
export const lipColour = (name: string, colour: string): Picture => ({
  name,
  density: DENSITY.body,
  view: [-30, -60, 60, 120],
  draw: () => lipstick(colour),
});
