/** A call of a platform takes one object: what it needs, and callbacks for the answer. */
type Call<Options, Answer = object> = (
  options: Options & { success?(answer: Answer): void; fail?(error: unknown): void },
) => void;

interface Edges {
  top: number;
  bottom: number;
}

/** What all platforms have in much the same form. */
export interface PlatformCalls {
  showToast?: Call<{ title: string; icon: 'none'; duration: number }>;
  showModal?: Call<{ title: string; content: string; showCancel: boolean }, { confirm?: boolean }>;
  getSetting?: Call<object, { authSetting: Record<string, boolean | undefined> }>;
  saveImageToPhotosAlbum?: Call<{ filePath: string }>;
  getMenuButtonBoundingClientRect?(): Edges;
  createCanvas?(): HTMLCanvasElement;
  loadSubpackage?: Call<{ name: string }>;
}

/** A canvas of a platform can write itself into a file. */
interface PlatformCanvas {
  toTempFilePathSync?(options: { fileType: 'png'; quality: number; destWidth: number; destHeight: number }): string;
}

/** A platform for small games that runs the game in the place of a browser. Each kind has a class with what differs. */
export class MiniGame<Calls extends PlatformCalls = PlatformCalls> {
  /** The right to save pictures. */
  readonly albumScope: string = 'scope.writePhotosAlbum';

  constructor(readonly calls: Calls) {}

  toast(title: string, milliseconds: number) {
    this.calls.showToast?.({ title, icon: 'none', duration: milliseconds });
  }

  /** A message with one button. The callback tells whether that was pressed. */
  showNotice(title: string, content: string, done: (isConfirmed: boolean) => void = () => {}) {
    const { showModal } = this.calls;
    if (!showModal) return done(false);
    showModal({
      title,
      content,
      showCancel: false,
      success: ({ confirm }) => done(!!confirm),
      fail: () => done(false),
    });
  }

  /** Whether the player has allowed something before. */
  isGranted(scope: string, done: (isGranted: boolean) => void) {
    const { getSetting } = this.calls;
    if (!getSetting) return done(false);
    getSetting({ success: ({ authSetting }) => done(!!authSetting?.[scope]), fail: () => done(false) });
  }

  /** The platform's own button at the top of the screen, in pixels of the page; nothing if it does not tell. */
  menuButton(): Edges | undefined {
    return this.calls.getMenuButtonBoundingClientRect?.();
  }

  createCanvas() {
    return this.calls.createCanvas?.();
  }

  /** Writes a canvas into a file. Returns its path. */
  writePicture(canvas: HTMLCanvasElement) {
    const { width: destWidth, height: destHeight } = canvas;
    const options = { fileType: 'png', quality: 1, destWidth, destHeight } as const;
    return (canvas as PlatformCanvas).toTempFilePathSync?.(options);
  }

  /** Fetches a part of the package. */
  loadSubpackage(name: string, done: (error?: unknown) => void) {
    const { loadSubpackage } = this.calls;
    if (!loadSubpackage) return done(new Error('There are no subpackages'));
    loadSubpackage({ name, success: () => done(), fail: (error) => done(error ?? new Error('Not loaded')) });
  }

  saveToAlbum(filePath: string, done: (error?: unknown) => void) {
    const { saveImageToPhotosAlbum } = this.calls;
    if (!saveImageToPhotosAlbum) return done(new Error('There is no album'));
    saveImageToPhotosAlbum({ filePath, success: () => done(), fail: (error) => done(error ?? new Error('Not saved')) });
  }
}
