import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import type { Box } from '../../art/kit/picture';
import { type Place, placesOf } from '../../art/places';
import { type BundleManifest, inAvif, type SpriteEntry } from '../../src/engine/manifest';
import { type Drawn, hash } from './drawPicture';
import { CACHE, frameOf, pictureFile } from './renderPictures';
import { inWorker } from './workers';

/** Raise it when pages are laid out or compressed in another way. */
const PACKER = 8;
const PAGE_SIZE = 2048;
/** The largest texture that every phone takes. */
const LARGEST_PICTURE = 4096;
/** Each picture's edge runs on into the gap, so that scaled pictures don't mix with their neighbours. */
const GAP = 4;
const BORDER = GAP / 2;
/** Widths to try, beside the side of a square that the pictures would just fill. */
const SHAPES = [0.7, 0.8, 0.9, 1, 1.1, 1.2, 1.3, 1.5, 1.7];

const folderOf = (bundle: string) => `generated/art/${bundle}`;

/** Where a drawing's picture stands: its page and the left top corner there. */
interface Spot {
  drawing: Drawn;
  frame: Box;
  x: number;
  y: number;
}

/** Groups drawings that have the same pixels: they share one place. */
function sameLooks(drawings: Drawn[]): Drawn[][] {
  const groups = new Map<string, Drawn[]>();
  for (const drawing of drawings) {
    const look = hash(readFileSync(pictureFile(drawing)));
    groups.set(look, [...(groups.get(look) ?? []), drawing]);
  }
  return [...groups.values()];
}

/** Divides the pictures between pages by where they are seen. */
function layOut(bundle: string, drawings: Drawn[]): { place: Place; spots: Spot[] }[] {
  const places = placesOf(bundle);
  const placeOf = ({ name }: Drawn) => places.find(({ pictures }) => pictures.test(name));
  return places.flatMap((place) =>
    layOutPlace(
      bundle,
      drawings.filter((drawing) => placeOf(drawing) === place),
    ).map((spots) => ({ place, spots })),
  );
}

interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
  data: Drawn[];
}

/** Pages are as wide as they come out smallest: a page that grows by itself leaves up to a third of it empty. */
function packTightly(sized: { group: Drawn[]; size: number[] }[]): Rect[][] {
  const narrowest = Math.max(...sized.map(({ size }) => size[0]));
  const side = Math.sqrt(sized.reduce((sum, { size }) => sum + size[0] * size[1], 0));
  const widths = SHAPES.map((shape) => Math.round(side * shape)).filter((w) => w > narrowest && w < PAGE_SIZE);
  const pack = (width: number): Rect[][] => {
    const packer = new MaxRectsPacker(width, PAGE_SIZE, GAP, { smart: true, pot: false, square: false });
    for (const { group, size } of sized) packer.add(size[0], size[1], group);
    return packer.bins.map(({ rects }) => rects);
  };
  const area = (pages: Rect[][]) =>
    pages.reduce((sum, rects) => {
      const [right, lower] = [rects.map((rect) => rect.x + rect.width), rects.map((rect) => rect.y + rect.height)];
      return sum + Math.max(...right) * Math.max(...lower);
    }, 0);
  return [PAGE_SIZE, narrowest, ...widths]
    .map(pack)
    .reduce((best, pages) => (pages.length <= best.length && area(pages) < area(best) ? pages : best));
}

/** A picture that stands alone gets a page of its own. */
function layOutPlace(bundle: string, drawings: Drawn[]): Spot[][] {
  const shared: { group: Drawn[]; size: number[] }[] = [];
  const alone: Spot[][] = [];
  const spotsAt = (group: Drawn[], x: number, y: number) =>
    group.map((drawing): Spot => ({ drawing, frame: frameOf(drawing), x, y }));
  const sized = sameLooks(drawings).map((group) => ({ group, size: frameOf(group[0]).slice(2) }));
  // Large ones first: the small ones fill the gaps.
  sized.sort((a, b) => b.size[0] * b.size[1] - a.size[0] * a.size[1]);
  for (const each of sized) {
    const { group, size } = each;
    const [width, height] = size;
    const [{ name, alone: isAlone }] = group;
    const limit = isAlone ? LARGEST_PICTURE : PAGE_SIZE;
    if (width > limit || height > limit) {
      const advice = isAlone ? '' : '; lower its density, or mark it as alone';
      throw new Error(
        `Picture "${name}" of bundle "${bundle}" is ${width} x ${height} pixels, the limit is ${limit}${advice}`,
      );
    }
    if (isAlone) alone.push(spotsAt(group, 0, 0));
    else shared.push(each);
  }
  const pages = shared.length ? packTightly(shared) : [];
  return [...pages.map((rects) => rects.flatMap(({ x, y, data }) => spotsAt(data, x, y))), ...alone];
}

