import { whenSeen } from '../person/feet';
/** Her bones, slots and places before the mirror. Plain data: the running game loads it, so nothing here draws. */

import type { BoneData, SkeletonData } from '../../src/engine/skeletonData';
import { HEAD_SCALE } from '../chapter/careLayout';
import { GRIP, GROUND } from '../person/measures';
import { headAnimations } from '../person/movements';
import { people } from '../person/people';
import { bodyBones, headBones, slots } from '../person/skeletons';
import { movementsOn } from './movements';

const who = people.zhixia;

const bones: BoneData[] = [
  // tail and ribbons hang from the crown
  ...bodyBones(who).map((bone) => (bone.name === 'hairBack' ? { ...bone, x: 30, y: 10 } : bone)),
  { name: 'hairOver', parent: 'head', x: 30, y: 10 },
  { name: 'case', parent: 'root', x: GRIP[0] + 34, y: GROUND - 10 },
];

const movements = whenSeen(() => movementsOn(bones));

/** The resting pictures are her look before the makeover. */
export const story4Body: SkeletonData = {
  name: 'story4Body',
  bones,
  get animations() {
    return movements();
  },
  slots: slots(`
    ground ground s4_ground
    hairb hairBack s4_hairq_b
    hairb_1 hairOver
    shinL shinL s4_shin_l
    shinR shinR s4_shin_r
    thighL thighL s4_thigh_l
    thighR thighR s4_thigh_r
    trunk hips s4_trunk
    legl2_1 shinL s4_legl2_2
    legr4_1 shinR s4_legr4_2
    socksl_2 footL s4_socksl_2
    socksr_2 footR s4_socksr_2
    socksl_1 shinL s4_socksl_1
    socksr_1 shinR s4_socksr_1
    shoesl_1 footL s4_shoesq_l
    shoesr_1 footR s4_shoesq_r
    skirt1_0_2 hem
    skirtl1_1 thighL
    skirtr1_1 thighR
    skirt1_0_1 skirt s4_skirtq_z1
    xl case s4_xl
    bag_1 bag
    bag_1_1 charm
    handl2 forearmL s4_hand_l2
    handl3_1 forearmL s4_handl3_2
    handl1 armL s4_hand_l1
    handr2 forearmR s4_hand_r2
    handr1 armR s4_hand_r1
    chest chest s4_chest
    suitl1_2 forearmL
    suitl1_1 armL s4_suitq_l1
    suitr1_2 forearmR
    suitr1_1 armR s4_suitq_r1
    suit1 chest s4_suitq_z1
    suit1_1 chest s4_suitq_z2
    necklace chest
    hairz hairMiddle s4_hairq_z
    xifab hairMiddle
  `),
};

export const story4Head: SkeletonData = {
  name: 'story4Head',
  bones: headBones(who),
  animations: headAnimations,
  slots: slots(`
    head head s4_head
    queban head s4_queban
    eyemaskr head s4_eyemaskr_2
    eyemaskrl head s4_eyemaskrl_2
    beyel head s4_beyel
    beyer head s4_beyer
    blusherl head
    blusherr head
    red head s4_red
    heit head s4_heit
    face_z head s4_face_z
    eyecoloul head
    eyecolour head
    eyel head s4_eyeq_l
    eyer head s4_eyeq_r
    eyelashlb head s4_eyelashlq_l_b
    eyelashrb head s4_eyelashlq_r_b
    closedL lidL s4_closed_l
    closedR lidR s4_closed_r
    eyelid shadowL
    eyelidl shadowR
    eyexl lashesL s4_eyexq_l
    eyexr lashesR s4_eyexq_r
    eyelashl lashesL
    eyelashr lashesR
    beyeb head s4_beyeb
    beyebl head s4_beyebl
    mouth mouth s4_mouthq
    huzi head s4_huzi
    eyebrow brows s4_eyebrowrq
    hair1 head s4_hairq_f
    xifa head
    necklace head
    earringl earringL
    earringr earringR
  `).map((slot) => (slot.name.startsWith('closed') ? { ...slot, opacity: 0 } : slot)),
};

/** Where the close-up puts the head, so that the chapter's tools find it. */
export const HEAD = { scale: HEAD_SCALE, x: 16, top: 385 };

/** The four pimples, in the order in which the scene counts them. */
export const BLEMISHES = [
  [26, 214],
  [-7, 163],
  [-38, 197],
  [-53, 189],
] as const;
