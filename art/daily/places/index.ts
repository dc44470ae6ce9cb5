/** Where the friends are going. */
import { campus } from './campus';
import { danceStage } from './danceStage';
import { gallery } from './gallery';
import { launchParty } from './launchParty';
import { lighthouse } from './lighthouse';
import { rollerDisco } from './rollerDisco';
import { weddingGarden } from './weddingGarden';

/** By friend, from the second on; the first goes to the roof. */
export const places = { launchParty, lighthouse, danceStage, weddingGarden, gallery, campus, rollerDisco };
