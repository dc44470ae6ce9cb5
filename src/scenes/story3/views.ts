import { PLAN, ROOM } from '../../../art/story3/roomLayout';
import { component } from '../../engine';
import { Story3Dress } from '../../game/story3/Story3Dress';
import { Story3House } from '../../game/story3/Story3House';
import { roomAndPerson } from '../chapter/views';
import { enliven } from './garden';
import { person } from './person';

const dress = () => component(Story3Dress);

export function homeAndPerson() {
  const views = roomAndPerson(component(Story3House), dress(), dress(), { person, sprites: ROOM, plan: PLAN });
  enliven(views.houseDress);
  return views;
}
