/** The bones, slots and movements of a person. Plain data: the running game loads it, so nothing here draws.
 *
 *  Head and body are drawn on one canvas. The head skeleton therefore hangs with its 0,0 on the 0,0 of the body's
 *  drawing and follows the body's bone "head" (its turning point is NECK, 262 below 0,0): give its node the same move
 *  as a sprite on that bone has, and the two stay joined in every pose. */
import type { BoneData, SkeletonData, SlotData } from '../../src/engine/skeletonData';
import { ankle, EYE, elbow, GRIP, hip, knee, lobe, NECK, shoulder, WAIST } from './measures';
import { type Follower, gesture, loop, type Pose } from './motion';

type Place = readonly [x: number, y: number, ...rest: unknown[]];
const bone = (name: string, [x, y]: Place, parent?: string): BoneData => ({ name, parent, x, y });

const bodyBones: BoneData[] = [
  bone('root', [0, 1030]),
  bone('hips', [0, 480], 'root'),
  bone('thighL', hip(-1), 'hips'),
  bone('thighR', hip(1), 'hips'),
  bone('shinL', knee(-1), 'thighL'),
  bone('shinR', knee(1), 'thighR'),
  bone('footL', ankle(-1), 'shinL'),
  bone('footR', ankle(1), 'shinR'),
  bone('skirt', WAIST, 'hips'),
  bone('hem', [0, 500], 'skirt'),
  bone('chest', WAIST, 'hips'),
  bone('armL', shoulder(-1), 'chest'),
  bone('armR', shoulder(1), 'chest'),
  bone('forearmL', elbow(-1), 'armL'),
  bone('forearmR', elbow(1), 'armR'),
  bone('bag', GRIP, 'forearmR'),
  bone('charm', [GRIP[0], GRIP[1] + 44], 'bag'),
  bone('head', NECK, 'chest'),
  bone('hairBack', [0, 90], 'head'),
  bone('hairMiddle', [0, 110], 'head'),
];

const headBones: BoneData[] = [
  bone('head', NECK),
  bone('brows', [0, 115], 'head'),
  ...([-1, 1] as const).flatMap((side) => {
    const end = side < 0 ? 'L' : 'R';
    const x = side * (EYE.x + 1);
    return [
      bone(`lid${end}`, [x, EYE.y - 21], 'head'),
      // the lash line turns over on the line between the corners of the eye
      bone(`lashes${end}`, [x, EYE.y + 5], 'head'),
      bone(`shadow${end}`, [x, EYE.y + 5], 'head'),
      bone(`earring${end}`, lobe(side), 'head'),
    ];
  }),
];

/** "slot bone picture" a line; a slot without a picture starts empty. */
const slots = (text: string): SlotData[] =>
  text
    .trim()
    .split('\n')
    .map((row) => {
      const [name, boneName, picture] = row.trim().split(/\s+/);
      return { name, bone: boneName, picture };
    });

// ---- movements of the body ----

/** At ease: the weight on one leg, the shoulders against the hips, the head a little aside. */
const STAND: Pose = {
  'hips.x': -5,
  'thighL.angle': 0.65,
  'thighR.angle': 0.65,
  'chest.angle': -1.2,
  'armL.angle': -1.5,
  'armR.angle': 2,
  'forearmR.angle': 3,
  'bag.angle': -3.8,
  'head.angle': 3,
  'hairMiddle.angle': -1,
};

/** Hair and skirt come after the body. */
const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.09 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.7, late: 0.12 },
  { bone: 'skirt', after: 'hips.x', share: -0.1, late: 0.08 },
  { bone: 'hem', after: 'hips.x', share: -0.2, late: 0.16 },
];

