/**
 * Pictures that every scene shares: the interface kit, currencies, signs, effects and task pictures.
 *
 * Sliced pictures: all are centred and leave 24 (BLEED in `ui/bleed.ts`) on each side for the shadow, so a box of w x h
 * takes a sprite of w + 48 by h + 48. "width" means that only the width may change; for another height scale the whole
 * sprite.
 *
 *   name                                    box       stretches
 *   button_<tone>, button_<tone>_pressed    140 x 100 width    tones: coral mint lavender gold cream grey (= disabled)
 *   panel_<tone>                            160 x 160 both     coral mint lavender gold
 *   card, card_gold, card_mint, card_grey   100 x 100 both     white; reward or own row; ready; locked
 *   ribbon_<tone>                           330 x 112 width    coral mint lavender gold; the title sits 10 above the middle
 *   name_<tone>                             140 x 64  width    coral lavender; the speaker's name
 *   pill                                    120 x 54  width    behind a currency's number
 *   bar_track, bar_<tone>                   120 x 36, 34 x 26 width    the fill lies 5 inside the track; mint coral gold
 *   input, slot                             100 x 88  both
 *   toast                                   120 x 72  width
 *   photo_frame                             120 x 120 both     the photo begins 14 inside
 *   red_pill                                50 x 34   width    ground of a number; red_dot is the plain mark
 *   focus                                   120 x 120 both     four corners around a thing or a camera's view
 *
 * Icons, 100 x 100 around 0,0: icon_<currency> with energy gold diamond star heart exp;
 * sign_<name> with the keys of `hud` (sign_settings, sign_calendar, sign_cat, ...).
 * side_disc: the cream disc of 92 under a sign at a scene's side. main_task, main_merge, main_grid, main_house: discs of 156.
 * round_<sign>: controls of 72 (close back plus info check ...). glyph_<sign>: white signs of 40 for buttons (glyph_video ...).
 * cat_won, cat_lost: 200 high, at the end of a puzzle's level.
 * gift_small, gift_grand with their _open forms, medal1 to medal3, trophy, trophy_villa, star_lit, star_unlit, stamp_done,
 * lock, tape_<tone>, seal_gold, switch_on, switch_off, switch_knob, finger1, finger2 (tip at 0,0),
 * pointer (tip at 0,0), tip_white and tip_coral (tips of speech bubbles).
 * beams, light: turning rays and a soft light behind rewards. dim: the plum veil under windows. shade_top, shade_foot, white:
 * plain washes to be tinted and stretched.
 * level_disc with level_ring around it, which the game fills from the top: the merge level.
 * bit_<name>: particles; sparkle dot glow ring strip curl are white to be tinted.
 */

import {
  at,
  type Box,
  box,
  DENSITY,
  fill,
  lin,
  type Picture,
  type PictureBundle,
  rad,
  TONES,
  type ToneName,
  WHITE,
} from '../kit';
import {
  corners,
  levelDisc,
  levelRing,
  pointer,
  redDot,
  redPill,
  seal,
  switchKnob,
  switchTrack,
  track,
  trackFill,
} from '../ui/bars';
import { buttonFace, mainButton, roundControl, sideDisc } from '../ui/buttons';
import { bits, finger } from '../ui/effects';
import { glyph } from '../ui/glyphs';
import { cat, hud, merge, task } from '../ui/hudIcons';
import { currency } from '../ui/icons';
import { around, sliced } from '../ui/pictures';
import {
  beams,
  bigStar,
  doneStamp,
  GIFTS,
  giftClosed,
  giftOpen,
  lock,
  medal,
  photoFrame,
  tape,
  trophy,
} from '../ui/rewards';
import { bubbleTip, card, nameTag, panel, pill, ribbon, toast, well } from '../ui/surfaces';
import { villa } from './villa';

const each = <T extends string>(names: readonly T[], make: (name: T) => Picture | Picture[]) => names.flatMap(make);
const names = <T extends object>(record: T) => Object.keys(record) as (keyof T & string)[];
const WINDOWS = ['coral', 'mint', 'lavender', 'gold'] as const;

const kit: Picture[] = [
  ...each(['coral', 'mint', 'lavender', 'gold', 'cream', 'grey'] as const, (tone) => [
    sliced(`button_${tone}`, 140, 100, [58, 49], () => buttonFace(140, 100, tone)),
    sliced(`button_${tone}_pressed`, 140, 100, [58, 49], () => buttonFace(140, 100, tone, 'pressed')),
  ]),
  ...each(WINDOWS, (tone) => [
    sliced(`panel_${tone}`, 160, 160, [68, 68], () => panel(160, 160, tone)),
    sliced(`ribbon_${tone}`, 330, 112, [148, 55], () => ribbon(330, tone)),
  ]),
  sliced('card', 100, 100, [38, 38], () => card(100, 100)),
  sliced('card_gold', 100, 100, [38, 38], () => card(100, 100, { top: '#FFF3D6', foot: '#FFE7BE', lip: '#EDBE78' })),
  sliced('card_mint', 100, 100, [38, 38], () => card(100, 100, { top: '#F3FFF9', foot: '#CDF5E9', lip: '#58BFAE' })),
  sliced('card_grey', 100, 100, [38, 38], () => card(100, 100, { top: '#F1E8EF', foot: '#E4D6E2', lip: '#C5B0C4' })),
  ...each(['coral', 'lavender'] as const, (tone) =>
    sliced(`name_${tone}`, 140, 64, [50, 31], () => nameTag(140, 64, tone)),
  ),
  sliced('pill', 120, 54, [40, 26], () => pill(120, 54)),
  sliced('bar_track', 120, 36, [30, 17], () => track(120, 36)),
  ...each(['mint', 'coral', 'gold'] as const, (tone) =>
    sliced(`bar_${tone}`, 34, 26, [14, 12], () => trackFill(34, 26, tone)),
  ),
  sliced('input', 100, 88, [36, 36], () => well(100, 88, 26, WHITE, TONES.mint.base)),
  sliced('slot', 100, 88, [36, 36], () => well(100, 88, 22, '#FFEEDF', WHITE)),
  sliced('toast', 120, 72, [44, 35], () => toast(120, 72)),
  sliced('photo_frame', 120, 120, [40, 40], () => photoFrame(120, 120)),
  sliced('red_pill', 50, 34, [20, 16], () => redPill(50)),
  sliced('focus', 120, 120, [42, 42], () => corners(112, 112, WHITE)),
];

