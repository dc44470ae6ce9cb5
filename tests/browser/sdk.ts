import { director } from '../../src/engine';
import { GameData } from '../../src/game/GameData';
import { shows } from './merge';
import { passUntil } from './pages';

/*
 * Runs in the browser, beside the game that the publisher's SDK hosts.
 */

export { placeOf } from './merge';
export { draw, enter, pass, show } from './pages';

/** Lets the game go on until something is there, or has gone. */
export const wait = (name: string, isThere = true) =>
  passUntil(() => [...director.scene!.walk()].some((node) => shows(node, name)) === isThere, 20);

/** The game comes to where it shows an advert by itself. */
export const interstitial = () => GameData.Instance.ShowInterstitialAD(1);
