import { Component } from '../engine';

/** Asks for adverts. Lives in the launch scene; what has no such scene has no adverts. */
export abstract class AdsManager extends Component {
  static Instance?: AdsManager;

  abstract showBanner(advertId: string): void;
  abstract hideBanner(): void;
  abstract showInterstitialAD(advertId: string): void;
}
