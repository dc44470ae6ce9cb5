/** The gallery: bed, books, and the wall with everybody who has ever said thank you. */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  folds,
  glow,
  grain,
  heart,
  knob,
  leaf,
  lin,
  line,
  mix,
  onWall,
  oval,
  pair,
  pale,
  poly,
  puff,
  soft,
  stand,
  type Theme,
  text,
} from '../../kit';
import { form, type Piece, type XY } from '../../room/form';
import { MATTRESS, mattress, pillow } from './joinery';

/** A low platform with a head like a rising sun. */
export const platformBed: Piece = (_, { wood, wood2, linen, cloth2 }, eye) => {
  const { left, width, depth } = MATTRESS;
  const head = curve([
    [left - 20, 0, true],
    [left - 22, -96],
    [left - 8, -128],
    [left + 6, -128],
    [left + 8, -96],
    [left + 8, 0, true],
  ]);
  const wallBoard = eye.far(
    depth + 4,
    form(
      `M${left - 8} -30V-104Q${left + 40} -150 ${left + width / 2} -150T${left + width + 10} -104V-30Z`,
      wood,
      6,
      Array.from({ length: 12 }, (_, i) => line(`M${left + 8 + i * 22} -30V-160`, deep(wood, 0.8), 3, 0.45)).join(''),
    ) + line(`M${left - 4} -104Q${left + 40} -148 ${left + width / 2} -148T${left + width + 6} -104`, wood2, 6),
  );
  return (
    eye.ground(width + 40, depth, 0.36) +
    wallBoard +
    pair((s) => form(box(s * 108 - 9, -14, 18, 14, 4), deep(wood, 0.4), 3)) +
    eye.block(left - 14, -36, width + 30, 24, depth, wood, {
      radius: 7,
      inside: grain(left, -34, width, 20, wood, 4),
    }) +
    mattress(eye, linen) +
    form(head, wood2, 5, line(`M${left - 8} -110V-10`, cloth2, 2.4, 0.6))
  );
};

export const sagePillows: Piece = (_, { linen, cloth, pop }, eye) =>
  pillow(eye, 46, 62, linen, 72, line('M-28 -28H20', '#FFFFFF', 4, 0.7)) +
  pillow(eye, 48, 24, cloth, 70, leaf(-4, -4, 28, 20, pale(cloth, 0.6)) + leaf(4, -2, 28, 64, pale(cloth, 0.6))) +
  pillow(eye, 92, 20, pop, 40, fill(oval(0, -18, 7), '#FFF3DC'));

/** A quilt thick enough for a day's sleep, turned back at the top. */
export const quilt: Piece = (_, { cloth, linen, pop, cloth2 }, eye) => {
  const { left, width, depth, top } = MATTRESS;
  const start = left + 104;
  const right = left + width + 4;
  const back = (x: number, d: number) => eye.back([x, top - 9], d);
  const cover = curve([
    [...back(start, depth)] as [number, number],
    [...back(start + 70, depth + 5)] as [number, number],
    [...back(right - 8, depth)] as [number, number],
    [right + 3, top - 2],
    [right + 4, -26],
    [right - 30, -19],
    [right - 66, -27],
    [start + 30, -19],
    [start - 4, -27],
    [start - 6, top - 2],
  ]);
  const squares = [0, 1, 2, 3, 4].map((i) => {
    const x = start + 8 + i * 36;
    const [bx, by] = back(x, depth);
    return (
      line(`M${bx} ${by}L${x} ${top}V-18`, deep(cloth, 0.8), 2.6, 0.45) +
      line(`M${bx + 2.4} ${by}L${x + 2.6} ${top}V-18`, '#FFFFFF', 1.8, 0.4)
    );
  });
  const across = [26, 58].map((d) => {
    const [a, b] = [back(start - 10, d), back(right + 10, d)];
    return (
      line(`M${a}L${b}`, deep(cloth, 0.8), 2.6, 0.4) +
      line(`M${a[0]} ${a[1] + 2}L${b[0]} ${b[1] + 2}`, '#FFFFFF', 1.8, 0.4)
    );
  });
  const fold = poly(
    [
      [...back(start - 6, depth + 1), 6],
      [...back(start + 24, depth + 3), 6],
      [start + 24, top - 3, 6],
      [start + 23, -24, 6],
      [start - 11, -24, 6],
      [start - 11, top - 3, 6],
    ],
    6,
  );
  const runner = poly(
    [
      [...back(right - 66, depth + 2), 4],
      [...back(right - 28, depth + 1), 4],
      [right - 24, top - 4, 4],
      [right - 23, -16, 4],
      [right - 65, -16, 4],
      [right - 66, top - 4, 4],
    ],
    4,
  );
  return (
    form(
      cover,
      cloth,
      11,
      squares.join('') +
        across.join('') +
        fill(
          `M-200 ${top}H200V0H-200Z`,
          lin([
            [deep(cloth, 1), 0],
            [deep(cloth, 1), 0.55],
          ]),
        ),
    ) +
    form(runner, pop, 5, folds(runner, pop, right - 66, 9) + line(`M${right - 70} -26H${right - 16}`, cloth2, 4)) +
    form(fold, linen, 5, line(`M${start + 14} -20V${top}L${back(start + 16, depth).join(' ')}`, cloth, 3, 0.7))
  );
};

