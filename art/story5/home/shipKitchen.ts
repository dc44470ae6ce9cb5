/** Style 2, the galley: everything has a place, and the place has a rail. */
import {
  at,
  bloom,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  glow,
  grain,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  oval,
  pair,
  pale,
  poly,
  soft,
  stand,
  stripes,
  type Theme,
} from '../../kit';
import { extrude } from '../../room/extrude';
import { form, type Piece } from '../../room/form';
import { slab, TABLE } from './joinery';
import { type Backrest, bowl, seatSix, steam } from './kitchen';
import { rope } from './shipLiving';

/** A ship's steel door with a porthole: behind it a light that never goes out, and a fish that is only a magnet. */
export const portholeFridge: Piece = (_, { cloth, metal, wood, pop, linen }, eye) => {
  const [w, h] = [146, 268];
  const body = box(-w / 2, -h, w, h - 9, 38);
  const brass = metal;
  const door = box(-w / 2 + 8, -h + 10, w - 16, h - 30, 34);
  const rivets = Array.from({ length: 20 }, (_, i) => {
    const a = (i / 20) * Math.PI * 2;
    return (
      fill(oval(Math.cos(a) * 49, -170 + Math.sin(a) * 49, 2.6), deep(brass, 0.9)) +
      fill(oval(Math.cos(a) * 49 - 0.8, -171 + Math.sin(a) * 49, 1), '#FFFFFF', 0.9)
    );
  });
  const glass = oval(0, -170, 39);
  const inside =
    fill(glass, lin(['#FFF9D6', '#FFE9A0'])) +
    clip(
      glass,
      line('M-50 -164H50M-50 -140H50', '#C9DCE6', 4) +
        stand('glass-of-milk', -20, -164, 32) +
        stand('lemon', 4, -164, 24) +
        stand('cheese-wedge', 24, -164, 26) +
        stand('shrimp', -18, -139, 26) +
        stand('broccoli', 14, -139, 30) +
        glow(0, -205, 46, '#FFFFFF', 0.8) +
        fill('M-44 -140L6 -216H24L-28 -132Z', '#FFFFFF', 0.3),
    );
  const wheel = at(
    44,
    -84,
    soft(oval(3, 4, 21), '#1E3A5A', 0.5, 3) +
      line('M-20 0H20M0 -20V20M-14 -14L14 14M14 -14L-14 14', deep(brass, 0.3), 5) +
      line(oval(0, 0, 16), deep(brass, 0.6), 8) +
      line(oval(0, 0, 16), brass, 5.4) +
      knob(0, 0, 6, brass),
  );
  const buoy = at(
    -30,
    -70,
    soft(oval(2, 4, 23), '#1E3A5A', 0.4, 3) +
      line(oval(0, 0, 16), '#FFFFFF', 12) +
      line(oval(0, 0, 16), pop, 12, 1, 'stroke-dasharray="12.5 12.6"') +
      line(oval(-1, -1, 20), '#FFFFFF', 1.5, 0.6),
  );
  return (
    eye.ground(w, 54, 0.38) +
    pair((s) => form(box(s * 54 - 9, -14, 18, 14, 4), brass, 3)) +
    extrude(eye, body, 52, cloth, [-h, -10]) +
    form(body, deep(cloth, 0.2), 8) +
    form(door, cloth, 10, fill(box(-w / 2 + 18, -h + 36, 7, 180, 4), '#FFFFFF', 0.35)) +
    line(door, mix(cloth, '#FFFFFF', 0.35), 2, 0.6) +
    soft(oval(4, -164, 57), '#16324E', 0.5, 5) +
    form(oval(0, -170, 56), brass, 7) +
    rivets.join('') +
    form(oval(0, -170, 43), deep(brass, 0.5), 4) +
    inside +
    glint(-18, -196, 0.9) +
    wheel +
    buoy +
    form(box(-26, -33, 52, 13, 5), linen, 2, line('M-16 -27q5 -5 10 0t10 0t10 0', cloth, 2.6)) +
    eye.far(
      20,
      form(box(-40, -h - 26, 80, 30, 6), wood, 4, line(`M-44 ${-h - 12}H44`, deep(wood, 0.8), 3)) +
        stand('lemon', -20, -h - 22, 32) +
        stand('tangerine', 2, -h - 22, 34) +
        stand('lemon', 24, -h - 22, 32),
    )
  );
};
/** A galley stove under a steamer's funnel. When the soup boils, it hoots. */
export const funnelStove: Piece = (_, { cloth, metal, linen, pop, wood }, eye) => {
  const [w, h, d] = [176, 112, 62];
  const funnel = poly(
    [
      [-50, -404, 8],
      [50, -404, 8],
      [56, -268, 6],
      [-56, -268, 6],
    ],
    8,
  );
  const skirt = curve([
    [-56, -270, true],
    [56, -270, true],
    [90, -244],
    [92, -226, true],
    [-92, -226, true],
    [-90, -244],
  ]);
  const oven = box(-72, -84, 96, 64, 32);
  const pot =
    form(
      'M-46 -164H26Q30 -122 18 -116H-38Q-50 -122 -46 -164Z',
      linen,
      7,
      fill('M-60 -148H40V-138H-60Z', cloth) + fill(box(-38, -158, 7, 34, 4), '#FFFFFF', 0.7),
    ) +
    line('M-47 -154q-14 2 -8 15M27 -154q14 2 8 15', deep(metal, 0.5), 6) +
    form(oval(-10, -164, 38, 9), '#FFFFFF', 3) +
    fill(oval(-10, -163, 31, 6), '#F7A25E') +
    stand('shrimp', -14, -158, 22) +
    fill(oval(8, -163, 4, 1.8), '#7FB35E');
  const pan =
    form(oval(58, -122, 30, 8), '#4C5A70', 3) +
    fill(oval(58, -124, 23, 5), '#2F3A50') +
    line('M86 -124H112', wood, 7) +
    fill(oval(56, -125, 13, 4), '#FFFDF6') +
    fill(oval(57, -126, 5, 2.2), '#FFC53D');
  return (
    eye.ground(w, d, 0.38) +
    eye.far(
      d - 10,
      form(
        funnel,
        pop,
        12,
        fill('M-80 -372H80V-336H-80Z', '#FFFDF6') +
          fill('M-80 -420H80V-388H-80Z', mix(cloth, '#24324E', 0.5)) +
          fill(box(-40, -400, 9, 130, 4), '#FFFFFF', 0.4),
      ) +
        fill(oval(0, -354, 13), cloth) +
        line('M0 -361V-347M-6 -351Q-5 -346 0 -346T6 -351', '#FFFDF6', 2.6) +
        form(skirt, metal, 7, line('M-60 -258Q0 -248 60 -258', '#FFFFFF', 3, 0.7)) +
        line('M-78 -214H78', deep(metal, 0.5), 5) +
        line('M-78 -215H78', pale(metal, 0.4), 2) +
        [-62, -40, 44, 64]
          .map(
            (x, i) =>
              line(`M${x} -213v${26 + (i % 2) * 6}`, metal, 4) +
              form(oval(x, -180 + (i % 2) * 6, 9, 8), i % 2 ? linen : metal, 2.4),
          )
          .join(''),
    ) +
    eye.block(-w / 2, -h, w, h - 10, d, '#FFFDF6', {
      radius: 14,
      lid: '#5B6C86',
      inside: fill('M-100 -30H100V0H-100Z', cloth),
    }) +
    pair((s) => form(box(s * 70 - 9, -12, 18, 12, 4), metal, 3)) +
    form(oven, metal, 5) +
    fill(box(-63, -75, 78, 46, 23), lin(['#3A3050', '#F59A4A'])) +
    clip(
      box(-63, -75, 78, 46, 23),
      glow(-24, -30, 44, '#FFE08A', 0.95, 22) + stand('fish', -24, -34, 36, 0, { tone: '#F3B65E' }),
    ) +
    glint(-50, -66, 0.7) +
    [44, 68].map((x) => knob(x, -86, 8, cloth) + knob(x, -60, 8, pop)).join('') +
    eye.far(26, pot + steam(-12, -176, 0.9)) +
    eye.far(12, pan) +
    line(`M-84 -106V-122H84V-106`, deep(metal, 0.5), 6) +
    line(`M-85 -106V-123H83`, pale(metal, 0.3), 2.4)
  );
};

