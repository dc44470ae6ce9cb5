import type { BundleLoader } from './bundles';
import { fetchBundle, fetchSinglePage } from './files';
import { Page, type PageFile } from './Page';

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
  const toPage = async (file: Blob | undefined, i: number) => {
    const name = manifest.pages[i];
    const fetchAnew = async () => read(await fetchSinglePage(folder, name, 'reload'));
    const readOrRenew = (come: Blob) =>
      read(come)
        .catch(fetchAnew)
        .catch((cause) => {
          throw new Error(`${folder}/${name} is no picture`, { cause });
        });
    const fetchFile = async (isAnew: boolean) =>
      isAnew ? fetchAnew() : readOrRenew(await fetchSinglePage(folder, name));
    const [width = 0, height = 0] = manifest.later?.[i] ?? [];
    const content = file ? await readOrRenew(file) : { width, height };
    return new Page(content, !!manifest.smallToo?.includes(i), fetchFile);
  };
  return { manifest, pages: await Promise.all(pages.map(toPage)) };
}

/** Only as much of the image as tells its size: it is unpacked when it is needed. */
async function read(file: Blob): Promise<PageFile> {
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
  return { file, image };
}
