import { expect, test } from 'vitest';
import { story1Body, story1Head } from '../../art/person/skeletons';
import { personPictures } from '../../art/story1/person';

const skeletons = [story1Body, story1Head];

test('slots and movements use bones and pictures that exist', () => {
  const pictures = new Set(personPictures.map(({ name }) => name));
  for (const { bones, slots, animations } of skeletons) {
    const names = new Set<string | undefined>([undefined]);
    for (const { name, parent } of bones) {
      expect(names, `parent of ${name}`).toContain(parent);
      names.add(name);
    }
    for (const { name, bone, picture } of slots) {
      expect(names, name).toContain(bone);
      if (picture) expect(pictures, name).toContain(picture);
    }
    for (const bone of Object.values(animations).flatMap((animation) => Object.keys(animation.bones)))
      expect(names).toContain(bone);
  }
});

test('every movement ends where it began, with its keys in order', () => {
  for (const { name, animations } of skeletons) {
    for (const [title, { bones, slots = {}, duration }] of Object.entries(animations)) {
      const tracks = [...Object.values(bones).flatMap((channels) => Object.values(channels)), ...Object.values(slots)];
      for (const keys of tracks) {
        const times = keys.map(([time]) => time);
        expect(times, `${name} ${title}`).toEqual([...times].sort((a, b) => a - b));
        expect(times.at(-1)).toBeLessThanOrEqual(duration + 1e-9);
        expect(keys.at(-1)![1], `${name} ${title}`).toBeCloseTo(keys[0][1]);
      }
    }
  }
});
