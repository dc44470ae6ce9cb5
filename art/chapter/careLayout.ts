/** Where things lie on her head while it is cared for. Pure data: the pictures and the running game both take it. */

/** How much larger the close-up shows the head than it is drawn. */
export const HEAD_SCALE = 1.68;

/** How far below the top of the head its middle lies, a little above the tip of the nose: there lies a mask's 0,0. */
export const HEAD_MIDDLE = 186;

/**
 * The middles of the five clouds of foam on her hair, on the head's drawing: in the order in which the shampoo visits
 * them, from the viewer's lower right over the crown to the lower left.
 */
export const HAIR_FOAM = [
  [102, 236],
  [92, 110],
  [8, 20],
  [-92, 110],
  [-102, 236],
] as const;

/** How high above the hand that holds it a pad lies on her face. */
export const PAD_HEIGHT = 105;

/** From where loose strands of the washed hair hang, on the viewer's right; the other side mirrors them. */
export const STRANDS = [
  [88, 92],
  [97, 122],
  [99, 160],
] as const;
