/** Things that lie under texts: panels, cards, bubbles, ribbons. Drawn around 0,0 unless told otherwise. */
import {
  at,
  box,
  clip,
  fill,
  inner,
  lin,
  line,
  oval,
  pair,
  rad,
  shadow,
  soft,
  TONES,
  type ToneName,
  WHITE,
} from '../kit';

/** A window: coloured frame, white seam, cream field. */
export function panel(w: number, h: number, tone: ToneName): string {
  const t = TONES[tone];
  const [x, y, r] = [-w / 2, -h / 2, 52];
  const field = box(x + 18, y + 18, w - 36, h - 38, r - 16);
  return (
    shadow(box(x + 4, y + 4, w - 8, h - 4, r), 6, 5.5, 0.34) +
    fill(box(x, y, w, h, r), t.deep) +
    fill(box(x, y, w, h - 9, r), lin([t.light, t.base])) +
    line(
      box(x + 3, y + 3, w - 6, h - 15, r - 3),
      lin([
        [WHITE, 0.85],
        [WHITE, 0.2, 0.3],
        [WHITE, 0.1],
      ]),
      4,
    ) +
    line(field, WHITE, 8) +
    fill(field, '#FFF4EA') +
    clip(field, inner(field, 0, 3, 4, '#E9A69C', 0.45))
  );
}

interface CardLook {
  top?: string;
  foot?: string;
  lip?: string;
  r?: number;
}

/** A white card with a warm lower edge. */
export function card(
  w: number,
  h: number,
  { top = WHITE, foot = '#FFF8F1', lip = '#EFCDBE', r = 30 }: CardLook = {},
): string {
  const [x, y] = [-w / 2, -h / 2];
  return (
    shadow(box(x + 3, y + 2, w - 6, h - 2, r), 5, 5, 0.18) +
    fill(box(x, y, w, h, r), lip) +
    fill(box(x, y, w, h - 6, r), lin([top, foot])) +
    line(box(x + 2, y + 2, w - 4, h - 10, r - 2), WHITE, 3.5)
  );
}

/** The soft coloured ground under a picture, with a floor for the thing to stand on. */
export function tile(size: number, tone: ToneName): string {
  const t = TONES[tone];
  const d = box(-size / 2, -size / 2, size, size, size * 0.24);
  return (
    fill(d, rad([t.hi, t.light], 0.4, 0.3, 0.85)) +
    clip(
      d,
      fill(oval(0, size * 0.56, size * 0.75, size * 0.36), WHITE, 0.35) + inner(d, -1, -3, size * 0.03, t.deep, 0.5),
    )
  );
}

/** A sunken field: for texts to type, tabs, slots. */
export function well(w: number, h: number, r: number, ground: string, edge: string, shade = '#D58F94'): string {
  const d = box(-w / 2, -h / 2, w, h, r);
  return fill(d, ground) + clip(d, inner(d, 0, 4, 4, shade, 0.45)) + line(d, edge, 3.5);
}

/** The tip that turns a card or panel into a speech bubble. It points down; its upper edge lies on the box's lower one. */
export function bubbleTip(rim: string, ground: string): string {
  const d = 'M-26 -8H26L5 24Q0 31 -5 24Z';
  return shadow(d, 4, 4, 0.25) + fill(d, rim) + fill('M-17 -12H17L4 13Q0 19 -4 13Z', ground);
}

/** How far a ribbon's tail reaches beyond its band. */
const TAIL = 62;

const ribbonTail = (side: -1 | 1, x: number, tone: ToneName) => {
  const t = TONES[tone];
  const [inside, outside] = [side * (x - 38), side * (x + TAIL)];
  const d = `M${inside} -26L${outside} -22L${outside - side * 24} 20L${outside} 63L${inside} 62Z`;
  return (
    fill(d, lin([t.base, t.deep])) +
    clip(d, soft(box(side > 0 ? x - 60 : -x - 14, -40, 74, 120, 8), t.ink, 0.5, 6)) +
    fill(`M${side * x} 44L${inside} 62V40Z`, t.ink)
  );
};

/** A title ribbon with swallow tails, straight so that it stretches. Only the ends are stitched. */
export function ribbon(w: number, tone: ToneName): string {
  const t = TONES[tone];
  const x = w / 2 - TAIL;
  const band = box(-x, -46, x * 2, 91, 7);
  const stitch = (side: -1 | 1, y: number) =>
    [0, 1, 2, 3].map((i) => line(`M${side * (x - 16 - i * 17)} ${y}h${side * -8}`, WHITE, 3, 0.75 - i * 0.17)).join('');
  const drawing =
    soft(box(-x, -38, x * 2, 94, 8), t.ink, 0.3, 5) +
    pair((side) => ribbonTail(side, x, tone)) +
    fill(band, lin([t.light, t.base, [t.base, 1, 0.8], t.deep])) +
    line(`M${4 - x} -43H${x - 4}`, t.hi, 4, 0.9) +
    pair((side) => stitch(side, -33) + stitch(side, 33));
  return at(0, -10, drawing);
}

/** The short ribbon with a heart clasp that names the speaker in a dialogue. */
export const nameTag = (w: number, h: number, tone: ToneName) =>
  card(w, h, { top: TONES[tone].light, foot: TONES[tone].base, lip: TONES[tone].deep, r: h / 2 });

/** The dark pill for short messages. */
export function toast(w: number, h: number): string {
  const [x, y] = [-w / 2, -h / 2];
  return (
    shadow(box(x, y, w, h, h / 2), 5, 5, 0.3) +
    fill(box(x, y, w, h, h / 2), lin(['#6F4A75', '#52345A'])) +
    line(
      box(x + 2, y + 2, w - 4, h - 4, h / 2),
      lin([
        [WHITE, 0.35],
        [WHITE, 0],
      ]),
      3,
    )
  );
}

/** The pill behind a currency's number. */
export function pill(w: number, h: number): string {
  const d = box(-w / 2, -h / 2, w, h, h / 2);
  return (
    shadow(d, 5, 4, 0.28) +
    at(0, 4, fill(d, '#E7B9AE')) +
    fill(d, lin(['#FFF4EA', WHITE])) +
    clip(d, inner(d, 0, 2.5, 2, '#D79C98', 0.5)) +
    line(box(-w / 2 + 1.5, -h / 2 + 1.5, w - 3, h - 3, h / 2), WHITE, 3)
  );
}
