import { MiniGame, type PlatformCalls } from './MiniGame';

interface Answers<Answer = object> {
  success?(answer: Answer): void;
  fail?(error: unknown): void;
}

/** Records the screen. */
export interface ByteRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  onStop(callback: (video: { videoPath: string }) => void): void;
  /** The time range counts back from the end, in seconds. */
  clipVideo(options: { path: string; timeRange: [number, number] } & Answers<{ videoPath: string }>): void;
}

interface ByteCalls extends PlatformCalls {
  getMenuButtonLayout?(): { top: number; bottom: number };
  getGameRecorderManager?(): ByteRecorder;
  shareAppMessage?(
    options: {
      channel: 'video';
      title: string;
      templateId: string;
      query: string;
      extra: { videoPath: string };
    } & Answers,
  ): void;
}

export class ByteGame extends MiniGame<ByteCalls> {
  override readonly albumScope = 'scope.album';

  override menuButton() {
    return this.calls.getMenuButtonLayout?.();
  }

  get recorder() {
    return this.calls.getGameRecorderManager?.();
  }

  shareVideo(title: string, videoPath: string, done: (error?: unknown) => void) {
    this.calls.shareAppMessage?.({
      channel: 'video',
      title,
      templateId: '',
      query: '',
      extra: { videoPath },
      success: () => done(),
      fail: (error) => done(error ?? new Error('Not shared')),
    });
  }
}
