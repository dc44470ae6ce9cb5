import type { BundleLoader } from './bundles';
import { type BundleManifest, inAvif } from './manifest';
import { Page } from './Page';

/** Fetches bundles from a folder on the server that holds one folder a bundle. */
export function webLoader(folder: string): BundleLoader {
  return (name, done) => {
    fetchBundle(`${folder}/${name}`).then(
      (content) => done(undefined, content),
      (error) => done(error),
    );
  };
}

async function fetchBundle(folder: string) {
  const answer = await fetch(`${folder}/manifest.json`);
  if (!answer.ok) throw new Error(`${folder}/manifest.json: ${answer.status}`);
  const manifest: BundleManifest = await answer.json();
  const { pages, smallToo = [] } = manifest;
  const load = async (page: string, i: number) =>
    fetchPage(`${folder}/${(await readsAvif()) ? inAvif(page) : page}`, smallToo.includes(i));
  return { manifest, pages: await Promise.all(pages.map(load)) };
}

async function fetchPage(address: string, isShownSmall: boolean) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  const file = await answer.blob();
  const image = await imageOf(file).catch((cause) => {
    throw new Error(`${address} is no picture`, { cause });
  });
  return new Page(file, image, isShownSmall);
}

/** Only as much of the image as tells its size: it is unpacked when it is needed. */
async function imageOf(file: Blob) {
  const image = new Image();
  const address = URL.createObjectURL(file);
  try {
    await new Promise((resolve, reject) => {
      image.onload = resolve;
      image.onerror = reject;
      image.src = address;
    });
  } finally {
    URL.revokeObjectURL(address);
  }
  return image;
}

/** One transparent pixel as AVIF. */
const PIXEL =
  'AAAAHGZ0eXBhdmlmAAAAAG1pZjFhdmlmbWlhZgAAAXBtZXRhAAAAAAAAACFoZGxyAAAAAAAAAABwaWN0AAAAAAAAAAAAAAAAAAAAADRpbG9jAAAAAERAAAIAAQAAAAABlAABAAAAAAAAABwAAgAAAAABsAABAAAAAAAAABAAAAA4aWluZgAAAAAAAgAAABVpbmZlAgAAAAABAABhdjAxAAAAABVpbmZlAgAAAAACAABhdjAxAAAAAA5waXRtAAAAAAABAAAAr2lwcnAAAACKaXBjbwAAAAxhdjFDgSACAAAAABRpc3BlAAAAAAAAAAEAAAABAAAAEHBpeGkAAAAAAwgICAAAAAxhdjFDgQAcAAAAAA5waXhpAAAAAAEIAAAAOGF1eEMAAAAAdXJuOm1wZWc6bXBlZ0I6Y2ljcDpzeXN0ZW1zOmF1eGlsaWFyeTphbHBoYQAAAAAdaXBtYQAAAAAAAAACAAEDgQIDAAIEhAIFhgAAABppcmVmAAAAAAAAAA5hdXhsAAIAAQABAAAANG1kYXQSAAoHOAAGkBDQaTIPH/JihOAAFgAAkDWOPH7cEgAKBBgABhUyBh+QAAFADw==';

let canReadAvif: Promise<boolean> | undefined;

/** Found out once, by trying. */
function readsAvif() {
  const bytes = Uint8Array.from(atob(PIXEL), (sign) => sign.charCodeAt(0));
  canReadAvif ??= createImageBitmap(new Blob([bytes], { type: 'image/avif' })).then(
    () => true,
    () => false,
  );
  return canReadAvif;
}
