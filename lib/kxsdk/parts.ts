import { KXAdvManager } from './adv/manager';
import type { Parts } from './hub/parts';

/** Stands in the place of a part that is still to come: takes every call and does nothing. */
const toCome = <Part extends object>() => new Proxy({}, { get: () => () => undefined }) as Part;

/** What the SDK is made of. */
export const parts: Parts = {
  modules: () => [],
  advManager: (sdk) => new KXAdvManager(sdk),
  statisManager: () => toCome(),
  moduleCheckerManager: () => toCome(),
};
