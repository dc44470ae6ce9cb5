import { ResourceManager } from '../common/ResourceManager';
import type { Node } from '../engine';

/** Every scene of the game, by the name under which it is asked for. */
const scenes: Record<string, () => Node> = {};

export const registerScenes = () => ResourceManager.Instance.registerScenes(scenes);
