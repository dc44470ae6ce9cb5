import type { Engine, World } from './world';

/** The page of a browser, with the engine that the game draws with. */
export function browserWorld(engine?: Engine): World {
  return {
    now: () => Date.now(),
    random: () => Math.random(),
    setInterval: (run, milliseconds) => window.setInterval(run, milliseconds),
    clearInterval: (handle) => window.clearInterval(handle as number),
    fetch: (address, init) => window.fetch(address, init),
    console: window.console,
    storage: findStorage(),
    openSocket: (address) => new WebSocket(address),
    confirm: (text) => window.confirm(text),
    alert: (text) => window.alert(text),
    saveFile,
    runtimes: { engine: engine !== undefined },
    engine,
    watchPage,
  };
}

/** A browser that keeps nothing for the page throws already when it is asked for its store. */
function findStorage() {
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}

function saveFile(name: string, text: string) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text]));
  link.download = name;
  link.click();
  // The browser reads the address after the click has returned.
  window.setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

function watchPage(told: (isHidden: boolean) => void) {
  document.addEventListener('visibilitychange', () => told(document.hidden));
  window.addEventListener('pagehide', () => told(true));
  window.addEventListener('pageshow', () => told(false));
  // WeChat's browser doesn't always report the page as seen again.
  if (navigator.userAgent.includes('MicroMessenger')) window.addEventListener('focus', () => told(false));
}
