import { ResourceManager } from '../common/ResourceManager';
import type { Node } from '../engine';
import { loading } from './loading';
import { loading2 } from './loading2';
import { start } from './start';

/** Every scene of the game, by the name under which it is asked for. */
const scenes: Record<string, () => Node> = { start, loading, loading2 };

export const registerScenes = () => ResourceManager.Instance.registerScenes(scenes);
