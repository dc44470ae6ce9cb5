import { PLAN, ROOM } from '../../../art/story4/roomLayout';
import { component } from '../../engine';
import { Cat } from '../../game/story4/Cat';
import { Story4Dress } from '../../game/story4/Story4Dress';
import { Story4House } from '../../game/story4/Story4House';
import { roomAndPerson } from '../chapter/views';
import { person } from './person';

export function homeAndPerson() {
  const inRoom = component(Story4Dress, { idle: 'gazing' });
  const home = { person, sprites: ROOM, plan: PLAN };
  const views = roomAndPerson(component(Story4House), inRoom, component(Story4Dress), home);
  views.houseDress.part('cat').attach(component(Cat));
  return views;
}
