import { component, findFrame, Label, type Node, type NodeProps, node } from '../../engine';
import { GoalPanel, type TargetIcon } from '../../game/gridGame/ui/GoalPanel';
import { Bar, bar, picture, surface, TONE_INK, text } from '../kit';

const BAR = 250;
/** A thing to collect with its count beside it. */
const CHIP = { width: 142, height: 82 };
/** The widest thing leaves room for two figures. */
const ICON = 70;
/** The score's way with its cup, and the middle of the bar seen from the middle of that. */
const SCORE = { width: 488, barX: -78 };

const labelOf = (made: Node) => made.getComponent(Label)!;

/** What a level asks for, at the size that it has over the board, or smaller where it would be wider than `room`. */
export function goalPanel({ scale = 1, room, ...props }: NodeProps & { room: number }): GoalPanel {
  const panel = component(GoalPanel, {
    room: room / scale,
    chipWidth: CHIP.width,
    scoreWidth: SCORE.width,
    makeIcon,
  });
  const reached = text('score', '0', { width: 70, height: 38, size: 30, weight: 900 });
  panel.currScore = surface('currScore', 'pill', { width: 82, height: 48 }, reached);
  panel.currScoreTxt = labelOf(reached);
  const track = bar('progress', { tone: 'coral', width: BAR, x: SCORE.barX });
  panel.progress = track.getComponent(Bar)!;
  const target = text('target', '', {
    x: 206,
    width: 84,
    height: 54,
    size: 42,
    weight: 900,
    outlined: TONE_INK.gold,
  });
  panel.target = labelOf(target);
  panel.cup = node('cup', { x: 124, y: 2 }, picture('look', 'trophy', { scale: 0.72 }));
  panel.scoreTarget = node(
    'scoreTarget',
    {},
    track,
    node('way', { x: SCORE.barX - BAR / 2, y: 2 }, panel.currScore),
    panel.cup,
    target,
  );
  panel.diamondTarget = node('diamondTarget');
  panel.content = node('content', {}, panel.scoreTarget, panel.diamondTarget);
  node('targetContent', { scale, ...props }, panel, panel.content);
  return panel;
}

function makeIcon(id: number): TargetIcon {
  const count = text('count', '', { x: 36, width: 62, height: 60, size: 48, weight: 900 });
  const check = picture('check', 'round_check', { x: 36, scale: 0.8, active: false });
  const file = `aim_block${id}`;
  const drawn = findFrame(file)?.drawnArea.width ?? ICON;
  const icon = picture('icon', file, { x: -30, y: 2, scale: Math.min(0.82, ICON / drawn) });
  const made = surface(String(id), 'card_gold', CHIP, icon, count, check);
  return { node: made, count: labelOf(count), check };
}
