/** The care tools that several chapters have. A chapter gives their places among the tools, and the slots they care for. */
import { PAD_HEIGHT } from '../../../../art/chapter/careLayout';
import type { SoundName } from '../../../common/AudioManager';
import { stopTweens, tween } from '../../../engine';
import { type Act, hide, hum, meanwhile, move, now, prop, put, repeat, show, silence, sound, wait } from '../acts';
import { type ChapterDress, type Look, wear } from '../ChapterDress';
import type { ChapterMake } from '../ChapterMake';
import { none } from '../looks';
import {
  changed,
  closeEyes,
  finish,
  giveWay,
  gleam,
  melt,
  moveTo,
  type Place,
  paint,
  places,
  press,
  putAway,
  rub,
  seen,
  swell,
  veil,
  type Work,
  wipeOff,
} from './gestures';
import type { Uncut } from './makeUpTools';

const beside = ([x, y]: Place, dx: number, dy: number): Place => [x + dx, y + dy];

// ---- water ----

/** From where the shower comes in, seen from where it runs. */
const ASIDE = [230, 60] as const;

/** The shower comes in and runs; the water takes the foam down with it, in the given order. */
const rinse = (foam: string, order: readonly number[], [x, y]: Place): Work => [
  put('shower', { x: x + ASIDE[0], y: y + ASIDE[1] }),
  show('shower'),
  put('shower/part', { active: false }),
  move('shower', 0.25, { x, y }, 'quadOut'),
  show('shower/part'),
  hum('wash'),
  ...order.map((n, i) =>
    meanwhile<ChapterMake>(
      wait(0.2 + i * (1.1 / order.length)),
      now((make) => {
        const cloud = prop(make, `${foam}/${n}`);
        // It shrinks in place of fading: thin foam looks grey on dark hair.
        tween(cloud)
          .to(0.9, { y: cloud.y - 130, scaleX: 0.1, scaleY: 0.25 }, 'quadIn')
          .to(0.1, { opacity: 0 })
          .start();
      }),
    ),
  ),
  wait(2.05),
  put('shower/part', { active: false }),
  silence('wash'),
  move('shower', 0.2, { x: x + ASIDE[0], y: y + ASIDE[1] }, 'quadIn'),
  ...order.map((n) => hide(`${foam}/${n}`)),
  hide('shower'),
];

// ---- hair ----

/** Drops fall from the bottle's open end, and with each her hair grows where it lands. */
export function hairLotion(over: Place, slot: string, grown: readonly string[]): Work {
  const drop = (picture: string, i: number): Work => [
    put('hairlotion/hairlotion1', { x: 0, y: 118, opacity: 255, scale: 0.2 }),
    meanwhile(move('hairlotion', 0.1, { scaleX: 0.86 }), move('hairlotion', 0.2, { scaleX: 1 }, 'backOut')),
    move('hairlotion/hairlotion1', 0.2, { scale: 0.85 }, 'quadOut'),
    move('hairlotion/hairlotion1', 0.3, { x: -86, y: 168 }, 'quadIn'),
    put('hairlotion/hairlotion1', { opacity: 0 }),
    ...(i ? [] : [sound('pour')]),
    gleam(beside(over, -102, -164)),
    melt(0.4, { [slot]: picture }),
  ];
  return [
    // The drop hangs straight down from the tilted bottle.
    put('hairlotion/hairlotion1', { angle: -120 }),
    moveTo('hairlotion', 1, over),
    move('hairlotion', 0.5, { angle: 120 }, 'backOut'),
    ...grown.flatMap(drop),
    putAway('hairlotion'),
    ...finish(),
  ];
}

const OVER_HER_HAIR = '156,-57 166,153 6,286 -127,197 -131,-38';

interface Lathering {
  /** Where the bottle stops, a place for each cloud of foam. */
  way?: string;
  /** The clouds under which no hair hangs while it is tied up. They come behind the lather, as the hair does. */
  hairless?: readonly number[];
}

