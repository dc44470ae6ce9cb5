/** The bones, slots and movements of a person. Plain data: the running game loads it, so nothing here draws.
 *
 *  Head and body are drawn on one canvas. The head skeleton therefore hangs with its 0,0 on the 0,0 of the body's
 *  drawing and follows the body's bone "head" (its turning point is NECK, 262 below 0,0): give its node the same move
 *  as a sprite on that bone has, and the two stay joined in every pose. */
import type { BoneData, SkeletonData, SlotData } from '../../src/engine/skeletonData';
import { ankle, EYE, elbow, grip, heroine, hip, knee, lobe, NECK, shoulder } from './measures';
import { bodyAnimations, headAnimations } from './movements';

type Place = readonly [x: number, y: number, ...rest: unknown[]];
const bone = (name: string, [x, y]: Place, parent?: string): BoneData => ({ name, parent, x, y });

/** The bones of a body, named as all movements name them. */
export function bodyBones(who = heroine): BoneData[] {
  const { frame, width } = who;
  const on = (name: string, [x, y]: Place, parent: string) => bone(name, [x * width, y], parent);
  const [gripX, gripY] = grip(who);
  const middle = frame.waist[1];
  return [
    bone('root', [0, 1030]),
    bone('hips', [0, middle + 48], 'root'),
    on('thighL', hip(-1, who), 'hips'),
    on('thighR', hip(1, who), 'hips'),
    on('shinL', knee(-1, who), 'thighL'),
    on('shinR', knee(1, who), 'thighR'),
    on('footL', ankle(-1, who), 'shinL'),
    on('footR', ankle(1, who), 'shinR'),
    on('skirt', frame.waist, 'hips'),
    bone('hem', [0, middle + 68], 'skirt'),
    on('chest', frame.waist, 'hips'),
    on('armL', shoulder(-1, who), 'chest'),
    on('armR', shoulder(1, who), 'chest'),
    on('forearmL', elbow(-1, who), 'armL'),
    on('forearmR', elbow(1, who), 'armR'),
    on('bag', [gripX, gripY], 'forearmR'),
    on('charm', [gripX, gripY + 44], 'bag'),
    bone('head', NECK, 'chest'),
    bone('hairBack', [0, 90], 'head'),
    bone('hairMiddle', [0, 110], 'head'),
  ];
}

export function headBones({ eyes: { size, opening } } = heroine): BoneData[] {
  return [
    bone('head', NECK),
    bone('brows', [0, 115], 'head'),
    ...([-1, 1] as const).flatMap((side) => {
      const end = side < 0 ? 'L' : 'R';
      const x = side * (EYE.x + 1);
      const corners = EYE.y + 5 * size;
      return [
        bone(`lid${end}`, [x, EYE.y - 21 * size * opening], 'head'),
        // the lash line turns over on the line between the corners of the eye
        bone(`lashes${end}`, [x, corners], 'head'),
        bone(`shadow${end}`, [x, corners], 'head'),
        bone(`earring${end}`, lobe(side), 'head'),
      ];
    }),
  ];
}

/** "slot bone picture" a line; a slot without a picture starts empty. */
export const slots = (text: string): SlotData[] =>
  text
    .trim()
    .split('\n')
    .map((row) => {
      const [name, boneName, picture] = row.trim().split(/\s+/);
      return { name, bone: boneName, picture };
    });

// ---- the heroine of chapter 1 ----

/** The resting pictures are her look before the makeover. */
export const story1Body: SkeletonData = {
  name: 'story1Body',
  bones: bodyBones(),
  // The last two are the opening's: she waves, then walks away.
  animations: { ...bodyAnimations, story1hi: bodyAnimations.t_2hello, walk1: bodyAnimations.t_1walk },
  slots: slots(`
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
    bag_1_1 charm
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
    eyecoloul shadowL
    eyecolour shadowR
    eyel head s1_eyeq_l
    eyer head s1_eyeq_r
    closedL lidL s1_closed_l
    closedR lidR s1_closed_r
    eyelid shadowL
    eyelidl shadowR
    eyexl lashesL s1_eyexq_l
    eyexr lashesR s1_eyexq_r
    eyelashlb head s1_eyelashlq_l_b
    eyelashrb head s1_eyelashlq_r_b
    eyelashl lashesL
    eyelashr lashesR
    beyeb head s1_beyeb_l
    beyebl head s1_beyeb_r
    mouth head s1_mouth_q
    eyebrow_za brows s1_eyebrowq
    eyebrow brows s1_eyebrowq
    hairf2_1 head
    hairf1 head s1_hairq_f1
    hairacc head s1_hairaccq
    glasses head s1_glassesq
    earringl earringL
    earringr earringR
  `).map((slot) => (slot.name.startsWith('closed') ? { ...slot, opacity: 0 } : slot)),
};
