import { PIECES, ROOM, SHOW } from '../../../art/story1/roomLayout';
import { component, type Node, node, Sprite } from '../../engine';
import { HouseDrag } from '../../game/common/HouseDrag';
import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story1House } from '../../game/story1/Story1House';
import { DragFun } from '../../tools/DragFun';
import { embody, overlay } from '../chapter/figure';
import { roomParts } from '../chapter/room';
import { picture } from '../kit';
import { her } from './her';

/** The room takes touches as far as any zoom shows it. */
const REACH = 2200;
/** The light that wipes pictures away during the final show waits in the corner. */
const CORNER = { x: 630, y: 830, opacity: 0 };

/** The room with the heroine in it, which the player can drag and zoom. */
export function roomView(): { root: Node; house: Story1House } {
  const parts = roomParts(ROOM);
  const part = (name: string) => parts.find((each) => each.name === name)!;
  const house = component(Story1House, {
    allNodes: PIECES.map(part),
    besomNode: part('besom'),
    smokeNode: overlay('smoke', 'room1_smoke', { opacity: 0 }),
    modelNode: embody(part('person'), component(Story1Dress), her),
  });
  const stage = roomParts([SHOW])[0];
  stage.getComponent(Sprite)!.kind = 'vertical';
  const room = node('house', {}, house, house.smokeNode, ...parts);
  room.add(stage, part('person').siblingIndex);
  const drag = component(DragFun, { xLimit: true, yLimit: true });
  const root = node(
    'house',
    { width: REACH, height: REACH, opacity: 0 },
    drag,
    component(HouseDrag, { HouseNode: drag, minScale: 0.8, baseScale: 0.12 }),
    room,
    node('house1', { opacity: 0 }, component(Sprite, { picture: 'room1_before', kind: 'vertical' })),
    light('showpart1'),
    light('showpart2'),
  );
  return { root, house };
}

const light = (name: string): Node => picture(name, 'light', CORNER);

/** The heroine as a whole, with the places where effects start. */
export function wholePerson(): { root: Node; person: Story1Dress } {
  const figure = node('person', { y: 196, scale: 0.9 });
  const person = embody(figure, component(Story1Dress), her);
  const anchors = {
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
  const root = node(
    'dressup',
    { opacity: 0 },
    figure,
    node('partPoint', {}, ...Object.entries(anchors).map(([name, [x, y]]) => node(name, { x, y }))),
    node('showBG', { opacity: 0 }, component(Sprite, { picture: 'show_stage', kind: 'vertical', fillRange: 0 })),
    light('showpart2'),
  );
  return { root, person };
}
