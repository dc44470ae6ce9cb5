import { type BundleManifest, inAvif } from './manifest';
import { startUnpacker } from './unpack';

/** What a bundle consists of: the manifest and its pages, in the same order. */
export interface BundleFiles {
  manifest: BundleManifest;
  /** Those that come later are missing. */
  pages: (Blob | undefined)[];
}

/** Addresses of all files that the game has asked for, the first one first. */
const asked = new Set<string>();
let tellAsked = (_address: string) => {};

/** @internal Notes a file that is about to be asked for. */
export function noteFile(address: string) {
  asked.add(address);
  tellAsked(address);
}

/** Tells of each file that the game asks for before it comes, beginning with those of earlier. */
export function watchFiles(told: (address: string) => void) {
  asked.forEach(told);
  tellAsked = told;
}

/** What has been asked for before anybody needed it, by address. */
const ahead = new Map<string, Promise<unknown>>();

function soon(address: string, request: Promise<unknown>) {
  // Whoever needs it hears of a failure.
  request.catch(() => {});
  ahead.set(address, request);
}

/** What was asked for ahead counts once: after a failure it is asked for anew. */
function take<T>(address: string, fetchNow: () => Promise<T>): Promise<T> {
  const early = ahead.get(address);
  ahead.delete(address);
  return (early as Promise<T> | undefined) ?? fetchNow();
}

/**
 * Asks for files and bundles that will be needed in a moment, those that are needed first at the beginning. Their
 * pictures wait until what is more urgent has come. Of what a new player sees later nothing is asked for yet.
 */
export function fetchAhead(files: string[], bundles: string[], urgent: Promise<unknown>, isForNewPlayer = false) {
  // Both take a moment, too.
  startUnpacker();
  readsAvif();
  for (const file of files) soon(file, fetchNow(file));
  const coming = bundles.map((folder) => {
    const bundle = fetchBundleNow(folder, urgent, isForNewPlayer);
    soon(folder, bundle);
    return bundle;
  });
  return Promise.allSettled(coming);
}

export const fetchFile = (address: string) => take(address, () => fetchNow(address));

export const fetchText = async (address: string, cache?: RequestCache) =>
  (await (cache ? fetchNow(address, cache) : fetchFile(address))).text();

/**
 * What a JSON text holds. The browser may keep something else under its address, such as a network's login page: what
 * cannot be read is asked for anew.
 */
export async function readJson<T>(read: (cache?: RequestCache) => Promise<string>): Promise<T> {
  const text = await read();
  try {
    return JSON.parse(text);
  } catch {
    return JSON.parse(await read('reload'));
  }
}

/** All files of the bundle in a folder. */
export const fetchBundle = (folder: string) => take(folder, () => fetchBundleNow(folder));

/** Milliseconds in which not a byte of any file has come: then the connection is dead, which browsers notice late. */
const SILENCE = 15_000;
let heardAt = 0;

async function fetchNow(address: string, cache?: RequestCache) {
  noteFile(address);
  heardAt = performance.now();
  const request = new AbortController();
  const watch = setInterval(() => {
    if (performance.now() - heardAt > SILENCE) request.abort(new Error(`${address}: the connection is silent`));
  }, 1000);
  try {
    const answer = await fetch(address, { signal: request.signal, cache });
    if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
    const parts: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body!.getReader();
    for (let next = await reader.read(); !next.done; next = await reader.read()) {
      heardAt = performance.now();
      parts.push(next.value);
    }
    const file = new Blob(parts, { type: answer.headers.get('Content-Type') ?? '' });
    // The length of a compressed answer is not the file's.
    const length = answer.headers.get('Content-Encoding') ? null : answer.headers.get('Content-Length');
    if (length && file.size < Number(length)) throw new Error(`${address}: ${file.size} of ${length} bytes have come`);
    return file;
  } finally {
    clearInterval(watch);
  }
}

async function fetchBundleNow(folder: string, urgent?: Promise<unknown>, isForNewPlayer = false): Promise<BundleFiles> {
  const manifest = await readJson<BundleManifest>((cache) => fetchText(`${folder}/manifest.json`, cache));
  await urgent;
  const later = isForNewPlayer ? manifest.later : undefined;
  const fetchNeeded = async (page: string, i: number) => (later?.[i] ? undefined : fetchPage(folder, page));
  return { manifest, pages: await Promise.all(manifest.pages.map(fetchNeeded)) };
}

async function fetchPage(folder: string, page: string, cache?: RequestCache) {
  return fetchNow(`${folder}/${(await readsAvif()) ? inAvif(page) : page}`, cache);
}

const ATTEMPTS = 3;
const MILLISECONDS_BEFORE_RETRY = 3000;

/** Fetches a page on its own. One whose file has come damaged is to be had past the copy that the browser keeps. */
export async function fetchSinglePage(folder: string, page: string, cache?: RequestCache) {
  for (let attempt = 1; ; attempt++) {
    try {
      return await fetchPage(folder, page, cache);
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, MILLISECONDS_BEFORE_RETRY));
    }
  }
}

/** One transparent pixel as AVIF. */
const PIXEL =
  'AAAAHGZ0eXBhdmlmAAAAAG1pZjFhdmlmbWlhZgAAAXBtZXRhAAAAAAAAACFoZGxyAAAAAAAAAABwaWN0AAAAAAAAAAAAAAAAAAAAADRpbG9jAAAAAERAAAIAAQAAAAABlAABAAAAAAAAABwAAgAAAAABsAABAAAAAAAAABAAAAA4aWluZgAAAAAAAgAAABVpbmZlAgAAAAABAABhdjAxAAAAABVpbmZlAgAAAAACAABhdjAxAAAAAA5waXRtAAAAAAABAAAAr2lwcnAAAACKaXBjbwAAAAxhdjFDgSACAAAAABRpc3BlAAAAAAAAAAEAAAABAAAAEHBpeGkAAAAAAwgICAAAAAxhdjFDgQAcAAAAAA5waXhpAAAAAAEIAAAAOGF1eEMAAAAAdXJuOm1wZWc6bXBlZ0I6Y2ljcDpzeXN0ZW1zOmF1eGlsaWFyeTphbHBoYQAAAAAdaXBtYQAAAAAAAAACAAEDgQIDAAIEhAIFhgAAABppcmVmAAAAAAAAAA5hdXhsAAIAAQABAAAANG1kYXQSAAoHOAAGkBDQaTIPH/JihOAAFgAAkDWOPH7cEgAKBBgABhUyBh+QAAFADw==';

let canReadAvif: Promise<boolean> | undefined;

/** Found out once, by trying. */
function readsAvif() {
  const bytes = Uint8Array.from(atob(PIXEL), (sign) => sign.charCodeAt(0));
  canReadAvif ??= createImageBitmap(new Blob([bytes], { type: 'image/avif' })).then(
    () => true,
    () => false,
  );
  return canReadAvif;
}
