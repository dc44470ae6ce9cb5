/** Drafts of whole pages, 750 x 1334, to be built as scenes from the same parts. */

import { letters } from '../../tables/letters';
import { subjects } from '../common/subjects';
import { itemDrawings } from '../items';
import {
  at,
  box,
  clip,
  extent,
  fill,
  glow,
  lin,
  oval,
  rad,
  soft,
  star,
  TONES,
  type ToneName,
  text,
  WHITE,
} from '../kit';
import { friends } from '../letterDress';
import { clothesAlone, dressed, hairAlone } from '../letterDress/character';
import { actor } from '../person/actor';
import { levelDisc, levelRing, redDot } from '../ui/bars';
import { buttonFace, roundControl } from '../ui/buttons';
import { finger } from '../ui/effects';
import { glyph } from '../ui/glyphs';
import { hud } from '../ui/hudIcons';
import { currency } from '../ui/icons';
import { beams, doneStamp, lock, tape } from '../ui/rewards';
import { card, panel, pill, ribbon, toast } from '../ui/surfaces';
import { evening, flowerBox, house, houseWindow, SHUTTERS } from './advent';
import { seatBack, seatFace, silhouette, stageRail, theatre } from './audience';
import { boothFrame, boothMark, filmStrip, rooftop } from './booth';
import { bell, capsule, machineBack, machineBody, machineGlass } from './capsules';
import { doodles } from './doodles';
import { miniatures, mirror, ready, vanity } from './hub';
import { DAYS, HOUSE, MIRROR, PLACES, WINDOW_SCALE } from './layout';
import { ENVELOPES, papers } from './papers';
import { desk, envelope, polaroid, postmark, stamp } from './post';
import { compactLid, compactRim, lipstickPointer, puff, wheelPans } from './wheel';

const [W, H] = [750, 1334];
const all = box(0, 0, W, H, 0);

const words = (x: number, y: number, content: string, size: number, tone?: ToneName, colour?: string) =>
  text(x, y, content, tone ? { size, weight: 900, colour: WHITE, outline: TONES[tone].ink } : { size, colour });

const button = (x: number, y: number, w: number, label: string, tone: ToneName, sign = '') =>
  at(
    x,
    y,
    buttonFace(w, 100, tone) + (sign ? at(-w / 2 + 54, -5, sign) : '') + words(sign ? 24 : 0, -6, label, 38, tone),
  );

const title = (y: number, label: string, tone: ToneName, w = 440) =>
  at(W / 2, y, ribbon(w, tone) + words(0, -11, label, 46, tone));
const close = (x: number, y: number) => at(x, y, roundControl('close', 'coral'));

function currencies(
  values: readonly [keyof typeof currency, number, number][] = [
    ['energy', 100, 138],
    ['gold', 860, 168],
    ['diamond', 94, 168],
    ['heart', 5, 122],
  ],
): string {
  let x = 122;
  const slots = values.map(([name, value, w]) => {
    const made = at(
      x + w / 2,
      62,
      pill(w, 50) +
        at(-w / 2 + 30, 0, currency[name](), 0.56) +
        text(-w / 2 + 62, 0, String(value), { size: 26, weight: 900, anchor: 'start' }),
    );
    x += w + 8;
    return made;
  });
  return at(64, 62, levelDisc() + levelRing() + words(0, 0, '6', 34, 'mint')) + slots.join('');
}

const veil = () =>
  fill(
    all,
    rad(
      [
        ['#B56AC0', 0.35],
        ['#4A1F74', 0.78],
      ],
      0.5,
      0.45,
      0.8,
    ),
  );
const salon = () =>
  fill(all, lin(['#FFD9E6', '#F3C9EC', '#D9BDF2'])) +
  Array.from({ length: 10 }, (_, i) => fill(box(i * 80 + 10, 0, 36, H, 0), WHITE, 0.2)).join('');

/** The compact snaps open, light runs over its mirror, and each spin lifts a cloud of powder. */
function wheelScreen(): string {
  const [x, y, r] = [375, 800, 336];
  const amount = ['1', '10', '20', '2', '5', '30', '15', '15'];
  const labels = amount
    .map((value, i) => at(x, y, at(0, -r * 0.424, words(0, 0, `×${value}`, 30, 'coral'), 1, 0), 1, i * 45))
    .join('');
  return (
    salon() +
    veil() +
    at(375, 640, beams(620), 1) +
    at(375, 404, compactLid(256)) +
    words(375, 282, '每8小时可', 36, undefined, '#8A4F8E') +
    words(375, 332, '免费抽奖一次', 36, undefined, '#8A4F8E') +
    fill(box(270, 548, 210, 34, 12), lin(['#FFF0B8', '#F3BE4E', '#C9822A'])) +
    at(x, y, compactRim(r) + at(0, 0, wheelPans(r * 0.865))) +
    labels +
    at(x, y, puff(70)) +
    at(x, 548, lipstickPointer()) +
    [
      [110, 560, 17],
      [652, 520, 22],
      [84, 930, 20],
      [670, 960, 15],
      [600, 410, 13],
      [130, 420, 12],
    ]
      .map(([sx, sy, s]) => fill(star(sx, sy, s, 4, 0.28, 0.1), '#FFF6C8'))
      .join('') +
    title(150, '幸运转盘', 'coral') +
    close(686, 150) +
    button(375, 1222, 320, '免费', 'mint') +
    currencies()
  );
}

