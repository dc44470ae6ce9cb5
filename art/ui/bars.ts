/** Progress bars, switches and marks. Drawn around 0,0. */
import { at, box, clip, fill, inner, lin, line, oval, pair, shadow, TONES, type ToneName, WHITE } from '../kit';

export function track(w: number, h: number): string {
  const d = box(-w / 2, -h / 2, w, h, h / 2);
  return fill(d, lin(['#DCC3DA', '#F0DDE6'])) + clip(d, inner(d, 0, 3, 2.5, '#8F5D98', 0.4)) + line(d, WHITE, 3);
}

/** The coloured content of a track; plain, so that it stretches. */
export function trackFill(w: number, h: number, tone: ToneName): string {
  const t = TONES[tone];
  const d = box(-w / 2, -h / 2, w, h, h / 2);
  return (
    fill(d, lin([t.light, t.base])) +
    clip(d, inner(d, 0, -2, 2, t.deep, 0.45)) +
    fill(box(-w / 2 + 9, -h / 2 + h * 0.16, w - 18, h * 0.24, h * 0.12), WHITE, 0.65)
  );
}

/** A switch without its knob. */
export function switchTrack(tone: ToneName): string {
  const t = TONES[tone];
  const d = box(-58, -30, 116, 60, 30);
  return fill(d, lin([t.deep, t.base])) + clip(d, inner(d, 0, 4, 3, t.ink, 0.5)) + line(d, WHITE, 4);
}
export const switchKnob = () =>
  shadow(oval(0, 0, 25), 4, 2.5, 0.35) +
  fill(oval(0, 0, 25), lin([WHITE, '#FFE6D8'])) +
  line(oval(0, 0, 23.5), WHITE, 3);

const alarm = (d: string) => line(d, WHITE, 6) + fill(d, lin(['#FF7263', '#EF3350']));
export const redDot = () => alarm(oval(0, 0, 12)) + fill(oval(-4, -5.5, 4, 2.6), WHITE, 0.65);
/** The red ground of a number. */
export const redPill = (w: number, h = 34) =>
  alarm(box(-w / 2, -h / 2, w, h, h / 2)) + fill(box(-w / 2 + 9, -h / 2 + 4, w - 18, 6, 3), WHITE, 0.45);

/** A seal with a wavy edge for "x2" or "new". */
export function seal(tone: ToneName, r = 38): string {
  const t = TONES[tone];
  const wave = Array.from({ length: 72 }, (_, i) => {
    const [angle, reach] = [(i / 72) * 2 * Math.PI, r * (1 + 0.055 * Math.cos((i / 6) * 2 * Math.PI))];
    return `${(reach * Math.cos(angle)).toFixed(1)} ${(reach * Math.sin(angle)).toFixed(1)}`;
  });
  const d = `M${wave.join('L')}Z`;
  return (
    shadow(d, 4, 3, 0.3) +
    line(d, WHITE, 6) +
    fill(d, lin([t.light, t.base, t.deep], [0.15, 0, 0.8, 1])) +
    line(oval(0, 0, r * 0.8), WHITE, 2.5, 0.7, `stroke-dasharray="7 6"`)
  );
}

/** The merge level's disc; the number goes in the middle, `levelRing` around it. */
export function levelDisc(): string {
  const [disc, face, t] = [oval(0, 0, 46), oval(0, 0, 33), TONES.mint];
  return (
    shadow(disc, 5, 4, 0.3) +
    fill(disc, WHITE) +
    fill(oval(0, 0, 42), lin(['#DCC3DA', '#F0DDE6'])) +
    fill(face, lin([t.light, t.base, t.deep])) +
    line(face, WHITE, 3) +
    fill(oval(-3, -19, 18, 7), WHITE, 0.4)
  );
}
export const levelRing = () => line(oval(0, 0, 38.5), lin(['#FFD95A', '#FFA62B']), 7);

/** Brackets that frame a chosen cell or a camera's view. */
export const corners = (w: number, h: number, colour: string, width = 7) =>
  pair((x) =>
    [-1, 1]
      .map((y) => {
        const [px, py] = [(x * w) / 2, (y * h) / 2];
        return line(
          `M${px - x * 30} ${py}H${px - x * 10}Q${px} ${py} ${px} ${py - y * 10}V${py - y * 30}`,
          colour,
          width,
        );
      })
      .join(''),
  );

/** A thin arrow that bobs beside a thing to press; its tip is at 0,0 and points down. */
export function pointer(tone: ToneName): string {
  const t = TONES[tone];
  const d =
    'M-30 -34Q-38 -34 -33 -27L-5 -3Q0 1 5 -3L33 -27Q38 -34 30 -34L15 -34V-62Q15 -70 7 -70H-7Q-15 -70 -15 -62V-34Z';
  return at(
    0,
    0,
    shadow(d, 5, 4, 0.3) + line(d, WHITE, 9) + fill(d, lin([t.light, t.base])) + line('M-7 -60V-30', WHITE, 4, 0.7),
  );
}
