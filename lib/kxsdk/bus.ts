import { KXConst } from './const';
import type { KXLog } from './log';
import type { JsonObject } from './tools/records';

/** What the SDK's own events carry. The game's commands carry what the game sent. */
export interface EventData {
  [KXConst.CMD_SDK_GET_STORAGE]: { key: string };
  [KXConst.CMD_SDK_SET_STORAGE]: { key: string; data: string | null };
  [KXConst.CMD_SDK_GET_CLIPBOARD_DATA]: { finishCallback(text: string | null): void };
  [KXConst.CMD_SDK_SET_CLIPBOARD_DATA]: { data: string; finishCallback(isDone: boolean): void };
  [KXConst.CMD_SDK_TOUCH_SCREEN_END]: { lastTouchScreenEnd: number };
  [KXConst.CMD_SDK_ON_REPORT_KXSDK_EVENT]: { parameter: { typeid: string; updata: unknown[] } };
  /** A list; but the game sends this one too. */
  [KXConst.CMD_POST_MEGADATA]: unknown;
  [KXConst.CMD_SDK_CHANNEL_MEGADATA_POST]: readonly unknown[];
  /** The older form of the same. */
  [KXConst.CMD_MEGADATA_SERVER]: unknown;
}
export type DataOf<Type extends string> = Type extends keyof EventData ? EventData[Type] : JsonObject;

export type Callback<Data = JsonObject> = (event: KXEvent<Data>) => void;

export class KXEvent<Data = JsonObject> {
  /** A listener may clear this again to let the next ones run. */
  bPropagationStoped = false;
  returnValue: unknown = null;

  constructor(
    readonly type: string,
    readonly data: Data,
  ) {}

  /** Keeps the event from the listeners after this one. */
  stopImmediatePropagation() {
    this.bPropagationStoped = true;
  }

  isPropagationStoped() {
    return this.bPropagationStoped;
  }

  /** Answers whoever sent the event, and keeps it from further listeners unless told otherwise. */
  setReturnValue(value: unknown, keepsPropagating = false) {
    if (value === null || value === undefined) return;
    this.returnValue = value;
    if (!keepsPropagating) this.stopImmediatePropagation();
  }

  getReturnValue() {
    return this.returnValue;
  }
}

interface KXEventListener {
  readonly priority: number;
  readonly callback: Callback<never>;
  readonly bDispatchOnce: boolean;
  /** It never runs again. */
  bNeedRemove: boolean;
}

/** Carries the game's commands and the SDK's own events to their listeners: higher priorities first, then older ones. */
export class KXEventDispatcher {
  /** The lists are replaced and never changed, so that a running dispatch keeps its own. */
  private readonly allListeners = new Map<string, readonly KXEventListener[]>();

  constructor(private readonly log: KXLog) {}

  /** Returns whether the listener has been added: a type takes each callback once. */
  addListener<Type extends string>(type: Type, priority: number, callback: Callback<DataOf<Type>>) {
    return this.add(type, priority, callback, false);
  }

  /** Like `addListener`, for a listener that runs at most once. */
  once<Type extends string>(type: Type, priority: number, callback: Callback<DataOf<Type>>) {
    return this.add(type, priority, callback, true);
  }

  removeListenerByCallback(type: string, callback: Callback<never>) {
    for (const listener of this.listenersOf(type)) if (listener.callback === callback) listener.bNeedRemove = true;
    this.sweep(type);
  }

  removeListenersByType(type: string) {
    for (const listener of this.listenersOf(type)) listener.bNeedRemove = true;
    this.allListeners.delete(type);
  }

  /** Returns whether at least one listener ran to its end. */
  dispatch<Type extends string>(type: Type, data: DataOf<Type>): boolean;
  dispatch(event: KXEvent<never>): boolean;
  dispatch(typeOrEvent: string | KXEvent<never>, data?: unknown) {
    return this.run(typeOrEvent, data).hasRun;
  }

  /** Returns what the listeners answered, or null. */
  dispatchWithReturn<Type extends string>(type: Type, data: DataOf<Type>): unknown;
  dispatchWithReturn(event: KXEvent<never>): unknown;
  dispatchWithReturn(typeOrEvent: string | KXEvent<never>, data?: unknown) {
    return this.run(typeOrEvent, data).event.getReturnValue();
  }

  private listenersOf(type: string) {
    return this.allListeners.get(type) ?? [];
  }

  private add(type: string, priority: number, callback: Callback<never>, bDispatchOnce: boolean) {
    if (priority < KXConst.PRIORITY_NONE) {
      this.removeListenerByCallback(type, callback);
      return false;
    }
    const listeners = this.listenersOf(type);
    if (listeners.some((listener) => listener.callback === callback)) {
      this.log.warn(`KXEventDispatcher._addListener callback already exists:${type}`);
      return false;
    }
    const lower = listeners.findIndex((listener) => listener.priority < priority);
    const place = lower < 0 ? listeners.length : lower;
    const listener = { priority, callback, bDispatchOnce, bNeedRemove: false };
    this.allListeners.set(type, [...listeners.slice(0, place), listener, ...listeners.slice(place)]);
    return true;
  }

  private run(typeOrEvent: string | KXEvent<never>, data: unknown) {
    const event = typeof typeOrEvent === 'string' ? new KXEvent(typeOrEvent, data as never) : typeOrEvent;
    this.log.debug('KXEventDispatcher.dispatch', event.type, event.data);
    if (!this.allListeners.has(event.type)) this.log.debug('  listeners not found');
    let hasRun = false;
    for (const listener of this.listenersOf(event.type)) {
      if (listener.bNeedRemove) continue;
      // Marked before it runs: it may send the same event again.
      listener.bNeedRemove = listener.bDispatchOnce;
      if (this.triggerCallback(listener, event)) hasRun = true;
      if (event.isPropagationStoped()) break;
    }
    this.sweep(event.type);
    return { event, hasRun };
  }

  private triggerCallback({ callback }: KXEventListener, event: KXEvent<never>) {
    try {
      callback(event);
      return true;
    } catch (error) {
      this.log.error('KXEventListener.triggerCallback has exception!', error);
      return false;
    }
  }

  private sweep(type: string) {
    const listeners = this.listenersOf(type);
    if (!listeners.some((listener) => listener.bNeedRemove)) return;
    this.allListeners.set(
      type,
      listeners.filter((listener) => !listener.bNeedRemove),
    );
  }
}
