import { expect, test, vi } from 'vitest';
import { startUnpacker, unpack } from '../../src/engine/unpack';

/** Knows one file, and answers as the real one does. */
class FakeWorker {
  onmessage = () => {};

  constructor() {
    queueMicrotask(() => this.onmessage());
  }

  postMessage(file: Blob, [page]: MessagePort[]) {
    page.postMessage(file.type === 'image/avif' ? 'from the worker' : undefined);
  }
}

test('pictures are unpacked in a worker as soon as there is one, and on the page if it fails', async () => {
  vi.stubGlobal('Worker', FakeWorker);
  vi.stubGlobal('createImageBitmap', async () => 'from the page');
  const [good, odd] = [new Blob([], { type: 'image/avif' }), new Blob([], { type: 'image/odd' })];
  startUnpacker();
  expect(await unpack(good)).toBe('from the page');
  expect(await unpack(good)).toBe('from the worker');
  expect(await unpack(odd)).toBe('from the page');
});