/** Foam from one side to the other; her hair changes while it lies there, and the shower brings it to light. */
export const shampoo = (heard?: SoundName, { way = OVER_HER_HAIR, hairless = [] }: Lathering = {}): Work => [
  closeEyes,
  ...places(way)
    .map((place, i) => ({ place, cloud: i + 1 }))
    .filter(({ cloud }) => !hairless.includes(cloud))
    .flatMap(({ place, cloud }, i) => [
      moveTo('hairshampoo', i ? 0.5 : 1, place),
      sound('bubble'),
      press('hairshampoo'),
      swell(`hairbubble/${cloud}`, 0.3),
    ]),
  putAway('hairshampoo'),
  wait(0.4),
  ...rub('hairbubble', 5, 2),
  wait(0.3),
  ...veil('lather'),
  changed,
  ...hairless.map((cloud) => show(`hairbubble/${cloud}`)),
  wait(0.5),
  ...rinse('hairbubble', [3, 2, 4, 1, 5], [482, 424]),
  ...seen(heard),
];

const STRANDS = ['1', '2', '3', '4', '5', '6'];
const strandsOf = (make: ChapterMake) => STRANDS.map((name) => prop(make, `strands/${name}`));

/** Strands fly to the left as long as the wind blows, each in a time of its own. */
const fly = now<ChapterMake>((make) => {
  strandsOf(make).forEach((strand, i) => {
    // On the left they fly freely, on the right they are pressed to the neck.
    const [far, near] = i < 3 ? [-52 + i * 8, -20 + i * 4] : [-16, 3];
    stopTweens(strand);
    const flap = tween(strand)
      .to(0.19 + i * 0.017, { angle: far }, 'sineInOut')
      .to(0.16 + i * 0.013, { angle: near }, 'sineInOut');
    tween(strand).forever(flap).start();
  });
  const wave = tween(make.backHair).to(0.24, { angle: -4 }, 'sineInOut').to(0.22, { angle: -1 }, 'sineInOut');
  tween(make.backHair).forever(wave).start();
});
const settle = now<ChapterMake>((make) => {
  for (const hair of [make.backHair, ...strandsOf(make)]) {
    stopTweens(hair);
    tween(hair).to(0.4, { angle: 0 }, 'backOut').start();
  }
});

/** Shows how wet her hair is: 1 dripping, 0 dry. */
export type Soak = (person: ChapterDress, share: number) => void;
const drops: Soak = ({ waterhair }, share) => {
  waterhair.opacity = 255 * share;
};
const dry = (seconds: number, soak: Soak, tint?: number): Act<ChapterMake> =>
  now((make) => {
    tween(make.node)
      .drive(seconds, (share) => {
        soak(make.personNode, 1 - share);
        make.RefreshHair();
        for (const strand of strandsOf(make)) strand.colour = tint ?? make.backHair.colour;
      })
      .start();
  });

interface Drying {
  soak?: Soak;
  /** Hair of her head that hangs loose, in slots of its own: it gives way to the flying strands. */
  loose?: readonly string[];
  /** Dyes the flying strands, where her washed hair is darker than their picture. */
  tint?: number;
  heard?: SoundName;
}

/** The wind goes up and down her hair, which flies and dries. She keeps it loose until the story covers it. */
export const dryer = ({ heard, soak = drops, loose = [], tint }: Drying = {}): Work => {
  const turnLoose = (isShown: boolean) => paint(Object.fromEntries(loose.map((slot) => [slot, isShown])));
  return [
    closeEyes,
    moveTo('dryer', 1, [273, 298]),
    show('dryer/part'),
    hum('dry'),
    turnLoose(false),
    put('strands', { active: true }),
    fly,
    dry(2, soak, tint),
    ...repeat(
      2,
      move('dryer', 0.5, { y: -108, angle: -14 }, 'sineInOut'),
      move('dryer', 0.5, { y: 298, angle: 12 }, 'sineInOut'),
    ),
    putAway('dryer'),
    silence('dry'),
    settle,
    wait(0.5),
    turnLoose(true),
    put('strands', { active: false }),
    ...seen(heard),
  ];
};

/**
 * A hairpiece for the temple on the viewer's left, another one for the right; then she has the length that the scissors
 * will need. She keeps it until the story covers it.
 */
