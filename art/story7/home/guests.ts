/** The teams as guests of the shop's twentieth birthday. They stand on 0,0, in the street before the house. */

import { at, text } from '../../kit';
import type { Acting, Look } from '../../person/actor';
import type { Side } from '../../person/measures';
import { sneaker, strapShoe } from '../../person/shoes';
import { team } from '../../person/team';
import { whole } from '../../person/whole';
import { ground } from '../../room/pottedPlants';
import { GUEST_SIZE, type GuestName } from '../roomLayout';

const guest = (look: Look, shoe: (side: Side) => string, acting: Acting) => (): string =>
  ground(120) + at(0, 0, whole(look, shoe, { eyes: 'happy', mouth: 'laugh', ...acting }), GUEST_SIZE);

export const TEAMS: Partial<Record<GuestName, () => string>> = {
  mia: guest(team.mia, (side) => strapShoe(side), { arms: ['cheer', 'wave'], tilt: -5 }),
  kevin: guest(team.kevin, (side) => sneaker(side), { arms: ['wave', 'cheer'], tilt: 5 }),
  susan: guest(team.susan, (side) => strapShoe(side, '#7B5BB8'), { arms: [undefined, 'heart'], tilt: -6 }),
};

/** What twenty years have kept in. */
export const laughter = () => text(0, 0, '哈', { size: 104, weight: 900, colour: '#F2527F', outline: '#FFFFFF' });
