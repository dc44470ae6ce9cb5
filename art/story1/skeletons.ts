/** Her bones, slots and blemishes. Plain data: the running game loads it, so nothing here draws. */
import type { SkeletonData } from '../../src/engine/skeletonData';
import { whenSeen } from '../person/feet';
import { bodyAnimations, headAnimations } from '../person/movements';
import { bodyBones, headBones, slots } from '../person/skeletons';

// The last two are the opening's: she waves, then walks away.
const movements = whenSeen(() => ({
  ...bodyAnimations,
  story1hi: bodyAnimations.t_2hello,
  walk1: bodyAnimations.t_1walk,
}));

/** The resting pictures are her look before the makeover. */
export const story1Body: SkeletonData = {
  name: 'story1Body',
  bones: bodyBones(),
  get animations() {
    return movements();
  },
  slots: slots(`
    ground ground s1_ground
    hairb hairBack s1_hairq_b
    shinL shinL s1_shin_l
    shinR shinR s1_shin_r
    thighL thighL s1_thigh_l
    thighR thighR s1_thigh_r
    trunk hips s1_trunk
    shoesl_1 footL s1_shoesq_l
    shoesr_1 footR s1_shoesq_r
    skirt1_0_2 hem
    skirtl1_2 shinL s1_skirtq_l2
    skirtr1_2 shinR s1_skirtq_r2
    skirtl1_1 thighL s1_skirtq_l1
    skirtr1_1 thighR s1_skirtq_r1
    skirt1_0_1 skirt s1_skirtq_z1
    bagq bag s1_bagq
    bag_1 bag
    bag_1_1 charm
    handl2 forearmL s1_hand_l2
    handl1 armL s1_hand_l1
    handr2 forearmR s1_hand_r2
    handr1 armR s1_hand_r1
    chest chest s1_chest
    suitl1_2 forearmL s1_suitq_l2
    suitl1_1 armL s1_suitq_l1
    suitr1_2 forearmR s1_suitq_r2
    suitr1_1 armR s1_suitq_r1
    suit1 chest s1_suitq_z1
    suit1_1 chest s1_suitq_z2
    necklace chest
    hairz hairMiddle
  `),
};

export const story1Head: SkeletonData = {
  name: 'story1Head',
  bones: headBones(),
  animations: headAnimations,
  slots: slots(`
    head head s1_head
    queban head s1_queban
    blusherl head
    blusherr head
    face_z head s1_face_z
    beyel head s1_beyel
    beyer head s1_beyer
    heit head s1_heit
    eyecoloul head
    eyecolour head
    eyel head s1_eyeq_l
    eyer head s1_eyeq_r
    eyelashlb head s1_eyelashlq_l_b
    eyelashrb head s1_eyelashlq_r_b
    closedL lidL s1_closed_l
    closedR lidR s1_closed_r
    eyelid shadowL
    eyelidl shadowR
    eyexl lashesL s1_eyexq_l
    eyexr lashesR s1_eyexq_r
    eyelashl lashesL
    eyelashr lashesR
    beyeb head s1_beyeb_l
    beyebl head s1_beyeb_r
    mouth mouth s1_mouth_q
    eyebrow_za brows s1_eyebrowq
    eyebrow brows s1_eyebrowq
    temples head
    hairf2_1 head
    hairf1 head s1_hairq_f1
    hairacc head s1_hairaccq
    glasses head s1_glassesq
    earringl earringL
    earringr earringR
  `).map((slot) => (slot.name.startsWith('closed') ? { ...slot, opacity: 0 } : slot)),
};

/** Where her blemishes lie; the last two hide under the fringe. */
export const BLEMISHES = [
  [8, 222],
  [29, 197],
  [-42, 212],
  [-55, 204],
  [-22, 112],
  [-1, 104],
] as const;
