import type { Node } from '../../engine';
import { SpineTool } from '../../tools/SpineTool';
import type { ChapterDress, Look, PersonDef } from '../chapter/ChapterDress';
import { none, pair, showBlemishes } from '../chapter/looks';

const HANDS = ['handl1', 'handl2', 'handr1', 'handr2'];
const hands = (areShown: boolean): Look => Object.fromEntries(HANDS.map((slot) => [slot, areShown]));

/** Two of them lie on the forehead. */
function showForehead(all: Node, isShown: boolean) {
  for (const name of ['5', '6']) all.find(name)!.active = isShown;
}

/** The washed hair is dark while it is wet: 1 dripping, 0 dry. */
function wetColour(share: number) {
  const channel = (full: number) => Math.round(255 + (full - 255) * share);
  return (channel(0xb0) << 16) | (channel(0xba) << 8) | channel(0xcb);
}
export function soak({ headSK, bodySK, waterhair }: ChapterDress, share: number) {
  for (const slot of ['hairf1', 'hairf2_1']) SpineTool.changeSlotColor(headSK, slot, wetColour(share));
  SpineTool.changeSlotColor(bodySK, 'hairb', wetColour(share));
  waterhair.opacity = 255 * share;
}

/** The heroine of chapter 1: how she looks before the makeover, and what each task changes. */
export const person: PersonDef = {
  chapter: 1,
  happy: ['7_huan', 't_2hello', '6end_happy'],
  before: {
    body: {
      ...none('bag_1', 'bag_1_1', 'hairz', 'skirt1_0_2', 'necklace'),
      ...hands(false),
      ...pair('shoes%_1', 's1_shoesq_%'),
      ...pair('skirt%1_1', 's1_skirtq_%1'),
      ...pair('skirt%1_2', 's1_skirtq_%2'),
      ...pair('suit%1_1', 's1_suitq_%1'),
      ...pair('suit%1_2', 's1_suitq_%2'),
      hairb: 's1_hairq_b',
      skirt1_0_1: 's1_skirtq_z1',
      suit1: 's1_suitq_z1',
      suit1_1: 's1_suitq_z2',
    },
    head: {
      ...none('hairf2_1', 'blusherl', 'blusherr', 'eyelashl', 'eyelashr', 'eyecoloul', 'eyecolour'),
      ...none('eyelid', 'eyelidl', 'earringl', 'earringr'),
      ...pair('eyelash%b', 's1_eyelashlq_%_b'),
      ...pair('eye%', 's1_eyeq_%'),
      ...pair('eyex%', 's1_eyexq_%'),
      ...pair('beye%', 's1_beye%'),
      ...{ closedL: 's1_closed_l', closedR: 's1_closed_r' },
      eyebrow: 's1_eyebrowq',
      eyebrow_za: 's1_eyebrowq',
      hairf1: 's1_hairq_f1',
      hairacc: 's1_hairaccq',
      glasses: 's1_glassesq',
      mouth: 's1_mouth_q',
    },
    also(her) {
      soak(her, 0);
      her.cleanNode.active = true;
      showBlemishes(her.cleanNode, 'step1');
    },
  },
  changes: {
    // The old things
    2: { body: { bagq: false } },
    3: {
      body: {
        suit1: 's1_suitm_z1',
        ...none('suit1_1', 'suitl1_1', 'suitl1_2', 'suitr1_1', 'suitr1_2'),
        ...hands(true),
      },
    },
    4: {
      body: { skirt1_0_1: 's1_skirtm_z1', ...none('skirt1_0_2', 'skirtl1_1', 'skirtl1_2', 'skirtr1_1', 'skirtr1_2') },
    },
    5: { body: pair('shoes%_1', 's1_shoesm_%') },
    // Hair care; the blemishes on her forehead hide under the grown fringe
    10: { head: none('hairacc') },
    11: { head: { hairf1: 's1_hairq_f4' }, also: ({ cleanNode }) => showForehead(cleanNode, false) },
    12: {
      body: { hairb: 's1_hairx_b' },
      head: { hairf1: 's1_hairx_f1', hairf2_1: 's1_hairx_f2' },
      also: (her) => soak(her, 1),
    },
    13: {
      body: none('hairb'),
      head: none('hairf1', 'hairf2_1'),
      also(her) {
        soak(her, 0);
        her.hatNode.opacity = 255;
        showForehead(her.cleanNode, true);
      },
    },
    // Skin care
    18: { head: none('glasses') },
    19: { head: { ...none('beyeb', 'beyebl'), eyelid: 's1_eyelidq_l', eyelidl: 's1_eyelidq_r' } },
    20: { head: none('face_z') },
    21: { head: none('heit') },
    22: { also: ({ cleanNode }) => showBlemishes(cleanNode, 'step3') },
    23: {
      also(her) {
        her.cleanNode.active = false;
      },
    },
    24: { head: none('queban') },
    25: { head: none('beyel', 'beyer') },
    26: { head: { eyebrow: 's1_eyebrowq_1', eyebrow_za: '' } },
    // Make-up
    32: { head: { eyebrow: 's1_eyebrow#' } },
    33: { head: pair('eye%', 's1_eye#_%') },
    34: {
      head: {
        ...pair('eyecolou%', 's1_eyecolou#_%'),
        ...{ eyelid: 's1_eyelid#_l', eyelidl: 's1_eyelid#_r' },
        ...{ closedL: 's1_closed#_l', closedR: 's1_closed#_r' },
      },
    },
    35: { head: pair('eyex%', 's1_eyex#_%') },
    36: { head: { ...pair('eyelash%', 's1_eyelash#_%'), ...pair('eyelash%b', 's1_eyelashl#_%_b') } },
    37: { head: pair('blusher%', 's1_blusher#_%') },
    38: { head: { mouth: 's1_mouth#' } },
    39: {
      body: { hairb: 's1_hair#_b', hairz: 's1_hair#_z' },
      head: { hairf1: 's1_hair#_f', hairf2_1: '' },
      also(her) {
        her.hatNode.active = false;
      },
    },
    // The outfit
    47: {
      body: { suit1: 's1_suit#_z1', ...pair('suit%1_1', 's1_suit#_%1'), ...none('suit1_1', 'suitl1_2', 'suitr1_2') },
      reaction: 'happy',
    },
    48: {
      body: {
        skirt1_0_1: 's1_skirt#_z1',
        skirt1_0_2: 's1_skirt#_z2',
        ...pair('skirt%1_1', 's1_skirt#_%1'),
        ...pair('skirt%1_2', 's1_skirt#_%2'),
      },
      reaction: 'happy',
    },
    49: { body: pair('shoes%_1', 's1_shoes#_%'), reaction: 't_3shoes' },
    50: { body: { bag_1: 's1_bag#', bag_1_1: 's1_bag#_1' }, reaction: 'happy', tooWide: ['6end_happy'] },
    51: { head: { hairacc: 's1_hairacc#' }, reaction: 'happy' },
    52: { head: pair('earring%', 'earring%_#'), reaction: 'happy' },
    53: { body: { necklace: 'necklace_#' }, reaction: 'happy' },
    54: { head: { glasses: 's1_glasses#', temples: 's1_temples#' }, reaction: 'happy' },
  },
};
