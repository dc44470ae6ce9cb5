/** Stairs that wind round a column at 0,0, seen from a little above. Steps are counted from 0; between two lie their shares. */
import { curve, deep, fill, lin, num, type Point } from '../kit';

interface Winding {
  count: number;
  /** Degrees from the side that faces the eye to the right: where the first step lies, and what each adds. */
  start: number;
  turn: number;
  rise: number;
  reach: number;
  /** How round the steps' circle looks: 0 from the side, 1 from above. */
  flat: number;
}

/** What a closed step is made of. */
interface Step {
  riser: string;
  /** The thickness of its upper side. */
  edge: string;
  tread: string;
  /** A runner on it. */
  runner?: string;
}

export function windingStairs({ count, start, turn, rise, reach, flat }: Winding, look: Step) {
  const angle = (step: number) => ((start + step * turn) * Math.PI) / 180;
  /** How near the eye: 1 before the column, -1 behind it. */
  const nearness = (step: number) => Math.cos(angle(step));
  const spot = (step: number, share = 1, up = 0, height = step): Point => [
    Math.sin(angle(step)) * reach * share,
    -height * rise - up + nearness(step) * reach * share * flat,
  ];
  /** The steps on one side of the column, the furthest first. */
  const steps = (isNear: boolean) =>
    Array.from({ length: count }, (_, i) => i)
      .filter((i) => nearness(i) > 0 === isNear)
      .sort((a, b) => nearness(a) - nearness(b));

  const area = (points: readonly Point[]) => `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}Z`;
  const wedge = (i: number, from: number, to: number, down = 0) =>
    area([
      spot(i - 0.5, from, -down, i),
      ...[-0.5, -0.25, 0, 0.25, 0.5].map((share) => spot(i + share, to, -down, i)),
      spot(i + 0.5, from, -down, i),
    ]);
  /** A step with its riser, which is in the shade where one sees it from behind. */
  const step = (i: number) => {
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
  const flight = (isNear: boolean) => steps(isNear).map(step).join('');

  return {
    spot,
    steps,
    /** Bars on one side of the column, one on each step. */
    bars: (tall: number, isNear: boolean) =>
      steps(isNear)
        .map((i) => {
          const [x, y] = spot(i);
          return `M${num(x)} ${num(y)}v${-tall}`;
        })
        .join(''),
    /** The handrail on one side of the column. */
    rail(up: number, isNear: boolean) {
      const pieces: Point[][] = [[]];
      for (let i = 0; i < count; i += 0.25) {
        // both sides reach round the edge a little, so that they meet
        if (nearness(i) * (isNear ? 1 : -1) > -0.15) pieces[0].push(spot(i, 1, up));
        else if (pieces[0].length > 0) pieces.unshift([]);
      }
      return pieces
        .filter((piece) => piece.length > 1)
        .map((piece) => curve(piece, false))
        .join('');
    },
    /** All of it, from the back to the front. */
    around: (column: string, banister: (isNear: boolean) => string) =>
      banister(false) + flight(false) + column + flight(true) + banister(true),
  };
}
