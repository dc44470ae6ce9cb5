import { BoxCollider, component, type Node, node } from '../../engine';
import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story1Make } from '../../game/story1/Story1Make';
import { CHEST, embody, overlay } from '../chapter/figure';
import {
  art,
  bubbles,
  HIDDEN,
  LAID_OUT,
  powder,
  prop,
  several,
  snippets,
  stream,
  tool,
  warmAir,
  waterDrops,
} from '../chapter/tools';
import { picture } from '../kit';
import { her } from './her';

/** How large the tools' table of places is shown, and where. */
const VIEW = { scale: 1.3, x: -8, y: -110 };
/** The head as the tools expect it. */
const HEAD = { scale: 1.68, x: 7, top: 423 };

/** Where foam lies on hair and face, and foundation on the cheeks. */
const ON_HAIR = [
  [150, 50],
  [150, 225],
  [0, 365],
  [-140, 265],
  [-150, 65],
] as const;
const ON_FACE = [
  [10, 60],
  [-58, 110],
  [72, 112],
] as const;
const DABS = [
  [-70, 110],
  [-50, 60],
  [30, 50],
  [42, 105],
] as const;

/** Brushes and pens that put on a chosen look, with the colour of their dust. */
const MAKE_UP = { 32: 0x8a5233, 34: 0xff9cc0, 35: 0x5a3a5e, 36: 0x5a3a5e, 37: 0xff9dac };

const tools = (): Node =>
  node(
    'fun',
    {},
    several('hairbubble', (n) => `hairbubble${n}`, ON_HAIR, bubbles),
    several('facial1', (n) => `facial${n}`, ON_FACE, bubbles),
    several('foundationface', () => 'dab', DABS),
    prop('facialperson', { x: 7, y: 111 }),
    tool('hairlotion', 'hairlotion', overlay('hairlotion1', art('hairlotion1'), { opacity: 0 })),
    tool('hairshampoo'),
    tool('dryer', 'dryer', stream('part', warmAir, { x: -130, y: 24, ...HIDDEN })),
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
      stream('part', { ...snippets, area: [20, 10], size: [0.12, 0.25] }, { x: -30, y: 60, ...HIDDEN }),
    ),
    ...Object.entries(MAKE_UP).map(([task, colour]) =>
      prop(`task${task}`, LAID_OUT, stream('dust', powder(colour), { x: -40, y: 40 })),
    ),
    overlay('task38', '', LAID_OUT),
    prop('task39', LAID_OUT, stream('part', snippets, HIDDEN)),
    node(
      'shower',
      { x: 536, y: 175, ...HIDDEN },
      node('part', { x: -336, y: 26 }, overlay('water', art('water')), stream('drops', waterDrops)),
      overlay('pipe', art('shower'), { x: -110, y: 60 }),
    ),
  );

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
