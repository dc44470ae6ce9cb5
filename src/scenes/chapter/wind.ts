import { component } from '../../engine';
import { Breeze } from '../../game/chapter/Breeze';
import type { ChapterHouse } from '../../game/chapter/ChapterHouse';

export type Wind = Partial<Pick<Breeze, 'stirred' | 'strength' | 'firm'>>;

/** Lets the wind into a home. What it moves stands by its name in the lay-out. */
export function letWindIn(house: ChapterHouse, winds: Readonly<Record<string, Wind>>) {
  for (const [name, wind] of Object.entries(winds)) {
    const piece = house.part(name);
    const copies = piece.children.length ? piece.children : [piece];
    for (const each of copies)
      each.attach(component(Breeze, { place: piece.x + (each === piece ? 0 : each.x), ...wind }));
  }
}
