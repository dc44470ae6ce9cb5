import { expect, test } from 'vitest';
import { chosenPicture, type Home } from '../../art/room/home';
import type { RoomSprite } from '../../art/room/layout';

test.each([1, 2, 3, 4, 5, 6, 7])(
  'chapter %i: the home shows only drawn pictures, before and in every style',
  async (n) => {
    const { home }: { home: Home } = await import(`../../art/story${n}/room.ts`);
    const { bundle } = await import('../../art/chapter');
    const drawn = new Set([...home.pictures, ...bundle.pictures].map(({ name }) => name));
    const missing = new Set<string>();
    const check = (sprites: readonly RoomSprite[], group = '') => {
      for (const sprite of sprites) {
        const styles = [1, 2, 3].map((style) => chosenPicture(home, sprite, () => style, group || sprite.name));
        for (const name of [sprite.picture ?? '', ...styles]) if (name && !drawn.has(name)) missing.add(name);
        check(sprite.children ?? [], group || sprite.name);
      }
    };
    check(home.sprites);
    expect([...missing]).toEqual([]);
  },
);
