import { assign, Button, component, Label, Mask, type Node, node, Shape, Sprite } from '../../engine';
import { contentOf, Gift } from '../../game/DataMgr/gifts';
import type { HandbookPageUI } from '../../game/UI/HandbookPageUI';
import { HandbookPreview } from '../../game/UI/HandbookPreview';
import { stillSet } from '../chapter/showSet';
import {
  BLEED,
  blocker,
  card,
  closeButton,
  dim,
  FULL,
  hold,
  panel,
  picture,
  priceTag,
  RED_INK,
  SOFT_INK,
  stretched,
  surface,
  TONE_INK,
  text,
  textButton,
} from '../kit';

const VIEW = { width: 262, height: 352 };
const EDGE = 14;
/** Under each picture lies what can be pressed, as on the white foot of an instant photo. */
const FOOT = 80;
const CARD = { width: VIEW.width + 2 * EDGE, height: VIEW.height + EDGE + FOOT };
/** How far a picture's middle lies above its card's, and the middle of the foot below it. */
const RAISED = (FOOT - EDGE) / 2;
const FOOT_Y = (FOOT - CARD.height) / 2;
const UPPER = 187;
const LOWER = UPPER - CARD.height - 12;
const LARGE = { width: 660, height: 980 };
/** Homes are wide: a higher photo would show mostly floor. */
const LARGE_ROOM = { width: LARGE.width, height: 660 };
/** How far the frame reaches beyond the photo. */
const BEYOND = -EDGE - BLEED;
const GROUND = 0xffe3ea;
/** Small pictures show the set around a face, the large one down to the shoes. */
const SMALL_SET = { y: -63, scale: 0.42 };
const LARGE_SET = { y: -7, scale: 0.74 };
/** The small photo of the old look in a corner of the large one. */
const OLD = { width: 150, height: 176 };

const mount = (name: string, { width, height }: typeof VIEW, ...content: Node[]) =>
  node(name, { width, height }, component(Mask, { radius: 18 }), ...content);

/** The handbook's page that shows a chapter's person and room before and after the makeover. */
export function comparison(page: HandbookPageUI): Node {
  const places: [reward: number, name: string, x: number, y: number][] = [
    [1, 'beforePerson', -152, UPPER],
    [2, 'beforeHouse', -152, LOWER],
    [3, 'person', 152, UPPER],
    [4, 'house', 152, LOWER],
  ];
  page.previews = places.map(([reward, name, x, y]) => preview(page, reward, name, { x, y }));
  const box = panel(
    'box',
    { width: 670, height: 1076, y: -58, tone: 'mint', title: ' ' },
    text('before', '改造前', { x: -152, y: 438, size: 32, weight: 900 }),
    text('after', '改造后', { x: 152, y: 438, size: 32, weight: 900, colour: RED_INK }),
    ...page.previews.map((each) => each.node),
    ...[UPPER, LOWER].map((y) => picture('arrow', 'round_forward', { y: y + RAISED, scale: 0.8 })),
  );
  page.comparison = box;
  page.changeTitle = box.find('title/label')!.getComponent(Label)!;
  page.changeClose = closeButton({ x: 318, y: 520 }, () => page.ChangeCloseBtn(), 'changeClose');
  box.add(page.changeClose);

  page.main = node('main');
  page.previewSize = VIEW;
  page.largeSize = { person: LARGE, room: LARGE_ROOM };
  const close = () => page.ShowPageCloseBtnClick();
  page.set = node('set', LARGE_SET);
  page.setOf = (chapter, isOld) => (isOld ? faded(stillSet(chapter)) : stillSet(chapter));
  const ground = node('ground', { ...LARGE, colour: GROUND }, component(Shape));
  page.oldFace = node('face', { y: -100, scale: 0.37 }, component(Sprite, { pinned: true }));
  const oldGround = node('ground', { ...OLD, colour: 0xb9b3c2 }, component(Shape));
  page.oldPhoto = card(
    'oldPhoto',
    { width: OLD.width + 20, height: OLD.height + 56, x: -226, y: -352, angle: 6 },
    assign(mount('view', OLD, oldGround, page.oldFace), { y: 18 }),
    text('before', '改造前', { y: -OLD.height / 2 - 4, size: 24, weight: 900 }),
  );
  page.photo = node(
    'photo',
    LARGE,
    hold(stretched('frame', 'photo_frame', 0, 0), { left: BEYOND, right: BEYOND, top: BEYOND, bottom: BEYOND }),
    hold(mount('view', LARGE, ground, page.set, page.main, page.oldPhoto), FULL),
    blocker('cover'),
    // Nothing lies over a picture that players may want to keep.
    hold(closeButton({}, close), { bottom: -108 }),
  );
  const beside = hold(node('beside', {}, component(Button, { onClick: close })), FULL);
  page.showPage = blocker('showPage', dim('dim', 210), beside, page.photo);
  page.showPage.active = false;
  page.changePage = blocker('changePage', dim(), box, page.showPage);
  page.changePage.active = false;
  return page.changePage;
}

/** As the place looked before anybody cared. */
function faded(set: Node) {
  for (const { components } of set.walk()) for (const part of components) if (part instanceof Sprite) part.grey = 0.85;
  return set;
}

function preview(page: HandbookPageUI, reward: number, name: string, place: { x: number; y: number }) {
  const made = new HandbookPreview();
  const [energy] = contentOf(Gift.Handbook);
  const ground = node('ground', { ...VIEW, colour: GROUND }, component(Shape));
  made.frame = node('content');
  made.set = node('set', SMALL_SET);
  made.getBtn = textButton('getBtn', '领取', { tone: 'gold', width: 200, x: -26, y: FOOT_Y, scale: 0.8 }, () =>
    page.GetBtnClick(reward),
  );
  made.getBtn.add(picture('tip', 'red_dot', { x: 90, y: 30 }));
  made.power = node(
    'power',
    { opacity: 0 },
    priceTag('energy', 'energy', `+${energy.amount}`, { size: 46, outlined: TONE_INK.mint }),
  );
  made.lock = surface(
    'lock',
    'card_grey',
    { ...CARD, blocksTouches: true },
    picture('sign', 'lock', { y: 20, scale: 1.2 }),
    text('label', '待解锁', { y: -70, size: 30, weight: 900, colour: SOFT_INK }),
  );
  // Lies over the picture, whose own parts could be touched.
  const enlarge = node(
    'showBtn',
    CARD,
    component(Button, { onClick: () => page.ShowBtnClick(reward) }),
    picture('sign', 'round_enlarge', { x: VIEW.width / 2 - 32, y: FOOT_Y, scale: 0.66 }),
  );
  const parts = [enlarge, made.getBtn, made.power, made.lock];
  const view = assign(mount('view', VIEW, ground, made.set, made.frame), { y: RAISED });
  card(name, { ...CARD, ...place }, view, ...parts).attach(made);
  return made;
}
