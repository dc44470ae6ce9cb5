/**
 * The sets of the seven final shows, in the screen's units around its middle, y upwards. Each is a quiet picture that
 * comes alive when she opens her eyes.
 */
import type { ChapterNumber } from '../../../tables/chapterNumbers';
import type { Ease, Node, ParticleEffect, Values } from '../../engine';

/** A thing of the set, as it stands in the end. */
export interface Prop {
  picture: string;
  x: number;
  y: number;
  scale?: number;
  scaleX?: number;
  angle?: number;
  colour?: number;
  opacity?: number;
  /** What differs until the set comes alive. */
  from?: Values<Node>;
  /** Seconds until it moves, and how long it does. */
  after?: number;
  seconds?: number;
  ease?: Ease;
  /** What it is once it has arrived. */
  becomes?: string;
  /** From then on it swings to this and back, for so many seconds. */
  sways?: { by: Values<Node>; seconds: number };
  /** It stands before her. */
  isFront?: boolean;
}

export interface ShowSet {
  /** Covers every screen. */
  ground: string;
  /** How dark it is until the set comes alive. */
  dusk: { colour: number; opacity: number };
  /** Four lights, and the angles to which they swing. */
  lights: {
    picture: string;
    colour?: number;
    opacity?: number;
    places: [x: number, y: number, angle: number][];
    sways?: Prop['sways'];
  };
  props: Prop[];
  /** What falls or flies, and from where. */
  air: { effect: ParticleEffect; x?: number; y: number; isFront?: boolean }[];
}

/** Under her shoes. Without her, a stage's ground is empty. */
const shadow = (chapter: ChapterNumber): Prop => ({ picture: `show${chapter}_shadow`, x: 0, y: -585 });

/** Both halves of a symmetrical set; the right one is a mirror picture. */
const both = (prop: Prop): Prop[] => [
  prop,
  {
    ...prop,
    x: -prop.x,
    scaleX: -(prop.scaleX ?? prop.scale ?? 1),
    angle: -(prop.angle ?? 0),
    ...(prop.from && { from: mirrored(prop.from) }),
  },
];
const mirrored = ({ x, angle, ...from }: Values<Node>): Values<Node> => ({
  ...from,
  ...(x !== undefined && { x: -x }),
  ...(angle !== undefined && { angle: -angle }),
});

const UP = 940;
const DOWN = -940;

/** Falls slowly over the whole stage. */
const falling = (pictures: string[], more: Partial<ParticleEffect> = {}): ParticleEffect => ({
  pictures,
  rate: 9,
  life: [5, 7],
  area: [1000, 60],
  speed: [150, 260],
  direction: [258, 282],
  size: [0.6, 1],
  angle: [0, 360],
  spin: [-110, 110],
  fadeOut: 0.1,
  ...more,
});

/** Cameras in the hands of many. */
const flashing = (area: [number, number], rate: number): ParticleEffect => ({
  pictures: ['bit_sparkle', 'bit_glow'],
  rate,
  life: [0.16, 0.34],
  area,
  size: [0.8, 2],
  angle: [0, 90],
  fadeIn: 0.3,
  fadeOut: 0.6,
  isGlowing: true,
});

const twinkling = (area: [number, number], rate: number, colours = [0xfff3c4, 0xffffff]): ParticleEffect => ({
  pictures: ['bit_sparkle', 'bit_glow'],
  colours,
  rate,
  life: [0.8, 1.7],
  area,
  speed: [0, 8],
  size: [0.2, 0.65],
  spin: [-40, 40],
  fadeIn: 0.4,
  fadeOut: 0.5,
  isGlowing: true,
});

/** Bulbs that light up one after another. */
const bulbs = (picture: string, places: [x: number, y: number][], from: number, step: number, scale = 1): Prop[] =>
  places.map(([x, y], i) => ({
    picture,
    x,
    y,
    scale,
    from: { opacity: 0, scale: 0.2 },
    after: from + i * step,
    seconds: 0.22,
    ease: 'backOut',
  }));

const range = (count: number) => Array.from({ length: count }, (_, i) => i);

