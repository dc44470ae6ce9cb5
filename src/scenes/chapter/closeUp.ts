import { HAIR_FOAM, HEAD_MIDDLE, HEAD_SCALE, STRANDS } from '../../../art/chapter/careLayout';
import { dyesOf } from '../../../art/person/dyes';
import {
  assign,
  BoxCollider,
  Component,
  clamp,
  component,
  findFrame,
  type Node,
  node,
  type Point,
  SCREEN_RESIZED,
  Sprite,
  screen,
  stopTweens,
  tween,
} from '../../engine';
import type { ChapterDress } from '../../game/chapter/ChapterDress';
import type { ChapterMake } from '../../game/chapter/ChapterMake';
import { NotOnPhotos } from '../../game/common/ShotFun';
import { TaskBubble } from '../../game/UI/TaskBubble';
import { picture } from '../kit';
import { CHEST, embody, overlay, type Person } from './figure';
import * as effects from './toolEffects';
import { prop, several, stream, tool } from './tools';

/** How large the tools' table of places is shown, and where. */
const VIEW = { scale: 1.3, x: -8, y: -110 };
/** How far below the middle the tools wait. */
const TOOLS = 533;
/** Where the player aims, from the top of her head. */
const AIM = 162;
/** The middle of the hair above her forehead, from the top of her head. */
const CROWN = 45;
const OFF = { active: false };

/** Brushes and pens that leave dust, with its colour. */
const DUST: Record<string, number> = {
  browPencil: 0x8a5233,
  shadowBrush: 0xff9cc0,
  linerPen: 0x5a3a5e,
  mascara: 0x5a3a5e,
  blushBrush: 0xff9dac,
};

export interface CloseUp<Make extends ChapterMake = ChapterMake> {
  make: Make;
  dress: ChapterDress;
  person: Person;
  /** Where the middle and the top of her head are among the tools, so that these find her face. */
  head: { x: number; top: number };
  /** The colours of what scissors cut off. */
  hair?: number[];
  /** From where loose strands hang on the viewer's right, on the head's drawing. */
  strands?: readonly (readonly [x: number, y: number])[];
  /** What the chapter's own tools carry. */
  carried?: Record<string, Node[]>;
  /** What they leave on her, or take from the table by themselves. */
  left?: Node[];
}

/** The higher the screen, the nearer the mirror: what waits on the table lies just above the lower edge. */
function nearness() {
  const { height } = screen.size;
  const scale = Math.min(height / 1160, 1.3);
  return { y: 96 - height / 2 + TOOLS * scale, scale };
}

/** Where something on her face is seen. */
export const seenNear = ({ x, y }: Point): Point => {
  const near = nearness();
  return { x: near.scale * x, y: near.y + near.scale * y };
};

/** Under all chins. */
export const CHIN: Point = { x: 0, y: -132 };
/** So large she is at most while the scene's buttons stand at both sides: they leave new hair in sight. */
const LEANT_BACK = 0.88;

/** Icons on her head stand no further aside and no higher: there the screen's buttons begin. */
const FARTHEST = 170;
const HIGHEST = 300;

/** Where something on her head is seen while she leans back so far. */
const seenLeaning = ({ x, y }: Point, leantBack: number) =>
  seenNear({ x: x * leantBack, y: CHIN.y + (y - CHIN.y) * leantBack });

/** Where its icon stands then. */
export function iconOnHead({ x, y }: Point, leantBack = LEANT_BACK): Point {
  const place = seenLeaning({ x, y: Math.min(y, HIGHEST) }, leantBack);
  return { x: clamp(place.x, -FARTHEST, FARTHEST), y: place.y };
}

/** Wide hair makes her lean back farther, until it ends so far from the screen's edges, but no farther than that. */
const WIDE_HAIR = { toEdge: 62, least: 0.68 };

/** Without buttons, too, her hair ends before the screen's edges, of which one is nearer: her head leans a little. */
const FREE_HAIR = 24;

/**
 * She leans back when the buttons come, the wider her hair the farther, and towards the player when they go, but no nearer
 * than her hair has room. What cares for her follows her.
 */
export class Leaning extends Component {
  make!: ChapterMake;
  tools!: Node;
  /** The icons of what is on her head, where the player taps it, and where that is. */
  things: { icon: Node; spot: Node; thing: Point }[] = [];
  private areButtonsShown = true;

