import { whenSeen } from '../person/feet';
/** The bones and slots of the doctor. Plain data: the running game loads it. */

import type { SkeletonData } from '../../src/engine/skeletonData';
import { HEAD_SCALE } from '../chapter/careLayout';
import { doze, headAnimations } from '../person/movements';
import { people } from '../person/people';
import { broadBones, headBones, slots } from '../person/skeletons';
import { dozing, manAnimations, sleepyGreeting } from './movements';

const who = people.jingming;
/** Closed lids are seen only while he blinks. */
const PASSING = ['closedL', 'closedR'];
const resting = (text: string) =>
  slots(text).map((slot) => (PASSING.includes(slot.name) ? { ...slot, opacity: 0 } : slot));

const movements = whenSeen(() => {
  const animations = manAnimations();
  return {
    ...animations,
    // the opening's, and the end of his introduction
    story5hi: sleepyGreeting,
    story5Doze: dozing,
    story5Walk: animations.weary_1_walk,
    pose: animations.weary_4_pose,
  };
});

/** The resting pictures are his look before the makeover. */
export const story5Body: SkeletonData = {
  name: 'story5Body',
  bones: broadBones(who),
  get animations() {
    return movements();
  },
  // His hands hang free of the trousers; in his pockets they lie behind the cloth.
  slots: resting(`
    ground ground s5_ground
    hair_b hairBack s5_hairq_b
    shinL shinL s5_shin_l
    shinR shinR s5_shin_r
    thighL thighL s5_thigh_l
    thighR thighR s5_thigh_r
    trunk hips s5_trunk
    handl2 forearmL s5_hand_l2
    handl1 armL s5_hand_l1
    handr2 forearmR s5_hand_r2
    handr1 armR s5_hand_r1
    suitr1_2 forearmR
    coatl forearmL s5_coatl
    coatr forearmR s5_coatr
    shoesl footL s5_shoesq_l
    shoesr footR s5_shoesq_r
    underl1_2 shinL s5_skirtq_l2
    underr1_2 shinR s5_skirtq_r2
    underl1_1 thighL s5_skirtq_l1
    underr1_1 thighR s5_skirtq_r1
    under1_0 hips s5_skirtq_z1
    suitb chest
    chest chest s5_chest
    suitl1_1 armL s5_suitq_l1
    suitr1_1 armR s5_suitq_r1
    suit1 chest s5_suitq_z1
    coat chest s5_coat
    suit1_1 chest
  `),
};

export const story5Head: SkeletonData = {
  name: 'story5Head',
  bones: headBones(who),
  // While his body nods off and yawns, so do his eyes.
  animations: {
    ...headAnimations,
    weary_5_huxi: doze(6.4, 1.6, 4),
    weary_3_huanz: doze(3.6, 0.7, 2.7),
    weary_2_hello: doze(3.4, 1.6, 2.4),
  },
  slots: resting(`
    head head s5_head
    face head s5_face
    queban head s5_queban
    haed head
    beyel head s5_beyel
    beyer head s5_beyer
    eyemaskrl head s5_eyemaskrl
    eyemaskr head s5_eyemaskr
    eyel head s5_eyel
    eyer head s5_eyer
    closedL lidL s5_closed_l
    closedR lidR s5_closed_r
    eyelid shadowL
    eyelidl shadowR
    eyexl lashesL s5_eyexl
    eyexr lashesR s5_eyexr
    beyeb head s5_beyeb
    beyebl head s5_beyebl
    huzi head s5_huzi
    mouth mouth s5_mouth0
    eyebrow_0 brows s5_eyebrowq
    hair1 head s5_hairq_f
    xifa head
    glasses1 head s5_glassesq
  `),
};

/** Where the close-up puts the head, so that the chapter's tools find it. */
export const HEAD = { scale: HEAD_SCALE, x: 7, top: 455 };
