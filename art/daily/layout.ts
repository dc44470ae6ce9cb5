/** Where things stand on the daily pages, from the upper left corner of a screen of 750 x 1334. */

/** The ridge of the house of the sign-in. */
export const HOUSE = [375, 208] as const;
/** The middles of the eight days' windows, from the ground floor up, counted from the ridge. */
export const DAYS = [
  [-204, 800],
  [0, 800],
  [204, 800],
  [-204, 578],
  [0, 578],
  [204, 578],
  [-112, 352],
  [112, 352],
] as const;
export const WINDOW_SCALE = 1.14;
/** How large the house is on the vanity, and where its ridge is above its feet before that. */
export const HOUSE_SCALE = 0.3;
export const HOUSE_HEIGHT = 930;

/** The middle of the vanity's mirror. */
export const MIRROR = [375, 430] as const;

/** The feet of what stands on the vanity. */
export const PLACES = { wheel: [140, 1036], capsules: [375, 1058], signIn: [610, 1036] } as const;
