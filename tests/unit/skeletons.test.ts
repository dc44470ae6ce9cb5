import { expect, test } from 'vitest';
import type { Picture } from '../../art/kit';
import { friendSkeleton } from '../../art/letterDress/skeletons';
import { movementsOf } from '../../art/person/movements';
import { people } from '../../art/person/people';
import { bodyBones, headBones } from '../../art/person/skeletons';
import type { SkeletonData } from '../../src/engine/skeletonData';
import type { PersonDef } from '../../src/game/chapter/ChapterDress';
import { CHAPTERS } from '../../tables/chapterNumbers';

const skeletonsOf = async (chapter: number): Promise<SkeletonData[]> => {
  const all = await import(`../../art/story${chapter}/skeletons.ts`);
  return [all[`story${chapter}Body`], all[`story${chapter}Head`]];
};
const picturesOf = async (chapter: number): Promise<Picture[]> =>
  (await import(`../../art/story${chapter}/person.ts`)).personPictures;
const pictures = await Promise.all(CHAPTERS.map(picturesOf));
const skeletons = [...(await Promise.all(CHAPTERS.map(skeletonsOf))).flat(), friendSkeleton(1)];
const [story1Body, story1Head] = skeletons;

test.each(CHAPTERS)('chapter %i: slots and movements use bones and pictures that exist', async (chapter) => {
  const drawn = new Set(pictures[chapter - 1].map(({ name }) => name));
  for (const { bones, slots, animations } of await skeletonsOf(chapter)) {
    const names = new Set<string | undefined>([undefined]);
    for (const { name, parent } of bones) {
      expect(names, `parent of ${name}`).toContain(parent);
      names.add(name);
    }
    for (const { name, bone, picture, bends } of slots) {
      expect(names, name).toContain(bone);
      if (picture) expect(drawn, name).toContain(picture);
      for (const place of [-200, -30, 0, 90, 400]) {
        const shares = bends?.(place, place) ?? { [bone]: 1 };
        for (const pulling of Object.keys(shares)) expect(names, name).toContain(pulling);
        const whole = Object.values(shares).reduce((sum, share) => sum + share);
        expect(whole, `${name} at ${place}`).toBeCloseTo(1);
      }
    }
    for (const bone of Object.values(animations).flatMap((animation) => Object.keys(animation.bones)))
      expect(names).toContain(bone);
  }
});

// Figures that nobody has dressed yet wear what their slots rest in.
test.each(CHAPTERS)('chapter %i: nothing of the look before is missing at the door and at home', async (chapter) => {
  const { person }: { person: PersonDef } = await import(`../../src/game/story${chapter}/person.ts`);
  const [body, head] = await skeletonsOf(chapter);
  for (const [{ slots }, look = {}] of [[body, person.before.body] as const, [head, person.before.head] as const])
    for (const { name, picture } of slots)
      if (look[name] && look[name] !== true) expect(picture, name).toBe(look[name]);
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

test("bones follow a person's measures", () => {
  const place = (who = people.qinghe, name = 'armR') => bodyBones(who).find((bone) => bone.name === name)!;
  expect(place(people.nanzhi).x).toBeCloseTo(place().x * people.nanzhi.width);
  expect(place(people.jingming).y).toBeGreaterThan(place().y);
  for (const who of Object.values(people)) {
    expect(bodyBones(who).map(({ name }) => name)).toEqual(story1Body.bones.map(({ name }) => name));
    expect(headBones(who).map(({ name }) => name)).toEqual(story1Head.bones.map(({ name }) => name));
  }
});

test('a long neck lifts the head in every movement, but not before the mirror', () => {
  const { longer } = people.ruohan.neck;
  const moves = movementsOf(people.ruohan);
  for (const [name, { bones }] of Object.entries(moves)) {
    const lift = bones.head.y![0][1] + (name === 'mirror' ? bones.root.y![0][1] : 0);
    expect(lift, name).toBe(name === 'mirror' ? 0 : longer);
  }
});
