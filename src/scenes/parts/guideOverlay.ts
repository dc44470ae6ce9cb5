import { assign, component, DimHoles, Node, node } from '../../engine';
import { PageMgr } from '../../game/UI/PageMgr';
import { GuideTool } from '../../tools/GuideTool';
import { blocker, FULL, hold, picture } from '../kit';

/** Small, and beside the middle: what it points at is to be seen. */
const HAND = { x: 14, y: -14, scale: 0.62 };

/** Dims everything but what a guide speaks of in the given tip, and points at it. It belongs over all else. */
export function guideOverlay(tip: Node): GuideTool {
  const tool = new GuideTool();
  tool.tip = tip;
  tool.isCovered = (part) => PageMgr.Instance.isCovered(part);
  tool.mask = node('mask', { active: false });
  tool.mask2 = new Node('mask2');
  const holes = component(DimHoles, { holes: [tool.mask, tool.mask2] });
  tool.block_gray = hold(node('block_gray', { colour: 0x3d2444, opacity: 165 }, holes), FULL);
  tool.block_trans = assign(blocker('block_trans'), { active: false });
  tool.finger = node(
    'finger',
    { active: false },
    picture('1', 'finger1', HAND),
    picture('2', 'finger2', { ...HAND, active: false }),
  );
  hold(node('guideTool', {}, tool, tool.block_gray, tool.mask, tool.mask2, tool.block_trans, tool.finger), FULL);
  return tool;
}
