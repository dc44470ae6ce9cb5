import {
  arch,
  at,
  bloom,
  bow,
  box,
  cane,
  clip,
  crack,
  deep,
  fill,
  heart,
  knob,
  leaf,
  lin,
  line,
  onWall,
  pale,
  type Theme,
  web,
} from '../kit';
import { form, pick, type Style } from './form';

/** A door with its frame, around its middle; its foot is 190 below. */
export function door(style: Style, theme: Theme): string {
  const { wood, wood2, trim, cloth, cloth2, pop, pop2, metal } = theme;
  const round = style === 2 || style === 3;
  const shape = (grow: number) => {
    const [w, h] = [156 + grow * 2, 358 + grow];
    return round
      ? arch(-w / 2, 190 - h, w, h, style === 3 ? 54 + grow / 2 : w / 2)
      : box(-w / 2, 190 - h, w, h, [8, 8, 0, 0]);
  };
  const colour = pick(style, wood, cloth, cloth2, wood);
  const panel = (x: number, y: number, w: number, h: number, r = 8) => {
    const d = box(x, y, w, h, r);
    return form(d, pale(colour, 0.12), 4) + line(d, deep(colour, 0.8), 3, 0.35);
  };
  const leafSide = pick(
    style,
    () =>
      panel(-56, -130, 50, 120) +
      panel(6, -130, 50, 120) +
      panel(-56, 14, 50, 140) +
      panel(6, 14, 50, 140) +
      crack(10, -60, 1.2) +
      at(0, 20, form(box(-92, -14, 184, 30, 4), wood2, 5), 1, -14),
    () => panel(-54, 30, 108, 124) + glass(box(-54, -134, 108, 130, 8), trim) + line('M0 -134V-4M-54 -69H54', trim, 7),
    () =>
      panel(-50, 40, 100, 112, 20) +
      glass(arch(-50, -116, 100, 130), trim) +
      line('M0 -116V14', trim, 6) +
      wreath(0, -40, theme),
    () => {
      const d = box(-52, 20, 104, 134, 8);
      return (
        form(d, '#F8DCAE', 5, cane(d, wood)) +
        glass(arch(-52, -130, 104, 130, 40), wood2) +
        line('M-52 -50H52M0 -130V0', wood2, 7)
      );
    },
  )();
  return (
    onWall(shape(18), 9, 6) +
    form(shape(18), style === 3 ? wood2 : trim, 7) +
    fill(shape(2), deep(colour, 1), 0.6) +
    clip(shape(0), form(shape(0), colour, 9) + leafSide) +
    knob(58, 18, 8, style === 1 ? pop : metal) +
    (style === 2 ? fill(heart(0, 100, 16), pop2, 0.8) : '') +
    (style === 0 ? web(-78, -166, 90) : '')
  );
}

const glass = (d: string, frame: string) =>
  fill(d, lin(['#BDEBF7', '#EAFBF6'], [0, 0, 1, 1])) +
  clip(d, fill('M-80 20L30 -170H70L-40 20Z', '#FFFFFF', 0.5)) +
  line(d, deep(frame, 0.7), 8) +
  line(d, frame, 5);

const wreath = (x: number, y: number, { leaf: green, pop, pop2 }: Theme) =>
  at(
    x,
    y,
    Array.from({ length: 12 }, (_, i) =>
      at(
        0,
        0,
        leaf(0, -26, 22, i % 2 ? 70 : 110, green) + (i % 3 ? '' : bloom(0, -28, 11, i % 2 ? pop : pop2)),
        1,
        i * 30,
      ),
    ).join('') + bow(0, 30, 0.6, pop2),
  );
