/** Seven children from next door, who have come to hear a story. They look at the house. */
import { at, box, clay, curve, fill, line, oval, pair, soft, star } from '../../kit';
import { points } from '../../person/points';

const SKIN = '#FFD9C4';

/** What can be seen of a head from behind. */
const HAIR: ((colour: string) => string)[] = [
  // two tails with bows
  (colour) =>
    pair(
      (s) =>
        clay(curve(points('30,-118 52,-122 60,-100 50,-82 36,-96').map(([x, y]) => [x * s, y])), colour, { depth: 4 }) +
        clay(curve(points('28,-122 40,-128 40,-112').map(([x, y]) => [x * s, y])), '#FF8FA6', { depth: 2 }),
    ) + clay(oval(0, -112, 37, 36), colour, { depth: 6, inside: line('M0 -150V-74', '#FFE3CC', 2, 0.7) }),
  // a bowl cut
  (colour) =>
    clay(curve(points('-38,-96! -40,-126 -22,-149 0,-153 22,-149 40,-126 38,-96! 20,-88 0,-86 -20,-88')), colour, {
      depth: 6,
    }),
  // a bun
  (colour) => clay(oval(0, -156, 17, 15), colour, { depth: 4 }) + clay(oval(0, -112, 37, 37), colour, { depth: 6 }),
  // short, with a cowlick
  (colour) =>
    line('M2 -146Q0 -162 12 -165M-3 -146Q-10 -158 -4 -164', colour, 4.5) +
    clay(curve(points('-34,-92! -39,-120 -24,-146 0,-151 24,-146 39,-120 34,-92! 0,-82')), colour, { depth: 6 }),
  // a cap, the wrong way round
  (colour) =>
    clay(oval(0, -108, 36, 32), colour, { depth: 5 }) +
    clay(curve(points('-39,-112! -38,-138 -20,-154 0,-156 20,-154 38,-138 39,-112! 0,-104')), '#5FB9DC', {
      depth: 5,
      inside: fill(star(0, -134, 11), '#FFE07A'),
    }) +
    clay(curve(points('-30,-112 0,-106 30,-112 26,-98 0,-92 -26,-98')), '#3F9CC4', { depth: 3 }),
  // long and loose
  (colour) =>
    clay(curve(points('0,-152 28,-144 40,-116 40,-70 34,-44 0,-38 -34,-44 -40,-70 -40,-116 -28,-144')), colour, {
      depth: 7,
      inside: line('M-18 -140Q-26 -90 -20 -46M0 -146V-44M18 -140Q26 -90 20 -46', '#FFFFFF', 2, 0.25),
    }),
  // curls
  (colour) =>
    clay(oval(0, -112, 34, 34), colour, { depth: 4 }) +
    points('-28,-92 28,-92 -37,-114 37,-114 -26,-138 26,-138 0,-146 0,-112 -14,-94 14,-94')
      .map(([x, y]) => clay(oval(x, y, 17, 16), colour, { depth: 4 }))
      .join(''),
];

const CHILDREN = [
  ['#7A4E38', '#FFB07C'],
  ['#3A3040', '#8FD3C8'],
  ['#A8683C', '#FFD66E'],
  ['#4A3A3E', '#FF9AA8'],
  ['#5A4034', '#FFF3E0'],
  ['#2E2A3A', '#B9A6EE'],
  ['#8A5A3C', '#8FC4F0'],
] as const;

function child(i: number): string {
  const [hair, shirt] = CHILDREN[i];
  const cushion = clay(curve(points('-56,-8 -30,-22 30,-22 56,-8 46,6 0,9 -46,6')), ['#6E8FC0', '#C98F6A'][i % 2], {
    depth: 5,
  });
  const body = clay(curve(points('-24,-78 0,-82 24,-78 39,-58 42,-24 34,-6 0,-2 -34,-6 -42,-24 -39,-58')), shirt, {
    depth: 7,
    inside: i % 3 ? '' : line('M-50 -56H50M-50 -38H50M-50 -20H50', '#FFFFFF', 5, 0.6),
  });
  const neck = fill(box(-10, -88, 20, 14, 5), SKIN);
  const ears = pair((s) => clay(oval(s * 38, -108, 7, 9), SKIN, { depth: 2 }));
  // One of them knows the story already.
  const arm =
    i === 4
      ? clay(curve(points('34,-62 46,-70 60,-112 66,-134 76,-132 72,-104 60,-62 42,-48')), shirt, { depth: 4 }) +
        clay(oval(72, -140, 9, 10), SKIN, { depth: 3 })
      : '';
  return soft(oval(0, 2, 58, 10), '#2F6A35', 0.4, 4) + cushion + arm + neck + body + ears + HAIR[i](hair);
}

export const audience = () =>
  CHILDREN.map((_, i) => {
    const side = i - 3;
    return at(side * 102 + (i % 2) * 8, 40 - side * side * 9, child(i), 0.86);
  }).join('');
