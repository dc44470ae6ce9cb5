import { ImageSource } from 'pixi.js';
import type { BundleLoader } from './bundles';
import type { BundleManifest } from './manifest';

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
  const pages = await Promise.all(manifest.pages.map((page) => fetchPage(`${folder}/${page}`)));
  return { manifest, pages };
}

/**
 * The page stays an image of the browser, which keeps it compressed. The texture made of it leaves the GPU when it has
 * not been drawn for a minute and comes back when it is needed. Each time the browser unpacks the image anew, whether or
 * not it has done so before: unpacking it here would only make the player wait.
 */
async function fetchPage(address: string) {
  const image = new Image();
  await new Promise((resolve, reject) => {
    image.onload = resolve;
    image.onerror = () => reject(new Error(`${address} is no picture`));
    image.src = address;
  });
  return new ImageSource({
    resource: image,
    // Large pictures that are shown small, such as heads in a room, stay smooth. The nearest level keeps the rest crisp.
    autoGenerateMipmaps: true,
    mipmapFilter: 'nearest',
  });
}