/** Books to the ceiling, a heart in a jar of glass, and an ambulance that still works. */
export const bookcase: Piece = (_, { wood, wood2, cloth, pop, linen, cloth2, pop2, metal }, eye) => {
  const [w, h, d] = [146, 282, 34];
  const colours = [cloth, linen, pop, pale(cloth, 0.45), pop2, '#F3C777', cloth2, deep(cloth, 0.5)];
  const books = (x: number, foot: number, count: number, seed: number) => {
    let left = x;
    return Array.from({ length: count }, (_, i) => {
      const [bw, bh] = [9 + ((i * 5 + seed) % 4) * 1.8, 36 + ((i * 7 + seed * 3) % 5) * 4];
      const colour = colours[(i * 3 + seed) % colours.length];
      const one =
        fill(box(left, foot - bh, bw, bh, 2), lin([pale(colour, 0.3), colour, deep(colour, 0.3)], [0, 0, 1, 0])) +
        line(`M${left + 2.6} ${foot - bh + 9}h${bw - 5}`, '#FFF6DE', 2.4, 0.9);
      left += bw + 0.6;
      return one;
    }).join('');
  };
  const shelf = (y: number) =>
    fill(box(-w / 2 + 9, y, w - 18, 7, 2), wood2) + fill(box(-w / 2 + 9, y + 7, w - 18, 7, 0), deep(wood, 1), 0.35);
  const dome =
    form(
      'M22 -154V-182A19 19 0 0 1 60 -182V-154Z',
      '#EAF6F2',
      2,
      fill(heart(41, -174, 12), '#EE6A5C') + fill(oval(33, -186, 3, 7), '#FFFFFF', 0.9),
    ) + form(box(18, -158, 46, 7, 3), wood, 2);
  return (
    eye.ground(w, d, 0.34) +
    eye.block(-w / 2, -h, w, h, d, wood, {
      radius: 9,
      inside: fill(box(-w / 2 + 9, -h + 12, w - 18, h - 28, 4), deep(wood, 0.95)),
    }) +
    books(-60, -216, 10, 2) +
    shelf(-216) +
    books(-60, -151, 7, 5) +
    dome +
    shelf(-151) +
    stand('ambulance', -34, -85, 50) +
    books(4, -86, 5, 1) +
    shelf(-86) +
    pair(
      (s) =>
        form(box(s * 32 - 29, -75, 58, 56, 4), cloth2, 4) +
        line(`M${s * 32} -75v56M${s * 32 - 29} -47h58`, wood2, 3) +
        knob(s * 8, -47, 4, metal),
    ) +
    eye.far(
      14,
      stand('potted-plant', -34, -h - 1, 50) +
        form(box(8, -h - 12, 46, 11, 3), pop, 2) +
        form(box(12, -h - 22, 40, 11, 3), linen, 2),
    )
  );
};

