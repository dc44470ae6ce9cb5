import type { Look, PersonDef } from '../chapter/ChapterDress';
import { none, pair, showBlemishes } from '../chapter/looks';

const trousers = (name: string): Look => ({
  under1_0: `s5_skirt${name}_z1`,
  ...pair('under%1_1', `s5_skirt${name}_%1`),
  ...pair('under%1_2', `s5_skirt${name}_%2`),
});

/** The doctor of chapter 5: how he looks before the makeover, and what each task changes. */
export const person: PersonDef = {
  chapter: 5,
  idle: '5_huxi',
  happy: ['3_huanz', '2_hello', '4_pose'],
  before: {
    body: {
      suit1: 's5_suitq_z1',
      ...pair('suit%1_1', 's5_suitq_%1'),
      ...none('suitr1_2', 'suit1_1', 'suitb'),
      coat: 's5_coat',
      ...pair('coat%', 's5_coat%'),
      ...trousers('q'),
      ...pair('shoes%', 's5_shoesq_%'),
      hair_b: 's5_hairq_b',
    },
    head: {
      eyebrow_0: 's5_eyebrowq',
      hair1: 's5_hairq_f',
      ...none('xifa', 'eyelid', 'eyelidl', 'haed'),
      glasses1: 's5_glassesq',
      ...pair('eyex%', 's5_eyex%'),
      ...pair('eye%', 's5_eye%'),
      ...pair('beye%', 's5_beye%'),
      mouth: 's5_mouth0',
      beyeb: 's5_beyeb',
      beyebl: 's5_beyebl',
      huzi: 's5_huzi',
      eyemaskr: 's5_eyemaskr',
      eyemaskrl: 's5_eyemaskrl',
      face: 's5_face',
      queban: 's5_queban',
    },
    also({ cleanNode }) {
      cleanNode.active = true;
      showBlemishes(cleanNode, 'step1');
    },
  },
  changes: {
    // The old things
    2: { body: { suit1: 's5_suitm_z1', ...none('suitl1_1', 'suitr1_1', 'coat', 'coatl', 'coatr') } },
    3: {
      body: {
        under1_0: 's5_skirtm_z1',
        ...pair('under%1_1', 's5_skirtm_%1'),
        ...none('underl1_2', 'underr1_2'),
      },
    },
    4: { body: pair('shoes%', 's5_shoesm_%') },
    13: { head: none('glasses1') },
    // Hair and skin care
    14: { body: none('hair_b'), head: { hair1: 's5_hairj_f' } },
    15: {
      head: { hair1: 's5_hairx_f' },
      also(him) {
        him.cleanNode.find('2')!.opacity = 0;
        him.waterhair.opacity = 255;
      },
    },
    16: {
      also(him) {
        him.waterhair.opacity = 0;
      },
    },
    29: {
      head: {
        ...none('beyeb', 'beyebl'),
        eyelid: 's5_eyelid',
        eyelidl: 's5_eyelidl',
        eyemaskr: 's5_eyemaskr_1',
        eyemaskrl: 's5_eyemaskrl_1',
      },
    },
    30: { head: { huzi: 's5_clippings' } },
    31: { head: none('huzi') },
    32: { also: ({ cleanNode }) => showBlemishes(cleanNode, 'step3') },
    33: {
      head: { mouth: 's5_mouth1', face: 's5_face_1' },
      also(him) {
        him.cleanNode.active = false;
      },
    },
    34: { head: none('queban') },
    35: { head: none('beyel', 'beyer') },
    44: { head: { eyebrow_0: 's5_eyebrowq_1' } },
    45: {
      head: { hair1: 's5_hair#_f' },
      also(him) {
        him.hatNode.opacity = 0;
      },
    },
    // The outfit
    56: {
      body: {
        suit1: 's5_suit#_z1',
        ...pair('suit%1_1', 's5_suit#_%1'),
        suitr1_2: 's5_suit#_r2',
        suit1_1: 's5_suit#_z2',
        suitb: 's5_suit#_b',
      },
      reaction: 'happy',
    },
    57: { body: trousers('#'), reaction: 'happy' },
    58: { body: pair('shoes%', 's5_shoes#_%'), reaction: 'happy' },
    // He is done, and so is hiding his smile.
    59: { head: { glasses1: 's5_glasses#', mouth: 's5_mouth2' }, reaction: 'happy' },
  },
};
