import { friendSkeleton } from '../../../art/letterDress/skeletons';
import { GROUND } from '../../../art/person/measures';
import {
  assign,
  Button,
  Component,
  clamp,
  component,
  Label,
  Mask,
  type Node,
  type NodeProps,
  node,
  type ParticleEffect,
  Particles,
  SCREEN_RESIZED,
  Shape,
  Skeleton,
  Sprite,
  screen,
  Toggle,
  ToggleGroup,
} from '../../engine';
import { ChangePageUI, PRICE, REWARD, STEPS, type Step } from '../../game/letterdress/ChangePageUI';
import { LetterDress } from '../../game/letterdress/LetterDress';
import { type Photo, PhotoBooth } from '../../game/letterdress/PhotoBooth';
import { priceBadge, videoBadge } from '../chapter/optionPanel';
import {
  blocker,
  FULL,
  hold,
  picture,
  pictureButton,
  priceTag,
  stretched,
  surface,
  text,
  textButton,
  WHITE,
} from '../kit';

const FRIENDS = [1, 2, 3, 4, 5, 6, 7, 8];
const OPTIONS = [1, 2, 3];
/** The options' panel; its middle lies so far above the screen's foot. */
const TRAY = { width: 716, height: 256, y: 146 };
/** The counter on which the panel lies hides the backdrop's lower edge. */
const COUNTER = 266;
const CARD = 178;
const GAP = 226;
/** The price lies below the picture, which shows a face. */
const BADGE = { y: -CARD / 2 - 10, scale: 0.86 };
/** Where the page puts its row of options. */
const ROW_Y = -543;

/** The floor mark on the screen, counted from its foot, and on the backdrops, from their 0,0 and from their top. */
const FLOOR = { y: 390, below: 295, high: 962 };
const BACKDROP_WIDTH = 750;
/** A friend's size where the screen leaves so much room between the bar and the panel. */
const FRIEND = { scale: 0.71, room: 824 };
const BAR = 120;

const PHOTO = { width: 320, height: 590, edge: 18, foot: 76 };
/** The old photo hangs beside the friend. */
const HUNG = { x: -276, y: -272, scale: 0.38, angle: 7 };
const FILM = { x: 292, y: -150, frame: 62, step: 108 };

const CONFETTI: ParticleEffect = {
  pictures: ['bit_strip', 'bit_curl', 'bit_heart', 'bit_star'],
  colours: [0xff7fa6, 0xffc84a, 0x5fdccb, 0xffffff],
  burst: 70,
  life: [1.6, 3],
  area: [700, 200],
  speed: [40, 260],
  gravity: 420,
  drag: 0.5,
  size: [0.4, 0.9],
  angle: [0, 360],
  spin: [-260, 260],
  fadeOut: 0.3,
};

/** Lets the backdrop cover the screen round its floor mark, and gives the friend the room that there is. */
class BoothSize extends Component {
  backdrop!: Node;
  friends!: Node;

  onLoad() {
    this.listen(SCREEN_RESIZED, this.apply);
    this.apply();
  }

  private apply() {
    const { width, height } = screen.size;
    const above = height - FLOOR.y;
    this.backdrop.scale = Math.max(width / BACKDROP_WIDTH, above / FLOOR.high);
    this.friends.scale = FRIEND.scale * clamp((above - BAR) / FRIEND.room, 0.7, 1.2);
  }
}

/** The photo booth in which a letter friend is dressed. */
export function changePage(): Node {
  const booth = new PhotoBooth();
  const page = component(ChangePageUI, { booth });

  const backdrop = scenery(booth, picture('mark', 'booth_mark'));
  const behind = hold(node('behind', {}, backdrop), { bottom: FLOOR.y });
  page.bg5 = hold(node('bg5', {}, behind, strip(COUNTER + 8, 0xe3d6ff), strip(COUNTER, 0xa98be8)), FULL);

  page.allperson = FRIENDS.map(figure);
  const friends = node('allperson', {}, ...page.allperson.map((each) => each.node));
  hold(friends, { bottom: FLOOR.y });

  booth.before = photo('before', '以前', 0, HUNG);
  booth.after = photo('after', '现在', 255);
  booth.after.place.add(assign(scenery(booth), { scale: 0.94 }));
  const wall = hold(node('wall', {}, booth.before.node, film(page, booth)), { top: 0 });

  page.getPage = album(page, booth);
  booth.flash = hold(node('flash', { opacity: 0 }, component(Shape)), FULL);
  const made = blocker('changePage', page.bg5, friends, wall, tray(page, booth), page.getPage, booth.flash);
  for (const part of [page, booth, component(BoothSize, { backdrop, friends })]) made.attach(part);
  return made;
}

/** Lies across the screen's foot. */
const strip = (height: number, colour: number): Node =>
  hold(node('counter', { height, colour }, component(Shape)), { left: 0, right: 0, bottom: 0 });

/** A backdrop on which people stand at the node's 0,0. */
function scenery(booth: PhotoBooth, ...marks: Node[]): Node {
  const sprite = component(Sprite, { pinned: true });
  booth.backdrops.push(sprite);
  return node('backdrop', {}, node('picture', { y: FLOOR.below }, sprite), ...marks);
}

/** A friend, standing on the node's 0,0. */
function figure(friend: number): LetterDress {
  const bodySK = component(Skeleton, { data: friendSkeleton(friend), idle: 'weary' });
  const dress = component(LetterDress, { bodySK });
  node(`${friend}`, { active: false }, dress, node('body', { y: GROUND }, bodySK));
  return dress;
}

