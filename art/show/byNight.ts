/** The sets of the shows by night and at dawn. */
import { cloud, windows } from '../chapter/worlds/scenery';
import {
  at,
  blur,
  box,
  chip,
  clip,
  fill,
  glow,
  heart,
  lin,
  line,
  mix,
  oval,
  rad,
  random,
  rect,
  soft,
  star,
  WHITE,
} from '../kit';
import { form } from '../room/form';
import { all, FEET, HORIZON, haze, lit, shadow, world } from './ground';

const many = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');

// ---- the assistant's roof ----

/** Everybody else has gone home long ago: lights in all their windows. */
const lateTown = () => {
  const house = (x: number, top: number, w: number, wall: string, seed: number, lit: number) =>
    fill(rect(x, top, w, HORIZON - top), lin([wall, mix(wall, '#2A2C74', 0.45)])) +
    fill(rect(x - 5, top - 8, w + 10, 14), mix(wall, '#C9D2FF', 0.3)) +
    windows(
      [x + 8, top + 18, w - 16, HORIZON - top - 40],
      Math.max(2, Math.round(w / 42)),
      Math.round((HORIZON - top) / 56),
      ['#FFE08A', '#FFC76A', '#FFF3C4'],
      seed,
      lit,
    );
  const gable = (x: number, top: number, w: number, wall: string, seed: number) =>
    house(x, top, w, wall, seed, 0.75) +
    fill(`M${x - 16} ${top + 10}L${x + w / 2} ${top - w * 0.42}L${x + w + 16} ${top + 10}Z`, '#3A3F96') +
    line(`M${x - 16} ${top + 9}L${x + w / 2} ${top - w * 0.42}L${x + w + 16} ${top + 9}`, '#AEBBFF', 4, 0.7);
  // On stilts, with a pointed hat.
  const tank = at(
    322,
    -342,
    line('M-34 0V64M34 0V64M-34 46L34 10', '#3A3F96', 8) +
      fill('M-46 -66H46L42 8H-42Z', lin(['#7C7AD0', '#4E4EA8', '#3A3F96'], [0, 0, 1, 0])) +
      fill('M-56 -62L0 -112L56 -62Z', '#3A3F96'),
  );
  return (
    blur(
      many(12, (i) => fill(rect(-500 + i * 86, 120 + ((i * 97) % 150), 76, 400), i % 2 ? '#8E94E0' : '#A29FE6')),
      3,
    ) +
    tank +
    house(250, -280, 250, '#5A62BE', 5, 0.62) +
    house(166, 60, 126, '#6A70CC', 8, 0.8) +
    house(-500, -10, 196, '#5A62BE', 3, 0.7) +
    gable(-336, 170, 150, '#6A70CC', 12)
  );
};

export function rooftop(): string {
  const next = random(12);
  const moon = [-262, -484, 100] as const;
  const parapet = `M-500 ${HORIZON - 20}H500V${HORIZON + 52}H-500Z`;
  const floor = `M-500 ${HORIZON + 40}H500V900H-500Z`;
  return (
    all(lin(['#232C7C', '#3446A8', '#6478DC', ['#B4B2F2', 1, 0.6], ['#E6C8EE', 1, 0.74], '#E6C8EE'])) +
    many(60, () =>
      fill(star((next() - 0.5) * 980, -880 + next() * 700, 3 + next() * 6, 4, 0.3), '#FFF6D8', 0.4 + next() * 0.6),
    ) +
    glow(moon[0], moon[1], 300, '#DDE4FF', 0.9) +
    fill(oval(...moon), rad(['#FFFFF6', '#FFF6D6', '#F6DDB0'], 0.4, 0.36, 0.68)) +
    blur(fill(oval(-290, -514, 16) + oval(-234, -468, 22) + oval(-282, -444, 12), '#E3C79E', 0.6), 2) +
    cloud(-176, -416, 0.85, '#AEBBF6', '#7C8CE0', 0.9) +
    cloud(-404, -390, 0.7, '#AEBBF6', '#7C8CE0', 0.9) +
    cloud(296, -516, 0.7, '#8E9EEC', '#6678D0', 0.7) +
    lateTown() +
    haze('#E9E4FF', 0.85, -40) +
    fill(floor, lin(['#5C5FB8', '#8A86D8', '#6A68B8'])) +
    clip(
      floor,
      many(15, (i) => line(`M${(i - 7) * 70} ${HORIZON}L${(i - 7) * 190} 900`, '#4A4C9E', 3, 0.6)) +
        many(5, (i) => line(`M-500 ${HORIZON + 62 + i * i * 20}H500`, '#4A4C9E', 3, 0.6)),
    ) +
    form(parapet, '#7A78CC', 8) +
    line(`M-500 ${HORIZON - 18}H500`, '#DDE2FF', 6, 0.8) +
    // A cat watches the moon.
    at(
      -292,
      HORIZON - 20,
      fill('M-30 2C-36 -42 -18 -58 -16 -74L-22 -104L-4 -92H12L30 -104L25 -72C36 -48 32 -18 28 2Z', '#2A2766') +
        line('M26 -4Q66 4 60 -44', '#2A2766', 10),
    ) +
    // The show hangs bulbs on it.
    line('M-500 -640Q-250 -560 0 -632Q250 -560 500 -640', '#1F1D52', 4) +
    lit('#FFF6D8')
  );
}