const PRIZES: [draw: () => string, count: number][] = [
  [itemDrawings.sdrop10[3], 1],
  [currency.gold, 50],
  [currency.energy, 20],
  [itemDrawings.sdrop7[4], 1],
  [currency.diamond, 30],
  [currency.star, 2],
  [itemDrawings.tdrop2[2], 1],
  [currency.gold, 120],
  [itemDrawings.drop5[5], 1],
  [currency.energy, 45],
];

/** The ten draw is only there while nothing is drawn.
 *  Somebody rings the bell: the cat shakes its head full of capsules, swallows, and sticks one out on its tongue. */
function lotteryScreen(): string {
  const x = 375;
  const balls: [number, number, number][] = [
    [-146, 96, 14],
    [-52, 140, -30],
    [52, 144, 20],
    [140, 96, 40],
    [176, -6, -14],
    [-180, -8, 30],
    [-86, 38, -8],
    [20, 44, 8],
    [88, 6, -24],
    [-30, -54, 16],
  ];
  const drawn: number[] = [];
  const prizes = PRIZES.map(([draw, count], i) => {
    const [px, py] = [111 + (i % 5) * 132, 1002 + Math.floor(i / 5) * 112];
    const got = drawn.includes(i);
    return at(
      px,
      py,
      card(122, 108, got ? { top: '#F1E8EF', foot: '#E4D6E2', lip: '#C5B0C4', r: 24 } : { r: 24 }) +
        at(0, -8, `<g opacity="${got ? 0.4 : 1}">${draw()}</g>`, 0.66) +
        text(30, 32, `×${count}`, { size: 22, weight: 900, outline: WHITE }) +
        (got ? at(0, -6, doneStamp(), 0.72) : ''),
    );
  });
  return (
    salon() +
    veil() +
    at(375, 460, beams(640)) +
    at(
      x,
      462,
      at(
        0,
        0,
        machineBack() +
          clip(
            oval(0, 0, 232),
            balls.map(([bx, by, t], i) => (drawn.includes(i) ? '' : at(bx, by, capsule(i + 1, 62), 1, t))).join(''),
          ) +
          machineGlass(),
      ) +
        at(0, 292, machineBody(), 0.94) +
        at(0, 208, bell(), 1, -10),
      0.84,
    ) +
    title(148, '扭蛋机', 'mint') +
    close(686, 148) +
    at(375, 1050, panel(700, 276, 'mint')) +
    at(375, 916, ribbon(330, 'gold') + words(0, -11, '今日奖品', 34, 'gold'), 0.86) +
    prizes.join('') +
    at(636, 888, toast(206, 40) + text(0, 0, '刷新时间 07:59', { size: 20, colour: WHITE })) +
    at(
      206,
      1256,
      buttonFace(300, 100, 'coral') +
        words(-38, -6, '抽一次', 34, 'coral') +
        at(58, -6, currency.diamond(), 0.42) +
        words(104, -6, '15', 32, 'coral'),
    ) +
    at(
      544,
      1256,
      buttonFace(300, 100, 'gold') +
        words(-42, -6, '抽十次', 34, 'gold') +
        at(52, -6, currency.diamond(), 0.42) +
        words(104, -6, '100', 32, 'gold'),
    ) +
    currencies()
  );
}

