import { type Look, type PersonDef, wear } from '../chapter/ChapterDress';
import { none, pair, showBlemishes } from '../chapter/looks';

const hands = (areShown: boolean): Look =>
  Object.fromEntries(['handl1', 'handl2', 'handr1', 'handr2'].map((slot) => [slot, areShown]));

/** The project assistant of chapter 4: how she arrives, and what each task changes. */
export const person: PersonDef = {
  chapter: 4,
  happy: ['t_4huanz', '5_huan', 't_2hello', '6end_happy', 't_2hello'],
  before: {
    body: {
      ...none(
        'bag_1',
        'bag_1_1',
        'suitl1_2',
        'suitr1_2',
        'skirt1_0_2',
        'skirtl1_1',
        'skirtr1_1',
        'xifab',
        'necklace',
        'hairb_1',
      ),
      ...hands(true),
      suit1: 's4_suitq_z1',
      suit1_1: 's4_suitq_z2',
      ...pair('suit%1_1', 's4_suitq_%1'),
      skirt1_0_1: 's4_skirtq_z1',
      ...pair('socks%_1', 's4_socks%_1'),
      ...pair('socks%_2', 's4_socks%_2'),
      ...pair('shoes%_1', 's4_shoesq_%'),
      hairb: 's4_hairq_b',
      hairz: 's4_hairq_z',
      legr4_1: 's4_legr4_2',
      legl2_1: 's4_legl2_2',
    },
    head: {
      ...none('xifa', 'blusherl', 'blusherr', 'eyelashl', 'eyelashr', 'eyecoloul', 'eyecolour', 'eyelid', 'eyelidl'),
      ...none('necklace', 'earringl', 'earringr'),
      eyebrow: 's4_eyebrowrq',
      hair1: 's4_hairq_f',
      ...pair('eyelash%b', 's4_eyelashlq_%_b'),
      ...pair('eyex%', 's4_eyexq_%'),
      ...pair('eye%', 's4_eyeq_%'),
      ...{ closedL: 's4_closed_l', closedR: 's4_closed_r' },
      mouth: 's4_mouthq',
      ...pair('beye%', 's4_beye%'),
      ...{ beyeb: 's4_beyeb', beyebl: 's4_beyebl' },
      face_z: 's4_face_z',
      ...{ eyemaskr: 's4_eyemaskr_2', eyemaskrl: 's4_eyemaskrl_2' },
      red: 's4_red',
    },
  },
  changes: {
    // The old things
    2: { body: { xl: '', handl3_1: 's4_handl3_1' } },
    3: { body: { suit1: 's4_suitm_z1', ...none('suitl1_1', 'suitr1_1', 'suit1_1') } },
    4: { body: { skirt1_0_1: 's4_skirtm_z1' } },
    5: { body: none('socksl_1', 'socksl_2', 'socksr_1', 'socksr_2') },
    6: { body: pair('shoes%_1', 's4_shoesm_%') },
    // Hair care; the new length is put up under a towel until it is cut
    7: {
      body: { hairb: 's4_hairx_b' },
      head: { hair1: 's4_hairx_f' },
      also(her) {
        her.waterhair.opacity = 255;
      },
    },
    8: {
      also(her) {
        her.waterhair.opacity = 0;
      },
    },
    9: {
      body: none('hairb', 'hairz'),
      head: none('hair1'),
      also(her) {
        her.hatNode.opacity = 255;
      },
    },
    // Skin care
    18: { head: none('huzi') },
    19: {
      head: {
        ...none('beyeb', 'beyebl'),
        ...{ eyelid: 's4_eyelidq_l', eyelidl: 's4_eyelidq_r' },
        ...{ eyemaskr: 's4_eyemaskr_1', eyemaskrl: 's4_eyemaskrl_1' },
      },
    },
    20: { head: none('face_z') },
    21: { also: ({ cleanNode }) => showBlemishes(cleanNode, 'step3') },
    22: {
      head: none('red'),
      also(her) {
        her.cleanNode.active = false;
      },
    },
    23: { head: none('queban', 'heit'), body: { legr4_1: 's4_legr4_1', legl2_1: 's4_legl2_1' } },
    24: { head: none('beyel', 'beyer') },
    35: { head: { eyebrow: 's4_eyebrowrq_1' } },
    // Make-up
    36: { head: { eyebrow: 's4_eyebrowr#' } },
    37: { head: pair('eye%', 's4_eye#_%') },
    38: {
      head: {
        ...pair('eyecolou%', 's4_eyecolou#_%'),
        ...{ eyelid: 's4_eyelid#_l', eyelidl: 's4_eyelid#_r' },
        ...{ closedL: 's4_closed#_l', closedR: 's4_closed#_r' },
      },
    },
    39: { head: pair('eyex%', 's4_eyex#_%') },
    40: { head: { ...pair('eyelash%', 's4_eyelash#_%'), ...pair('eyelash%b', 's4_eyelashl#_%_b') } },
    41: { head: pair('blusher%', 's4_blusher#_%') },
    42: { head: { mouth: 's4_mouth#' } },
    43: {
      body: { hairb: 's4_hair#_b', hairb_1: 's4_hair#_b1', hairz: 's4_hair#_z' },
      head: { hair1: 's4_hair#_f' },
      also(her) {
        her.hatNode.opacity = 0;
      },
    },
    // The outfit
    53: {
      body: { suit1: 's4_suit#_z1', ...pair('suit%1_1', 's4_suit#_%1'), ...pair('suit%1_2', 's4_suit#_%2') },
      // long sleeves have no arms under them
      also: ({ bodySK }, option) => wear(bodySK, hands(option === 1)),
      reaction: 'happy',
    },
    54: {
      body: {
        ...{ skirt1_0_1: 's4_skirt#_z1', skirt1_0_2: 's4_skirt#_z2' },
        ...pair('skirt%1_1', 's4_skirt#_%1'),
      },
      reaction: 'happy',
    },
    55: {
      body: pair('shoes%_1', 's4_shoes#_%'),
      reaction: 't_3shoes',
    },
    56: {
      body: { bag_1: 's4_bag#', bag_1_1: 's4_bag#_1' },
      reaction: 'happy',
      tooWide: ['5_huan', '6end_happy'],
    },
    57: { head: pair('earring%', 'earring%_#'), reaction: 'happy' },
    58: { body: { necklace: 'necklace_#' }, reaction: 'happy' },
  },
};