/** A light bulb on a string. */
export const stringBulb = () =>
  glow(0, 8, 60, '#FFE08A', 1) +
  fill(rect(-6, -20, 12, 14), '#4A3A6E') +
  fill('M0 -10C18 -6 20 22 0 32C-20 22 -18 -6 0 -10Z', lin(['#FFFDE6', '#FFD35E'])) +
  fill(oval(-5, 6, 3, 7), WHITE);

/** A note that says what is still to be done. White: each has its own colour. */
export const stickyNote = () =>
  soft('M-34 -32H38V40H-34Z', '#1F1D52', 0.35, 5) +
  fill('M-36 -36H36V20L20 36H-36Z', WHITE) +
  fill('M36 20L20 36V20Z', '#C9C2D6') +
  line('M-22 -16H22M-22 0H16M-22 16H4', '#5A4A78', 5, 0.7);

// ---- the doctor's sunrise ----

/** The river before the sun; the land in front of it is a picture of its own, behind which it rises. */
export const dawn = () =>
  all(lin(['#6A5CB4', '#B478BE', '#FF9FA0', '#FFC890', '#FFE9B0'])) +
  many(8, (i) => soft(oval(-420 + ((i * 263) % 860), -700 + i * 92, 190, 14), i % 2 ? '#FFD0B8' : '#F2A6C4', 0.7, 8)) +
  glow(0, 90, 560, '#FFF0B8', 0.9);

export const sunDisc = () =>
  glow(0, 0, 470, '#FFF0A8', 0.8) +
  fill(oval(0, 0, 320), lin(['#FFE680', '#FFB65C', '#FF8C66'])) +
  line(oval(0, 0, 317), '#FFF6C8', 7, 0.7) +
  fill(
    oval(-60, -90, 190, 150),
    rad([
      ['#FFFBE0', 0.6],
      ['#FFFBE0', 0],
    ]),
  );

/** River, bridge and the near bank, around the middle of what they cover. */
export function riverBank(): string {
  // From the waterline down; its middle lies 430 below the screen's.
  const top = -190;
  return at(
    0,
    -430,
    clip(`M-500 ${430 + top + 36}H500V900H-500Z`, world(5, 1.4)) +
      fill(
        `M-500 ${HORIZON + 50}Q0 ${HORIZON - 6} 500 ${HORIZON + 50}V900H-500Z`,
        lin(['#FFD9A8', '#F3AE94', '#C87F9A']),
      ) +
      line(`M-500 ${HORIZON + 50}Q0 ${HORIZON - 6} 500 ${HORIZON + 50}`, '#FFF3D0', 6, 0.9) +
      lit('#FFF6D0') +
      at(0, FEET, shadow('#7A3A5E')),
  );
}

