import { whenSeen } from '../person/feet';
/** The model's bones, slots and movements. Plain data for the running game. */

import type { AnimationData, SkeletonData } from '../../src/engine/skeletonData';
import { HEAD_SCALE } from '../chapter/careLayout';
import { headAnimations, movementsOf } from '../person/movements';
import { people } from '../person/people';
import { bodyBones, headBones, slots } from '../person/skeletons';
import { modelMovements } from './movements';

const who = people.ruohan;

/** Her deep-set lids keep their fold and its colour in place when the eye shuts under them. */
function deepSet({ bones: { shadowL, shadowR, ...bones }, ...rest }: AnimationData): AnimationData {
  return { ...rest, bones };
}

const movements = whenSeen(() => movementsOf(who, modelMovements));

/** The resting pictures are her look before the makeover. */
export const story6Body: SkeletonData = {
  name: 'story6Body',
  bones: bodyBones(who),
  get animations() {
    return movements();
  },
  slots: slots(`
    ground ground s6_ground
    hairb hairBack
    skirtb1_2 skirt
    legl2_1 shinL s6_legl2_2
    legr4_1 shinR s6_legr4_2
    thighL thighL s6_thigh_l
    thighR thighR s6_thigh_r
    trunk hips s6_trunk
    shoesl_1 footL s6_shoesq_l
    shoesr_1 footR s6_shoesq_r
    skirt1_0_2 hem s6_skirtq_z2
    skirt1_0_1 skirt s6_skirtq_z1
    handl2 forearmL s6_hand_l2
    handl3_1 forearmL s6_handl3_1
    handl1 armL s6_hand_l1
    handr2 forearmR s6_hand_r2
    handr1 armR s6_hand_r1
    chest chest s6_chest
    suitl1_2 forearmL s6_suitq_l2
    suitl1_1 armL s6_suitq_l1
    suitr1_2 forearmR s6_suitq_r2
    suitr1_1 armR s6_suitq_r1
    suit1 chest s6_suitq_z1
    suit1_1 chest s6_suitq_z2
    xifab chest
    necklace chest
    hairz hairMiddle
  `),
};

export const story6Head: SkeletonData = {
  name: 'story6Head',
  bones: headBones(who),
  animations: Object.fromEntries(Object.entries(headAnimations).map(([name, data]) => [name, deepSet(data)])),
  slots: slots(`
    face head s6_face
    queban head s6_queban
    blusherl head
    blusherr head
    beyel head s6_beyel
    beyer head s6_beyer
    zhuang head s6_zhuang
    eyecoloul head
    eyecolour head
    eyel head s6_eyeq_l
    eyer head s6_eyeq_r
    eyelashlb head s6_eyelashq_1_l_b
    eyelashrb head s6_eyelashq_1_r_b
    closedL lidL s6_closed_l
    closedR lidR s6_closed_r
    eyemaskrl shadowL s6_eyemaskrl
    eyemaskr shadowR s6_eyemaskr
    eyexl lashesL s6_eyexq_l
    eyexr lashesR s6_eyexq_r
    eyelashl lashesL s6_eyelashq_1_l
    eyelashr lashesR s6_eyelashq_1_r
    mouth mouth s6_mouthq
    face_z head s6_face_z
    eyebrow brows s6_eyebrowq
    hair1 head s6_hairq_f
    hairacc head s6_hairacc_1
    earringl earringL
    earringr earringR
  `).map((slot) => (slot.name.startsWith('closed') ? { ...slot, opacity: 0 } : slot)),
};

/** Where the close-up puts the head, so that the chapter's tools find it. */
export const HEAD = { scale: HEAD_SCALE, x: 25, top: 398 };
