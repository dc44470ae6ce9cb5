/** The studio's other side in the salon: books, pictures, paints and the stairs. */
import {
  at,
  bloom,
  bow,
  box,
  clip,
  curve,
  deep,
  fill,
  knob,
  leaf,
  lin,
  line,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { type Piece, rod } from './motifs';
import { PLUM, ROSE, rose } from './salon';

/** A lady who is mostly hat, in an oval frame. */
export const picture: Piece = ({ metal, cloth, pop, wall }, _, width, height) => {
  const [rx, ry, y] = [width / 2 - 3, height / 2 - 3, -height / 2];
  const pearls = Array.from({ length: 20 }, (_unused, i) =>
    knob(Math.cos(i * 0.314) * rx, y + Math.sin(i * 0.314) * ry, 5, metal),
  ).join('');
  const glass = oval(0, y, rx - 9, ry - 9);
  const lady =
    fill(rect(-60, -140, 120, 160), lin([pale(wall, 0.4), '#F2A79A'])) +
    fill('M-34 0Q-28 -34 0 -34Q28 -34 34 0Z', PLUM) +
    fill(box(-5, -46, 10, 18, 4), '#E0A27C') +
    fill(oval(2, -55, 14, 16), '#F0B68E') +
    fill(curve(points('-4,-47 2,-50 8,-47 2,-42')), cloth) +
    form(curve(points('-44,-62! -20,-78 8,-82 38,-66 46,-52! 20,-64 -10,-62')), cloth, 4) +
    form(curve(points('-16,-72 -12,-92 10,-96 24,-86 24,-68 4,-66')), cloth, 4) +
    line('M-14 -74Q6 -66 24 -72', pop, 4) +
    bloom(22, -76, 9, '#FFFFFF');
  return (
    onWall(oval(0, y, rx, ry), 6, 8, 0.3) +
    pearls +
    form(oval(0, y, rx - 1, ry - 1), metal, 4) +
    clip(glass, lady + fill(`M-60 -140H10L-50 0H-60Z`, '#FFFFFF', 0.2)) +
    line(glass, deep(metal, 0.8), 1.6, 0.6)
  );
};

/** A bottle of perfume with shelves. The stopper comes off on Fridays. */
export const bookcase: Piece = ({ cloth, metal, linen, pop, pop2 }, eye, width, height) => {
  const half = width / 2 - 4;
  const body = curve(
    points(
      `${-half + 8},-8! ${-half},-60 ${-half},-150 ${-half + 10},-196 -34,-214 -20,-222! 20,-222! 34,-214 ${half - 10},-196 ${half},-150 ${half},-60 ${half - 8},-8!`,
    ),
  );
  const inner = curve(
    points(
      `${-half + 16},-20! ${-half + 11},-66 ${-half + 11},-146 ${-half + 20},-184 -30,-200 30,-200 ${half - 20},-184 ${half - 11},-146 ${half - 11},-66 ${half - 16},-20!`,
    ),
  );
  const floors = [-132, -78, -22];
  const colours = [cloth, linen, pop, ROSE, pop2, linen, PLUM];
  const row = (y: number, from: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) =>
      at(
        from + i * 11.4,
        y,
        form(
          box(0, -30 - ((i * 7 + seed) % 10), 10.4, 30 + ((i * 7 + seed) % 10), 2),
          colours[(i + seed) % 7],
          2,
          fill(rect(0, -24, 11, 3), '#FFFFFF', 0.6),
        ),
      ),
    ).join('');
  const flacon = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      form(curve(points('-9,0! -12,-12 -6,-22 6,-22 12,-12 9,0!')), colour, 3) +
        form(box(-4, -28, 8, 7, 2), metal, 1.5) +
        fill(oval(-5, -12, 2, 5), '#FFFFFF', 0.7),
    );
  return (
    eye.ground(width - 10, 40, 0.34) +
    form(box(-half + 4, -12, half * 2 - 8, 12, 5), metal, 4) +
    form(body, cloth, 10, soft(rect(-half + 5, -180, 5, 150), '#FFFFFF', 0.7, 2)) +
    fill(inner, lin([deep('#F2C7B4', 0.9), '#FBE3D4'])) +
    clip(
      inner,
      row(floors[0], -half + 24, 6, 2) +
        flacon(40, floors[0], pop) +
        flacon(-34, floors[1], pop2) +
        flacon(-8, floors[1], ROSE) +
        row(floors[1], 10, 4, 4) +
        row(floors[2], -half + 20, 5, 1) +
        at(
          32,
          floors[2],
          form(`M-18 -24H18V0H-18Z`, linen, 3) + form(box(-21, -30, 42, 9, 3), ROSE, 2) + bow(0, -28, 0.36, cloth),
        ) +
        floors
          .map((y) => fill(rect(-half, y + 6, half * 2, 7), PLUM, 0.18) + form(rect(-half, y, half * 2, 6), linen, 2))
          .join(''),
    ) +
    line(inner, metal, 3.6) +
    form(box(-22, -236, 44, 16, 4), metal, 4) +
    form(
      curve(
        points(
          `0,${-height}! 18,${-height + 12} 34,${-height + 34} 20,-240 0,-236 -20,-240 -34,${-height + 34} -18,${-height + 12}`,
        ),
      ),
      '#FFE9DE',
      7,
      fill(curve(points(`0,${-height + 8} 10,${-height + 30} 0,-242 -10,${-height + 30}`)), ROSE, 0.7),
    ) +
    bow(0, -222, 0.9, pop)
  );
};

