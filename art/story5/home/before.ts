/** The flat of a man who is never there: he sleeps in the kitchen, because it is nearest the door. */
import {
  at,
  box,
  clip,
  crack,
  curve,
  deep,
  dust,
  fill,
  grain,
  heart,
  knob,
  leaf,
  line,
  oval,
  pair,
  pale,
  patch,
  poly,
  puff,
  soft,
  stain,
  stand,
  type Theme,
  text,
  web,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { bearPlaster } from '../clothes';

const spoon = (x: number, y: number, turn: number, size = 1) =>
  at(x, y, form(box(-1.8, -30, 3.6, 30, 1.8), '#FBF6EE', 1) + form(oval(0, -36, 5.6, 8), '#FFFFFF', 1.6), size, turn);

/** A ward's discarded bed with one wheel short; three alarm clocks have given up on him. */
export const wardBed: Piece = (_, { metal, linen, cloth, pop }, eye) => {
  const [left, w, d, top] = [-134, 268, 88, -70];
  const rail = (x: number, high: number) =>
    line(`M${x} -8V${-high}H${x + 1}`, deep(metal, 0.3), 9) + line(`M${x - 1} -8V${-high}`, pale(metal, 0.5), 3);
  const [bx, by] = eye.back([left, top], d);
  const sheet = poly(
    [
      [bx, by, 10],
      [...eye.back([left + w, top], d), 10],
      [left + w, top + 4, 10],
      [left + w - 2, -38, 5],
      [left + 2, -38, 5],
      [left, top + 4, 10],
    ],
    9,
  );
  const cover = curve([
    [left + 106, by + 16],
    [left + 150, by - 6],
    [left + 200, by + 3],
    [left + w - 12, by - 5],
    [left + w + 2, by + 30],
    [left + w + 5, top + 6],
    [left + w - 4, -34],
    [left + 206, -40],
    [left + 170, -20],
    [left + 134, -42],
    [left + 96, -34],
    [left + 78, top + 2],
    [left + 98, top - 30],
  ]);
  const wheel = (x: number) => form(oval(x, -8, 9), '#5E5664', 3) + fill(oval(x, -8, 3), '#D9CFC4');
  return (
    eye.ground(w, d, 0.4) +
    eye.far(d, rail(left, 118) + rail(left + w, 92) + line(`M${left} -118H${left + 30}`, metal, 0.1)) +
    eye.block(left - 2, -46, w + 4, 16, d, metal, { radius: 4 }) +
    wheel(left + 12) +
    form(box(left + w - 26, -16, 30, 8, 2), '#C9694A', 2) +
    form(box(left + w - 24, -9, 28, 9, 2), '#6A8FB8', 2) +
    form(sheet, linen, 7, stain(left + 60, -62, 24)) +
    at(left + 40, top - 22, form(puff(-36, -24, 72, 44, 6), '#F6EFE2', 10, stain(8, 4, 16)), 1, -5) +
    form(
      cover,
      cloth,
      9,
      line(
        `M${left + 112} ${by + 26}q20 26 6 60M${left + 160} ${by + 12}q-12 40 10 76M${left + 214} ${by + 14}q10 34 -4 70M${left + 92} ${top}q60 16 164 2`,
        deep(cloth, 1),
        4,
        0.42,
      ) + patch(left + 190, -52, 26, pop, 8),
    ) +
    bearPlaster(left + 134, -60, -10, 1.3) +
    rail(left, 112) +
    rail(left + w, 84) +
    line(`M${left} -112H${left + 26}V-60`, deep(metal, 0.2), 7) +
    stand('alarm-clock', left + w - 30, by + 44, 36, 10, { dusty: 0.3 }) +
    stand('alarm-clock', left + 20, by + 20, 30, -14, { dusty: 0.5 })
  );
};

/** Medicine boxes with cushions of bandage: chairs for two guests who never came. */
export const medicineChairs: Piece = (_, { linen }, eye) => {
  const crate = (x: number, w: number, h: number, foot: number, mark: string) =>
    at(
      x,
      foot,
      eye.block(-w / 2, -h, w, h, 40, '#E9DEC9', {
        radius: 4,
        lid: '#F3EBDA',
        inside:
          fill(box(-w / 2, -h + 12, w, 10, 0), mark, 0.75) +
          fill(box(-5, -h * 0.52, 10, 26, 1.5) + box(-13, -h * 0.52 + 8, 26, 10, 1.5), mark),
      }),
    );
  const roll = (x: number, y: number) =>
    form(puff(x - 30, y - 12, 60, 18, 4), linen, 4, line(`M${x - 26} ${y - 3}H${x + 26}`, '#C9B79F', 2));
  return (
    eye.ground(170, 46, 0.36) +
    crate(-46, 78, 66, 0, '#D9604F') +
    roll(-47, -76) +
    crate(44, 74, 54, -2, '#5E9C8A') +
    roll(43, -66) +
    at(44, -78, form(box(-17, -8, 32, 8, 2), '#7F97BE', 2)) +
    dust(-46, -88, 50, 9)
  );
};

/** The table wobbles: a textbook of surgery is its fourth leg. Forty spoons, no fork. */
export const spoonTable: Piece = (_, { wood, metal }, eye) => {
  const [w, d, h] = [176, 66, 86];
  const top = eye.top(-w / 2, -h, w, d);
  const leg = (x: number) => form(box(x - 6, -h + 6, 12, h - 6, 3), metal, 3);
  const noodles = (x: number, y: number) =>
    form(
      poly(
        [
          [x - 15, y - 34],
          [x + 15, y - 34],
          [x + 11, y],
          [x - 11, y],
        ],
        3,
      ),
      '#E8D9C4',
      3,
      fill(box(x - 20, y - 24, 40, 11, 0), '#C9694A', 0.8),
    ) + line(`M${x - 4} ${y - 34}l-7 -24M${x + 3} ${y - 34}l-1 -26`, '#D9A871', 3.4);
  const bunch = Array.from({ length: 13 }, (_, i) => spoon((i - 6) * 2.4, -34, (i - 6) * 8.5, 1.05)).join('');
  return (
    eye.ground(w, d, 0.34) +
    eye.far(d - 8, leg(-w / 2 + 14) + leg(w / 2 - 14)) +
    leg(-w / 2 + 14) +
    form(box(w / 2 - 32, -16, 42, 16, 2), '#6E8FB8', 3, line(`M${w / 2 - 28} -8h34`, '#FFFFFF', 2.4)) +
    form(box(w / 2 - 29, -30, 36, 14, 2), '#B9605A', 3) +
    form(box(w / 2 - 26, -h + 4, 14, h - 34, 3), metal, 3) +
    form(
      poly(
        [
          [...top[3]],
          [...top[2]],
          [w / 2 + 3, -h + 2],
          [w / 2 + 2, -h + 12],
          [-w / 2 - 2, -h + 12],
          [-w / 2 - 3, -h + 2],
        ],
        6,
      ),
      wood,
      5,
      grain(-w / 2, -h - d, w, d, wood, 6) + stain(-20, -h - 22, 26),
    ) +
    noodles(-58, -h - 20) +
    noodles(-32, -h - 34) +
    noodles(54, -h - 32) +
    at(
      8,
      -h - 14,
      bunch +
        form(
          poly(
            [
              [-15, -40],
              [15, -40],
              [12, 0],
              [-12, 0],
            ],
            3,
          ),
          '#BFD0D4',
          4,
          fill(box(-9, -30, 4, 22, 2), '#FFFFFF', 0.6),
        ),
    ) +
    spoon(38, -h - 4, 84) +
    spoon(-64, -h - 6, 70) +
    spoon(80, -h - 16, 110)
  );
};

/** The stove died in spring. Since then it has been a wardrobe. */
export const deadStove: Piece = (_, { metal, cloth, linen, pop }, eye) => {
  const [w, h, d] = [150, 112, 58];
  const white = '#D9D3C6';
  const oven = box(-58, -80, 116, 64, 6);
  const clothes = [
    [-40, cloth],
    [-14, linen],
    [12, pop],
    [36, '#7F97BE'],
  ]
    .map(
      ([x, colour], i) =>
        form(box(+x - 14, -40 - (i % 2) * 13, 34, 15, 6), colour as string, 3) +
        form(box(+x - 10, -26, 30, 12, 5), linen, 2),
    )
    .join('');
  const scrubsOver = curve([
    [18, -132],
    [62, -134],
    [70, -96],
    [66, -58],
    [52, -62],
    [30, -56],
    [22, -96],
  ]);
  return (
    eye.ground(w, d, 0.36) +
    eye.block(-w / 2, -h, w, h - 8, d, white, { radius: 6, lid: '#8F8A8A' }) +
    fill(oven, '#4A3C44') +
    clip(oven, clothes + web(-58, -80, 46)) +
    line(oven, deep(white, 0.9), 5) +
    form(
      poly(
        [
          [-60, -16],
          [60, -16],
          [72, 2],
          [-72, 2],
        ],
        4,
      ),
      white,
      4,
    ) +
    [-52, -26, 0].map((x) => knob(x, -96, 7, metal)).join('') +
    line('M26 -100l8 8M34 -100l-8 8', '#8A7A78', 3) +
    eye.far(
      26,
      stand('alarm-clock', -44, -h - 4, 44, -8, { dusty: 0.35 }) +
        form(box(-14, -h - 14, 38, 10, 3), '#7F97BE', 2) +
        form(box(-10, -h - 23, 32, 9, 3), pop, 2),
    ) +
    form(scrubsOver, '#9DB7A9', 5, line('M34 -130L38 -60M52 -130L54 -64', deep('#9DB7A9', 0.9), 3, 0.5)) +
    crack(-66, -70, 0.5)
  );
};

/** A shelf for one mug, one plate and the cactus that survived, around its middle at the size of the room. */
export const loneShelf = ({ wood }: Theme) =>
  at(
    0,
    0,
    soft(box(-70, 6, 150, 14, 4), '#5A3A44', 0.35, 5) +
      form(box(-74, 0, 148, 12, 4), wood, 4, grain(-70, 0, 140, 12, wood, 2)) +
      stand('cactus', -44, 1, 36, 0, { dusty: 0.3 }) +
      stand('hot-beverage', 2, 1, 30, 0, { dusty: 0.55 }) +
      spoon(36, 0, 16, 0.8) +
      spoon(46, 0, -8, 0.8) +
      dust(20, -2, 80, 9),
    1,
    5,
  ) + line('M64 18v26', '#7A6A66', 3);

/** He treated the plant, too: it's on a drip. */
export const dripPlant: Piece = (_, { metal, pop2, leaf: green }, eye) => {
  const pole =
    line('M30 0V-262', deep(metal, 0.4), 7) +
    line('M29 0V-262', pale(metal, 0.5), 2.4) +
    line('M6 -258H54M6 -258v10M54 -258v10', deep(metal, 0.3), 5) +
    line('M8 0H52M30 -6L14 4M30 -6L46 4', deep(metal, 0.5), 6);
  const bag =
    form(box(-8, -246, 29, 50, 7), '#DDEFF2', 3, fill(box(-10, -226, 34, 34, 0), '#9FD0DC', 0.85)) +
    fill(box(-3, -238, 19, 7, 2), '#FFFFFF') +
    fill(oval(7, -214, 2, 3) + oval(10, -206, 2, 3), '#FFFFFF', 0.9);
  const tube =
    line('M6 -196C6 -150 -4 -120 -30 -84', '#C9E4EA', 3.6) +
    line('M6 -196C6 -150 -4 -120 -30 -84', '#FFFFFF', 1.2, 0.8);
  const stem = (x: number, y: number) => line(`M-36 -68Q${-36 + x * 0.2} ${y} ${-36 + x} ${y + 14}`, '#9C8A5C', 5);
  const pot =
    form(
      poly(
        [
          [-68, -70],
          [-4, -70],
          [-12, 0],
          [-60, 0],
        ],
        7,
      ),
      pop2,
      7,
    ) + form(box(-72, -80, 72, 15, 5), pop2, 4);
  return (
    eye.ground(120, 34, 0.34) +
    pole +
    bag +
    stem(-34, -142) +
    stem(26, -132) +
    stem(-4, -168) +
    leaf(-70, -128, 40, 214, '#B39A58') +
    leaf(-10, -118, 38, 150, green) +
    leaf(-40, -154, 40, 196, '#A39158') +
    leaf(-40, -150, 22, 16, '#6FBF62') +
    pot +
    tube +
    bearPlaster(-38, -36, -8, 1.3)
  );
};

/** Take-away boxes, masks and a pizza with a prescription, around 0,0 at the size of the room. */
export const nightHeap = () => {
  const carton = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      soft(oval(3, 3, 24, 7), '#4A2334', 0.35, 4) +
        form(
          poly(
            [
              [-18, -32],
              [18, -32],
              [14, 0],
              [-14, 0],
            ],
            3,
          ),
          '#F1E8DA',
          4,
          fill(oval(0, -16, 7), '#D9604F', 0.85),
        ) +
        form(
          poly(
            [
              [-18, -32],
              [-6, -42],
              [10, -41],
              [18, -32],
            ],
            2,
          ),
          '#FFFBF2',
          2,
        ),
      1,
      turn,
    );
  const mask = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      line('M-15 -2q-14 -2 -8 9M15 -2q14 -2 8 9', '#FFFFFF', 2) +
        form(box(-17, -9, 34, 19, 5), '#A9D3DC', 3, line('M-18 -3H18M-18 3H18', '#FFFFFF', 1.6, 0.8)),
      1,
      turn,
    );
  const bag = (x: number, y: number, size: number, colour: string) =>
    at(
      x,
      y,
      soft(oval(4, 0, 42, 10), '#4A2334', 0.4, 5) +
        form(
          curve([
            [-38, -4],
            [-42, -34],
            [-20, -58],
            [0, -62],
            [20, -58],
            [42, -34],
            [38, -4],
            [0, 3],
          ]),
          colour,
          9,
          line('M-8 -56Q-18 -36 -22 -14M8 -56Q16 -36 20 -12', deep(colour, 0.8), 3, 0.5),
        ) +
        form(
          curve([
            [-10, -60],
            [-16, -78],
            [0, -72],
            [16, -79],
            [10, -60],
          ]),
          colour,
          4,
        ),
      size,
    );
  return (
    bag(-62, 4, 1, '#8496A6') +
    bag(48, 0, 0.85, '#A08FA0') +
    carton(-14, 8, -6) +
    carton(20, 14, 12) +
    stand('pizza', 78, 18, 40, 30, { dusty: 0.2 }) +
    mask(-34, 26, -12) +
    mask(56, 28, 16) +
    // Forty spoons: a heap, and the ones that have slid off it.
    Array.from({ length: 40 }, (_, i) => {
      const row = Math.floor(i / 10);
      const x = -8 + ((i % 10) - 4.5) * (17 - row * 3.6);
      return spoon(x, 46 - row * 11, -80 + ((i * 67) % 160), 0.9);
    }).join('')
  );
};

