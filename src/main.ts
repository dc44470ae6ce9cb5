import { fetchAhead } from './engine/files';
import { LAST_CHAPTER } from './lastChapter';

/*
 * The network is busy from the first moment on: what the player needs first comes while the game's code is still on its
 * way or starts.
 */
const code = import('./launch');
const bundles = ['start', 'common', 'chapter', `story${currentChapter()}`];
fetchAhead(
  // With its list at hand, the intro's pictures can be asked for at once when their turn comes.
  ['tables.json', 'art/openPage/manifest.json'],
  bundles.map((name) => `art/${name}`),
);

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

function currentChapter() {
  try {
    return Math.min(Number(localStorage.getItem('StoryID')) || 1, LAST_CHAPTER);
  } catch {
    // The storage is forbidden.
    return 1;
  }
}
