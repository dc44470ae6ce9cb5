/** The three cats, of whom one moves in. */
import {
  at,
  brush,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  knob,
  line,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  soft,
} from '../../kit';

export interface Coat {
  fur: string;
  /** Muzzle, chest and paws. */
  light: string;
  ear: string;
  eyes: string;
  collar: string;
  stripes?: string;
}

/** Rice cake, toast, and the one who is named after overtime. */
export const COATS: Coat[] = [
  { fur: '#FFF0D9', light: '#FFFFFF', ear: '#FFB3B0', eyes: '#5C8FD8', collar: '#E8605A', stripes: '#F3CFA0' },
  { fur: '#F3A04C', light: '#FFF0D6', ear: '#FF9D92', eyes: '#6FAE62', collar: '#E2504A', stripes: '#D8742A' },
  { fur: '#4C4670', light: '#FFFDFB', ear: '#E88FA8', eyes: '#FFCB3E', collar: '#FFC93C' },
];

/** The head looks up to the left; its middle is at 0,0. */
export function catHead({ fur, light, ear, eyes, stripes }: Coat): string {
  const shape = curve([
    [0, -36],
    [26, -32],
    [43, -12],
    [46, 10],
    [30, 30],
    [0, 36],
    [-30, 30],
    [-46, 10],
    [-43, -12],
    [-26, -32],
  ]);
  const ears = pair((side) => {
    const at2 = (x: number, y: number, corner?: boolean): Point => [x * side, y, corner];
    return (
      clay(curve([at2(12, -28), at2(20, -42), at2(38, -58), at2(44, -40), at2(43, -10), at2(26, -16)]), fur, {
        depth: 5,
        line: 0.3,
      }) + fill(curve([at2(22, -30), at2(36, -48), at2(38, -22)]), ear, 0.85)
    );
  });
  const marks = stripes
    ? line('M-12 -34L-10 -20M0 -36V-18M12 -34L10 -20', stripes, 5) +
      line('M45 4L34 6M44 14L34 14M-45 4L-34 6M-44 14L-34 14', stripes, 4)
    : '';
  const eye = (side: -1 | 1) => {
    const x = side * 19 - 4;
    return (
      fill(oval(x, -4, 11.6, 13), '#FFFFFF') +
      clip(
        oval(x, -4, 11.6, 13),
        fill(oval(x - 1.4, -6.4, 10, 10.8), ramp(eyes).deep) +
          fill(oval(x - 1.4, -5.2, 8.9, 9.4), eyes) +
          fill(oval(x - 2, -7, 5.8, 7.4), '#2B1E38') +
          fill(oval(x - 5, -11, 3.1, 3.5), '#FFFFFF') +
          fill(oval(x + 2.4, -2, 1.9), '#FFFFFF', 0.9),
      ) +
      line(`M${x - 11.4} -6Q${x - 9} -17.4 ${x} -17.4T${x + 11.4} -6`, '#3A2540', 2.4, 0.75)
    );
  };
  const muzzle = curve([
    [-4, -2],
    [8, 8],
    [18, 18],
    [10, 29],
    [-4, 30],
    [-18, 29],
    [-26, 18],
    [-16, 8],
  ]);
  return (
    ears +
    clay(shape, fur, { depth: 9, line: 0.3, inside: marks + soft(muzzle, light, 1, 2.5) }) +
    pair(eye) +
    pair((side) => glow(side * 32 - 3, 13, 10, '#FF8F96', 0.6)) +
    clay(
      curve([
        [-9, 7],
        [-4, 6],
        [1, 7],
        [-4, 13],
      ]),
      '#F0707E',
      { depth: 1.4 },
    ) +
    line('M-4 13v4M-4 17q-6 6 -11 1M-4 17q6 6 11 1', '#5A3444', 2.2) +
    pair((side) =>
      line(`M${side * 27 - 3} 16l${side * 24} -4M${side * 27 - 3} 21l${side * 23} 3`, '#FFFFFF', 1.7, 0.85),
    )
  );
}

/** Her eyes shut, to lie over the head. */
const lids = ({ fur }: Coat) =>
  pair(
    (side) =>
      fill(oval(side * 19 - 4, -5.4, 12.8, 14.6), fur) +
      line(`M${side * 19 - 14} -3q10 9 20 0`, '#3A2540', 2.6, 0.85) +
      glow(side * 19 - 4, -12, 7, '#FFFFFF', 0.25),
  );

/** Where every cat's tail begins, from the middle between its paws. */
export const TAIL = { x: 26, y: -11 };

/** Drawn around its root. */
const tail = (way: readonly Point[], width: number, dark: string, light: string, tip = light) => {
  const [x, y] = way[way.length - 1];
  return at(
    -TAIL.x,
    -TAIL.y,
    brush(way, width, dark, 1, { w0: 0.9, w1: 0.75 }) +
      brush(
        way.map(([x, y]): Point => [x - 1.5, y - 2]),
        width * 0.6,
        light,
        1,
        { w0: 1, w1: 0.7 },
      ) +
      clay(oval(x, y, width * 0.46, width * 0.52), tip, { depth: 3 }),
  );
};

