import type { Sdk } from '../sdk';
import { UI_ROOT } from './corners';
import type { StageNode, UiNode } from './drawing';

const look = { size: 24, fit: 'wrap' } as const;

/** Short red lines over the game, by which parts of the SDK tell that they are in a state for tests. */
export class DebugOverlay {
  /** In the order in which the keys came. */
  private readonly debugInfos = new Map<string, string>();
  private debugInfoRenderNode?: UiNode | StageNode;

  constructor(private readonly sdk: Sdk) {}

  set(key: string, text: string) {
    this.debugInfos.set(key, text);
    this.refresh();
  }

  remove(key: string) {
    this.debugInfos.delete(key);
    this.refresh();
  }

  /** Draws it in another scene. */
  renew() {
    this.debugInfoRenderNode = undefined;
    this.refresh();
  }

  refresh() {
    if (!this.debugInfos.size) {
      this.debugInfoRenderNode?.destroy();
      this.debugInfoRenderNode = undefined;
      return;
    }
    if (!this.debugInfoRenderNode?.isValid) this.debugInfoRenderNode = this.create();
    if (this.debugInfoRenderNode) this.debugInfoRenderNode.text = [...this.debugInfos.values()].join('\n');
  }

  private create() {
    const { engine, secondEngine } = this.sdk.world;
    if (engine) return this.createOnCanvas(engine.drawing?.canvas);
    const width = (secondEngine?.drawing?.stage.width ?? 0) - 10;
    const node = secondEngine?.drawing?.find(UI_ROOT)?.add({ x: -width / 2, width });
    node?.write('', { ...look, colour: '#ff0000ff' });
    return node;
  }

  private createOnCanvas(canvas: UiNode | undefined) {
    const node = canvas?.add({ width: canvas.width - 10, anchorY: 1 });
    if (!node) return undefined;
    node.write('', { ...look, colour: '#ff0000' });
    const blink = (opacity: number) => node.animate({ opacity }, 1, () => blink(opacity === 63 ? 255 : 63));
    blink(63);
    return node;
  }
}