/** Two cushions for reading on the floor; the book is about sleeping. */
export const floorCushion: Piece = (_, { cloth, pop, linen }, eye) =>
  eye.ground(96, 42, 0.34) +
  form(puff(-50, -26, 100, 27, 5), pop, 8, line('M-40 -13H40', '#FFF0D8', 3, 0.7)) +
  form(
    curve([
      [-44, -34],
      [0, -54],
      [44, -34],
      [48, -26],
      [0, -18],
      [-48, -26],
    ]),
    cloth,
    7,
    line('M-34 -33Q0 -46 34 -33M0 -50V-22', pale(cloth, 0.6), 2.4, 0.8),
  ) +
  knob(0, -36, 4, linen) +
  at(
    14,
    -40,
    form(
      poly(
        [
          [-20, -4],
          [0, -8],
          [20, -3],
          [18, 8],
          [0, 4],
          [-19, 8],
        ],
        2,
      ),
      '#FFFFFF',
      2,
      line('M0 -8V5M-14 -1L-4 -3M5 -3L14 0', '#B9A79A', 1.6),
    ),
  );

/** A drum with one drawer. Its picture is the lowest storey of the lamp. */
export const bedside: Piece = (_, { wood, wood2, cloth2, metal, pop }, eye) =>
  eye.ground(84, 44, 0.34) +
  pair((s) =>
    form(
      poly(
        [
          [s * 26 - 5, -18],
          [s * 26 + 5, -18],
          [s * 31 + 4, 0],
          [s * 31 - 4, 0],
        ],
        2,
      ),
      wood,
      2.6,
    ),
  ) +
  form(
    curve([
      [-40, -82, true],
      [40, -82, true],
      [43, -48],
      [38, -14, true],
      [-38, -14, true],
      [-43, -48],
    ]),
    wood,
    7,
    Array.from({ length: 9 }, (_, i) => line(`M${-40 + i * 10} -84V-10`, deep(wood, 0.8), 2.4, 0.4)).join(''),
  ) +
  form(box(-25, -66, 50, 26, 5), cloth2, 3) +
  knob(0, -53, 4.6, metal) +
  form(oval(0, -84, 46, 14), wood2, 5) +
  form(oval(-24, -88, 9, 3.4), pop, 1.6);

/** A lamp of folded paper, around its foot's middle, at the size of the room. */
export const foldedLamp = ({ wood, glow: light }: Theme) => {
  const shade = poly(
    [
      [-15, -66, 3],
      [15, -66, 3],
      [25, -18, 3],
      [-25, -18, 3],
    ],
    3,
  );
  const pleats = [-0.8, -0.6, -0.4, -0.2, 0, 0.2, 0.4, 0.6, 0.8].map((k) => `M${k * 15} -66L${k * 25} -18`).join('');
  return (
    glow(0, -40, 92, light, 0.75) +
    soft(oval(2, 0, 17, 4), '#5A2A24', 0.4, 2) +
    form(box(-13, -7, 26, 8, 4), wood, 2) +
    line('M0 -8V-20', wood, 6) +
    form(shade, '#FFEFC4', 4, glow(0, -36, 24, '#FFFFFF', 1) + line(pleats, '#E3B26C', 1.6, 0.7)) +
    line('M-15 -66H15M-25 -18H25', wood, 3)
  );
};

export const paper = (colour: string) => fill(box(-80, -80, 160, 160, 0), colour);
/** A child or a colleague, as children draw them. */
export const child = (x: number, y: number, coat: string, hair: string, size = 1) =>
  at(
    x,
    y,
    line('M-4 12V22M4 12V22M-8 2L-15 -4M8 2L15 -4', '#5A4A55', 2.4) +
      fill('M-8 -4H8L11 14H-11Z', coat) +
      fill(oval(0, -12, 9), '#FFD2AE') +
      fill('M-10 -13Q-8 -24 0 -23T10 -13Q0 -18 -10 -13Z', hair) +
      fill(oval(-3, -12, 1.2) + oval(3, -12, 1.2), '#5A4A55') +
      line('M-3 -8q3 3 6 0', '#D9503F', 1.6),
    size,
  );
/** The one that started it all: 爷爷 crossed out, 哥哥 above. About 110 by 96, around the middle. */
export const firstDrawing = (pop: string) =>
  paper('#FFFDF2') +
  fill(oval(40, -36, 9), '#FFC53D') +
  line('M40 -50v-5M26 -36h-5M30 -46l-4 -4', '#FFC53D', 2.6) +
  line('M-60 40q8 -9 15 0t15 0t15 0t15 0t15 0t15 0t15 0t15 0', '#7FB35E', 4) +
  child(14, 16, '#FFFFFF', '#54393A', 1.35) +
  line('M-1 12H29V34H-1Z', '#8FB4D9', 1.4, 0.9) +
  child(-20, 27, pop, '#F0BC4E', 0.8) +
  text(-24, -9, '爷爷', { size: 18, colour: '#4F76C4', weight: 900 }) +
  line('M-44 -4L-4 -15M-43 -14L-5 -4', '#E8504A', 2.2) +
  text(-14, -30, '哥哥!', { size: 20, colour: '#E8504A', weight: 900 });