/** She painted one rose a day until it looked like her. */
export const artCorner: Piece = ({ metal, cloth, linen, leaf: green, trim, pop, pop2 }) => {
  const frame = box(-54, -198, 96, 116, 10);
  const canvas = box(-43, -187, 74, 94, 4);
  return (
    soft(oval(0, -6, 60, 13), '#4A2334', 0.34, 6) +
    at(-6, 0, rod('M0 -214L10 -8M0 -214L-42 -3M0 -214L38 -3', metal, 6.5)) +
    knob(-6, -222, 7, cloth) +
    onWall(frame, 4, 5, 0.2) +
    form(frame, metal, 7) +
    form(canvas, linen, 3, fill(rect(-60, -200, 100, 120), lin(['#DDF0EC', '#FFF1E6']))) +
    clip(
      canvas,
      line('M-6 -134Q-2 -112 -8 -92', deep(green, 0.3), 4) +
        leaf(-6, -112, 30, -56, green) +
        leaf(-5, -104, 28, 60, green) +
        rose(-6, -148, 24, cloth),
    ) +
    pair((side) => knob(side * 46 - 6, -198, 5, metal)) +
    form(box(-62, -86, 112, 9, 4), metal, 3) +
    at(
      42,
      0,
      form('M-15 -58H15L11 -8H-11Z', trim, 5, line('M-7 -54L-5 -10M0 -54V-10M7 -54L5 -10', deep(trim, 1), 2, 0.5)) +
        form(box(-18, -10, 36, 10, 4), trim, 3) +
        form(box(-22, -66, 44, 10, 4), trim, 3) +
        form(curve(points('-22,-70 -8,-80 14,-78 22,-70 8,-64 -10,-64')), '#E0A877', 3) +
        [
          [-10, -72, cloth],
          [0, -75, pop],
          [10, -73, pop2],
        ]
          .map(([x, y, colour]) => fill(oval(x as number, y as number, 4, 2.8), colour as string))
          .join('') +
        line('M14 -70l12 -24', '#C9855A', 3) +
        fill(oval(27, -97, 3, 5), cloth),
    )
  );
};

