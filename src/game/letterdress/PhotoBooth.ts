import { AudioManager } from '../../common/AudioManager';
import { Component, type Node, type Sprite, tween } from '../../engine';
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
const BEFORE = { x: -186, y: 130, scale: 0.8, angle: 6 };
const AFTER = { x: 142, y: 20, scale: 1, angle: -3 };

/** What is seen of the photo booth: each choice flashes and lands on the film, the last one develops the photo. */
export class PhotoBooth extends Component {
  /** Behind the friend and behind the new photo: the place to which the friend goes. */
  backdrops: Sprite[] = [];
  flash!: Node;
  /** The film's frames by page, and the light round the present one. */
  frames: Sprite[] = [];
  focus!: Node;
  /** The options' ground, and what slides on it with the pages. */
  tray!: Node;
  cards!: Node;
  /** Goes on to the next page. */
  nextBtn!: Node;
  before!: Photo;
  after!: Photo;
  confetti!: Node;
  private page = 1;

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

  /** Takes a picture of the friend with a new thing, whose card lands on the film. */
  snap(friend: LetterDress, page: number, card: string) {
    this.light(150, 0.35);
    friend.hop();
    const frame = this.frames[page - 1];
    frame.picture = card;
    frame.node.scale = 2 * ON_FILM;
    tween(frame.node).to(0.35, { scale: ON_FILM }, 'backOut').start();
    tween(this.nextBtn).wait(0.6).to(0.15, { scale: 1.2 }, 'quadOut').to(0.3, { scale: 1 }, 'backOut').start();
  }

  /** Lays the photos of before and after side by side. The rest of the album comes when the new one is developed. */
  develop(friend: LetterDress, album: Node, rest: Node[]) {
    this.light(255, 0.7);
    this.tray.active = false;
    const { before, after } = this;
    const from = album.toLocal(before.node.toWorld());
    album.add(before.node, after.node.siblingIndex).setPosition(from.x, from.y);
    tween(before.node).wait(0.2).to(0.6, BEFORE, 'cubicOut').start();
    after.place.add(friend.node).setPosition(0, 0);
    Object.assign(after.node, { ...AFTER, y: AFTER.y + 900, angle: 14 });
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
      tween(part).wait(1.9).to(0.3, { scale: 1 }, 'backOut').start();
    }
  }

  private light(opacity: number, seconds: number) {
    AudioManager.Instance.playSound('shutter');
    this.flash.opacity = opacity;
    tween(this.flash).to(seconds, { opacity: 0 }, 'quadOut').start();
  }
}
