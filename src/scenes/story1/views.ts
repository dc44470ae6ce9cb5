import { PLAN, ROOM } from '../../../art/story1/roomLayout';
import { component } from '../../engine';
import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story1House } from '../../game/story1/Story1House';
import { roomView, wholePerson } from '../chapter/views';
import { person as her } from './person';

const layout = { sprites: ROOM, plan: PLAN };

/** Where effects start on her outfit. */
const anchors: Record<string, [x: number, y: number]> = {
  up: [0, 150],
  down: [0, -80],
  shoe: [0, -400],
  bag: [100, -60],
  hairacc: [-50, 440],
  leftearing: [-82, 345],
  rightearing: [82, 345],
  necklace: [0, 260],
  head: [0, 375],
};

/** The room and the whole figure, as both of the chapter's scenes have them. */
export function roomAndPerson() {
  const houseDress = component(Story1House);
  const dressPerson = component(Story1Dress);
  const houseNode = roomView(houseDress, component(Story1Dress), her, layout);
  return { houseDress, houseNode, dressPerson, dressNode: wholePerson(dressPerson, her, anchors) };
}