/** Lockers with portholes, plates behind bars, and a bell for supper. */
export const lockers: Piece = (_, { wood, wood2, linen, cloth, pop, metal, pop2 }, eye) => {
  const [w, h, d] = [214, 112, 62];
  const door = (x: number, inside: string) =>
    form(box(x - 32, -96, 64, 74, 8), cloth, 5) +
    form(oval(x, -60, 25), metal, 4) +
    fill(oval(x, -60, 18), '#FFF0C0') +
    clip(oval(x, -60, 18), inside) +
    line(oval(x, -60, 18), deep(metal, 0.9), 1.6, 0.7) +
    fill(`M${x - 14} -50L${x + 2} -77H${x + 8}L${x - 8} -44Z`, '#FFFFFF', 0.5);
  const plate = (x: number, y: number, colour: string) =>
    form(oval(x, y, 22), linen, 3) + line(oval(x, y, 16), colour, 3) + fill(oval(x, y, 6), colour, 0.8);
  const rack =
    form(box(-100, -316, 200, 108, 12), wood, 5, grain(-96, -312, 192, 100, wood, 6)) +
    fill(box(-90, -306, 180, 88, 6), deep(wood2, 0.5)) +
    [-64, -20, 24].map((x, i) => plate(x, -283, [cloth, pop2, pop][i])).join('') +
    line('M-90 -272H50', metal, 4) +
    form(box(-92, -262, 184, 8, 2), wood2, 3) +
    [-70, -44, -18, 8]
      .map(
        (x, i) =>
          form(
            box(x - 10, -242, 20, 21, 4),
            i % 2 ? linen : pop2,
            3,
            fill(box(x - 12, -235, 24, 5, 0), i % 2 ? cloth : '#FFFFFF'),
          ) + line(`M${x + 10} -238q7 2 0 10`, i % 2 ? linen : pop2, 3),
      )
      .join('') +
    rope('M64 -306V-290', 4) +
    form(
      curve([
        [58, -290],
        [70, -290],
        [76, -268],
        [84, -256, true],
        [44, -256, true],
        [52, -268],
      ]),
      metal,
      5,
      fill(box(55, -284, 4, 22, 2), '#FFFFFF', 0.7),
    ) +
    knob(64, -252, 4.6, metal) +
    stand('lemon', 44, -220, 22) +
    stand('lemon', 66, -220, 22);
  return (
    eye.ground(w, d, 0.34) +
    // below the lamp
    eye.far(d, at(0, 54, rack)) +
    eye.block(-w / 2, -h, w, h - 8, d, '#FFFDF6', { radius: 10, lid: wood2 }) +
    door(-69, [0, 1, 2].map((i) => fill(box(-86 + i * 12, -68, 9, 40, 2), [pop, linen, pop2][i])).join('')) +
    door(0, fill(oval(0, -47, 15, 10), pop2) + fill(oval(0, -58, 12, 7), linen)) +
    door(69, fill(box(58, -62, 10, 30, 3), pop) + fill(box(71, -70, 10, 40, 3), '#7FB35E')) +
    form(box(-w / 2 - 4, -h - 3, w + 8, 14, 6), wood2, 3, grain(-100, -h, 200, 10, wood2, 2)) +
    eye.far(
      32,
      form(oval(48, -h - 5, 36, 10), metal, 3) +
        fill(oval(48, -h - 4, 30, 7), '#BFDCE6') +
        line('M30 -118V-144H54V-136', deep(metal, 0.5), 9) +
        line('M29 -118V-145H54', pale(metal, 0.4), 3) +
        knob(30, -150, 6, pop),
    ) +
    eye.far(
      22,
      form('M-94 -122H-26L-32 -110H-88Z', wood, 3) +
        stand('fish', -62, -118, 40, -6) +
        stand('lemon', -34, -117, 20) +
        stand('leafy-green', -82, -117, 24),
    )
  );
};

