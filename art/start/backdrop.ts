import { subjects } from '../common/subjects';
import {
  at,
  box,
  chip,
  clip,
  fill,
  glow,
  lin,
  linAt,
  line,
  oval,
  random,
  soft,
  stand,
  star,
  THEMES,
  WHITE,
} from '../kit';
import { actor } from '../person/actor';
import { sandal } from '../person/shoes';
import { whole } from '../person/whole';
import { carpet } from '../room/carpets';
import { curtains } from '../room/curtains';
import { eyeAt } from '../room/form';
import { monstera } from '../room/plants';
import { armchair } from '../room/seats';
import { window } from '../room/windows';

const [, FRESH, ROSY] = THEMES;
const eye = eyeAt(0, 0);
/** Where the floor begins. */
const FLOOR = 400;

function wall(): string {
  const panels = Array.from({ length: 7 }, (_, i) => box(-500 + i * 146, FLOOR - 128, 118, 96, 12)).join('');
  return (
    fill('M-520 -840H520V840H-520Z', lin(['#FFD3CF', '#FFE9DD', '#FFDCD2'])) +
    fill(Array.from({ length: 13 }, (_, i) => `M${-520 + i * 84} -840h42V${FLOOR}h-42Z`).join(''), WHITE, 0.22) +
    fill(`M-520 ${FLOOR - 160}H520V${FLOOR}H-520Z`, lin(['#FFFBF6', '#F9E6DC'])) +
    line(panels, '#EBCBBE', 4) +
    at(2, 3, line(panels, WHITE, 3)) +
    fill(`M-520 ${FLOOR - 170}H520V${FLOOR - 152}H-520Z`, lin([WHITE, '#EFD2C6'])) +
    fill(`M-520 ${FLOOR - 18}H520V${FLOOR + 4}H-520Z`, lin([WHITE, '#E9C9BB']))
  );
}

function floor(): string {
  const boards = Array.from({ length: 15 }, (_, i) => `M${(i - 7) * 78} ${FLOOR}L${(i - 7) * 168} 840`).join('');
  return (
    fill(`M-520 ${FLOOR + 4}H520V840H-520Z`, lin(['#E8B286', '#F3C79A', '#EDB98C'])) +
    line(boards, '#C58A5E', 3, 0.4) +
    fill(
      `M-520 ${FLOOR + 4}H520V${FLOOR + 60}H-520Z`,
      lin([
        ['#8A4A3A', 0.3],
        ['#8A4A3A', 0],
      ]),
    )
  );
}

/** Sunlight that falls from the window over the floor, and the dust that dances in it. */
function sunlight(): string {
  const next = random(5);
  const motes = Array.from({ length: 26 }, () => {
    const [x, y, r] = [-330 + next() * 620, -330 + next() * 900, 3 + next() * 6];
    return next() > 0.45 ? fill(star(x, y, r * 2.4, 4, 0.28, 0.1), WHITE, 0.95) : fill(oval(x, y, r), '#FFF6CF', 0.8);
  });
  const beam = linAt(
    [
      ['#FFF3C4', 0.6],
      ['#FFF3C4', 0],
    ],
    0,
    -300,
    -120,
    640,
  );
  return (
    soft('M-230 -320L250 -320L130 700L-500 700Z', beam, 0.75, 16) +
    glow(40, -260, 420, '#FFF6D0', 0.32) +
    motes.join('')
  );
}

const [{ before, after }] = subjects;

/** How she came, on a photo in her hand. */
const photo = () =>
  at(
    10,
    -52,
    chip(box(-58, -72, 116, 140, 7), WHITE) +
      clip(
        box(-49, -63, 98, 102, 4),
        fill(box(-49, -63, 98, 102), lin(['#C9BFD2', '#A99DB8'])) +
          at(0, -79, actor(before, { eyes: 'tired', brows: 'sad', mouth: 'sad', tilt: -5 }), 0.45),
      ),
    1,
    9,
  );

/** The heroine of the first chapter in the middle, between the logo and the button. */
const heroine = () =>
  at(
    -14,
    998,
    whole(after, (side) => sandal(side), {
      eyes: 'happy',
      mouth: 'laugh',
      arms: ['hip', 'hold'],
      held: ['', photo()],
      tilt: -4,
      lean: -2,
    }),
    1.24,
  );

export const backdrop = () =>
  wall() +
  floor() +
  at(0, -75, window(1, FRESH), 1.62) +
  at(0, -430, curtains(2, ROSY), 1.3) +
  at(0, 640, carpet(2, ROSY), 1.2) +
  at(-232, 560, armchair(1, FRESH, eye), 1.05) +
  at(245, 545, monstera(1, FRESH, eye), 0.95) +
  stand('cat', -272, 274, 150) +
  sunlight() +
  heroine();