/** The light climbs the house: today's shutters fly open and the window's new flowers bloom. */
function signInScreen(): string {
  const days: [draw: () => string, label: string][] = [
    [currency.energy, '15'],
    [currency.diamond, '20'],
    [currency.gold, '50'],
    [currency.energy, '30'],
    [currency.diamond, '30'],
    [currency.gold, '100'],
    [hud.hammer, '×3'],
    [hud.bomb, '×3'],
  ];
  const today = 3;
  const windows = days.map(([draw, label], i): [string, boolean] => {
    const [x, y] = DAYS[i];
    const state = i < today ? 'lit' : i === today ? 'today' : 'closed';
    const thing = state === 'closed' ? '' : at(0, 6, draw(), state === 'today' ? 0.94 : 0.74);
    const made = at(
      x,
      y,
      houseWindow(state, SHUTTERS[i % 3], thing) +
        (i < today ? flowerBox(i) + at(42, -40, roundControl('check', 'mint', 44)) : '') +
        (state === 'closed' ? at(0, 4, card(68, 68, { r: 22 }) + at(0, -4, draw(), 0.5)) : '') +
        at(0, 88, pill(132, 34) + text(0, 0, `第${i + 1}天 ${label}`, { size: 21, weight: 900 })),
      WINDOW_SCALE,
    );
    return [made, state === 'today'];
  });
  // today's light falls on its neighbours
  const lit = [...windows].sort(([, a], [, b]) => Number(a) - Number(b)).map(([made]) => made);
  return (
    evening() +
    at(...HOUSE, house() + lit.join('')) +
    title(164, '每日签到', 'lavender') +
    button(196, 1228, 284, '领取', 'mint') +
    button(540, 1228, 340, '两倍领取', 'lavender', glyph.video(WHITE)) +
    currencies()
  );
}

const paragraph = (x: number, y: number, content: string, size: number, gap: number, width: number, colour: string) => {
  const rows = content.split('\n').flatMap((part) => {
    const list: string[] = [];
    let rest = part;
    const room = Math.floor(width / size);
    while (rest.length > room) {
      let cut = room;
      while (/[，。！？：；、”…）》]/.test(rest[cut])) cut -= 1;
      list.push(rest.slice(0, cut));
      rest = rest.slice(cut);
    }
    return [...list, rest];
  });
  return rows.map((row, i) => text(x, y + i * gap, row, { size, colour, anchor: 'start' })).join('');
};

/** The letter unfolds, and the writer's own drawing draws itself while you read. */
function letterScreen(writer: number): string {
  const first = letters[writer];
  const photographed = subjects[writer].after;
  const tints = ['#FFC9D6', '#FFE0A3', '#BFE6F3', '#D9E8FA', '#CFE8C4', '#F8E8CF'];
  const stamps = tints.map((colour, i) => {
    const face = at(0, 0, at(0, -150, actor(subjects[i].after, { eyes: 'happy', mouth: 'laugh' })), 0.36);
    const locked = i > Math.max(1, writer);
    const secret = silhouette(at(0, 0, at(0, -158, actor(subjects[i].after)), 0.25), [0.72, 0.6, 0.76]);
    const x = 76 + i * 119;
    return at(
      x,
      184 + (i === writer ? 8 : 0),
      stamp(locked ? secret : face, locked ? '#D9C8DA' : colour, { chosen: i === writer, locked }) +
        (locked ? at(0, 22, lock(), 0.42) : '') +
        (i === 1 && writer === 0 ? at(44, -52, redDot()) : ''),
      i === writer ? 1.12 : 1,
      i % 2 ? 3 : -3,
    );
  });
  const photo = at(
    0,
    30,
    at(0, -190, actor(photographed, { eyes: 'happy', mouth: 'laugh', arms: ['wave', 'hip'], tilt: -4 })),
    0.5,
  );
  return (
    desk(W, H) +
    at(392, 760, envelope(660, 840, ENVELOPES[writer]), 1, 3) +
    stamps.join('') +
    at(375, 744, papers[writer](), 1, -1) +
    at(560, 372, postmark('#A98BC0'), 1.1, -12) +
    text(82, 386, '亲爱的奥莉：', { size: 36, weight: 900, anchor: 'start', colour: '#6A3F6E' }) +
    paragraph(82, 446, first.thanks, 30, 52, 590, '#5A3A5E') +
    text(668, 906, `${first.name}`, { size: 38, weight: 900, anchor: 'end', colour: '#E0527A' }) +
    at(222, 1006, doodles[writer](), 1.22, -3) +
    at(556, 1044, polaroid(178, 158, photo, '#CDEFE6') + at(-60, -92, tape('coral'), 1, -24), 1, 6) +
    at(66, 1232, roundControl('back', 'cream', 84)) +
    at(
      302,
      1228,
      buttonFace(330, 100, 'mint') +
        at(-104, -6, currency.diamond(), 0.6) +
        words(-46, -6, '30', 38, 'mint') +
        words(60, -6, '领取', 38, 'mint'),
    ) +
    at(
      610,
      1228,
      buttonFace(234, 100, 'cream') +
        text(-18, -6, '下一页', { size: 34, weight: 900 }) +
        at(76, -6, glyph.forward(TONES.coral.base)),
    ) +
    currencies()
  );
}

