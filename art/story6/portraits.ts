/** The model in dialogues and albums, at each stage that the story has reached. */

import { clay, curve, fill, oval, type Picture, pair, pale } from '../kit';
import type { Acting, Look } from '../person/actor';
import { longSleeve } from '../person/clothes';
import { earrings, necklace } from '../person/jewellery';
import { points } from '../person/points';
import { type Scene, type Subject, storyPortraits } from '../person/portraits';
import { NAILS, ROBE, robe, silk, slip } from './clothes';
import { criedMakeUp, eyeRing, popcornSalt, redPatches, who } from './face';
import { clawClip, hollywood, PLATINUM, piled, slicked, turban } from './hair';

const inRobe: Look['clothes'] = {
  body: robe.top() + robe.over!(),
  sleeve: longSleeve(ROBE, { loose: 9, cuff: pale(ROBE, 0.45) }),
  bottom: robe.skirt(),
};
/** The robe goes before her hair is washed. */
const inSilk: Look['clothes'] = { body: silk.top(), bottom: silk.shorts() };
const smeared = () => redPatches() + pair(eyeRing) + criedMakeUp();

/** One on each side; more she does not allow. */
const tears = () =>
  pair((side) => {
    const [x, y] = [side * 58, side < 0 ? 190 : 200];
    const drop = curve(points(`${x},${y - 11}! ${x + 6},${y + 1} ${x},${y + 8} ${x - 6},${y + 1}`));
    return clay(drop, '#8FD3FF', { depth: 2 }) + fill(oval(x - 2, y + 1, 1.5, 2.2), '#FFFFFF');
  });

const before: Look = {
  who,
  hair: { front: () => piled.front() },
  iris: '#6F9FB4',
  lips: '#B8485E',
  brows: 'plain',
  browColour: '#B4905F',
  lashes: 'wing',
  nails: NAILS,
  marks: smeared(),
  extras: clawClip() + popcornSalt(),
  clothes: inRobe,
};
const washed: Look = { ...before, hair: slicked, extras: popcornSalt(), clothes: inSilk };
const capped: Look = { ...washed, hair: { front: () => turban() } };
const clear: Look = { ...capped, marks: '', extras: '', lips: '#E59A8E', lashes: undefined };
const after: Look = {
  ...clear,
  hair: hollywood,
  hairColour: PLATINUM,
  iris: '#1FA468',
  lips: '#CF1F3E',
  brows: 'arch',
  browColour: '#8A4F34',
  shadow: ['#35B98C', '#147A62', '#D9FFE9'],
  liner: { width: 5.2, wing: [9, 9], accent: '#27D79C' },
  lashes: 'wing',
  blush: '#F0607C',
  extras: earrings(15),
  clothes: { body: slip.top(), bottom: slip.skirt(), over: necklace(15) },
};

export const subject: Subject = { before, after };

/** Somebody has been kind, and she has no joke ready. */
const touched: Acting = {
  eyes: 'worried',
  mouth: 'wobbly',
  gaze: [-3, -1],
  arms: ['heart', undefined],
  tilt: 5,
  signs: tears(),
};

/** She stands on the right and looks to our team on the left. */
const SCENES: Record<string, Scene> = {
  // The whole country knows this face, thank you.
  emo1: [
    before,
    { eyes: 'haughty', brows: 'sad', mouth: 'pout', gaze: [-3, 0], arms: ['tucked', 'folded'], tilt: -5, sink: -2 },
  ],
  emo2: [capped, touched],
  // The same, with her hair just dried.
  emo2_1: [washed, touched],
  emo3: [
    clear,
    {
      eyes: 'confident',
      brows: 'happy',
      mouth: 'confident',
      gaze: [-3, 0],
      arms: ['hip', 'offer'],
      tilt: -5,
      sink: -3,
    },
  ],
};

export const portraits: Picture[] = storyPortraits(6, SCENES);