/** A cupboard with one door, full of things that he gets as presents: mugs, and mugs. */
export const mugCabinet: Piece = (_, { wood, wood2, linen }, eye) => {
  const [w, h, d] = [196, 116, 54];
  const inside = box(-88, -98, 92, 82, 3);
  const mug = (x: number, y: number, colour: string) =>
    form(box(x - 11, y - 21, 22, 21, 4), colour, 3) +
    line(`M${x + 11} ${y - 16}q9 1 0 11`, colour, 3.6) +
    fill(heart(x, y - 10, 5), '#E8706A');
  return (
    eye.ground(w, d, 0.34) +
    eye.block(-w / 2, -h, w, h - 8, d, wood, { radius: 6, lid: wood2 }) +
    fill(inside, '#5A4038') +
    line('M-88 -56H4', wood2, 5) +
    [-70, -42, -14]
      .map((x, i) => mug(x, -58, [linen, '#B9CDD2', '#D9BFA4'][i]) + mug(x, -17, ['#C9B3BE', linen, '#BFCDB0'][i]))
      .join('') +
    form(box(12, -98, 76, 82, 4), wood2, 5, grain(14, -96, 70, 78, wood2, 5)) +
    knob(24, -58, 5, linen) +
    at(
      -92,
      -16,
      form(
        poly(
          [
            [-52, -74],
            [-4, -84],
            [0, 0],
            [-46, 10],
          ],
          4,
        ),
        wood2,
        5,
        grain(-50, -70, 46, 70, wood2, 4),
      ),
      1,
      -9,
    ) +
    eye.far(
      26,
      pair((s) => mug(s * 54, -h - 2, s < 0 ? '#D9BFA4' : linen)) + stand('teapot', 0, -h - 2, 40, 0, { dusty: 0.5 }),
    )
  );
};

