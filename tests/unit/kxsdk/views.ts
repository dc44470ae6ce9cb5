import { KXModuleCheckerManager } from '../../../lib/kxsdk/ui/checker';
import type { UiNode } from '../../../lib/kxsdk/ui/drawing';
import { bundles, director, EditBox, Label, type Node, node, type Point, screen, touches } from '../../../src/engine';
import { gameEngine } from '../../../src/host/kxsdk/gameEngine';
import { testSdk } from './sdk';

export const runScene = (name = 'scene', canvas = 'Canvas') => director.run(node(name, {}, node(canvas)));

/** The SDK's views over a scene of the game, with fingers and without a screen. Times are those of fake timers. */
export function views(setup: Parameters<typeof testSdk>[0] = {}) {
  bundles.useLoader((_, done) => done(new Error('no pictures here')));
  runScene();
  const engine = gameEngine();
  Object.defineProperty(engine.drawing, 'frame', { value: screen.size });
  const sdk = testSdk({
    ...setup,
    world: { engine, ...setup.world },
    parts: { moduleCheckerManager: (its) => new KXModuleCheckerManager(its), ...setup.parts },
  });
  const checker = sdk.moduleCheckerManager;
  checker.init();
  director.step(0);

  const canvas = () => engine.drawing!.canvas as UiNode & { node: Node };
  const nodes = () => [...canvas().node.walk()];
  const toScreen = (point: Point) => canvas().node.toWorld(point);
  /** Touches points of the canvas, from the first to the release. */
  const touch = (...points: Point[]) => {
    const at = (point: Point) => [{ id: 0, ...toScreen(point) }];
    touches.start(at(points[0]));
    for (const point of points.slice(1)) touches.move(at(point));
    touches.end(at(points.at(-1)!));
  };
  /** The middle of a node, on the canvas. */
  const middleOf = (made: Node) => {
    const { anchorX, anchorY, width, height } = made;
    return canvas().node.toLocal(made.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height }));
  };
  const find = (text: string) => nodes().findLast((made) => made.getComponent(Label)?.text === text);
  const inputs = () => nodes().flatMap((made) => made.getComponent(EditBox) ?? []);
  return {
    sdk,
    checker,
    canvas,
    nodes,
    touch,
    middleOf,
    inputs,
    find,
    texts: () => nodes().flatMap((made) => made.getComponent(Label)?.text || []),
    press: (text: string) => touch(middleOf(find(text)!)),
    /** Size and place of a node on the canvas. */
    box: (made: Node) => ({ ...middleOf(made), width: made.width, height: made.height }),
  };
}
