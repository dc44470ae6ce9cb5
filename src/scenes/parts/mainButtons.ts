import { component, Label, type Node } from '../../engine';
import { CombieGameBtn } from '../../game/combieGame/CombieGameBtn';
import { CombieMissionBtn } from '../../game/combieGame/CombieMissionBtn';
import { hold, picture, pictureButton, surface, TONE_INK, text } from '../kit';

const EDGE = 26;
const name = (label: string, ink: number) => text('name', label, { y: -46, size: 36, weight: 900, outlined: ink });

/** The button that opens the task list; it carries the player's stars, and stars fly to it. */
export function taskButton(onClick: () => void): { button: Node; taskLabel: Label; taskTip: Node } {
  const stars = text('stars', '0', { x: 16, width: 58, height: 36, size: 28, weight: 900 });
  const taskTip = picture('taskTip', 'pointer', { y: 110, opacity: 0 });
  const button = pictureButton(
    'taskBtn',
    'main_task',
    {},
    onClick,
    name('任务', TONE_INK.coral),
    surface(
      'count',
      'pill',
      { x: 108, y: 34, width: 112, height: 48 },
      picture('star', 'icon_star', { x: -34, scale: 0.46 }),
      stars,
    ),
    taskTip,
  );
  button.attach(component(CombieMissionBtn));
  return { button: hold(button, { left: EDGE, bottom: EDGE }), taskLabel: stars.getComponent(Label)!, taskTip };
}

/** The way into the merge game; its items fly here. */
export function gameButton(onClick: () => void): Node {
  const button = pictureButton('gameBtn', 'main_merge', {}, onClick, name('合成', TONE_INK.mint));
  button.attach(component(CombieGameBtn));
  return hold(button, { right: EDGE, bottom: EDGE });
}
