import { events, type GlobalEvents } from './EventBus';
import type { Node } from './Node';
import { type Schedule, schedules } from './schedules';

/**
 * A piece of behaviour on a node. The engine calls the hooks: `onLoad` once when the node first becomes live,
 * after all references are set; `start` once before the first frame after that; `update` each frame while the
 * node is active; `onDestroy` when the node goes.
 *
 * What a component's fields hold when `onLoad` begins are its settings: a copy of the node gets those.
 * Fields that change later are run-time state and start fresh in a copy.
 */
export abstract class Component {
  node!: Node;
  private isEnabled = true;
  /** @internal */
  stage: 'new' | 'loaded' | 'started' | 'destroyed' = 'new';
  /** @internal The fields as they were when `onLoad` began. */
  settings?: Record<string, unknown>;

  onLoad?(): void;
  start?(): void;
  update?(seconds: number): void;
  onDestroy?(): void;
  /** For components that draw: called when the node is known and when its size, its anchor or `enabled` changes. */
  redraw?(): void;
  /** For components whose current look belongs to a copy, such as a figure's clothes. */
  copyLook?(original: this): void;

  /** A disabled component gets no frames, touches or contacts and shows nothing. */
  get enabled() {
    return this.isEnabled;
  }
  set enabled(value: boolean) {
    if (this.isEnabled === value) return;
    this.isEnabled = value;
    this.redraw?.();
  }

  get isValid() {
    return this.stage !== 'destroyed';
  }

  /** Hears a global event for as long as this component lives. */
  protected listen<Name extends keyof GlobalEvents>(name: Name, listener: (...args: GlobalEvents[Name]) => void) {
    events.on(name, listener, this);
  }

  /** Calls again and again, first after the interval. The same function scheduled anew replaces the old schedule. */
  schedule(callback: () => void, interval: number, times = Number.POSITIVE_INFINITY) {
    schedules.add({ owner: this, callback, interval, times, waited: 0 });
  }

  /** Calls once; without a delay in the next frame. */
  scheduleOnce(callback: () => void, delay = 0) {
    this.schedule(callback, delay, 1);
  }

  unschedule(callback: () => void) {
    schedules.remove((entry: Schedule) => entry.owner === this && entry.callback === callback);
  }

  unscheduleAll() {
    schedules.remove((entry: Schedule) => entry.owner === this);
  }

  getComponent<T extends Component>(type: ComponentType<T>) {
    return this.node.getComponent(type);
  }
}

// biome-ignore lint/suspicious/noExplicitAny: abstract classes serve for look-ups too.
export type ComponentType<T extends Component> = abstract new (...args: any[]) => T;