/** Drawings from the children's ward and paper lanterns, pegged to a line. */
export function wardLine(): string {
  const drawing = (x: number, y: number, turn: number, colour: string, inside: string) =>
    at(
      x,
      y,
      soft('M-48 8H56V132H-48Z', '#7A3A5E', 0.3, 6) +
        fill(rect(-52, 0, 104, 126), WHITE) +
        fill(rect(-44, 8, 88, 110), colour) +
        at(0, 64, inside) +
        fill(box(-6, -14, 12, 28, 3), '#E8A050'),
      1,
      turn,
    );
  const lantern = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      line('M0 0V22', '#7A4A5E', 3) +
        glow(0, 70, 90, '#FFE9A8', 0.8) +
        form('M-20 24H20C62 40 62 104 20 118H-20C-62 104 -62 40 -20 24Z', colour, 7) +
        many(5, (i) => line(`M${(i - 2) * 9} 26Q${(i - 2) * 24} 71 ${(i - 2) * 9} 116`, '#FFF3D8', 2.4, 0.7)) +
        line('M0 118V146', '#F0566E', 6),
    );
  const person = (colour: string) =>
    fill(oval(0, -16, 15), '#FFD9B8') + line('M0 0V22M0 6L-18 -4M0 6L18 -4M0 22L-12 40M0 22L12 40', colour, 7);
  return (
    line('M-540 -70C-300 34 -120 22 0 22S300 34 540 -70', '#FFF6E6', 6) +
    lantern(-470, -36, '#FF9F6A') +
    drawing(-318, -2, 5, '#BDE9F6', fill(oval(18, -30, 15), '#FFC53D') + person('#F0566E')) +
    lantern(-190, 12, '#FFCF5E') +
    drawing(186, 4, -4, '#FFE9A8', fill(heart(0, 4, 34), '#FF7F9E')) +
    lantern(312, 6, '#FF8E8A') +
    drawing(446, -36, -8, '#CFF0C8', person('#4A8AC8'))
  );
}

export const paperHeart = () =>
  chip(heart(0, 0, 32), '#FF6F8E', 1.4) + fill('M0 -14L28 -18Q34 8 0 30Z', '#D94A72', 0.35);

export const plaster = () =>
  chip(box(-44, -16, 88, 32, 16), '#FFD0A4', 1.4) +
  fill(box(-16, -14, 32, 28, 4), '#FFEAD2') +
  many(4, (i) => fill(oval(-7 + (i % 2) * 14, -6 + Math.floor(i / 2) * 12, 2.6), '#E09A6A'));

// ---- the model's runway ----

export function hall(): string {
  const next = random(66);
  const frame = 'M-372 900V-612H372V900H288V-528H-288V900Z';
  return (
    all(lin(['#1A1038', '#2A1650', '#3A1E60'])) +
    // The city waits at the far end.
    clip(rect(-288, -528, 576, 1000), world(6, 3) + fill(rect(-288, -528, 576, 1000), '#2A1258', 0.45)) +
    haze('#D8A8FF', 0.75, -60) +
    fill(`M-500 ${HORIZON}H500V900H-500Z`, lin(['#241244', '#150A2C'])) +
    // Mirror-smooth, from the night to the player.
    fill(`M-120 ${HORIZON - 30}H120L430 900H-430Z`, lin(['#C88AE6', '#F3C9F6', '#B070D0'])) +
    fill(`M-60 ${HORIZON - 30}H60L180 900H-180Z`, WHITE, 0.28) +
    line(`M-120 ${HORIZON - 30}L-430 900M120 ${HORIZON - 30}L430 900`, '#FFE9A8', 9) +
    form(frame, '#4A2478', 12) +
    line('M-330 900V-570H330V900', '#2A1250', 30) +
    many(40, () =>
      fill(oval((next() < 0.5 ? -1 : 1) * (390 + next() * 100), -880 + next() * 1500, 2 + next() * 3), '#FFD8F6', 0.5),
    ) +
    lit('#FFFFFF')
  );
}

/** One of many around the runway. */
export const showBulb = () =>
  glow(0, 0, 66, '#FFD98A', 1) + fill(oval(0, 0, 17), rad(['#FFFFFF', '#FFF6CC', '#FFC95E'], 0.4, 0.4, 0.65));

/** Heads and telephones before the light. */
export const crowd = () =>
  [
    [-120, 30, 62],
    [-20, 60, 56],
    [-66, 110, 70],
    [54, 132, 60],
  ]
    .map(
      ([x, y, r], i) =>
        fill(
          `${oval(x, y, r * 0.62, r * 0.74)}M${x - r * 1.1} ${y + 500}Q${x - r} ${y + r * 0.8} ${x} ${y + r * 0.7}Q${x + r} ${y + r * 0.8} ${x + r * 1.1} ${y + 500}Z`,
          i % 2 ? '#1A0C38' : '#24124A',
        ) +
        line(
          `M${x - r * 0.5} ${y - r * 0.5}A${r * 0.62} ${r * 0.74} 0 0 1 ${x + r * 0.5} ${y - r * 0.5}`,
          '#C88AE6',
          4,
          0.8,
        ),
    )
    .join('') +
  at(
    -40,
    -8,
    fill(box(-17, -30, 34, 56, 6), '#1A0C38') +
      fill(box(-13, -25, 26, 45, 3), '#BFEFFF') +
      line('M8 26L16 90', '#24124A', 20),
    1,
    8,
  );
