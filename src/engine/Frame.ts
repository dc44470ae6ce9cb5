import { Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { Point, Size } from './geometry';
import type { SpriteEntry } from './manifest';

/** Where the drawn part of a picture lies on its page, in pixels, and inside the whole picture, in design units. */
interface Cut {
  source: TextureSource;
  page: Rectangle;
  inside: Rectangle;
}

/** A picture that is ready to be shown: a cut of a loaded page with the size it has in the design. */
export class Frame {
  private wholeTexture?: Texture;
  private cutTexture?: Texture;

  constructor(
    readonly name: string,
    readonly width: number,
    readonly height: number,
    /** The drawing's 0,0, measured from the top left corner; figures put their pictures together by it. */
    readonly origin: Point,
    /** @internal */
    readonly cut: Cut,
    /** Nine-slice insets: left, top, right, bottom. */
    readonly slice?: readonly number[],
  ) {}

  /** @internal A picture from its place in a bundle's manifest. */
  static fromEntry(name: string, entry: SpriteEntry, source: TextureSource) {
    const { frame, trim, size, origin, density } = entry;
    const inside = new Rectangle(trim[0] / density, trim[1] / density, frame[2] / density, frame[3] / density);
    const cut = { source, page: new Rectangle(...frame), inside };
    return new Frame(name, size[0], size[1], { x: origin[0], y: origin[1] }, cut, entry.slice);
  }

  /** The part between two shares of the drawn width, in the same place. */
  strip(from: number, to: number) {
    const { source, page, inside } = this.cut;
    const [start, end] = [from, to].map((share) => Math.round(share * page.width) / page.width);
    const part = ({ x, y, width, height }: Rectangle) =>
      new Rectangle(x + width * start, y, width * (end - start), height);
    const { name, width, height, origin } = this;
    return new Frame(name, width, height, origin, { source, page: part(page), inside: part(inside) });
  }

  /** Where in the picture there is something to be seen, from its top left corner. */
  get drawnArea(): Size & Point {
    return this.cut.inside;
  }

  /** @internal */
  get texture() {
    const { source, page, inside } = this.cut;
    const whole = new Rectangle(0, 0, this.width, this.height);
    this.wholeTexture ??= new Texture({ source, frame: page, orig: whole, trim: inside });
    return this.wholeTexture;
  }

  /** @internal Only the part that is drawn, for shapes that map it themselves. */
  get drawnTexture() {
    const { source, page } = this.cut;
    this.cutTexture ??= new Texture({ source, frame: page });
    return this.cutTexture;
  }
}
