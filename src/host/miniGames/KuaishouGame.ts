import { MiniGame, type PlatformCalls } from './MiniGame';

export interface KuaishouVideo {
  show(options: { success?(): void; fail?(error: unknown): void }): void;
  onClose(callback: (result?: { isEnded: boolean }) => void): void;
}

/** Records the screen. */
export interface KuaishouRecorder {
  start(): void;
  stop(): void;
  publishVideo(options: { callback(error?: unknown): void }): void;
}

interface KuaishouCalls extends PlatformCalls {
  createRewardedVideoAd?(options: { adUnitId: string }): KuaishouVideo;
  getGameRecorder?(): KuaishouRecorder;
}

export class KuaishouGame extends MiniGame<KuaishouCalls> {
  createVideo(adUnitId: string) {
    return this.calls.createRewardedVideoAd?.({ adUnitId });
  }

  get recorder() {
    return this.calls.getGameRecorder?.();
  }
}
