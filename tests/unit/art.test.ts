import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import sharp from 'sharp';
import { afterAll, describe, expect, test, vi } from 'vitest';
import { bundles } from '../../art/bundles';
import { type Box, bounds, box, clip, fill, type Picture, soft, svg } from '../../art/kit';
import type { BundleManifest } from '../../src/engine/manifest';
import { checkNames } from '../../tools/art/checkNames';
import { drawPicture } from '../../tools/art/drawPicture';
import { packBundle } from '../../tools/art/packBundle';
import { renderPictures } from '../../tools/art/renderPictures';

const BUNDLE = 'test-bundle';
const FOLDER = `generated/art/${BUNDLE}`;
afterAll(() => {
  rmSync(FOLDER, { recursive: true, force: true });
  rmSync(`.cache/art/${BUNDLE}.stamp`, { force: true });
});

const square = (x: number, y: number, size: number, colour: string) => fill(box(x, y, size, size, 0), colour);
const picture = (name: string, markup: string, more: Partial<Picture> = {}) =>
  drawPicture({ name, view: [-10, -10, 40, 40], density: 2, draw: () => markup, ...more });

test.each<[string, Box]>([
  ['M10 10L30 20', [10, 10, 20, 10]],
  ['m10 10l20 10h-30v5z m0 0l-5 0', [0, 10, 30, 15]],
  ['M0 0C0 -10 20 -10 20 0Z', [0, -10, 20, 10]],
  ['M.5-1.5L-2-3', [-2, -3, 2.5, 1.5]],
])('the bounds of %s', (path, expected) => {
  expect(bounds(path)).toEqual(expected);
});

test('the same drawing gives the same text, so that it is rendered only once', () => {
  const draw = () => svg(soft(box(0, 0, 20, 20), '#FF0000', 0.5, 3), [0, 0, 20, 20]);
  const first = draw();
  svg(soft(box(5, 5, 20, 20), '#00FF00', 0.5, 3), [0, 0, 20, 20]);
  expect(draw()).toBe(first);
});

describe('the art build', () => {
  test('packs trimmed pictures and tells where they stand', async () => {
    const drawings = [
      picture('red', square(0, 0, 10, '#FF0000')),
      picture('blue', square(-10, -10, 40, '#0000FF'), { slice: [4, 4, 4, 4] }),
      picture('green', square(-10, -10, 20, '#00FF00'), { alone: true }),
    ];
    await renderPictures(drawings);
    expect(await packBundle(BUNDLE, drawings)).toBe(2);
    expect(await packBundle(BUNDLE, drawings)).toBe(0);

    const manifest: BundleManifest = JSON.parse(readFileSync(`${FOLDER}/manifest.json`, 'utf8'));
    const { red, blue, green } = manifest.sprites;
    // one transparent pixel stays round a trimmed picture
    expect(red).toMatchObject({ trim: [19, 19], size: [40, 40], origin: [10, 10], density: 2 });
    expect(red.frame.slice(2)).toEqual([22, 22]);
    expect(blue).toMatchObject({ trim: [0, 0], slice: [4, 4, 4, 4] });
    expect(green.page).not.toBe(red.page);
    const [left, top, width, height] = red.frame;
    const { data, info } = await sharp(`${FOLDER}/${manifest.pages[red.page]}`)
      .extract({ left, top, width, height })
      .raw()
      .toBuffer({ resolveWithObject: true });
    const middle = (11 * info.width + 11) * info.channels;
    expect(data[middle]).toBeGreaterThan(240);
    expect(data[middle + 2]).toBeLessThan(15);
    expect(data[3]).toBe(0);
  });

  test('survives blurred parts that nobody sees', async () => {
    const outside = soft(box(500, 0, 20, 20), '#000000', 1, 3);
    const hidden = clip(box(0, 0, 10, 10), square(0, 0, 10, '#FF0000') + soft(box(45, 0, 5, 5), '#000000', 1, 1));
    const drawings = [picture('outside', square(0, 0, 10, '#FF0000') + outside), picture('hidden', hidden)];
    for (const { key } of drawings) rmSync(`.cache/art/${key}.png.json`, { force: true });
    await renderPictures(drawings);
    expect(drawings.every(({ key }) => existsSync(`.cache/art/${key}.png`))).toBe(true);
  });

  test.each([
    ['an empty picture', picture('ghost', square(100, 100, 10, '#FF0000')), /"ghost" is empty/],
    [
      'a picture larger than a page',
      picture('giant', square(0, 0, 1500, '#FF0000'), { view: [0, 0, 1500, 100] }),
      /"giant".*3000 x 200/,
    ],
    [
      'a drawing that the renderer ends early',
      picture('crowd', `<g id="heap">${'<path d="M0 0h9v9Z"/>'.repeat(1000)}</g>${'<use href="#heap"/>'.repeat(300)}`),
      /"crowd".*shapes/,
    ],
  ])('names %s', async (_, drawing, message) => {
    const build = renderPictures([drawing]).then(() => packBundle(BUNDLE, [drawing]));
    await expect(build).rejects.toThrow(message);
  });

  test('names pictures that exist twice or are missing', () => {
    const drawn = new Map([
      ['common', ['star', 'heart']],
      ['start', ['star']],
    ]);
    expect(() => checkNames(drawn, [])).toThrow(/"star".*"common".*"start"/);
    drawn.set('start', ['door']);
    expect(() => checkNames(drawn, [{ bundle: 'start', names: ['door', 'heart', 'roof'] }])).toThrow(/heart, roof/);
    expect(() => checkNames(drawn, [{ bundle: 'start', names: ['door'] }])).not.toThrow();
  });
});

test('a picture is drawn although the system ends the process that draws it', async () => {
  const started: ChildProcess[] = [];
  vi.doMock('node:child_process', async (original) => {
    const { fork, ...others } = await original<typeof import('node:child_process')>();
    const note = (...args: Parameters<typeof fork>) => {
      started.push(fork(...args));
      return started.at(-1)!;
    };
    return { ...others, fork: note };
  });
  vi.resetModules();
  const { inWorker } = await import('../../tools/art/workers');
  const [{ name }] = (await bundles._kxsdk_ui()).bundle.pictures;
  const draw = () => inWorker('makePicture', { bundle: '_kxsdk_ui', name });
  const drawn = draw();
  await expect.poll(() => started[0].kill('SIGKILL')).toBe(true);
  expect(await drawn).toMatchObject({ name });
  // This one dies while it has nothing to do.
  const end = once(started[1], 'exit');
  started[1].kill('SIGKILL');
  await end;
  expect(await draw()).toMatchObject({ name });
});
