/**
 * Pictures of the daily pages. All are drawn around 0,0; backdrops fill 750 x 1334.
 *
 * wheel_rim, wheel_lid, wheel_puff, wheel_pointer stand still (the pointer's tip is at 0,0); wheel_pans turns,
 * and wheel_won1 to 8 rises from it.
 * machine_back, capsule1 to 10, machine_glass, machine_body, machine_bell: the capsule cat, from back to front.
 * machine_blink shuts its eyes, machine_asleep its mouth; machine_tongue hangs from 0,0.
 * house_evening, house and window_lit, window_today, window_closed with the colours 1 to 3; flower_box1 to 3 bloom
 * under lit windows.
 * order_open, order_ready, order_done: the slips of the day's missions, 308 x 218.
 * letter_desk; letter_page1 to 8 and letter_envelope1 to 8 by writer; letter_doodle1_1 to 8_6, whose lines are drawn one
 * after the other by letter_pencil (its tip at 0,0); letter_postmark; letter_stamp1 to 6 and their locked forms; s1 to s8:
 * the writers' photos.
 * seat_back1 to 8 and seat_face1 to 8: the cards of the lucky audience, with _happy after a makeover;
 * seat_frame lies over the player's own photos of them; theatre: their hall.
 * booth1 to 8: where each friend is going; booth_mark: their place on the floor; booth_film: the film with a frame for
 * each step, which begins at 0,0.
 * hub is the vanity with hub_mirror, on which hub_wheel, hub_capsules and hub_signIn stand with their feet at 0,0;
 * hub_ready shines behind what is ready.
 */

import { subjects } from '../common/subjects';
import { at, DENSITY, type Picture, type PictureBundle } from '../kit';
import { actor } from '../person/actor';
import { team } from '../person/team';
import { around } from '../ui/pictures';
import { evening, flowerBox, house, houseWindow, SHUTTERS } from './advent';
import { SEAT, seatBack, seatFace, seatFrame, silhouette, spotlight, stageRail, theatre } from './audience';
import { boothFrame, boothMark, filmStrip, rooftop } from './booth';
import { bell, capsule, machineAsleep, machineBack, machineBlink, machineBody, machineGlass, tongue } from './capsules';
import { DOODLE_LINES, doodles, inTurn } from './doodles';
import { miniatures, mirror, ready, vanity } from './hub';
import { SLIP, type SlipLook, slip } from './orders';
import { ENVELOPES, papers } from './papers';
import { places } from './places';
import { desk, envelope, pencil, polaroid, postmark, stamp } from './post';
import { compactLid, compactRim, lipstickPointer, puff, wheelPans, wonPan } from './wheel';

const WHEEL = 336;
const PAPERS = ['#FFC9D6', '#FFE0A3', '#BFE6F3', '#D9E8FA', '#CFE8C4', '#F8E8CF', '#DDF0D2', '#E3D3FF'];

/** Paper has no fine lines of its own: the game writes the words. */
const PAPER = 0.6;
/** Behind somebody at whom everybody looks. */
const DISTANT = 0.55;

const numbers = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const backdrop = (name: string, draw: () => string, height = 1334): Picture => ({
  name,
  view: [-375, -667, 750, height],
  density: DENSITY.backdrop,
  alone: true,
  draw: () => at(-375, -667, draw()),
});
/** One that covers screens of every shape while what stands before it keeps its place. */
const wideBackdrop = (name: string, draw: () => string): Picture => ({
  ...backdrop(name, draw),
  view: [-500, -900, 1000, 1800],
  density: DISTANT,
});
const writers = [...subjects.map(({ after }) => after), team.susan];
const portrait = (k: number, y: number, size: number) =>
  at(0, 0, at(0, y, actor(writers[k - 1], { eyes: 'happy', mouth: 'laugh' })), size);

