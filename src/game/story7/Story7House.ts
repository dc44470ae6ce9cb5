import { ResourceManager } from '../../common/ResourceManager';
import { type Node, Sprite, screen, tween } from '../../engine';
import { type ChapterDress, type Look, wear } from '../chapter/ChapterDress';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { pair } from '../chapter/looks';
import { TaskData } from '../DataMgr/TaskData';
import { room } from './room';
import type { Story7Dress } from './Story7Dress';

const TOP = 103;
const ROBE: Look = {
  s7_suitq_z1: 's7_robe_z1',
  ...pair('s7_suit_%1', 's7_robe_%1'),
  ...pair('s7_suit_%2', 's7_robe_%2'),
};

/** The flower shop, with her bedroom on top. */
export class Story7House extends ChapterHouse {
  declare modelNode: Story7Dress;
  /** Puts each guest whom the player has made over into a node. */
  friends: Record<string, (place: Node) => ChapterDress> = {};

  get def() {
    return room;
  }

  /** Half the street can see her: until she has chosen clothes, she wears a bathrobe. */
  override RefreshPerson() {
    super.RefreshPerson();
    if (!TaskData.Instance.GetFinishTaskArray(this.cStoryID).includes(TOP)) wear(this.modelNode.bodySK, ROBE);
  }

  /** Petals fall on the shop's birthday, the guests are on their way, and she need not keep her laugh in. */
  celebrate() {
    this.part('petals').active = true;
    this.modelNode.laughter!.active = true;
    const team = this.part('guests').children.filter(({ name }) => !(name in this.friends));
    for (const each of team) each.getComponent(Sprite)!.picture = `room7_guest_${each.name}`;
    screen.prepare(this.part('guests'));
    ResourceManager.Instance.loadNeededBundle('guests', () => {
      if (this.isValid) this.bringFriends();
    });
  }

  /** They come in what the player has chosen for them. */
  private bringFriends() {
    for (const [i, [name, join]] of Object.entries(this.friends).entries()) {
      const friend = join(this.part('guests').find(name)!);
      friend.InitPerson();
      friend.RefreshDress();
      const gesture = tween(friend)
        .wait(5)
        .call(() => friend.PlayRandomAnim());
      tween(friend)
        .wait(i * 0.8)
        .forever(gesture)
        .start();
    }
    screen.prepare(this.part('guests'));
  }

  /** Everybody has come, and is glad in a rhythm of their own. */
  welcomeGuests() {
    this.part('guests').children.forEach((guest, i) => {
      guest.active = true;
      const { y } = guest;
      const hop = tween(guest)
        .wait(0.5 + ((i * 0.62) % 1.7))
        .to(0.16, { y: y + 16 }, 'quadOut')
        .to(0.16, { y }, 'quadIn');
      tween(guest).forever(hop).start();
    });
  }
}
