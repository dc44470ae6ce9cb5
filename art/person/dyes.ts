/** Hair dyes. The game multiplies them with pale hair. Pure data. */

/** In the order of their pictures, `color_1` to `color_7`. */
export const DYES = ['#8F624C', '#8DB3AB', '#322D52', '#604F47', '#E9FF7A', '#7EC9FF', '#ECE2EB'] as const;

/** The numbers of the dyes that a chapter offers, in the order of its options. */
export const DYE_LISTS: Readonly<Record<number, readonly number[]>> = {
  2: [1, 2, 3, 4, 5],
  3: [2, 3, 4, 5, 6, 7],
  7: [1, 2, 3, 5, 6, 7],
};
export const dyesOf = (chapter: number) => DYE_LISTS[chapter].map((number) => DYES[number - 1]);
/** The same as the game's nodes take colours. */
export const dyeTints = (chapter: number) => dyesOf(chapter).map((dye) => Number.parseInt(dye.slice(1), 16));
