import { dyeTints } from '../../../art/person/dyes';
import type { ChapterDress, Look, PersonDef } from '../chapter/ChapterDress';
import { none, pair, showBlemishes } from '../chapter/looks';

const SLEEVES = ['suitl1_1', 'suitl1_2', 'suitr1_1', 'suitr1_2'];
const TROUSERS = ['skirt1l_2', 'skirtl1_1', 'skirtr1_1', 'skirtr1_2'];
const ARMS = ['handl1', 'handr1', 'handl2', 'handr2'];
/** The dragon's sleeve brings its own hand. */
const SLEEVED = { option: 3, arms: ['handl1', 'handl2'] };
const hands = (areShown: boolean): Look => Object.fromEntries(ARMS.map((slot) => [slot, areShown]));

const WHITE = 0xffffff;
/** A fresh haircut, before the dye. */
const HAIRCUT = 0x8f624c;
const DYES = dyeTints(3);

/** All of her hair that takes a dye. */
function dye({ bodySK, headSK }: ChapterDress, colour: number) {
  headSK.setColour('hair1', colour);
  for (const slot of ['hairb', 'hairb_2', 'hairz', 'hairz_2']) bodySK.setColour(slot, colour);
}

/** The voice actress of chapter 3: how she looks before the makeover, and what each task changes. */
export const person: PersonDef = {
  chapter: 3,
  happy: ['5_huan', 't_2hallo', '6end_happy', '8huan', '7_huan'],
  before: {
    body: {
      ...none('bag_1', 'skirt1_0_2', 'z_suitl1_1_1', 'z_suitr1_1_1'),
      ...none('hairz', 'hairz_1', 'hairz_2', 'hairb_1', 'hairb_2', 'xifab', 'necklace'),
      ...hands(false),
      ...{ suit1: 's3_suitq_z1', suit1_1: 's3_suitq_z2' },
      ...pair('suit%1_1', 's3_suitq_%1'),
      ...pair('suit%1_2', 's3_suitq_%2'),
      skirt1_0_1: 's3_skirtq_z1',
      ...pair('skirt%1_1', 's3_skirtq_%1'),
      ...{ skirt1l_2: 's3_skirtq_l2', skirtr1_2: 's3_skirtq_r2' },
      ...pair('shoes%_1', 's3_shoesq_%'),
      ...{ legr4_1: 's3_legr4_2', legl2_1: 's3_legl2_2' },
      hairb: 's3_hairq_b',
    },
    head: {
      ...none('hair1_0', 'hair1_1', 'hair1_y', 'hairacc', 'blusherl', 'blusherr', 'beyel', 'beyer'),
      ...none('eyecoloul', 'eyecolour', 'necklace', 'earringl', 'earringr'),
      ...pair('eyelash%', 's3_eyelashq_%'),
      ...pair('eyelash%b', 's3_eyelashq_%_b1'),
      ...pair('eyex%', 's3_eyexq_1_%'),
      ...pair('eye%', 's3_eyeq_%'),
      ...{ eyelid: 's3_eyelidq_r', eyelidl: 's3_eyelidq_l' },
      ...{ closedL: 's3_closed_l', closedR: 's3_closed_r' },
      hair1: 's3_hairq_f1',
      eyebrow: 's3_eyebrowq',
      mouth: 's3_mouthq',
      face_z: 's3_face_z',
      facez: 's3_facez',
      fail: 's3_fail',
    },
    also(her) {
      dye(her, WHITE);
      her.cleanNode.active = false;
    },
  },
  changes: {
    // The old things
    2: {
      body: { suit1: 's3_suitm_z1', ...none(...SLEEVES, 'suit1_1', 'blower'), ...hands(true), handl3_1: 's3_handl3_1' },
    },
    3: {
      body: { skirt1_0_1: 's3_skirtm_z1', ...none('skirt1_0_2', ...TROUSERS, 'blower'), handl3_1: 's3_handl3_1' },
    },
    4: { body: { ...pair('shoes%_1', 's3_shoesm_%'), blower: '', handl3_1: 's3_handl3_1' } },
    // Hair care
    11: { head: { hairacc: '', hair1: 's3_hairq_f2' } },
    12: {
      body: { hairb: 's3_hairx_b' },
      head: { hair1: 's3_hairx_f1', hair1_0: 's3_hairx_f2' },
      also(her) {
        her.waterhair.opacity = 255;
      },
    },
    13: {
      body: none('hairb'),
      head: none('hair1', 'hair1_0'),
      also(her) {
        her.waterhair.opacity = 0;
        her.hatNode.opacity = 255;
      },
    },
    // Skin care
    24: {
      head: {
        ...none('fail', 'eyelashl', 'eyelashr'),
        ...pair('eyelash%b', 's3_eyelashlq_%_b'),
        ...pair('eyex%', 's3_eyexq_%'),
        eyebrow: 's3_eyebrowq_1',
        mouth: 's3_mouthq_1',
      },
      also(her) {
        her.cleanNode.active = true;
      },
    },
    25: { head: none('face_z') },
    26: { also: (her) => showBlemishes(her.cleanNode, 'step3') },
    27: {
      head: { facez: 's3_facez_1' },
      also(her) {
        her.cleanNode.opacity = 0;
      },
    },
    28: { head: none('facez') },
    // Make-up
    41: { head: { eyebrow: 's3_eyebrow#' } },
    42: { head: pair('eye%', 's3_eye#_%') },
    43: {
      head: {
        ...pair('eyecolou%', 's3_eyecolou#_%'),
        ...{ eyelid: 's3_eyelid#_l', eyelidl: 's3_eyelid#_r' },
        ...{ closedL: 's3_closed#_l', closedR: 's3_closed#_r' },
      },
    },
    44: { head: pair('eyex%', 's3_eyex#_%') },
    45: { head: { ...pair('eyelash%', 's3_eyelash#_%'), ...pair('eyelash%b', 's3_eyelash#_%_b') } },
    46: { head: pair('blusher%', 's3_blusher#_%') },
    47: { head: { mouth: 's3_mouth#' } },
    48: {
      body: {
        ...{ hairb: 's3_hair#_b', hairb_1: 's3_hair#_b1', hairb_2: 's3_hair#_b2' },
        ...{ hairz: 's3_hair#_z', hairz_1: 's3_hair#_z1', hairz_2: 's3_hair#_z2' },
      },
      head: { hair1: 's3_hair#_f', hair1_0: '', hair1_1: 's3_hair#_f1', hair1_y: 's3_hair#_fy' },
      also(her) {
        dye(her, HAIRCUT);
        her.hatNode.opacity = 0;
      },
      keeps: 49,
    },
    49: { also: (her, option) => dye(her, DYES[option - 1]) },
    // The outfit
    70: {
      body: { ...pair('shoes%_1', 's3_shoes#_%'), legr4_1: 's3_legr4_1', legl2_1: 's3_legl2_1' },
      reaction: 't_3shoes',
    },
    71: {
      body: {
        ...{ skirt1_0_1: 's3_skirt#_z1', skirt1_0_2: 's3_skirt#_z2', suit1: 's3_suit#_z1' },
        ...none(...TROUSERS, 'suit1_1'),
        ...pair('suit%1_1', 's3_suit#_%1'),
        ...pair('suit%1_2', 's3_suit#_%2'),
        ...pair('z_suit%1_1_1', 's3_suit#_%p1'),
        ...hands(true),
      },
      also({ bodySK }, option) {
        if (option === SLEEVED.option) for (const slot of SLEEVED.arms) bodySK.hideSlot(slot);
      },
      reaction: 'happy',
    },
    72: { body: { bag_1: 's3_bag#', handl3_1: 's3_handl3_9' } },
    73: { head: pair('earring%', 'earring%_#'), reaction: 'marvel' },
    74: { head: { hairacc: 's3_hairacc#' }, reaction: 'happy' },
    75: { body: { necklace: 'necklace_#' }, reaction: 'marvel' },
  },
};
