import { PLAN, ROOM } from '../../../art/story4/roomLayout';
import { component } from '../../engine';
import { Story4Dress } from '../../game/story4/Story4Dress';
import { Story4House } from '../../game/story4/Story4House';
import { roomAndPerson } from '../chapter/views';
import { person } from './person';

export const homeAndPerson = () =>
  roomAndPerson(component(Story4House), component(Story4Dress, { idle: 'gazing' }), component(Story4Dress), {
    person,
    sprites: ROOM,
    plan: PLAN,
  });
