import sharp from 'sharp';

const width = 300;
const waveHeight = 50;
const spectrumHeight = 110;
const labelHeight = 16;
const columns = 5;
const frame = 1024;

/** Levels of the frequencies around one moment of a sound (a plain discrete transform, halved again and again). */
export function spectrum(samples: Float32Array, start: number): Float64Array {
  const real = new Float64Array(frame);
  const imaginary = new Float64Array(frame);
  for (let i = 0; i < frame; i++) {
    const window = 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / frame);
    real[reverseBits(i)] = (samples[start + i] ?? 0) * window;
  }
  for (let size = 2; size <= frame; size *= 2) {
    for (let block = 0; block < frame; block += size) {
      for (let i = 0; i < size / 2; i++) {
        const angle = (-2 * Math.PI * i) / size;
        const a = block + i;
        const b = a + size / 2;
        const re = real[b] * Math.cos(angle) - imaginary[b] * Math.sin(angle);
        const im = real[b] * Math.sin(angle) + imaginary[b] * Math.cos(angle);
        real[b] = real[a] - re;
        imaginary[b] = imaginary[a] - im;
        real[a] += re;
        imaginary[a] += im;
      }
    }
  }
  return Float64Array.from({ length: frame / 2 }, (_, i) => Math.hypot(real[i], imaginary[i]));
}

function reverseBits(index: number): number {
  let reversed = 0;
  for (let bit = 1; bit < frame; bit *= 2) reversed = reversed * 2 + (index & bit ? 1 : 0);
  return reversed;
}

/** The wave above, the frequencies from 60 Hz (bottom) to 16 kHz (top) below. */
function draw(samples: Float32Array, rate: number): Buffer {
  const height = waveHeight + spectrumHeight;
  const pixels = Buffer.alloc(width * height * 3, 20);
  const paint = (x: number, y: number, colour: number[]) => pixels.set(colour, (y * width + x) * 3);
  for (let x = 0; x < width; x++) {
    const start = Math.floor((x / width) * samples.length);
    const end = Math.floor(((x + 1) / width) * samples.length);
    const peak = samples.subarray(start, end).reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
    const half = Math.round((peak * waveHeight) / 2);
    for (let y = -half; y < half; y++) paint(x, waveHeight / 2 + y, [240, 170, 90]);

    const levels = spectrum(samples, Math.max(0, start - frame / 2));
    for (let y = 0; y < spectrumHeight; y++) {
      const hz = 60 * (16000 / 60) ** (1 - y / spectrumHeight);
      const level = levels[Math.min(levels.length - 1, Math.round((hz * frame) / rate))];
      const light = Math.max(0, Math.min(1, 1 + Math.log10(level / 60 + 1e-9) / 3.5));
      paint(x, waveHeight + y, [255 * light ** 1.2, 200 * light ** 2, 60 + 120 * light * (1 - light)].map(Math.round));
    }
  }
  return pixels;
}

/** Writes one picture that shows all given sounds. */
export async function writeSheet(
  file: string,
  sounds: { name: string; samples: Float32Array; rate: number }[],
): Promise<void> {
  const cell = { width: width + 8, height: waveHeight + spectrumHeight + labelHeight + 6 };
  const across = Math.min(columns, sounds.length);
  const down = Math.ceil(sounds.length / across);
  const pictures = sounds.map(({ samples, rate }, index) => ({
    input: draw(samples, rate),
    raw: { width, height: waveHeight + spectrumHeight, channels: 3 as const },
    left: (index % across) * cell.width,
    top: Math.floor(index / across) * cell.height + labelHeight,
  }));
  const labels = sounds.map(({ name, samples, rate }, index) => {
    const x = (index % across) * cell.width + 2;
    const y = Math.floor(index / across) * cell.height + 12;
    return `<text x="${x}" y="${y}">${name} ${(samples.length / rate).toFixed(2)} s</text>`;
  });
  const size = { width: across * cell.width, height: down * cell.height };
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" font-family="sans-serif" font-size="12">${labels.join('')}</svg>`;
  await sharp({ create: { ...size, channels: 3, background: '#fff' } })
    .composite([...pictures, { input: Buffer.from(text), left: 0, top: 0 }])
    .png()
    .toFile(file);
}
