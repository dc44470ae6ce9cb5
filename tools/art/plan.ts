// npm run art:plan [chapter]: holds a home's lay-out against what phones and tablets show of it while a task's panel is
// open, names the pieces of which too little is seen, what seems to sit on somebody's head and the views that look empty,
// and draws all places and sights. To look at, under sheets.
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { box, fill, line, rect, text } from '../../art/kit';
import type { Home } from '../../art/room/home';
import { CHEST, type Plan, type RoomSprite, type Sight, withinHome } from '../../art/room/layout';
import { type Drawing, drawPicture } from './drawPicture';
import { frameOf, pictureFile, renderPictures } from './renderPictures';

const PHONE = { width: 750, height: 1334 };
/** The widest tablet and the longest phone. */
const LARGEST = { width: 1000, height: 1670 };
/** What bars and option panel leave free of the screen, from its middle, y up. */
const FREE = { left: -375, right: 375, foot: -369, top: 560 };
const ENOUGH = 0.75;
/** Less furniture than this looks like an empty floor. */
const LIVELY = 0.2;
/** Where the free screen is looked at: so many points across and up. */
const STEPS = 30;
/** A person at scale 1. */
const FIGURE = { half: 120, height: 1035 };
/** Shown by less than this, she looks cut. */
const WHOLE = 0.93;

/**
 * So far above her hair a thing still seems to sit on it, and so far it has to stick out of it; and in halves of her
 * figure, which is narrower than her hair, how far beside her it may hang and how wide it may be.
 */
const HAT = { gap: 30, sticks: 12, beside: 1.7, wide: 5 };

/** In the home's units, y up. */
interface Area {
  left: number;
  right: number;
  foot: number;
  top: number;
}
const union = (areas: Area[]): Area => ({
  left: Math.min(...areas.map(({ left }) => left)),
  right: Math.max(...areas.map(({ right }) => right)),
  foot: Math.min(...areas.map(({ foot }) => foot)),
  top: Math.max(...areas.map(({ top }) => top)),
});

/** What a sprite's pictures, in all options, really cover. */
function inkOf(sprite: RoomSprite, drawings: Map<string, Drawing>): Area[] {
  const { x, y, scale = 1, scaleY = scale, options, picture, children = [] } = sprite;
  const names = options ? [1, 2, 3].map((k) => options.replace('#', `${k}`).replace('@', `${k}`)) : [picture ?? ''];
  const own = names.flatMap((name): Area[] => {
    const drawing = drawings.get(name);
    if (!drawing) return [];
    const [left, top, width, height] = frameOf(drawing).map((pixels) => pixels / drawing.density);
    const [ownX, ownY] = [drawing.view[0] + left, drawing.view[1] + top];
    return [{ left: ownX, right: ownX + width, foot: -ownY - height, top: -ownY }];
  });
  return [...own, ...children.flatMap((child) => inkOf(child, drawings))].map(({ left, right, foot, top }) => ({
    left: x + left * scale,
    right: x + right * scale,
    foot: y + foot * scaleY,
    top: y + top * scaleY,
  }));
}

const onScreen = ({ left, right, foot, top }: Area, { x, y, scale }: Sight): Area => ({
  left: left * scale + x,
  right: right * scale + x,
  foot: foot * scale + y,
  top: top * scale + y,
});
const overlap = (a: number, b: number, low: number, high: number) => Math.max(0, Math.min(b, high) - Math.max(a, low));
/** How much of a piece the screen shows free of bars and panel; of pieces wider than it, how much of the screen they fill. */
function seen(area: Area, hasPanel: boolean): number {
  const across = overlap(area.left, area.right, FREE.left, FREE.right);
  const up = overlap(area.foot, area.top, hasPanel ? FREE.foot : -FREE.top, FREE.top);
  return (across / Math.min(area.right - area.left, 700)) * (up / Math.min(area.top - area.foot, 900));
}

/** Whether a narrow thing behind somebody looks like a hat or a ponytail. */
function isOnHead({ left, right, foot, top }: Area, person: Area) {
  const half = (person.right - person.left) / 2;
  const isBehind = Math.abs(left + right - person.left - person.right) / 2 < HAT.beside * half;
  const isNarrow = right - left < HAT.wide * half;
  return isBehind && isNarrow && top > person.top + HAT.sticks && foot < person.top + HAT.gap && foot > person.foot;
}

/** The farthest that any screen shows of the home, by panning at each zoom. */
function needed({ drag }: Plan) {
  const half = { x: LARGEST.width / 2, y: LARGEST.height / 2 };
  const pans = [drag.minScale, 1, drag.maxScale].map((scale) => {
    const reach = (PHONE.width * (scale - drag.baseScale)) / 2;
    return { x: reach, y: reach, scale };
  });
  const views = [...pans, ...pans.map(({ x, y, scale }) => ({ x: -x, y: -y, scale }))];
  const most = (side: (view: { x: number; y: number; scale: number }) => number) =>
    Math.ceil(Math.max(...views.map((view) => side(view) / view.scale)));
  return {
    left: most(({ x }) => half.x + x),
    right: most(({ x }) => half.x - x),
    above: most(({ y }) => half.y - y),
    below: most(({ y }) => half.y + y),
  };
}

