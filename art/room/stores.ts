import {
  arch,
  at,
  bloom,
  bow,
  box,
  cane,
  clip,
  deep,
  dust,
  fill,
  grain,
  heart,
  knob,
  leaf,
  lin,
  line,
  onWall,
  pair,
  poly,
  scallop,
  stand,
  type Theme,
  web,
} from '../kit';
import { form, type Style } from './form';

const book = (x: number, foot: number, h: number, w: number, colour: string, turn = 0) =>
  at(x, foot, form(box(0, -h, w, h, 3), colour, 3, fill(`M0 ${-h + 9}h${w}v5h${-w}Z`, '#FFFFFF', 0.6)), 1, turn);

/** A cupboard that hangs on the wall, about 230 wide and 190 high with what stands on it, around its middle. */
export function wallCabinet(style: Style, theme: Theme): string {
  const { wood, wood2, cloth, cloth2, metal, pop, pop2, leaf: green } = theme;
  if (style === 0) {
    const board =
      onWall(box(-124, 0, 248, 20, 6), 8, 18, 0.35) +
      form(box(-125, 0, 250, 19, 6), wood, 5, grain(-120, 0, 240, 18, wood, 2));
    return (
      at(0, 0, board + book(40, -3, 56, 17, pop2, 22) + book(-10, -3, 50, 18, cloth) + dust(-60, -6, 110, 20), 1, 9) +
      web(-118, 4, 60) +
      line('M108 26v40', '#6F5D55', 4)
    );
  }
  if (style === 1) {
    // a little house: open shelves under a roof
    const house = poly(
      [
        [-104, 86],
        [-104, -26],
        [0, -92],
        [104, -26],
        [104, 86],
      ],
      12,
    );
    const room = poly(
      [
        [-90, 74],
        [-90, -18],
        [0, -75],
        [90, -18],
        [90, 74],
      ],
      6,
    );
    return (
      onWall(house, 9, 12, 0.32) +
      form(house, wood, 7) +
      form(room, cloth2, 5, fill(room, deep(wood, 0.6), 0.18)) +
      form(box(-92, 12, 184, 12, 2), wood, 4) +
      form(box(2, 22, 86, 52, 6), cloth, 5) +
      knob(16, 48, 6, pop) +
      book(-84, 12, 40, 14, pop2) +
      book(-68, 12, 46, 16, pop) +
      book(-50, 12, 38, 13, cloth) +
      stand('alarm-clock', 0, 12, 42) +
      stand('cactus', 52, 12, 44) +
      stand('teddy-bear', -44, 74, 50)
    );
  }
  if (style === 2) {
    const body = box(-106, -46, 212, 120, 12);
    const crown = `M-112 -38Q-60 -44 -40 -66Q0 -92 40 -66Q60 -44 112 -38Z`;
    const door = (m: number) => {
      const d = arch(m * 50 - 42, -30, 84, 92, 34);
      return (
        form(d, cloth2, 4) +
        fill(d, lin(['#E9FAFF', '#FFE3EE'], [0, 0, 1, 1]), 0.85) +
        clip(
          d,
          stand(m < 0 ? 'teapot' : 'cupcake', m * 50, 18, 38) +
            line(`M${m * 50 - 50} 20h100`, '#FFFFFF', 6) +
            stand(m < 0 ? 'teacup-without-handle' : 'hot-beverage', m * 50, 60, 34) +
            fill(`M${m * 50 - 50} 40l60 -80h16l-60 80Z`, '#FFFFFF', 0.55),
        ) +
        line(d, metal, 3.5) +
        knob(m * 14, 20, 5, metal)
      );
    };
    const lace = `M106 72${scallop(212, 8, 10)}Z`;
    return (
      onWall(body, 9, 12, 0.32) +
      form(crown, '#FFF9F6', 6) +
      fill(heart(0, -58, 11), pop2) +
      form(lace, pop2, 3) +
      form(body, '#FFF9F6', 7) +
      pair(door) +
      bow(0, 70, 0.6, pop) +
      leaf(54, -44, 22, 60, green) +
      bloom(70, -50, 12, pop2)
    );
  }
  const body = arch(-104, -76, 208, 158, 96);
  const left = 'M-88 68V16C-88 -30 -50 -60 -5 -62V68Z';
  const vines = [-96, 96].map((x) =>
    [0, 1, 2, 3].map((i) => leaf(x - Math.sign(x) * 2, 74 + i * 11, 24, i % 2 ? 150 : 210, green)).join(''),
  );
  return (
    onWall(body, 9, 12, 0.32) +
    form(body, wood, 8) +
    form(left, '#F8DCAE', 5, cane(left, wood)) +
    knob(-18, 10, 7, pop) +
    fill('M5 68V-62C50 -60 88 -30 88 16V68Z', deep(wood, 0.9)) +
    form(box(4, 6, 86, 11, 2), wood2, 3) +
    stand('potted-plant', 34, 6, 48) +
    book(14, 68, 40, 14, pop2) +
    book(29, 68, 44, 15, pop) +
    stand('amphora', 66, 68, 42) +
    vines.join('')
  );
}