/** The staircase on which one is discovered: it opens like a train and grows small towards the gallery. */
export const stairs: Piece = ({ trim, cloth, metal }, eye, width, height) => {
  const count = 13;
  const full = height - 8;
  const rises = Array.from({ length: count }, (_, i) => 1.5 - i * 0.075);
  const sum = rises.reduce((a, b) => a + b, 0);
  const feet = rises.map((_, i) => (-full * rises.slice(0, i).reduce((a, b) => a + b, 0)) / sum);
  const footOf = (i: number) => feet[i] ?? -full;
  const half = (i: number) => width * (0.31 + 0.09 * (1 - i / count) + 0.17 * (1 - i / count) ** 5);
  /** The rounded edge of a step at a height, to the right or back; `share` of its width. */
  const edge = (i: number, y: number, share: number, back = false) => {
    const [w, bend] = [half(i) * share * (back ? 1 : -1), 30 - i * 2.1];
    const end = y + bend * (1 - share ** 2);
    return `${back ? 'L' : 'M'}${num(w)} ${num(end)}Q0 ${num(end + bend * 2 * share ** 2)} ${num(-w)} ${num(end)}`;
  };
  const marble = Array.from({ length: count }, (_, i) => {
    const [foot, next] = [footOf(i), footOf(i + 1)];
    const front = foot + (next - foot) * (0.44 + i * 0.022);
    const part = (share: number) => [
      `${edge(i + 1, next, share)}${edge(i, front, share, true)}Z`,
      `${edge(i, front, share)}${edge(i, foot, share, true)}Z`,
    ];
    const [[top, riser], [redTop, redRiser]] = [part(1), part(0.6)];
    return (
      fill(top, lin([deep(trim, 0.6), '#FFFFFF', '#FFFFFF'])) +
      fill(redTop, lin([deep(cloth, 0.35), pale(cloth, 0.24), pale(cloth, 0.3)])) +
      fill(riser, lin([deep(trim, 0.55), deep(trim, 1)])) +
      fill(redRiser, lin([deep(cloth, 0.3), deep(cloth, 1)])) +
      line(edge(i, front, 1), '#FFFFFF', 2.4, 0.9) +
      line(edge(i, front, 0.6), pale(cloth, 0.6), 2.4, 0.9) +
      line(edge(i, foot - 1, 0.66), metal, 3.2 - i * 0.12)
    );
  });
  const rail = (side: number) => {
    const steps = Array.from({ length: count + 1 }, (_, i) => i);
    const tall = (i: number) => 58 - i * 2.2;
    const place = (i: number): Point => [side * (half(i) - 2), footOf(i) - 8];
    const hand = curve(
      steps.map((i): Point => [place(i)[0], place(i)[1] - tall(i)]),
      false,
    );
    const posts = steps.slice(1).map((i) => {
      const [x, y] = place(i);
      return `M${num(x)} ${num(y)}v${num(-tall(i))}`;
    });
    const [[x, y], [end, top]] = [place(0), place(count)];
    return (
      rod(posts.join(''), metal, 3) +
      line(hand, deep(cloth, 0.95), 11) +
      line(hand, cloth, 8) +
      at(-1.6, -1, line(hand, '#FFFFFF', 2, 0.6)) +
      form(box(x - 9, y - 58, 18, 68, 5), trim, 5, line(`M${num(x)} ${num(y - 46)}v44`, metal, 3)) +
      form(box(x - 12, y - 64, 24, 9, 3), metal, 3) +
      knob(x, y - 74, 11, metal) +
      form(box(end - 5, top - 24, 10, 30, 3), metal, 3) +
      knob(end, top - 25, 7, cloth)
    );
  };
  const shade = `M${num(-half(0))} 4L${num(-half(count))} ${-full}H${num(half(count) + 22)}L${num(half(0) + 18)} 10Z`;
  return (
    eye.ground(width + 4, 60, 0.36) + soft(shade, '#6A3350', 0.3, 8) + marble.reverse().join('') + rail(-1) + rail(1)
  );
};