/** A bollard. Whatever you throw in is moored for ever. */
export const bollard: Piece = (_, { cloth, metal, pop }, eye) => {
  const post = curve([
    [-24, -70, true],
    [24, -70, true],
    [22, -46],
    [28, -16],
    [38, 0, true],
    [-38, 0, true],
    [-28, -16],
    [-22, -46],
  ]);
  return (
    eye.ground(78, 42, 0.38) +
    form(post, cloth, 8, fill(box(-17, -66, 7, 60, 4), '#FFFFFF', 0.4)) +
    [-40, -31, -22].map((y, i) => rope(`M${-26 - i * 2} ${y - 2}Q0 ${y + 9} ${26 + i * 2} ${y - 2}`, 9)).join('') +
    rope('M25 -20Q46 -14 40 4Q28 12 14 6', 7) +
    form(
      curve([
        [-24, -70],
        [-41, -78],
        [-34, -94],
        [0, -102],
        [34, -94],
        [41, -78],
        [24, -70],
      ]),
      pop,
      7,
      fill(oval(-14, -92, 11, 4), '#FFFFFF', 0.7),
    ) +
    knob(0, -103, 5, metal)
  );
};

/** A yard with three lights: red for port, green for starboard, gold for home; around the hook. */
export const shipLantern = ({ metal, wood, glow: light, pop, leaf: green }: Theme) => {
  const side = (x: number, colour: string) =>
    line(`M${x} 26V42`, metal, 3.4) +
    glow(x, 64, 46, colour, 0.55) +
    form(box(x - 13, 46, 26, 34, 9), pale(colour, 0.3), 5, glow(x, 62, 15, '#FFFFFF', 0.9)) +
    line(`M${x - 6} 48V78M${x + 6} 48V78`, metal, 2.4) +
    form(box(x - 15, 41, 30, 9, 4), metal, 3) +
    form(box(x - 15, 76, 30, 8, 4), metal, 3);
  const glass = curve([
    [-26, 66, true],
    [26, 66, true],
    [34, 96],
    [26, 126, true],
    [-26, 126, true],
    [-34, 96],
  ]);
  return (
    glow(0, 98, 150, light, 0.75, 130) +
    line('M0 0V20', deep(metal, 0.4), 5) +
    form(box(-92, 18, 184, 10, 5), wood, 3) +
    pair((s) => knob(s * 92, 23, 6, metal)) +
    rope('M-88 18Q-40 -4 0 4T88 18', 3.4) +
    side(-72, pop) +
    side(72, green) +
    line('M-22 56Q-26 32 0 30T22 56', metal, 4) +
    form(
      glass,
      '#FFF0B4',
      7,
      glow(0, 98, 30, '#FFFFFF', 1, 34) +
        [78, 90, 102, 114].map((y) => line(`M-40 ${y}q40 7 80 0`, '#E9BE7C', 2, 0.7)).join(''),
    ) +
    line('M-12 66Q-16 96 -12 126M12 66Q16 96 12 126', metal, 3) +
    form('M-32 68Q-20 46 0 46T32 68Z', metal, 5, fill('M-22 64Q-14 52 -2 51L-6 64Z', '#FFFFFF', 0.6)) +
    form(box(-32, 124, 64, 11, 5), metal, 4)
  );
};

