/** The florist's bones, slots and movements. Plain data: the running game loads it, so nothing here draws. */

import type { BoneData, SkeletonData } from '../../src/engine/skeletonData';
import { HEAD_SCALE } from '../chapter/careLayout';
import { people } from '../person/people';
import { broadBones, headBones, slots } from '../person/skeletons';
import { bodyMovements, headMovements } from './movements';

const who = people.nanzhi;

const bones: BoneData[] = [
  ...broadBones(who),
  // the close-up has a node for each layer of hair, and each node follows a bone of its own
  { name: 'hairSecond', parent: 'hairMiddle', x: 0, y: 110 },
];

/** The resting pictures are her look before the makeover. On the body `l` is her own left, where she holds things; on
 *  the head it is the viewer's. */
export const story7Body: SkeletonData = {
  name: 'story7Body',
  bones,
  animations: bodyMovements,
  slots: slots(`
    ground ground s7_ground
    s7_hair_b hairBack s7_hairq_b
    s7_legl2_1 shinR s7_legl2_1
    s7_legr2_1 shinL s7_legr2_1
    thighl thighR s7_thigh_l
    thighr thighL s7_thigh_r
    trunk hips s7_trunk
    s7_shoesm_l footR s7_shoesq_l
    s7_shoesm_r footL s7_shoesq_r
    s7_skirt_z2 hem s7_skirtq_z2
    s7_skirt_z1 skirt s7_skirtq_z1
    s7_wqq_1 skirt s7_wqq_1
    forearmr forearmL s7_forearm_r
    armr armL s7_arm_r
    s7_handr3_1 forearmL s7_handr3_1
    forearml forearmR s7_forearm_l
    arml armR s7_arm_l
    s7_handh bag
    s7_hu bag s7_hu
    s7_handl3_1 forearmR s7_handl3_9
    s7_handh2 bag
    chest chest s7_chest
    s7_suit_r2 forearmL s7_suitq_r2
    s7_suit_r1 armL s7_suitq_r1
    s7_suit_l2 forearmR s7_suitq_l2
    s7_suit_l1 armR s7_suitq_l1
    s7_suitq_z1 chest s7_suitq_z1
    s7_wqq_2 chest s7_wqq_2
    s7_necklace chest
    s7_hair_z1 hairMiddle s7_hairq_z1
    s7_hair2_z2 hairSecond
  `),
};

export const story7Head: SkeletonData = {
  name: 'story7Head',
  bones: headBones(who),
  animations: headMovements,
  slots: slots(`
    s7_face1 head s7_face1
    s7_pouchesl head s7_pouchesl
    s7_pouchesr head s7_pouchesr
    s7_beyel head s7_beyel
    s7_beyer head s7_beyer
    s7_zw1 head s7_zw1
    s7_zw2 head s7_zw2
    s7_zw3 head s7_zw3
    s7_blusher1_l head
    s7_blusher1_r head
    s7_z1 head s7_z1
    s7_z2 head s7_z2
    s7_z3 head s7_z3
    face_z head face_z
    s7_eyecolou1_l shadowL
    s7_eyecolou1_r shadowR
    s7_eye_l head s7_eyeq_l
    s7_eye_r head s7_eyeq_r
    s7_eyemaskl lidL s7_eyemaskl
    s7_eyemaskr lidR s7_eyemaskr
    s7_eyex_l lashesL s7_eyexq_l
    s7_eyex_r lashesR s7_eyexq_r
    s7_eyelashlq_l_b head s7_eyelashlq_l_b
    s7_eyelashlq_r_b head s7_eyelashlq_r_b
    s7_eyelash1_l lashesL
    s7_eyelash1_r lashesR
    s7_mouth mouth s7_mouthq_0
    s7_eyebrow brows s7_eyebrowq
    s7_hairq_f1 head s7_hairq_f1_1
    s7_hair1_fy head
    s7_hairq_f2 head
    s7_hairacc head s7_hairaccq
    s7_earringl earringL
    s7_earringr earringR
  `).map((slot) => (slot.name.startsWith('s7_eyemask') ? { ...slot, opacity: 0 } : slot)),
};

/** Where needle and swab find her pimples. The grown fringe hides the last one. */
export const BLEMISHES = [
  [26, 172],
  [-31, 196],
  [-18, 120],
  [-11, 97],
] as const;

/** Where the close-up puts the head, so that the chapter's tools find it. */
export const HEAD = { scale: HEAD_SCALE, x: 22, top: 398 };
