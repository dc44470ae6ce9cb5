import { unpackHere } from './unpackHere';

/** Set when it has shown that it works. */
let worker: Worker | undefined;

/** Safari and Firefox stop the game while they unpack a picture for it, so another thread does it there. */
export function startUnpacker() {
  // Chromium, which alone has this, unpacks beside the page by itself.
  if ('userAgentData' in navigator) return;
  try {
    const started = new Worker(new URL('./unpackWorker.ts', import.meta.url), { type: 'module' });
    started.onmessage = () => {
      worker = started;
    };
  } catch (error) {
    console.warn('Pictures are unpacked on the page itself:', error);
  }
}

/** Unpacks an image file beside the game, where the browser can. */
export async function unpack(file: Blob) {
  const image = worker && (await unpackedBy(worker, file));
  // What the worker can't do is tried here once more, which also tells why.
  return image ?? unpackHere(file);
}

function unpackedBy(worker: Worker, file: Blob) {
  const { port1, port2 } = new MessageChannel();
  return new Promise<ImageBitmap | undefined>((resolve) => {
    port1.onmessage = ({ data }) => {
      port1.close();
      resolve(data);
    };
    worker.postMessage(file, [port2]);
  });
}
