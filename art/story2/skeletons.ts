/** Her bones, slots and movements. Plain data: the running game loads it, so nothing here draws. */

import type { SkeletonData } from '../../src/engine/skeletonData';
import { HEAD_SCALE } from '../chapter/careLayout';
import { headAnimations } from '../person/movements';
import { people } from '../person/people';
import { bodyBones, headBones, slots } from '../person/skeletons';
import { movements } from './movements';

/** On the body, l and r are her own left and right: her left hand holds the bag. On the face they are the viewer's. */
export const story2Body: SkeletonData = {
  name: 'story2Body',
  bones: bodyBones(people.wanqing),
  animations: movements,
  slots: slots(`
    ground ground s2_ground
    hairb hairBack
    skirtb1 skirt
    legl2 shinR legl2
    legr4 shinL legr4
    legl2_1 footR s2_legl2_1
    legr4_1 footL s2_legr4_1
    legl1 thighR legl1
    legr3 thighL legr3
    trunk hips s2_trunk
    shoesl_1 footR s2_shoesq_l
    shoesr_1 footL s2_shoesq_r
    skirt1_0_2 hem
    skirt1_0_1 skirt s2_skirtq_z1
    zw bag s2_zw
    bag_1 bag
    handl2 forearmR s2_handl2
    handl3_1 forearmR s2_handl3_9
    handl1 armR s2_handl1
    handr2 forearmL s2_handr2
    handr1 armL s2_handr1
    chest chest s2_chest
    suitl1_2 forearmR
    suitl1_1 armR
    suitr1_2 forearmL
    suitr1_1 armL
    suit1 chest s2_suitq_z
    coatl_1 armR s2_coatl
    coatr_1 armL s2_coatr
    coat chest s2_coat
    necklace chest
    xifab chest
    waved forearmL s2_proof_1
    read chest s2_proof_2
    hairz hairMiddle s2_hairq_z
  `).map((slot) => (['waved', 'read'].includes(slot.name) ? { ...slot, opacity: 0 } : slot)),
};

export const story2Head: SkeletonData = {
  name: 'story2Head',
  bones: headBones(people.wanqing),
  animations: headAnimations,
  slots: slots(`
    head head s2_head
    queban head s2_queban
    facez head s2_facez
    blusherl head
    blusherr head
    face_z head s2_face_z
    beyel head s2_beyel
    beyer head s2_beyer
    faceb head s2_faceb
    eyecoloul head
    eyecolour head
    eyel head s2_eyeq_l
    eyer head s2_eyeq_r
    eyelashlb head s2_eyelashlq_l_b
    eyelashrb head s2_eyelashlq_r_b
    closedL lidL s2_closed_l
    closedR lidR s2_closed_r
    eyelid shadowL s2_eyelid_l
    eyelidl shadowR s2_eyelid_r
    eyexl lashesL s2_eyexq_l
    eyexr lashesR s2_eyexq_r
    eyelashl lashesL
    eyelashr lashesR
    beyeb head s2_beyeb
    beyebl head s2_beyebl
    mouth mouth s2_mouthq
    eyebrow brows s2_eyebrowq
    hairf1 head s2_hairq_f
    hairf1_y head
    hairf1_1 head
    hat1 head hat
    earringl earringL
    earringr earringR
    necklace head
  `).map((slot) => (slot.name.startsWith('closed') ? { ...slot, opacity: 0 } : slot)),
};

/** Where pimples sit; the sheet mask takes them along. */
export const BLEMISHES = [
  [30, 104],
  [-48, 212],
  [15, 230],
] as const;

/** Where the close-up puts the head, so that the chapter's tools find it. */
export const HEAD = { scale: HEAD_SCALE, x: 20, top: 378 };
