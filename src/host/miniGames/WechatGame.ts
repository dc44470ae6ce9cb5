import { MiniGame, type PlatformCalls } from './MiniGame';

interface Answers<Answer = object> {
  success?(answer: Answer): void;
  fail?(error: unknown): void;
}

interface WechatCalls extends PlatformCalls {
  authorize?(options: { scope: string } & Answers): void;
  openSetting?(options: Answers<{ authSetting: Record<string, boolean | undefined> }>): void;
  setClipboardData?(options: { data: string } & Answers): void;
  shareAppMessage?(options: { title?: string; imageUrl?: string; query?: string } & Answers): void;
  getFileSystemManager?(): {
    saveFile(options: { tempFilePath: string } & Answers<{ savedFilePath: string }>): void;
    readFile(options: { filePath: string; encoding: 'base64' } & Answers<{ data: string }>): void;
  };
  restartMiniProgram?(options: object): void;
  getLaunchOptionsSync?(): Entry;
  onShow?(listener: (entry: Entry) => void): void;
  login?(options: Answers<{ code?: string; errMsg?: string }>): void;
  request?(
    options: { url: string; method: 'GET'; data: Record<string, string | number> } & Answers<{ data: unknown }>,
  ): void;
  /** Of the program that may know the player's friends. */
  getOpenDataContext?(): { postMessage(message: object): void };
  onInteractiveStorageModified?(listener: () => void): void;
  /** Of a statistics plug-in. */
  aldStage?: { onRunning(stage: Stage): void };
}

/** How the player came to the game: from a friend's message it has a query. */
interface Entry {
  scene?: number;
  query?: Record<string, string | undefined>;
}

interface Stage {
  stageId: string;
  stageName: string | null;
  event: string;
  params: Record<string, string>;
}

export class WechatGame extends MiniGame<WechatCalls> {
  authorize(scope: string, done: (isGranted: boolean) => void) {
    const { authorize } = this.calls;
    if (!authorize) return done(false);
    authorize({ scope, success: () => done(true), fail: () => done(false) });
  }

  /** Opens the platform's settings. The callback tells whether the player has allowed the scope there. */
  openSettings(scope: string, done: (isGranted: boolean) => void) {
    const { openSetting } = this.calls;
    if (!openSetting) return done(false);
    openSetting({ success: ({ authSetting }) => done(!!authSetting?.[scope]), fail: () => done(false) });
  }

  copyText(data: string, done?: () => void) {
    this.calls.setClipboardData?.({ data, success: done });
  }

  share(message: { title?: string; imageUrl?: string; query?: string }, done: (error?: unknown) => void = () => {}) {
    this.calls.shareAppMessage?.({
      ...message,
      success: () => done(),
      fail: (error) => done(error ?? new Error('Not shared')),
    });
  }

  /** Keeps a file that would otherwise be gone after this run. */
  keepFile(tempFilePath: string, done: (path: string) => void) {
    const files = this.calls.getFileSystemManager?.();
    files?.saveFile({ tempFilePath, success: ({ savedFilePath }) => done(savedFilePath) });
  }

  /** Reads a file that was kept, as base64. */
  readFile(filePath: string, done: (content: string) => void) {
    this.calls.getFileSystemManager?.().readFile({
      filePath,
      encoding: 'base64',
      success: ({ data }) => done(data),
      fail: (error) => console.warn('读取图片失败', error),
    });
  }

  /** Friends are known only to a program of their own, which cannot be asked, but told things. */
  postToFriendData(message: object) {
    this.calls.getOpenDataContext?.().postMessage(message);
  }

  /** Calls back when that program has stored something for a friend. */
  onFriendDataChange(listener: () => void) {
    this.calls.onInteractiveStorageModified?.(listener);
  }

  reportStage(stage: Stage) {
    this.calls.aldStage?.onRunning(stage);
  }

  restart() {
    this.calls.restartMiniProgram?.({});
  }

  /** How the game was opened. */
  get launch(): Entry {
    return this.calls.getLaunchOptionsSync?.() ?? {};
  }

  /** Calls back each time that the player comes back to the game. */
  onReturn(listener: (entry: Entry) => void) {
    this.calls.onShow?.(listener);
  }

  /** Gets a code by which a server can tell the player's id; without one there is a reason. */
  login(done: (code: string | undefined, reason?: string) => void) {
    this.calls.login?.({
      success: ({ code, errMsg }) => done(code, errMsg),
      fail: (error) => done(undefined, (error as { errMsg?: string } | undefined)?.errMsg),
    });
  }

  /** Asks a server. The callback gets the answer's data, or nothing. */
  request(url: string, data: Record<string, string | number>, done: (answer?: unknown) => void) {
    this.calls.request?.({ url, method: 'GET', data, success: ({ data }) => done(data), fail: () => done() });
  }
}
