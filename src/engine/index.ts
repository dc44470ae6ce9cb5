/** Everything that the game may use of the engine. */

export { Button } from './Button';
export { Component, type ComponentType } from './Component';
export { director } from './director';
export { EventBus, events, type Listener } from './EventBus';
export { type Ease, easeOutRate } from './easing';
export type { Finger } from './Finger';
export { clamp, distance, type Point, type Size } from './geometry';
export { isOver } from './hitTest';
export { instantiate } from './instantiate';
export { Layout } from './Layout';
export { component, Node, type NodeProps, node } from './Node';
export type { NodeTouchEvent } from './NodeTouchEvent';
export type { SkeletonData } from './skeletonData';
export { type KeyValueStore, MemoryStore, type System, system, useSystem } from './system';
export { Toggle } from './Toggle';
export { ToggleGroup } from './ToggleGroup';
export { type TouchPoint, touches } from './touches';
export { hasTweens, stopTweens, Tween, tween } from './tween';
