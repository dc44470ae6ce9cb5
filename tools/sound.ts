import { mkdirSync, writeFileSync } from 'node:fs';
import { clipNames, isLoop, type RenderedClip, renderClip } from '../sound';
import { loudness } from '../sound/synth/master';
import { spectrum, writeSheet } from './soundPicture';

/** Renders the named clips (all without names) to WAV files with a table of measures and a picture of their sound. */
const folder = 'sheets/sound/';

function toWav({ sampleRate, channels }: RenderedClip): Buffer {
  const frames = channels[0].length;
  const frameBytes = channels.length * 2;
  const file = Buffer.alloc(44 + frames * frameBytes);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(channels.length, 22);
  file.writeUInt32LE(sampleRate, 24);
  file.writeUInt32LE(sampleRate * frameBytes, 28);
  file.writeUInt16LE(frameBytes, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(frames * frameBytes, 40);
  channels.forEach((channel, side) => {
    channel.forEach((sample, i) => {
      file.writeInt16LE(Math.round(sample * 32767), 44 + i * frameBytes + side * 2);
    });
  });
  return file;
}

const decibels = (level: number) => 20 * Math.log10(level + 1e-9);

/** Balance point of the frequencies in hertz: low is dark, high is bright. */
function brightness(samples: Float32Array, rate: number): number {
  let weighted = 0;
  let total = 0;
  for (let start = 0; start < samples.length; start += Math.max(1024, Math.floor(samples.length / 200))) {
    spectrum(samples, start).forEach((level, index) => {
      weighted += level * index * (rate / 1024);
      total += level;
    });
  }
  return weighted / total;
}

function measure(name: string, clip: RenderedClip, milliseconds: number) {
  const [samples] = clip.channels;
  const rate = clip.sampleRate;
  let peak = 0;
  let sum = 0;
  let squares = 0;
  for (const sample of samples) {
    peak = Math.max(peak, Math.abs(sample));
    sum += sample;
    squares += sample * sample;
  }
  return {
    clip: name,
    seconds: (samples.length / rate).toFixed(2),
    'peak dB': decibels(peak).toFixed(1),
    'RMS dB': decibels(Math.sqrt(squares / samples.length)).toFixed(1),
    'heard dB': loudness(clip.channels, rate, 0.4).toFixed(1),
    DC: (sum / samples.length).toFixed(5),
    'bright Hz': Math.round(brightness(samples, rate)),
    'first/last': `${samples[0].toFixed(3)} ${samples[samples.length - 1].toFixed(3)}`,
    loop: isLoop(name) ? 'yes' : '',
    'render ms': Math.round(milliseconds),
  };
}

mkdirSync(folder, { recursive: true });
const wanted = process.argv.slice(2);
const names = wanted.length > 0 ? wanted : clipNames;
const rows = [];
const sounds = [];
for (const name of names) {
  const start = performance.now();
  const clip = renderClip(name);
  rows.push(measure(name, clip, performance.now() - start));
  sounds.push({ name, samples: clip.channels[0], rate: clip.sampleRate });
  writeFileSync(`${folder}${name}.wav`, toWav(clip));
}
console.table(rows);
await writeSheet(`${folder}sheet.png`, sounds);
console.log(`Written to ${folder}: one WAV a clip and sheet.png`);