  onLoad() {
    this.listen('onShowTaskBtn', this.lean);
    this.listen(SCREEN_RESIZED, () => this.placeIcons(this.leantBack));
  }

  /** By now she has put on what she wears. */
  start() {
    const { leantBack } = this;
    const place = this.placeAt(leantBack);
    for (const each of [this.node, this.tools]) assign(each, place);
    this.placeIcons(leantBack);
    // Another hairstyle is tried on.
    this.listen('ChangePersonDress', () => this.lean(this.areButtonsShown));
  }

  private lean(areButtonsShown: boolean) {
    this.areButtonsShown = areButtonsShown;
    const scale = areButtonsShown ? this.leantBack : Math.min(1, this.roomForHair(FREE_HAIR));
    const place = this.placeAt(scale);
    for (const { spot, thing } of this.things) assign(spot, seenLeaning(thing, scale));
    for (const each of [this.node, this.tools]) {
      stopTweens(each);
      tween(each).to(0.3, place, 'quadInOut').start();
    }
    if (areButtonsShown) this.placeIcons(scale);
  }

  private placeIcons(leantBack: number) {
    for (const { icon, thing } of this.things) {
      const { x, y } = iconOnHead(thing, leantBack);
      icon.setPosition(x, y + icon.getComponent(TaskBubble)!.lift);
    }
  }

  /** So large her hair, and what she wears in it, leaves the buttons free. Measures all of that anew. */
  private get leantBack() {
    return clamp(this.roomForHair(WIDE_HAIR.toEdge), WIDE_HAIR.least, LEANT_BACK);
  }

  /** So large all that she wears on her head ends so far from the screen's edges. */
  private roomForHair(toEdge: number) {
    const { headSK, backHair, middleHair } = this.make;
    const layers = [backHair, middleHair].map((layer) => layer.getComponent(Sprite)!.frame);
    const worn = [...headSK.data!.slots.map(({ name }) => headSK.getPicture(name)), ...layers].filter((each) => !!each);
    const reach = Math.max(
      ...worn.flatMap(({ origin, drawnArea: { x, width } }) => [origin.x - x, x + width - origin.x]),
    );
    return (screen.size.width / 2 - toEdge) / (reach * HEAD_SCALE * VIEW.scale * nearness().scale);
  }

  /** Her chin stays where it is. */
  private placeAt(scale: number) {
    return { y: CHIN.y * (1 - scale), scale };
  }
}

/** Brings her, her table and the tools as near as the screen allows. */
class Nearer extends Component {
  onLoad() {
    this.listen(SCREEN_RESIZED, this.apply);
    this.apply();
  }

  private apply() {
    assign(this.node, nearness());
  }
}

/** Brushes and lotion stand where the scene's buttons are: the table shows them while these are away. */
class TableThings extends Component {
  onLoad() {
    this.listen('onShowTaskBtn', this.makeRoom);
    this.listen('onSetTaskBtn', this.makeRoom);
  }

  private makeRoom(areButtonsShown: boolean) {
    stopTweens(this.node);
    tween(this.node)
      .to(0.2, { opacity: areButtonsShown ? 0 : 255 })
      .start();
  }
}

/** A person's head before the mirror, with everything that cares for it. */
export function closeUp<Make extends ChapterMake>(view: CloseUp<Make>) {
  const { make, dress, person, head } = view;
  // They follow her body; the pictures in them can swing by themselves.
  const hair = {
    back: node('backHair', {}, overlay('picture', '')),
    middle: node('middleHair', {}, overlay('picture', '')),
  };
  const figure = node('person', { x: head.x, y: head.top - CHEST * HEAD_SCALE, scale: HEAD_SCALE });
  dress.idle = 'mirror';
  embody(figure, dress, person, hair);
  const face = { group: 'head', x: 0, y: -150, width: 150, height: 150 };
  dress.headSK.node.attach(component(BoxCollider, face));
  assign(make, {
    personNode: dress,
    headSK: dress.headSK,
    backHair: hair.back.find('picture')!,
    middleHair: hair.middle.find('picture')!,
    funNode: toolsFor(view),
    headPosNode: node('headPosNode', { x: head.x, y: head.top - AIM * HEAD_SCALE }),
    hairPosNode: node('hairPosNode', { x: head.x, y: head.top - CROWN * HEAD_SCALE }),
    tipNode: picture('tip', 'finger1', { x: 53, y: -303, opacity: 0 }),
    figureNode: node('view', VIEW, figure),
  });
  const table = overlay('table', 'studio_table', { y: -480 });
  table.attach(component(NotOnPhotos));
  table.add(overlay('things', 'studio_things', { opacity: 0 })).attach(component(TableThings));
  const parts = [make.headPosNode, make.hairPosNode, make.funNode, make.tipNode];
  const tools = node('hands', {}, node('tools', VIEW, ...parts));
  const near = node(
    'near',
    {},
    component(Nearer),
    node('seat', {}, component(Leaning, { make, tools }), make.figureNode),
    table,
    tools,
  );
  node('makeup', { opacity: 0 }, make, near);
  return { make, person: dress };
}

