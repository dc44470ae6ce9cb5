/** People from head to toe, standing on 0,0. */
import { at, pair } from '../kit';
import { type Acting, actor, type Look } from './actor';
import * as body from './body';
import { GROUND, type Side } from './measures';

export function whole(look: Look, shoe: (side: Side) => string, acting: Acting): string {
  const { who } = look;
  const legs = pair((side) => body.shin(side, { who }) + body.thigh(side, { who })) + pair(shoe);
  return at(0, -GROUND, actor(look, acting, legs));
}
