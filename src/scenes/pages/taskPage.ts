import { CHAPTERS } from '../../../tables/chapterNumbers';
import { assign, component, findFrame, Label, Mask, type Node, node, Shape, Sprite } from '../../engine';
import { PortraitSprite } from '../../game/UI/portraits';
import { type TaskListPage, TaskPageUI, type TaskSlot, TEST_STARS } from '../../game/UI/TaskPageUI';
import {
  Bar,
  bar,
  blocker,
  card,
  closeButton,
  dim,
  fitPanel,
  hold,
  panel,
  picture,
  SOFT_INK,
  surface,
  TONE_INK,
  text,
  textButton,
} from '../kit';
import { beginButton } from '../parts/beginButton';
import { advertButton } from './nativeAdverts';

const WIDTH = 690;
const CONTENT = 620;
const HEAD = 130;
/** The progress bar's width. */
const BAR = 400;
const ROW = 152;
const GAP = 16;
/** From the panel's top to the chapter's progress, and from there to the first task. */
const TOP = 112;
const FOOT = 46;

const rowPlace = (row: number) => -(TOP + HEAD + GAP + ROW / 2 + row * (ROW + GAP));
const panelHeight = (rows: number) => TOP + HEAD + rows * (ROW + GAP) + FOOT;
const labelOf = (made: Node) => made.getComponent(Label)!;

/** The chapters' tasks. */
export function taskPage(): Node {
  const page = new TaskPageUI();
  page.headPic = node('headPic', {}, ...CHAPTERS.map(portrait));
  return taskList('taskPage', page, page.headPic, ...gifts(page));
}

/** A task list under its progress, with a picture beside the bar. Its panel is as high as the tasks on offer need. */
export function taskList(name: string, page: TaskListPage, head: Node, ...onBar: Node[]): Node {
  const made = [1, 2, 3, 4].map((number) => slotNode(page, number));
  const box = panel(
    'boxNode',
    { width: WIDTH, height: panelHeight(4), anchorY: 1, title: '改造任务' },
    text('hint', '完成任务获得超多奖励~', { y: -80, size: 26, colour: SOFT_INK }),
    progress(page, head, onBar),
    node('Rect', {}, ...made.map((slot) => slot.node)),
    closeButton({ x: WIDTH / 2 - 14, y: -18 }, () => page.CloseBtnClick()),
  );
  page.fitPanel = (rows) => {
    fitPanel(box, panelHeight(rows));
    // A little below the screen's middle.
    box.y -= 50;
  };
  const addStar = textButton(
    'addStar',
    `+${TEST_STARS}`,
    { tone: 'gold', width: 180, x: -230, y: 10, scale: 0.6 },
    () => page.AddStarTest(),
  );
  box.add(addStar);
  const clickLock = blocker('clickLock');
  assign(page, { slots: made, boxNode: box, clickLock, addStar, firstBeginBtn: made[0].node.find('beginBtn')! });
  const root = blocker(name, dim(), hold(advertButton(), { bottom: 30 }), box, clickLock);
  root.attach(page);
  return root;
}

function progress(page: TaskListPage, head: Node, onBar: Node[]): Node {
  const percent = text('percent', '0%', { x: -150, y: 44, size: 36, weight: 900, outlined: TONE_INK.mint });
  const fill = bar('fill', { width: BAR });
  page.fillSprite = fill.getComponent(Bar)!;
  page.fillLabel = labelOf(percent);
  head.x = -242;
  return surface(
    'progress',
    'card_gold',
    { width: CONTENT, height: HEAD, y: -(TOP + HEAD / 2) },
    head,
    node('bar', { x: 45, y: -24 }, fill, percent, ...onBar),
  );
}

/** At the middle and the end of the way through a chapter. */
function gifts(page: TaskPageUI) {
  const gift = (name: string, x: number, open: boolean) =>
    picture(name, open ? 'gift_small_open' : 'gift_small', { x, y: 38, scale: open ? 0.22 : 0.24 });
  const made = {
    halfgift1: gift('halfgift1', 0, false),
    halfgift2: gift('halfgift2', 0, true),
    endgift1: gift('endgift1', BAR / 2, false),
    endgift2: gift('endgift2', BAR / 2, true),
  };
  assign(page, made);
  return Object.values(made);
}

/** The person of a chapter. In other scenes than the chapter's own the picture may be missing. */
function portrait(chapter: number): Node {
  const name = String(chapter);
  const file = `story${chapter}_emo1`;
  const person = findFrame(file) ? picture('person', file, { y: -52, scale: 0.42 }) : picture('person', 'sign_people');
  // Nearer than in the album: her face fills the circle.
  person.attach(assign(new PortraitSprite(), { place: { y: 5, width: 134 } }));
  return node(
    name,
    { width: 104, height: 104, colour: 0xffd9cf, active: false },
    component(Shape, { kind: 'ellipse' }),
    node('round', { width: 104, height: 104 }, component(Mask, { radius: 52 }), person),
  );
}

function slotNode(page: TaskListPage, number: number): TaskSlot {
  const head = picture('head', '', { x: -CONTENT / 2 + 78, scale: 0.95 });
  const title = text('infolabel', '', {
    x: -CONTENT / 2 + 156,
    y: 26,
    width: 214,
    height: 48,
    size: 30,
    weight: 900,
    align: 'left',
  });
  const ex = text('price', '', { x: 26, size: 28, weight: 900, align: 'left', colour: 0x0d8f88 });
  const star = picture('star1', 'icon_exp', { x: -CONTENT / 2 + 176, y: -28, scale: 0.4 });
  const { button, price } = beginButton({ tone: 'coral', x: CONTENT / 2 - 124 }, () =>
    page.BeginBtnClick(String(number)),
  );
  // The same sign as on the task's icon in the scene.
  const tip = picture('tip', 'red_dot', { x: 104, y: 42, active: false });
  button.add(tip);
  const row = card(
    String(number),
    { width: CONTENT, height: ROW, y: rowPlace(number - 1), active: false },
    head,
    title,
    node('reward', {}, star, assign(ex, { x: star.x + 26, y: star.y })),
    button,
  );
  return {
    node: row,
    head: head.getComponent(Sprite)!,
    infolabel: labelOf(title),
    price,
    ex: labelOf(ex),
    tip,
  };
}
