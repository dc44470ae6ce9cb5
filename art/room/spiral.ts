/** Stairs that wind round a column at 0,0, seen from a little above. Steps are counted from 0; between two lie their shares. */
import { curve, deep, fill, lin, num, type Point } from '../kit';

export interface Winding {
  /** Degrees from the side that faces the eye to the right: where the first step lies, and what each adds. */
  start: number;
  turn: number;
  rise: number;
  reach: number;
  /** How round the steps' circle looks: 0 from the side, 1 from above. */
  flat: number;
}

/** What a closed step is made of. */
export interface Step {
  riser: string;
  /** The thickness of its upper side. */
  edge: string;
  tread: string;
  /** A runner on it. */
  runner?: string;
}

export function spiral({ start, turn, rise, reach, flat }: Winding) {
  const angle = (step: number) => ((start + step * turn) * Math.PI) / 180;
  /** How near the eye: 1 before the column, -1 behind it. */
  const nearness = (step: number) => Math.cos(angle(step));
  const spot = (step: number, share = 1, up = 0, height = step): Point => [
    Math.sin(angle(step)) * reach * share,
    -height * rise - up + nearness(step) * reach * share * flat,
  ];
  /** The steps' numbers, the furthest first, on one side of the column. */
  const steps = (count: number, isNear: boolean) =>
    Array.from({ length: count }, (_, i) => i)
      .filter((i) => nearness(i) > 0 === isNear)
      .sort((a, b) => nearness(a) - nearness(b));
  /** A handrail's pieces on one side of the column. */
  const rail = (from: number, to: number, up: number, isNear: boolean) => {
    const pieces: Point[][] = [[]];
    for (let step = from; step <= to + 1e-6; step += 0.25) {
      // both sides reach round the edge a little, so that they meet
      if (nearness(step) * (isNear ? 1 : -1) > -0.15) pieces[0].push(spot(step, 1, up));
      else if (pieces[0].length > 0) pieces.unshift([]);
    }
    return pieces
      .filter((piece) => piece.length > 1)
      .map((piece) => curve(piece, false))
      .join('');
  };
  const area = (points: readonly Point[]) => `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}Z`;
  const wedge = (i: number, from: number, to: number, down = 0) =>
    area([
      spot(i - 0.5, from, -down, i),
      ...[-0.5, -0.25, 0, 0.25, 0.5].map((share) => spot(i + share, to, -down, i)),
      spot(i + 0.5, from, -down, i),
    ]);
  /** A step with its riser, which is in the shade where one sees it from behind. */
  const step = (i: number, look: Step) => {
    const front = [0.1, 1].map((share) => spot(i - 0.5, share, 0, i));
    const foot = [1, 0.1].map((share) => spot(i - 0.5, share, 0, i - 1));
    const isLit = Math.sin(angle(i - 0.5)) > 0;
    return (
      fill(area([...front, ...foot]), isLit ? lin([look.riser, deep(look.riser, 0.6)]) : deep(look.riser, 0.95)) +
      fill(wedge(i, 0.1, 1, 6), look.edge) +
      fill(wedge(i, 0.1, 1), look.tread) +
      (look.runner ? fill(wedge(i, 0.3, 0.84), look.runner) : '')
    );
  };
  return { spot, steps, step, rail };
}
