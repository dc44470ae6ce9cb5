import type { Look } from './pose';

/** The pictures of chapter 1's choice tasks by option, to try out looks: one number for all, or a number for each part. */
function look(
  all: number,
  own: Partial<Record<'face' | 'hair' | 'top' | 'skirt' | 'shoes' | 'extras', number>> = {},
): Look {
  const k = { face: all, hair: all, top: all, skirt: all, shoes: all, extras: all, ...own };
  return {
    ...bare,
    hairf1: `s1_hair${k.hair}_f`,
    hairb: `s1_hair${k.hair}_b`,
    hairz: `s1_hair${k.hair}_z`,
    ...twoSides('eyel', 'eyer', `s1_eye${k.face}`),
    ...twoSides('eyecoloul', 'eyecolour', `s1_eyecolou${k.face}`),
    ...twoSides('eyelid', 'eyelidl', `s1_eyelid${k.face}`),
    ...twoSides('closedL', 'closedR', `s1_closed${k.face}`),
    ...twoSides('eyexl', 'eyexr', `s1_eyex${k.face}`),
    ...twoSides('eyelashl', 'eyelashr', `s1_eyelash${k.face}`),
    ...twoSides('eyelashlb', 'eyelashrb', `s1_eyelashl${k.face}`, '_b'),
    ...twoSides('blusherl', 'blusherr', `s1_blusher${k.face}`),
    eyebrow: `s1_eyebrow${k.face}`,
    mouth: `s1_mouth${k.face}`,
    suit1: `s1_suit${k.top}_z1`,
    ...twoSides('suitl1_1', 'suitr1_1', `s1_suit${k.top}`, '1'),
    skirt1_0_1: `s1_skirt${k.skirt}_z1`,
    skirt1_0_2: `s1_skirt${k.skirt}_z2`,
    ...twoSides('skirtl1_1', 'skirtr1_1', `s1_skirt${k.skirt}`, '1'),
    ...twoSides('skirtl1_2', 'skirtr1_2', `s1_skirt${k.skirt}`, '2'),
    ...twoSides('shoesl_1', 'shoesr_1', `s1_shoes${k.shoes}`),
    bag_1: `s1_bag${k.extras}`,
    bag_1_1: `s1_bag${k.extras}_1`,
    hairacc: `s1_hairacc${k.extras}`,
    earringl: `earringl_${k.extras * 4 - 3}`,
    earringr: `earringr_${k.extras * 4 - 3}`,
    necklace: `necklace_${k.extras * 3 - 2}`,
  };
}
const twoSides = (left: string, right: string, picture: string, tail = ''): Look => ({
  [left]: `${picture}_l${tail}`,
  [right]: `${picture}_r${tail}`,
});
const none = (slots: string): Look => Object.fromEntries(slots.split(' ').map((slot) => [slot, '']));

/** Everything old taken off, the skin cared for, the hair washed. */
const bare: Look = {
  ...none('bagq suit1_1 suitl1_1 suitl1_2 suitr1_1 suitr1_2 skirtl1_1 skirtl1_2 skirtr1_1 skirtr1_2'),
  ...none('hairacc glasses beyeb beyebl face_z heit queban beyel beyer eyebrow_za'),
  suit1: 's1_suitm_z1',
  skirt1_0_1: 's1_skirtm_z1',
  ...twoSides('shoesl_1', 'shoesr_1', 's1_shoesm'),
  ...twoSides('eyelid', 'eyelidl', 's1_eyelidq'),
  eyebrow: 's1_eyebrowq_1',
  hairf1: 's1_hairx_f1',
  hairf2_1: '',
  hairb: 's1_hairx_b',
};

export const story1Looks: Record<string, Look> = {
  before: {},
  bare: { ...bare, hairf2_1: 's1_hairx_f2' },
  style1: look(1),
  style2: look(2),
  style3: look(3),
  mix1: { ...look(2, { face: 3, hair: 1, skirt: 1, shoes: 2, extras: 3 }), glasses: 's1_glasses1' },
  mix2: { ...look(3, { face: 1, hair: 2, top: 3, skirt: 2, extras: 1 }), glasses: 's1_glasses2' },
  mix3: { ...look(1, { face: 2, hair: 3, skirt: 3, shoes: 1, extras: 2 }), glasses: 's1_glasses3' },
};
