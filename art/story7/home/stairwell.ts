/** The stairs go up behind the ceiling's edge and come out of an opening in the bedroom's floor. */

import { ball, rod } from '../../items/parts';
import { at, box, clip, curve, fill, lin, line, mix, num, oval, type Point, type Theme } from '../../kit';
import type { Style } from '../../room/form';
import { iron } from '../../room/pottedPlants';
import { LEVELS, WELL } from '../roomLayout';
import { CHINA, painted } from './apothecary';
import { TALE, toadstool } from './fairyTale';
import { HOME_THEMES } from './themes';

const { workshop } = LEVELS;
const [ACROSS, DEEP] = [59, 27];
const hole = oval(0, 0, ACROSS, DEEP);

/** The opening, flush with the floor: of what is below it, one sees the far side. */
export const stairwell = (_: Style, theme: Theme) =>
  fill(oval(0, 0, ACROSS + 7, DEEP + 5), mix(theme.trim, theme.wood, 0.35)) +
  fill(oval(0, -0.6, ACROSS + 5, DEEP + 3.6), theme.trim) +
  fill(hole, mix(theme.wood, theme.trim, 0.35)) +
  clip(
    hole,
    at(0, 13, fill(hole, lin(['#5E4152', '#8E6468'])) + line(hole, '#4A2E40', 2, 0.5)) + line(hole, '#4A2E40', 4, 0.35),
  );

/** What stands in the workshop at this x and foot and leads up, with its end that is seen from the bedroom. */
export function throughFloor({ x, foot }: { x: number; foot: number }, flight: string, end: string): string {
  const ceiling = -(workshop.ceiling - foot);
  return (
    clip(box(-200, ceiling, 400, 40 - ceiling, 0), flight) +
    at(
      WELL.x - x,
      foot - WELL.y,
      clip(`M${-ACROSS} 0A${ACROSS} ${DEEP} 0 0 0 ${ACROSS} 0H${ACROSS + 20}V-130H${-ACROSS - 20}V0Z`, end),
    )
  );
}

/** On the far edge of the opening; whoever comes up steps off to the left. */
function guard(colour: string, tall = 36): string {
  const spots = Array.from({ length: 7 }, (_, i): Point => {
    const turn = ((i * 21 - 36) * Math.PI) / 180;
    return [Math.sin(turn) * (ACROSS + 3), -Math.cos(turn) * (DEEP + 2)];
  });
  const bars = spots.map(([x, y]) => `M${num(x)} ${num(y)}v${-tall}`).join('');
  const top = curve(
    spots.map(([x, y]): Point => [x, y - tall]),
    false,
  );
  return iron(bars, 3, mix(colour, '#8A5A78', 0.12)) + iron(top, 5.5, colour);
}

/** The last steps, seen from above: from the left they go down round the post, each deeper in the shade. */
function end(tread: string, riser: string, post: string, rail: string): string {
  const [count, turn, rise] = [8, 33, 6];
  const spot = (step: number, share: number, down: number): Point => {
    const angle = ((248 + step * turn) * Math.PI) / 180;
    return [Math.sin(angle) * ACROSS * share, 5 + down * rise - Math.cos(angle) * DEEP * share];
  };
  const area = (points: Point[]) => `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}Z`;
  const steps = Array.from({ length: count }, (_, i) => {
    const shade = (colour: string) => mix(colour, '#5E4152', i * 0.09);
    const [nose, below] = [i, i + 1].map((down) => [0.1, 1].map((share) => spot(i + 1, share, down)));
    return (
      fill(area([...nose, ...below.reverse()]), shade(riser)) +
      fill(area([spot(i, 0, i), ...[0, 0.25, 0.5, 0.75, 1].map((part) => spot(i + part, 1.05, i))]), shade(tread)) +
      line(`M${nose.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}`, shade(riser), 3)
    );
  });
  return guard(rail) + steps.reverse().join('') + post;
}

/** The upper end of each style's stairs. */
export const stairEnds = [
  () => end('#A4DB9C', '#F4FBE6', iron('M0 26V-46', 10) + ball(0, -52, 8, HOME_THEMES[1].metal), '#FFFDF4'),
  () =>
    end(
      CHINA.light,
      CHINA.white,
      rod('M0 26V-46', CHINA.honey, 11) + ball(0, -52, 9, CHINA.white) + painted(0, -52, 6),
      CHINA.honey,
    ),
  () => end(TALE.berry, '#FFE9CF', rod('M0 26V-40', TALE.oak, 16) + at(0, -40, toadstool(17, TALE.berry)), TALE.oak),
];