const bodyAnimations: SkeletonData['animations'] = {
  None: loop(1, STAND, {}),
  /** At ease: breathing, the weight goes from one leg to the other. */
  t_4huanz: loop(4.4, STAND, {
    'hips.x': [5],
    'hips.y': [-1.2, 0, 2],
    'thighL.angle': [-0.65],
    'thighR.angle': [-0.65],
    'chest.angle': [1.1, 0.04],
    'chest.scaleY': [0.006, 0.1, 2],
    'armL.angle': [1.6, 0.12],
    'armR.angle': [1.4, 0.12],
    'forearmL.angle': [2, 0.18],
    'forearmR.angle': [1.8, 0.18],
    'head.angle': [-2.2, 0.1],
    'hairBack.angle': [1, 0.2],
    'hairMiddle.angle': [1.6, 0.22],
    'skirt.angle': [-0.5, 0.12],
    'hem.angle': [-1.1, 0.2],
    'bag.angle': [-2.6, 0.24],
    'charm.angle': [3, 0.32],
  }),
  /** Seen from the front: the knees come up in turn, the body rocks, everything swings along. */
  t_1walk: loop(
    0.9,
    {
      'thighL.scaleY': 0.965,
      'thighR.scaleY': 0.965,
      'shinL.scaleY': 0.93,
      'shinR.scaleY': 0.93,
      'armL.angle': -6,
      'armR.angle': 6,
      'bag.angle': -6,
    },
    {
      'hips.x': [7],
      'hips.y': [5, 0.12, 2],
      'hips.angle': [1.6],
      'thighL.scaleY': [0.035],
      'shinL.scaleY': [0.07],
      'thighR.scaleY': [-0.035],
      'shinR.scaleY': [-0.07],
      'thighL.angle': [-2.4],
      'thighR.angle': [-2.4],
      'chest.angle': [-3, 0.04],
      'armL.angle': [9, 0.05],
      'armR.angle': [9, 0.05],
      'forearmL.angle': [7, 0.14],
      'forearmR.angle': [7, 0.14],
      'head.angle': [2.4, 0.08],
      'hairBack.angle': [3, 0.24],
      'hairMiddle.angle': [4, 0.28],
      'skirt.angle': [2.2, 0.16],
      'hem.angle': [4, 0.3],
      'bag.angle': [9, 0.3],
      'charm.angle': [12, 0.4],
    },
  ),
  /** A wave of the hand. */
  t_2hello: gesture(
    2.6,
    STAND,
    [
      [0.16, { 'armL.angle': 4, 'hips.y': -5, 'head.angle': 0 }],
      [
        0.5,
        {
          'armL.angle': -62,
          'forearmL.angle': -92,
          'forearmL.scaleX': -1,
          'hips.y': 3,
          'hips.x': 5,
          'thighL.angle': -0.65,
          'thighR.angle': -0.65,
          'chest.angle': 2.5,
          'head.angle': 7,
        },
        'backOut',
      ],
      [0.78, { 'forearmL.angle': -122, 'hips.y': 0 }],
      [1.06, { 'forearmL.angle': -88 }],
      [1.34, { 'forearmL.angle': -122, 'head.angle': 4 }],
      [1.62, { 'forearmL.angle': -88, 'armL.angle': -60 }],
      [1.9, { 'forearmL.angle': -112, 'forearmL.scaleX': -1, 'armL.angle': -56, 'head.angle': 6 }],
      [2.3, { 'armL.angle': 2, 'forearmL.angle': 4, 'forearmL.scaleX': 1, 'hips.y': -2 }],
    ],
    TRAILING,
  ),
  /** Shows off a shoe and looks down at it. */
  t_3shoes: gesture(
    2.4,
    STAND,
    [
      [
        0.45,
        {
          'hips.x': -12,
          'thighL.angle': 1.5,
          'thighR.angle': 15,
          'shinR.angle': 9,
          'footR.angle': 10,
          'chest.angle': 5,
          'head.angle': -7,
          'head.y': -3,
          'armL.angle': -24,
          'forearmL.angle': 12,
          'armR.angle': 18,
          'bag.angle': -20,
        },
        'backOut',
      ],
      [0.8, { 'footR.angle': -10 }],
      [1.1, { 'footR.angle': 14 }],
      [1.4, { 'footR.angle': -8, 'head.angle': -8 }],
      [
        1.7,
        {
          'thighR.angle': 14,
          'shinR.angle': 8,
          'footR.angle': 6,
          'chest.angle': 4.4,
          'head.y': -3,
          'hips.x': -11,
          'armL.angle': -22,
          'armR.angle': 16,
          'bag.angle': -14,
        },
      ],
    ],
    TRAILING,
  ),
  /** A jump for joy with both arms up. */
  '6end_happy': gesture(
    2.2,
    STAND,
    [
      [
        0.22,
        {
          'root.scaleY': 0.95,
          'root.scaleX': 1.03,
          'root.y': 0,
          'armL.angle': 8,
          'armR.angle': -6,
          'head.angle': 0,
          'chest.angle': 0,
        },
      ],
      [
        0.5,
        {
          'root.scaleY': 1.03,
          'root.scaleX': 0.985,
          'root.y': 62,
          'armL.angle': -112,
          'armR.angle': 106,
          'forearmL.angle': -36,
          'forearmL.scaleX': -1,
          'forearmR.angle': 34,
          'bag.angle': -150,
          'shinL.angle': -14,
          'shinR.angle': 16,
          'hem.scaleX': 1.05,
          'skirt.scaleX': 1.04,
          'head.angle': 5,
        },
        'sineOut',
      ],
      [
        0.78,
        {
          'root.y': 0,
          'root.scaleY': 0.965,
          'root.scaleX': 1.025,
          'shinL.angle': 0,
          'shinR.angle': 0,
          'hem.scaleX': 0.99,
          'skirt.scaleX': 1,
        },
        'sineIn',
      ],
      [
        1,
        {
          'root.scaleY': 1.012,
          'root.scaleX': 0.995,
          'head.angle': -5,
          'armL.angle': -104,
          'armR.angle': 98,
          'bag.angle': -126,
        },
      ],
      [
        1.25,
        {
          'root.scaleY': 1,
          'root.scaleX': 1,
          'head.angle': 5,
          'armL.angle': -114,
          'armR.angle': 108,
          'bag.angle': -146,
        },
      ],
      [
        1.55,
        {
          'forearmL.angle': -30,
          'forearmL.scaleX': -1,
          'forearmR.angle': 30,
          'armL.angle': -106,
          'armR.angle': 100,
          'bag.angle': -130,
          'head.angle': 0,
        },
      ],
      [
        1.95,
        {
          'armL.angle': 3,
          'armR.angle': -2,
          'forearmL.angle': 4,
          'forearmL.scaleX': 1,
          'forearmR.angle': 0,
          'bag.angle': 8,
        },
      ],
    ],
    TRAILING,
  ),
  /** A little dance in the new clothes. */
  '7_huan': gesture(
    2.4,
    STAND,
    [
      [0.3, sway(-1)],
      [0.6, { 'hips.y': 5 }],
      [0.75, sway(1)],
      [1.05, { 'hips.y': 5 }],
      [1.2, sway(-1)],
      [1.5, { 'hips.y': 5 }],
      [1.65, sway(1)],
      [
        2.05,
        {
          'hips.y': 0,
          'armL.angle': -20,
          'armR.angle': 20,
          'forearmL.angle': 12,
          'forearmR.angle': -10,
          'bag.angle': -10,
        },
      ],
    ],
    TRAILING,
  ),
};

