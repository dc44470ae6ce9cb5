import { ResourceManager } from '../../../common/ResourceManager';
import { Component, component, type Node, node, Sprite, tween } from '../../../engine';
import type { Item } from '../rules/Field';
import { isCovered, kindOf } from '../rules/kinds';
import { getGridPos, gridWid, span } from './places';

/** Colour blocks, those that carry something, the stone and the tool's block are one picture each. */
export const isBlock = (id: number) => id <= 10 || id === 17;
const blockPicture = (id: number) => (id === 0 ? 'block_tool3' : `block${id}`);

/**
 * The look of an item or of a block's cell. Special items hang as "content" over their block, if they have one. What is
 * in there is known to the reactions.
 */
export function createBlock(id: number, colour?: number, isProp = false): Node {
  if (!isProp && isBlock(id)) return node('item', {}, component(Sprite, { picture: blockPicture(id) }));
  const made = node('item');
  if (!isProp && isCovered(id)) made.addComponent(Sprite, { picture: blockPicture(colour!) });
  addContent(made, `grids/${isProp ? 'prop' : 'grid'}${id}`);
  return made;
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
    const { id, prop } = this.item;
    if (prop || id > 5) return;
    this.sprite!.picture = blockPicture(colour ?? id);
  }

  /** Comes down on its cell. */
  land() {
    this.flash(0.3, 0.6, 0);
    this.node.scale = 1.12;
    tween(this.node).to(0.18, { scale: 1 }, 'backOut').start();
  }

  /** Lights up white and back. */
  flash(seconds: number, from: number, to: number) {
    const { sprite } = this;
    if (!sprite) return;
    sprite.flash = from;
    tween(sprite).to(seconds, { flash: to }, 'quadOut').start();
  }
}

/** Makes the view of an item, in its place. */
export function createGridNode(item: Item): GridItem {
  const { id, coord: cell, baseColor: colour, prop } = item;
  const made = createBlock(id, colour, prop !== undefined);
  const { width, height } = prop ? { width: 1, height: 1 } : kindOf(id);
  const { x, y } = getGridPos(cell, width, height);
  made.setPosition(x, y);
  made.setSize(prop ? gridWid : span(width), prop ? gridWid : span(height));
  return made.addComponent(GridItem, { item });
}
