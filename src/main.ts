import { CHAPTERS } from '../tables/chapterNumbers';
import { fetchAhead } from './engine/files';

const isNewPlayer = stored('data_showOpen') !== '1';

/*
 * The network is busy from the first moment on. First comes the game's code. Before it starts, which keeps a phone's
 * browser busy for a second, everything is asked for that the player needs next.
 */
const bundles = ['start', 'common', 'chapter', `story${Math.min(Number(stored('StoryID')) || 1, CHAPTERS.length)}`];
const codeHasCome = new Promise((resolve) => {
  const link = document.querySelector<HTMLLinkElement>('link[rel=modulepreload]');
  // Safari before 17 knows no such link.
  const isKnown = link?.relList.supports('modulepreload');
  if (!link || !isKnown || performance.getEntriesByName(link.href).length > 0) resolve(undefined);
  else link.onload = link.onerror = resolve;
});
const allHasCome = fetchAhead(
  ['tables.json'],
  bundles.map((name) => `art/${name}`),
  codeHasCome,
  isNewPlayer,
);
// The intro follows the begin button.
if (isNewPlayer) fetchAhead([], ['art/openPage'], allHasCome, isNewPlayer);
codeHasCome.then(() => {
  for (const weight of [700, 900]) {
    const link = document.createElement('link');
    const font = { rel: 'preload', as: 'font', crossOrigin: '', href: `fonts/${weight}.woff2` };
    document.head.append(Object.assign(link, font));
  }
});
const code = codeHasCome.then(() => new Promise((resolve) => setTimeout(resolve))).then(() => import('./launch'));

code.then(
  ({ launch }) => {
    dispatchEvent(new Event('codecame'));
    return launch();
  },
  (error) => {
    console.error(error);
    // Browsers do not ask again for code that has failed: the page has to.
    dispatchEvent(new Event('codefailed'));
  },
);

function stored(key: string) {
  try {
    return localStorage.getItem(key);
  } catch {
    // The storage is forbidden.
    return null;
  }
}