/** One beat of the dance: hips to one side, elbows out, the head the other way. */
function sway(side: number): Pose {
  return {
    'hips.x': side * 17,
    'hips.y': -6,
    'hips.angle': side * 2.5,
    'thighL.angle': side * -4.7,
    'thighR.angle': side * -4.7,
    'chest.angle': side * -6,
    'head.angle': side * 8,
    'armL.angle': -40 - side * 9,
    'armR.angle': 40 - side * 9,
    'forearmL.angle': 42 + side * 12,
    'forearmR.angle': -36 + side * 12,
    'bag.angle': side * 10 - 4,
  };
}

// ---- movements of the head ----

const OPEN: Pose = {};
/** Both eyes at once; 0 is open, 1 is shut. */
function shut(share: number): Pose {
  const both: Pose = {};
  for (const end of ['L', 'R']) {
    both[`lid${end}.scaleY`] = 0.1 + share * 0.9;
    both[`lashes${end}.scaleY`] = 1 - share * 1.32;
    both[`shadow${end}.scaleY`] = 1 - share * 0.5;
    both[`shadow${end}.y`] = share * -2;
  }
  return both;
}
const lidOpacity = (from: number, to: number, end: number): SkeletonData['animations'][string]['slots'] => {
  const keys: [number, number][] = [
    [0, 0],
    [from, 0],
    [from + 0.01, 1],
    [to, 1],
    [to + 0.01, 0],
    [end, 0],
  ];
  return { closedL: keys, closedR: keys };
};

const headAnimations: SkeletonData['animations'] = {
  None: { duration: 1, bones: {} },
  /** A blink. */
  '1': {
    ...gesture(0.3, OPEN, [
      [0.02, shut(0)],
      [0.1, shut(1)],
      [0.15, shut(1)],
      [0.27, shut(0)],
    ]),
    slots: lidOpacity(0.02, 0.26, 0.3),
  },
  /** The eyes open wide at what the mirror shows. */
  '2': {
    ...gesture(1.5, OPEN, [
      [0.02, shut(0)],
      [0.14, { ...shut(1), 'brows.y': -2 }],
      [0.62, { ...shut(1), 'brows.y': -2 }],
      [0.84, { ...shut(0), 'brows.y': 7, 'earringL.angle': 14, 'earringR.angle': -14 }, 'backOut'],
      [1.05, { 'earringL.angle': -9, 'earringR.angle': 9 }],
      [1.25, { 'brows.y': 5, 'earringL.angle': 4, 'earringR.angle': -4 }],
    ]),
    slots: lidOpacity(0.02, 0.76, 1.5),
  },
};

// ---- the heroine of chapter 1 ----

/** The resting pictures are her look before the makeover. */
export const story1Body: SkeletonData = {
  name: 'story1Body',
  bones: bodyBones,
  animations: bodyAnimations,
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
  bones: headBones,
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
