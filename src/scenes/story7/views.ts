import { PLAN, ROOM } from '../../../art/story7/roomLayout';
import { component, node, Sprite } from '../../engine';
import { Story7Dress } from '../../game/story7/Story7Dress';
import { Story7House } from '../../game/story7/Story7House';
import { roomAndPerson } from '../chapter/views';
import { friends } from './guests';
import { person } from './person';
import { enliven } from './street';

const dress = () => component(Story7Dress);

export function homeAndPerson() {
  const inRoom = dress();
  const house = component(Story7House, { friends });
  const views = roomAndPerson(house, inRoom, dress(), { person, sprites: ROOM, plan: PLAN });
  inRoom.laughter = node(
    'laughter',
    { active: false },
    ...['1', '2', '3'].map((ha) => node(ha, {}, component(Sprite))),
  );
  inRoom.node.add(inRoom.laughter, 0);
  // Dry leaves fly up in it.
  views.houseDress.smokeNode.getComponent(Sprite)!.picture = 'room7_smoke';
  enliven(views.houseDress);
  return views;
}