const writeSpots = (file: string, spots: Spot[]) =>
  inWorker('writePage', {
    file,
    workbench: CACHE,
    pictures: spots.map(({ drawing, x, y }) => ({ file: pictureFile(drawing), x, y })),
    border: BORDER,
  });

function describe({ drawing, frame, x, y }: Spot, page: number): SpriteEntry {
  const [viewX, viewY, width, height] = drawing.view;
  return {
    page,
    frame: [x, y, frame[2], frame[3]],
    trim: [frame[0], frame[1]],
    size: [width, height],
    origin: [-viewX, -viewY],
    density: drawing.density,
    ...(drawing.slice && { slice: drawing.slice }),
  };
}

/** Tells whether a bundle's manifest and pages are there. */
export function isPacked(bundle: string): boolean {
  const folder = folderOf(bundle);
  if (!existsSync(`${folder}/manifest.json`)) return false;
  const { pages }: BundleManifest = JSON.parse(readFileSync(`${folder}/manifest.json`, 'utf8'));
  return [...pages, ...pages.map(inAvif)].every((page) => existsSync(`${folder}/${page}`));
}

/** Writes a bundle's pages and manifest, unless they stand already. Returns the number of new pages. */
export async function packBundle(bundle: string, drawings: Drawn[]): Promise<number> {
  const folder = folderOf(bundle);
  const stamp = `${CACHE}/${bundle}.stamp`;
  const key = hash(
    JSON.stringify([PACKER, placesOf(bundle).map((place) => ({ ...place, pictures: `${place.pictures}` })), drawings]),
  );
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === key && isPacked(bundle)) return 0;

  rmSync(stamp, { force: true });
  mkdirSync(folder, { recursive: true });
  const layout = layOut(bundle, drawings);
  // Named by its content, so that a page on which nothing has changed is kept, and two places with equal pages share one.
  const files = layout.map(
    ({ spots }) =>
      `${hash(JSON.stringify([PACKER, spots.map(({ drawing, x, y }) => [drawing.key, x, y])])).slice(0, 12)}.webp`,
  );
  const pages = [...new Set(files)];
  const missing = pages.filter((page) => !existsSync(`${folder}/${page}`));
  await Promise.all(missing.map((page) => writeSpots(`${folder}/${page}`, layout[files.indexOf(page)].spots)));
  const entries = layout.flatMap(({ spots }, i) =>
    spots.map((spot) => [spot.drawing.name, describe(spot, pages.indexOf(files[i]))]),
  );
  const pagesWith = (trait: 'isShownSmall' | 'isSeenFirst' | 'comesLater') =>
    pages.flatMap((file, page) => (layout.some(({ place }, i) => place[trait] && files[i] === file) ? [page] : []));
  const sizeOf = (page: number): [number, number] => {
    const { spots } = layout[files.indexOf(pages[page])];
    return [
      Math.max(...spots.map(({ x, frame }) => x + frame[2])),
      Math.max(...spots.map(({ y, frame }) => y + frame[3])),
    ];
  };
  const manifest: BundleManifest = {
    name: bundle,
    pages,
    smallToo: pagesWith('isShownSmall'),
    first: pagesWith('isSeenFirst'),
    later: Object.fromEntries(pagesWith('comesLater').map((page) => [page, sizeOf(page)])),
    sprites: Object.fromEntries(entries),
  };
  writeFileSync(`${folder}/manifest.json`, JSON.stringify(manifest));
  for (const file of readdirSync(folder)) {
    if (file !== 'manifest.json' && !pages.includes(file) && !pages.map(inAvif).includes(file))
      rmSync(`${folder}/${file}`);
  }
  writeFileSync(stamp, key);
  return missing.length;
}
