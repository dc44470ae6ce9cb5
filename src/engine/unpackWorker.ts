import { HOW, unpackHere } from './unpackHere';

/** Firefox goes back to the page's own thread for a file, but not for a picture that a decoder has made. */
async function unpack(file: Blob) {
  if (!('ImageDecoder' in globalThis)) return unpackHere(file);
  const decoder = new ImageDecoder({ data: await file.arrayBuffer(), type: file.type, ...HOW });
  const { image } = await decoder.decode();
  const unpacked = await createImageBitmap(image, HOW);
  image.close();
  decoder.close();
  return unpacked;
}

/** A copy is sent: Safari can't draw a picture that another thread has handed over. */
function send(image: ImageBitmap, to: { postMessage(image: ImageBitmap): void }) {
  to.postMessage(image);
  image.close();
}

addEventListener('message', async ({ data, ports: [page] }: MessageEvent<Blob>) => {
  try {
    send(await unpack(data), page);
  } catch {
    page.postMessage(undefined);
  }
});

// Tells that it is there, and that this browser can send pictures.
send(await createImageBitmap(new ImageData(1, 1)), globalThis);