export const hairExtension = (temples: string, long: Uncut): Work => {
  const clipOn = (name: string, place: Place): Work => [
    moveTo(name, 0.5, place),
    press(name),
    sound('pin'),
    giveWay(place[0]),
    gleam(beside(place, 0, 215)),
  ];
  const [left, right] = places(temples);
  return [
    ...clipOn('hairj', left),
    put('hairj2', { x: 420, y: 60, opacity: 255, active: true }),
    ...clipOn('hairj2', right),
    closeEyes,
    wait(0.3),
    ...veil('light'),
    hide('hairj'),
    hide('hairj2'),
    now((make) => {
      const { headSK, bodySK } = make.personNode;
      wear(headSK, long.head);
      wear(bodySK, long.body);
      make.RefreshHair();
    }),
    wait(0.9),
    ...seen('success1'),
  ];
};

// ---- skin ----

/** Cool patches take the swelling from her eyes. */
export const eyePatches = (
  over: Place,
  heard: SoundName,
  healed = none('beyeb', 'beyebl'),
  patches = 'blinder',
): Work => [
  closeEyes,
  moveTo(patches, 0.5, over),
  press(patches),
  gleam(beside(over, -67, -14)),
  wait(0.4),
  gleam(beside(over, 67, -14)),
  melt(1.1, healed),
  ...repeat(2, move(patches, 0.3, { squeeze: 1.05 }, 'sineInOut'), move(patches, 0.3, { squeeze: 1 }, 'sineInOut')),
  move(patches, 0.4, { y: over[1] - 55, opacity: 0 }, 'quadIn'),
  hide(patches),
  ...finish(heard),
];

/** The pad rubs the old make-up off one eye and then the other, each between two places, and takes its colours on. */
export const remover = (right: string, left: string, bare: Look): Work => {
  const rubbed = [right, left].map(places);
  return [
    closeEyes,
    ...rubbed.flatMap((way, i): Work => {
      const [[x, y], [farX, farY]] = way;
      return [
        moveTo('biore', 0.5, way[0]),
        ...(i ? [] : [wipeOff(3.2, bare)]),
        press('biore'),
        meanwhile(move('biore/biore2', 1.6, { opacity: i ? 255 : 200 })),
        ...repeat(
          2,
          move('biore', 0.3, { x: farX, y: farY, angle: -12 }, 'sineInOut'),
          giveWay(x),
          move('biore', 0.3, { x, y, angle: 8 }, 'sineInOut'),
        ),
        gleam([x, y + PAD_HEIGHT]),
      ];
    }),
    putAway('biore'),
    ...finish('success1'),
  ];
};

const OVER_HER_FACE = places('15,145 -52,198 67,200');

/** The foam takes the dirt off her face and goes down with it. */
export const cleanser = (heard?: SoundName, dirt = none('face_z')): Work => [
  closeEyes,
  ...OVER_HER_FACE.flatMap((place, i) => [
    moveTo('facial', 0.5, place),
    sound('bubble'),
    press('facial'),
    put(`facial1/${i + 1}`, { x: place[0], y: place[1] - 87 }),
    swell(`facial1/${i + 1}`, 0.5),
  ]),
  putAway('facial'),
  wait(0.3),
  ...rub('facial1', 3, 1),
  wait(0.5),
  // The dirt goes with the water, not at once.
  melt(2.4, dirt),
  ...rinse('facial1', [2, 3, 1], [548, 110]),
  ...finish(heard),
];

/** Where needle and swab stand over a blemish. */
export type Blemish = readonly [spot: number, needle: Place, swab: Place];

/** The needle opens blemish after blemish, then the swab cleans them in the same order. */
export function needle(blemishes: readonly Blemish[], heard: SoundName): Work {
  const turn = (spot: number, ...states: string[]) =>
    now<ChapterMake>(({ personNode }) => {
      for (const state of personNode.cleanNode.find(`${spot}`)!.children) state.active = states.includes(state.name);
    });
  return [
    ...blemishes.flatMap(([spot, place]) => [
      moveTo('needle', 0.5, place),
      sound('pin'),
      press('needle', 0.2),
      turn(spot, 'step2', 'macne'),
    ]),
    putAway('needle'),
    show('swab'),
    ...blemishes.flatMap(([spot, , place]) => [
      moveTo('swab', 0.5, place),
      press('swab', 0.2),
      turn(spot, 'step3'),
      gleam(beside(place, -25, 30)),
    ]),
    putAway('swab'),
    ...finish(heard),
  ];
}

