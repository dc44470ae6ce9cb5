/**
 * The launch and loading scenes. This bundle loads before the first picture shows, so it stays small and brings its own
 * button, panel and bar; they stretch like those of the common bundle.
 */
import { box, fill, lin, line, oval, type Picture, type PictureBundle, shadow, star, TONES, text, WHITE } from '../kit';
import { track, trackFill } from '../ui/bars';
import { buttonFace, roundControl } from '../ui/buttons';
import { cat } from '../ui/hudIcons';
import { around, sliced } from '../ui/pictures';
import { panel } from '../ui/surfaces';
import { backdrop } from './backdrop';
import { logo } from './logo';

/** The age from which the game suits players. */
const ageMark = () =>
  shadow(box(-34, -42, 68, 84, 14), 4, 3, 0.3) +
  fill(box(-34, -42, 68, 84, 14), WHITE) +
  fill(box(-30, -38, 60, 76, 11), lin([TONES.mint.light, TONES.mint.deep])) +
  text(0, -10, '12+', { size: 27, weight: 900, colour: WHITE }) +
  line('M-20 14H20', WHITE, 2.5, 0.7) +
  text(0, 25, '适龄', { size: 17, colour: WHITE });

/** What runs along the bar: the cat on a round cushion. */
const marker = () =>
  shadow(oval(0, 0, 44), 5, 4, 0.3) +
  fill(oval(0, 0, 44), lin([WHITE, '#FFE6DA'])) +
  `<g transform="scale(.82)">${cat()}</g>`;

const pictures: Picture[] = [
  { name: 'start_backdrop', view: [-512, -834, 1024, 1668], draw: backdrop, density: 1, alone: true },
  around('start_logo', 660, 480, logo),
  sliced('start_button', 140, 100, [58, 49], () => buttonFace(140, 100, 'coral')),
  sliced('start_panel', 160, 160, [68, 68], () => panel(160, 160, 'coral')),
  sliced('start_track', 120, 36, [30, 17], () => track(120, 36)),
  sliced('start_bar', 110, 26, [30, 12], () => trackFill(110, 26, 'coral')),
  around('start_close', 96, 100, () => roundControl('close', 'coral')),
  around('start_age', 90, 104, ageMark),
  around('start_marker', 110, 116, marker),
  around('start_star', 70, 70, () => fill(star(0, 0, 32, 4, 0.3, 0.12), WHITE)),
];

export const bundle: PictureBundle = { name: 'start', pictures };
