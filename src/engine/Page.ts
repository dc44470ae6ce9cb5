import { ImageSource } from 'pixi.js';
import type { Size } from './geometry';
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

  private coming?: Promise<PageFile>;

  constructor(
    /** One that comes later only knows its size. */
    private content: PageFile | Size,
    /** Pictures that are also shown at less than half their size stay smooth, for a third more memory. */
    isShownSmall: boolean,
    /** Fetches the file, if need be past the copy that the browser keeps. */
    private readonly fetchFile: (isAnew: boolean) => Promise<PageFile>,
  ) {
    const resource = 'file' in content ? content.image : new Image();
    const { width, height } = 'file' in content ? content.image : content;
    // The nearest of the smaller copies keeps pictures crisp.
    super({ resource, width, height, autoGenerateMipmaps: isShownSmall, mipmapFilter: 'nearest' });
    // PixiJS would drop it after a quiet minute and then stand still when it is drawn again.
    this.autoGarbageCollect = false;
  }

  /** The file is there. */
  get hasCome() {
    return 'file' in this.content;
  }

  /** Fetches the file if it hasn't come yet. */
  async load() {
    if ('file' in this.content) return this.content;
    this.coming ??= this.fetchFile(false).finally(() => {
      this.coming = undefined;
    });
    return this.take(await this.coming);
  }

  /** Unpacks the file beside the game. One that was cut short on its way is noticed only now, and fetched again. */
  async unpack() {
    const { file } = await this.load();
    try {
      return await unpack(file);
    } catch {
      return unpack(this.take(await this.fetchFile(true)).file);
    }
  }

  private take(content: PageFile) {
    this.content = content;
    this.resource = content.image;
    return content;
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
