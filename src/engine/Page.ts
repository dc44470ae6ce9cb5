import { ImageSource } from 'pixi.js';
import { unpack } from './unpack';

export interface PageFile {
  file: Blob;
  image: HTMLImageElement;
}

/** An image file with many pictures. It stays compressed; the texture made of it is on the GPU while it is needed. */
export class Page extends ImageSource {
  /** Milliseconds on the page's clock when it was last on the screen. */
  usedAt = -1;
  /** Until then it is kept for something that is about to be shown. */
  keptUntil = 0;
  /** It could not be unpacked beside the game; PixiJS then does it when it draws. */
  isStubborn = false;
  /** How often it was taken off the GPU: whoever brings it there meanwhile comes too late. */
  dropped = 0;

  constructor(
    private content: PageFile,
    /** Pictures that are also shown at less than half their size stay smooth, for a third more memory. */
    isShownSmall: boolean,
    private readonly fetchAnew: () => Promise<PageFile>,
  ) {
    // The nearest of the smaller copies keeps pictures crisp.
    super({ resource: content.image, autoGenerateMipmaps: isShownSmall, mipmapFilter: 'nearest' });
    // PixiJS would drop it after a quiet minute and then stand still when it is drawn again.
    this.autoGarbageCollect = false;
  }

  /** Unpacks the file beside the game. One that was cut short on its way is noticed only now, and fetched again. */
  async unpack() {
    try {
      return await unpack(this.content.file);
    } catch {
      this.content = await this.fetchAnew();
      this.resource = this.content.image;
      return unpack(this.content.file);
    }
  }

  override unload() {
    this.dropped++;
    super.unload();
  }

  /** Bytes that it takes on the GPU. */
  get size() {
    return this.pixelWidth * this.pixelHeight * (this.autoGenerateMipmaps ? 16 / 3 : 4);
  }
}
