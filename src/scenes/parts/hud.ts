import {
  assign,
  Component,
  component,
  Label,
  Layout,
  type Node,
  node,
  SCREEN_RESIZED,
  Stretch,
  screen,
  templates,
} from '../../engine';
import type { ChapterUI } from '../../game/chapter/ChapterUI';
import { ShotFun } from '../../game/common/ShotFun';
import type { ShotShow } from '../../game/common/ShotShow';
import { BottomBtnInfo } from '../../game/UI/BottomBtnInfo';
import { CatBtnMgr } from '../../game/UI/CatBtnMgr';
import { TopBtnMgr } from '../../game/UI/TopBtnMgr';
import { FULL, hold, picture, pictureButton, sideButton, sideCount, sideTimer, surface, TONE_INK, text } from '../kit';
import { advertButton } from '../pages/nativeAdverts';
import { gameButton, taskButton } from './mainButtons';
import { photoPage } from './photoPage';

/** As high as the longest column of buttons; and what lies under it at the screen's foot. */
const COLUMN = 6 * 124 + 26;
const FOOT = 330;

/** Shrinks a column of side buttons where it would reach the buttons at the foot. */
class ShortColumn extends Component {
  onLoad() {
    this.listen(SCREEN_RESIZED, this.apply);
    this.apply();
    // By then the column knows how far the host's own menu reaches.
    this.scheduleOnce(this.apply);
  }

  private apply() {
    const margin = this.node.getComponent(Stretch)!;
    this.node.scale = Math.min(1, (screen.size.height - margin.top! - FOOT) / COLUMN);
    margin.apply();
  }
}

/** Side buttons stand as far from the screen's edge as this, and from the currency bar. */
const EDGE = 12;
const UNDER_BAR = 26;

type FieldOf<Kind> = { [K in keyof TopBtnMgr]-?: TopBtnMgr[K] extends Kind ? K : never }[keyof TopBtnMgr];

/** A button that `TopBtnMgr` knows under `field`, with the places of its red dot, of the hours left and of a count there. */
interface SideButton {
  field: FieldOf<Node>;
  sign: string;
  label: string;
  click: FieldOf<() => void>;
  dot?: FieldOf<Node>;
  timer?: FieldOf<Label>;
  count?: FieldOf<Label>;
}

const LEFT: SideButton[] = [
  { field: 'signBtn', sign: 'calendar', label: '签到', click: 'GiftBtnClick', dot: 'signTip' },
  { field: 'rotBtn', sign: 'gift', label: '活动', click: 'RotBtnClick', dot: 'rotTip' },
  { field: 'handBookBtn', sign: 'handbook', label: '图鉴', click: 'HandBookBtnClick', dot: 'handbookTip' },
  { field: 'letterBtn', sign: 'letters', label: '信件', click: 'LetterBtnClick', dot: 'letterTip' },
  {
    field: 'friendBtn',
    sign: 'friends',
    label: '笔友',
    click: 'FriendBtnClick',
    dot: 'friendTip',
    timer: 'friendTimeLabel',
  },
];

const RIGHT: SideButton[] = [
  { field: 'settingBtn', sign: 'settings', label: '设置', click: 'SettingBtnClick' },
  { field: 'photoBtn', sign: 'photo', label: '拍照', click: 'PhotoBtnClick' },
  { field: 'videoBtn', sign: 'record', label: '录屏', click: 'VideoBtnClick', count: 'videoLabel' },
  { field: 'shareBtn', sign: 'share', label: '分享', click: 'ShareBtnCLick', timer: 'shareLabel' },
  { field: 'privacyBtn', sign: 'privacy', label: '隐私', click: 'privacyBtnClick' },
  { field: 'deskBtn', sign: 'desktop', label: '桌面', click: 'deskBtnClick' },
];

/**
 * Everything that lies around the view of a chapter: its buttons, and the page that shows a photo of `view`. Sets the
 * references of the chapter's `ui`. The page belongs above the currency bar, the buttons under all else.
 */
export function hud(ui: ChapterUI, view: Node): { buttons: Node; photos: Node } {
  const photos = photoPage();
  const task = taskButton(() => ui.TaskBtnClick());
  const puzzle = puzzleButton(() => ui.ClearBtnClick());
  const cat = catButton();
  const change = changeButtons(ui);
  assign(ui, {
    ...change,
    taskBtn: task.button,
    taskLabel: task.taskLabel,
    taskTip: task.taskTip,
    gameBtn: gameButton(() => ui.GameBtnClick()),
    clearBtn: puzzle.button,
    clearLabel: puzzle.level,
    clearTip: puzzle.tip,
    catBtn: cat,
    topUI: topButtons(photos, view, cat),
  });
  const row = hold(node('changeBtns', { x: 32 }, change.houseBtn, change.modelBtn), { bottom: 84 });
  const buttons = hold(node('buttons', {}, ui.topUI, row, change.returnBtn, ui.taskBtn, ui.gameBtn, ui.clearBtn), FULL);
  buttons.attach(bottomFlights(ui.taskBtn, ui.clearBtn));
  return { buttons, photos: photos.content };
}

/** The buttons at both sides, with the camera. Further buttons stand on the right, under the settings. */
export function topButtons(photos: ShotShow, view: Node, ...more: Node[]): Node {
  const manager = component(TopBtnMgr, { shotCon: photos });
  const [settings, ...others] = makeButtons(manager, RIGHT);
  const left = column('LT', ...makeButtons(manager, LEFT), missionButton(manager));
  const right = column('RT', settings, ...more, ...others);
  const advert = hold(advertButton({ scale: 0.64 }), { top: 100 });
  manager.groups = [hold(left, { left: EDGE, top: 100 }), hold(right, { right: EDGE, top: 100 }), advert];
  return withCamera(photos, view, manager, left, right, advert);
}

