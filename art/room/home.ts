/** Whole homes as one drawing, put together from their lay-out as the game does it. */
import type { Lying } from '../../src/engine/shapes';
import { type Box, clip, define, type Picture, rect } from '../kit';
import { GROUND } from '../person/measures';
import { CHEST, type RoomSprite } from './layout';

/** The chosen option, 1 to 3, of a numbered piece of furniture. */
export type Choice = (furniture: number) => number;

export interface Home {
  sprites: readonly RoomSprite[];
  pictures: readonly Picture[];
  /** Names of the sprites that go with the makeover. */
  leaves: readonly string[];
  /** The picture of a sprite after the makeover where its own pattern can't tell; '' for none. `group` is the uppermost
   *  sprite that it belongs to. */
  shows?(sprite: RoomSprite, choice: Choice, group: string): string | undefined;
  /** What the final show and the handbook show of the old home. */
  old?: Box;
}

/** The wall's own number: windows go with it. */
const WALL = 2;

/** The picture that a sprite shows once options are chosen. */
export function chosenPicture(home: Home, sprite: RoomSprite, choice: Choice, group: string): string {
  const special = home.shows?.(sprite, choice, group);
  if (special !== undefined) return special;
  const { options, picture = '', active } = sprite;
  const furniture = Number(/fur(\d+)/.exec(options ?? '')?.[1]);
  if (options) return options.replace('#', `${choice(furniture)}`).replace('@', `${choice(WALL)}`);
  return active === false ? '' : picture;
}

/** A lying picture is drawn in strips, each of which leans as a whole: at most so high, and growing at most by so much. */
const STRIP = { height: 16, growth: 0.01 };

/** A floor's tile as the game shows it, nearly: a drawing knows no perspective. */
function lay({ view, draw }: Picture, { column, growth, part: [from, to] = [0, 1] }: Lying) {
  const [left, top, width, height] = view;
  const drawing = `<use href="#${define(`<g id="@">${draw()}</g>`)}"/>`;
  const back = (down: number) => growth ** down;
  const y = (down: number) => top + (height * (back(down) - 1)) / (growth - 1);
  const strips = Math.ceil(Math.max(height / STRIP.height, (growth - 1) / STRIP.growth));
  return Array.from({ length: strips }, (_, i) => {
    const [a, b] = [i / strips, (i + 1) / strips];
    const [start, end] = [a, b].map((down) => top + height * (from + (to - from) * down));
    const middle = (down: number) => column * width * (back(down) - 1);
    const [wide, tall] = [back((a + b) / 2), (y(b) - y(a)) / (end - start)];
    const lean = (middle(b) - middle(a)) / (end - start);
    const place = [wide, 0, lean, tall, middle(a) - lean * start, y(a) - tall * start].map((value) => value.toFixed(4));
    const strip = clip(rect(left - 0.5, start - 0.5, width + 1, end - start + 1), drawing);
    return `<g transform="matrix(${place.join(' ')})">${strip}</g>`;
  }).join('');
}

/** A home before the makeover or, with a choice, after it; `person` is a figure on the people's canvas. */
export function drawHome(home: Home, choice?: Choice, person = ''): string {
  const pictures = new Map(home.pictures.map((picture) => [picture.name, picture]));
  const draw = (sprites: readonly RoomSprite[], group = ''): string =>
    sprites
      .map((sprite) => {
        const { name, x, y, scale = 1, scaleY = scale, angle = 0, opacity, active, lying, children = [] } = sprite;
        if (opacity === 0 || (name === 'person' && !person)) return '';
        if (choice ? home.leaves.includes(name) : active === false) return '';
        const shown = choice ? chosenPicture(home, sprite, choice, group || name) : (sprite.picture ?? '');
        const own = pictures.get(shown);
        if (shown && !own) throw new Error(`The lay-out shows a picture "${shown}" that nobody draws`);
        const content =
          (own && lying ? lay(own, lying) : own ? clip(rect(...own.view), own.draw()) : '') +
          (name === 'person' ? `<g transform="translate(0 ${CHEST - GROUND})">${person}</g>` : '') +
          draw(children, group || name);
        return (
          content && `<g transform="translate(${x} ${-y}) rotate(${-angle}) scale(${scale} ${scaleY})">${content}</g>`
        );
      })
      .join('');
  return draw(home.sprites);
}