interface Cat {
  body: string;
  tail: string;
  /** The head with its eyes shut, without anything else of it. */
  lids: string;
}

const bell = (x: number, y: number, colour: string, width: number) =>
  line(`M${x - width} ${y - 5}Q${x} ${y + 9} ${x + width} ${y - 5}`, colour, 7) + knob(x, y + 7, 6.5, '#FFCB4A');

const ground = (w: number) => soft(oval(4, -3, w, 10), '#4A2F66', 0.45, 5);

/** Sits upright and looks at the moon. */
function sittingCat(coat: Coat): Cat {
  const { fur, light, stripes } = coat;
  const head = (drawing: string) => at(-5, -106, drawing, 0.96, -7);
  const shape = curve([
    [-4, -84],
    [22, -70],
    [38, -36],
    [40, -8],
    [20, 0],
    [-24, 0],
    [-40, -10],
    [-36, -40],
    [-26, -70],
  ]);
  const body =
    ground(54) +
    clay(shape, fur, {
      depth: 10,
      line: 0.3,
      inside:
        soft(oval(-6, -50, 17, 30), light, 0.95, 4) +
        (stripes ? line('M40 -50L26 -46M43 -36L28 -33M43 -22L30 -21', stripes, 5) : ''),
    }) +
    pair((side) => clay(oval(side * 14 - 4, -7, 13, 9), light, { depth: 3.5, line: 0.3 })) +
    line('M-4 -34V-8', deep(fur, 1), 2.6, 0.5) +
    bell(-4, -74, coat.collar, 22) +
    head(catHead(coat));
  const way: Point[] = [
    [22, -12],
    [56, -9],
    [70, -30],
    [62, -56],
  ];
  return { body, tail: tail(way, 20, ramp(fur).dark, fur), lids: head(lids(coat)) };
}

/** Lies with tucked paws, like a loaf. */
function loafCat(coat: Coat): Cat {
  const { fur, light, stripes } = coat;
  const head = (drawing: string) => at(-20, -74, drawing, 1, -6);
  const shape = curve([
    [-54, -2, true],
    [-62, -34],
    [-44, -62],
    [0, -70],
    [46, -62],
    [64, -32],
    [56, -2, true],
    [0, 2],
  ]);
  const body =
    ground(66) +
    clay(shape, fur, {
      depth: 12,
      line: 0.3,
      inside:
        (stripes ? line('M18 -74V-50M34 -72L32 -48M49 -64L45 -44', stripes, 7) : '') +
        soft(oval(-20, -14, 26, 17), light, 0.95, 4),
    }) +
    bell(-20, -42, coat.collar, 22) +
    head(catHead(coat));
  const way: Point[] = [
    [24, -12],
    [62, -8],
    [86, -16],
    [92, -40],
  ];
  return { body, tail: tail(way, 18, ramp(fur).dark, fur), lids: head(lids(coat)) };
}

/** Stretches up on its hind legs for whatever hangs there. */
function reachingCat(coat: Coat): Cat {
  const { fur, light } = coat;
  const head = (drawing: string) => at(-4, -110, drawing, 0.9, -8);
  const shape = curve([
    [-2, -94],
    [20, -76],
    [30, -40],
    [34, -6],
    [16, 0],
    [-18, 0],
    [-34, -8],
    [-28, -44],
    [-22, -78],
  ]);
  const paw = (points: Point[]) => {
    const [x, y] = points[points.length - 1];
    return brush(points, 19, fur, 1, { w0: 1, w1: 0.9 }) + clay(oval(x, y, 10.5, 10), light, { depth: 3.5, line: 0.3 });
  };
  const body =
    ground(46) +
    clay(shape, fur, { depth: 10, line: 0.3, inside: soft(oval(-4, -58, 13, 20), light, 0.95, 3) }) +
    pair((side) => clay(oval(side * 15 - 2, -6, 14, 9), light, { depth: 3.5, line: 0.3 })) +
    paw([
      [18, -60],
      [28, -46],
      [18, -36],
    ]) +
    bell(-3, -80, coat.collar, 20) +
    head(catHead(coat)) +
    paw([
      [-20, -66],
      [-44, -78],
      [-50, -104],
    ]);
  const way: Point[] = [
    [22, -10],
    [54, -22],
    [50, -58],
    [66, -80],
  ];
  return { body, tail: tail(way, 16, mix(fur, ramp(fur).dark, 0.4), fur, light), lids: head(lids(coat)) };
}

export const cats = [sittingCat(COATS[0]), loafCat(COATS[1]), reachingCat(COATS[2])];
