import type { KXEventDispatcher } from '../bus';
import { KXConst } from '../const';
import type { PanelItem } from './items';

/** Adds a section to the developer panel. Its items are made each time the panel opens. */
export function addPanelSection(bus: KXEventDispatcher, priority: number, items: () => readonly PanelItem[]) {
  bus.addListener(KXConst.CMD_SDK_COLLECTION_MODULE_CHECKER_CONFIG, priority, (event) => {
    const gathered = event.getReturnValue();
    event.setReturnValue([...(Array.isArray(gathered) ? gathered : []), ...items()], true);
  });
}
