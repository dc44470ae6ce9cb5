/** Buttons without their words. All are drawn around 0,0. */
import {
  at,
  box,
  clip,
  fill,
  glow,
  INK,
  inner,
  lin,
  line,
  oval,
  rad,
  shadow,
  TONES,
  type ToneName,
  WHITE,
} from '../kit';
import { glyph } from './glyphs';

type ButtonState = 'normal' | 'pressed';

/** The face of a wide button with its dark lip below. */
export function buttonFace(w: number, h: number, tone: ToneName, state: ButtonState = 'normal'): string {
  const t = TONES[tone];
  const [x, y, r, lip] = [-w / 2, -h / 2, h * 0.42, Math.round(h * 0.1)];
  const pressed = state === 'pressed';
  const top = y + (pressed ? lip - 3 : 0);
  const face = box(x, top, w, h - lip, r);
  const base = fill(box(x, top, w, y + h - top, r), lin([t.deep, t.deep, t.ink]));
  const rim = line(
    box(x + 2.5, top + 2.5, w - 5, h - lip - 5, r - 2.5),
    lin([
      [t.hi, 0.95],
      [t.hi, 0.25, 0.45],
      [t.hi, 0],
    ]),
    4,
  );
  if (pressed) return base + fill(face, t.base) + rim + clip(face, inner(face, 0, 6, 4, t.ink, 0.5));
  return (
    shadow(box(x + 4, y + 2, w - 8, h - 2, r), 6, 5, 0.26, t.ink) +
    base +
    fill(face, lin([t.light, t.base])) +
    rim +
    gloss(x, y, w, h, r)
  );
}

/** The soft light on a button's upper half, and one crisp arc and dot at its left end. */
function gloss(x: number, y: number, w: number, h: number, r: number): string {
  const arc = `M${x + r * 0.42} ${y + h * 0.36}Q${x + r * 0.5} ${y + h * 0.18} ${x + r * 0.95} ${y + h * 0.135}`;
  return (
    fill(
      box(x + 12, y + 8, w - 24, h * 0.36, h * 0.18),
      lin([
        [WHITE, 0.34],
        [WHITE, 0],
      ]),
    ) +
    line(arc, WHITE, h * 0.05, 0.9) +
    fill(oval(x + r * 1.2, y + h * 0.126, h * 0.025), WHITE, 0.9)
  );
}

/** A small round control with a white sign: close, plus, back. */
export function roundControl(sign: keyof typeof glyph, tone: ToneName, d = 72): string {
  const t = TONES[tone];
  const disc = oval(0, 0, d / 2);
  return (
    shadow(disc, d * 0.08, 3.5, 0.3, t.ink) +
    at(0, d * 0.06, fill(disc, t.deep)) +
    fill(disc, lin([t.light, t.base])) +
    line(
      oval(0, 0, d / 2 - 2.5),
      lin([
        [WHITE, 0.9],
        [WHITE, 0, 0.6],
        [WHITE, 0],
      ]),
      3,
    ) +
    at(0, 0, glyph[sign](tone === 'cream' ? INK : WHITE), d / 62)
  );
}

/** The cream disc of the buttons at a scene's sides. The game puts a sign on it and writes the label. */
export function sideDisc(): string {
  const t = TONES.cream;
  const disc = oval(0, 0, 46);
  return (
    shadow(disc, 6, 5, 0.3) +
    at(0, 5, fill(disc, t.deep)) +
    fill(disc, lin([WHITE, t.base])) +
    fill(
      oval(0, 0, 39),
      rad(
        [
          ['#FFE3D6', 0],
          ['#FFD2C4', 0.8],
        ],
        0.4,
        0.35,
        0.7,
      ),
    ) +
    line(oval(0, 0, 44), WHITE, 4)
  );
}

/** The two large discs at the foot of a scene. */
export function mainButton(icon: string, tone: ToneName, scale = 1.2): string {
  const t = TONES[tone];
  const disc = oval(0, 0, 78);
  return (
    shadow(disc, 9, 6, 0.38, t.ink) +
    at(0, 9, fill(disc, t.ink)) +
    fill(disc, lin([t.light, t.base, t.deep])) +
    line(
      oval(0, 0, 74),
      lin([
        [WHITE, 0.9],
        [WHITE, 0.1],
      ]),
      5,
    ) +
    glow(-6, -14, 62, WHITE, 0.85) +
    at(0, -22, icon, scale)
  );
}