/** His small patients' pictures. */
export const photoWall = ({ wood, wood2, cloth, pop, linen, pop2 }: Theme) => {
  const frame = (x: number, y: number, w: number, h: number, colour: string, inside: string, turn = 0) =>
    at(
      x,
      y,
      onWall(box(-w / 2, -h / 2, w, h, 4), 4, 6) +
        form(box(-w / 2, -h / 2, w, h, 4), colour, 3) +
        clip(box(-w / 2 + 5, -h / 2 + 5, w - 10, h - 10, 2), inside),
      1,
      turn,
    );
  const hand =
    paper('#FFE9C9') +
    fill(
      curve([
        [-12, 16],
        [-16, 0],
        [-12, -4],
        [-8, 2],
        [-8, -16],
        [-3, -16],
        [-2, -3],
        [0, -19],
        [5, -19],
        [5, -3],
        [9, -15],
        [13, -13],
        [11, 4],
        [16, 0],
        [17, 5],
        [8, 18],
      ]),
      pop,
    );
  const team =
    paper(pale(pop2, 0.6)) +
    child(-16, 6, pale(cloth, 0.2), '#54393A') +
    child(2, 4, '#FFFFFF', '#A94F31', 1.1) +
    child(19, 7, pale(cloth, 0.2), '#3F3348');
  const bear = paper(pale(cloth, 0.55)) + stand('teddy-bear', 0, 20, 42);
  const note = paper('#FFF6D6') + fill(heart(0, -4, 11), '#EE6A5C') + line('M-14 14h28', '#B9A79A', 2.4);
  return (
    frame(0, 0, 118, 104, wood, firstDrawing(pop)) +
    frame(-92, -24, 56, 62, linen, hand, -2) +
    frame(-92, 38, 58, 44, wood2, note, 2) +
    frame(93, -28, 58, 50, cloth, team, 2) +
    frame(91, 32, 52, 56, linen, bear, -2)
  );
};

/** Mountains in ink, and one sun, around the middle. */
export const inkMoon = ({ wood, pop, cloth }: Theme) => {
  const ring = oval(0, 0, 54);
  const mount = (points: XY[], colour: string) =>
    fill(
      curve(points),
      lin([
        [colour, 0.95],
        [colour, 0.1],
      ]),
    );
  return (
    onWall(ring, 5, 8) +
    form(ring, wood, 5) +
    fill(oval(0, 0, 46), '#FFFBEA') +
    clip(
      oval(0, 0, 46),
      fill(oval(15, -15, 12), pop) +
        mount(
          [
            [-56, 30],
            [-30, -14],
            [-16, 0],
            [0, -8],
            [26, 30],
            [0, 52],
            [-50, 50],
          ],
          mix(cloth, '#5A7A7A', 0.5),
        ) +
        mount(
          [
            [-30, 44],
            [4, 10],
            [20, 20],
            [40, 6],
            [60, 40],
            [30, 60],
          ],
          cloth,
        ) +
        line('M-34 -22q5 -5 9 0q4 -5 9 0', '#5A5A70', 2),
    )
  );
};

/** One piece of the gallery's railing, standing on 0,0 at the size of the room. */
export const slimRail = ({ wood, wood2 }: Theme, width: number) => {
  const slats = Array.from({ length: 11 }, (_, i) => {
    const x = -width / 2 + (width / 11) * (i + 0.5);
    return line(`M${x} -4V-54`, deep(wood, 0.35), 5) + line(`M${x - 0.8} -4V-54`, wood2, 2.6);
  });
  return (
    slats.join('') +
    form(box(-width / 2 - 4, -8, width + 8, 8, 3), wood, 2.4) +
    form(
      box(-width / 2 - 4, -62, width + 8, 11, 5),
      wood,
      3,
      line(`M${-width / 2} -58.6h${width}`, '#FFFFFF', 2, 0.5),
    ) +
    form(box(-width / 2 - 5, -66, 10, 66, 4), wood, 3)
  );
};
