import { AudioManager } from '../../common/AudioManager';
import { assign, Component, type Label, type Node, type Sprite, stopTweens, tween } from '../../engine';
import type { LetterDress } from './LetterDress';

/** A photo with room for a figure. */
export interface Photo {
  node: Node;
  /** Where the figure's feet stand. */
  place: Node;
  /** Lies over the picture until that is developed. */
  fog: Node;
}

/** How large an option's card is on the film. */
const ON_FILM = 0.78;
/** Where the photos lie in the end. */
const BEFORE = { x: -207, y: 226, scale: 0.78, angle: 4 };
const AFTER = { x: 136, y: 88, scale: 1.16, angle: -3 };
/** Where the figures stand on the photos so that their faces are seen closely. */
const PORTRAIT = { y: -625, scale: 1.15 };
const CLOSE_UP = { y: -760, scale: 1.32 };

/** What to do, by step. */
const HINTS = ['换个新发型', '换身新衣服', '换双新鞋子', '配个小物件'];

/** How far the player has come. */
interface Progress {
  page: number;
  /** What is chosen there. */
  step: number;
  /** The pages without a choice. */
  empty: readonly number[];
  /** The photo can be taken. */
  isLast: boolean;
}

/** What is seen of the photo booth: each choice flashes and lands on the film, the last one develops the photo. */
export class PhotoBooth extends Component {
  /** Behind the friend and behind the new photo: the place to which the friend goes. */
  backdrops: Sprite[] = [];
  flash!: Node;
  /** The film's frames by page, and the light round the present one. */
  frames: Sprite[] = [];
  focus!: Node;
  /** Lights in the frames that still wait, and a finger for the last of them. */
  lights: Node[] = [];
  finger!: Node;
  hint!: Label;
  /** The options' ground, and what slides on it with the pages. */
  tray!: Node;
  cards!: Node;
  /** Goes on to the next page. */
  nextBtn!: Node;
  /** Takes the photo. */
  shootBtn!: Node;
  before!: Photo;
  after!: Photo;
  confetti!: Node;
  private page = 1;
  private invited?: Node;

  start() {
    for (const light of this.lights) {
      const blink = tween(light).to(0.5, { opacity: 190 }, 'sineInOut').to(0.5, { opacity: 0 }, 'sineInOut');
      tween(light).forever(blink).start();
    }
    const tap = tween(this.finger).to(0.45, { squeeze: 0.88 }, 'sineInOut').to(0.45, { squeeze: 1 }, 'sineInOut');
    tween(this.finger).forever(tap).start();
  }

  open(friend: number) {
    for (const backdrop of this.backdrops) backdrop.picture = `booth${friend}`;
  }

  /** The options come from the side to which the player goes. */
  turnTo(page: number) {
    const way = Math.sign(page - this.page);
    this.page = page;
    const { x, y } = this.frames[page - 1].node;
    tween(this.focus).to(0.2, { x, y }, 'quadOut').start();
    this.cards.x = way * this.cards.width;
    tween(this.cards).to(0.3, { x: 0 }, 'cubicOut').start();
  }

  /** After a choice the way on invites; frames that were left empty call the player back. */
  guide({ page, step, empty, isLast }: Progress) {
    const isChosen = !empty.includes(page);
    this.lights.forEach((light, i) => {
      const other = i + 1;
      light.active = other !== page && empty.includes(other) && (isLast || other < page);
    });
    this.finger.active = isLast && isChosen && empty.length > 0;
    if (this.finger.active) this.finger.y = this.frames[empty[0] - 1].node.y - 14;
    this.hint.node.parent!.active = !isChosen && !isLast;
    this.hint.text = HINTS[step - 1];
    if (!isChosen) this.invite();
    else if (!isLast) this.invite(this.nextBtn);
    else this.invite(empty.length ? undefined : this.shootBtn);
  }

  /** A thing from a visit before lies on the film already. */
  keep(page: number, card: string) {
    assign(this.frames[page - 1], { picture: card }).node.scale = ON_FILM;
  }

  /** Takes a picture of the friend with a new thing, whose card lands on the film. */
  snap(friend: LetterDress, page: number, card: string) {
    this.light(150, 0.35);
    friend.hop();
    const frame = this.frames[page - 1];
    frame.picture = card;
    frame.node.scale = 2 * ON_FILM;
    tween(frame.node).to(0.35, { scale: ON_FILM }, 'backOut').start();
  }

  /** Lays the photos of before and after side by side. The rest of the album comes when the new one is developed. */
  develop(friend: LetterDress, album: Node, rest: Node[]) {
    this.light(255, 0.7);
    this.tray.active = false;
    const { before, after } = this;
    const from = album.toLocal(before.node.toWorld());
    album.add(before.node, after.node.siblingIndex).setPosition(from.x, from.y);
    tween(before.node).wait(0.2).to(0.6, BEFORE, 'cubicOut').start();
    tween(before.place).wait(0.2).to(0.6, PORTRAIT, 'cubicOut').start();
    // The new face first, then everything.
    const { y, scale } = after.place;
    assign(after.place, CLOSE_UP);
    tween(after.place).wait(2.3).to(0.9, { y, scale }, 'quadInOut').start();
    after.place.add(friend.node).setPosition(0, 0);
    assign(after.node, { ...AFTER, y: AFTER.y + 900, angle: 14 });
    tween(after.node)
      .wait(0.3)
      .to(0.6, AFTER, 'backOut')
      .call(() => friend.hop())
      .start();
    tween(after.fog)
      .wait(0.8)
      .to(1.1, { opacity: 0 }, 'quadInOut')
      .call(() => {
        AudioManager.Instance.playSound('change');
        this.confetti.active = true;
      })
      .start();
    for (const part of rest) {
      part.scale = 0;
      tween(part).wait(2.6).to(0.3, { scale: 1 }, 'backOut').start();
    }
  }

  /** Lets one button swell again and again. */
  private invite(button?: Node) {
    if (button === this.invited) return;
    if (this.invited) {
      stopTweens(this.invited);
      this.invited.scale = 1;
    }
    this.invited = button;
    if (!button) return;
    const swell = tween(button).to(0.18, { scale: 1.16 }, 'quadOut').to(0.32, { scale: 1 }, 'backOut').wait(0.7);
    tween(button).wait(0.6).forever(swell).start();
  }

  private light(opacity: number, seconds: number) {
    AudioManager.Instance.playSound('shutter');
    this.flash.opacity = opacity;
    tween(this.flash).to(seconds, { opacity: 0 }, 'quadOut').start();
  }
}
