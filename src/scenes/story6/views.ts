import { PLAN, ROOM } from '../../../art/story6/roomLayout';
import { component } from '../../engine';
import { Story6Dress } from '../../game/story6/Story6Dress';
import { Story6House } from '../../game/story6/Story6House';
import { roomAndPerson } from '../chapter/views';
import { enliven } from './home';
import { person } from './person';

const dress = () => component(Story6Dress);

export function homeAndPerson() {
  const views = roomAndPerson(component(Story6House), dress(), dress(), { person, sprites: ROOM, plan: PLAN });
  enliven(views.houseDress);
  return views;
}
