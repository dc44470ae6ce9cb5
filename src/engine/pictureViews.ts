import { Matrix, Mesh, MeshGeometry, type Rectangle, Sprite } from 'pixi.js';
import type { Frame } from './Frame';
import type { Point } from './geometry';
import type { Node } from './Node';
import { gridShape, pushRows, rowsShape, type Triangles } from './shapes';

/** @internal A picture that is drawn whole. */
export class PlainView extends Sprite {
  /** Grey and flash; see `effects.ts`. */
  effect = 0;

  /** Puts the drawing's 0,0 at this view's own. */
  setFrame(frame: Frame) {
    this.texture = frame.texture;
    this.anchor.set(frame.origin.x / frame.width, frame.origin.y / frame.height);
  }

  /** Stretches the picture over the node's area. */
  fill(frame: Frame, { width, height, anchorX, anchorY }: Node) {
    const [scaleX, scaleY] = [width / frame.width, height / frame.height];
    this.setFrame(frame);
    this.scale.set(scaleX, scaleY);
    this.position.set(frame.origin.x * scaleX - anchorX * width, frame.origin.y * scaleY + (anchorY - 1) * height);
  }

  setEffect(value: number) {
    if (value === this.effect) return;
    this.effect = value;
    this.onViewUpdate();
  }
}

/** @internal A picture on a bone. It shares the bone's matrix, so that nothing has to be worked out again for each picture. */
export class BoneView extends PlainView {
  /** What is changed on the way from the drawing to the bone, for the few pictures that are scaled. */
  #scaling?: Matrix;
  #shift: Point = { x: 0, y: 0 };

  constructor(private readonly bone: Matrix) {
    super();
    this.localTransform = bone;
  }

  /** Replaces the scale before. The shift that keeps the anchor in its place adds to the one before. */
  stretch({ width, height, origin }: Frame, { x, y }: Point, anchor: Point) {
    this.#shift.x += (1 - x) * width * (anchor.x - 0.5);
    this.#shift.y += (1 - y) * height * (0.5 - anchor.y);
    const middle = { x: width / 2 - origin.x, y: height / 2 - origin.y };
    const moved = { x: middle.x * (1 - x) + this.#shift.x, y: middle.y * (1 - y) + this.#shift.y };
    this.#scaling = new Matrix(x, 0, 0, y, moved.x, moved.y);
    this.localTransform = new Matrix();
    this.follow();
  }

  /** The bone has moved. */
  follow() {
    if (this.#scaling) this.localTransform.copyFrom(this.bone).append(this.#scaling);
    this._onUpdate();
  }

  /** The bone's figure has done it. */
  override updateLocalTransform() {}
}

/** @internal A picture of which a part is drawn, or parts are stretched. */
export class ShapedView extends Mesh<MeshGeometry> {
  effect = 0;
  #rows = 0;

  setEffect(value: number) {
    if (value === this.effect) return;
    this.effect = value;
    this.onViewUpdate();
  }

  constructor() {
    super({ geometry: new MeshGeometry({}) });
    // All pictures in one go.
    this.geometry.batchMode = 'batch';
  }

  setShape({ positions, uvs, indices }: Triangles) {
    this.geometry.positions = new Float32Array(positions);
    this.geometry.uvs = new Float32Array(uvs);
    this.geometry.indices = new Uint32Array(indices);
    this.#rows = 0;
  }

  /** Pushes rows of the picture aside. */
  push(drawn: Rectangle, ways: readonly Point[]) {
    const rows = ways.length - 1;
    if (this.#rows !== rows) this.setShape(rowsShape(rows));
    this.#rows = rows;
    pushRows(this.geometry.positions, drawn, ways);
    this.geometry.getBuffer('aPosition').update();
  }
}

/** The side of the cells into which a bending picture is cut, in units of its drawing. */
const CELL = 26;

/** How much a bone moves each corner of a bending picture. */
interface Pull {
  bone: Matrix;
  shares: Float32Array;
}

/** @internal A picture that bends with several bones. */
export class BentView extends ShapedView {
  #drawn = new Float32Array();
  #pulls: Pull[] = [];

  constructor(private readonly pullsAt: (x: number, y: number) => readonly (readonly [bone: Matrix, share: number])[]) {
    super();
  }

  setFrame(frame: Frame) {
    this.texture = frame.drawnTexture;
    const shape = gridShape(frame.cut.inside, CELL);
    const corners = shape.uvs.length / 2;
    const pulls = new Map<Matrix, Float32Array>();
    for (let i = 0; i < corners; i++) {
      shape.positions[2 * i] -= frame.origin.x;
      shape.positions[2 * i + 1] -= frame.origin.y;
      for (const [bone, share] of this.pullsAt(shape.positions[2 * i], shape.positions[2 * i + 1])) {
        if (!pulls.has(bone)) pulls.set(bone, new Float32Array(corners));
        pulls.get(bone)![i] = share;
      }
    }
    this.#drawn = Float32Array.from(shape.positions);
    this.#pulls = [...pulls].map(([bone, shares]) => ({ bone, shares }));
    this.setShape(shape);
    this.follow();
  }

  /** The bones have moved. */
  follow() {
    const { positions } = this.geometry;
    const drawn = this.#drawn;
    positions.fill(0);
    for (const { bone, shares } of this.#pulls) {
      const { a, b, c, d, tx, ty } = bone;
      for (let i = 0; i < shares.length; i++) {
        const share = shares[i];
        if (!share) continue;
        const x = drawn[2 * i];
        const y = drawn[2 * i + 1];
        positions[2 * i] += share * (a * x + c * y + tx);
        positions[2 * i + 1] += share * (b * x + d * y + ty);
      }
    }
    this.geometry.getBuffer('aPosition').update();
  }
}
