/** The editor's hair. */
import { sideBob } from './evening';
import { cloud } from './frontPage';
import type { EditorHair } from './parts';
import { highPuff } from './street';

export * from './before';
export { cloud } from './frontPage';
export { inDye } from './parts';

/** By option. */
export const HAIRSTYLES: readonly EditorHair[] = [cloud, highPuff, sideBob];
