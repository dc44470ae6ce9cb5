import { at, deep, fill, folds, glow, lin, line, oval, pair, random, scallop, soft, star } from '../kit';
import { form } from './form';

/** A stage around its middle: a lit floor between heavy curtains. It must cover every screen. */
export function showStage(width: number, height: number): string {
  const [left, top, floor] = [-width / 2, -height / 2, 250];
  const velvet = '#E85C8C';
  const next = random(7);
  const lights = Array.from({ length: 46 }, () => {
    const [x, y, r] = [left * 0.7 + next() * width * 0.7, top + next() * (floor - top), 6 + next() * 16];
    return fill(oval(x, y, r), next() > 0.5 ? '#FFE9A8' : '#FFC9E4', 0.12 + next() * 0.3);
  });
  const stars = Array.from({ length: 16 }, () => {
    const [x, y] = [left * 0.62 + next() * width * 0.62, top + 150 + next() * (floor - top - 260)];
    return fill(star(x, y, 8 + next() * 12), '#FFF3BD', 0.85);
  });
  const drape = 'M-560 -900H-290C-300 -500 -330 -100 -390 180C-350 420 -346 700 -340 900H-560Z';
  const curtain = at(
    0,
    0,
    form(drape, velvet, 16, folds(drape, velvet, -560, 27)) +
      form('M-560 150L-384 172L-382 204L-560 190Z', '#FFC84A', 6),
  );
  const swag = `M${left} ${top - 20}H${-left}V${top + 120}${scallop(width, 5, 60)}Z`;
  return (
    fill(`M${left} ${top}H${-left}V${-top}H${left}Z`, lin(['#5B3A8E', '#A660B8', '#F59BBB'])) +
    lights.join('') +
    stars.join('') +
    glow(0, -60, 430, '#FFF3D0', 0.55, 560) +
    fill(
      `M${left} ${floor}Q0 ${floor - 50} ${-left} ${floor}V${-top}H${left}Z`,
      lin(['#FFE0B4', '#F5A79A', '#C9719C']),
    ) +
    line(`M${left} ${floor}Q0 ${floor - 50} ${-left} ${floor}`, '#FFF3D0', 6, 0.8) +
    glow(0, floor + 150, 330, '#FFFDF0', 0.95, 120) +
    pair((side) => `<g transform="scale(${-side} 1)">${curtain}</g>`) +
    soft(`M${left} ${top}H${-left}V${top + 190}H${left}Z`, deep('#5B2A5E', 1), 0.35, 24) +
    form(
      swag,
      velvet,
      14,
      folds(swag, velvet, left, 25) + line(`M${-left} ${top + 112}${scallop(width, 5, 58)}`, '#FFC84A', 12),
    )
  );
}

/** A beam of light that hangs from its lamp at 0,0. */
export const showBeam = () =>
  soft('M-14 0H14L120 900H-120Z', '#FFF6CF', 0.28, 14) +
  fill(
    'M-10 0H10L84 900H-84Z',
    lin([
      ['#FFFBE6', 0.75],
      ['#FFFBE6', 0],
    ]),
  ) +
  glow(0, 0, 60, '#FFFFFF', 0.95);
