import { at } from '../../kit';
import { TILE } from '../roomLayout';

/** A thing at x, y, drawn again wherever it crosses the tile's edges; `reach` is its largest radius. */
export function wrapped(x: number, y: number, reach: number, draw: string): string {
  const shifts = (p: number, half: number) => [
    0,
    ...(p - reach < -half ? [half * 2] : []),
    ...(p + reach > half ? [-half * 2] : []),
  ];
  return shifts(y, TILE.height / 2)
    .flatMap((dy) => shifts(x, TILE.width / 2).map((dx) => at(x + dx, y + dy, draw)))
    .join('');
}
