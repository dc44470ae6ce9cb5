/** Everybody who comes to the shop's twentieth birthday. They stand on 0,0, in the street before the house. */

import { at, text } from '../../kit';
import type { Acting, Look } from '../../person/actor';
import type { Side } from '../../person/measures';
import { sandal, sneaker, strapShoe } from '../../person/shoes';
import { team } from '../../person/team';
import { whole } from '../../person/whole';
import { ground } from '../../room/pottedPlants';
import { subject as qinghe } from '../../story1/portraits';
import { subject as wanqing } from '../../story2/portraits';
import { subject as anan } from '../../story3/portraits';
import { subject as zhixia } from '../../story4/portraits';
import { subject as jingming } from '../../story5/portraits';
import { subject as ruohan } from '../../story6/portraits';
import { GUEST_SIZE, type GuestName } from '../roomLayout';

const guest = (look: Look, shoe: (side: Side) => string, acting: Acting) => (): string =>
  ground(120) + at(0, 0, whole(look, shoe, { eyes: 'happy', mouth: 'laugh', ...acting }), GUEST_SIZE);

export const GUESTS: Record<GuestName, () => string> = {
  qinghe: guest(qinghe.after, (side) => sandal(side), { arms: ['wave', 'heart'], tilt: -5 }),
  wanqing: guest(wanqing.after, (side) => strapShoe(side, '#3F6FA8'), { arms: ['hip', 'wave'], tilt: 4 }),
  anan: guest(anan.after, (side) => sandal(side), { arms: ['titter', undefined], tilt: 6 }),
  zhixia: guest(zhixia.after, (side) => strapShoe(side), { arms: ['cheer', 'cheer'], tilt: -3 }),
  jingming: guest(jingming.after, (side) => sneaker(side, '#B98A62'), { arms: ['wave', undefined], tilt: 4 }),
  ruohan: guest(ruohan.after, (side) => sandal(side), { arms: ['hip', 'wave'], tilt: -4 }),
  mia: guest(team.mia, (side) => strapShoe(side), { arms: ['cheer', 'wave'], tilt: -5 }),
  kevin: guest(team.kevin, (side) => sneaker(side), { arms: ['wave', 'cheer'], tilt: 5 }),
  susan: guest(team.susan, (side) => strapShoe(side, '#7B5BB8'), { arms: [undefined, 'heart'], tilt: -6 }),
};

/** What twenty years have kept in. */
export const laughter = () => text(0, 0, '哈', { size: 104, weight: 900, colour: '#F2527F', outline: '#FFFFFF' });
