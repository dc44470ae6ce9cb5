import {
  assign,
  component,
  Label,
  Layout,
  Mask,
  type Node,
  type NodeProps,
  node,
  type Point,
  Shape,
  Sprite,
  tween,
} from '../../engine';
import { CapsuleCat } from '../../game/lottery/CapsuleCat';
import { Lottery } from '../../game/lottery/Lottery';
import { PRICE } from '../../game/lottery/LotteryConf';
import { PrizeCapsule } from '../../game/lottery/PrizeCapsule';
import { Tumble } from '../../game/lottery/Tumble';
import { PageReport } from '../../game/UI/PageReport';
import {
  blocker,
  card,
  closeButton,
  Fit,
  FULL,
  hold,
  hoursLeft,
  panel,
  picture,
  priceTag,
  ribbon,
  surface,
  TONE_INK,
  type Tone,
  text,
  textButton,
  WHITE,
} from '../kit';
import { effectPool } from '../parts/effectPool';
import { strewn } from './strewn';

const GROUND = 0x8a5aa8;
/** What the currency bar takes of the screen's height. */
const BAR = 95;
const slots = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** Where the capsules hang before they fall, in rows. */
const capsulePlace = (i: number) => ({ x: -140 + (i % 4) * 92 + (i > 3 ? 30 : 0), y: 130 - Math.floor(i / 4) * 108 });

/** The presents of ten draws: rows of three, four and three. */
const presentPlace = (i: number) => {
  const [row, place, count] = i < 3 ? [0, i, 3] : i < 7 ? [1, i - 3, 4] : [2, i - 7, 3];
  return { x: (place - (count - 1) / 2) * 172, y: 205 - row * 205 };
};

/** From there a single capsule comes; ten fall from above. */
const MOUTH = { x: 0, y: -110, scale: 0.3 };
const ABOVE = { y: 900, scale: 1 };

const labelOf = (made: Node) => made.getComponent(Label)!;
const spriteOf = (made: Node) => made.getComponent(Sprite)!;

/** A cat with a head full of capsules, and the prizes that are in them. */
export function lottery(): Node {
  const page = new Lottery();
  const counter = hoursLeft(76, 22);
  page.counter = counter.label;
  page.oneBtn = drawButton('oneBtn', '抽一次', PRICE.one, 'coral', () => page.onClick_one());
  page.tenBtn = drawButton('tenBtn', '抽十次', PRICE.ten, 'gold', () => page.onClick_ten());
  const title = ribbon('title', '扭蛋机', 'mint', 440);
  title.y = 515;
  const asleep = node('emptyTip', { y: -592, active: false }, emptyTime(page));
  page.emptyTip = asleep;
  page.box = machine(page);
  const content = node(
    'content',
    { y: BAR / 2 },
    strewn(['capsule1', 'capsule4', 'capsule7', 'capsule10', 'capsule3', 'capsule6']),
    title,
    closeButton({ x: 311, y: 515 }, () => page.onClick_close()),
    node('place', { y: 212, scale: 0.84 }, page.box),
    prizes(page),
    surface('time', 'toast', { x: 230, y: -196, width: 258, height: 42 }, hourglass(-106, 0.65), ...counter.parts),
    asleep,
    node('buttons', { y: -592 }, component(Layout, { spacingX: 38, fits: true }), page.oneBtn, page.tenBtn),
  );
  page.resultPage = result(page);
  const made = blocker(
    'Lottery',
    hold(node('ground', { colour: GROUND, blocksTouches: true }, component(Shape)), FULL),
    turning('rays', { y: 200, scale: 3, colour: 0xd9b3ee, opacity: 90 }),
    picture('light', 'light', { y: 200, scale: 3, colour: 0xffd9f0, opacity: 150 }),
    node('fit', { width: 750, height: 1334 - BAR }, component(Fit, { top: BAR }), content),
    page.resultPage,
  );
  made.attach(page);
  made.addComponent(PageReport, { point: '2014', banner: 23 });
  return made;
}

const hourglass = (x: number, scale: number) => picture('hourglass', 'glyph_hourglass', { x, scale });

function emptyTime(page: Lottery): Node {
  const time = text('time', '', { x: 18, size: 30, weight: 900, colour: WHITE });
  page.emptyTime = labelOf(time);
  return surface('plate', 'toast', { width: 590, height: 72 }, hourglass(-255, 0.9), time);
}

function turning(name: string, props: NodeProps): Node {
  const beams = picture(name, 'beams', props);
  tween(beams)
    .forever(tween(beams).by(40, { angle: -360 }))
    .start();
  return beams;
}

function drawButton(name: string, label: string, price: number, tone: 'coral' | 'gold', onClick: () => void): Node {
  const made = textButton(name, '', { tone, width: 300 }, onClick);
  const style = { y: 5, weight: 900, outlined: TONE_INK[tone as Tone] } as const;
  made.add(text('what', label, { ...style, x: -62, size: 36 }));
  made.add(priceTag('price', 'diamond', price, { ...style, x: 64, size: 34 }));
  return made;
}

