import { PLAN, ROOM } from '../../../art/story2/roomLayout';
import { component } from '../../engine';
import { Story2Dress } from '../../game/story2/Story2Dress';
import { Story2House } from '../../game/story2/Story2House';
import { roomAndPerson } from '../chapter/views';
import { person } from './person';

const dress = () => component(Story2Dress);

export const homeAndPerson = () =>
  roomAndPerson(component(Story2House), dress(), dress(), { person, sprites: ROOM, plan: PLAN });
