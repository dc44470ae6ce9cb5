import { dyeTints } from '../../../art/person/dyes';
import { SpineTool } from '../../tools/SpineTool';
import { type ChapterDress, type Look, type PersonDef, wear } from '../chapter/ChapterDress';
import { none, pair, showBlemishes } from '../chapter/looks';

/** Slots that show the picture of their own name. */
const own = (...slots: string[]): Look => Object.fromEntries(slots.map((slot) => [slot, slot]));

const MARKS = ['s7_zw1', 's7_zw2', 's7_zw3', 's7_z1', 's7_z2', 's7_z3', 'face_z', 's7_face1'];
const RINGS = ['s7_beyel', 's7_beyer'];
const BAGS = ['s7_pouchesl', 's7_pouchesr'];
const HAIR = ['s7_hair_b', 's7_hair_z1', 's7_hair2_z2'];
const FRINGE = 's7_hairq_f1';

/** Hair that has been cut and not dyed. */
const BASE_COLOUR = 0x604f47;
/** The dyes by option, from 1. */
const DYES = dyeTints(7);
const dyeHair = ({ bodySK, headSK }: ChapterDress, colour: number) => {
  for (const slot of HAIR) SpineTool.changeSlotColor(bodySK, slot, colour);
  SpineTool.changeSlotColor(headSK, FRINGE, colour);
};

/** One pimple lies where the grown fringe hides it. */
const showForehead = ({ cleanNode }: ChapterDress, isShown: boolean) => {
  cleanNode.find('4')!.active = isShown;
};

const bareArms: Look = { ...pair('s7_suit_%1', 's7_hand%1'), ...pair('s7_suit_%2', 's7_hand%2') };

