/** Everything that the game may use of the engine. */
export { Component, type ComponentType } from './Component';
export { director } from './director';
export { EventBus, events, type Listener } from './EventBus';
export { type Ease, easeOutRate } from './easing';
export { clamp, distance, type Point, type Size } from './geometry';
export { instantiate } from './instantiate';
export { component, Node, type NodeProps, node } from './Node';
export type { SkeletonData } from './skeletonData';
export { type KeyValueStore, MemoryStore, type System, system, useSystem } from './system';
export { hasTweens, stopTweens, Tween, tween } from './tween';
