import {
  Component,
  type Label,
  type Node,
  type ScrollView,
  type Sprite,
  stopTweens,
  type Toggle,
  tween,
} from '../../engine';

export type LockKind = 'video' | 'gold' | 'diamond';

/** An option as the panel shows it. */
export interface Option {
  picture: string;
  lock?: LockKind;
  /** What opens a lock of gold or diamonds. */
  price?: number;
}

/** One place for an option. */
export interface OptionSlot {
  node: Node;
  /** Named by the option's number. */
  toggle: Toggle;
  picture: Sprite;
  /** Covers the corner while the option is locked; its badges are named by the kinds of locks. */
  lock: Node;
  price: Record<'gold' | 'diamond', Label>;
  check: Node;
}

/** Options of a long list are smaller, so that half of the fourth shows: there is more. */
const LONG_LIST = 0.86;

/** A row of options at the foot of the screen. */
export class OptionPanel extends Component {
  closeBtn!: Node;
  confirmBtn!: Node;
  /** The part that slides in. */
  box!: Node;
  content!: Node;
  scroll!: ScrollView;
  /** An arrow at the right edge, while a long list goes on there. */
  more!: Node;
  slots: OptionSlot[] = [];
  /** From the middle of one option to that of the next, where three fill the panel. */
  step = 0;
  /** How large the options of the present list are. */
  private size = 1;
  /** The option that was chosen some time ago. */
  private present = 0;

  update() {
    this.more.active = this.content.x + this.content.width > this.more.x + this.step / 2;
  }

  open(options: Option[]) {
    this.node.active = true;
    this.present = 0;
    this.confirmBtn.active = false;
    this.size = options.length > 3 ? LONG_LIST : 1;
    this.slots.forEach((slot, i) => {
      slot.node.active = i < options.length;
      slot.node.x = (i + 0.5) * this.step * this.size;
      if (options[i]) this.fill(slot, options[i], i);
    });
    this.content.width = options.length * this.step * this.size;
    this.scroll.enabled = options.length > 3;
    this.scroll.scrollTo({ x: 0 });
    this.select(0);
    this.slideIn();
  }

  close() {
    this.node.active = false;
  }

  /** Marks the picked option; 0 marks none. */
  select(option: number) {
    this.slots.forEach(({ toggle, check }, i) => {
      toggle.isOn = i + 1 === option;
      check.active = toggle.isOn;
    });
    if (!option) return this.framePresent(this.present);
    this.confirmBtn.active = true;
    const { check } = this.slots[option - 1];
    stopTweens(check);
    check.scale = 0.4;
    tween(check).to(0.25, { scale: 1 }, 'backOut').start();
  }

  /** Frames what was chosen before, until the player picks an option. 0 frames none. */
  framePresent(option: number) {
    this.present = option;
    const frame = this.slots[option - 1]?.toggle.mark;
    if (frame) frame.active = true;
  }

  unlock(option: number) {
    this.slots[option - 1].lock.active = false;
  }

  private fill({ picture, lock, price }: OptionSlot, option: Option, index: number) {
    picture.picture = option.picture;
    lock.active = !!option.lock;
    for (const badge of lock.children) badge.active = badge.name === option.lock;
    if (option.lock && option.lock !== 'video') price[option.lock].text = `${option.price}`;
    const { node } = this.slots[index];
    stopTweens(node);
    node.scale = this.size / 2;
    tween(node)
      .wait(0.04 * Math.min(index, 5))
      .to(0.3, { scale: this.size }, 'backOut')
      .start();
  }

  private slideIn() {
    const { box } = this;
    stopTweens(box);
    box.y = -box.height;
    tween(box).to(0.25, { y: 0 }, 'cubicOut').start();
  }
}