/** The florist of chapter 7: how she looks before the makeover, and what each task changes. */
export const person: PersonDef = {
  chapter: 7,
  idle: 't_4huan',
  eyes: {
    left: 's7_eye_l',
    right: 's7_eye_r',
    lashes: ['s7_eyelashlq_l_b', 's7_eyelashlq_r_b'],
    ring: 's7_beyel',
  },
  happy: ['5happy', 't_4huan', '6huan', '7huan', 't_2hallo'],
  before: {
    body: {
      ...none('s7_hair2_z2', 's7_necklace', 's7_handh', 's7_handh2'),
      ...own('s7_suitq_z1', 's7_legl2_1', 's7_legr2_1', 's7_handr3_1', 's7_hu', 's7_wqq_1', 's7_wqq_2'),
      ...pair('s7_suit_%1', 's7_suitq_%1'),
      ...pair('s7_suit_%2', 's7_suitq_%2'),
      ...pair('s7_shoesm_%', 's7_shoesq_%'),
      s7_skirt_z1: 's7_skirtq_z1',
      s7_skirt_z2: 's7_skirtq_z2',
      s7_hair_b: 's7_hairq_b',
      s7_hair_z1: 's7_hairq_z1',
      s7_handl3_1: 's7_handl3_9',
    },
    head: {
      ...none('s7_hair1_fy', 's7_hairq_f2', 's7_blusher1_l', 's7_blusher1_r', 's7_eyelash1_l', 's7_eyelash1_r'),
      ...none('s7_eyecolou1_l', 's7_eyecolou1_r', 's7_earringl', 's7_earringr'),
      ...own(...MARKS, ...RINGS, ...BAGS, 's7_eyelashlq_l_b', 's7_eyelashlq_r_b', 's7_eyemaskl', 's7_eyemaskr'),
      ...pair('s7_eyex_%', 's7_eyexq_%'),
      ...pair('s7_eye_%', 's7_eyeq_%'),
      s7_eyebrow: 's7_eyebrowq',
      s7_hairq_f1: 's7_hairq_f1_1',
      s7_mouth: 's7_mouthq_0',
      s7_hairacc: 's7_hairaccq',
    },
    also: (her) => dyeHair(her, 0xffffff),
  },
  changes: {
    // The old things
    2: { body: { s7_hu: '', s7_handl3_1: 's7_handl3_1' } },
    3: { body: none('s7_wqq_2', 's7_wqq_1') },
    4: { body: { s7_suitq_z1: 's7_suitm_z1', ...bareArms } },
    5: { body: { s7_skirt_z1: 's7_skirtm_z1', s7_skirt_z2: '' } },
    6: { body: pair('s7_shoesm_%', 's7_shoesm_%') },
    // Hair care
    12: { head: none('s7_hairacc') },
    13: { head: { s7_hairq_f1: 's7_hairq_f1_4' }, also: (her) => showForehead(her, false) },
    14: {
      body: { s7_hair_b: 's7_hairx_b', ...none('s7_hair_z1', 's7_hair2_z2') },
      head: { s7_hairq_f1: 's7_hairx_f1' },
      also(her) {
        her.waterhair.opacity = 255;
      },
    },
    15: {
      also(her) {
        her.waterhair.opacity = 0;
      },
    },
    16: {
      body: none(...HAIR),
      head: none(FRINGE, 's7_hairq_f2'),
      also(her) {
        showForehead(her, true);
        her.hatNode.opacity = 255;
      },
    },
    // Teeth and skin
    22: { head: { s7_mouth: 's7_mouthq_1' } },
    23: { head: { s7_mouth: 's7_mouthq_2' } },
    24: { head: { s7_mouth: 's7_mouthm' } },
    25: { head: { ...pair('s7_eyex_%', 's7_eyexm_%'), ...pair('s7_eye_%', 's7_eyem_%') } },
    26: { head: none('s7_zw1', 's7_zw2', 's7_zw3') },
    27: { head: none(...BAGS) },
    28: { head: none('s7_z1', 's7_z2', 's7_z3') },
    29: { head: none('face_z') },
    30: {
      also: ({ cleanNode }) => showBlemishes(cleanNode, 'step3'),
    },
    31: {
      also(her) {
        her.cleanNode.active = false;
      },
    },
    60: { head: { s7_face1: 's7_face2' }, body: pair('s7_leg%2_1', 's7_leg%2_2') },
    61: { head: none(...RINGS) },
    62: { head: { s7_eyebrow: 's7_eyebrowwm' } },
    // Make-up
    63: { head: { s7_eyebrow: 's7_eyebrow#' } },
    64: { head: pair('s7_eye_%', 's7_eye#_%') },
    // her lids wear it, too, when she blinks
    65: { head: { ...pair('s7_eyecolou1_%', 's7_eyecolou#_%'), ...pair('s7_eyemask%', 's7_eyemask#_%') } },
    66: { head: pair('s7_eyex_%', 's7_eyex#_%') },
    67: { head: { ...pair('s7_eyelash1_%', 's7_eyelash#_%'), ...pair('s7_eyelashlq_%_b', 's7_eyelashl#_%_b') } },
    68: { head: pair('s7_blusher1_%', 's7_blusher#_%') },
    69: { head: { s7_mouth: 's7_mouth#' } },
    70: {
      body: { s7_hair_b: 's7_hair#_b', s7_hair_z1: 's7_hair#_z1', s7_hair2_z2: 's7_hair#_z2' },
      head: { s7_hairq_f1: 's7_hair#_f', s7_hair1_fy: 's7_hair#_fy', s7_hairq_f2: '' },
      also(her) {
        her.hatNode.active = false;
        dyeHair(her, BASE_COLOUR);
      },
      keeps: 71,
    },
    71: { also: (her, option) => dyeHair(her, DYES[option - 1]) },
    // The outfit: the first top leaves the arms bare, the third one the forearms
    103: {
      body: { s7_suitq_z1: 's7_suit#_z1' },
      also({ bodySK }, option) {
        const sleeves: Look = {
          ...bareArms,
          ...(option > 1 ? pair('s7_suit_%1', `s7_suit${option}_%1`) : {}),
          ...(option === 2 ? pair('s7_suit_%2', 's7_suit2_%2') : {}),
        };
        wear(bodySK, sleeves);
      },
      reaction: 'happy',
    },
    104: { body: { s7_skirt_z1: 's7_skirt#_z1', s7_skirt_z2: 's7_skirt#_z2' }, reaction: 'happy' },
    105: { body: pair('s7_shoesm_%', 's7_shoes#_%'), reaction: 'happy' },
    106: { head: { s7_hairacc: 's7_hairacc#' }, reaction: 'happy' },
    107: { head: pair('s7_earring%', 'earring%_#'), reaction: 'happy' },
    108: { body: { s7_necklace: 'necklace_#' }, reaction: 'happy' },
    109: { body: { s7_handh: 's7_handh#_1', s7_handh2: 's7_handh#_2', s7_handl3_1: 's7_handl3_9' }, reaction: '7huan' },
  },
};
