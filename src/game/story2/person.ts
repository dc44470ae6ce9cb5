import { BARE_LIGHT, behind, dyesOf, HAIRCUT, lightsOf, tintOf } from '../../../art/person/dyes';
import type { ChapterDress, PersonDef } from '../chapter/ChapterDress';
import { none, pair } from '../chapter/looks';

const SLEEVES = ['suitl1_1', 'suitl1_2', 'suitr1_1', 'suitr1_2'];
const ARMS = ['handl1', 'handr1', 'handl2', 'handr2'];
/** What of her own arms shows under each top. The bag's hand always does. */
const BARE: Record<number, string[]> = { 2: ['handl1', 'handr1'], 3: ['handr2'] };

const WHITE = '#FFFFFF';
const DYES = dyesOf(2);
const LIGHTS = lightsOf(2);

/** All of her hair that takes a dye, and the light on it. */
function dye({ bodySK, headSK }: ChapterDress, colour: string, light: string) {
  headSK.setColour('hairf1', tintOf(colour));
  headSK.setColour('hairf1_y', tintOf(light));
  for (const slot of ['hairb', 'hairz']) bodySK.setColour(slot, tintOf(behind(colour, light)));
}

/** The editor of chapter 2: how she looks before the makeover, and what each task changes. */
export const person: PersonDef = {
  chapter: 2,
  happy: ['7_huan', '5_huan', 't_2hallo', '6end_happy', 't_2hallo'],
  before: {
    body: {
      ...none('bag_1', ...SLEEVES, 'skirt1_0_2', 'skirtb1', 'hairb', 'xifab', 'necklace'),
      ...Object.fromEntries(ARMS.map((slot) => [slot, true])),
      ...pair('coat%_1', 's2_coat%'),
      ...pair('shoes%_1', 's2_shoesq_%'),
      coat: 's2_coat',
      suit1: 's2_suitq_z',
      skirt1_0_1: 's2_skirtq_z1',
      hairz: 's2_hairq_z',
      legr4_1: 's2_legr4_1',
      legl2_1: 's2_legl2_1',
      handl3_1: 's2_handl3_9',
      ...{ legl1: 'legl1', legl2: 'legl2', legr3: 'legr3', legr4: 'legr4' },
    },
    head: {
      ...none('hairf1_y', 'hairf1_1', 'blusherl', 'blusherr', 'eyelashl', 'eyelashr', 'eyecoloul', 'eyecolour'),
      ...none('necklace', 'earringl', 'earringr'),
      ...pair('eyelash%b', 's2_eyelashlq_%_b'),
      ...pair('eyex%', 's2_eyexq_%'),
      ...pair('eye%', 's2_eyeq_%'),
      ...{ closedL: 's2_closed_l', closedR: 's2_closed_r' },
      ...{ beyel: 's2_beyel', beyer: 's2_beyer', beyeb: 's2_beyeb', beyebl: 's2_beyebl' },
      ...{ eyelid: false, eyelidl: false },
      eyebrow: 's2_eyebrowq',
      hairf1: 's2_hairq_f',
      mouth: 's2_mouthq',
      facez: 's2_facez',
      face_z: 's2_face_z',
      faceb: 's2_faceb',
      hat1: 'hat',
    },
    also(her) {
      dye(her, WHITE, WHITE);
      her.cleanNode.active = true;
    },
  },
  changes: {
    // The old things
    2: { body: { zw: false, handl3_1: 's2_handl3_1' } },
    3: { body: none('coat', 'coatl_1', 'coatr_1') },
    4: { body: { suit1: 's2_suitm_z' } },
    5: { body: { skirt1_0_1: 's2_skirtm_z1' } },
    6: { body: { legr4_1: 's2_legr4_2', legl2_1: 's2_legl2_2', ...pair('shoes%_1', 's2_shoesm_%') } },
    // Hair care
    13: { body: { hairb: 's2_hairx_b', hairz: '' }, head: { hat1: '', hairf1: 's2_hairx_f1' } },
    14: {
      also(her) {
        her.waterhair.opacity = 255;
      },
    },
    15: {
      body: none('hairb'),
      head: none('hairf1'),
      also(her) {
        her.waterhair.opacity = 0;
        her.hatNode.opacity = 255;
      },
    },
    // Skin care
    20: { head: none('faceb') },
    21: { head: { ...none('beyeb', 'beyebl'), eyelid: true, eyelidl: true } },
    22: { head: none('face_z') },
    23: {
      head: none('facez'),
      also(her) {
        her.cleanNode.active = false;
      },
    },
    24: { head: none('queban') },
    25: { head: none('beyel', 'beyer') },
    // Make-up
    35: { head: { eyebrow: 's2_eyebrow#' } },
    36: { head: pair('eye%', 's2_eye#_%') },
    37: {
      head: { ...pair('eyecolou%', 's2_eyecolou#_%'), ...{ closedL: 's2_closed#_l', closedR: 's2_closed#_r' } },
    },
    38: { head: pair('eyex%', 's2_eyex#_%') },
    39: { head: { ...pair('eyelash%', 's2_eyelash#_%'), ...pair('eyelash%b', 's2_eyelashl#_%_b') } },
    40: { head: pair('blusher%', 's2_blusher#_%') },
    41: { head: { mouth: 's2_mouth#' } },
    42: {
      body: { hairb: 's2_hair#_b', hairz: 's2_hair#_z' },
      head: { hairf1: 's2_hair#_f', hairf1_1: 's2_hair#_f1', hairf1_y: 's2_hair#fy' },
      also(her) {
        her.hatNode.opacity = 0;
        dye(her, HAIRCUT, BARE_LIGHT);
      },
      keeps: 43,
    },
    43: { also: (her, option) => dye(her, DYES[option - 1], LIGHTS[option - 1]) },
    // The outfit
    57: {
      body: {
        suit1: 's2_suit#_z',
        ...{ suitl1_1: 's2_suit#_l1', suitl1_2: 's2_suit#_l2', suitr1_1: 's2_suit#_r1', suitr1_2: 's2_suit#_r2' },
      },
      also({ bodySK }, option) {
        const shown = BARE[option] ?? ARMS;
        for (const slot of ARMS) {
          if (shown.includes(slot)) bodySK.showSlot(slot);
          else bodySK.hideSlot(slot);
        }
      },
      reaction: 'happy',
    },
    58: {
      body: { skirt1_0_2: 's2_skirt#_z2', skirt1_0_1: 's2_skirt#_z1', skirtb1: 's2_skirt#_b' },
      reaction: 'happy',
    },
    59: {
      body: { ...pair('shoes%_1', 's2_shoes#_%'), legr4_1: 's2_legr4_1', legl2_1: 's2_legl2_1' },
      reaction: 't_3shoes',
    },
    60: {
      body: { bag_1: 's2_bag#', handl3_1: 's2_handl3_9' },
      reaction: 'happy',
      tooWide: ['7_huan', '6end_happy'],
    },
    61: { head: pair('earring%', 'earring%_#'), reaction: 'happy' },
    62: { body: { necklace: 'necklace_#' }, reaction: 'happy' },
  },
};
