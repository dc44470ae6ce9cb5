import { ImageSource } from 'pixi.js';

/** An image file with many pictures. It stays compressed; the texture made of it is on the GPU while it is needed. */
export class Page extends ImageSource {
  /** Milliseconds on the page's clock when it was last on the screen. */
  usedAt = -1;
  /** Until then it is kept for something that is about to be shown. */
  keptUntil = 0;
  /** It could not be unpacked beside the game; PixiJS then does it when it draws. */
  isStubborn = false;

  constructor(
    readonly file: Blob,
    image: HTMLImageElement,
    /** Pictures that are also shown at less than half their size stay smooth, for a third more memory. */
    isShownSmall: boolean,
  ) {
    // The nearest of the smaller copies keeps pictures crisp.
    super({ resource: image, autoGenerateMipmaps: isShownSmall, mipmapFilter: 'nearest' });
    // PixiJS would drop it after a quiet minute and then stand still when it is drawn again.
    this.autoGarbageCollect = false;
  }

  /** Bytes that it takes on the GPU. */
  get size() {
    return this.pixelWidth * this.pixelHeight * (this.autoGenerateMipmaps ? 16 / 3 : 4);
  }
}
