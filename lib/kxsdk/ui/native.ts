import type { Sdk } from '../sdk';

/** An advert that comes as texts and pictures and is drawn by the SDK. */
export interface NativeAdvert {
  nationData?: Partial<Record<'title' | 'desc' | 'icon' | 'url' | 'targetTitle', string>>;
  onShow?(): void;
  onError?(message: string): void;
  onClick?(): void;
  onClose?(isByUser: boolean): void;
}

/** From 0 to 1: left to right, bottom to top, and the width as a share of the canvas's shorter side. */
export interface BannerStyle {
  x: number;
  y: number;
  width: number;
}

/** Here width and height are shares of the canvas's own. */
export interface EmbeddedStyle extends BannerStyle {
  height: number;
}

/** What a drawing of an advert is made from. */
export interface AdvertLook {
  data: NonNullable<NativeAdvert['nationData']>;
  click(): void;
  /** The player has had enough of it. */
  close(): void;
}

/** Draws an advert and gives back its topmost node. */
type Draw<Node, Style> = (canvas: Node, look: AdvertLook, style: Style) => Node;

export interface AdvertDrawings<Node> {
  banner: Draw<Node, BannerStyle>;
  inter: Draw<Node, void>;
  embedded: Draw<Node, EmbeddedStyle>;
}

interface AdvertNode {
  readonly isValid: boolean;
  destroy(): void;
}

/** The self-drawn adverts on one engine: at most one of each kind. */
export class NativeAdverts<Node extends AdvertNode = AdvertNode> {
  private readonly banner;
  private readonly inter;
  private readonly embedded;

  constructor(sdk: Sdk, findCanvas: () => Node | undefined, draw: AdvertDrawings<Node>, embeddedName = 'embedded') {
    this.banner = new AdvertPlace(sdk, 'banner', findCanvas, draw.banner);
    this.inter = new AdvertPlace(sdk, 'inter', findCanvas, draw.inter);
    this.embedded = new AdvertPlace(sdk, embeddedName, findCanvas, draw.embedded);
  }

  showNationBanner(advert: NativeAdvert | undefined, style: BannerStyle) {
    this.banner.show(advert, style);
  }

  closeNationBanner(isByUser = false) {
    this.banner.close(isByUser);
  }

  showNationInter(advert?: NativeAdvert) {
    this.inter.show(advert);
  }

  closeNationInter(isByUser = false) {
    this.inter.close(isByUser);
  }

  showNationEmbedded(advert: NativeAdvert | undefined, style: EmbeddedStyle) {
    this.embedded.show(advert, style);
  }

  closeNationEmbedded(isByUser = false) {
    this.embedded.close(isByUser);
  }
}

class AdvertPlace<Node extends AdvertNode, Style> {
  /** It stays noted when its scene goes, until somebody closes it or shows the next one. */
  private shown?: { advert: NativeAdvert; root?: Node };

  constructor(
    private readonly sdk: Sdk,
    private readonly name: string,
    private readonly findCanvas: () => Node | undefined,
    private readonly draw: Draw<Node, Style>,
  ) {}

  show(advert: NativeAdvert = {}, style: Style) {
    const canvas = this.findCanvas();
    if (!canvas) return this.refuse(advert, 'nodeCanvas not found!');
    if (this.shown?.root && !this.shown.root.isValid) this.close(false);
    if (this.shown) return this.refuse(advert, `已经有 ${this.name} 正在展示中`);
    const look = { data: advert.nationData ?? {}, click: () => advert.onClick?.(), close: () => this.close(true) };
    this.shown = { advert, root: this.draw(canvas, look, style) };
    advert.onShow?.();
  }

  close(isByUser: boolean) {
    const { shown } = this;
    if (!shown) return;
    this.shown = undefined;
    shown.root?.destroy();
    shown.advert.onClose?.(isByUser);
  }

  private refuse(advert: NativeAdvert, message: string) {
    this.sdk.log.warn('native advert', this.name, message);
    advert.onError?.(message);
  }
}