function photo(name: string, title: string, fogginess: number, props: NodeProps = {}): Photo {
  const { width, height, edge, foot } = PHOTO;
  const y = (foot - edge) / 2;
  const place = node('place', { y: 34 - height / 2, scale: 0.66 });
  const fog = node('fog', { width, height, colour: 0x4b3a5c, opacity: fogginess }, component(Shape));
  const made = surface(
    name,
    'card',
    { width: width + 2 * edge, height: height + edge + foot, ...props },
    node('ground', { width, height, y, colour: 0xe3d9e8 }, component(Shape, { radius: 10 })),
    node('view', { width, height, y }, component(Mask, { radius: 10 }), place, fog),
    text('title', title, { y: (foot - height - edge - foot) / 2, size: 40, weight: 900 }),
    picture('tape', name === 'before' ? 'tape_gold' : 'tape_coral', { y: (height + edge + foot) / 2, angle: 3 }),
  );
  return { node: made, place, fog };
}

/** A frame for each page, to which it leads; the present one is lit. */
function film(page: ChangePageUI, booth: PhotoBooth): Node {
  const yOf = (i: number) => -FILM.frame - FILM.step * i;
  const frames = STEPS.map((_, i) => picture('frame', '', { y: yOf(i) }));
  const size = { width: 96, height: 96 };
  booth.lights = STEPS.map((_, i) =>
    node('light', { ...size, y: yOf(i), colour: 0xffd75e, opacity: 0, active: false }, component(Shape, { radius: 8 })),
  );
  const buttons = STEPS.map((number, i) =>
    node(`frame${number}`, { ...size, y: yOf(i) }, component(Button, { onClick: () => page.FrameClick(number) })),
  );
  booth.finger = picture('finger', 'finger1', { x: -24, scale: 0.5, active: false });
  booth.frames = frames.map((frame) => frame.getComponent(Sprite)!);
  booth.focus = assign(stretched('focus', 'focus', 102, 102), { y: -FILM.frame, colour: 0xffd75e });
  const empty = node('empty', {}, component(Sprite, { picture: 'booth_film', pinned: true }));
  return node(
    'film',
    { x: FILM.x, y: FILM.y },
    empty,
    ...frames,
    ...booth.lights,
    booth.focus,
    ...buttons,
    booth.finger,
  );
}

function tray(page: ChangePageUI, booth: PhotoBooth): Node {
  page.chooseParent = node('Rect', { y: ROW_Y }, ...STEPS.map((step) => options(page, step)));
  booth.cards = node('cards', { width: BACKDROP_WIDTH, y: -ROW_Y }, page.chooseParent);
  page.leftBtn = pictureButton('leftBtn', 'round_back', { x: -322, y: 196 }, () => page.LeftBtnClick());
  page.rightBtn = pictureButton('rightBtn', 'round_forward', { x: 322, y: 196 }, () => page.RightBtnClick());
  booth.nextBtn = page.rightBtn;
  page.confirmBtn = textButton('confirmBtn', '确定', { tone: 'mint', width: 270, scale: 0.88, active: false }, () =>
    page.ConfirmBtnClick(),
  );
  const words = text('words', '', { size: 30, width: 230, height: 44, colour: WHITE });
  const hint = surface('hint', 'toast', { y: 170, width: 270, height: 66 }, words);
  booth.hint = words.getComponent(Label)!;
  const shoot = node('shoot', { y: 170 }, page.confirmBtn);
  booth.shootBtn = shoot;
  const view = node(
    'view',
    { width: TRAY.width - 30, height: TRAY.height },
    component(Mask, { radius: 30 }),
    booth.cards,
  );
  booth.tray = surface('tray', 'panel_lavender', TRAY, view, page.leftBtn, page.rightBtn, hint, shoot);
  return hold(booth.tray, { bottom: TRAY.y - TRAY.height / 2 });
}

/** The options of a step. */
function options(page: ChangePageUI, step: Step): Node {
  const onChange = (toggle: Toggle) => page[`Step${step}ToggleChanged`](toggle);
  return node(`${step}`, {}, component(ToggleGroup, { onChange }), ...OPTIONS.map(option));
}

function option(number: number): Node {
  const mark = node(
    'mark',
    {},
    assign(stretched('frame', 'focus', CARD + 10, CARD + 10), { colour: 0x22b8a6 }),
    picture('check', 'round_check', { x: CARD / 2 - 22, y: CARD / 2 - 22 }),
  );
  return node(
    `${number}`,
    { x: (number - 2) * GAP, y: 16, width: CARD, height: CARD },
    component(Toggle, { mark }),
    picture('main', '', { scale: CARD / 120 }),
    mark,
    priceBadge('gold', PRICE, BADGE),
    videoBadge('ad', BADGE),
  );
}

/** The finished photos. */
function album(page: ChangePageUI, booth: PhotoBooth): Node {
  page.partNode = picture('partNode', 'beams', { y: 20, scale: 1.7, opacity: 0 });
  booth.confetti = node('confetti', { y: 420, active: false }, component(Particles, { effect: CONFETTI }));
  const made = blocker(
    'getPage',
    hold(node('ground', { colour: 0x9a7fe0 }, component(Shape)), FULL),
    page.partNode,
    booth.after.node,
    booth.confetti,
    surface(
      'diamond',
      'pill',
      { y: -412, width: 190, height: 66 },
      priceTag('reward', REWARD.kind, `×${REWARD.amount}`, { size: 42 }),
    ),
    textButton('close', '收下', { tone: 'mint', y: -530, width: 300 }, () => page.GetCloseBtnClick()),
  );
  made.active = false;
  return made;
}
