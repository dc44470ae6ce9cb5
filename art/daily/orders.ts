/** The day's orders: slips of paper on a clipboard. What is asked for stands on the left, what it pays on the right. */
import { at, box, clay, clip, curve, fill, inner, lin, line, type Point, shadow, soft, TONES, WHITE } from '../kit';
import { tape } from '../ui/rewards';

export const SLIP = { width: 308, height: 218 };
/** How far from a slip's middle its two things stand. */
const THING = { x: 76, y: -34, size: 116 };

const LOOKS = {
  open: { paper: ['#FFFFFF', '#FFF6EA'], lip: '#E6C9B4', tone: 'lavender', slot: ['#F1EAFF', '#E2D5FA'] },
  ready: { paper: ['#F4FFFB', '#CFF7EA'], lip: '#4FBFAC', tone: 'mint', slot: ['#FFFFFF', '#DDF8EF'] },
  done: { paper: ['#F6EDF3', '#EADDE8'], lip: '#CBB4CB', tone: 'cream', slot: ['#F3E8F1', '#E6D8E6'] },
} as const;

export type SlipLook = keyof typeof LOOKS;

/** Torn off at its foot, and held by a strip of tape. */
export function slip(look: SlipLook): string {
  const { paper, lip, tone, slot } = LOOKS[look];
  const [w, h] = [SLIP.width / 2, SLIP.height / 2];
  const teeth = 14;
  const foot = Array.from({ length: teeth * 2 + 1 }, (_, i): Point => [w - (i * w) / teeth, h - (i % 2 ? 0 : 9), true]);
  const outline = (drop: number) =>
    curve([
      [-w, -h + 16],
      [-w + 16, -h],
      [w - 16, -h],
      [w, -h + 16],
      ...foot.map(([x, y]): Point => [x, y + drop, true]),
    ]);
  const well = (x: number, ground: readonly string[]) => {
    const d = box(x - THING.size / 2, THING.y - THING.size / 2, THING.size, THING.size, 26);
    return line(d, WHITE, 6) + fill(d, lin([...ground])) + clip(d, inner(d, 0, 3, 4, TONES[tone].deep, 0.35));
  };
  const gift = look === 'done' ? slot : ['#FFF3CF', '#FFE0A0'];
  return (
    (look === 'ready' ? soft(box(-w - 5, -h - 4, 2 * w + 10, 2 * h + 8, 24), '#FFE27A', 0.95, 7) : '') +
    shadow(outline(0), 5, 5, 0.25) +
    fill(outline(0), lip) +
    fill(outline(-5), lin([...paper])) +
    well(-THING.x, slot) +
    well(THING.x, gift) +
    at(0, THING.y, clay('M-11 -6H0V-14L15 0L0 14V6H-11Z', TONES[tone], { depth: 3 })) +
    at(0, -h + 2, tape(look === 'ready' ? 'mint' : 'coral'), 0.62, -3)
  );
}