/** The way up: a ladder. Its missing rungs have been splinted. */
export const splintedLadder: Piece = (_, { wood, wood2 }, eye) => {
  const rail = (x: number, lean: number) =>
    form(
      poly(
        [
          [x - 7, 0],
          [x + 7, 0],
          [x + lean + 6, -486],
          [x + lean - 6, -486],
        ],
        3,
      ),
      wood,
      4,
    );
  const rungs = Array.from({ length: 9 }, (_, i) => {
    const y = -40 - i * 50;
    const shift = (-y / 486) * 26;
    if (i === 5) return '';
    const splint = i === 2 || i === 6;
    const rung = form(box(-38 + shift, y - 5, 76, 11, 4), splint ? '#D9D2C4' : wood2, 3);
    return splint
      ? rung +
          form(
            box(-18 + shift, y - 10, 40, 20, 7),
            '#FFFDF6',
            3,
            line(
              `M${-12 + shift} ${y - 12}l6 24M${-2 + shift} ${y - 12}l6 24M${8 + shift} ${y - 12}l6 24`,
              '#D9CDBC',
              2,
            ),
          )
      : rung;
  });
  return eye.ground(90, 20, 0.3) + rail(-40, 22) + rail(40, 22) + rungs.join('');
};

/** Moved in six years ago. The boxes say: unpack later; around the foot's middle, at the size of the room. */
export const unpacked = () => {
  const carton = (x: number, y: number, w: number, h: number, words: string, turn = 0) =>
    at(
      x,
      y,
      soft(box(-w / 2 + 4, -h + 6, w, h, 4), '#4A3440', 0.34, 4) +
        form(box(-w / 2, -h, w, h, 3), '#C9A57C', 5, fill(box(-7, -h, 14, h, 0), '#E6D2AE', 0.8)) +
        form(
          poly(
            [
              [-w / 2, -h, 1],
              [-w / 2 + 9, -h - 13, 2],
              [w / 2 - 6, -h - 13, 2],
              [w / 2, -h, 1],
            ],
            2,
          ),
          '#DCBD94',
          2,
        ) +
        text(0, -h * 0.42, words, { size: 14, colour: '#6A4A44', weight: 900 }),
      1,
      turn,
    );
  return (
    carton(-74, 0, 84, 56, '以后再拆') +
    carton(12, 3, 74, 48, '冬天') +
    carton(-68, -68, 62, 42, '书', -3) +
    carton(92, 0, 66, 62, '以后！') +
    web(42, -46, 34) +
    dust(-66, -66, 70, 8)
  );
};

