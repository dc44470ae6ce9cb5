import type { BundleLoader } from './bundles';
import { fetchBundle } from './files';
import { Page } from './Page';

/** Fetches bundles from a folder on the server that holds one folder a bundle. */
export function webLoader(folder: string): BundleLoader {
  return (name, done) => {
    load(`${folder}/${name}`).then(
      (content) => done(undefined, content),
      (error) => done(error),
    );
  };
}

async function load(folder: string) {
  const { manifest, pages } = await fetchBundle(folder);
  const toPage = async (file: Blob, i: number) => {
    const image = await imageOf(file).catch((cause) => {
      throw new Error(`${folder}/${manifest.pages[i]} is no picture`, { cause });
    });
    return new Page(file, image, !!manifest.smallToo?.includes(i));
  };
  return { manifest, pages: await Promise.all(pages.map(toPage)) };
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
