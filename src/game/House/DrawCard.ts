import { assign, Component, type Node, type NodeTouchEvent, type Point } from '../../engine';
import { boxOf } from './boxOf';
import { flat, getXYData } from './getXYData';

/** Named values for whatever draws a side of the card. */
export type Material = Record<string, number[]>;

const symmetric = {
  disX: 'disXSymmetricPos',
  disY: 'disYSymmetricPos',
  xlist: 'xlistSymmetricPos',
  ylist: 'ylistSymmetricPos',
} as const;

const minus = (a: Point, b: Point) => ({ x: a.x - b.x, y: a.y - b.y });

/** A card that the finger peels back. It says where the fold is; its two materials draw it. */
export class DrawCard extends Component {
  topNode!: Node;
  bottomNode!: Node;
  readonly frontMaterial: Material = {};
  readonly backMaterial: Material = {};
  /** Where the card lay at first, and where it lies. */
  private initBox = { x: 0, y: 0, width: 0, height: 0 };
  private box = this.initBox;
  private upPos: Point = { x: 0, y: 0 };
  /** Where the fold began and where it is now, from the card's lower left corner. */
  private initPos?: Point;
  private movePos: Point = { x: 0, y: 0 };

  start() {
    this.initBox = boxOf(this.topNode);
    this.box = this.initBox;
    const { x, y, width, height } = this.box;
    this.backMaterial.worldPos = [x, y];
    for (const material of [this.frontMaterial, this.backMaterial])
      assign(material, { sprWidth: [width], sprHight: [height] });
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchEnd, this);
    this.initSetData();
  }

  /** Lays the card flat. */
  initSetData() {
    this.setFold(flat(), flat());
    const { width, height } = this.box;
    assign(this.backMaterial, { worldSprWidth: [width], worldSprHeight: [height] });
  }

  setxy() {
    const { initPos, movePos, initBox, box } = this;
    if (!initPos) return;
    const turned = getXYData(this.turn(initPos), this.turn(movePos), initBox.width, initBox.height);
    this.setFold(turned, getXYData(initPos, movePos, box.width, box.height));
  }

  private setFold(fold: ReturnType<typeof flat>, unturned: ReturnType<typeof flat>) {
    assign(this.frontMaterial, fold);
    assign(this.backMaterial, fold);
    for (const name of ['disX', 'disY', 'xlist', 'ylist'] as const) this.backMaterial[symmetric[name]] = unturned[name];
  }

  /** The same point of a card that lies on its side or its head. */
  private turn({ x, y }: Point): Point {
    const { width, height } = this.box;
    const angle = Math.round(this.topNode.angle);
    if (angle === -90) return { x: height - y, y: x };
    if (angle === -180) return { x: width - x, y: height - y };
    if (angle === -270) return { x: y, y: width - x };
    return { x, y };
  }

  private onTouchStart({ finger: { x, y } }: NodeTouchEvent) {
    this.upPos = { x, y };
  }

  /** The first move only says where the fold begins. */
  private onTouchMove(event: NodeTouchEvent) {
    event.stop();
    const { x, y } = event.finger;
    if (this.initPos) {
      this.movePos = minus({ x, y }, this.box);
      this.setxy();
    } else this.initPos = minus(this.upPos, this.box);
    this.upPos = { x, y };
  }

  private onTouchEnd(event: NodeTouchEvent) {
    event.stop();
    this.initSetData();
    this.initPos = undefined;
  }
}
