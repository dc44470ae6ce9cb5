import type { Drawing } from '../../../lib/kxsdk/ui/drawing';
import type { Engine } from '../../../lib/kxsdk/world';
import {
  bundles,
  Component,
  component,
  director,
  events,
  findFrame,
  loadPicture,
  type Node,
  node,
  PAGE_HIDDEN,
  PAGE_SHOWN,
  SCENE_CHANGED,
  SCREEN_RESIZED,
  screen,
  watchFiles,
} from '../../engine';
import { DrawnNode } from './DrawnNode';

/** Design units in one of the SDK's. Its texts are small and its dialogs made for a screen that is 540 wide. */
const UNIT = 750 / 540;

/** The game's engine as the SDK uses it. */
export function gameEngine(): Engine {
  return {
    on: (event, run) => events.on(event === 'show' ? PAGE_SHOWN : PAGE_HIDDEN, run),
    watchLoads: watchFiles,
    drawing: new GameDrawing(),
  };
}

class GameDrawing implements Drawing {
  private layer?: DrawnNode;

  get hasScene() {
    return !!director.scene;
  }

  /** A layer of the SDK's own, since the scene's canvas also moves and fades with the game. */
  get canvas() {
    const { scene } = director;
    if (!scene?.find('Canvas')) return undefined;
    if (this.layer?.node.parent !== scene) this.layer = new DrawnNode(scene.add(makeLayer()), scene);
    return this.layer;
  }

  get frame() {
    return { width: innerWidth, height: innerHeight };
  }

  onSceneLaunched(run: () => void) {
    events.on(SCENE_CHANGED, run);
  }

  loadSprite(path: string) {
    const [bundle, name] = path.split('/');
    return new Promise<object>((resolve, reject) => {
      bundles.load(bundle, (error) => {
        const frame = findFrame(name, [bundle]);
        if (frame) resolve(frame);
        else reject(error ?? new Error(`There is no picture "${path}"`));
      });
    });
  }

  loadRemote(address: string) {
    return loadPicture(address);
  }
}

function makeLayer(): Node {
  return node('kxsdk', { scale: UNIT }, component(SdkLayer));
}

/** As large as the screen, and above everything that the game opens. */
class SdkLayer extends Component {
  onLoad() {
    this.listen(SCREEN_RESIZED, this.fit);
  }

  override redraw() {
    this.fit();
  }

  update() {
    const { node } = this;
    if (node.children.length && node.parent?.children.at(-1) !== node) node.toTop();
  }

  private fit() {
    const { width, height } = screen.size;
    this.node.setSize(width / UNIT, height / UNIT);
  }
}
