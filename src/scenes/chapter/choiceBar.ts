import { Button, component, type Node, node, type Point } from '../../engine';
import { pictureOf } from '../../game/chapter/chapterTasks';
import { card, picture } from '../kit';

const SIZE = 100;

/** Buttons by which finished choices can be made anew, each at its place. A button shows once its task is finished. */
export function choiceBar(
  name: string,
  chapter: number,
  places: Record<number, Point>,
  onClick: (task: string) => void,
): Node {
  const buttons = Object.entries(places).map(([task, place]) =>
    node(
      task,
      { ...place, width: SIZE, height: SIZE, active: false },
      component(Button, { data: task, onClick: ({ data }) => onClick(data) }),
      card('ground', { width: SIZE, height: SIZE }),
      picture('thing', pictureOf(chapter, Number(task)), { scale: 0.64 }),
      picture('turn', 'round_turn', { x: SIZE / 2 - 12, y: 12 - SIZE / 2, scale: 0.5 }),
    ),
  );
  return node(name, { active: false }, ...buttons);
}

const TOP = 330;

/** Places at both sides of a person. */
export function beside(tasks: readonly number[]): Record<number, Point> {
  const half = Math.ceil(tasks.length / 2);
  return Object.fromEntries(tasks.map((task, i) => [task, { x: i < half ? -305 : 305, y: TOP - 130 * (i % half) }]));
}
