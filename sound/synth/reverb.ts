/** Lengths in seconds of the echo paths; they share no common measure, so that no pitch stands out. */
const combs = [0.0297, 0.0314, 0.0338, 0.0353, 0.0371, 0.0389];
const diffusers = [0.0126, 0.01, 0.0077];

export interface Room {
  /** Seconds until the echo is gone. */
  seconds: number;
  /** 0 bright tiles, 1 heavy curtains. */
  softness: number;
}

/**
 * The echo of a room, without the dry sound. Two ears get different rooms by different `spread` (seconds added to
 * each path). A loop is run in with its own end: its last echoes sound over its beginning.
 */
export function reverb(dry: Float32Array, rate: number, room: Room, spread: number, loops: boolean): Float32Array {
  const wet = new Float32Array(dry.length);
  const runIn = loops ? Math.ceil(room.seconds * rate) : 0;
  for (const path of combs) addComb(dry, wet, runIn, (path + spread) * rate, room, rate);
  let cloud: Float32Array = wet;
  for (const path of diffusers) cloud = diffuse(cloud, runIn, Math.round((path + spread) * rate));
  return cloud;
}

function addComb(dry: Float32Array, wet: Float32Array, runIn: number, path: number, room: Room, rate: number): void {
  const line = new Float64Array(Math.round(path));
  const feedback = 10 ** ((-3 * line.length) / (room.seconds * rate));
  const soft = room.softness * 0.7;
  let at = 0;
  let dulled = 0;
  let source = wrap(-runIn, dry.length);
  for (let i = -runIn; i < dry.length; i++) {
    const echo = line[at];
    dulled = echo + (dulled - echo) * soft;
    line[at] = dry[source] + dulled * feedback;
    if (++at === line.length) at = 0;
    if (++source === dry.length) source = 0;
    if (i >= 0) wet[i] += echo / combs.length;
  }
}

/** Smears echoes into a soft cloud (an all-pass filter). */
function diffuse(sound: Float32Array, runIn: number, path: number): Float32Array {
  const out = new Float32Array(sound.length);
  const line = new Float64Array(path);
  let at = 0;
  let source = wrap(-runIn, sound.length);
  for (let i = -runIn; i < sound.length; i++) {
    const echo = line[at];
    const fed = sound[source] + echo * 0.5;
    line[at] = fed;
    if (++at === path) at = 0;
    if (++source === sound.length) source = 0;
    if (i >= 0) out[i] = echo - fed * 0.5;
  }
  return out;
}

function wrap(index: number, length: number): number {
  return ((index % length) + length) % length;
}
