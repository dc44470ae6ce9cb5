import { PLAN, ROOM } from '../../../art/story5/roomLayout';
import { component } from '../../engine';
import { Story5Dress } from '../../game/story5/Story5Dress';
import { Story5House } from '../../game/story5/Story5House';
import { roomAndPerson } from '../chapter/views';
import { person } from './person';

const dress = () => component(Story5Dress);

export const homeAndPerson = () =>
  roomAndPerson(component(Story5House), dress(), dress(), { person, sprites: ROOM, plan: PLAN });
