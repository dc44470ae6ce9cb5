import { Component, director, screen } from '../engine';

export enum PlatForms {
  Wechat = 0,
  Oppo = 1,
  Vivo = 2,
  Huawei = 3,
  Byte = 4,
  Ks = 5,
  QQ = 6,
  Dev = 7,
  MobileBrowser = 8,
}

/** Tells for which platform the game runs, which above all decides where its adverts come from; and the screen's shape. */
export class PlatformTool extends Component {
  private static instance?: PlatformTool;

  platform = PlatForms.Dev;

  onLoad() {
    PlatformTool.instance = this;
    director.keep(this.node);
  }

  static get Platform() {
    return PlatformTool.instance?.platform ?? PlatForms.Dev;
  }
  static get isWechat() {
    return PlatformTool.Platform === PlatForms.Wechat;
  }
  static get isOppo() {
    return PlatformTool.Platform === PlatForms.Oppo;
  }
  static get isVivo() {
    return PlatformTool.Platform === PlatForms.Vivo;
  }
  static get isHuawei() {
    return PlatformTool.Platform === PlatForms.Huawei;
  }
  static get isByte() {
    return PlatformTool.Platform === PlatForms.Byte;
  }
  static get isKs() {
    return PlatformTool.Platform === PlatForms.Ks;
  }
  static get isQQ() {
    return PlatformTool.Platform === PlatForms.QQ;
  }
  static get isDev() {
    return PlatformTool.Platform === PlatForms.Dev;
  }
  static get isMobileBrowser() {
    return PlatformTool.Platform === PlatForms.MobileBrowser;
  }

  /** A screen that is less than one and a half times as high as it is wide. */
  static get IsPad() {
    return screen.isWide;
  }
  /** The visible part of the design space. */
  static get WinSize() {
    return screen.size;
  }
}
