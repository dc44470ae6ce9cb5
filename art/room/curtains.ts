import {
  at,
  bow,
  box,
  cane,
  chip,
  curve,
  deep,
  dots,
  fill,
  folds,
  knob,
  line,
  mirror,
  onWall,
  oval,
  patch,
  poly,
  scallop,
  stain,
  type Theme,
  tile,
} from '../kit';
import { form, pick, type Style } from './form';

const TIED =
  'M-246 4H-98C-104 150 -130 280 -206 356C-186 430 -178 500 -176 566Q-190 576 -200 566T-226 566T-250 562C-256 380 -250 200 -246 4Z';
const PLAIN =
  'M-246 4H-146C-142 200 -136 420 -130 566Q-144 580 -160 566T-194 566T-226 566T-254 562C-258 380 -252 200 -246 4Z';
const TORN =
  'M-240 12L-150 4C-140 120 -128 220 -128 300L-146 286L-150 350L-172 330L-176 440L-196 418L-210 520L-232 480L-254 506C-258 380 -252 200 -240 12Z';

const hanging = (d: string, colour: string, x: number, step: number, inside = '') =>
  form(d, colour, 6, inside + folds(d, colour, x, step));

/** A pair of curtains, 524 wide and 570 long, around the middle of their rod. */
export function curtains(style: Style, theme: Theme): string {
  const { metal, wood, cloth, cloth2, pop, pop2 } = theme;
  const rodColour = pick(style, metal, wood, metal, wood);
  const colour = pick(style, cloth2, '#FFF9EE', cloth, '#FFEFD6');
  const d = pick(style, TORN, PLAIN, TIED, TIED);
  const pattern = pick(
    style,
    '',
    fill('M-270 470H-90V600H-270Z', cloth) + line('M-270 458H-90', cloth, 5) + line('M-270 444H-90', pop, 3),
    dots(d, '#FFFFFF', 44, 4, 0.5),
    tile(
      d,
      60,
      60,
      fill(
        poly(
          [
            [30, 16],
            [40, 30],
            [30, 44],
            [20, 30],
          ],
          2,
        ),
        pop2,
      ) + fill(oval(6, 46, 5), pop),
      0.8,
    ),
  );
  const tie = pick(
    style,
    () => patch(-196, 200, 44, pop2, 12) + stain(-200, 320, 26),
    () => '',
    () =>
      form(
        curve([
          [-252, 340],
          [-206, 350],
          [-196, 366],
          [-250, 372],
        ]),
        metal,
        3,
      ) + bow(-206, 352, 0.9, pop),
    () =>
      line('M-250 348Q-220 372 -202 354', pop2, 9) +
      chip(box(-212, 356, 16, 14, 5), metal) +
      hanging('M-214 370h20l5 46h-30Z', pop2, -214, 4),
  )();
  const drape = (side: number) => onWall(d, side > 0 ? 12 : -4, 10, 0.3) + hanging(d, colour, -250, 19, pattern) + tie;
  const rod =
    onWall(box(-262, -8, 524, 14, 7), 8, 16) +
    form(box(-262, -8, 524, 15, 7), rodColour, 4) +
    knob(-264, 0, 14, rodColour) +
    knob(264, 0, 14, rodColour);
  const left = style ? drape(-1) : at(-240, 0, at(240, 0, drape(-1)), 1, 5);
  return drape(1) + mirror(left) + rod + top(style, theme, rodColour);
}

/** Rings, a swag or a fringe along the rod. */
function top(style: Style, { cloth, pop, pop2, metal, wood }: Theme, rodColour: string): string {
  if (style < 2) {
    const rings = style ? [-236, -204, -176, -148, 148, 176, 204, 236] : [-236, -172, 142, 204];
    return rings
      .map((x) => line(oval(x, 2, 8, 12), deep(rodColour, 0.6), 5) + line(oval(x, 2, 8, 12), rodColour, 3))
      .join('');
  }
  if (style === 2) {
    const swag = `M-254 -10H254V50${scallop(508, 6, 34)}Z`;
    const frill = line(`M254 44${scallop(508, 6, 30)}`, '#FFFFFF', 9, 0.85);
    return (
      onWall(swag, 6, 14, 0.3) +
      hanging(swag, cloth, -254, 21, frill) +
      [-169, 0, 169].map((x) => bow(x, 14, 0.8, pop)).join('')
    );
  }
  const lace = `M-250 -2H250V38${scallop(500, 10, 16)}Z`;
  const tassels = Array.from(
    { length: 11 },
    (_, i) =>
      hanging(`M${-256 + i * 50} 38h12l4 34h-20Z`, [pop, pop2, cloth][i % 3], i * 50, 4) +
      knob(-250 + i * 50, 38, 6, metal),
  );
  return (
    onWall(lace, 6, 12, 0.3) +
    form(lace, '#FFF3DC', 6, cane(lace, '#E0A878')) +
    tassels.join('') +
    form(box(-268, -12, 536, 16, 8), wood, 4)
  );
}