/** The mask comes out of its packet. What heals under it is gone when it comes off. */
export const faceMask = (heard: SoundName, healed: Look = {}): Work => [
  closeEyes,
  moveTo('facialb', 0.5, [7, 111]),
  hide('facialb'),
  put('facialperson', { active: true, opacity: 0, scale: 1.12 }),
  move('facialperson', 0.5, { opacity: 255, scale: 1 }, 'backOut'),
  now(({ personNode }) => {
    personNode.cleanNode.active = false;
  }),
  paint(healed),
  // Fingers that nobody sees pat it on.
  ...places('-70,200 82,90 7,230').flatMap(
    ([x, y]): Work => [
      giveWay(x),
      gleam([x, y]),
      move('facialperson', 0.12, { squeeze: 0.97 }, 'quadOut'),
      move('facialperson', 0.3, { squeeze: 1 }, 'backOut'),
      wait(0.24),
    ],
  ),
  // It comes off from above.
  move('facialperson', 0.3, { scaleY: 0.94 }, 'quadIn'),
  now((make) => {
    const mask = prop(make, 'facialperson');
    tween(mask)
      .to(0.7, { y: mask.y - 150, angle: -9, opacity: 0 }, 'quadIn')
      .start();
  }),
  wait(0.7),
  hide('facialperson'),
  ...finish(heard),
];

/** Where cream leaves the pump, seen from the bottle. */
const NOZZLE = [-31, 65] as const;

interface Cream {
  /** Where the bottle gives a dab, and between which places the sponge goes. */
  dabs: string;
  sponge: string;
  /** Her skin without what it covers. */
  evened?: Look;
  heard?: SoundName;
}

/** Dabs of cream; then the sponge goes from side to side until the skin is even. */
export const foundation = ({ dabs, sponge, evened = none('queban'), heard }: Cream): Work => {
  const [left, right] = places(sponge);
  return [
    ...places(dabs).flatMap((place, i) => [
      moveTo('foundation', 0.5, place),
      move('foundation/cover', 0.2, { y: 70 }, 'quadOut'),
      sound('concealer'),
      put(`foundationface/${i + 1}`, { x: place[0] + NOZZLE[0], y: place[1] + NOZZLE[1] }),
      swell(`foundationface/${i + 1}`, 0.25),
      move('foundation/cover', 0.2, { y: 79 }, 'backOut'),
    ]),
    putAway('foundation'),
    show('sponge'),
    moveTo('sponge', 0.5, left),
    press('sponge'),
    ...places(dabs).map((_, i) =>
      meanwhile(move(`foundationface/${i + 1}`, 1, { opacity: 0, scaleX: 2.2, scaleY: 1.6 })),
    ),
    melt(2, evened),
    ...repeat(2, moveTo('sponge', 0.5, right), press('sponge'), moveTo('sponge', 0.5, left), press('sponge')),
    putAway('sponge'),
    ...finish(heard),
  ];
};

/** Works the tip in under one eye after the other, between two places, until the ring there has gone. */
export const concealer = (left: string, right: string, heard?: SoundName, rings = ['beyel', 'beyer']): Work => [
  ...[left, right].flatMap((way, i): Work => {
    const [[x, y], [there]] = places(way);
    return [
      moveTo('concealer', 0.5, [x, y]),
      sound('concealer'),
      press('concealer'),
      melt(1.5, none(rings[i])),
      ...repeat(3, move('concealer', 0.25, { x: there }, 'sineInOut'), move('concealer', 0.25, { x }, 'sineInOut')),
      gleam([(x + there) / 2 - 17, y + 48]),
    ];
  }),
  putAway('concealer'),
  ...finish(heard),
];

/** The blade goes over both brows and back until only their line is left. */
export const browRazor = (way: string, brows: Look): Work => {
  const [from, to] = places(way);
  return [
    moveTo('eyebrowk', 1, from),
    show('eyebrowk/part'),
    hum('shave'),
    melt(3.8, brows),
    ...repeat(2, move('eyebrowk', 1, { x: to[0] }, 'sineInOut'), move('eyebrowk', 1, { x: from[0] }, 'sineInOut')),
    silence('shave'),
    put('eyebrowk/part', { active: false }),
    putAway('eyebrowk'),
    ...finish('change'),
  ];
};