/** The illustrator: a page of her sketchbook paints itself. */
const sketchbook: ShowSet = {
  ground: 'show1_ground',
  dusk: { colour: 0x2f6f78, opacity: 70 },
  lights: {
    picture: 'show_beam',
    colour: 0xfffbe0,
    opacity: 150,
    places: [
      [-250, 470, 18],
      [-250, 470, 42],
      [-250, 470, 66],
      [-250, 470, -4],
    ],
  },
  props: [
    shadow(1),
    {
      picture: 'show1_sun',
      x: -235,
      y: 455,
      from: { scale: 0 },
      seconds: 0.6,
      ease: 'backOut',
      sways: { by: { angle: 14 }, seconds: 3 },
    },
    {
      picture: 'show1_rainbow',
      x: 210,
      y: 300,
      from: { opacity: 0, x: 320 },
      after: 0.15,
      seconds: 0.6,
      ease: 'quadOut',
    },
    // Out of her book and over the rainbow.
    {
      picture: 'show1_whale',
      x: 216,
      y: 500,
      scale: 0.7,
      scaleX: -0.7,
      angle: -6,
      from: { x: 620, y: 210, angle: -50 },
      after: 0.5,
      seconds: 1.1,
      ease: 'quadOut',
      sways: { by: { y: 16, angle: 5 }, seconds: 2.2 },
    },
    ...[
      { x: -326, y: -180, colour: 'coral', after: 0 },
      { x: -258, y: -330, colour: 'gold', after: 0.12 },
      { x: 326, y: -210, colour: 'violet', after: 0.06 },
      { x: 260, y: -370, colour: 'blue', after: 0.18 },
    ].map(
      ({ x, y, colour, after }): Prop => ({
        picture: `show1_pencil_${colour}`,
        x,
        y,
        from: { y: y - 900 },
        after,
        seconds: 0.7,
        ease: 'backOut',
      }),
    ),
  ],
  air: [
    {
      effect: falling(['show1_crane1', 'show1_crane2', 'show1_crane3'], {
        rate: 2.4,
        spin: [-30, 30],
        angle: [-30, 30],
      }),
      y: UP,
    },
    {
      effect: falling(['show1_drop'], {
        colours: [0xff7f9e, 0xffc53d, 0x5fc9f0, 0xa98be8, 0x5cc98d],
        rate: 7,
        angle: 0,
        spin: 0,
        speed: [260, 420],
      }),
      y: UP,
    },
  ],
};

/** The editor: she is the cover. */
const cover: ShowSet = {
  ground: 'show2_ground',
  dusk: { colour: 0x7a2048, opacity: 60 },
  lights: {
    picture: 'show2_flash',
    sways: { by: { scale: -0.85 }, seconds: 0.4 },
    places: [
      [-300, 330, 0],
      [305, 250, 10],
      [-310, -120, 20],
      [300, -230, 5],
    ],
  },
  props: [
    shadow(2),
    {
      picture: 'show2_sticker',
      x: 268,
      y: 40,
      angle: -10,
      from: { scale: 0, angle: 80 },
      seconds: 0.5,
      ease: 'backOut',
    },
    { picture: 'show2_lines', x: -262, y: 56, from: { x: -620 }, after: 0.1, seconds: 0.5, ease: 'backOut' },
    { picture: 'show2_corner', x: 262, y: -390, from: { x: 620 }, after: 0.2, seconds: 0.5, ease: 'backOut' },
  ],
  air: [
    { effect: falling(['show2_scrap1', 'show2_scrap2', 'show2_scrap3'], { rate: 8 }), y: UP },
    { effect: flashing([900, 1200], 9), y: 0 },
  ],
};

