/** The browser's page around the game, beside its canvas: the keys that lead out of it, and its end. */

/** Escape and the browser's back button, as a phone's back key. */
export function listenToBackKey(onBack: () => void) {
  addEventListener('keydown', ({ key, target, repeat }) => {
    // In a text field the key only ends the typing.
    if (key === 'Escape' && !repeat && !(target instanceof HTMLInputElement)) onBack();
  });
  // A second entry in the browser's history, so that the first step back stays on the page.
  const stay = () => history.pushState('game', '');
  stay();
  addEventListener('popstate', () => {
    stay();
    onBack();
  });
}

/** Closes the page. One that the player has opened cannot close itself: there the game starts again. */
export function leavePage() {
  globalThis.close?.();
  reloadPage();
}

/** Starts the game again with what is stored. */
export function reloadPage() {
  globalThis.location?.reload();
}

/** Writes a sentence on the page, for as long as there is no game to be seen; without one it is taken away. */
export function showNotice(text = '') {
  document.getElementById('notice')!.textContent = text;
}

/** Shows or hides the button, above the game, that starts it again. */
export function offerRestart(isOffered: boolean) {
  document.getElementById('restart')!.hidden = !isOffered;
}

/** Puts a picture among the browser's downloads. */
export function download(canvas: HTMLCanvasElement) {
  const link = document.createElement('a');
  link.download = 'photo.png';
  link.href = canvas.toDataURL('image/png');
  link.click();
}

/** Puts a text on the clipboard. Pages without a certificate, as in a home's network, have only the old way. */
export async function copyText(text: string) {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyByHand(text);
  }
}

function copyByHand(text: string) {
  try {
    const field = document.createElement('textarea');
    field.value = text;
    // Otherwise a phone would open its keyboard.
    field.readOnly = true;
    field.style.position = 'fixed';
    document.body.append(field);
    field.select();
    const isCopied = document.execCommand('copy');
    field.remove();
    return isCopied;
  } catch {
    return false;
  }
}

/** Fetches every file of the game once more, past the copies that the browser keeps. What cannot be had is left. */
export async function renewDownloads() {
  const files = performance.getEntriesByType('resource').map(({ name }) => name);
  await Promise.allSettled([...new Set(files)].map((file) => fetch(file, { cache: 'reload' })));
}
