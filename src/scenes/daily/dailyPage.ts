/*
 * Builds the hub page, on which three things on a vanity lead to the wheel, the capsule machine
 * and the sign-in. Layout coordinates from the picture are turned into node positions, and each
 * entry is a button with its thing, shine, red dot and timer. A Beckon component animates the
 * entry and reads the red dot's active flag, so whoever switches the dot also switches the shine
 * and the hopping. The entries' nodes are copied into a DailyPageUI component, which receives the
 * clicks.
 */
import { DAYS, HOUSE_HEIGHT, HOUSE_SCALE, MIRROR, PLACES, WINDOW_SCALE } from '../../../art/daily/layout';
import { assign, Button, Component, component, type Node, node, tween } from '../../engine';
import { DailyPageUI } from '../../game/daily/DailyPageUI';
import { PageReport } from '../../game/UI/PageReport';
import { EasingType, RepeatType, Tweener, TweenType } from '../../tools/Tweener';
import { blocker, closeButton, hold, hoursLeft, picture, surface, TONE_INK, type Tone, text } from '../kit';

/** The middle of a thing and its drawer, and where the drawer's name stands under it. */
const MIDDLE = -325;
const DRAWER = -178;
const SECONDS_OF_A_TURN = 24;

/** Lets a thing shine and hop for as long as its red dot shows. */
class Beckon extends Component {
  thing!: Node;
  shine!: Node;
  tip!: Node;
  /** Seconds before the first hop, so that things hop in turn. */
  delay = 0;

  /**
   * With delay 0.4 the thing grows from 0.16 to 0.56 seconds and hops first at about 1.46, if its
   * dot is active then; dot and shine fade in from 0.51.
   */
  start() {
    const { delay, shine, thing, tip } = this;
    tween(shine)
      .forever(tween(shine).by(SECONDS_OF_A_TURN, { angle: -360 }))
      .start();
    thing.scale = 0;
    // They belong to a thing that is there.
    for (const part of [shine, tip]) {
      part.opacity = 0;
      tween(part)
        .wait(delay * 0.4 + 0.35)
        .to(0.2, { opacity: 255 })
        .start();
    }
    const land = tween(thing).to(0.1, { scaleX: 1.08, scaleY: 0.93 }, 'quadOut').to(0.2, { scale: 1 }, 'backOut');
    const jump = tween(thing)
      .to(0.1, { scaleX: 1.06, scaleY: 0.93 }, 'quadOut')
      .to(0.16, { y: 34, scaleX: 0.96, scaleY: 1.05 }, 'quadOut')
      .to(0.16, { y: 0 }, 'quadIn')
      .together(land);
    tween(thing)
      .wait(delay * 0.4)
      .to(0.4, { scale: 1 }, 'backOut')
      .wait(0.5 + delay)
      .call(() => this.hopOn(jump))
      .start();
  }

  update() {
    this.shine.active = this.tip.active;
  }

  private hopOn(jump: ReturnType<typeof tween<Node>>) {
    const { thing } = this;
    // The dot is looked at once per round, when the tween is built. Without it the round is a mere
    // pause of 2.4 seconds, which keeps the loop alive, so a dot that comes later still brings the
    // hops back.
    const next = () => {
      const hop = tween(thing);
      if (this.tip.active) hop.together(jump);
      hop.wait(2.4).call(next).start();
    };
    next();
  }
}

interface Entry {
  name: string;
  label: string;
  tone: Tone;
  delay: number;
}

/** One of the things on the vanity, with its drawer. */
function entry(place: keyof typeof PLACES, { name, label, tone, delay }: Entry, onClick: () => void, ...parts: Node[]) {
  const [x, y] = PLACES[place];
  // PLACES counts from the upper left corner with y downwards, nodes from the middle with y
  // upwards. The button itself sits at MIDDLE, so that is taken off: y = 600 gives feet = 67 + 325
  // = 392.
  const feet = 667 - y - MIDDLE;
  const tip = picture('tip', 'red_dot', { x: 88, y: feet + 292 });
  const time = hoursLeft(14, 26);
  // The thing hangs in a feet node of its own because the hop sets its y to 34 and back to 0. Its
  // picture is raised by 185, so that scaling squashes it towards the feet.
  const thing = node('thing', {}, picture('picture', `hub_${place}`, { y: 185 }), ...parts);
  const shine = picture('shine', 'hub_ready', { y: feet + 160, scale: 1.1 });
  const button = node(
    name,
    { x: x - 375, y: MIDDLE, width: 226, height: 480 },
    component(Button, { onClick }),
    component(Beckon, { thing, shine, tip, delay }),
    shine,
    node('feet', { y: feet }, thing),
    surface('timer', 'toast', { y: feet - 22, width: 166, height: 44 }, ...time.parts),
    tip,
    text('label', label, { y: DRAWER, size: 36, weight: 900, outlined: TONE_INK[tone] }),
  );
  return { button, tip, time: time.label };
}

