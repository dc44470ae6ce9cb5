import { ResourceManager } from '../../../common/ResourceManager';
import { Component, type Node, node, Sprite, tween } from '../../../engine';
import type { Item } from '../rules/Field';
import { baseColorId, GirdType, kindOf } from '../rules/kinds';
import { FlashGrid } from './FlashGrid';
import { getGridPos, span } from './places';

/** Colour blocks, those that carry something, the stone and the tool's block are one picture each. */
export const isBlock = (id: number) => id <= 10 || id === 17;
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

/** Shows an item on the board. */
export class GridItem extends Component {
  item!: Item;
  private due?: () => void;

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
    this.content?.destroy();
    addContent(this.node, `grids/grid${id}`);
  }

  /** Takes the colour of the block that would clear it. Without one it looks like itself again. */
  preview(colour?: number) {
    const { type, id } = this.item;
    if (type === GirdType.Prop || id > 5) return;
    this.sprite!.picture = blockPicture(colour ?? id);
  }

  /** Comes down on its cell. */
  land() {
    this.getComponent(FlashGrid)?.flash(0.3, 0.9, 1);
    this.node.scale = 1.12;
    tween(this.node).to(0.18, { scale: 1 }, 'backOut').start();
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
