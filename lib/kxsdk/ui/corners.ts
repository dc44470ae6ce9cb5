import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { KXTimer } from '../tools/timer';
import type { Drawing, StageDrawing } from './drawing';

const TOUCH_AREA_WIDTH = 100;
const TOUCH_AREA_HEIGHT = 200;

/** On the second engine everything that the SDK draws hangs under this child of the stage, which is in its middle. */
export const UI_ROOT = '__kxsdk_ui_node_root__';

export type Corner = 'l' | 'r';

/** The upper corner in which a point lies, if any. */
function cornerAt(fromLeft: number, fromTop: number, width: number): Corner | undefined {
  if (fromTop > TOUCH_AREA_HEIGHT) return undefined;
  if (fromLeft <= TOUCH_AREA_WIDTH) return 'l';
  return fromLeft >= width - TOUCH_AREA_WIDTH ? 'r' : undefined;
}

/** Tells of every touch whether it is in one of the upper corners, whatever lies there. */
export function watchCorners(sdk: Sdk, tell: (corner: Corner | undefined) => void) {
  const { engine, secondEngine } = sdk.world;
  const tellEnd = () => sdk.bus.dispatch(KXConst.CMD_SDK_TOUCH_SCREEN_END, { lastTouchScreenEnd: sdk.time() });
  if (engine?.drawing) watchCanvas(engine.drawing, tell, tellEnd);
  else if (!engine && secondEngine?.drawing) watchStage(sdk, secondEngine.drawing, tell, tellEnd);
}

function watchCanvas(drawing: Drawing, tell: (corner: Corner | undefined) => void, tellEnd: () => void) {
  const register = () => {
    const { canvas } = drawing;
    canvas?.onTouch(({ phase, start }) => {
      if (phase === 'began') tell(cornerAt(start.x + canvas.width / 2, canvas.height / 2 - start.y, canvas.width));
      else if (phase === 'ended') tellEnd();
    }, true);
  };
  register();
  drawing.onSceneLaunched(register);
}

function watchStage(
  sdk: Sdk,
  { stage, find }: StageDrawing,
  tell: (corner: Corner | undefined) => void,
  tellEnd: () => void,
) {
  if (find(UI_ROOT)) return;
  const centre = () => ({ x: stage.width / 2, y: stage.height / 2 });
  const root = stage.add({ name: UI_ROOT, ...centre(), order: 40000 });
  stage.on('click', ({ point }) => {
    tellEnd();
    tell(cornerAt(point.x, point.y, stage.width));
  });
  KXTimer.callLoop(sdk, 1, () => Object.assign(root, centre()));
}