function machine(page: Lottery): Node {
  const cat = new CapsuleCat();
  page.balls = node(
    'balls',
    { active: false },
    ...slots.map((k, i) => picture(String(k), `capsule${k}`, capsulePlace(i))),
  );
  cat.ball = node('ball');
  page.balls.addComponent(Tumble, { glass: 234, ball: 55, drum: cat.ball });
  cat.resultBall = picture('resultBall', 'capsule1', { opacity: 0 });
  cat.bell = picture('bell', 'machine_bell', { y: -208, angle: -10 });
  cat.blink = picture('blink', 'machine_blink', { opacity: 0 });
  cat.tongue = picture('tongue', 'machine_tongue', { y: -128, scaleY: 0 });
  const breath = [0, 1, 2].map((i) => {
    const letter = text('z', 'z', { size: 44 + 14 * i, weight: 900, outlined: TONE_INK.lavender, opacity: 0 });
    const rise = tween(letter)
      .wait(0.7 * i)
      .drive(2.4, (t) => {
        assign(letter, {
          x: 96 + 70 * t + 12 * Math.sin(9 * t),
          y: 30 + 190 * t,
          opacity: 255 * Math.sin(t * Math.PI),
        });
      })
      .wait(0.7 * (2 - i));
    tween(letter).forever(rise).start();
    return letter;
  });
  cat.sleep = node('sleep', { active: false }, picture('mouth', 'machine_asleep', { y: -95 }), ...breath);
  cat.poured = slots.map((k) => picture('poured', `capsule${k}`, { opacity: 0 }));
  // The capsule comes out of the mouth, whose upper edge hides it before.
  const throat = node(
    'throat',
    { y: -46, width: 150, height: 150, anchorY: 1 },
    component(Mask, { radius: 34 }),
    node('way', { y: -44, scale: 0.9 }, cat.resultBall),
  );
  cat.head = node('head', {}, picture('back', 'machine_back'), cat.ball, page.balls, picture('glass', 'machine_glass'));
  cat.body = node(
    'body',
    { y: -292, scale: 0.94 },
    picture('fur', 'machine_body'),
    cat.blink,
    cat.tongue,
    throat,
    cat.sleep,
    ...cat.poured,
  );
  page.cat = cat;
  return node('cat', {}, cat, cat.head, cat.body, cat.bell);
}

/** The list of the day's prizes. */
function prizes(page: Lottery): Node {
  const cells = slots.map((k, i) => {
    const icon = picture(String(k), '', { y: 8, scale: 0.95 });
    const count = text('count', '×999', {
      x: 54,
      y: -34,
      size: 27,
      weight: 900,
      align: 'right',
      outlined: TONE_INK.lavender,
    });
    const check = picture('check', 'stamp_done', { y: 6, scale: 0.7, active: false });
    page.icons.push(spriteOf(icon));
    page.countNode.push(labelOf(count));
    page.checks.push(check);
    const place = { x: (i % 5) * 132 - 264, y: i < 5 ? 62 : -50 };
    return card(`prize${k}`, { ...place, width: 122, height: 106 }, icon, count, check);
  });
  const title = ribbon('title', '今日奖品', 'gold', 330);
  assign(title, { x: -196, y: 162, scale: 0.8 });
  const rules = '每次抽出一件今日奖品，绝不重复，最多抽十次';
  return panel(
    'prizes',
    { y: -374, width: 700, height: 318, tone: 'mint' },
    ...cells,
    text('rules', rules, { y: -125, size: 23 }),
    title,
  );
}

function result(page: Lottery): Node {
  const sparks = effectPool(
    'spark',
    1.2,
    { pictures: ['bit_ring'], burst: 1, life: 0.45, size: 0.4, endSize: 5, fadeOut: 0.8, isGlowing: true },
    {
      pictures: ['bit_sparkle', 'bit_star'],
      colours: [0xffe08a, 0xffffff, 0xffb3c7],
      burst: 14,
      life: [0.5, 1.1],
      speed: [140, 380],
      drag: 0.8,
      size: [0.3, 0.8],
      spin: [-200, 200],
      fadeOut: 0.5,
    },
  );
  const present = (name: string, scale: number, place: Point, source = MOUTH) => {
    const prize = new PrizeCapsule();
    const half = (part: string, fillStart: number) =>
      node(part, {}, component(Sprite, { kind: 'vertical', fillStart, fillRange: 0.5 }));
    const [upper, lower] = [half('upper', 0.5), half('lower', 0)];
    const icon = picture('icon', '', { y: 8, scale: 1.25 });
    const count = text('count', '', { y: -62, size: 34, weight: 900, outlined: TONE_INK.coral });
    const bottom = picture('bottom', 'light', { scale: 0.42, colour: 0xffe9b0 });
    assign(prize, {
      upper: spriteOf(upper),
      lower: spriteOf(lower),
      icon: spriteOf(icon),
      count: labelOf(count),
    });
    prize.inside = [bottom, node('item', {}, icon, count)];
    prize.source = source;
    prize.sparks = sparks;
    return node(name, { ...place, scale }, prize, ...prize.inside, lower, upper);
  };
  const one = present('one', 2, { x: 0, y: 60 });
  const ten = slots.map((k, i) => present(String(k), 1.1, presentPlace(i), { ...presentPlace(i), ...ABOVE }));
  page.one = one.getComponent(PrizeCapsule)!;
  page.ten = ten.map((each) => each.getComponent(PrizeCapsule)!);
  const made = blocker(
    'resultPage',
    hold(node('dim', { colour: 0x63358a, blocksTouches: true }, component(Shape)), FULL),
    turning('beams', { y: 40, scale: 1.7, colour: 0xffe9b0, opacity: 110 }),
    node('one', {}, one),
    node('ten', {}, ...ten),
    sparks.node,
  );
  return assign(made, { active: false });
}
