import { PLAN, ROOM } from '../../../art/story5/roomLayout';
import { component } from '../../engine';
import { Story5Dress } from '../../game/story5/Story5Dress';
import { Story5House } from '../../game/story5/Story5House';
import { steam } from '../chapter/toolEffects';
import { stream } from '../chapter/tools';
import { roomAndPerson } from '../chapter/views';
import { person } from './person';

const dress = () => component(Story5Dress);

export function homeAndPerson() {
  const views = roomAndPerson(component(Story5House), dress(), dress(), { person, sprites: ROOM, plan: PLAN });
  // The soup is hot as soon as there is a table for it.
  views.houseDress.part('table').add(stream('life', steam, { x: -36, y: 92, active: false }));
  return views;
}
