/** Every sliced picture leaves this room on each side for its shadow. To cover w x h, make the sprite w + 2 * BLEED
 *  by h + 2 * BLEED; its middle is the middle of the box. */
export const BLEED = 24;