const controls: [sign: keyof typeof glyph, tone: ToneName][] = [
  ['close', 'coral'],
  ['plus', 'mint'],
  ['check', 'mint'],
  ['back', 'cream'],
  ['forward', 'cream'],
  ['info', 'lavender'],
  ['play', 'mint'],
  ['turn', 'lavender'],
  ['enlarge', 'lavender'],
  ['copy', 'lavender'],
];

const signs: Picture[] = [
  ...each(names(currency), (name) => around(`icon_${name}`, 124, 124, currency[name], DENSITY.currency)),
  ...each(names(hud), (name) => around(`sign_${name}`, 116, 116, hud[name])),
  around('side_disc', 124, 124, sideDisc),
  around('main_task', 196, 200, () => mainButton(task(), 'coral')),
  around('main_merge', 196, 200, () => mainButton(merge(), 'mint')),
  around('main_grid', 196, 200, () => mainButton(hud.grid(), 'lavender', 1.05)),
  around('main_house', 196, 200, () => mainButton(hud.house(), 'gold')),
  ...controls.map(([sign, tone]) => around(`round_${sign}`, 96, 100, () => roundControl(sign, tone))),
  ...each(['video', 'next', 'save', 'hourglass', 'speaker', 'note'] as const, (name) =>
    around(`glyph_${name}`, 44, 44, () => glyph[name](WHITE)),
  ),
  around('switch_on', 124, 68, () => switchTrack('mint')),
  around('switch_off', 124, 68, () => switchTrack('grey')),
  around('switch_knob', 70, 76, switchKnob),
  around('red_dot', 34, 34, redDot),
  around('level_disc', 116, 116, levelDisc),
  around('level_ring', 92, 92, levelRing),
  around('seal_gold', 104, 108, () => seal('gold')),
  around('finger1', 290, 380, () => finger(false)),
  around('finger2', 290, 380, () => finger(true)),
  around('pointer', 110, 170, () => pointer('coral')),
  around('lock', 100, 110, lock),
  around('tip_white', 70, 80, () => bubbleTip('#EFCDBE', '#FFF8F1')),
  around('tip_coral', 70, 80, () => bubbleTip(TONES.coral.deep, '#FFF4EA')),
];

const rewards: Picture[] = [
  ...each(names(GIFTS), (kind) => [
    around(`gift_${kind}`, 320, 330, () => giftClosed(GIFTS[kind]), DENSITY.prize),
    around(`gift_${kind}_open`, 560, 330, () => giftOpen(GIFTS[kind]), DENSITY.prize),
  ]),
  ...([1, 2, 3] as const).map((place) => around(`medal${place}`, 110, 120, () => medal(place))),
  around('cat_won', 220, 220, () => at(0, 0, cat('won'), 2)),
  around('cat_lost', 220, 220, () => at(0, 0, cat('lost'), 2)),
  around('trophy', 120, 120, trophy),
  around('trophy_villa', 330, 260, villa),
  around('stamp_done', 110, 110, doneStamp),
  around('star_lit', 124, 124, () => bigStar(true)),
  around('star_unlit', 124, 124, () => bigStar(false)),
  ...each(['gold', 'coral'] as const, (tone) => around(`tape_${tone}`, 104, 52, () => tape(tone))),
];

const wash = (name: string, view: Box, paint: string, density: number): Picture => ({
  name,
  view,
  draw: () => fill(box(...view, 0), paint),
  density,
});
const lights: Picture[] = [
  ...each(names(bits), (name) => around(`bit_${name}`, 68, 68, bits[name])),
  around('beams', 800, 800, () => beams(400), DENSITY.light),
  around('light', 400, 400, () => `<g transform="scale(6)">${bits.glow()}</g>`, DENSITY.light),
  wash('white', [-8, -8, 16, 16], WHITE, 1),
  wash(
    'dim',
    [-375, -667, 750, 1334],
    rad(
      [
        ['#7B3488', 0.45],
        ['#3E1660', 0.68],
      ],
      0.5,
      0.45,
      0.75,
    ),
    0.125,
  ),
  wash(
    'shade_top',
    [-8, -128, 16, 256],
    lin([
      [WHITE, 1],
      [WHITE, 0],
    ]),
    0.5,
  ),
  wash(
    'shade_foot',
    [-8, -128, 16, 256],
    lin([
      [WHITE, 0],
      [WHITE, 1],
    ]),
    0.5,
  ),
];

export const bundle: PictureBundle = {
  name: 'common',
  pictures: [...kit, ...signs, ...rewards, ...lights],
};
