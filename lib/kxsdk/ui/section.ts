import type { KXEvent, KXEventDispatcher } from '../bus';
import { KXConst } from '../const';
import type { PanelItem } from './items';

/** Adds a section to the developer panel. Its items are made each time the panel opens. */
export function addPanelSection(bus: KXEventDispatcher, priority: number, items: () => readonly PanelItem[]) {
  bus.addListener(KXConst.CMD_SDK_COLLECTION_MODULE_CHECKER_CONFIG, priority, (event) => appendItems(event, items()));
}

/** Adds items to those that an event has gathered so far, and lets it go on to the next listener. */
export function appendItems(event: KXEvent, items: readonly PanelItem[]) {
  const gathered = event.getReturnValue();
  event.setReturnValue([...(Array.isArray(gathered) ? gathered : []), ...items], true);
}