/** Eight people with their backs to you; the one you tap turns round in the spotlight, seat and all. */
function friendsScreen(): string {
  const open = [1, 4, 8];
  const seats = friends.map((_, i) => {
    const [x, y] = [114 + (i % 4) * 174, 470 + Math.floor(i / 4) * 348];
    const k = i + 1;
    const names = letters[i].friend;
    return at(
      x,
      y,
      open.includes(k)
        ? glow(0, 0, 170, '#FFE9A0', 0.6) + seatFace(k) + text(0, 132, names, { size: 32, weight: 900 })
        : seatBack(k),
    );
  });
  return (
    theatre(W, H) +
    title(232, '幸运观众', 'gold') +
    close(690, 232) +
    seats.join('') +
    at(114 + 174 + 30, 470 + 348 + 106, finger(false), 0.5) +
    at(375, 1062, toast(580, 78) + text(0, 0, '点击抽取一名幸运观众进行改造', { size: 29, colour: WHITE })) +
    stageRail() +
    currencies()
  );
}
/** Any drawing, as large as a square allows, around 0,0. */
const fitted = (size: number, markup: string, high = size) => {
  const [x, y, w, h] = extent(markup);
  const scale = Math.min(size / w, high / h);
  return at(-(x + w / 2) * scale, -(y + h / 2) * scale, markup, scale);
};

/** Every choice flashes and lands on the film; the last one develops the picture. */
function dressUpScreen(): string {
  const { who, looks } = friends[0];
  const [before, festival, sunflowers, neon] = looks;
  const now = { hair: festival.hair, clothes: festival.clothes, shoes: before.shoes, accessory: before.accessory };
  const cards = [festival, sunflowers, neon].map((look, i) => {
    const chosen = i === 0;
    return at(
      147 + i * 228,
      1190,
      (chosen ? soft(box(-108, -112, 216, 224, 40), '#FFE36B', 0.9, 8) : '') +
        card(204, 212, chosen ? { top: '#F3FFF9', foot: '#CDF5E9', lip: '#58BFAE', r: 34 } : { r: 34 }) +
        at(0, -8, fitted(176, clothesAlone(look.clothes), 178)) +
        (chosen ? at(82, -84, roundControl('check', 'mint', 56)) : '') +
        (i === 2
          ? at(0, 88, pill(112, 44) + at(-30, 0, currency.gold(), 0.42) + text(18, 0, '100', { size: 24, weight: 900 }))
          : '') +
        (i === 1
          ? at(0, 88, pill(100, 44) + at(-20, 0, lock(), 0.34) + at(22, 0, glyph.video(TONES.lavender.base), 0.8))
          : ''),
    );
  });
  const film = [fitted(88, hairAlone(who, festival.hair)), fitted(88, clothesAlone(festival.clothes)), '', ''];
  const small = at(0, 70, at(0, -470, dressed(who, before)), 0.3);
  return (
    fill(all, lin(['#C9A8F0', '#A98BE8'])) +
    rooftop(1080) +
    boothFrame(1080) +
    at(375, 962, boothMark()) +
    at(375, 968, at(0, -1040, dressed(who, now)), 0.76) +
    at(
      106,
      262,
      polaroid(118, 186, small, '#E3D9E8') +
        at(-6, -104, tape('gold'), 0.9, -8) +
        text(0, 112, '以前', { size: 22, colour: '#9A7C98' }),
      1,
      -7,
    ) +
    at(668, 196, filmStrip(film)) +
    at(375, 1190, panel(724, 268, 'lavender')) +
    cards.join('') +
    at(50, 990, roundControl('back', 'cream', 84)) +
    at(700, 990, roundControl('forward', 'coral', 84)) +
    [0, 1, 2, 3]
      .map((i) => fill(oval(330 + i * 30, 1034, i === 1 ? 10 : 7), i === 1 ? '#FFFFFF' : '#FFFFFF', i === 1 ? 1 : 0.55))
      .join('') +
    currencies()
  );
}

/** The vanity: whatever is ready shines and hops; the others tell when they will be. */
function hubScreen(): string {
  const place = (key: keyof typeof PLACES, label: string, tone: ToneName, wait = '') => {
    const [x, y] = PLACES[key];
    return (
      (wait ? '' : at(x, y - 170, ready())) +
      at(x, y, miniatures[key]()) +
      (wait
        ? at(x, y + 20, toast(136, 38) + text(0, 0, wait, { size: 21, colour: WHITE }))
        : at(x + 92, y - 292, redDot())) +
      at(x, 1170, words(0, 0, label, 34, tone))
    );
  };
  return (
    vanity() +
    at(...MIRROR, mirror()) +
    place('wheel', '幸运转盘', 'coral', '07:59') +
    place('signIn', '每日签到', 'lavender') +
    place('capsules', '扭蛋机', 'mint') +
    close(690, 150) +
    currencies()
  );
}

export const screens = {
  hub: hubScreen,
  wheel: wheelScreen,
  lottery: lotteryScreen,
  signIn: signInScreen,
  letter: () => letterScreen(0),
  letter3: () => letterScreen(2),
  friends: friendsScreen,
  dressUp: dressUpScreen,
};