/**
 * The same buttons where both sides belong to what the player chooses: the few that are of use there stand in a row at
 * the foot, the others wait in the story.
 */
export function bottomRow(photos: ShotShow, view: Node, ...more: Node[]): Node {
  const manager = component(TopBtnMgr, { shotCon: photos });
  const right = makeButtons(manager, RIGHT);
  const isShown = ({ name }: Node) => ['settingBtn', 'photoBtn', 'privacyBtn'].includes(name);
  const hidden = [...makeButtons(manager, LEFT), missionButton(manager), ...right.filter((button) => !isShown(button))];
  const [settings, ...others] = right.filter(isShown);
  const row = node(
    'row',
    { x: 12, height: 124 },
    component(Layout, { fits: true, spacingX: -12 }),
    settings,
    ...more,
    ...others,
  );
  return withCamera(photos, view, manager, hold(row, { bottom: 60 }), node('hidden', { active: false }, ...hidden));
}

function withCamera(photos: ShotShow, view: Node, manager: TopBtnMgr, ...parts: Node[]): Node {
  photos.shotFun = component(ShotFun, { subject: view });
  return hold(node('topUI', {}, manager, photos.shotFun, photos, ...parts), FULL);
}

const column = (name: string, ...buttons: Node[]) =>
  node(
    name,
    { width: 124, anchorY: 1 },
    component(Layout, { kind: 'column', top: UNDER_BAR }),
    component(ShortColumn),
    ...buttons,
  );

const makeButtons = (manager: TopBtnMgr, buttons: SideButton[]) =>
  buttons.map((button) => makeSideButton(manager, button));

function makeSideButton(manager: TopBtnMgr, { field, sign, label, click, dot, timer, count }: SideButton): Node {
  const made = sideButton(field, sign, label, {}, () => manager[click]());
  manager[field] = made;
  if (dot) manager[dot] = made.find('dot')!;
  if (timer) manager[timer] = sideTimer(made);
  if (count) manager[count] = sideCount(made);
  return made;
}

/** The daily missions have a button of their own, once there are any. */
function missionButton(manager: TopBtnMgr): Node {
  const button = templates.find('dailyMissionBtn')?.();
  manager.diamondBtn = node('diamondBtn', { width: 124, height: button ? 124 : 0 }, ...(button ? [button] : []));
  return manager.diamondBtn;
}

/** The way to the daily challenge. */
export function catButton(): Node {
  const manager = component(CatBtnMgr);
  const button = sideButton('catBtn', 'cat', '挑战', {}, () => manager.CatBtnClick());
  manager.tip = button.find('dot')!;
  button.attach(manager);
  return button;
}

/** Lead to choosing room and person anew, and back. */
export function changeButtons(ui: { HouseBtnClick(): void; ModelBtnClick(): void; ReturnBtnClick(): void }) {
  const enter = (name: string, sign: string, label: string, x: number, onClick: () => void) => {
    const button = sideButton(name, sign, label, { x }, onClick);
    button.find('dot')!.name = 'tip';
    return button;
  };
  const returnBtn = pictureButton('returnBtn', 'round_back', { active: false, scale: 1.25 }, () => ui.ReturnBtnClick());
  return {
    houseBtn: enter('houseBtn', 'house', '房间', -60, () => ui.HouseBtnClick()),
    modelBtn: enter('modelBtn', 'people', '造型', 60, () => ui.ModelBtnClick()),
    returnBtn: hold(returnBtn, { right: 30, top: 150 }),
  };
}

/** The way into the grid puzzle, with the player's level there and a hint at what it pays. */
function puzzleButton(onClick: () => void) {
  const level = text('level', '1', { width: 56, height: 36, size: 28, weight: 900 });
  const tip = surface(
    'clearTip',
    'card',
    { x: -140, y: 20, width: 116, height: 72 },
    picture('tail', 'tip_white', { x: 66, angle: 90, scale: 0.6 }),
    picture('gold', 'icon_gold', { x: -24, scale: 0.5 }),
    picture('diamond', 'icon_diamond', { x: 26, scale: 0.5 }),
  );
  const button = pictureButton(
    'clearBtn',
    'main_grid',
    { scale: 0.8 },
    onClick,
    text('name', '消除', { y: -46, size: 38, weight: 900, outlined: TONE_INK.lavender }),
    surface('count', 'pill', { x: 62, y: 58, width: 76, height: 44 }, level),
    tip,
  );
  return { button: hold(button, { right: 46, bottom: 232 }), level: level.getComponent(Label)!, tip };
}

/** Hearts and tools fly to the button of the puzzle that needs them, stars to the tasks. */
export function bottomFlights(taskBtn: Node, clearBtn: Node): BottomBtnInfo {
  // They land a little left of their mark, as they do on the currency bar.
  const mark = (place: Node, name: string, icon: string) => {
    const made = picture(name, icon, { scale: 0.7, active: false });
    made.x = made.width / 2 - 30;
    return place.add(made);
  };
  return component(BottomBtnInfo, {
    Exstar: mark(taskBtn, 'Exstar', 'icon_star'),
    heart: mark(clearBtn, 'heart', 'icon_heart'),
    bomb: mark(clearBtn, 'bomb', 'sign_bomb'),
    harmer: mark(clearBtn, 'harmer', 'sign_hammer'),
  });
}
