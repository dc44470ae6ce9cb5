import { component, Label, type Node, type NodeProps, node } from '../../engine';
import { GoalPanel, type TargetIcon } from '../../game/gridGame/ui/GoalPanel';
import { Bar, bar, picture, surface, TONE_INK, text } from '../kit';

const BAR = 250;
/** From one thing to collect to the next. */
const STEP = 102;

const labelOf = (made: Node) => made.getComponent(Label)!;

/** The bar of a score is wide enough at this size. */
const SCORE_SCALE = 1.3;

/** What a level asks for, at the size that it has over the board. */
export function goalPanel({ scale = 1, ...props }: NodeProps = {}): GoalPanel {
  const panel = component(GoalPanel, { step: STEP, makeIcon });
  const reached = text('score', '0', { width: 70, height: 34, size: 26, weight: 900 });
  panel.currScore = surface('currScore', 'pill', { width: 82, height: 40 }, reached);
  panel.currScoreTxt = labelOf(reached);
  const track = bar('progress', { tone: 'coral', width: BAR });
  panel.progress = track.getComponent(Bar)!;
  const target = text('target', '', {
    x: 174,
    y: -34,
    width: 90,
    height: 44,
    size: 34,
    weight: 900,
    outlined: TONE_INK.gold,
  });
  panel.target = labelOf(target);
  panel.scoreTarget = node(
    'scoreTarget',
    { x: -36 },
    track,
    node('way', { x: -BAR / 2, y: 2 }, panel.currScore),
    picture('cup', 'trophy', { x: 174, y: 12, scale: 0.66 }),
    target,
  );
  panel.diamondTarget = node('diamondTarget');
  const score = node('score', { scale: Math.min(1, SCORE_SCALE / scale) }, panel.scoreTarget);
  node('targetContent', { scale, ...props }, panel, score, panel.diamondTarget);
  return panel;
}

function makeIcon(id: number): TargetIcon {
  const count = text('count', '', { x: 38, y: -30, anchorX: 1, size: 40, weight: 900, outlined: TONE_INK.lavender });
  const check = picture('check', 'round_check', { x: 24, y: -26, scale: 0.56, active: false });
  const made = node(
    String(id),
    { width: 88, height: 88 },
    picture('ground', 'grid_target'),
    picture('icon', `aim_block${id}`, { y: 4, scale: 0.76 }),
    count,
    check,
  );
  return { node: made, count: labelOf(count), check };
}
