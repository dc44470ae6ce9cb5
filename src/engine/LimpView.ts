import type { Matrix } from 'pixi.js';
import type { Frame } from './Frame';
import { clamp } from './geometry';
import { ShapedView } from './pictureViews';

const ROWS = 7;
/** How fast a row follows the one above it, and how soon it comes to rest: slow enough to be seen, without wobbling. */
const [STIFFNESS, FRICTION] = [300, 21];
/** Each row hangs down a little more than the one above it. */
const GRAVITY = 0.05;
/** By how much a bone that moves sideways leaves its picture's end behind, in radians for each unit a second. */
const DRAG = 0.0007;
const STEP = 1 / 60;
const STRAIGHT = Array.from({ length: ROWS + 1 }, () => ({ x: 0, y: 0 }));
/** After a longer pause nobody remembers how it swung. */
const LONGEST = 0.15;

/** @internal A picture that hangs from its bone, such as long hair: its rows follow one another. */
export class LimpView extends ShapedView {
  /** The slope of each row and how fast it changes, in radians; the first one is the bone's own. */
  readonly #slopes = new Float32Array(ROWS + 1);
  readonly #speeds = new Float32Array(ROWS + 1);
  #aside?: number;
  /** The picture's left edge and width, and how much of each row hangs below the free height. */
  #left = 0;
  #width = 0;
  readonly #hanging = new Float32Array(ROWS + 1);
  #corners: Float32Array = new Float32Array();

  /** `free` is the height on the drawing below which it can move. */
  constructor(
    private readonly bone: Matrix,
    private readonly free: number,
  ) {
    super();
    this.localTransform = bone;
  }

  setFrame({ cut, origin, drawnTexture }: Frame) {
    this.texture = drawnTexture;
    const drawn = cut.inside.clone();
    drawn.x -= origin.x;
    drawn.y -= origin.y;
    this.push(drawn, STRAIGHT);
    this.#corners = this.geometry.positions;
    this.#left = drawn.x;
    this.#width = drawn.width;
    const high = drawn.height / ROWS;
    for (let row = 1; row <= ROWS; row++) this.#hanging[row] = clamp(drawn.y + high * row - this.free, 0, high);
    this.#bend();
  }

  /** The bone has moved. */
  follow() {
    this._onUpdate();
  }

  /** The bone's figure has done it. */
  override updateLocalTransform() {}

  /** Lets it follow its bone for so long. */
  swing(seconds: number) {
    const { c, d, tx } = this.bone;
    const slope = Math.atan2(c, d);
    const aside = tx + c * this.free;
    const isNew = this.#aside === undefined || seconds > LONGEST;
    const speed = isNew || !seconds ? 0 : clamp((aside - this.#aside!) / seconds, -300, 300);
    this.#aside = aside;
    const slopes = this.#slopes;
    slopes[0] = slope;
    if (isNew) {
      this.#speeds.fill(0);
      for (let row = 1; row <= ROWS; row++) slopes[row] = slopes[row - 1] * (1 - GRAVITY);
    } else {
      const steps = Math.ceil(seconds / STEP);
      for (let step = 0; step < steps; step++) this.#step(seconds / steps, speed * DRAG);
    }
    this.#bend();
  }

  #step(seconds: number, drag: number) {
    const [slopes, speeds] = [this.#slopes, this.#speeds];
    for (let row = 1; row <= ROWS; row++) {
      const way = slopes[row - 1] * (1 - GRAVITY) - drag / ROWS - slopes[row];
      speeds[row] += (way * STIFFNESS - speeds[row] * FRICTION) * seconds;
      slopes[row] += speeds[row] * seconds;
    }
  }

  #bend() {
    const [corners, slopes] = [this.#corners, this.#slopes];
    if (!corners.length) return;
    // a mirrored figure's hair hangs to the same side
    const side = Math.sign(this.bone.a);
    let left = this.#left;
    for (let row = 1; row <= ROWS; row++) {
      left += side * this.#hanging[row] * Math.sin(slopes[row] - slopes[0]);
      corners[4 * row] = left;
      corners[4 * row + 2] = left + this.#width;
    }
    // It is drawn anew with its corners as they are. The buffer has to be told only for others who ask for its edges.
    this._onUpdate();
  }
}
