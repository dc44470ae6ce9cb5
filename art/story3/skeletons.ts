/** Her bones and slots. Plain data: the running game loads it, so nothing here draws. */

import type { SkeletonData } from '../../src/engine/skeletonData';
import { HEAD_SCALE } from '../chapter/careLayout';
import { people } from '../person/people';
import { bodyBones, headBones, slots } from '../person/skeletons';
import { glances, movements } from './movements';

/** Where her pimples lie: 小红, 阿圆, 老四 and the newcomer, in the order of the nodes that show them. */
export const BLEMISHES: readonly (readonly [x: number, y: number])[] = [
  [23.8, 219],
  [41.7, 198],
  [-29.2, 208.5],
  [-41.7, 196],
];

/** The resting pictures are her look before the makeover. Forearms and hands lie over clothes and hair: they fold before
 *  the chest. What she holds lies between them. */
export const story3Body: SkeletonData = {
  name: 'story3Body',
  bones: [
    ...bodyBones(people.anan),
    { name: 'hairBackOver', parent: 'head', x: 0, y: 90 },
    { name: 'hairMiddleOver', parent: 'head', x: 0, y: 110 },
  ],
  animations: movements,
  slots: slots(`
    ground ground s3_ground
    hairb hairBack s3_hairq_b
    hairb_2 hairBackOver
    hairb_1 hairBackOver
    skirt1_0_2 hem
    legl2_1 shinL s3_legl2_2
    legr4_1 shinR s3_legr4_2
    thighL thighL s3_thigh_l
    thighR thighR s3_thigh_r
    trunk hips s3_trunk
    shoesl_1 footL s3_shoesq_l
    shoesr_1 footR s3_shoesq_r
    skirt1l_2 shinL s3_skirtq_l2
    skirtr1_2 shinR s3_skirtq_r2
    skirtl1_1 thighL s3_skirtq_l1
    skirtr1_1 thighR s3_skirtq_r1
    skirt1_0_1 skirt s3_skirtq_z1
    handl1 armL s3_hand_l1
    handr1 armR s3_hand_r1
    chest chest s3_chest
    suitl1_1 armL s3_suitq_l1
    suitr1_1 armR s3_suitq_r1
    suit1 chest s3_suitq_z1
    z_suitl1_1_1 armL
    z_suitr1_1_1 armR
    suit1_1 chest s3_suitq_z2
    necklace chest
    xifab chest
    hairz hairMiddle
    hairz_2 hairMiddleOver
    hairz_1 hairMiddleOver
    bag_1 bag
    blower bag s3_blower
    handl2 forearmL s3_hand_l2
    handr2 forearmR s3_hand_r2
    handl3_1 forearmR s3_handl3_1
    suitl1_2 forearmL s3_suitq_l2
    suitr1_2 forearmR s3_suitq_r2
  `),
};

export const story3Head: SkeletonData = {
  name: 'story3Head',
  bones: headBones(people.anan),
  animations: glances,
  slots: slots(`
    head head s3_head
    facez head s3_facez
    blusherl head
    blusherr head
    beyel head
    beyer head
    fail head s3_fail
    face_z head s3_face_z
    eyecoloul head
    eyecolour head
    eyel head s3_eyeq_l
    eyer head s3_eyeq_r
    eyelashlb head s3_eyelashq_l_b1
    eyelashrb head s3_eyelashq_r_b1
    closedL lidL s3_closed_l
    closedR lidR s3_closed_r
    eyelid shadowL s3_eyelidq_r
    eyelidl shadowR s3_eyelidq_l
    eyexl lashesL s3_eyexq_1_l
    eyexr lashesR s3_eyexq_1_r
    eyelashl lashesL s3_eyelashq_l
    eyelashr lashesR s3_eyelashq_r
    mouth mouth s3_mouthq
    necklace head
    eyebrow brows s3_eyebrowq
    hair1_y head
    hair1 head s3_hairq_f1
    hair1_0 head
    hair1_1 head
    hairacc head
    earringl earringL
    earringr earringR
  `).map((slot) => (slot.name.startsWith('closed') ? { ...slot, opacity: 0 } : slot)),
};

/** Where the close-up puts the head, so that the chapter's tools find it. */
export const HEAD = { scale: HEAD_SCALE, x: 7, top: 423 };
