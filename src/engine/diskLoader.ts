import { existsSync, readFileSync } from 'node:fs';
import { TextureSource } from 'pixi.js';
import type { BundleLoader } from './bundles';
import type { BundleManifest } from './manifest';

/**
 * For runs under Node: takes the sizes of the pictures from a folder with one folder a bundle and answers at once.
 * The pictures themselves are not read. A bundle that has not been built is loaded empty.
 */
export function diskLoader(folder: string): BundleLoader {
  return (name, done) => {
    const file = `${folder}/${name}/manifest.json`;
    const manifest: BundleManifest = existsSync(file)
      ? JSON.parse(readFileSync(file, 'utf8'))
      : { name, pages: [], sprites: {} };
    done(undefined, { manifest, pages: manifest.pages.map(() => new TextureSource({ width: 2048, height: 2048 })) });
  };
}
