/**
 * The merge game's items. Other scenes show them too: as prizes, goods and missions.
 *
 * <chain>_lv<level>: the items by their ids, 100 x 100. merge_gives marks what gives other items; fl_di1, fl_di2, fl_di4:
 * grounds of 132 for a chain's reached, unknown and shown level.
 */
import { mergeChains } from '../../tables/config/mergeChains';
import { producers } from '../../tables/economy/producers';
import { itemDrawings } from '../items';
import { sparkle } from '../items/parts';
import { at, box, DENSITY, fill, glow, lin, line, oval, type Picture, type PictureBundle, WHITE } from '../kit';
import { define } from '../kit/svg';
import { glyph } from '../ui/glyphs';
import { currency } from '../ui/icons';
import { around } from '../ui/pictures';
import { tile } from '../ui/surfaces';

/** The white rim and the shadow that make one set of all drawings, whatever they come from. */
const RIM = define(
  '<filter id="@" filterUnits="userSpaceOnUse" x="-50" y="-50" width="100" height="100" color-interpolation-filters="sRGB">' +
    '<feGaussianBlur in="SourceAlpha" stdDeviation="1"/><feComponentTransfer result="rim"><feFuncA type="linear" slope="9" intercept="-0.4"/></feComponentTransfer>' +
    '<feGaussianBlur in="rim" stdDeviation="1.3"/><feOffset dy="1.8" result="below"/>' +
    '<feFlood flood-color="#7A3A66" flood-opacity="0.42"/><feComposite in2="below" operator="in" result="shadow"/>' +
    '<feFlood flood-color="#FFFFFF"/><feComposite in2="rim" operator="in" result="white"/>' +
    '<feMerge><feMergeNode in="shadow"/><feMergeNode in="white"/><feMergeNode in="SourceGraphic"/></feMerge></filter>',
);

const sticker = (markup: string) => `<g filter="url(#${RIM})">${markup}</g>`;

/** Leaves room for the rim and the shadow. */
const SIZE = 0.92;

/** What gives other items stands on a soft mat. */
const mat = () => fill(oval(0, 40, 46, 7.5), lin(['#8FEBDD', '#3FC9B9'])) + fill(oval(0, 38.5, 41, 5.2), WHITE, 0.4);

const topLight = () => glow(0, 0, 50, '#FFCF4A', 0.75);
const topSparks = () => sparkle(-41, -38, 8) + sparkle(42, -24, 6);

const itemPictures: Picture[] = Object.entries(itemDrawings).flatMap(([chain, drawings]) =>
  drawings.map((draw, index): Picture => {
    const level = index + 1;
    const { from, max } = producers[chain] ?? {};
    const gives = max !== undefined && from !== undefined && level >= from;
    const top = level > 3 && level === Object.keys(mergeChains[chain].levels).length;
    return {
      name: `${chain}_lv${level}`,
      view: [-50, -50, 100, 100],
      density: DENSITY.mergeItem,
      draw: () =>
        (top ? topLight() : '') + sticker(at(0, 0, (gives ? mat() : '') + draw(), SIZE) + (top ? topSparks() : '')),
    };
  }),
);

/** What the items' information shows: the grounds of a chain's levels and the mark of what gives other items. */
const infoPictures: Picture[] = [
  around('fl_di1', 136, 136, () => tile(132, 'cream') + line(box(-64, -64, 128, 128, 30), '#F3CDB6', 4)),
  around('fl_di2', 136, 136, () => tile(132, 'lavender') + at(0, 0, glyph.question(WHITE), 1.7)),
  around('fl_di4', 136, 136, () => tile(132, 'mint') + line(box(-63, -63, 126, 126, 29), '#FFC02F', 6)),
  around('merge_gives', 48, 52, () => sticker(at(0, 0, currency.energy(), 0.38))),
];

export const bundle: PictureBundle = { name: 'mergeItems', pictures: [...itemPictures, ...infoPictures] };
