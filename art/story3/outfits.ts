import type { Side } from '../person/measures';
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
    cut: hair.waves,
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