/** A captain's table with a rope round its edge, so that no dumpling goes overboard. */
export const captainsTable: Piece = (_, { wood, wood2, linen, cloth, pop, pop2, metal }, eye) => {
  const { width: w, depth: d, height: h } = TABLE;
  const spot = (x: number, back: number) => eye.back([x, -h], back);
  const trestle = (x: number) =>
    line(`M${x - 28} 0L${x + 20} ${-h + 8}M${x + 28} 0L${x - 20} ${-h + 8}`, deep(wood, 0.6), 13) +
    line(`M${x - 29} 0L${x + 19} ${-h + 8}M${x + 27} 0L${x - 21} ${-h + 8}`, wood, 10) +
    knob(x, -42, 6, metal);
  const planks = [0.25, 0.5, 0.75].map((k) => {
    const [a, b] = [spot(-w, d * k), spot(w, d * k)];
    return line(`M${num(a[0])} ${num(a[1])}L${num(b[0])} ${num(b[1])}`, deep(wood2, 0.9), 2.2, 0.6);
  });
  const place = (x: number, back: number, colour: string) => {
    const [px, py] = spot(x, back);
    return at(
      px,
      py,
      soft(oval(2, 6, 26, 8), '#3A2A44', 0.32, 3) +
        form(oval(0, 3, 26, 8.8), colour, 2.4) +
        line(oval(0, 3, 20, 6), '#FFFFFF', 1.8, 0.8) +
        at(0, -5, bowl(0, 0, 30, linen, '#F7B45E')),
    );
  };
  const [potX, potY] = spot(-42, d * 0.56);
  const tureen =
    soft(oval(4, 3, 40, 9), '#3A2A44', 0.4, 4) +
    form('M-15 -8H15L20 0H-20Z', linen, 2) +
    form('M-37 -36H37Q36 -4 14 -4H-14Q-36 -4 -37 -36Z', linen, 7, fill('M-60 -28H60V-19H-60Z', cloth)) +
    pair((s) => line(`M${s * 36} -32q${s * 14} 0 ${s * 6} 13`, cloth, 5)) +
    form('M-39 -36Q-30 -58 0 -58T39 -36Q0 -29 -39 -36Z', linen, 5, line('M-30 -40Q0 -34 30 -40', cloth, 4)) +
    knob(0, -61, 6, pop) +
    steam(-20, -58, 0.78);
  const [breadX, breadY] = spot(14, d * 0.42);
  return (
    eye.ground(w - 10, d, 0.34) +
    eye.far(d * 0.7, trestle(-104) + trestle(104)) +
    eye.far(d * 0.4, line('M-108 -42H108', deep(wood, 0.6), 13) + line('M-108 -43H108', wood, 10)) +
    eye.far(6, trestle(-108) + trestle(108)) +
    slab(eye, w, d, h, wood2, planks.join(''), 26, 15) +
    rope(`M${-w / 2 + 6} ${-h + 15}H${w / 2 - 6}`, 7) +
    place(-86, d * 0.84, pop2) +
    place(80, d * 0.84, cloth) +
    at(potX, potY, tureen) +
    stand('baguette-bread', breadX + 6, breadY + 4, 34, 10) +
    place(-110, d * 0.26, cloth) +
    place(-30, d * 0.13, pop2) +
    place(58, d * 0.13, cloth) +
    place(114, d * 0.5, pop2)
  );
};