/** The tools that the chapter's tasks need, and all that several of them leave behind. */
function toolsFor(view: CloseUp): Node {
  const { make, dress, head, hair = effects.BROWN, strands: roots = STRANDS, carried = {}, left = [] } = view;
  // Some tools the chapter has drawn for itself; the others are everybody's.
  const own = (name: string) => findFrame(`s${dress.cStory}_tool_${name}`)?.name;
  const art = (name: string) => own(name) ?? `tool_${name}`;
  const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => art(`${name}${i + 1}`));
  const onHead = ([x, y]: readonly [number, number]) => [head.x + x * HEAD_SCALE, head.top - y * HEAD_SCALE] as const;

  const middle = { x: head.x, y: head.top - HEAD_MIDDLE * HEAD_SCALE };

  const parts: Record<string, () => Node[]> = {
    hairlotion: () => [overlay('hairlotion1', art('hairlotion1'), { opacity: 0 })],
    dryer: () => [stream('part', effects.warmAir, { x: -176, y: 22, ...OFF })],
    biore: () => [overlay('biore2', art('biore2'), { opacity: 0 })],
    foundation: () => [overlay('cover', art('cover'), { y: 79 })],
    eyebrowk: () => [stream('part', effects.stubble, { x: -30, y: 60, ...OFF })],
  };
  // Strands that fly in the dryer's wind, three on each side
  const strands = [-1, 1].flatMap((side) =>
    roots.map(([x, y], i) => {
      const [atX, atY] = onHead([side * x, y]);
      const look = { x: atX, y: atY, scaleX: side, scaleY: 1 - i * 0.12 };
      return overlay(`${side < 0 ? i + 1 : i + 4}`, art(`strand${(i % 2) + 1}`), look);
    }),
  );
  return node(
    'fun',
    {},
    several('hairbubble', numbered('hairbubble', 5), HAIR_FOAM.map(onHead), effects.bubbles),
    node('strands', OFF, ...strands),
    several('facial1', numbered('facial', 3), [], effects.bubbles),
    several('foundationface', Array(4).fill(art('dab'))),
    prop('facialperson', art('facialperson'), middle),
    ...left,
    ...Object.values(make.tools).map(([name]) => tool(name, art(name), ...(carried[name] ?? parts[name]?.() ?? []))),
    prop('swab', art('swab')),
    prop('sponge', art('sponge')),
    ...Object.entries(make.makeUpTools).map(([task, { picture: file }]) => brush(`task${task}`, file)),
    node(
      'shower',
      OFF,
      node(
        'part',
        { x: -336, y: 26 },
        overlay('water', art('water'), { opacity: 165 }),
        stream('streaks', effects.waterStreaks),
        stream('drops', effects.splashes, { x: -168, y: -106 }),
      ),
      overlay('pipe', art('shower'), { x: -110, y: 60 }),
    ),
    stream('gleam', effects.gleam),
    stream('light', effects.light, middle),
    stream('lather', effects.lather, middle),
  );

  /** Puts on a chosen look; its picture may be the chapter's own. */
  function brush(name: string, file: string): Node {
    const shown = own(name) ?? (file && art(file));
    const more = {
      scissors: () => [stream('part', effects.snippets(...hair), { x: -55, y: 78, ...OFF })],
      dyeBrush: () => dyesOf(dress.cStory).map((_, i) => overlay(`color${i + 1}`, art(`color${i + 1}`), OFF)),
    }[file];
    const dust = DUST[file];
    return prop(
      name,
      shown,
      undefined,
      ...(more?.() ?? []),
      ...(dust ? [stream('dust', effects.powder(dust), { x: -40, y: 40 })] : []),
    );
  }
}
