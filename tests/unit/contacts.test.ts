import { expect, test } from 'vitest';
import { BoxCollider, component, director, type Node, type NodeProps, node } from '../../src/engine';

const box = (name: string, group: string, props: NodeProps) =>
  node(name, { width: 100, height: 100, ...props }, component(BoxCollider, { group }));

function contactsOf(tool: Node, ...others: Node[]) {
  const met: string[] = [];
  director.run(node('scene', {}, tool, ...others));
  tool.events.on('contact', (other: BoxCollider) => met.push(other.node.name));
  return met;
}

test.each<[string, string, NodeProps, boolean]>([
  ['overlapping', 'head', { x: 99 }, true],
  ['apart', 'head', { x: 101 }, false],
  ['turned, with only the frames overlapping', 'head', { x: 95, y: 95, angle: 45 }, false],
  ['of the same group', 'tool', { x: 10 }, false],
  ['transparent', 'head', { opacity: 0 }, false],
  ['inactive', 'head', { active: false }, false],
])('two boxes, %s', (_, group, props, meet) => {
  const met = contactsOf(box('tool', 'tool', {}), box('other', group, props));
  expect(met).toEqual([]);
  director.step(0.1);
  director.step(0.1);
  expect(met).toEqual(meet ? ['other'] : []);
});

test('boxes that have parted can meet again', () => {
  const tool = box('tool', 'tool', {});
  const met = contactsOf(tool, box('head', 'head', {}));
  for (const x of [0, 500, 0]) {
    tool.x = x;
    director.step(0.1);
  }
  expect(met).toEqual(['head', 'head']);
});
