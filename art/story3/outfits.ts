/** What she can choose to wear, option by option: sea foam, lemon, dragon king. */
import { at, clay, curve, fill, line, oval, soft } from '../kit';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import * as clothes from './clothes';
import * as hair from './hair';

interface Outfit {
  cut: hair.Cut;
  ornament(): string;
  dress: clothes.Dress;
  shoe(side: Side): string;
  bag(): string;
}
export const OUTFITS: readonly Outfit[] = [
  {
    cut: hair.jellyfish,
    ornament: hair.shellClip,
    dress: clothes.sailor,
    shoe: clothes.jellySandal,
    bag: clothes.netBag,
  },
  {
    cut: hair.mermaid,
    ornament: hair.strawBow,
    dress: clothes.lemonDress,
    shoe: clothes.espadrille,
    bag: clothes.lemonBasket,
  },
  {
    cut: hair.feathers,
    ornament: hair.coralCrown,
    dress: clothes.dragon,
    shoe: clothes.coralSandal,
    bag: clothes.conchBag,
  },
];

/** Sofas have corners, and she doesn't put on the light. */
export const plaster = (x: number, y: number) =>
  at(
    x,
    y,
    clay(curve(points('-15,-5 0,-6 15,-5 17,0 15,5 0,6 -15,5 -17,0')), '#F3B48C', { depth: 2.4 }) +
      fill('M-5 -5H5V5H-5Z', '#FFE3CC') +
      fill(oval(-11, -1, 1) + oval(-11, 2, 1) + oval(11, -1, 1) + oval(11, 2, 1), '#B97856', 0.8),
    1,
    -28,
  );
/** Light along a shin after a summer in the garden. */
export const sheen = (x: number, y: number) =>
  soft(curve(points(`${x - 5},${y - 40} ${x - 2},${y} ${x - 4},${y + 44} ${x - 7},${y}`)), '#FFFFFF', 0.65, 1.8) +
  line(`M${x - 5} ${y - 18}v16`, '#FFFFFF', 1.6, 0.5);
