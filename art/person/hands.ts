import { at, brush, clay, fill, glow, type Joint, limb, oval, type Skin, soft } from '../kit';
import { fadingIn } from './figure';
import { heroine, type Measures } from './measures';
import { joints, points } from './points';

/** Whose bare skin it is. */
export interface Bare {
  who?: Measures;
  /** Another skin than the person's own: a glove. */
  skin?: Skin;
  nails?: string;
}

/** Fingers from the thumb's neighbour outwards, then the palm and the thumb. */
interface HandShape {
  fingers: string[];
  palm?: string;
  thumb?: string;
  /** Where nails show: x, y, radius and turn. */
  nails?: [x: number, y: number, r: number, turn: number][];
  /** The inside of the hand is turned to us. */
  inside?: boolean;
  /** The fingers lie over the palm instead of growing out of it. */
  curled?: boolean;
}

/** Hands hang from the wrist at 0,0 with the thumb on the left. */
const HANDS = {
  relaxed: {
    fingers: [
      '8.2,16,4 12.4,26,3.7 13.8,35,2.9',
      '4.2,18,4.3 7.4,33,4 7.6,45,3.1',
      '-0.8,18,4.4 0.6,36,4.1 -0.4,49,3.1',
      '-5.4,17,4.4 -7.2,32,4.1 -10,44,3.1',
    ],
    thumb: '-4.6,5,4.9 -11.6,14,4.7 -15.4,24,4.1 -15.8,32,3.1',
    nails: [
      [-9.8, 43.4, 1.7, 14],
      [-0.4, 48.5, 1.7, 2],
      [7.6, 44.5, 1.6, 0],
      [-15.8, 31, 1.7, 2],
    ],
  },
  /** Round a handle. */
  closed: {
    fingers: [
      '9.5,18,5 10.1,27,5 7.9,34,4.3',
      '3.6,18,5 4.2,27,5 2,33.6,4.3',
      '-2.6,18,5 -2,27,5 -4.2,33.2,4.3',
      '-8.4,16,5 -8.8,25,5 -7,32,4.4',
    ],
    palm: '0,-8,6.9 0.8,5,10.2 1,15,12.6',
    thumb: '-7,5,5.2 -12.5,14,5 -11,23,4.6 -5.5,28,3.8',
    nails: [[-5.6, 27, 1.9, -50]],
  },
  /** Shown from the inside, fingers spread: a greeting, or "look at this". */
  spread: {
    fingers: [
      '9.4,12,4.5 15,24,4.2 19.4,33,3.4',
      '5,16,4.8 9.4,32,4.5 11,44,3.6',
      '-1,17,4.9 -0.8,35,4.6 -1.8,48.5,3.7',
      '-6.8,15,4.8 -11,31,4.4 -14.6,42,3.5',
    ],
    palm: '0,-8,6.9 0.6,4,10.4 0.6,14,13.2',
    thumb: '-5,6,5.6 -13.6,9.6,5.2 -20.4,14.4,4.6 -25,20,3.6',
    inside: true,
  },
  /** Fingers side by side, for a hand that lies on a cheek or on the heart. */
  flat: {
    fingers: [
      '8.6,17,4.3 10.4,28,4.1 10,37,3.5',
      '3.8,20,4.6 5,34,4.4 4,46,3.6',
      '-1.6,21,4.7 -1.6,36,4.5 -2.8,49,3.7',
      '-7,19,4.7 -8.2,33,4.4 -9.6,44,3.6',
    ],
    thumb: '-6,4,5.4 -14,12,5 -17,21,4.4 -16.5,29,3.6',
    nails: [
      [-9.6, 43.4, 1.9, 6],
      [-2.8, 48.4, 1.9, 4],
      [4, 45.4, 1.8, 0],
    ],
  },
  fist: {
    fingers: ['9,14,4.9 10,23,4.9', '3.6,15,5.2 4,25,5.2', '-2.2,15,5.3 -2.2,25.6,5.3', '-8,14,5.2 -8.4,24,5.2'],
    palm: '0,-8,6.9 0.8,4,10.2 1,13,12.4',
    thumb: '-7,6,5.6 -11.5,13,5.4 -7,19.5,5 1,20.5,4.2',
    nails: [[1.4, 21.2, 1.8, -84]],
    curled: true,
  },
  point: {
    fingers: [
      '9,14,4.9 10,23,4.9',
      '3.6,15,5.2 4,25,5.2',
      '-2.2,15,5.3 -2.2,25.6,5.3',
      '-8,14,5.2 -9.4,32,4.7 -10,49,3.7',
    ],
    palm: '0,-8,6.9 0.8,4,10.2 1,13,12.4',
    thumb: '-8,6,5.4 -12,13,5.2 -6.5,20.5,4.9 1.5,21.5,4.2',
    nails: [
      [2.8, 21.2, 1.8, -84],
      [-10, 48.6, 1.9, 0],
    ],
    curled: true,
  },
  thumbUp: {
    fingers: ['10,12,5 10.6,24,5', '4,13,5.3 4.4,26,5.3', '-2.2,13,5.4 -2.2,26.4,5.4', '-8.4,12,5.3 -8.8,25,5.3'],
    palm: '0,-8,6.9 0.8,4,10.4 1,13,12.8',
    thumb: '-5,9,6.4 -14,9,6 -21,7,5.4 -27,3,4.6',
    nails: [[-27, 3, 2.1, -70]],
    curled: true,
  },
} satisfies Record<string, HandShape>;
export type HandName = keyof typeof HANDS;

const PALM = '0,-8,6.9 0.4,3,9 0.8,15,11.2';

export function hand(name: HandName, { who = heroine, skin = who.skin, nails = '#FBAFA6' }: Bare = {}): string {
  const { fingers, palm = PALM, thumb, nails: nailed = [], inside, curled }: HandShape = HANDS[name];
  const finger = (text: string, root = 16) => {
    const j = joints(text);
    const longer: Joint[] = [[j[0][0], j[0][1] - root, j[0][2]], ...j];
    return clay(limb(j, 0, 0.95), skin, {
      depth: 2.8,
      dark: 0.55,
      light: 0.35,
      flat: true,
      edge: curled ? undefined : limb(longer, 0, 0.95),
    });
  };
  const nail = ([x, y, r, turn]: number[]) =>
    at(
      x,
      y,
      fill(oval(0, 0, r, r * 1.35), nails) + fill(oval(-r * 0.3, -r * 0.4, r * 0.3, r * 0.5), '#FFFFFF', 0.7),
      1,
      turn,
    );
  const middle = joints(palm);
  const ball = fadingIn(
    4,
    clay(limb(middle, 0, 0.8), skin, {
      depth: 3,
      dark: 0.25,
      light: 0.25,
      flat: true,
      edge: limb([[0, -40, 7], ...middle, [middle[2][0], middle[2][1] + 20, 9]]),
      inside: soft(oval(-1, 8, 3.6, 8), skin.light, 0.8, 3),
    }),
  );
  const lines = inside ? glow(4, 16, 10, skin.blush, 0.3) + brush(points('-4,21 2,17 10,18'), 1.5, skin.deep, 0.5) : '';
  const all = fingers.map((text) => finger(text)).join('');
  return (
    (curled ? ball + soft(oval(1, 14, 12, 6), skin.deep, 0.25, 3) + all : all + ball) +
    lines +
    (thumb ? finger(thumb, 4) : '') +
    nailed.map(nail).join('')
  );
}
