/** The door of the flat: the reason why the bed stood in the kitchen. Drawn over its threshold at 0,0; it comes with the walls. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  grain,
  heart,
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  pale,
  rect,
  soft,
  type Theme,
  text,
} from '../../kit';
import { form } from '../../room/form';
import { bearPlaster } from '../clothes';

const WIDE = 136;
export const HIGH = 284;

/** A frame on the wall, the leaf in it, and a mat before it. */
function doorway(frame: string, leaf: string, mat: string, tops: [outer: number, inner: number] = [6, 3]): string {
  const [outer, inner] = tops;
  const around = box(-WIDE / 2, -HIGH, WIDE, HIGH, [outer, outer, 0, 0]);
  const hole = box(-WIDE / 2 + 13, -HIGH + 13, WIDE - 26, HIGH - 15, [inner, inner, 0, 0]);
  return (
    onWall(around, 6, 4) +
    form(around, frame, 5, grain(-WIDE / 2, -HIGH, WIDE, HIGH, frame, 5)) +
    clip(hole, leaf + blur(line(hole, '#5A2F3A', 9), 3, 0.4)) +
    soft(oval(4, 9, 66, 8), '#5A2F3A', 0.34, 4) +
    form('M-50 -3H50L60 13H-60Z', mat, 3, line('M-46 2H46M-52 8H52', pale(mat, 0.5), 2, 0.7))
  );
}

/** An emergency exit. Round the handle the paint is worn from running. */
export const wornDoor = ({ wood, metal, cloth }: Theme) =>
  doorway(
    deep(wood, 0.3),
    fill(rect(-60, -HIGH, 120, HIGH), lin([mix(wood, cloth, 0.5), deep(mix(wood, cloth, 0.45), 0.5)])) +
      line('M-36 -250H36V-160H-36ZM-36 -132H36V-26H-36Z', deep(wood, 0.7), 4, 0.45) +
      fill(oval(36, -134, 20, 26), pale(wood, 0.35), 0.5) +
      knob(42, -138, 6, metal) +
      at(
        -6,
        -196,
        fill(box(-24, -20, 48, 40, 2), '#F3E6A4') + text(0, -1, '快！', { size: 21, colour: '#B05A4A' }),
        1,
        -6,
      ) +
      bearPlaster(-14, -92, 24, 1.1),
    '#7C7A80',
  ) +
  form(box(-34, -HIGH - 26, 68, 23, 4), '#4E9A72', 3) +
  text(0, -HIGH - 15, '出口', { size: 16, colour: '#EFFFF2', weight: 900 });

/** Sliding paper with a short curtain: soup is being served. */
export const paperDoor = ({ trim, cloth, glow: light, wall2 }: Theme) => {
  const curtain = (x: number, w: number) =>
    form(
      curve([
        [x, -264, true],
        [x + w, -264, true],
        [x + w - 1, -196, true],
        [x + w / 2, -191],
        [x + 1, -196, true],
      ]),
      cloth,
      4,
      line(`M${num(x + w * 0.3)} -262V-196M${num(x + w * 0.74)} -262V-196`, deep(cloth, 0.7), 3, 0.35),
    );
  const bars = 'M-19 -270V-70M19 -270V-70M-60 -180H60M-60 -126H60M-60 -70H60';
  return doorway(
    trim,
    fill(rect(-60, -HIGH, 120, HIGH), pale(wall2, 0.3)) +
      glow(0, -150, 70, light, 0.7, 100) +
      line(bars, deep(trim, 0.4), 5) +
      line(bars, pale(trim, 0.2), 2.4) +
      form(rect(-60, -67, 120, 70), trim, 4, grain(-56, -62, 112, 56, trim, 4)) +
      form(oval(44, -104, 5, 11), deep(trim, 0.5), 2) +
      curtain(-57, 56) +
      curtain(1, 56) +
      text(-29, -230, '热', { size: 30, colour: '#FFFDF2', weight: 900 }) +
      text(29, -230, '汤', { size: 30, colour: '#FFFDF2', weight: 900 }),
    mix(trim, '#F5DDB0', 0.6),
  );
};

/** A cabin door with a porthole and a wheel to shut it, should the tide rise to the third floor. */
export const cabinDoor = ({ wood, cloth, metal, pop2, linen }: Theme) => {
  const bolts = [-250, -180, -110, -40].flatMap((y) => [-43, 43].map((x) => knob(x, y, 3.6, metal)));
  const spokes = [0, 60, 120].map((turn) => at(0, -98, line('M-21 0H21', deep(metal, 0.3), 5), 1, turn));
  return doorway(
    wood,
    fill(rect(-60, -HIGH, 120, HIGH), lin([pale(cloth, 0.18), cloth, deep(cloth, 0.3)], [0, 0, 1, 1])) +
      line(box(-49, -HIGH + 22, 98, HIGH - 34, 24), pale(cloth, 0.45), 3, 0.7) +
      bolts.join('') +
      form(oval(0, -204, 34), metal, 5) +
      fill(oval(0, -204, 24), lin([pale(pop2, 0.6), pop2])) +
      fill('M-22 -200Q-10 -207 0 -200T22 -200Q18 -182 0 -180Q-18 -182 -22 -200Z', cloth, 0.55) +
      fill('M-12 -224L6 -226L-8 -186L-18 -194Z', '#FFFFFF', 0.5) +
      spokes.join('') +
      line(oval(0, -98, 18), deep(metal, 0.3), 6.5) +
      line(oval(0, -98.6, 18), pale(metal, 0.3), 3) +
      knob(0, -98, 6, metal),
    linen,
    [34, 24],
  );
};

/** A café's glass door. Seen from inside, the sign says that he is off duty. */
export const cafeDoor = ({ wood, pop, metal, linen, cloth, glow: light }: Theme) => {
  const glass = box(-37, -HIGH + 26, 74, 150, [37, 37, 4, 4]);
  return doorway(
    wood,
    fill(rect(-60, -HIGH, 120, HIGH), lin([pale(pop, 0.16), pop, deep(pop, 0.24)], [0, 0, 1, 1])) +
      form(glass, '#FCE3BE', 4, glow(8, -190, 50, light, 0.9) + fill('M-30 -290H-4L-36 -90H-62Z', '#FFFFFF', 0.4)) +
      line(glass, metal, 4) +
      form(box(-36, -88, 72, 66, 6), pop, 4) +
      pair((side) => line(`M0 -206L${side * 22} -178`, metal, 2)) +
      form(box(-31, -180, 62, 32, 6), linen, 3, line(box(-28, -177, 56, 26, 4), cloth, 1.6)) +
      text(0, -164, '下班啦', { size: 17, colour: deep(cloth, 0.3), weight: 900 }) +
      fill(heart(0, -56, 12), metal) +
      line('M45 -122V-94', metal, 5) +
      knob(45, -122, 4.5, metal) +
      knob(45, -94, 4.5, metal),
    cloth,
    [60, 50],
  );
};
