import type { Studio } from './studio';

/** One way in which a body rings: times the played pitch, how loud, and the seconds until it is gone. */
export type Partial = [ratio: number, level: number, seconds: number];

/**
 * A struck or plucked instrument: a mallet bar, a bell and a string differ only in how their partials are spaced and
 * how fast each dies away.
 */
export interface Body {
  partials: Partial[];
  /** Seconds until the strike is at full level: longer is softer. */
  attack: number;
  /** Level of the short knock with which mallet or finger meets the body. */
  knock?: number;
  /** How much shorter high notes ring: 0 not at all, 1 half as long an octave up. */
  tracking?: number;
  /** Seconds of fading once the note's length is over; without it the note rings on. */
  damper?: number;
  /** Detune in cents of a second string, which gives a slow, living beat. */
  twin?: number;
}

/** Ringing times are given for this pitch. */
const referenceHz = 440;

/** Adds a sine that dies away, by the two-term recurrence of a damped resonator. */
function ring(out: Float32Array, rate: number, hz: number, level: number, seconds: number): void {
  if (hz > rate * 0.45) return;
  const angle = (2 * Math.PI * hz) / rate;
  const loss = 10 ** (-3 / (seconds * rate));
  const feedback = 2 * loss * Math.cos(angle);
  const decay = loss * loss;
  const end = Math.min(out.length, Math.ceil(seconds * rate));
  let before = 0;
  let now = level * loss * Math.sin(angle);
  for (let i = 1; i < end; i++) {
    out[i] += now;
    const next = feedback * now - decay * before;
    before = now;
    now = next;
  }
}

/** Seconds that a mallet stays on what it strikes. */
const contact = 0.012;

/** Adds the knock: a breath of noise, dulled as by felt or skin. */
function knock(out: Float32Array, { rate, random }: Studio, level: number): void {
  const length = Math.min(out.length, Math.ceil(contact * rate));
  let dulled = 0;
  for (let i = 0; i < length; i++) {
    dulled += (random() * 2 - 1 - dulled) * 0.4;
    out[i] += level * dulled * Math.sin((Math.PI * i) / length) ** 2;
  }
}

/** Plays one note; `held` is the time in seconds before a damper falls. */
export function strike(studio: Studio, body: Body, hz: number, held: number): Float32Array {
  const { rate } = studio;
  const shorter = (referenceHz / hz) ** (body.tracking ?? 0.5);
  const longest = Math.max(...body.partials.map((partial) => partial[2])) * shorter;
  const seconds = body.damper ? Math.min(longest, held + body.damper) : longest;
  const out = new Float32Array(Math.ceil(seconds * rate));

  for (const [ratio, level, ringing] of body.partials) {
    if (body.twin) {
      const spread = 2 ** (body.twin / 2400);
      ring(out, rate, hz * ratio * spread, level * 0.55, ringing * shorter);
      ring(out, rate, (hz * ratio) / spread, level * 0.45, ringing * shorter);
    } else {
      ring(out, rate, hz * ratio, level, ringing * shorter);
    }
  }

  const attack = Math.min(out.length, Math.ceil(body.attack * rate));
  for (let i = 0; i < attack; i++) out[i] *= 0.5 - 0.5 * Math.cos((Math.PI * i) / attack);
  if (body.knock) knock(out, studio, body.knock);
  fadeOut(out, Math.ceil((body.damper ?? 0.01) * rate));
  return out;
}

/** Fades the last samples to nothing. */
export function fadeOut(samples: Float32Array, length: number): void {
  const fade = Math.min(length, samples.length);
  const start = samples.length - fade;
  for (let i = 0; i < fade; i++) {
    const left = 1 - (i + 1) / fade;
    samples[start + i] *= left * left;
  }
}
