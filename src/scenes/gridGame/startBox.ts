/*
 * Builds the page shown before a level, with its goals, the prop toggles and the ways to start.
 * The StartBox component is made first, receives its parts as fields while they are built, and is
 * attached last to the node that covers the scene. Buttons and toggles only call its methods, so
 * what a choice does is decided there. The page starts out inactive.
 */
import { assign, component, Label, type Node, node, Toggle } from '../../engine';
import type { GridUI } from '../../game/gridGame/GridUI';
import { StartBox } from '../../game/gridGame/ui/StartBox';
import { blocker, closeButton, dim, panel, picture, surface, text, textButton, videoButton } from '../kit';
import { goalPanel } from './goals';

const BOX = { width: 640, height: 740 };
/** The bands on which it hangs. */
const BAND = 700;
const PROPS = ['prop1', 'prop2', 'qtool3'];

const labelOf = (made: Node) => made.getComponent(Label)!;

/** What a level asks for, with the choice of props, before it begins. */
export function startBox(gridUI: GridUI): StartBox {
  const start = component(StartBox, { gridUI, goal: goalPanel({ y: 182, scale: 1.8, room: 560 }) });
  start.props = PROPS.map((picture, i) => propToggle(start, i + 1, picture));
  // This single button and the pair in btns are alternatives for the same place, at y -256. Both
  // are kept as fields so that StartBox can reach either.
  start.startBtn = textButton('startBtn', '开始游戏', { width: 330, y: -256, scale: 1.1 }, (button) =>
    start.onClick_startLevel(button),
  );
  const video = videoButton('propStartBtn', '全部道具', { width: 290, x: 134 }, (button) =>
    start.onClick_propStartLevel(button),
  );
  start.btns = node(
    'btns',
    { y: -256 },
    textButton('startBtn', '开始游戏', { width: 250, x: -146 }, (button) => start.onClick_startLevel(button)),
    video,
  );
  const box = panel(
    'panel',
    { ...BOX, title: ' ' },
    picture('light', 'light', { y: 182, scale: 1.35, colour: 0xffe3a8 }),
    start.goal.node,
    text('choose', '选择道具:', { y: 40, size: 30, weight: 900 }),
    node('props', { y: -72 }, ...start.props.map(({ toggle }) => toggle.node)),
    start.startBtn,
    start.btns,
    closeButton({ x: 300, y: 350 }, () => start.onClick_quit()),
  );
  // The label of the panel's title is reused for the level's text, so the panel needs a title, if
  // only a blank one.
  start.level = labelOf(box.find('title/label')!);
  // It swings around the upper end of its bands.
  const bands = [-200, 200].map((x) =>
    assign(picture('band', 'grid_hanger', { x, y: (BOX.height + BAND) / 2 - 20 }), { scaleY: BAND / 80 }),
  );
  // The hook lies at 670 and the panel hangs 700 below it, so its centre rests at -30. Turning box
  // swings panel and bands together.
  start.box = node('box', {}, node('hanging', { y: -BAND }, ...bands, box));
  // This blocker is not a child of the page; the scene lists it separately, after the page and the
  // other boxes.
  start.block = assign(blocker('block'), { active: false });
  const made = blocker('startBox', dim(), node('hook', { y: BAND - 30 }, start.box));
  made.attach(start);
  made.active = false;
  return start;
}

function propToggle(start: StartBox, prop: number, file: string) {
  const toggle = new Toggle();
  const count = text('count', '', { width: 46, height: 32, size: 26, weight: 900, colour: 0xffffff });
  toggle.mark = node(
    'mark',
    {},
    surface('ground', 'card_mint', { width: 132, height: 132 }),
    picture('check', 'round_check', { x: -48, y: 48, scale: 0.6 }),
  );
  toggle.onClick = () => start.onClick_propToggle(toggle);
  // prop counts from 1, so (prop - 2) * 164 puts the cards at x -164, 0 and 164. The mark comes
  // before the icon, which keeps its ground behind the picture.
  const made = surface(
    String(prop),
    'card',
    { x: (prop - 2) * 164, width: 132, height: 132 },
    toggle.mark,
    picture('icon', file, { y: 4, scale: 1.36 }),
    surface('counter', 'red_pill', { x: 44, y: -48, width: 56, height: 40 }, count),
  );
  made.attach(toggle);
  return { toggle, count: labelOf(count) };
}
