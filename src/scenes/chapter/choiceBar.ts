import {
  Button,
  Component,
  component,
  Layout,
  Mask,
  type Node,
  type NodeProps,
  node,
  type Point,
  ScrollView,
  Stretch,
  screen,
} from '../../engine';
import { pictureOf } from '../../game/chapter/chapterTasks';
import { BLEED, card, hold, picture, surface } from '../kit';

type OnClick = (task: string) => void;

const SIZE = 100;

/** A button by which a finished choice can be made anew. It shows once its task is finished. */
const choiceButton = (chapter: number, task: number, props: NodeProps, onClick: OnClick): Node =>
  node(
    `${task}`,
    { ...props, width: SIZE, height: SIZE, active: false },
    component(Button, { data: `${task}`, onClick: ({ data }) => onClick(data) }),
    card('ground', { width: SIZE, height: SIZE }),
    picture('thing', pictureOf(chapter, task), { scale: 0.64 }),
    picture('turn', 'round_turn', { x: SIZE / 2 - 12, y: 12 - SIZE / 2, scale: 0.5 }),
  );

const TOP = 330;

/** The buttons of a person's choices, at both sides. */
export function besidePerson(name: string, chapter: number, tasks: readonly number[], onClick: OnClick): Node {
  const half = Math.ceil(tasks.length / 2);
  const place = (i: number): Point => ({ x: i < half ? -305 : 305, y: TOP - 130 * (i % half) });
  return node(name, { active: false }, ...tasks.map((task, i) => choiceButton(chapter, task, place(i), onClick)));
}

const COLUMNS = 6;
const GAP = 12;
const WIDTH = COLUMNS * (SIZE + GAP) + GAP;
/** The list takes no more of the screen than about this part of it. */
const SHARE = 0.25;

const MARGIN = 24;

/** Makes the list no higher than its buttons need, and leaves most of the screen to the home. */
class Snug extends Component {
  content!: Node;
  list!: Node;

  /** Half a line at the end tells that there are more. */
  private get highest() {
    const lines = Math.floor((screen.size.height * SHARE) / (SIZE + GAP));
    return (lines + 0.5) * (SIZE + GAP) + GAP;
  }

  update() {
    const { node, content, list } = this;
    const height = Math.min(this.highest, content.height);
    if (height === list.height) return;
    list.height = height;
    node.height = height + MARGIN;
    node.find('ground')!.height = node.height + 2 * BLEED;
    node.getComponent(Stretch)!.apply();
    list.getComponent(ScrollView)!.scrollTo({ y: 0 });
  }
}

/** The buttons of a home's choices, in a list at the screen's foot: nothing of the home is hidden, however many there are. */
export function underHome(name: string, chapter: number, tasks: readonly number[], onClick: OnClick): Node {
  const content = node(
    'content',
    { width: WIDTH, anchorY: 1 },
    component(Layout, { kind: 'grid', fits: true, spacingX: GAP, spacingY: GAP, left: GAP, top: GAP, bottom: GAP }),
    ...tasks.map((task) => choiceButton(chapter, task, {}, onClick)),
  );
  const list = node(
    'list',
    { width: WIDTH },
    component(Mask, { radius: 26 }),
    component(ScrollView, { content }),
    content,
  );
  const props = { width: WIDTH + MARGIN, height: MARGIN, blocksTouches: true, active: false };
  const bar = surface(name, 'panel_lavender', props, list);
  bar.attach(component(Snug, { content, list }));
  return hold(bar, { bottom: 18 });
}
