import type { RoomSprite } from '../../../art/room/layout';
import { component, type Node, node, Sprite } from '../../engine';
import { OptionPicture } from '../../game/chapter/OptionPicture';

/** Builds the nodes of a room's layout. */
export function roomParts(sprites: readonly RoomSprite[]): Node[] {
  return sprites.map(({ name, picture = '', options, lying, children = [], ...place }) => {
    const made = node(name, place, ...roomParts(children));
    if (picture || options || !children.length) made.attach(component(Sprite, { picture, pinned: true, lying }));
    if (options) made.attach(component(OptionPicture, { pattern: options }));
    return made;
  });
}
