import { subjects } from '../common/subjects';
import { at, chip, fill, glow, heart, lin, type Picture, rect, TONES, WHITE } from '../kit';
import { actor } from '../person/actor';
import { roof } from './logo';

const [{ after }] = subjects;

const underHerRoof = () =>
  at(0, 6, at(0, -130, actor(after, { eyes: 'happy', mouth: 'laugh', tilt: 4 })), 1.32) +
  at(31, 14, roof(), 1.1) +
  at(0, -212, chip(heart(0, 0, 26), TONES.gold.base));

/** Rays that come from behind her head. */
const rays = Array.from({ length: 12 }, (_, i) => {
  const [from, to] = [i * 30 - 7, i * 30 + 7].map((degrees) => (degrees * Math.PI) / 180);
  return `M0 0L${400 * Math.cos(from)} ${400 * Math.sin(from)}L${400 * Math.cos(to)} ${400 * Math.sin(to)}Z`;
}).join('');

/**
 * The game on a phone's home screen: the heroine under the logo's roof. Phones cut it round or with round corners, so all
 * that matters lies within 205 of the middle.
 */
export const icon: Picture = {
  name: 'icon',
  view: [-256, -256, 512, 512],
  slice: [0, 0, 0, 0],
  density: 1,
  draw: () =>
    fill(rect(-256, -256, 512, 512), lin([TONES.mint.light, TONES.mint.base])) +
    fill(rays, WHITE, 0.2) +
    glow(0, 20, 260, WHITE, 0.7) +
    at(0, 22, underHerRoof(), 0.9),
};