/** The shadow of a thing that comes with a merge level. */
function shadow(place: keyof typeof PLACES, level: number): Node {
  const [x, y] = PLACES[place];
  // Here the outer node stays at y = 0, so MIDDLE isn't taken off; the label adds it instead and
  // lands at -503, level with an entry's name.
  const feet = 667 - y;
  return node(
    'lock',
    { x: x - 375 },
    picture('shadow', `hub_${place}`, { y: feet + 185, colour: 0x8473a8, opacity: 190 }),
    picture('lock', 'lock', { y: feet + 150 }),
    text('label', `${level}级开启`, { y: MIDDLE + DRAWER, size: 32, weight: 900, outlined: TONE_INK.grey }),
  );
}

/** The windows of the little house, as the sign-in opens them. */
const windows = () =>
  DAYS.map(([x, y], i) =>
    node(
      'window',
      { x: x * HOUSE_SCALE, y: (HOUSE_HEIGHT - y) * HOUSE_SCALE, scale: HOUSE_SCALE * WINDOW_SCALE },
      picture('lit', `window_lit${(i % 3) + 1}`),
      picture('flowers', `flower_box${(i % 3) + 1}`),
    ),
  );

const BULBS = 22;
/** Every other bulb around the mirror; they shine in turn. */
const bulbs = (first: 0 | 1) =>
  node(
    'bulbs',
    { opacity: 0 },
    component(Tweener, {
      tweenType: TweenType.Opacity,
      repeatType: RepeatType.Yoyo,
      easing: EasingType.sineOut,
      startVal: first ? 255 : 40,
      endVal: first ? 40 : 255,
      duaring: 0.9,
      repeatCount: -1,
    }),
    ...Array.from({ length: BULBS / 2 }, (_, i) => {
      // The calls with 0 and 1 share the ring's 22 slots: one takes 0, 2, 4 and so on, the other
      // 1, 3, 5, which is why BULBS has to be even. Slot 0 stands at 0.5 / 22 of a turn, about 8
      // degrees.
      const angle = ((2 * i + first + 0.5) / BULBS) * 2 * Math.PI;
      return picture('bulb', 'bit_glow', {
        x: 261 * Math.cos(angle),
        y: 237 - 287 * Math.sin(angle),
        scale: 0.55,
        colour: 0xfff3b8,
      });
    }),
  );

/** A vanity on which the wheel, the capsule cat and the house of the sign-in stand small. */
export function dailyPage(): Node {
  const page = new DailyPageUI();
  const wheel = entry('wheel', { name: 'RotBtn', label: '幸运转盘', tone: 'coral', delay: 0 }, () =>
    page.RotBtnClick(),
  );
  const lottery = entry('capsules', { name: 'lotBtn', label: '扭蛋机', tone: 'mint', delay: 0.4 }, () =>
    page.LottoryBtnClick(),
  );
  // Made before the entry, since the same nodes are held by the page and hung on the house.
  page.windows = windows();
  const daily = entry(
    'signIn',
    { name: 'dailyBtn', label: '每日签到', tone: 'lavender', delay: 0.8 },
    () => page.DailyBtnClick(),
    ...page.windows,
  );
  page.rotLock = shadow('wheel', 3);
  page.lotLock = shadow('capsules', 4);
  assign(page, { RotBtn: wheel.button, rotTip: wheel.tip, rotTime: wheel.time });
  assign(page, { lotBtn: lottery.button, lottoryTip: lottery.tip, lottoryTime: lottery.time });
  assign(page, { dailyBtn: daily.button, dailyTip: daily.tip, dailyTime: daily.time });
  const made = blocker(
    'dailyPage',
    picture('ground', 'hub'),
    picture('mirror', 'hub_mirror', { x: MIRROR[0] - 375, y: 667 - MIRROR[1] }),
    bulbs(0),
    bulbs(1),
    page.rotLock,
    page.lotLock,
    daily.button,
    wheel.button,
    lottery.button,
    hold(
      closeButton({}, () => page.CloseBtnClick()),
      { right: 24, top: 108 },
    ),
  );
  made.attach(page);
  made.attach(component(PageReport, { banner: 24 }));
  return made;
}
