import { HEAD } from '../../../art/story4/skeletons';
import { assign, Sprite } from '../../engine';
import { Story4Dress } from '../../game/story4/Story4Dress';
import { Story4Make } from '../../game/story4/Story4Make';
import * as chapter from '../chapter/closeUp';
import { prop } from '../chapter/tools';
import { person } from './person';

/** The cream lies on her lip; the spatula wipes it in from the left. */
function cream() {
  const made = prop('razornperson', 's4_tool_razornperson', { x: 16, y: 51 });
  assign(made.getComponent(Sprite)!, { kind: 'horizontal', fillRange: 0 });
  return made;
}

/** The project assistant of chapter 4 before the mirror. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story4Make(),
    dress: new Story4Dress(),
    person,
    head: HEAD,
    left: [cream(), prop('hairj2', 's4_tool_hairj', { scaleX: -1 })],
  });
