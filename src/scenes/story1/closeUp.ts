import {
  BoxCollider,
  component,
  type Node,
  type NodeProps,
  node,
  type ParticleEffect,
  Particles,
  Sprite,
} from '../../engine';
import { FunTrigger } from '../../game/story1/FunTrigger';
import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story1Make } from '../../game/story1/Story1Make';
import { DragItem } from '../../tools/DragItem';
import { CHEST, embody, overlay } from '../chapter/figure';
import { picture } from '../kit';
import { her } from './her';

/** How large the tools' table of places is shown, and where. */
const VIEW = { scale: 1.3, x: -8, y: -110 };
/** The head as the tools expect it. */
const HEAD = { scale: 1.68, x: 7, top: 423 };

const art = (name: string) => `s1_tool_${name}`;
const HIDDEN = { active: false };
/** On the table, before her. */
const LAID_OUT = { x: 40, y: -330 };

/** What scissors and razor leave. */
const snippets: ParticleEffect = {
  pictures: ['bit_curl'],
  colours: [0x6b4a3a, 0x8a6450],
  rate: 14,
  life: [0.7, 1.2],
  area: [90, 60],
  speed: [20, 120],
  gravity: 500,
  size: [0.35, 0.8],
  angle: [0, 360],
  spin: [-200, 200],
};

/** A tool that the player takes from the table to her face. */
const tool = (name: string, file = name, ...parts: Node[]): Node =>
  node(
    name,
    { ...LAID_OUT, ...HIDDEN },
    component(Sprite, { picture: art(file), pinned: true }),
    component(DragItem, { canDrag: true }),
    component(FunTrigger),
    component(BoxCollider, { group: 'tools' }),
    ...parts,
  );

/** Something that the game shows and moves by itself. */
const prop = (name: string, props: NodeProps, ...parts: Node[]): Node =>
  node(name, { ...props, ...HIDDEN }, component(Sprite, { picture: art(name), pinned: true }), ...parts);

/** Pictures that are numbered from 1. */
const several = (name: string, file: (n: number) => string, ...places: [x: number, y: number][]): Node =>
  node(name, {}, ...places.map(([x, y], i) => overlay(`${i + 1}`, art(file(i + 1)), { x, y, opacity: 0 })));

function tools(): Node {
  return node(
    'fun',
    {},
    several('hairbubble', (n) => `hairbubble${n}`, [130, 60], [130, 230], [0, 350], [-125, 260], [-130, 70]),
    several('facial1', (n) => `facial${n}`, [10, 60], [-58, 110], [72, 112]),
    several('foundationface', () => 'dab', [-70, 110], [-50, 60], [30, 50], [42, 105]),
    prop('facialperson', { x: 7, y: 111 }),
    tool('hairlotion', 'hairlotion', overlay('hairlotion1', art('hairlotion1'), { opacity: 0 })),
    tool('hairshampoo'),
    tool('dryer', 'dryer', overlay('part', art('wind'), { x: -112, y: 24, opacity: 0 })),
    tool('blinder'),
    tool('facial'),
    tool('cleanhelt', 'cleanhelt0', overlay('black1', art('cleanhelt1'), { opacity: 0 })),
    tool('needle'),
    prop('swab', LAID_OUT),
    tool('facialb'),
    tool('foundation', 'foundation', overlay('cover', art('cover'), { y: 79 })),
    prop('sponge', LAID_OUT),
    tool('concealer'),
    tool(
      'eyebrowk',
      'eyebrowk',
      node(
        'part',
        { x: -30, y: 60, ...HIDDEN },
        component(Particles, { effect: { ...snippets, area: [20, 10], size: [0.12, 0.25] } }),
      ),
    ),
    ...[32, 34, 35, 36, 37].map((task) => prop(`task${task}`, LAID_OUT)),
    prop('task39', LAID_OUT, node('part', HIDDEN, component(Particles, { effect: snippets }))),
    overlay('task38', '', { ...LAID_OUT, ...HIDDEN }),
    node(
      'shower',
      { x: 536, y: 175, ...HIDDEN },
      overlay('part', art('water'), { x: -336, y: 26 }),
      overlay('pipe', art('shower'), { x: -110, y: 60 }),
    ),
  );
}

/** Her head before the mirror, with everything that cares for it. */
export function closeUp(): { make: Story1Make; person: Story1Dress } {
  const hair = { back: overlay('backHair', ''), middle: overlay('middleHair', '') };
  const person = component(Story1Dress, { idle: 'mirror' });
  const figure = node('person', { x: HEAD.x, y: HEAD.top - CHEST * HEAD.scale, scale: HEAD.scale });
  embody(figure, person, her, hair);
  const face = { group: 'head', x: 0, y: -150, width: 150, height: 150 };
  person.headSK.node.attach(component(BoxCollider, face));
  const make = component(Story1Make, {
    personNode: person,
    headSK: person.headSK,
    backHair: hair.back,
    middleHair: hair.middle,
    funNode: tools(),
    headPosNode: node('headPosNode', { x: 7, y: 150 }),
    tipNode: picture('tip', 'finger1', { x: 53, y: -333, opacity: 0 }),
  });
  const parts = [make.headPosNode, make.funNode, make.tipNode];
  const table = overlay('table', 'studio_table', { y: -440 });
  node('makeup', { opacity: 0 }, make, node('view', VIEW, figure), table, node('tools', VIEW, ...parts));
  return { make, person };
}
