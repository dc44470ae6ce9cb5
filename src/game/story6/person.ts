import { type Look, type PersonDef, wear } from '../chapter/ChapterDress';
import { none, pair } from '../chapter/looks';

const ARMS = ['handl1', 'handr1', 'handl2', 'handr2'];
const arms = (areShown: boolean): Look => Object.fromEntries(ARMS.map((slot) => [slot, areShown]));
/** The only dress that leaves her arms bare; the others bring gloves or sleeves with the arms in them. */
const SLIP = 2;

/** A supermodel after her fall: how she looks before the makeover, and what each task changes. */
export const person: PersonDef = {
  chapter: 6,
  happy: ['7_huan', '8huan', 't_2hallo', '6end_happy'],
  before: {
    body: {
      suit1: 's6_suitq_z1',
      suit1_1: 's6_suitq_z2',
      ...pair('suit%1_1', 's6_suitq_%1'),
      ...pair('suit%1_2', 's6_suitq_%2'),
      skirt1_0_1: 's6_skirtq_z1',
      skirt1_0_2: 's6_skirtq_z2',
      ...pair('shoes%_1', 's6_shoesq_%'),
      ...{ legl2_1: 's6_legl2_2', legr4_1: 's6_legr4_2' },
      ...none('skirtb1_2', 'hairb', 'hairz', 'xifab', 'necklace'),
      ...arms(true),
      handl1: false,
    },
    head: {
      face: 's6_face',
      eyebrow: 's6_eyebrowq',
      hair1: 's6_hairq_f',
      hairacc: 's6_hairacc_1',
      ...none('blusherl', 'blusherr', 'eyecoloul', 'eyecolour', 'earringl', 'earringr'),
      ...pair('eyelash%', 's6_eyelashq_1_%'),
      ...pair('eyelash%b', 's6_eyelashq_1_%_b'),
      ...pair('eyex%', 's6_eyexq_%'),
      ...pair('eye%', 's6_eyeq_%'),
      ...pair('beye%', 's6_beye%'),
      ...{ closedL: 's6_closed_l', closedR: 's6_closed_r' },
      ...{ eyemaskr: 's6_eyemaskr', eyemaskrl: 's6_eyemaskrl' },
      mouth: 's6_mouthq',
      face_z: 's6_face_z',
      zhuang: 's6_zhuang',
      queban: 's6_queban',
    },
  },
  changes: {
    // The old things
    2: {
      body: {
        suit1: 's6_suitm_z1',
        ...none('suit1_1', 'suitl1_1', 'suitl1_2', 'suitr1_1', 'suitr1_2', 'skirt1_0_2', 'skirtb1_2'),
        skirt1_0_1: 's6_skirtm_z1',
        handl1: true,
      },
    },
    3: { body: pair('shoes%_1', 's6_shoesm_%') },
    // Hair care
    13: { head: none('hairacc') },
    14: {
      body: { hairb: 's6_hairx_b' },
      head: { hair1: 's6_hairx_f1' },
      also(her) {
        her.waterhair.opacity = 255;
      },
    },
    15: {
      body: none('hairb'),
      head: none('hair1'),
      also(her) {
        her.waterhair.opacity = 0;
        her.hatNode.opacity = 255;
      },
    },
    // Skin care
    31: {
      head: {
        ...none('zhuang', 'eyelashl', 'eyelashr'),
        ...pair('eyelash%b', 's6_eyelashlq_%_b'),
        mouth: 's6_mouthq_1',
      },
    },
    32: { head: none('face_z') },
    34: { head: none('queban') },
    35: { head: none('beyel', 'beyer') },
    // Make-up
    42: { head: { eyebrow: 's6_eyebrow#' } },
    43: { head: pair('eye%', 's6_eye#_%') },
    44: {
      head: { ...pair('eyecolou%', 's6_eyecolou#_%'), closedL: 's6_closed#_l', closedR: 's6_closed#_r' },
    },
    45: { head: pair('eyex%', 's6_eyex#_%') },
    46: { head: { ...pair('eyelash%', 's6_eyelash#_%'), ...pair('eyelash%b', 's6_eyelashl#_%_b') } },
    47: { head: pair('blusher%', 's6_blusher#_%') },
    48: { head: { mouth: 's6_mouth#' } },
    49: {
      body: { hairb: 's6_hair#_b', hairz: 's6_hair#_z' },
      head: { hair1: 's6_hair#_f' },
      also(her) {
        her.hatNode.opacity = 0;
      },
    },
    // The outfit
    65: {
      body: {
        suit1: 's6_suit#_z1',
        suit1_1: '',
        ...pair('suit%1_1', 's6_suit#_%1'),
        ...pair('suit%1_2', 's6_suit#_%2'),
        skirt1_0_1: 's6_skirt#_z1',
        skirt1_0_2: 's6_skirt#_z2',
        skirtb1_2: 's6_skirt#_b',
      },
      also(her, option) {
        wear(her.bodySK, arms(option === SLIP));
      },
      reaction: 'happy',
    },
    66: {
      body: { ...pair('shoes%_1', 's6_shoes#_%'), legl2_1: 's6_legl2_1', legr4_1: 's6_legr4_1' },
      reaction: 't_3shoes',
    },
    67: { head: pair('earring%', 'earring%_#') },
    68: { body: { necklace: 'necklace_#' }, reaction: 'happy' },
  },
};
