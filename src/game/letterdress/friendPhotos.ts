import {
  assign,
  capture,
  director,
  drawnTop,
  type Frame,
  instantiate,
  loadPicture,
  type Node,
  PICTURE,
  system,
} from '../../engine';
import { canvasOf } from '../../tools/canvasOf';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { LetterDress } from './LetterDress';

/*
 * The letter friends as the player has dressed them last. The booth forgets their clothes, and those of all of them together
 * would fill a phone's memory: that's why only their photos are kept.
 */

/** What of the booth is on a photo: its friend from the hair to the knees. */
const AREA = { width: 310, height: 597 };
const AIR = 22;
/** Pixels for each unit: enough for the photo in a letter. */
const DENSITY = 1;

const keyOf = (friend: number) => `${PICTURE}Friend${friend}`;

/** Takes a photo of somebody on their place before a backdrop. They go on with what they do. */
export function takeFriendPhoto({ personNum, node }: LetterDress, place: Node) {
  const studio = director.scene!.add(assign(instantiate(place), { x: 0, y: 0, scale: 1 }));
  const twin = studio.findComponent(LetterDress)!;
  twin.freeze();
  twin.bodySK.update(1);
  const y = drawnTop(twin.node) * node.scale + AIR - AREA.height / 2;
  const photo = canvasOf(capture({ x: 0, y, ...AREA }, studio, DENSITY));
  studio.destroy();
  // Not every browser writes smaller kinds.
  if (photo) system.store.setItem(keyOf(personNum), photo.toDataURL('image/jpeg', 0.85));
}

/** The last photo that this device took of a friend. They may have been dressed anew on another one since. */
export function findFriendPhoto(friend: number): Promise<Frame> | undefined {
  const isDressed = GamePersonData.Instance.GetChangePersonReward().includes(friend);
  const photo = isDressed && system.store.getItem(keyOf(friend));
  return photo ? loadPicture(photo) : undefined;
}
