/*
 * Lays out three tool buttons in a row and gives BlockTools the game and the Button component of
 * each. The tools object exists before the buttons, since their callbacks call it. The caller
 * receives both the component and the node.
 */
import { AdIcon } from '../../common/AdIcon';
import { assign, Button, type Node, node } from '../../engine';
import type { BlockGame } from '../../game/blockGame/BlockGame';
import { BlockTools } from '../../game/blockGame/ui/BlockTools';
import { picture, pictureButton, TONE_INK, text } from '../kit';

export const TOOLS_HEIGHT = 124;

/** The three tools, side by side. */
export function toolButtons(game: BlockGame) {
  const tools = new BlockTools();
  const out = toolButton('outBtn', 'tile_out', '移出', -225, () => tools.onClick_out());
  const withdraw = toolButton('withdrawBtn', 'tile_withdraw', '撤回', 0, () => tools.onClick_withDraw());
  const refresh = toolButton('refreshBtn', 'tile_refresh', '刷新', 225, () => tools.onClick_refresh());
  // The exclamation mark checks nothing at run time, so a face without a Button would go into the
  // component unnoticed.
  const buttonOf = (face: Node) => face.getComponent(Button)!;
  assign(tools, {
    game,
    buttons: { outCount: buttonOf(out), withDrawCount: buttonOf(withdraw), refreshCount: buttonOf(refresh) },
  });
  return { component: tools, node: node('tools', {}, out, withdraw, refresh) };
}

function toolButton(name: string, sign: string, label: string, x: number, onClick: () => void): Node {
  // The video mark starts hidden, in the upper right corner of the button.
  const video = picture('video', 'tile_video', { x: 62, y: 50, active: false });
  video.addComponent(AdIcon);
  return pictureButton(
    name,
    'tile_tool',
    { x },
    onClick,
    picture('sign', sign, { y: 29, scale: 0.86 }),
    text('label', label, { y: -41, size: 30, weight: 900, outlined: TONE_INK.lavender }),
    video,
  );
}