/** The voice actress: a little theatre of waves. */
const waves: ShowSet = {
  ground: 'show3_ground',
  dusk: { colour: 0x4a3a78, opacity: 100 },
  lights: {
    picture: 'show_beam',
    colour: 0xfff0b8,
    opacity: 130,
    places: [
      [-300, 640, 26],
      [-130, 660, 10],
      [130, 660, -10],
      [300, 640, -26],
    ],
  },
  props: [
    shadow(3),
    {
      picture: 'show3_sail',
      x: -262,
      y: 20,
      from: { x: -640 },
      seconds: 1.6,
      ease: 'quadOut',
      sways: { by: { angle: 6 }, seconds: 1.4 },
    },
    {
      picture: 'show3_wave',
      x: 0,
      y: -200,
      colour: 0x8fdce6,
      from: { y: -330 },
      seconds: 0.6,
      ease: 'backOut',
      sways: { by: { x: 34 }, seconds: 1.7 },
    },
    {
      picture: 'show3_wave',
      x: 60,
      y: -285,
      colour: 0x5cc3da,
      from: { y: -430 },
      after: 0.1,
      seconds: 0.6,
      ease: 'backOut',
      sways: { by: { x: -40 }, seconds: 1.5 },
    },
    {
      picture: 'show3_wave',
      x: -30,
      y: -370,
      colour: 0x3ba4cc,
      from: { y: -470 },
      after: 0.2,
      seconds: 0.6,
      ease: 'backOut',
      sways: { by: { x: 36 }, seconds: 1.9 },
    },
    ...range(6).map(
      (i): Prop => ({
        picture: 'show3_shell',
        x: -310 + i * 124,
        y: -656,
        isFront: true,
        from: { scale: 0.4, opacity: 0 },
        after: i * 0.08,
        seconds: 0.4,
        ease: 'backOut',
      }),
    ),
  ],
  air: [
    {
      effect: falling(['bit_bubble'], { rate: 11, direction: [80, 100], spin: [-10, 10], angle: 0, size: [0.4, 1.5] }),
      y: DOWN,
    },
  ],
};

const NOTES: [x: number, y: number][] = [
  [-322, 232],
  [-285, 70],
  [300, 430],
  [205, 530],
  [-340, -90],
  [328, 250],
  [-118, 548],
  [280, 60],
];

/** The office assistant: after work, on the roof. */
const rooftop: ShowSet = {
  ground: 'show4_ground',
  dusk: { colour: 0x140f3c, opacity: 120 },
  lights: {
    picture: 'show_beam',
    colour: 0xcfd8ff,
    opacity: 70,
    places: [
      [-60, 330, 62],
      [-60, 330, 24],
      [60, 330, -24],
      [60, 330, -62],
    ],
  },
  props: [
    shadow(4),
    ...bulbs(
      'show4_bulb',
      range(14).map((i): [number, number] => {
        // Along the string, which hangs in two bows.
        const share = (i % 7) / 7 + 0.07;
        const x = -500 + 500 * share + (i < 7 ? 0 : 500);
        const bow = i < 7 ? share : 1 - share;
        return [x, 640 * (1 - bow) ** 2 + 1120 * bow * (1 - bow) + 632 * bow ** 2 - 14];
      }),
      0,
      0.05,
    ),
    ...NOTES.map(
      ([x, y], i): Prop => ({
        picture: 'show4_note',
        colour: [0xfff08a, 0xffb3cf, 0xa8ecd6, 0xffd08a][i % 4],
        x,
        y,
        scale: 0.8,
        from: { x: x * 0.6, y: -900, angle: 200, scale: 1.1 },
        after: 0.25 + i * 0.09,
        seconds: 1.1,
        ease: 'quadOut',
        becomes: 'bit_star',
        sways: { by: { scale: 0.25 }, seconds: 0.7 },
      }),
    ),
  ],
  air: [
    { effect: twinkling([900, 500], 9), y: 440 },
    {
      effect: falling(['show4_note'], {
        colours: [0xfff08a, 0xffb3cf, 0xa8ecd6],
        rate: 3,
        size: [0.5, 0.8],
        life: [2.4, 3.4],
        fadeOut: 0.5,
      }),
      y: UP,
    },
  ],
};

