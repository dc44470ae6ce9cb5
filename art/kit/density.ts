/**
 * Pixels per drawing unit for each kind of picture. A good phone has about 1.5 pixels a design unit, and the finest
 * lines here are a unit wide or more: two thirds of the pixels that the screen gives a picture look the same to the eye.
 */
export const DENSITY = {
  /** Signs and small controls, which also appear enlarged. */
  sign: 1.5,
  /** Currencies appear at many sizes, up to three times their own. */
  currency: 1.8,
  /** Buttons, panels and everything else that stretches. */
  surface: 1.35,
  /** Task and option pictures on their cards. */
  card: 1.3,
  mergeItem: 1.25,
  /** Shown large for a moment: gift boxes, the wheel. */
  prize: 1.2,
  /** Beams and lights without any edge. */
  light: 0.4,

  /** People in dialogues, shown at 1 to 1.9 units a drawing unit. */
  figure: 1.2,
  /** People in albums and lists. */
  portrait: 0.8,

  /** A close-up shows heads at 2.2 units a drawing unit. */
  features: 2.6,
  head: 2,
  hair: 1.9,
  /** Old hair is there for a few tasks, hair behind the head is half hidden. */
  oldHair: 1.7,
  hairBehind: 1.3,
  /** Clothes and limbs, shown at 0.9 to 1.3. */
  body: 1.3,
  /** Blurred patches on the skin. */
  softPatch: 1.2,
  /** In the hand of the player, at 1.3. */
  careTool: 1.2,
  /** Foam, water, a sheet mask. */
  softTool: 1,

  /** The room is zoomed from 0.8 to 1.25. */
  furniture: 1.05,
  /** Beds, curtains, carpets, windows. */
  largeFurniture: 0.9,
  /** Walls and floors. */
  building: 0.9,
  /** What the makeover removes. */
  rubbish: 0.9,
  /** Grounds behind people and pages. */
  backdrop: 0.7,
  /** The whole room before the makeover, which the final show wipes away. */
  oldRoom: 0.6,
  /** Shadows and light that lie over everything. */
  shade: 0.15,
} as const;
