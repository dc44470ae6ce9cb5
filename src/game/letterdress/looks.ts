/** Pictures by slot of a friend's skeleton; an empty name takes the slot's picture off. */
export type FriendLook = Record<string, string>;

/** Friends from this one on share the slots of friend 2 and count their start look as the first picture. */
const LATE = 7;
const LENDER = 2;

/** Slots of the start look beside one for each step. */
const MORE_AT_FIRST: Record<number, FriendLook> = {
  1: { s1_change1_1: '' },
  2: { s2_change1_3: 's2_change1_q_1' },
  3: { s3_change1_1: '', s3_change2_1: '' },
  4: { s4_change1_1: 's4_change1_q_1', s4_model_2: 's4_model_2' },
  5: { s5_change1_1: '', s5_change2_3: '', s5_change4: '' },
  6: { s6_change1_1: '' },
  7: { s2_change1: 's7_change1_1_1', s2_change1_3: 's7_change1_1_2' },
  8: { s2_change1_3: '', s8_change3_4_2: '' },
};

/** Second slots by friend and step: hair and cloth behind the back, wheels before the feet. */
const SECOND_SLOTS: Record<number, Record<number, string>> = {
  1: { 1: 's1_change1_1' },
  2: { 1: 's2_change1_3' },
  3: { 1: 's3_change1_1', 2: 's3_change2_1' },
  4: { 1: 's4_change1_1' },
  5: { 1: 's5_change1_1', 2: 's5_change2_3' },
  6: { 1: 's6_change1_1' },
  7: { 1: 's2_change1_3' },
  8: { 1: 's2_change1_3', 3: 's8_change3_4_2' },
};

const slotOf = (friend: number, step: number) => `s${friend < LATE ? friend : LENDER}_change${step}`;

/** How a friend comes to the booth. */
export function startLook(friend: number): FriendLook {
  const first = friend < LATE ? 'q' : '1';
  const steps = [1, 2, 3, 4].map((step) => [slotOf(friend, step), `s${friend}_change${step}_${first}`]);
  return { [`s${friend}_model`]: `s${friend}_model`, ...Object.fromEntries(steps), ...MORE_AT_FIRST[friend] };
}

/** The old hair over a happy face, for the photo: faces are drawn with the hair. */
export const smile = (friend: number): FriendLook => ({ [slotOf(friend, 1)]: `s${friend}_change1_smile` });

/** What an option of a step changes. */
export function optionLook(friend: number, step: number, option: number): FriendLook {
  const isLate = friend >= LATE;
  const picture = `s${friend}_change${step}_${isLate ? option + 1 : option}`;
  const [slot, second] = [slotOf(friend, step), SECOND_SLOTS[friend]?.[step]];
  if (!second) return { [slot]: picture };
  return isLate ? { [slot]: `${picture}_1`, [second]: `${picture}_2` } : { [slot]: picture, [second]: `${picture}_1` };
}