/** Five suits for five nights, and the one sock that the machine gave back; around the middle, at the size of the room. */
export const washingLine = () => {
  const rope = 'M-190 -46Q0 -14 190 -48';
  const peg = (x: number, y: number) => form(box(x - 2.4, y - 7, 5, 13, 2), '#D9A871', 1.4);
  const suit = (x: number, y: number, colour: string, turn: number) =>
    at(
      x,
      y,
      form(
        poly(
          [
            [-22, 0],
            [-8, -3],
            [0, 9],
            [8, -3],
            [22, 0],
            [36, 21],
            [25, 29],
            [20, 22],
            [21, 62],
            [-21, 62],
            [-20, 22],
            [-25, 29],
            [-36, 21],
          ],
          4,
        ),
        colour,
        5,
        line('M-12 24l4 34M9 20l3 38', deep(colour, 0.9), 2.4, 0.4),
      ) +
        form(box(4, 26, 12, 13, 2), pale(colour, 0.15), 1.6) +
        peg(-16, 0) +
        peg(16, 0),
      1,
      turn,
    );
  const sock = at(
    168,
    -42,
    form('M-6 0H7V24Q20 26 20 34H-2Q-8 32 -6 20Z', '#C9B3CB', 3, line('M-8 7H10M-8 14H10', '#FFFFFF', 2.4)) + peg(0, 0),
  );
  return (
    line(rope, '#EFE6D6', 3) +
    [-148, -84, -20, 46, 112]
      .map((x, i) => suit(x, -38 + (1 - (x / 190) ** 2) * 15, i === 3 ? '#B7C4A6' : '#9DB7A9', i % 2 ? 3 : -2))
      .join('') +
    sock
  );
};

/** Gauze wound from crutch to crutch: the railing, standing on 0,0 at the size of the room. */
export const gauzeRail = (width: number) => {
  const crutch = at(
    -width / 2 + 6,
    0,
    line('M-5 -46L0 0M5 -46L0 0M-7 -30H7', '#B9A58C', 4) + form(box(-11, -54, 22, 9, 4), '#8FA3A6', 2.4),
  );
  return (
    crutch +
    line(`M${-width / 2 + 4} -38Q0 -22 ${width / 2 + 6} -40`, '#D9CDBC', 8) +
    line(`M${-width / 2 + 4} -39Q0 -23 ${width / 2 + 6} -41`, '#FFFDF4', 5) +
    line('M12 -29v16l5 6', '#FFFDF4', 4)
  );
};