/** A lighthouse with daisies instead of a lamp, around its foot's middle. */
export const lighthouseVase = ({ pop, linen, cloth, leaf: green, metal }: Theme) => {
  const tower = poly(
    [
      [-13, -52, 3],
      [13, -52, 3],
      [20, 0, 5],
      [-20, 0, 5],
    ],
    4,
  );
  return (
    soft(oval(4, 1, 26, 6), '#2A3A64', 0.36, 3) +
    line(
      'M0 -50Q-8 -72 -26 -88M0 -50L2 -108M2 -50Q14 -72 32 -90M0 -50Q-20 -58 -36 -60M2 -50Q22 -58 38 -62',
      green,
      3.4,
    ) +
    [
      [-14, -66, -60],
      [17, -66, 58],
      [-2, -84, -24],
      [8, -82, 30],
    ]
      .map(([x, y, turn]) => leaf(x, y, 20, turn, green, 0.3))
      .join('') +
    [
      [-28, -90, 15, 0],
      [33, -92, 15, 0],
      [3, -112, 16, 0],
      [-38, -60, 11, 1],
      [39, -62, 12, 1],
      [-12, -74, 11, 1],
      [17, -78, 12, 1],
    ]
      .map(([x, y, r, blue]) => bloom(x, y, r, blue ? '#7FA9E8' : '#FFFFFF', blue ? '#FFF3C4' : '#FFB928'))
      .join('') +
    form(tower, linen, 5, stripes(box(-30, -60, 60, 70, 0), pop, 10.5, 90)) +
    form(box(-18, -58, 36, 9, 4), cloth, 3) +
    fill(box(-5, -13, 10, 13, [5, 5, 0, 0]), cloth) +
    fill(oval(0, -29, 3.6), '#FFE9A0') +
    line(oval(0, -29, 3.6), metal, 1.6)
  );
};

const ring: Backrest = (x, foot, colour) => {
  const hoop = oval(x, foot - 39, 21);
  return (
    [-14, 14]
      .map(
        (dx) =>
          line(`M${x + dx} ${foot}V${foot - 22}`, deep(colour, 0.6), 8) +
          line(`M${x + dx - 0.8} ${foot}V${foot - 22}`, colour, 5.6),
      )
      .join('') +
    line(hoop, deep(colour, 0.8), 16) +
    line(hoop, colour, 13) +
    line(oval(x, foot - 39, 14.6), '#E9B54D', 2.4) +
    line(`M${x - 22} ${foot - 45}Q${x - 16} ${foot - 62} ${x + 3} ${foot - 62}`, '#FFFFFF', 3, 0.6)
  );
};
/** Six chairs with a porthole in the back, to see who is late. */
export const portholeChairs: Piece = (_, theme, eye) => seatSix(ring, theme, eye);
