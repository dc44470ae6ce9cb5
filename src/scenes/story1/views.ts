import { PLAN, ROOM } from '../../../art/story1/roomLayout';
import { component } from '../../engine';
import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story1House } from '../../game/story1/Story1House';
import { roomAndPerson } from '../chapter/views';
import { person } from './person';

const dress = () => component(Story1Dress);

export const homeAndPerson = () =>
  roomAndPerson(component(Story1House), dress(), dress(), { person, sprites: ROOM, plan: PLAN });
