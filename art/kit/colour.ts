/** Six steps of one colour. A shadow is darker and richer than its colour and leans to plum, never to grey. */
export interface Tone {
  /** Rim light. */
  hi: string;
  /** The lit side, upper left. */
  light: string;
  base: string;
  /** The shaded side, lower right. */
  dark: string;
  /** Creases and the shaded edge. */
  deep: string;
  /** Outlines and the rim of texts. */
  ink: string;
}

export type Colour = string | Tone;

type Triple = [number, number, number];

export function rgb(colour: string): Triple {
  const digits = colour.length === 4 ? [...colour.slice(1)].map((digit) => digit + digit).join('') : colour.slice(1);
  return [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16)) as Triple;
}

export const hex = (channels: number[]) =>
  '#' +
  channels
    .map((value) =>
      Math.round(Math.max(0, Math.min(255, value)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('');

/** From a (0) to b (1). */
export function mix(a: string, b: string, share: number): string {
  const end = rgb(b);
  return hex(rgb(a).map((value, i) => value + (end[i] - value) * share));
}

const VIVID_SHADE = rgb('#BE7F98');
const CREAM_SHADE = rgb('#DDB0A6');

/** A shadow of the colour. Vivid colours lean to plum, whites to peach: otherwise white things look dirty. */
export function deep(colour: string, amount = 0.5): string {
  const channels = rgb(colour);
  const vivid = Math.min(1, (Math.max(...channels) - Math.min(...channels)) / 90);
  const shade = channels.map((v, i) => (v * (CREAM_SHADE[i] + (VIVID_SHADE[i] - CREAM_SHADE[i]) * vivid)) / 255);
  return mix(colour, hex(shade), amount);
}

/** Towards warm white. */
export const pale = (colour: string, amount = 0.5) => mix(colour, '#FFFBF0', amount);

function toHsl(colour: string): Triple {
  const [r, g, b] = rgb(colour).map((value) => value / 255);
  const most = Math.max(r, g, b);
  const range = most - Math.min(r, g, b);
  const lightness = most - range / 2;
  if (range === 0) return [0, 0, lightness];
  const sixth = most === r ? (g - b) / range : most === g ? (b - r) / range + 2 : (r - g) / range + 4;
  return [(sixth * 60 + 360) % 360, range / (1 - Math.abs(2 * lightness - 1)), lightness];
}

function fromHsl(hue: number, saturation: number, lightness: number): string {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (n: number) => {
    const k = (n + hue / 30) % 12;
    return 255 * (lightness - reach * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return hex([channel(0), channel(8), channel(4)]);
}

/** Lighter and more vivid in its own hue: the shine of hair and silk. */
export function lift(colour: string, lighter = 0.2, richer = 1.15): string {
  const [hue, saturation, lightness] = toHsl(colour);
  return fromHsl(hue, Math.min(1, saturation * richer), Math.min(0.92, lightness + lighter));
}

/** All steps of a colour; a tone is returned as it is. */
export function ramp(colour: Colour): Tone {
  if (typeof colour !== 'string') return colour;
  const [hue, saturation, lightness] = toHsl(colour);
  const white = lightness > 0.85;
  const down = (amount: number) =>
    mix(
      fromHsl(hue, Math.min(1, saturation * (white ? 0.7 : 1.08)), lightness * (1 - amount)),
      white ? '#C58BA6' : '#7A2F66',
      white ? amount * 1.5 : amount * 0.45,
    );
  const lit = fromHsl(hue, Math.min(1, saturation * 1.1), Math.min(0.97, lightness + (1 - lightness) * 0.32));
  const light = mix(lit, '#FFF3DC', 0.18);
  return {
    hi: pale(light, 0.45),
    light,
    base: colour,
    dark: down(0.13),
    deep: down(0.32),
    ink: down(0.45),
  };
}

/** Dyes every colour of some markup to one hue and keeps light and dark, so that a stock object joins a theme. */
export const dye = (markup: string, colour: string) =>
  markup.replace(/#[0-9A-Fa-f]{6}\b/g, (old) => {
    const [r, g, b] = rgb(old);
    const light = (r * 0.4 + g * 0.45 + b * 0.15) / 255;
    return light < 0.45 ? mix(deep(colour, 1), colour, light / 0.45) : mix(colour, '#FFFFFF', (light - 0.45) * 1.3);
  });
