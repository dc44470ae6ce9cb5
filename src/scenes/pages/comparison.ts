import { Button, component, Label, Mask, type Node, node, Shape } from '../../engine';
import { contentOf, Gift } from '../../game/DataMgr/gifts';
import type { HandbookPageUI } from '../../game/UI/HandbookPageUI';
import { HandbookPreview } from '../../game/UI/HandbookPreview';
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

const CARD = { width: 290, height: 390 };
const UPPER = 160;
const LOWER = -248;
const VIEW = { width: 262, height: 362 };
const LARGE = { width: 660, height: 880 };
/** Homes are wide: a higher photo would show mostly floor. */
const LARGE_ROOM = { width: LARGE.width, height: 660 };
/** How far the frame reaches beyond the photo. */
const EDGE = -14 - BLEED;
const GROUND = 0xffe3ea;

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
    { width: 670, height: 970, y: -20, tone: 'mint', title: ' ' },
    text('before', '改造前', { x: -152, y: 384, size: 32, weight: 900 }),
    text('after', '改造后', { x: 152, y: 384, size: 32, weight: 900, colour: RED_INK }),
    ...page.previews.map((each) => each.node),
    ...[UPPER, LOWER].map((y) => picture('arrow', 'round_forward', { y, scale: 0.8 })),
  );
  page.changeTitle = box.find('title/label')!.getComponent(Label)!;
  page.changeClose = closeButton({ x: 318, y: 467 }, () => page.ChangeCloseBtn(), 'changeClose');
  box.add(page.changeClose);

  page.main = node('main');
  page.previewSize = VIEW;
  page.largeSize = { person: LARGE, room: LARGE_ROOM };
  const close = () => page.ShowPageCloseBtnClick();
  page.photo = node(
    'photo',
    LARGE,
    hold(stretched('frame', 'photo_frame', 0, 0), { left: EDGE, right: EDGE, top: EDGE, bottom: EDGE }),
    hold(mount('view', LARGE, node('ground', { ...LARGE, colour: GROUND }, component(Shape)), page.main), FULL),
    blocker('cover'),
    hold(closeButton({ x: LARGE.width / 2 }, close), { top: -36 }),
  );
  const beside = hold(node('beside', {}, component(Button, { onClick: close })), FULL);
  page.showPage = blocker('showPage', dim('dim', 210), beside, page.photo);
  page.showPage.active = false;
  page.changePage = blocker('changePage', dim(), box, page.showPage);
  page.changePage.active = false;
  return page.changePage;
}

function preview(page: HandbookPageUI, reward: number, name: string, place: { x: number; y: number }) {
  const made = new HandbookPreview();
  const [energy] = contentOf(Gift.Handbook);
  const ground = node('ground', { ...VIEW, colour: GROUND }, component(Shape));
  made.frame = node('content');
  made.getBtn = textButton('getBtn', '领取', { tone: 'gold', width: 200, x: -18, y: -148, scale: 0.8 }, () =>
    page.GetBtnClick(reward),
  );
  made.getBtn.add(picture('tip', 'red_dot', { x: 92, y: 40 }));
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
    VIEW,
    component(Button, { onClick: () => page.ShowBtnClick(reward) }),
    picture('sign', 'round_enlarge', { x: VIEW.width / 2 - 28, y: 28 - VIEW.height / 2, scale: 0.6 }),
  );
  const parts = [enlarge, made.getBtn, made.power, made.lock];
  card(name, { ...CARD, ...place }, mount('view', VIEW, ground, made.frame), ...parts).attach(made);
  return made;
}
