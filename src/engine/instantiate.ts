import { Component } from './Component';
import { settingsOf } from './lifecycle';
import { Node } from './Node';

/**
 * Copies a tree, also one that is running. References inside the tree point into the copy, those to the outside
 * stay. Components start from their settings; what a renderer or figure shows now is taken over.
 */
export function instantiate(original: Node): Node {
  const copies = new Map<unknown, unknown>();
  const copy = copyNodes(original, copies);
  for (const node of original.walk()) {
    for (const component of node.components) {
      const twin = copies.get(component) as Component;
      for (const [name, value] of Object.entries(component.settings ?? settingsOf(component)))
        (twin as unknown as Record<string, unknown>)[name] = redirected(value, copies);
      twin.node = copies.get(node) as Node;
      twin.copyLook?.(component);
    }
  }
  return copy;
}

function copyNodes(original: Node, copies: Map<unknown, unknown>): Node {
  const copy = new Node(original.name);
  copies.set(original, copy);
  const { x, y, scaleX, scaleY, angle, opacity, colour, active } = original;
  const { width, height, anchorX, anchorY, blocksTouches } = original;
  Object.assign(copy, { x, y, scaleX, scaleY, angle, opacity, colour, active });
  Object.assign(copy, { width, height, anchorX, anchorY, blocksTouches });
  for (const component of original.components) {
    const twin = new (component.constructor as new () => Component)();
    copies.set(component, twin);
    twin.node = copy;
    copy.components.push(twin);
  }
  for (const child of original.children) copy.add(copyNodes(child, copies));
  return copy;
}

function redirected(value: unknown, copies: Map<unknown, unknown>): unknown {
  if (value instanceof Node || value instanceof Component) return copies.get(value) ?? value;
  if (Array.isArray(value)) return value.map((each) => redirected(each, copies));
  if (value && Object.getPrototypeOf(value) === Object.prototype)
    return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, redirected(inner, copies)]));
  return value;
}