/** The doctor: the night shift is over. */
const sunrise: ShowSet = {
  ground: 'show5_ground',
  dusk: { colour: 0x3b3272, opacity: 120 },
  lights: {
    picture: 'show_beam',
    colour: 0xfff2c0,
    opacity: 110,
    places: [
      [0, 60, 150],
      [0, 60, 115],
      [0, 60, -115],
      [0, 60, -150],
    ],
  },
  props: [
    { picture: 'show5_sun', x: 0, y: 90, from: { y: -420 }, seconds: 1.5, ease: 'quadOut' },
    { picture: 'show5_land', x: 0, y: -430 },
    {
      picture: 'show5_line',
      x: 0,
      y: 640,
      from: { y: 990 },
      after: 0.2,
      seconds: 0.8,
      ease: 'backOut',
      sways: { by: { angle: 1.6 }, seconds: 1.8 },
    },
  ],
  air: [{ effect: falling(['show5_heart', 'show5_plaster'], { rate: 6, size: [0.7, 1.1] }), y: UP }],
};

const FRAME = 330;
/** The supermodel: one runway, and everybody has come. */
const runway: ShowSet = {
  ground: 'show6_ground',
  dusk: { colour: 0x0a0620, opacity: 170 },
  lights: {
    picture: 'show_beam',
    colour: 0xe9dcff,
    opacity: 190,
    places: [
      [-340, 690, 34],
      [-150, 690, 14],
      [150, 690, -14],
      [340, 690, -34],
    ],
  },
  props: [
    shadow(6),
    // from the floor to the middle of the arch, on both sides at once
    ...[-1, 1].flatMap((side) =>
      bulbs(
        'show6_bulb',
        [
          ...range(13).map((i): [number, number] => [side * FRAME, -440 + i * 82]),
          ...range(4).map((i): [number, number] => [side * (FRAME - 82 * (i + 1)), 544 + 26]),
        ],
        0,
        0.06,
      ),
    ),
    ...both({ picture: 'show6_crowd', x: -345, y: -520, isFront: true }),
  ],
  air: [
    {
      effect: falling(['bit_strip', 'bit_dot', 'bit_sparkle'], {
        colours: [0xffe9a8, 0xffffff, 0xf6b3ff],
        rate: 22,
        size: [0.15, 0.4],
        life: [4, 6],
      }),
      y: UP,
    },
    { effect: flashing([260, 300], 5), x: -330, y: -440, isFront: true },
    { effect: flashing([260, 300], 5), x: 330, y: -440, isFront: true },
  ],
};

/** From the foot of the arch to its top. */
const ARCH: [x: number, y: number, scale: number][] = [
  [-325, -470, 1.15],
  [-340, -330, 1],
  [-318, -190, 1.1],
  [-338, -50, 1],
  [-318, 90, 1.1],
  [-322, 235, 1.05],
  [-282, 370, 1.15],
  [-205, 478, 1.1],
  [-105, 548, 1.05],
];
/** The florist: sixty kinds of flowers open. */
const flowers: ShowSet = {
  ground: 'show7_ground',
  dusk: { colour: 0x35608a, opacity: 70 },
  lights: {
    picture: 'show_beam',
    colour: 0xfffbe0,
    opacity: 130,
    places: [
      [-260, 680, 30],
      [-90, 680, 10],
      [90, 680, -10],
      [260, 680, -30],
    ],
  },
  props: [
    shadow(7),
    ...ARCH.flatMap(([x, y, scale], i) =>
      both({
        picture: `show7_flowers${(i % 6) + 1}`,
        x,
        y,
        scale,
        angle: i * 12 - 40,
        from: { scale: 0.12, angle: i * 12 - 130 },
        after: i * 0.1,
        seconds: 0.7,
        ease: 'backOut',
      }),
    ),
    {
      picture: 'show7_flowers1',
      x: 0,
      y: 575,
      scale: 1.25,
      from: { scale: 0.1 },
      after: 0.95,
      seconds: 0.7,
      ease: 'backOut',
    },
  ],
  air: [
    {
      effect: falling(['bit_petal'], { colours: [0xffffff, 0xffe0f0, 0xfff0b0, 0xe6d4ff], rate: 16, size: [0.5, 1] }),
      y: UP,
    },
  ],
};

/** By chapter. */
export const SHOWS: Readonly<Record<number, ShowSet>> = {
  1: sketchbook,
  2: cover,
  3: waves,
  4: rooftop,
  5: sunrise,
  6: runway,
  7: flowers,
};
