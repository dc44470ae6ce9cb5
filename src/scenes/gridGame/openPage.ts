import { assign, component, node, Sprite } from '../../engine';
import { Hurry } from '../../game/common/Hurry';
import { OpenPage } from '../../game/gridGame/ui/OpenPage';
import { blocker, dim, picture } from '../kit';
import { goalPanel } from './goals';

/** The strokes lie over each other a little, and are painted from both sides. */
const STROKES = [
  { y: 92, scaleX: 1, angle: 2 },
  { y: -92, scaleX: -1, angle: -2 },
];

/** The curtain of paint before a level. */
export function openPage(): OpenPage {
  const page = component(OpenPage, { goal: goalPanel({ scale: 1.7, room: 660 }) });
  page.strokes = STROKES.map((_, i) => ({
    paint: assign(picture('paint', `grid_stroke${i + 1}`).getComponent(Sprite)!, {
      kind: 'horizontal' as const,
    }),
    brush: picture('brush', `grid_brush${i + 1}`),
  }));
  const strokes = page.strokes.map(({ paint, brush }, i) => node(`brush${i + 1}`, STROKES[i], paint.node, brush));
  const made = blocker('openPage', dim('dim', 90), node('curtain', { y: 90 }, ...strokes, page.goal.node));
  made.attach(page);
  made.addComponent(Hurry);
  made.active = false;
  return page;
}
