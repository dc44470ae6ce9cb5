import { ResourceManager } from '../../../common/ResourceManager';
import { assign, Component, type Node, node, type Point, Sprite, tween } from '../../../engine';
import type { Item } from '../rules/Field';
import { baseColorId, GirdType, kindOf } from '../rules/kinds';
import { FlashGrid } from './FlashGrid';
import { getGridPos, gridWid, span } from './places';

/** Colour blocks, those that carry something, the stone and the tool's block are one picture each. */
export const isBlock = (id: number) => id <= 10 || id === 17;
/** Of the tool's block and of blocks 1 to 5, for what belongs to them. */
export const blockColours = [0xcc7f52, 0xf9577c, 0xffc53d, 0x2fbfa5, 0x3f9ff0, 0x8a5be0];
const blockPicture = (id: number) => (id === 0 ? 'block_tool3' : `block${id}`);

/**
 * The look of an item or of a block's cell. Special items hang as "content" over their block, if they have one. What is
 * in there is known to the reactions.
 */
export function createBlock(type: GirdType, id: number, colour?: number): Node {
  const made = node('item');
  if (type === GirdType.Prop) addContent(made, `grids/prop${id}`);
  else if (isBlock(id)) addBlock(made, id);
  else {
    if (baseColorId.includes(id)) addBlock(made, colour!);
    addContent(made, `grids/grid${id}`);
  }
  return made;
}

function addBlock(item: Node, id: number) {
  item.addComponent(Sprite, { picture: blockPicture(id) });
  item.addComponent(FlashGrid);
}

function addContent(item: Node, template: string) {
  const content = ResourceManager.Instance.getPrefab(template, 'gridGame')?.();
  if (content) item.add(content).name = 'content';
}

/** How far a block is pressed at the moment in which it lands. */
const CUSHION = { wide: 1.09, flat: 0.8 };

/** Shows an item on the board. */
export class GridItem extends Component {
  item!: Item;
  private due?: () => void;
  /** No hit has changed its look yet. */
  private isFresh = true;

  get content() {
    return this.node.find('content');
  }

  get sprite() {
    return this.node.getComponent(Sprite);
  }

  /**
   * Shows what has happened to the item, after so many seconds. What happened before and still waits to be shown comes
   * now, so that nothing is shown in the wrong order.
   */
  after(seconds: number, show: () => void) {
    this.due?.();
    const due = () => {
      if (this.due !== due) return;
      this.due = undefined;
      show();
    };
    this.due = due;
    if (seconds) tween(this.node).wait(seconds).call(due).start();
    else due();
  }

  /** Begins with the item's look anew, whatever still moves in it. */
  renew(id: number) {
    const { isFresh } = this;
    this.isFresh = false;
    if (isFresh) return;
    this.content?.destroy();
    addContent(this.node, `grids/grid${id}`);
  }

  /** Takes the colour of the block that would clear it. Without one it looks like itself again. */
  preview(colour?: number) {
    const { type, id } = this.item;
    if (type === GirdType.Prop || id > 5) return;
    this.sprite!.picture = blockPicture(colour ?? id);
  }

  /** Where it stands on the board while nothing moves it. */
  get home(): Point {
    const { coord, id } = this.item;
    const { width, height } = kindOf(id);
    return getGridPos(coord, width, height);
  }

  /** Comes down with its whole block, which gives way like one cushion from its foot on. */
  land(foot?: Point) {
    const { node, home } = this;
    const { x, y } = foot ?? { x: home.x, y: home.y - gridWid / 2 };
    this.getComponent(FlashGrid)?.flash(0.22, 0.91, 1);
    const { wide, flat } = CUSHION;
    assign(node, { scaleX: wide, scaleY: flat, x: x + (home.x - x) * wide, y: y + (home.y - y) * flat });
    tween(node)
      .to(0.26, { ...home, scaleX: 1, scaleY: 1 }, 'backOut')
      .start();
  }
}

/** Makes the view of an item, in its place. */
export function createGridNode(item: Item): GridItem {
  const { type, id, coord, baseColor } = item;
  const made = createBlock(type, id, baseColor);
  const { width, height } = kindOf(id);
  const { x, y } = getGridPos(coord, width, height);
  made.setPosition(x, y);
  made.setSize(span(width), span(height));
  return made.addComponent(GridItem, { item });
}