const pictures: Picture[] = [
  around('wheel_rim', 760, 790, () => compactRim(WHEEL), DENSITY.prize),
  around('wheel_pans', 600, 600, () => wheelPans(WHEEL * 0.865), DENSITY.prize),
  ...numbers(8).map((k) => around(`wheel_won${k}`, 250, 210, () => wonPan(WHEEL * 0.865, k - 1), DENSITY.prize)),
  around('wheel_lid', 600, 620, () => compactLid(256), DENSITY.prize),
  around('wheel_puff', 170, 180, () => puff(70)),
  around('wheel_pointer', 90, 360, lipstickPointer),
  around('machine_back', 560, 680, machineBack, DENSITY.prize),
  ...numbers(10).map((k) => around(`capsule${k}`, 130, 130, () => capsule(k, 62), DENSITY.prize)),
  around('machine_glass', 500, 540, machineGlass, DENSITY.prize),
  around('machine_body', 520, 520, machineBody, DENSITY.prize),
  around('machine_blink', 310, 90, machineBlink, DENSITY.prize),
  around('machine_asleep', 200, 140, () => at(0, -95, machineAsleep()), DENSITY.prize),
  around('machine_tongue', 110, 180, tongue, DENSITY.prize),
  around('machine_bell', 90, 90, bell),
  wideBackdrop('house_evening', evening),
  ...(['open', 'ready', 'done'] satisfies SlipLook[]).map((look) =>
    around(`order_${look}`, SLIP.width + 40, SLIP.height + 40, () => slip(look), DENSITY.surface),
  ),
  { name: 'house', view: [-375, -30, 750, 980], density: DENSITY.building, draw: house },
  ...SHUTTERS.flatMap((colour, i) =>
    (['lit', 'today', 'closed'] as const).map((state) =>
      around(`window_${state}${i + 1}`, 360, 360, () => houseWindow(state, colour), DENSITY.card),
    ),
  ),
  ...numbers(3).map((k) => around(`flower_box${k}`, 140, 170, () => flowerBox(k), DENSITY.card)),
  backdrop('letter_desk', () => desk(750, 1334)),
  ...papers.map((draw, i) => around(`letter_page${i + 1}`, 720, 990, draw, PAPER)),
  ...doodles.flatMap((draw, i) =>
    numbers(DOODLE_LINES).map((k) =>
      around(`letter_doodle${i + 1}_${k}`, 260, 220, () => inTurn(draw(), DOODLE_LINES)[k - 1], DENSITY.card),
    ),
  ),
  ...ENVELOPES.map((colour, i) => around(`letter_envelope${i + 1}`, 700, 890, () => envelope(660, 840, colour), 0.4)),
  around('letter_pencil', 60, 210, pencil, DENSITY.card),
  around('letter_postmark', 200, 90, () => postmark('#A98BC0'), DENSITY.card),
  ...numbers(6).flatMap((k) => [
    around(`letter_stamp${k}`, 140, 150, () => stamp(portrait(k, -150, 0.36), PAPERS[k - 1]), DENSITY.card),
    around(
      `letter_stamp${k}_locked`,
      140,
      150,
      () => stamp(silhouette(portrait(k, -158, 0.25), [0.72, 0.6, 0.76]), '#D9C8DA', { locked: true }),
      DENSITY.card,
    ),
  ]),
  ...numbers(8).map((k) =>
    around(`s${k}`, 230, 260, () => polaroid(178, 158, at(0, 30, portrait(k, -190, 0.5)), PAPERS[k - 1]), DENSITY.card),
  ),
  backdrop('theatre', () => theatre(750, 1334) + stageRail()),
  around('theatre_spot', 420, 1300, spotlight, DENSITY.light),
  ...numbers(8).flatMap((k) => [
    around(`seat_back${k}`, SEAT.width + 24, SEAT.height + 30, () => seatBack(k), DENSITY.card),
    ...['', '_happy'].map((state, look) =>
      around(`seat_face${k}${state}`, SEAT.width + 24, SEAT.height + 30, () => seatFace(k, look), DENSITY.card),
    ),
  ]),
  around('seat_frame', SEAT.width, SEAT.height, seatFrame, DENSITY.card),
  ...[rooftop, ...Object.values(places)].map((place, i) => ({
    ...backdrop(`booth${i + 1}`, () => place(1080) + boothFrame(1080), 1080),
    density: DISTANT,
  })),
  around('booth_mark', 330, 90, boothMark, DENSITY.card),
  { name: 'booth_film', view: [-80, -4, 160, 470], density: DENSITY.card, draw: () => filmStrip(['', '', '', '']) },
  { ...wideBackdrop('hub', vanity), view: [-500, -1000, 1000, 2000] },
  around('hub_mirror', 476, 528, mirror, DENSITY.card),
  ...(['wheel', 'capsules', 'signIn'] as const).map(
    (key): Picture => ({
      name: `hub_${key}`,
      view: [-135, -390, 270, 410],
      density: DENSITY.card,
      draw: miniatures[key],
    }),
  ),
  around('hub_ready', 330, 330, ready, DENSITY.light),
];

export const bundle: PictureBundle = { name: 'daily', pictures };
