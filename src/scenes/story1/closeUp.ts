import { HAIR_FOAM, HEAD_SCALE, STRANDS } from '../../../art/chapter/careLayout';
import { BoxCollider, component, type Node, node, type ParticleEffect } from '../../engine';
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
  splashes,
  stream,
  tool,
  warmAir,
  waterStreaks,
} from '../chapter/tools';
import { picture } from '../kit';
import { person as her } from './person';

/** How large the tools' table of places is shown, and where. */
const VIEW = { scale: 1.3, x: -8, y: -110 };
/** The head as the tools expect it. */
const HEAD = { scale: HEAD_SCALE, x: 7, top: 423 };
/** Where a point of the head's drawing lies among the tools. */
const onHead = ([x, y]: readonly [number, number]) => [HEAD.x + x * HEAD.scale, HEAD.top - y * HEAD.scale] as const;

/** Where foam lies on the face, and foundation on the cheeks. */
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
const MAKE_UP = {
  32: ['browPencil', 0x8a5233],
  34: ['shadowBrush', 0xff9cc0],
  35: ['linerPen', 0x5a3a5e],
  36: ['mascara', 0x5a3a5e],
  37: ['blushBrush', 0xff9dac],
} as const;

/** Strands that fly in the dryer's wind, three on each side. */
const strands = () =>
  [-1, 1].flatMap((side) =>
    STRANDS.map(([x, y], i) => {
      const [left, top] = onHead([side * x, y]);
      const look = { x: left, y: top, scaleX: side, scaleY: 1 - i * 0.12 };
      return overlay(`${side < 0 ? i + 1 : i + 4}`, art(`strand${(i % 2) + 1}`), look);
    }),
  );

/** Little lights where a tool has just done some good. */
const gleam: ParticleEffect = {
  pictures: ['bit_sparkle'],
  colours: [0xffffff, 0xfff0b8],
  burst: 9,
  life: [0.35, 0.75],
  area: [70, 50],
  speed: [30, 130],
  drag: 0.8,
  size: [0.2, 0.6],
  endSize: 0.3,
  spin: [-90, 90],
};

const tools = (): Node =>
  node(
    'fun',
    {},
    several('hairbubble', (n) => `hairbubble${n}`, HAIR_FOAM.map(onHead), bubbles),
    node('strands', HIDDEN, ...strands()),
    several('facial1', (n) => `facial${n}`, ON_FACE, bubbles),
    several('foundationface', () => 'dab', DABS),
    prop('facialperson', { x: 7, y: 111 }),
    tool('hairlotion', 'hairlotion', overlay('hairlotion1', art('hairlotion1'), { opacity: 0 })),
    tool('hairshampoo'),
    tool('dryer', 'dryer', stream('part', warmAir, { x: -176, y: 22, ...HIDDEN })),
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
    ...Object.entries(MAKE_UP).map(([task, [file, colour]]) =>
      prop(`task${task}`, LAID_OUT, file, stream('dust', powder(colour), { x: -40, y: 40 })),
    ),
    overlay('task38', '', LAID_OUT),
    prop('task39', LAID_OUT, 'scissors', stream('part', snippets, HIDDEN)),
    node(
      'shower',
      { x: 536, y: 175, ...HIDDEN },
      node(
        'part',
        { x: -336, y: 26 },
        overlay('water', art('water'), { opacity: 165 }),
        stream('streaks', waterStreaks),
        stream('drops', splashes, { x: -168, y: -106 }),
      ),
      overlay('pipe', art('shower'), { x: -110, y: 60 }),
    ),
    stream('gleam', gleam),
  );

/** Her head before the mirror, with everything that cares for it. */
export function closeUp(): { make: Story1Make; person: Story1Dress } {
  // They follow her body; the pictures in them can swing by themselves.
  const hair = {
    back: node('backHair', {}, overlay('picture', '')),
    middle: node('middleHair', {}, overlay('picture', '')),
  };
  const person = component(Story1Dress, { idle: 'mirror' });
  const figure = node('person', { x: HEAD.x, y: HEAD.top - CHEST * HEAD.scale, scale: HEAD.scale });
  embody(figure, person, her, hair);
  const face = { group: 'head', x: 0, y: -150, width: 150, height: 150 };
  person.headSK.node.attach(component(BoxCollider, face));
  const make = component(Story1Make, {
    personNode: person,
    headSK: person.headSK,
    backHair: hair.back.find('picture'),
    middleHair: hair.middle.find('picture'),
    funNode: tools(),
    headPosNode: node('headPosNode', { x: 7, y: 150 }),
    tipNode: picture('tip', 'finger1', { x: 53, y: -333, opacity: 0 }),
  });
  make.figureNode = node('view', VIEW, figure);
  const parts = [make.headPosNode, make.funNode, make.tipNode];
  const table = overlay('table', 'studio_table', { y: -440 });
  node('makeup', { opacity: 0 }, make, make.figureNode, table, node('tools', VIEW, ...parts));
  return { make, person };
}
