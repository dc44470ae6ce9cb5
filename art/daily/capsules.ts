/** The capsule machine is a cat with a full head. */
import {
  box,
  brush,
  clay,
  clip,
  curve,
  fill,
  glow,
  inner,
  lin,
  line,
  oval,
  pair,
  rad,
  ramp,
  soft,
  star,
  WHITE,
} from '../kit';
import { points } from '../person/points';

const FUR = '#FFB36B';
const CREAM = '#FFF3E2';
const COLOURS = [
  '#FF7A9C',
  '#3CC7B8',
  '#FFC53D',
  '#A98BE8',
  '#5FB4F2',
  '#FF8F6B',
  '#8BD17C',
  '#F59AC8',
  '#6FD6DE',
  '#F2B84E',
];

/** Capsule 1 to 10, around 0,0. */
export const capsule = (number: number, r = 46) => {
  const colour = COLOURS[number - 1];
  return (
    clay(oval(0, 0, r), '#FFFBF4', {
      depth: r * 0.2,
      inside:
        fill(`M${-r * 1.1} ${-r * 0.05}Q0 ${r * 0.22} ${r * 1.1} ${-r * 0.05}V${r * 1.1}H${-r * 1.1}Z`, colour) +
        line(`M${-r * 1.1} ${-r * 0.05}Q0 ${r * 0.22} ${r * 1.1} ${-r * 0.05}`, ramp(colour).deep, r * 0.07, 0.7),
    }) +
    fill(star(0, r * 0.52, r * 0.24), '#FFFFFF', 0.9) +
    fill(oval(-r * 0.34, -r * 0.45, r * 0.24, r * 0.13), WHITE, 1, `transform="rotate(-32 ${-r * 0.34} ${-r * 0.45})"`)
  );
};

/** Ears and the back of the glass head, about 500 wide around 0,0. */
export const machineBack = () =>
  pair((s) =>
    clay(curve(points('96,-196 150,-292 186,-302 222,-196 228,-110').map(([x, y]) => [x * s, y])), FUR, {
      depth: 14,
      inside: fill(curve(points('136,-190 164,-254 182,-258 200,-170').map(([x, y]) => [x * s, y])), '#FF8F9C'),
    }),
  ) +
  soft(oval(0, 12, 240), '#5E2350', 0.3, 14) +
  fill(oval(0, 0, 240), rad(['#F3FBFF', '#D8EEFA', '#B9D9F2'], 0.4, 0.3, 0.8));

/** The glass in front of the capsules, with the cat's face on its lower half. */
export const machineGlass = () => {
  const ball = oval(0, 0, 240);
  return (
    clip(ball, inner(ball, -8, -12, 16, '#6E8CC4', 0.5)) +
    line(ball, lin([WHITE, '#CFE6F7']), 9) +
    brush(points('-194,-60 -170,-130 -112,-188'), 26, WHITE, 0.85) +
    brush(points('-88,-203 -74,-210 -62,-214'), 17, WHITE, 0.85) +
    brush(points('206,30 190,96 150,150'), 12, WHITE, 0.6) +
    // a stripe of fur between the ears
    clip(
      ball,
      [-44, 0, 44]
        .map((x) =>
          clay(
            curve(points(`${x - 17},-262! ${x + 17},-262! ${x + 8},-190 ${x},${x ? -184 : -166} ${x - 8},-190`)),
            '#F08A3C',
            { depth: 5 },
          ),
        )
        .join(''),
    )
  );
};

/** The body: cheeks, a mouth from which the capsule drops, a bell to turn, and a tray between two paws. */
export const machineBody = () => {
  const body = curve(points('-206,-70! 0,-96 206,-70! 236,20 232,130 206,196 0,206 -206,196 -232,130 -236,20'));
  const eye = (s: number) =>
    clay(oval(s * 112, -8, 25, 29), '#4A3046', { depth: 5 }) +
    fill(oval(s * 112 - 8, -18, 9, 10), WHITE) +
    fill(oval(s * 112 + 8, 2, 5), WHITE, 0.8);
  return (
    soft(oval(0, 200, 226, 22), '#5E2350', 0.4, 10) +
    clay(body, FUR, {
      depth: 18,
      inside:
        fill(oval(0, 124, 150, 122), CREAM) +
        pair((s) =>
          [0, 1, 2]
            .map((i) =>
              clay(
                curve(points(`${s * 250},${20 + i * 40} ${s * 196},${28 + i * 40} ${s * 250},${44 + i * 40}`)),
                '#F08A3C',
                { depth: 3 },
              ),
            )
            .join(''),
        ),
    }) +
    clay(curve(points('-214,-84 0,-112 214,-84 220,-58 0,-84 -220,-58')), '#FF6F93', { depth: 6 }) +
    pair(
      (s) =>
        eye(s) +
        glow(s * 158, 36, 40, '#FF6F7C', 0.5, 26) +
        line(`M${s * 150} 24L${s * 214} 12M${s * 152} 38L${s * 216} 40`, '#FFFDF8', 5, 0.9),
    ) +
    clay(curve(points('-15,14 0,9 15,14 8,26 0,31 -8,26')), '#FF7A8C', { depth: 4 }) +
    // the mouth is the chute
    clay(curve(points('-74,42 -38,50 0,36 38,50 74,42 82,92 52,142 0,152 -52,142 -82,92')), '#8A2F4E', {
      depth: 10,
      inside: fill(oval(0, 138, 52, 34), '#FF8FA0') + soft(oval(0, 62, 62, 20), '#4A1530', 0.6, 8),
    }) +
    pair((s) => clay(curve(points(`${s * 46},47! ${s * 30},49! ${s * 37},66!`)), WHITE, { depth: 2 })) +
    pair((s) =>
      clay(oval(s * 122, 184, 54, 33), CREAM, {
        depth: 9,
        inside: line(`M${s * 122 - 16} 194V220M${s * 122 + 16} 194V220`, '#E2A77E', 5),
      }),
    )
  );
};

/** Covers the eyes of `machineBody`: happy and shut. */
export const machineBlink = () =>
  pair(
    (s) =>
      soft(oval(s * 112, -8, 33, 37), s < 0 ? '#FFBC7B' : FUR, 1, 5) +
      line(`M${s * 112 - 25} 0Q${s * 112} -34 ${s * 112 + 25} 0`, '#4A3046', 9),
  );

/** Covers the open mouth of `machineBody`: asleep. */
export const machineAsleep = () =>
  soft(box(-92, 38, 184, 116, 34), CREAM, 1, 3) +
  fill(box(-90, 40, 180, 112, 34), CREAM) +
  line('M-34 52Q-17 74 0 52Q17 74 34 52', '#4A3046', 8);

/** The tongue that offers a capsule; its root is at 0,0. */
export const tongue = () =>
  clay(curve(points('-42,-14! 42,-14! 46,26 30,62 0,72 -30,62 -46,26')), '#FF8FA0', {
    depth: 8,
    inside: line('M0 0Q3 26 0 46', '#D95C78', 5, 0.7),
  });

/** The bell that starts a draw: it swings and rings. */
export const bell = () =>
  clay(oval(0, 0, 36), '#FFC93F', { depth: 9 }) +
  line('M-34 2Q0 16 34 2', '#C9822A', 5) +
  fill(oval(0, 18, 6), '#8A4F1A') +
  line('M0 18V34', '#8A4F1A', 5) +
  fill(oval(-12, -14, 9, 5), WHITE, 0.9, 'transform="rotate(-30 -12 -14)"');
