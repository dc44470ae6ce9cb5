import { Component, director, instantiate, type Node, type Point } from '../../engine';
import { flyIcons } from '../../tools/flyIcons';
import { Tools } from '../../tools/Tools';
import { TopInfo, TopInfoType } from './TopInfo';

const HAMMER = 1;

/** Flies hearts, stars and the grid puzzle's tools to the foot of a story scene, where its buttons are. */
export class BottomBtnInfo extends Component {
  /** The one of the current scene. */
  static Instance?: BottomBtnInfo;

  // Originals of the flying icons. All but the hammer also mark where such icons land.
  Exstar!: Node;
  heart!: Node;
  bomb!: Node;
  harmer!: Node;

  onLoad() {
    BottomBtnInfo.Instance = this;
    this.listen('onGotGridTool', this.PlayClearProp);
  }

  onDestroy() {
    if (BottomBtnInfo.Instance === this) BottomBtnInfo.Instance = undefined;
  }

  /** Three stars, or hearts, from a node. While the puzzle's button is hidden its hearts go to the currency bar. */
  PlayExStar(source: Node, isStar: boolean, onArrived?: () => void) {
    const { node } = this;
    const bar = TopInfo.Instance;
    if (bar && !isStar && !this.heart.parent?.isLive)
      return bar.getAward(TopInfoType.Heart, source.toWorld(), 1, 3, true, onArrived);
    const original = isStar ? this.Exstar : this.heart;
    const icons = [1, 2, 3].map(() => node.add(instantiate(original)));
    flyIcons(icons, Tools.convertNodeToNode(source, node), landingOn(original, node), 1, onArrived);
  }

  /** One tool from a point of the scene. */
  PlayClearProp(tool: number, from: Point) {
    const scene = director.scene!;
    const icon = scene.add(instantiate(tool === HAMMER ? this.harmer : this.bomb));
    flyIcons([icon], from, landingOn(this.bomb, scene));
  }
}

function landingOn(mark: Node, space: Node): Point {
  const { x, y } = Tools.convertNodeToNode(mark, space);
  return { x: x + 30 - mark.width / 2, y };
}
