import type { Plan, RoomSprite } from '../../../art/room/layout';
import {
  component,
  Mask,
  type Node,
  node,
  type ParticleEffect,
  Particles,
  type Point,
  Sprite,
  WholeFade,
} from '../../engine';
import { SMALL, WIPE } from '../../game/chapter/ChapterDef';
import type { ChapterDress } from '../../game/chapter/ChapterDress';
import type { ChapterHouse } from '../../game/chapter/ChapterHouse';
import { HouseDrag } from '../../game/common/HouseDrag';
import { DragFun } from '../../tools/DragFun';
import { Cover, picture } from '../kit';
import { embody, overlay, type Person } from './figure';
import { roomParts } from './room';
import { showSet } from './showSet';

/** The room takes touches as far as any zoom shows it. */
const REACH = 2200;
/** Where the light that wipes pictures away during the final show waits, beyond the room's and the outfit's edge. */
const CORNER = { x: 630, y: 830 };

const glitter: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_star'],
  rate: 70,
  life: [0.5, 1.1],
  area: [160, 1900],
  speed: [20, 120],
  size: [0.3, 0.9],
  endSize: 0.2,
  spin: [-120, 120],
  fadeIn: 0.2,
  isGlowing: true,
};

/** Who lives where. */
export interface HomeAndPerson {
  person: Person;
  sprites: readonly RoomSprite[];
  plan: Plan;
}

/** The room with the person in it, which the player can drag and zoom. */
function roomView(house: ChapterHouse, dress: ChapterDress, { person, sprites, plan }: HomeAndPerson): Node {
  const parts = roomParts(sprites);
  const part = (name: string) => parts.find((each) => each.name === name)!;
  const stage = showSet(house.cStoryID);
  house.allNodes = Object.values(plan.pieces).flat().map(part);
  house.smokeNode = overlay('smoke', 'smoke', { opacity: 0 });
  house.modelNode = embody(part('person'), dress, person);
  part('person').addComponent(WholeFade);
  const room = node('house', {}, house, house.smokeNode, ...parts);
  room.add(stage.front, part('person').siblingIndex + 1);
  room.add(stage.back, part('person').siblingIndex);
  const drag = component(DragFun, { xLimit: true, yLimit: true });
  return node(
    'house',
    { width: REACH, height: REACH, opacity: 0 },
    drag,
    component(HouseDrag, { HouseNode: drag, ...plan.drag }),
    room,
    node('house1', { opacity: 0 }, component(Sprite, { kind: 'horizontal' })),
    picture('showpart1', 'light', { ...CORNER, active: false, scale: 2 }),
    light('showpart2', CORNER),
  );
}

/** Where effects start on an outfit. */
const ANCHORS = {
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

/** The room and the whole figure, as both of a chapter's scenes have them. */
export function roomAndPerson<House extends ChapterHouse>(
  house: House,
  inRoom: ChapterDress,
  dress: ChapterDress,
  parts: HomeAndPerson,
) {
  return {
    houseDress: house,
    houseNode: roomView(house, inRoom, parts),
    dressPerson: dress,
    dressNode: wholePerson(dress, parts.person),
  };
}

/** The person as a whole, with the places where effects start. */
function wholePerson(dress: ChapterDress, person: Person): Node {
  const figure = node('person', { y: 196, scale: 0.9 });
  embody(figure, dress, person);
  return node(
    'dressup',
    { opacity: 0 },
    // The wardrobe joins her here. Light can wipe them away together.
    node('view', { width: 2 * WIPE, height: 4 * WIPE }, component(Mask, { enabled: false }), figure),
    node('partPoint', {}, ...Object.entries(ANCHORS).map(([name, [x, y]]) => node(name, { x, y }))),
    light('showpart2', { x: -WIPE, y: -200 }),
  );
}

/** The place behind a person, with things that are drawn on the same canvas; it covers every screen. */
export function ground(name: string, file: string, ...things: string[]): Node {
  const made = picture(name, file, { active: false });
  for (const thing of things) made.add(overlay(thing, thing));
  made.attach(component(Cover, { smallest: SMALL }));
  return made;
}

/** A curtain of light that glitters. */
const light = (name: string, place: Point): Node =>
  node(
    name,
    { ...place, active: false },
    node('shine', { width: 420, height: 3000 }, component(Sprite, { picture: 'light', stretched: true })),
    node('core', { width: 150, height: 3000 }, component(Sprite, { picture: 'light', stretched: true })),
    node('glitter', {}, component(Particles, { effect: glitter })),
  );
