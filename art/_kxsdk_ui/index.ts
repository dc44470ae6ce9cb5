/** What the publisher's SDK draws its own dialogs and adverts with. The game loads it only together with the SDK. */
import { at, box, clip, fill, inner, lin, line, type Picture, type PictureBundle, TONES, WHITE } from '../kit';

/** The corners of sliced pictures are a third of them, as the SDK expects. */
const sliced = (name: string, size: number, draw: () => string): Picture => ({
  name,
  view: [-size / 2, -size / 2, size, size],
  draw,
  density: 2,
  slice: [size / 3, size / 3, size / 3, size / 3],
});

const plain = (name: string, width: number, height: number, draw: () => string, density = 4): Picture => ({
  name,
  view: [-width / 2, -height / 2, width, height],
  draw,
  density,
});

function dialog() {
  const paper = box(-60, -60, 120, 114, 28);
  return (
    fill(box(-60, -60, 120, 120, 28), '#EFCDBE') +
    fill(paper, lin([WHITE, '#FFF8F1'])) +
    line(box(-58.5, -58.5, 117, 111, 26), WHITE, 3)
  );
}

function button() {
  const { light, base, deep } = TONES.coral;
  return (
    fill(box(-40.5, -40.5, 81, 81, 20), deep) +
    // One colour in the middle, which a low button hardly shows.
    fill(box(-40.5, -40.5, 81, 76, 20), lin([light, [base, 1, 0.35], base])) +
    line(box(-38.5, -38.5, 77, 72, 18), WHITE, 2, 0.45)
  );
}

/** A cross that is found on any picture. */
const cross = () =>
  fill(box(-15, -15, 30, 30, 15), '#3B2A42', 0.72) +
  line(box(-14, -14, 28, 28, 14), WHITE, 1.6, 0.85) +
  line('M-5 -5L5 5M5 -5L-5 5', WHITE, 2.8);

const tag = () => {
  const plate = box(-22, -12, 44, 24, 5);
  return fill(plate, '#3B2A42', 0.72) + clip(plate, inner(plate, 0, 1, 1, WHITE, 0.25)) + at(0, 0, words());
};

/** "广告", in strokes: the letters of a font are too thin at this size. */
const words = () =>
  line('M-11.500 -8V-5.800M-17 -5.500H-6M-17 -5.500V0Q-17 5 -19 7.500', WHITE, 1.7) +
  line(
    'M5.500 -8L3.500 -4M4.800 -5.400H15.500M10 -8V-1.200M2.500 -1.200H17.500M5.500 2H14.500V7.500H5.500Z',
    WHITE,
    1.7,
  );

export const bundle: PictureBundle = {
  name: '_kxsdk_ui',
  pictures: [
    plain('white_dot', 8, 8, () => fill(box(-8, -8, 16, 16, 0), WHITE), 1),
    sliced('bg_01', 120, dialog),
    sliced('btn_01', 81, button),
    plain('native_adv_close', 34, 34, cross),
    plain('native_adv_tag', 44, 24, tag),
  ],
};