const [chapter = '2'] = process.argv.slice(2);
const { home }: { home: Home } = await import(`../../art/story${chapter}/room`);
const { PLAN }: { PLAN: Plan } = await import(`../../art/story${chapter}/roomLayout`);
const drawings = new Map(home.pictures.map((picture) => [picture.name, drawPicture(picture)]));
await renderPictures([...drawings.values()]);

// ---- what is wrong ----

const sights = PLAN.sights.map((sight) => withinHome(PLAN, sight, PHONE));
const places = Object.entries(PLAN.pieces).flatMap(([task, names]) =>
  names.flatMap((name) => {
    const sprite = home.sprites.find((each) => each.name === name);
    const sight = sights.find((each) => each.task === Number(task));
    if (!sprite || !sight) return [];
    const hasPanel = !!sprite.options || !!sprite.children?.some(({ options }) => options);
    return [{ task: Number(task), name, area: union(inkOf(sprite, drawings)), sight, hasPanel }];
  }),
);
for (const { task, name, area, sight, hasPanel } of places) {
  const share = seen(onScreen(area, sight), hasPanel);
  if (share < ENOUGH) console.log(`${task} ${name}: only ${Math.round(share * 100)} % to be seen`);
}
const farthest = needed(PLAN);
for (const [side, far] of Object.entries(farthest) as [keyof typeof farthest, number][])
  if (far > PLAN.reach[side])
    console.log(`${side}: a screen shows ${far} units, the pictures reach ${PLAN.reach[side]}`);
/** How much of the free screen the pieces around a task fill, and whether the person stands in it as a whole. */
const person = home.sprites.find(({ name }) => name === 'person')!;
const size = person.scale ?? 1;
for (const [task, { name, sight, hasPanel }] of new Map(places.map((place) => [place.task, place]))) {
  const free = { ...FREE, foot: hasPanel ? FREE.foot : -FREE.top };
  const isThere = (each: (typeof places)[number]) =>
    each.hasPanel ? each.task <= task : each.task >= task && each.name !== name;
  const around = places.filter((each) => each.task === task || isThere(each));
  const areas = around.map(({ area }) => onScreen(area, sight)).filter(({ left, right }) => right - left < PHONE.width);
  let filled = 0;
  for (let x = 0; x < STEPS; x++)
    for (let y = 0; y < STEPS; y++) {
      const [across, up] = [x, y].map((at) => (at + 0.5) / STEPS);
      const at = { x: free.left + (free.right - free.left) * across, y: free.foot + (free.top - free.foot) * up };
      if (areas.some(({ left, right, foot, top }) => at.x > left && at.x < right && at.y > foot && at.y < top))
        filled++;
    }
  const share = filled / STEPS ** 2;
  if (share < LIVELY)
    console.log(`${task} ${name}: only ${Math.round(share * 100)} % of the free screen are furnished`);
  const { x, foot } = sight.person ?? { x: person.x, foot: person.y - CHEST * size };
  const figure = {
    left: x - FIGURE.half * size,
    right: x + FIGURE.half * size,
    foot,
    top: foot + FIGURE.height * size,
  };
  const she = onScreen(figure, sight);
  const across = overlap(she.left, she.right, free.left, free.right) / (she.right - she.left);
  const up = overlap(she.foot, she.top, free.foot, free.top) / (she.top - she.foot);
  if (across * up > 0 && across * up < WHOLE)
    console.log(`${task} ${name}: only ${Math.round(across * up * 100)} % of her to be seen`);
  for (const other of around)
    if (across * up > 0 && isOnHead(other.area, figure)) console.log(`${task} ${name}: ${other.name} is on her head`);
}

// ---- the drawing ----

const HUES = ['#E4572E', '#2E86AB', '#3B9C62', '#9C4DCC', '#C98A10', '#D6336C', '#0B7285', '#5C940D', '#364FC7'];
const hue = (sight: Sight) => HUES[sights.indexOf(sight) % HUES.length];
const frames = sights.map((sight, i) => {
  const { task, x, y, scale } = sight;
  const [left, top] = [(-PHONE.width / 2 - x) / scale, (y - PHONE.height / 2) / scale];
  const [width, height] = [PHONE.width / scale, PHONE.height / scale];
  return (
    line(rect(left, top, width, height), hue(sight), 4, 0.8, 'stroke-dasharray="18 12"') +
    text(left + 60 + (i % 4) * 130, top + 24, `${task}`, { size: 26, colour: hue(sight), outline: '#FFFFFF' })
  );
});
const boxes = places.map(({ task, area: { left, right, foot, top }, sight }) => {
  const d = box(left, -top, right - left, top - foot, 6);
  const number = text((left + right) / 2, -(foot + top) / 2, `${task}`, {
    size: 24,
    weight: 900,
    colour: hue(sight),
    outline: '#FFFFFF',
  });
  return fill(d, hue(sight), 0.1) + line(d, hue(sight), 3) + number;
});
const sheet = drawPicture({
  name: 'plan',
  view: [-1000, -1200, 2000, 2200],
  density: 0.8,
  draw: () => fill(rect(-1000, -1200, 2000, 2200), '#FFF6EC') + frames.join('') + boxes.join(''),
});
mkdirSync('sheets', { recursive: true });
await renderPictures([sheet]);
await sharp(pictureFile(sheet)).jpeg({ quality: 85 }).toFile(`sheets/plan${chapter}.jpg`);
console.log(`sheets/plan${chapter}.jpg`);
