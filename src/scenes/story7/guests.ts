import { component, findFrame, type Node, node, type SkeletonData } from '../../engine';
import type { ChapterDress } from '../../game/chapter/ChapterDress';
import { Story1Dress } from '../../game/story1/Story1Dress';
import { Story2Dress } from '../../game/story2/Story2Dress';
import { Story3Dress } from '../../game/story3/Story3Dress';
import { Story4Dress } from '../../game/story4/Story4Dress';
import { Story5Dress } from '../../game/story5/Story5Dress';
import { Story6Dress } from '../../game/story6/Story6Dress';
import { embody, type Person } from '../chapter/figure';
import { person as person1 } from '../story1/person';
import { person as person2 } from '../story2/person';
import { person as person3 } from '../story3/person';
import { person as person4 } from '../story4/person';
import { person as person5 } from '../story5/person';
import { person as person6 } from '../story6/person';

/** Their pictures are small copies. */
const COPIES = 'guest_';
const SCALE = 0.33;
/** How high a figure's chest is over the ground. */
const CHEST = 690;

/** There are no copies of what they wore before, which they would begin with. */
const copyOf = (picture = '') => findFrame(COPIES + picture)?.name;

const small = (data: SkeletonData): SkeletonData => ({
  ...data,
  copies: COPIES,
  slots: data.slots.map((slot) => ({ ...slot, picture: copyOf(slot.picture) })),
});

const guest =
  (Dress: new () => ChapterDress, { bones, blemishes }: Person) =>
  (place: Node): ChapterDress => {
    const figure = place.add(node('figure', { y: CHEST * SCALE, scale: SCALE }));
    const [body, head] = [bones.body, bones.head].map(small);
    return embody(figure, component(Dress), { bones: { body, head }, blemishes });
  };

/** Who was made over in the chapters before, as the player has dressed them. */
export const friends: Record<string, (place: Node) => ChapterDress> = {
  qinghe: guest(Story1Dress, person1),
  wanqing: guest(Story2Dress, person2),
  anan: guest(Story3Dress, person3),
  zhixia: guest(Story4Dress, person4),
  jingming: guest(Story5Dress, person5),
  ruohan: guest(Story6Dress, person6),
};
